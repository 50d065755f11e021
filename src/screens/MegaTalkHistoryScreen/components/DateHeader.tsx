import dayjs from "dayjs";
import { Typo } from "@/components/common/design/Typo";

/** `date` is a day, as "2025-03-04". */
export const DateHeader = ({ date }: { date: string }) => (
  <Typo size="sm" weight="semibold" fontColor="lineGray1" role="heading" pt={20} pb={4}>
    {dayjs(date).format("M월 D일")}
  </Typo>
);
