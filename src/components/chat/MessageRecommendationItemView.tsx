/*
 * Renders one suggested message as a bubble with a pencil beside it, and the same row as a waiting
 * state. The recommendation alone selects the state: while it is undefined both presses are
 * disabled and the bubble holds a loading animation. Once there is text, it goes through a
 * Markdown renderer subclass that sets its own body size and bold style.
 */
import Pencil from "lucide-react-native/icons/pencil";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import type { TypoSize } from "@/components/common/design/tokens/typography";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import Markdown, { type MarkdownProps } from "@/components/common/markdown/Markdown";
import { MarkdownRenderer } from "@/components/common/markdown/MarkdownRenderer";
import type { NovelFontId } from "@/components/common/markdown/novelFonts";
import { CharacterChatLoading } from "./ChatLoading";

class MessageRecommendationMarkdownRenderer extends MarkdownRenderer {
  /**
   * Class fields are set after the base constructor has run, so the base class sees this size only
   * in methods called later.
   */
  protected override readonly bodySize: TypoSize = "md";

  /**
   * Bold text is drawn as semibold. Weight and font family are set together, so that a custom font
   * uses its semibold face as well.
   */
  override strong(children: ReactNode): ReactNode {
    return this.redrawRun(children, { weight: "semibold", fontFamily: this.getCustomFontFamily("semibold") });
  }
}

/**
 * The renderer class comes after the spread props, so a caller cannot replace it through them.
 */
export const MessageRecommendationMarkdown = (props: MarkdownProps) => (
  <Markdown {...props} MarkdownRendererClass={MessageRecommendationMarkdownRenderer} />
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-end", justifyContent: "flex-end", gap: 8, width: "100%" },
  waiting: { height: 69 },
  bubble: {
    flexShrink: 1,
    paddingHorizontal: 14,
    borderRadius: 20,
    borderBottomEndRadius: 0,
    borderWidth: 1,
  },
  loading: { flex: 1, height: "100%", alignItems: "center", justifyContent: "center" },
  text: { width: "auto" },
});

type Props = {
  /** Undefined while it is being generated. */
  recommendation?: string;
  novelFontId?: NovelFontId;
  onPressEdit: () => void;
  onPressText: () => void;
};

/** A suggested message: a press sends it, the pencil puts it into the input. */
export function MessageRecommendationItemView({
  recommendation,
  novelFontId,
  onPressEdit,
  onPressText,
}: Props) {
  const { colors } = useColors();
  // Only undefined means loading. An empty string counts as a finished recommendation and enables
  // both buttons.
  const isLoading = recommendation === undefined;
  // Shared by both states; styles.loading comes later in the style list and changes only the
  // bubble's size and alignment.
  const colour = { borderColor: colors.border, backgroundColor: colors.card };
  return (
    <View style={[styles.row, isLoading && styles.waiting]}>
      <View style={{ opacity: isLoading ? 0.4 : 1 }}>
        <ThemedIcon.Pressable
          role="button"
          accessibilityLabel={`${recommendation ?? ""} 입력창에서 고치기`.trim()}
          disabled={isLoading}
          onPress={onPressEdit}
          hitSlop={10}
          color="lineGray3"
          width={20}
          height={20}
        >
          <Pencil />
        </ThemedIcon.Pressable>
      </View>
      <Pressable
        role="button"
        pressedEffect
        disabled={isLoading}
        onPress={onPressText}
        style={[styles.bubble, colour, isLoading && styles.loading]}
      >
        {isLoading ? (
          <CharacterChatLoading />
        ) : (
          <MessageRecommendationMarkdown
            contents={recommendation}
            style={styles.text}
            allowFontScaling
            novelFontId={novelFontId}
          />
        )}
      </Pressable>
    </View>
  );
}
