import { company } from "#/common/text/maker";
import { serviceCentersPage, thirdApp } from "#/common/text/names";

import type { ModuleLanguage } from "./en";

export const vi: ModuleLanguage = {
  app: { Tradeloom: "Tradeloom", Kelvra: "Kelvra", Tradeloom_CN: "Tradeloom" },
  termsAndConditions: {
    company: {
      default: `${company} ("Tavik" hoặc "chúng tôi")`,
      IN: `${company} ("Tavik" hoặc "chúng tôi")`,
    },
    title: "Cho phép thu thập dữ liệu dụng cụ",
    content:
      "Tính năng Dụng cụ kết nối cần thông tin về dụng cụ của bạn, do bạn cung cấp cho %{companyName} và các chi nhánh của chúng tôi cũng như các nhà cung cấp dịch vụ của chúng tôi. Chúng tôi không dùng thông tin này để nhận dạng bạn. Nếu không có thông tin này, chúng tôi không thể cung cấp tính năng Dụng cụ kết nối cho bạn.\nChúng tôi thu thập các thông tin sau:\n\nThông tin thiết bị: model, số seri, mã số máy và ngày sản xuất của dụng cụ, phiên bản phần cứng và phần mềm, cùng mã định danh điện thoại của bạn.\n\nCài đặt thiết bị: cách dụng cụ được cài đặt, ví dụ cấp tốc độ, đèn hỗ trợ sáng LED, bảo vệ chống giật ngược và các nhắc nhở.\n\nTrạng thái thiết bị và nhật ký sử dụng: dụng cụ chạy bao lâu, bao nhiêu lần và với mức tải nào, nhiệt độ của pin, động cơ và hệ thống điện tử (PCBA), các cảnh báo và việc bảo trì, và, nếu bạn cho phép, nơi điện thoại của bạn tìm thấy dụng cụ lần cuối.\n\nKhi đồng ý, bạn cho phép chúng tôi xử lý thông tin này để cung cấp và cải thiện tính năng Dụng cụ kết nối cùng các sản phẩm của chúng tôi, đồng thời tiết lộ thông tin cho các chi nhánh và nhà cung cấp dịch vụ của chúng tôi vì mục đích này.\n\nTUYÊN BỐ MIỄN TRỪ TRÁCH NHIỆM (LƯU Ý QUAN TRỌNG)\n\n• Mọi dữ liệu trong Dụng cụ kết nối chỉ để tham khảo. Dữ liệu có thể không đầy đủ, không chính xác hoặc đã cũ.\n\n• Dữ liệu không thay thế hướng dẫn vận hành và an toàn của dụng cụ, cũng như việc kiểm tra và bảo trì định kỳ.\n\n• Trong phạm vi pháp luật cho phép, chúng tôi không chịu trách nhiệm về thiệt hại phát sinh do dựa vào dữ liệu này.\n\n",
  },
  maintenanceReminderDisclaimerTexts: {
    title: "BẢO HÀNH CÓ GIỚI HẠN CHO DỤNG CỤ ĐIỆN TAVIK",
    content: `Chủ sở hữu hoặc người sử dụng dụng cụ điện Tavik có trách nhiệm bảo trì dụng cụ theo lịch mà Tavik khuyến nghị. Bảng giao diện người dùng trên dụng cụ và các ứng dụng của Tavik (${thirdApp}, Kelvra, Tradeloom) cho biết khi nào đến hạn bảo trì.\n\n\nĐể bảo trì, vui lòng liên hệ trung tâm dịch vụ hậu mãi ủy quyền của Tavik (${serviceCentersPage}).\n\n\nBảo hành của Tavik không áp dụng cho:\n\n• Hư hỏng do bảo trì trễ, không bảo trì hoặc bảo trì không đúng cách.\n\n• Các bộ phận hao mòn khi sử dụng bình thường, và bản thân việc bảo trì.\n\n\nVui lòng giữ lại hồ sơ của mọi lần bảo trì. Tavik có thể yêu cầu xem khi bạn đề nghị bảo hành.\n\n\nĐèn nhắc nhở bảo trì sẽ tắt sau khi hoàn tất bảo trì theo lịch:\n\n• Trung tâm dịch vụ hậu mãi ủy quyền sẽ cài lại nhắc nhở cho bạn.\n\n• Nếu sau đó đèn vẫn sáng, bạn có thể cài lại nhắc nhở trong ứng dụng này.\n\n• Việc cài lại nhắc nhở không thay thế cho bảo trì.\n\n• Dụng cụ ghi lại mỗi lần cài lại.\n\n• Sau khi cài lại, thời gian đến lần bảo trì tiếp theo được tính lại từ đầu.`,
  },
  common: { off: "Tắt", on: "Bật", reset: "Cài lại" },
  error: {
    scan: { title: "Lỗi quét", message: "Đã xảy ra lỗi, vui lòng đảm bảo Bluetooth® đang bật." },
    notAvailable: "Không có sẵn",
  },
  addTools: {
    title: "Thêm dụng cụ",
    isBLEOff: "Bluetooth® đang tắt. Vui lòng bật để tìm dụng cụ của bạn.",
    turnOnBLE: "Bật Bluetooth®",
  },
  landing: {
    title: "Kết nối",
    noTools: "Chưa có dụng cụ nào được kết nối",
    connectTools: "Thêm dụng cụ",
    menu: { connect: "Kết nối", disconnect: "Ngắt kết nối", remove: "Loại bỏ" },
    lastSeen: "nhìn thấy lần cuối:",
    serialNumber: "Số seri:",
    toolsNotAvailable: "Dụng cụ không có sẵn",
    nfc: { button: "Quét để thêm/đọc dụng cụ", swipe: "Vuốt xuống để làm mới" },
    connectionMode: { ble: "Dụng cụ BLE", nfc: "Dụng cụ NFC" },
  },
  toolDetail: {
    usageData: "Dữ liệu sử dụng",
    toolInfo: "Thông tin máy",
    maintenance: "Bảo trì",
    tapToAuthorizeApp: "Nhấn để cấp phép ứng dụng",
    connection: "Kết nối",
    toolFlightMode: "Chế độ máy bay",
    toolFlightModeHint:
      "Ở chế độ máy bay, dụng cụ không phát tín hiệu Bluetooth® khi đang tắt. Điện thoại sẽ tìm thấy dụng cụ ngay khi bạn bật lại.",
    toolFlightModeWarning:
      "Thận trọng!\n\nVui lòng bật chế độ máy bay trước khi vận chuyển dụng cụ bằng đường hàng không để tuân thủ quy định an toàn.",
    alerts: {
      title: "Cảnh báo",
      noAlerts: "Không có cảnh báo nào là cảnh báo tốt nhất.",
      delete: "Xóa bỏ",
      alertDelete: "Xóa cảnh báo",
      alertsEdit: "Chỉnh sửa cảnh báo",
      alertDeleteTitle: "Xóa tin nhắn cảnh báo",
      alertsDeleteTitle: "Xóa tin nhắn cảnh báo",
      alertDeleteMessage: "Đã xóa tin nhắn cảnh báo.",
      alertsDeleteMessage: "Đã xóa tin nhắn cảnh báo.",
      deleteText: "Bạn có chắc chắn muốn xóa tin nhắn cảnh báo này?",
      deleteTextLeft: "Bạn có chắc chắn muốn xóa ",
      deleteTextRight: { one: "Tin nhắn cảnh báo?", other: "Tin nhắn cảnh báo?" },
      selectAll: "Chọn tất cả",
    },
    informationDetail: {
      comingSoon: "Sắp ra mắt",
      usageInfoDetail: {
        motorRuntime: "Tổng thời gian chạy động cơ",
        kickback: "Giật ngược",
        switches: "Số lần bật",
        rivets: "Tổng số đinh tán",
        dropped: "Số lần rơi",
        restart: "Bảo vệ chống\ntự khởi động",
        clutches: "Ly hợp",
        cutoffDistribution: {
          title: "Phân bố lần ngắt bảo vệ",
          batteryOverTemperature: "Pin quá nóng",
          MOSFETOverTemperature: "Mạch điện tử quá nhiệt",
          batteryEnergyProtection: "Bảo vệ pin",
          MCUOverTemperature: "Bộ xử lý quá nhiệt",
          underVoltage: "Điện áp thấp",
          overCurrentActivated: "Quá dòng",
          overVoltageActivated: "Quá áp",
          IGBTOverTemperatureActivated: "Mạch điện tử quá nhiệt",
          motorOverTemperatureActivated: "Động cơ quá nhiệt",
          hallProtectionActivated: "Bảo vệ cảm biến Hall",
          motorStallProtectionActivated: "Bảo vệ kẹt động cơ",
          motorSensorActivated: "Bảo vệ cảm biến động cơ",
          batteryOverheat: "Pin quá nóng",
          batteryOverpower: "Pin quá tải",
          processorOverheat: "Bộ xử lý quá nhiệt",
          underVoltageActivated: "Điện áp thấp",
        },
        loadDistribution: {
          title: "Phân bố tải",
          noLoad: "Không\ntải",
          lightLoad: "Tải\nnhẹ",
          normalLoad: "Tải\nbình thường",
          heavyLoad: "Tải\nnặng",
          overLoad: "Quá\ntải",
        },
        workingDirection: {
          title: "Phân bố hướng làm việc",
          upwards: "Hướng lên",
          horizontal: "Nằm ngang",
          downwards: "Hướng xuống",
        },
        usageDistribution: {
          title: "Phân bố sử dụng",
          chiselling: "Đục",
          drilling: "Khoan",
          switching: "Số lần bật",
          runtime: "Thời gian chạy",
        },
        tighteningStatusDistribution: {
          title: "Phân bố kết quả siết",
          underPower: "Không đủ công suất",
          earlyShutoff: "Ngắt sớm",
          noLoad: "Không tải",
          softJointCompletions: "Hoàn tất mối ghép mềm",
          hardJointCompletions: "Hoàn tất mối ghép cứng",
          repeatTightening: "Siết lặp lại",
          succeedApplication: "Siết thành công",
        },
        tighteningModeDistribution: {
          title: "Phân bố cấp lực siết",
          level1: "Cấp độ 1",
          level2: "Cấp độ 2",
          level3: "Cấp độ 3",
          level4: "Cấp độ 4",
          level5: "Cấp độ 5",
          level6: "Cấp độ 6",
          level7: "Cấp độ 7",
          level8: "Cấp độ 8",
          level9: "Cấp độ 9",
          level10: "Cấp độ 10",
          level11: "Cấp độ 11",
          level12: "Cấp độ 12",
          levelH: "Cấp độ H",
        },
      },
      toolInfoDetail: {
        factoryName: "Tên dụng cụ:",
        serialNumber: "Số seri:",
        manufacturingDate: "Ngày sản xuất:",
        baretoolNumber: "Mã số máy:",
        bleModule: {
          sectionName: "Mô-đun Bluetooth®",
          name: "Tên mô-đun:",
          firmwareVersion: "Phiên bản firmware:",
          currentStatus: "Trạng thái hiện tại:",
          firmwareUpToDate: "Firmware đã cập nhật",
        },
        nfcModule: {
          sectionName: "Mô-đun NFC",
          name: "Tên mô-đun:",
          hardwareVersion: "Phiên bản phần cứng:",
          softwareVersion: "Phiên bản phần mềm:",
          protocolVersion: "Phiên bản giao thức:",
        },
      },
      maintenanceInfoDetail: {
        date: "Ngày",
        maintenance: "Bảo trì",
        motorRuntime: "Thời gian chạy động cơ",
        maintenanceHistory: "Đăng nhập để xem lịch sử bảo trì",
        lastServiceRecorded: "Lần bảo dưỡng gần nhất:",
        totalMaintenanceDone: "Tổng số lần bảo trì",
        toolMaintainedDescription:
          "Hãy để chuyên gia của Tavik kiểm tra và bảo dưỡng dụng cụ để máy luôn hoạt động tốt nhất.",
      },
    },
    journal: {
      title: "Nhật ký sử dụng",
      locationSection: {
        title: "Vị trí cuối cùng đã biết",
        location: "Vị trí:",
        updateTime: "Cập nhật lần cuối:",
      },
      reportSection: {
        title: "Báo cáo sử dụng",
        duration: "Khoảng thời gian",
        type: "Hành động Report",
        hour: "Giờ",
        export: "Xuất",
        generate: "Hành động Generate",
        shareTitle: "Báo cáo sử dụng dụng cụ",
        fromSelection: "Báo cáo từ",
        toSelection: "Báo cáo đến",
        close: "Đóng",
        okEvents: "Sự kiện OK",
      },
    },
    toolHighAltitudeMode: {
      title: "Chế độ vùng cao",
      content:
        "Bật Chế độ vùng cao khi bạn làm việc ở độ cao từ 2.000 đến 3.000 mét so với mực nước biển.\n\n\nKhi đó, dụng cụ tự điều chỉnh theo không khí loãng hơn để duy trì hiệu suất.",
    },
    workLight: {
      title: "Đèn hỗ trợ sáng",
      workLightFunction: "Đèn hỗ trợ sáng",
      afterGlowDescription:
        "Ánh sáng là thời gian đèn hỗ trợ sáng LED tiếp tục sáng sau khi bạn nhả công tắc.",
      brightnessDescription: "Độ sáng là cường độ chiếu sáng của đèn hỗ trợ sáng LED.",
    },
    hcu: {
      title: "Giao diện người dùng",
      afterGlowDescription:
        "Ánh sáng là thời gian giao diện người dùng của dụng cụ tiếp tục sáng sau khi bạn nhả công tắc.",
      brightnessDescription:
        "Độ sáng là cường độ chiếu sáng của giao diện người dùng trên dụng cụ.",
    },
    commonAfterGlow: { label: "Ánh sáng", range: "Phạm vi %{range} giây", durationUnit: "giây" },
    commonBrightness: {
      line: " / ",
      brightness: "độ sáng",
      adjustment: { lower: "Thấp", mid: "Trung bình", higher: "Cao" },
      range: "Chọn độ sáng phù hợp với công việc của bạn",
    },
    favoriteMode: {
      title: "Điều chỉnh Chế Độ Yêu Thích",
      description:
        "Chọn một trong ba tốc độ được cài sẵn từ nhà máy cho dụng cụ của bạn:\n\n• Tối thiểu (500 v/p)\nCho vật liệu mềm hoặc giòn như thạch cao và gạch men.\n• Trung bình (700 v/p)\nCho gạch và các loại tường xây khác.\n• Tối đa (900 v/p)\nCho bê tông và các vật liệu cứng khác.",
      adjustment: { lower: "Tối thiểu", mid: "Trung bình", higher: "Tối đa" },
      kickback: {
        title: "Kiểm soát chống giật ngược",
        content: "Điều chỉnh độ nhạy của tính năng Kiểm soát chống giật ngược.",
        earlier: "Sớm hơn",
        regular: "Thông thường",
        description:
          'Tính năng Kiểm soát chống giật ngược sẽ tắt dụng cụ khi máy bị kẹt. Chọn "Sớm hơn" để tính năng phản ứng nhanh hơn ở chế độ yêu thích của dụng cụ.',
      },
      highAltitudeMode: {
        title: "Chế độ vùng cao",
        description:
          "Chế độ vùng cao điều chỉnh dụng cụ để làm việc ở độ cao từ 2.000 đến 3.000 mét so với mực nước biển. Khi chế độ này bật, Cấp tốc độ và Khởi động mềm theo cài đặt sẵn của nhà máy.",
      },
      speedLevel: {
        title: "Cấp tốc độ",
        content: "Điều chỉnh tốc độ tối đa ở chế độ yêu thích của dụng cụ.",
        adjustment: { lower: "Thấp", mid: "Trung bình", higher: "Cao" },
      },
      softStart: {
        title: "Khởi động mềm",
        content: "Điều chỉnh thời gian để dụng cụ đạt tốc độ tối đa ở chế độ yêu thích.",
        adjustment: { short: "Ngắn", mid: "Trung bình", long: "Dài" },
      },
      epc: {
        title: "Khoan búa (EPC)",
        speedLevel: {
          title: "Cấp tốc độ EPC",
          content: "Điều chỉnh tốc độ tối đa khi khoan búa.",
          forwardMode: "Thuận",
          reverseMode: "Ngược",
        },
        softStart: {
          title: "Khởi động mềm EPC",
          content: "Điều chỉnh thời gian để dụng cụ đạt tốc độ tối đa.",
        },
        description:
          'Các cài đặt này có hiệu lực khi bạn chọn "Favorite" trên giao diện người dùng của dụng cụ.',
        applySetting: "Áp dụng cài đặt",
      },
      asc: {
        title: "Đục (ASC)",
        speedLevel: { title: "Cấp tốc độ ASC", content: "Điều chỉnh tốc độ tối đa khi đục." },
        softStart: {
          title: "Khởi động mềm ASC",
          content: "Khởi động chậm để mũi đục giữ đúng vị trí bạn đặt.",
        },
      },
    },
    jawsCheckingReminder: {
      title: "Nhắc nhở kiểm tra chấu kẹp",
      description:
        "Dụng cụ đếm số đinh tán và nhắc bạn kiểm tra chấu kẹp khi đạt số lượng bạn đã đặt. Dụng cụ cũng nhắc bạn làm sạch chấu kẹp sau 1/3 và 2/3 số chu kỳ tán đinh.",
      rivets: "Đinh tán",
      reminderFunction: "Nhắc nhở",
      setting: "Nhắc tôi sau",
      remaining: "Số đinh tán còn lại",
      prompt: "Sau khi kiểm tra chấu kẹp, vui lòng cài lại nhắc nhở.",
      reset: {
        button: "Cài lại",
        title: "Cài lại nhắc nhở kiểm tra chấu kẹp",
        content: "Bạn đã kiểm tra chấu kẹp chưa? Số chu kỳ tán đinh sẽ được đếm lại từ đầu.",
      },
      resetMessage: "Đã cài lại nhắc nhở kiểm tra chấu kẹp!",
    },
    maintenanceReminder: {
      title: "Nhắc nhở bảo trì",
      reminderFunction: "Nhắc nhở",
      remainingTimes: "Thời gian còn lại đến lần bảo trì tiếp theo",
      prompt:
        "Vui lòng gửi dụng cụ đến trung tâm dịch vụ ủy quyền của Tavik để bảo trì và bảo dưỡng.",
      reset: {
        button: "Cài lại",
        title: "Cài lại nhắc nhở bảo trì",
        content:
          "Dụng cụ của bạn đã được bảo trì chưa? Thời gian đến lần bảo trì tiếp theo sẽ được tính lại từ đầu.",
      },
      tooEarly: "Có thể bật và cài lại nhắc nhở khi động cơ đã chạy đủ %{hours} giờ.",
      staysOn: "Có thể tắt nhắc nhở khi động cơ đã chạy đủ %{hours} giờ.",
      firstReset: "Có thể cài lại nhắc nhở khi lần bảo trì đầu tiên gần đến hạn.",
      description:
        "Dụng cụ đo thời gian chạy của động cơ và nhắc bạn khi đến hạn bảo trì. Sau khi bảo trì xong, vui lòng cài lại nhắc nhở.",
    },
    electronicAngleDetection: {
      title: "Phát hiện góc điện tử (EAD)",
      durationUnit: "°",
      detail: {
        title: "Phát hiện góc điện tử",
        label: "Góc khoan / vặn vít",
        range: "Phạm vi %{range}°",
      },
      description:
        "Tính năng Phát hiện góc điện tử (EAD) giúp bạn khoan và vặn vít theo đúng góc đã đặt. Giao diện người dùng trên dụng cụ cho biết khi bạn giữ dụng cụ đúng góc này.",
    },
    restReminder: {
      title: "Nhắc nhở nghỉ ngơi",
      description:
        "Dụng cụ nhắc bạn cho máy nghỉ 10 phút sau khi hoạt động hết thời gian bạn đã đặt. Bạn có thể cài lại nhắc nhở trên dụng cụ hoặc trong ứng dụng.",
      unit: "phút",
      cellUnit: "phút / 10 phút",
      selectUnit: "phút (Hoạt động) - 10 phút (Nghỉ ngơi)",
      reminderFunction: "Nhắc nhở",
      setting: "Nhắc tôi sau",
      prompt: "Cài lại nhắc nhở sau khi dụng cụ đã nghỉ",
    },
    rpmAdjustment: {
      title: "Điều chỉnh số vòng/phút",
      speedLevelsCount: "Số cấp tốc độ",
      speedLevelsRPM: "Sửa số vòng/phút",
      prompt: "Mức tốc độ (Tối thiểu %{rpmMinValue} - Tối đa %{rpmMaxValue})",
      description:
        "Tốc độ định mức là 11000 v/p theo EN / IEC 60745-2-3. Tốc độ không tải vào khoảng 9800 v/p, đo với pin 18V 8.0Ah Pro ở 20-25 °C. Tốc độ này phụ thuộc vào pin, mức sạc và nhiệt độ. Kể cả với các loại pin trong tương lai, tốc độ vẫn thấp hơn mức định mức 11000 v/p.",
      countAdjustmentConfirmation: {
        title: "Cài đặt số vòng/phút sẽ bị mất",
        content:
          "Khi bạn thay đổi số cấp tốc độ, các tốc độ bạn đã tùy chỉnh sẽ được thay bằng cài đặt sẵn của nhà máy. Bạn có muốn tiếp tục không?",
      },
      rpmAdjustmentConfirmation: {
        title: "Xác nhận trên dụng cụ",
        content:
          "Vui lòng nhấn một nút trên giao diện người dùng của dụng cụ trong vòng 10 giây tới để xác nhận thay đổi cài đặt.",
      },
    },
    dustExtraction: {
      title: "Hút bụi",
      description:
        "Các cài đặt này dành cho bộ gắn hút bụi DXA 18V-24 Pro. Với Chạy trước, bộ hút bụi khởi động trước dụng cụ. Với Chạy sau, bộ hút bụi tiếp tục chạy trong thời gian bạn đã đặt để hút hết bụi còn lại.",
      preRun: "Chạy trước",
      afterRuntime: "Chạy sau",
      durationUnit: "giây",
    },
    dailyELVReminder: {
      title: "Nhắc nhở ELV hàng ngày",
      tips: {
        title: "ELV hàng ngày là gì?",
        content:
          "Làm việc lâu với dụng cụ rung có thể gây Hội chứng rung bàn tay - cánh tay (HAVS), làm tổn thương dây thần kinh, mạch máu và khớp của bàn tay và cánh tay.\n\nGiá trị giới hạn phơi nhiễm (ELV) là mức rung mà một người không được vượt quá trong bất kỳ ngày nào. Giá trị này tính chung cho mọi dụng cụ bạn dùng trong ngày.",
      },
      remainingTimes: "Thời gian ELV còn lại trong ngày",
      prompt: "Hãy bắt đầu chu kỳ ELV mới mỗi ngày và mỗi khi có người khác tiếp nhận dụng cụ.",
      dailyCheck: {
        button: "Điểm danh hàng ngày",
        title: "Bắt đầu chu kỳ ELV hôm nay",
        content: "Thời gian ELV sẽ được đếm lại từ đầu. Vui lòng chỉ điểm danh một lần mỗi ngày.",
      },
      restart: {
        button: "Bắt đầu lại chu kỳ ELV",
        title: "Bắt đầu lại chu kỳ ELV",
        content:
          "Đã đạt giới hạn ELV hàng ngày. Vui lòng chỉ bắt đầu lại chu kỳ ELV nếu có người khác tiếp nhận dụng cụ.",
      },
      description:
        "Dụng cụ đo thời gian bạn chịu tác động rung và nhắc bạn khi đạt Giá trị giới hạn phơi nhiễm (ELV) hàng ngày.",
    },
    additionalInfoIndicator: {
      title: "Đèn báo thông tin bổ sung",
      content:
        "Khi đèn báo này trên dụng cụ sáng, vui lòng kết nối dụng cụ để xem thêm thông tin trong ứng dụng.",
    },
    factoryReset: {
      title: "Đặt lại mặc định nhà máy",
      description:
        "Bạn cũng có thể cài lại dụng cụ mà không cần ứng dụng: nhấn giữ nút trên giao diện người dùng của dụng cụ trong 5 giây.",
      prompt: "Cài lại mọi cài đặt tùy chỉnh của dụng cụ",
      button: "Cài lại",
      modalContent:
        "Mọi cài đặt tùy chỉnh của dụng cụ sẽ bị mất. Bạn có chắc muốn đặt lại mặc định nhà máy?",
      resetMessage: "Các cài đặt tùy chỉnh của dụng cụ đã được đặt lại mặc định nhà máy.",
    },
    torqueLevelAdjustment: {
      title: "Khóa điều chỉnh lực siết",
      torqueAdjustmentLock: "Khóa điều chỉnh lực siết",
      description:
        "Khi khóa đang bật, không thể thay đổi cấp lực siết ngay trên dụng cụ.\nChọn cấp mà dụng cụ cần giữ, rồi áp dụng cài đặt.",
      lock: "Đã khóa",
      soft: "Mềm",
      hard: "Cứng",
      torqueLevel: "Cấp lực siết",
      jointType: "Loại mối ghép",
      jointTypeDescription: "Mối ghép cứng siết chặt ngay, mối ghép mềm lún xuống trước.",
      range: "Từ Cấp độ 1 – H.",
    },
    powerGuard: {
      title: "Bảo vệ Nguồn",
      description:
        "Bảo vệ Nguồn dừng dụng cụ khi pin không còn đủ công suất để đạt lực siết đã đặt.",
    },
    buzzerSound: {
      title: "Âm thanh cảnh báo",
      description:
        "Khi bật âm thanh cảnh báo, bạn không chỉ nhìn thấy mà còn nghe được các tín hiệu của dụng cụ.",
    },
    kickbackControl: {
      title: "Kiểm soát chống giật ngược",
      description:
        "Tính năng Kiểm soát chống giật ngược sẽ tắt dụng cụ khi máy bị kẹt để bảo vệ bạn khỏi chấn thương.",
    },
    favoriteTorqueLevels: {
      title: "Cấp lực siết yêu thích",
      torqueLevel: "Cấp lực siết %{level}",
      description:
        "Bật các cấp lực siết mà bạn sử dụng. Khi bạn chuyển cấp trên dụng cụ, tất cả các cấp khác sẽ được bỏ qua.",
    },
  },
  modal: {
    ok: "OK",
    cancel: "Hủy",
    agree: "Đồng ý",
    disagree: "Không đồng ý",
    donotAllow: "Không cho phép",
    doNotShowAgain: "Không hiển thị lại",
    save: "Lưu",
    disconnect: "Đã ngắt kết nối dụng cụ",
    caution: "Thận trọng",
    photoSelection: {
      takePhoto: "Chụp ảnh",
      fromAlbum: "Chọn từ album",
      useDefault: "Dùng ảnh mặc định của dụng cụ",
    },
    bleWakeup: {
      title: "Nhận diện dụng cụ",
      content:
        "Dụng cụ dùng pin: Kích hoạt dụng cụ bằng cách lắp pin, bóp nhanh công tắc hoặc nhấn nút trên giao diện người dùng.\n\nDụng cụ cắm điện: Kích hoạt dụng cụ bằng cách cắm phích điện và BẬT dụng cụ.",
    },
    repairedTool: { title: "Vui lòng chọn dụng cụ của bạn:" },
    bleAdapter: {
      title: "Vui lòng bật Bluetooth® trên điện thoại",
      subTitle: "Để kết nối không dây Bluetooth® với dụng cụ điện của bạn.",
    },
    connection: {
      error: "Kết nối không thành công, vui lòng thử lại sau.",
      disconnected: "Đã ngắt kết nối dụng cụ, người dùng khác hiện có thể kết nối.",
      exceedMaximumConnections: "Rất tiếc! Chỉ có thể kết nối cùng lúc tối đa 5 dụng cụ.",
      connectedByOthersMessage:
        "Dụng cụ này đang được người khác kết nối nên không thể kết nối thêm. Vui lòng thử lại sau.",
    },
    autoDisconnect: {
      content:
        "Điện thoại đã mất kết nối với dụng cụ. Hãy bật dụng cụ trong giây lát. Đảm bảo bạn ở trong phạm vi Bluetooth® và dụng cụ đã lắp pin hoặc cắm điện.",
    },
    loading: {
      default: "Đang tải",
      connecting: "Đang kết nối",
      reading: "Đang đọc dữ liệu",
      writing: "Đang ghi dữ liệu",
      resetting: "Đang cài lại",
    },
    disconnectMessage: "Đã ngắt kết nối dụng cụ!",
    removeToolConfirmation: {
      title: "Loại bỏ dụng cụ",
      subTitle: "Bạn có chắc muốn loại bỏ dụng cụ này khỏi ứng dụng?",
      removeButton: "Loại bỏ",
      removedMessage: "Đã loại bỏ dụng cụ.",
    },
    permissionManager: {
      title: "Quản lý quyền truy cập",
      rationale:
        "%{appName} muốn dùng Bluetooth® để kết nối với dụng cụ điện của bạn. Khi dùng Bluetooth® năng lượng thấp, hệ thống Android yêu cầu quyền truy cập vị trí của thiết bị này. Vui lòng xác nhận để sử dụng ứng dụng.",
      denied:
        "%{appName} muốn dùng Bluetooth® để kết nối với dụng cụ điện của bạn. Khi dùng Bluetooth® năng lượng thấp, Android buộc chúng tôi phải xin quyền truy cập vị trí của thiết bị này. Vui lòng xác nhận để sử dụng ứng dụng.",
      rationale_ble:
        "Ứng dụng %{appName} muốn dùng Bluetooth để kết nối với dụng cụ điện của bạn. Vui lòng xác nhận để sử dụng ứng dụng.",
      denied_ble:
        "Ứng dụng %{appName} muốn dùng Bluetooth để kết nối với dụng cụ điện của bạn. Vui lòng xác nhận để sử dụng ứng dụng.",
      location:
        "Để phục vụ bạn tốt hơn, chúng tôi xin phép truy cập thông tin vị trí dụng cụ của bạn. Nhờ đó, chúng tôi có thể điều chỉnh dịch vụ theo vị trí hiện tại của bạn. Vui lòng xác nhận để sử dụng ứng dụng.",
    },
    locationPermission: {
      title: "Dịch vụ vị trí",
      content:
        "Điện thoại của bạn có thể cần bật dịch vụ vị trí để tìm các dụng cụ kết nối của Tavik. Nếu chắc chắn có dụng cụ ở gần mà không thấy trong danh sách, hãy thử bật dịch vụ này. Đây là yêu cầu của hệ điều hành Android.",
    },
    locationService: {
      title: "Dịch vụ vị trí đang tắt",
      content:
        "Vui lòng bật dịch vụ vị trí để chúng tôi có thể điều chỉnh dịch vụ theo vị trí hiện tại của bạn.",
    },
    appAuthorization: {
      authorizeTitle: "Cấp phép ứng dụng",
      confirmationFor1stTime: "Đã thêm dụng cụ. ",
      confirmation:
        "Để điều chỉnh cài đặt của dụng cụ, ứng dụng cần được cấp phép. Bạn có muốn cấp phép ngay bây giờ không?",
      content1: "Vui lòng nhấn bất kỳ nút nào trên giao diện người dùng của dụng cụ trong vòng",
      content2: "giây tới để cấp phép truy cập dụng cụ.",
      success: "Cấp phép ứng dụng thành công!",
      timeout: "Hết thời gian cấp phép",
      timeoutMessage:
        "Việc cấp phép chưa được xác nhận trên bảng giao diện người dùng nên dụng cụ chưa cấp phép cho ứng dụng. Vui lòng thử lại.",
    },
    coinCellLow: {
      title: "Pin cúc áo sắp hết",
      content:
        "Pin cúc áo của mô-đun Bluetooth® tích hợp trong dụng cụ sắp hết, vui lòng thay pin để tiếp tục kết nối với ứng dụng này. Nếu cần hỗ trợ thêm, vui lòng liên hệ trung tâm dịch vụ Tavik gần nhất.",
      checkBoxText: "Nhắc tôi sau một tháng",
    },
    cutoffDistribution: {
      title: "Về phân bố lần ngắt bảo vệ",
      content:
        "Tổng quan về tất cả các lần tự động ngắt để bảo vệ dụng cụ khỏi hư hỏng / trục trặc do làm việc quá mức. Thông tin này giúp bạn nâng cao tay nghề và hiểu rõ dụng cụ của mình hơn.",
    },
    loadDistribution: {
      title: "Về phân bố tải",
      content:
        "Tổng quan về phân bố tải của dụng cụ, cho biết dụng cụ được dùng hợp lý hay quá mức. Nhờ đó, bạn biết mình đã chọn đúng dụng cụ và dùng đúng cách hay chưa.",
    },
    workingDirection: {
      title: "Về hướng làm việc",
      content:
        "Tổng quan về phân bố hướng làm việc của dụng cụ, cho biết tỷ lệ làm việc trên cao quá đầu có quá lớn hay không và có cần cho dụng cụ nghỉ hoặc tra mỡ hay không.",
    },
    usageDistribution: {
      title: "Về phân bố chế độ vận hành",
      content: "Tổng quan về các chế độ vận hành của dụng cụ, giúp phân biệt các kiểu làm việc.",
    },
    transferError: { title: "Không thể truyền", content: "Vui lòng truyền lại cài đặt của bạn." },
    hiddenInformation: {
      title: "Thông tin dụng cụ",
      uuid: "UUID:",
      hardware: "Phiên bản phần cứng:",
      software: "Phiên bản phần mềm:",
      bootLoader: "Phiên bản trình khởi động:",
      extendedMcuSoftware: "Phần mềm MCU mở rộng:",
      module: "Phiên bản mô-đun ứng dụng:",
      sdk: "Phiên bản SDK:",
      mobile: "ID điện thoại:",
    },
    jawsRemind: {
      title: "Đến hạn kiểm tra chấu kẹp!",
      content:
        "Đã đến hạn kiểm tra chấu kẹp mà bạn đặt trước! Vui lòng kiểm tra và thay chấu kẹp bị mòn nếu cần. Bạn chỉ nên dùng chấu kẹp chính hãng Tavik để dụng cụ đạt hiệu suất tối đa.",
      jawsReplaced: "Đã thay chấu kẹp",
      remindMeLater: "Nhắc tôi sau",
    },
    restReminder: {
      title: "Đã đến lúc cho dụng cụ nghỉ!",
      content:
        "Vui lòng cho dụng cụ nghỉ theo thời gian nhà sản xuất khuyến nghị, hoặc cài lại nhắc nhở qua ứng dụng bằng cách nhấn nút “Cài lại” trong mục Nhắc nhở nghỉ ngơi.",
    },
    maintenanceAlmostDue: {
      title: "Bảo trì gần đến hạn!",
      content: "Vui lòng gửi dụng cụ đi bảo trì.",
    },
    maintenanceRequired: { title: "Yêu cầu bảo trì!", content: "Vui lòng gửi dụng cụ đi bảo trì." },
    accessDeniedMessage: "Vui lòng liên hệ quản trị viên để truy cập.",
    dailyELVReminder: {
      title: "Đã đạt giới hạn ELV hàng ngày!",
      content:
        "Hôm nay bạn đã đạt thời gian sử dụng tối đa cho phép của dụng cụ này. Vui lòng ngừng sử dụng hoặc nhờ người khác tiếp tục công việc trong phần còn lại của ngày.",
    },
    highAltitudeMode: {
      title: "Bật Chế độ vùng cao",
      content:
        "Khi bật, Chế độ vùng cao tự động thay thế mọi điều chỉnh Cấp tốc độ và Khởi động mềm của bạn, và chỉ theo các thông số cài sẵn của nhà máy.",
    },
    loginRequired: {
      title: "Vui lòng đăng nhập trước",
      content: "Vui lòng đăng nhập vào tài khoản của bạn để dùng chức năng này.",
    },
    nfc: {
      readyToTap: {
        title: "Sẵn sàng quét",
        content: "Vui lòng đưa điện thoại lại gần thẻ NFC của dụng cụ.",
        iOS: "Sẵn sàng quét\nVui lòng đưa điện thoại lại gần thẻ NFC của dụng cụ.",
      },
      startToTap: {
        title: "Đang xử lý...",
        content: "Vui lòng giữ yên, không đưa điện thoại ra xa dụng cụ.",
        iOS: "Đang xử lý...\nVui lòng giữ yên, không đưa điện thoại ra xa dụng cụ.",
      },
      requestFailed: {
        title: "Đọc/Ghi NFC không thành công!",
        content:
          "Thao tác NFC không thành công! Vui lòng thử lại.\nVui lòng đảm bảo NFC trên điện thoại đang bật.\nNếu lỗi vẫn tiếp diễn, vui lòng liên hệ trung tâm dịch vụ Tavik gần nhất để được xử lý.",
      },
      standby: {
        title: "Kích hoạt chế độ chờ",
        content: "Bóp rồi nhả nhanh công tắc chính để đưa dụng cụ vào chế độ chờ.",
      },
      status: {
        notSupport: {
          title: "Không có chức năng NFC!",
          content:
            "Điện thoại này không có chức năng NFC. Vui lòng dùng điện thoại khác có NFC để tiếp tục.",
        },
        notEnabled: {
          title: "Hãy bật NFC!",
          content: "Vui lòng bật chức năng NFC trên điện thoại để tiếp tục.",
        },
        areaPrompt: {
          title: "Vùng NFC trên điện thoại",
          content:
            "Các hình minh họa trên là những vùng có thể nhận NFC trên điện thoại. Để biết chính xác hơn, vui lòng xem thông số kỹ thuật của điện thoại.",
        },
      },
    },
    tighteningModeDistribution: {
      title: "Phân bố cấp lực siết",
      content:
        "Tổng quan về tất cả các lần siết đã hoàn tất, sắp xếp theo mười cấp đạt được. Thông tin này giúp theo dõi và đảm bảo công việc được thực hiện đúng như dự định.",
    },
    tighteningStatusDistribution: {
      title: "Phân bố kết quả siết",
      content:
        "Tổng quan về tất cả các lần siết đã hoàn tất, phân loại theo kết quả đạt được. Thông tin này giúp theo dõi và đảm bảo công việc được thực hiện đúng như dự định.",
    },
  },
  messageBanner: {
    adjustmentSaved: "Đã lưu điều chỉnh!",
    bleAdapter: "Vui lòng bật Bluetooth® để tìm dụng cụ của bạn.",
    contactToolAdmin: "Vui lòng liên hệ quản trị viên dụng cụ để dùng chức năng này.",
    locationAvailability:
      "Vui lòng bật dịch vụ vị trí để chúng tôi có thể điều chỉnh dịch vụ theo vị trí hiện tại của bạn.",
    restReminder: {
      resetPrompt: "Vui lòng cài lại nhắc nhở nghỉ ngơi",
      resetSuccess: "Đã cài lại nhắc nhở nghỉ ngơi!",
    },
    maintenanceReminder: {
      resetPrompt: "Vui lòng cài lại nhắc nhở bảo trì",
      resetSuccess: "Đã cài lại nhắc nhở!",
      networkTimeout: "Vui lòng kiểm tra kết nối Internet hoặc thử lại sau",
    },
    maintenanceHistory: "Vui lòng đăng nhập để xem lịch sử bảo trì.",
    dailyELVReminder: { resetSuccess: "Đã cài lại nhắc nhở ELV hàng ngày!" },
    nfc: {
      readSuccess: "Truyền dữ liệu thành công!",
      error: {
        default: "Truyền dữ liệu không thành công!",
        differentTool: "Rất tiếc, bạn đã quét nhầm dụng cụ! Vui lòng thử lại với đúng dụng cụ.",
        toolPoweredOff:
          "Dụng cụ không ở chế độ chờ. Vui lòng lắp pin còn hoạt động, bóp rồi nhả nhanh công tắc chính, sau đó quét lại.",
        unsupportedTool:
          "Dụng cụ này hiện chưa được hỗ trợ. Vui lòng cập nhật ứng dụng và thử lại.",
        unsupportedHardware: "Thẻ đã quét không được hỗ trợ.",
      },
      refreshPrompt: "Làm mới để xem thông tin mới nhất.",
    },
    pictureFailed: "Không thêm được ảnh!",
    journal: {
      loadFailed: "Không tải được nhật ký!",
      loadInsufficientData: "Không tải được nhật ký, không đủ dữ liệu!",
      exportFailed: "Không xuất được báo cáo!",
      exportInsufficientData:
        "Không đủ dữ liệu để tạo báo cáo, vui lòng chọn khoảng thời gian dài hơn.",
    },
  },
  help: {
    title: "Trung tâm trợ giúp",
    subject: "Hướng dẫn chức năng",
    offlineText: "Bạn đang ngoại tuyến\nHãy kết nối mạng để xem video này",
    sectionTitles: {
      connectedToolsScreen: "Màn hình dụng cụ kết nối",
      batteryStatus: "Trạng thái pin",
      toolBLEConnectivityStatus: "Trạng thái Bluetooth® của dụng cụ",
      toolOrSmartDeviceConnected: "Dụng cụ hoặc thiết bị thông minh đã kết nối",
      addConnectedToolOrSmartDevice: "Thêm dụng cụ kết nối hoặc thiết bị thông minh",
      appAuthorization: "Cấp phép ứng dụng",
      compatibleTools: "Dụng cụ tương thích",
      alertsAndNotifications: "Cảnh báo và thông báo",
      coinCellBatteryLow: "Pin cúc áo sắp hết",
    },
    contents: {
      connectedToolsScreen:
        "Màn hình này liệt kê các dụng cụ của bạn và cho biết dụng cụ nào đã kết nối, ở gần hoặc không có sẵn. Nhấn vào một dụng cụ để xem dữ liệu và điều chỉnh cài đặt.",
      batteryStatus:
        "Biểu tượng pin cho biết dụng cụ còn bao nhiêu điện. Biểu tượng chuyển sang màu vàng khi pin yếu và màu đỏ khi hết pin. Dụng cụ cắm điện có hình phích cắm thay cho pin.",
      toolBLEConnectivityStatus: {
        head: "Biểu tượng bên cạnh dụng cụ cho biết điện thoại của bạn có kết nối được với dụng cụ hay không:",
        connected: "Dụng cụ đã kết nối với điện thoại của bạn.",
        connect: {
          content:
            "Dụng cụ sẵn sàng kết nối. Bạn cũng thấy biểu tượng này trong các trường hợp sau:",
          sleep: "• Dụng cụ đang ngủ do không được sử dụng hơn 5 phút.",
          withoutBattery: "• Pin đã được tháo khỏi dụng cụ.",
        },
        connectedByOther: "Dụng cụ đang kết nối với điện thoại khác.",
        notAvailable: "Dụng cụ không có sẵn do nằm ngoài phạm vi hoặc không phát tín hiệu.",
      },
      toolOrSmartDeviceConnected:
        "Biểu tượng này đánh dấu dụng cụ hoặc thiết bị thông minh đã kết nối với điện thoại của bạn.",
      addConnectedToolOrSmartDevice:
        "Mục Thêm dụng cụ hiển thị các dụng cụ và thiết bị thông minh ở gần bạn. Bật Bluetooth®, bật dụng cụ rồi nhấn vào dụng cụ trong danh sách để thêm.",
      appAuthorization:
        "• Dụng cụ chỉ cho phép ứng dụng điều chỉnh cài đặt sau khi bạn đã cấp phép cho ứng dụng.\n\n• Để cấp phép, hãy nhấn bất kỳ nút nào trên giao diện người dùng của dụng cụ trong vòng 10 giây khi ứng dụng yêu cầu.",
      alertsAndNotifications:
        "Dụng cụ báo cho bạn khi có việc cần chú ý, ví dụ hết pin hoặc đến hạn bảo trì. Nhấn vào cảnh báo để biết cần làm gì.",
      coinCellBatteryLow:
        "Pin cúc áo của mô-đun Bluetooth® tích hợp trong dụng cụ sắp hết. Vui lòng thay pin để giữ kết nối giữa dụng cụ và ứng dụng này. Nếu cần hỗ trợ, vui lòng liên hệ trung tâm dịch vụ Tavik gần nhất.",
      compatibleTools: {
        upComing: "(Sắp ra mắt)",
        dalmet: { name: "RTH 18V-24 C Pro", description: "Máy khoan búa dùng pin" },
        quorlen: { name: "RVT 18V Pro", description: "Máy rút đinh tán dùng pin" },
        halvek4_CMB: {
          name: "CMB 18V-150 C Pro",
          description: "Máy khoan vặn vít động lực dùng pin",
        },
        halvek4_DRV: { name: "DRV 18V-150 C Pro", description: "Máy khoan vặn vít dùng pin" },
        selvane: { name: "DMH 11-16 Pro", description: "Máy đục phá" },
        dalmetOneChuck: { name: "RTH 187-LI Pro", description: "Máy khoan búa dùng pin" },
        numbra4_CMB: {
          name: "CMB 18V-90 C Pro",
          description: "Máy khoan vặn vít động lực dùng pin",
        },
        numbra4_DRV_C: { name: "DRV 18V-90 C Pro", description: "Máy khoan vặn vít dùng pin" },
        numbra4_DRV_FC: { name: "DRV 18V-90 FC Pro", description: "Máy khoan vặn vít dùng pin" },
        gravlo_ANX_SC: { name: "ANX 18V-15 SC Pro", description: "Máy mài góc dùng pin" },
        gravlo_ANX_C: { name: "ANX 18V-15 C Pro", description: "Máy mài góc dùng pin" },
        gravlo_ANX_PC: { name: "ANX 18V-180 PC Pro", description: "Máy mài góc dùng pin" },
        gravlo_ANX_PSC: { name: "ANX 18V-15 PSC Pro", description: "Máy mài góc dùng pin" },
        gravlo_ANQ_SC: { name: "ANQ 18V-15 SC Pro", description: "Máy mài góc dùng pin" },
        gravlo_ANQ_C: { name: "ANQ 18V-15 C Pro", description: "Máy mài góc dùng pin" },
        ANX187_LI: { name: "ANX 187-LI Pro", description: "Máy mài góc dùng pin" },
        ANQ187_LI: { name: "ANQ 187-LI Pro(BE)", description: "Máy mài góc dùng pin" },
        yendra_RTH_C: { name: "RTH 18V-28 C Pro", description: "Máy khoan búa dùng pin" },
        yendra_RTH_CF: { name: "RTH 18V-28 CF Pro", description: "Máy khoan búa dùng pin" },
        rth_18V40_C: { name: "RTH 18V-40 C Pro", description: "Máy khoan búa dùng pin" },
        kolbit_RTH_C: { name: "RTH 18V-45 C Pro", description: "Máy khoan búa dùng pin" },
        fennic_RTH_18V34_CF: { name: "RTH 18V-34 CF Pro", description: "Máy khoan búa dùng pin" },
        fennic_RTH_18V36_C: { name: "RTH 18V-36 C Pro", description: "Máy khoan búa dùng pin" },
        talura: { name: "RTH 6-42 C Pro", description: "Máy khoan búa" },
        wistel_QTC_18V30_P: {
          name: "QTC 18V-30 P Pro",
          description: "Máy vặn vít dùng pin (đầu cặp không cần khóa)",
        },
        wistel_QTC_18V30_PHX: {
          name: "QTC 18V-30 P-HX Pro",
          description: "Máy vặn vít dùng pin (đầu cặp lục giác)",
        },
        zandorPlus: { name: "QTA 18V-200 T Pro", description: "Máy siết bu lông dùng pin" },
        ombrel_QTB: { name: "QTB 18V-125 T Pro", description: "Máy bắt vít động lực dùng pin" },
        ombrel_QTA: { name: "QTA 18V-125 T Pro", description: "Máy siết bu lông dùng pin" },
        lurit: { name: "QTA 18V-650 T Pro", description: "Máy siết bu lông dùng pin" },
        noctarin: { name: "QTC 18V-50 E Pro", description: "Máy bắt vít động lực dùng pin" },
      },
    },
  },
  spoken: {
    back: "Quay lại",
    close: "Đóng",
    logIn: "Đăng nhập",
    refresh: "Làm mới",
    options: "Tùy chọn",
    changePicture: "Đổi ảnh",
    changeName: "Đổi tên",
    previousMonth: "Tháng trước",
    nextMonth: "Tháng sau",
    connected: "Đã kết nối",
    connectedByOther: "Đang kết nối với điện thoại khác",
    inRange: "Trong phạm vi",
    notAvailable: "Không có sẵn",
    corded: "Cắm điện",
    newAlerts: "Cảnh báo mới",
  },
  alerts: {
    socWarning: { title: "Pin gần hết!", content: "Pin của dụng cụ còn dưới 20% dung lượng." },
    tempWarning: {
      title: "Cảnh báo pin!",
      content:
        "Nhiệt độ pin đã chạm ngưỡng nguy hiểm! Để có thể tiếp tục làm việc, hãy thay pin hoặc sạc pin hiện tại một lúc để pin nguội bớt. Khi màn hình trên dụng cụ chuyển sang màu xanh lá, bạn có thể làm việc tiếp. Nếu không, dụng cụ có thể tự tắt.",
    },
    powerPCBATempWarning: {
      title: "Cảnh báo hệ thống điện tử!",
      content:
        "Nhiệt độ hệ thống điện tử đã chạm ngưỡng nguy hiểm! Công suất của dụng cụ sẽ giảm để tránh hư hỏng. Để tiếp tục làm việc, hãy cho dụng cụ chạy không tải một lúc cho đến khi màn hình trên dụng cụ chuyển sang màu xanh lá, báo hiệu máy đã trở lại hiệu suất tối đa. Nếu không, dụng cụ có thể tự tắt.",
    },
    socError: { title: "Hết pin!", content: "Cần sạc pin hoặc thay pin mới." },
    tempError: {
      title: "Pin quá nóng!",
      content:
        "Dụng cụ đã tắt để tránh làm hỏng pin. Hãy thay pin hoặc sạc pin hiện tại một lúc để tiếp tục làm việc với công suất tối đa.",
    },
    powerPCBATempError: {
      title: "Hệ thống điện tử quá nhiệt!",
      content:
        "Dụng cụ đã tắt để tránh làm hỏng hệ thống điện tử bên trong. Khi bạn bật lại dụng cụ, vòng màu xanh lá quanh màn hình cho biết bạn có thể làm việc tiếp an toàn.",
      contentNfc:
        "Dụng cụ đã tắt để tránh làm hỏng hệ thống điện tử bên trong. Hãy đặt dụng cụ sang một bên và để nguội.",
    },
    spindleCleaningDueWarning: {
      title: "Chấu kẹp cần được làm sạch!",
      content: "Nên làm sạch chấu kẹp! Sau khi làm sạch xong, vui lòng cài lại nhắc nhở.",
    },
    spindleReplacementDueWarning: {
      title: "Chấu kẹp cần được kiểm tra!",
      content:
        "Chấu kẹp có thể đã mòn nhiều! Bạn nên thay bộ chấu kẹp mới cho dụng cụ. Sau khi lắp xong, vui lòng cài lại nhắc nhở. Bạn chỉ nên dùng chấu kẹp chính hãng Tavik để dụng cụ đạt hiệu suất tối đa.",
    },
    spindleStateDueWarning: {
      title: "Chấu kẹp không có ở vị trí nghỉ/làm việc!",
      content:
        "Chấu kẹp không ở vị trí nghỉ/làm việc do sự cố ngoài dự kiến. Vui lòng nhấn công tắc nhả cho đến khi chấu kẹp trở về vị trí nghỉ/làm việc. Nếu sự cố vẫn tiếp diễn, bạn nên gửi dụng cụ đến trung tâm dịch vụ Tavik gần nhất để được xử lý.",
    },
    spindleStateError: {
      title: "Chấu kẹp bị kẹt",
      content:
        "Chấu kẹp bị kẹt do sự cố ngoài dự kiến! Bạn nên tháo ống bọc chấu kẹp và lấy thân đinh tán bị kẹt ra. Sau khi lắp lại ống bọc, vui lòng nhấn công tắc nhả cho đến khi chấu kẹp trở về vị trí nghỉ/làm việc để dụng cụ hoạt động trở lại. Nếu sự cố vẫn tiếp diễn, bạn nên gửi dụng cụ đến trung tâm dịch vụ Tavik gần nhất để được xử lý.",
    },
    kickbackError: {
      title: "Đã kích hoạt tính năng chống đá ngược!",
      content:
        "Dụng cụ vừa bảo vệ bạn khỏi nguy cơ chấn thương. Cảm biến đã phát hiện tình trạng kẹt và tắt dụng cụ.",
    },
    motorTempWarning: {
      title: "Cảnh báo động cơ!",
      content:
        "Nhiệt độ động cơ đã chạm ngưỡng nguy hiểm! Công suất của dụng cụ sẽ giảm để tránh hư hỏng. Để tiếp tục làm việc, hãy cho dụng cụ chạy không tải một lúc cho đến khi màn hình trên dụng cụ chuyển sang màu xanh lá, báo hiệu máy đã trở lại hiệu suất tối đa. Nếu không, dụng cụ có thể tự tắt.",
    },
    motorTempError: {
      title: "Động cơ quá nhiệt!",
      content:
        "Dụng cụ đã tắt để tránh làm hỏng động cơ. Hãy đặt dụng cụ sang một bên và để nguội. Khi bạn bật lại dụng cụ, vòng màu xanh lá quanh màn hình cho biết bạn có thể làm việc tiếp an toàn.",
    },
    restartProtectionError: {
      title: "Tính năng chống tự khởi động đã được kích hoạt!",
      content:
        "Dụng cụ vừa bảo vệ bạn khỏi nguy cơ chấn thương. Hãy nhớ tắt dụng cụ trước khi lắp lại pin hoặc cắm điện.",
    },
    dropControlDetectionError: {
      title: "Tính năng kiểm soát rơi đã được kích hoạt!",
      content:
        "Dụng cụ vừa bảo vệ bạn khỏi nguy cơ chấn thương. Cảm biến đã phát hiện cú rơi và tắt dụng cụ.",
    },
    runtimePreWarning: {
      title: "Bảo trì gần đến hạn!",
      content: "Vui lòng gửi dụng cụ đi bảo trì.",
    },
    runtimeWarning: { title: "Yêu cầu bảo trì!", content: "Vui lòng gửi dụng cụ đi bảo trì." },
    cycleDurationError: {
      title: "Lời nhắc việc dụng cụ cần nghỉ ngơi đến hạn!",
      content:
        'Vui lòng cho dụng cụ nghỉ theo thời gian nhà sản xuất khuyến nghị, hoặc cài lại nhắc nhở qua ứng dụng bằng cách nhấn nút "Cài lại" trong mục Nhắc nhở nghỉ ngơi.',
    },
    electronicsAlertsError: {
      title: "Cảnh báo Điện tử!",
      content:
        "Nếu lỗi vẫn còn sau khi tắt và bật lại dụng cụ, vui lòng đến trung tâm dịch vụ Tavik để được xử lý.",
    },
    elvDurationError: {
      title: "Nhắc nhở ELV hàng ngày!",
      content:
        "Bạn đã đạt giới hạn sử dụng hàng ngày của dụng cụ này. Vui lòng không dùng dụng cụ trong phần còn lại của ngày, hoặc nhờ người khác tiếp tục công việc.",
    },
    filterCleanWarning: {
      title: "Nhắc nhở về việc làm sạch bộ lọc máy!",
      content: "Vui lòng làm sạch bộ lọc bụi tháo rời được, rồi lắp lại sau khi đã làm sạch.",
    },
  },
};
