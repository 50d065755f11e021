/*
 * Draws one user turn in its long-press menu, and defines the props that assistant messages share.
 */
import { UserSpeech } from "@/components/character/CharacterSpeech";
import { useCharacterChatLogic } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { MessageMenu } from "./MessageMenu";

export type ChatMessageProps = {
  /** The versions of one turn, newest first. */
  group: CharacterChatMessage[];
  hideImage: boolean;
  /** The character is blocked: messages have no actions. */
  blocked: boolean;
};

export function ChatUserMessage({ group, hideImage, blocked }: ChatMessageProps) {
  const { isStreaming, editingMessageId, deleteSelectedId } = useCharacterChatLogic();
  // The group is newest first, so this is the latest version. An empty group draws nothing.
  const [message] = group;
  if (!message) return null;
  // The menu is off for every user message while an answer streams or any message is being edited
  // or deleted.
  const isDisabled = blocked || isStreaming || editingMessageId !== null || deleteSelectedId !== null;
  return (
    <MessageMenu message={message} disabled={isDisabled}>
      <UserSpeech content={message.content} hideImage={hideImage} spacing={112} />
    </MessageMenu>
  );
}
