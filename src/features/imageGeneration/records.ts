export type ImageGenerationType = "generate" | "variation";
export type ImageGenerationStatus = "running" | "completed" | "failed";
export type ImageRatio = "2:3" | "1:1" | "4:3" | "3:4" | "16:9" | "9:16";

/** The request for a job, and the form's state. */
export type ImageGenerationOptions = {
  type: ImageGenerationType;
  /** 1 to 4. */
  imageCount: number;
  prompt: string;
  ratio: ImageRatio;
  /** Empty: the first style. */
  imageStyleId?: string;
  /** Source image of a variation. */
  originImageUrl?: string;
};

export type GeneratedImage = {
  imageId: string;
  imageUrl: string;
  status: "completed" | "failed";
  /** "nsfwError": refused by the model's filter. */
  failureReason?: string;
  isLiked: boolean;
  deletedAt?: string;
};

export type ImageGenerationResult = {
  generationId: string;
  type: ImageGenerationType;
  status: ImageGenerationStatus;
  imageCount: number;
  ratio: ImageRatio;
  prompt: string;
  imageStyleId?: string;
  originImageUrl?: string;
  isLiked: boolean;
  /** Includes deleted images. */
  images: GeneratedImage[];
  createdAt: string;
  updatedAt: string;
};

export type ImageStyle = { styleId: string; name: string; thumbnailImageUrl: string };

/** A job in the library's list. */
export type ImageGenerationSummary = Pick<
  ImageGenerationResult,
  "generationId" | "status" | "imageCount" | "isLiked" | "createdAt" | "updatedAt"
> & { thumbnailImageUrl: string };

export type MyGeneratedImage = { _id: string; generationId: string; imageUrl: string };

export type GeneratedImageIds = { generationId: string; imageId: string };
