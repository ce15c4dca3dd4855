import { NavigationContainer } from "@react-navigation/native";
import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { glyphs } from "#/assets/icons/glyphs";
import deal from "#/assets/images/deal.png";
import qrAndDmcCode from "#/assets/images/qrAndDmcCode.png";
import { colors } from "#/common/looks/colors";
import { COLOR, colorScale } from "#/common/looks/palettes";
import { glyphLook, looks } from "#/common/looks/text";
import { showActionSheet } from "#/common/overlays/actionSheet";
import { showAlert } from "#/common/overlays/alert";
import { OverlayHost } from "#/common/overlays/layers";
import { Toast } from "#/common/overlays/toast";
import { MonthCalendar } from "#/common/widgets/monthCalendar";
import { Spinner } from "#/common/widgets/spinner";
import { Text } from "#/common/widgets/text";
import type { PickedPicture } from "#/platform/pictures/contract";

import { PointCatalogueStrip } from "./campaigns/pointCatalogue";
import { showPopover } from "./overlays/popover";
import { showWheelPicker } from "./overlays/wheelPicker";
import { ProductInfo } from "./products/productInfo";
import { RatedProduct } from "./products/ratedProduct";
import { I18n } from "./text/I18n";
import { choosePhotos } from "./uploads/choosePicture";
import { PictureTile } from "./uploads/pictureTile";
import { RemoveBadge } from "./uploads/removeBadge";
import { AutoComplete } from "./widgets/autoComplete";
import { Button } from "./widgets/button";
import { CloseButton } from "./widgets/closeButton";
import { DatePicker } from "./widgets/datePicker";
import { DebounceButton } from "./widgets/debounceButton";
import { Divider } from "./widgets/divider";
import { DrawerTabs } from "./widgets/drawerTabs";
import { HtmlText } from "./widgets/htmlText";
import { BackIcon, InfoIcon, SearchIcon, SuccessIcon, UserIcon } from "./widgets/icons";
import { Input } from "./widgets/input";
import { NoMore } from "./widgets/noMore";
import { NoRows } from "./widgets/noRows";
import { PictureWindow } from "./widgets/pictureViewer";
import { PopupCard } from "./widgets/popupCard";
import { SearchBar, SearchLink } from "./widgets/searchBar";
import { SearchSheet } from "./widgets/searchSheet";
import { SerialNumberTip } from "./widgets/serialNumberTip";
import { ServerPage } from "./widgets/serverPage";
import { TavikCheckBox } from "./widgets/tavikCheckBox";
import { TavikDataPicker } from "./widgets/tavikDataPicker";
import { TavikDialog } from "./widgets/tavikDialog";
import { TavikHeaderWithLogo } from "./widgets/tavikHeaderWithLogo";
import { TavikInput } from "./widgets/tavikInput";
import { TavikTitle } from "./widgets/tavikTitle";
import { TabPages } from "./widgets/topTabs";
import { ButtonType, TouchableButton } from "./widgets/touchableButton";

const long =
  "A rather long text, as other languages have it, that needs more room than anybody drew for it";
const nothing = () => undefined;

/** Every widget in its states, for looking at them while working on them. */
export function WidgetGallery() {
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Titles />
        <Buttons />
        <FormRows />
        <Searching />
        <Tabs />
        <PointCatalogueStrip onPress={nothing} />
        <Products />
        <Uploads />
        <Layers />
        <ServerPages />
        <Pictures />
        <Calendars />
        <Looks />
        <Rest />
      </ScrollView>
      <OverlayHost />
    </View>
  );
}

function Group({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text style={looks.heading}>{name}</Text>
      {children}
    </View>
  );
}

function Titles() {
  const membershipInfo = { points: 12500, ambrilPoints: 0, gradeName: "Gold" };
  return (
    <>
      <TavikHeaderWithLogo />
      <TavikTitle title="Title" />
      <TavikTitle title={long} save />
      <TavikTitle title="Transactions of the year" transactions="History" />
      <TavikTitle title="Search" search="Name" />
      <TavikTitle title="Shared" share hideBack />
      <View style={styles.dark}>
        <TavikTitle showBackground />
        <TavikHeaderWithLogo logo user />
        <TavikHeaderWithLogo logo user complete width membershipInfo={membershipInfo} />
      </View>
    </>
  );
}

