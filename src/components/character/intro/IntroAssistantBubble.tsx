/*
 * Splits one message into groups and renders each as pictures or as framed speech, in the order of
 * the content.
 */
import { StyleSheet, View } from "react-native";
import { CharacterAssistantBubble } from "@/components/character/speech/CharacterAssistantBubble";
import { CharacterSpeech } from "@/components/character/speech/CharacterSpeech";
import { MessagePictures } from "@/components/character/speech/MessagePictures";
import { chunkCharacterChatMessage } from "@/lib/markdownText";
import type { IntroMessage } from "./IntroMessage";

/**
 * `characterName` and `characterImage` reach `CharacterSpeech` together as `speaker`, once per
 * text group: the groups text, picture, text show the name twice.
 */
type Props = { message: IntroMessage; characterName: string; characterImage?: string; hideImage?: boolean };

/**
 * The 20 on each side add up to the 40 that `MessagePictures` subtracts from the window's width.
 */
const styles = StyleSheet.create({ message: { gap: 16, paddingHorizontal: 20, paddingVertical: 8 } });

/** One opening message of a character: bubbles under its name, pictures on their own. */
export const IntroAssistantBubble = ({ message, hideImage, ...speaker }: Props) => (
  <View style={styles.message}>
    {chunkCharacterChatMessage(message.content ?? "").map((pieces, index) =>
      pieces[0]?.type === "image" ? (
        <MessagePictures key={`image-${index}`} pieces={pieces} />
      ) : (
        <CharacterSpeech key={`string-${index}`} {...speaker}>
          {pieces.map(({ content }, piece) => (
            <CharacterAssistantBubble key={piece} contents={content} hideImage={hideImage} />
          ))}
        </CharacterSpeech>
      ),
    )}
  </View>
);
