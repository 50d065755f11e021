/*
 * Ties a comment controller to the React tree's query client, toasts and error handling.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useMemo } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { useToast } from "@/components/common/popups/useToast";
import { createCommentController } from "./createCommentController";
import type { CommentController } from "./records";
import type { CommentTarget } from "./threads/getCommentThread";

/** What can be done in a thread. */
export function useCommentAdapter({ targetType, targetId }: CommentTarget): CommentController {
  // The target is taken apart in the parameters, so the memo below compares two strings: passing a
  // fresh object on every render still keeps the controller and its memory.
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // It remembers what it has sent.
  return useMemo(
    () =>
      createCommentController(
        { targetType, targetId },
        { queryClient, toast, handleError: handleErrorWithToast },
      ),
    [targetType, targetId, queryClient, toast, handleErrorWithToast],
  );
}
