import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { InputField, type InputFieldProps } from "./InputField";
import { TextFieldHeader, type TextFieldHeaderProps } from "./textField/TextFieldHeader";

export type TextFieldProps = InputFieldProps &
  Partial<TextFieldHeaderProps> & { errorText?: string; hideLength?: boolean };

/** A field of the app's forms, between its heading and its counter. The usual one: `design/TextField`. */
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
  const length = value?.length ?? 0;
  const hasMessage = error && Boolean(errorText);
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
