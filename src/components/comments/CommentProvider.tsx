import { type ComponentType, createContext, type ReactNode, type RefObject, useState } from "react";
import type { AttachedEndingCard, CommentController, CommentFeatures } from "@/features/comments/records";
import type { CommentTarget } from "@/features/comments/threads";
import { type CommentAnalytics, useCommentAnalytics } from "@/features/comments/useCommentAnalytics";
import { createContextHook } from "@/lib/createContextHook";

/** Comments can carry the card of an ending. They know no endings: who does gives them these. */
export type EndingSlots = {
  /** The card under a comment. */
  Card: ComponentType<{ endingCard: AttachedEndingCard; isLocked: boolean; onPress?: () => void }>;
  /** In a comment that is being edited: shows the chosen ending, and lets the writer change it. */
  Picker?: ComponentType<{
    endingCard: AttachedEndingCard | undefined;
    onChange: (endingCard: AttachedEndingCard | undefined) => void;
  }>;
};

type CommentStaticValue = CommentTarget & {
  analytics: CommentAnalytics;
  controller: CommentController;
  features: CommentFeatures;
  /** What the input holds now. */
  inputValueRef: RefObject<string>;
  /** The viewer made what the thread hangs on. */
  isMine: boolean;
  endings?: EndingSlots;
};

const CommentStaticContext = createContext<CommentStaticValue | null>(null);
/** What stays the same for all comments of one list. */
export const useCommentStaticContext = createContextHook(CommentStaticContext);

type CommentEditing = {
  /** One at most. */
  editingCommentId: string | null;
  startEditing: (commentId: string) => void;
  cancelEditing: () => void;
};

const CommentEditingContext = createContext<CommentEditing | null>(null);
export const useCommentEditingContext = createContextHook(CommentEditingContext);

type Props = Omit<CommentStaticValue, "analytics"> & {
  children: ReactNode;
  onStartEditing: (commentId: string) => void;
};

/** What all comments of one list share. */
export function CommentProvider({ children, onStartEditing, ...thread }: Props) {
  const analytics = useCommentAnalytics(thread.controller.getAnalyticsBaseProps);
  const [editingCommentId, setEditingCommentId] = useState<string | null>(null);
  return (
    <CommentStaticContext value={{ ...thread, analytics }}>
      <CommentEditingContext
        value={{
          editingCommentId,
          startEditing(commentId) {
            setEditingCommentId(commentId);
            onStartEditing(commentId);
          },
          cancelEditing: () => setEditingCommentId(null),
        }}
      >
        {children}
      </CommentEditingContext>
    </CommentStaticContext>
  );
}
