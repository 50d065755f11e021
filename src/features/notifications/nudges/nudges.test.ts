import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { openAlarmNudge, useAlarmNudgeRequestStore } from "./openAlarmNudge";
import { type AlarmNudgeRequest, AlarmNudgeType } from "./records";
import { useAlarmNudgeStore } from "./useAlarmNudgeStore";

const HOUR = 3_600_000;
const events = { impressionEventName: "imp", ctaClickEventName: "click" };
const reward = { canReceiveMarketingPushReward: true };
const launch: AlarmNudgeRequest = { type: AlarmNudgeType.APP_LAUNCH, params: reward, ...events };
const taste: AlarmNudgeRequest = { type: AlarmNudgeType.TASTE_RECOMMENDATION, params: reward, ...events };
const welcome: AlarmNudgeRequest = {
  type: AlarmNudgeType.WELCOME_PEBBIT,
  params: { nickname: "지우", quantity: 500, expiredAt: "2027.01.31" },
  ...events,
  eventParams: { title: "웰컴", imp_id: "given" },
};

beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse("2027-01-01T10:00:00Z") });
  useAlarmNudgeStore.getState().resetAll();
});
afterEach(() => jest.useRealTimers());

test("nudges have a cooldown, longer for the same type", () => {
  expect(openAlarmNudge(launch)).toBe(true);
  jest.advanceTimersByTime(23 * HOUR);
  expect(openAlarmNudge(welcome)).toBe(false);
  jest.advanceTimersByTime(HOUR);
  expect(openAlarmNudge(welcome)).toBe(true);
  jest.advanceTimersByTime(13 * 24 * HOUR);
  expect(openAlarmNudge(launch)).toBe(false);
  jest.advanceTimersByTime(24 * HOUR);
  expect(openAlarmNudge(launch)).toBe(true);
});

test("a nudge isn't shown after three dismissals", () => {
  const { recordDismiss, resetDismissCount } = useAlarmNudgeStore.getState();
  for (const _time of [1, 2, 3]) recordDismiss(AlarmNudgeType.APP_LAUNCH);
  expect(openAlarmNudge(launch)).toBe(false);
  resetDismissCount(AlarmNudgeType.APP_LAUNCH);
  expect(openAlarmNudge(launch)).toBe(true);
});

test("nudges that offer the reward have their own title and events", () => {
  const open = (request: AlarmNudgeRequest) => {
    useAlarmNudgeStore.getState().resetAll();
    openAlarmNudge(request);
    return useAlarmNudgeRequestStore.getState().request;
  };
  expect(open(taste)).toMatchObject({
    title: "취향저격 작품 소식을 알려드릴까요?",
    impressionEventName: "imp",
    eventParams: { imp_id: expect.any(String) },
    dismissLabel: "나중에",
  });
  useUserProfileStore.setState({ userProfile: reward as never });
  expect(open(welcome)).toMatchObject({
    title: "웰컴 페빗 500개 지급 완료!\n앱 푸시 수신 동의하고 200개 더 받으세요",
    impressionEventName: "imp_app_push_agree_modal",
    eventParams: { feature_name: "notification", imp_id: "given" },
  });
  const news = { ...reward, variant: "socialAlarm" } as const;
  expect(open({ type: AlarmNudgeType.FOLLOW, params: news, ...events })).toMatchObject({
    title: "팔로우한 작가의 소식을 알려드릴까요?",
    canReceiveMarketingPushReward: false,
  });
});
