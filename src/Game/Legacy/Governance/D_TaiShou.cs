namespace Fenggu.Game;

/// <summary>太守: a new governor's first audience, in which he sets the direction with his chief clerk. Nothing in play starts it.</summary>
[Talk("太守", Roles = D_ZuoGuan.Roles, Variables = D_ZuoGuan.Variables, Keys = D_ZuoGuan.Keys, Finish = "finish")]
public sealed class D_TaiShou : DialogueInfo
{
    const int Greeting = 1, Choosing = 2, Besieged = 3, Decided = 4;
    const int MostFriendlinessOfTarget = 50;

    public D_TaiShou(bool isFirst)
    {
        WuJiangs["zhangshi"] = "长史_南中";
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["zhujuechenghu"] = ZhuJue.I.GetChengHu();
        variables["zhujuexingming"] = ZhuJue.I.FullName();
        variables["zhujuexing"] = ZhuJue.I.f_xing;
        variables["cityname"] = City.f_name;
        variables["start"] = Greeting;
        if (isFirst) actions["kaishifangzhen"] = Consult;
        else Consult();
        actions["finish"] = GamePage.Back;
    }

    static M_S_City City => Domain.Home;

    /// <summary>An army in round words; the unit goes by the whole strength of the city that sends it.</summary>
    public static string Host(int soldiers, int strengthOfCity)
    {
        var (unit, word) = strengthOfCity switch { > 200_000 => (100_000, "十万"), > 10_000 => (10_000, "万"), _ => (1000, "千") };
        return Mathf.RoundToInt((float)soldiers / unit).ChnNumber() + word;
    }

    static void GoOnWithYear()
    {
        GameMissionII.RandomMission();
        GameTaiShous.finish();
    }

    void Consult()
    {
        if (City.f_fangzhen == FangZhen.领土守备 && M_S_Battle.FindEntity(siege => siege.f_defence_city == City) is { } siege) Warn(siege);
        else OfferDirections();
    }

    void Warn(M_S_Battle siege)
    {
        variables["start"] = Besieged;
        variables["attackcity"] = siege.f_attack_city!.ShowName();
        variables["shuliang"] = Host(siege.f_attack_shibing, siege.f_attack_city!.f_bingli);
        GoOnWithYear();
    }

    void OfferDirections()
    {
        var targets = City.Neighbours()
            .Where(other => Relations.Friendliness(City.f_shili, other.f_shili) <= MostFriendlinessOfTarget).ToList();
        variables["start"] = Choosing;
        variables["isqianxian"] = targets.Count > 0;
        actions["neizheng"] = () => Propose(FangZhen.充实内政);
        actions["junbei"] = () => Propose(FangZhen.充实军备);
        actions["wuwei"] = () => Propose(FangZhen.无为而治);
        actions["chuzheng"] = () => GameWindow.ShowGongDaSelectWindow().Init(targets, name => ProposeAttack(M_S_City.Require(name)));
    }

    void Propose(FangZhen direction) => Question.Confirm("制定方针",
        $"确定要将本季度{City.ShowName().Colored(Ink.Name)}的发展方针将制定为{$"「{direction}」".Colored(Ink.Name)}吗？", () =>
        {
            City.f_fangzhen = direction;
            City.f_fangzhentarget = "";
            Announce($"传令下去，本季度[em1]{City.ShowName()}[/em1]的发展方针决定是[em1]「{direction}」[/em1]了。");
        });

    void ProposeAttack(M_S_City target) => ChuZhengZhiShiWindow.AskToMarch("制定方针", City, target, () =>
    {
        Sieges.Declare(City, target);
        Announce($"传令下去，本季度出兵攻打[em2]{target.ShowName()}[/em2]，全军做好战斗准备！");
    });

    void Announce(string order)
    {
        GoOnWithYear();
        variables["start"] = Decided;
        variables["fangzhendialogue"] = order;
        GameDialogue.StartConversation(this);
    }
}
