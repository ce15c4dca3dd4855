export const eRepair = {
  status: {
    submitted: "Request submitted",
    orderCreated: "Order created",
    inProgress: "In Progress",
    estimateSent: "Estimate sent",
    reminderEstimateSent: "Reminder of estimate sent",
    repairDone: "Repair done",
    repairCancelled: "Repair cancelled",
    deliveryShipped: "Delivery shipped",
    toolExchange: "New Tool Exchange",
    orderDone: "Order done",
  },
  noInService: "No tools under repair",
  resume: "Resume",
  resumeTip: "Do you want to set the tool back to available?",
  requestId: "Request ID",
  /** What screen readers say for the steps of a repair. */
  opened: "Collapse",
  closed: "Not Collapse",
  manufacturingDate: "Manufacturing date: ",
};
