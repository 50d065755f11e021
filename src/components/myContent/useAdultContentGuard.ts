/*
 * Decides whether an author without adult verification may go on with a sensitive story, and
 * offers the way to the settings if not. Callers can use the check and the dialog separately, or
 * passAdultContentGuard for both in one step.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import type { MyContentItem } from "@/features/myContent/records";
import { useAdultVerificationStatus } from "@/features/verification/verification";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Content = Pick<MyContentItem, "type" | "isAdult" | "isConvertedToAdult">;

/** Authors need a valid age verification to open and edit their sensitive stories. */
export function useAdultContentGuard() {
  const navigation = useRootNavigation();
  const { isAdultVerified } = useAdultVerificationStatus();

  // Characters pass whatever their flags. For example, an unverified author is stopped at a story
  // with isConvertedToAdult true and isAdult false, but not at a character with isAdult true.
  const needsAdultContentGuard = ({ type, isAdult, isConvertedToAdult }: Content) =>
    type === "story" && (isConvertedToAdult || isAdult) && !isAdultVerified;

  const showUnsafetyCharacterDialog = (isConverted: boolean) =>
    void Dialog.show({
      title: isConverted ? "민감한 콘텐츠로 전환되었어요" : "민감한 콘텐츠예요",
      description: "대화나 수정을 진행하려면\n세이프티 필터를 해제해 주세요",
      primaryActionLabel: "설정 변경",
      onPressPrimaryAction: () => navigation.navigate("BottomTabNavigator", { screen: "MyProfileScreen" }),
      secondaryActionLabel: "다음에",
    });

  return {
    isAdultVerified,
    needsAdultContentGuard,
    showUnsafetyCharacterDialog,
    /** Returns whether the author may continue, and otherwise shows a dialog. */
    passAdultContentGuard(content: Content): boolean {
      // The dialog is not awaited: the answer is returned immediately, and the caller has to stop
      // on false.
      const isBlocked = needsAdultContentGuard(content);
      if (isBlocked) showUnsafetyCharacterDialog(content.isConvertedToAdult);
      return !isBlocked;
    },
  };
}
