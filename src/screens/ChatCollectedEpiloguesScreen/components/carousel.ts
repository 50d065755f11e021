import { CARD_ASPECT_RATIO, MAX_CARD_WIDTH } from "@/components/endingCard/geometry";

/** Between two cards, and how much of the next one shows on a phone. */
export const SIDE_PEEK_GAP = 8;
export const INACTIVE_OPACITY = 0.5;
export const RARITY_IMAGE_WIDTH = 125;
export const RANK_IMAGE_WIDTH = 48;

const MAX_MOBILE_SCREEN_WIDTH = 480;
const MARGIN = 16;
/** The line above a card, and the one below it. */
const LINES = 2 * 28;

/** How wide the card in focus is: also on a phone that lies on its side it is seen whole. */
export function getCarouselGeometry({ width, height }: { width: number; height: number }) {
  const isWideScreen = width > MAX_MOBILE_SCREEN_WIDTH;
  const room = width - 2 * MARGIN;
  const byWidth = isWideScreen ? Math.min(room, MAX_CARD_WIDTH) : room;
  return { isWideScreen, cardWidth: Math.min(byWidth, Math.floor((height - LINES) * CARD_ASPECT_RATIO)) };
}
