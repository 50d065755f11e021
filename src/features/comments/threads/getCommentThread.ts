/*
 * Picks the builder that fits a comment target's type and calls it with the target's id.
 */
import type { CommentTargetType } from "@/features/comments/records";
import { getCharacterThread } from "./getCharacterThread";
import { getFeedThread } from "./getFeedThread";
import { getStoryThread } from "./getStoryThread";
import type { CommentThread } from "./records";

export type CommentTarget = { targetType: CommentTargetType; targetId: string };

/**
 * Adding a target type to the union requires an entry here before the code compiles again.
 */
const THREADS: Record<CommentTargetType, (id: string) => CommentThread> = {
  stories: getStoryThread,
  characters: getCharacterThread,
  feeds: getFeedThread,
};

export const getCommentThread = ({ targetType, targetId }: CommentTarget) => THREADS[targetType](targetId);
