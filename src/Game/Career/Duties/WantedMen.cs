namespace Fenggu.Game;

/// <summary>通缉: the criminals of the year, each the double of a general, hiding near the player's city with a bounty on his head.</summary>
public static class WantedMen
{
    const int FarthestRoute = 50, ModelsConsidered = 10;

    static readonly int[] MartialByLevel = [65, 75, 85, 95];
    static readonly ItemType[] BountyKinds = [ItemType.宝物, ItemType.美酒, ItemType.乐器];
    static readonly string[] Hideouts = ["城门", "酒馆", "农场", "市集", "工坊"];

    static readonly string[] Portraits =
    [
        .. from color in "红绿蓝黄"
           from kind in (string[])["农民", "巾贼"]
           from age in (string[])["中年", "老年", "青年"]
           select $"{color}{kind}_{age}",
    ];

    public static List<M_S_WuJiang> All =>
        M_S_WuJiang.FindEntities(person => person is { f_npctype: NPCType.NPC, f_zhiye: WuGuanManager._通缉 });

    public static (string Text, Color Color) Danger(M_S_WuJiang criminal) => criminal.f_r_wuyi switch
    {
        >= 90 => ("极度危险", Color.Bytes(255, 8, 0)),
        >= 80 => ("非常危险", Color.Bytes(255, 89, 0)),
        >= 70 => ("比较危险", Color.Bytes(152, 133, 0)),
        _ => ("一般危险", Color.Bytes(73, 132, 0)),
    };

    public static List<M_S_ZhiQuanReward> Bounties(M_S_WuJiang criminal) => DutyPrizes.Of(WuGuanManager._通缉, criminal.f_name);

    /// <summary>Pays his bounties and takes him out of the world.</summary>
    public static void Arrest(M_S_WuJiang criminal)
    {
        var place = Life.MingCi(M_S_City.GetEntity(criminal.f_suozai)?.ShowName() ?? "") + criminal.f_sheshi;
        List<string> gains = [];
        foreach (var bounty in Enumerable.Reverse(Bounties(criminal)))
        {
            var name = bounty.ShowName().BanKuoHao();
            bounty.Grant();
            bounty.Delete();
            gains.Add("获得了" + name);
            Life.Add($"{Life.MingCi(ZhuJue.I.FullName())}在{place}成功抓捕了要犯{criminal.FullName()}，获得了悬赏{name}。");
        }
        criminal.DeleteWithDetails();
        Announce(gains);
    }

    internal static void Renew()
    {
        foreach (var criminal in All) criminal.DeleteWithDetails();
        if (ZhuJue.City?.f_city is not { } home) return;
        var models = M_S_WuJiang.FindEntities(person => person.f_npctype == NPCType.武将);
        var kinds = new Bag<ItemType>(BountyKinds);
        var faces = new Bag<string>(Portraits);
        var routes = new Bag<M_CityBestPath>(M_CityBestPath.By_startpoint(home).FindAll(route => route.f_length < FarthestRoute));
        foreach (var level in GradeTables.CriminalLevels(ZhuJue.I.f_guanjie).TakeWhile(_ => models.Count > 0 && !routes.IsEmpty))
        {
            var kind = kinds.Draw();
            var criminal = Hide(TakeModel(models, MartialByLevel[level]).DuplicateWithDetails(), routes.Draw().f_endpoint, faces);
            DutyPrizes.AddTreasure(WuGuanManager._通缉, criminal.f_name, Rare.凡品 + level, other => other == kind);
        }
    }

    /// <summary>A scroll for each, one after the other.</summary>
    static void Announce(List<string> gains)
    {
        if (gains is not [var first, .. var rest]) return;
        SE.OK1.Play();
        GameResult.ShowResult("缉捕成功", first, () => Announce(rest));
    }

    static M_S_WuJiang TakeModel(List<M_S_WuJiang> models, int martial)
    {
        var model = RandomA.One([.. models.OrderBy(general => Math.Abs(general.f_r_wuyi - martial)).Take(ModelsConsidered)]);
        models.Remove(model);
        return model;
    }

    static M_S_WuJiang Hide(M_S_WuJiang criminal, M_G_City city, Bag<string> faces)
    {
        criminal.f_zhiye = WuGuanManager._通缉;
        criminal.f_suozai = city.f_name;
        criminal.f_sheshi = RandomA.One(Hideouts);
        criminal.f_touxiang = faces.Draw();
        criminal.f_rare = WuJiang_Rare.丁;
        // His model may be a child or long dead; without a year of birth he looks as his portrait is named.
        criminal.f_chusheng = 0;
        return criminal;
    }
}
