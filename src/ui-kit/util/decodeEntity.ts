/** HTML entities by name, each followed by its character. Most accented letters, such as `&eacute;`, are missing,
 * because `decodeEntity` composes them. */
const entityTable = `amp& lt< gt> quot" apos' nbsp\u00a0 iexcl¡ cent¢ pound£ curren¤ yen¥ brvbar¦ sect§ uml¨ copy© ordfª laquo«
  not¬ shy\u00ad reg® macr¯ deg° plusmn± sup2² sup3³ acute´ microµ para¶ middot· cedil¸ sup1¹ ordmº raquo» frac14¼
  frac12½ frac34¾ iquest¿ times× divide÷ AEligÆ aeligæ OEligŒ oeligœ OslashØ oslashø DstrokĐ dstrokđ ETHÐ ethð THORNÞ
  thornþ szligß fnofƒ circˆ tilde˜ ensp\u2002 emsp\u2003 thinsp\u2009 zwnj\u200c zwj\u200d lrm\u200e rlm\u200f ndash–
  mdash— lsquo‘ rsquo’ sbquo‚ ldquo“ rdquo” bdquo„ lsaquo‹ rsaquo› dagger† Dagger‡ bull• hellip… permil‰ prime′ Prime″
  oline‾ frasl⁄ euro€ trade™ imageℑ weierp℘ realℜ alefsymℵ larr← uarr↑ rarr→ darr↓ harr↔ crarr↵ lArr⇐ uArr⇑ rArr⇒
  dArr⇓ hArr⇔ forall∀ part∂ exist∃ empty∅ nabla∇ isin∈ notin∉ ni∋ prod∏ sum∑ minus− lowast∗ radic√ prop∝ infin∞ ang∠
  and∧ or∨ cap∩ cup∪ int∫ there4∴ sim∼ cong≅ asymp≈ ne≠ equiv≡ le≤ ge≥ sub⊂ sup⊃ nsub⊄ sube⊆ supe⊇ oplus⊕ otimes⊗
  perp⊥ sdot⋅ lceil⌈ rceil⌉ lfloor⌊ rfloor⌋ lang⟨ rang⟩ loz◊ spades♠ clubs♣ hearts♥ diams♦
  AlphaΑ BetaΒ GammaΓ DeltaΔ EpsilonΕ ZetaΖ EtaΗ ThetaΘ IotaΙ KappaΚ LambdaΛ MuΜ NuΝ XiΞ OmicronΟ PiΠ RhoΡ SigmaΣ TauΤ
  UpsilonΥ PhiΦ ChiΧ PsiΨ OmegaΩ alphaα betaβ gammaγ deltaδ epsilonε zetaζ etaη thetaθ iotaι kappaκ lambdaλ muμ nuν xiξ
  omicronο piπ rhoρ sigmafς sigmaσ tauτ upsilonυ phiφ chiχ psiψ omegaω thetasymϑ upsihϒ pivϖ`;
const entities = new Map(
  Array.from(entityTable.matchAll(/(\w+)([^\w \n])/g), ([, name = '', character = '']) => [name, character]),
);

/** The accents in entity names such as `&eacute;`, as Unicode characters that combine with the letter before them. */
const combiningAccents = new Map([
  ['acute', '\u0301'],
  ['caron', '\u030c'],
  ['cedil', '\u0327'],
  ['circ', '\u0302'],
  ['grave', '\u0300'],
  ['ring', '\u030a'],
  ['tilde', '\u0303'],
  ['uml', '\u0308'],
]);

const MAX_CODE_POINT = 0x10ffff;

/** Returns the character for an HTML entity such as `&amp;`, `&#8217;` or `&#x2019;`. `name` is the part between `&`
 * and `;`. An unknown entity is returned unchanged. */
export function decodeEntity(entity: string, name: string): string {
  if (name.startsWith('#')) {
    const code = Number(name.replace('#', '0')); // "#x2019" becomes "0x2019", a hexadecimal number
    return code <= MAX_CODE_POINT ? String.fromCodePoint(code) : entity;
  }
  const accent = combiningAccents.get(name.slice(1));
  return entities.get(name) ?? (accent ? `${name[0]}${accent}`.normalize() : entity);
}
