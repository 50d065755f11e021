/*
 * Sends the alarms about a new work in three passes: to subscribers of its series, to followers of
 * its author who have notifications switched on, and to accounts with a taste among its tags. The
 * passes don't leave out each other's recipients, so a person can come up in several; the
 * `onceFor` key in `news` marks all these alarms as the same news.
 */
import type { ContentCategory } from "@/lib/contentCategory";
import type { World } from "../../world";
import { sendAlarm } from "../alarms/sendAlarm";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createFollows } from "../follows";
import { createTastes } from "../home/taste";
import { describeAuthor } from "../profiles/profiles";
import { findSubscribers } from "../series/tellSubscribers";

/** Tells of a new work whoever wishes to hear of its series, its author or its kind: each of them once. */
export function tellFollowers(world: World, type: ContentCategory, work: StoredStory | StoredCharacter) {
  // Without tags the list is empty, so the last pass finds nobody.
  const { _id, zorliUid, name, tags = [] } = work;
  const { nickname } = describeAuthor(world, zorliUid);
  const follows = world.part(createFollows);
  const tastes = world.part(createTastes);
  const news = {
    by: zorliUid,
    link: `${type === "story" ? "info" : "single-character"}/${_id}`,
    work,
    onceFor: `work ${_id}`,
  };
  for (const { to, series } of findSubscribers(world, _id))
    sendAlarm(world, {
      ...news,
      to,
      subject: "newContent",
      title: `‘${series.name}’ 시리즈의 신작이 나왔어요`,
      body: name,
    });
  for (const to of follows.followersOf(zorliUid))
    if (follows.get(to, zorliUid)?.isNotified)
      sendAlarm(world, {
        ...news,
        to,
        subject: "newContent",
        title: `${nickname}님의 신작이 나왔어요`,
        body: name,
      });
  // One shared tag is enough. Tastes are looked up by the account's `id`, but the alarm is
  // addressed to its `zorliUid`.
  for (const account of world.accounts.all())
    if (tastes.of(account.id).some((tag) => tags.includes(tag)))
      sendAlarm(world, {
        ...news,
        to: account.zorliUid,
        subject: "tasteRecommendation",
        title: "취향에 맞는 새 작품이 나왔어요",
        body: name,
      });
}
