/*
 * Reads a per-environment document and shows a notice in place of the children while the current
 * platform's flag is set.
 */
import type { ReactNode } from "react";
import { ENV, PLATFORM } from "@/platform/env";
import { FirestoreExternalStore } from "@/services/documents/FirestoreExternalStore";
import { useRemoteDocument } from "@/services/documents/useRemoteDocument";
import { ARPGMaintenance } from "./ARPGMaintenance";

const maintenance = new FirestoreExternalStore<Record<typeof PLATFORM, boolean>>({
  collection: "tavio",
  doc: `arpg_maintenance_${ENV.ENV}`,
});

/** Replaces the game with a notice during maintenance. */
export function ARPGMaintenanceProvider({ children }: { children: ReactNode }) {
  // A missing document or platform key gives undefined, which counts as off.
  const isOn = useRemoteDocument(maintenance)?.[PLATFORM];
  return isOn ? <ARPGMaintenance /> : children;
}
