/*
 * Builds a complete form field around `InputField`: a header above it, and below it a row with the
 * error message and a character counter. The label goes to the header and, as
 * `accessibilityLabel`, to the input, but not as the input's own `label`, which would draw it
 * twice. Props not named here, such as `type`, `disabled` and `onChangeText`, pass straight
 * through to `InputField`.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { InputField, type InputFieldProps } from "./InputField";

export type TextFieldHeaderProps = {
  label: string;
  caption?: string;
  labelSize?: TypoProps["size"];
  labelLeading?: TypoProps["leading"];
  labelWeight?: TypoProps["weight"];
  captionSize?: TypoProps["size"];
  captionLeading?: TypoProps["leading"];
  captionWeight?: TypoProps["weight"];
  /**
   * Only draws the asterisk; the value is not checked here.
   */
  required?: boolean;
  /** The side button needs both text and action. */
  buttonText?: string;
  /**
   * Without it the button is not drawn, even if `buttonText` is set.
   */
  onPressButton?: () => void;
};

/**
 * `TextField` hands its header props on even when they are undefined, and these defaults then
 * apply: no `labelSize` gives "sm". The text column may shrink, so that a long label gives way to
 * the side button.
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

/**
 * `Partial` makes the label optional. Without a label the whole header is left out, and `caption`,
 * `required` and the side button with it.
 */
export type TextFieldProps = InputFieldProps &
  Partial<TextFieldHeaderProps> & { errorText?: string; hideLength?: boolean };

/** Most screens use `design/TextField`. */
export function TextField({
  label,
  caption,
  labelSize,
  labelLeading,
  labelWeight,
  captionSize,
  captionLeading,
  captionWeight,
  buttonText,
  onPressButton,
  required,
  error = false,
  errorText,
  hideLength = false,
  value,
  maxLength,
  ...props
}: TextFieldProps) {
  // Counts UTF-16 units, as `maxLength` does in a browser: "밤의 산책" is 5, shown as "5/32" with a
  // limit of 32, while many emoji count as 2. A missing value counts as 0.
  const length = value?.length ?? 0;
  // `errorText` alone shows nothing, so a caller can keep it set and switch only `error`. This
  // also decides the counter's width: beside a message it takes just its own, otherwise it fills
  // the row so that its text can align right.
  const hasMessage = error && Boolean(errorText);
  // `textAlignVertical` stands before the spread of `props`, so a caller's own value wins over the
  // one derived from `multiline`.
  return (
    <VStack width="100%" gap={12}>
      {label ? (
        <TextFieldHeader
          label={label}
          caption={caption}
          labelSize={labelSize}
          labelLeading={labelLeading}
          labelWeight={labelWeight}
          captionSize={captionSize}
          captionLeading={captionLeading}
          captionWeight={captionWeight}
          buttonText={buttonText}
          onPressButton={onPressButton}
          required={required}
        />
      ) : null}
      <InputField
        accessibilityLabel={label}
        value={value}
        maxLength={maxLength}
        error={error}
        textAlignVertical={props.multiline ? "top" : undefined}
        {...props}
      />
      {hideLength && !error && !errorText ? null : (
        <HStack alignItems="center" justifyContent="space-between" gap={8}>
          {hasMessage && (
            <Typo
              accessibilityLiveRegion="polite"
              size="xs"
              leading="none"
              weight="semibold"
              fontColor="brandStroke"
              flex={1}
            >
              {errorText}
            </Typo>
          )}
          {!hideLength && (
            <Typo
              size="xs"
              leading="none"
              weight="semibold"
              fontColor="lineGray3"
              textAlign="right"
              flex={hasMessage ? undefined : 1}
            >
              {maxLength === undefined ? length : `${length}/${maxLength}`}
            </Typo>
          )}
        </HStack>
      )}
    </VStack>
  );
}
