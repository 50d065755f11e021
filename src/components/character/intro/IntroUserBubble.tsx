import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { CommonImage } from "@/components/common/images/CommonImage";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import Markdown from "@/components/common/markdown/characterChat/Markdown";
import { chunkCharacterChatMessage } from "@/lib/chunkCharacterChatMessage";
import type { IntroMessage } from "./IntroMessage";

type Props = { message: IntroMessage; hideImage?: boolean };

const styles = StyleSheet.create({
  message: { width: "100%", alignItems: "flex-end", gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  bubble: {
    alignItems: "flex-start",
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 20,
    borderBottomEndRadius: 0,
  },
});

/** A line that the opening puts into the reader's mouth. */
export function IntroUserBubble({ message, hideImage }: Props) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  return (
    <View style={styles.message}>
      {chunkCharacterChatMessage(message.content ?? "")
        .flat()
        .map(({ type, content }, index) => {
          if (type === "string")
            return (
              <View
                key={index}
                style={[styles.bubble, { maxWidth: width - 92, backgroundColor: colors.lineGray2 }]}
              >
                <Markdown contents={content} isUserMessage hideImage={hideImage} />
              </View>
            );
          if (hideImage) return null;
          return (
            <CommonImage
              key={`image-${index}`}
              uri={content}
              width={width - 40}
              borderRadius={20}
              borderWidth={1}
            />
          );
        })}
    </View>
  );
}
