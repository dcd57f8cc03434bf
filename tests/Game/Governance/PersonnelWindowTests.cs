namespace Fenggu.Game.Tests;

/// <summary>A ruler's aides, builders, governors and generals, as he orders them about in the hall's windows.</summary>
public sealed class PersonnelWindowTests : HallTest
{
    [Fact]
    public void The_aides_sit_under_their_posts_beside_the_policies_that_need_them()
    {
        Click("佐官");
        foreach (var post in new[] { ShenFen.郡尉, ShenFen.郡丞 })
            Assert.Equal(Aides.Holders(Home, post).Select(aide => aide.FullName()), SeatsOf(post).Where(name => name != "＋"));
        Assert.Contains(ZhuJue.I.FullName(), WordsOf(Under("太守")));
        Assert.Contains($"另有{Aides.Candidates(Home).Count(person => person.f_shenfen == ShenFen.一般)}人可任佐官", WordsOf(Under("太守")));

        var policies = Player.All<RenShiAnPaiZhengCeOption>().Select(WordsOf).ToList();
        var built = Home.Slots().Where(slot => slot.f_status == BuildStatus.已修建).ToList();
        Assert.NotEmpty(policies);
        Assert.All(policies, policy => Assert.Contains(" × ", policy));
        Assert.All(policies, policy => Assert.Contains(built, slot => policy.Contains($"【{slot.f_jianzhu.f_showname}】")));
        Assert.All(Player.All<RenShiAnPaiZhengCeOption>(), row =>
            Assert.Equal(WordsOf(row).Contains("佐官齐备"), row.ActiveDescendants().OfType<HBox>().First().Opacity == 1));
        foreach (var slot in built)
            if (policies.Find(policy => policy.Contains($"【{slot.f_jianzhu.f_showname}】")) is { } policy)
            {
                Assert.Contains(slot.f_is_zhengce_active ? "佐官齐备" : "佐官不足", policy);
                Assert.Contains(slot.f_jianzhu.f_zhengce_desc, policy);
            }
        Assert.All(Player.All<RenShiAnPaiZhengCeOption>(), policy =>
            Assert.Contains(built, slot => slot.f_jianzhu.PolicySprite() == policy.ActiveDescendants().OfType<Picture>().First().Path));
        Assert.Equal(policies.OrderByDescending(policy => policy.Contains("佐官齐备")), policies);
    }

    [Fact]
    public void An_aide_is_dismissed_and_his_seat_filled_again()
    {
        var before = Aides.Holders(Home, ShenFen.郡丞);
        Click("佐官", "郡丞");
        Assert.True(Player.Sees("七品或以上的武将担任郡丞（3/3）"));
        var needs = Player.Texts().Single(words => words.StartsWith("政策所需："));
        Assert.Contains("郡丞 ×", needs);
        Assert.DoesNotContain("郡尉 ×", needs);
        var eligible = Aides.Candidates(Home).Where(person => person.f_shenfen is ShenFen.一般 or ShenFen.郡丞);
        var open = Rows.Where(row => row.Enabled).Select(row => row.NameLable.Value);
        Assert.Equivalent(eligible.Select(person => person.FullName()), open, strict: true);
        var idle = Aides.Candidates(Home).Find(person => person.f_shenfen == ShenFen.一般)!;
        Click(idle.FullName());
        Assert.True(WasTold("人数已满"));

        Click(before[0].FullName());
        Assert.True(Player.Sees("（2/3）"));
        Click("确定");
        Assert.Equal(before[1..], Aides.Holders(Home, ShenFen.郡丞));
        Assert.Equal("＋", SeatsOf(ShenFen.郡丞)[^1]);
        Assert.DoesNotContain(Home.GetWuJiangs(), person => person.f_isselected);

        Click("自动任命");
        Assert.Equal(3, Aides.Holders(Home, ShenFen.郡丞).Count);
        Assert.DoesNotContain("＋", SeatsOf(ShenFen.郡丞));
        Click("完成");
        Assert.True(Player.Sees("在任 6/6"));
        LoadSave();
        Assert.Equal(6, Aides.Count(Home));
    }

