/*
 * Settles which room is open before anything inside is mounted. The id comes from the route or
 * from `useCreateCharacterChat`, the query loads that room's record, and `ConnectedCharacterChat`
 * gets it together with the available models. Until the record is there, nothing is rendered.
 */
import { useQuery } from "@tanstack/react-query";
import { type ReactNode, useEffect } from "react";
import { characterChatQueryKeys } from "@/features/characterChat/characterChatQueryKeys";
import type { CharacterChat } from "@/features/characterChat/records";
import { useGetChatModelV3 } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import type { Character } from "@/features/content/records";
import { throwWithoutData } from "@/services/query/errorOptions";
import { ConnectedCharacterChat } from "./ConnectedCharacterChat";
import { useCreateCharacterChat } from "./useCreateCharacterChat";

type Props = {
  character: Character;
  /** Missing when there is no room yet: one is made. */
  chatId?: string;
  chatProfileId?: string;
  funnelId?: string;
  /** Gets the room's record each time it has changed. */
  onChatChanged?: (chat: CharacterChat) => void;
  children: ReactNode;
};

/** Finds or makes the room; what lies inside may take it as present. */
export function CharacterChatSocketProvider({ onChatChanged, chatProfileId, ...props }: Props) {
  const { character, chatId } = props;
  const createdId = useCreateCharacterChat({ chatId, character, chatProfileId });
  // The route's id wins. The empty string stands for "no room yet" and keeps the query disabled.
  const roomId = chatId ?? createdId ?? "";
  const { data: chat } = useQuery({
    ...characterChatQueryKeys.getCharacterChat(roomId),
    enabled: roomId !== "",
    throwOnError: throwWithoutData,
  });
  const { models } = useGetChatModelV3(ModelServiceType.CHARACTER);

  // Also runs when `onChatChanged` is a new function, so callers should keep it stable.
  useEffect(() => {
    if (chat) onChatChanged?.(chat);
  }, [chat, onChatChanged]);

  if (!chat) return null;
  // `createdId` outlives the change of the route, so a new room still counts as new after its id
  // has reached the params.
  return (
    <ConnectedCharacterChat
      {...props}
      chat={chat}
      isNewlyCreatedChat={createdId === chat._id}
      availableModels={models}
    />
  );
}
