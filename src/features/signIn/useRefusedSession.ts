import { useEffect } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { authTokenManager } from "@/services/session/authTokenManager";
import { untilSignedInAgain } from "@/services/session/untilSignedInAgain";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { leaveSession } from "./leaveSession";

const WITHDRAWN = { title: "탈퇴한 계정이에요", description: "이 계정은 더 이상 사용할 수 없어요" };

function leaveAccount() {
  leaveSession();
  void showDialog({ ...WITHDRAWN, primaryLabel: "확인" });
}

/**
 * Whom the server has signed out is asked to sign in again. Until then their screens stand as they were, and what these
 * have asked for waits.
 */
export function useRefusedSession() {
  useEffect(
    () =>
      authTokenManager.watchRefusals(({ isWithdrawn }) => {
        const { currentUser, setExpired } = useCurrentUserStore.getState();
        if (!currentUser) return;
        if (isWithdrawn) {
          leaveAccount();
          return;
        }
        setExpired(true);
        return untilSignedInAgain();
      }),
    [],
  );
}
