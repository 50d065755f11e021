/*
 * Shows the form that creates a party, with a live preview of the profile on top, then the room's
 * settings and the user's own profile in the party. The values, the readiness flags and the submit
 * action belong to usePartyChatManagerForm; the fields only show them and report changes back. The
 * screen wraps the form in an error boundary and logs the visit.
 */
import { useEffect } from "react";
import { Typo } from "@/components/common/design/Typo";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { BottomButton, CloseButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCheckPartyChatGuideline } from "@/components/partyChat/guideline/PartyChatGuidelineBottomSheetContent";
import { ImageUploadField, PartyProfileFields } from "@/components/partyChat/PartyProfileFields";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { RoomFields } from "./RoomFields";
import { usePartyChatManagerForm } from "./usePartyChatManagerForm";

const Caption = ({ children }: { children: string }) => (
  <Typo size="lg" weight="semibold" role="heading">
    {children}
  </Typo>
);

function PartyChatManagerForm() {
  const navigation = useRootNavigation();
  // Called inside the boundary's child, because a React boundary catches only errors thrown below
  // it.
  const form = usePartyChatManagerForm();
  const { room, texts, picture } = form;
  // The navigation bar and the button do not wait for isReady, so the user can leave while the
  // fields are still missing. The preview falls back to sample texts for empty strings too, since
  // || treats "" as missing.
  return (
    <KeyboardScreenLayout
      isSaving={form.isCreating}
      StickyBottomComponent={
        <BottomButton
          variant="brand"
          label="파티챗 만들기"
          disabled={!form.isComplete}
          loading={form.isCreating}
          onPress={form.submit}
        />
      }
    >
      <TopNavigation back title="파티챗" RightElement={<CloseButton onPress={navigation.goBack} />} />
      {form.isReady && (
        <FormFields>
          <ImageUploadField
            {...picture}
            title={room.title || "방 제목을 입력해 주세요"}
            nickname={texts.nickname || "이름"}
            description={texts.description || "한 줄 소개"}
            chatModelId={room.chatModel?._id}
          />
          <Caption>채팅방 설정</Caption>
          <RoomFields room={room} models={form.models} onChange={form.changeRoom} />
          <Caption>프로필 설정</Caption>
          <PartyProfileFields texts={texts} onChange={form.changeTexts} />
        </FormFields>
      )}
    </KeyboardScreenLayout>
  );
}

/** Creates a party. The user becomes its host. */
export default function PartyChatManagerFormScreen() {
  useCheckPartyChatGuideline();
  // The empty dependency list logs one view per mount. As it sits outside the boundary, remounting
  // the form alone does not log again.
  useEffect(
    () =>
      Analytics.logEvent("view_partychat_creating", { feature_name: "party_chat", service_detail: "tavio" }),
    [],
  );
  return (
    <NetworkErrorBoundary>
      <PartyChatManagerForm />
    </NetworkErrorBoundary>
  );
}
