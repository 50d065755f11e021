import { sendOnce } from "@/services/http/sendOnce";
import { type ProfileDonation, postProfileDonation } from "./api/postProfileDonation";

/** Tells whether it has only finished a gift that was given before. */
export const givePebbits = (gift: ProfileDonation) =>
  sendOnce({ to: `gift ${gift.userId} ${gift.quantity}` }, (writeKey) => postProfileDonation(gift, writeKey));
