/** @jest-environment node */
import { range } from "es-toolkit";
import sharp from "sharp";
import {
  everydayClothes,
  everydayFaces,
  genreClothes,
  specialClothes,
  specialFaces,
} from "../../seed/coverKeywords";
import { readDrawing } from "../pictures/drawings";
import { chooseLook } from "./chooseLook";
import { drawCover } from "./covers";
import { emptyText } from "./workFields";

const faces = { ...everydayFaces, ...specialFaces };
const clothes = { ...everydayClothes, ...specialClothes };

test("every portrait has the groups that covers take from it", async () => {
  // The `Set` reads a portrait once even if it lends both face and clothes.
  for (const name of new Set([faces, clothes].flatMap(Object.keys))) {
    const drawing = await readDrawing(`characters/${name}`);
    // Splitting gives two pieces when the group occurs exactly once. The name is compared along
    // with it so that a failure tells which portrait is wrong.
    for (const group of ["hair", "head"])
      expect({ name, groups: drawing?.split(`<g id="${group}"`).length }).toEqual({ name, groups: 2 });
  }
  expect(Object.keys(clothes)).toEqual(expect.arrayContaining(Object.values(genreClothes).flat()));
});

/**
 * Twenty turns, so that a rule is checked on many choices and not on one lucky pick.
 */
const chooseLooks = (text: string) => range(20).map((turn) => chooseLook([text], "romance", turn));

test.each([
  ["내 아내", "woman"],
  ["석 달째 자는 남편", "man"],
  ["여고생 탐정", "woman"],
  ["다정한 여자", "woman"],
  ["공작부인", "woman"],
  ["아내를 잃은 남자", "man"],
  ["세상을 보여주는 소년", "man"],
  ["북부대공", "man"],
  ["여교수", "woman"],
  ["새로 온 여직원", "woman"],
  ["형수님", "woman"],
  ["우리 형", "man"],
  ["매형", "man"],
])("'%s' is drawn as a %s", (text, sex) => {
  for (const { face } of chooseLooks(text)) expect(faces[face]?.sex).toBe(sex);
});

test.each([
  ["검은 정장의 변호사", ["belial", "grey"]],
  ["부러진 검을 든 객잔 주인", ["cheongun"]],
  ["우주 비행사", ["kai"]],
])("'%s' is drawn in fitting clothes", (text, expected) => {
  // The whole set is compared: each listed outfit must turn up within the twenty turns, and no
  // other.
  expect([...new Set(chooseLooks(text).map((each) => each.clothes))].sort()).toEqual(expected);
});

test("'형사' (detective) doesn't contain '형' (brother)", () => {
  // Both sexes appear only if the text names none. The turns then give woman, man, man, woman; a
  // match of "형" would give men alone.
  expect(new Set(chooseLooks("은퇴한 형사").map(({ face }) => faces[face]?.sex)).size).toBe(2);
});

test("a comparison with a fox draws no fox", () => {
  expect(chooseLooks("여우 같은 상사").map(({ face }) => face)).not.toContain("eunho");
  // Without "같은" the fox does appear, which shows that the check above can fail.
  expect(chooseLooks("여우 상사").map(({ face }) => face)).toContain("eunho");
});

test("covers show the whole head", async () => {
  // The topmost row of pixels, where a head that is cut off would show.
  const readTop = (drawing: string) =>
    sharp(Buffer.from(drawing)).extract({ left: 0, top: 0, width: 600, height: 1 }).raw().toBuffer();
  // The first keyword of each special face, used as the work's name to call up that face.
  const names = Object.values(specialFaces).map(({ words = "" }) => words.split(" ")[0] ?? "");
  for (const [turn, name] of [...names, ...range(14).map(() => "서진")].entries()) {
    const cover = await drawCover("character", { ...emptyText, name }, turn);
    // Hides hair and head. If the top row stays the same, neither of them touches the edge.
    const withoutHead = cover.replace(/<g id="(hair|head)"/g, '<g display="none"');
    expect({ name, isComplete: (await readTop(cover)).equals(await readTop(withoutHead)) }).toEqual({
      name,
      isComplete: true,
    });
  }
});

test.each(["story", "character"] as const)("a %s's cover has its shape", async (type) => {
  const text = { ...emptyText, name: "은발의 마녀", teaser: "바다를 지킨다" };
  const { width, height } = await sharp(Buffer.from(await drawCover(type, text, 3))).metadata();
  // Stories are upright, characters square.
  expect([width, height]).toEqual([600, type === "story" ? 900 : 600]);
});
