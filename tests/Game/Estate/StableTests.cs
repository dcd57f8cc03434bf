namespace Fenggu.Game.Tests;

public sealed class StableTests : MansionTest
{
    static M_S_City City => ZhuJue.City!;

    [Theory]
    [InlineData(0, 59, Rare.凡品)]
    [InlineData(0, 60, Rare.上品)]
    [InlineData(0, 98, Rare.珍品)]
    [InlineData(0, 99, Rare.逸品)]
    [InlineData(2, 0, Rare.上品)]
    [InlineData(2, 60, Rare.逸品)]
    public void A_foals_grade_follows_the_odds_of_its_class(int kind, int roll, Rare grade) =>
        Assert.Equal(grade, MaJuTypeDetail.All[kind].GradeAt(roll));

    [Fact]
    public void A_foal_is_a_horse_a_year_later_and_is_led_out_once()
    {
        Build(Stable.Name, 1);
        Option.I.f_day = 300;
        Stock((CangKu.LiangShi, 1000));
        Click("马舍", "领养马驹", "中等马");
        Assert.Equal("马舍等级不足", Told);
        Click("下等马", "领养");
        Assert.Equal(0, CangKu.Qty_LiangShi);

        var horses = HorseRace.PlayersHorses.Count;
        Option.I.f_nian++;
        Option.I.f_day = 299;
        Assert.False(M_S_MaShe.All[0].IsGrown());
        Option.I.f_day++;
        Click("府邸", "马舍", "已成熟", "确定");
        Assert.Empty(Player.All<MaJuSprite>());
        LoadSave();
        Assert.Equal((horses + 1, 0), (HorseRace.PlayersHorses.Count, M_S_MaShe.CountEntities));
    }

    [Fact]
    public void The_sign_is_marked_while_a_place_is_free_or_a_foal_is_grown()
    {
        bool IsMarked()
        {
            DB.Save();
            Player.Advance(0.1f);
            return Player.All<FuDiButton>().Single(sign => sign.AccessibleName == Stable.Name).RedPoint.Active;
        }
        Build(Stable.Name, 1);
        Assert.True(IsMarked());
        while (Stable.HasRoom) Stable.Admit(M_G_MaType.All[0], MaType.配种);
        Assert.False(IsMarked());
        M_S_MaShe.All[0].f_year--;
        Assert.True(IsMarked());
    }

    [Fact]
    public void Releasing_a_foal_frees_its_place()
    {
        Fill();
        Click("马舍");
        Assert.DoesNotContain(Player.Clickables(), offer => offer.Caption == "领养马驹");
        Click("天数", "放归", "是", "领养马驹");
        Assert.Equal(1, M_S_MaShe.CountEntities);
    }

    [Fact]
    public void The_groom_charges_the_fee_he_showed_and_names_the_foal()
    {
        Build(Stable.Name, 1);
        var one = Horse("幽州马");
        var other = Horse("幽州马");
        Horse("滇池驹").f_params_int = [];
        Option.I.f_city = City.f_name;
        City.f_guanxi = 66;
        ZhuJue.f_gold = 4200;
        GameDialogue.StartConversation(new D_MuMin(M_S_WuJiang.FindEntity(person => person.f_zhiye == "牧民")!));
        GameDialogue._info!.actions["peizhong"]();
        Click("滇池驹");
        Assert.Equal("配种次数已达上限，无法配种", Told);
        Click("幽州马", "幽州马", "配种");
        Assert.Equal(("幽州马", 0, 0), (GameDialogue._info.variables["mazhong"], Breeding.TimesLeft(one), Breeding.TimesLeft(other)));
        LoadSave();
        Assert.Equal((0, 67, MaType.配种), (ZhuJue.f_gold, City.f_guanxi, M_S_MaShe.All.Single().f_lingyang_type));
    }

    [Fact]
    public void Breeding_needs_a_stable_with_room_and_a_parent_of_some_breed()
    {
        var famous =
            M_G_BaoWu.FindEntities(kind => kind is { f_itemtype: ItemType.骏马, f_isunique: true }).ConvertAll(kind => Horse(kind.f_name));
        var mixed = new Breeding(famous[0], Horse("汗血马"), City);
        Assert.Contains("尚未修建", mixed.Refusal);
        Build(Stable.Name, 1);
        Assert.Equal((null, "汗血马"), (mixed.Refusal, mixed.Breeds.Single().f_name));
        Assert.Contains("名马", new Breeding(famous[0], famous[1], City).Refusal);
        Fill();
        Assert.Contains("已满", mixed.Refusal);
    }

    [Fact]
    public void Either_parent_counts_half_in_the_fee()
    {
        var plain = Horse("幽州马");
        var noble = Horse("汗血马");
        Assert.Equal((plain.BuyJiaGe(City) + noble.BuyJiaGe(City)) / 2f, new Breeding(plain, noble, City).Fee, 1f);
    }

    static M_S_BaoWu Horse(string kind) => ShengChenUtil.CreateBaoWu(M_G_BaoWu.Require(kind), ZhuJue.I, NeedCaiLiao: false);

    static void Fill()
    {
        Build(Stable.Name, 1);
        while (Stable.HasRoom) Stable.Admit(M_G_MaType.All[0], MaType.下等马);
    }
}
