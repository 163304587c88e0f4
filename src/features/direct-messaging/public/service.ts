export * from '../services/direct-messaging.service';
