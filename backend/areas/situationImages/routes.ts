import type { SituationImageTarget } from "@/features/chat/records";
import type { Area } from "../../core/createService";
import { HttpError, notFound, refuse } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { getObstacle } from "../content/access";
import { createImageGenerator } from "./createImageGenerator";
import { drawSituation } from "./drawSituation";

/** Pictures for single answers. */
export const situationImageRoutes: Area = ({ world, pictures, services: { gen } }) => {
  pictures.add("situations", drawSituation);
  const generate = createImageGenerator(world);

  const findAnswer = (user: Account, { type, chatId, messageId }: SituationImageTarget) => {
    const room = world.rooms.find(type, user.id, chatId);
    const message = room?.messages.find(({ _id, role }) => _id === messageId && role === "assistant");
    if (!room || !message) throw notFound("message");
    message.situationImages ??= [];
    return { room, images: message.situationImages };
  };

  gen.post("/situation-images/generate", ({ user, body }) => {
    const place = findAnswer(user, body);
    const { room } = place;
    if (room.work.isAdult) throw refuse("이미지를 만들 수 없는 작품이에요", 403);
    const work = world.catalogue[room.work.folder].get(room.work._id);
    const obstacle = work && getObstacle(world, user, work);
    if (obstacle) throw new HttpError(403, obstacle, { userMessage: obstacle });
    const { requestId } = generate(user.id, place);
    return { requestId };
  });

  gen.get("/situation-images/status", ({ user, query }) => {
    const image = findAnswer(user, query).images.find(({ requestId }) => requestId === query.requestId);
    if (!image) throw notFound("image");
    return { status: image.status };
  });

  gen.post("/situation-images/delete", ({ user, body }) => {
    const { images } = findAnswer(user, body);
    const index = images.findIndex(({ imageId }) => imageId && imageId === body.imageId);
    if (index < 0) throw notFound("image");
    images.splice(index, 1);
  });
};
