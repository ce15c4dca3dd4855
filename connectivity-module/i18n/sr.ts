import { thirdApp } from "#/common/text/names";
import { translatedNames } from "#/common/text/translatedNames";

import type { ModuleLanguage } from "./en";

const own = translatedNames.sr;

export const sr: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${own.chineseCompany} ("Tavik" ili "Mi")`,
      IN: `${own.chineseCompany} ("Tavik" ili "Mi")`,
    },
    title: "Dozvola za prikupljanje podataka o alatu",
    content:
      "Funkciji Povezani alati potrebni su podaci o vašim alatima, koje dajete kompaniji %{companyName}, našim povezanim društvima i našim pružaocima usluga. Te podatke ne koristimo za utvrđivanje vašeg identiteta. Bez njih ne možemo da vam ponudimo Povezane alate.\nPrikupljamo sledeće podatke:\n\nPodaci o uređaju: model, serijski broj, broj osnovnog alata i datum proizvodnje vašeg alata, verzije njegovog hardvera i softvera i identifikator vašeg telefona.\n\nPodešavanja uređaja: kako je vaš alat podešen, na primer nivoi brzine, LED radno svetlo, zaštita od povratnog udara i podsetnici.\n\nStatus uređaja i evidencija korišćenja: koliko dugo, koliko često i pod kojim opterećenjem vaš alat radi, temperature njegovog akumulatora, motora i elektronike (PCBA), njegova upozorenja i održavanje i, ako to dozvolite, mesto na kom ga je vaš telefon poslednji put pronašao.\n\nPrihvatanjem dajete saglasnost da te podatke obrađujemo radi pružanja i poboljšanja Povezanih alata i naših proizvoda, kao i da ih u tu svrhu otkrivamo našim povezanim društvima i pružaocima usluga.\n\nODRICANJE OD ODGOVORNOSTI (VAŽNA NAPOMENA)\n\n• Svi podaci u Povezanim alatima služe samo kao informacija. Mogu da budu nepotpuni, netačni ili zastareli.\n\n• Podaci ne zamenjuju uputstva za rad i bezbednost vašeg alata, kao ni njegov redovan pregled i održavanje.\n\n• U meri u kojoj to zakon dozvoljava, ne odgovaramo za štetu nastalu zbog oslanjanja na te podatke.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "OGRANIČENA GARANCIJA ZA TAVIK ELEKTRIČNE ALATE",
    content: `Vlasnik ili korisnik Tavik električnog alata odgovoran je za njegovo održavanje prema rasporedu koji preporučuje Tavik. Taj raspored nalazi se na panelu korisničkog interfejsa alata i u Tavik aplikacijama (${thirdApp}, Kelvra, Tradeloom).\nZa održavanje se obratite ovlašćenom Tavik postprodajnom servisu (${own.serviceCentersPage}).\nTavik garancija ne pokriva:\n• Štetu nastalu zbog zakasnelog, neobavljenog ili nepravilnog održavanja.\n• Delove koji se troše pri uobičajenoj upotrebi, kao ni samo održavanje.\nČuvajte dokaze o svakom održavanju. Tavik može da ih zatraži kada podnesete zahtev iz garancije.\n\nSvetlo podsetnika za održavanje gasi se kada se obavi planirano održavanje:\n• Ovlašćeni postprodajni servis ponovo postavlja podsetnik za vas.\n• Ako svetlo i posle toga svetli, podsetnik možete ponovo da postavite u ovoj aplikaciji.\n• Ponovno postavljanje podsetnika ne zamenjuje održavanje.\n• Alat beleži svako ponovno postavljanje.\n• Posle ponovnog postavljanja vreme do sledećeg održavanja počinje iz početka.`,
  },
  common: { off: "Isključeno", on: "Uključeno", reset: "Ponovo postavi" },
  error: {
    scan: {
      title: "Greška pri skeniranju",
      message: "Došlo je do greške, proveri da li je Bluetooth® uključen.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Dodaj alate",
    isBLEOff: "Bluetooth® je isključen. Uključi ga da bi pronašao svoje alate.",
    turnOnBLE: "Uključi Bluetooth®",
  },
  landing: {
    title: "Povezivanje",
    noTools: "Još nema povezanih alata",
    connectTools: "Dodaj alate",
    menu: { connect: "Poveži", disconnect: "Prekini vezu", remove: "Ukloni" },
    lastSeen: "poslednji put viđen:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Alati nisu dostupni",
  },
  toolDetail: {
    usageData: "Podaci o korišćenju",
    toolInfo: "Podaci o alatu",
    maintenance: "Održavanje",
    tapToAuthorizeApp: "Dodirni za autorizaciju aplikacije",
    connection: "Veza",
    toolFlightMode: "Režim rada u avionu",
    toolFlightModeHint:
      "U režimu rada u avionu isključen alat ne šalje Bluetooth® signal. Telefon ga ponovo pronalazi čim ga uključiš.",
    toolFlightModeWarning:
      "Oprez!\n\nUključi režim rada u avionu pre vazdušnog transporta alata da bi ispunio bezbednosne propise.",
    alerts: {
      title: "Upozorenja",
      noAlerts: "Najbolje je ono upozorenje kog nema.",
      delete: "Izbriši",
      alertDelete: "Izbriši upozorenje",
      alertsEdit: "Uredi upozorenja",
      alertDeleteTitle: "Izbriši poruku upozorenja",
      alertsDeleteTitle: "Izbriši poruku upozorenja",
      alertDeleteMessage: "Poruka o upozorenju je izbrisana.",
      alertsDeleteMessage: "Poruka o upozorenju je izbrisana.",
      deleteText: "Da li si siguran da želiš da izbrišeš ovu poruku upozorenja?",
      deleteTextLeft: "Da li si siguran da želiš izbrišeš ",
      deleteTextRight: { one: "poruku upozorenja?", other: "poruke upozorenja?" },
      selectAll: "Izaberi sve",
    },
    informationDetail: {
      comingSoon: "Uskoro",
      usageInfoDetail: {
        motorRuntime: "Ukupno vreme rada motora",
        kickback: "Kickback\naktivacija",
        switches: "Uključivanja",
        rivets: "Ukupno\nzavrtanja",
        dropped: "Padovi",
        restart: "Ponovo\npokreni zaštitu",
        cutoffDistribution: {
          title: "Raspodela zaštitnih isključivanja",
          batteryOverTemperature: "Akumulator pregrejan",
          MOSFETOverTemperature: "Elektronika (MOSFET) pregrejana",
          batteryEnergyProtection: "Zaštita akumulatora",
          MCUOverTemperature: "Procesor pregrejan",
          underVoltage: "Nizak napon",
          overCurrentActivated: "Prevelika struja",
          overVoltageActivated: "Previsok napon",
          IGBTOverTemperatureActivated: "Elektronika (IGBT) pregrejana",
          motorOverTemperatureActivated: "Motor pregrejan",
          hallProtectionActivated: "Zaštita Holovog senzora",
          motorStallProtectionActivated: "Zaštita od blokade motora",
          motorSensorActivated: "Zaštita senzora motora",
        },
        loadDistribution: {
          title: "Raspodela opterećenja",
          noLoad: "Ne\nOpterećenje",
          lightLoad: "Nisko\nOpterećenje",
          normalLoad: "Normalno\nOpterećenje",
          heavyLoad: "Veliko\nOpterećenje",
          overLoad: "Preveliko\nOpterećenje",
        },
        workingDirection: {
          title: "Raspodela smera rada",
          upwards: "Prema gore",
          horizontal: "Horizontalno",
          downwards: "Prema dole",
        },
        usageDistribution: {
          title: "Raspodela korišćenja",
          chiselling: "Štemovanje",
          drilling: "Bušenje",
          switching: "Uključivanja",
          runtime: "Vreme rada",
        },
      },
      toolInfoDetail: {
        factoryName: "Naziv alata:",
        serialNumber: "Serijski broj:",
        manufacturingDate: "Datum proizvodnje:",
        baretoolNumber: "Broj osnovnog alata:",
        bleModule: {
          sectionName: "Bluetooth® modul",
          name: "Naziv modula:",
          firmwareVersion: "Verzija firmvera:",
          currentStatus: "Trenutni status:",
          firmwareUpToDate: "Firmver je ažuran",
        },
      },
      maintenanceInfoDetail: {
        date: "Datum",
        maintenance: "Održavanje",
        motorRuntime: "Vreme rada motora",
        maintenanceHistory: "Prijavi se da bi video istoriju održavanja",
        lastServiceRecorded: "Poslednji zabeleženi servis:",
        totalMaintenanceDone: "Ukupno obavljenih održavanja",
        toolMaintainedDescription:
          "Neka vaš alat proveri i servisira Tavik stručnjak kako bi i dalje radio najbolje što može.",
      },
    },
    toolHighAltitudeMode: {
      title: "Režim rada na velikoj visini",
      content:
        "Uključi režim rada na velikoj visini kada radiš na 2.000 do 3.000 metara nadmorske visine.\n\n\nAlat se tada prilagođava ređem vazduhu da bi zadržao učinak.",
    },
    workLight: {
      title: "Radno svetlo",
      workLightFunction: "Radno svetlo",
      afterGlowDescription:
        "Naknadno svetlo određuje koliko dugo LED radno svetlo svetli pošto otpustiš prekidač.",
      brightnessDescription: "Osvetljenost određuje koliko jako svetli LED radno svetlo.",
    },
    hcu: {
      title: "Korisnički interfejs",
      afterGlowDescription:
        "Naknadno svetlo određuje koliko dugo korisnički interfejs alata svetli pošto otpustiš prekidač.",
      brightnessDescription: "Osvetljenost određuje koliko jako svetli korisnički interfejs alata.",
    },
    commonAfterGlow: {
      label: "Naknadno svetlo",
      range: "U rasponu %{range} sekundi",
      durationUnit: "sekundi",
    },
    commonBrightness: {
      line: " / ",
      brightness: "Osvetljenost",
      adjustment: { lower: "Niska", mid: "Srednja", higher: "Visoka" },
      range: "Izaberite osvetljenost koja odgovara vašem poslu",
    },
    favoriteMode: {
      title: "Podešavanje omiljenog režima",
      description:
        "Izaberi jednu od tri fabrički podešene brzine svog alata:\n\n• Min.(500 rpm)\nZa meke ili krte materijale kao što su gips i pločice.\n• Mid (700 rpm)\nZa ciglu i druge zidove.\n• Maks.(900 rpm)\nZa beton i druge tvrde materijale.",
      adjustment: { lower: "Min.", mid: "Mid", higher: "Max." },
      kickback: {
        title: "Kontrola povratnog udara",
        content: "Podesite osetljivost kontrole povratnog udara.",
        earlier: "Ranije",
        regular: "Uobičajeno",
        description:
          "Kontrola povratnog udara isključuje alat kada se zaglavi. Postavite je na „Ranije“ da bi u režimu „Favorite“ reagovala pre.",
      },
      highAltitudeMode: {
        title: "Režim rada na velikoj visini",
        description:
          "Režim rada na velikoj visini prilagođava alat radu na 2.000 do 3.000 metara nadmorske visine. Dok je uključen, za nivo brzine i meki start važe fabrička podešavanja, a ne vaša.",
      },
      speedLevel: {
        title: "Speed Level",
        content: "Podesite najveću brzinu u režimu „Favorite“.",
        adjustment: { lower: "Niska", mid: "Srednja", higher: "Visoka" },
      },
      softStart: {
        title: "Meki start",
        content: "Podesite koliko je alatu potrebno da dostigne punu brzinu u režimu „Favorite“.",
        adjustment: { short: "Kratko", mid: "Mid", long: "Dugo" },
      },
      epc: {
        title: "Udarno bušenje (EPC)",
        speedLevel: {
          title: "EPC nivo brzine",
          content: "Podesite najveću brzinu za udarno bušenje.",
          forwardMode: "Napred",
          reverseMode: "Nazad",
        },
        softStart: {
          title: "EPC meki start",
          content: "Podesite koliko je alatu potrebno da dostigne punu brzinu.",
        },
        description:
          "Ova podešavanja važe kada na korisničkom interfejsu alata izaberete „Favorite“.",
        applySetting: "Primeni podešavanja",
      },
      asc: {
        title: "Štemovanje (ASC)",
        speedLevel: { title: "ASC nivo brzine", content: "Podesite najveću brzinu za štemovanje." },
        softStart: {
          title: "ASC meki start",
          content: "Počnite polako da bi dleto ostalo na mestu na koje ste ga postavili.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Podsetnik za proveru čeljusti",
      description:
        "Alat broji zakovice i podseća te da proveriš stezne čeljusti kada se dostigne broj koji si postavio. Posle 1/3 i 2/3 ciklusa zakivanja podseća vas i da ih očistite.",
      rivets: "Zakovice",
      reminderFunction: "Podsetnik",
      setting: "Podseti me posle",
      remaining: "Preostale zakovice",
      prompt: "Kada proveriš čeljusti, ponovo postavi podsetnik.",
      reset: {
        button: "Ponovo postavi",
        title: "Ponovo postavi podsetnik za proveru čeljusti",
        content:
          "Da li si proverio stezne čeljusti? Ciklusi zakivanja ponovo će se brojati od nule.",
      },
      resetMessage: "Podsetnik za proveru čeljusti je ponovo postavljen!",
    },
    maintenanceReminder: {
      title: "Podsetnik za održavanje",
      reminderFunction: "Podsetnik",
      remainingTimes: "Preostalo vreme do sledećeg održavanja",
      prompt: "Molimo, pošalji svoj alat u ovlašćeni Tavik servisni centar na održavanje i servis.",
      reset: {
        button: "Ponovo postavi",
        title: "Ponovo postavi podsetnik za održavanje",
        content: "Da li je tvoj alat održavan? Vreme do sledećeg održavanja počeće iz početka.",
      },
      tooEarly: "Podsetnik može da se uključi i ponovo postavi kada motor odradi %{hours} sati.",
      staysOn: "Podsetnik može da se isključi kada motor odradi %{hours} sati.",
      firstReset: "Podsetnik može da se ponovo postavi kada se približi prvo održavanje.",
      description:
        "Alat meri koliko je dugo motor radio i podseća te kada je održavanje potrebno. Kada se održavanje obavi, ponovo postavi podsetnik.",
    },
    electronicAngleDetection: {
      title: "Elektronsko prepoznavanje ugla (EAD)",
      durationUnit: "°",
      detail: {
        title: "Elektronsko prepoznavanje ugla",
        label: "Ugao bušenja / zavrtanja",
        range: "U rasponu %{range}°",
      },
      description:
        "Elektronsko prepoznavanje ugla (EAD) pomaže ti da bušiš i zavrćeš pod uglom koji si postavio. Korisnički interfejs alata pokazuje kada alat držiš pod tim uglom.",
    },
    restReminder: {
      title: "Podsetnik za odmor",
      description:
        "Alat te podseća da ga ostaviš da se odmori 10 minuta pošto je radio onoliko koliko si postavio. Podsetnik možeš ponovo da postaviš na alatu ili u aplikaciji.",
      unit: "minuti",
      cellUnit: "min / 10 min",
      selectUnit: "minuti (rada) - 10 minuta (odmora)",
      reminderFunction: "Podsetnik",
      setting: "Podseti me posle",
      prompt: "Ponovo postavi podsetnik kada se alat odmori",
    },
    rpmAdjustment: {
      title: "Podešavanje broja obrtaja",
      speedLevelsCount: "Broj nivoa brzine",
      speedLevelsRPM: "Uredi broj obrtaja",
      prompt: "Nivo brzine (Min. %{rpmMinValue} - Max. %{rpmMaxValue})",
      description:
        "Nominalna brzina je 11000 min-1 prema standardu EN / IEC 60745-2-3. Brzina bez opterećenja je oko 9800 min-1, izmerena sa akumulatorom 18V 8.0Ah Pro na 20—25c. Zavisi od akumulatora, njegove napunjenosti i temperature. I sa budućim akumulatorima brzina će ostati ispod nominalnih 11000 min-1",
      countAdjustmentConfirmation: {
        title: "Podešavanja broja obrtaja biće izgubljena",
        content:
          "Kada promeniš broj nivoa brzine, tvoje prilagođene brzine zameniće fabrička podešavanja. Da li želiš da nastaviš?",
      },
      rpmAdjustmentConfirmation: {
        title: "Potvrdi na alatu",
        content:
          "Pritisni neko dugme na korisničkom interfejsu alata u narednih 10 sekundi da bi potvrdio promenu podešavanja.",
      },
    },
    dustExtraction: {
      title: "Usisavanje prašine",
      description:
        "Ova podešavanja važe za dodatak za usisavanje prašine DXA 18V-24 Pro. Uz Pre-Run se uključuje pre alata. Uz Posle-Runtime nastavlja da radi onoliko koliko ste postavili da bi pokupio preostalu prašinu.",
      preRun: "Pre-Run",
      afterRuntime: "Posle-Runtime",
      durationUnit: "sekundi",
    },
    dailyELVReminder: {
      title: "Dnevni ELV podsetnik",
      tips: {
        title: "Šta je dnevni ELV?",
        content:
          "Dugotrajan rad sa alatima koji vibriraju može da izazove sindrom vibracija šake i ruke (HAVS), koji oštećuje živce, krvne sudove i zglobove vaših šaka i ruku.\n\nGranična vrednost izloženosti (ELV) je količina vibracija koju osoba ne sme da pređe nijednog dana. Važi zajedno za sve alate koje tog dana koristite.",
      },
      remainingTimes: "Preostalo dnevno ELV vreme",
      prompt: "Započnite novi ELV ciklus svakog dana i svaki put kada alat preuzme druga osoba.",
      dailyCheck: {
        button: "Dnevna prijava",
        title: "Započnite današnji ELV ciklus",
        content: "ELV vreme ponovo će se brojati od nule. Prijavite se samo jednom dnevno.",
      },
      restart: {
        button: "Pokrenite ELV ponovo",
        title: "Ponovno pokretanje ELV ciklusa",
        content:
          "Dostignuto je dnevno ELV ograničenje. Ponovo pokrenite ELV ciklus samo ako alat preuzima druga osoba.",
      },
      description:
        "Alat meri koliko dugo njegove vibracije deluju na vas i podseća vas kada se dostigne dnevna granična vrednost izloženosti (ELV).",
    },
    additionalInfoIndicator: {
      title: "Pokazivač dodatnih informacija",
      content:
        "Kada ovaj pokazivač na alatu svetli, povežite alat da biste u aplikaciji videli više informacija.",
    },
    factoryReset: {
      title: "Vraćanje na fabrička podešavanja",
      description:
        "Alat možeš da vratiš na fabrička podešavanja i bez aplikacije: drži pritisnuto dugme na korisničkom interfejsu 5 sekundi.",
      prompt: "Ponovo postavi sva prilagođena podešavanja alata",
      button: "Ponovo postavi",
      modalContent:
        "Sva tvoja prilagođena podešavanja alata biće izgubljena. Da li si siguran da želiš da ih vratiš na fabrička?",
      resetMessage: "Tvoja prilagođena podešavanja alata vraćena su na fabrička.",
    },
  },
  modal: {
    ok: "U redu",
    cancel: "Otkaži",
    agree: "Prihvatam",
    disagree: "Ne prihvatam",
    donotAllow: "Ne dozvoli",
    doNotShowAgain: "Ne prikazuj ponovo",
    save: "Sačuvaj",
    disconnect: "Veza sa alatom je prekinuta",
    caution: "Oprez",
    photoSelection: {
      takePhoto: "Snimi fotografiju",
      fromAlbum: "Izaberi iz albuma",
      useDefault: "Koristi podrazumevanu sliku alata",
    },
    bleWakeup: {
      title: "ID alata",
      content:
        "Akumulatorski alat: aktiviraj alat umetanjem akumulatora, kratkim pritiskom na prekidač ili pritiskom na dugme korisničkog interfejsa.\n\nAlat sa kablom: aktiviraj alat umetanjem utikača i UKLJUČI ga.",
    },
    repairedTool: { title: "Izaberi svoj alat:" },
    bleAdapter: {
      title: "Uključi Bluetooth® na telefonu",
      subTitle: "Za bežično Bluetooth® povezivanje sa tvojim električnim alatima.",
    },
    connection: {
      error: "Povezivanje nije uspelo, pokušaj ponovo kasnije.",
      disconnected: "Veza sa alatom je prekinuta, sada mogu da ga povežu drugi korisnici.",
      exceedMaximumConnections:
        "Žao nam je! Samo 5 alata (maksimum) može istovremeno da bude povezano.",
      connectedByOthersMessage:
        "Ovaj alat je već povezao neko drugi, pa dalje povezivanje nije moguće. Pokušaj ponovo kasnije.",
    },
    autoDisconnect: {
      content:
        "Telefon je izgubio vezu sa alatom. Nakratko uključi alat. Proveri da li si u dometu Bluetooth® veze i da li je akumulator umetnut u alat ili kabl priključen.",
    },
    loading: {
      default: "Učitavanje",
      connecting: "Povezivanje",
      reading: "Čitanje podataka",
      writing: "Upisivanje podataka",
      resetting: "Ponovno postavljanje",
    },
    disconnectMessage: "Veza sa alatom je prekinuta!",
    removeToolConfirmation: {
      title: "Ukloni alat",
      subTitle: "Da li si siguran da želiš da ukloniš ovaj alat iz aplikacije?",
      removeButton: "Ukloni",
      removedMessage: "Alat je uklonjen.",
    },
    permissionManager: {
      title: "Upravljanje dozvolama",
      rationale:
        "Aplikacija %{appName} želi da koristi Bluetooth® za povezivanje sa tvojim električnim alatima, a za modul Bluetooth® Low Energy Android sistem traži pristup lokaciji ovog uređaja. Molimo potvrdi da bi koristio ovu funkciju.",
      denied:
        "Aplikacija %{appName} želi da koristi Bluetooth® za povezivanje sa tvojim električnim alatima, a za modul Bluetooth® Low Energy Android sistem traži pristup lokaciji ovog uređaja. Molimo potvrdi da bi koristio ovu funkciju.",
      rationale_ble:
        "Aplikacija %{appName} želi da koristi Bluetooth® za povezivanje sa tvojim električnim alatima. Molimo potvrdi da bi koristio ovu aplikaciju.",
      denied_ble:
        "Aplikacija %{appName} želi da koristi Bluetooth® za povezivanje sa tvojim električnim alatima. Molimo potvrdi da bi koristio ovu aplikaciju.",
      location:
        "Da bismo ti pružili bolju uslugu, molimo te za dozvolu za pristup podacima o lokaciji tvog alata. Tako usluge možemo da prilagodimo tvojoj trenutnoj lokaciji. Molimo potvrdi da bi koristio ovu aplikaciju.",
    },
    locationPermission: {
      title: "Usluga lokacije",
      content:
        "Tvoj telefon možda mora da ima uključenu uslugu lokacije da bi pronašao povezane alate. Ako si siguran da su alati u dometu, a ne vidiš ih na listi, uključi tu uslugu. To zahteva operativni sistem Android.",
    },
    locationService: {
      title: "Usluga lokacije je isključena",
      content:
        "Uključi uslugu lokacije da bismo usluge mogli da prilagodimo tvojoj trenutnoj lokaciji.",
    },
    appAuthorization: {
      authorizeTitle: "Autorizuj aplikaciju",
      confirmationFor1stTime: "Alat je uspešno dodat. ",
      confirmation:
        "Za promenu podešavanja alata potrebna je autorizacija aplikacije. Da li želiš da je sada autorizuješ?",
      content1: "Pritisni bilo koje dugme korisničkoj interfejsa alata u sledećim",
      content2: "sekundama za autorizaciju aplikacije.",
      success: "Aplikacija je uspešno autorizovana!",
      timeout: "Isteklo je vreme za autorizaciju",
      timeoutMessage:
        "Autorizacija nije potvrđena na panelu korisničkog interfejsa, pa alat nije autorizovao aplikaciju. Pokušaj ponovo.",
    },
    coinCellLow: {
      title: "Dugmasta baterija je skoro prazna",
      content:
        "Dugmasta baterija ugrađenog Bluetooth® modula alata je skoro prazna. Zameni je da bi i dalje mogao da se povežeš sa ovom aplikacijom. Ako ti treba dodatna pomoć, obrati se najbližem Tavik servisnom centru.",
      checkBoxText: "Podseti me za mesec dana",
    },
    cutoffDistribution: {
      title: "O raspodeli zaštitnih isključivanja",
      content:
        "Pregled svih automatskih isključivanja koja su zaštitila tvoj alat od oštećenja / kvara zbog preterane upotrebe. Pomaže ti da usavršiš način rada i bolje upoznaš svoj alat.",
    },
    loadDistribution: {
      title: "O raspodeli opterećenja",
      content:
        "Pregled raspodele opterećenja alata pokazuje da li se alat koristi ispravno ili preterano. Tako znaš da li si izabrao pravi alat i pravi način rada.",
    },
    workingDirection: {
      title: "O smeru rada",
      content:
        "Pregled raspodele smera rada alata pokazuje da li je udeo rada iznad glave veoma veliki i da li alat treba odmoriti ili podmazati.",
    },
    usageDistribution: {
      title: "O raspodeli režima rada",
      content: "Pregled režima rada alata, koji pomaže da se razlikuju obrasci rada.",
    },
    transferError: { title: "Prenos nije moguć", content: "Ponovo prenesi svoja podešavanja." },
    hiddenInformation: {
      title: "Podaci o alatu",
      uuid: "UUID:",
      hardware: "Verzija hardvera:",
      software: "Verzija softvera:",
      bootLoader: "Verzija boot loadera:",
      module: "Verzija modula aplikacije:",
      sdk: "SDK verzija:",
      mobile: "ID telefona:",
    },
    jawsRemind: {
      title: "Potrebna je provera čeljusti!",
      content:
        "Došlo je vreme za proveru čeljusti koje si postavio! Proveri čeljusti i po potrebi zameni istrošene. Za najbolji učinak alata preporučujemo samo originalne Tavik čeljusti.",
      jawsReplaced: "Čeljusti su zamenjene",
      remindMeLater: "Podseti me kasnije",
    },
    restReminder: {
      title: "Podsetnik za odmor alata!",
      content:
        'Ostavi alat da se odmori onoliko koliko preporučuje proizvođač ili ponovo postavi podsetnik u aplikaciji pritiskom na dugme "Ponovo postavi" na podsetniku za odmor.',
    },
    maintenanceAlmostDue: {
      title: "Održavanje uskoro potrebno!",
      content: "Molimo, pošalji svoj alat na održavanje.",
    },
    maintenanceRequired: {
      title: "Održavanje je potrebno!",
      content: "Molimo, pošalji svoj alat na održavanje.",
    },
    accessDeniedMessage: "Za pristup se obrati administratoru.",
    dailyELVReminder: {
      title: "Dostignuto je dnevno ograničenje ELV ciklusa!",
      content:
        "Danas ste dostigli najduže dozvoljeno vreme korišćenja ovog alata. Prestanite da ga koristite ili zamolite drugu osobu da do kraja dana nastavi posao.",
    },
    highAltitudeMode: {
      title: "Uključivanje režima rada na velikoj visini",
      content:
        "Kada se uključi režim rada na velikoj visini, automatski se zamenjuju sva tvoja podešavanja nivoa brzine i mekog starta i važe isključivo fabrički parametri tog režima.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Podešavanje je sačuvano!",
    bleAdapter: "Uključi Bluetooth® da bi pronašao svoje alate.",
    locationAvailability:
      "Uključi uslugu lokacije da bismo usluge mogli da prilagodimo tvojoj trenutnoj lokaciji.",
    restReminder: {
      resetPrompt: "Ponovo postavi podsetnik za odmor",
      resetSuccess: "Podsetnik za odmor je ponovo postavljen!",
    },
    maintenanceReminder: {
      resetPrompt: "Ponovo postavi podsetnik za održavanje",
      resetSuccess: "Podsetnik je ponovo postavljen!",
      networkTimeout: "Proveri internet vezu ili pokušaj ponovo kasnije",
    },
    maintenanceHistory: "Prijavi se da bi video istoriju održavanja.",
    dailyELVReminder: { resetSuccess: "Dnevni ELV podsetnik je ponovo postavljen!" },
    pictureFailed: "Slika nije mogla da se doda!",
  },
  help: {
    title: "Centar za pomoć",
    subject: "Uputstva za funkcije",
    offlineText: "Nisi na mreži\nPoveži se sa internetom da bi gledao ovaj video",
    sectionTitles: {
      connectedToolsScreen: "Ekran povezanih alata",
      batteryStatus: "Status akumulatora",
      toolBLEConnectivityStatus: "Bluetooth® status alata",
      toolOrSmartDeviceConnected: "Povezan alat ili pametni uređaj",
      addConnectedToolOrSmartDevice: "Dodajte povezani alat ili pametni uređaj",
      appAuthorization: "Autorizacija aplikacije",
      compatibleTools: "Kompatibilni alati",
      alertsAndNotifications: "Upozorenja i obaveštenja",
      coinCellBatteryLow: "Dugmasta baterija je skoro prazna",
    },
    contents: {
      connectedToolsScreen:
        "Ovaj ekran prikazuje tvoje alate. Pokazuje koji su povezani, koji su u blizini, a koji nisu dostupni. Dodirni alat da bi video njegove podatke i promenio podešavanja.",
      batteryStatus:
        "Simbol akumulatora pokazuje koliko je alat još napunjen. Postaje žut kada je akumulator slab, a crven kada je prazan. Alati sa kablom umesto njega imaju utikač.",
      toolBLEConnectivityStatus: {
        head: "Simbol pored alata pokazuje da li tvoj telefon može da ga dosegne:",
        connected: "Alat je povezan sa tvojim telefonom.",
        connect: {
          content: "Alat je spreman za povezivanje. Ovaj simbol vidiš i u sledećim slučajevima:",
          sleep: "• Alat je u stanju mirovanja jer nije korišćen duže od 5 minuta.",
          withoutBattery: "Akumulator alata je uklonjen.",
        },
        connectedByOther: "Alat je povezan sa drugim telefonom.",
        notAvailable: "Alat nije dostupan jer je van dometa ili ne šalje signal.",
      },
      toolOrSmartDeviceConnected:
        "Ovaj simbol označava alat ili pametni uređaj koji je povezan sa tvojim telefonom.",
      addConnectedToolOrSmartDevice:
        "Get Tools prikazuje alate i pametne uređaje u tvojoj blizini. Uključi Bluetooth®, uključi alat i dodirni ga na listi da bi ga dodao.",
      appAuthorization:
        "• Alat dozvoljava aplikaciji da menja njegova podešavanja tek pošto je autorizuješ.\n\n• Kada aplikacija to zatraži, u roku od 10 sekundi pritisni bilo koje dugme na korisničkom interfejsu alata.",
      alertsAndNotifications:
        "Alat ti javlja kada nešto traži tvoju pažnju, na primer prazan akumulator ili potrebno održavanje. Dodirni upozorenje da bi pročitao šta treba da uradiš.",
      coinCellBatteryLow:
        "Dugmasta baterija ugrađenog Bluetooth® modula alata je skoro prazna. Zameni je da bi alat ostao povezan sa ovom aplikacijom. Ako ti treba pomoć, obrati se najbližem Tavik servisnom centru.",
      compatibleTools: {
        upComing: "(Uskoro)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Akumulatorski čekić za bušenje" },
        quorlen: { name: "RVT 18V Pro", description: "Akumulatorski alat za zakovice" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Akumulatorska vibraciona bušilica-odvrtač",
        },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Akumulatorska bušilica-odvrtač" },
        selvane: { name: "DMH 11-16 Pro", description: "Čekić za rušenje" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Akumulatorski čekić za bušenje" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Akumulatorska vibraciona bušilica-odvrtač",
        },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Akumulatorska bušilica-odvrtač" },
        numbra4_DRV_FC: {
          name: "DRV 18V-90 FC Pro",
          description: "Akumulatorska bušilica-odvrtač",
        },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Akumulatorska ugaona brusilica" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Akumulatorska ugaona brusilica" },
        gravlo_ANX_PC: {
          name: "ANX 18V-180 PC Pro",
          description: "Akumulatorska ugaona brusilica",
        },
        gravlo_ANX_PSC: {
          name: "ANX 18V-15 PSC Pro",
          description: "Akumulatorska ugaona brusilica",
        },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Akumulatorska ugaona brusilica" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Akumulatorska ugaona brusilica" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Akumulatorska ugaona brusilica" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Akumulatorska ugaona brusilica" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Akumulatorski čekić za bušenje" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Akumulatorski čekić za bušenje" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Akumulatorski čekić za bušenje" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Akumulatorski čekić za bušenje" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Akumulatorski čekić za bušenje",
        },
        fennic_RTH_18V36_C: {
          name: "RTH 18V-36 C Pro",
          description: "Akumulatorski čekić za bušenje",
        },
        talura: { name: "RTH 6-42 C Pro", description: "Čekić za bušenje" },
      },
    },
  },
  spoken: {
    back: "Nazad",
    close: "Zatvori",
    logIn: "Prijavi se",
    refresh: "Osveži",
    options: "Opcije",
    changePicture: "Promeni sliku",
    changeName: "Promeni ime",
    previousMonth: "Prethodni mesec",
    nextMonth: "Sledeći mesec",
    connected: "Povezan",
    connectedByOther: "Povezan sa drugim telefonom",
    inRange: "U dometu",
    notAvailable: "Nije dostupan",
    corded: "Sa kablom",
    newAlerts: "Nova upozorenja",
  },
  alerts: {
    socWarning: {
      title: "Akumulator je skoro prazan!",
      content: "Akumulator alata ima manje od 20% preostalog kapaciteta.",
    },
    tempWarning: {
      title: "Upozorenje o akumulatoru!",
      content:
        "Temperatura akumulatora je na kritičnoj granici! Da bi mogao da nastaviš da radiš, zameni akumulator ili ga nakratko napuni. To će pomoći da se akumulator ohladi. Kada ekran alata postane zelen, možeš da nastaviš da radiš. U suprotnom, alat može da se isključi.",
    },
    powerPCBATempWarning: {
      title: "Upozorenje elektronike!",
      content:
        "Temperatura elektronike je na kritičnoj granici! Snaga alata se smanjuje da bi se sprečila oštećenja. Da bi nastavio da radiš, pusti alat da nakratko radi bez opterećenja dok ekran alata ne postane zelen. To znači da je ponovo dostupna puna snaga. U suprotnom, alat može da se isključi.",
    },
    socError: {
      title: "Akumulator prazan!",
      content: "Akumulator treba napuniti ili zameniti novim.",
    },
    tempError: {
      title: "Akumulator je pregrejan!",
      content:
        "Alat se isključio da bi se sprečilo oštećenje akumulatora. Zameni akumulator ili ga nakratko napuni da bi nastavio da radiš punom snagom.",
    },
    powerPCBATempError: {
      title: "Elektronika je pregrejana!",
      content:
        "Alat se isključio da bi se sprečilo oštećenje unutrašnje elektronike. Kada ga ponovo uključiš, zeleni prsten oko ekrana alata pokazuje da možeš bezbedno da nastaviš da radiš.",
      contentNfc:
        "Alat se isključio da bi se sprečilo oštećenje unutrašnje elektronike. Odložite alat i ostavite ga da se ohladi.",
    },
    spindleCleaningDueWarning: {
      title: "Potrebno očistiti stezne čeljusti!",
      content: "Preporučuje se čišćenje steznih čeljusti! Posle čišćenja ponovo postavi podsetnik.",
    },
    spindleReplacementDueWarning: {
      title: "Proveri stezne čeljusti!",
      content:
        "Stezne čeljusti su verovatno kritično istrošene! Preporučujemo da ih zameniš novim kompletom. Posle ugradnje ponovo postavi podsetnik. Za najbolji učinak alata koristi samo originalne Tavik stezne čeljusti.",
    },
    spindleStateDueWarning: {
      title: "Stezne čeljusti nisu u početnom/ radnom položaju!",
      content:
        "Stezne čeljusti zbog nepredviđene okolnosti nisu u početnom/radnom položaju. Pritiskaj prekidač za otpuštanje dok se čeljusti ne vrate u početni/radni položaj. Ako problem i dalje postoji, pošalji alat u najbliži Tavik servisni centar na proveru.",
    },
    spindleStateError: {
      title: "Stezne čeljusti zaglavljene!",
      content:
        "Stezne čeljusti su se zaglavile zbog nepredviđene okolnosti! Skini čauru čeljusti i ukloni zaglavljeni trn zakovice. Kada vratiš čauru, pritiskaj prekidač za otpuštanje dok se čeljusti ne vrate u početni/radni položaj. Ako problem i dalje postoji, pošalji alat u najbliži Tavik servisni centar na proveru.",
    },
    kickbackError: {
      title: "Zozadedi Roduver aktiviran!",
      content:
        "Tvoj alat te je upravo zaštitio od moguće povrede. Senzor alata otkrio je moguću opasnost i isključio alat.",
    },
    motorTempWarning: {
      title: "Upozorenje motora!",
      content:
        "Temperatura motora je na kritičnoj granici! Snaga alata se smanjuje da bi se sprečila oštećenja. Da bi nastavio da radiš, pusti alat da nakratko radi malom brzinom dok ekran alata ne postane zelen. To znači da je ponovo dostupna puna snaga. U suprotnom, alat može da se isključi.",
    },
    motorTempError: {
      title: "Motor pregrejan!",
      content:
        "Alat se isključio da bi se sprečilo oštećenje motora. Odloži alat i ostavi ga da se ohladi. Kada ga ponovo uključiš, zeleni prsten na ekranu alata pokazuje da možeš bezbedno da nastaviš da radiš.",
    },
    restartProtectionError: {
      title: "Aktivirana je zaštita ponovnog pokretanja!",
      content:
        "Tvoj alat te je upravo zaštitio od moguće povrede. Isključi alat pre nego što ponovo umetneš akumulator ili priključiš kabl za napajanje.",
    },
    dropControlDetectionError: {
      title: "Kontrola pada aktivirana!",
      content:
        "Tvoj alat te je upravo zaštitio od moguće povrede. Senzor alata otkrio je mogući pad i isključio alat.",
    },
    runtimePreWarning: {
      title: "Održavanje uskoro potrebno!",
      content: "Molimo, pošalji svoj alat na održavanje.",
    },
    runtimeWarning: {
      title: "Održavanje je potrebno!",
      content: "Molimo, pošalji svoj alat na održavanje.",
    },
    cycleDurationError: {
      title: "Podsetnik za odmor alata!",
      content:
        'Ostavi alat da se odmori onoliko koliko preporučuje proizvođač ili ponovo postavi podsetnik u aplikaciji pritiskom na dugme "Ponovo postavi" na podsetniku za odmor.',
    },
    electronicsAlertsError: {
      title: "Upozorenje za elektroniku!",
      content:
        "Obratite se Tavik servisnom centru ako se greška javlja i pošto isključite i ponovo uključite alat.",
    },
    elvDurationError: {
      title: "Dnevni ELV podsetnik!",
      content:
        "Dostigli ste dnevno ograničenje korišćenja ovog alata. Do kraja dana nemojte da ga koristite ili zamolite drugu osobu da preuzme posao.",
    },
    filterCleanWarning: {
      title: "Podsetnik za čišćenje filtera!",
      content: "Očistite odvojivi filter za prašinu i posle čišćenja ga ponovo postavite.",
    },
  },
};