    [Fact]
    public void The_ablest_builder_comes_first_with_the_years_that_he_needs()
    {
        var slots = Home.Slots().Where(slot => slot.f_guimo == CityGuiMo.小).ToList();
        var slot = slots.First(slot => slot.f_status == BuildStatus.未修建);
        Click("设施");
        Assert.Equal($"{Home.f_zijin}", Figure("城市资金"));
        Player.Click(Player.All<CityJianZhuSprite>().ElementAt(slots.IndexOf(slot)));
        Click("修建");
        var ability = M_G_Attribute.Require(slot.f_jianzhu.f_cankao_attr).f_showname;
        Assert.Contains(ability, Player.All<MultipleScrollTitle>().Select(Driver.CaptionOf));
        var paces = Rows.Select(row => int.Parse(Cell(row.NameLable.Value, "每年进度").TrimEnd('%'))).ToList();
        Assert.Equal(paces.OrderDescending(), paces);
        Assert.True(paces[0] > paces[^1]);
        foreach (var (row, pace) in Rows.Zip(paces))
            Assert.Equal($"{(100 + pace - 1) / pace}年", Cell(row.NameLable.Value, "工期"));
        var alone = Construction.YearlyProgress(Home, slot, null);
        Assert.True(Player.Sees($"无人担当也可动工，每年进度{alone}%，{(100 + alone - 1) / alone}年可成"));

        Player.Click(Rows.First().ActiveDescendants().OfType<PortraitFrame>().First());
        Assert.True(Lookup.IsOpen);
        Player.Press(Key.Escape);
        Click(RowNames[0], RowNames[1]);
        Assert.Equal(Rows.ElementAt(1), Assert.Single(Rows, row => row.IsMarked));
        Click(RowNames[1], "确定");
        Assert.Equal((BuildStatus.修建中, null), (slot.f_status, slot.f_fuzeren));
        Assert.True(WasTold($"开始修建{slot.f_jianzhu.f_showname}"));
        LoadSave();
        Assert.Contains(Home.Slots(), kept => kept.f_name == slot.f_name && kept.f_status == BuildStatus.修建中);
    }

    [Fact]
    public void Where_every_general_builds_already_he_is_asked_whether_to_begin_without_one()
    {
        var slots = Home.Slots().Where(slot => slot.f_status == BuildStatus.未修建).ToList();
        foreach (var officer in Home.GetWuJiangs()) officer.f_suoshu = officer.IsPlayer() ? officer.f_suoshu : Other.f_name;
        Construction.Start(Home, slots[1], ZhuJue.I);
        Click("设施");
        Player.Find<SheShiJianSheWindow>().SelectDanDangWuJiang(slots[0]);
        Click();
        Assert.True(Player.Sees("当前没有可以负责修建的武将"));
        Click("确定");
        Assert.Equal(BuildStatus.修建中, slots[0].f_status);
    }

    [Fact]
    public void A_governor_is_named_with_his_orders_and_later_recalled()
    {
        Governors.Appoint(Other, null, default);
        var name = Other.ShowName();
        var general = Other.GetWuJiangs()[0];
        general.TakeGrade(GuanJie.五品);
        Click("城市", "太守", name);
        Assert.True(Player.Sees("要如何安排你的下属呢？"));
        Assert.Equal("—", Cell(name, "太守"));
        Assert.Equal(name, Assert.Single(Rows, row => row.IsMarked).NameLable.Value);
        Assert.Contains("更换太守", WordsOf(Under(name)));
        Click("更换太守");
        Assert.True(Player.Sees($"选择一名五品或以上的武将担任{name}太守"));
        Assert.All(Rows, row => Assert.False(row.IsMarked));
        Click(general.FullName(), "确定", "军备", "允许");
        Assert.Equal(general.TouXiang(), Under(name).ActiveDescendants().OfType<PortraitFrame>().Single().Path);
        Assert.True(Player.Sees("木材 ["), "what he will send every year");
        Click("确定");
        Assert.Equal((general, new Mandate(CityWeiRenFaZhen.军备, MayFight: true, MayStaff: false)), (Other.GetTaiShou(), Mandate.Of(Other)));
        Assert.True(WasTold($"{name}已交由{general.FullName()}治理"));
        Assert.False(CanClick("更换太守"));
        Assert.Equal((general.FullName(), "军备", "允许", "禁止"), (Cell(name, "太守"), Cell(name, "发展"), Cell(name, "战争"), Cell(name, "分配")));

        Click(name, "确定");
        Assert.Equal(new Mandate(CityWeiRenFaZhen.军备, MayFight: true, MayStaff: false), Mandate.Of(Other));
        Click(name, "自由", "不许", "确定", name, "确定");
        Assert.Equal(new Mandate(CityWeiRenFaZhen.军备, MayFight: false, MayStaff: true), Mandate.Of(Other));
        Click(name, "更换太守", general.FullName(), "确定", "确定");
        Assert.True(Other.IsGovernedByPlayer() && WasTold($"{name}由你亲自兼领"));
        Assert.Equal("—", Cell(name, "太守"));
    }

    [Fact]
    public void Where_nobody_is_fit_to_govern_the_list_says_so()
    {
        foreach (var general in Other.GetWuJiangs()) general.TakeGrade(GuanJie.六品);
        Click("城市", "太守", Other.ShowName(), "更换太守");
        Assert.True(Player.Sees("并无合适的人选"));
    }

