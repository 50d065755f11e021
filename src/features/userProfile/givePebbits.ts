import { uuid } from "@/lib/uuid";
import { jsonParseSafely } from "@/lib/value";
import { wasAnswered } from "@/services/http/wasAnswered";
import { userStorage } from "@/services/storage/userStorage";
import { type ProfileDonation, postProfileDonation } from "./api/postProfileDonation";

const NAME = "open-gifts";

/** The keys of gifts whose answer is missing: given again, even by way of a reload, they are finished and not paid twice. */
const readOpenGifts = () => jsonParseSafely<Record<string, string>>(userStorage.getString(NAME));

function keep(gift: string, writeKey?: string) {
  const { [gift]: _, ...others } = readOpenGifts();
  userStorage.set(NAME, JSON.stringify(writeKey ? { ...others, [gift]: writeKey } : others));
}

/** Tells whether it has only finished a gift that was given before. */
export async function givePebbits({ userId, quantity }: ProfileDonation): Promise<{ isEarlier: boolean }> {
  const gift = `${userId} ${quantity}`;
  const openKey = readOpenGifts()[gift];
  const writeKey = openKey ?? uuid();
  keep(gift, writeKey);
  try {
    await postProfileDonation({ userId, quantity }, writeKey);
    keep(gift);
    return { isEarlier: openKey !== undefined };
  } catch (error) {
    if (wasAnswered(error)) keep(gift);
    throw error;
  }
}
