namespace Fenggu.Tools;

// The diligent robot under a banner of its own: when it rises, whom it sets over its cities, and what its academy teaches.
sealed partial class Robot
{
    const int CitiesToRiseWith = 3, LongestWaitToRise = 4;

    /// <summary>Not in a new post, nor with an enemy at the gate; soon with some cities and a staff, else after a longer wait.</summary>
    bool IsTimeToRise => ZhuJue.I is { f_guanjie: GuanJie.一品, f_shenfen: ShenFen.太守 } && IsAtPeace(Domain.Home)
        && Story.Years is [.., { Identity: ShenFen.太守 }] && Story.Years.Count(year => year.Grade == GuanJie.一品)
            >= (Domain.Cities().Count >= CitiesToRiseWith && Staff.Count >= KeptAtHome ? 1 : LongestWaitToRise);

    void Rise()
    {
        if (!OpenMatter("自立") || !TryClick(Yes)) return;
        Pursue("found a faction", () => !IsInLife || ZhuJue.I.IsRuler() && Tab("地图") != null, () => Button("起兵", "确定"));
        if (IsLiving) Story.Open();
    }

    /// <summary>One a year, of those whom the seat's armies can spare: a governed city feeds itself and sends tribute.</summary>
    void AppointGovernors()
    {
        var city = Domain.Governed().Elsewhere().Where(IsAtPeace).MaxBy(city => city.f_fanrongdu);
        var governor = Staff.Skip(GameAutoBattle.ArmiesASide - 1).LastOrDefault(general => general.f_guanjie >= GuanJie.五品);
        if (city == null || governor == null) return;
        Send([governor], city);
        if (!OpenOrder("太守")) return;
        TryClicks(() => Row(city), () => Button("更换太守"), () => Row(governor), Yes, () => Button("允许"), Yes);
    }

    /// <summary>The highest course, abilities before skills, that he can pay and he or one of his staff can learn from.</summary>
    void ResearchSomething()
    {
        if (!ZhuJue.I.IsRuler() || !Governs) return;
        var lessons =
            from pupil in Staff.Prepend(ZhuJue.I)
            from item in M_S_XueGongNengLi.All.OrderBy(item => item.f_type).ThenByDescending(item => item.f_junzhu_lv)
            where item.f_junzhu_lv <= Option.I.f_junzhu_lv && item.f_day < DaysLeft
            where item.f_zijin + Reserve <= ZhuJue.f_gold && Research.CanPay(item) && Research.Qualified(item).Count >= item.f_renshu
            where new Schooling(pupil, item).Lines[0].IsOpen
            select ((M_S_WuJiang, M_S_XueGongNengLi)?)(pupil, item);
        if (lessons.FirstOrDefault() is not var (learner, course)) return;
        Conduct(course);
        Clickable? Subject() => Seek<PeiYangNengLiOption>(card => card.AccessibleName == course.f_showname);
        if (course.f_qty > 0 && OpenMatter("培养")) TryClicks(() => Row(learner), Subject, () => Button("培养"));
    }

    void Conduct(M_S_XueGongNengLi course)
    {
        var title = "研究" + course.f_showname;
        var rank = M_G_JunZhuLevel.Of(course.f_junzhu_lv).f_showlv;
        ToilIn<XueGongPage>("学宫", title, () => course.f_qty > 0, () =>
            IsAsked(title) ? Confirm(title) ?? Any<MissionWujiangSelectOption>(row => !row.IsMarked)
            : PageTab(rank) ?? (Seek<XueGongOption>(card => card.AccessibleName == course.f_showname) is { } card
                && ((XueGongOption)card.Node).Skin != Skins.ChosenCard ? card : Button("研究")));
    }
}
