namespace Fenggu.Game;

/// <summary>Sets three horses against the rival's three, round by round.</summary>
[Help("赛马")]
public abstract class RaceEntryWindow : Window
{
    static readonly string[] RoundNames = ["首局", "次局", "末局"];

    private protected readonly List<SaiMaSprite> duishouMas = [];
    readonly List<SaiMaSprite> zhujueMas = [];
    readonly ScrollViewContentVertical<SaiMaOption> ScrollView = new(104) { EmptyText = "都已上场", MaxHeight = 640 };
    readonly GameButton confirmButton;
    List<M_S_BaoWu> stable = [];
    int _CurrentIndex;

    protected RaceEntryWindow() : base(Wide)
    {
        Title = "赛马";
        var rounds = new Grid(HorseRace.Rounds, Theme.Gap);
        foreach (var (round, name) in RoundNames.Index())
        {
            duishouMas.Add(new());
            zhujueMas.Add(new(() => SelectMa(round), () => ClearMa(round)));
            var heading = new Text(name, 56, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center };
            rounds.Add(new VBox(6) { duishouMas[round], heading, zhujueMas[round] });
        }
        static Text Side(string name, bool isPlayer) =>
            new(name, 60, Sides.ColorOf(isPlayer)) { Face = FontFace.Brush, Vertical = true, Wrap = false, Margin = (0, 90) };
        var sides = new VBox { Side("对手", isPlayer: false), new Spacer(), Side("我方", isPlayer: true) };
        var choice = new Section("可选马匹") { ScrollView }.Sized(width: 600);
        choice.Head.Add(new Text("移动力", Theme.Small, Theme.Faded));
        Body.Add(new HBox(32) { Align = Align.Stretch, Children = { sides, rounds.Grown(), choice } }, Terms);
        confirmButton = Buttons.Add("开赛", Confirm);
    }

    /// <summary>The line beneath the horses.</summary>
    protected HBox Terms { get; } = new(48) { new Text("三局两胜，依次对阵。移动力高者跑得快。", 36, Theme.Faded).Grown() };

    bool IsComplete => zhujueMas.TrueForAll(slot => slot.SelectedMa != null);

    public override void Refresh()
    {
        foreach (var horse in stable) horse.f_selected = zhujueMas.Exists(slot => slot.SelectedMa == horse);
        foreach (var (round, slot) in zhujueMas.Index()) slot.Skin = round == _CurrentIndex ? Skins.ChosenCard : Skins.Card;
        var free = stable.FindAll(horse => !horse.f_selected || horse == zhujueMas[_CurrentIndex].SelectedMa);
        ScrollView.init(free.Count, (index, row) => row.Init(free[index], index, SelectOption));
        confirmButton.Enabled = IsComplete;
    }

    public void SelectMa(int index)
    {
        _CurrentIndex = index;
        Refresh();
    }

    /// <summary>Fills the marked place, and moves the mark on to the next empty one.</summary>
    public void SelectOption(M_S_BaoWu baoWu)
    {
        zhujueMas[_CurrentIndex].SetMa(baoWu);
        SelectMa(IsComplete ? _CurrentIndex : zhujueMas.FindIndex(slot => slot.SelectedMa == null));
    }

    public void ClearMa(int index)
    {
        zhujueMas[index].SetMa((M_S_BaoWu?)null);
        SelectMa(index);
    }

    public void Confirm()
    {
        if (IsDestroyed || !IsComplete) return;
        GameDialogue.StopConversation();
        Close();
        var rival = HorseRace.HireRival();
        var rivals = Enter(rival);
        GameSceneLayer.ShowSaiMa()?.init(ZhuJue.I, [.. zhujueMas.Select(slot => slot.SelectedMa!)], rival, rivals, result =>
        {
            HorseRace.Dismiss(rival, rivals);
            Finish(result);
        });
    }

    protected void Offer(List<M_S_BaoWu> horses)
    {
        stable = horses;
        foreach (var slot in zhujueMas) slot.SetMa((M_S_BaoWu?)null);
        SelectMa(0);
    }

    /// <summary>The race is on: answers with the rival's horses, which last no longer than it does.</summary>
    protected abstract List<M_S_BaoWu> Enter(M_S_WuJiang rival);

    protected abstract void Finish(FightResult result);
}
