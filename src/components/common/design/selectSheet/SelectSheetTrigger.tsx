/*
 * Connects the shared select field to the sheet: a press calls `open`, and the field looks open as
 * long as the sheet shows. A placeholder given here wins over the one from the context.
 */
import type { ReactNode } from "react";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { SelectField } from "@/components/common/design/select/SelectField";
import { useSelectSheetContext } from "./SelectSheetContext";

type Props = { placeholder?: string; trailingIcon?: IconComponent; children?: ReactNode };

export function SelectSheetTrigger({ placeholder, ...props }: Props) {
  const select = useSelectSheetContext();
  return (
    <SelectField
      {...props}
      {...select}
      placeholder={placeholder ?? select.placeholder}
      isOpen={select.visualOpen}
      onPress={select.open}
    />
  );
}
SelectSheetTrigger.displayName = "SelectSheet.Trigger";
