export type UserAction = "like" | "dislike" | "report" | "block";

export type ReportData = {
  reportType: string;
  /** In the reader's own words. */
  reportReason: string;
  /** Addresses of uploaded pictures. */
  reportImages: string[];
};

/** What a reader does with a work. */
export type ContentUserAction = { action: UserAction } & Partial<ReportData>;
