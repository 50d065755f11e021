import { useEffect } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { authTokenManager } from "@/services/session/authTokenManager";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { leaveSession } from "./leaveSession";

/** Leads to the login whom the server has signed out, and says so. */
export function useRefusedSession() {
  useEffect(
    () =>
      authTokenManager.watchRefusals(({ isWithdrawn }) => {
        if (!useCurrentUserStore.getState().currentUser) return;
        closeAllLayers({ reason: "hidden" });
        leaveSession({ keepsWords: !isWithdrawn });
        void showDialog({
          title: "로그인이 만료됐어요",
          description: "다시 로그인하면 이어서 볼 수 있어요",
          primaryLabel: "확인",
        });
      }),
    [],
  );
}
