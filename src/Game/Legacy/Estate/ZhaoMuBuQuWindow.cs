namespace Fenggu.Game;

/// <summary>招募部曲: the quartermaster adds to the player's plain count of soldiers, for contribution.</summary>
[Unopened(typeof(D_XiaoWei))]
public sealed class ZhaoMuBuQuWindow : AmountWindow
{
    const int RecruitsMorale = 80;
    const float MenAPoint = 5;

    readonly Field strength = new("部曲"), morale = new("士气"), contribution = new("贡献");

    public ZhaoMuBuQuWindow()
    {
        Title = "招募部曲";
        Speaker.Active = false;
        Body.Add(new Well { new Grid(3, Theme.Gap) { strength, morale, contribution } });
        var room = Math.Max(0, Capacity - ZhuJue.I.f_bingli);
        Ask(0, room, "人", Recruit);
        Amount.Most = (int)(ZhuJue.I.f_gongxian * MenAPoint);
        Amount.Value = room;
    }

    protected override bool CanConfirm => base.CanConfirm && ZhuJue.I.f_gongxian >= Price(Amount.Value);

    static int Capacity => YanWuTangPageOld.Hall.f_params_int[0];

    public override void Refresh()
    {
        base.Refresh();
        strength.Value = $"{ZhuJue.I.f_bingli}/{Capacity}";
        morale.Value = $"{ZhuJue.I.f_shiqi}";
        contribution.Value = $"{ZhuJue.I.f_gongxian}" + $" -{Price(Amount.Value)}".Colored(Theme.Vermilion);
    }

    static int Price(int men) => Mathf.CeilToInt(men / MenAPoint);

    static void Recruit(int men)
    {
        var player = ZhuJue.I;
        player.f_shiqi = Mathf.RoundToInt((float)(men * RecruitsMorale + player.f_bingli * player.f_shiqi) / (men + player.f_bingli));
        player.f_bingli += men;
        player.f_gongxian -= Price(men);
        GameResult.Say($"招募了{men}部曲", ResultType.GOOD);
        DB.Save();
    }
}
