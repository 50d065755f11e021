import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";
import { areLeaveGuardsBypassed } from "@/services/navigation/leaveGuards";

/** Disables the swipe that goes back. */
export function useDisableSwipeBack() {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
}

/** Actions of links and tabs, in contrast to "back". */
const FORWARD_ACTIONS = ["NAVIGATE", "POP_TO", "PUSH", "JUMP_TO"];

/** Blocks every way back (swipe, button, browser) unless they are bypassed. */
export function usePreventBack(onTryToLeave?: () => void) {
  const navigation = useNavigation();
  useDisableSwipeBack();
  usePreventRemove(true, ({ data: { action } }) => {
    if (areLeaveGuardsBypassed()) navigation.dispatch(action);
    else if (!FORWARD_ACTIONS.includes(action.type)) onTryToLeave?.();
  });
}

type Options = { onTryLogout?: () => void; onConfirm?: () => void; onCancel?: () => void };

/** Returns a handler for the back button that asks whether to log out. */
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
