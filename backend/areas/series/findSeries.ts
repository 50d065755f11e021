import { notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { maySeeAdult } from "../content/present";
import { createSeries, type StoredSeries } from "./createSeries";

/** Unpublished ones are their owner's alone, adult ones for verified adults. */
export const maySeeSeries = (world: World, series: StoredSeries, user?: Account): boolean =>
  series.zorliUid === user?.zorliUid ||
  (series.isPublished && (!series.isAdultOnly || maySeeAdult(world, user)));

export function findSeries(world: World, id: string, user?: Account): StoredSeries {
  const series = world.part(createSeries).all.get(id);
  if (!series || !maySeeSeries(world, series, user)) throw notFound("series");
  return series;
}
