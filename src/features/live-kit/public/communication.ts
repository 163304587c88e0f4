export { callCommunicationAPI, subscribeCommunication } from '../bridge/communication';
