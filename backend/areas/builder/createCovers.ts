import { randomUUID } from "node:crypto";
import type { ContentCategory } from "@/lib/contentCategory";
import { createRandom } from "../../covers/random";
import { drawCover } from "./drawCover";
import type { WorkText } from "./WorkText";

type Order = { userId: string; type: ContentCategory; text: WorkText };

/** The covers that authors have had drawn from their words. */
export function createCovers() {
  const orders = new Map<string, Order & { turn: number }>();
  return {
    draw(id: string): Promise<string> | undefined {
      const order = orders.get(id);
      return order && drawCover(order.type === "story", order.text, order.turn);
    },
    /** The path at which the picture will answer: another one each time. */
    order(order: Order): string {
      const id = randomUUID();
      const earlier = [...orders.values()].filter(({ userId }) => userId === order.userId).length;
      // Not every author begins with the same face.
      const turn = Math.floor(createRandom(order.userId).between(0, 60)) + earlier;
      orders.set(id, { ...order, turn });
      return `/cdn/covers/${id}.webp`;
    },
  };
}
