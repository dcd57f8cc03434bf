namespace Fenggu.Game;

/// <summary>太守: the hall of a governor. One who stands in the office already is spared the way there.</summary>
public sealed class TT_08_TaiShou() : Lesson(TutorType.太守)
{
    /// <summary>The step that leads into the office.</summary>
    public const int WayIn = 3;

    const string Begin = "判断开始";

    bool _IsGuanShu;

    public override string[] Events => [Begin];

    public override string[] Placeholders => [.. base.Placeholders, "city"];

    public override bool CanStart() =>
        IsAtHome && IsViewFree && ZhuJue.I.f_shenfen == ShenFen.太守 && Option.I.f_sheshi is "" or Office && !TargetLocation.HasTarget;

    public override void StartInit()
    {
        variables["city"] = ZhuJue.City!.ShowName();
        _IsGuanShu = Option.I.f_sheshi == Office;
    }

    public override void TutorMsg(string event_name)
    {
        if (event_name != Begin || !_IsGuanShu) return;
        _Index = WayIn;
        _IsHolding = true;
    }
}

/// <summary>君主: what changes for a ruler, told in the office of a city that he governs himself.</summary>
public sealed class TT_09_JunZhu() : Lesson(TutorType.君主)
{
    public override bool CanStart() =>
        M_S_City.GetEntity(Option.I.f_city)?.f_taishou == ZhuJue.I.f_name && IsViewFree && ZhuJue.I.IsRuler()
        && Option.I.f_sheshi == Office && !TargetLocation.HasTarget;
}
