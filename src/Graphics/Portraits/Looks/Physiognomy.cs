namespace Fenggu.Graphics.Portraits;

using static Brow;
using static Expression;
using static Eye;
using static FaceShape;
using static Mouth;
using static Nose;

/// <summary>面相: the features that a kind of person may have.</summary>
sealed record Physiognomy(FaceShape[] Shapes, Eye[] Eyes, Brow[] Brows, Nose[] Noses, Mouth[] Mouths, Expression[] Expressions)
{
    static readonly Physiognomy Civil = new([蛋脸, 尖脸, 方脸, 圆脸, 长脸, 高颧], [杏眼, 凤眼, 细眼, 垂眼, 三角眼, 月牙眼, 睡眼, 星目],
        [一字眉, 弯眉, 愁眉, 短眉, 远山眉, 蚕眉, 剑眉], [直鼻, 悬胆鼻, 蒜鼻, 秀鼻, 鹰鼻], [弓唇, 薄唇, 厚唇, 方口, 覆舟口], [平和, 平和, 肃容, 含笑, 温和, 远望, 傲然]);

    static readonly Physiognomy Subtle = Civil with
    {
        Eyes = [凤眼, 细眼, 鹰目, 三角眼, 睡眼],
        Brows = [吊眉, 剑眉, 弯眉, 远山眉, 短眉],
        Expressions = [平和, 狡黠, 狡黠, 肃容, 含笑, 傲然],
    };

    static readonly Physiognomy Martial = new([方脸, 棱脸, 燕颔, 高颧, 长脸, 圆脸], [虎目, 星目, 鹰目, 细眼, 三角眼, 凤眼, 杏眼],
        [剑眉, 刀眉, 一字眉, 浓眉, 蚕眉, 吊眉, 短眉], [直鼻, 悬胆鼻, 鹰鼻, 狮鼻, 蒜鼻], [方口, 厚唇, 薄唇, 覆舟口], [肃容, 肃容, 平和, 怒容, 傲然, 远望]);

    static readonly Physiognomy Fierce = Martial with
    {
        Eyes = [虎目, 虎目, 环眼, 鹰目, 三角眼],
        Brows = [刀眉, 浓眉, 蚕眉, 吊眉],
        Expressions = [怒容, 怒容, 肃容, 傲然, 朗笑],
    };

    static readonly Physiognomy Handsome = new([蛋脸, 尖脸, 棱脸], [星目, 凤眼, 杏眼, 桃花眼], [剑眉, 一字眉, 远山眉, 刀眉], [直鼻, 秀鼻, 悬胆鼻],
        [弓唇, 薄唇], [平和, 含笑, 温和, 傲然, 远望, 肃容]);

    static readonly Physiognomy Lady = new([蛋脸, 尖脸, 圆脸, 长脸], [杏眼, 凤眼, 桃花眼, 垂眼, 月牙眼, 睡眼], [柳眉, 远山眉, 弯眉, 短眉],
        [秀鼻, 翘鼻, 直鼻], [樱唇, 弓唇, 厚唇], [平和, 含笑, 温和, 远望]);

    static readonly Physiognomy Heroine = Lady with
    {
        Shapes = [蛋脸, 尖脸, 棱脸, 方脸],
        Eyes = [星目, 凤眼, 杏眼],
        Brows = [剑眉, 吊眉, 一字眉],
        Expressions = [肃容, 傲然, 远望, 含笑],
    };

    public static Physiognomy Of(bool isWoman, string[] words) => words.FirstOrDefault() switch
    {
        "女将" or "南蛮" when isWoman => Heroine,
        _ when isWoman => Lady,
        _ when words.Contains("俊美") => Handsome,
        "猛将" or "黄巾" or "羌胡" or "南蛮" => Fierce,
        "武将" or "兵卒" or "儒将" or "君主" => Martial,
        "谋士" or "宦官" => Subtle,
        _ => Civil,
    };

    public void Give(Look look, Chance chance)
    {
        look.FaceShape = chance.Pick(Shapes);
        look.Eye = chance.Pick(Eyes);
        look.Brow = chance.Pick(Brows);
        look.Nose = chance.Pick(Noses);
        look.Mouth = chance.Pick(Mouths);
        look.Expression = chance.Pick(Expressions);
    }
}
