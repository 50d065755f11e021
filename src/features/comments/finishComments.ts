import { createCommentController } from "./createCommentController";
import { unansweredComments } from "./unansweredComments";

/** Posts what an earlier run had sent and never heard of. Loaded by itself, so nothing else may import it. */
export function finishComments(tools: Parameters<typeof createCommentController>[1]) {
  for (const { target, draft } of unansweredComments.getOpen())
    createCommentController(target, tools)
      .register(draft)
      .catch(() => {});
}
