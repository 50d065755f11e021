import { type ReactNode, useState } from "react";
import { useCommentAnalytics } from "@/features/comments/useCommentAnalytics";
import { CommentEditingContext } from "./CommentEditingContext";
import { CommentStaticContext, type CommentStaticValue } from "./CommentStaticContext";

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
