/*
 * Holds the texts with which iOS explains its permission prompts, and the languages that each
 * market's app offers there. Each language's four texts are built by one helper and stored under
 * its language code; the market table may then name just those codes. The order within a market's
 * list matters, because its first entry also serves phones other than iPhones. English is in every
 * list, but it comes first only for New Zealand.
 */
import type { ByMarket } from '@/config/markets';

/**
 * The keys are iOS's own Info.plist names and have to be spelled exactly so, or the system does
 * not find the reason. Record demands all four, so a language that lacks one does not compile.
 */
type Reasons = Readonly<
  Record<
    | 'NSCameraUsageDescription'
    | 'NSPhotoLibraryUsageDescription'
    | 'NSPhotoLibraryAddUsageDescription'
    | 'NSMicrophoneUsageDescription',
    string
  >
>;

/**
 * Takes the texts by position: camera, choosing a photo, saving a photo, microphone. All four are
 * plain strings, so the compiler does not notice two that are swapped, and the user would read the
 * wrong reason in a prompt. Keep this order when adding a language.
 */
const reasons = (camera: string, photos: string, saving: string, microphone: string): Reasons => ({
  NSCameraUsageDescription: camera,
  NSPhotoLibraryUsageDescription: photos,
  // The preview of a downloaded picture offers it, and iOS ends an app without this reason.
  NSPhotoLibraryAddUsageDescription: saving,
  // Only for a page in the app's web view, whose choice of a file offers a video too.
  NSMicrophoneUsageDescription: microphone,
});

/**
 * One record serves both es and es-419, so a change of wording here reaches Spain and the Latin
 * American markets alike. To word them differently, give each code its own call of reasons.
 */
const spanish = reasons(
  'La cámara sirve para fotografiar tu tienda y sus estantes en las tareas, y para tu foto de perfil.',
  'Puedes elegir una foto de tu galería para tu tienda, una tarea o tu perfil.',
  'Puedes guardar en tus fotos una imagen descargada, como un consejo de venta.',
  'El micrófono graba el sonido de un video que incluyas en una encuesta.',
);

/** Why an iPhone's user is asked for a permission, under the system's codes of languages. */
export const permissionReasons = {
  en: reasons(
    'The camera takes the photos of your shop and its shelves for tasks, and your profile photo.',
    'You can choose a photo from your library for your shop, a task or your profile.',
    'You can save a downloaded picture, such as a selling tip, to your photos.',
    'The microphone records the sound of a video that you add to a survey.',
  ),
  es: spanish,
  'es-419': spanish,
  pl: reasons(
    'Aparat służy do robienia zdjęć sklepu i półek w zadaniach oraz zdjęcia profilowego.',
    'Możesz wybrać z galerii zdjęcie sklepu, zdjęcie do zadania lub zdjęcie profilowe.',
    'Możesz zapisać pobrany obraz, na przykład poradę sprzedażową, w swoich zdjęciach.',
    'Mikrofon nagrywa dźwięk filmu, który dodajesz do ankiety.',
  ),
  'pt-BR': reasons(
    'A câmera tira as fotos da sua loja e das prateleiras para as tarefas, e a sua foto de perfil.',
    'Você pode escolher uma foto da galeria para a sua loja, uma tarefa ou o seu perfil.',
    'Você pode salvar nas suas fotos uma imagem baixada, como uma dica de venda.',
    'O microfone grava o som de um vídeo que você inclui em uma pesquisa.',
  ),
  'pt-PT': reasons(
    'A câmara tira as fotografias da sua loja e das prateleiras para as tarefas, e a sua fotografia de perfil.',
    'Pode escolher uma fotografia da galeria para a sua loja, uma tarefa ou o seu perfil.',
    'Pode guardar nas suas fotografias uma imagem descarregada, como uma sugestão de venda.',
    'O microfone grava o som de um vídeo que inclua num inquérito.',
  ),
  ro: reasons(
    'Camera face fotografiile magazinului și ale rafturilor pentru sarcini, precum și fotografia de profil.',
    'Poți alege din galerie o fotografie pentru magazin, pentru o sarcină sau pentru profil.',
    'Poți salva în fotografiile tale o imagine descărcată, de exemplu un sfat de vânzare.',
    'Microfonul înregistrează sunetul unui videoclip pe care îl adaugi la un sondaj.',
  ),
  ru: reasons(
    'Камера нужна, чтобы снимать магазин и полки для заданий и сделать фото профиля.',
    'Вы можете выбрать в галерее фото для магазина, задания или профиля.',
    'Вы можете сохранить скачанную картинку, например совет по продажам, в свои фото.',
    'Микрофон записывает звук видео, которое вы добавляете к опросу.',
  ),
  th: reasons(
    'ใช้กล้องเพื่อถ่ายรูปร้านและชั้นวางสินค้าสำหรับภารกิจ และรูปโปรไฟล์ของคุณ',
    'คุณเลือกรูปจากคลังภาพสำหรับร้าน ภารกิจ หรือโปรไฟล์ของคุณได้',
    'คุณบันทึกรูปที่ดาวน์โหลด เช่น เคล็ดลับการขาย ลงในรูปภาพของคุณได้',
    'ใช้ไมโครโฟนเพื่อบันทึกเสียงของวิดีโอที่คุณเพิ่มในแบบสำรวจ',
  ),
  tr: reasons(
    'Kamera, görevler için dükkânınızı ve raflarınızı, ayrıca profil fotoğrafınızı çekmek içindir.',
    'Dükkânınız, bir görev veya profiliniz için galerinizden fotoğraf seçebilirsiniz.',
    'İndirdiğiniz bir görseli, örneğin bir satış ipucunu, fotoğraflarınıza kaydedebilirsiniz.',
    'Mikrofon, bir ankete eklediğiniz videonun sesini kaydeder.',
  ),
  'zh-Hans': reasons(
    '相机用于为任务拍摄您的店铺和货架，以及拍摄您的头像。',
    '您可以从相册中为店铺、任务或个人资料选择照片。',
    '您可以将下载的图片（例如销售技巧）保存到相册。',
    '麦克风用于录制您添加到问卷中的视频的声音。',
  ),
};

/**
 * Taken from the keys of permissionReasons, so a market cannot list a language that has no texts.
 * A new language therefore needs its reasons first. Annotating that table with a general
 * string-keyed type would widen this to string and lose the check.
 */
type PhoneLanguage = keyof typeof permissionReasons;

/** What an iPhone may speak in the app, as far as the words are the system's. The first is for all other phones. */
export const phoneLanguages: ByMarket<readonly [PhoneLanguage, ...PhoneLanguage[]]> = {
  Colombia: ['es-419', 'en'],
  Brazil: ['pt-BR', 'en'],
  Spain: ['es', 'en', 'zh-Hans'],
  Turkey: ['tr', 'en'],
  Russia: ['ru', 'en'],
  Portugal: ['pt-PT', 'en'],
  NewZealand: ['en'],
  DominicanRepublic: ['es-419', 'en'],
  Romania: ['ro', 'en'],
  Mexico: ['es-419', 'en'],
  MexicoWholesaler: ['es-419', 'en'],
  Thailand: ['th', 'en'],
  Poland: ['pl', 'en'],
  Chile: ['es-419', 'en'],
  Argentina: ['es-419', 'en', 'zh-Hans'],
};
