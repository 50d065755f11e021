import { skipToken, useQuery } from "@tanstack/react-query";
import { useId } from "react";

/** A record for one form: it shows what is known, and follows what is saved. */
export function useFollowed<Fields extends object>(opened: Fields, read?: () => Promise<Fields>) {
  const { data, refetch } = useQuery({
    queryKey: ["form", useId()],
    queryFn: read ?? skipToken,
    initialData: opened,
    gcTime: 0,
  });
  const readAgain = async () => (await refetch({ throwOnError: true })).data ?? opened;
  return { saved: data ?? opened, ...(read && { read: readAgain }) };
}
