/*
 * Plain views for the bubble style that take all they show as props: the row with avatar, name and
 * model icon, and a Markdown variant with the bubble renderer. Neither reads a context, so they
 * can be used outside a chat room.
 */
import { StyleSheet } from "react-native";
import { BubbleUIMarkdownRenderer } from "@/components/chat/ChatBubbleView";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";

/**
 * The row is only as wide as its content, which keeps the press area off the empty space beside
 * it. The shrinking name gives way first, so a long name is cut to one line and the icon stays
 * visible.
 */
const styles = StyleSheet.create({
  row: { alignSelf: "flex-start", maxWidth: "100%" },
  name: { flexShrink: 1 },
});

/**
 * Avatar and icon are left out when their address is missing, and without onPress the row is
 * disabled.
 */
type Props = { avatarUri?: string; characterName: string; modelIconUri?: string; onPress?: () => void };

/** Name and chat model above an answer. */
export const ChatMessageProfileView = ({ avatarUri, characterName, modelIconUri, onPress }: Props) => (
  <Pressable onPress={onPress} disabled={!onPress} style={styles.row}>
    <HStack alignItems="center" gap={6}>
      {avatarUri ? <Image uri={avatarUri} width={24} height={24} borderRadius={12} borderWidth={1} /> : null}
      <Typo size="md" weight="medium" numberOfLines={1} allowFontScaling style={styles.name}>
        {characterName}
      </Typo>
      {modelIconUri ? <Image uri={modelIconUri} width={14} height={14} /> : null}
    </HStack>
  </Pressable>
);

/**
 * The renderer class comes after the spread, so a caller cannot replace it through props.
 */
export const BubbleUIMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={BubbleUIMarkdownRenderer} />
);
