namespace Fenggu.Game;

/// <summary>赛马: the groom's race for a stake, with the player's own horses.</summary>
public sealed class SaiMaWindow : RaceEntryWindow
{
    /// <summary>The stake, by level.</summary>
    public static readonly IReadOnlyList<int> GoldLv = [1000, 2000, 5000];

    List<M_G_BaoWu> _DuiShouHorseList = [];
    SaiMaLv _Lv;

    public SaiMaWindow() => Buttons.Add("取消", Close);

    public void init(SaiMaLv lv)
    {
        _Lv = lv;
        Title = $"{lv}赛马";
        Terms.Add(new Field("现有资金", ZhuJue.f_gold), new Field("赌注", $"-{GoldLv[(int)lv]}".Colored(Theme.Vermilion)));
        _DuiShouHorseList = HorseRace.DrawRivalBreeds(lv);
        foreach (var (view, breed) in duishouMas.Zip(_DuiShouHorseList)) view.SetMa(breed);
        Offer(HorseRace.PlayersHorses);
    }

    protected override List<M_S_BaoWu> Enter(M_S_WuJiang rival)
    {
        ZhuJue.f_gold -= GoldLv[(int)_Lv];
        return _DuiShouHorseList.ConvertAll(breed => ShengChenUtil.CreateBaoWu(breed, rival, NeedCaiLiao: false));
    }

    protected override void Finish(FightResult result)
    {
        Option.I.f_has_saima = true;
        GameDialogue.ContinueConversation(result == FightResult.Win ? "saimawin" : "saimalost");
    }
}

/// <summary>赛马 in an encounter: all horses are lent for the one race. The encounter waits for its end: there is no way back.</summary>
public sealed class SaiMa2Window : RaceEntryWindow
{
    List<M_S_BaoWu> _DuiFangHorseList = [], _WoFangHorseList = [];
    Action<FightResult>? _Action;

    public SaiMa2Window() => CanGoBack = false;

    public void init(List<M_S_BaoWu> DuiFangHorseList, List<M_S_BaoWu> WoFangHorseList, Action<FightResult> action)
    {
        _DuiFangHorseList = DuiFangHorseList;
        _WoFangHorseList = WoFangHorseList;
        _Action = action;
        foreach (var (view, horse) in duishouMas.Zip(DuiFangHorseList)) view.SetMa(horse);
        Offer(WoFangHorseList);
    }

    protected override List<M_S_BaoWu> Enter(M_S_WuJiang rival) => _DuiFangHorseList;

    protected override void Finish(FightResult result)
    {
        foreach (var horse in _WoFangHorseList) horse.DeleteWithDetail();
        _Action?.Invoke(result);
    }
}
