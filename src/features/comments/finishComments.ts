import { isNetworkConnectionError } from "@/services/http/errors";
import { createCommentController } from "./createCommentController";
import { unansweredComments } from "./unansweredComments";

/** Posts what an earlier run had sent and never heard of. What is refused waits in its thread's field. */
export async function finishComments(tools: Parameters<typeof createCommentController>[1]) {
  for (const [to, comment] of unansweredComments.getOpen()) {
    try {
      await createCommentController(comment.target, tools).register(comment.draft);
      tools.toast({ title: "댓글이 등록되었어요" });
    } catch (error) {
      // While only the line fails, it stays kept; by now somebody else may be here.
      if (!isNetworkConnectionError(error)) unansweredComments.set(to, comment);
    }
  }
}
