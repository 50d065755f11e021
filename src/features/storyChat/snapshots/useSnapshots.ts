import { create } from "zustand";
import type { ParameterSnapshot } from "@/features/storyRooms/records";

/** One level change to announce. */
export type SnapshotUpdate = Pick<ParameterSnapshot, "colorHexCode" | "diff" | "iconUrl"> & {
  currentName: string;
  prevName: string;
  levelEvent: "up" | "down";
};

export type SnapshotsInfo = {
  /** The answer whose stats are shown, and its turn. */
  messageId: string | null;
  parentTurnId: string | null;
  /** Null lets the bar show the story's current parameters. */
  snapshots: ParameterSnapshot[] | null;
  /** While there are some the bar stands still and announces them. */
  updates: SnapshotUpdate[] | null;
  /** By the parameter's position: it has more than one level. */
  isMultiLevels: boolean[] | null;
  animationEnabled: boolean;
};

export const INITIAL_SNAPSHOTS_INFO: SnapshotsInfo = {
  messageId: null,
  parentTurnId: null,
  snapshots: null,
  updates: null,
  isMultiLevels: null,
  animationEnabled: false,
};

type SnapshotsState = { snapshotsInfo: SnapshotsInfo; setSnapshotsInfo: (info: SnapshotsInfo) => void };

/** The stats that the open room's bar shows. A room starts it anew. */
export const useSnapshots = create<SnapshotsState>()((set) => ({
  snapshotsInfo: INITIAL_SNAPSHOTS_INFO,
  setSnapshotsInfo: (snapshotsInfo) => set({ snapshotsInfo }),
}));
