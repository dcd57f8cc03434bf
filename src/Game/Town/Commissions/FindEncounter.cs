namespace Fenggu.Game;

/// <summary>An encounter near the player's home where a day's search yields an item. Its grade was settled when it appeared.</summary>
public abstract class FindEncounter(string work, EventInfo promise, Rare[] grades) : Commission
{
    protected static readonly Rare[] CommonOdds = [Rare.凡品, Rare.凡品, Rare.凡品, Rare.凡品, Rare.上品, Rare.上品, Rare.珍品];

    public override string Requester => "村民";

    protected virtual MapPointType Marker => MapPointType.随机事件;

    public override void Create(M_G_Event eventg, M_S_City city)
    {
        if (GameEvent.RandomPos() is not { } place) return;
        NewRow(eventg);
        Mark(place, Marker, eventg.f_name);
    }

    public override EventInfo Info() => promise;

    /// <summary>Makes the item the player's.</summary>
    protected abstract M_S_BaoWu Find(Rare grade);

    protected override void StartEvent()
    {
        Option.DayPass(1, 0.5f);
        ZhuJue.UseTiLi(promise.tili);
        var item = Find(grades[(int)_Event.f_random * grades.Length / 100]);
        Close();
        Windfall.ShowAfter(work, item);
    }
}

/// <summary>兵器: weapons in the soil of an old battlefield.</summary>
public sealed class E_BingQi() : FindEncounter("发掘兵器...", new("武器", 10), CommonOdds)
{
    protected override string Plea => $"这一带曾经是春秋时期的古战场，经常听说有人在这里发掘到一些古代兵器，{PlayerName}大人也来找找看吧。";

    protected override M_S_BaoWu Find(Rare grade) =>
        ShengChenUtil.CreateBaoWu(RandomA.One(M_S_ShengChanTuZhi.FindEntities(row => row.f_rare == grade)), ZhuJue.I, NeedCaiLiao: false);
}

/// <summary>驯马: a wild horse.</summary>
public sealed class E_XunMa() : FindEncounter("驯服野马...", new("骏马", 10), CommonOdds)
{
    protected override string Plea => $"我们最近在附近发现了一匹烈马，无法驯服，{PlayerName}大人要不也试一下？";

    protected override M_S_BaoWu Find(Rare grade)
    {
        var breed = RandomA.One(M_G_MaType.FindEntities(row => row.f_baowu.f_rare == grade));
        return ShengChenUtil.CreateBaoWu(breed.f_baowu, ZhuJue.I, NeedCaiLiao: false);
    }
}

/// <summary>堪舆: a treasure under ground of good omen, perhaps one of which there is no second.</summary>
public sealed class E_KanYu() : FindEncounter("探索...", new("宝物", 5), Odds)
{
    static readonly Rare[] Odds = [.. Enumerable.Repeat(Rare.上品, 5), .. Enumerable.Repeat(Rare.珍品, 3), Rare.逸品];

    public override string Requester => ZhuJue.I.f_name;

    protected override string Plea => "（术士提到有祥瑞之气的地方应该就是这里了，究竟是何宝物被埋没于此呢？）";

    protected override MapPointType Marker => MapPointType.事件;

    protected override M_S_BaoWu Find(Rare grade)
    {
        bool Fits(M_G_BaoWu template) => template.f_rare == grade && template.f_itemtype != ItemType.骏马;
        var lost = M_S_BaoWu.FindEntities(item => item is { f_wujiang: null, f_baowu.f_isunique: true } && Fits(item.f_baowu));
        var common = M_G_BaoWu.FindEntities(template => !template.f_isunique && Fits(template));
        var drawn = RandomA.Range(0, lost.Count + common.Count);
        if (drawn >= lost.Count) return ShengChenUtil.CreateBaoWu(common[drawn - lost.Count], ZhuJue.I, NeedCaiLiao: false);
        lost[drawn].f_wujiang = ZhuJue.I;
        return lost[drawn];
    }
}
