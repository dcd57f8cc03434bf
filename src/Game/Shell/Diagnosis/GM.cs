using System.Diagnostics;

namespace Fenggu.Game;

/// <summary>The developer panel, on F12 in debug builds: gives the player rank, abilities, goods and children.</summary>
[Unopened(typeof(GM))]
public sealed class GM : Window
{
    public GM() : base(Medium)
    {
        Title = "开发者";
        (string Caption, Action Do)[] cheats =
        [
            ("军事 +5", JunShi), ("内政 +5", NeiZheng), ("谋略 +5", MouLue), ("文才 +5", WenCai), ("武艺 +5", WuYi),
            ("官升一级", GuanJieadd), ("材料", ZiYuan), ("资金", Qian), ("宝物", BaoWu), ("清除记过", ClearGuo),
            ("子女长一岁", JiaZuPage.NextYearTest),
        ];
        var buttons = Body.Add(new Grid(4, 16) { cheats.Select(cheat => GameButton.Small(cheat.Caption, () =>
        {
            cheat.Do();
            MainUI.UpdateAll();
            GameResult.Say(cheat.Caption, ResultType.GOOD);
        })) });
        buttons.Add(GameButton.Small("添丁", () =>
        {
            Close();
            JiaZuPage.ShengZiTest();
        }));
    }

    [Conditional("DEBUG")]
    public static void ListenOn(Node listener) => listener.BindKey(Key.F12, () => GameWindow.ShowWindow(new GM()));

    public static void GuanJieadd()
    {
        if (ZhuJue.I.f_guanjie < GuanJie.一品) ZhuJue.I.f_guanjie++;
    }

    public static void JunShi() => ZhuJue.I.f_r_junshi += 5;

    public static void NeiZheng() => ZhuJue.I.f_r_neizheng += 5;

    public static void MouLue() => ZhuJue.I.f_r_moulue += 5;

    public static void WenCai() => ZhuJue.I.f_r_wencai += 5;

    public static void WuYi() => ZhuJue.I.f_r_wuyi += 5;

    public static void ZiYuan() => M_G_CaiLiao.ForEachEntity(material => CangKu.AddCaiLiao(material.f_name, 9999));

    public static void Qian() => ZhuJue.f_gold += 1000000;

    public static void BaoWu() =>
        M_G_BaoWu.FindEntities(kind => !kind.f_isunique).ForEach(kind => ShengChenUtil.CreateBaoWu(kind, ZhuJue.I, false));

    public static void ClearGuo() => ZhuJue.I.f_guo = 0;
}
