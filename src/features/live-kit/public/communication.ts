export { callCommunicationAPI, subscribeCommunication } from '../communication/communication';