function Buttons() {
  const [checked, setChecked] = useState(true);
  return (
    <Group name="Buttons">
      <Button text="Button" onPress={nothing} />
      {Object.values(ButtonType).map((type) => (
        <View key={type} style={styles.row}>
          <View style={styles.half}>
            <TouchableButton type={type} text="enabled" />
          </View>
          <View style={styles.half}>
            <TouchableButton type={type} text="disabled" disabled />
          </View>
          <View style={styles.half}>
            <TouchableButton type={type} text="loading" isLoading />
          </View>
        </View>
      ))}
      <TouchableButton text={long} />
      <TouchableButton
        text="With a glyph"
        icon={glyphs.camera}
        iconType="iconfont"
        iconStyle={styles.glyph}
      />
      <DebounceButton title="Once a second" onPress={() => Toast.info("Pressed")} />
      <View style={styles.row}>
        <TavikCheckBox checked={checked} checkStatus={() => setChecked(!checked)} />
        <TavikCheckBox checkStatus={nothing} />
        <CloseButton onPress={nothing} />
      </View>
    </Group>
  );
}

function FormRows() {
  const [text, setText] = useState("");
  const [date, setDate] = useState("");
  const [picking, setPicking] = useState(false);
  const [scrolls, setScrolls] = useState(true);
  return (
    <Group name="Form rows">
      <Input
        label="Name"
        isMandatory
        editable
        value={text}
        onChangeText={setText}
        placeholder="Yours"
      />
      <Input label="Serial number" isBattery editable value={text} onChangeText={setText} />
      <Input label="Only shown" value="A value" isSelect />
      <Input label={long} value={long} isCharger />
      <Input hideLabel editable placeholder="Without a label" textAlign="left" />
      <TavikDataPicker
        label="Date of purchase"
        isMandatory
        date={date}
        placeholder="Choose"
        handleShowDate={() => setPicking(true)}
      />
      <TavikDataPicker label="Disabled" date="2024-05-09" disabled handleShowDate={nothing} />
      {picking && (
        <DatePicker
          title="Date of purchase"
          date={date}
          cancelBir={() => setPicking(false)}
          outputDate={(chosen) => {
            setDate(chosen.join("-"));
            setPicking(false);
          }}
        />
      )}
      <TavikInput title="Typed" must placeholder="Text" value={text} handleOnChange={setText} />
      <TavikInput t="select" title="Chosen" value={long} />
      <TavikInput t="date" title="Birthday" value="" desc="A note below its row" />
      <TavikInput t="auto" title={long} value="Germany" />
      <AutoComplete
        datas={{ id: "company", title: `Company${scrolls ? "" : " (list open)"}` }}
        setValue={nothing}
        setCompanyInfo={nothing}
        closeItem={nothing}
        scrollEnabled={setScrolls}
      />
      <Input label="Below the list" value="stays where it is" />
    </Group>
  );
}

function Searching() {
  const [text, setText] = useState("");
  const field = { text, onChange: setText };
  return (
    <Group name="Search bars">
      <SearchBar {...field} placeholder="Search tools" onSubmit={() => Toast.info(text)} />
      <SearchBar {...field} placeholder={long} onCancel={() => setText("")} />
      <SearchLink text="Search on a page of its own" onPress={nothing} />
    </Group>
  );
}

function Tabs() {
  const texts = ["Hot", "Drills", "Saws and grinders", "Measuring", "Outdoor", long];
  const tabs = texts.map((text, at) => ({
    name: text,
    text,
    glyph: at === 0 ? glyphs.hot : undefined,
  }));
  const [chosen, setChosen] = useState("Hot");
  const [found, setFound] = useState("");
  const [isSearching, setSearching] = useState(false);
  return (
    <Group name="Tabs">
      <TabPages tabs={tabs.slice(1, 4)}>
        {(name) => <Input label={name} editable placeholder="Stays" />}
      </TabPages>
      <DrawerTabs
        tabs={tabs}
        chosen={chosen}
        onChoose={setChosen}
        search={found ? { text: found, onClear: () => setFound("") } : undefined}
      />
      <DebounceButton title="Full sheet" onPress={() => setSearching(true)} />
      <SearchSheet
        visible={isSearching}
        names={texts}
        onClose={() => setSearching(false)}
        onChoose={setFound}
      />
    </Group>
  );
}

