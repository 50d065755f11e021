/*
 * Serves the seeded notices as a list or one by one, and tells whether a user has unseen ones.
 * Opening the list remembers the id of the first notice, and the `noti` route compares it with the
 * current first. This works only while the newest notice is first in the seed.
 */
import dayjs from "dayjs";
import type { Announcement } from "@/features/announcements/records";
import type { Area } from "../core/createService";
import { notFound } from "../core/HttpError";
import { type Notice, notices } from "../seed/community/notices";

const MAX_LIMIT = 100;

/**
 * Button targets that start with "/" become web addresses on the request's own origin, others open
 * in the app. Without a button, `app` stays undefined.
 */
const present = ({ id, category, daysAgo, title, text, button }: Notice, origin: string): Announcement => ({
  _id: id,
  category,
  createdAt: dayjs().subtract(daysAgo, "day").toISOString(),
  title,
  content: { app: text },
  buttons: {
    app: button && [
      {
        title: button.title,
        targetUrl: button.to.startsWith("/") ? origin + button.to : `zorlicharacter://${button.to}`,
      },
    ],
  },
});

/** Latest notice that each user has seen. */
const createLastSeen = () => new Map<string, string | undefined>();

export const announcementRoutes: Area = ({ world, services: { tavio } }) => {
  const lastSeen = world.part(createLastSeen);

  tavio.open.get("/announcements", ({ user, query, request }) => {
    // Any page counts as seeing the latest notice. Visitors who aren't signed in leave no trace.
    if (user) lastSeen.set(user.zorliUid, notices[0]?.id);
    const limit = Math.min(MAX_LIMIT, Math.max(1, Number(query.limit) || 20));
    // Page 3 with a limit of 20 starts at index 40. A limit of 500 is cut to 100.
    const start = (Math.max(1, Number(query.page) || 1) - 1) * limit;
    const origin = `${request.protocol}://${request.host}`;
    return notices.slice(start, start + limit).map((notice) => present(notice, origin));
  });

  /** Whether the user has unseen notices. */
  tavio.get("/announcements/noti", ({ user }) => lastSeen.get(user.zorliUid) !== notices[0]?.id);

  tavio.open.get("/announcements/:id", ({ params, request }) => {
    const notice = notices.find(({ id }) => id === params.id);
    if (!notice) throw notFound("announcement");
    return present(notice, `${request.protocol}://${request.host}`);
  });
};
