import { useRef } from "react";
import { Platform } from "react-native";
import { usePatchAlarmSettings } from "@/features/notifications/settings/usePatchAlarmSettings";
import { openNotificationSettings } from "@/platform/notificationPermission/openNotificationSettings";
import {
  checkNotificationPermission,
  requestNotificationPermission,
} from "@/platform/notificationPermission/permission";
import { switchesOfPermission } from "./switchesOfPermission";
import { useNotificationStore } from "./useNotificationStore";

const MOST_REQUESTS = Platform.OS === "android" ? 2 : 1;

/** The device's permission to show pushes. */
export function useNotificationPermission() {
  const { hasPermission, isRequesting } = useNotificationStore();
  const { mutateAsync: patchAlarmSettings } = usePatchAlarmSettings();
  const isAsking = useRef(false);

  /** Asks the system one question at a time; nothing when it is busy or can't say. */
  async function ask(question: () => Promise<boolean>): Promise<boolean | null> {
    if (isAsking.current) return null;
    isAsking.current = true;
    try {
      const answer = await question();
      useNotificationStore.getState().setHasPermission(answer);
      return answer;
    } catch {
      return null;
    } finally {
      isAsking.current = false;
    }
  }

  return {
    hasPermission,
    isRequesting,
    openSettings: () => void openNotificationSettings(),
    checkPermission: () => ask(checkNotificationPermission),
    /** Systems show the question a few times only; an installation that has used them up isn't asked again. */
    async requestPermission(): Promise<void> {
      const store = useNotificationStore.getState();
      if (store.requestedCount >= MOST_REQUESTS || store.hasPermission) return;
      store.setIsRequesting(true);
      store.increaseRequestCount();
      const isGranted = await ask(requestNotificationPermission);
      if (isGranted) await patchAlarmSettings(switchesOfPermission).catch(() => {});
      store.setIsRequesting(false);
    },
  };
}
