import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextField } from "@/components/common/design/TextField";
import { TextFieldCounter } from "@/components/common/design/TextFieldCounter";
import { TextField as FormTextField } from "@/components/common/forms/TextField";
import { LAYER_BAND, openLayer } from "@/components/common/layers/layersStore";
import { ChatPage } from "./textEntry/ChatPage";
import { ContentHeightField } from "./textEntry/ContentHeightField";
import { MessageArea } from "./textEntry/MessageArea";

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
