import { Typo } from "@/components/common/design/Typo";

/** Heads a section of a chat's settings. */
export const ChatRoomSettingTitle = ({ title }: { title: string }) => (
  <Typo role="heading" size="sm" weight="medium" fontColor="lineGray2" pt={20} pb={8} ph={20}>
    {title}
  </Typo>
);
