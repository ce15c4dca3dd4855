import { useEffect, useEffectEvent, useState } from "react";
import { Image } from "react-native";

interface ImageAutoHeightProps {
  address: string;
  width: number;
}

/** A picture from the back end in its own proportions. It stays hidden until they are known. */
export function ImageAutoHeight({ address, width }: ImageAutoHeightProps) {
  const [height, setHeight] = useState(0);
  // Measured only once, since a row keeps its height.
  const measure = useEffectEvent((use: (height: number) => void) =>
    Image.getSize(
      address,
      (naturalWidth, naturalHeight) => use((width * naturalHeight) / naturalWidth),
      () => console.warn("A coupon's picture could not be measured."),
    ),
  );
  useEffect(() => {
    let isThere = true;
    measure((found) => {
      if (isThere) setHeight(found);
    });
    return () => {
      isThere = false;
    };
  }, []);
  return <Image source={{ uri: address }} resizeMode="contain" style={{ width, height }} />;
}
