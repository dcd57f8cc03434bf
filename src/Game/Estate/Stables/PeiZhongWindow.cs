namespace Fenggu.Game;

/// <summary>配种: two places for the parents, and the player's horses to put into them.</summary>
public sealed class PeiZhongWindow : Window
{
    readonly PeiZhongMa[] Mas;
    readonly ScrollViewContentVertical<PeiZhongOption> horses = new(rowHeight: 150) { Padding = 8 };
    readonly Field foal = new("马驹"), stalls = new("马舍"), gold = new("资金");
    readonly GameButton confirm;
    int currentIndex;

    public PeiZhongWindow() : base(Wide, 1140)
    {
        Title = "配种";
        Mas = [new(() => SelectMa(0)), new(() => SelectMa(1))];
        var parents = new HBox(Theme.Gap) { Align = Align.Stretch, Grow = 1, Children = { Mas[0].Grown(), Mas[1].Grown() } };
        var pairing = new VBox(Theme.Gap) { parents, new Well { foal, stalls, gold } }.Sized(width: 1020);
        Body.Add(new HBox(32) { Align = Align.Stretch, Grow = 1, Children = { pairing, horses } });
        confirm = Buttons.Add("配种", Confirm);
        confirm.Silent = true;
        Buttons.Add("取消", Close);
    }

    M_S_BaoWu? OtherHorse => Mas[1 - currentIndex].SelectedMa;

    Breeding? Pairing => Mas is [{ SelectedMa: { } one }, { SelectedMa: { } other }] ? new(one, other, Option.GetCurrentCity()!) : null;

    public override void Refresh()
    {
        foreach (var (index, place) in Mas.Index()) place.Skin = index == currentIndex ? Skins.ChosenCard : Skins.Card;
        var listed = HorseRace.PlayersHorses.FindAll(horse => horse != OtherHorse);
        horses.init(listed.Count, (index, row) => row.Init(listed[index], listed[index] == Mas[currentIndex].SelectedMa, SelectOption),
            true);
        foal.Value = Pairing?.Breeds is [_, ..] breeds
            ? breeds.Select(breed => breed.f_showname.DarkRareColorText(breed.f_baowu.f_rare)).Join(" 或 ") : "—";
        stalls.Value = (Stable.Capacity == 0 ? "尚未修建" : $"{M_S_MaShe.CountEntities}/{Stable.Capacity}")
            .Colored(Stable.HasRoom ? Theme.Ink : Theme.Vermilion);
        UpdateGold();
    }

    public void SelectMa(int index)
    {
        currentIndex = index;
        Refresh();
    }

    public void SelectOption(M_S_BaoWu baoWu)
    {
        if (Breeding.TimesLeft(baoWu) < 1)
        {
            GameResult.Say("配种次数已达上限，无法配种", ResultType.BAD);
            return;
        }
        Mas[currentIndex].SetMa(baoWu);
        SelectMa(OtherHorse == null ? 1 - currentIndex : currentIndex);
    }

    public void Confirm()
    {
        var breeding = Pairing!;
        (breeding.Refusal == null ? SE.Coin : SE.Click).Play();
        if (breeding.Refusal is { } refusal)
        {
            GameResult.Say(refusal, ResultType.BAD);
            return;
        }
        breeding.Breed();
        Close();
        GameDialogue.ContinueConversation("peizhongback");
    }

    void UpdateGold()
    {
        gold.Value = $"{ZhuJue.f_gold}" + (Pairing is { } breeding ? $"　-{breeding.Fee}".Colored(Theme.Vermilion) : "");
        confirm.Enabled = ZhuJue.f_gold >= Pairing?.Fee;
        if (Pairing != null && !confirm.Enabled) gold.Value += "　资金不足".Colored(Theme.Vermilion);
    }
}
