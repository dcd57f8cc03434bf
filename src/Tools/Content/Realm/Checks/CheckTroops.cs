namespace Fenggu.Tools;

/// <summary>The troop types that rules look up exist, every line has an end, and every type can be raised somewhere.</summary>
sealed class CheckTroops : IContentCheck
{
    static readonly string[] Named = ["白马义从", "大戟士", "连弩兵", "南蛮兵", "藤甲兵", "西凉骑兵", "虎豹骑", "青州兵"];

    public void Check(ContentBuild build)
    {
        build.Require<M_G_BingZhong>(Named);
        build.ExpectDistinctNames<M_G_BingZhong>();
        foreach (var kind in TroopMix.BasicKinds)
        {
            build.ExpectSome<M_G_BingZhong>($"the basic 「{kind}」 of level 1",
                troop => troop == M_G_BingZhong.Basic(kind) && troop.f_name == $"{kind}");
            foreach (var lv in (int[])[2, 3])
                build.ExpectSome<M_G_BingZhong>($"a basic {kind} of level {lv}", troop => troop == M_G_BingZhong.Basic(kind, lv));
        }
        foreach (var troop in M_G_BingZhong.All)
        {
            CheckValues(build, troop);
            CheckLine(build, troop);
            if (troop.f_isbasic) CheckBasic(build, troop);
            else CheckSpecial(build, troop);
        }
    }

    static void CheckValues(ContentBuild build, M_G_BingZhong troop)
    {
        const int DearestStep = 8;
        build.Expect(troop, troop.f_lv is >= 1 and <= 4, "needs a level from 1 to 4");
        build.Expect(troop, troop is { f_showname: not "", f_desc: not "", f_tupian: not "", f_bingzhongtu: not "" },
            "lacks a text or picture");
        build.Expect(troop, troop.f_wuqitypes is [_, ..] suited && suited.All(kind => kind.IsWuQi()), "needs kinds of weapon that suit it");
        foreach (var formation in M_G_ZhenXing.All)
            build.Expect(troop, (troop.f_jidong + formation.f_jidong) / 2 >= DearestStep,
                $"is too slow to board a boat in {formation.f_name}");
    }

    static void CheckLine(ContentBuild build, M_G_BingZhong troop)
    {
        build.Expect(troop, troop.f_cost > 0 == troop.Successors.Count > 0, "must have a cost exactly when it has a successor");
        foreach (var next in troop.Successors)
            build.Expect(next, next.f_lv > troop.f_lv && next.f_bingzhongtu == troop.f_bingzhongtu,
                $"must stand above {troop.f_name} in its tree");
        build.Expect(troop, M_S_CityBingZhong.All.Any(row => row.f_bingzhong == troop && row.f_ishave), "can be raised in no city");
        build.Expect(troop, M_S_ZhuJueBingZhong.By_bingzhong(troop).Count == 1, "needs exactly one row of tallies");
        if (troop.f_lv > 1)
            build.Expect(troop, M_G_CityJianZhu.GetEntity(troop.f_jianzhuname)?.f_type == CityJianZhuType.军营,
                "needs a 军营 as its jianzhuname");
    }

    static void CheckBasic(ContentBuild build, M_G_BingZhong troop) =>
        build.Expect(troop, M_G_BingZhong.FindEntity(first => first.f_type == troop.f_type && first.f_lv == troop.f_lv) == troop,
            "must be the first of its kind and level");

    static void CheckSpecial(ContentBuild build, M_G_BingZhong troop)
    {
        build.Expect(troop, troop.f_city != null, $"needs its {troop.f_jianzhuname} in exactly one slot of the world");
        build.Expect(troop, troop.f_lv is 2 or 4, "must be of level 2 or 4: every city has level 1, and level 3 needs two camps");
    }
}
