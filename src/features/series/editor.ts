import { create } from "zustand";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { PendingPickerResult, StorySeriesCover } from "./records";

/** In UTF-16 units, as fields count them. */
export const NAME_MAX_LENGTH = 30;
export const DESCRIPTION_MAX_LENGTH = 500;

/** Names the editor of a series that has no id yet. */
export const PICKER_CREATE_KEY = "__create__";

const pending = new Map<string, PendingPickerResult>();

/** Leaves a choice for the editor that goes by this key. */
export const setPendingPickerResult = (key: string, result: PendingPickerResult) =>
  void pending.set(key, result);

export function consumePendingPickerResult(key: string): PendingPickerResult | undefined {
  const result = pending.get(key);
  pending.delete(key);
  return result;
}

export function resolveCoverUrl(cover?: StorySeriesCover | null): string | null {
  const image = cover?.portraitImage ?? cover?.profileImage;
  return image ? getProfileImageUrl({ profileImage: image }) : null;
}

type NoticeState = { isShown: boolean; setShown: () => void };

/** Whoever has seen what covers may show isn't told again on this device. */
export const useStorySeriesThumbnailPolicyNoticeStore = create<NoticeState>()(
  typedPersist((set) => ({ isShown: false, setShown: () => set({ isShown: true }) }), {
    name: STORAGE_KEY.STORY_SERIES_THUMBNAIL_POLICY_NOTICE_SHOWN,
  }),
);