    [Fact]
    public void A_new_governor_takes_over_what_to_develop_and_no_other_order_that_was_not_confirmed()
    {
        var first = Other.GetWuJiangs()[0];
        var second = Other.GetWuJiangs()[1];
        foreach (var general in new[] { first, second }) general.TakeGrade(GuanJie.五品);
        Governors.Appoint(Other, first, new Mandate(CityWeiRenFaZhen.均衡, MayFight: false, MayStaff: true));
        Click("城市", "太守", Other.ShowName(), "内政", "允许", "更换太守", second.FullName(), "确定", "确定");
        Assert.Equal((second, new Mandate(CityWeiRenFaZhen.内政, MayFight: false, MayStaff: true)), (Other.GetTaiShou(), Mandate.Of(Other)));
    }

    [Fact]
    public void Generals_are_ordered_to_another_city_and_the_table_counts_them_there_before_they_leave()
    {
        var name = Other.ShowName();
        var general = Home.GetWuJiangs().Find(person => person.f_shenfen == ShenFen.一般)!;
        var here = Home.GetWuJiangs().Count;
        var there = Other.GetWuJiangs().Count;
        Click("城市", "人事");
        Assert.True(Player.Sees("要如何安排你的下属呢？"));
        Click(name);
        Assert.True(Player.Sees($"选择调动到「{name}」的武将"));
        Assert.DoesNotContain(Rows, row => row.NameLable.Value == Other.GetWuJiangs()[0].FullName());
        Click(general.FullName(), "确定");
        Assert.Equal(($"→ {here - 1}", $"→ {there + 1}"), (Cell(Home.ShowName(), "调动后"), Cell(name, "调动后")));
        var fewer = CellAt(Home.ShowName(), "调动后").Color;
        var more = CellAt(name, "调动后").Color;
        Assert.True(fewer.R > fewer.G && more.G > more.R, "red for less and green for more");
        Assert.True(Player.Sees("将有1名武将调任"));
        Assert.Equal(Home.f_name, general.f_suoshu);
        Click(name);
        Assert.Equal(general.FullName(), Assert.Single(Rows, row => row.IsMarked).NameLable.Value);
        Click("确定");

        Click("确定");
        Assert.Equal(Other.f_name, general.f_suoshu);
        Assert.True(WasTold($"{general.FullName()}已调动到{name}上任。"));
    }

    [Fact]
    public void Orders_that_are_cancelled_change_nothing()
    {
        var general = Other.GetWuJiangs()[0];
        general.TakeGrade(GuanJie.五品);
        Governors.Appoint(Other, null, default);
        var aide = Aides.Holders(Home, ShenFen.郡丞)[0];
        var funds = Home.f_zijin;
        Click("佐官", "郡丞", aide.FullName(), "取消", "完成");
        Assert.Equal(ShenFen.郡丞, aide.f_shenfen);

        Click("城市", "人事", Other.ShowName(), aide.FullName(), "确定", "取消");
        Assert.Equal(Home.f_name, aide.f_suoshu);
        Click("物资", "全部调出", "取消");
        Assert.Equal(funds, Home.f_zijin);
        Click("太守", Other.ShowName(), "更换太守", general.FullName(), "确定", "取消");
        Assert.True(Other.IsGovernedByPlayer());
        Assert.Empty(GameResult.Lines);
    }

    [Fact]
    public void The_seat_is_moved_after_a_question_that_names_both_cities()
    {
        var old = Home;
        var target = Other;
        Click("城市", "治所");
        Assert.True(Player.Sees("资金、粮食与兵力留在原城"));
        Click("帮助");
        Assert.True(Player.Sees("治所是你平日坐镇理政的城市"));
        Player.Press(Key.Escape);
        Click(target.ShowName());
        Assert.True(Player.Sees($"将交换所有隶属于{old.ShowName()}和{target.ShowName()}的武将，确定要将任地变更到{target.ShowName()}吗？"));
        Click("是");
        Assert.Equal(target, Home);
        Assert.True(WasTold($"此后由你坐镇{target.ShowName()}，麾下武将已先行赴任"));
        Assert.Equal(0, Option.I.f_diaodong_cd);
    }

    [Fact]
    public void A_policy_is_explained_with_the_aides_that_it_asks_for()
    {
        var slot = Home.Slots().First(slot => slot.f_status == BuildStatus.已修建);
        slot.f_is_zhengce_active = false;
        var kind = slot.f_jianzhu;
        GameWindow.ShowZhengCeWindow().init(slot);
        Click();
        Assert.Equal((kind.f_zhengce_showname, kind.f_showname), (Player.Find<ZhengCeWindow>().Title, Figure("设施")));
        Assert.True(Player.Sees(kind.f_zhengce_desc) && Player.Sees("佐官不足"));
        Assert.Contains("郡", WordsOf(Under("生效条件")));
        Click("确定");
        Assert.False(GameWindow.isShowing());
    }

    Section Under(string heading) => Player.All<Section>().Last(section => section.Heading.Value == heading);

    List<string> SeatsOf(ShenFen post) =>
        [.. Under($"{post}").ActiveDescendants().OfType<RenShiAnPaiWuJiangSprite>().Select(seat => WordsOf(seat).Replace("虚位 ", ""))];
}
