/*
 * Builds the record of a finished picture, using one fresh id both as imageId and as the file name
 * in the URL, so that the two match.
 */
import { randomUUID } from "node:crypto";
import type { SituationImage } from "@/features/chat/records";
import type { DirectoryRoom } from "../chats/createRoomDirectory";

const SIZE = { width: 600, height: 800 };

/** Record of a generated picture. */
export function createPicture({ folder, _id }: Pick<DirectoryRoom["work"], "folder" | "_id">) {
  const imageId = randomUUID();
  return {
    requestId: randomUUID(),
    status: "completed",
    imageId,
    imageUrl: `/cdn/situations/${folder}/${_id}/${imageId}.webp`,
    metadata: SIZE,
  } satisfies SituationImage;
}
