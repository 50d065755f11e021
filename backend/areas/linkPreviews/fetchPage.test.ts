/** @jest-environment node */
import { createServer, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { fetchPage, isPublicAddress } from "./fetchPage";

/**
 * The charset is given only in this header. The four bytes of "/page" become "가나" only if the
 * reader uses it instead of UTF-8.
 */
const html = { "Content-Type": "text/html; charset=euc-kr" };
const pages: Record<string, (response: ServerResponse) => void> = {
  "/page": (response) => response.writeHead(200, html).end(Buffer.from("b0a1b3aa", "hex")),
  "/moved": (response) => response.writeHead(302, { Location: "/page" }).end(),
  "/inside": (response) => response.writeHead(302, { Location: "http://10.0.0.1/" }).end(),
  "/round": (response) => response.writeHead(302, { Location: "/round" }).end(),
  "/picture": (response) => response.writeHead(200, { "Content-Type": "image/png" }).end("x"),
  "/silent": () => {},
  "/endless": (response) => {
    // Each write adds 10,000 characters of three bytes, so about four writes exceed the limit of
    // 100,000 bytes.
    response.writeHead(200, { "Content-Type": "text/html" });
    const timer = setInterval(() => response.write("가".repeat(10_000)), 1);
    // Without this, the timer would go on writing after the reader has hung up.
    response.on("close", () => clearInterval(timer));
  },
};
const server = createServer((request, response) => pages[request.url ?? ""]?.(response));
let origin = "";

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // Closing a server waits for open connections, and "/silent" never ends its own.
  server.closeAllConnections();
  server.close();
});

/**
 * Loopback must be allowed to reach the test server at all. Everything else stays forbidden, so
 * the redirect of "/inside" is refused before any connection.
 */
const limits = { isAllowed: (ip: string) => ip === "127.0.0.1", milliseconds: 500, bytes: 100_000 };

test("pages are decoded by their charset, also after a redirect", async () => {
  expect(await fetchPage(`${origin}/page`, limits)).toBe("가나");
  expect(await fetchPage(`${origin}/moved`, limits)).toBe("가나");
});

test("an endless page is truncated", async () => {
  const page = await fetchPage(`${origin}/endless`, limits);
  // The cut can split a character: 100,000 bytes are 33,333 whole characters and one byte. That
  // byte is decoded to a replacement character of three bytes, which makes 99,999 + 3 = 100,002.
  expect(Buffer.byteLength(page)).toBeLessThanOrEqual(100_002);
  expect(page.length).toBeGreaterThan(30_000);
});

test.each([
  ["/picture", /no web page/],
  ["/inside", /private/],
  ["/round", /redirects/],
  ["/silent", /can't be read/],
])("%s is refused", async (path, reason) => {
  await expect(fetchPage(origin + path, limits)).rejects.toThrow(reason);
});

test("private addresses and host names are rejected", async () => {
  // Without limits the default address check applies. The first address is refused as a literal,
  // the second one only after "localhost" has been resolved.
  await expect(fetchPage(`${origin}/page`)).rejects.toThrow("private");
  await expect(fetchPage(`${origin.replace("127.0.0.1", "localhost")}/page`)).rejects.toThrow("private");
  const privates = [
    "10.1.2.3",
    "172.31.0.1",
    "169.254.169.254",
    "::1",
    "fd00::1",
    "::ffff:10.0.0.1",
    "2002:a00::1",
  ];
  expect(privates.filter(isPublicAddress)).toEqual([]);
  expect(["8.8.8.8", "172.32.0.1", "2606:4700::1111"].filter((ip) => !isPublicAddress(ip))).toEqual([]);
});
