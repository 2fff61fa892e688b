/** PDF files of one page, with no font inside. */

const pageHeight = 842;

/** `drawing` writes with the font `/F`, which `font` describes. Both are ASCII. */
export function onePagePdf(drawing: string, font: string, height = pageHeight): string {
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 ${height}]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>`,
    `<</Length ${drawing.length}>>\nstream\n${drawing}\nendstream`,
    font,
  ];
  let file = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${file}xref\n0 6\n${places}trailer\n<</Size 6/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** One of the format's standard Korean fonts, for which a viewer takes one of the system's. */
const koreanFont = `<</Type/Font/Subtype/Type0/BaseFont/HYGoThic-Medium/Encoding/UniKS-UCS2-H/DescendantFonts[<<
/Type/Font/Subtype/CIDFontType0/BaseFont/HYGoThic-Medium/W[1 95 550]
/CIDSystemInfo<</Registry(Adobe)/Ordering(Korea1)/Supplement 1>>
/FontDescriptor<</Type/FontDescriptor/FontName/HYGoThic-Medium/Flags 4/FontBBox[0 -150 1000 880]
/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 740/StemV 80>>>>]>>`;

/** A text as that font is given it. */
export const koreanPdfText = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');

const margin = 60;
const lineHeight = 17;

/** Korean paragraphs, broken into lines. The page grows to hold them. */
export function koreanPdf(paragraphs: string[]): string {
  const lines = paragraphs.flatMap((paragraph) => paragraph.match(/.{1,46}/g) ?? []);
  const height = Math.max(pageHeight, 2 * margin + lines.length * lineHeight);
  const written = lines.map((line) => `<${koreanPdfText(line)}> Tj T*`).join('\n');
  return onePagePdf(`BT /F 10 Tf ${lineHeight} TL ${margin} ${height - margin} Td\n${written}\nET`, koreanFont, height);
}
