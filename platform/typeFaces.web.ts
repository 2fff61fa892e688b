/**
 * Gives the app's face names a meaning in a browser: the very face where the machine has it, else its nearest. A
 * packaged file is fetched only when a text needs it, and until it has come the text stands in a face of the machine.
 */
type Weight = 'Regular' | 'Bold';

const packaged: Record<Weight, string> = {
  Regular: 'url("fonts/VontrelSquareR.woff2") format("woff2")',
  Bold: 'url("fonts/VontrelSquareB.woff2") format("woff2")',
};
const koreanFaces: Record<Weight, string[]> = {
  Regular: ['NanumGothic', 'Malgun Gothic', 'Noto Sans CJK KR', 'Noto Sans KR'],
  Bold: ['NanumGothic Bold', 'NanumGothicBold', 'Malgun Gothic Bold', 'Noto Sans CJK KR Bold', 'Noto Sans KR Bold'],
};
const latinFaces: Record<Weight, string[]> = {
  Regular: ['Roboto', 'Segoe UI', 'Arial', 'Liberation Sans', 'DejaVu Sans'],
  Bold: ['Roboto Bold', 'Segoe UI Bold', 'Arial Bold', 'Liberation Sans Bold', 'DejaVu Sans Bold'],
};
const korean = 'U+1100-11FF, U+3130-318F, U+AC00-D7A3';
/** A Korean face has only some of the Japanese and Chinese characters: the browser takes them all from one of theirs. */
const notChinese = `U+0-2E7F, ${korean}`;

const local = (names: string[]) => names.map((name) => `local("${name}")`);

function addFace(family: string, sources: string[], descriptors?: FontFaceDescriptors): void {
  document.fonts.add(new FontFace(family, sources.join(), { display: 'swap', ...descriptors }));
}

/** A face of the main family, under the family's name and under its own. */
function addGothic(name: string, cssWeight: string, weight: Weight): void {
  const own = `AppleSDGothicNeo-${name}`;
  const anyLatin = local([own, ...koreanFaces[weight], ...latinFaces[weight]]);
  const anyKorean = [...local([own, ...koreanFaces[weight]]), packaged[weight]];
  // A text that names no face is drawn with a list of Latin ones that ends in Arial: there it finds Korean letters.
  addFace('Arial', anyKorean, { weight: cssWeight, unicodeRange: korean });
  for (const [family, descriptors] of [
    ['Apple SD Gothic Neo', { weight: cssWeight }],
    [own, {}],
  ] as const) {
    addFace(family, anyLatin, { ...descriptors, unicodeRange: notChinese });
    addFace(family, anyKorean, { ...descriptors, unicodeRange: korean });
  }
}

export function provideTypeFaces(): void {
  addGothic('UltraLight', '100', 'Regular');
  addGothic('Thin', '200', 'Regular');
  addGothic('Light', '300', 'Regular');
  addGothic('Regular', '400', 'Regular');
  addGothic('Medium', '500', 'Regular');
  addGothic('SemiBold', '600', 'Bold');
  addGothic('Bold', '700', 'Bold');
  for (const [family, weight] of [
    ['NanumSquare_acR', 'Regular'],
    ['NanumSquare_acB', 'Bold'],
  ] as const) {
    addFace(family, local([...koreanFaces[weight], ...latinFaces[weight]]), { unicodeRange: notChinese });
    // Never the machine's copy of this face, which may draw rare syllables as blanks.
    addFace(family, [packaged[weight]], { unicodeRange: notChinese });
  }
}
