/*
 * Common frame of the shortcut's text fields: label on top, text area in the middle, error below.
 * Value, change handler and limit go on to the container, and the children supply the input and
 * counter.
 */
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import { ShortcutFieldLabel } from "@/components/shortcuts/ShortcutFormParts";

export type ShortcutFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Null alone means no error; an empty string would still colour the field and draw an empty
   * message.
   */
  errorMessage: string | null;
};

type Props = ShortcutFieldProps & { label: string; maxLength: number; children: ReactNode };

/** A text of the shortcut between its label and what the server says about it. */
export const ShortcutTextField = ({ label, errorMessage, children, ...area }: Props) => (
  <VStack gap={8}>
    <ShortcutFieldLabel label={label} hasError={errorMessage !== null} />
    <TextArea.Container {...area} state={errorMessage === null ? "enabled" : "error"}>
      {children}
    </TextArea.Container>
    {errorMessage !== null && (
      <Typo accessibilityLiveRegion="polite" size="sm" fontColor="destructive">
        {errorMessage}
      </Typo>
    )}
  </VStack>
);
