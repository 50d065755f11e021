/*
 * Lets somebody type markdown and switch between the input and the rendered result. The button
 * flips `isShown`, which decides which of the two is mounted.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { TextArea } from "@/components/common/design/TextArea";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";

/** Whatever somebody types, as readers see it. */
export function OwnText() {
  // Kept outside the input, which goes away while the result is shown; the text would be lost with
  // it otherwise.
  const [text, setText] = useState("");
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Button label={isShown ? "고쳐 쓰기" : "읽어 보기"} onPress={() => setIsShown(!isShown)} />
      {isShown ? (
        <NovelUIMarkdown contents={text} />
      ) : (
        <TextArea.Container value={text} onChangeText={setText}>
          <TextArea.Input
            minHeight={120}
            scrollEnabled
            style={{ maxHeight: 120 }}
            placeholder="여기에 써보세요"
          />
        </TextArea.Container>
      )}
    </>
  );
}
