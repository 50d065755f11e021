import type { ReactNode } from "react";
import { ForceCodePushScreen } from "./ForceCodePushScreen";
import type { InstallKind } from "./runUpdates";
import { useCodePushBackground } from "./useCodePushBackground";

/** Keeps the app's code new; a mandatory update takes the place of the screens while it comes. */
export function CodePushProvider({ children, install }: { children: ReactNode; install: InstallKind[] }) {
  const { isDownloading, progress } = useCodePushBackground(install).mandatoryDownloadState;
  return isDownloading ? <ForceCodePushScreen progress={progress} /> : children;
}
