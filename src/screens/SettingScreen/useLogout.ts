import { useState } from "react";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { unansweredComments } from "@/features/comments/unansweredComments";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";

const askToLoseComments = () =>
  askWithDialog({
    title: "아직 등록되지 않은 댓글이 있어요",
    description: "로그아웃하면 이 댓글은 사라져요",
    primaryActionLabel: "로그아웃",
    secondaryActionLabel: "취소",
  });

/** Signs out. The guest's screens then take the place of this one; without a connection it stays, and says so. */
export function useLogout() {
  const unsetUserSession = useUnsetUserSession();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  async function logout() {
    if (!unansweredComments.isEmpty() && !(await askToLoseComments())) return;
    setIsLoggingOut(true);
    unsetUserSession().catch((error) => {
      setIsLoggingOut(false);
      handleErrorWithToast(error);
    });
  }

  return { logout, isLoggingOut };
}
