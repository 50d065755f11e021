/*
 * Lets a user buy pictures for one assistant answer, ask how a picture is getting on and delete
 * it. Each route first looks up the answer in the user's own rooms, and all of them work on that
 * answer's images array. Generating adds a running record that a background timer later changes in
 * place, so the status route sees the result by reading the same object. The client follows a
 * picture by requestId while it is drawn and deletes it by imageId.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import { DEFAULT_COSTS } from "@/lib/prices";
import type { Area } from "../../core/createService";
import { HttpError, notFound, refuse } from "../../core/HttpError";
import { spreadEvenly } from "../../core/spreadEvenly";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { DirectoryRoom } from "../chats/rooms";
import { getPlayError } from "../content/access";
import { createSituationImage, drawSituation } from "./drawSituation";

const DRAWING_MS = 9000;
const MAX_PICTURES = 5;

type Place = {
  room: DirectoryRoom;
  /** Pictures of the answer. */
  images: SituationImage[];
};

/** Generates paid pictures. Failed ones are refunded. */
function createImageGenerator(world: World) {
  const willFail = spreadEvenly(() => world.operator.state.answers.failedPictures);

  return function generate(userId: string, { room: { _id, work }, images }: Place) {
    if (images.some(({ status }) => status === "running")) throw refuse("이미 이미지를 그리고 있어요", 409);
    // Failed pictures do not count towards the limit, so a refunded attempt can be repeated.
    if (images.filter(({ status }) => status === "completed").length >= MAX_PICTURES)
      throw refuse("이미지는 5장까지 만들 수 있어요", 409);
    const paid = world.wallets.spend(userId, DEFAULT_COSTS.situationImageCost, "상황별 이미지");
    if (!paid) throw refuse("페빗가 부족해요", 402);

    const image: SituationImage = { requestId: randomUUID(), status: "running" };
    images.push(image);
    // The outcome is settled before the wait, so changing the failure setting during drawing does
    // not affect this picture.
    const hasFailed = willFail();
    const draw = async () => {
      const milliseconds = DRAWING_MS / world.operator.state.answers.speed;
      // With ref off, a pending drawing does not keep the Node process alive. At speed 20 the wait
      // is 9000 / 20 = 450 ms.
      await wait(milliseconds, undefined, { ref: false });
      if (hasFailed) {
        world.wallets.giveBack(userId, paid);
        // A failed picture gets an imageId too, because the delete route finds pictures by it.
        Object.assign(image, { status: "failed", imageId: randomUUID() });
        return;
      }
      Object.assign(image, createSituationImage(work), { requestId: image.requestId });
      world.newlyCollected.add(`${userId} images ${work._id}`);
      world.live.emit(_id, "imageCollected");
    };
    void draw();
    return image;
  };
}

/** Pictures for single answers. */
export const situationImageRoutes: Area = ({ world, pictures, services: { gen } }) => {
  pictures.add("situations", drawSituation);
  const generate = createImageGenerator(world);

  const findAnswer = (user: Account, { type, chatId, messageId }: SituationImageTarget) => {
    const room = world.rooms.find(type, user.id, chatId);
    const message = room?.messages.find(({ _id, role }) => _id === messageId && role === "assistant");
    if (!room || !message) throw notFound("message");
    // The array is stored on the message itself; a temporary one would lose the pictures pushed
    // into it.
    message.situationImages ??= [];
    return { room, images: message.situationImages };
  };

  gen.post("/situation-images/generate", ({ user, body }) => {
    const answer = findAnswer(user, body);
    const { room } = answer;
    // This and the play check come before generate, so a refused request costs nothing.
    if (room.work.isAdult) throw refuse("이미지를 만들 수 없는 작품이에요", 403);
    const work = world.catalogue[room.work.folder].get(room.work._id);
    const obstacle = work && getPlayError(world, user, work);
    if (obstacle) throw new HttpError(403, obstacle, { userMessage: obstacle });
    const { requestId } = generate(user.id, answer);
    return { requestId };
  });

  gen.get("/situation-images/status", ({ user, query }) => {
    const image = findAnswer(user, query).images.find(({ requestId }) => requestId === query.requestId);
    if (!image) throw notFound("image");
    return { status: image.status };
  });

  gen.post("/situation-images/delete", ({ user, body }) => {
    const { images } = findAnswer(user, body);
    // A running picture has no imageId yet. Without the first test, a request lacking an imageId
    // would match it, as both would be undefined.
    const index = images.findIndex(({ imageId }) => imageId && imageId === body.imageId);
    if (index < 0) throw notFound("image");
    // Deleting gives no money back, but removing a completed picture makes room for another under
    // the limit.
    images.splice(index, 1);
  });
};
