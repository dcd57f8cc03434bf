namespace Fenggu.Tools;

/// <summary>
/// Gives every person what the authoring screens would propose: sub-abilities, formations, skills. Then what follows from them.
/// </summary>
sealed class AbilityStep : IContentStep
{
    public BuildStage Stage => BuildStage.Persons;

    public void Run(ContentBuild build)
    {
        var dice = new PersonalDice(build, "abilities");
        var strengths = build.Sheet(MasterList.File).ToLookup(line => line["name"], line => Strengths.Read(build, line));
        dice.ThrowForEverybody(person => Propose(build, person, strengths[person.f_name].FirstOrDefault() ?? Strengths.None));
        // A clone takes over what is settled of its model, and may then be settled itself.
        var settled = build.Sheet(SettledPersons.Sheet).ToLookup(line => M_G_WuJiang.GetEntity(line["name"]) != null);
        foreach (var line in settled[true]) SettledPersons.Apply(build, line);
        new PersonalDice(build, "gift").ThrowForEverybody(OtherToDB.ChooseFavourite);
        build.RunTools(MasterList.File, OtherToDB.CreateWuJiangZhiYe, OtherToDB.CreateWuJiangBingZhong, OtherToDB.CreateZhuXianNPC);
        foreach (var line in settled[false]) SettledPersons.Apply(build, line);
        foreach (var ranges in M_G_ZhuJueNengLi.All)
        {
            dice.TakeThoseOf(ranges.f_name);
            OtherToDB.RandomShuXing(ranges);
        }
    }

    static void Propose(ContentBuild build, M_G_WuJiang person, Strengths strengths)
    {
        var abilities = build.From(build.PlaceOf(person), PersonRows.NewAbilities(person));
        AbilityDraw.RandomShuXing(person, abilities);
        strengths.MoveBestDraws(abilities);
        // A draw can end at 101, one past the scale.
        foreach (var sub in M_G_Attribute.SubAbilities) abilities.Set(sub.f_dbname, Math.Clamp(sub.In(abilities), 1, 100));
        PersonRows.SetFormations(abilities, FormationDraw.Draw(person.f_r_junshi, abilities));
        PersonRows.SetSkills(person, SkillDraw.Draw(person, abilities).Union(strengths.Skills));
    }
}
