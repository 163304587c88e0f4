export * from '../server/direct-messaging.service';
