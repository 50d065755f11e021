import { placeOrder } from "@/services/http/placeOrder";

type Donation = { userId: string; quantity: number };

export const getGiftPlace = (receiver?: { userId: string }) => `gift ${receiver?.userId}`;

export const postProfileDonation = ({ userId, quantity }: Donation) =>
  placeOrder<void>({
    service: "Tavio",
    url: "/profiles/support",
    data: { receiverUserId: userId, supportQuantity: quantity },
    place: getGiftPlace({ userId }),
  });
