/*
 * Builds the addresses of pictures and animations on the image host, all from `ENV.IMAGE_URL` and
 * once, when the module loads. Small helpers hold the folder that a group shares, so such entries
 * name little more than a file. `DEFAULT_CHARACTER_IMAGE_URL` reaches furthest: the functions that
 * choose profile and blurred pictures return it as their last resort.
 */
import { ENV } from "@/platform/env";

/**
 * The caller gives the ending, since this folder is used for both .jpg and .webp.
 */
const client = (file: string) => `${ENV.IMAGE_URL}/Character/client/${file}`;
const empty = (file: string) => `${ENV.IMAGE_URL}/tavio/graphics/empty/${file}`;

export const DEFAULT_ONBOARDING_IMAGE_URL = client("onboarding.jpg");
/**
 * Lies outside `Character/client`, so `client` can't build it.
 */
export const DEFAULT_ONBOARDING_BADGE_URL = `${ENV.IMAGE_URL}/Character/assignment-badge/communicated/1000-communicated.webp`;
export const CHAT_PROFILE_EXAMPLE_IMAGE_URL = client("chat-profile-example.webp");

/** Icon of the chat mode that a story's creator recommends. */
export const CREATORS_CHAT_MODE_ICON_URL = `${ENV.IMAGE_URL}/models/creator.webp`;

export const MAINTENANCE_IMAGE_URL = `${ENV.IMAGE_URL}/image-1770613027602_0.webp`;

/**
 * Keys and file names don't always match: `ADULT` shows `empty_data.webp` and `CONTENT` shows
 * `block_content.webp`. Changing `CHARACTER_CARD` also changes the default picture below, which is
 * taken from it.
 */
export const EMPTY_CASE_IMAGE_URL = {
  ADULT: empty("empty_data.webp"),
  ALARM: empty("no_alarm.webp"),
  CLOSED_COMMENTS: empty("closed_comments.webp"),
  AUTO_PURCHASE: empty("no_auto_payment.webp"),
  CHARACTER_CARD: empty("smile_avatar_portrait.webp"),
  CONTENT: empty("block_content.webp"),
  PEBBIT: empty("no_pebbit_history.webp"),
  DEFAULT: empty("default.webp"),
  LIKE: empty("no_like.webp"),
  NO_ADDON: empty("no_addon.webp"),
  NO_SERIES: empty("no_series.webp"),
  RANKING: empty("ranking.webp"),
  THUMBNAIL: empty("thumbnail.webp"),
} as const;

/** Replaces missing images of works and profiles. */
export const DEFAULT_CHARACTER_IMAGE_URL = EMPTY_CASE_IMAGE_URL.CHARACTER_CARD;

export const ORIGINALS_BADGE_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/badge/originals.webp`;
/** On covers: a logo (119:44), or a strip (4:1) on small ones. */
export const TAVIO_ORIGINAL_LOGO_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/badge/originals-logo.webp`;
export const TAVIO_ORIGINAL_STRIP_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/badge/originals-strip.webp`;

/**
 * Unlike `empty`, adds the ending itself: "letter" becomes `.../alarm/letter.webp`, and
 * "letter.webp" would get it twice.
 */
const alarm = (name: string) => `${ENV.IMAGE_URL}/tavio/graphics/alarm/${name}.webp`;

export const ALARM_NUDGE_URL = {
  ALARM: alarm("alarm"),
  ATTENDANCE_PEBBIT: alarm("attendance_pebbit"),
  LETTER: alarm("letter"),
  PUSH_NOTIFICATION: alarm("push_notification"),
  WELCOME_PEBBIT: alarm("welcome_pebbit"),
} as const;

/** Next to the change of a status parameter. */
export const STAT_RISE_IMAGE_URL = `${ENV.IMAGE_URL}/image-1769400245407_1.webp`;
/**
 * Differs from the address for a rise in the last digit alone, `_0` against `_1`. Mixed up, they
 * would show the opposite change.
 */
export const STAT_FALL_IMAGE_URL = `${ENV.IMAGE_URL}/image-1769400245407_0.webp`;

/**
 * The theme is part of the file name, so each theme needs a file of its own: "dark" gives
 * `image_generate_dark.webp`.
 */
const generating = (theme: string) => `${ENV.IMAGE_URL}/tavio/image-generation/image_generate_${theme}.webp`;

/** Shown while an image is being generated. */
export const IMAGE_GENERATING_URL = { light: generating("light"), dark: generating("dark") } as const;

/** Shown when the balance is too low for a gift. */
export const SHORTFALL_IMAGE_URL = `${ENV.IMAGE_URL}/tavio/graphics/store/shortfall.webp`;

/**
 * Takes the name without its ending, as `alarm` does.
 */
const referral = (name: string) => `${ENV.IMAGE_URL}/tavio/graphics/referral/${name}.webp`;

export const REFERRAL_IMAGE_URL = {
  BANNER: referral("banner"),
  CODE: referral("code"),
  EXPIRED: referral("expired"),
  IDENTITY: referral("identity"),
  REWARD: referral("reward"),
} as const;

/**
 * These are Lottie animations in JSON, which need a Lottie player; an image component can't show
 * them.
 */
const lottie = (file: string) => `${ENV.IMAGE_URL}/tavio/lottie/${file}.json`;

export const ENDING_EFFECT_URL = {
  SSR: lottie("endingcard_effect_ssr"),
  COMMON: lottie("endingcard_effect_common"),
} as const;
export const ENDING_REGENERATE_LOTTIE_URL = lottie("ending_regenerate");

/** Shown on cards with a private epilogue. */
export const PRIVATE_EPILOGUE_IMAGE_URL = `${ENV.IMAGE_URL}/endings/private_cover.webp`;
