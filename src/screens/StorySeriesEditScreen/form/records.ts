import type { StorySeriesCover } from "@/features/series/records";

export type SeriesText = {
  cover: StorySeriesCover | null;
  name: string;
  description: string;
  /** In the order of the series. */
  storyIds: string[];
};
