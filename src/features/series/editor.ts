import { create } from "zustand";
import { getProfileImageUrl } from "@/services/links/imageUrls";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import type { PendingPickerResult, StorySeriesCover } from "./records";

/** Counted in UTF-16 units, like text inputs do. */
export const NAME_MAX_LENGTH = 30;
export const DESCRIPTION_MAX_LENGTH = 500;

/** Key of the editor while the series has no id yet. */
export const PICKER_CREATE_KEY = "__create__";

const pending = new Map<string, PendingPickerResult>();

/** Passes a selection to the editor with this key. */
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

/** Whether the policy on cover images was shown on this device. */
export const useStorySeriesThumbnailPolicyNoticeStore = create<NoticeState>()(
  typedPersist((set) => ({ isShown: false, setShown: () => set({ isShown: true }) }), {
    name: STORAGE_KEY.STORY_SERIES_THUMBNAIL_POLICY_NOTICE_SHOWN,
  }),
);
