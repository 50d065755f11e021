import { randomUUID } from "node:crypto";
import type { ContentCategory } from "@/lib/contentCategory";
import type { ImageSet } from "@/lib/ImageSet";
import { blendPortraits } from "../../covers/blendPortraits";
import { drawScene } from "../../covers/drawScene";
import { placeInScene } from "../../covers/placeInScene";
import { createRandom } from "../../covers/random";
import { sceneKeywords } from "../../seed/coverKeywords";
import { genres } from "../../seed/stories/genres";
import { getPictures } from "../content/workParts";
import { cutSquare, readDrawing } from "../pictures/drawings";
import { getSizes } from "../pictures/settings";
import { chooseLook, findMotifs, pickTurn } from "./chooseLook";
import type { WorkText } from "./WorkText";

/** The chosen cover, or a generated landscape. */
export const getCover = (workId: string, cover: string, shape: "square" | "portrait" = "square"): ImageSet =>
  cover ? getSizes(cover) : getPictures("stories", workId, shape);

/** Top of the face in a drawn cover. */
const FACE_TOP = 245;

const readPortrait = async (name: string) => (await readDrawing(`characters/${name}`)) ?? "";

/** Draws a person and a place that fit the text. Each `turn` gives another picture. */
export async function drawCover(type: ContentCategory, text: WorkText, turn: number): Promise<string> {
  const { name, teaser, situation, genre, tags, cast } = text;
  const about = [name, teaser, tags.join(" "), situation];
  const { face, clothes, rise, ...look } = chooseLook([cast[0]?.manner ?? "", ...about], genre, turn);
  const person = blendPortraits(await readPortrait(face), await readPortrait(clothes), look);
  const scene = pickTurn(turn, findMotifs(sceneKeywords, [...about, genres[genre]]));
  const cover = placeInScene(drawScene(`${name} ${turn}`, scene), person);
  return type === "story" ? cover : cutSquare(cover, FACE_TOP - rise);
}

type Order = { userId: string; type: ContentCategory; text: WorkText };

/** Ordered covers. They are drawn when their address is requested. */
export function createCovers() {
  const orders = new Map<string, Order & { turn: number }>();
  return {
    draw(id: string): Promise<string> | undefined {
      const order = orders.get(id);
      return order && drawCover(order.type, order.text, order.turn);
    },
    /** Returns the address of a new picture. */
    order(order: Order): string {
      const id = randomUUID();
      const previous = [...orders.values()].filter(({ userId }) => userId === order.userId).length;
      // Start at a different face for each user.
      const turn = Math.floor(createRandom(order.userId).between(0, 60)) + previous;
      orders.set(id, { ...order, turn });
      return `/cdn/covers/${id}.webp`;
    },
  };
}
