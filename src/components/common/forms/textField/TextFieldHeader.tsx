/*
 * Lays out the heading of a form field: label, optional asterisk and caption on the left, an
 * optional button on the right. It keeps no state; what appears depends on the props alone, and a
 * press goes straight to `onPressButton`.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";

export type TextFieldHeaderProps = {
  label: string;
  /**
   * An empty string counts as absent, so it leaves no blank line.
   */
  caption?: string;
  /**
   * This and the five style props below apply to their own text only; the asterisk and the button
   * text have fixed styles.
   */
  labelSize?: TypoProps["size"];
  labelLeading?: TypoProps["leading"];
  labelWeight?: TypoProps["weight"];
  captionSize?: TypoProps["size"];
  captionLeading?: TypoProps["leading"];
  captionWeight?: TypoProps["weight"];
  /**
   * Draws the asterisk and nothing more; enforcing the rule is up to the form.
   */
  required?: boolean;
  /** The side button needs both its text and its action. */
  buttonText?: string;
  onPressButton?: () => void;
};

/**
 * The defaults also cover props passed explicitly as undefined, so a wrapper can forward its own
 * optional props unchecked. The caption and the button use ternaries because an empty string
 * before `&&` would itself be rendered.
 */
export const TextFieldHeader = ({
  label,
  caption,
  labelSize = "sm",
  labelLeading = "none",
  labelWeight = "medium",
  captionSize = "xs",
  captionLeading = "none",
  captionWeight = "medium",
  required = false,
  buttonText,
  onPressButton,
}: TextFieldHeaderProps) => (
  <HStack alignItems="center" justifyContent="space-between">
    <VStack gap={4} flexShrink={1}>
      <HStack gap={2} pb={4}>
        <Typo size={labelSize} leading={labelLeading} weight={labelWeight}>
          {label}
        </Typo>
        {required && (
          <Typo size="sm" leading="none" weight="semibold" fontColor="brandStroke">
            *
          </Typo>
        )}
      </HStack>
      {caption ? (
        <Typo size={captionSize} leading={captionLeading} weight={captionWeight} fontColor="lineGray2">
          {caption}
        </Typo>
      ) : null}
    </VStack>
    {buttonText && onPressButton ? (
      <VStack.Pressable
        accessibilityRole="button"
        ph={14}
        pv={10}
        borderRadius={4}
        bgColor="primaryForeground"
        alignItems="center"
        justifyContent="center"
        onPress={onPressButton}
      >
        <Typo size="sm" leading="none" weight="semibold">
          {buttonText}
        </Typo>
      </VStack.Pressable>
    ) : null}
  </HStack>
);
