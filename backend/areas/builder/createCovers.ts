import { randomUUID } from "node:crypto";
import type { ContentCategory } from "@/lib/contentCategory";
import { genres } from "../../seed/stories/genres";
import type { ImageJob } from "../imageGeneration/createImageJobs";
import type { WorkText } from "./WorkText";

type Order = { userId: string; type: ContentCategory; text: WorkText };

/** The covers that authors have had drawn from their words. */
export function createCovers() {
  const orders = new Map<string, ImageJob>();
  return {
    find: (id: string) => orders.get(id),
    /** The path at which the picture will answer. */
    order({ userId, type, text }: Order): string {
      const generationId = randomUUID();
      const { name, teaser, genre, tags, cast } = text;
      const manner = type === "character" ? cast[0]?.manner : undefined;
      const now = new Date().toISOString();
      orders.set(generationId, {
        generationId,
        userId,
        type: "generate",
        prompt: [name, teaser, manner, genres[genre], ...tags, generationId.slice(0, 2)]
          .filter(Boolean)
          .join(" "),
        ratio: type === "character" ? "1:1" : "2:3",
        imageCount: 1,
        status: "completed",
        isLiked: false,
        images: [],
        createdAt: now,
        updatedAt: now,
      });
      return `/cdn/covers/${generationId}/0.webp`;
    },
  };
}
