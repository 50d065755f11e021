/** @jest-environment node */

import { startBackend, type TestBackend } from "@testing/startBackend";
import type { MyContentItem } from "@/features/myContent/records";

let backend: TestBackend;
const tokens: Record<string, string> = {};
/**
 * Just the eight bytes that open a PNG file. With latin1 each character becomes one byte, whereas
 * UTF-8 would turn the first one into two and spoil the signature.
 */
const PIXEL = Buffer.from("\x89PNG\r\n\x1a\n", "latin1").toString("base64");

/**
 * Merges the HTTP status with the JSON body, so one `toMatchObject` can check both. The body is
 * spread last, so a top-level `status` in it would replace the HTTP one.
 */
async function call(method: string, path: string, body?: object, who = "jiu") {
  const response = await backend.request(method, `/tavio${path}`, { body, token: tokens[who] });
  return { status: response.status, ...(await response.json()) };
}

beforeAll(async () => {
  // All tests here share this backend, and what one of them changes is still there for the next.
  backend = await startBackend({ scenario: "creator" });
  for (const who of ["jiu", "haneul"]) tokens[who] = (await backend.signIn(`user-${who}`)).accessToken ?? "";
});
afterAll(() => backend.stop());

test("an author can answer a sanction once, with a text and uploaded images", async () => {
  const getStatus = async () => (await call("GET", "/audits/story/targets/time-laundry")).data;
  const appear = (body: object, who?: string) => call("POST", "/audits/story/time-laundry/appear", body, who);
  expect(await getStatus()).toEqual({ alreadyAppeared: false });
  const photo = await call("POST", "/audits/time-laundry/appear/images", { image: PIXEL });
  // The appeal uses the URL returned by the upload: the same answer with an outside URL is refused
  // below.
  const answer = { description: "표지를 바꿨어요", images: [photo.data.url] };

  // Three refusals: another user, an empty text and an image from elsewhere. The status check
  // after them shows that none was stored as the one permitted appeal.
  expect(await appear(answer, "haneul")).toMatchObject({ status: 403 });
  expect(await appear({ description: "" })).toMatchObject({ status: 400 });
  expect(await appear({ ...answer, images: ["https://elsewhere.example/a.png"] })).toMatchObject({
    status: 400,
  });
  expect(await getStatus()).toEqual({ alreadyAppeared: false });

  expect(await appear(answer)).toMatchObject({ status: 200 });
  expect(await getStatus()).toEqual({ alreadyAppeared: true });
  // A repeated request.
  expect(await appear(answer)).toMatchObject({ status: 200 });
  // Only a different answer is a conflict. The one sent twice above was equal and passed both
  // times.
  expect(await appear({ description: "다시 봐 주세요" })).toMatchObject({
    status: 409,
    userMessage: "해제 요청은 한 번만 가능해요",
  });
  // Without a sanction there's nothing to appeal against. Once the operator blocks the work, the
  // same request succeeds.
  expect(await call("POST", "/audits/story/snow-train/appear", answer)).toMatchObject({ status: 400 });
  await backend.operate({ blockedWorks: ["snow-train"] });
  const { contents } = (await call("GET", "/content/me?type=story&limit=100")).data;
  expect(contents.find(({ sourceId }: MyContentItem) => sourceId === "snow-train")).toMatchObject({
    status: "blocked",
    moderationInfo: { moderationStatus: "standard" },
  });
  expect(await call("POST", "/audits/story/snow-train/appear", answer)).toMatchObject({ status: 200 });
  expect((await call("GET", "/audits/story/targets/snow-train")).data).toEqual({ alreadyAppeared: true });
});

test("the older path works for characters", async () => {
  const { contents } = (await call("GET", "/content/me?type=character")).data;
  const { sourceId } = contents.find(({ moderationInfo }: MyContentItem) => moderationInfo);
  const path = `/character-audits/reject/${sourceId}`;
  const { url } = (await call("POST", `${path}/appear/images`, { image: PIXEL })).data;
  expect(
    await call("POST", `${path}/appear`, { description: "이름을 바꿨어요", images: [url] }),
  ).toMatchObject({
    status: 200,
  });
  // Sent over the older path, the appeal shows up on both paths, as they read the same sanction.
  expect((await call("GET", path)).data).toEqual({ alreadyAppeared: true });
  expect((await call("GET", `/audits/character/targets/${sourceId}`)).data).toEqual({
    alreadyAppeared: true,
  });
});

test("an application can be read and withdrawn by its author only", async () => {
  // Submissions name the work with a `story-` prefix, the other paths by its bare id.
  const contentId = "story-mars-farm";
  const application = { contentId, email: "jiu@reader.example", phoneNumber: "01012345678" };
  const apply = (body: object, who?: string) => call("POST", "/originals/submissions", body, who);
  const getOriginal = async (id = "mars-farm") => (await call("GET", `/stories/${id}`)).data.original;

  expect(await apply(application, "haneul")).toMatchObject({ status: 403 });
  expect(await apply({ ...application, phoneNumber: "010-1234" })).toMatchObject({ status: 400 });
  expect(await apply(application)).toMatchObject({ status: 200 });
  const { submissionId, submissionStatus } = await getOriginal();
  expect(submissionStatus).toBe("reviewing");
  // As with appeals, an equal request may be repeated, but a changed email is a conflict.
  expect(await apply(application)).toMatchObject({ status: 200 });
  expect(await apply({ ...application, email: "b@c" })).toMatchObject({ status: 409 });
  // The work can't be changed during the review.
  expect(await call("PUT", "/builder/works/mars-farm", { type: "story" })).toMatchObject({ status: 403 });
  expect(await call("PATCH", "/stories/mars-farm/v2", { visibility: "public" })).toMatchObject({
    status: 403,
  });

  const path = `/originals/submissions/${submissionId}`;
  expect((await call("GET", `${path}/result`)).data).toEqual({
    status: "reviewing",
    email: application.email,
  });
  // Here another user gets 404, not the 403 given when applying for somebody else's work.
  expect(await call("GET", `${path}/result`, undefined, "haneul")).toMatchObject({ status: 404 });
  expect(await call("DELETE", path)).toMatchObject({ status: 200 });
  // After the withdrawal the work can be submitted again.
  expect(await getOriginal()).toMatchObject({ canSubmit: true });
});
