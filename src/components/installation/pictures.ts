/*
 * Builds the installation pictures of both subjects once, when the module loads. Each subject
 * passes through the same scenes, and extra markup for the badge goes into the waiting picture
 * alone.
 */
import { icon } from '@/core/icons/icon';
import { connecting } from './connecting';
import { barAt, cablingDrawings, connectionDrawing, powerDrawing } from './drawings/scenes';
import { bridge, camera, type Subject } from './drawings/subjects';
import { barCount } from './useLitBars';

function picturesOf(subject: Subject, ...onBadge: string[]) {
  const [SvgPhase1, SvgPhase2, SvgPhase3] = cablingDrawings(subject).map(icon);
  return {
    SvgPhase1,
    SvgPhase2,
    SvgPhase3,
    ConnectingSvg: connecting(connectionDrawing(subject, 'waiting', ...onBadge)),
    SuccessScenarioSvg: icon(connectionDrawing(subject, 'connected')),
    ErrorScenarioSvg: icon(connectionDrawing(subject, 'failed')),
  };
}
export type InstallationPictures = ReturnType<typeof picturesOf>;

/** Shine on the upper edges of the bars, whether these are lit or not. */
const glints = Array.from({ length: barCount }, (_, bar) => {
  // For bar 0, `barAt` gives x 157.5 and y 177.5, so its glint is centred at 163 178.5, one unit
  // below the bar's upper edge.
  const { x, y, width } = barAt(bar);
  return `<ellipse cx="${x + width / 2}" cy="${y + 1}" rx="${width / 2}" ry="1.5" fill="url(#own-glint)"/>`;
});
const glintColor =
  '<defs><radialGradient id="own-glint"><stop stop-color="#FFFFFF"/><stop offset="1" stop-color="#FFFFFF" stop-opacity="0"/></radialGradient></defs>';

export const cameraPictures = picturesOf(camera);
/**
 * The glints refer to `own-glint` by id, so its definition has to be passed along with them.
 */
export const bridgePictures = picturesOf(bridge, glintColor, ...glints);
export const CameraPowerSvg = icon(powerDrawing(camera));
