namespace Fenggu.Game;

/// <summary>What the talks of all town people know: who the player is, where and when they meet, and which greeting is next.</summary>
public abstract class TownTalk : DialogueInfo
{
    /// <summary>`wenhou` counts from 0 to 2 and round again; `shuke` is a player well known in the city.</summary>
    public const string Shared = "xingming zhujuexingming chenghu chengshi jijie shuke zijin wenhou start ";

    const int Greetings = 3;

    protected TownTalk(string role, M_S_WuJiang townsman)
    {
        WuJiangs[role] = townsman.f_name;
        WuJiangs["zhujue"] = ZhuJue.I.f_name;
        variables["xingming"] = ZhuJue.I.FullName();
        variables["zhujuexingming"] = variables["xingming"];
        variables["chenghu"] = ZhuJue.I.GetChengHu();
        variables["chengshi"] = City.ShowName();
        variables["jijie"] = $"{Option.I.f_jijie}";
        variables["shuke"] = City.f_guanxi >= TradeStanding.TrustedFrom;
        variables["wenhou"] = Turns.Next(townsman.f_zhiye, Greetings);
        GoOnAt(0);
    }

    protected static M_S_City City => Option.GetCurrentCity()!;

    /// <summary>How an entry of the chronicle begins: who, and where.</summary>
    protected static string PlayerInCity => $"{Life.MingCi(ZhuJue.I.FullName())}在{Life.MingCi(City.ShowName())}";

    /// <summary>Sets the branch at which the talk starts over.</summary>
    protected void GoOnAt(int start)
    {
        variables["start"] = start;
        variables["zijin"] = ZhuJue.f_gold;
    }

    /// <summary>Whether the player has so much; the script hears it too.</summary>
    protected bool CanPay(int price)
    {
        variables["goldenough"] = ZhuJue.f_gold >= price;
        return ZhuJue.f_gold >= price;
    }

    protected static void Pay(int price)
    {
        SE.Coin.Play();
        ZhuJue.f_gold -= price;
    }
}
