/*
 * Registers the endpoints that subscribe a user to a series, cancel that, and report the series.
 * The handlers look the series up with findSeries before they change or file anything.
 * Subscriptions are kept as "userId seriesId" texts in a set, while the series has its own
 * counter, so both must change together.
 */
import type { Area } from "../../core/createService";
import { badRequest } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { fileReport } from "../reports";
import { createSeries } from "./createSeries";
import { findSeries } from "./findSeries";

const REASONS = ["harmful", "malicious", "copyright_infringement", "etc"];

/** Subscriptions and reports. */
export const seriesReaderRoutes: Area = ({ world, services: { tavio } }) => {
  const { subscriptions } = world.part(createSeries);

  const subscribe = (id: string, user: Account, isSubscribed: boolean) => {
    const series = findSeries(world, id, user);
    const key = `${user.id} ${id}`;
    // Compares with the set before the set changes. A repeated POST finds the key there and leaves
    // the counter alone, so 4 subscribers become 5 but not 6.
    if (isSubscribed !== subscriptions.has(key)) series.subscriberCount += isSubscribed ? 1 : -1;
    if (isSubscribed) subscriptions.add(key);
    else subscriptions.delete(key);
    return { isSubscribed, subscriberCount: series.subscriberCount };
  };
  tavio.post("/story-series/:id/subscription", ({ user, params }) => subscribe(params.id, user, true));
  tavio.delete("/story-series/:id/subscription", ({ user, params }) => subscribe(params.id, user, false));

  tavio.post("/story-series/:id/report", ({ user, params, body }) => {
    const { _id } = findSeries(world, params.id, user);
    const { reportType, reportReason } = body;
    if (!REASONS.includes(reportType)) throw badRequest("reportType is missing");
    // The type "etc" says nothing by itself, so it needs a text that isn't blank.
    if (reportType === "etc" && !String(reportReason ?? "").trim())
      throw badRequest("reportReason is missing");
    fileReport(world, {
      by: user.id,
      about: `series/${_id}`,
      type: reportType,
      text: reportReason && String(reportReason).slice(0, 500),
    });
  });
};
