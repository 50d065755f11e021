/*
 * Runs the upload hook against a started test backend and checks what a caller can observe: an
 * address, an empty string or a message on screen. Each test first sets the backend's faults or
 * refusals through operate, then uploads bytes as base64.
 */
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, renderHook, screen } from "@testing-library/react";

let backend: TestBackend;
let useUploadImage: typeof import("./useUploadImage").useUploadImage;
let TestRoot: typeof import("@testing/TestRoot").TestRoot;

beforeAll(async () => {
  backend = await startBackend();
  // The URL must be in the environment before the dynamic imports below. Static imports would load
  // those modules before the backend has a URL.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  ({ useUploadImage } = await import("./useUploadImage"));
  ({ TestRoot } = await import("@testing/TestRoot"));
  await signIn(backend);
}, 120_000);
afterAll(() => backend.stop());
// renderHook mounts the hook in a tree of its own without any output, so the messages the tests
// look for come from this one.
beforeEach(() => render(<TestRoot />));

type Options = Parameters<typeof useUploadImage>[0];
const upload = (options: Options, bytes: Buffer) => {
  const { result } = renderHook(() => useUploadImage(options));
  return act(() => result.current(bytes.toString("base64")));
};
/**
 * Base64 makes this a third longer: 14 MiB of filler becomes about 19.6 million characters to
 * send.
 */
const JPEG = Buffer.concat([Buffer.from([0xff, 0xd8, 0xff, 0xe0]), Buffer.alloc(14 * 1024 * 1024, 7)]);

test("uploads have a longer timeout than other requests", async () => {
  await backend.operate({ faults: [{ path: "/common/image-upload", delayMs: 5500, times: 1 }] });
  const address = await upload({ serviceType: "profile" }, JPEG);
  const response = await fetch(address);
  expect(response.headers.get("content-type")).toBe("image/jpeg");
  expect(response.headers.get("access-control-allow-origin")).toBe("*");
  expect(Buffer.from(await response.arrayBuffer()).equals(JPEG)).toBe(true);
});

test("only images of reports skip moderation; a rejection shows the server's message", async () => {
  await backend.operate({ refusesPictures: true });
  const picture = JPEG.subarray(0, 100);
  expect(await upload({ serviceType: "storyReport", skipModeration: true }, picture)).toMatch(
    /\/cdn\/uploads\//,
  );
  expect(await upload({ serviceType: "profile", skipModeration: true }, picture)).toBe("");
  await screen.findByText("등록할 수 없는 이미지예요");
});

test("a lost connection shows one message, and an SVG with scripts is rejected", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  await backend.operate({
    refusesPictures: false,
    faults: [{ path: "/common/image-upload", drop: "before" }],
  });
  // Counting first keeps earlier uploads out of the result. Exactly one more request afterwards
  // shows that a lost upload is not sent again.
  const before = (await backend.getRequests("POST /api/tavio/common/image-upload")).length;
  expect(await upload({ serviceType: "profile" }, JPEG.subarray(0, 100))).toBe("");
  await screen.findByText("오류가 발생했어요");
  expect(await backend.getRequests("POST /api/tavio/common/image-upload")).toHaveLength(before + 1);

  // With the fault still set, the dropped connection would also give "", and the SVG check would
  // prove nothing.
  await backend.operate({ faults: [] });
  expect(await upload({ serviceType: "profile" }, Buffer.from("<svg onload='alert(1)'/>"))).toBe("");
});
