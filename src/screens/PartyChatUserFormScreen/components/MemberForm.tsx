/*
 * Lays out the profile form that joining and editing share. The state, checks and submission live
 * in useMemberForm; this component feeds it the party's story id and spreads its results over the
 * picture field, the text fields and the bottom button. The caller owns the request and reports it
 * back through isSaving.
 */
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ImageUploadField, PartyProfileFields } from "@/components/partyChat/PartyProfileFields";
import type { PartyProfile } from "@/features/partyChat/records";
import { useGetPartyChat } from "@/features/partyChat/useGetPartyChat";
import { useMemberForm } from "./useMemberForm";

type Props = {
  partyChatId: string;
  /** The present one, when it is to be changed. */
  profile?: PartyProfile;
  isManager?: boolean;
  label: string;
  isSaving: boolean;
  /**
   * The form hands over leave instead of closing by itself, so the caller decides when, or
   * whether, to call it after saving.
   */
  onSubmit: (profile: PartyProfile, leave: () => void) => void;
};

/**
 * Only isManager and label are taken out for display; the remaining props go on to useMemberForm
 * unchanged.
 */
export function MemberForm({ isManager = false, label, ...options }: Props) {
  const { partyChatId, isSaving } = options;
  const { partyChat } = useGetPartyChat(partyChatId);
  // The story id is undefined until the party has loaded, so the hook has to accept it arriving
  // later.
  const form = useMemberForm({ ...options, storyId: partyChat?.story._id });
  const { texts, picture } = form;
  return (
    <KeyboardScreenLayout
      isSaving={isSaving || form.isChecking}
      StickyBottomComponent={
        <BottomButton
          variant="brand"
          label={label}
          disabled={!form.isComplete}
          loading={isSaving || form.isChecking}
          onPress={form.submit}
        />
      }
    >
      <TopNavigation back title="파티챗 프로필" />
      <FormFields>
        <ImageUploadField
          {...picture}
          title={partyChat?.title}
          nickname={texts.nickname || "이름"}
          description={texts.description || "한 줄 소개"}
          isManager={isManager}
          chatModelId={partyChat?.chatModelId}
        />
        <PartyProfileFields
          texts={texts}
          onChange={form.changeTexts}
          nicknameError={form.nicknameError}
          onLeaveNickname={form.checkNickname}
        />
      </FormFields>
    </KeyboardScreenLayout>
  );
}
