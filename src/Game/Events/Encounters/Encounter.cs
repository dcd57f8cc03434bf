namespace Fenggu.Game;

/// <summary>际遇: something small that befalls the player at the start of a year. It has no result rows, and changes things itself.</summary>
public abstract class Encounter(string name) : EventIICommon(name)
{
    protected const string GuestRole = "wujiangname";

    const float DaysRunSeconds = 0.5f;

    /// <summary>The general who has come to the player.</summary>
    protected M_S_WuJiang Guest => M_S_WuJiang.Require(WuJiangs[GuestRole]);

    /// <summary>A child of his own doesn't come as an acquaintance.</summary>
    protected static IEnumerable<M_S_WuJiang> Generals =>
        M_S_WuJiang.All.Where(person => person.IsGeneralInPlay() && !JiaZu.isChild(person));

    protected static int MartialGap(M_S_WuJiang general) => Math.Abs(general.f_r_wuyi - ZhuJue.I.f_r_wuyi);

    /// <summary>One of the candidates becomes the guest; without any the encounter doesn't take place.</summary>
    protected bool Invite(IEnumerable<M_S_WuJiang> candidates)
    {
        if (RandomA.Pick([.. candidates]) is not { } guest)
        {
            CanStart = false;
            return false;
        }
        WuJiangs[GuestRole] = guest.f_name;
        if (guest.f_shili == ZhuJue.I.f_shili) variables["zhujuechenghu"] = ZhuJue.I.ChengHuByHisOwn();
        return true;
    }

    /// <summary>One of the ten friends with the least guile: those are the ones who need help.</summary>
    protected bool InviteFriend() => Invite(Generals.Where(general => general.f_qinmi >= 20).OrderBy(friend => friend.f_r_moulue).Take(10));

    protected void Befriend(int closeness, string how = "更加亲密")
    {
        Guest.f_qinmi += closeness;
        Good($"与{Guest.FullName()}的关系{how}了");
    }

    protected void Offend(int closeness)
    {
        Guest.f_qinmi -= closeness;
        Bad($"与{Guest.FullName()}的关系变得疏远了");
    }

    protected static void Good(string line) => GameResult.Append(line, ResultType.GOOD);

    protected static void Bad(string line) => GameResult.Append(line, ResultType.BAD);

    protected static void Earn(int gold)
    {
        ZhuJue.f_gold += gold;
        Good($"资金+{gold}");
    }

    protected static void Pay(int gold)
    {
        ZhuJue.f_gold -= gold;
        if (gold > 0) Bad($"资金-{gold}");
    }

    protected static void LoseHealth(int health)
    {
        ZhuJue.JianTiPo(true, health);
        Bad("你的健康下降了");
    }

    /// <summary>The talk rests while the days pass and a bar fills.</summary>
    protected static void Spend(int days, string label, Action then)
    {
        GameDialogue.StopConversation();
        if (days > 0) Option.DayPass(days, DaysRunSeconds);
        GameResult.ShowProgress(label, then);
    }

    /// <summary>The player gets back half of the stamina he lacks; `back` learns what he had, and whether he has won.</summary>
    protected static void Duel(M_S_WuJiang opponent, bool isQieCuo, Action<int, bool> back)
    {
        var origintili = ZhuJue.I.f_tili;
        ZhuJue.I.f_tili = 100 - (100 - origintili) / 2;
        if (isQieCuo) opponent.f_tili = 100;
        SideTrip.Duel(ZhuJue.I, opponent, isQieCuo, outcome => back(origintili, outcome.IsWon));
    }

    /// <summary>One of the shipped ruffians, made a little weaker than the player.</summary>
    protected static M_S_WuJiang Ruffian(string name, int weakerBy, int atMost)
    {
        var ruffian = M_S_WuJiang.Require(name);
        ruffian.f_r_wuyi = Math.Min(ZhuJue.I.f_r_wuyi - weakerBy, atMost);
        return ruffian;
    }

    protected static M_G_BaoWu AnyItem(ItemType kind, Rare grade) =>
        RandomA.One(M_G_BaoWu.FindEntities(item => item.f_itemtype == kind && item.f_rare == grade && !item.f_isunique));
}
