namespace Fenggu.Graphics.Portraits;

// The building blocks of a portrait. Their names are words of a looks cell.

enum Hat
{
    进贤冠, 平巾帻, 武弁, 冕冠, 远游冠, 高冠, 束发冠, 雉尾, 道冠, 纶巾, 幅巾, 包巾, 缁撮, 抹额, 斗笠, 皮帽, 羽冠,
    兜鍪, 凤翅盔, 狮盔, 札盔, 角盔, 高髻, 堕马髻, 双环髻, 灵蛇髻, 垂髻, 马尾, 总角, 双丫,
}

enum FaceShape { 蛋脸, 尖脸, 方脸, 圆脸, 长脸, 高颧, 燕颔, 棱脸 }

enum Eye { 杏眼, 凤眼, 细眼, 环眼, 星目, 虎目, 鹰目, 桃花眼, 垂眼, 三角眼, 月牙眼, 睡眼 }

/// <summary>From 柳眉 on they are fine lines.</summary>
enum Brow { 剑眉, 蚕眉, 一字眉, 愁眉, 弯眉, 刀眉, 浓眉, 短眉, 吊眉, 柳眉, 远山眉 }

enum Nose { 直鼻, 悬胆鼻, 鹰鼻, 狮鼻, 翘鼻, 蒜鼻, 秀鼻 }

enum Mouth { 弓唇, 薄唇, 厚唇, 方口, 樱唇, 覆舟口 }

enum Expression { 平和, 肃容, 怒容, 含笑, 朗笑, 傲然, 狡黠, 温和, 忧容, 远望 }

enum Hairline { 圆额, 方额, 美人尖 }

enum Beard { 无须, 髭须, 鼠须, 山羊须, 短髯, 三绺, 垂须, 长髯, 络腮, 虬髯 }

enum Dress { 深衣, 鹤氅, 布衣, 轻裘, 襦裙, 札甲, 鱼鳞甲, 明光甲, 战袍, 兽皮 }

/// <summary>What the hands hold: things of peace, from 铁锤 on sidearms, from 长枪 on poles, and from 偃月刀 on the famous ones.</summary>
enum Prop
{
    垂手, 拱手, 羽扇, 竹简, 笏板, 拂尘, 团扇, 花枝, 竹笛, 酒爵, 玉玺, 瑶琴, 佩剑,
    铁锤, 铁鞭, 骨朵, 环首刀, 古锭刀, 倚天剑, 令旗, 双剑, 双戟,
    长枪, 大刀, 画戟, 大斧, 长戟, 锄头, 木杖, 九节杖, 长弓,
    偃月刀, 方天戟, 蛇矛, 龙胆枪, 虎头枪, 霸王枪, 三尖刀, 开山斧,
}

enum Stance { 侍立, 横持, 肩扛, 捋须, 抱臂, 抱拳, 拄剑, 指点, 展卷 }

[Flags]
enum Mark
{
    无痕 = 0, 独眼 = 1, 伤疤 = 2, 红鼻 = 4, 龅牙 = 8, 铃铛 = 16, 耳环 = 32, 花钿 = 64, 黑痣 = 128, 纹面 = 256, 披发 = 512, 披风 = 1024,
    锦袍 = 2048, 鬓发 = 4096, 刘海 = 8192, 露齿 = 16384, 箭囊 = 32768, 背戟 = 65536,
}
