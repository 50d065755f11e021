/*
 * Keeps the reader's chosen story font in a zustand store that typedPersist wraps under a storage
 * key of its own. The font is "maruburi" until the setter replaces it.
 */
import { create } from "zustand";
import type { NovelFontId } from "@/components/common/markdown/novelFonts";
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
