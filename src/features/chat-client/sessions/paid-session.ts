export {
  listMasterChatSessionsResponseSchema as paidMasterChatSessionsSchema,
  masterChatSessionSchema as paidMasterChatSessionSchema,
} from '@orlavo/shared-types/master-chat';
