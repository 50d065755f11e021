/** @jest-environment node */
import Fastify from "fastify";
import { areas } from "../areas";
import { createPictures } from "../areas/pictures/createPictures";
import { createWorld } from "../world";
import { HttpError } from "./HttpError";

const METHODS = ["get", "post", "put", "patch", "delete"] as const;
type Handler = (context: object) => unknown;

/** Collects the endpoints of all areas. */
function createRecorder(endpoints: Map<string, Handler>) {
  const record = (name: string) => {
    // Stores the handler instead of serving it, under a key such as "get cash/cash/balance".
    const add = (method: string) => (path: string, handler: Handler) =>
      void endpoints.set(`${method} ${name}${path}`, handler);
    return Object.fromEntries(METHODS.map((method) => [method, add(method)]));
  };
  // `open` records into the same map, so endpoints with and without sign-in are tested alike.
  return (name: string) => ({ ...record(name), open: record(name) }) as never;
}

test("endpoints answer invalid requests without exceptions", async () => {
  const world = await createWorld();
  const endpoints = new Map<string, Handler>();
  const service = createRecorder(endpoints);
  const services = {
    auth: service("auth"),
    tavio: service("tavio"),
    cash: service("cash"),
    gen: service("gen"),
    page: service("page"),
    event: service("event"),
  };
  // Never listens. Routes that areas add directly to it aren't recorded and so aren't called
  // below.
  const app = Fastify();
  for (const area of areas) area({ app, world, services, pictures: createPictures() });

  const user = world.accounts.find("user-jiu");
  const errors: string[] = [];
  const request = { headers: {}, query: {}, protocol: "http", host: "localhost" };
  for (const [name, handler] of endpoints) {
    // Every path parameter gets a name that plain objects inherit, which a careless lookup would
    // find.
    const params = Object.fromEntries([...name.matchAll(/:(\w+)/g)].map(([, param]) => [param, "__proto__"]));
    for (const value of [undefined, "__proto__", ["1"], {}, 1]) {
      // Answers every property with the same value, so the test needn't know which fields a
      // handler reads.
      const invalidBody = new Proxy({}, { get: () => value });
      // Queries get only the text and the list; the other values go into the body alone.
      const query = typeof value === "string" || Array.isArray(value) ? invalidBody : {};
      try {
        await handler({ user, params, query, body: invalidBody, request });
      } catch (error) {
        // An `HttpError` is a proper answer. Others are collected, so one run shows all failing
        // endpoints.
        if (!(error instanceof HttpError)) errors.push(`${name}: ${error}`);
      }
    }
  }
  // The set merges equal errors from different values.
  expect([...new Set(errors)]).toEqual([]);
});
