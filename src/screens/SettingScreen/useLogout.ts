import { useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { useUnsetUserSession } from "@/features/signIn/unsetUserSession";

/** Signs out. The guest's screens then take the place of this one; without a connection it stays, and says so. */
export function useLogout() {
  const unsetUserSession = useUnsetUserSession();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  function logout() {
    setIsLoggingOut(true);
    unsetUserSession().catch((error) => {
      setIsLoggingOut(false);
      handleErrorWithToast(error);
    });
  }

  return { logout, isLoggingOut };
}
