import { useGetPebbitInfo } from "./useGetPebbitInfo";

/** Whether the balance covers a price. */
export function useCanPay() {
  const { quantity } = useGetPebbitInfo();
  return (price: number) => quantity >= price;
}
