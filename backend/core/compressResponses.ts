/*
 * Adds a Fastify hook that gzips long text payloads for clients that accept it.
 */
import { promisify } from "node:util";
import { gzip } from "node:zlib";
import type { FastifyInstance } from "fastify";

const compress = promisify(gzip);

/** Smaller responses fit into one packet anyway. */
const MIN_BYTES = 1400;

/** Compresses text responses. Static files have precompressed copies. */
export function compressResponses(app: FastifyInstance) {
  app.addHook("onSend", async ({ headers }, reply, payload) => {
    if (typeof payload !== "string" || payload.length < MIN_BYTES) return payload;
    const varying = reply.getHeader("Vary");
    // Set even if this response stays uncompressed, so that caches keep both forms apart.
    reply.header("Vary", varying ? `${varying}, Accept-Encoding` : "Accept-Encoding");
    if (!/\bgzip\b/.test(String(headers["accept-encoding"]))) return payload;
    // The old length belongs to the uncompressed text and would be wrong now.
    reply.header("Content-Encoding", "gzip").removeHeader("Content-Length");
    return compress(payload);
  });
}
