import type { UpdateInfo } from "@/features/chat/records";
import type { ContentUpdateInfo } from "@/features/content/records";
import type { World } from "../../world";
import type { StoredStory } from "./catalogue";

type Versioned = { _id: string; updateInfo?: ContentUpdateInfo };

/** Version of a work in a chat, which stays the same until the user updates it. */
export type PlayedVersion = {
  version: number;
  /** The work's name in this version. */
  workName: string;
  /** The chat needs the latest version to continue. */
  mustUpdate?: boolean;
};

export const getVersion = ({ updateInfo }: Pick<Versioned, "updateInfo">) => updateInfo?.version ?? 1;

/** Id of a published version. */
export const getSnapshotId = ({ _id }: Versioned, version: number) => `${_id}-snapshot-${version}`;
export const readWorkId = (snapshotId: string) => snapshotId.replace(/-snapshot-\d+$/, "");

/** The available update for a chat. */
export function getAvailableUpdate(
  { updateInfo }: Versioned,
  { version: fromVersion, mustUpdate = false }: Pick<PlayedVersion, "version" | "mustUpdate">,
): UpdateInfo | undefined {
  if (!updateInfo) return undefined;
  const { version: toVersion, ...release } = updateInfo;
  return { fromVersion, toVersion, isForceRequired: mustUpdate, ...release };
}

/** Story data that a chat copies when it starts and when it is updated. */
export const copyStoryVersion = (story: StoredStory, baseSetId?: string) => ({
  version: getVersion(story),
  workName: story.name,
  mustUpdate: false,
  startingSet: story.startingSets.find((set) => set.baseSetId === baseSetId) ?? story.startingSets[0],
  hasEnding: story.endingCount > 0,
});

/** Id of the version that a chat or party uses. */
export const getRoomSnapshot = ({
  story,
  version,
}: Pick<PlayedVersion, "version"> & { story: StoredStory }) => getSnapshotId(story, version);

/** Counts an answer in any kind of chat. */
export function countAnswer({ catalogue: { stories, characters } }: World, workId: string) {
  const work = stories.get(workId) ?? characters.get(workId);
  if (work) work.totalMessageCount += 1;
}
