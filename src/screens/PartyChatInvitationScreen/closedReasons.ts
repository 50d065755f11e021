/*
 * Decides whether an invitation is still open, and if not, which message and icon take its place.
 * The conditions sit in an ordered table of predicates and texts, and the lookup returns the text
 * of the first predicate that holds, or undefined when the party and its story pass them all.
 */
import CircleAlert from "lucide-react-native/icons/circle-alert";
import Lock from "lucide-react-native/icons/lock";
import type { ComponentType } from "react";
import type { PartyChatInfo } from "@/features/partyChat/records";

export type ClosedReason = { title: string; subtitle: string; Icon: ComponentType };

const MAKE_ONE = "다른 스토리로 파티챗을 직접 만들어 보세요.";

export const NOT_FOUND: ClosedReason = {
  title: "파티챗을 찾을 수 없어요",
  subtitle: "다른 스토리로 파티챗을 직접 만들어 보세요",
  Icon: CircleAlert,
};

/**
 * Order matters because the first match wins: a deleted party whose story is also private gets the
 * text about the deleted party. A party that is playing or full matches nothing here;
 * useStartPartyChat turns it away on the press of the button.
 */
const REASONS: [applies: (party: PartyChatInfo) => boolean, reason: ClosedReason][] = [
  [
    ({ status }) => status === "deleted",
    { title: "파티챗이 삭제됐어요", subtitle: MAKE_ONE, Icon: CircleAlert },
  ],
  [
    ({ story }) => story.status === "blocked",
    {
      title: "스토리가 이용이 제한됐어요",
      subtitle:
        "스토리가 운영 정책에 부합하지 않아 이용이 제한됐어요.\n제작자가 수정을 완료하면 다시 파티챗을 할 수 있어요.",
      Icon: CircleAlert,
    },
  ],
  [
    ({ story }) => story.status === "deleted",
    {
      title: "스토리가 삭제됐어요",
      subtitle: `스토리가 삭제되어 파티챗을 할 수 없어요.\n${MAKE_ONE}`,
      Icon: CircleAlert,
    },
  ],
  [
    ({ story }) => story.visibility === "private",
    {
      title: "스토리가 비공개로 변경됐어요",
      subtitle: `스토리가 비공개로 변경되어\n파티챗을 할 수 없어요.\n${MAKE_ONE}`,
      Icon: Lock,
    },
  ],
];

/** Why nobody can join a party any more, if so. */
export const getClosedReason = (party: PartyChatInfo): ClosedReason | undefined =>
  REASONS.find(([applies]) => applies(party))?.[1];
