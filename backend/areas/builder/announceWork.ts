/*
 * Tells users about a work the first time it is public, in three passes: subscribers of a series
 * that holds it, followers of its author, then accounts whose tastes share a tag with it. The
 * passes go from the most specific reason to the broadest, and they share one `onceFor` key, so
 * their order decides which title somebody who fits several of them sees.
 */
import type { World } from "../../world";
import { sendAlarm } from "../alarms/sendAlarm";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createWorkRestrictions } from "../content/workRestrictions";
import { createFollows } from "../follows";
import { createTastes } from "../home/preferences";
import { describeAuthor } from "../profiles/profiles";
import { findSubscribers } from "../series/notifySubscribers";

/** Notifies users when a work becomes public for the first time. */
export function announceWork(world: World, work: StoredStory | StoredCharacter) {
  const { _id, zorliUid, name, tags = [], visibility } = work;
  const restrictions = world.part(createWorkRestrictions);
  if (visibility !== "public" || restrictions.of(_id).wasPublic) return;
  // Set before any alarm goes out. A work that turns private and public again stops at the check
  // above.
  restrictions.add(_id, { wasPublic: true });

  const alarm = {
    by: zorliUid,
    link: `${"startingSets" in work ? "info" : "single-character"}/${_id}`,
    body: name,
    work,
    // Each user gets the first alarm that fits.
    onceFor: `work ${_id}`,
  };
  for (const { to, series } of findSubscribers(world, _id))
    sendAlarm(world, {
      ...alarm,
      to,
      subject: "newContent",
      title: `‘${series.name}’ 시리즈의 신작이 나왔어요`,
    });

  const { nickname } = describeAuthor(world, zorliUid);
  const follows = world.part(createFollows);
  for (const to of follows.followersOf(zorliUid))
    if (follows.get(to, zorliUid)?.isNotified)
      sendAlarm(world, { ...alarm, to, subject: "newContent", title: `${nickname}님의 신작이 나왔어요` });

  const tastes = world.part(createTastes);
  // Tastes are looked up by account id, but alarms are addressed by `zorliUid`. A work without
  // tags matches nobody.
  for (const account of world.accounts.all())
    if (tastes.of(account.id).some((tag) => tags.includes(tag)))
      sendAlarm(world, {
        ...alarm,
        to: account.zorliUid,
        subject: "tasteRecommendation",
        title: "취향에 맞는 새 작품이 나왔어요",
      });
}
