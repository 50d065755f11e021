/** The images of one published version of a work. */
export type CollectedImagesInfo = {
  count: { total: number; collected: number };
  previews: CollectedImage[];
  startingSets: { id: string; name: string }[];
};

export type CollectedImage = {
  id: string;
  imageUrl: string;
  isCollected: boolean;
  /** How to unlock the image. */
  hint?: string;
  /** Set on images that the user generated in a chat. Only those can be deleted. */
  generatedImageInfo?: { chatId: string; messageId: string; imageId: string };
};

export type CollectedImagesPage = { images: CollectedImage[]; nextCursor?: string | null };
