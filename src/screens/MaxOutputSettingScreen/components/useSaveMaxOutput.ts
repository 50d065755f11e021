import { useState } from "react";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import type { ChatDefaultSetting } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";

type Change = Pick<ChatDefaultSetting, "maxOutputPreference" | "maxOutputSettings">;

const FORMS = {
  mine: {
    facts: { feature_name: "common", service_detail: "my_page" },
    description:
      "설정한 최대 출력량은 앞으로 생성되는\n스토리 채팅방에 자동으로 적용돼요.\n기존 채팅방에는 적용되지 않아요.",
  },
  room: {
    facts: { feature_name: "character", service_detail: "chat" },
    description: "최대 출력량을 조절하면 페빗가 더 차감될 수 있어요.",
  },
};

/** Asks, and hands the change to whoever has opened the screen. */
export function useSaveMaxOutput(
  { chatId, characterInfo, onUpdateMaxOutputSetting }: AppParamList["MaxOutputSettingScreen"],
  change: Change,
  isChanged: boolean,
) {
  const toast = useToast();
  const [isSaving, setIsSaving] = useState(false);
  const { facts, description } = characterInfo ? FORMS.room : FORMS.mine;
  const leave = useLeaveGuard({
    isOn: isChanged,
    isSaving,
    ask: () =>
      askWithDialog({
        title: "저장하지 않고 나가시겠어요?",
        description: "변경사항이 저장되지 않아요",
        primaryActionLabel: "나가기",
        secondaryActionLabel: "취소",
      }),
  });

  async function save(properties: Record<string, unknown>) {
    Analytics.logEvent("click_output_max_save_btn", properties);
    setIsSaving(true);
    try {
      await onUpdateMaxOutputSetting({
        ...change,
        onSuccessCallback() {
          Analytics.logEvent("done_outout_max_set", properties);
          toast({ title: "최대 출력량이 변경되었어요" });
          leave();
        },
      });
    } catch {
      // The opener has told it; the choice stays to be saved again.
    }
    setIsSaving(false);
  }

  function askToSave() {
    const properties = {
      ...facts,
      max_token_set: JSON.stringify(change.maxOutputSettings),
      ...(characterInfo?.characterId && { character_id: characterInfo.characterId }),
      ...(characterInfo?.characterName && { character_name: characterInfo.characterName }),
      ...(chatId && { chat_id: chatId }),
      btn_type: change.maxOutputPreference === "CREATOR_RECOMMENDED" ? "recommended" : "personal",
    };
    void Dialog.show({
      title: "최대 출력량을 저장하시겠어요?",
      description,
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      onPressPrimaryAction() {
        void save(properties);
      },
    });
  }

  return { isSaving, askToSave };
}
