/** The maker's companies, by the country in their names. */
export const companies = {
  CN: "Tavik Power Tools (China) Co., Ltd.",
  HU: "Tavik Szerszámgépek Kft.",
  IN: "Tavik Power Tools India Private Limited",
};

/** The maker's app for documents and services of its tools, besides Tradeloom and Kelvra. */
export const thirdApp = "Tavik Companion";

/** The page that lists the maker's service centres. */
export const serviceCentersPage = "www.tavik.example/service-centers";
