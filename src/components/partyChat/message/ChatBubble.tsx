import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";

type Props = {
  chatModelId?: string;
  pebbitModel?: string;
  isMyMessage: boolean;
  isPlayingMessage: boolean;
  /** Code takes the whole width. */
  hasCodeBlock?: boolean;
  children: ReactNode;
};

const OWN_PLAYING_MESSAGE = "#61605A";

/** Above and below its text, as paragraphs have it. */
const PARAGRAPH_PADDING = 8;

const styles = StyleSheet.create({
  bubble: { maxWidth: "100%", gap: 16, paddingHorizontal: 16, borderRadius: 20 },
  mine: { alignSelf: "flex-end", borderBottomRightRadius: 4 },
  others: { alignSelf: "flex-start", borderTopLeftRadius: 0 },
  wide: { width: "100%" },
});

/** The bubble around a text; an answer's has the colour of the chat mode that wrote it. */
export function ChatBubble({
  chatModelId,
  pebbitModel,
  isMyMessage,
  isPlayingMessage,
  hasCodeBlock = false,
  children,
}: Props) {
  const { colors } = useColors();
  const look = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.PARTY_CHAT });
  const padding = (isMyMessage ? 10 : 12) - (isPlayingMessage ? PARAGRAPH_PADDING : 0);
  const own = isPlayingMessage
    ? { backgroundColor: OWN_PLAYING_MESSAGE }
    : { backgroundColor: colors.card, borderWidth: 1, borderColor: colors.border };
  const color = look?.styleProperties.bubbleColor;
  return (
    <View
      style={[
        styles.bubble,
        { paddingVertical: padding },
        isMyMessage ? [styles.mine, own] : [styles.others, { backgroundColor: colors.accent }],
        hasCodeBlock && styles.wide,
        color !== undefined && { backgroundColor: color },
      ]}
    >
      {children}
    </View>
  );
}
