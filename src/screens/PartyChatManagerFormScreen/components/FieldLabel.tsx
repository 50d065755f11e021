/*
 * Draws a field's label with an optional caption beneath it, each with its own size, leading and
 * weight. It holds no state and checks no input.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";

export type FieldLabelProps = {
  label: string;
  /**
   * An empty string counts as no caption, so no blank line is left below the label.
   */
  caption?: string;
  labelSize?: TypoProps["size"];
  labelLeading?: TypoProps["leading"];
  labelWeight?: TypoProps["weight"];
  captionSize?: TypoProps["size"];
  captionLeading?: TypoProps["leading"];
  captionWeight?: TypoProps["weight"];
  /**
   * Only adds an asterisk in the label's own size and weight; checking the value is up to the
   * form.
   */
  required?: boolean;
};

/** What a choice is about. */
export const FieldLabel = ({
  label,
  caption,
  labelSize = "sm",
  labelLeading = "none",
  labelWeight = "medium",
  captionSize = "xs",
  captionLeading = "none",
  captionWeight = "medium",
  required = false,
}: FieldLabelProps) => (
  <VStack gap={8}>
    <Typo size={labelSize} leading={labelLeading} weight={labelWeight}>
      {label}
      {required && (
        <Typo size={labelSize} leading={labelLeading} weight={labelWeight} fontColor="brandStroke">
          {" *"}
        </Typo>
      )}
    </Typo>
    {caption ? (
      <Typo size={captionSize} leading={captionLeading} weight={captionWeight} fontColor="mutedForeground">
        {caption}
      </Typo>
    ) : null}
  </VStack>
);
