/*
 * Tracks the system's push permission and asks the user for it. The hook's check and request both
 * go through runExclusive, which writes the system's answer to the persisted store, where the hook
 * reads it back. A request also needs an unspent request count, and when it is granted, a fixed
 * set of alarm settings is switched on through usePatchAlarmSettings.
 */
import { useRef } from "react";
import { Platform } from "react-native";
import { create } from "zustand";
import {
  checkNotificationPermission,
  openNotificationSettings,
  requestNotificationPermission,
} from "@/platform/notificationPermission";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import { usePatchAlarmSettings } from "./alarmSettings";
import type { AlarmSettingsChange } from "./records";

type NotificationState = {
  hasPermission: boolean;
  /** True once the system's permission has been read since the app started. */
  hasChecked: boolean;
  /**
   * Survives restarts, so the limit on requests spans all runs of the app and not just the current
   * one.
   */
  requestedCount: number;
  isRequesting: boolean;
  increaseRequestCount: () => void;
  setHasPermission: (hasPermission: boolean) => void;
  setIsRequesting: (isRequesting: boolean) => void;
};

/** The system's push permission on this device. Not reset on logout. */
export const useNotificationStore = create<NotificationState>()(
  typedPersist(
    (set) => ({
      hasPermission: false,
      hasChecked: false,
      requestedCount: 0,
      isRequesting: false,
      increaseRequestCount: () => set(({ requestedCount }) => ({ requestedCount: requestedCount + 1 })),
      // Sets both together, so hasChecked tells a real answer from the initial or restored
      // hasPermission.
      setHasPermission: (hasPermission) => set({ hasPermission, hasChecked: true }),
      setIsRequesting: (isRequesting) => set({ isRequesting }),
    }),
    {
      name: STORAGE_KEY.NOTIFICATION,
      // hasChecked and isRequesting are left out and start as false on each launch. A stored
      // isRequesting could otherwise stay true if the app was closed during a request.
      partialize: ({ hasPermission, requestedCount }) => ({ hasPermission, requestedCount }),
    },
  ),
);

/** Enabled when the user grants the permission. */
const SETTINGS_ENABLED_WITH_PERMISSION: AlarmSettingsChange = {
  detail: {
    etcSettings: { feedBlock: true, rewardCreator: true, successAssignment: true },
    newsSettings: { announcement: true, attendance: true, exposureContent: true },
    socialSettings: {
      feedNewComment: true,
      giftPebbit: true,
      newComment: true,
      newContent: true,
      newFeed: true,
      newFollow: true,
      newReply: true,
      receiveLike: true,
      tasteRecommendation: true,
    },
  },
};

/**
 * On Android a second request is allowed after a first refusal; elsewhere one request uses up the
 * limit.
 */
const MAX_REQUESTS = Platform.OS === "android" ? 2 : 1;

export function useNotificationPermission() {
  const { hasPermission, isRequesting } = useNotificationStore();
  const { mutateAsync: patchAlarmSettings } = usePatchAlarmSettings();
  // A ref changes at once, without waiting for a render, so a second call in the same tick already
  // sees it. Each use of the hook has its own.
  const isRunning = useRef(false);

  /** Runs one system call at a time. Null if another is running or it fails. */
  async function runExclusive(systemCall: () => Promise<boolean>): Promise<boolean | null> {
    if (isRunning.current) return null;
    isRunning.current = true;
    try {
      const isGranted = await systemCall();
      useNotificationStore.getState().setHasPermission(isGranted);
      return isGranted;
    } catch {
      // The store keeps its earlier answer, because a failed call says nothing about the
      // permission.
      return null;
    } finally {
      // Runs after success and failure alike; otherwise one failed call would block all later
      // ones.
      isRunning.current = false;
    }
  }

  return {
    hasPermission,
    isRequesting,
    openSettings: () => void openNotificationSettings(),
    checkPermission: () => runExclusive(checkNotificationPermission),
    /** The system shows its dialog only a few times, so the requests are counted. */
    async requestPermission(): Promise<void> {
      const store = useNotificationStore.getState();
      if (store.requestedCount >= MAX_REQUESTS || store.hasPermission) return;
      store.setIsRequesting(true);
      // Counted before the dialog is awaited, so a request that is refused or fails uses up an
      // attempt too.
      store.increaseRequestCount();
      const isGranted = await runExclusive(requestNotificationPermission);
      // False and null both skip the settings. A failed patch is swallowed so that isRequesting is
      // still cleared below and the granted permission stands.
      if (isGranted) await patchAlarmSettings(SETTINGS_ENABLED_WITH_PERMISSION).catch(() => {});
      store.setIsRequesting(false);
    },
  };
}
