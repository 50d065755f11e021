/*
 * Lets the user pick the default chat mode for new rooms and hands the choice to the onUpdate
 * callback from the route params. A pick in the sheet only changes local state; the save button
 * then asks for confirmation, awaits onUpdate and goes back. A mode's id may be null, while the
 * sheet works with string values, so ids are mapped to a sentinel on the way in and back to null
 * on the way out. Each of these steps is logged with a label derived from the id.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ChatModelSelectBottomSheet } from "@/components/chat/ChatModelSelectBottomSheet";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useToast } from "@/components/common/popups/useToast";
import { Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * Taken from the route params, so the type follows whatever the navigation table declares for this
 * screen.
 */
type ChatModeChoice = AppParamList["ChatDefaultModeScreen"]["chatModels"][number];

/** Represents the id `null`, as options need a string. */
export const CREATOR_RECOMMENDED_SENTINEL = "__CREATOR_RECOMMENDED__";

/**
 * Undefined passes through unchanged, so "nothing chosen yet" stays distinct from the null entry,
 * which becomes the sentinel.
 */
const toOptionValue = (chatModelId?: string | null): string | undefined =>
  chatModelId === null ? CREATOR_RECOMMENDED_SENTINEL : chatModelId;

/**
 * Inverse of toOptionValue for strings: the sentinel turns back into null, and an id such as "abc"
 * stays "abc".
 */
const toChatModelId = (value: string): string | null =>
  value === CREATOR_RECOMMENDED_SENTINEL ? null : value;

/**
 * Must use the same sentinel as toOptionValue, or the null entry would not match the current value
 * in the sheet.
 */
const toSelectOption = (model: ChatModeChoice) => ({
  ...model,
  _id: model._id ?? CREATOR_RECOMMENDED_SENTINEL,
});

const EVENTS = {
  VIEW_CHARACTER_DEFAULT_CHAT_MODE_PAGE: "view_character_default_chat_mode_page",
  CLICK_CHAT_MODE_SELECT_BTN: "click_chat_mode_select_btn",
  SELECT_CHAT_MODE_BTN: "select_chat_mode_btn",
  IMP_CHAT_MODE_CHANGE_MODAL: "imp_chat_mode_change_modal",
  CLICK_CHAT_MODE_CHANGE_BTN: "click_chat_mode_change_btn",
} as const;

/**
 * The properties are spread last, so a feature_name passed by a caller would replace the default
 * one.
 */
const log = (event: string, properties: object) =>
  Analytics.logEvent(event, { feature_name: "character", ...properties });

/** Name of the selected mode in analytics. */
function resolveChatModeLabel(chatModels: ChatModeChoice[], chatModelId?: string | null): string {
  if (chatModelId === undefined) return "none";
  if (chatModelId === null) return "recommended";
  // An id that is not in the list is reported as "recommended", the same label as null.
  return chatModels.find(({ _id }) => _id === chatModelId)?.pebbitModel ?? "recommended";
}

const ChatDefaultModeAnalytics = {
  EVENTS,
  logViewPage: (properties: { chat_mode: string }) =>
    log(EVENTS.VIEW_CHARACTER_DEFAULT_CHAT_MODE_PAGE, properties),
  logClickChatModeSelectBtn: (properties: { chat_mode: string }) =>
    log(EVENTS.CLICK_CHAT_MODE_SELECT_BTN, properties),
  logSelectChatModeBtn: (properties: { chat_mode: string; index: number; prev_mode: string }) =>
    log(EVENTS.SELECT_CHAT_MODE_BTN, properties),
  logImpChatModeChangeModal: (properties: { chat_mode: string }) =>
    log(EVENTS.IMP_CHAT_MODE_CHANGE_MODAL, properties),
  logClickChatModeChangeBtn: (properties: {
    btn_type: "confirm" | "cancel";
    chat_mode: string;
    prev_mode: string;
  }) => log(EVENTS.CLICK_CHAT_MODE_CHANGE_BTN, properties),
};

