/*
 * Serves documents by long polling. A request is answered at once when the hash of its documents
 * differs from the tag the asker sent. Otherwise it waits until a change in the operator's state
 * or the pushes alters that hash, the time runs out or the connection closes.
 */
import { createHash } from "node:crypto";
import type { Area } from "../../core/createService";
import { createPushes } from "../pushes/createPushes";
import { readDocuments } from "./documents";

const LONGEST_WAIT_MS = 25_000;

/** Plays the document service: answers when the documents differ from what the asker knows, or after a while. */
export const documentRoutes: Area = ({ app, world }) => {
  const sources = [world.operator, world.part(createPushes)];
  app.get<{ Querystring: { paths?: string; tag?: string } }>(
    "/services/documents",
    async (request, reply) => {
      const paths = request.query.paths?.split(",") ?? [];
      const readNews = () => {
        const documents = readDocuments(world, paths);
        const tag = createHash("sha1").update(JSON.stringify(documents)).digest("hex");
        return tag === request.query.tag ? undefined : { tag, documents };
      };

      // No await lies between this check and the subscriptions, so no change can slip through
      // unnoticed.
      const news =
        readNews() ??
        (await new Promise<ReturnType<typeof readNews>>((resolve) => {
          // `subscribe` must not call back at once, since `end` and `timer` are declared below.
          const subscriptions = sources.map((source) => source.subscribe(() => end(readNews())));
          const timer = setTimeout(() => end(undefined, true), LONGEST_WAIT_MS);
          const end = (answer: ReturnType<typeof readNews>, isOver = false) => {
            // A source may report a change that leaves these documents as they were. The request
            // then keeps waiting.
            if (!answer && !isOver) return;
            for (const unsubscribe of subscriptions) unsubscribe();
            clearTimeout(timer);
            resolve(answer);
          };
          // This also fires after a normal answer, when resolving again has no effect.
          reply.raw.once("close", () => end(undefined, true));
        }));
      return news ?? reply.status(204).send();
    },
  );
};
