/*
 * Checks how a work's pictures are divided among its starting sets and counted together with
 * generated ones, using a single fixture with two chats.
 */
import { type Collection, describeImages, getGeneratedImages, getImagesOfSet } from "./images";

const picture = { requestId: "r", status: "completed", imageId: "drawn", imageUrl: "/drawn.webp" } as const;
const collection: Collection = {
  folder: "stories",
  work: {
    _id: "w",
    imageCount: 5,
    startingSets: [
      { baseSetId: "w-base-1", name: "처음부터" },
      { baseSetId: "w-base-2", name: "한밤" },
    ],
  },
  rooms: [
    {
      _id: "new",
      messages: [{ _id: "m1" }, { _id: "m2", situationImages: [{ ...picture, status: "failed" }] }],
    },
    {
      _id: "old",
      messages: Array.from({ length: 12 }, (_, index) => ({
        _id: `m${index}`,
        situationImages: index === 3 ? [picture] : [],
      })),
    },
  ],
};

// The five pictures of the work are split 3 and 2 between the two sets, and an unknown set gives
// undefined instead of an empty list.
test("starting sets share the work's pictures, and generated ones contain their chat", () => {
  const isFound = (setId: string) => getImagesOfSet(collection, setId)?.map(({ isCollected }) => isCollected);
  expect(isFound("w-base-1")).toEqual([true, true, false]);
  expect(isFound("w-base-2")).toEqual([true, false]);
  expect(isFound("w-base-3")).toBeUndefined();
  // The failed picture in the "new" chat is left out, although it has an image id and URL.
  expect(getGeneratedImages(collection).map(({ generatedImageInfo }) => generatedImageInfo)).toEqual([
    { chatId: "old", messageId: "m3", imageId: "drawn" },
  ]);
  // 5 pictures of the work and 1 generated make 6; 2 + 1 found in the sets and the generated one
  // make 4.
  expect(describeImages(collection).count).toEqual({ total: 6, collected: 4 });
});
