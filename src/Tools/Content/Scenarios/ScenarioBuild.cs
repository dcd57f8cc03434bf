namespace Fenggu.Tools;

/// <summary>One scenario: fills the import sheets, runs the builder on them, then sets what the builder leaves to the author.</summary>
sealed class ScenarioBuild(ContentBuild build, SheetLine scenario)
{
    public const string FactionFile = "scenarios/factions.csv";
    public const string CityFile = "scenarios/cities.csv";
    public const string RelationFile = "scenarios/relations.csv";
    const string ItemFile = "scenarios/items.csv";
    const int FewGenerals = 7;

    readonly CreateJuBen builder = new(scenario["name"]);

    string Name => builder.JuBenName;

    public void Run(IReadOnlyList<Biography> persons)
    {
        var year = scenario.Int("year");
        var rule = scenario.Enum<MusterRule>("muster");
        AddScenarioRow(year, rule);
        var factions = Lines(FactionFile).ConvertAll(line => FactionPlan.Read(build, line));
        var placements = new Muster(year, factions, persons).Run(rule);

        factions.ForEach(ScenarioSheets.AddCorps);
        AddCities(placements);
        foreach (var placement in placements) ScenarioSheets.AddPerson(placement, year);
        build.RunTools(scenario.Place.File, builder.Start);
        ScenarioSheets.Discard();

        foreach (var line in Lines(FactionFile))
            FinishFaction(line, placements.Count(placement => placement.Faction?.Ruler == line["ruler"]));
        foreach (var line in Lines(RelationFile)) SetRelations(line);
        HandOutItems();
    }

    List<SheetLine> Lines(string file) => [.. build.Sheet(file).Where(line => line["scenario"] == Name)];

    void AddScenarioRow(int year, MusterRule rule)
    {
        var row = build.From(scenario, M_JB_JuBen.NewEntity());
        row.f_name = Name;
        row.f_showname = Name;
        row.f_desc = scenario["desc"];
        row.f_faces = [.. scenario.List("faces")];
        row.f_nianfen = year;
        row.f_isshow = true;
        row.f_isunlock = true;
        row.f_is_huanxiang = rule != MusterRule.履历;
    }

    /// <summary>A city's line for this scenario goes before its line for all.</summary>
    void AddCities(List<Placement> placements)
    {
        var forAll = build.Sheet(CityFile).Where(line => line["scenario"] == "");
        foreach (var line in Lines(CityFile).Concat(forAll).DistinctBy(line => line["city"]))
        {
            line.Link<M_G_City>("city");
            var owners = Lines(FactionFile).FindAll(faction => faction.List("cities").Contains(line["city"]));
            if (owners.Count > 1) build.Error(owners[1], $"{line["city"]} already belongs to {owners[0]["ruler"]}");
            var governor = placements.Find(placement => placement.IsGovernor && placement.City == line["city"]);
            ScenarioSheets.AddCity(line, owners.FirstOrDefault(), governor?.Who.Name ?? "");
        }
    }

    void FinishFaction(SheetLine line, int generals)
    {
        if (M_JB_ShiLi.GetEntity(builder.Key(line["ruler"])) is not { } faction) return;
        build.From(line, faction);
        if (line["color"] != "") faction.f_color = line.Color("color");
        faction.f_guohao = line["title"];
        faction.f_default_city = line.List("cities").FirstOrDefault() ?? "";
        faction.f_is_default = line.Flag("default");
        faction.f_is_alert = line.Flag("doomed");
        faction.f_is_unlock = true;
        faction.f_is_hard = generals < FewGenerals;
    }

    /// <summary>Between each of one side and each of the other; without another side, among themselves.</summary>
    void SetRelations(SheetLine line)
    {
        var side = line.List("side");
        var others = line.List("others") is [_, ..] named ? named : side;
        var rulers = M_JB_ShiLi.By_juben(Name).ConvertAll(faction => faction.f_junzhu);
        foreach (var name in side.Union(others).Except(rulers)) build.Unknown(line, "ruler", name, rulers);
        foreach (var relation in M_JB_ShiLiGuanXi.By_juben(Name))
            if (Faces(relation.f_shili1, relation.f_shili2) || Faces(relation.f_shili2, relation.f_shili1))
                relation.f_guanxi = line.Int("value");

        bool Faces(string first, string second) => side.Contains(first) && others.Contains(second);
    }

    /// <summary>Each item goes to the first of its holders who is on stage.</summary>
    void HandOutItems()
    {
        foreach (var line in build.Sheet(ItemFile))
        {
            var holders = line.List("holders").FindAll(name => build.Find<M_G_WuJiang>(line, "holder", name) != null);
            if (line.Link<M_G_BaoWu>("item") is not { } item) continue;
            if (M_JB_BaoWu.By_juben(Name).Find(row => row.f_baowu == item) is not { } placed)
                build.Error(line, $"{item.f_name} is not unique");
            else if (line.Flag("withheld")) placed.Delete();
            else placed.f_wujiangname = holders.Find(name => M_JB_WuJiang.GetEntity(builder.Key(name)) is { f_isdengchang: true }) ?? "";
        }
        // A famous horse cannot be bred.
        foreach (var horse in M_JB_BaoWu.By_juben(Name).Where(row => row.f_baowu?.f_itemtype == ItemType.骏马)) horse.f_params_int = [0];
    }
}
