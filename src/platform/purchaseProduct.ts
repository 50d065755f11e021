import axios from "axios";
import { ENV } from "./env";

type Purchase = {
  productId: string;
  /** Token of the account that receives the product. */
  accessToken: string | undefined;
  headers?: Record<string, string>;
};

/** Buys a product in the phone's store. The local backend simulates it. */
export async function purchaseProduct({ productId, accessToken, headers }: Purchase): Promise<void> {
  const url = `${ENV.DEVICE_STORE_URL}/purchases`;
  await axios.post(url, { productId }, { headers: { ...headers, Authorization: `Bearer ${accessToken}` } });
}
