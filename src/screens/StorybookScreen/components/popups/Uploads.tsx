/*
 * Tries uploading a picture directly, without a given picture, through the cropper, and by
 * cropping the last result again. The four actions store their result in `address`, which feeds
 * both the preview image and the next crop.
 */
import { Image } from "expo-image";
import { useState } from "react";
import { useImageCropper } from "@/components/common/images/useImageCropper";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { UploadServiceType } from "@/services/images/UploadServiceType";
import { ActionButtons } from "../ActionButtons";

/** PNG with 8 × 8 pixels. */
const PICTURE =
  "iVBORw0KGgoAAAANSUhEUgAAAAgAAAAICAIAAABLbSncAAAAEUlEQVR4nGP472KEFTEMLQkAoyRdQSUFJE8AAAAASUVORK5CYII=";

export function Uploads() {
  // An empty string means no picture and hides the preview. A crop that gives null or undefined is
  // stored as "", so it also clears an earlier picture.
  const [address, setAddress] = useState("");
  const upload = useUploadImage({ serviceType: UploadServiceType.PROFILE });
  // `cropper.modal` has to stay in the rendered tree below, since the hook hands over its
  // interface as an element.
  const cropper = useImageCropper({
    serviceType: UploadServiceType.PROFILE,
    aspect: { w: 2, h: 3 },
    title: "표지로 쓸 부분을 골라주세요",
    subtitle: "사진을 움직이거나 확대할 수 있어요",
  });
  return (
    <>
      <ActionButtons
        title="이미지 올리기"
        actions={{
          "사진 올리기": async () => setAddress(await upload(PICTURE)),
          "사진 없이 올리기": async () => setAddress(await upload()),
          "사진 잘라 올리기": async () => setAddress((await cropper.run()) ?? ""),
          "올린 사진 다시 자르기": async () => setAddress((await cropper.runWithExistingUrl(address)) ?? ""),
        }}
      />
      {cropper.modal}
      {address ? (
        <Image source={address} style={{ width: 64, height: 64 }} accessibilityLabel="올린 사진" />
      ) : null}
    </>
  );
}
