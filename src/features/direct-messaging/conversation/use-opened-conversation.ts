/*
 * Opens the conversation that the route asks for. With a conversation id it goes straight to the
 * query; with only a target user it creates the conversation first, then writes the new id into
 * the route, and the next render queries that id. The route is therefore the state that hands
 * control from creation to query.
 */
import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { firstParam } from '@/core/route-params';
import { useCreateDirectConversation } from '../server/mutations';
import { useDirectConversation } from '../server/use-direct-conversation';
import { logStep, toDirectConversationErrorLog } from './errors';

/** The conversation that the route names, by its own id or by the person to write to. */
export function useOpenedConversation() {
  const params = useLocalSearchParams<{ conversationId?: string; targetUserId?: string }>();
  // An empty parameter becomes undefined, so that the ?? in isNamed does not count it as a name.
  const conversationId = firstParam(params.conversationId) || undefined;
  const targetUserId = firstParam(params.targetUserId) || undefined;
  const navigation = useNavigation<{ setParams(params: object): void }>();
  const { mutate, ...creation } = useCreateDirectConversation();
  const { isError: hasCreationFailed, reset } = creation;
  // Resetting makes the failed mutation idle, which turns mustCreate true again and sends the
  // creation anew.
  useEffect(() => (hasCreationFailed ? whenNetworkIsBack(reset) : undefined), [hasCreationFailed, reset]);
  const query = useDirectConversation(conversationId);
  // While a creation for this same user is pending, failed or done, this stays false, so a render
  // cannot send a second one. If A was requested and the route now says B, the variables differ
  // and B is created.
  const mustCreate =
    !conversationId && (creation.isIdle || creation.variables?.targetUserId !== targetUserId);

  useEffect(() => logStep('route', { conversationId, targetUserId }), [conversationId, targetUserId]);

  useEffect(() => {
    if (!mustCreate || !targetUserId) return;
    mutate(
      { targetUserId },
      {
        onSuccess({ conversation: { id, kind, transport } }) {
          logStep('create conversation succeeded', {
            conversationId: id,
            targetUserId,
            kind,
            provider: transport.provider,
          });
          navigation.setParams({ conversationId: id, targetUserId: undefined });
        },
        onError: (error) => logStep('create conversation failed', toDirectConversationErrorLog(error)),
      },
    );
  }, [mustCreate, targetUserId, mutate, navigation]);

  useEffect(() => {
    if (query.error) logStep('enter conversation failed', toDirectConversationErrorLog(query.error));
  }, [query.error]);

  return {
    conversation: query.data?.conversation,
    isNamed: Boolean(conversationId ?? targetUserId),
    error: conversationId ? query.error : creation.error,
    refetch: query.refetch,
    // Without a conversation id, reset is enough: the creation effect runs again once the mutation
    // is idle.
    retry: () => (conversationId ? query.refetch() : reset()),
  };
}
