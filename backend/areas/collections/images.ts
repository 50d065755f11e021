import type { SituationImage } from "@/features/chat/records";
import type { CollectedImage, CollectedImagesInfo } from "@/features/collectedImages/records";
import { imageHints } from "../../seed/imageHints";

type Set = { baseSetId: string; name: string };
type Work = { _id: string; imageCount: number; startingSets?: Set[] };
type Room = { _id: string; messages: { _id?: string; situationImages?: SituationImage[] }[] };

/** A work, and the rooms in which one reader has played it, the latest first. */
export type Collection = { folder: "stories" | "characters"; work: Work; rooms: Room[] };

const PREVIEWS = 8;
const TURNS_FOR_AN_IMAGE = 4;
/** Not every picture tells how it is found. */
const HINTED = 3;

const getSets = ({ work: { _id, startingSets } }: Collection): Set[] =>
  startingSets?.length ? startingSets : [{ baseSetId: `${_id}-base-1`, name: "첫 만남" }];

/** The pictures that a work's maker has put into it. Playing on finds them one after the other. */
function getOffered({ folder, work, rooms }: Collection): CollectedImage[] {
  const turns = Math.max(0, ...rooms.map(({ messages }) => messages.length));
  return Array.from({ length: work.imageCount }, (_, index) => {
    const isCollected = index < Math.floor(turns / TURNS_FOR_AN_IMAGE);
    const path = `/cdn/situations/${folder}/${work._id}/image-${index}.webp`;
    return {
      id: `${work._id}-image-${index}`,
      imageUrl: isCollected ? path : `/cdn-cgi/image/blur=40${path}`,
      isCollected,
      ...(!isCollected && index % HINTED && { hint: imageHints[index % imageHints.length] }),
    };
  });
}

/** Each way into a work has its share of the pictures. */
export function getImagesOfSet(collection: Collection, setId: string): CollectedImage[] | undefined {
  const sets = getSets(collection);
  const position = sets.findIndex(({ baseSetId }) => baseSetId === setId);
  return position < 0
    ? undefined
    : getOffered(collection).filter((_, index) => index % sets.length === position);
}

/** What the reader had drawn in all rooms, the latest first. */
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
  const images = [...getGeneratedImages(collection), ...getOffered(collection)];
  return {
    count: { total: images.length, collected: images.filter(({ isCollected }) => isCollected).length },
    previews: images.slice(0, PREVIEWS),
    startingSets: collection.work.imageCount
      ? getSets(collection).map(({ baseSetId, name }) => ({ id: baseSetId, name }))
      : [],
  };
}
