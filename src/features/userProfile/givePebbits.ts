import { uuid } from "@/lib/uuid";
import { wasAnswered } from "@/services/http/wasAnswered";
import { type ProfileDonation, postProfileDonation } from "./api/postProfileDonation";

/** The last gift, while its answer is missing: given again, it is finished and not paid twice. */
let openGift: (ProfileDonation & { writeKey: string }) | undefined;

export async function givePebbits({ userId, quantity }: ProfileDonation): Promise<void> {
  const isSame = openGift?.userId === userId && openGift.quantity === quantity;
  const gift = isSame && openGift ? openGift : { userId, quantity, writeKey: uuid() };
  openGift = gift;
  try {
    await postProfileDonation(gift, gift.writeKey);
    openGift = undefined;
  } catch (error) {
    if (wasAnswered(error)) openGift = undefined;
    throw error;
  }
}
