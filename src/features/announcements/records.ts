/** One of the service's notices. */
export type Announcement = {
  _id: string;
  category: string;
  createdAt: string;
  title: string;
  /** In markdown. */
  content?: { app?: string };
  /** The app shows the first only. */
  buttons?: { app?: { title?: string; targetUrl?: string }[] };
};
