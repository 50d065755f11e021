import { ApiInstance } from "@/services/http/ApiInstance";

export type ProfileDonation = { userId: string; quantity: number };

/** With the same `writeKey` the same gift is given once. */
export const postProfileDonation = ({ userId, quantity }: ProfileDonation, writeKey: string) =>
  ApiInstance.Tavio.post<void>(
    "/profiles/support",
    { receiverUserId: userId, supportQuantity: quantity },
    { headers: { "Idempotency-Key": writeKey } },
  );
