export type UserAction = "like" | "dislike" | "report" | "block";

export type ReportData = {
  reportType: string;
  /** Free text. */
  reportReason: string;
  /** URLs of uploaded images. */
  reportImages: string[];
};

export type ContentUserAction = { action: UserAction } & Partial<ReportData>;
