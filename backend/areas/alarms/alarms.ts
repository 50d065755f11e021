/*
 * Keeps the alarms of each user in memory and serves them in pages. Seeds become stored alarms
 * through `getKind` and `getLink`, while later ones arrive through `add`, which puts them in
 * front. The routes and other callers reach the same store through `world.part`. Reading a page
 * changes state: it marks the shown alarms as read, and the first page also resets what counts as
 * new.
 */
import dayjs from "dayjs";
import type { Alarm, AlarmCategory, AlarmPage } from "@/features/alarms/records";
import type { Area } from "../../core/createService";
import { alarms as seeds } from "../../seed/community/alarms";

export type AlarmKind = { category: AlarmCategory; label: string; icon: string };
/** Alarms with the same `onceFor` are only added once. */
type StoredAlarm = Alarm & { category: AlarmCategory; onceFor?: string };
type NewAlarm = Partial<AlarmKind> & Pick<StoredAlarm, "push" | "appLink" | "onceFor">;

/**
 * Social seeds are sorted by the wording of their title, and the first match wins. A title with
 * both 답글 and 댓글 therefore gets the reply icon.
 */
const getKind = ({ kind, title, to }: (typeof seeds)[number]): AlarmKind => {
  if (kind === "social") {
    if (/팔로우했어요$/.test(title)) return { category: "follow", label: "팔로우", icon: "follow" };
    if (/좋아해요$/.test(title)) return { category: "like", label: "좋아요", icon: "like" };
    if (/답글/.test(title)) return { category: "comment", label: "댓글", icon: "reply" };
    if (/댓글/.test(title)) return { category: "comment", label: "댓글", icon: "comment" };
    if (/피드|설문/.test(title)) return { category: "system", label: "피드", icon: "feed" };
    return { category: "system", label: "작품", icon: "new_story" };
  }
  if (kind === "benefits") {
    return { category: "system", label: "혜택", icon: to === "attendance" ? "attendance" : "pebbit" };
  }
  if (kind === "news") return { category: "system", label: "소식", icon: "notice" };
  // The `typeof` check has to come first, since `in` throws on a string.
  if (typeof to === "object" && "character" in to)
    return { category: "system", label: "캐릭터 메시지", icon: "comment" };
  return { category: "system", label: "안내", icon: "badge" };
};

/**
 * Strings are handled before the `in` checks for the same reason. Whatever matches none of the
 * keys is taken as a notice.
 */
function getLink(to: (typeof seeds)[number]["to"]): string {
  if (to === "attendance") return "mega-talk/free";
  if (typeof to === "string") return "mega-talk";
  if ("story" in to) return `info/${to.story}`;
  if ("character" in to) return `single-character/${to.character}`;
  if ("profile" in to) return `user/${to.profile}`;
  if ("post" in to) return `feed/${to.post}`;
  return `announcements/${to.notice}`;
}

const toAlarm = (seed: (typeof seeds)[number], index: number): StoredAlarm => {
  // The icon name is split off because the stored alarm holds a full `iconUrl` instead.
  const { icon, ...kind } = getKind(seed);
  return {
    ...kind,
    _id: `alarm-${index + 1}`,
    createdAt: dayjs()
      .subtract(...seed.ago)
      .toISOString(),
    push: { title: seed.title, body: seed.text },
    // Older alarms are read.
    isRead: dayjs()
      .subtract(1, "day")
      .isAfter(dayjs().subtract(...seed.ago)),
    iconUrl: `/cdn/alarm-icons/${icon}.webp`,
    appLink: `zorlicharacter://${getLink(seed.to)}`,
  };
};

/** Alarms of all users, latest first. */
export function createAlarms() {
  // Seeds aren't sorted here, so they must already be listed latest first.
  const alarms = new Map<string, StoredAlarm[]>([["user-jiu", seeds.map(toAlarm)]]);
  // Times are ISO strings in UTC, so comparing them as text follows their order in time. A user
  // who never opened the list has "", which is before every date.
  const openedAt = new Map<string, string>();
  const of = (userId: string) => alarms.get(userId) ?? [];
  return {
    /** Whether there are new alarms since the list was last opened. */
    hasNew: (userId: string) =>
      of(userId).some(({ createdAt, isRead }) => !isRead && createdAt > (openedAt.get(userId) ?? "")),
    /** Returns a page of alarms, then marks them as read. */
    read(userId: string, type: string | undefined, { page, limit }: { page: number; limit: number }) {
      // Only page 1 counts as opening the list. Unread alarms on later pages then no longer count
      // as new, because they are older than this moment.
      if (page === 1) openedAt.set(userId, new Date().toISOString());
      const chosen = of(userId).filter(({ category }) => !type || category === type);
      // Page 3 with a limit of 20 takes the indexes 40 to 59. A page past the end is empty.
      const shown = chosen.slice((page - 1) * limit, page * limit);
      // The copies must be made before the loop below, or the answer would show each alarm as
      // already read. They also leave out the two internal fields.
      const answer: Alarm[] = shown.map(({ category: _category, onceFor: _onceFor, ...alarm }) => alarm);
      for (const alarm of shown) alarm.isRead = true;
      return answer;
    },
    add(
      userId: string,
      { category = "system", label = "소식", icon = "notice", onceFor, ...texts }: NewAlarm,
    ) {
      const known = of(userId);
      // Alarms without `onceFor` are never treated as repeated.
      if (onceFor && known.some((alarm) => alarm.onceFor === onceFor)) return;
      // Numbering by length works as long as alarms are never removed: after 45 alarms the next is
      // `alarm-46`. Ids are unique per user only.
      const alarm: StoredAlarm = {
        ...texts,
        _id: `alarm-${known.length + 1}`,
        category,
        label,
        createdAt: new Date().toISOString(),
        isRead: false,
        iconUrl: `/cdn/alarm-icons/${icon}.webp`,
        onceFor,
      };
      alarms.set(userId, [alarm, ...known]);
    },
  };
}

export const alarmRoutes: Area = ({ world, services: { tavio } }) => {
  const alarms = world.part(createAlarms);
  tavio.get("/alarm/check", ({ user }) => alarms.hasNew(user.id));
  tavio.get("/alarm", ({ user, query }): AlarmPage => {
    // Missing, zero or unreadable numbers fall back to page 1 and a limit of 20, and negative ones
    // become 1.
    const page = Math.max(1, Number(query.page) || 1);
    const limit = Math.max(1, Number(query.limit) || 20);
    return { alarms: alarms.read(user.id, query.type, { page, limit }) };
  });
};
