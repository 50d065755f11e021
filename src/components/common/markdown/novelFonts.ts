/*
 * Turns a text style's name and a chosen font into the family name that the platform knows, and a
 * heading's depth into a size and weight. The end of the style name gives the weight, which
 * selects an entry in the font's table. Resolving any font but pretendard also calls
 * loadNovelFonts. The platform's names are settled once, when the module is evaluated.
 */
import { Platform } from "react-native";
import type { TypoSize, TypoWeight } from "@/components/common/design/tokens/typography";
import { loadNovelFonts } from "@/platform/fonts";

export const FONT_WEIGHT = {
  bold: "bold",
  medium: "medium",
  regular: "regular",
  semiBold: "semiBold",
} as const;
/**
 * Written "semiBold" here but "semibold" in the heading levels below, so the two kinds of weight
 * can't be exchanged.
 */
export type FontWeight = keyof typeof FONT_WEIGHT;

/** iOS and Android use different names for a bundled font. */
const face = (android: string, ios = android) => (Platform.OS === "ios" ? ios : android);

/** The fonts that users can choose for story text. */
export const NOVEL_FONT_CONFIGS = {
  kopubbatang: {
    displayName: "KoPub 바탕",
    bold: face("KoPubBatang-Bold", "KoPubBatangPB"),
    medium: face("KoPubBatang-Medium", "KoPubBatangPM"),
    regular: face("KoPubBatang-Light", "KoPubBatangPL"),
    semiBold: face("KoPubBatang-Bold", "KoPubBatangPB"),
  },
  maruburi: {
    displayName: "마루부리",
    bold: face("MaruBuri-Bold", "MaruBuriot-Bold"),
    medium: face("MaruBuri-Regular", "MaruBuriot-Regular"),
    regular: face("MaruBuri-Regular", "MaruBuriot-Regular"),
    semiBold: face("MaruBuri-SemiBold", "MaruBuriot-SemiBold"),
  },
  nanummyeongjo: {
    displayName: "나눔명조",
    bold: face("NanumMyeongjo-Bold", "NanumMyeongjoOTFBold"),
    medium: face("NanumMyeongjo", "NanumMyeongjoOTF"),
    regular: face("NanumMyeongjo", "NanumMyeongjoOTF"),
    semiBold: face("NanumMyeongjo-Bold", "NanumMyeongjoOTFBold"),
  },
  pretendard: {
    displayName: "기본",
    bold: face("Pretendard-Bold"),
    medium: face("Pretendard-Medium"),
    regular: face("Pretendard-Regular"),
    semiBold: face("Pretendard-SemiBold"),
  },
} as const;

/**
 * Taken from the table's keys, so an entry added there becomes a valid id. It needs all four
 * weights, because resolveNovelFontFamily looks them up by name.
 */
export type NovelFontId = keyof typeof NOVEL_FONT_CONFIGS;

/**
 * Whatever isn't listed becomes regular: "140-15" ends in "15" and finds nothing. A name without a
 * hyphen is looked up whole, since lastIndexOf gives -1 and the slice starts at 0, which is how
 * "bold" works.
 */
const SUFFIXES: Record<string, FontWeight> = {
  bold: "bold",
  med: "medium",
  reg: "regular",
  semi: "semiBold",
};

/** The weight within a style name such as "140-15-med". */
export const typoKeyToWeightKey = (typoKey: string): FontWeight =>
  SUFFIXES[typoKey.slice(typoKey.lastIndexOf("-") + 1)] ?? "regular";

export function resolveNovelFontFamily(fontId: NovelFontId, weight: FontWeight): string {
  // Loading is not awaited, so the name is returned at once, whether or not the font is ready.
  if (fontId !== "pretendard") void loadNovelFonts(fontId);
  return NOVEL_FONT_CONFIGS[fontId][weight];
}

/** Undefined where the style's own font applies. */
export const getNovelFontFamily = (typoKey: string, fontId: NovelFontId = "pretendard") =>
  fontId === "pretendard" ? undefined : resolveNovelFontFamily(fontId, typoKeyToWeightKey(typoKey));

type Level = { size: TypoSize; weight: TypoWeight };

/**
 * Keyed by heading depth. A depth outside 1 to 6, such as 7, gets the fallback of
 * getHeadingTypography.
 */
const LEVELS: Record<number, Level> = {
  1: { size: "3xl", weight: "bold" },
  2: { size: "2xl", weight: "semibold" },
  3: { size: "xl", weight: "semibold" },
  4: { size: "lg", weight: "semibold" },
  5: { size: "xs", weight: "semibold" },
  6: { size: "2xs", weight: "semibold" },
};

export const getHeadingTypography = (depth: number): Level =>
  LEVELS[depth] ?? { size: "base", weight: "medium" };
