/*
 * Builds a message field with a counter and buttons in its footer. The text is state of the area,
 * handed to a container that shares it through context; the star and clear buttons edit it from
 * there, so they belong inside the container, while the prefix button sets the state directly.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { TextArea, useTextAreaContext } from "@/components/common/design/TextArea";
import { TextFieldCounter } from "@/components/common/design/TextFieldCounter";

/** Inserts an asterisk at the caret. */
function StarButton() {
  const { value, selection, onTextChange, setSelection } = useTextAreaContext();
  const insert = () => {
    // One past the asterisk, however long the replaced selection was. With "abcd" and 1 to 3
    // selected, the text becomes "a*d" and the caret 2.
    const caret = selection.start + 1;
    onTextChange(`${value.slice(0, selection.start)}*${value.slice(selection.end)}`);
    setSelection({ start: caret, end: caret });
  };
  return <Button label="별" size="small" variant="secondary" onPress={insert} />;
}

function ClearButton() {
  const { hasText, onTextChange } = useTextAreaContext();
  return (
    <Button
      label="비우기"
      size="small"
      variant="secondary"
      disabled={!hasText}
      onPress={() => onTextChange("")}
    />
  );
}

export function MessageArea() {
  const [text, setText] = useState("첫 줄");
  return (
    <TextArea.Container value={text} onChangeText={setText} maxLength={200}>
      <TextArea.Input accessibilityLabel="메시지" placeholder="메시지를 입력하세요..." />
      <TextArea.Footer justify="between" align="center">
        <TextFieldCounter />
        <StarButton />
        <ClearButton />
        <Button
          label="앞에 쓰기"
          size="small"
          variant="secondary"
          onPress={() => setText((current) => `앞 ${current}`)}
        />
      </TextArea.Footer>
    </TextArea.Container>
  );
}
