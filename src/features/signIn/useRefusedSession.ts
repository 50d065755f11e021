import { useEffect } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { closeAllLayers } from "@/components/common/layers/layersStore";
import { navigationRef } from "@/services/navigation/navigationRef";
import { GUEST_ROUTES } from "@/services/navigation/routes";
import { authTokenManager } from "@/services/session/authTokenManager";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { type RedirectTarget, useRedirectUrlStore } from "@/services/session/useRedirectUrlStore";
import { leaveSession } from "./leaveSession";

const EXPIRED = { title: "로그인이 만료됐어요", description: "다시 로그인하면 이어서 볼 수 있어요" };
const WITHDRAWN = { title: "탈퇴한 계정이에요", description: "이 계정은 더 이상 사용할 수 없어요" };

/** The screen in front, unless guests may stay on it. */
function getPlace(): RedirectTarget | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route || (GUEST_ROUTES as readonly string[]).includes(route.name)) return undefined;
  return { screen: route.name as RedirectTarget["screen"], params: route.params };
}

/** Leads to the login whom the server has signed out, and says so. Who comes back finds the screen that was open. */
export function useRefusedSession() {
  useEffect(
    () =>
      authTokenManager.watchRefusals(({ isWithdrawn }) => {
        const { currentUser } = useCurrentUserStore.getState();
        if (!currentUser) return;
        const place = getPlace();
        closeAllLayers({ reason: "hidden" });
        leaveSession({ keepsWords: !isWithdrawn });
        if (place && !isWithdrawn) {
          useRedirectUrlStore.getState().setRedirectUrl({ ...place, userId: currentUser.id });
        }
        void showDialog({ ...(isWithdrawn ? WITHDRAWN : EXPIRED), primaryLabel: "확인" });
      }),
    [],
  );
}
