/*
 * Opens bottom sheets and action sheets of many kinds from one column of buttons. A record maps
 * each label to the function that opens its sheet, and the sheets report back through dismiss
 * callbacks, item presses or an awaited answer, which end up in one log. Most sheets are opened by
 * a call with their content as an element; one is instead rendered in place and controlled by
 * state. The memo sheet can open another memo on top of itself, which exercises stacked sheets.
 */
import Share2 from "lucide-react-native/icons/share-2";
import { useState } from "react";
import { FlatList, TextInput } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { SheetScrollView } from "@/components/common/sheets/SheetScrollView";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import { showSnackBottomSheet } from "@/components/common/sheets/showSnackBottomSheet";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";

/**
 * The texts are unique, so they double as keys both in the long list and in the shorter sheet that
 * takes the first 30.
 */
const rows = Array.from({ length: 100 }, (_, index) => `${index + 1}번째 이야기`);

/**
 * Each memo holds its own text, so one opened by the next button starts empty and leaves the text
 * of the memo below alone. The component refers to itself only inside a press handler, so
 * rendering it never recurses; there is one more memo for each press.
 */
function Memo() {
  const { show, hide } = useCustomScreenTrueSheet();
  const [text, setText] = useState("");
  return (
    <VStack ph={20} gap={16} {...SheetStyle.normal}>
      <Typo size="lg" weight="bold" accessibilityRole="header">
        짧은 메모
      </Typo>
      <Typo size="sm" fontColor="mutedForeground">
        다음 이야기에서 잊지 말아야 할 것을 적어 두세요.
      </Typo>
      <TextInput
        aria-label="메모"
        multiline
        value={text}
        onChangeText={setText}
        style={{
          height: 80,
          padding: 12,
          borderWidth: 1,
          borderColor: "#A3A3A3",
          borderRadius: 8,
          color: "#737373",
        }}
      />
      <HStack gap={8}>
        <Button
          flex={1}
          variant="secondary"
          label="비우기"
          onPress={() =>
            void Dialog.show({
              title: "모두 지울까요?",
              primaryActionLabel: "지우기",
              secondaryActionLabel: "취소",
              // The text is cleared only through the dialog's primary action. Cancelling runs no
              // handler here, so the text stays.
              onPressPrimaryAction: () => setText(""),
            })
          }
        />
        <Button
          flex={1}
          variant="secondary"
          label="다음"
          onPress={() => void show({ Component: <Memo /> })}
        />
        <Button flex={1} label="닫기" onPress={() => void hide()} />
      </HStack>
    </VStack>
  );
}

/**
 * FlatList draws its scroll container through renderScrollComponent, so the sheet's own scroll
 * view takes that place while the rows stay virtualized. The props must be passed on, since they
 * carry FlatList's scroll handlers and content. The heading and the button are outside the list
 * and stay put while it scrolls.
 */
function Stories() {
  return (
    <VStack flex={1} pt={36}>
      <Typo ph={20} size="lg" weight="bold" accessibilityRole="header">
        이야기 목록
      </Typo>
      <FlatList
        testID="list"
        data={rows}
        keyExtractor={(row) => row}
        renderScrollComponent={(props) => <SheetScrollView {...props} />}
        renderItem={({ item }) => (
          <Typo ph={20} pv={12}>
            {item}
          </Typo>
        )}
      />
      <VStack ph={20} pv={8}>
        <Button size="large" fullWidth label="고르기" />
      </VStack>
    </VStack>
  );
}

/**
 * Only the last reason allows typed text, with a maximum length of 20. The `value` is what reaches
 * the log, not the description.
 */
const reasons = [
  { value: "malicious", desc: "욕설과 비방이 있어요" },
  { value: "harmful", desc: "해로운 내용이 있어요" },
  { value: "etc", desc: "기타", allowInput: true, maxLength: 20 },
];

