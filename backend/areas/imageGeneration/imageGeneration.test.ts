/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import sharp from "sharp";
import type { ImageGenerationOptions, ImageGenerationResult } from "@/features/imageGeneration/records";

/**
 * Price of one picture that the balance checks expect, so the standard order of two takes 190.
 */
const PRICE = 95;
/**
 * Base order that each test changes in part. Two pictures give it an index 1, the place where the
 * filter also refuses the doubtful words.
 */
const ORDER: ImageGenerationOptions = {
  type: "generate",
  imageCount: 2,
  prompt: "검은고양이를 안은 마녀",
  ratio: "2:3",
  imageStyleId: "retro",
};

let backend: TestBackend;
/**
 * Read anew for each request, so assigning another token switches the user for all later calls.
 */
let accessToken: string;

/**
 * Sends a POST when there is a body and a GET otherwise. `more` is spread afterwards so that it
 * can replace the method and body, while its headers are merged separately; otherwise they would
 * push out the authorization.
 */
const call = async (path: string, body?: object, more: RequestInit & { headers?: object } = {}) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    method: body ? "POST" : "GET",
    body: JSON.stringify(body),
    ...more,
    headers: {
      Authorization: `Bearer ${accessToken}`,
      ...((body || more.body) && { "Content-Type": "application/json" }),
      ...more.headers,
    },
  });
  return { status: response.status, data: (await response.json()).data };
};
const getBalance = async () => (await call("/cash/cash")).data.quantity;
const order = (change: Partial<ImageGenerationOptions> = {}, headers = {}) =>
  call("/gen/image-generations", { ...ORDER, ...change }, { headers });

/**
 * Orders pictures and returns the finished job. It needs an accepted order, because it reads the
 * generation id from the reply.
 */
async function make(change?: Partial<ImageGenerationOptions>): Promise<ImageGenerationResult> {
  const { generationId } = (await order(change)).data;
  // Polling ends for "completed" as well as "failed", so callers have to check the status
  // themselves.
  while ((await call(`/gen/image-generations/${generationId}/status`)).data.status === "running")
    await new Promise((resolve) => setTimeout(resolve, 20));
  return (await call(`/tavio/image-generations/${generationId}`)).data;
}
const fetchPicture = async (address: string) => Buffer.from(await (await fetch(address)).arrayBuffer());

beforeAll(async () => {
  backend = await startBackend();
  accessToken = (await backend.signIn()).accessToken ?? "";
  // Drawing takes 14,000 ms divided by the speed, so 9000 brings it below 2 ms. With no simulated
  // failures, only the word filter can fail a picture.
  await backend.operate({ answers: { speed: 9000, failedPictures: 0 } });
});
afterAll(() => backend.stop());

test("a repeated request is charged once, and failed pictures are refunded", async () => {
  const balance = await getBalance();
  const key = { "Idempotency-Key": "one-press" };
  // The second order is sent only after the first was answered, so this covers a repetition, not
  // two simultaneous requests.
  const [first, again] = [await order({}, key), await order({}, key)];
  expect(again.data.generationId).toBe(first.data.generationId);
  expect(await getBalance()).toBe(balance - 2 * PRICE);

  // With a share of 1 both pictures fail, the job fails and the full price returns. The balance
  // check further down relies on this order costing nothing.
  await backend.operate({ answers: { failedPictures: 1 } });
  expect((await make()).status).toBe("failed");
  await backend.operate({ answers: { failedPictures: 0 } });
  // The first word is refused only at odd indexes: picture 0 succeeds and picture 1 fails.
  const doubtful = await make({ prompt: "피투성이 기사", imageCount: 2 });
  expect(doubtful).toMatchObject({
    status: "completed",
    images: [{ status: "completed" }, { status: "failed", failureReason: "nsfwError" }],
  });
  // Two pictures from the first order, none from the failed one and one from the doubtful one: 3 ×
  // 95 = 285.
  expect(await getBalance()).toBe(balance - 3 * PRICE);
  const [newest] = (await call("/cash/cash/history")).data;
  expect(newest).toMatchObject({ title: "이미지 생성 1장", balance: { total: PRICE } });
});

test("the picture depends on the text, style, ratio and source", async () => {
  const { images } = await make();
  const address = images[0]?.imageUrl ?? "";
  const picture = await fetchPicture(address);
  // The longer side is 960, so 2:3 gives a unit of 320 and a size of 640 × 960.
  expect(await sharp(picture).metadata()).toMatchObject({ format: "png", width: 640, height: 960 });
  for (const change of [{ prompt: "등대" }, { imageStyleId: "neon" }]) {
    const other = (await make({ ...change, imageCount: 1 })).images[0]?.imageUrl ?? "";
    expect((await fetchPicture(other)).equals(picture)).toBe(false);
  }
  const variation = await make({
    type: "variation",
    originImageUrl: address,
    prompt: "더 밝게",
    imageCount: 1,
  });
  const varied = await fetchPicture(variation.images[0]?.imageUrl ?? "");
  // The difference blend turns equal pixels black. The alpha channel has to go, since its mean of
  // 255 would hide the result.
  const difference = await sharp(picture)
    .composite([{ input: varied, blend: "difference" }])
    .removeAlpha()
    .toBuffer();
  // `stats()` reads the input and ignores pending operations, which is why the difference was
  // written to a buffer first.
  const { channels } = await sharp(difference).stats();
  expect(Math.max(...channels.map(({ mean }) => mean))).toBeLessThan(3);
});

test.each([
  [{ type: "variation", originImageUrl: "http://elsewhere.example/cdn/a.png" } as const, 400],
  [{ type: "variation" } as const, 400],
  [{ prompt: "  " }, 400],
  [{ imageCount: 5 }, 400],
  [{ imageCount: -1 }, 400],
])("%j is rejected without payment", async (change, status) => {
  const balance = await getBalance();
  expect((await order(change)).status).toBe(status);
  expect(await getBalance()).toBe(balance);
});

test("a picture can be liked and deleted by its owner only", async () => {
  const { generationId, images } = await make();
  const path = `/tavio/image-generations/${generationId}/images/${images[0]?.imageId}`;
  const like = () =>
    call(`${path}/like`, undefined, { method: "PATCH", body: JSON.stringify({ isLiked: true }) });
  expect((await like()).status).toBe(200);
  const getLiked = async () =>
    (await call("/tavio/image-generations/images?isLiked=true&page=1")).data.images;
  // Jobs are listed latest first, so the picture just liked leads the list.
  expect((await getLiked())[0]).toMatchObject({ _id: images[0]?.imageId, generationId });

  const owner = accessToken;
  accessToken = (await backend.signIn("user-haneul")).accessToken ?? "";
  // Someone else's picture is answered like a missing one, with 404 and not 403.
  expect((await like()).status).toBe(404);
  accessToken = owner;
  expect((await call(path, undefined, { method: "DELETE" })).status).toBe(200);
  expect((await getLiked())[0]?._id).not.toBe(images[0]?.imageId);
});
