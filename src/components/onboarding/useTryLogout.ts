import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";

type Options = { onTryLogout?: () => void; onConfirm?: () => void; onCancel?: () => void };

/** Asks about signing out. Its answer keeps a press of the back button. */
export function useTryLogout({ onTryLogout, onConfirm, onCancel }: Options = {}) {
  const unsetUserSession = useUnsetUserSession();
  const { handleErrorWithToast } = useApiErrorHandler();

  async function logout() {
    try {
      await unsetUserSession();
    } catch (error) {
      handleErrorWithToast(error);
      throw error;
    }
    onConfirm?.();
  }

  return function tryLogout() {
    void Dialog.show({
      title: "해당 계정에서\n로그아웃하시겠어요?",
      description: "작성 중인 내용은 저장되지 않아요",
      primaryActionLabel: "로그아웃하기",
      onPressPrimaryAction: logout,
      secondaryActionLabel: "취소",
      onPressSecondaryAction: onCancel,
    });
    onTryLogout?.();
    return true;
  };
}
