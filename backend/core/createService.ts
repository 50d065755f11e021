import { createHash } from "node:crypto";
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Account } from "../areas/accounts/accounts";
import { completePictures, storePictures } from "../areas/uploads/pictureAddresses";
import type { World } from "../world";
import { HttpError, unauthorized } from "./HttpError";
import { readToken } from "./tokens";

// biome-ignore lint/suspicious/noExplicitAny: each endpoint names the shape of what it reads
type Input = any;
type Context<User> = { user: User; params: Input; query: Input; body: Input; request: FastifyRequest };
type Handler<User> = (context: Context<User>) => unknown;
type AddEndpoint<User> = (path: string, handler: Handler<User>) => void;

const METHODS = ["get", "post", "put", "patch", "delete"] as const;
type Endpoints<User> = Record<(typeof METHODS)[number], AddEndpoint<User>>;

export type Service = Endpoints<Account> & {
  /** Endpoints that guests may call too. */
  open: Endpoints<Account | undefined>;
};

type Options = { prefix: string; isEnveloped: boolean };

/** Endpoints read fields, also where somebody sends none. */
const toRecord = (body: unknown) => (typeof body === "object" && body !== null ? body : {});

/** The same write by the same person. Another one under a known key is another write. */
function getWriteKey({ method, url, headers, body }: FastifyRequest, user?: Account): string | undefined {
  const key = headers["idempotency-key"];
  if (typeof key !== "string") return undefined;
  const content = Buffer.isBuffer(body) ? body : (JSON.stringify(body) ?? "");
  const digest = createHash("sha256").update(content).digest("base64");
  return [user?.id ?? "guest", method, url, digest, key].join(" ");
}

/**
 * One of the HTTP services: `service.get("/path/:id", ({ user, params }) => answer)`. An endpoint returns its
 * answer or throws an `HttpError`; login, envelope and repeated writes are looked after here.
 */
export function createService(app: FastifyInstance, world: World, { prefix, isEnveloped }: Options): Service {
  const findUser = (request: FastifyRequest): Account | undefined => {
    const token = request.headers.authorization?.replace(/^Bearer /, "");
    if (!token) return undefined;
    const claims = readToken(token, "access");
    const user = claims && world.accounts.find(claims.id);
    // A token that has expired is an error also where guests may call.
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
              const body = storePictures(toRecord(request.body), origin);
              const work = async () => handler({ user, params, query, body, request });
              const key = getWriteKey(request, user as Account | undefined);
              const answer = key ? await world.answers.once(key, work) : await work();
              reply.type("application/json");
              return completePictures(isEnveloped ? { data: answer ?? null } : (answer ?? null), origin);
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

export function answerErrors(app: FastifyInstance) {
  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof HttpError) return reply.status(error.statusCode).send(error.toBody());
    const statusCode = error.statusCode ?? 500;
    if (statusCode >= 500) console.error(error);
    return reply.status(statusCode).send({ message: error.message, statusCode });
  });
}
