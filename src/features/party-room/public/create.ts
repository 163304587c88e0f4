export { PartyCreation } from '../create/PartyCreation';
export { openPartyCreateSheet } from '../create/party-ui.store';
