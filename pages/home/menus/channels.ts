import { glyphs } from "#/assets/icons/glyphs";
import { eventNameObject } from "#/foundation/analytics/eventNames";
import type { CountryAttributes } from "#/foundation/member/countryAttributes";
import { traitsOf } from "#/foundation/settings/countries";

/** Every way in which the maker can be reached, in the order of the page. */
const allChannels = [
  {
    code: "Facebook Hyperlink",
    label: "buddy.facebookTips",
    glyph: glyphs.facebookPage,
    event: eventNameObject.buddy_facebook,
    opens: "page",
  },
  {
    code: "Instagram",
    label: "buddy.InstagramTips",
    glyph: glyphs.instagram,
    event: eventNameObject.buddy_instagram,
    opens: "page",
  },
  {
    code: "Website",
    label: "buddy.websiteTips",
    glyph: glyphs.website,
    event: eventNameObject.buddy_website,
    opens: "makersPage",
  },
  {
    code: "Hotline",
    label: "buddy.hotLineTips",
    glyph: glyphs.hotline,
    event: eventNameObject.buddy_hotline,
    opens: "dialer",
  },
  {
    code: "Dealer Locator",
    label: "buddy.dealerTips",
    glyph: glyphs.store,
    event: eventNameObject.buddy_dealer_locator,
    opens: "makersPage",
  },
  {
    code: "Authorized Service Centres",
    label: "buddy.authorized",
    glyph: glyphs.serviceCentre,
    event: eventNameObject.buddy_authorized,
    opens: "makersPage",
  },
  {
    code: "Service Email",
    label: "buddy.email",
    glyph: glyphs.email,
    event: undefined,
    opens: "mail",
  },
] as const;

export type Channel = (typeof allChannels)[number] & { value: string };

/** What a country's attributes offer. */
export function channelsOf(country: string, attributes: CountryAttributes): Channel[] {
  const { hidesDealers } = traitsOf(country);
  return allChannels.flatMap((channel) => {
    if (hidesDealers && channel.code === "Dealer Locator") return [];
    const value = attributes[channel.code];
    return value ? [{ ...channel, value }] : [];
  });
}
