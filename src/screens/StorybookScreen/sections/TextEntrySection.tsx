import { useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea, useTextAreaContext } from "@/components/common/design/TextArea";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { TextField as FormTextField } from "@/components/common/forms/TextField";
import { useLayer } from "@/components/common/layers/LayerContext";
import { LAYER_BAND, openLayer } from "@/components/common/layers/layersStore";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

/** An input that sits on the keyboard. */
function ChatPage() {
  const { close } = useLayer();
  const [text, setText] = useState("");
  const [selection, setSelection] = useState({ start: 0, end: 0 });
  const [messages, setMessages] = useState<string[]>([]);
  const send = () => {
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

/** Inserts an asterisk at the caret. */
function StarButton() {
  const { value, selection, onTextChange, setSelection } = useTextAreaContext();
  const insert = () => {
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

function MessageArea() {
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

/** Shows the content height of a text field. */
function ContentHeightField() {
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

const openChat = () => void openLayer({ band: LAYER_BAND.page, render: () => <ChatPage /> });

export default function TextEntrySection() {
  const [texts, setTexts] = useState<Record<string, string>>({});
  const bind = (name: string) => ({
    accessibilityLabel: name,
    value: texts[name] ?? "",
    onChangeText: (text: string) => setTexts((all) => ({ ...all, [name]: text })),
  });
  const { accessibilityLabel: _own, ...introduction } = bind("소개");

  return (
    <VStack gap={16}>
      <Button label="채팅 화면" onPress={openChat} />
      <Input
        {...bind("이름")}
        placeholder="완성된 글자만 받아요"
        onChangeText={(text) => bind("이름").onChangeText(text.replace(/[ㄱ-ㅣ]/g, ""))}
      />
      <Input {...bind("초대 코드")} maxLength={5} label={`${texts["초대 코드"]?.length ?? 0}/5`} />
      <MessageArea />
      <ContentHeightField />
      <TextField
        {...introduction}
        label="소개"
        placeholder="나를 소개해 주세요"
        maxLength={20}
        bottomAdornment={<TextFieldCounter />}
      />
      <FormTextField
        {...bind("새 대화")}
        label="새 대화"
        caption="목록에 이 이름으로 보여요"
        required
        clearButton
        maxLength={32}
        error={texts["새 대화"] === ""}
        errorText="이름을 입력해 주세요"
        buttonText="추천"
        onPressButton={() => bind("새 대화").onChangeText("밤의 산책")}
      />
      <FormTextField {...bind("비밀번호")} type="password" placeholder="비밀번호" hideLength />
    </VStack>
  );
}
