/*
 * Pairs each report type sent to the API with the label shown for it, in separate lists for a room
 * and for a member.
 */
import { PartyChatReportKind, type PartyChatReportType } from "@/features/partyChat/enums";

type Reasons = [type: PartyChatReportType, label: string][];

const ROOM: Reasons = [
  ["invalid_title", "방 제목이 부적절해요"],
  ["spam", "스팸, 광고, 도배 방이에요"],
  ["illegal", "불법적인 내용이 포함되어 있어요"],
  ["etc", "기타"],
];

const MEMBER: Reasons = [
  ["profanity", "욕설, 모욕 등의 발언을 했어요"],
  ["hate_speech", "인종, 성별 등의 혐오 발언을 했어요"],
  ["spam", "광고, 스팸, 피싱을 했어요"],
  ["illegal", "음란성, 불법적 행위를 했어요"],
  ["etc", "기타"],
];

/**
 * Only `PARTYCHAT` selects the room's list; other kinds fall through to the member's.
 */
export const getPartyReportReasons = (kind: PartyChatReportKind): Reasons =>
  kind === PartyChatReportKind.PARTYCHAT ? ROOM : MEMBER;
