export * from '../services/newcomer-consultation.service';
