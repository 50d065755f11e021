/*
 * Adds a chat profile or edits the one given in the route params, with one form for both. The hook
 * holds the two texts, compares them with the starting values and picks the request to send; the
 * screen turns its result into fields and a button. A name with forbidden characters stops the
 * submit before anything is logged or sent. A successful save leaves through the function that the
 * leave guard returns.
 */
import { useEffect, useState } from "react";
import { TextField, TextFieldCounter } from "@/components/common/design/TextField";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { usePatchChatProfile, usePostCharacterChatProfile } from "@/features/chatProfiles/chatProfiles";
import type { ChatProfileData } from "@/features/chatProfiles/records";
import { EMOJI_REGEX, SPECIAL_WORD_REGEX } from "@/lib/names";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Options = { chatProfile?: ChatProfileData; feature_name: string; service_detail: string };

/**
 * Checked on submit and not while typing, so the error appears after the button is pressed.
 */
const hasForbiddenCharacters = (name: string) => SPECIAL_WORD_REGEX.test(name) || EMOJI_REGEX.test(name);

const confirmLeaving = () =>
  askWithDialog({
    title: "대화 프로필에서 나가시겠어요?",
    description: "변경사항이 저장되지 않아요",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "계속 작성",
  });

function useChatProfileForm({ chatProfile, feature_name, service_detail }: Options) {
  // Worked out anew on each render, while the two states below take it only as their first value.
  // A new profile starts with both texts empty.
  const initial = { name: chatProfile?.name ?? "", information: chatProfile?.information ?? "" };
  const [name, setName] = useState(initial.name);
  const [information, setInformation] = useState(initial.information);
  const [hasNameError, setNameError] = useState(false);
  const creation = usePostCharacterChatProfile();
  const update = usePatchChatProfile(true);
  // One flag for both requests, since a form sends either the one or the other.
  const isSubmitting = creation.isPending || update.isPending;
  const leave = useLeaveGuard({
    isOn: name !== "" || information !== "",
    isSaving: isSubmitting,
    ask: confirmLeaving,
  });
  // Compares with the start and not with the last keystroke: "Mina" changed to "Mino" counts as
  // changed, and typed back it no longer does.
  const isChanged = name !== initial.name || information !== initial.information;

  // Does not look at `isSubmitEnabled` itself; the disabled button keeps empty, unchanged and
  // pending forms away from here.
  function submit() {
    if (hasForbiddenCharacters(name)) {
      setNameError(true);
      return;
    }
    // Matters for editing only; adding has a single event name, whatever the `feature_name`.
    const editEvent =
      feature_name === "character"
        ? "click_character_chat_profile_edit_input_btn"
        : "click_single_character_chat_profile_edit_input_btn";
    Analytics.logEvent(chatProfile ? editEvent : "click_character_chat_profile_add_btn", {
      feature_name,
      input_field: [name, information],
      service_detail,
    });
    const fields = { name, ...(information && { information }) };
    // The presence of a profile decides between change and creation. `leave` runs on success
    // alone, so after a failed request the form stays open with its texts.
    if (chatProfile) update.mutate({ chatProfileId: chatProfile._id, ...fields }, { onSuccess: leave });
    else creation.mutate(fields, { onSuccess: leave });
  }

  // The button needs a name, a difference from the start and no request under way. Information may
  // be empty.
  return {
    name,
    information,
    hasNameError,
    isSubmitEnabled: name !== "" && isChanged && !isSubmitting,
    isSubmitting,
    submit,
    // The inner call reaches the state setter, not this method, because a method's name is not in
    // scope in its own body. The next keystroke takes the error away.
    setName(text: string) {
      setName(text);
      setNameError(false);
    },
    setInformation,
  };
}

/**
 * Enforced by the text field through `maxLength`; `submit` does not check the length again.
 */
const NAME_LENGTH = 12;
const INFORMATION_LENGTH = 100;

export default function ChatProfileFormScreen() {
  // The screen can be opened without params, which means a new profile outside a chat room.
  const { chatProfile, from, isChatRoomBound = false } = useRootRoute<"ChatProfileFormScreen">().params ?? {};
  // The value "character" of `from` becomes "single_character", and everything else becomes
  // "character". The form picks its edit event by the result, so coming from "character" logs the
  // "single_character" one.
  const feature_name = from === "character" ? "single_character" : "character";
  const service_detail = isChatRoomBound ? "chat" : "my_page";
  const form = useChatProfileForm({ chatProfile, feature_name, service_detail });

  // Adding and editing log the same page view. It is sent on mount, and again if either property
  // changes.
  useEffect(() => {
    Analytics.logEvent("view_character_chat_profile_add_page", { feature_name, service_detail });
  }, [feature_name, service_detail]);

  return (
    <KeyboardScreenLayout
      isSaving={form.isSubmitting}
      StickyBottomComponent={
        <BottomButton
          label={chatProfile ? "수정" : "추가"}
          disabled={!form.isSubmitEnabled}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
      }
    >
      <TopNavigation back title={chatProfile ? "대화 프로필 수정" : "대화 프로필 추가"} />
      <FormFields>
        <TextField
          essential
          label="이름"
          description="작품 내에서 나를 어떻게 부를지 입력해 주세요"
          placeholder="나의 이름"
          value={form.name}
          onChangeText={form.setName}
          maxLength={NAME_LENGTH}
          minHeight={44}
          state={form.hasNameError ? "error" : "enabled"}
          errorMessage="이름에는 특수문자를 사용할 수 없습니다"
          textInputProps={{ multiline: false }}
          bottomAdornment={<TextFieldCounter />}
        />
        <TextField
          label="정보"
          description="작품 내에 반영될 나의 정보를 입력해 주세요"
          placeholder="나이, 성별, 외형 등"
          value={form.information}
          onChangeText={form.setInformation}
          maxLength={INFORMATION_LENGTH}
          minHeight={100}
          bottomAdornment={<TextFieldCounter />}
        />
      </FormFields>
    </KeyboardScreenLayout>
  );
}
