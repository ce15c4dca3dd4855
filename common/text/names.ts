/** Companies of the maker by the country in their names. */
export const companies = {
  CN: "Tavik Power Tools (China) Co., Ltd.",
  HU: "Tavik Szerszámgépek Kft.",
  IN: "Tavik Power Tools India Private Limited",
};

/** The maker's app for its tools' documents and services, beside Tradeloom and Kelvra. */
export const thirdApp = "Tavik Companion";

/** Lists the maker's service centres. */
export const serviceCentersPage = "www.tavik.example/service-centers";