/** Default chat mode of new rooms. `onUpdate` saves it. */
export default function ChatDefaultModeScreen() {
  const { chatModels, currentChatModelId, onUpdate } = useRootRoute<"ChatDefaultModeScreen">().params;
  // The param is only the starting value; later picks live in this state until they are saved.
  const [chosenId, setChosenId] = useState(currentChatModelId);
  const [isOpen, setIsOpen] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const toast = useToast();
  const navigation = useRootNavigation();
  const getLabel = (id?: string | null) => resolveChatModeLabel(chatModels, id);
  // False while nothing is chosen, and false again when the user returns to the saved mode: saved
  // null, pick "a" gives true, pick null again gives false.
  const isChanged = chosenId !== undefined && chosenId !== currentChatModelId;

  // An effect event reads the current labels without becoming a dependency, so the effect below
  // can keep its empty list and log on mount only.
  const logView = useEffectEvent(() =>
    ChatDefaultModeAnalytics.logViewPage({ chat_mode: getLabel(currentChatModelId) }),
  );
  useEffect(() => logView(), []);

  function choose(value: string) {
    const next = toChatModelId(value);
    // prev_mode is the pick before this one, not the saved mode, and index counts from 0 in
    // chatModels, including the null entry.
    ChatDefaultModeAnalytics.logSelectChatModeBtn({
      chat_mode: getLabel(next),
      index: chatModels.findIndex(({ _id }) => _id === next),
      prev_mode: getLabel(chosenId),
    });
    setChosenId(next);
  }

  async function save() {
    // Fixed before the dialog opens, so the modal event and the button event describe the same
    // change.
    const labels = { chat_mode: getLabel(chosenId), prev_mode: getLabel(currentChatModelId) };
    ChatDefaultModeAnalytics.logImpChatModeChangeModal({ chat_mode: labels.chat_mode });
    const answer = await showDialog({
      title: "대화 모드를 변경 할까요?",
      description: "새로운 작품을 플레이할 때\n기본 적용되는 대화 모드가 바뀌어요",
      primaryLabel: "변경하기",
      secondaryLabel: "취소",
    });
    const isConfirmed = answer === "primary";
    ChatDefaultModeAnalytics.logClickChatModeChangeBtn({
      btn_type: isConfirmed ? "confirm" : "cancel",
      ...labels,
    });
    // Any answer but "primary" counts as a cancel. The isChanged test also rules out undefined, so
    // onUpdate receives an id or null.
    if (!isConfirmed || !isChanged) return;
    setIsSaving(true);
    try {
      await onUpdate(chosenId);
      toast({ title: "대화 모드가 변경되었어요" });
      navigation.goBack();
    } catch {
      // A rejected onUpdate ends here: the screen stays open with the pick intact, and the line
      // after the block re-enables the button for another try.
      toast({ title: "변경에 실패했어요" });
    }
    setIsSaving(false);
  }

  return (
    <ScreenLayout>
      <TopNavigation back title="대화 모드" />
      <VStack flex={1} ph={20} pv={12} gap={20}>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1">
          {"작품 내에 반영될 나만의 대화 모드를 설정해보세요.\n새로 생성되는 채팅방에 자동으로 반영돼요."}
        </Typo>
        <ChatModelSelectBottomSheet
          availableModels={chatModels.map(toSelectOption)}
          currentModelId={toOptionValue(chosenId)}
          disabled={isSaving}
          isModelSelectBottomSheetVisible={isOpen}
          setIsModelSelectBottomSheetVisible={setIsOpen}
          enableDynamicSizing={false}
          onBeforeOpen={() => {
            ChatDefaultModeAnalytics.logClickChatModeSelectBtn({ chat_mode: getLabel(chosenId) });
            return true;
          }}
          onPressModel={({ _id }) => choose(_id)}
        />
      </VStack>
      <BottomButton label="저장" disabled={!isChanged} loading={isSaving} onPress={() => void save()} />
    </ScreenLayout>
  );
}
