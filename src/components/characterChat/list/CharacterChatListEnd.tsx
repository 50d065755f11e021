/*
 * Renders one of the two ends of the list: a notice at the oldest, or a padded space at the newest
 * that can hold the play guide.
 */
import { HeadNoticeText } from "@/components/chat/list/HeadNoticeText";
import { PlayGuideSummary } from "@/components/chat/PlayGuideSummary";
import { View } from "@/components/common/design/View";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";

type Props = {
  /** The top of the list, or its newest end. */
  position: "oldest" | "newest";
  /**
   * Matters at the newest end alone, since the oldest returns before it is looked at.
   * CharacterChatList sets it while the room holds nothing but its opening.
   */
  hasPlayGuide: boolean;
};

/** What stands beyond the first and the last turn. */
export function CharacterChatListEnd({ position, hasPlayGuide }: Props) {
  const { character, chatId } = useCharacterChatSocket();
  if (position === "oldest") return <HeadNoticeText visible />;
  // The padding of 16 stays when the guide is left out, so the newest turn keeps its distance from
  // the end.
  return (
    <View pb={16}>
      {hasPlayGuide && (
        <View ph={20}>
          <PlayGuideSummary
            type="character"
            playGuide={character.playGuide}
            characterId={character._id}
            characterName={character.name}
            chatId={chatId}
          />
        </View>
      )}
    </View>
  );
}
