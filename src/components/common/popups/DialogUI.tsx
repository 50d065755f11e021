/*
 * Lays out the card of a dialog: header, title, description and custom content in a scrolling
 * part, with the buttons and an optional checkbox below. Its size follows the window and the safe
 * area. The card keeps the state of the checkbox and hands it to the primary handler on a press.
 * Closing and the busy state belong to the parent, which passes isBusy down.
 */
import { type ReactNode, useId, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useLabelFromHeading } from "@/components/common/layers/LayerContext";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { Checkbox } from "./Checkbox";

export type AppDialogProps = {
  title?: string;
  description?: string;
  /** Required, since iPhones have no back button to close the dialog. */
  primaryActionLabel: string;
  /** The dialog shows a spinner until the promise settles. It stays open after a rejection. */
  onPressPrimaryAction?: (isDontShowAgainChecked: boolean) => unknown;
  secondaryActionLabel?: string;
  /** Called after the dialog has closed. */
  onPressSecondaryAction?: () => unknown;
  HeaderComponent?: ReactNode;
  /**
   * Shown under the description and, like it, inside the block that aria-describedby points to.
   */
  CenterComponent?: ReactNode;
  /**
   * The checked value reaches the primary handler; the secondary one isn't told of it.
   */
  showDontShowAgain?: boolean;
  dismissOnAndroidBackButton?: boolean;
};

/**
 * The back button is handled outside the card, so its option is left out here.
 */
type Props = Omit<AppDialogProps, "dismissOnAndroidBackButton"> & { isBusy?: boolean };

/**
 * The width is 80% of the window, rounded down, up to this limit: a window of 360 gives 288, one
 * of 390 gives 296 instead of 312.
 */
const MAX_WIDTH = 296;
const WINDOW_WIDTH_RATIO = 0.8;
/**
 * Kept free above and below, besides the safe area. A height of 800 with insets of 44 and 34
 * leaves 800 - 44 - 34 - 48 = 674 for the card.
 */
const VERTICAL_MARGIN = 24;
const DONT_SHOW_AGAIN = "다시 보지 않기";

/**
 * The texts may shrink but not grow: a short dialog stays as low as its content, and a long one
 * gives up height here instead of pushing the buttons past maxHeight.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: 32,
    paddingBottom: 20,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderRadius: 10,
    outlineStyle: "none" as "solid",
  },
  texts: { flexGrow: 0, flexShrink: 1 },
});

/** Long texts scroll above the buttons. */
export function DialogUI({
  title,
  description,
  primaryActionLabel,
  onPressPrimaryAction,
  secondaryActionLabel,
  onPressSecondaryAction,
  HeaderComponent,
  CenterComponent,
  showDontShowAgain,
  isBusy = false,
}: Props) {
  const { colors } = useColors();
  const frame = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  // Lives as long as the card is mounted, so a newly mounted card starts unchecked.
  const [checked, setChecked] = useState(false);
  const toggle = () => setChecked(!checked);
  const card = useRef<View>(null);
  // An empty title falls through to the description, as || skips empty strings.
  const name = title || description;
  useLabelFromHeading(card, name);
  // Ties the card to the block with the description and the custom content. A description that
  // stands alone is already the card's name, so it isn't linked a second time.
  const details = useId();
  // Screen readers also read the description, which can hold prices and warnings.
  const describedBy: object = title || CenterComponent ? { "aria-describedby": details } : {};

  // While isBusy is true, the primary button shows its loading state and the secondary one is
  // disabled. The checkbox and its label share toggle, so a tap on either changes the value.
  return (
    <View
      ref={card}
      role="dialog"
      aria-modal
      aria-label={name}
      {...describedBy}
      tabIndex={-1}
      style={[
        styles.card,
        {
          width: Math.min(MAX_WIDTH, Math.floor(frame.width * WINDOW_WIDTH_RATIO)),
          maxHeight: frame.height - top - bottom - 2 * VERTICAL_MARGIN,
          gap: CenterComponent || showDontShowAgain ? 16 : 24,
          backgroundColor: colors.card,
          borderColor: colors.lineGray3,
        },
      ]}
    >
      <ScrollView style={styles.texts} alwaysBounceVertical={false} showsVerticalScrollIndicator={false}>
        <VStack gap={8}>
          {HeaderComponent}
          {typeof title === "string" && title !== "" && (
            <Typo size="lg" weight="bold" textAlign="center" accessibilityRole="header">
              {title}
            </Typo>
          )}
          {(description || CenterComponent) && (
            <VStack id={details} gap={8}>
              {description ? (
                <HStack minHeight={44} alignItems="center" justifyContent="center">
                  <Typo
                    size="sm"
                    weight="medium"
                    fontColor="lineGray1"
                    textAlign="center"
                    style={{ flexShrink: 1 }}
                  >
                    {description}
                  </Typo>
                </HStack>
              ) : null}
              {CenterComponent}
            </VStack>
          )}
        </VStack>
      </ScrollView>
      <VStack gap={16}>
        {primaryActionLabel ? (
          <HStack justifyContent="space-between" gap={8}>
            {secondaryActionLabel ? (
              <Button
                label={secondaryActionLabel}
                variant="secondary"
                size="default"
                flex={1}
                disabled={isBusy}
                onPress={() => onPressSecondaryAction?.()}
              />
            ) : null}
            <Button
              label={primaryActionLabel}
              size="default"
              flex={1}
              loading={isBusy}
              onPress={() => onPressPrimaryAction?.(checked)}
            />
          </HStack>
        ) : null}
        {showDontShowAgain && (
          <HStack justifyContent="center" alignItems="center" gap={8}>
            <Checkbox checked={checked} accessibilityLabel={DONT_SHOW_AGAIN} onPress={toggle} />
            <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2" onPress={toggle}>
              {DONT_SHOW_AGAIN}
            </Typo>
          </HStack>
        )}
      </VStack>
    </View>
  );
}
