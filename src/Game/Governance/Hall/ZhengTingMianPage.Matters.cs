namespace Fenggu.Game;

// What the desk says of each matter, and which of them the aides press.
public sealed partial class ZhengTingMianPage
{
    /// <summary>A city that was just taken has nobody in it.</summary>
    static List<M_S_City> Unmanned => Domain.Cities().FindAll(city => city.GetWuJiangs().Count == 0);

    /// <summary>Who governs a city must feed it himself; other governors buy grain.</summary>
    static List<M_S_City> Starving => Domain.Governed().FindAll(city => city.f_liangcao + CitySettlement.GrainBalance(city) < 0);

    /// <summary>Only the proposals take days: all else can still be settled on the year's last.</summary>
    static bool IsLate => Readiness.IsOutOfDays(staysPut: true);

    protected override void OnWake()
    {
        foreach (var button in new[] { direction, proposals, staff, works, army, CityButton, talent })
            GameTutor.RegisterListener(button.AccessibleName + "按钮", button);
    }

    void ShowMatters()
    {
        var open = XianCeManager.Open.Count;
        var building = Construction.UnderWay(City).Count();
        var cities = Domain.Cities().Count;
        var isSet = YearsDirection.IsSet(City);
        direction.Show(isSet ? $"{City.f_fangzhen}" : "尚未制定", isDue: !City.f_fangzhen_confirm);
        var hindrance = !isSet ? "先定方针"
            : open == 0 ? "均已办结"
            : Option.I.f_zhengling < 1 ? "政令已尽"
            : IsLate ? "时日已尽"
            : null;
        proposals.Show(hindrance ?? $"{open}策待议", isDue: hindrance == null);
        staff.Show($"在任 {Aides.Count(City)}/{2 * Aides.OfAKind}", isDue: Aides.CanFillSeat(City));
        works.Show(building > 0 ? $"{building}处在建" : "并无工程");
        army.Show($"兵力 {City.Soldiers()}", isDue: new Garrison(City).PlannedTotal < City.f_maxbingli);
        CityButton.Show(cities < 2 ? "须领有两城" : Unmanned is [_, ..] bare ? Life.Bad($"{bare.Count}城无将") : $"治下{cities}城");
        CityButton.interactable = cities > 1;
        talent.Show(ZhuJue.I.IsRuler() ? "教习武将" : $"奏章 {Option.I.f_zouzhang}");
        DuLiButton.Show(MayRise ? "起兵举事" : "须官至一品");
        DuLiButton.ShowOpen(MayRise);
        counsel.Value = Counsel(open);
    }

    string Counsel(int openProposals) =>
        direction.IsDue && City.f_fangzhen == Game.FangZhen.领土守备 ? "敌军压境！\n请速定守城之策。".Colored(CityPage._Alert)
        : direction.IsDue && IsLate ? "岁已将尽，\n今年的方针还未制定！"
        : direction.IsDue ? "新岁伊始，众人都在\n等候今年的方针。"
        : Starving is [var hungry, ..] ? $"{hungry.ShowName()}存粮支不到岁末，\n断粮则士气大跌！".Colored(CityPage._Alert)
        : proposals.IsDue ? $"案头尚有{openProposals}条献策，\n请{ZhuJue.I.ChengHuByHisOwn()}过目。"
        : Unmanned is [var empty, ..] ? $"{empty.ShowName()}无将驻守，\n请在「城市」中调人。"
        : staff.IsDue ? "佐官尚有空缺，\n城中有人可用。"
        : army.IsDue ? "营中尚可添兵，\n请示下征兵方向。"
        : City.Objective() is { } target ? $"三军已备，\n岁末进兵{target.ShowName()}。"
        : City.f_fangzhen == Game.FangZhen.领土守备 ? "城守已备，\n只待岁末迎敌。"
        : "今岁诸务俱已停当。";
}
