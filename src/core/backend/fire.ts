import { tessaron } from './client';
import { timeouts } from './exchange';
import { call } from './results';

type FirePanel = { device_type: string; brand: string };
type GatewayAddDeviceRequest = FirePanel & { model: string; panel_number: string };

type AtGateway<Payload> = {
  payload: Payload;
  /** The gateway's device id. */
  selectedGatewayId: string;
};

const tellGateway = (what: string, { payload, selectedGatewayId }: AtGateway<object>) =>
  call(() => tessaron.post(`/integration/nexlane/${what}/${selectedGatewayId}`, payload, timeouts.gateway), {
    label: '_createDevice',
  });

/** Lets a gateway take on the panel that is wired to it. It may be told so again. */
export const _addDevice = (request: AtGateway<GatewayAddDeviceRequest>) => tellGateway('add_device', request);

export const _removeDevice = (request: AtGateway<FirePanel>) => tellGateway('remove_device', request);
