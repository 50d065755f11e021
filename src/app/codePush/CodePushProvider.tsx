/*
 * Runs the update cycle in the background and swaps the app's screens for a progress bar during a
 * mandatory download. On mount the hook confirms the update already running and starts the
 * periodic checks. Those report back through callbacks: a React state decides which screen is
 * shown, and a shared value moves the bar without rendering.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { BlockingScreen } from "@/app/gates/BlockingScreen";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MascotImage } from "@/components/common/images/MascotImage";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import { useToast } from "@/components/common/popups/useToast";
import { confirmUpdate, getUpdateMetadata } from "@/platform/codePush";
import { deviceType, osVersion } from "@/platform/deviceInfo";
import { ENV } from "@/platform/env";
import { Analytics } from "@/services/analytics/Analytics";
import { ApiSharedHeaders } from "@/services/http/ApiSharedHeaders";
import { unionLogger } from "@/services/unionLogger";
import { type InstallKind, runUpdates } from "./runUpdates";

/** Adds the running update's label to requests, events and logs, and reports its successful start. */
async function confirmRunningUpdate(): Promise<void> {
  try {
    const update = await getUpdateMetadata();
    // With no update installed, or after a failed install, there is nothing to label or confirm.
    if (!update || update.failedInstall) return;
    const { label } = update;
    ApiSharedHeaders.setHeaders({ "Code-Push-Version": label });
    Analytics.mergeGlobalProperties({ code_push_version: label });
    unionLogger.setGlobalContext({
      code_push_version: label,
      device_type: deviceType,
      os_version: osVersion,
    });
    // Comes last, so a failed confirmation leaves the label on requests, events and logs.
    await confirmUpdate(update);
  } catch {
    // The update works without it.
  }
}

function useCodePushBackground(install: InstallKind[]) {
  const [isDownloading, setIsDownloading] = useState(false);
  // Runs from 0 to 100 and is kept outside React state, so frequent download events don't render
  // the tree.
  const progress = useSharedValue(0);
  const toast = useToast();

  // An effect event, so the changing toast function doesn't restart the updates. The values of the
  // first effect run are used; a later change to install has no effect.
  const start = useEffectEvent(() => {
    void confirmRunningUpdate();
    return runUpdates({
      install,
      setIsDownloading,
      // Without options the bar jumps, as for the reset to 0; download progress passes isAnimated
      // and glides.
      setProgress: (percent, { isAnimated } = { isAnimated: false }) =>
        progress.set(isAnimated ? withTiming(percent) : percent),
      showToast: (title) => toast({ title }),
    });
  });
  // Development builds neither check nor confirm. Elsewhere the function returned by start stops
  // the checks on unmount.
  useEffect(() => (ENV.IS_DEV ? undefined : start()), []);

  return { mandatoryDownloadState: { isDownloading, progress } };
}

const styles = StyleSheet.create({
  bar: { height: "100%", borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
});

function ForceCodePushScreen({ progress }: { progress: SharedValue<number> }) {
  const { colors } = useColors();
  useAndroidBackHandler();
  // The limits keep the width valid: 42 gives "42%", 130 gives "100%" and -5 gives "0%".
  const width = useAnimatedStyle(() => ({ width: `${Math.min(100, Math.max(0, progress.get()))}%` }));
  return (
    <BlockingScreen>
      <VStack pt={170}>
        <VStack alignItems="center" gap={20}>
          <MascotImage />
          <VStack alignItems="center" pv={18} gap={14}>
            <Typo size="sm" leading="none" weight="medium" role="alert">
              최신 버전을 다운로드 중입니다
            </Typo>
            <VStack width={260} height={6} borderRadius={10} bgColor="hover" overflow="hidden">
              <Animated.View style={[styles.bar, { backgroundColor: colors.brand }, width]} />
            </VStack>
          </VStack>
        </VStack>
      </VStack>
    </BlockingScreen>
  );
}

/** Installs code updates. A mandatory one replaces the screens while it downloads. */
export function CodePushProvider({ children, install }: { children: ReactNode; install: InstallKind[] }) {
  // The hook lives here, above the swap, so the download continues when the screens unmount. They
  // mount afresh if the update is given up.
  const { isDownloading, progress } = useCodePushBackground(install).mandatoryDownloadState;
  return isDownloading ? <ForceCodePushScreen progress={progress} /> : children;
}
