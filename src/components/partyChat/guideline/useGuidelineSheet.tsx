/*
 * Opens a guideline sheet for a user whose profile has no agreement of the given type, and records
 * that agreement when the sheet has gone. The profile store decides both whether to open and whose
 * profile to update.
 */
import X from "lucide-react-native/icons/x";
import { type ComponentType, useEffect, useEffectEvent } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { usePatchProfileAgreement, useUserProfileStore } from "@/features/userProfile/myProfile";
import type { AgreementType } from "@/features/userProfile/records";

export type GuidelineProps = { onPressHide: () => void };

type Guideline = { type: AgreementType; label: string; Content: ComponentType<GuidelineProps> };

function Sheet({ Content }: Pick<Guideline, "Content">) {
  // Read inside the shown component, so hide comes from the sheet's own surroundings.
  const { hide } = useCustomScreenTrueSheet();
  return <Content onPressHide={() => void hide()} />;
}

/** Shows a sheet once per user; closing it is saved in the profile. */
export function useGuidelineSheet({ type, label, Content }: Guideline) {
  const { show } = useCustomScreenTrueSheet();
  const { mutate } = usePatchProfileAgreement();
  const profile = useUserProfileStore(({ userProfile }) => userProfile);
  // A profile that hasn't loaded counts as read, so nothing opens too early. Missing agreements,
  // or an entry with isAgreed false, count as unread.
  const isUnread =
    profile !== null &&
    !profile.agreements?.some((agreement) => agreement.type === type && agreement.isAgreed);
  // As an effect event, it sees the latest profile without making the effect depend on it;
  // otherwise each profile update while unread would call show again.
  const openSheet = useEffectEvent(() => {
    if (!profile) return;
    void show({
      Component: <Sheet Content={Content} />,
      trueSheetProps: {
        accessibilityLabel: label,
        dismissible: false,
        grabber: false,
        // Saved only after the sheet has closed.
        onDidDismiss: () => mutate({ profileId: profile._id, isAgreed: true, type }),
      },
    });
  });
  useEffect(() => {
    if (isUnread) openSheet();
  }, [isUnread]);
}

export const GuidelineHeader = ({ title, onPressHide }: GuidelineProps & { title: string }) => (
  <HStack alignItems="center" justifyContent="space-between">
    <Typo role="heading" size="xl" weight="semibold">
      {title}
    </Typo>
    <ThemedIcon.Pressable
      role="button"
      accessibilityLabel="닫기"
      hitSlop={8}
      width={28}
      onPress={onPressHide}
    >
      <X />
    </ThemedIcon.Pressable>
  </HStack>
);
