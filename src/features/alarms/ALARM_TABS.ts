/*
 * Pairs each alarm category with its Korean tab title, in a fixed order.
 */
import type { AlarmCategory } from "./records";

export const ALARM_TABS: { key: AlarmCategory; title: string }[] = [
  { key: "all", title: "전체" },
  { key: "system", title: "소식" },
  { key: "like", title: "좋아요" },
  { key: "comment", title: "댓글" },
  { key: "follow", title: "팔로우" },
];
