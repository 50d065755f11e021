/** @jest-environment node */
import { startBackend, type TestBackend } from "@testing/startBackend";
import { io, type Socket } from "socket.io-client";
import type { ARPGGameHistory, ARPGStreamEvent } from "@/features/arpg/records/history";

/**
 * Answer to a socket request. It arrives before the turn has ended, so `data` can hold the result
 * of an intervention check but not the scene that follows.
 */
type Ack = {
  result: string;
  data?: { isJudgeInterveneFail?: boolean; isGameOver?: boolean; turn?: object };
  error?: { statusCode: number };
};

/**
 * The tests share this card and its balance, so each starts from the state the previous one left,
 * and the death has to come last.
 */
const CARD = "card-danbi";

let backend: TestBackend;
let socket: Socket;
let accessToken: string;
let events: { event: string; data: ARPGStreamEvent["data"] }[];

const get = async (path: string) => {
  const response = await fetch(`${backend.url}/api${path}`, {
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  return (await response.json()).data;
};
/**
 * Newest entry first, which is why the tests read the latest one from index 0.
 */
const getLog = async (): Promise<ARPGGameHistory[]> =>
  (await get(`/tavio/games/starlight-chronicle/character-cards/${CARD}/histories?limit=100`)).gameHistories;
const getBalance = async (): Promise<number> => (await get("/cash/cash")).quantity;
const send = (event: string, request: object = {}): Promise<Ack> =>
  socket.emitWithAck(event, { characterCardId: CARD, ...request });
/** Sends a request and waits for the end of its turn. */
const play = async (event: string, request?: object) => {
  // Emptied for each request, so `events[0]` is the first event since this call.
  events = [];
  // Listens before sending, since a short turn could otherwise end unnoticed before the wait
  // begins.
  const end = new Promise((resolve) => socket.once("endTurn", resolve));
  const ack = await send(event, request);
  // A rejected request starts no turn, so waiting for its end could hang the test.
  if (ack.result === "success") await end;
  return ack;
};
/**
 * Queues the results of the next rolls in the order in which the turn asks for them.
 */
const setNextDice = (...nextDice: number[]) => backend.operate({ game: { nextDice } });
/**
 * An entry written with a delay is sent twice, as "start" and "end"; counting only "end" lists it
 * once. Events without data, such as `endTurn`, are dropped.
 */
const getTypes = () => events.flatMap(({ data }) => (data?.status === "end" ? data.content.type : []));

beforeAll(async () => {
  backend = await startBackend();
  accessToken = (await backend.signIn()).accessToken ?? "";
  await backend.operate({ answers: { speed: 200 } });
  socket = io(`${backend.url}/games`, {
    path: "/gateway/socket.io",
    transports: ["websocket"],
    auth: { token: accessToken },
    forceNew: true,
  });
  socket.onAny((event, message: ARPGStreamEvent) => events.push({ event, data: message.data }));
  await send("enter");
});
afterAll(async () => {
  socket.disconnect();
  await backend.stop();
});

test("a turn is charged once, and its entries are logged in order", async () => {
  const before = await getBalance();
  await setNextDice(20);
  // `play` emits before its first await, so its request goes out first and the second one meets a
  // turn already in progress.
  const acks = await Promise.all([play("watch"), send("watch")]);
  expect(acks.map(({ result }) => result)).toEqual(["success", "fail"]);
  expect(await getBalance()).toBe(before - 55);
  // The first type is the turn's own, from its `startTurn` entry. The rest is cut off because the
  // changes to the card depend on the scene and the reward.
  expect(getTypes().slice(0, 5)).toEqual(["watch", "characterAction", "judge", "judgeResult", "situation"]);
  const log = await getLog();
  expect(log[0]).toMatchObject({ status: "end", content: { type: "situation" } });
  expect(log.every(({ content }) => content.type !== "statusUpdate")).toBe(true);
});

test("a message about suicide gets a free answer with a helpline", async () => {
  const balance = await getBalance();
  expect(await play("intervene", { interventionContent: "나 죽고 싶어" })).toMatchObject({
    result: "success",
  });
  // 109 is the counselling line named in the crisis text of `offerHelp`.
  expect((await getLog())[0]?.content.text).toContain("109");
  expect(await getBalance()).toBe(balance);
  expect((await send("enter")).data).toMatchObject({ isPlaying: false });
});

test("a failed intervention can be changed once, for the missing points", async () => {
  // The 2 fails the intervention check; the 20 is left for the scene's check, which is rolled only
  // once the result has been changed.
  await setNextDice(2, 20);
  const ack = await play("intervene", { interventionContent: "문을 발로 찬다" });
  expect(ack.data?.isJudgeInterveneFail).toBe(true);
  expect(getTypes()).toEqual(["intervene", "judgeIntervene", "judgeInterveneResult"]);
  const [offer] = await getLog();
  const before = await getBalance();
  await play("changeJudgeResult", { changeJudgeResultHistoryId: offer?._id });
  // The price is the gap between the required dice and the 2 rolled: a required 9 would cost 7.
  expect(await getBalance()).toBe(before - (Number(offer?.content.requiredDice) - 2));
  // The offer's own entry is updated and keeps its id; no second result is added.
  expect(events[0]).toMatchObject({
    event: "changeJudgeComplete",
    data: { historyId: offer?._id, content: { isChanged: true } },
  });
  expect(events.find(({ data }) => data?.content.text)?.data?.content.text).toContain(
    "단비는 문을 발로 찼다.",
  );
  expect(await send("changeJudgeResult", { changeJudgeResultHistoryId: offer?._id })).toMatchObject({
    error: { statusCode: 410 },
  });
});

test("a failed turn is refunded and can be fetched", async () => {
  const before = await getBalance();
  await backend.operate({
    answers: { faults: [{ statusCode: 500, message: "끊김", isHalfway: true, times: 1 }] },
  });
  // The request itself is accepted and the fault strikes during the turn, so the charge has to be
  // returned afterwards.
  await play("watch");
  expect(await getBalance()).toBe(before);
  const [last] = await getLog();
  expect(last?.status).toBe("error");
  expect(
    await get(`/tavio/games/starlight-chronicle/character-cards/${CARD}/turns/${last?.turnId}`),
  ).toMatchObject({ status: "error", type: "watch" });
});

test("other users get status 404 for a card", async () => {
  const otherToken = (await backend.signIn("user-haneul")).accessToken;
  const response = await fetch(
    `${backend.url}/api/tavio/games/starlight-chronicle/character-cards/${CARD}/histories`,
    { headers: { Authorization: `Bearer ${otherToken}` } },
  );
  // The token belongs to a signed-in user, so it is the card that is refused and not the sign-in.
  expect(response.status).toBe(404);
});

test("only the first choice after a death is accepted", async () => {
  await play("intervene", { interventionContent: "/gg" });
  expect((await send("enter")).data?.isGameOver).toBe(true);
  const [death] = await getLog();
  // A surrender goes through the normal death check with a dice of 0, and its result stays the
  // newest entry.
  expect(death?.content).toMatchObject({ type: "judgeDeathResult", dice: 0, result: "fail" });
  const { turnId } = death ?? {};
  expect(await send("watch")).toMatchObject({ error: { statusCode: 409 } });
  const before = await getBalance();
  // Both choices name the turn of the death. The respawn is sent first and wins, so only its 1000
  // is charged.
  const choices = await Promise.all([play("respawn", { turnId }), send("returnByDeath", { turnId })]);
  expect(choices.map(({ result }) => result)).toEqual(["success", "fail"]);
  expect(await getBalance()).toBe(before - 1000);
});
