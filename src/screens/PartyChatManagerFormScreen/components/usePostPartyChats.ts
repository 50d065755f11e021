/*
 * Sends a new party to the server, logs its creation, marks the affected lists stale and moves to
 * the RSVP screen. The work after success is split: the mutation's own callback runs first and
 * also after the form unmounts, while the one given to mutate runs only if it is still mounted.
 */
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { getPartyStoryProperties } from "@/components/partyChat/partyChatEvents";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useGetStory } from "@/features/content/storyQueries";
import { postPartyChats } from "@/features/partyChat/api/postPartyChats";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";
import { partyChatQueryKeys } from "@/features/partyChat/partyChatQueryKeys";
import type { NewPartyChat } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = { characterId: string; funnelId?: string };

/** Opens a party, and leads its host on. */
export function usePostPartyChats({ characterId, funnelId }: Options) {
  const navigation = useRootNavigation();
  const client = useQueryClient();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { character: story } = useGetStory({ storyId: characterId });
  // Read only to find the mode name for the analytics event.
  const { models } = useGetChatModelV3(ModelServiceType.PARTY_CHAT);
  const { mutate, isPending } = useMutation({
    mutationFn: postPartyChats,
    // Story and models come from separate queries; if either has no match yet, the event is still
    // sent with less detail.
    onSuccess({ partyChatId }, { chatModelId, maxMemberCount, visibility }) {
      Analytics.logEvent("done_partychat_create", {
        ...(story && getPartyStoryProperties(story)),
        feature_name: "party_chat",
        is_public: visibility === "public",
        partychat_chat_mode: models.find(({ _id }) => _id === chatModelId)?.pebbitModel,
        partychat_id: partyChatId,
        partychat_max_participants: maxMemberCount,
        service_detail: "tavio",
      });
      // Neither invalidation is returned or awaited, so the move to the next screen does not wait
      // for the refetches.
      void client.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def });
      void client.invalidateQueries(partyChatQueryKeys.getPartyChatsByStoryId(characterId));
    },
    onError: handleErrorWithToast,
  });
  // replace takes the form off the stack, so going back does not return to it.
  const create = (party: NewPartyChat) =>
    mutate(party, {
      // Whoever has left the form by then finds the party in the chat list.
      onSuccess: ({ partyChatId }) => navigation.replace("PartyChatRSVPScreen", { funnelId, partyChatId }),
    });
  return { create, isCreating: isPending };
}
