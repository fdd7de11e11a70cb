/*
 * Draws the scene shown after a device was added. The road is passed as the ground, while the van
 * follows the devices in the front and so covers them where they overlap.
 */
import { devices, watched } from '@/components/wizard/WizardFinishSvg';
import { wizardScene } from '@/components/wizard/wizardScene';

/**
 * The dashed line runs parallel to the long edges, rising about 1 for every 2 across: 560 over
 * 1121 against 581 over 1163. The last shape darkens the road under the van and has its own
 * coordinates, so it must be moved along with the van.
 */
const road = `<path fill="#3E4953" d="M820 3496l489 245 1163-581-490-245z"/>
<path d="M888 3509l1121-560" stroke="#AFC0CE" stroke-width="14" stroke-dasharray="110 80"/>
<path fill="#2B3137" fill-opacity=".45" d="M1224 3400l330 165 720-360-330-165z"/>`;

/**
 * Later shapes cover earlier ones, so the wheels and the badge stand at the end. Their shared
 * matrix gives circles the slope of the van's side, -.45 / .9 = -0.5. A wheel's point (74, 0)
 * lands 66.6 to the right of its centre and 33.3 higher. The last two numbers of a matrix are that
 * centre, so a wheel is moved by changing only those.
 */
const van = `<path fill="#AFBECB" d="M1242 3324l312 156 0-215-312-156z"/>
<path fill="#8C9CAA" d="M1242 3324l312 156 0-55-312-156z"/>
<path fill="#33404D" d="M1306 3276l183 91 0-55-183-91z"/>
<path fill="#FFE4A3" d="M1259 3232l42 21 0-60-42-21z"/>
<path fill="#FFE4A3" d="M1495 3350l42 21 0-60-42-21z"/>
<path fill="#D3DFE8" d="M1242 3109l312 156 101-85-313-157z"/>
<path fill="#C3D0DA" d="M1342 3023l313 157 135-298-312-156z"/>
<path fill="#50657A" d="M1377 3009l266 133 112-244-266-133z"/>
<path fill="#6D8496" d="M1413 3027l82 41 160-220-83-41z"/>
<path fill="#FFFFFF" d="M1478 2726l312 156 437-218-313-157z"/>
<path fill="#DFE9F0" d="M1584 2720l218 109 330-165-218-110z"/>
<path fill="#E9F0F5" d="M1554 3480l673-336 0-480-437 218-135 298-101 85z"/>
<path fill="#C3D0DA" d="M1554 3480l673-336 0-45-673 336z"/>
<path fill="#21BAFD" d="M1808 3213l419-209 0-55-419 209z"/>
<path fill="#1592CF" d="M1808 3238l419-209 0-15-419 209z"/>
<path fill="#50657A" d="M1696 3149l124-62 0-180-36 18z"/>
<path d="M1843 3290l0-420" stroke="#AFBECB" stroke-width="6"/>
<path d="M1778 3143l42-21" stroke="#8C9CAA" stroke-width="12"/>
<g transform="matrix(.9 -.45 0 1 1672 3409)"><circle r="74" fill="#20272E"/><circle r="40" fill="#AFBECB"/><circle r="14" fill="#596672"/></g>
<g transform="matrix(.9 -.45 0 1 2109 3191)"><circle r="74" fill="#20272E"/><circle r="40" fill="#AFBECB"/><circle r="14" fill="#596672"/></g>
<g transform="matrix(.9 -.45 0 1 2038 2898)"><path fill="#1CEA87" d="M0-85l65 22v55c0 45-30 72-65 88c-35-16-65-43-65-88v-55z"/><path d="M-28 0l20 22 38-42" stroke="#FFFFFF" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/></g>`;

/** The picture after a device was added: it hangs on the house, and a van is ready for a service visit. */
export const WizardFinishSvg = wizardScene({ ...watched, ground: road, front: devices + van });
