import { useQuery } from "@tanstack/react-query";
import { getBalanceAutoPurchase } from "./api/getBalanceAutoPurchase";
import { getTermAutoPurchase } from "./api/getTermAutoPurchase";

/** The plan that buys when few pebbits are left. */
export const useGetBalanceAutoPurchase = () =>
  useQuery({ queryKey: ["getAutoPurchase", "balance"], queryFn: getBalanceAutoPurchase });

/** The plan that buys once a month. */
export const useGetTermAutoPurchase = () =>
  useQuery({ queryKey: ["getAutoPurchase", "term"], queryFn: getTermAutoPurchase });
