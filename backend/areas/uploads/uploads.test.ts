/*
 * Checks that picture addresses lose the origin on the way in and get one on the way out, and
 * which addresses count as hosted here.
 */
import { isHostedPicture, removePictureOrigin, stringifyWithOrigin } from "./pictureUrls";

const HOME = "http://192.168.0.5:4600";
const WORK = "http://localhost:4600";

test("pictures are stored by path and returned with the app's origin", () => {
  // The text starts with the same origin but isn't under `/cdn/`, so it must stay as it is.
  const sent = { title: "성", images: [{ url: `${HOME}/cdn/uploads/a.webp` }], text: `${HOME}/web/cdn/` };
  const stored = removePictureOrigin(sent, HOME);
  expect(stored).toEqual({ ...sent, images: [{ url: "/cdn/uploads/a.webp" }] });
  expect(JSON.parse(stringifyWithOrigin(stored, WORK)).images).toEqual([
    { url: `${WORK}/cdn/uploads/a.webp` },
  ]);
});

test.each([
  ["/cdn/uploads/0b1f-22.webp", true],
  ["/cdn/tags/%ED%9E%90%EB%A7%81.webp", true],
  ["http://elsewhere.example/cdn/a.webp", false],
  ["//elsewhere.example/cdn/a.webp", false],
  ["/cdn/../operator/state", false],
  ["/cdn/a.webp?next=//elsewhere.example", false],
  ["/web/a.webp", false],
  [undefined, false],
])("%s: %s", (address, isOwn) => {
  // A path with `..`, a query or a host is refused, even if it contains `/cdn/`.
  expect(isHostedPicture(address)).toBe(isOwn);
});
