export * from '../queries/direct-messaging.service';
