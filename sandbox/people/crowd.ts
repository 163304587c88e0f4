/*
 * Builds a crowd of listeners from lists of names in seven languages. Each round takes the name at
 * one position from every list, a woman and then a man per language, so neighbours differ in
 * language and gender. The number of rounds is the length of the first list, so the other lists
 * must be as long or names come out empty. Ids are the md5 of "crowd" and the name, which keeps
 * them the same on every run and apart from ids hashed from a bare name; two equal names within
 * the crowd would share an id.
 */
import { createHash } from 'node:crypto';
import { mediaUrl } from '../media';
import type { Person } from './person';
import { known } from './seed';

/** Women and men by turns, so that any forty who stand side by side have different faces. */
const NAMES: [language: NonNullable<Person['language']>, women: string, men: string][] = [
  [
    'en',
    'Chloe,Rachel Tan,Priya,Hannah,Michelle,Anjali,Sophie Ng,Joanne,Tessa,Nicole,Vera,Megan,Kavitha,Elaine,June,Ruby',
    'Ethan,Ryan Koh,Vikram,Aaron,Dominic,Suresh,Lucas,Gabriel,Terence,Adrian,Owen,Nathan,Ganesh,Calvin,Felix,Benedict',
  ],
  [
    'zh-CN',
    '小满,Siew Ling,晓雯,思琪,糯米,若兰,Hui Min,雨桐,阿珍,林夕夕,佳怡,桃子,Mei Fang,静姐,云朵,小鹿',
    '阿杰,Wei Jie,子墨,大熊,老周,志远,Jun Hao,一帆,石头,家豪,小北,阿坤,Zhi Hao,老王,明轩,大海',
  ],
  [
    'ms',
    'Nadia,Izzah,Kak Ros,Syafiqah,Balqis,Alya,Hidayah,Maisarah,Nurin,Husna,Tasha,Kak Yah,Sofea,Wani,Liyana,Zara',
    'Faiz,Amirul,Pak Mat,Syazwan,Danial,Haziq,Luqman,Irfan,Azlan,Syukri,Firdaus,Abang Din,Naim,Iqbal,Hakim,Zaid',
  ],
  [
    'id',
    'Citra,Ratna,Intan,Bu Tuti,Nabila,Laras,Melati,Sekar,Wati,Anggun,Kirana,Tiara,Mbak Sri,Fitri,Nadya,Ningsih',
    'Dimas,Agus,Yoga,Pak Joko,Reza,Fajar,Bagas,Hendra,Ilham,Galih,Andika,Mas Bram,Surya,Teguh,Rangga,Yusuf',
  ],
  [
    'th',
    'Mint,Ploypailin,Noon,Bua,Ying,พี่อ้อย,Praew,Jane,Namfon,Som,แก้ว,Fern,Mook,ป้าแดง,Cream,Gift',
    'Boss,Tee,Arthit,Golf,Nont,ลุงชัย,Art,Win,Earth,Mek,ต้น,Oat,Phum,Bank,น้าหมู,Tawan',
  ],
  [
    'vi',
    'Lan Anh,Bích Ngọc,Hồng Nhung,Mai,Cô Ba,Thảo Vy,Quỳnh,Diễm,Tường Vi,Phương,Yến,Trâm,Cẩm Tú,Kim Chi,Bảo Trân,Hạnh',
    'Đức Anh,Hoàng,Tuấn Kiệt,Chú Tư,Nam,Gia Huy,Long,Khoa,Việt,Sơn,Phúc,Trung,Bác Năm,Thành,Hiếu,Tùng',
  ],
  [
    'km',
    'Kunthea,Sothea,Malis,Chenda,Rachana,Pisey,Leakhena,Sophea,Dalin,Theary,Kolab,Channary,Nary,Sreypov,Thida,Romdoul',
    'Rithy,Visal,Pheakdey,Samnang,Bunthoeun,Piseth,Makara,Sovann,Kosal,Virak,Borey,Phirun,Dara Vuth,Sarath,Ratanak,Chea',
  ],
];

/**
 * Pictures per gender, in five groups of four. It must stay a multiple of 4, because faceOf takes
 * the last part from the number itself.
 */
const FACES = 20;
/**
 * For 27 the remainder by 20 is 7, so the group is 1 and the place in it is 3: "female-1-3". The
 * caller halves the index, so a woman and the man after her share a number.
 */
const faceOf = (gender: string, number: number) =>
  `${gender}-${Math.floor((number % FACES) / 4)}-${number % 4}`;

/** Those who come to listen. Nobody knows more of them than their names. */
export const CROWD: Person[] = (NAMES[0]?.[1].split(',') ?? [])
  .flatMap((_, round) =>
    NAMES.flatMap(([language, women, men]) => [
      { language, gender: 'female' as const, name: women.split(',')[round] ?? '' },
      { language, gender: 'male' as const, name: men.split(',')[round] ?? '' },
    ]),
  )
  .map((person, index) => ({
    ...known,
    ...person,
    id: createHash('md5').update(`crowd ${person.name}`).digest('hex'),
    userIdDisplay: String(10_005_501 + index),
    phoneNumber: `+60 12300${5501 + index}`,
    inviteCode: `CR${String(index + 1).padStart(3, '0')}`,
    avatarUrl: mediaUrl(`soulmate/${faceOf(person.gender, Math.floor(index / 2))}.webp`),
    bio: null,
  }));
