import type { FastifyRequest } from "fastify";

const LOOPBACK = /^(::1|(::ffff:)?127\.)/;
const LOCAL_HOSTS = ["localhost", "127.0.0.1", "[::1]"];

/** Also checks the host name, since requests through tunnels or DNS rebinding have a local address, too. */
export const isLocalRequest = ({ ip, hostname }: FastifyRequest): boolean =>
  LOOPBACK.test(ip) && LOCAL_HOSTS.includes(hostname);
