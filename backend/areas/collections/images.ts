/*
 * Works out a user's picture collection for one work from the chats with it, and stores nothing.
 * The work's own pictures are unlocked by the length of the longest chat, while generated ones are
 * read out of the messages. The summary joins both lists. The view of one starting set splits the
 * work's pictures by index, so it relies on their order staying the same.
 */
import type { SituationImage } from "@/features/chat/records";
import type { CollectedImage, CollectedImagesInfo } from "@/features/collectedImages/records";
import { imageHints } from "../../seed/imageHints";

type Set = { baseSetId: string; name: string };
type Work = { _id: string; imageCount: number; startingSets?: Set[] };
type Room = { _id: string; messages: { _id?: string; situationImages?: SituationImage[] }[] };

/** A work with the user's chats, latest first. */
export type Collection = { folder: "stories" | "characters"; work: Work; rooms: Room[] };

const PREVIEWS = 8;
const MESSAGES_PER_IMAGE = 4;
/** Every third picture has no hint. */
const HINT_INTERVAL = 3;

/**
 * A work with a missing or empty list still has one set, whose id ends in `-base-1`, so looking up
 * a set by id works for such works too.
 */
const getSets = ({ work: { _id, startingSets } }: Collection): Set[] =>
  startingSets?.length ? startingSets : [{ baseSetId: `${_id}-base-1`, name: "첫 만남" }];

/** Pictures of the work's author. Messages unlock them one by one. */
function getWorkImages({ folder, work, rooms }: Collection): CollectedImage[] {
  // The longest chat counts, not the sum: chats of 3 and 9 messages give 9. Without chats the
  // leading 0 is the result, where Math.max alone would give -Infinity.
  const turns = Math.max(0, ...rooms.map(({ messages }) => messages.length));
  return Array.from({ length: work.imageCount }, (_, index) => {
    // With 9 messages, floor(9 / 4) is 2, so pictures 0 and 1 are unlocked, and picture 2 follows
    // at 12 messages.
    const isCollected = index < Math.floor(turns / MESSAGES_PER_IMAGE);
    const path = `/cdn/situations/${folder}/${work._id}/image-${index}.webp`;
    // A locked picture gets a blurred address. For indexes 0, 3 and 6 the remainder is 0, and
    // spreading 0 adds no field, so these have no hint.
    return {
      id: `${work._id}-image-${index}`,
      imageUrl: isCollected ? path : `/cdn-cgi/image/blur=40${path}`,
      isCollected,
      ...(!isCollected && index % HINT_INTERVAL && { hint: imageHints[index % imageHints.length] }),
    };
  });
}

/** Pictures are distributed evenly among the starting sets. */
export function getImagesOfSet(collection: Collection, setId: string): CollectedImage[] | undefined {
  const sets = getSets(collection);
  const position = sets.findIndex(({ baseSetId }) => baseSetId === setId);
  // With two sets, position 1 gets pictures 1, 3 and 5. An unknown set gives undefined, so that
  // callers can tell it from a set without pictures.
  return position < 0
    ? undefined
    : getWorkImages(collection).filter((_, index) => index % sets.length === position);
}

/** Pictures that were generated in the user's chats, latest first. */
export const getGeneratedImages = ({ rooms }: Collection): CollectedImage[] =>
  rooms.flatMap(({ _id: chatId, messages }) =>
    messages
      .flatMap(({ _id: messageId = "", situationImages = [] }) =>
        situationImages.flatMap(({ status, imageId, imageUrl }) =>
          status === "completed" && imageId && imageUrl
            ? [
                {
                  id: imageId,
                  imageUrl,
                  isCollected: true,
                  generatedImageInfo: { chatId, messageId, imageId },
                },
              ]
            : [],
        ),
      )
      .reverse(),
  );

export function describeImages(collection: Collection): CollectedImagesInfo {
  // Generated pictures come first, so they take the preview places before the work's own pictures
  // do.
  const images = [...getGeneratedImages(collection), ...getWorkImages(collection)];
  return {
    count: { total: images.length, collected: images.filter(({ isCollected }) => isCollected).length },
    previews: images.slice(0, PREVIEWS),
    startingSets: collection.work.imageCount
      ? getSets(collection).map(({ baseSetId, name }) => ({ id: baseSetId, name }))
      : [],
  };
}
