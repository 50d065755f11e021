/*
 * Ties the update cycle to a component's lifetime and exposes what a progress screen needs: a flag
 * to show it and a shared value to fill the bar.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { useToast } from "@/components/common/popups/useToast";
import { ENV } from "@/platform/env";
import { confirmRunningUpdate } from "./confirmRunningUpdate";
import { type InstallKind, runUpdates } from "./runUpdates";

export function useCodePushBackground(install: InstallKind[]) {
  const [isDownloading, setIsDownloading] = useState(false);
  const progress = useSharedValue(0);
  const toast = useToast();

  const start = useEffectEvent(() => {
    void confirmRunningUpdate();
    return runUpdates({
      install,
      setIsDownloading,
      // Leaving out the options sets the value at once, so a retry starts from an empty bar
      // without gliding back.
      setProgress: (percent, { isAnimated } = { isAnimated: false }) =>
        progress.set(isAnimated ? withTiming(percent) : percent),
      showToast: (title) => toast({ title }),
    });
  });
  // Starts once per mount and stops on unmount; development builds skip it.
  useEffect(() => (ENV.IS_DEV ? undefined : start()), []);

  return { mandatoryDownloadState: { isDownloading, progress } };
}
