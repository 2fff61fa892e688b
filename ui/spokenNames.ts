/** What a screen reader says of pictures and wheels that show no name, where the app has no text of its own for it. */
import { languageService } from '#/core/language';
import type { LanguageCode } from '#/core/texts/strings';

const names = {
  back: { ko: '뒤로', en: 'Back', ja: '戻る', es: 'Atrás', zh: '返回', id: 'Kembali', th: 'ย้อนกลับ' },
  previous: { ko: '이전', en: 'Previous', ja: '前へ', es: 'Anterior', zh: '上一个', id: 'Sebelumnya', th: 'ก่อนหน้า' },
  refresh: { ko: '새로고침', en: 'Refresh', ja: '更新', es: 'Actualizar', zh: '刷新', id: 'Muat ulang', th: 'รีเฟรช' },
  copy: { ko: '복사', en: 'Copy', ja: 'コピー', es: 'Copiar', zh: '复制', id: 'Salin', th: 'คัดลอก' },
  picture: { ko: '사진', en: 'Picture', ja: '写真', es: 'Imagen', zh: '图片', id: 'Gambar', th: 'รูปภาพ' },
  year: { ko: '년', en: 'Year', ja: '年', es: 'Año', zh: '年', id: 'Tahun', th: 'ปี' },
  month: { ko: '월', en: 'Month', ja: '月', es: 'Mes', zh: '月', id: 'Bulan', th: 'เดือน' },
  cards: {
    ko: '카드로 보기',
    en: 'Show as cards',
    ja: 'カードで表示',
    es: 'Ver como tarjetas',
    zh: '卡片视图',
    id: 'Tampilkan kartu',
    th: 'แสดงเป็นการ์ด',
  },
  rows: {
    ko: '목록으로 보기',
    en: 'Show as a list',
    ja: 'リストで表示',
    es: 'Ver como lista',
    zh: '列表视图',
    id: 'Tampilkan daftar',
    th: 'แสดงเป็นรายการ',
  },
} satisfies Record<string, Record<LanguageCode, string>>;

export function spokenName(name: keyof typeof names): string {
  return names[name][languageService.defaultLan as LanguageCode] ?? names[name].en;
}
