/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import sharp from "sharp";
import { stories } from "../../seed/stories";

/**
 * One backend serves all the tests, so pictures made for one can be reused by the next.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

/**
 * fetch doesn't reject on an error status, so a test can check for 404 itself.
 */
const get = async (path: string) => {
  const response = await fetch(backend.url + path);
  const bytes = Buffer.from(await response.arrayBuffer());
  return { status: response.status, type: response.headers.get("content-type"), bytes };
};

/**
 * Ends without a slash, so that a test can append more options or the picture's path.
 */
const BLUR = "/cdn-cgi/image/blur=40,quality=90,format=auto";

// Heights follow from the drawing's ratio: 600 by 900 at width 1 is 1 by 1.5, rounded to 2. Widths
// of -5 and 00 are ignored, a drawing 144 wide is rendered three times as large, and blurring sets
// the width to 100 whatever else is asked.
test.each([
  ["/cdn/stories/winter-duke/portrait.webp", "webp", 600, 900],
  ["/cdn/stories/winter-duke/square_w200.webp", "webp", 200, 200],
  ["/cdn/stories/what-a-reader-wrote/portrait_w200.webp", "webp", 200, 300],
  ["/cdn/stories/winter-duke/art.webp", "webp", 600, 900],
  ["/cdn/characters/cassian/square.webp", "webp", 600, 600],
  ["/cdn/people/jiu.webp", "webp", 600, 600],
  ["/cdn/tavio/graphics/empty/default.webp", "webp", 432, 432],
  ["/cdn/tavio/arpg/trait_example_dark.png", "png", 600, 270],
  ["/cdn/Character/client/onboarding.jpg", "jpeg", 600, 900],
  ["/cdn-cgi/image/width=1/cdn/stories/winter-duke/portrait.webp", "webp", 1, 2],
  ["/cdn-cgi/image/width=-5/cdn/stories/winter-duke/portrait.webp", "webp", 600, 900],
  ["/cdn/stories/winter-duke/portrait_w00.webp", "webp", 600, 900],
  [`${BLUR},width=300/cdn/stories/winter-duke/portrait_w200.webp`, "webp", 100, 150],
])("%s", async (path, format, width, height) => {
  const { type, bytes } = await get(path);
  // Checks the header here and the bytes below, since the two are produced separately.
  expect(type).toBe(`image/${format}`);
  expect(await sharp(bytes).metadata()).toMatchObject({ format, width, height });
});

test("parallel requests get the same picture, and unknown ones return status 404", async () => {
  // No other test here asks for this width.
  const path = "/cdn/stories/snow-train/portrait_w199.webp";
  const [first, second] = await Promise.all([get(path), get(path)]);
  expect(first.bytes.equals(second.bytes)).toBe(true);
  // Two equal but short error responses would pass the comparison above.
  expect(first.bytes.length).toBeGreaterThan(1000);
  // The slashes are encoded because fetch would otherwise resolve the ".." before sending the
  // path.
  for (const missing of ["/cdn/nothing.webp", "/cdn/..%2f..%2fpublic%2ficon.svg", `${BLUR}/cdn/nothing.webp`])
    expect((await get(missing)).status).toBe(404);
});

test("animated covers have several frames", async () => {
  const moving = stories.filter(({ isAnimated }) => isAnimated);
  // Without an animated story the loop below would pass without checking anything.
  expect(moving.length).toBeGreaterThan(0);
  for (const { id } of moving) {
    // sharp gives no page count for a still picture, which therefore counts as 1. Asking again
    // continues until the rendered animation replaces it, or the test times out.
    const getPages = async () => {
      const { bytes } = await get(`/cdn/stories/${id}/square-animated.webp`);
      return (await sharp(bytes).metadata()).pages ?? 1;
    };
    // The first response is a static picture.
    while ((await getPages()) === 1) await new Promise((resolve) => setTimeout(resolve, 100));
  }
});
