namespace Fenggu.Game;

/// <summary>Where the player stands, and the three things he can always do: go out, rest, end the year.</summary>
public sealed class NextSteps : Section
{
    readonly NameLink faction = new(), home = new();
    readonly Field allegiance, post;
    readonly Text daysLeft = new("", 36, Theme.Faded) { Wrap = false };
    readonly Step goOut = new("", () => MainUI.SetToggle(MainUI.DiTuTab));
    readonly Step rest = new("休息", Rest);
    readonly Step endYear = new("结束本年", ZhuJuePage.ToNextSeason);
    readonly AlertDot NextSeasonHint = new();

    public NextSteps() : base("何去何从")
    {
        allegiance = new("", faction);
        post = new("", home);
        Head.Add(daysLeft);
        goOut.Button.Silent = true;
        endYear.Button.Add(NextSeasonHint);
        GameTutor.RegisterListener("结束本年", endYear);
        Add(new Grid(2, Theme.Gap) { allegiance, post }, goOut, rest, endYear);
    }

    static int? Shortfall => ZhuJue.I.IsRuler() ? null : M_G_GuanJie.Of(ZhuJue.I.f_guanjie).f_mubiao - ZhuJue.f_niangongxian;

    static string Penalty => ZhuJue.I.IsOnLastWarning() ? "此时考评恐要革职发配！".Colored(Theme.Vermilion) : "此时考评恐要记过。";

    public void Show()
    {
        var isLate = Readiness.IsOutOfDays(staysPut: true);
        var city = Option.GetCurrentCity();
        (allegiance.Label.Value, post.Label.Value) = ZhuJue.I.IsRuler() ? ("旗号", "坐镇于") : ("效力于", "任职于");
        faction.Show(ZhuJue.ShiLi);
        home.Show(ZhuJue.City);
        daysLeft.Value = isLate ? "今年已尽".Colored(Theme.Vermilion) : $"今年还有 {GameDay.LeftInYear} 天";
        goOut.Button.Caption = city == null ? "继续赶路" : "前往城中";
        goOut.Hint.Value = city == null ? "点选地图上的城池，即可启程。" : $"在{city.ShowName()}访友问事，\n或出城游历天下。";
        rest.Hint.Value = ZhuJue.f_isshengbing ? "抱病在身，宜先静养。".Colored(Theme.Vermilion) : "花些时日，恢复体力。";
        NextSeasonButtonUpdate(isLate);
    }

    /// <summary>Once the year is used up, ending it is the thing to do.</summary>
    void NextSeasonButtonUpdate(bool isLate)
    {
        endYear.Hint.Value = Shortfall is > 0 and var lacking ? $"贡献尚差{$"{lacking}".Colored(Theme.Vermilion)}，\n{Penalty}"
            : isLate ? "岁暮天寒，辞旧迎新。"
            : (ZhuJue.I.IsRuler() ? "大会群臣，论功行赏，" : "考评一年的功过，") + "\n天下大势随之推移。";
        (goOut.Button.Skin, endYear.Button.Skin) = isLate ? (Skins.Dark, Skins.Red) : (Skins.Red, Skins.Dark);
        NextSeasonHint.Active = isLate;
    }

    static void Rest()
    {
        if (Readiness.IsOutOfDays(staysPut: true)) GameResult.Say("今年已尽，请先结束本年");
        else XiuXiWindow.Offer();
    }

    sealed class Step : HBox
    {
        public Step(string caption, Action clicked) : base(28)
        {
            Button = new(caption, clicked) { Width = 320, Height = 112 };
            Button.Label.Face = FontFace.Brush;
            Button.Label.FontSize = 52;
            Button.Label.LetterSpacing = 4;
            Grow = 1;
            Background = Art.Well;
            Padding = (26, 0);
            Add(Button, Hint);
        }

        public GameButton Button { get; }
        public Text Hint { get; } = new("", 36) { Grow = 1, LineSpacing = 1.35f };
    }
}
