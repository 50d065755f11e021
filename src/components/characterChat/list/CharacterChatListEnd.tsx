import { PlayGuideSummary } from "@/components/chat/PlayGuideSummary";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { useCharacterChatSocket } from "@/features/characterChat/contexts/CharacterChatSocketContext";
import { getPlayGuide } from "@/features/characterChat/getPlayGuide";

type Props = {
  /** The top of the list, or its newest end. */
  position: "oldest" | "newest";
  isOldestFirst: boolean;
  hasPlayGuide?: boolean;
  /** Set when more messages could not be loaded. */
  onPressRetry?: () => void;
};

/** What stands beyond the first and the last turn. */
export function CharacterChatListEnd({ position, isOldestFirst, hasPlayGuide, onPressRetry }: Props) {
  const { character, chat, chatId } = useCharacterChatSocket();
  const isNewest = position === "newest";
  return (
    <View pb={isNewest ? 16 : 0}>
      {!isNewest && (
        <View items="center" pv={16}>
          <Typo size="xs" fontColor="mutedForeground">
            이 대화는 AI로 생성된 가상의 이야기입니다
          </Typo>
        </View>
      )}
      {onPressRetry && isOldestFirst === isNewest && (
        <View items="center" pv={12}>
          <Button label="더 불러오기" size="small" variant="outline" onPress={onPressRetry} />
        </View>
      )}
      {isNewest && hasPlayGuide && (
        <View ph={20}>
          <PlayGuideSummary
            type="character"
            playGuide={getPlayGuide(chat, character)}
            characterId={character._id}
            characterName={character.name}
            chatId={chatId}
          />
        </View>
      )}
    </View>
  );
}
