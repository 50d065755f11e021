/*
 * Opens a dialog from a button and places a single-choice select in its centre. The select owns
 * its value, which starts undefined, so the dialog is given the element but is not told the choice
 * by this code.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Select, type SelectOption } from "@/components/common/design/Select";
import { Dialog } from "@/components/common/popups/Dialog";

const LANGUAGES = ["한국어", "영어", "일본어"];

function LanguageSelect() {
  const [language, setLanguage] = useState<SelectOption>();
  return (
    <Select.Root currentOption={language} onChange={setLanguage} placeholder="언어" width={170}>
      <Select.Trigger />
      <Select.Content>
        {LANGUAGES.map((name) => (
          <Select.Item key={name} value={name} label={name}>
            <Select.ItemText>{name}</Select.ItemText>
            <Select.ItemIndicator />
          </Select.Item>
        ))}
      </Select.Content>
    </Select.Root>
  );
}

/**
 * Creates a new element on each call and ignores what the dialog returns.
 */
const show = () =>
  void Dialog.show({
    title: "언어를 골라 주세요",
    primaryActionLabel: "확인",
    CenterComponent: <LanguageSelect />,
  });

export const SelectInDialog = () => <Button variant="secondary" label="대화상자에서 고르기" onPress={show} />;
