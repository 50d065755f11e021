/** @jest-environment node */
import { range } from "es-toolkit";
import sharp from "sharp";
import {
  everydayClothes,
  everydayFaces,
  genreClothes,
  specialClothes,
  specialFaces,
} from "../../seed/coverMotifs";
import { readDrawing } from "../pictures/drawings";
import { choosePerson } from "./choosePerson";
import { drawCover } from "./drawCover";
import { emptyText } from "./emptyText";

/**
 * A name found in both maps takes its special entry, since that one is spread last.
 */
const faces = { ...everydayFaces, ...specialFaces };
const clothes = { ...everydayClothes, ...specialClothes };

test("every portrait lends its head and its clothes", async () => {
  // The set reads a portrait once even if it lends both its face and its clothes.
  for (const name of new Set([faces, clothes].flatMap(Object.keys))) {
    const drawing = await readDrawing(`characters/${name}`);
    // Splitting at the marker gives two pieces exactly when the group occurs once. A missing
    // drawing gives undefined and fails with its name in the message.
    for (const group of ["hair", "head"])
      expect({ name, groups: drawing?.split(`<g id="${group}"`).length }).toEqual({ name, groups: 2 });
  }
  expect(Object.keys(clothes)).toEqual(expect.arrayContaining(Object.values(genreClothes).flat()));
});

/**
 * Turns 0 to 19 with the same words show which people a text allows, not just one lucky draw.
 */
const meet = (text: string) => range(20).map((turn) => choosePerson([text], "romance", turn));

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
])("%s is a %s, whoever is drawn", (text, sex) => {
  for (const { face } of meet(text)) expect(faces[face]?.sex).toBe(sex);
});

test.each([
  ["검은 정장의 변호사", ["belial", "grey"]],
  ["부러진 검을 든 객잔 주인", ["cheongun"]],
  ["우주 비행사", ["kai"]],
])("%s wears what the words say", (text, expected) => {
  // The outfits are sorted, so the expected lists above must be in that order, too.
  expect([...new Set(meet(text).map((each) => each.clothes))].sort()).toEqual(expected);
});

test("a detective (형사) is nobody's brother (형)", () => {
  // Two values within twenty turns mean that the word leaves the sex open. Reading 형 in it would
  // leave one.
  expect(new Set(meet("은퇴한 형사").map(({ face }) => faces[face]?.sex)).size).toBe(2);
});

test("somebody like a fox is no fox", () => {
  expect(meet("여우 같은 상사").map(({ face }) => face)).not.toContain("eunho");
  // Shows that twenty turns are enough for the fox to turn up, without which the line before would
  // prove little.
  expect(meet("여우 상사").map(({ face }) => face)).toContain("eunho");
});

test("no head is cut off", async () => {
  const readTop = (drawing: string) =>
    sharp(Buffer.from(drawing)).extract({ left: 0, top: 0, width: 600, height: 1 }).raw().toBuffer();
  const names = Object.values(specialFaces).map(({ words = "" }) => words.split(" ")[0] ?? "");
  // The index is the turn, so the fourteen plain names continue counting where the special ones
  // end.
  for (const [turn, name] of [...names, ...range(14).map(() => "서진")].entries()) {
    const cover = await drawCover(false, { ...emptyText, name }, turn);
    // Hides hair and head. If the top row of pixels stays equal, neither reaches the upper edge.
    const headless = cover.replace(/<g id="(hair|head)"/g, '<g display="none"');
    expect({ name, isWhole: (await readTop(cover)).equals(await readTop(headless)) }).toEqual({
      name,
      isWhole: true,
    });
  }
});

test.each([true, false])("a cover has the shape of its kind: story %s", async (isStory) => {
  const text = { ...emptyText, name: "은발의 마녀", teaser: "바다를 지킨다" };
  const { width, height } = await sharp(Buffer.from(await drawCover(isStory, text, 3))).metadata();
  expect([width, height]).toEqual([600, isStory ? 900 : 600]);
});
