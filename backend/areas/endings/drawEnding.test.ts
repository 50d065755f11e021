/** @jest-environment node */
import { randomUUID } from "node:crypto";
import { startBackend, type TestBackend } from "@testing/startBackend";
import sharp from "sharp";
import type { CollectedEnding } from "@/features/collectedEndings/records";

let backend: TestBackend;
let accessToken: string;
beforeAll(async () => {
  backend = await startBackend();
  accessToken = (await backend.signIn()).accessToken ?? "";
});
afterAll(() => backend.stop());

/**
 * Returns only the `data` field and doesn't check the status, so a refused call shows up later as
 * a missing value.
 */
async function call(method: string, path: string, body?: object) {
  const response = await backend.request(method, `/tavio${path}`, { body, token: accessToken });
  return (await response.json()).data;
}

test("ending cards are drawn from uploaded, generated and default covers", async () => {
  const id = randomUUID();
  const work = `/builder/works/${id}`;
  const text = {
    name: "심야 버스",
    teaser: "종점이 없다",
    opening: "버스가 섰다.",
    cast: [{ name: "한무영", tone: "polite", manner: "", lines: ["내리세요."] }],
    endings: [{ id: "end", name: "종점", text: "문이 열렸다." }],
  };
  // Saves and publishes the work with the given cover, then downloads the blurred card of its
  // first ending. Each call uses the same work, text and ending, so the cards differ only through
  // their cover.
  async function getCard(cover: string) {
    const body = { type: "story", text: { ...text, cover } };
    await call("PUT", work, body);
    await call("POST", `${work}/publish`, { type: "story" });
    const path = `/collected-endings/story-snapshots/${id}-snapshot-1/base-sets/${id}-base-1/endings`;
    const [ending]: CollectedEnding[] = (await call("GET", path)).endings;
    const address = ending?.endingCard?.blurredEndingImageUrl ?? "";
    return Buffer.from(await (await fetch(address)).arrayBuffer());
  }
  // Uploads a picture of a single colour and returns its address. It is wider than it is high,
  // unlike the card, so it has to be cropped to fit.
  const paint = async (background: string) => {
    const picture = sharp({ create: { width: 300, height: 200, channels: 3, background } });
    const image = (await picture.png().toBuffer()).toString("base64");
    return (await call("POST", "/common/image-upload", { image })).url;
  };
  const getBrightness = async (picture: Buffer) => {
    const [{ mean } = { mean: 0 }] = (await sharp(picture).greyscale().stats()).channels;
    return mean;
  };
  // The two covers differ only in colour, so the white one can give a brighter card only if the
  // cover itself shows in the drawing. The margin of 30 keeps a slight difference from passing.
  const night = await getCard(await paint("#000"));
  expect(await getBrightness(await getCard(await paint("#fff")))).toBeGreaterThan(
    (await getBrightness(night)) + 30,
  );
  const { url: drawn } = await call("POST", "/builder/covers", { type: "story", text });
  // Covers the uploaded picture, a generated cover, an existing picture and no cover at all.
  const cards = [night, await getCard(drawn), await getCard("/cdn/people/jiu.webp"), await getCard("")];
  for (const card of cards) expect((await sharp(card).metadata()).width).toBe(100);
  // Two covers that led to the same picture would make the set smaller than four.
  expect(new Set(cards.map((card) => card.toString("base64"))).size).toBe(4);
});
