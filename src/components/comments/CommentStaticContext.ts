import { createContext, type RefObject } from "react";
import type { CommentController, CommentFeatures } from "@/features/comments/records";
import type { CommentTarget } from "@/features/comments/threads";
import type { CommentAnalytics } from "@/features/comments/useCommentAnalytics";
import { createContextHook } from "@/lib/createContextHook";
import type { EndingSlots } from "./EndingSlots";

export type CommentStaticValue = CommentTarget & {
  analytics: CommentAnalytics;
  controller: CommentController;
  features: CommentFeatures;
  /** What the input holds now. */
  inputValueRef: RefObject<string>;
  /** The viewer made what the thread hangs on. */
  isMine: boolean;
  endings?: EndingSlots;
};

export const CommentStaticContext = createContext<CommentStaticValue | null>(null);
/** What stays the same for all comments of one list. */
export const useCommentStaticContext = createContextHook(CommentStaticContext);
