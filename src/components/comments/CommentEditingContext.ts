/*
 * Shares which comment is being edited, and the functions that start and cancel that, with the
 * components below the provider.
 */
import { createContext } from "react";
import { createContextHook } from "@/lib/createContextHook";

type CommentEditing = {
  /** One at most. */
  editingCommentId: string | null;
  startEditing: (commentId: string) => void;
  cancelEditing: () => void;
};

export const CommentEditingContext = createContext<CommentEditing | null>(null);
export const useCommentEditingContext = createContextHook(CommentEditingContext);
