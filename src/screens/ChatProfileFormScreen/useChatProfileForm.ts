import { useState } from "react";
import { useEdits } from "@/components/common/hooks/useEdits";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { useGetCharacterChatProfiles } from "@/features/chatProfiles/useGetCharacterChatProfiles";
import { usePatchChatProfile } from "@/features/chatProfiles/usePatchChatProfile";
import { usePostCharacterChatProfile } from "@/features/chatProfiles/usePostCharacterChatProfile";
import { EMOJI_REGEX, SPECIAL_WORD_REGEX } from "@/lib/namePatterns";
import { Analytics } from "@/services/analytics/Analytics";

type Options = { chatProfile?: ChatProfileData; feature_name: string; service_detail: string };

const isRefused = (name: string) => SPECIAL_WORD_REGEX.test(name) || EMOJI_REGEX.test(name);

const ask = () =>
  askWithDialog({
    title: "대화 프로필에서 나가시겠어요?",
    description: "변경사항이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

export function useChatProfileForm({ chatProfile, feature_name, service_detail }: Options) {
  const { chatProfiles, refetch } = useGetCharacterChatProfiles();
  const findTexts = (profiles: ChatProfileData[] = []) => {
    const { name = "", information = "" } =
      profiles.find(({ _id }) => _id === chatProfile?._id) ?? chatProfile ?? {};
    return { name, information };
  };
  const { fields, isChanged, isChecking, edit, settle } = useEdits({
    saved: findTexts(chatProfiles),
    ...(chatProfile && {
      read: async () => findTexts((await refetch({ throwOnError: true })).data?.chatProfiles),
    }),
  });
  const { name, information } = fields;
  const [hasNameError, setNameError] = useState(false);
  const addition = usePostCharacterChatProfile();
  const change = usePatchChatProfile(true);
  const isSubmitting = isChecking || addition.isPending || change.isPending;
  const leave = useLeaveGuard({ isOn: name !== "" || information !== "", isSaving: isSubmitting, ask });

  async function submit() {
    if (isRefused(name)) {
      setNameError(true);
      return;
    }
    const editEvent =
      feature_name === "character"
        ? "click_character_chat_profile_edit_input_btn"
        : "click_single_character_chat_profile_edit_input_btn";
    Analytics.logEvent(chatProfile ? editEvent : "click_character_chat_profile_add_btn", {
      feature_name,
      // Which fields are filled: what stands in them is the reader's own.
      input_field: information ? "name,information" : "name",
      service_detail,
    });
    if (!chatProfile) {
      addition.mutate({ name, ...(information && { information }) }, { onSuccess: leave });
      return;
    }
    const settled = await settle();
    if (settled) change.mutate({ chatProfileId: chatProfile._id, ...settled.changes }, { onSuccess: leave });
  }

  return {
    name,
    information,
    hasNameError,
    isSubmitEnabled: name !== "" && isChanged && !isSubmitting,
    isSubmitting,
    submit: () => void submit(),
    setName(text: string) {
      edit({ name: text });
      setNameError(false);
    },
    setInformation: (text: string) => edit({ information: text }),
  };
}
