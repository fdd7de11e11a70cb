/*
 * Builds one isometric drawing as a single SVG string and passes it to icon. The parts are stacked
 * from back to front: platform, caller's ground, tree, house, caller's front, so a later part
 * covers an earlier one. Both inserts land inside the scaled group and must therefore use the same
 * tenfold coordinates, as the path from fence does. The fixed parts are constants declared further
 * down, so wizardScene can be called only after this module has finished loading.
 */
import { icon } from '@/core/icons/icon';

/**
 * The light comes from the left: lit colours the faces left of a vertical front corner, shaded
 * those to its right. That corner is at x=1330 on the platform and at x=831 on the house.
 */
type Tones = { lit: string; shaded: string };

type Scene = {
  edge: Tones;
  glass: Tones;
  /** Lies on the platform, under the house. */
  ground: string;
  /** Drawn in front of the house. */
  front: string;
};

/** The first and the last page of a wizard show the same house, before and after the installation. */
export const wizardScene = ({ edge, glass, ground, front }: Scene) =>
  // All coordinates are in tenths of a unit: without decimals the drawing is much shorter.
  icon(`<svg width="266" height="392" viewBox="0 0 266 392" fill="none" xmlns="http://www.w3.org/2000/svg">
<defs>
<radialGradient id="own-shadow">
<stop offset="0" stop-color="#0D1013" stop-opacity=".6"/>
<stop offset=".6" stop-color="#0D1013" stop-opacity=".35"/>
<stop offset="1" stop-color="#0D1013" stop-opacity="0"/>
</radialGradient>
</defs>
<g transform="scale(0.1)">
${platform(edge)}
${ground}
${tree}
${house(glass)}
${front}
</g>
</svg>`);

/**
 * The shadow's gradient is defined in the scene's defs, so this markup depends on being placed
 * there. The ellipse reaches the edges of the view: 1330 + 1330 = 2660 across and 3400 + 520 =
 * 3920 down, which scale to 266 and 392. The sides are painted in full first, then the right half
 * again in a darker tone, so swapping those paths would hide the shading. The last path is the
 * shadow of the house.
 */
const platform = (edge: Tones) => `<ellipse cx="1330" cy="3400" rx="1330" ry="520" fill="url(#own-shadow)"/>
<path fill="#3E4953" d="M153 3170c0 24 19 47 52 63l998 499c34 17 79 27 127 27 48 0 93-10 127-27l998-499c33-16 52-39 52-63v78c0 23-19 46-52 63l-998 499c-34 17-79 26-127 26-48 0-93-9-127-26l-998-499c-33-17-52-40-52-63v-78z"/>
<path fill="#333C45" d="M1330 3759c48 0 93-10 127-27l998-499c33-16 52-39 52-63v78c0 23-19 46-52 63l-998 499c-34 17-79 26-127 26v-77z"/>
<path fill="${edge.lit}" d="M153 3203c0 24 19 47 52 63l998 499c34 17 79 27 127 27 48 0 93-10 127-27l998-499c33-16 52-39 52-63v13c0 23-19 46-52 63l-998 499c-34 17-79 26-127 26-48 0-93-9-127-26l-998-499c-33-17-52-40-52-63v-13z"/>
<path fill="${edge.shaded}" d="M1330 3792c48 0 93-10 127-27l998-499c33-16 52-39 52-63v13c0 23-19 46-52 63l-998 499c-34 17-79 26-127 26v-12z"/>
<path fill="#596672" d="M1457 2608l998 499c70 35 70 91 0 126l-998 499c-70 35-184 35-254 0l-998-499c-70-35-70-91 0-126l998-499c70-35 184-35 254 0z"/>
<path fill="#505C67" d="M1425 2624l998 498c52 27 52 69 0 96l-998 498c-52 27-138 27-190 0l-998-498c-52-27-52-69 0-96l998-498c52-27 138-27 190 0z"/>
<path fill="#2B3137" fill-opacity=".3" d="M1259 3182l-428 214-475-238 244-244 427-213 339 17 136 220-243 244z"/>`;

/** A line on the ground that marks the area to secure. */
export const fence = (look: string) =>
  `<path d="M839 2909l491 245c31 15 31 40 0 56l-451 225c-31 16-81 16-111 0l-491-245c-31-16-31-40 0-56l451-225c31-16 80-16 111 0z" ${look}/>`;

/**
 * The trunk runs up to y=2558, the centre of the largest circle, so the crown must come after it
 * to cover its upper end.
 */
const tree = `<path fill="#2B3137" fill-opacity=".3" d="M1674 2851c-46 23-120 23-165 0-46-23-46-60 0-83 45-22 119-22 165 0 45 23 45 60 0 83z"/>
<path d="M1560 2849l0-291" stroke="#86664E" stroke-width="26" stroke-linecap="round"/>
<circle cx="1560" cy="2558" r="146" fill="#2E7468"/>
<circle cx="1542" cy="2544" r="125" fill="#3F9182"/>
<circle cx="1516" cy="2509" r="70" fill="#5BAE9C"/>`;

/**
 * The walls come first, then door and windows, then the roof with its panels. The white bars must
 * follow the lit panes, because they cross them.
 */
const house = (glass: Tones) => `<path fill="#E9F0F5" d="M356 3158l475 238v-582l-238-362-237 124v582z"/>
<path fill="#AFBECB" d="M831 3396l428-214v-582l-428 214v582z"/>
<path fill="#C3D0DA" d="M356 3158l475 238v-49l-475-237v48z"/>
<path fill="#8C9CAA" d="M831 3396l428-214v-49l-428 214v49z"/>
<path fill="#8C9CAA" d="M831 2814l428-214v58l-428 214v-58z"/>
<path fill="#1B8FC9" d="M403 3182l119 59v-349l-119-59v349z"/>
<path fill="${glass.lit}" d="M427 2980l71 36v-97l-71-36v97z"/>
<path fill="${glass.lit}" d="M625 3138l143 71v-194l-143-71v194z"/>
<path fill="#FFFFFF" d="M690 3170l13 6v-194l-13-6v194zM625 3048l143 72v-16l-143-71v15zM609 3159l175 87v-29l-175-87v29z"/>
<path fill="${glass.shaded}" d="M1164 3055l-87 43v-194l87-43v194z"/>
<path fill="${glass.shaded}" d="M1005 3134l-87 44v-194l87-44v194z"/>
<path fill="#33404D" d="M562 2429l269 410v39l-269-410-269 140v-38l269-141z"/>
<path fill="#475767" d="M562 2429l269 410 491-246-269-409-491 245z"/>
<path fill="#2A4E74" d="M712 2482l143 217 134-67-142-217-135 67z"/>
<path d="M784 2591l134-68M780 2449l142 216" stroke="#4F7BA8" stroke-width="5"/>
<path fill="#2A4E74" d="M871 2403l142 217 135-67-143-217-134 67z"/>
<path d="M942 2511l135-67M938 2369l143 217" stroke="#4F7BA8" stroke-width="5"/>
<path fill="#2A343F" d="M831 2839l491-246v39l-491 246v-39z"/>
<path fill="#43525F" d="M630 2713c0-24-16-53-37-63-20-10-36 2-36 27 0 24 16 53 36 63 21 10 37-2 37-27z"/>`;
