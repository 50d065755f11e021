/*
 * Splits the user's content into groups and renders them at the end of the row, as text bubbles or
 * as pictures depending on the first piece of the group.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import Markdown from "@/components/common/markdown/characterChat/Markdown";
import { chunkCharacterChatMessage } from "@/lib/markdownText";
import { MessagePictures } from "./MessagePictures";

type Props = {
  content: string;
  hideImage?: boolean;
  /** Before a bubble, from the window's edge on. */
  freeWidth: number;
};

const styles = StyleSheet.create({
  bubbles: { width: "100%", alignItems: "flex-end", gap: 16 },
  bubble: {
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderBottomEndRadius: 0,
  },
});

/** What the reader says: a bubble for each paragraph, pictures between them. */
export function UserSpeech({ content, hideImage, freeWidth }: Props) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  // The 20 allows for the message's padding at the end. In a window of 360 with a `freeWidth` of
  // 72, a bubble is at most 360 - 20 - 72 = 268 wide.
  const bubble = [styles.bubble, { maxWidth: width - 20 - freeWidth, backgroundColor: colors.lineGray2 }];
  return (
    <View style={styles.bubbles}>
      {chunkCharacterChatMessage(content).map((pieces, group) => {
        // Hidden pictures are dropped as a whole group, so no empty bubble remains.
        if (pieces[0]?.type === "image")
          return hideImage ? null : <MessagePictures key={group} pieces={pieces} />;
        // Piece indexes start at 0 again in each group, so the key includes the group.
        return pieces.map((piece, index) => (
          <View key={`${group}-${index}`} style={bubble}>
            <Markdown contents={piece.content} isUserMessage hideImage={hideImage} />
          </View>
        ));
      })}
    </View>
  );
}
