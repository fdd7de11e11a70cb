const E = () => null;
export const TechnicServiceListScreens = { ScreenTechnicService: () => E };
export const TechnicServiceTicketScreens = {
  ScreenTechnicServiceAdd: () => E,
  ScreenTechnicServiceDetails: () => E,
  ScreenTechnicServicePremise: () => E,
  ScreenTechnicServiceDevice: () => E,
  ScreenTechnicServiceHistory: () => E,
  ScreenTechnicServiceSignal: () => E,
  ScreenTechnicServiceMessage: () => E,
  ScreenTechnicServicePlan: () => E,
};
