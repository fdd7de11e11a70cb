import { tessaron } from './client';
import { timeouts } from './exchange';
import { newest, query, under } from './query';
import type { Device } from './records';
import { call, confirmed, type QueryResult, type ServiceResult } from './results';

/** Generates a subscriber number. The communicator doesn't reserve it: another panel may be stored with it first. */
export const _getSubscriptionNo = (communicatorId: string) =>
  call<{ result?: { subscriber_no?: string | number } }>(
    () => tessaron.get(`/communicator/${communicatorId}/generate_subscriber?digit=4`),
    { accept: confirmed },
  );

const noSuchSubscriber = 'GET_FILTERED_NOT_FOUND';

/** Whether a subscriber number is free. If it is, the communicator refuses the request with `noSuchSubscriber`. */
export async function _checkSubNo(
  communicatorId: string,
  subscriberNo: string,
): Promise<ServiceResult<{ free: boolean }>> {
  const result = await call(
    () => tessaron.get(`/communicator/${communicatorId}/subscriber/${subscriberNo}`),
    { accept: (body) => confirmed(body) || body?.errorCode === noSuchSubscriber },
  );
  if (result.status === 'failed') return result;
  return { status: 'succeed', data: { free: result.response?.errorCode === noSuchSubscriber } };
}

/** A panel reaches only the gateways of its own premise. */
export const _getPremiseGateways = ({ customerId, premiseId }: { customerId: string; premiseId: string }) =>
  query<QueryResult<Device>>('QORDA', 'DEVICE', {
    ...under(customerId, premiseId),
    ...newest,
    where: { type: 'GATEWAY' },
  });

/** Registers the panel at its gateway. It is safe to send the request again. */
export const _nexlaneAddDevice = ({
  korvaneGatewayId,
  panelEngineeringPasword,
}: {
  korvaneGatewayId: string;
  panelEngineeringPasword: number;
}) =>
  call(
    () =>
      tessaron.post(
        `/integration/nexlane/add_device/${korvaneGatewayId}`,
        {
          device_type: 'INTRUSION',
          brand: 'BOSCH',
          model: 'AMAX',
          installer_code: panelEngineeringPasword,
        },
        timeouts.gateway,
      ),
    { accept: confirmed },
  );
