import type { AlarmSettings } from "@/features/notifications/records";
import type { World } from "../../world";
import { isAuthorBlocked } from "../blocks/blocks";
import { mayFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createAlarmSettings } from "../settings";
import { type AlarmKind, createAlarms } from "./alarms";

type Subject = keyof AlarmSettings["detail"]["socialSettings"];

/** What people hear of each other. Each has a switch in the settings. */
const KINDS: Record<Subject, AlarmKind> = {
  newContent: { category: "system", label: "작품", icon: "new_story" },
  newFeed: { category: "system", label: "피드", icon: "feed" },
  feedNewComment: { category: "comment", label: "댓글", icon: "comment" },
  newFollow: { category: "follow", label: "팔로우", icon: "follow" },
  receiveLike: { category: "like", label: "좋아요", icon: "like" },
  newComment: { category: "comment", label: "댓글", icon: "comment" },
  giftPebbit: { category: "system", label: "선물", icon: "gift" },
  newReply: { category: "comment", label: "댓글", icon: "reply" },
  tasteRecommendation: { category: "system", label: "작품", icon: "new_story" },
};

type News = {
  subject: Subject;
  /** The accounts of whoever did it, and of whoever should know. */
  by: string;
  to: string;
  title: string;
  body: string;
  /** The app's page that it opens. */
  link: string;
  /** A work that it is about: whoever may not find that doesn't hear of it. */
  work?: StoredStory | StoredCharacter;
  /** What may be done again is told once. */
  onceFor?: string;
};

/** Tells somebody of another person's doing, if they wish to hear of such things and of that person. */
export function sendAlarm(world: World, { subject, by, to, title, body, link, work, onceFor }: News) {
  const account = world.accounts.all().find(({ zorliUid }) => zorliUid === to);
  if (!account || by === to || isAuthorBlocked(world, account, by)) return;
  if (work && !mayFind(world, account, work)) return;
  if (!world.part(createAlarmSettings).of(account.id).detail.socialSettings[subject]) return;
  world.part(createAlarms).add(account.id, {
    ...KINDS[subject],
    push: { title, body },
    appLink: `zorlicharacter://${link}`,
    onceFor,
  });
}
