import { createHash } from "node:crypto";
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Account } from "../areas/accounts/accounts";
import type { Pictures } from "../areas/pictures/createPictures";
import { removePictureOrigin, stringifyWithOrigin } from "../areas/uploads/pictureUrls";
import type { World } from "../world";
import { HttpError, unauthorized } from "./HttpError";
import { readToken } from "./tokens";

// biome-ignore lint/suspicious/noExplicitAny: endpoints validate their input
type Input = any;
type Context<User> = { user: User; params: Input; query: Input; body: Input; request: FastifyRequest };
type Handler<User> = (context: Context<User>) => unknown;
type AddEndpoint<User> = (path: string, handler: Handler<User>) => void;

const METHODS = ["get", "post", "put", "patch", "delete"] as const;
type Endpoints<User> = Record<(typeof METHODS)[number], AddEndpoint<User>>;

type Service = Endpoints<Account> & {
  /** Endpoints for guests and signed-in users. */
  open: Endpoints<Account | undefined>;
};

type Options = { prefix: string; isEnveloped: boolean };

/** Lets endpoints read fields of missing bodies. */
const toRecord = (body: unknown) => (typeof body === "object" && body !== null ? body : {});

/** Key of a write. A request with another body is another write, even with the same idempotency key. */
function getWriteKey({ method, url, headers, body }: FastifyRequest, user?: Account): string | undefined {
  const key = headers["idempotency-key"];
  if (typeof key !== "string") return undefined;
  const content = Buffer.isBuffer(body) ? body : (JSON.stringify(body) ?? "");
  const digest = createHash("sha256").update(content).digest("base64");
  return [user?.id ?? "guest", method, url, digest, key].join(" ");
}

/**
 * One of the HTTP services: `service.get("/path/:id", ({ user, params }) => response)`. An endpoint returns its
 * response or throws an `HttpError`. The service handles authentication, envelopes and idempotency keys.
 */
export function createService(app: FastifyInstance, world: World, { prefix, isEnveloped }: Options): Service {
  const findUser = (request: FastifyRequest): Account | undefined => {
    const token = request.headers.authorization?.replace(/^Bearer /, "");
    if (!token) return undefined;
    const claims = readToken(token, "access");
    const user = claims && world.accounts.find(claims.id);
    // An invalid token is an error for guest endpoints, too.
    if (!user) throw unauthorized();
    return user;
  };

  const createEndpoints = <User>(getUser: (request: FastifyRequest) => User) =>
    Object.fromEntries(
      METHODS.map((method): [string, AddEndpoint<User>] => [
        method,
        (path, handler) => {
          app.route({
            method: method.toUpperCase() as "GET",
            url: prefix + path,
            handler: async (request, reply) => {
              const user = getUser(request);
              const { params, query, protocol, host } = request;
              const origin = `${protocol}://${host}`;
              const body = removePictureOrigin(toRecord(request.body), origin);
              const work = async () => handler({ user, params, query, body, request });
              const key = getWriteKey(request, user as Account | undefined);
              const answer = key ? await world.idempotencyCache.getOrRun(key, work) : await work();
              reply.type("application/json");
              return stringifyWithOrigin(isEnveloped ? { data: answer ?? null } : (answer ?? null), origin);
            },
          });
        },
      ]),
    ) as Endpoints<User>;

  return {
    ...createEndpoints((request) => {
      const user = findUser(request);
      if (!user) throw unauthorized();
      return user;
    }),
    open: createEndpoints(findUser),
  };
}

export function handleErrors(app: FastifyInstance) {
  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof HttpError) return reply.status(error.statusCode).send(error.toBody());
    const statusCode = error.statusCode ?? 500;
    if (statusCode >= 500) console.error(error);
    return reply.status(statusCode).send({ message: error.message, statusCode });
  });
}

type ServiceName = "auth" | "tavio" | "cash" | "gen" | "page" | "event";

/** Adds the endpoints of one area. */
export type Area = (backend: {
  app: FastifyInstance;
  world: World;
  services: Record<ServiceName, Service>;
  pictures: Pictures;
}) => void;

const CACHE_MS = 10 * 60 * 1000;

/** Caches responses of writes by idempotency key, so that retries don't repeat them. */
export function createIdempotencyCache() {
  const answers = new Map<string, Promise<unknown>>();
  return {
    getOrRun(key: string, work: () => Promise<unknown>): Promise<unknown> {
      const known = answers.get(key);
      if (known) return known;
      const answer = work();
      answers.set(key, answer);
      // Failed writes can be retried.
      answer.catch(() => answers.delete(key));
      setTimeout(() => answers.delete(key), CACHE_MS).unref();
      return answer;
    },
  };
}
