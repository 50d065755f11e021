/** A notification, with the texts of its push message. */
export type Alarm = {
  _id: string;
  label: string;
  createdAt: string;
  push: { title: string; body: string };
  isRead: boolean;
  iconUrl: string;
  appLink: string;
};

export type AlarmPage = { alarms?: Alarm[] };

export type AlarmCategory = "all" | "system" | "like" | "comment" | "follow";
