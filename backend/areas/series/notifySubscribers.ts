/*
 * Tells the subscribers of a series about stories added to it, with an alarm for each subscriber
 * and story. The series is looked up anew through the story, so it must be saved before; an
 * unpublished one yields no recipients.
 */
import type { World } from "../../world";
import { sendAlarm } from "../alarms/sendAlarm";
import { createSeries, type StoredSeries } from "./createSeries";

/** Subscribers of a story's series, if it is published. */
export function findSubscribers(world: World, storyId: string) {
  const { all, subscriptions } = world.part(createSeries);
  // The first match is enough, since saving a series takes its stories out of the others.
  const series = [...all.values()].find(
    ({ isPublished, storyIds }) => isPublished && storyIds.includes(storyId),
  );
  if (!series) return [];
  return world.accounts
    .all()
    .filter(({ id }) => subscriptions.has(`${id} ${series._id}`))
    .map(({ zorliUid: to }) => ({ to, series }));
}

/** Notifies subscribers about new stories in a series. */
export function notifySubscribers(world: World, { _id, zorliUid }: StoredSeries, addedIds: string[]) {
  for (const id of addedIds) {
    const work = world.catalogue.stories.get(id);
    // Ids without a story are skipped rather than failing the edit.
    if (!work) continue;
    for (const { to, series } of findSubscribers(world, id))
      sendAlarm(world, {
        subject: "newContent",
        by: zorliUid,
        to,
        title: `‘${series.name}’ 시리즈에 작품이 더해졌어요`,
        body: work.name,
        link: `info/${id}`,
        work,
        onceFor: `series ${_id} ${id}`,
      });
  }
}
