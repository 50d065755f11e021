import type { Story } from "@/features/content/records";

/** A story that is recommended after the attendance; the title goes into events only. */
export type RecommendedItem = { impId: string; story: Story; title: string };
