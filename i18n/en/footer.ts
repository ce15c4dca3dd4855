import { company } from "#/common/text/maker";

export const footer = {
  brand: `© ${company} 2020, all rights reserved`,
};
