import { companies, serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const id: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${companies.CN} ("Tavik" atau "kami")`,
      IN: `${companies.CN} ("Tavik" atau "kami")`,
    },
    title: "Izin Pengumpulan Data Alat",
    content:
      "Fitur Alat Terhubung memerlukan informasi tentang alat Anda, yang Anda berikan kepada %{companyName} dan afiliasi kami serta penyedia layanan kami. Kami tidak memakainya untuk mengenali Anda. Tanpa informasi itu, kami tidak dapat menyediakan Alat Terhubung.\nKami mengumpulkan informasi berikut:\n\nInformasi perangkat: model, nomor seri, nomor bare tool, dan tanggal produksi alat Anda, versi perangkat keras dan perangkat lunaknya, serta pengenal ponsel Anda.\n\nPengaturan perangkat: cara alat Anda diatur, misalnya tingkat kecepatan, lampu kerja LED, perlindungan kickback, dan pengingat.\n\nStatus perangkat dan log penggunaan: berapa lama, seberapa sering, dan dengan beban apa alat Anda bekerja, suhu baterai, motor, dan elektroniknya (PCBA), peringatan dan pemeliharaannya, serta, jika Anda izinkan, tempat ponsel Anda terakhir menemukannya.\n\nDengan menyetujui, Anda mengizinkan kami memproses informasi ini untuk menyediakan dan meningkatkan Alat Terhubung serta produk kami, dan memberikannya kepada afiliasi dan penyedia layanan kami untuk tujuan ini.\n\nPENAFIAN (CATATAN PENTING)\n\n• Semua data di Alat Terhubung hanya sebagai referensi. Data dapat tidak lengkap, tidak akurat, atau sudah usang.\n\n• Data ini tidak menggantikan petunjuk pengoperasian dan keselamatan alat Anda, ataupun pemeriksaan dan pemeliharaan rutin.\n\n• Sejauh diizinkan hukum, kami tidak bertanggung jawab atas kerugian akibat mengandalkan data ini.\n\nTombol: Setuju/ Tidak setuju. \n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "GARANSI TERBATAS UNTUK PERKAKAS LISTRIK TAVIK",
    content: `Pemilik atau pengguna perkakas listrik Tavik bertanggung jawab agar alatnya dipelihara sesuai jadwal yang disarankan Tavik. Panel antarmuka pengguna pada alat dan aplikasi Tavik (${thirdApp}, Kelvra, Tradeloom) menunjukkan kapan pemeliharaan jatuh tempo.\n\n\nUntuk pemeliharaan, hubungi layanan purnajual resmi Tavik (${serviceCentersPage}).\n\n\nGaransi Tavik tidak mencakup:\n\n• Kerusakan akibat pemeliharaan yang terlambat, tidak dilakukan, atau tidak tepat.\n\n• Suku cadang yang aus karena pemakaian normal, dan pemeliharaan itu sendiri.\n\nSimpan catatan semua pemeliharaan. Tavik dapat memintanya saat Anda mengajukan klaim garansi.\n\n\nLampu pengingat pemeliharaan padam setelah pemeliharaan terjadwal dilakukan:\n\n• Layanan purnajual resmi mengatur ulang pengingat untuk Anda.\n\n• Jika lampu masih menyala setelahnya, Anda dapat mengatur ulang pengingat di aplikasi ini.\n\n• Mengatur ulang pengingat tidak menggantikan pemeliharaan.\n\n• Alat mencatat setiap pengaturan ulang.\n\n• Setelah pengaturan ulang, waktu sampai pemeliharaan berikutnya dimulai lagi.`,
  },
  common: { off: "Mati", on: "Hidupkan", reset: "Mengatur ulang" },
  error: {
    scan: {
      title: "Galat Pemindaian",
      message: "Terjadi kesalahan, pastikan adaptor bluetooth® menyala.",
    },
    notAvailable: "N/A",
  },
  addTools: {
    title: "Tambahkan Alat.",
    isBLEOff: "Bluetooth® mati. Nyalakan untuk menemukan alat Anda.",
    turnOnBLE: "Nyalakan Bluetooth®",
  },
  landing: {
    title: "Konektivitas",
    noTools: "Belum ada alat yang terhubung.",
    connectTools: "Cari Alat",
    menu: { connect: "Sambungkan", disconnect: "Putus", remove: "Hapus" },
    lastSeen: "terakhir dilihat:",
    serialNumber: "S/N:",
    toolsNotAvailable: "Alat tidak tersedia",
    nfc: { button: "Pindai untuk menambah/membaca alat", swipe: "Usap ke bawah untuk menyegarkan" },
    connectionMode: { ble: "Alat BLE", nfc: "Alat NFC" },
  },
  toolDetail: {
    usageData: "Data Penggunaan",
    toolInfo: "Info Alat",
    maintenance: "Pemeliharaan",
    tapToAuthorizeApp: "Ketuk untuk otorisasi aplikasi",
    connection: "Koneksi",
    toolFlightMode: "Mode penerbangan alat",
    toolFlightModeHint:
      "Dalam mode penerbangan, alat tidak mengirim sinyal Bluetooth® saat dimatikan. Ponsel Anda menemukannya lagi begitu alat dinyalakan.",
    toolFlightModeWarning:
      "Perhatian!\n\nNyalakan mode penerbangan sebelum alat dibawa dengan pesawat, untuk mematuhi peraturan keselamatan.",
    alerts: {
      title: "Peringatan",
      noAlerts: "Tidak ada peringatan adalah peringatan terbaik.",
      delete: "Hapus",
      alertDelete: "Hapus Peringatan",
      alertsEdit: "Ubah Peringatan",
      alertDeleteTitle: "Hapus Pesan Peringatan",
      alertsDeleteTitle: "Hapus pesan peringatan",
      alertDeleteMessage: "Pesan peringatan dihapus.",
      alertsDeleteMessage: "Pesan peringatan dihapus.",
      deleteText: "Apakah Anda yakin ingin menghapus pesan peringatan ini?",
      deleteTextLeft: "Apakah Anda yakin ingin menghapus ",
      deleteTextRight: { one: "Pesan Peringatan?", other: "Pesan peringatan?" },
      selectAll: "Pilih Semua",
    },
    informationDetail: {
      comingSoon: "Segera hadir",
      usageInfoDetail: {
        motorRuntime: "Total motor runtime.",
        kickback: "Kickback",
        switches: "Switch.",
        rivets: "Total Keling",
        dropped: "Jatuh",
        restart: "Perlindungan\nMulai Ulang",
        clutches: "Kopling",
        cutoffDistribution: {
          title: "Distribusi Perlindungan",
          batteryOverTemperature: "Baterai Terlalu Panas",
          MOSFETOverTemperature: "Elektronik Terlalu Panas",
          batteryEnergyProtection: "Perlindungan Baterai",
          MCUOverTemperature: "Prosesor Terlalu Panas",
          underVoltage: "Tegangan Rendah",
          overCurrentActivated: "Arus Berlebih",
          overVoltageActivated: "Tegangan Berlebih",
          IGBTOverTemperatureActivated: "Elektronik Terlalu Panas",
          motorOverTemperatureActivated: "Motor Terlalu Panas",
          hallProtectionActivated: "Perlindungan Sensor Hall",
          motorStallProtectionActivated: "Perlindungan motor macet ",
          motorSensorActivated: "Perlindungan Sensor Motor",
          batteryOverheat: "Baterai Terlalu Panas",
          batteryOverpower: "Baterai Kelebihan Beban",
          processorOverheat: "Prosesor Terlalu Panas",
          underVoltageActivated: "Tegangan Rendah",
        },
        loadDistribution: {
          title: "Load Distribution.",
          noLoad: "Tidak ada\nbeban",
          lightLoad: "Beban\nringan",
          normalLoad: "Beban\nnormal",
          heavyLoad: "Beban\nberat",
          overLoad: "Kelebihan\nmuatan",
        },
        workingDirection: {
          title: "Distribusi Arah Kerja",
          upwards: "Ke atas",
          horizontal: "Mendatar",
          downwards: "Ke bawah",
        },
        usageDistribution: {
          title: "Distribusi Penggunaan",
          chiselling: "Memahat",
          drilling: "Mengebor",
          switching: "Sakelar",
          runtime: "Waktu Kerja",
        },
        tighteningStatusDistribution: {
          title: "Distribusi Penilaian Pengencangan",
          underPower: "Daya kurang",
          earlyShutoff: "Penutupan Awal",
          noLoad: "Tanpa Beban",
          softJointCompletions: "Sambungan Lunak Selesai",
          hardJointCompletions: "Sambungan Keras Selesai",
          repeatTightening: "Pengencangan Berulang",
          succeedApplication: "Pengencangan Berhasil",
        },
        tighteningModeDistribution: {
          title: "Distribusi Tingkat Torsi Pengencangan",
          level1: "Tingkat 1",
          level2: "Tingkat 2",
          level3: "Tingkat 3",
          level4: "Tingkat 4",
          level5: "Tingkat 5",
          level6: "Tingkat 6",
          level7: "Tingkat 7",
          level8: "Tingkat 8",
          level9: "Tingkat 9",
          level10: "Tingkat 10",
          level11: "Tingkat 11",
          level12: "Tingkat 12",
          levelH: "Tingkat H",
        },
      },
      toolInfoDetail: {
        factoryName: "Nama Alat:",
        serialNumber: "Nomor Seri:",
        manufacturingDate: "Tanggal Produksi:",
        baretoolNumber: "Nomor Bare Tool:",
        bleModule: {
          sectionName: "Modul Bluetooth®",
          name: "Nama Modul:",
          firmwareVersion: "Versi Firmware:",
          currentStatus: "Status Saat Ini:",
          firmwareUpToDate: "Firmware up to date",
        },
        nfcModule: {
          sectionName: "Modul NFC",
          name: "Nama Modul:",
          hardwareVersion: "Versi Perangkat Keras:",
          softwareVersion: "Versi Perangkat Lunak:",
          protocolVersion: "Versi Protokol:",
        },
      },
      maintenanceInfoDetail: {
        date: "Tanggal",
        maintenance: "Pemeliharaan",
        motorRuntime: "Waktu Kerja Motor",
        maintenanceHistory: "Masuk untuk melihat riwayat pemeliharaan",
        lastServiceRecorded: "Servis terakhir tercatat:",
        totalMaintenanceDone: "Total Pemeliharaan",
        toolMaintainedDescription:
          "Periksakan dan servis alat Anda pada teknisi Tavik agar tetap bekerja maksimal.",
      },
    },
    journal: {
      title: "Jurnal",
      locationSection: {
        title: "Lokasi Terakhir Diketahui",
        location: "Lokasi:",
        updateTime: "Terakhir Diperbarui:",
      },
      reportSection: {
        title: "Laporan Penggunaan",
        duration: "Periode",
        type: "Jenis Berkas",
        hour: "Jam",
        export: "Ekspor",
        generate: "Buat Laporan",
        shareTitle: "Laporan Penggunaan Alat",
        fromSelection: "Awal Laporan",
        toSelection: "Akhir Laporan",
        close: "Tutup",
        okEvents: "OK Peristiwa",
      },
    },
    toolHighAltitudeMode: {
      title: "Mode dataran tinggi ",
      content:
        "Nyalakan Mode dataran tinggi saat Anda bekerja di ketinggian 2.000 hingga 3.000 meter di atas permukaan laut.\n\n\nAlat lalu menyesuaikan diri dengan udara yang lebih tipis agar tetap bekerja baik.",
    },
    workLight: {
      title: "Cahaya bekerja",
      workLightFunction: "Cahaya bekerja",
      afterGlowDescription:
        "Afterglow adalah lama lampu kerja LED tetap menyala setelah pelatuk dilepas.",
      brightnessDescription: "Kecerahan adalah seberapa terang lampu kerja LED menyala.",
    },
    hcu: {
      title: "Antarmuka pengguna",
      afterGlowDescription:
        "Afterglow adalah lama antarmuka pengguna alat tetap menyala setelah pelatuk dilepas.",
      brightnessDescription: "Kecerahan adalah seberapa terang antarmuka pengguna alat menyala.",
    },
    commonAfterGlow: { label: "Afterglow.", range: "Mulai %{range} detik", durationUnit: "detik." },
    commonBrightness: {
      line: " / ",
      brightness: "Kecerahan",
      adjustment: { lower: "Rendah", mid: "Pertengahan", higher: "Tinggi" },
      range: "Pilih kecerahan yang cocok untuk pekerjaan Anda",
    },
    favoriteMode: {
      title: "Penyesuaian mode favorit",
      description:
        "Pilih salah satu dari tiga preset pabrik untuk kecepatan alat Anda:\n\n• Min. (500 rpm)\nUntuk bahan lunak atau rapuh, seperti plester dan ubin.\n• Sedang (700 rpm)\nUntuk bata dan pasangan bata lainnya.\n• Maks. (900 rpm)\nUntuk beton dan bahan keras lainnya.",
      adjustment: { lower: "Min.", mid: "Sedang", higher: "Maks." },
      kickback: {
        title: "Kontrol Kickback",
        content: "Atur kepekaan Kontrol Kickback.",
        earlier: "Lebih awal",
        regular: "Biasa",
        description:
          'Kontrol Kickback mematikan alat saat alat tersangkut. Atur ke "Lebih awal" agar bereaksi lebih cepat dalam mode "Favorite" alat.',
      },
      highAltitudeMode: {
        title: "Mode dataran tinggi",
        description:
          "Mode dataran tinggi menyesuaikan alat untuk bekerja di ketinggian 2.000 hingga 3.000 meter di atas permukaan laut. Selama mode ini menyala, Tingkat Kecepatan dan Mulai Lembut mengikuti preset pabrik.",
      },
      speedLevel: {
        title: "Tingkat Kecepatan",
        content: 'Atur kecepatan maksimum dalam mode "Favorite" alat.',
        adjustment: { lower: "Rendah", mid: "Sedang", higher: "Tinggi" },
      },
      softStart: {
        title: "Mulai Lembut",
        content: 'Atur berapa lama alat mencapai kecepatan penuh dalam mode "Favorite".',
        adjustment: { short: "Singkat", mid: "Sedang", long: "Lama" },
      },
      epc: {
        title: "Bor Palu (EPC)",
        speedLevel: {
          title: "Tingkat Kecepatan EPC",
          content: "Atur kecepatan maksimum untuk bor palu.",
          forwardMode: "Maju",
          reverseMode: "Mundur",
        },
        softStart: {
          title: "Mulai Lembut EPC",
          content: "Atur berapa lama alat mencapai kecepatan penuh.",
        },
        description: 'Pengaturan ini berlaku saat "Favorite" dipilih pada antarmuka pengguna alat.',
        applySetting: "Terapkan Pengaturan",
      },
      asc: {
        title: "Memahat (ASC)",
        speedLevel: {
          title: "Tingkat Kecepatan ASC",
          content: "Atur kecepatan maksimum untuk memahat.",
        },
        softStart: {
          title: "Mulai Lembut ASC",
          content: "Mulai perlahan, agar pahat tetap di tempat Anda meletakkannya.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Rahang Memeriksa Reminder.",
      description:
        "Alat menghitung keling dan mengingatkan Anda untuk memeriksa rahang penjepit saat jumlah yang Anda atur tercapai. Alat juga mengingatkan Anda membersihkannya setelah 1/3 dan 2/3 siklus keling.",
      rivets: "Keling",
      reminderFunction: "Pengingat",
      setting: "Ingatkan saya setelah",
      remaining: "Sisa Keling",
      prompt: "Setelah memeriksa rahang, atur ulang pengingat.",
      reset: {
        button: "Atur ulang",
        title: "Atur Ulang Pengingat Pemeriksaan Rahang",
        content:
          "Sudahkah Anda memeriksa rahang penjepit? Siklus keling akan dihitung lagi dari nol.",
      },
      resetMessage: "Pengingat Pemeriksaan Rahang sudah diatur ulang!",
    },
    maintenanceReminder: {
      title: "Pengingat Pemeliharaan",
      reminderFunction: "Pengingat",
      remainingTimes: "Sisa Waktu Pemeliharaan Berikutnya",
      prompt: "Kirim alat Anda ke Pusat Servis resmi Tavik untuk pemeliharaan dan servis.",
      reset: {
        button: "Atur ulang",
        title: "Atur Ulang Pengingat Pemeliharaan",
        content:
          "Sudahkah alat Anda dipelihara? Waktu sampai pemeliharaan berikutnya akan dimulai lagi.",
      },
      tooEarly:
        "Pengingat dapat diaktifkan dan diatur ulang setelah motor bekerja selama %{hours} jam.",
      staysOn: "Pengingat dapat dinonaktifkan setelah motor bekerja selama %{hours} jam.",
      firstReset: "Pengingat dapat diatur ulang saat pemeliharaan pertama hampir jatuh tempo.",
      description:
        "Alat mengukur berapa lama motornya bekerja dan mengingatkan Anda saat pemeliharaan jatuh tempo. Setelah pemeliharaan selesai, atur ulang pengingat.",
    },
    electronicAngleDetection: {
      title: "Electronic Angle Detection (EAD)",
      durationUnit: "°",
      detail: {
        title: "Electronic Angle Detection",
        label: "Sudut pengeboran / penyekrupan",
        range: "Jangkauan %{range}°",
      },
      description:
        "Electronic Angle Detection (EAD) membantu Anda mengebor dan memasang sekrup pada sudut yang Anda atur. Antarmuka pengguna alat menunjukkan saat alat dipegang pada sudut ini.",
    },
    restReminder: {
      title: "Pengingat Istirahat",
      description:
        "Alat mengingatkan Anda untuk mengistirahatkannya selama 10 menit setelah bekerja selama waktu yang Anda atur. Anda dapat mengatur ulang pengingat di alat atau di aplikasi.",
      unit: "menit",
      cellUnit: "menit / 10 menit",
      selectUnit: "menit (Bekerja) - 10 menit (Istirahat)",
      reminderFunction: "Pengingat",
      setting: "Ingatkan saya setelah",
      prompt: "Atur ulang pengingat setelah alat beristirahat",
    },
    rpmAdjustment: {
      title: "Penyesuaian RPM",
      speedLevelsCount: "Jumlah Tingkat Kecepatan",
      speedLevelsRPM: "Mengedit RPM ",
      prompt: "Tingkat Kecepatan (Min. %{rpmMinValue} - Maks. %{rpmMaxValue})",
      description:
        "Kecepatan terukur adalah 11000 RPM sesuai EN / IEC 60745-2-3. Kecepatan tanpa beban sekitar 9800 RPM, diukur dengan baterai 18V 8.0Ah Pro pada 20-25 °C. Kecepatan ini bergantung pada baterai, dayanya, dan suhu. Dengan baterai di masa depan pun, kecepatan tetap di bawah 11000 RPM.",
      countAdjustmentConfirmation: {
        title: "Setting RPM Akan Hilang",
        content:
          "Jika jumlah tingkat kecepatan diubah, kecepatan yang Anda atur diganti dengan preset pabrik. Lanjutkan?",
      },
      rpmAdjustmentConfirmation: {
        title: "Konfirmasi di Alat Anda",
        content:
          "Tekan tombol pada antarmuka pengguna alat dalam 10 detik berikutnya untuk mengonfirmasi perubahan pengaturan.",
      },
    },
    dustExtraction: {
      title: "Penyedot Debu",
      description:
        "Pengaturan ini untuk aksesori penyedot debu DXA 18V-24 Pro. Dengan Pra-Kerja, aksesori mulai sebelum alat. Dengan Setelah Runtime, aksesori terus bekerja selama waktu yang Anda atur, untuk menyedot sisa debu.",
      preRun: "Pra-Kerja",
      afterRuntime: "Setelah Runtime",
      durationUnit: "detik",
    },
    dailyELVReminder: {
      title: "Pengingat ELV Harian",
      tips: {
        title: "Apa Itu ELV Harian?",
        content:
          "Bekerja lama dengan alat yang bergetar dapat menyebabkan Sindrom Getaran Tangan-Lengan (HAVS), yang merusak saraf, pembuluh darah, dan sendi tangan serta lengan.\n\nNilai Batas Paparan (ELV) adalah jumlah getaran yang tidak boleh dilampaui seseorang pada hari mana pun. Nilai ini berlaku untuk semua alat yang Anda pakai pada hari itu.",
      },
      remainingTimes: "Sisa Waktu ELV Harian",
      prompt: "Mulai siklus ELV baru setiap hari, dan setiap kali orang lain mengambil alih alat.",
      dailyCheck: {
        button: "Check-in Harian",
        title: "Mulai Siklus ELV Hari Ini",
        content: "Waktu ELV akan dihitung lagi dari nol. Lakukan check-in hanya sekali sehari.",
      },
      restart: {
        button: "Mulai Ulang Siklus ELV",
        title: "Mulai Ulang Siklus ELV",
        content:
          "Batas ELV harian sudah tercapai. Mulai ulang siklus ELV hanya jika orang lain mengambil alih alat.",
      },
      description:
        "Alat mengukur berapa lama getarannya mengenai Anda dan mengingatkan saat Nilai Batas Paparan (ELV) harian tercapai.",
    },
    additionalInfoIndicator: {
      title: "Indikator Info Tambahan",
      content:
        "Saat indikator ini menyala di alat Anda, sambungkan alat untuk melihat informasi lebih lanjut di aplikasi.",
    },
    factoryReset: {
      title: "Atur ulang ke default pabrik",
      description:
        "Anda juga dapat mengatur ulang alat tanpa aplikasi: tekan dan tahan tombol pada antarmuka penggunanya selama 5 detik.",
      prompt: "Atur ulang semua pengaturan alat yang disesuaikan",
      button: "Atur ulang",
      modalContent:
        "Semua pengaturan alat Anda akan hilang. Yakin ingin mengatur ulang ke default pabrik?",
      resetMessage: "Pengaturan alat Anda telah diatur ulang ke default pabrik.",
    },
    torqueLevelAdjustment: {
      title: "Kunci Penyesuaian Torsi",
      torqueAdjustmentLock: "Kunci Penyesuaian Torsi",
      description:
        "Selama kunci aktif, tingkat torsi tidak dapat diubah di alat itu sendiri.\nPilih tingkat yang harus dipertahankan alat, lalu terapkan pengaturan.",
      lock: "Terkunci",
      soft: "Lunak",
      hard: "Keras",
      torqueLevel: "Tingkat Torsi",
      jointType: "Jenis Sambungan",
      jointTypeDescription:
        "Sambungan keras langsung kencang, sambungan lunak tertekan dulu sebelum kencang.",
      range: "Mulai dari Tingkat 1 – H.",
    },
    powerGuard: {
      title: "Power Guard",
      description:
        "Power Guard menghentikan alat saat baterai tidak lagi cukup kuat untuk mencapai torsi yang diatur.",
    },
    buzzerSound: {
      title: "Buzzer",
      description: "Saat buzzer menyala, Anda dapat mendengar sinyal alat selain melihatnya.",
    },
    kickbackControl: {
      title: "Kontrol Kickback",
      description:
        "Kontrol Kickback mematikan alat saat alat tersangkut, untuk melindungi Anda dari cedera.",
    },
    favoriteTorqueLevels: {
      title: "Tingkat Torsi Favorit",
      torqueLevel: "Tingkat Torsi %{level}",
      description:
        "Aktifkan tingkat torsi yang Anda gunakan. Saat Anda berpindah tingkat di alat, semua tingkat lain dilewati.",
    },
  },
  modal: {
    ok: "oke",
    cancel: "Batal",
    agree: "Setuju",
    disagree: "Tidak setuju",
    donotAllow: "Jangan Izinkan",
    doNotShowAgain: "Jangan tampilkan lagi",
    save: "Simpan",
    disconnect: "Alat Terputus",
    caution: "Perhatian",
    photoSelection: {
      takePhoto: "Ambil Foto",
      fromAlbum: "Pilih Dari Album",
      useDefault: "Gunakan Gambar Alat Bawaan",
    },
    bleWakeup: {
      title: "Kenali Alat",
      content:
        "Alat Baterai: Aktifkan alat dengan memasang baterai, menarik pelatuk sebentar, atau menekan tombol antarmuka pengguna.\n\nAlat Berkabel: Aktifkan alat dengan memasang steker dan menyalakan alat.",
    },
    repairedTool: { title: "Pilih alat Anda:" },
    bleAdapter: {
      title: "Aktifkan fungsi Bluetooth® ponsel Anda",
      subTitle: "Untuk mengaktifkan koneksi nirkabel Bluetooth® dengan perkakas listrik Anda.",
    },
    connection: {
      error: "Koneksi gagal, coba lagi nanti.",
      disconnected: "Alat telah terputus, pengguna lain dapat menyambungkannya sekarang.",
      exceedMaximumConnections: "Maaf! Hanya 5 alat (maksimum) yang dapat tersambung sekaligus.",
      connectedByOthersMessage:
        "Alat ini sudah disambungkan oleh orang lain, koneksi lain tidak diizinkan. Coba lagi nanti.",
    },
    autoDisconnect: {
      content:
        "Ponsel kehilangan koneksi ke alat. Nyalakan alat sebentar. Pastikan Anda berada dalam jangkauan Bluetooth® dan baterai terpasang atau kabel daya tercolok.",
    },
    loading: {
      default: "Memuat",
      connecting: "Menghubungkan",
      reading: "membaca data",
      writing: "menulis data",
      resetting: "Mengatur ulang",
    },
    disconnectMessage: "Alat Terputus!",
    removeToolConfirmation: {
      title: "Hapus Alat",
      subTitle: "Apakah Anda yakin ingin menghapus alat ini dari Aplikasi?",
      removeButton: "Hapus",
      removedMessage: "Alat Dihapus.",
    },
    permissionManager: {
      title: "Pengelola Izin",
      rationale:
        "Aplikasi %{appName} ingin menggunakan Bluetooth® untuk tersambung ke perkakas listrik Anda, dan saat menggunakan Bluetooth® Low Energy, sistem Android memerlukan akses ke lokasi perangkat ini. Konfirmasikan untuk menggunakan aplikasi ini.",
      denied:
        "Aplikasi %{appName} ingin menggunakan Bluetooth® untuk tersambung ke perkakas listrik Anda, dan saat menggunakan Bluetooth® Low Energy, Android mewajibkan kami meminta akses ke lokasi perangkat ini. Konfirmasikan untuk menggunakan aplikasi ini.",
      rationale_ble:
        "%{appName} App ingin menggunakan Bluetooth untuk tersambung ke perkakas listrik Anda. Konfirmasikan untuk menggunakan aplikasi ini.",
      denied_ble:
        "%{appName} App ingin menggunakan Bluetooth untuk tersambung ke perkakas listrik Anda. Konfirmasikan untuk menggunakan aplikasi ini.",
      location:
        "Untuk memberikan layanan yang lebih baik, kami meminta izin mengakses informasi lokasi alat Anda, agar layanan kami sesuai dengan lokasi Anda saat ini. Konfirmasikan untuk menggunakan aplikasi ini.",
    },
    locationPermission: {
      title: "Layanan Lokasi",
      content:
        "Ponsel Anda mungkin memerlukan layanan lokasi untuk menemukan alat Tavik yang terhubung. Jika Anda yakin ada alat dalam jangkauan tetapi tidak terlihat di daftar, coba aktifkan layanan ini. Ini adalah persyaratan sistem operasi Android.",
    },
    locationService: {
      title: "Layanan Lokasi Nonaktif",
      content: "Aktifkan Layanan Lokasi, agar layanan kami sesuai dengan lokasi Anda saat ini.",
    },
    appAuthorization: {
      authorizeTitle: "Otorisasi App",
      confirmationFor1stTime: "Alat berhasil ditambahkan. ",
      confirmation:
        "Untuk menyesuaikan pengaturan alat, aplikasi perlu diotorisasi. Apakah Anda ingin melakukan otorisasi sekarang?",
      content1: "Silakan tekan salah satu tombol Antarmuka Pengguna alat dalam berikutnya",
      content2: "detik untuk otorisasi alat akses.",
      success: "App otorisasi sukses!",
      timeout: "otorisasi Timeout",
      timeoutMessage:
        "Otorisasi belum dikonfirmasi pada panel antarmuka pengguna, sehingga alat belum mengotorisasi aplikasi. Coba lagi.",
    },
    coinCellLow: {
      title: "Baterai Koin Lemah",
      content:
        "Baterai koin modul Bluetooth® bawaan alat hampir habis, pertimbangkan untuk menggantinya agar tetap tersambung ke aplikasi ini. Hubungi pusat servis Tavik terdekat jika Anda memerlukan bantuan.",
      checkBoxText: "Ingatkan saya sebulan lagi",
    },
    cutoffDistribution: {
      title: "Tips Distribusi Perlindungan Alat",
      content:
        "Ikhtisar semua pemutusan otomatis yang melindungi alat Anda dari kerusakan akibat pemakaian berlebihan. Ini membantu Anda meningkatkan keterampilan dan lebih memahami alat Anda.",
    },
    loadDistribution: {
      title: "Tips Distribusi Beban",
      content:
        "Ikhtisar distribusi beban alat, untuk mengetahui apakah alat dipakai secara ideal atau berlebihan, sehingga Anda tahu apakah alat dan caranya sudah tepat.",
    },
    workingDirection: {
      title: "Tips Arah Kerja",
      content:
        "Ikhtisar distribusi arah kerja alat, untuk mengetahui apakah pekerjaan di atas kepala terlalu banyak dan alat perlu diistirahatkan atau dilumasi.",
    },
    usageDistribution: {
      title: "Tips Distribusi Mode Operasi",
      content: "Ikhtisar mode operasi alat, untuk membedakan pola kerja.",
    },
    transferError: {
      title: "Transfer Tidak Dapat Dilakukan",
      content: "Transfer pengaturan Anda sekali lagi.",
    },
    hiddenInformation: {
      title: "Informasi Alat",
      uuid: "UUID:",
      hardware: "Hardware Versi:",
      software: "Versi Perangkat Lunak:",
      bootLoader: "Boot Loader Version:",
      extendedMcuSoftware: "Perangkat Lunak Mcu Tambahan:",
      module: "App Module Version:",
      sdk: "SDK Version:",
      mobile: "Mobile Id:",
    },
    jawsRemind: {
      title: "Pemeriksaan Rahang Jatuh Tempo!",
      content:
        "Pengingat pemeriksaan rahang yang Anda atur sudah jatuh tempo! Periksa rahang dan ganti jika aus. Untuk kinerja maksimum, gunakan hanya rahang asli Tavik.",
      jawsReplaced: "Rahang sudah diganti",
      remindMeLater: "Ingatkan saya nanti",
    },
    restReminder: {
      title: "Pengingat Istirahat Alat Jatuh Tempo!",
      content:
        'Istirahatkan alat sesuai waktu yang disarankan pabrikan atau atur ulang pengingat melalui aplikasi dengan menekan tombol "Reset" pada panel Rest Reminder (Pengingat Istirahat).',
    },
    maintenanceAlmostDue: {
      title: "Pemeliharaan hampir jatuh tempo!",
      content: "Kirim alat Anda untuk pemeliharaan.",
    },
    maintenanceRequired: {
      title: "Pemeliharaan diperlukan!",
      content: "Kirim alat Anda untuk pemeliharaan.",
    },
    accessDeniedMessage: "Hubungi admin untuk mendapat akses.",
    dailyELVReminder: {
      title: "Batas Siklus ELV Harian Tercapai!",
      content:
        "Anda telah mencapai waktu pemakaian maksimum alat ini untuk hari ini. Berhentilah memakai alat ini atau minta orang lain melanjutkan pekerjaan hari ini.",
    },
    highAltitudeMode: {
      title: "Mengaktifkan Mode Dataran Tinggi",
      content:
        "Mengaktifkan Mode Dataran Tinggi akan menggantikan pengaturan Tingkat Kecepatan dan Mulai Lembut Anda dengan preset pabrik untuk mode ini.",
    },
    loginRequired: {
      title: "Masuk terlebih dahulu",
      content: "Masuk ke akun Anda untuk mengakses fungsi ini.",
    },
    nfc: {
      readyToTap: {
        title: "Siap Memindai",
        content: "Harap dekatkan ponsel Anda ke tag NFC alat tersebut.",
        iOS: "Siap Memindai\nHarap dekatkan ponsel Anda ke tag NFC alat.",
      },
      startToTap: {
        title: "Pengolahan…",
        content: "Harap pegang dan jangan jauhkan ponsel Anda dari alat.",
        iOS: "Memproses…\nHarap pegang dan jangan jauhkan ponsel Anda dari alat.",
      },
      requestFailed: {
        title: "Gagal Baca/Tulis NFC!",
        content:
          "Operasi NFC gagal! Coba lagi.\nPastikan fungsi NFC ponsel Anda aktif.\nJika kesalahan berlanjut, hubungi Pusat Servis Tavik terdekat.",
      },
      standby: {
        title: "Mengaktifkan Mode Siaga",
        content: "Aktifkan mode siaga dengan menekan dan melepas pelatuk utama sebentar.",
      },
      status: {
        notSupport: {
          title: "Tidak Ada Fungsi NFC!",
          content:
            "Ponsel ini tidak memiliki fungsi NFC. Gunakan ponsel lain yang memiliki NFC untuk melanjutkan.",
        },
        notEnabled: {
          title: "Aktifkan Fungsi NFC!",
          content: "Aktifkan fungsi NFC ponsel Anda untuk melanjutkan.",
        },
        areaPrompt: {
          title: "Area NFC di ponsel Anda",
          content:
            "Gambar di atas menunjukkan kemungkinan area deteksi NFC di ponsel Anda. Untuk area yang lebih tepat, periksa spesifikasi ponsel Anda.",
        },
      },
    },
    tighteningModeDistribution: {
      title: "Distribusi Tingkat Torsi Pengencangan",
      content:
        "Ikhtisar semua pengencangan yang selesai, disusun menurut sepuluh tingkat yang dicapai. Dengan ini Anda dapat memastikan pekerjaan dilakukan dengan benar.",
    },
    tighteningStatusDistribution: {
      title: "Distribusi Penilaian Pengencangan",
      content:
        "Ikhtisar semua pengencangan yang selesai, dikelompokkan menurut hasilnya. Dengan ini Anda dapat memastikan pekerjaan dilakukan dengan benar.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Penyesuaian disimpan!",
    bleAdapter: "Aktifkan fungsi Bluetooth® untuk mendeteksi alat Anda.",
    contactToolAdmin: "Hubungi administrator alat Anda untuk menggunakan fungsi ini.",
    locationAvailability:
      "Aktifkan Layanan Lokasi, agar layanan kami sesuai dengan lokasi Anda saat ini.",
    restReminder: {
      resetPrompt: "Atur ulang pengingat istirahat",
      resetSuccess: "Pengingat Istirahat sudah diatur ulang!",
    },
    maintenanceReminder: {
      resetPrompt: "Atur ulang pengingat pemeliharaan",
      resetSuccess: "Pengingat sudah diatur ulang!",
      networkTimeout: "Periksa koneksi internet Anda atau coba lagi nanti",
    },
    maintenanceHistory: "Masuk untuk melihat riwayat pemeliharaan.",
    dailyELVReminder: { resetSuccess: "Pengingat ELV Harian sudah diatur ulang!" },
    nfc: {
      readSuccess: "Transfer data berhasil!",
      error: {
        default: "Transfer data gagal!",
        differentTool: "Maaf, alat yang dipindai salah! Coba lagi dengan alat yang benar.",
        toolPoweredOff:
          "Alat tidak dalam mode siaga, pastikan baterai yang berfungsi terpasang, tekan dan lepas pelatuk utama sebentar, lalu coba pindai lagi.",
        unsupportedTool: "Alat ini belum didukung. Perbarui aplikasi lalu coba lagi.",
        unsupportedHardware: "Tag yang dipindai tidak didukung.",
      },
      refreshPrompt: "Segarkan untuk melihat info terbaru.",
    },
    pictureFailed: "Gagal menambahkan gambar!",
    journal: {
      loadFailed: "Gagal memuat jurnal!",
      loadInsufficientData: "Gagal memuat jurnal, data tidak cukup!",
      exportFailed: "Gagal mengekspor laporan!",
      exportInsufficientData:
        "Data tidak cukup untuk membuat laporan, pilih rentang yang lebih panjang.",
    },
  },
  help: {
    title: "Pusat Bantuan",
    subject: "Petunjuk Fungsi",
    offlineText: "Anda sedang offline\nPergi online untuk memeriksa video ini",
    sectionTitles: {
      connectedToolsScreen: "Layar Alat Terhubung",
      batteryStatus: "Status Baterai",
      toolBLEConnectivityStatus: "Status Bluetooth® Alat",
      toolOrSmartDeviceConnected: "Alat atau Perangkat Pintar Tersambung",
      addConnectedToolOrSmartDevice: "Tambah Alat Terhubung atau Perangkat Pintar",
      appAuthorization: "Otorisasi Aplikasi",
      compatibleTools: "Alat yang Kompatibel",
      alertsAndNotifications: "Peringatan dan Notifikasi",
      coinCellBatteryLow: "Baterai Koin Lemah",
    },
    contents: {
      connectedToolsScreen:
        "Layar ini mencantumkan alat Anda: mana yang tersambung, mana yang ada di dekat Anda, dan mana yang tidak tersedia. Ketuk alat untuk melihat datanya dan menyesuaikan pengaturannya.",
      batteryStatus:
        "Simbol baterai menunjukkan sisa daya alat. Simbol menjadi kuning saat baterai lemah dan merah saat kosong. Alat berkabel menampilkan steker.",
      toolBLEConnectivityStatus: {
        head: "Simbol di samping alat menunjukkan apakah ponsel Anda dapat menjangkaunya:",
        connected: "Alat tersambung ke ponsel Anda.",
        connect: {
          content: "Alat siap disambungkan. Anda juga melihat simbol ini dalam kasus berikut:",
          sleep: "• Alat dalam mode tidur, karena tidak dipakai selama lebih dari 5 menit.",
          withoutBattery: "• Baterai dilepas dari alat.",
        },
        connectedByOther: "Alat tersambung ke ponsel lain.",
        notAvailable: "Alat tidak tersedia, karena di luar jangkauan atau tidak mengirim sinyal.",
      },
      toolOrSmartDeviceConnected:
        "Simbol ini menandai alat atau perangkat pintar yang tersambung ke ponsel Anda.",
      addConnectedToolOrSmartDevice:
        "Cari Alat menampilkan alat dan perangkat pintar di dekat Anda. Nyalakan Bluetooth®, hidupkan alat, lalu ketuk alat di daftar untuk menambahkannya.",
      appAuthorization:
        "• Alat hanya mengizinkan aplikasi menyesuaikan pengaturannya setelah Anda mengotorisasi aplikasi.\n\n• Caranya, tekan tombol mana pun pada antarmuka pengguna alat dalam 10 detik saat aplikasi memintanya.",
      alertsAndNotifications:
        "Alat memberi tahu Anda saat ada yang perlu diperhatikan, misalnya baterai kosong atau pemeliharaan jatuh tempo. Ketuk peringatan untuk membaca apa yang harus dilakukan.",
      coinCellBatteryLow:
        "Baterai koin modul Bluetooth® bawaan alat hampir habis. Gantilah agar alat tetap tersambung ke aplikasi ini. Jika Anda memerlukan bantuan, hubungi pusat servis Tavik terdekat.",
      compatibleTools: {
        upComing: "(Mendatang)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Bor Rotary Hammer Nirkabel" },
        quorlen: { name: "RVT 18V Pro", description: "Rivet Gun Nirkabel" },
        halvek4_CMB: { name: "CMB 18V-150 C Pro", description: "Bor Combi Nirkabel" },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Bor Drill Driver Nirkabel" },
        selvane: { name: "DMH 11-16 Pro", description: "Demolition Hammer" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Bor Rotary Hammer Nirkabel" },
        numbra4_CMB: { name: "CMB 18V-90 C Pro", description: "Bor Combi Nirkabel" },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Bor Drill Driver Nirkabel" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "Bor Drill Driver Nirkabel" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Gerinda Sudut Nirkabel" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Gerinda Sudut Nirkabel" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Gerinda Sudut Nirkabel" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Gerinda Sudut Nirkabel" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Gerinda Sudut Nirkabel" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Gerinda Sudut Nirkabel" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Gerinda Sudut Nirkabel" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Gerinda Sudut Nirkabel" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Bor Rotary Hammer Nirkabel" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Bor Rotary Hammer Nirkabel" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Bor Rotary Hammer Nirkabel" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Bor Rotary Hammer Nirkabel" },
        fennic_RTH_18V34_CF: {
          name: "RTH 18V-34 CF Pro",
          description: "Bor Rotary Hammer Nirkabel",
        },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Bor Rotary Hammer Nirkabel" },
        talura: { name: "RTH 6-42 C Pro", description: "Bor Rotary Hammer" },
        wistel_QTC_18V30_P: {
          name: "QTC 18V-30 P Pro",
          description: "Obeng Nirkabel (Chuck Tanpa Kunci)",
        },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "Obeng Nirkabel (Chuck Heksagonal)",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "Kunci Impact Nirkabel" },
        ombrel_QTB: { name: "QTB 18V-125 T Pro", description: "Obeng Impact Nirkabel" },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "Kunci Impact Nirkabel" },
        lurit: { name: "QTA 18V-650 T Pro", description: "Kunci Impact Nirkabel" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "Obeng Impact Nirkabel" },
      },
    },
  },
  spoken: {
    back: "Kembali",
    close: "Tutup",
    logIn: "Masuk",
    refresh: "Segarkan",
    options: "Opsi",
    changePicture: "Ubah foto",
    changeName: "Ubah nama",
    previousMonth: "Bulan sebelumnya",
    nextMonth: "Bulan berikutnya",
    connected: "Tersambung",
    connectedByOther: "Tersambung ke ponsel lain",
    inRange: "Dalam jangkauan",
    notAvailable: "Tidak tersedia",
    corded: "Berkabel",
    newAlerts: "Peringatan baru",
  },
  alerts: {
    socWarning: {
      title: "Baterai hampir kosong!",
      content: "Baterai alat tersisa kurang dari 20% kapasitas.",
    },
    tempWarning: {
      title: "Peringatan Baterai!",
      content:
        "Suhu baterai di batas kritis! Agar dapat terus bekerja, ganti baterai atau isi dayanya sebentar. Ini membantu mendinginkan baterai. Saat layar alat menjadi hijau, Anda dapat melanjutkan. Jika tidak, alat mungkin mati.",
    },
    powerPCBATempWarning: {
      title: "Peringatan Elektronik!",
      content:
        "Suhu elektronik di batas kritis! Daya alat akan dikurangi untuk mencegah kerusakan. Untuk melanjutkan, jalankan alat sebentar tanpa beban sampai layar alat menjadi hijau. Ini menandakan kinerja penuh kembali. Jika tidak, alat mungkin mati.",
    },
    socError: {
      title: "Baterai kosong!",
      content: "Baterai perlu diisi daya atau diganti dengan yang baru.",
    },
    tempError: {
      title: "Baterai terlalu panas!",
      content:
        "Alat mati untuk mencegah kerusakan baterai. Ganti baterai atau isi dayanya sebentar agar dapat bekerja dengan daya penuh.",
    },
    powerPCBATempError: {
      title: "Elektronik terlalu panas!",
      content:
        "Alat mati untuk mencegah kerusakan elektronik di dalamnya. Setelah alat dinyalakan lagi, cincin hijau di sekeliling layar menandakan Anda aman untuk kembali bekerja.",
      contentNfc:
        "Alat mati untuk mencegah kerusakan elektronik di dalamnya. Letakkan alat dan biarkan dingin.",
    },
    spindleCleaningDueWarning: {
      title: "Segera Membersihkan clamping jaws, sudah lewat tempo!",
      content: "Clamping jaws disarankan untuk dibersihkan! Atur ulang pengingat setelah selesai.",
    },
    spindleReplacementDueWarning: {
      title: "Pengecekan Clamping Jaws sudah lewat tempo!",
      content:
        "Clamping jaws diperkirakan sangat aus! Anda disarankan menggantinya dengan set baru. Atur ulang pengingat setelah pemasangan selesai. Untuk kinerja maksimum, gunakan hanya clamping jaws asli Tavik.",
    },
    spindleStateDueWarning: {
      title: "Clamping jaws tidak di posisi home/work!",
      content:
        "Clamping jaws tidak berada di posisi home/work karena keadaan tak terduga. Tekan sakelar pelepas sampai clamping jaws kembali ke posisi home/work. Jika masalah berlanjut, kirim alat ke pusat servis Tavik terdekat.",
    },
    spindleStateError: {
      title: "Clamping Jaw macet!",
      content:
        "Clamping jaws macet karena keadaan tak terduga! Anda disarankan melepas selongsong clamping jaws dan mengeluarkan mandrel yang macet. Setelah memasang kembali selongsong, tekan sakelar pelepas sampai clamping jaws kembali ke posisi home/work. Jika masalah berlanjut, kirim alat ke pusat servis Tavik terdekat.",
    },
    kickbackError: {
      title: "Kontrol Kickback Diaktifkan!",
      content:
        "Alat Anda baru saja melindungi Anda dari kemungkinan cedera. Sensor alat mendeteksi alat tersangkut dan mematikannya.",
    },
    motorTempWarning: {
      title: "Peringatan Motor!",
      content:
        "Suhu motor di batas kritis! Daya alat akan dikurangi untuk mencegah kerusakan. Untuk melanjutkan, jalankan alat sebentar tanpa beban sampai layar alat menjadi hijau. Ini menandakan kinerja penuh kembali. Jika tidak, alat mungkin mati.",
    },
    motorTempError: {
      title: "Motor Terlalu Panas!",
      content:
        "Alat mati untuk mencegah kerusakan motor. Letakkan alat dan biarkan dingin. Setelah alat dinyalakan lagi, cincin hijau di sekeliling layar menandakan Anda aman untuk kembali bekerja.",
    },
    restartProtectionError: {
      title: "Mulai Ulang Perlindungan Diaktifkan!",
      content:
        "Alat Anda baru saja melindungi Anda dari kemungkinan cedera. Pastikan alat dimatikan sebelum memasang baterai lagi atau mencolokkan kabel daya.",
    },
    dropControlDetectionError: {
      title: "Kontrol Jatuh Diaktifkan!",
      content:
        "Alat Anda baru saja melindungi Anda dari kemungkinan cedera. Sensor alat mendeteksi alat jatuh dan mematikannya.",
    },
    runtimePreWarning: {
      title: "Pemeliharaan hampir jatuh tempo!",
      content: "Kirim alat Anda untuk pemeliharaan.",
    },
    runtimeWarning: {
      title: "Pemeliharaan diperlukan!",
      content: "Kirim alat Anda untuk pemeliharaan.",
    },
    cycleDurationError: {
      title: "Pengingat Istirahat Alat Jatuh Tempo!",
      content:
        'Istirahatkan alat sesuai waktu yang disarankan pabrikan atau atur ulang pengingat melalui aplikasi dengan menekan tombol "Reset" pada panel Rest Reminder (Pengingat Istirahat).',
    },
    electronicsAlertsError: {
      title: "Peringatan Elektronik!",
      content:
        "Hubungi Pusat Servis Tavik jika kesalahan tetap ada setelah alat dimatikan dan dinyalakan lagi.",
    },
    elvDurationError: {
      title: "Pengingat ELV Harian!",
      content:
        "Anda telah mencapai batas pemakaian harian alat ini. Jangan gunakan lagi hari ini, atau minta orang lain mengambil alih pekerjaan.",
    },
    filterCleanWarning: {
      title: "Pengingat Pembersihan Filter!\t",
      content: "Bersihkan filter debu yang dapat dilepas, lalu pasang kembali setelah bersih.",
    },
  },
};
