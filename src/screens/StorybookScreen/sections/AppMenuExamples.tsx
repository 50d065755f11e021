/*
 * Examples of a select inside a dialog, two kinds of context menu and a row of tooltips. The menus
 * and tooltips report what happened through the caller's log function, while the select keeps its
 * choice in local state. SelectInDialog stands apart from AppMenuExamples and needs no props.
 */
import Ellipsis from "lucide-react-native/icons/ellipsis";
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { Select, type SelectOption } from "@/components/common/design/Select";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ContextMenu } from "@/components/common/menus/ContextMenu";
import { ContextMenuTrigger } from "@/components/common/menus/showContextMenu";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { Dialog } from "@/components/common/popups/Dialog";

/**
 * These names serve as key, value and label at once, so they have to be unique.
 */
const LANGUAGES = ["한국어", "영어", "일본어"];

function LanguageSelect() {
  // Starts undefined, so that no option is current and the placeholder applies. The state lives
  // inside the component placed in the dialog, so a newly mounted LanguageSelect starts without a
  // choice.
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
 * `void` drops what Dialog.show returns, so the press handler gives nothing back and nobody waits
 * for the dialog. The select is passed as an element for the dialog's centre and isn't connected
 * to the confirm button: the chosen language stays in LanguageSelect.
 */
const show = () =>
  void Dialog.show({
    title: "언어를 골라 주세요",
    primaryActionLabel: "확인",
    CenterComponent: <LanguageSelect />,
  });

export const SelectInDialog = () => <Button variant="secondary" label="대화상자에서 고르기" onPress={show} />;

export function AppMenuExamples({ addToLog: log }: { addToLog: (text: string) => void }) {
  // Takes the text now and returns a handler that logs it later, so `onPress={addToLog("줄")}` logs
  // nothing during render. The handler ignores its arguments, which lets it serve as onPress and
  // onClose alike. In onVisibilityChange the text depends on `isVisible`, so the handler is made
  // and called at once; without the final `()` nothing would be logged.
  const addToLog = (text: string) => () => log(text);
  // The first menu wraps its target and takes a flat `actions` list with ids. The second hangs on
  // a small button inside a pressable row and takes `items` as an array of arrays with keys: edit
  // and unpin form one group, delete another. Both include a disabled and a destructive action,
  // and the row has its own log text, which tells its press apart from the menu's.
  return (
    <>
      <ContextMenu
        actions={[
          { id: "pin", label: "고정", onPress: addToLog("고정") },
          { id: "rename", label: "이름 변경", onPress: addToLog("이름 변경"), disabled: true },
          { id: "delete", label: "삭제", onPress: addToLog("삭제"), destructive: true },
        ]}
        onVisibilityChange={(isVisible) => addToLog(isVisible ? "열림" : "닫힘")()}
      >
        <Pressable role="button" p={16} rounded="rounded-md" border onPress={addToLog("대화방")}>
          <Typo size="sm">비 오는 날의 대화방</Typo>
        </Pressable>
      </ContextMenu>
      <Pressable
        row
        justify="between"
        items="center"
        p={12}
        rounded="rounded-md"
        border
        onPress={addToLog("줄")}
      >
        <Typo size="sm">/고백 단축어</Typo>
        <ContextMenuTrigger
          menu={{
            items: [
              [
                { key: "edit", label: "수정", onPress: addToLog("수정") },
                { key: "pin", label: "고정 해제", onPress: addToLog("고정 해제"), disabled: true },
              ],
              [{ key: "delete", label: "삭제", destructive: true, onPress: addToLog("단축어 삭제") }],
            ],
          }}
        >
          <Pressable role="button" aria-label="단축어 메뉴" p={4} onPress={() => {}}>
            <ThemedIcon>
              <Ellipsis />
            </ThemedIcon>
          </Pressable>
        </ContextMenuTrigger>
      </Pressable>
      <HStack gap={8} flexWrap="wrap">
        {(["bottom-left", "top-center", "left"] as const).map((position) => (
          <Tooltip
            key={position}
            content="페빗 개수를 확인해 주세요"
            position={position}
            onClose={addToLog(position)}
          />
        ))}
        <Tooltip content="닫기 없이" position="right" color="brand" showCloseButton={false} />
      </HStack>
    </>
  );
}
