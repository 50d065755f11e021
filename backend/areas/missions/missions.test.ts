/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io } from "socket.io-client";

const CHAT = "chat-winter-duke";

let backend: TestBackend;
let accessToken: string;

/**
 * A body turns the request into a POST unless another method is given. The content of "data" is
 * lifted to the top level, so that tests can match it together with the status code.
 */
async function call(path: string, body?: object, method = body ? "POST" : "GET") {
  const response = await fetch(`${backend.url}/api${path}`, {
    method,
    headers: { Authorization: `Bearer ${accessToken}`, "Content-Type": "application/json" },
    body: JSON.stringify(body),
  });
  const { data, ...rest } = (await response.json()) ?? {};
  return { code: response.status, ...rest, ...data };
}
const getStep = async () => {
  const { currentStep, status } = await call("/tavio/tutorials/status");
  return `${currentStep} ${status}`;
};
const claim = (completedStep: number) => call("/tavio/tutorials/v2/complete", { completedStep });
const getFree = async (): Promise<number> => (await call("/cash/cash/balance")).free;

/** Sends messages to a story and waits for the answers. */
async function chat(times: number) {
  const socket = io(`${backend.url}/v3/chats`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: accessToken },
    forceNew: true,
  });
  // The listener must be registered before the action that causes the event, or a fast answer
  // would be missed.
  const hear = (event: string) => new Promise((resolve) => socket.once(event, resolve));
  await hear("connectServer");
  await socket.emitWithAck("enter", { chatId: CHAT });
  for (let index = 0; index < times; index += 1) {
    // Listening starts before sending, as the answer may arrive before the acknowledgement.
    // Waiting for it keeps the messages in sequence, so each one is counted before the next.
    const answer = hear("characterMessageGenerated");
    await socket.emitWithAck("send", { chatId: CHAT, message: `문을 ${index + 1}번 두드린다` });
    await answer;
  }
  socket.disconnect();
}

// Each test gets a new backend, because wallets, attendance and mission progress would otherwise
// carry over. The clock starts at 8:00, when attendance is already open.
beforeEach(async () => {
  backend = await startBackend({ scenario: "mission" });
  accessToken = (await backend.signIn()).accessToken ?? "";
  await backend.operate({ clock: "2027-01-05T08:00+09:00", answers: { speed: 9000 } });
});
afterEach(() => backend.stop());

test("verified users can attend once a day, from 6:00 in Seoul", async () => {
  const attend = () => call("/cash/attendance", {});
  const before = await getFree();
  expect(await attend()).toMatchObject({ code: 403, userMessage: "본인인증을 먼저 완료해 주세요" });
  await call("/auth/v2/verifications", { type: "megatalk", birth: "1999-05-17" });
  // The user is verified by now, so the early hour is the only obstacle left.
  await backend.operate({ clock: "2027-01-05T05:59+09:00" });
  expect(await attend()).toMatchObject({ code: 403, userMessage: "출석은 오전 6시부터 할 수 있어요" });

  // Both times belong to the same day, the first at the very minute attendance opens. Only one
  // reward of 350 may be paid.
  for (const clock of ["2027-01-05T06:00+09:00", "2027-01-05T23:59+09:00"]) {
    await backend.operate({ clock });
    await attend();
  }
  expect(await getFree()).toBe(before + 350);
  await backend.operate({ clock: "2027-01-06T06:00+09:00" });
  expect(await call("/cash/attendance")).toMatchObject({ attendanceStatus: "NOT_ATTENDED" });
  await attend();
  expect(await getFree()).toBe(before + 700);
});

test("the mission's steps are completed by the user's actions and rewarded once", async () => {
  const first = await getFree();
  // The scenario starts with the second step finished but not yet claimed.
  expect(await claim(2)).toMatchObject({ cash: { quantity: 300 } });
  // The first claim has moved the mission on to step 3, which is still in progress. Neither the
  // old step nor the new one can be claimed now.
  expect(await claim(2)).toMatchObject({ code: 409 });
  expect(await claim(3)).toMatchObject({ code: 409 });
  expect(await getFree()).toBe(first + 300);

  // This message is sent before the switch to the mission's model and must not count. The four
  // after it are therefore one short of five, and the next one completes the step.
  await chat(1);
  await call(`/gen/v3/chats/${CHAT}`, { chatModelId: "aurora" }, "PATCH");
  await chat(4);
  expect(await getStep()).toBe("3 IN_PROGRESS");
  await chat(1);
  expect(await getStep()).toBe("3 COMPLETE");

  await call("/auth/v2/verifications", { type: "megatalk", birth: "1999-05-17" });
  // Attending during step 3 completes nothing yet. Claiming that step opens the fourth one, which
  // then finds the attendance of the same day.
  await call("/cash/attendance", {});
  await claim(3);
  // An earlier attendance on the same day counts.
  expect(await getStep()).toBe("4 COMPLETE");
  await claim(4);

  // The fifth step needs a different day from the attendance, so a message on the same day leaves
  // it open.
  await chat(1);
  expect(await getStep()).toBe("5 IN_PROGRESS");
  // One minute past midnight is enough, although attendance itself would open only at 6:00.
  await backend.operate({ clock: "2027-01-06T00:01+09:00" });
  await chat(1);
  await claim(5);

  // The app may report step 6 but not step 5, which only a message can complete.
  expect(await call("/tavio/tutorials", { step: 5 })).toMatchObject({ code: 400 });
  await call("/tavio/tutorials", { step: 6 });
  const last = await getFree();
  expect(await claim(6)).toMatchObject({ cash: { quantity: 300 } });
  // The last claim ends the newcomer status, which is checked before the step. Hence 403 here
  // instead of the 409 above.
  expect(await claim(6)).toMatchObject({ code: 403 });
  expect(await getFree()).toBe(last + 300);
  expect(await call("/tavio/profiles")).toMatchObject({ isNewbie: false });
});
