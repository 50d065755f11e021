import { Typo } from "@/components/common/design/Typo";

export type EssentialIconProps = { isError: boolean; unfocusedColor: string };

export const DefaultEssentialIcon = ({ isError }: EssentialIconProps) => (
  <Typo weight="medium" fontColor={isError ? "destructive" : "brand"}>
    *
  </Typo>
);
