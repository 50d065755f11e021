/** A picture drawn for one answer. The client's own placeholder has the request id "pending" and no image id. */
export type SituationImage = {
  requestId: string;
  status: "running" | "completed" | "failed";
  imageId?: string;
  imageUrl?: string;
  metadata?: { width: number; height: number };
};

/** The answer that a picture is drawn for. */
export type SituationImageTarget = { chatId: string; messageId: string; type: "character" | "story" };

/** What the update of a work offers to one chat. It waits while `fromVersion` is below `toVersion`. */
export type UpdateInfo = {
  fromVersion: number;
  toVersion: number;
  isForceRequired: boolean;
  releaseNote?: string;
  releasedAt: string;
};
