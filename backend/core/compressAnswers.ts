import { promisify } from "node:util";
import { gzip } from "node:zlib";
import type { FastifyInstance } from "fastify";

const compress = promisify(gzip);

/** Less than one packet arrives no sooner for being smaller. */
const LEAST_BYTES = 1400;

/** Texts travel compressed. Pictures are so already, and files lie ready beside their compressed copies. */
export function compressAnswers(app: FastifyInstance) {
  app.addHook("onSend", async ({ headers }, reply, payload) => {
    if (typeof payload !== "string" || payload.length < LEAST_BYTES) return payload;
    const varying = reply.getHeader("Vary");
    reply.header("Vary", varying ? `${varying}, Accept-Encoding` : "Accept-Encoding");
    if (!/\bgzip\b/.test(String(headers["accept-encoding"]))) return payload;
    reply.header("Content-Encoding", "gzip").removeHeader("Content-Length");
    return compress(payload);
  });
}
