export { CustomerServiceScreen as default } from '@/features/profile/customer-service/CustomerServiceScreen';
