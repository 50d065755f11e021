/** @jest-environment node */
import sharp from "sharp";
import { everydayClothes, everydayFaces, specialClothes, specialFaces } from "../../seed/coverMotifs";
import { readDrawing } from "../pictures/readDrawing";
import { drawCover } from "./drawCover";
import { emptyText } from "./emptyText";

test("every portrait lends its head and its clothes", async () => {
  const names = [everydayFaces, specialFaces, everydayClothes, specialClothes].flatMap(Object.keys);
  for (const name of new Set(names)) {
    const drawing = await readDrawing(`characters/${name}`);
    for (const group of ["hair", "head"])
      expect({ name, groups: drawing?.split(`<g id="${group}"`).length }).toEqual({ name, groups: 2 });
  }
});

test.each([true, false])("a cover has the shape of its kind: story %s", async (isStory) => {
  const text = { ...emptyText, name: "은발의 마녀", teaser: "바다를 지킨다" };
  const { width, height } = await sharp(Buffer.from(await drawCover(isStory, text, 3))).metadata();
  expect([width, height]).toEqual([600, isStory ? 900 : 600]);
});
