/*
 * One-line input row for use inside a text area container, with an optional element on the left
 * and a counter on the right. Caller props are spread first, so the fixed settings, such as
 * multiline and style, win over them.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { TextArea } from "@/components/common/design/TextArea";
import { TextFieldCounter } from "@/components/common/design/TextField";
import type { TextAreaInputProps } from "@/components/common/design/textArea/TextAreaInput";

const HEIGHT = 44;
const styles = StyleSheet.create({ input: { flex: 1, paddingLeft: 0, paddingRight: 0 } });

/** A field of one line with its counter beside it. */
export const SingleLineInput = ({
  leftElement,
  ...input
}: TextAreaInputProps & { leftElement?: ReactNode }) => (
  <HStack alignItems="center" gap={4} ph={12}>
    {leftElement}
    <TextArea.Input
      {...input}
      multiline={false}
      autoCorrect={false}
      size="sm"
      minHeight={HEIGHT}
      style={styles.input}
    />
    <TextFieldCounter />
  </HStack>
);
