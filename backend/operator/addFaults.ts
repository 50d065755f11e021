/*
 * Registers three hooks that share one map. The first logs API requests, the second takes at most
 * one fault per request and delays, drops or answers it, and the third replaces the answers of
 * requests marked to lose theirs.
 */
import { setTimeout as wait } from "node:timers/promises";
import type { FastifyInstance } from "fastify";
import type { World } from "../world";

const MAX_REQUESTS = 2000;

/** Applies the operator's faults to requests, and records all requests. */
export function addFaults(app: FastifyInstance, world: World) {
  // An undefined status means closing the connection, so the last hook must check with `has`.
  // Entries vanish together with their requests.
  const droppedResponses = new WeakMap<object, number | undefined>();

  app.addHook("onRequest", async ({ method, url }) => {
    if (!url.startsWith("/api/")) return;
    world.requestLog.push(`${method} ${url}`);
    if (world.requestLog.length > MAX_REQUESTS) world.requestLog.shift();
  });

  app.addHook("preHandler", async (request, reply) => {
    if (!request.url.startsWith("/api/") && !request.url.startsWith("/services/")) return;
    const fault = world.operator.takeFault(request.method, request.url);
    if (!fault) return;
    if (fault.delayMs) await wait(fault.delayMs);
    if (fault.drop === "before") {
      // Without `hijack` the endpoint would still run.
      reply.hijack();
      request.raw.socket.destroy();
      return;
    }
    // The endpoint still runs and its changes remain; only its answer is lost.
    if (fault.drop === "after") droppedResponses.set(request, fault.status);
    else if (fault.status) {
      const body = { message: "A fault set by the operator", statusCode: fault.status, ...fault.body };
      await reply.status(fault.status).send(body);
    }
  });

  app.addHook("onSend", async (request, reply, answer) => {
    if (!droppedResponses.has(request)) return answer;
    const status = droppedResponses.get(request);
    if (!status) request.raw.socket.destroy();
    else reply.status(status);
    return "";
  });
}