function Products() {
  const item = {
    imgUrl: "/pictures/tools/others/jigsaw.png",
    segmentName: "Jigsaw",
    productName: "JSG 18V-15 B",
    serialNum: "123456789",
    manufacturingDate: "05/2026",
    registerBy: "Mei Ling",
    registerDate: "03/06/2026",
  };
  return (
    <NavigationContainer>
      <Group name="Products">
        <ProductInfo item={{}} />
        <ProductInfo item={item} register review />
        <ProductInfo
          item={{ ...item, productName: long, segmentName: long, registerBy: long }}
          register
          review
          registerDate
          showManufacturingDate={false}
        />
        <RatedProduct item={{}} />
        <RatedProduct isInList item={{ ...item, rating: 3.6, reviews: 25 }} />
      </Group>
    </NavigationContainer>
  );
}

function Uploads() {
  const [photos, setPhotos] = useState<readonly PickedPicture[]>([]);
  const most = 6;
  const add = async () => {
    const picked = await choosePhotos({ limit: most - photos.length });
    setPhotos((held) => [...held, ...picked]);
  };
  return (
    <Group name="Uploads">
      <View style={styles.wrap}>
        {photos.map((photo) => (
          <View key={photo.uri}>
            <PictureTile side={95} label="Photo" picture={photo.uri} onPress={nothing} />
            <RemoveBadge onPress={() => setPhotos((held) => held.filter((one) => one !== photo))} />
          </View>
        ))}
        {photos.length < most && (
          <PictureTile
            side={95}
            label="Add a photo"
            glyph={glyphs.add}
            showsLabel
            counter={`${photos.length}/${most}`}
            onPress={() => void add()}
          />
        )}
        <PictureTile side={72} label="Locked" glyph={glyphs.camera} disabled onPress={nothing} />
      </View>
    </Group>
  );
}

function Layers() {
  const anchor = useRef<View>(null);
  const [dialog, setDialog] = useState<"short" | "long">();
  const [card, setCard] = useState(false);
  const close = () => setDialog(undefined);
  const buttons = [{ text: "Cancel", cancel: true }, { text: "Delete" }];
  const open: Record<string, () => void> = {
    Alert: () =>
      showAlert({ title: "Delete this tool?", message: "It can be added again.", buttons }),
    "Long alert": () => showAlert({ message: `${long}. `.repeat(12), buttons: [{ text: long }] }),
    "Three buttons": () => showAlert({ title: long, buttons: [...buttons, { text: "Later" }] }),
    Toast: () => Toast.info("Saved"),
    "Long toast": () => Toast.info(long),
    Loading: () => {
      setTimeout(Toast.loading("One moment"), 2000);
    },
    "Action sheet": () => {
      const options = ["Take a photo", "Choose from the album", "Delete", "Cancel"];
      showActionSheet({
        title: "Picture",
        options,
        cancelIndex: 3,
        destructiveIndex: 2,
        onChoose: (index) => Toast.info(options[index] ?? ""),
      });
    },
    Wheels: () => {
      const rows = ["Monday", "Tuesday", "Wednesday", long];
      showWheelPicker({
        title: "Day",
        columns: [rows],
        chosen: [1],
        onConfirm: ([row = 0]) => Toast.info(rows[row] ?? ""),
      });
    },
    Dialog: () => setDialog("short"),
    "Long dialog": () => setDialog("long"),
    Card: () => setCard(true),
  };
  return (
    <Group name="Layers">
      <View ref={anchor} style={styles.wrap}>
        {Object.entries(open).map(([name, show]) => (
          <DebounceButton key={name} title={name} onPress={show} />
        ))}
        <DebounceButton
          title="Popover"
          onPress={() => showPopover(anchor, <SerialNumberTip productInfo={{ isCharger: true }} />)}
        />
      </View>
      {card && (
        <PopupCard onClose={() => setCard(false)}>
          <Text>{long}</Text>
        </PopupCard>
      )}
      <TavikDialog
        visible={dialog !== undefined}
        title={dialog === "long" ? long : "Registered"}
        iconType={dialog === "long" ? "info" : "success"}
        iconColor={COLOR.tavikDarkGreen}
        buttons={[
          { title: "Go on", onPress: close },
          { title: "Not now", onPress: close, type: ButtonType.TRANSPARENT },
        ]}
      >
        <Text style={styles.message}>
          {dialog === "long" ? `${long}. `.repeat(15) : "Your tool is in the list."}
        </Text>
      </TavikDialog>
    </Group>
  );
}

