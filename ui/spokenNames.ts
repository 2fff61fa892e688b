/** What a screen reader says of pictures and wheels that show no name, where the app has no text of its own for it. */
import { languageService } from '#/core/language';
import type { LanguageCode } from '#/core/texts/strings';

const names = {
  back: { ko: '뒤로', en: 'Back', ja: '戻る', es: 'Atrás', zh: '返回', id: 'Kembali', th: 'ย้อนกลับ' },
  previous: { ko: '이전', en: 'Previous', ja: '前へ', es: 'Anterior', zh: '上一个', id: 'Sebelumnya', th: 'ก่อนหน้า' },
  refresh: { ko: '새로고침', en: 'Refresh', ja: '更新', es: 'Actualizar', zh: '刷新', id: 'Muat ulang', th: 'รีเฟรช' },
  copy: { ko: '복사', en: 'Copy', ja: 'コピー', es: 'Copiar', zh: '复制', id: 'Salin', th: 'คัดลอก' },
  picture: { ko: '사진', en: 'Picture', ja: '写真', es: 'Imagen', zh: '图片', id: 'Gambar', th: 'รูปภาพ' },
  workplaces: {
    ko: '사업장 목록',
    en: 'Workplaces',
    ja: '事業所一覧',
    es: 'Lugares de trabajo',
    zh: '营业场所列表',
    id: 'Daftar tempat kerja',
    th: 'รายการสถานที่ทำงาน',
  },
  timeline: {
    ko: '타임라인',
    en: 'Timeline',
    ja: 'タイムライン',
    es: 'Publicaciones',
    zh: '动态',
    id: 'Linimasa',
    th: 'ไทม์ไลน์',
  },
  newPosts: {
    ko: '새 글',
    en: 'New posts',
    ja: '新着投稿',
    es: 'Publicaciones nuevas',
    zh: '新帖子',
    id: 'Postingan baru',
    th: 'โพสต์ใหม่',
  },
  notices: {
    ko: '알림',
    en: 'Notices',
    ja: 'お知らせ',
    es: 'Avisos',
    zh: '通知',
    id: 'Pemberitahuan',
    th: 'การแจ้งเตือน',
  },
  settings: { ko: '설정', en: 'Settings', ja: '設定', es: 'Ajustes', zh: '设置', id: 'Pengaturan', th: 'การตั้งค่า' },
  banner: { ko: '배너', en: 'Banner', ja: 'バナー', es: 'Anuncio', zh: '横幅', id: 'Spanduk', th: 'แบนเนอร์' },
  year: { ko: '년', en: 'Year', ja: '年', es: 'Año', zh: '年', id: 'Tahun', th: 'ปี' },
  month: { ko: '월', en: 'Month', ja: '月', es: 'Mes', zh: '月', id: 'Bulan', th: 'เดือน' },
  day: { ko: '일', en: 'Day', ja: '日', es: 'Día', zh: '日', id: 'Tanggal', th: 'วัน' },
  hour: { ko: '시', en: 'Hour', ja: '時', es: 'Hora', zh: '时', id: 'Jam', th: 'ชั่วโมง' },
  minute: { ko: '분', en: 'Minute', ja: '分', es: 'Minuto', zh: '分', id: 'Menit', th: 'นาที' },
  play: { ko: '재생', en: 'Play', ja: '再生', es: 'Reproducir', zh: '播放', id: 'Putar', th: 'เล่น' },
  pause: { ko: '일시정지', en: 'Pause', ja: '一時停止', es: 'Pausa', zh: '暂停', id: 'Jeda', th: 'หยุดชั่วคราว' },
  playPosition: {
    ko: '재생 위치',
    en: 'Position',
    ja: '再生位置',
    es: 'Posición',
    zh: '播放位置',
    id: 'Posisi',
    th: 'ตำแหน่ง',
  },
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
