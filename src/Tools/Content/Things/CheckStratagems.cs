namespace Fenggu.Tools;

/// <summary>Every stratagem class has a template, whose texts use only the names that the class fills in.</summary>
sealed class CheckStratagems : IContentCheck
{
    const int Proposals = 10, WidestName = 5;

    public void Check(ContentBuild build)
    {
        string[] classes = [.. Behaviours.Names<Stratagem>()];
        foreach (var name in classes) build.ExpectSome<M_G_XianCe>($"a template for {name}", row => row.f_classname == name);
        foreach (var template in M_G_XianCe.All)
            if (classes.Contains(template.f_classname)) CheckTemplate(build, template);
            else build.Unknown(build.PlaceOf(template), "stratagem class", template.f_classname, classes);

        if (M_G_XianCe.All.Count(row => XianCeManager.GetObject(row) is FundsStratagem or GrainStratagem) < Proposals)
            build.Error("governance/M_G_XianCe.csv", $"needs {Proposals} templates for funds and grain, which alone are always possible");
    }

    static void CheckTemplate(ContentBuild build, M_G_XianCe template)
    {
        string[] filled = XianCeManager.GetObject(template) switch
        {
            XC_23_ZhaoLan => ["city", "wujiang", "shili"],
            XC_24_LiJian => ["shili1", "shili2"],
            XC_25_JiaoHao => ["shili"],
            _ => ["city"],
        };
        foreach (var name in LineMarks.Variables(template.f_desc + template.f_talk).Except(filled))
            build.Unknown(build.PlaceOf(template), "placeholder", name, filled);
        build.Expect(template, M_G_Attribute.GetEntity(template.f_attr1)?.f_ismain == true,
            "must earn its coins by one of the five ratings");
        build.Expect(template, template is { f_desc: not "", f_talk: not "", f_cost: > 0 }, "needs a description, a speech and a price");
        build.Expect(template, template.f_caozuo.Length is > 0 and <= WidestName, $"must name its work in up to {WidestName} characters");
    }
}
