import { useState } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import type { ChatDefaultSetting } from "@/features/chat/records";
import { Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Change = Pick<ChatDefaultSetting, "maxOutputPreference" | "maxOutputSettings">;

const MAX_OUTPUT_FORMS = {
  mine: {
    eventProperties: { feature_name: "common", service_detail: "my_page" },
    description:
      "설정한 최대 출력량은 앞으로 생성되는\n스토리 채팅방에 자동으로 적용돼요.\n기존 채팅방에는 적용되지 않아요.",
  },
  room: {
    eventProperties: { feature_name: "character", service_detail: "chat" },
    description: "최대 출력량을 조절하면 페빗가 더 차감될 수 있어요.",
  },
};

/** Asks for confirmation, then passes the change to the screen's `onUpdate…` param. */
export function useSaveMaxOutput(
  { chatId, characterInfo, onUpdateMaxOutputSetting }: AppParamList["MaxOutputSettingScreen"],
  change: Change,
) {
  const toast = useToast();
  const navigation = useRootNavigation();
  const [isSaving, setIsSaving] = useState(false);
  const { eventProperties, description } = characterInfo ? MAX_OUTPUT_FORMS.room : MAX_OUTPUT_FORMS.mine;

  async function save(properties: Record<string, unknown>) {
    Analytics.logEvent("click_output_max_save_btn", properties);
    setIsSaving(true);
    try {
      await onUpdateMaxOutputSetting({
        ...change,
        onSuccessCallback() {
          Analytics.logEvent("done_outout_max_set", properties);
          toast({ title: "최대 출력량이 변경되었어요" });
          navigation.goBack();
        },
      });
    } catch {
      // The callback has shown the error. The selection is kept for another try.
    }
    setIsSaving(false);
  }

  function askToSave() {
    const properties = {
      ...eventProperties,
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
