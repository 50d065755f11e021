import { HttpError } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { sendAlarm } from "../alarms/sendAlarm";
import { isAuthorBlocked } from "../blocks/blocks";
import { describeAuthor } from "../profiles/profiles";

const refuse = (statusCode: number, message: string, userMessage: string) =>
  new HttpError(statusCode, message, { userMessage });

type Gift = {
  /** `zorliUid` of the receiver. */
  to: string;
  amount: number;
  /** Path of the page where the gift was made. */
  link: string;
};

/** Transfers pebbits and notifies the receiver. Throws before any transfer if the gift isn't allowed. */
export function giveGift(world: World, giver: Account, { to, amount, link }: Gift) {
  const author = describeAuthor(world, to);
  const { isWithdrawn, userId: id = "", isCertifiedCreator: isCertified } = author;
  if (isWithdrawn) throw refuse(403, "Has left", "탈퇴한 작가님에게는 선물할 수 없어요");
  if (to === giver.zorliUid)
    throw refuse(403, "Giver and receiver are the same", "나에게는 선물할 수 없어요");
  if (isAuthorBlocked(world, giver, to))
    throw refuse(403, "Blocked by the giver", "내가 차단한 분이에요. 차단 관리에서 해제할 수 있어요");
  // The message doesn't reveal that the receiver has blocked the giver.
  const receiver = world.accounts.find(id);
  if (isAuthorBlocked(world, receiver, giver.zorliUid))
    throw refuse(403, "Takes no gifts", "지금은 선물할 수 없는 분이에요");
  const { nickname } = describeAuthor(world, giver.zorliUid);
  const receiving = { id, isCertified, nickname: author.nickname };
  if (!world.wallets.give({ id: giver.id, nickname }, receiving, amount))
    throw refuse(402, "Too few paid pebbits", "유료 페빗가 부족해요. 충전한 뒤 다시 선물해 주세요");
  sendAlarm(world, {
    subject: "giftPebbit",
    by: giver.zorliUid,
    to,
    title: `${nickname}님이 페빗 ${amount.toLocaleString("en-US")}개를 선물했어요`,
    body: "마음이 담긴 선물이 도착했어요",
    link,
  });
}
