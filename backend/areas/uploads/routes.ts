import type { Area } from "../../core/createService";
import { refuse } from "../../core/HttpError";
import { keepPicture } from "./keepPicture";

export const uploadRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  tavio.post("/common/image-upload", ({ body }) => {
    const { image, serviceType, skipModeration } = body;
    // Only images of reports skip the moderation.
    const isChecked = !(skipModeration === true && String(serviceType).endsWith("Report"));
    if (image && isChecked && world.operator.state.refusesPictures) throw refuse("등록할 수 없는 이미지예요");
    return keepPicture(world, image);
  });

  pictures.add("uploads", world.uploads.find);
};
