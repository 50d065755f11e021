import { Dialog } from "@/components/common/popups/Dialog";
import type { Creator } from "@/features/content/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Opens an author's profile, or explains that the author has deleted the account. */
export function useUserProfileNavigation() {
  const navigation = useRootNavigation();

  return function openUserProfile({ zorliUid, isWithdrawn }: Pick<Creator, "zorliUid" | "isWithdrawn">) {
    if (!isWithdrawn) return navigation.push("UserProfileScreen", { zorliUid });
    void Dialog.show({
      title: "탈퇴한 작가입니다",
      description: "작가님이 탈퇴하여 작가 페이지로 이동할 수 없어요",
      primaryActionLabel: "확인",
    });
  };
}
