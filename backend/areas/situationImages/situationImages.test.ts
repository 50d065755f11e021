/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import type { ChatMessage } from "@/features/storyChat/records";

const CHAT = "chat-gate-janitor";
const PRICE = 90;

let backend: TestBackend;
let accessToken: string;
let message: ChatMessage;

/**
 * Calls without a body become GET requests. The result keeps the HTTP status and unwraps the data
 * field of the JSON reply.
 */
const call = async (path: string, body?: object) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    method: body ? "POST" : "GET",
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  return { status: response.status, data: (await response.json()).data };
};
const getBalance = async () => (await call("/cash/cash")).data.quantity;
const getMessage = async (chatId = CHAT): Promise<ChatMessage> =>
  (await call(`/gen/v3/chats/${chatId}/messages?limit=1`)).data.messages[0];
const generate = () =>
  call("/gen/situation-images/generate", { chatId: CHAT, messageId: message._id, type: "story" });
/**
 * Speed 9000 shortens the drawing to 9000 / 9000 = 1 ms, so the 50 ms pause leaves ample time for
 * it to finish. Each call also sets the failure share again, so a failing run does not carry over
 * into the next.
 */
const generateAndWait = async (failedPictures = 0) => {
  await backend.operate({ answers: { speed: 9000, failedPictures } });
  await generate();
  await new Promise((resolve) => setTimeout(resolve, 50));
};

// One backend serves both tests, and the pictures made by the first are counted on by the second,
// so their order matters.
beforeAll(async () => {
  backend = await startBackend();
  accessToken = (await backend.signIn()).accessToken ?? "";
  message = await getMessage();
});
afterAll(() => backend.stop());

test("one picture is generated at a time, and failed ones are refunded", async () => {
  const balance = await getBalance();
  // Speed 20 makes drawing take 450 ms, long enough for the status request below to still find it
  // running.
  await backend.operate({ answers: { speed: 20 } });
  const answers = await Promise.all([generate(), generate()]);
  // Either request may win, so the statuses are sorted before comparing.
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);
  expect(await getBalance()).toBe(balance - PRICE);
  const { requestId } = answers.find(({ status }) => status === 200)?.data ?? {};
  const query = `chatId=${CHAT}&messageId=${message._id}&requestId=${requestId}&type=story`;
  const getStatus = async () => (await call(`/gen/situation-images/status?${query}`)).data.status;
  expect(await getStatus()).toBe("running");
  while ((await getStatus()) === "running") await new Promise((resolve) => setTimeout(resolve, 50));
  expect((await getMessage()).situationImages).toMatchObject([{ requestId, status: "completed" }]);

  await generateAndWait(1);
  expect((await getMessage()).situationImages[1]).toMatchObject({ status: "failed" });
  // Only the first picture has been paid for in the end: the failed one was charged and refunded.
  expect(await getBalance()).toBe(balance - PRICE);
});

test("an answer has at most five pictures, which are copied to branches", async () => {
  // The first test left one completed picture, so four more reach the limit of five.
  for (let count = 1; count < 5; count++) await generateAndWait();
  expect((await generate()).status).toBe(409);

  // The branch is made before the deletion. The answer then holds six records, five completed and
  // one failed; deleting one leaves five here, while the branch must keep all six.
  const branch = await call(`/gen/v3/chats/${CHAT}/branch`, { messageId: message._id, title: "다른 길" });
  const [image] = (await getMessage()).situationImages;
  const address = { chatId: CHAT, messageId: message._id, type: "story", imageId: image?.imageId };
  expect((await call("/gen/situation-images/delete", address)).status).toBe(200);
  expect((await getMessage()).situationImages).toHaveLength(5);
  expect((await getMessage(branch.data._id)).situationImages).toHaveLength(6);

  const picture = await fetch((await getMessage()).situationImages.at(-1)?.imageUrl ?? "");
  expect(picture.headers.get("content-type")).toBe("image/webp");
});
