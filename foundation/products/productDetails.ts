/** A feature of a product, with texts that are ready to show. */
export interface FeatureCard {
  /** Address of a picture. */
  imgUrl?: string;
  firstText?: string;
  secondText?: string;
  /** The page that tells more. */
  hyperLink?: string | null;
  featureType?: string;
  /** For the analytics. */
  ebookName?: string;
}

export interface ProductDetails {
  technicalData: { dataName?: string; dataValue?: string }[];
  features: FeatureCard[];
  /** The items in the package. */
  included: string[];
}

/** Parses the details, a JSON text of three lists, any of which may be missing. Throws if it is not JSON. */
export function parseProductDetails(json: string): ProductDetails {
  const lists: unknown = JSON.parse(json);
  const list = (at: number) => {
    const found: unknown = Array.isArray(lists) ? lists[at] : undefined;
    return Array.isArray(found) ? found.filter((entry) => entry !== null) : [];
  };
  return {
    technicalData: list(0) as ProductDetails["technicalData"],
    features: list(1) as ProductDetails["features"],
    included: list(2).map(String),
  };
}
