/*
 * Renders the `content` of each piece as an image address, with a width taken from the window and
 * not from the parent.
 */
import { StyleSheet, View } from "react-native";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import type { CharacterChatPiece } from "@/lib/markdownText";

const styles = StyleSheet.create({ pictures: { gap: 16 } });

/** The pictures of a message, one under the other. */
export function MessagePictures({ pieces }: { pieces: CharacterChatPiece[] }) {
  // Subtracting 40 leaves 20 on each side: a window of 360 gives pictures of 320. The parent's
  // padding has to match.
  const { width } = useWindowFrame();
  return (
    <View style={styles.pictures}>
      {pieces.map(({ content }, index) => (
        <CommonImage
          key={index}
          uri={content}
          width={width - 40}
          defaultAspectRatio={1}
          borderRadius={20}
          borderWidth={1}
          noAnimation
        />
      ))}
    </View>
  );
}
