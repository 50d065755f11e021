import type { EpilogueOrder } from "@/features/collectedEndings/records";

export type EpilogueSort = { name: string; value: EpilogueOrder };

/** The first is the usual one. */
export const EPILOGUE_SORTS: [EpilogueSort, EpilogueSort] = [
  { name: "최신순", value: "newest" },
  { name: "오래된순", value: "oldest" },
];
