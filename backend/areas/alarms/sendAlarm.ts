import type { AlarmSettings } from "@/features/notifications/records";
import type { World } from "../../world";
import { isAuthorBlocked } from "../blocks/blocks";
import { canFind } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createAlarmSettings } from "../settings";
import { type AlarmKind, createAlarms } from "./alarms";

type Subject = keyof AlarmSettings["detail"]["socialSettings"];

/** Notifications about other users by their setting. */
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

type Notification = {
  subject: Subject;
  /** Ids of the acting and of the notified user. */
  by: string;
  to: string;
  title: string;
  body: string;
  /** The app's page to open. */
  link: string;
  /** Users who can't find this work aren't notified. */
  work?: StoredStory | StoredCharacter;
  /** Prevents a second notification for repeated actions. */
  onceFor?: string;
};

/** Notifies a user about another one's action, unless they turned it off or blocked that user. */
export function sendAlarm(world: World, { subject, by, to, title, body, link, work, onceFor }: Notification) {
  const account = world.accounts.all().find(({ zorliUid }) => zorliUid === to);
  if (!account || by === to || isAuthorBlocked(world, account, by)) return;
  if (work && !canFind(world, account, work)) return;
  if (!world.part(createAlarmSettings).of(account.id).detail.socialSettings[subject]) return;
  world.part(createAlarms).add(account.id, {
    ...KINDS[subject],
    push: { title, body },
    appLink: `zorlicharacter://${link}`,
    onceFor,
  });
}
