import { gendersIn } from "#/foundation/member/genders";
import { companyNumberInput } from "#/foundation/member/taxNumber";
import { ShowSelect } from "#/foundation/overlays/showSelect";
import { traitsOf } from "#/foundation/settings/countries";
import type { ConsumerInfo } from "#/foundation/store/records";
import { I18n } from "#/foundation/text/I18n";
import { midnight } from "#/foundation/widgets/dateColumns";
import { DatePicker } from "#/foundation/widgets/datePicker";

import { ChangeInput } from "../fields/changeInput";
import { type EditedField, labelOf } from "./profileFields";
import type { useProfileSaving } from "./profileSaving";

interface FieldEditorProps {
  field: EditedField;
  member: ConsumerInfo;
  saving: ReturnType<typeof useProfileSaving>;
}

/** These members type the name of their company themselves. */
const typesCompany = ({ consumerTypeId }: ConsumerInfo) => consumerTypeId === 1;

/** The dialog or the wheels that change one row. */
export function FieldEditor({ field, member, saving }: FieldEditorProps) {
  const { close, saveRows, saveText } = saving;
  const { findsCompanyByName } = traitsOf(member.country);
  const label = I18n.t(labelOf(field, member));
  const dialog = {
    label,
    value: member[field],
    onHide: close,
    onSave: (text: string) => saveText(field, text),
  };

  switch (field) {
    case "gender": {
      const genders = gendersIn(member.country);
      return (
        <ShowSelect
          label={label}
          options={genders.map(({ code, description }) => ({ text: description, value: code }))}
          chosen={genders.find(({ id, code }) => [id, code].includes(member.gender ?? 0))?.code}
          onSave={(gender) => saveRows({ gender })}
          onHide={close}
        />
      );
    }
    case "birthday":
      return (
        <DatePicker
          title={label}
          isBirthday
          date={member.birthday}
          outputDate={(date) => saveRows({ birthday: midnight(date) })}
          cancelBir={close}
        />
      );
    case "firmName":
      return (
        <ChangeInput
          {...dialog}
          onSaveCompany={
            findsCompanyByName && !typesCompany(member)
              ? ({ name, creditCode }) => saveRows({ firmName: name, gstNumber: creditCode })
              : undefined
          }
        />
      );
    case "gstNumber":
      return (
        <ChangeInput
          {...dialog}
          {...companyNumberInput(member.country)}
          mistake={saving.isWrongNumber ? I18n.t("userRegistration.invalid_gst") : undefined}
        />
      );
    case "teamSize":
    case "toolsTotal":
      return <ChangeInput {...dialog} keyboardType="numeric" />;
    case "name":
      return <ChangeInput {...dialog} />;
  }
}
