/*
 * Shows the loading animation as a speech bubble under the character's name and picture, with the
 * gif preferred over the still image. ChatAssistantMessage puts it where the text would be while
 * showLoading is set. The polite live region lets a screen reader announce it without
 * interrupting.
 */
import { StyleSheet, View } from "react-native";
import { CharacterSpeech } from "@/components/character/CharacterSpeech";
import { CharacterChatLoading } from "@/components/chat/CharacterChatLoading";
import { useColors } from "@/components/common/design/hooks/useColors";
import type { Character } from "@/features/content/records";

/**
 * The more specific corner wins over borderRadius, so the top start corner is square. Being start
 * and not left, it changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  bubble: {
    width: 54,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    borderTopStartRadius: 0,
  },
});

type Props = { character: Pick<Character, "name" | "profileImage"> };

/** The character is about to write. */
export function AssistantLoadingBubble({ character: { name, profileImage } }: Props) {
  const { colors } = useColors();
  return (
    <CharacterSpeech characterName={name} characterImage={profileImage?.gif || profileImage?.w200}>
      <View aria-live="polite" style={[styles.bubble, { backgroundColor: colors.accent }]}>
        <CharacterChatLoading />
      </View>
    </CharacterSpeech>
  );
}
