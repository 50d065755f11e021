import { Linking } from "react-native";
import { Dialog } from "@/components/common/popups/Dialog";

/** Leads to the system's settings, where a refused permission can be given. */
export const showPermissionDialog = (facility: "앨범" | "카메라") =>
  void Dialog.show({
    title: `${facility} 접근 권한이 필요해요`,
    description: "아래 '설정' 버튼을 눌러 허용할 수 있어요.",
    primaryActionLabel: "설정",
    secondaryActionLabel: "취소",
    onPressPrimaryAction: () => Linking.openSettings(),
  });
