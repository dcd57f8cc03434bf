namespace Fenggu.Tools;

/// <summary>Each item template is complete, and every draw by kind and grade finds something.</summary>
sealed class CheckItems : IContentCheck
{
    /// <summary>All kinds but 武器 and 书籍, which no rule treats as a weapon or a book.</summary>
    public static readonly ItemType[] Kinds = [.. Enum.GetValues<ItemType>().Except([ItemType.武器, ItemType.书籍])];

    public void Check(ContentBuild build)
    {
        build.ExpectDistinctNames<M_G_BaoWu>();
        foreach (var item in M_G_BaoWu.All)
        {
            CheckTemplate(build, item);
            CheckStats(build, item);
        }
        foreach (var line in M_G_BaoWuDetail.All) CheckBonusLine(build, line);
        CheckNamedItems(build);
        CheckDraws(build);
    }

    static void CheckTemplate(ContentBuild build, M_G_BaoWu item)
    {
        build.Expect(item, item.f_showname != "" && item.f_desc != "" && item.f_tupian != "", "needs a showname, a desc and a tupian");
        build.Expect(item, Kinds.Contains(item.f_itemtype), $"is of the kind {item.f_itemtype}, which no rule knows");
        build.Expect(item, item is not { f_itemtype: ItemType.丹药, f_rare: Rare.下品 }, "is a 下品 elixir, which restores nothing");
        build.Expect(item, !item.f_itemtype.IsClassic() || !item.f_name.Contains('《'), "is a classic, so its name must be the bare title");
    }

    static void CheckStats(ContentBuild build, M_G_BaoWu item)
    {
        (string Column, List<int> Range)[] stats = item.f_itemtype switch
        {
            ItemType.骏马 => [("yidongli", item.f_yidongli)],
            ItemType.文集 => [("zhishi", item.f_zhishi)],
            var kind when kind.IsWuQi() => [("gongji", item.f_gongji), ("fangyu", item.f_fangyu)],
            _ => [],
        };
        build.Expect(item, stats.Length == 0 || item.f_isequipment, "must be equipment, or it gets no stats in play");
        foreach (var (column, range) in stats)
            build.Expect(item, range is [> 0 and var min, var max] && min <= max, $"needs {column} as min|max");
    }

    static void CheckBonusLine(ContentBuild build, M_G_BaoWuDetail line)
    {
        build.Expect(line, line.f_value > 0, "adds nothing");
        if (M_G_Attribute.GetEntity(line.f_attrname) is { } ability)
            build.Expect(line, line.f_iszhushuxing == ability.f_ismain, "must have iszhushuxing exactly when it raises a main rating");
    }

    static void CheckNamedItems(ContentBuild build)
    {
        build.ExpectSome<M_G_BaoWu>(
            "the unique elixir 华佗五圣丹", item => item is { f_name: "华佗五圣丹", f_itemtype: ItemType.丹药, f_isunique: true });
        build.ExpectSome<M_G_BaoWu>("the elixir 五石散", item => item is { f_name: "五石散", f_itemtype: ItemType.丹药 });
        build.ExpectSome<M_G_BaoWu>("the unique 七星宝刀", item => item is { f_name: "七星宝刀", f_isunique: true });
        build.ExpectSome<M_G_BaoWu>("the weapon 青釭剑", item => item.f_name == "青釭剑" && item.f_itemtype.IsWuQi());
    }

    static void CheckDraws(ContentBuild build)
    {
        foreach (var kind in Kinds)
        {
            foreach (var grade in kind.IsLiWu() ? Enum.GetValues<Rare>() : Expectations.DrawnGrades)
                build.ExpectSome<M_G_BaoWu>(
                    $"an ordinary {grade} {kind}", item => !item.f_isunique && item.f_itemtype == kind && item.f_rare == grade);
        }
        build.ExpectSome<M_G_BaoWu>("a unique classic to comment on", item => item.f_isunique && item.f_itemtype.IsClassic());
        build.ExpectSome<M_G_BaoWu>(
            "a unique book of 珍品 or 逸品", item => item.f_isunique && item.f_itemtype.IsShuJi() && item.f_rare >= Rare.珍品);
    }
}
