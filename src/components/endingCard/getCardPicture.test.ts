/*
 * Checks the order and positions of the items that make up a saved card.
 */
import { getCardPicture } from "./getCardPicture";

const stat = { iconUrl: "/bond.webp", colorHexCode: "#FF4D83", value: 7 };

// The third stat must be dropped, and the rank adds no picture because it has no image.
test("the saved picture has up to two badges at their measured positions", () => {
  const { items } = getCardPicture({
    width: 350,
    height: 512,
    imageUrl: "/ending.webp",
    rarity: { imageUrl: "/ssr.webp", width: 125 },
    rank: { width: 48 },
    statBadge: { stats: [stat, { ...stat, colorHexCode: "red;}" }, stat] },
    statWidths: [47, 60],
  });
  // The badges' y is 512 - 20 - 28 = 464, and the second x is 16 + 47 + 8 = 71.
  expect(items.map(({ kind, x, y }) => [kind, x, y])).toEqual([
    ["picture", 0, 0],
    ["picture", 0, 0],
    ...[16, 71].flatMap((x) => [
      ["box", x, 464],
      ["box", x + 10.5, 471],
      ["icon", x + 13.5, 474],
      ["text", x + 29, 464],
    ]),
  ]);
  // Item 8 is the second badge's icon, whose malformed colour must be replaced.
  expect(items[8]).toMatchObject({ kind: "icon", color: "#C7C5BD" });
});
