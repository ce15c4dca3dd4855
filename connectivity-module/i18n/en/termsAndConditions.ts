import { companies } from "#/common/text/names";

export const termsAndConditions = {
  company: {
    default: `${companies.CN} ("Tavik" or "we")`,
    IN: `${companies.IN} ("Tavik" or "we")`,
  },
  title: "Tool Data Collection Permission",
  content:
    "The Connected Tools feature needs information about your tools, which you provide to %{companyName}, our affiliates and our service providers. We do not use it to identify you. Without it we cannot offer you Connected Tools.\n" +
    "We collect the following information:\n\n" +
    "Device information: the model, serial number, bare tool number and manufacturing date of your tool, the versions of its hardware and software, and an identifier of your phone.\n\n" +
    "Device settings: how your tool is set up, for example its speed levels, LED work light, kickback protection and reminders.\n\n" +
    "Device status and usage log: how long, how often and under which load your tool runs, the temperatures of its battery, motor and electronics (PCBA), its alerts and maintenance, and, if you allow it, the place where your phone last found it.\n\n" +
    "By agreeing, you consent that we process this information to provide and improve Connected Tools and our products, and that we disclose it to our affiliates and service providers for this purpose.\n\n" +
    "DISCLAIMER (IMPORTANT NOTE)\n\n" +
    "• All data in Connected Tools is for reference only. It may be incomplete, inaccurate or out of date.\n\n" +
    "• The data does not replace the operating and safety instructions of your tool, nor its regular inspection and maintenance.\n\n" +
    "• As far as the law permits, we are not liable for damage that results from relying on this data. \n\n",
};
