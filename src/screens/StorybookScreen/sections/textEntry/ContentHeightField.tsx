/*
 * Mirrors the content height that a multiline field reports in a line of text below it. The
 * container is fixed at 120 and the field stretches inside it, so the number follows the text
 * rather than the field's own box.
 */
import { useState } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";

/** Shows the content height of a text field. */
export function ContentHeightField() {
  const [text, setText] = useState("");
  const [height, setHeight] = useState(0);
  return (
    <VStack height={120} p={12} borderColor="border">
      <TextInput
        accessibilityLabel="메모"
        multiline
        value={text}
        onChangeText={setText}
        onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
        style={{ flex: 1 }}
      />
      <Typo size="xs">{`글 높이 ${height}`}</Typo>
    </VStack>
  );
}
