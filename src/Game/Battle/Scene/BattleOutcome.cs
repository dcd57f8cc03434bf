namespace Fenggu.Game;

/// <summary>The end of a battle: victory or defeat, and what each of the player's side's armies gave and took.</summary>
public sealed class BattleOutcome : Window
{
    const int MostArmiesListed = 7;

    public BattleOutcome(FieldBattle battle) : base(1700)
    {
        var isWin = battle.Outcome == FightResult.Win;
        CanGoBack = false;
        Title = BattleManager.BattleMapPoint.f_showname;
        var verdict = new Text(isWin ? "战斗胜利" : "战斗失败", 120, isWin ? Theme.Vermilion : Theme.Faded)
        {
            Face = FontFace.Brush,
            Align = Align.Center,
            LetterSpacing = 16,
            LineSpacing = 1.1f,
        };
        var words = new Text(Verdict(battle), 36, Theme.Faded) { Align = Align.Center };
        var wounded = new Text("折损者未必阵亡，战后自会有人归队。", Theme.Small, Theme.Faded)
        {
            Align = Align.Center, Active = Ours(battle).Exists(army => army.DeadShiBing > 0),
        };
        Body.Add(new HBox(48) { Likeness(isWin), new VBox(16) { verdict, words, Losses(battle), wounded }.Grown() });
        var leaving = Buttons.Add("离开", BattleManager.LeaveSheZhan);
        leaving.BindKey(Key.Escape, BattleManager.LeaveSheZhan);
        GameTutor.RegisterListener("离开", leaving);
        Opacity = 0;
        FadeTo(1, 0.4f);
    }

    static string Verdict(FieldBattle battle) => battle.WonBy switch
    {
        BattleShengLiTiaoJian.坚守 => $"坚守{battle.MaxRound}回合，{Relief(battle)}",
        BattleShengLiTiaoJian.攻陷 => $"鏖战{battle._Round}回合，城头已换我军旗号。",
        BattleShengLiTiaoJian.全歼 => $"鏖战{battle._Round}回合，敌军旗靡辙乱，全军覆没。",
        _ when battle._Round > battle.MaxRound => $"{battle.MaxRound}回合已尽，未竟全功，只得鸣金而还。",
        _ => "诸军尽溃。胜败乃兵家常事，且收残兵，以图再举。",
    };

    static string Relief(FieldBattle battle)
    {
        var ending = battle.isAllEnemyEnd() ? "来犯之敌，片甲不回。" : "敌军师老粮尽，拔营而去。";
        return battle.Grid.MainCity is { IsAlive: false } ? "主城虽破，军心未散，" + ending : ending;
    }

    static Stack Likeness(bool isWin)
    {
        var Win_SuduXian = Honour.Rays(620).With(rays => rays.Active = isWin);
        var Win_TouXiang = new PortraitFrame(340, 400, ZhuJue.I.TouXiang()) { Anchor = Anchor.Center, Picture = { Grey = !isWin } };
        return new Stack { Win_SuduXian, Win_TouXiang }.Sized(560, 560);
    }

    static List<Army> Ours(FieldBattle battle) => battle._Armies.FindAll(army => army.armyType is ArmyType.自军 or ArmyType.友军);

    static Well Losses(FieldBattle battle)
    {
        var ours = Ours(battle);
        var listed = ours.OrderBy(army => army.armyType).ThenByDescending(army => army.TotalMakeDamage).Take(MostArmiesListed);
        return new Well(4)
        {
            Row(Theme.Faded, "部队", "歼敌", "折损", "余部"),
            listed.Select(army => Row(Theme.Ink, army.armyName, army.TotalMakeDamage, army.DeadShiBing, army.ShiBing)),
            Row(Theme.Vermilion, "全军", ours.Sum(army => army.TotalMakeDamage), ours.Sum(army => army.DeadShiBing), battle.Strength.Ours),
        };
    }

    static Grid Row(Color color, params object[] cells) => new(cells.Length, 12)
    {
        cells.Select((cell, i) => new Text($"{cell}", 36, color)
        {
            Align = i == 0 ? Align.Start : Align.End, Wrap = false, ShrinkToFit = true,
        }),
    };
}
