namespace Fenggu.Tools;

/// <summary>The one to three formations that a historical person knows: those of his strong arms first, the rest by chance.</summary>
static class FormationDraw
{
    const int StrongAbove = 65;

    public static List<ZhenXing> Draw(int military, M_G_NengLi abilities)
    {
        var count = military switch { > 89 => 3, >= 60 => 2, _ => 1 };
        var left = Enum.GetValues<ZhenXing>().OrderByDescending(formation => Weight(formation, abilities)).ToList();
        var drawn = new List<ZhenXing>();
        while (drawn.Count < count)
        {
            drawn.Add(Weight(left[0], abilities) > StrongAbove ? left[0] : Session.Dice.Pick(left));
            left.Remove(drawn[^1]);
        }
        return drawn;
    }

    static int Weight(ZhenXing formation, M_G_NengLi abilities) => formation switch
    {
        ZhenXing.圆阵 => abilities.f_js_shouguan,
        ZhenXing.数阵 => abilities.f_js_shuizhan,
        ZhenXing.雁形阵 => abilities.f_js_gongbing,
        ZhenXing.锥形阵 => abilities.f_js_qibing,
        ZhenXing.钩形阵 => abilities.f_js_gongcheng,
        ZhenXing.箕形阵 => abilities.f_js_bubing,
        _ => 0,
    };
}
