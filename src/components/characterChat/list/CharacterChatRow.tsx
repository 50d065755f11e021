/*
 * Chooses the component for a turn by the role of its first message. The picture setting comes
 * from a store that each row reads for itself, so the list does not have to pass it down.
 */
import { ChatAssistantMessage } from "@/components/characterChat/message/ChatAssistantMessage";
import { ChatUserMessage } from "@/components/characterChat/message/ChatUserMessage";
import { useCharacterChatImageSettingsStore } from "@/features/characterChat/preferences/useCharacterChatImageSettingsStore";
import type { CharacterChatMessage, CharacterChatMessageRole } from "@/features/characterChat/records";

/**
 * The Record type makes the compiler ask for an entry when a role is added to
 * CharacterChatMessageRole. The opening's roles share the components of the ordinary ones.
 */
const ROWS: Record<CharacterChatMessageRole, typeof ChatUserMessage> = {
  user: ChatUserMessage,
  "starting-set-user": ChatUserMessage,
  assistant: ChatAssistantMessage,
  "starting-set-assistant": ChatAssistantMessage,
  streaming: ChatAssistantMessage,
};

type Props = { group: CharacterChatMessage[]; blocked: boolean };

/** One turn in the list. Services may know more roles than this app: theirs are left out. */
export function CharacterChatRow({ group, blocked }: Props) {
  const isImageVisible = useCharacterChatImageSettingsStore((state) => state.isImageVisible);
  // An empty group gives undefined here just as an unlisted role does, and both render nothing.
  const Row = group[0] && ROWS[group[0].role];
  return Row ? <Row group={group} hideImage={!isImageVisible} blocked={blocked} /> : null;
}
