/*
 * Serves operator settings and device pushes as documents that clients watch by long polling. A
 * request names its paths and the tag of what it already has, and a differing tag is answered at
 * once. Otherwise the request waits for a change in either source, a timeout or a closed
 * connection.
 */
import { createHash } from "node:crypto";
import type { Area } from "../core/createService";
import type { OperatorState } from "../operator/createOperator";
import type { World } from "../world";
import { createPushes } from "./pushes/createPushes";

/** Documents by id, without the environment's name at the end. */
const DOCUMENTS: Record<string, (state: OperatorState) => object> = {
  "tavio/min_version": ({ minVersion }) => minVersion,
  "tavio/app_maintenance": ({ maintenance }) => maintenance,
  "tavio/arpg_maintenance": ({ game }) => game.maintenance,
  "tavio/recommended_version": ({ recommendedVersion }) => recommendedVersion,
};

const PUSHES = "pushes/";

function readDocument({ operator, part }: World, path: string) {
  if (path.startsWith(PUSHES)) return part(createPushes).pushesOf(path.slice(PUSHES.length));
  // Cuts off the last underscore and what follows: tavio/min_version_dev becomes
  // tavio/min_version. A path that matches no entry gives null, not an error.
  return DOCUMENTS[path.replace(/_[^_]*$/, "")]?.(operator.state) ?? null;
}

const readDocuments = (world: World, paths: string[]) =>
  Object.fromEntries(paths.map((path) => [path, readDocument(world, path)] as const));

const POLL_TIMEOUT_MS = 25_000;

/** Document service with long polling: answers when the documents have changed, or after a timeout. */
export const documentRoutes: Area = ({ app, world }) => {
  const sources = [world.operator, world.part(createPushes)];
  app.get<{ Querystring: { paths?: string; tag?: string } }>(
    "/services/documents",
    async (request, reply) => {
      const paths = request.query.paths?.split(",") ?? [];
      const readChanges = () => {
        const documents = readDocuments(world, paths);
        // The tag depends on the content and on the order of the paths, so a client has to keep
        // that order to be recognised.
        const tag = createHash("sha1").update(JSON.stringify(documents)).digest("hex");
        return tag === request.query.tag ? undefined : { tag, documents };
      };

      const changes =
        readChanges() ??
        (await new Promise<ReturnType<typeof readChanges>>((resolve) => {
          // No change can slip in between the first check and this, as both run without a pause.
          // The sources must not call back while subscribing, because end isn't initialised yet.
          const subscriptions = sources.map((source) => source.subscribe(() => end(readChanges())));
          const timer = setTimeout(() => end(undefined, true), POLL_TIMEOUT_MS);
          const end = (answer: ReturnType<typeof readChanges>, isTimeout = false) => {
            // A change to documents that weren't asked for leaves the tag equal, so the request
            // goes on waiting.
            if (!answer && !isTimeout) return;
            for (const unsubscribe of subscriptions) unsubscribe();
            clearTimeout(timer);
            resolve(answer);
          };
          // Frees the subscriptions and timer when the client leaves early. After a normal answer
          // it runs end again, which no longer affects the settled promise.
          reply.raw.once("close", () => end(undefined, true));
        }));
      return changes ?? reply.status(204).send();
    },
  );
};
