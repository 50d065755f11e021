/*
 * Lays out a dialog's card: a caption, a scrolling part with texts and children, a row of buttons
 * and a footer, each left out when not given. `size` decides the width, the text alignment, the
 * button layout and the place of the children, which follow the texts in a small dialog and stand
 * between title and description in a medium one. The card keeps no state; presses go straight to
 * the handlers in the button props.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import { View as DesignView } from "@/components/common/design/View";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";

/**
 * The sizes differ in `maxWidth` and default alignment, and their keys form the `size` prop's
 * type. Without `as const` the alignments would widen to `string` and no longer fit `Align`.
 */
const SIZE_CONFIG = {
  small: {
    maxWidth: 320,
    borderRadius: 12,
    gap: 24,
    paddingTop: 32,
    paddingBottom: 24,
    paddingHorizontal: 24,
    defaultTitleAlign: "center",
    defaultDescriptionAlign: "center",
  },
  medium: {
    maxWidth: 512,
    borderRadius: 12,
    gap: 24,
    paddingTop: 32,
    paddingBottom: 24,
    paddingHorizontal: 24,
    defaultTitleAlign: "left",
    defaultDescriptionAlign: "left",
  },
} as const;

/**
 * The backdrop's final opacity; `Dialog` multiplies its fade by it.
 */
export const BACKDROP_OPACITY = 0.8;

const getButtonVariant = (kind: string) => (kind === "primary" ? "primary" : "outline");

type Align = "left" | "center";

export type DialogViewProps = {
  title?: string;
  titleAlign?: Align;
  description?: string;
  descriptionAlign?: Align;
  /** Small text in the top right corner. */
  caption?: string;
  size?: keyof typeof SIZE_CONFIG;
  primaryButton?: ButtonProps;
  secondaryButton?: ButtonProps;
  children?: ReactNode;
  footerChildren?: ReactNode;
};

/**
 * Taken off the frame's width and height as a total for both sides. In a frame 360 wide a small
 * card gets 360 - 48 = 312; in one 400 wide it stops at its maximum of 320.
 */
const SIDE_MARGINS = 48;

/**
 * `content` does not grow, so a short dialog stays as low as its content, but it may shrink, so it
 * gives way to the buttons once the card reaches its maximum height.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, elevation: 10, boxShadow: "0px 10px 15px rgba(0, 0, 0, 0.07)" },
  caption: { position: "absolute", top: 12, right: 12 },
  content: { flexGrow: 0, flexShrink: 1 },
  texts: { width: "100%", gap: 8 },
  full: { width: "100%" },
  footer: { width: "100%", alignItems: "center" },
  buttons: { width: "100%", flexDirection: "row", gap: 8 },
  share: { flex: 1 },
});

/**
 * Small buttons fill the row between them, while medium ones keep their own width and gather at
 * its end.
 */
const LAYOUTS = StyleSheet.create({
  small: { justifyContent: "center", alignItems: "flex-start" },
  medium: { justifyContent: "flex-end", alignItems: "center" },
});
/**
 * Places the text blocks within the card; `titleAlign` and `descriptionAlign` align the lines
 * inside each block.
 */
const TEXT_ALIGNMENT = { small: "center", medium: "flex-start" } as const;

/** Long content scrolls above the buttons. */
export function DialogView({
  size = "small",
  title,
  titleAlign = SIZE_CONFIG[size].defaultTitleAlign,
  description,
  descriptionAlign = SIZE_CONFIG[size].defaultDescriptionAlign,
  caption,
  primaryButton,
  secondaryButton,
  children,
  footerChildren,
}: DialogViewProps) {
  const { colors } = useColors();
  const frame = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  const { maxWidth, borderRadius, gap, paddingTop, paddingBottom, paddingHorizontal } = SIZE_CONFIG[size];
  // Built once, since the two sizes put the same element in different places. Empty children give
  // null, so no blank wrapper takes up a gap.
  const content = children ? <View style={styles.full}>{children}</View> : null;
  const hasTexts = Boolean(title || description || caption);

  // `variant` and `size` come after the spread and override the caller's. In a small card 320
  // wide, borders and padding leave 270, so two buttons get (270 - 8) / 2 = 131 each; a single one
  // takes the whole 270.
  const renderButton = (kind: "primary" | "secondary", button?: ButtonProps) => {
    if (!button) return null;
    const variant = getButtonVariant(kind);
    return size === "small" ? (
      <View style={styles.share}>
        <Button {...button} variant={variant} size="default" width="100%" />
      </View>
    ) : (
      <Button {...button} variant={variant} size="default" />
    );
  };

  // The height limit also leaves out the safe area: a frame 800 high with insets of 40 and 20
  // allows 800 - 40 - 20 - 48 = 692. A medium dialog needs its texts block even without texts,
  // because the children are rendered inside it.
  return (
    <View
      accessibilityRole="alert"
      style={[
        styles.card,
        {
          width: Math.min(maxWidth, frame.width - SIDE_MARGINS),
          maxWidth,
          maxHeight: frame.height - top - bottom - SIDE_MARGINS,
          borderRadius,
          gap,
          paddingTop,
          paddingBottom,
          paddingHorizontal,
          backgroundColor: colors.card,
          borderColor: colors.border,
        },
      ]}
    >
      {caption ? (
        <Typo size="xs" weight="medium" fontColor="mutedForeground" style={styles.caption}>
          {caption}
        </Typo>
      ) : null}
      {(hasTexts || content) && (
        <ScrollView
          style={styles.content}
          contentContainerStyle={{ gap }}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
        >
          {(hasTexts || size === "medium") && (
            <View style={[styles.texts, { alignItems: TEXT_ALIGNMENT[size] }]}>
              {title ? (
                <Typo size="lg" weight="semibold" fontColor="foreground" textAlign={titleAlign}>
                  {title}
                </Typo>
              ) : null}
              {size === "medium" && content}
              {description ? (
                <Typo size="sm" fontColor="mutedForeground" textAlign={descriptionAlign}>
                  {description}
                </Typo>
              ) : null}
            </View>
          )}
          {size === "small" && content}
        </ScrollView>
      )}
      {(primaryButton || secondaryButton) && (
        <View style={[styles.buttons, LAYOUTS[size]]}>
          {renderButton("secondary", secondaryButton)}
          {renderButton("primary", primaryButton)}
        </View>
      )}
      {footerChildren && <View style={styles.footer}>{footerChildren}</View>}
    </View>
  );
}

/** A bordered row of information inside a dialog. */
export function DialogInfoBox({ children }: { children?: ReactNode }) {
  return (
    <DesignView
      width="size-full"
      p="spacing-2.5"
      rounded="rounded-sm"
      border={0.5}
      borderColor="border"
      bg="primaryForeground"
    >
      <DesignView row items="center" justify="center" gap="spacing-1">
        {children}
      </DesignView>
    </DesignView>
  );
}
