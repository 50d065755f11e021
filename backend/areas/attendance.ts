/*
 * Keeps the days on which users attended and serves the daily check-in with its reward.
 * `createAttendance` holds the state, while the routes decide by the Seoul day and hour whether a
 * user may attend. Reading and posting share `getStatus`, so both agree on who has already
 * attended. A further route suggests stories.
 */
import type { AttendanceRecommendation } from "@/features/attendance/records";
import type { AttendanceStatus } from "@/features/wallet/records";
import type { Area } from "../core/createService";
import { refuse } from "../core/HttpError";
import { lookUp } from "../core/input";
import { getSeoulClock } from "../core/time";
import type { Account } from "./accounts/accounts";
import { presentStory } from "./content/present";
import { findStories } from "./home/findStories";
import { createMissions } from "./missions/missions";
import { getReward } from "./wallet/getReward";

/** Number of earlier attendances of seeded users. */
const SEEDED_COUNTS: Record<string, number> = { "user-jiu": 12, "user-bokja": 96 };

/** Days on which each user has attended. */
export function createAttendance() {
  const days = new Map<string, Set<string>>();
  // For an unknown user this is a new set that isn't in the map yet, so `attend` has to store it.
  const of = (userId: string) => days.get(userId) ?? new Set<string>();
  return {
    hasAttended: (userId: string, day: string) => of(userId).has(day),
    attend: (userId: string, day: string) => days.set(userId, of(userId).add(day)),
    // A set counts a repeated day once. `user-jiu` with two days here gets 12 + 2 = 14.
    count: (userId: string) => (SEEDED_COUNTS[userId] ?? 0) + of(userId).size,
  };
}

const OPENING_HOUR = 6;
const REWARD_DAYS = 30;

const TARGETS: Record<string, string> = { f: "여성향", m: "남성향" };

export const attendanceRoutes: Area = ({ world, services: { cash, tavio } }) => {
  const attendance = world.part(createAttendance);

  const getStatus = (user: Account): AttendanceStatus => {
    // The user's own attendance is checked first, so it wins over the operator's flag.
    if (attendance.hasAttended(user.id, getSeoulClock(world).day)) return "ATTENDED";
    return world.operator.state.hasAttendedElsewhere ? "ATTENDED_BY_ANOTHER_ACCOUNT" : "NOT_ATTENDED";
  };

  cash.get("/attendance", ({ user }) => ({ attendanceStatus: getStatus(user) }));

  cash.post("/attendance", ({ user }) => {
    const { day, hour } = getSeoulClock(world);
    // Hour 5 is refused and hour 6 is accepted.
    if (hour < OPENING_HOUR) throw refuse("출석은 오전 6시부터 할 수 있어요", 403);
    if (!world.verifications.of(user.id).passTypes?.includes("megatalk"))
      throw refuse("본인인증을 먼저 완료해 주세요", 403);
    const status = getStatus(user);
    if (status === "ATTENDED") throw refuse("이미 출석을 완료했어요", 409);
    if (status === "ATTENDED_BY_ANOTHER_ACCOUNT") throw refuse("다른 계정에서 출석체크를 했어요", 409);

    // The checks all come before this line, so a refused request neither stores a day nor grants
    // anything.
    attendance.attend(user.id, day);
    const expiredAt = new Date(Date.now() + REWARD_DAYS * 24 * 60 * 60 * 1000).toISOString();
    world.wallets.grant(user.id, getReward(world, "attendance"), "출석 체크", expiredAt);
    world.part(createMissions).noteAttendance(user.id, day);
    return { cash: { expiredAt } };
  });

  /** Recommends a popular story, together with the user's latest story if there is one. */
  tavio.get("/stories/recommendations/attendance", ({ user, query }): AttendanceRecommendation => {
    const [chat] = world.chats.of(user.id);
    // Leaves out adult stories and the one from the user's first listed chat, which would
    // otherwise appear twice below.
    const popular = findStories(world, user, {
      period: "live",
      target: lookUp(TARGETS, query.gender) ?? "all",
    }).find((story) => !story.isAdult && story !== chat?.story);
    const story = popular && presentStory(world, popular, user);
    if (!chat || !story) return { story };
    const { _id: chatId, messagedAt } = chat;
    return { story, stories: [{ ...presentStory(world, chat.story, user), chatId, messagedAt }, story] };
  });
};
