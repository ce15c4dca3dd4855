import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const sl: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" ali "mi")`,
      IN: `${companies.CN} ("Tavik" ali "mi")`,
    },
    title: "Dovoljenje za zbiranje podatkov o orodju",
    content:
      "Funkcija Povezana orodja potrebuje podatke o vaših orodjih, ki jih posredujete podjetju %{companyName}, našim povezanim družbam in našim ponudnikom storitev. Teh podatkov ne uporabljamo za ugotavljanje vaše identitete. Brez njih vam Povezanih orodij ne moremo ponuditi.\nZbiramo naslednje podatke:\n\nPodatki o napravi: model, serijska številka, številka osnovnega orodja in datum izdelave vašega orodja, različice njegove strojne in programske opreme ter identifikator vašega telefona.\n\nNastavitve naprave: kako je vaše orodje nastavljeno, na primer ravni hitrosti, delovna luč LED, zaščita pred povratnim udarcem in opomniki.\n\nStanje naprave in dnevnik uporabe: kako dolgo, kako pogosto in pod kakšno obremenitvijo vaše orodje deluje, temperature njegove baterije, motorja in elektronike (PCBA), njegova opozorila in vzdrževanje ter, če to dovolite, kraj, kjer ga je vaš telefon nazadnje našel.\n\nS sprejetjem soglašate, da te podatke obdelujemo za zagotavljanje in izboljševanje Povezanih orodij in naših izdelkov ter da jih v ta namen razkrijemo našim povezanim družbam in ponudnikom storitev.\n\nIzjave o omejitvi (pomembna opomba)\n\n• Vsi podatki v Povezanih orodjih so zgolj informativni. Lahko so nepopolni, netočni ali zastareli.\n\n• Podatki ne nadomeščajo navodil za uporabo in varnost vašega orodja niti njegovega rednega pregledovanja in vzdrževanja.\n\n• V obsegu, ki ga dovoljuje zakon, ne odgovarjamo za škodo, nastalo zaradi zanašanja na te podatke.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "OMEJENA GARANCIJA ZA TAVIK ELEKTRIČNA ORODJA",
    content: `Lastnik ali uporabnik Tavikovega električnega orodja je odgovoren za njegovo vzdrževanje po priporočenem Tavikovem urniku, ki ga najdete na plošči uporabniškega vmesnika orodja in v Tavikovih aplikacijah (${thirdApp}, Kelvra, Tradeloom).\nZa vzdrževanje se obrnite na Tavikov pooblaščeni poprodajni servis (${serviceCentersPage}).\nTavikova garancija ne krije:\n• Škode zaradi zapoznelega, neopravljenega ali nepravilnega vzdrževanja.\n• Delov, ki se pri običajni uporabi obrabijo, in samega vzdrževanja.\nShranite dokazila o vsakem vzdrževanju, saj jih boste morda potrebovali pri uveljavljanju Tavikove garancije.\n\nLučka opomnika za vzdrževanje ugasne, ko je načrtovano vzdrževanje opravljeno:\n• Pooblaščeni poprodajni servis opomnik ponastavi namesto vas.\n• Če lučka tudi potem sveti, lahko opomnik ponastavite v tej aplikaciji.\n• Ponastavitev opomnika ne nadomešča vzdrževanja.\n• Orodje zabeleži vsako ponastavitev.\n• Po ponastavitvi začne čas do naslednjega vzdrževanja teči znova.`,
  },
  common: { off: "Izklop", on: "Vklop", reset: "Ponastavi" },
  error: {
    scan: {
      title: "Napaka pri skeniranju",
      message: "Prišlo je do napake, preverite, ali je Bluetooth® vklopljen.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Dodaj orodja",
    isBLEOff: "Bluetooth® je izklopljen. Vklopite ga, da najdete svoja orodja.",
    turnOnBLE: "Vklopi Bluetooth®",
  },
  landing: {
    title: "Povezljivost",
    noTools: "Ni še povezanih orodij",
    connectTools: "Dodaj orodja",
    menu: { connect: "Poveži", disconnect: "Prekini povezavo", remove: "Odstrani" },
    lastSeen: "nazadnje viden:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Orodja niso na voljo",
  },
  toolDetail: {
    usageData: "Podatki o uporabi",
    toolInfo: "Podatki o orodju",
    maintenance: "Vzdrževanje",
    tapToAuthorizeApp: "Dotaknite se za odobritev aplikacije",
    connection: "Povezava",
    toolFlightMode: "Letalski način orodja",
    toolFlightModeHint:
      "V letalskem načinu izklopljeno orodje ne oddaja signala Bluetooth®. Telefon ga znova najde takoj, ko ga vklopite.",
    toolFlightModeWarning:
      '"Pozor!\n\nPred letalskim prevozom orodja vklopite to funkcijo, da izpolnite varnostne predpise."',
    alerts: {
      title: "Opozorila",
      noAlerts: "Najboljše opozorilo je tisto, ki ga ni.",
      delete: "Izbriši",
      alertDelete: "Izbriši opozorilo",
      alertsEdit: "Uredi opozorila",
      alertDeleteTitle: "Izbriši opozorilno sporočilo",
      alertsDeleteTitle: "Izbriši opozorilna sporočila",
      alertDeleteMessage: "Opozorilno sporočilo je izbrisano.",
      alertsDeleteMessage: "Opozorilna sporočila so izbrisana.",
      deleteText: "Ste prepričani, da želite izbrisati to opozorilo?",
      deleteTextLeft: "Ste prepričani, da želite izbrisati ",
      deleteTextRight: { one: "opozorilno sporočilo?", other: "opozorilna sporočila?" },
      selectAll: "Izberi vse",
    },
    informationDetail: {
      comingSoon: "Kmalu na voljo",
      usageInfoDetail: {
        motorRuntime: "Skupni čas delovanja motorja",
        kickback: "Kickback",
        switches: "Vklopi",
        rivets: "Skupaj\nzakovice",
        dropped: "Padci",
        restart: "Ponovno\nzaženi zaščito",
        cutoffDistribution: {
          title: "Porazdelitev zaščitnih izklopov",
          batteryOverTemperature: "Baterija pregreta",
          MOSFETOverTemperature: "Elektronika (MOSFET) pregreta",
          batteryEnergyProtection: "Zaščita baterije",
          MCUOverTemperature: "Procesor pregret",
          underVoltage: "Prenizka napetost",
          overCurrentActivated: "Previsok tok",
          overVoltageActivated: "Previsoka napetost",
          IGBTOverTemperatureActivated: "Elektronika (IGBT) pregreta",
          motorOverTemperatureActivated: "Motor pregret",
          hallProtectionActivated: "Zaščita Hallovega senzorja",
          motorStallProtectionActivated: "Zaščita pred blokado motorja",
          motorSensorActivated: "Zaščita senzorja motorja",
        },
        loadDistribution: {
          title: "Porazdelitev obremenitve",
          noLoad: "Ni\nobremenitve",
          lightLoad: "Lažja\nobremenitev",
          normalLoad: "Normalna\nobremenitev",
          heavyLoad: "Visoka\nobremenitek",
          overLoad: "Preobremenitev",
        },
        workingDirection: {
          title: "Porazdelitev smeri dela",
          upwards: "Navzgor",
          horizontal: "Vodoravno",
          downwards: "Navzdol",
        },
        usageDistribution: {
          title: "Porazdelitev uporabe",
          chiselling: "Dletenje",
          drilling: "Vrtanje",
          switching: "Vklopi",
          runtime: "Čas delovanja",
        },
      },
      toolInfoDetail: {
        factoryName: "Ime orodja:",
        serialNumber: "Serijska številka:",
        manufacturingDate: "Datum izdelave:",
        baretoolNumber: "Številka osnovnega orodja:",
        bleModule: {
          sectionName: "Modul Bluetooth®",
          name: "Ime modula:",
          firmwareVersion: "Različica vdelane programske opreme:",
          currentStatus: "Trenutno stanje:",
          firmwareUpToDate: "Vdelana programska oprema je posodobljena",
        },
      },
      maintenanceInfoDetail: {
        date: "Datum",
        maintenance: "Vzdrževanje",
        motorRuntime: "Čas delovanja motorja",
        maintenanceHistory: "Prijavite se za ogled zgodovine vzdrževanja",
        lastServiceRecorded: "Zadnji zabeleženi servis:",
        totalMaintenanceDone: "Skupaj opravljenih vzdrževanj",
        toolMaintainedDescription:
          "Vaše orodje naj pregleda in servisira Tavikov strokovnjak, da bo še naprej delovalo najbolje.",
      },
    },
    toolHighAltitudeMode: {
      title: "Način za visoko nadmorsko višino",
      content:
        "Način za visoko nadmorsko višino vklopite, ko delate na nadmorski višini od 2.000 do 3.000 metrov.\n\n\nOrodje se takrat prilagodi redkejšemu zraku, da ohrani zmogljivost.",
    },
    workLight: {
      title: "Delovna luč",
      workLightFunction: "Delovna luč",
      afterGlowDescription:
        "Afterglow določa, kako dolgo delovna luč LED sveti, ko spustite stikalo.",
      brightnessDescription: "Svetlost določa, kako močno sveti delovna luč LED.",
    },
    hcu: {
      title: "Uporabniški vmesnik",
      afterGlowDescription:
        "Afterglow določa, kako dolgo uporabniški vmesnik orodja sveti, ko spustite stikalo.",
      brightnessDescription: "Svetlost določa, kako močno sveti uporabniški vmesnik orodja.",
    },
    commonAfterGlow: { label: "Afterglow", range: "Razpon %{range} sekunde", durationUnit: "sek." },
    commonBrightness: {
      line: " / ",
      brightness: "Svetlost",
      adjustment: { lower: "Nizka", mid: "Srednja", higher: "Visoka" },
      range: "Izberite svetlost, ki ustreza vašemu delu",
    },
    favoriteMode: {
      title: "Prilagoditev priljubljenega načina",
      description:
        "Izberite eno od treh tovarniško nastavljenih hitrosti svojega orodja:\n\n• Min.(500 vrtljajev)\nZa mehke ali krhke materiale, kot so mavec in ploščice.\n• Srednja (700 vrt./min.)\nZa opeko in druge zidove.\n• Max.(900 vrtljajev)\nZa beton in druge trde materiale.",
      adjustment: { lower: "Minimalna", mid: "Srednja", higher: "Maksimalna" },
      kickback: {
        title: "Nadzor povratnega udarca",
        content: "Prilagodite občutljivost nadzora povratnega udarca.",
        earlier: "Prej",
        regular: "Običajno",
        description:
          "Nadzor povratnega udarca izklopi orodje, ko se zagozdi. Nastavite ga na »Prej«, da se v načinu »Priljubljene« odzove hitreje.",
      },
      highAltitudeMode: {
        title: "Način za visoko nadmorsko višino",
        description:
          "Način za visoko nadmorsko višino prilagodi orodje delu na nadmorski višini od 2000 do 3000 metrov. Ko je vklopljen, za raven hitrosti in mehki zagon veljajo tovarniške nastavitve.",
      },
      speedLevel: {
        title: "Raven hitrosti",
        content: "Prilagodite najvišjo hitrost v načinu »Priljubljene«.",
        adjustment: { lower: "Nizka", mid: "Srednja", higher: "Visoka" },
      },
      softStart: {
        title: "Mehki zagon",
        content:
          "Prilagodite, kako dolgo orodje potrebuje, da v načinu »Priljubljene« doseže polno hitrost.",
        adjustment: { short: "Kratek", mid: "Srednji", long: "Dolg" },
      },
      epc: {
        title: "Udarno vrtanje (EPC)",
        speedLevel: {
          title: "Raven hitrosti EPC",
          content: "Prilagodite najvišjo hitrost za udarno vrtanje.",
          forwardMode: "Naprej",
          reverseMode: "Nazaj",
        },
        softStart: {
          title: "Mehki zagon EPC",
          content: "Prilagodite, kako dolgo orodje potrebuje, da doseže polno hitrost.",
        },
        description:
          "Te nastavitve veljajo, ko je na uporabniškem vmesniku orodja izbrano »Priljubljene«.",
        applySetting: "Uporabi nastavitve",
      },
      asc: {
        title: "Dletenje (ASC)",
        speedLevel: {
          title: "Raven hitrosti ASC",
          content: "Prilagodite najvišjo hitrost za dletenje.",
        },
        softStart: {
          title: "Mehki zagon ASC",
          content: "Začnite počasi, da dleto ostane tam, kamor ste ga postavili.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Opomnik za pregled čeljusti",
      description:
        "Orodje šteje zakovice in vas opomni, da preverite vpenjalne čeljusti, ko je doseženo število, ki ste ga nastavili. Opomni vas tudi, da jih očistite po 1/3 in 2/3 ciklov kovičenja.",
      rivets: "zakovic",
      reminderFunction: "Opomnik",
      setting: "Opomni me po",
      remaining: "Preostale zakovice",
      prompt: "Ko preverite čeljusti, ponastavite opomnik.",
      reset: {
        button: "Ponastavi",
        title: "Ponastavi opomnik za pregled čeljusti",
        content: "Ste preverili vpenjalne čeljusti? Cikli kovičenja se bodo znova šteli od nič.",
      },
      resetMessage: "Opomnik za pregled čeljusti je ponastavljen!",
    },
    maintenanceReminder: {
      title: "Opomnik za vzdrževanje",
      reminderFunction: "Opomnik",
      remainingTimes: "Preostali čas do naslednjega vzdrževanja",
      prompt:
        "Prosimo, pošljite orodje v pooblaščeni servisni center Tavik na vzdrževanje in servis.",
      reset: {
        button: "Ponastavi",
        title: "Ponastavi opomnik za vzdrževanje",
        content:
          "Je bilo vaše orodje vzdrževano? Čas do naslednjega vzdrževanja bo začel teči znova.",
      },
      tooEarly: "Opomnik lahko vklopite in ponastavite, ko motor deluje že %{hours} ur.",
      staysOn: "Opomnik lahko izklopite, ko motor deluje že %{hours} ur.",
      firstReset: "Opomnik lahko ponastavite, ko se bliža prvo vzdrževanje.",
      description:
        "Orodje meri, kako dolgo je deloval motor, in vas opomni, ko je potrebno vzdrževanje. Ko je vzdrževanje opravljeno, ponastavite opomnik.",
    },
    electronicAngleDetection: {
      title: "Elektronsko zaznavanje kota (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektronsko zaznavanje kota",
        label: "Kot vrtanja / vijačenja",
        range: "Razpon %{range}°",
      },
      description:
        "Z elektronskim zaznavanjem kota (EAD) lahko nastavite kot nagiba glede na površino, v katero vrtate ali vijačite. Med delovanjem vrtalnika lučka LED na hrbtni strani orodja kaže, ali vrtate ali vijačite pod nastavljenim kotom.",
    },
    restReminder: {
      title: "Opomnik za počitek",
      description:
        "Orodje vas opomni, da ga pustite počivati 10 minut, ko je delovalo toliko časa, kot ste nastavili. Opomnik lahko ponastavite na orodju ali v aplikaciji App.",
      unit: "minute",
      cellUnit: "min / 10 minut",
      selectUnit: "minute (delovanje) - 10 minut (počitek)",
      reminderFunction: "Opomnik",
      setting: "Opomni me po",
      prompt: "Ko se orodje odpočije, ponastavite opomnik",
    },
    rpmAdjustment: {
      title: "Prilagoditev vrtljajev",
      speedLevelsCount: "Število ravni hitrosti",
      speedLevelsRPM: "Uredi RPM",
      prompt: "Raven hitrosti (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Nazivna hitrost je 11000 RPM po standardu EN / IEC 60745-2-3, nikoli ne sme biti presežena in je merilo za izbiro pribora. Hitrost v prostem teku je približno 9800 obratov na minuto, izmerjena z baterijo 18 V 8,0 Ah Pro pri 20–25 °C. Odvisna je od napolnjenosti baterije in temperature naprave. Enako velja za ravni hitrosti. Prihodnje baterije bodo morda omogočale višje hitrosti, vendar vedno pod nazivnimi 11000 RPM.",
      countAdjustmentConfirmation: {
        title: "Nastavitve RPM bodo izgubljene",
        content:
          "Ko spremenite število ravni hitrosti, vaše prilagojene hitrosti zamenjajo tovarniške nastavitve. Želite nadaljevati?",
      },
      rpmAdjustmentConfirmation: {
        title: "Potrdite na orodju",
        content:
          "Za potrditev spremembe nastavitev v naslednjih 10 sekundah pritisnite gumb na uporabniškem vmesniku orodja.",
      },
    },
    dustExtraction: {
      title: "Odsesavanje prahu",
      description:
        "Te nastavitve veljajo za nastavek za odsesavanje prahu DXA 18V-24 Pro. S predhodnim delovanjem se vklopi pred orodjem. Z naknadnim delovanjem deluje še toliko časa, kot ste nastavili, da posesa preostali prah.",
      preRun: "Predhodno delovanje",
      afterRuntime: "Naknadno delovanje",
      durationUnit: "sek.",
    },
    dailyELVReminder: {
      title: "Dnevni opomnik ELV",
      tips: {
        title: "O čem govori Daily ELV?",
        content:
          "Dolgotrajno delo z orodji, ki vibrirajo, lahko povzroči Hand Arm Vibration Syndrome (HAVS), ki poškoduje živce, žile in sklepe dlani in rok.\n\nMejna vrednost izpostavljenosti (ELV) je količina vibracij, ki je oseba ne sme preseči noben dan. Velja skupaj za vsa orodja, ki jih ta dan uporabljate.",
      },
      remainingTimes: "Preostali dnevni čas ELV",
      prompt: "Nov cikel ELV začnite vsak dan in vsakič, ko orodje prevzame druga oseba.",
      dailyCheck: {
        button: "Dnevna prijava",
        title: "Začnite današnji cikel ELV",
        content: "Čas ELV se bo znova štel od nič. Prijavite se samo enkrat na dan.",
      },
      restart: {
        button: "Znova zaženi cikel ELV",
        title: "Ponovni zagon cikla ELV",
        content:
          "Dnevna omejitev ELV je dosežena. Cikel ELV znova zaženite samo, če orodje prevzame druga oseba.",
      },
      description:
        "Orodje meri, kako dolgo njegove vibracije delujejo na vas, in vas opomni, ko je dosežena dnevna mejna vrednost izpostavljenosti (ELV).",
    },
    additionalInfoIndicator: {
      title: "Indikator dodatnih informacij",
      content:
        "Ko ta indikator na orodju sveti, povežite orodje, da v aplikaciji vidite več informacij.",
    },
    factoryReset: {
      title: "Ponastavitev na tovarniške nastavitve",
      description:
        "Orodje lahko ponastavite tudi brez aplikacije: 5 sekund držite gumb na njegovem uporabniškem vmesniku.",
      prompt: "Ponastavi vse prilagojene nastavitve orodja",
      button: "Ponastavi",
      modalContent:
        "Vse vaše prilagojene nastavitve orodja bodo izgubljene. Ste prepričani, da jih želite ponastaviti na tovarniške?",
      resetMessage: "Vaše prilagojene nastavitve orodja so ponastavljene na tovarniške.",
    },
  },
  modal: {
    ok: "V redu",
    cancel: "Prekliči",
    agree: "Strinjam se",
    disagree: "Ne strinjam se",
    donotAllow: "Ne dovoli",
    doNotShowAgain: "Ne prikaži več",
    save: "Shrani",
    disconnect: "Povezava z orodjem prekinjena",
    caution: "Pozor",
    photoSelection: {
      takePhoto: "Posnemi fotografijo",
      fromAlbum: "Izberi iz albuma",
      useDefault: "Uporabi privzeto sliko orodja",
    },
    bleWakeup: {
      title: "ID orodja",
      content:
        "Baterijsko orodje: orodje aktivirate tako, da vstavite baterijo, na kratko pritisnete stikalo ali pritisnete gumb uporabniškega vmesnika.\n\nOrodje s kablom: orodje aktivirate tako, da vstavite vtič in orodje VKLOPITE.",
    },
    repairedTool: { title: "Izberite svoje orodje:" },
    bleAdapter: {
      title: "Vklopite Bluetooth® na telefonu",
      subTitle: "Za brezžično povezavo Bluetooth® z vašimi električnimi orodji.",
    },
    connection: {
      error: "Povezava ni uspela, poskusite znova pozneje.",
      disconnected: "Povezava z orodjem je prekinjena, zdaj ga lahko povežejo drugi uporabniki.",
      exceedMaximumConnections: "Oprostite! Hkrati je mogoče povezati le 5 orodij.",
      connectedByOthersMessage:
        "To orodje je že povezal nekdo drug, zato nadaljnja povezava ni mogoča. Poskusite znova pozneje.",
    },
    autoDisconnect: {
      content:
        "Telefon je izgubil povezavo z orodjem. Na kratko vklopite orodje. Preverite, ali ste v dosegu povezave Bluetooth® in ali je v orodje vstavljena baterija oziroma priključen kabel.",
    },
    loading: {
      default: "Nalaganje",
      connecting: "Povezovanje",
      reading: "Branje podatkov",
      writing: "Zapisovanje podatkov",
      resetting: "Ponastavljanje",
    },
    disconnectMessage: "Povezava z orodjem prekinjena!",
    removeToolConfirmation: {
      title: "Odstrani orodje",
      subTitle: "Ste prepričani, da želite to orodje odstraniti iz aplikacije?",
      removeButton: "Odstrani",
      removedMessage: "Orodje je odstranjeno.",
    },
    permissionManager: {
      title: "Upravljanje dovoljenj",
      rationale:
        "Aplikacija %{appName} želi za povezavo z vašim električnim orodjem uporabiti Bluetooth®. Android potrebuje Bluetooth® za dostop do lokacije te naprave. Prosimo, potrdite dostop do lokacije naprave.",
      denied:
        "Aplikacija %{appName} želi za povezavo z vašim električnim orodjem uporabiti Bluetooth®. Android potrebuje Bluetooth® za dostop do lokacije te naprave. Android zahteva vaše dovoljenje, s katerim potrdite ta dostop.",
      rationale_ble:
        "Aplikacija %{appName} želi za povezavo z vašimi električnimi orodji uporabiti Bluetooth®. Če želite uporabljati to aplikacijo, potrdite dovoljenje.",
      denied_ble:
        "Aplikacija %{appName} želi za povezavo z vašimi električnimi orodji uporabiti Bluetooth®. Če želite uporabljati to aplikacijo, potrdite dovoljenje.",
      location:
        "Da bi vam zagotovili boljšo storitev, vas prosimo za dovoljenje za dostop do podatkov o lokaciji vašega orodja. Tako lahko storitve prilagodimo vaši trenutni lokaciji. Če želite uporabljati to aplikacijo, potrdite dovoljenje.",
    },
    locationPermission: {
      title: "Lokacijska storitev",
      content:
        "Vaš pametni telefon morda potrebuje vklopljeno lokacijsko storitev, da najde povezana orodja Tavik. Če ste prepričani, da so orodja v dosegu, a jih na seznamu ne vidite, vklopite to storitev. To zahteva operacijski sistem Android.",
    },
    locationService: {
      title: "Lokacijska storitev je izklopljena",
      content:
        "Vklopite lokacijsko storitev, da lahko storitve prilagodimo vaši trenutni lokaciji.",
    },
    appAuthorization: {
      authorizeTitle: "Odobri aplikacijo",
      confirmationFor1stTime: "Orodje je bilo uspešno dodano. ",
      confirmation:
        "Za prilagajanje nastavitev orodja je potrebna odobritev aplikacije. Jo želite odobriti zdaj?",
      content1: "Pritisnite kateri koli gumb uporabniškega vmesnika orodja",
      content2: "sekunde za odobritev dostopa do orodij.",
      success: "Aplikacija je uspešno odobrena!",
      timeout: "Čas za odobritev je potekel",
      timeoutMessage:
        "Odobritev ni bila potrjena na plošči uporabniškega vmesnika, zato orodje aplikacije ni odobrilo. Poskusite znova.",
    },
    coinCellLow: {
      title: "Gumbna baterija je skoraj prazna",
      content:
        "Gumbna baterija vgrajenega modula Bluetooth® Tool je skoraj prazna. Zamenjajte jo, da se boste lahko še naprej povezovali s to aplikacijo. Če potrebujete dodatno pomoč, se obrnite na najbližji servisni center Tavik.",
      checkBoxText: "Opomni me čez 1 mesec",
    },
    cutoffDistribution: {
      title: "O porazdelitvi zaščitnih izklopov",
      content:
        "Pregled vseh samodejnih izklopov, ki so vaše orodje zaščitili pred poškodbami / okvarami zaradi pretirane uporabe. Pomaga vam izboljšati način dela in bolje spoznati svoje orodje.",
    },
    loadDistribution: {
      title: "O porazdelitvi obremenitve",
      content:
        "Pregled porazdelitve obremenitve orodja pokaže, ali se orodje uporablja pravilno ali pretirano. Tako veste, ali ste izbrali pravo orodje in pravi način dela.",
    },
    workingDirection: {
      title: "O smeri dela",
      content:
        "Pregled porazdelitve smeri dela orodja pokaže, ali je delež dela nad glavo zelo visok in ali orodje potrebuje počitek ali mazanje.",
    },
    usageDistribution: {
      title: "O porazdelitvi načinov delovanja",
      content: "Pregled načinov delovanja orodja, ki pomaga razlikovati vzorce dela.",
    },
    transferError: { title: "Prenos ni mogoč", content: "Znova prenesite svoje nastavitve." },
    hiddenInformation: {
      title: "Podatki o orodju",
      uuid: "Uuid:",
      hardware: "Različica strojne opreme:",
      software: "Različica programske opreme:",
      bootLoader: "Različica zagonskega nalagalnika:",
      module: "Različica modula aplikacije:",
      sdk: "Različica SDK:",
      mobile: "Mobilni ID:",
    },
    jawsRemind: {
      title: "Potreben je pregled čeljusti!",
      content:
        "Prišel je čas za pregled čeljusti, ki ste ga nastavili! Preglejte čeljusti in po potrebi zamenjajte obrabljene. Za najboljšo zmogljivost orodja priporočamo samo originalne čeljusti Tavik.",
      jawsReplaced: "Čeljusti so zamenjane",
      remindMeLater: "Opomni me pozneje",
    },
    restReminder: {
      title: "Opomnik za počitek orodja!",
      content:
        "Orodje naj počiva, kot je navedeno v navodilih za uporabo, ali pa pritisnite gumb za ponastavitev opomnika za počitek.",
    },
    maintenanceAlmostDue: {
      title: "Vzdrževanje bo skoraj zapadlo!",
      content: "Prosim, pošljite orodje na vzdrževanje.",
    },
    maintenanceRequired: {
      title: "Potrebno je vzdrževanje!",
      content: "Prosim, pošljite orodje na vzdrževanje.",
    },
    accessDeniedMessage: "Za dostop se obrnite na skrbnika.",
    dailyELVReminder: {
      title: "Dnevna omejitev cikla ELV je dosežena!",
      content:
        "Danes ste dosegli najdaljši dovoljeni čas uporabe tega orodja. Prenehajte ga uporabljati ali prosite drugo osebo, da do konca dneva nadaljuje delo.",
    },
    highAltitudeMode: {
      title: "Vklop načina za visoko nadmorsko višino",
      content:
        "Vklop načina za visoko nadmorsko višino samodejno zamenja vse vaše prilagoditve ravni hitrosti in mehkega zagona, veljajo pa izključno tovarniški parametri tega načina.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Prilagoditev je shranjena!",
    bleAdapter: "Vklopite Bluetooth®, da najdete svoja orodja.",
    locationAvailability:
      "Vklopite lokacijsko storitev, da lahko storitve prilagodimo vaši trenutni lokaciji.",
    restReminder: {
      resetPrompt: "Ponastavite opomnik za počitek",
      resetSuccess: "Opomnik za počitek je ponastavljen!",
    },
    maintenanceReminder: {
      resetPrompt: "Ponastavite opomnik za vzdrževanje",
      resetSuccess: "Opomnik je ponastavljen!",
      networkTimeout: "Preverite internetno povezavo ali poskusite znova pozneje",
    },
    maintenanceHistory: "Prijavite se za ogled zgodovine vzdrževanja.",
    dailyELVReminder: { resetSuccess: "Dnevni opomnik ELV je ponastavljen!" },
    pictureFailed: "Slike ni bilo mogoče dodati!",
  },
  help: {
    title: "Center za pomoč",
    subject: "Navodila za funkcije",
    offlineText: "Niste povezani z internetom\nZa ogled tega videoposnetka vzpostavite povezavo",
    sectionTitles: {
      connectedToolsScreen: "Zaslon povezanih orodij",
      batteryStatus: "Stanje baterije",
      toolBLEConnectivityStatus: "Stanje Bluetooth® orodja",
      toolOrSmartDeviceConnected: "Povezano orodje ali pametna naprava",
      addConnectedToolOrSmartDevice: "Dodajanje povezanega orodja ali pametne naprave",
      appAuthorization: "Odobritev aplikacije",
      compatibleTools: "Združljiva orodja",
      alertsAndNotifications: "Opozorila in obvestila",
      coinCellBatteryLow: "Gumbna baterija je skoraj prazna",
    },
    contents: {
      connectedToolsScreen:
        "Ta zaslon prikazuje vaša orodja. Pokaže, katera so povezana, katera so v bližini in katera niso na voljo. Dotaknite se orodja, da vidite njegove podatke in prilagodite nastavitve.",
      batteryStatus:
        "Simbol baterije kaže, koliko je orodje še napolnjeno. Ko je baterija šibka, postane rumen, ko je prazna, pa rdeč. Orodja s kablom imajo namesto njega vtič.",
      toolBLEConnectivityStatus: {
        head: "Simbol ob orodju kaže, ali ga vaš telefon lahko doseže:",
        connected: "Orodje je povezano z vašim telefonom.",
        connect: {
          content:
            "Orodje je pripravljeno na povezavo. Ta simbol vidite tudi v naslednjih primerih:",
          sleep: "• Orodje je v mirovanju, ker ni bilo v uporabi več kot 5 minut.",
          withoutBattery: "• Baterija je odstranjena iz orodja.",
        },
        connectedByOther: "Orodje je povezano z drugim telefonom.",
        notAvailable: "Orodje ni na voljo, ker je zunaj dosega ali ne oddaja signala.",
      },
      toolOrSmartDeviceConnected:
        "Ta simbol označuje orodje ali pametno napravo, ki je povezana z vašim telefonom.",
      addConnectedToolOrSmartDevice:
        "»Dodaj orodja« prikaže orodja in pametne naprave v vaši bližini. Vklopite Bluetooth®, vklopite orodje in se ga dotaknite na seznamu, da ga dodate.",
      appAuthorization:
        "• Orodje aplikaciji dovoli prilagajanje svojih nastavitev šele, ko aplikacijo odobrite.\n\n• Ko vas aplikacija k temu pozove, v 10 sekundah pritisnite kateri koli gumb na uporabniškem vmesniku orodja.",
      alertsAndNotifications:
        "Orodje vam sporoči, ko nekaj potrebuje vašo pozornost, na primer prazna baterija ali potrebno vzdrževanje. Dotaknite se opozorila, da preberete, kaj storiti.",
      coinCellBatteryLow:
        "Gumbna baterija vgrajenega modula Bluetooth® Tool je skoraj prazna. Zamenjajte jo, da bo orodje ostalo povezano s to aplikacijo. Če potrebujete pomoč, se obrnite na najbližji servisni center Tavik.",
      compatibleTools: {
        upComing: "(Kmalu na voljo)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Baterijsko vrtalno kladivo" },
        quorlen: { name: "RVT 18V Pro", description: "Baterijski kovičnik" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Baterijski udarni vrtalni vijačnik",
        },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Baterijski vrtalni vijačnik" },
        selvane: { name: "DMH 11-16 Pro", description: "Rušilno kladivo" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Baterijsko vrtalno kladivo" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Baterijski udarni vrtalni vijačnik",
        },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Baterijski vrtalni vijačnik" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "Baterijski vrtalni vijačnik" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Baterijski kotni brusilnik" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Baterijski kotni brusilnik" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Baterijski kotni brusilnik" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Baterijski kotni brusilnik" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Baterijski kotni brusilnik" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Baterijski kotni brusilnik" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Baterijski kotni brusilnik" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Baterijski kotni brusilnik" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Baterijsko vrtalno kladivo" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Baterijsko vrtalno kladivo" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Baterijsko vrtalno kladivo" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Baterijsko vrtalno kladivo" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Baterijsko vrtalno kladivo",
        },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Baterijsko vrtalno kladivo" },
        talura: { name: "RTH 6-42 C Pro", description: "Vrtalno kladivo" },
      },
    },
  },
  spoken: {
    back: "Nazaj",
    close: "Zapri",
    logIn: "Prijava",
    refresh: "Osveži",
    options: "Možnosti",
    changePicture: "Spremeni sliko",
    changeName: "Spremeni ime",
    previousMonth: "Prejšnji mesec",
    nextMonth: "Naslednji mesec",
    connected: "Povezano",
    connectedByOther: "Povezano z drugim telefonom",
    inRange: "V dosegu",
    notAvailable: "Ni na voljo",
    corded: "S kablom",
    newAlerts: "Nova opozorila",
  },
  alerts: {
    socWarning: {
      title: "Baterija je skoraj prazna!",
      content: "Baterija orodja ima še manj kot 20% zmogljivosti.",
    },
    tempWarning: {
      title: "Opozorilo baterije!",
      content:
        "Temperatura baterije je na kritični meji! Da boste lahko nadaljevali delo, zamenjajte baterijo ali jo na kratko napolnite. To pomaga ohladiti baterijo. Ko se zaslon orodja obarva zeleno, lahko nadaljujete delo. Sicer se orodje lahko izklopi.",
    },
    powerPCBATempWarning: {
      title: "Opozorilo elektronike!",
      content:
        "Temperatura elektronike je na kritični meji! Moč orodja se zmanjša, da se preprečijo poškodbe. Za nadaljevanje dela naj orodje deluje z manjšo obremenitvijo, dokler se njegov zaslon ne obarva zeleno. To pomeni vrnitev na polno zmogljivost. Sicer se orodje lahko izklopi.",
    },
    socError: {
      title: "Baterija je prazna!",
      content: "Baterijo je potrebno napolniti ali zamenjati z novo baterijo.",
    },
    tempError: {
      title: "Baterija je pregreta!",
      content:
        "Izklopite orodje, da preprečite poškodbe baterije. Zamenjajte baterijo ali trenutno na kratko napolnite, da boste lahko nadaljevali delo s polno močjo.",
    },
    powerPCBATempError: {
      title: "Elektronika se je pregrela!",
      content:
        "Izklopite orodje, da preprečite poškodbe elektronike. Ko ga znova vklopite, zeleni obroč okoli zaslona orodja kaže, da lahko varno nadaljujete delo.",
      contentNfc:
        "Izklopite orodje, da preprečite poškodbe elektronike. Orodje postavite na stran in pustite, da se ohladi.",
    },
    spindleCleaningDueWarning: {
      title: "Očistite čeljust za vpenjanje!",
      content: "Priporočamo čiščenje vpenjalnih čeljusti! Ko jih očistite, ponastavite opomnik.",
    },
    spindleReplacementDueWarning: {
      title: "Preverite čeljust za vpenjanje!",
      content:
        "Vpenjalne čeljusti so verjetno kritično obrabljene! Priporočamo, da jih zamenjate z novim kompletom. Po vgradnji ponastavite opomnik. Za najboljšo zmogljivost orodja uporabljajte samo originalne vpenjalne čeljusti Tavik.",
    },
    spindleStateDueWarning: {
      title: "Vpenjalna čeljust ni v delovnem položaju!",
      content:
        "Vpenjalne čeljusti zaradi nepredvidene okoliščine niso v osnovnem/delovnem položaju. Pritiskajte stikalo za sprostitev, dokler se čeljusti ne vrnejo v osnovni/delovni položaj. Če težava ni odpravljena, pošljite orodje na pregled v najbližji servisni center Tavik.",
    },
    spindleStateError: {
      title: "Vpenjalna čeljust je zataknjena!",
      content:
        "Vpenjalne čeljusti so se zaradi nepredvidene okoliščine zataknile! Odstranite tulec čeljusti in zataknjeni trn zakovice. Ko tulec namestite nazaj, pritiskajte stikalo za sprostitev, dokler se čeljusti ne vrnejo v osnovni/delovni položaj. Če težava ni odpravljena, pošljite orodje na pregled v najbližji servisni center Tavik.",
    },
    kickbackError: {
      title: "Krmilni nadzor aktiviran!",
      content:
        "Vaše orodje vas je samodejno zaščitilo pred morebitnimi poškodbami. Senzor orodja je zaznal nevarno situacijo in izklopil orodje.",
    },
    motorTempWarning: {
      title: "Opozorilo motorja!",
      content:
        "Temperatura motorja je na kritični meji! Moč orodja se zmanjša, da se preprečijo poškodbe. Za nadaljevanje dela naj orodje deluje z manjšo obremenitvijo, dokler se njegov zaslon ne obarva zeleno. To pomeni vrnitev na polno zmogljivost. Sicer se orodje lahko izklopi.",
    },
    motorTempError: {
      title: "Motor je pregret!",
      content:
        "Izklopite orodje, da preprečite poškodbe motorja. Postavite ga na stran in pustite, da se ohladi. Ko ga znova vklopite, zeleni obroč okoli zaslona orodja kaže, da lahko varno nadaljujete delo.",
    },
    restartProtectionError: {
      title: "Znova zaženite zaščito!",
      content:
        "Vaše orodje vas je samodejno zaščitilo pred morebitnimi poškodbami. Senzor orodja je zaznal nevarno situacijo in izklopil orodje.",
    },
    dropControlDetectionError: {
      title: "Zaščita pred padcem aktivirana!",
      content:
        "Vaše orodje vas je samodejno zaščitilo pred morebitnimi poškodbami. Senzor orodja je zaznal nevarno situacijo in izklopil orodje.",
    },
    runtimePreWarning: {
      title: "Vzdrževanje bo skoraj zapadlo!",
      content: "Prosim, pošljite orodje na vzdrževanje.",
    },
    runtimeWarning: {
      title: "Potrebno je vzdrževanje!",
      content: "Prosim, pošljite orodje na vzdrževanje.",
    },
    cycleDurationError: {
      title: "Opomnik za počitek orodja!",
      content:
        "Orodje naj počiva, kot je navedeno v navodilih za uporabo, ali pa pritisnite gumb za ponastavitev opomnika za počitek.",
    },
    electronicsAlertsError: {
      title: "Elektronska opozorila!",
      content:
        "Če se napaka po ponovnem zagonu orodja ponavlja, se obrnite na Tavikov servisni center.",
    },
    elvDurationError: {
      title: "Dnevni opomnik ELV!",
      content:
        "Dosegli ste dnevno omejitev uporabe tega orodja. Do konca dneva ga ne uporabljajte več ali povabite drugo osebo, da prevzame delo.",
    },
    filterCleanWarning: {
      title: "Opomnik za čiščenje filtra!",
      content: "Očistite snemljivi filter za prah in ga po čiščenju znova namestite.",
    },
  },
};
