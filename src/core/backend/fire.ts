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

const callGateway = (path: string, { payload, selectedGatewayId }: AtGateway<object>) =>
  call(() => tessaron.post(`/integration/nexlane/${path}/${selectedGatewayId}`, payload, timeouts.gateway), {
    label: '_createDevice',
  });

/** Registers a fire panel at the gateway that it is wired to. It is safe to send the request again. */
export const _addDevice = (request: AtGateway<GatewayAddDeviceRequest>) => callGateway('add_device', request);

export const _removeDevice = (request: AtGateway<FirePanel>) => callGateway('remove_device', request);
