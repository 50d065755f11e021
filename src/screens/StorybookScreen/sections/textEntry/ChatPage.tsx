/*
 * Keeps the draft, its selection and the sent messages of a small chat page. Typing and caret
 * moves go from the field into state and come back as controlled props; sending appends the draft
 * to the list and empties it. The messages live only in component state, so unmounting the page
 * drops them.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { Typo } from "@/components/common/design/Typo";
import { useLayer } from "@/components/common/layers/LayerContext";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

/** An input that sits on the keyboard. */
export function ChatPage() {
  const { close } = useLayer();
  const [text, setText] = useState("");
  // The selection is controlled as well, so each caret move has to be written back here, or the
  // field would be held at the old range.
  const [selection, setSelection] = useState({ start: 0, end: 0 });
  // Only ever appended to, which keeps the index a stable key and lets two equal messages stand
  // side by side.
  const [messages, setMessages] = useState<string[]>([]);
  const send = () => {
    // Reads the text of the current render, so clearing it next does not affect the message. Empty
    // drafts are kept out by the disabled button, not here.
    setMessages((all) => [...all, text]);
    setText("");
  };
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="bgInput30"
      StickyBottomComponent={
        <Input
          multiline
          borderRadius={20}
          clearable={false}
          focusShadow={false}
          placeholder="메시지 보내기"
          value={text}
          onChangeText={setText}
          selection={selection}
          onSelectionChange={({ nativeEvent }) => setSelection(nativeEvent.selection)}
          rightElement={<Button label="보내기" size="small" disabled={!text} onPress={send} />}
        />
      }
    >
      <TopNavigation back onPressBack={() => close()} title="밤의 산책" divider />
      <ScrollView contentContainerStyle={{ padding: 20, gap: 8 }} keyboardShouldPersistTaps="handled">
        {messages.map((message, index) => (
          <Typo key={index}>{message}</Typo>
        ))}
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
