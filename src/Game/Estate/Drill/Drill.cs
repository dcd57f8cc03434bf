namespace Fenggu.Game;

/// <summary>操演: a month's exercise with companions. All grow in command and in arms, the more the better the best of them is.</summary>
public sealed class Drill
{
    public const string HallName = "演武堂";
    public const int Days = 30;
    const int FormationChanceBonus = 2;

    Drill(List<M_S_WuJiang> guests) => Guests = guests;

    public static M_S_FuDiSheShi Hall => Mansion.Facility(HallName);

    public static int Places => Hall.f_params_int.FirstOrDefault();

    public static List<M_S_WuJiang> Companions => Colleagues.All.FindAll(person => !person.IsPlayer());

    /// <summary>Of the next drill. It grows with each drill until a formation is learned.</summary>
    public static int FormationPercent => Hall.f_value_int + Hall.f_lv + FormationChanceBonus;

    public List<M_S_WuJiang> Guests { get; }

    /// <summary>Everybody's in 军事, then in 武艺, the best first.</summary>
    public List<RatingGain> Gains { get; } = [];

    public M_G_ZhenXing? Learned { get; private set; }

    public static int GetMainExpUp(int value, int best) => ExperienceCurves.OfExercise(value, best);

    /// <summary>The formations that the guests could teach the player.</summary>
    public static List<M_G_ZhenXing> Teachable(List<M_S_WuJiang> guests) => M_G_ZhenXing.FindEntities(formation =>
        !Research.HasZhenXing(ZhuJue.I, formation)
            && guests.Exists(guest => guest.f_npctype == NPCType.武将 && Research.HasZhenXing(guest, formation)));

    public static Drill Hold(List<M_S_WuJiang> guests)
    {
        var drill = new Drill(guests);
        guests.ForEach(guest => guest.f_qinmi += RandomA.Range(4, 7));
        drill.Exercise(MissionAttr.军事);
        drill.Exercise(MissionAttr.武艺);
        drill.TryFormation();
        MingShu.Do(XingWei.操演);
        var names = drill.Gains.Where(gain => gain.Kind == MissionAttr.武艺 && !gain.Person.IsPlayer())
            .Select(gain => Life.MingCi(gain.Person.FullName())).Join("，");
        Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}邀请了{names}共同参与操演，大家的军事和武艺都获得了提升。");
        Toil.Spend(Days);
        return drill;
    }

    void Exercise(MissionAttr kind)
    {
        var ranked = Guests.Append(ZhuJue.I).OrderByDescending(person => person.Rating(kind)).ToList();
        var best = ranked[0].Rating(kind);
        foreach (var person in ranked) Gains.Add(RatingGain.Give(person, kind, GetMainExpUp(person.Rating(kind), best)));
    }

    void TryFormation()
    {
        Hall.f_value_int = FormationPercent;
        Learned = RandomA.Percent(Hall.f_value_int) ? RandomA.Pick(Teachable(Guests)) : null;
        if (Learned == null) return;
        Hall.f_value_int = 0;
        ZhuJue.NengLi.Set(Learned.f_dbname, true);
    }
}
