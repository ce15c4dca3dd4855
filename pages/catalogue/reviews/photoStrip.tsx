import { glyphs } from "#/assets/icons/glyphs";
import { I18n } from "#/foundation/text/I18n";
import { choosePhotos } from "#/foundation/uploads/choosePicture";
import { PictureTile } from "#/foundation/uploads/pictureTile";
import type { PickedPicture } from "#/platform/pictures/contract";

import { PhotoRows, photoSide } from "./photoRows";

const mostPhotos = 6;

interface PhotoStripProps {
  photos: readonly PickedPicture[];
  onAdd: (photos: readonly PickedPicture[]) => void;
  onRemove: (photo: PickedPicture) => void;
}

/** The photos that go with a review, and room for more. */
export function PhotoStrip({ photos, onAdd, onRemove }: PhotoStripProps) {
  const free = mostPhotos - photos.length;
  const add = async () => {
    // Some phones let members pick more than the limit.
    const picked = (await choosePhotos({ limit: free })).slice(0, free);
    if (picked.length > 0) onAdd(picked);
  };
  return (
    <PhotoRows
      pictures={photos}
      onRemove={(at) => {
        const photo = photos[at];
        if (photo) onRemove(photo);
      }}
    >
      {free > 0 && (
        <PictureTile
          side={photoSide}
          label={I18n.t("registration.add_image")}
          glyph={glyphs.camera}
          showsLabel
          counter={photos.length > 0 ? `${photos.length}/${mostPhotos}` : undefined}
          onPress={() => void add()}
        />
      )}
    </PhotoRows>
  );
}
