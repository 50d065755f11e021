import type { FastifyRequest } from "fastify";

const LOOPBACK = /^(::1|(::ffff:)?127\.)/;
const OWN_NAMES = ["localhost", "127.0.0.1", "[::1]"];

/** By its own name, too: a tunnel or a page that borrows the address comes from here as well. */
export const isFromThisComputer = ({ ip, hostname }: FastifyRequest): boolean =>
  LOOPBACK.test(ip) && OWN_NAMES.includes(hostname);
