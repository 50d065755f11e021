/*
 * Serves a user's invite code, share link and referral status, and lets a new user claim a reward
 * with someone's code. A claim passes a row of refusals and ends in `rewardReferral`, which writes
 * to the same invitation store that the other routes read. The claim handler has no `await`, so
 * two claims can't interleave between check and record.
 */
import type { ReferralClaimResult, ReferralStatus } from "@/features/referral/records";
import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import { getSeoulClock } from "../../core/time";
import type { Account } from "../accounts/accounts";
import { createReferrals, DAY_MS, REWARD, rewardReferral } from "./referrals";

const MONTHLY_LIMIT = 50;

export const referralRoutes: Area = ({ world, services: { cash } }) => {
  const referrals = world.part(createReferrals);

  const checkIdentity = ({ id }: Account) => {
    if (!world.verifications.of(id).passTypes?.includes("megatalk"))
      throw refuse("본인인증을 먼저 완료해 주세요", 403);
  };
  // Stored dates are in UTC, so each is converted before comparing: 2024-04-30T15:30Z is already
  // May in Seoul.
  const countOfMonth = (userId: string) => {
    const month = getSeoulClock(world).day.slice(0, 7);
    return referrals.by(userId).filter(({ date }) => getSeoulClock(world, date).day.startsWith(month)).length;
  };

  cash.get("/referral/my-code", ({ user }) => {
    checkIdentity(user);
    return { inviteCode: referrals.getCode(user.id) };
  });

  cash.get("/referral/share-link", ({ user, request }) => {
    checkIdentity(user);
    const { protocol, host } = request;
    return { shareUrl: `${protocol}://${host}/referral?ref_code=${referrals.getCode(user.id)}` };
  });

  // Numbers are given before expired rewards are dropped, so they stay stable: if the first of
  // three has expired, the list shows 3 and 2, newest first. A part of a day counts as a whole
  // one, so 2.4 days left gives 3.
  cash.get(
    "/referral/status",
    ({ user }): ReferralStatus => ({
      rewards: referrals
        .by(user.id)
        .map(({ _id, expiredAt }, index) => ({
          _id,
          sequence: index + 1,
          rewardQuantity: REWARD,
          rewardExpiredAt: expiredAt,
          dDay: Math.ceil((Date.parse(expiredAt) - Date.now()) / DAY_MS),
        }))
        .filter(({ dDay }) => dDay > 0)
        .reverse(),
      monthlyReferralCount: countOfMonth(user.id),
      monthlyLimit: MONTHLY_LIMIT,
    }),
  );

  cash.post("/referral/claim-reward", ({ user, body }): ReferralClaimResult => {
    // A missing code becomes "UNDEFINED", which has nine letters and so matches no code.
    const code = String(body.inviteCode).toUpperCase();
    // Comes before the age check, so a repeated claim gets 409 even after the first day.
    if (referrals.hasBeenInvited(user.id)) throw refuse("추천인 코드는 한 번만 입력할 수 있어요", 409);
    if (Date.now() - Date.parse(user.createdAt) >= DAY_MS)
      throw refuse("가입 후 24시간이 지나 코드를 입력할 수 없어요", 403);
    checkIdentity(user);
    // Codes aren't stored, so this hashes account ids until one fits.
    const inviter = world.accounts.all().find(({ id }) => referrals.getCode(id) === code);
    if (!inviter) throw refuse("없는 초대 코드예요. 다시 확인해 주세요", 404);
    if (inviter.id === user.id) throw refuse("내 초대 코드는 입력할 수 없어요", 400);
    // Counts the inviter's invitations, not the claimer's: with 49 the claim passes, with 50 it is
    // refused.
    if (countOfMonth(inviter.id) >= MONTHLY_LIMIT)
      throw refuse("이번 달 초대가 모두 끝난 코드예요. 다른 친구의 코드를 입력해 주세요", 409);

    const rewardExpiredAt = rewardReferral(world, { inviterId: inviter.id, invitedId: user.id });
    return { refereeRewardQuantity: REWARD, rewardExpiredAt };
  });
};
