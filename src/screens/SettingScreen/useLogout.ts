import { useState } from "react";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";
import { isOpen, readOrders } from "@/services/http/orders";

const askToLoseWords = () =>
  askWithDialog({
    title: "아직 저장을 확인하지 못한 글이 있어요",
    description: "로그아웃하면 저장되지 않을 수 있어요",
    primaryActionLabel: "로그아웃",
    secondaryActionLabel: "취소",
  });

/** Signs out. The guest's screens then take the place of this one; without a connection it stays, and says so. */
export function useLogout() {
  const unsetUserSession = useUnsetUserSession();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  async function logout() {
    const hasWordsOnTheirWay = readOrders().some((order) => order.hasWords && isOpen(order));
    if (hasWordsOnTheirWay && !(await askToLoseWords())) return;
    setIsLoggingOut(true);
    unsetUserSession().catch((error) => {
      setIsLoggingOut(false);
      handleErrorWithToast(error);
    });
  }

  return { logout, isLoggingOut };
}
