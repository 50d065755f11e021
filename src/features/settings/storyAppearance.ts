/*
 * Covers how stories look to the reader: the font, kept in a persisted store, and the bubble
 * theme, saved on the server. The fonts on offer come from a feature toggle and are narrowed to
 * those the app has. A theme change goes through a mutation and comes back by reloading the
 * profile, so no copy of it is held here.
 */
import { useMutation } from "@tanstack/react-query";
import { create } from "zustand";
import { NOVEL_FONT_CONFIGS, type NovelFontId } from "@/components/common/markdown/novelFonts";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import type { EpisodeChatBubbleTheme } from "@/features/storyChat/preferences";
import { reloadMyProfile } from "@/features/userProfile/myProfile";
import { jsonParseSafely } from "@/lib/value";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { ApiInstance } from "@/services/http/ApiInstance";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";

type NovelFontSettingState = {
  novelFontFamily: NovelFontId;
  setNovelFontFamily: (font: NovelFontId) => void;
};

/**
 * "maruburi" applies until a stored choice or `setNovelFontFamily` replaces it.
 */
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
 * Checks own keys alone, so an inherited name such as "toString" doesn't pass as a font.
 */
const isFont = (id: unknown): id is NovelFontId =>
  typeof id === "string" && Object.hasOwn(NOVEL_FONT_CONFIGS, id);

/** Fonts enabled by the feature flag. Unknown names are ignored. */
export function useGetFontSettingPayload(): { availableFonts: NovelFontId[] } {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.FONT_SETTING);
  // While the toggle is off, even a valid payload is ignored. The text `null` is valid JSON and
  // parses to null, hence the `?.` after parsing.
  const offer = enabled
    ? jsonParseSafely<{ availableFonts?: unknown } | null>(payload?.value, null)?.availableFonts
    : undefined;
  const known = Array.isArray(offer) ? offer.filter(isFont) : [];
  // The offer's order is kept: "maruburi", "comicsans", "pretendard" becomes "maruburi",
  // "pretendard". If just "comicsans" is offered, nothing is left and the four defaults are used,
  // so the picker isn't empty.
  return { availableFonts: known.length > 0 ? known : DEFAULT_FONTS };
}

const patchUiSetting = (body: { isEpisodeBubbleEnabled: boolean }) =>
  ApiInstance.Tavio.patch("/profiles/ui-setting", body);

/** Saved in the profile, so it applies to all of the user's devices. */
export function useUpdateBubbleTheme() {
  const { handleErrorWithToast } = useApiErrorHandler();
  // The new setting shows up through the profile reload after success. A failed save skips the
  // reload and goes to the error toast.
  const { mutate } = useMutation({
    mutationFn: patchUiSetting,
    onSuccess: reloadMyProfile,
    onError: handleErrorWithToast,
  });
  return {
    // The server stores a boolean: "chat" becomes true and another theme false, so a third theme
    // couldn't be told apart.
    updateBubbleTheme: (theme: EpisodeChatBubbleTheme) =>
      mutate({ isEpisodeBubbleEnabled: theme === "chat" }),
  };
}
