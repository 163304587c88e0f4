/*
 * Opens the customer service page and presses its email button.
 */
import { opens } from '@orlavo/phone';

opens('/customer-service', ({ press }) => press('profile.customer_service.email_support'));
