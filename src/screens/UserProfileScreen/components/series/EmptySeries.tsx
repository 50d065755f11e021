/*
 * Fills the series tab when there is nothing to list. The presence of onPressCreate decides the
 * whole variant: with it come a neutral title, a hint and a create button, without it only a title
 * that names the person by nickname.
 */
import Plus from "lucide-react-native/icons/plus";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { EmptyTab } from "../EmptyTab";

type Props = {
  nickname: string;
  /** Only who could make one here is invited to. */
  onPressCreate?: () => void;
};

export const EmptySeries = ({ nickname, onPressCreate }: Props) => (
  <EmptyTab imageSize={72} gap={16}>
    <Typo size="lg" weight="semibold" textAlign="center">
      {onPressCreate ? "아직 만들어진 시리즈가 없어요" : `${nickname}님이 발행한 시리즈가 없어요`}
    </Typo>
    {onPressCreate && (
      <>
        <Typo size="sm" leading="paragraph" fontColor="mutedForeground" textAlign="center">
          {"스토리를 시리즈로 묶어보세요.\n같은 세계관의 이야기를 소개할 수 있어요."}
        </Typo>
        <Button size="default" label="새 시리즈" leftIcon={Plus} onPress={onPressCreate} />
      </>
    )}
  </EmptyTab>
);
