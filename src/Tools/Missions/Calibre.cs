namespace Fenggu.Tools;

/// <summary>A kind of character for trying quizzes out. Each one drawn has his own strong and weak sides.</summary>
/// <param name="TroopSteps">His retinue, in the steps by which the board rates a mission.</param>
sealed record Calibre(string Name, int Rating, int SubAbility, float TroopSteps)
{
    const int Spread = 14, GainALevel = 6, UsualTroopStep = 750;

    /// <summary>As the board would rate them: beyond his strength or barely within, within it, and with strength to spare.</summary>
    public static readonly IReadOnlyList<Calibre> All = [new("weak", 56, 30, 1), new("fitting", 70, 48, 2.5f), new("strong", 86, 68, 3.5f)];

    public void Shape(M_S_WuJiang person, M_G_MissionII template)
    {
        var gain = GainALevel * ((int)template.f_level - (int)MissionLevel.中级);
        int Around(int middle) => middle + gain + RandomA.Range(-Spread, Spread + 1);
        foreach (var rating in M_G_Attribute.Ratings) person.Set(rating.f_dbname, Around(Rating));
        foreach (var ability in M_G_Attribute.SubAbilities) person.NengLiRow()!.Set(ability.f_dbname, Around(SubAbility));
        person.f_xingges = XingGe.randomXingGe();
        person.f_tili = 100;
        person.f_shiqi = 100;
        person.f_isshengbing = false;
        foreach (var item in person.Items()) item.DeleteWithDetail();
        foreach (var unit in person.GetBuQus()) unit.Delete();
        var step = MissionIIPlus.GetInstance(template) is FieldMission { TroopStep: > 0 } kind ? kind.TroopStep : UsualTroopStep;
        var soldiers = step * TroopSteps;
        M_S_BuQu.Create(person, QA_Common.TroopsOf(1)[0], (int)(person == ZhuJue.I ? soldiers : soldiers / 3));
    }
}
