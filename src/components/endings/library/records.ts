/** What a tap on a card does. */
export type LibraryMode = "select" | "delete";

export type PrimaryOutcome = { resultStatus: "success" | "fail"; selectedImageId: string };
export type DeleteOutcome = {
  deleteCount: number;
  resultStatus: "success" | "fail";
  selectedImageIds: string[];
};
