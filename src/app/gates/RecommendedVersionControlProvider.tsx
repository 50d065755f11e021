/*
 * Compares the app's version with a remotely recommended one and opens an update dialog, while the
 * children are rendered in any case. The effect runs again when the remote or the stored version
 * changes. A ref for this run and a persisted store for the runs before it decide whether the
 * dialog still has to open.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { isSupportedVersion } from "@/lib/isSupportedVersion";
import { ENV, PLATFORM } from "@/platform/env";
import { FirestoreExternalStore, useRemoteDocument } from "@/services/remoteDocuments";
import { useAppVersionStore } from "./useAppVersionStore";
import { useRecommendUpdateModal } from "./useRecommendUpdateModal";
import type { VersionDocument } from "./VersionDocument";

const recommendedVersion = new FirestoreExternalStore<VersionDocument>({
  collection: "tavio",
  doc: `recommended_version_${ENV.ENV}`,
});

/** Offers each recommended version once, and one at most while the app runs. */
export function RecommendedVersionControlProvider({ children }: { children: ReactNode }) {
  const targetVersion = useRemoteDocument(recommendedVersion)?.[PLATFORM];
  const { lastRecommendedVersion, setLastRecommendedVersion } = useAppVersionStore();
  const { showRecommendUpdateModal } = useRecommendUpdateModal();
  const wasShown = useRef(false);

  useEffect(() => {
    if (!targetVersion || wasShown.current) return;
    const isSupportedBy = (currentVersion: string) => isSupportedVersion({ currentVersion, targetVersion });
    if (isSupportedBy(ENV.APP_VERSION) || isSupportedBy(lastRecommendedVersion)) return;
    // Set before the store is written: that write changes lastRecommendedVersion and runs the
    // effect again, which then stops at the ref.
    wasShown.current = true;
    setLastRecommendedVersion(targetVersion);
    showRecommendUpdateModal();
  }, [targetVersion, lastRecommendedVersion, setLastRecommendedVersion, showRecommendUpdateModal]);

  return children;
}
