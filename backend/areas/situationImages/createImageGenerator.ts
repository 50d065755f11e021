/*
 * Sells one picture for a chat answer and draws it in the background. The caller receives the
 * running record at once, and that same object is later changed in place to completed or failed,
 * so it must stay in the answer's list for the result to show. Payment comes before the record is
 * added, and a failed drawing gives exactly that payment back.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { SituationImage } from "@/features/chat/records";
import { USUAL_COSTS } from "@/lib/USUAL_COSTS";
import { refuse } from "../../core/HttpError";
import { spreadEvenly } from "../../core/spreadEvenly";
import type { World } from "../../world";
import type { DirectoryRoom } from "../chats/createRoomDirectory";
import { createPicture } from "./createPicture";

const DRAWING_MS = 9000;
const MAX_PICTURES = 5;

type Place = {
  room: DirectoryRoom;
  /** Pictures of the answer. */
  images: SituationImage[];
};

/** Generates paid pictures. Failed ones are refunded. */
export function createImageGenerator(world: World) {
  const willFail = spreadEvenly(() => world.operator.state.storyteller.failedPictures);

  return function generate(userId: string, { room: { _id, work }, images }: Place) {
    // Nothing awaits between this check and the push below, so two simultaneous requests cannot
    // both get past it.
    if (images.some(({ status }) => status === "running")) throw refuse("이미 이미지를 그리고 있어요", 409);
    if (images.filter(({ status }) => status === "completed").length >= MAX_PICTURES)
      throw refuse("이미지는 5장까지 만들 수 있어요", 409);
    const paid = world.wallets.spend(userId, USUAL_COSTS.situationImageCost, "상황별 이미지");
    if (!paid) throw refuse("페빗가 부족해요", 402);

    const image: SituationImage = { requestId: randomUUID(), status: "running" };
    images.push(image);
    const hasFailed = willFail();
    const draw = async () => {
      const milliseconds = DRAWING_MS / world.operator.state.storyteller.speed;
      await wait(milliseconds, undefined, { ref: false });
      if (hasFailed) {
        world.wallets.giveBack(userId, paid);
        Object.assign(image, { status: "failed", imageId: randomUUID() });
        return;
      }
      // The new record brings its own requestId, so the first one is put back; the caller already
      // holds it.
      Object.assign(image, createPicture(work), { requestId: image.requestId });
      world.newlyCollected.add(`${userId} images ${work._id}`);
      world.live.tell(_id, "imageCollected");
    };
    void draw();
    return image;
  };
}
