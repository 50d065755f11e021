/*
 * Fetches the start of a web page from an address that a user may have chosen, without reaching
 * private networks. Each hop passes a protocol check, then an address check on either the literal
 * IP or the resolved ones, and only then a connection is made. Redirects are followed by hand so
 * that no hop skips these checks. One timeout covers the whole chain, and every failure leaves as
 * an HttpError with status 422.
 */
import { lookup as resolveHost } from "node:dns";
import http, { type IncomingMessage } from "node:http";
import https from "node:https";
import { BlockList, isIP, isIPv6, type LookupFunction } from "node:net";
import { HttpError } from "../../core/HttpError";

const PRIVATE_V4 = [
  ["0.0.0.0", 8],
  ["10.0.0.0", 8],
  ["100.64.0.0", 10],
  ["127.0.0.0", 8],
  ["169.254.0.0", 16],
  ["172.16.0.0", 12],
  ["192.0.0.0", 24],
  ["192.0.2.0", 24],
  ["192.88.99.0", 24],
  ["192.168.0.0", 16],
  ["198.18.0.0", 15],
  ["198.51.100.0", 24],
  ["203.0.113.0", 24],
  ["224.0.0.0", 3],
] as const;

const privateV4 = new BlockList();
for (const [net, prefix] of PRIVATE_V4) privateV4.addSubnet(net, prefix);

/**
 * IPv6 works the other way round: only this range is accepted, minus the special ones. That
 * already excludes ::1, fd00::1 and mapped addresses such as ::ffff:10.0.0.1.
 */
const publicV6 = new BlockList();
publicV6.addSubnet("2000::", 3, "ipv6");
// Ranges for documentation, and for tunnels to any IPv4 address.
const specialV6 = new BlockList();
specialV6.addSubnet("2001::", 23, "ipv6");
specialV6.addSubnet("2001:db8::", 32, "ipv6");
// These addresses carry an IPv4 address behind the prefix: 2002:a00::1 contains 10.0.0.0.
specialV6.addSubnet("2002::", 16, "ipv6");

/** Whether an IP address is on the public internet. */
export const isPublicAddress = (ip: string): boolean =>
  isIPv6(ip) ? publicV6.check(ip, "ipv6") && !specialV6.check(ip, "ipv6") : !privateV4.check(ip);

type Limits = { isAllowed: (ip: string) => boolean; milliseconds: number; bytes: number };

const LIMITS: Limits = { isAllowed: isPublicAddress, milliseconds: 4000, bytes: 512 * 1024 };
const MAX_REDIRECTS = 3;

const refuse = (reason: string) => new HttpError(422, `The page can't be read: ${reason}`);

/** Connects to the checked address, so that a second DNS lookup can't return another one. */
const createLookup =
  (isAllowed: Limits["isAllowed"]): LookupFunction =>
  (host, options, callback) =>
    resolveHost(host, { ...options, all: true }, (error, addresses) => {
      const [first] = addresses ?? [];
      if (error || !first) return callback(error ?? refuse("no such host"), []);
      // One forbidden address refuses the host, even beside public ones, since the connection may
      // use any address of the list.
      if (!addresses.every(({ address }) => isAllowed(address))) return callback(refuse("private"), []);
      // The caller's options decide whether it expects a list or a single address with its family.
      if (options.all) callback(null, addresses);
      else callback(null, first.address, first.family);
    });

function request(url: URL, isAllowed: Limits["isAllowed"], signal: AbortSignal): Promise<IncomingMessage> {
  // URL keeps the brackets of IPv6 hosts, and isIP wouldn't recognize "[::1]".
  const host = url.hostname.replace(/^\[|\]$/g, "");
  // Node skips the lookup function for literal addresses, so they must be checked here.
  if (isIP(host) && !isAllowed(host)) throw refuse("private");
  const { get } = url.protocol === "https:" ? https : http;
  // The body is never decompressed, hence the request for identity encoding.
  const headers = {
    Accept: "text/html",
    "Accept-Encoding": "identity",
    "User-Agent": "TavioLinkPreview/1.0",
  };
  return new Promise((resolve, reject) => {
    get(url, { headers, lookup: createLookup(isAllowed), signal }, resolve).on("error", reject);
  });
}

async function readBody(answer: IncomingMessage, maxBytes: number): Promise<string> {
  const type = answer.headers["content-type"] ?? "";
  if (!/^(?:text\/html|application\/xhtml\+xml)\b/i.test(type)) throw refuse("no web page");
  const chunks: Buffer[] = [];
  let size = 0;
  // Meta tags are at the beginning.
  for await (const chunk of answer as AsyncIterable<Buffer>) {
    chunks.push(chunk);
    size += chunk.length;
    // Leaving the loop destroys the stream, which ends the download.
    if (size >= maxBytes) break;
  }
  const charset = /charset="?([\w-]+)/i.exec(type)?.[1] ?? "utf-8";
  // Chunks are joined before decoding because a character may span two of them. The last chunk can
  // exceed the limit, so the rest is cut off.
  return new TextDecoder(charset).decode(Buffer.concat(chunks).subarray(0, maxBytes));
}

async function fetchWithRedirects(
  address: string,
  { isAllowed, milliseconds, bytes }: Limits,
): Promise<string> {
  const signal = AbortSignal.timeout(milliseconds);
  let url = new URL(address);
  // Up to three redirects are followed, which makes four requests. A redirect in the fourth answer
  // ends the loop.
  for (let redirects = 0; redirects <= MAX_REDIRECTS; redirects++) {
    if (!/^https?:$/.test(url.protocol)) throw refuse("no web address");
    const answer = await request(url, isAllowed, signal);
    const { statusCode = 0, headers } = answer;
    if (statusCode === 200) return await readBody(answer, bytes);
    // The body of this answer isn't needed, and destroying it releases the connection.
    answer.destroy();
    if (statusCode < 300 || statusCode >= 400 || !headers.location) throw refuse(`status ${statusCode}`);
    // Location may be relative: "/page" is resolved against the address that sent it.
    url = new URL(headers.location, url);
  }
  throw refuse("too many redirects");
}

/** Fetches the beginning of a public web page. */
export async function fetchPage(address: string, limits: Partial<Limits> = {}): Promise<string> {
  try {
    return await fetchWithRedirects(address, { ...LIMITS, ...limits });
  } catch (error) {
    // Refusals keep their reason. Other errors, such as a timeout or an unknown charset, are
    // reduced to their name.
    throw error instanceof HttpError ? error : refuse(error instanceof Error ? error.name : "unknown");
  }
}
