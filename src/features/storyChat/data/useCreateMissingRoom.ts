/*
 * Creates a chat room when the screen's route has no chatId and writes the new id back into the
 * route. An effect starts the mutation; success hands the room to openRoom, failure shows a toast
 * and leaves the screen. The new param reruns the effect, which then finds a chatId and does
 * nothing.
 */
import { useMutation } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { episodeChatDraftKey, takePrefill } from "@/features/chat/drafts";
import { useNewChatToast } from "@/features/chat/settings";
import { postChat } from "@/features/storyRooms/api/postChat";
import type { ChatRoomInfo } from "@/features/storyRooms/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** A route without a room gets one, once. Nothing happens any more when the reader has left meanwhile. */
export function useCreateMissingRoom() {
  const { params } = useRootRoute<"EpisodeChatScreen">();
  const { characterId, baseSetId, chatId, chatProfileId, isFromOnboardingRecommendation } = params;
  const navigation = useRootNavigation();
  const showNewChatToast = useNewChatToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const { mutate } = useMutation({ mutationFn: postChat });
  const hasAsked = useRef(false);

  function openRoom({ _id, maxOutputSettings }: ChatRoomInfo) {
    void showNewChatToast(
      maxOutputSettings.some(({ maxOutputMultiplier }) => maxOutputMultiplier !== "default"),
    );
    // The draft key contains the new room's id, so the prefill can't be taken before the server
    // has answered.
    takePrefill({ screen: "EpisodeChatScreen", characterId, draftKey: episodeChatDraftKey(_id) });
    navigation.setParams("EpisodeChatScreen", { chatId: _id });
  }

  const create = useEffectEvent(() => {
    // The ref outlives reruns of the effect, including React's doubled run in strict mode, so one
    // mount posts one room.
    if (hasAsked.current) return;
    hasAsked.current = true;
    const room = {
      storyId: characterId,
      baseSetId,
      chatProfileId,
      isFromOnboardingRecommendation,
      isAutoRecommendUserNextMessage: true,
    };
    // TanStack Query skips callbacks given to mutate once the component has unmounted; those given
    // to useMutation would still run and navigate.
    mutate(room, {
      onSuccess: openRoom,
      onError(error) {
        handleErrorWithToast(error);
        navigation.goBack();
      },
    });
  });

  useEffect(() => {
    if (!chatId) create();
  }, [chatId]);
}
