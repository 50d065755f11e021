import { type ComponentType, createContext, type ReactNode, type RefObject, useState } from "react";
import type { AttachedEndingCard, CommentController, CommentFeatures } from "@/features/comments/records";
import type { CommentTarget } from "@/features/comments/threads";
import { type CommentAnalytics, useCommentAnalytics } from "@/features/comments/useCommentAnalytics";
import { createContextHook } from "@/lib/createContextHook";

/** Components for attached endings. Screens with endings pass them, so that comments don't import them. */
export type EndingComponents = {
  Card: ComponentType<{ endingCard: AttachedEndingCard; isLocked: boolean; onPress?: () => void }>;
  /** Changes the attached ending while a comment is edited. */
  Picker?: ComponentType<{
    endingCard: AttachedEndingCard | undefined;
    onChange: (endingCard: AttachedEndingCard | undefined) => void;
  }>;
};

type CommentStaticValue = CommentTarget & {
  analytics: CommentAnalytics;
  controller: CommentController;
  features: CommentFeatures;
  /** The current text of the input. */
  inputValueRef: RefObject<string>;
  /** The signed-in user is the author of the commented work or post. */
  isMine: boolean;
  endings?: EndingComponents;
};

const CommentStaticContext = createContext<CommentStaticValue | null>(null);
/** Values that all comments of a list share. */
export const useCommentStaticContext = createContextHook(CommentStaticContext);

type CommentEditing = {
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
