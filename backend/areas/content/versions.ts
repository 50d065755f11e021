import type { UpdateInfo } from "@/features/chat/records";
import type { ContentUpdateInfo } from "@/features/content/records";
import type { StoredStory } from "./catalogue";

type Versioned = { _id: string; updateInfo?: ContentUpdateInfo };

/** What a room plays stays as it is until its reader takes the newest version. */
export type Played = {
  version: number;
  /** What the work is called in it. */
  workName: string;
  /** It can't go on without the newest one. */
  mustUpdate?: boolean;
};

export const getVersion = ({ updateInfo }: Pick<Versioned, "updateInfo">) => updateInfo?.version ?? 1;

/** A snapshot is one published version of a work. */
export const getSnapshotId = ({ _id }: Versioned, version: number) => `${_id}-snapshot-${version}`;
export const readWorkId = (snapshotId: string) => snapshotId.replace(/-snapshot-\d+$/, "");

/** The newest version of a work, as it is offered to a room. */
export function getOffer(
  { updateInfo }: Versioned,
  { version: fromVersion, mustUpdate = false }: Pick<Played, "version" | "mustUpdate">,
): UpdateInfo | undefined {
  if (!updateInfo) return undefined;
  const { version: toVersion, ...release } = updateInfo;
  return { fromVersion, toVersion, isForceRequired: mustUpdate, ...release };
}

/** What a room takes over from its story when it begins, and again when its reader updates it. */
export const takeStory = (story: StoredStory, baseSetId?: string) => ({
  version: getVersion(story),
  workName: story.name,
  mustUpdate: false,
  startingSet: story.startingSets.find((set) => set.baseSetId === baseSetId) ?? story.startingSets[0],
  hasEnding: story.endingCount > 0,
});

/** The version of its story that a room or a party plays. */
export const getRoomSnapshot = ({ story, version }: Pick<Played, "version"> & { story: StoredStory }) =>
  getSnapshotId(story, version);
