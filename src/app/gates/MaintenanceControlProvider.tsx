import type { ReactNode } from "react";
import { ENV, PLATFORM } from "@/platform/env";
import { FirestoreExternalStore, useRemoteDocument } from "@/services/remoteDocuments";
import { MaintenanceControl } from "./MaintenanceControl";

type MaintenanceDocument = Record<typeof PLATFORM, boolean> &
  Record<"title" | "subTitle" | "startTime" | "endTime", string>;

const maintenance = new FirestoreExternalStore<MaintenanceDocument>({
  collection: "tavio",
  doc: `app_maintenance_${ENV.ENV}`,
});

export function MaintenanceControlProvider({ children }: { children: ReactNode }) {
  const { title, subTitle, startTime, endTime, ...isOn } = useRemoteDocument(maintenance) ?? {};
  if (!isOn[PLATFORM]) return children;
  return (
    <MaintenanceControl
      title={title || undefined}
      subTitle={subTitle || undefined}
      maintenanceTimeText={startTime && endTime ? `${startTime} ~ ${endTime}` : undefined}
    />
  );
}
