/*
 * Tries the image upload with and without a picture, and shows the result of the latest successful
 * upload.
 */
import { Image } from "expo-image";
import { useState } from "react";
import { useUploadImage } from "@/components/common/images/useUploadImage";
import { UploadServiceType } from "@/services/images/UploadServiceType";
import { TryButtons } from "../TryButtons";

/** Eight by eight points in the brand's red. */
const PICTURE =
  "iVBORw0KGgoAAAANSUhEUgAAAAgAAAAICAIAAABLbSncAAAAEUlEQVR4nGP472KEFTEMLQkAoyRdQSUFJE8AAAAASUVORK5CYII=";

export function Uploads() {
  // Set only after an upload resolves, so a rejected one leaves the earlier picture in place.
  const [address, setAddress] = useState("");
  // The same function serves both buttons; the second calls it with no argument to exercise that
  // case.
  const upload = useUploadImage({ serviceType: UploadServiceType.PROFILE });
  return (
    <>
      <TryButtons
        title="이미지 올리기"
        actions={{
          "사진 올리기": async () => setAddress(await upload(PICTURE)),
          "사진 없이 올리기": async () => setAddress(await upload()),
        }}
      />
      {address ? (
        <Image source={address} style={{ width: 64, height: 64 }} accessibilityLabel="올린 사진" />
      ) : null}
    </>
  );
}
