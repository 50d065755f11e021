/*
 * Turns a card's front into a flat list of pictures, boxes, icons and texts with absolute
 * positions. The images come first and getBadges adds the stats after them, in the order in which
 * the card on screen stacks them. Frames come from the geometry module and widths from the
 * caller's measurements.
 */
import { pretendard } from "@/components/common/design/tokens/typography";
import { getStatColor } from "@/components/endings/StatIcon";
import type { Card, CardItem } from "@/platform/cardImage/useCardImage";
import {
  BADGE_BETWEEN_GAP,
  BADGE_HEIGHT,
  BADGE_POSITION,
  type CardFace,
  getRankFrame,
  getRarityFrame,
  MAX_VISIBLE_STATS,
} from "./geometry";

/**
 * Also given to the badges on screen, so that their measured widths hold for the text drawn here.
 */
export const STAT_FONT_SIZE = 13;
/** Width of a badge without its text. */
const BADGE_EXTRA_WIDTH = 39;

/**
 * The height is required here, unlike on screen, because badges are placed from the bottom edge.
 */
type Options = Omit<CardFace, "endingCardCount"> & {
  height: number;
  /** The measured widths of the badges. */
  statWidths: number[];
};

function getBadges({ statBadge = {}, height, statWidths }: Options): CardItem[] {
  const { stats = [], bottom = BADGE_POSITION.bottom, left = BADGE_POSITION.left } = statBadge;
  // Converts the distance from the bottom to one from the top: 512 - 20 - 28 = 464.
  const y = height - bottom - BADGE_HEIGHT;
  let x = left;
  return stats.slice(0, MAX_VISIBLE_STATS).flatMap(({ iconUrl, colorHexCode, value }, index): CardItem[] => {
    const text = String(value);
    // A width that is missing or 0 is estimated at 0.6 of the font size per character: "7" gives
    // 39 + 7.8 = 46.8.
    const width = statWidths[index] || BADGE_EXTRA_WIDTH + text.length * STAT_FONT_SIZE * 0.6;
    // Must be read before x moves on to the next badge. The inner offsets below count from it: the
    // text starts at 29, after 10 of padding, 15 of icon and 4 of gap.
    const start = x;
    x += width + BADGE_BETWEEN_GAP;
    const color = getStatColor(colorHexCode);
    return [
      { kind: "box", x: start, y, width, height: BADGE_HEIGHT, color: "rgba(26, 25, 24, 0.6)", radius: 14 },
      {
        kind: "box",
        x: start + 10.5,
        y: y + 7,
        width: 14,
        height: 14,
        color: "#000",
        radius: 3,
        border: color,
      },
      { kind: "icon", x: start + 13.5, y: y + 10, width: 8, height: 8, uri: iconUrl, color },
      {
        kind: "text",
        x: start + 29,
        y,
        width: width - BADGE_EXTRA_WIDTH,
        height: BADGE_HEIGHT,
        text,
        font: pretendard.medium,
        size: STAT_FONT_SIZE,
        color: "#fff",
      },
    ];
  });
}

/** Describes a card's front for saving as an image, without the number of cards and the rank's label. */
export function getCardPicture(options: Options): Card {
  const { imageUrl, width, height, rarity, rank } = options;
  const items: CardItem[] = [];
  if (imageUrl) items.push({ kind: "picture", x: 0, y: 0, width, height, uri: imageUrl, fit: "cover" });
  if (rarity?.imageUrl)
    items.push({
      kind: "picture",
      ...getRarityFrame(rarity.width ?? 0),
      uri: rarity.imageUrl,
      fit: "contain",
    });
  if (rank?.imageUrl)
    items.push({
      kind: "picture",
      ...getRankFrame(rank.width ?? 0, width),
      uri: rank.imageUrl,
      fit: "contain",
    });
  // The badges go last so that they stay in front of the images.
  return { width, height, items: [...items, ...getBadges(options)] };
}
