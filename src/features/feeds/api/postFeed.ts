import { ApiInstance } from "@/services/http/ApiInstance";

/** With the same `writeKey` the post is written once. */
export const postFeed = (content: string, writeKey: string) =>
  ApiInstance.Tavio.post<{ feedId: string }>(
    "/feeds",
    { content },
    { headers: { "Idempotency-Key": writeKey } },
  );
