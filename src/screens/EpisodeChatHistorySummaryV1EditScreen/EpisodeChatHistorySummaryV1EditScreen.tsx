/*
 * Holds a draft of a chat room's summary and sends it once the user has agreed to the price. The
 * draft is compared with the summary from the route, and a difference enables both the save button
 * and the leave guard. Pressing save just opens a dialog; its main button sends the text. After a
 * success the draft counts as saved, which switches the guard off, and `leave` is called.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useTypographyStyle } from "@/components/common/design/hooks/useTypographyStyle";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextInput } from "@/components/common/design/TextInput";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog, Dialog } from "@/components/common/popups/Dialog";
import { SummaryHeading, SummaryHistoryButton } from "@/components/storyChat/SummaryEditHistory";
import { usePutChatRoomSummaryV1 } from "@/features/storyChat/memory/memoryV1";
import { useGetPebbitCosts } from "@/features/wallet/costs";
import { DEFAULT_COSTS } from "@/lib/prices";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Price in the confirmation dialog. */
const PebbitCostBadge = ({ pebbitCost }: { pebbitCost: number }) => (
  <HStack bgColor="accent" borderRadius={12} alignItems="center" justifyContent="center" gap={4} p={12}>
    <PebbitIcon width={24} height={24} />
    <Typo weight="semibold">{`${pebbitCost}개 차감`}</Typo>
  </HStack>
);

/**
 * Caps the input and feeds the counter. `length` counts UTF-16 units, so an emoji can take up two
 * or more of the 3000.
 */
const MAX_LENGTH = 3000;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  input: { minHeight: 200, padding: 16 },
});

/** Edits the summary of rooms that have a single one; saving costs pebbits. */
export default function EpisodeChatHistorySummaryV1EditScreen() {
  const { summary, chatId, characterId, characterName } =
    useRootRoute<"EpisodeChatHistorySummaryV1EditScreen">().params;
  // The route's summary just seeds the draft; it also stays the value that later edits are
  // compared with.
  const [text, setText] = useState(summary);
  const { data: costs } = useGetPebbitCosts();
  const logEvent = (name: string) =>
    Analytics.logEvent(name, {
      character_id: characterId,
      character_name: characterName,
      chat_id: chatId,
      feature_name: "",
      service_detail: "chat",
    });
  // Needed besides `isChanged`, because the route's summary is still the old one after a save.
  // Without it the guard would stay on and the button would offer a second paid save.
  const [isSaved, setIsSaved] = useState(false);
  const { mutate, isPending } = usePutChatRoomSummaryV1({
    onSuccess() {
      logEvent("done_chat_history_summary_edit");
      setIsSaved(true);
    },
  });
  // `lineHeight` is pulled out so that the rest of the style can go to the input without it, which
  // leaves the line spacing to the platform.
  const { lineHeight: _natural, ...textStyle } = useTypographyStyle({
    size: "base",
    leading: "paragraph",
    weight: "regular",
    fontColor: "lineGray1",
  });
  // Typing a letter and deleting it gives false again, while clearing a filled summary gives true
  // and can be saved.
  const isChanged = text !== summary;

  const leave = useLeaveGuard({
    isOn: isChanged && !isSaved,
    isSaving: isPending,
    ask: () =>
      askWithDialog({
        title: "수정을 취소하시겠어요?",
        description: "저장하지 않은 변경사항이 모두 사라집니다",
        primaryActionLabel: "확인",
        secondaryActionLabel: "취소",
      }),
  });

  // The event is logged as the dialog opens, whatever the answer will be. The price falls back on
  // `DEFAULT_COSTS` while the loaded costs are missing.
  function confirmSave() {
    logEvent("expose_chat_history_summary_edit_modal");
    void Dialog.show({
      title: "요약 메모리를 수정하시겠어요?",
      description: "메모리를 수정하면 페빗가 소모됩니다",
      CenterComponent: <PebbitCostBadge pebbitCost={(costs ?? DEFAULT_COSTS).updateStorySummaryCost} />,
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      // TanStack Query runs the hook's `onSuccess` before the one given to `mutate`, so the event
      // is logged and `isSaved` is set before `leave` is called. The latter callback is skipped if
      // the screen has unmounted in the meantime.
      onPressPrimaryAction: () => mutate({ chatId, summary: text }, { onSuccess: leave }),
    });
  }

  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="card"
      StickyBottomComponent={
        <BottomButton
          label="저장"
          disabled={!isChanged || isSaved}
          loading={isPending}
          onPress={confirmSave}
        />
      }
    >
      <TopNavigation
        back
        RightElement={
          <SummaryHistoryButton
            chatId={chatId}
            characterId={characterId}
            characterName={characterName}
            onPress={(hasHistory) => {
              if (hasHistory) logEvent("expose_chat_history_summary_alert_modal");
            }}
          />
        }
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <SummaryHeading />
        <VStack bgColor="accent" borderRadius={12} mt={8}>
          <TextInput
            multiline
            scrollEnabled={false}
            accessibilityLabel="요약 메모리"
            value={text}
            onChangeText={setText}
            editable={!isPending}
            maxLength={MAX_LENGTH}
            textAlignVertical="top"
            style={[textStyle, styles.input]}
          />
        </VStack>
        <Typo size="xs" fontColor="lineGray3" textAlign="right" mt={8}>
          {`${text.length}/${MAX_LENGTH}`}
        </Typo>
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
