import type { ReactNode } from "react";
import { isSupportedVersion } from "@/lib/isSupportedVersion";
import { ENV, PLATFORM } from "@/platform/env";
import { FirestoreExternalStore, useRemoteDocument } from "@/services/remoteDocuments";
import { ForceUpdate } from "./ForceUpdate";
import type { VersionDocument } from "./VersionDocument";

const minVersion = new FirestoreExternalStore<VersionDocument>({
  collection: "tavio",
  doc: `min_version_${ENV.ENV}`,
});

/** An app that is too old for the service shows nothing but the way to the store. */
export function MinVersionControlProvider({ children }: { children: ReactNode }) {
  const targetVersion = useRemoteDocument(minVersion)?.[PLATFORM];
  return isSupportedVersion({ currentVersion: ENV.APP_VERSION, targetVersion }) ? children : <ForceUpdate />;
}
