import { REFERRAL_REWARD_PEBBIT } from "@/features/referral/referral";

/** The message by which a friend is invited. */
export const createInvitation = ({ inviteCode, shareUrl }: { inviteCode: string; shareUrl: string }) =>
  [
    "친구가 타비오에 초대했어요 💌",
    "",
    `지금 가입 후 초대 코드를 입력하면 페빗 ${REFERRAL_REWARD_PEBBIT}개를 받아요!`,
    "코드 입력 방법 : MY > [혜택] > 친구초대 > '추천인 입력'",
    `친구 코드 : ${inviteCode}`,
    "",
    `👉 ${shareUrl}`,
  ].join("\n");
