import { ApiInstance } from "@/services/http/ApiInstance";

export const postProfileDonation = ({ userId, quantity }: { userId: string; quantity: number }) =>
  ApiInstance.Tavio.post<void>("/profiles/support", { receiverUserId: userId, supportQuantity: quantity });
