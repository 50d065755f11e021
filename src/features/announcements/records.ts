export type Announcement = {
  _id: string;
  category: string;
  createdAt: string;
  title: string;
  /** Markdown. */
  content?: { app?: string };
  /** Only the first one is shown. */
  buttons?: { app?: { title?: string; targetUrl?: string }[] };
};
