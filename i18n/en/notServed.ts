/** For visitors and members of countries that the app has no texts for. */
export const notServed = {
  country: {
    title: "Sorry",
    reason:
      "The country/region you are located <country>%{country}</country> is not served by Tradeloom.",
    advice:
      "You might visit the <site>Tavik website</site> to get updated on Tavik products and marketing info.",
  },
  phone: {
    title: "SORRY!",
    reason:
      "Your registered mobile phone number belongs to a region that is not within the service country/region of the APP.",
    advice:
      "You can register an account using the mobile number of the country/region where the APP is available, or you might visit the <site>Tavik website</site> to get updated on Tavik products and marketing info.",
  },
  visit: "Go to Tavik website",
  back: "Back",
};
