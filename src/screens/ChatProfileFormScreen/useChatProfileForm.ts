/*
 * Holds the state of a form that adds or edits a chat profile: the two texts, the name error and
 * the progress of the request. Submitting checks the name, logs the click, then patches the given
 * profile or posts a new one, and success calls the function from the leave guard.
 */
import { useState } from "react";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { askWithDialog } from "@/components/common/popups/Dialog";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { usePatchChatProfile } from "@/features/chatProfiles/usePatchChatProfile";
import { usePostCharacterChatProfile } from "@/features/chatProfiles/usePostCharacterChatProfile";
import { EMOJI_REGEX, SPECIAL_WORD_REGEX } from "@/lib/names";
import { Analytics } from "@/services/analytics/Analytics";

type Options = { chatProfile?: ChatProfileData; feature_name: string; service_detail: string };

/**
 * One match in either pattern is enough to refuse the name.
 */
const isRefused = (name: string) => SPECIAL_WORD_REGEX.test(name) || EMOJI_REGEX.test(name);

const ask = () =>
  askWithDialog({
    title: "대화 프로필에서 나가시겠어요?",
    description: "변경사항이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

export function useChatProfileForm({ chatProfile, feature_name, service_detail }: Options) {
  // Read from the prop on each render, so `isChanged` follows the profile passed in, while the
  // states keep what they started with.
  const former = { name: chatProfile?.name ?? "", information: chatProfile?.information ?? "" };
  const [name, setName] = useState(former.name);
  const [information, setInformation] = useState(former.information);
  const [hasNameError, setNameError] = useState(false);
  const addition = usePostCharacterChatProfile();
  const change = usePatchChatProfile(true);
  // Either request blocks a second submit through `isSubmitEnabled` and tells the leave guard that
  // a save is running.
  const isSubmitting = addition.isPending || change.isPending;
  const leave = useLeaveGuard({ isOn: name !== "" || information !== "", isSaving: isSubmitting, ask });
  const isChanged = name !== former.name || information !== former.information;

  function submit() {
    // Comes first, so that a refused name leaves neither a log entry nor a request.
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
      input_field: [name, information],
      service_detail,
    });
    const words = { name, ...(information && { information }) };
    // With a profile, its `_id` says which one to patch; without one, there is no id to send.
    if (chatProfile) change.mutate({ chatProfileId: chatProfile._id, ...words }, { onSuccess: leave });
    else addition.mutate(words, { onSuccess: leave });
  }

  return {
    name,
    information,
    hasNameError,
    isSubmitEnabled: name !== "" && isChanged && !isSubmitting,
    isSubmitting,
    submit,
    // Calls the state setter of the same name, not itself. Typing clears the error, and the name
    // is checked again at the next submit.
    setName(text: string) {
      setName(text);
      setNameError(false);
    },
    setInformation,
  };
}
