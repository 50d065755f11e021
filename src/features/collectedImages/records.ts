/** What one published version of a work has to collect, and what of it the reader has. */
export type CollectedImagesInfo = {
  count: { total: number; collected: number };
  previews: CollectedImagePreview[];
  startingSets: { id: string; name: string }[];
};

export type CollectedImagePreview = { id: string; imageUrl: string; isCollected: boolean };