export default function SheetsSection() {
  const { show } = useCustomScreenTrueSheet();
  const openMenu = useActionSheet();
  const openChoices = useActionSheet(false);
  const one = useVelvikBottomSheet();
  const [log, setLog] = useState<string[]>([]);
  // Sheets keep the callbacks they were opened with, even after the section renders again. With
  // the updater form, an old callback still appends to the current log.
  const addToLog = (text: string) => setLog((lines) => [...lines, text]);
  const [isOpen, setIsOpen] = useState(false);
  const [name, setName] = useState("");

  // Each label is both the button's text and its React key, and the order here is the order on
  // screen. The functions take no parameters, so they can be passed straight to onPress. In the
  // report sheet, the default text replaces only undefined: a reason without text logs "malicious:
  // 말 없음", while an empty string would be logged as it is.
  const actions: Record<string, () => void> = {
    "메모 시트": () =>
      void show({ Component: <Memo />, trueSheetProps: { onDidDismiss: () => addToLog("메모 닫힘") } }),
    "목록 시트": () => void show({ Component: <Stories />, trueSheetProps: { detents: [0.5, 0.9] } }),
    "닫을 수 없는 시트": () => void show({ Component: <Memo />, trueSheetProps: { dismissible: false } }),
    "한 장 시트": () =>
      one.show({
        Component: (
          <VStack ph={20} gap={16} pb={8}>
            {rows.slice(0, 30).map((row) => (
              <Typo key={row}>{row}</Typo>
            ))}
            <Button label="닫기" onPress={one.hide} />
          </VStack>
        ),
        bottomSheetModalProps: { snapPoints: "60%", onDismiss: () => addToLog("한 장 닫힘") },
      }),
    "답을 기다리는 시트": async () => {
      // The function pauses here until the sheet gives its answer. The button dismisses with
      // "confirmed", which logs "답: confirmed"; any other outcome is turned into text by the
      // template in the same way.
      const answer = await showSnackBottomSheet({
        content: ({ dismiss }) => (
          <VStack p={20} gap={16}>
            <Typo weight="bold">알림을 켤까요?</Typo>
            <Button size="large" fullWidth label="켜기" onPress={() => dismiss("confirmed")} />
          </VStack>
        ),
      });
      addToLog(`답: ${answer}`);
    },
    "화면에 딸린 시트": () => setIsOpen(true),
    "신고 시트": () =>
      void show({
        Component: (
          <SimpleReportBottomSheet
            title="이야기 신고"
            types={reasons}
            onPressReport={({ value }, text = "말 없음") => addToLog(`${value}: ${text}`)}
          />
        ),
      }),
    // The items get addToLog itself as their handler, so whatever text an item passes on press
    // becomes the log line. The edit item is disabled and has a caption that gives the reason.
    더보기: () =>
      openMenu({
        actions: [
          <ActionSheetItem key="share" title="공유하기" Icon={Share2} onPress={addToLog} />,
          <ActionSheetItem
            key="edit"
            title="고치기"
            caption="내 작품만 고칠 수 있어요"
            disabled
            onPress={addToLog}
          />,
          <ActionSheetItem key="report" title="신고하기" onPress={addToLog} />,
        ],
        // This logs the hiding of the menu separately from the item presses, so the log can show
        // both and their order.
        onHide: () => addToLog("메뉴 닫힘"),
      }),
    // Uses the second action sheet hook, the one created with false, and marks the first item as
    // selected. That mark is fixed: pressing the other item only adds to the log.
    정렬: () =>
      openChoices({
        actions: [
          <ActionSheetItem key="new" title="최신순" selected onPress={addToLog} />,
          <ActionSheetItem key="old" title="오래된 순" onPress={addToLog} />,
        ],
      }),
  };

  // The last sheet is part of this tree, unlike those opened by a call. Its onDismiss must set
  // isOpen back to false, or pressing its button again would change nothing. `name` lives in the
  // section, so text typed in the sheet is kept after it closes, and the greeting changes with
  // each keystroke: "나리" gives "나리 님, 안녕하세요", and an empty field brings the request back.
  return (
    <VStack gap={8}>
      {Object.entries(actions).map(([label, run]) => (
        <Button key={label} variant="secondary" label={label} onPress={run} />
      ))}
      <Typo testID="log" size="sm">
        {log.join(", ")}
      </Typo>
      <ScrollBottomSheet
        isVisible={isOpen}
        onDismiss={() => setIsOpen(false)}
        accessibilityLabel="이름 바꾸기"
      >
        <VStack ph={20} pb={12} gap={12}>
          <Typo>{name ? `${name} 님, 안녕하세요` : "이름을 알려 주세요"}</Typo>
          <TextInput aria-label="이름" value={name} onChangeText={setName} />
        </VStack>
      </ScrollBottomSheet>
    </VStack>
  );
}
