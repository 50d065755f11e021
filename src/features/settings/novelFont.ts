/*
 * Keeps the reader's font for story text in a persisted store and works out which fonts to offer.
 * The offer comes from a feature toggle's JSON, is filtered by `NOVEL_FONT_CONFIGS` and falls back
 * to a fixed list. The two parts don't consult each other, so a chosen font stays set when the
 * offer drops it.
 */
import { create } from "zustand";
import { NOVEL_FONT_CONFIGS, type NovelFontId } from "@/components/common/markdown/novelFonts";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type NovelFontSettingState = {
  novelFontFamily: NovelFontId;
  setNovelFontFamily: (font: NovelFontId) => void;
};

/** The reader's face for story text. */
export const useNovelFontSettingStore = create<NovelFontSettingState>()(
  typedPersist(
    (set) => ({
      novelFontFamily: "maruburi",
      setNovelFontFamily: (novelFontFamily) => set({ novelFontFamily }),
    }),
    { name: STORAGE_KEY.NOVEL_FONT_FAMILY },
  ),
);

const DEFAULT_FONTS: NovelFontId[] = ["pretendard", "nanummyeongjo", "maruburi", "kopubbatang"];

/**
 * `Object.hasOwn` ignores inherited names: "toString" is rejected here, but the `in` operator
 * would accept it.
 */
const isFont = (id: unknown): id is NovelFontId =>
  typeof id === "string" && Object.hasOwn(NOVEL_FONT_CONFIGS, id);

/** The faces on offer. What an operator typed may name some that this app doesn't have. */
export function useGetFontSettingPayload(): { availableFonts: NovelFontId[] } {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.FONT_SETTING);
  const offer = enabled
    ? jsonParseSafely<{ availableFonts?: unknown } | null>(payload?.value, null)?.availableFonts
    : undefined;
  // The payload is unchecked JSON, so `availableFonts` may be something other than an array.
  const known = Array.isArray(offer) ? offer.filter(isFont) : [];
  return { availableFonts: known.length > 0 ? known : DEFAULT_FONTS };
}
