/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { readOpenGraph } from "@/lib/html";

const webRoot = mkdtempSync(join(tmpdir(), "app-"));
let backend: TestBackend;

// The written page has a title element but no Open Graph tags, so whatever the tests read beyond
// an empty object was added by the backend.
beforeAll(async () => {
  writeFileSync(join(webRoot, "index.html"), "<html><head><title>타비오</title></head></html>");
  backend = await startBackend({ webRoot });
});
// The backend has to stop first, because it was started with this directory as its web root.
afterAll(async () => {
  await backend.stop();
  rmSync(webRoot, { recursive: true });
});

/**
 * Status 200 is required here even for paths without a preview, as those still get the ordinary
 * page.
 */
async function preview(path: string, accept = "text/html") {
  const response = await fetch(backend.url + path, { headers: { Accept: accept } });
  expect(response.status).toBe(200);
  return readOpenGraph(await response.text(), path);
}

test.each([
  ["/story-series/late-letters", "늦게 도착하는 것들"],
  ["/info/winter-duke", "겨울"],
  ["/single-character/cassian", "카시안"],
])("a link to %s has a name and picture", async (path, name) => {
  const { title, description, image } = await preview(path);
  // Many preview services send this Accept header.
  expect((await preview(path, "*/*")).title).toBe(title);
  expect(title).toContain(name);
  expect(description).toBeTruthy();
  // The image is fetched without a base, so it must be an absolute address. A missing one becomes
  // "undefined", which fetch rejects.
  expect((await fetch(String(image))).headers.get("content-type")).toMatch(/^image/);
});

test("there are no previews for private works and other pages", async () => {
  // A private work and an unknown one must look the same to a guest.
  for (const path of ["/info/blood-moon-count", "/info/nothing", "/user/haneul", "/settings"]) {
    expect(await preview(path)).toEqual({});
    expect(await preview(path, "*/*")).toEqual({});
    expect((await fetch(backend.url + path, { method: "HEAD" })).status).toBe(200);
  }
  for (const path of ["/api/tavio/nothing", "/missing.js"])
    expect((await fetch(backend.url + path)).status).toBe(404);
});
