import { randomUUID } from "node:crypto";
import type { SituationImage } from "@/features/chat/records";
import type { DirectoryRoom } from "../chats/createRoomDirectory";

const SIZE = { width: 600, height: 800 };

/** What a picture of a moment is once it has been drawn. */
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
