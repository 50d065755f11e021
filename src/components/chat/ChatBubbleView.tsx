import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

const styles = StyleSheet.create({
  user: {
    alignSelf: "flex-end",
    maxWidth: 304,
    paddingHorizontal: 14,
    paddingVertical: 2,
    borderRadius: 20,
    borderBottomEndRadius: 4,
    backgroundColor: "#61605A",
  },
  assistant: { padding: 12, borderRadius: 20, borderTopStartRadius: 0 },
});

type Props = { role: "user" | "assistant"; bubbleColor?: string; children?: ReactNode };

export const ChatBubbleView = ({ role, bubbleColor, children }: Props) => (
  <View style={[styles[role], role === "assistant" && { backgroundColor: bubbleColor }]}>{children}</View>
);
