/*
 * Posts a donation, renaming `userId` and `quantity` to the server's field names and passing the
 * caller's request options on.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiInstance } from "@/services/http/ApiInstance";

export type ProfileDonation = { userId: string; quantity: number };

export const postProfileDonation = ({ userId, quantity }: ProfileDonation, options?: AxiosRequestConfig) =>
  ApiInstance.Tavio.post<void>(
    "/profiles/support",
    { receiverUserId: userId, supportQuantity: quantity },
    options,
  );
