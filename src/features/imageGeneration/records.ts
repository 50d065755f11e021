export type ImageGenerationType = "generate" | "variation";
export type ImageGenerationStatus = "running" | "completed" | "failed";
export type ImageRatio = "2:3" | "1:1" | "4:3" | "3:4" | "16:9" | "9:16";

/** What is to be made: the request of a job, and what a person is choosing for the next one. */
export type ImageGenerationOptions = {
  type: ImageGenerationType;
  /** From 1 to 4. */
  imageCount: number;
  prompt: string;
  ratio: ImageRatio;
  /** Empty for the first style. */
  imageStyleId?: string;
  /** The picture to vary; empty while there is none. */
  originImageUrl?: string;
};

export type GeneratedImage = {
  imageId: string;
  imageUrl: string;
  status: "completed" | "failed";
  /** "nsfwError": refused by the model's own filter. */
  failureReason?: string;
  isLiked: boolean;
  deletedAt?: string;
};

/** A job as it is stored. */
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
  /** With those that have been deleted. */
  images: GeneratedImage[];
  createdAt: string;
  updatedAt: string;
};

export type ImageStyle = { styleId: string; name: string; thumbnailImageUrl: string };

/** A job in the library. */
export type ImageGenerationSummary = Pick<
  ImageGenerationResult,
  "generationId" | "status" | "imageCount" | "isLiked" | "createdAt" | "updatedAt"
> & { thumbnailImageUrl: string };

/** A picture that its owner likes. */
export type MyGeneratedImage = { _id: string; generationId: string; imageUrl: string };

export type GeneratedImageAddress = { generationId: string; imageId: string };
