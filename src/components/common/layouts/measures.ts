/**
 * Fixed sizes, in density-independent pixels, for screens, home sections, cards, story pages and
 * chat rows.
 */
export const PORTRAIT_LIST_SCREEN_PADDING_HORIZONTAL = 16;
export const SCREEN_PADDING_HORIZONTAL = 20;
/** Wider windows get the tablet layout. */
export const MAX_MOBILE_SCREEN_WIDTH = 480;

export const SEPARATOR_WIDTH = 8;
export const PADDING_HORIZONTAL = 16;
export const HOME_SECTION_HEADER_HEIGHT = 28;
export const HOME_IMAGE_WIDTH = 162;
export const HOME_IMAGE_HEIGHT = 216;
/**
 * Width divided by height, 162 / 216; change it together with the two sizes above.
 */
export const HOME_IMAGE_ASPECT_RATIO = 0.75;
export const HOME_VERTICAL_TABLET_IMAGE_WIDTH = 216;
export const HOME_VERTICAL_SEPARATOR_HEIGHT = 20;

/** Height of the text below a card's cover. */
export const CHARACTER_CARD_HORIZONTAL_META_HEIGHT = 66;
export const CHARACTER_CARD_VERTICAL_META_HEIGHT = 46;
export const STORY_CARD_META_HEIGHT = 70;
export const STORY_CARD_BADGE_HEIGHT = 25;

export const STORY_INFO_TABLET_MIN_WIDTH = 600;
export const STORY_INFO_TABLET_THUMBNAIL_WIDTH = 300;
/**
 * With a width of 110 this is a ratio of 2:3, narrower than the home images' 3:4.
 */
export const STORY_INFO_TABLET_IMAGE_HEIGHT = 165;
export const STORY_INFO_TABLET_IMAGE_WIDTH = 110;

export const CHAT_ITEM_HEIGHT = 76;
export const CHAT_ITEM_PADDING_VERTICAL = 16;