function Pictures() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Group name="Picture viewer">
      <DebounceButton title="Second of three" onPress={() => setOpen(true)} />
      <PictureWindow
        visible={isOpen}
        pictures={[deal, qrAndDmcCode, { uri: "/missing.png" }]}
        start={1}
        onClose={() => setOpen(false)}
      />
    </Group>
  );
}

function Calendars() {
  const [birthday, setBirthday] = useState("1987-02-28");
  const texts = {
    months: I18n.t("pointDetail.months"),
    weekdays: ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"],
    previous: "Previous month",
    next: "Next month",
  };
  return (
    <Group name="Calendars">
      <MonthCalendar texts={texts} lastDay="2027-01-20" chosen={birthday} onChoose={setBirthday} />
      <MonthCalendar
        texts={texts}
        firstDay="2026-12-01"
        lastDay="2027-01-20"
        marked={new Set(["2026-12-31", "2027-01-04", "2027-01-05", "2027-01-20"])}
        color={colorScale.TAVIK_BLUE_50}
      />
    </Group>
  );
}

function ServerPages() {
  const texts = [
    `<h2>Terms of the points</h2><p>Points count for <b>two years</b>. <a href="https://example.com">More</a></p>
      <table border="1"><tr><td>Drill</td><td>100</td></tr></table>`,
    `<p style="font-size: 40px">${long}</p>`.repeat(8),
    `<p>A script finds <b id="found"></b>.</p><script>
      try { found.textContent = localStorage.length + " entries"; } catch { found.textContent = "no storage"; }
    </script>`,
  ];
  const [shown, setShown] = useState<number>();
  return (
    <Group name="Pages of a server">
      <View style={styles.wrap}>
        <DebounceButton title="Terms" onPress={() => setShown(0)} />
        <DebounceButton title="Long page" onPress={() => setShown(1)} />
        <DebounceButton title="With scripts" onPress={() => setShown(2)} />
      </View>
      {shown !== undefined && (
        <View style={styles.framed}>
          <ServerPage html={texts[shown] ?? ""} runsScripts={shown === 2} />
        </View>
      )}
    </Group>
  );
}

function Looks() {
  return (
    <Group name="Looks">
      {Object.entries(looks).map(([name, look]) => (
        <Text key={name} style={look}>
          {name}
        </Text>
      ))}
      <View style={styles.wrap}>
        {Object.entries(colors).map(([name, backgroundColor]) => (
          <View key={name} style={styles.color}>
            <View style={[styles.swatch, { backgroundColor }]} />
            <Text style={looks.hint}>{name}</Text>
          </View>
        ))}
      </View>
    </Group>
  );
}

function Rest() {
  return (
    <>
      <Group name="Texts, icons and dividers">
        <HtmlText html="<h3>From a server</h3><p>With <a href='https://example.com'>a link</a> &amp; more</p>" />
        <View style={styles.row}>
          {[BackIcon, SearchIcon, InfoIcon, SuccessIcon, UserIcon].map((Icon, at) => (
            <Icon key={at} width={40} height={40} fill={colors.primary} />
          ))}
        </View>
        <SerialNumberTip productInfo={{ isBattery: true }} />
        <Divider />
        <Divider expirePoints={1} />
        <View style={styles.dark}>
          <Spinner />
        </View>
      </Group>
      <NoMore />
      <NoRows />
      <NoRows failure={I18n.t("common.network_error")} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  group: { padding: 16, gap: 10 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  half: { flex: 1 },
  wrap: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  color: { width: 78, gap: 2 },
  swatch: { height: 32, borderWidth: 1, borderColor: colors.line },
  dark: { backgroundColor: colors.primary, alignItems: "center" },
  framed: { height: 300, borderWidth: 1 },
  glyph: glyphLook(22),
  message: { padding: 20, textAlign: "center" },
});
