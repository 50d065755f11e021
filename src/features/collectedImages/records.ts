/** What one published version of a work has to collect, and what of it the reader has. */
export type CollectedImagesInfo = {
  count: { total: number; collected: number };
  previews: CollectedImage[];
  startingSets: { id: string; name: string }[];
};

export type CollectedImage = {
  id: string;
  imageUrl: string;
  /** Else it is locked. */
  isCollected: boolean;
  /** How a locked one is found. */
  hint?: string;
  /** Where the reader had it drawn: only such pictures can be deleted. */
  generatedImageInfo?: { chatId: string; messageId: string; imageId: string };
};

export type CollectedImagesPage = { images: CollectedImage[]; nextCursor?: string | null };
