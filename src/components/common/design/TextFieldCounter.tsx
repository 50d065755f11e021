import { Typo } from "./Typo";
import { useTextAreaContext } from "./textArea/TextAreaContext";

/** The text's length against the longest, inside a text area. */
export function TextFieldCounter() {
  const { textLength, maxLength } = useTextAreaContext();
  if (maxLength === undefined || maxLength === null) return null;
  return (
    <Typo size="xs" weight="semibold" fontColor="mutedForeground">
      {`${textLength}/${maxLength}`}
    </Typo>
  );
}
