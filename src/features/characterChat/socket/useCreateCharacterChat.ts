/*
 * Makes a room when the route names none, and ties it to the route. The effect calls `create`,
 * which covers the screen and posts the request. On success the cache is filled first and the
 * route gets its `chatId` after that; on failure the reader is led off the screen.
 */
import { CommonActions } from "@react-navigation/native";
import { useMutation, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef } from "react";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import { postCharacterChat } from "@/features/characterChat/api/postCharacterChat";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import { characterChatDraftKey, takePrefill } from "@/features/chat/drafts";
import type { Character } from "@/features/content/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Milliseconds for which the overlay stays after the request has settled, whether it succeeded or
 * failed.
 */
const COVER_MS = 100;

type Options = { chatId?: string; character: Character; chatProfileId?: string };

/** A route without a room gets one, once; the browser's address then names it. Gives the id of the new room. */
export function useCreateCharacterChat({ chatId, character, chatProfileId }: Options) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  // A ref survives renders and repeated effects, so one mounted screen asks for at most one room,
  // even after a failure.
  const hasAsked = useRef(false);
  const { data, mutate } = useMutation({
    mutationFn: postCharacterChat,
    // Runs before the `onSuccess` given to `mutate`, and also after an unmount. The record is thus
    // cached before the new `chatId` makes the screen look for it.
    onSuccess(chat, { characterId }) {
      queryClient.setQueryData(characterChatQueryKeys.getCharacterChat(chat._id).queryKey, chat);
      // The character's page leads back into it.
      const { queryKey } = characterChatQueryKeys.getCharacterChatByCharacterId(characterId);
      queryClient.setQueryData(queryKey, chat);
    },
    onError: () => toast({ title: "채팅방 생성에 실패했어요" }),
    onSettled: () => setTimeout(LoadingOverlayView.hide, COVER_MS),
  });

  // An effect event sees the latest character and profile without making the effect depend on
  // them.
  const create = useEffectEvent(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    void LoadingOverlayView.show({});
    const { _id: characterId, name: title } = character;
    // Nothing is opened or left any more when the reader has gone meanwhile.
    mutate(
      { characterId, chatProfileId, title },
      {
        onSuccess({ _id }) {
          takePrefill({ screen: "CharacterChatScreen", characterId, draftKey: characterChatDraftKey(_id) });
          navigation.dispatch(CommonActions.setParams({ chatId: _id }));
        },
        onError() {
          // Without a screen to go back to, the character's page takes the place of this one.
          if (navigation.canGoBack()) navigation.goBack();
          else navigation.replace("CharacterInfoScreen", { characterId });
        },
      },
    );
  });
  useEffect(() => {
    if (!chatId) create();
  }, [chatId]);

  // Undefined until the room exists, then kept while the screen is mounted.
  return data?._id;
}
