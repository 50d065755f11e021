import { ScrollView, StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ImageUploadField } from "@/components/partyChat/form/ImageUploadField";
import { PartyProfileFields } from "@/components/partyChat/form/PartyProfileFields";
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
  onSubmit: (profile: PartyProfile, leave: () => void) => void;
};

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 },
});

export function MemberForm({ partyChatId, profile, isManager = false, label, isSaving, onSubmit }: Props) {
  const { partyChat } = useGetPartyChat(partyChatId);
  const form = useMemberForm({ partyChatId, profile, storyId: partyChat?.story._id, isSaving, onSubmit });
  const { texts, picture } = form;
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <VStack ph={20} pv={12}>
          <Button
            fullWidth
            variant="brand"
            label={label}
            disabled={!form.isComplete}
            loading={isSaving || form.isChecking}
            onPress={form.submit}
          />
        </VStack>
      }
    >
      <TopNavigation back title="파티챗 프로필" />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.fields}
      >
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
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
