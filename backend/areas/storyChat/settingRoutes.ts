/*
 * Serves two named chat settings per user through one shared pair of read and save routes, and
 * registers the source of the model pictures.
 */
import type { Area } from "../../core/createService";
import { readUserNote } from "../chats/readUserNote";
import { drawModel } from "./drawModel";
import { readMaxOutput } from "./readMaxOutput";

export const chatSettingRoutes: Area = ({ world, pictures, services: { gen } }) => {
  const { chatSettings } = world;
  pictures.add("models", drawModel);
  for (const name of ["default-chat-setting", "global-chat-setting"] as const) {
    gen.get(`/v3/chats/${name}`, ({ user }) => chatSettings.read(user.id, name));
    gen.post(`/v3/chats/${name}`, ({ user, body }) => {
      // These two go through their own readers before saving; a falsy one is left out of the
      // change altogether.
      const { userNote, maxOutputSettings, ...change } = body;
      chatSettings.save(user.id, name, {
        ...change,
        ...(userNote && { userNote: readUserNote(world, userNote) }),
        ...(maxOutputSettings && { maxOutputSettings: readMaxOutput(maxOutputSettings) }),
      });
    });
  }
};
