/*
 * Tells the visitor of an empty works tab, by nickname, that this person has made nothing yet.
 */
import { Typo } from "@/components/common/design/Typo";
import { EmptyTab } from "../EmptyTab";

export const NoCharacter = ({ nickname }: { nickname: string }) => (
  <EmptyTab imageSize={80} gap={20}>
    <Typo weight="medium" leading="paragraph" textAlign="center">
      {`${nickname}님이 제작한 작품이\n아직 없어요`}
    </Typo>
  </EmptyTab>
);
