namespace Fenggu.Game;

/// <summary>胜 or 败 in the middle of the field, with the way out and perhaps a second attempt.</summary>
sealed class Verdict : Stack
{
    const float DegreesASecond = 3;

    readonly Picture Win_SuduXian =
        new Picture(EffectPicture.Ray, 1000, 1000) { Tint = Theme.Gold }.At(Sides.Middle, 400, Anchor.Center);
    readonly PortraitFrame Win_TouXiang = new(280);
    readonly Text word = Sides.Brush("", 280), line = new("", 44, Theme.Cream) { Align = Align.Center };
    readonly VBox AdsButton;

    public Verdict(Action leave, Action retry)
    {
        Active = false;
        AdsButton = new VBox(6)
        {
            new GameButton("重整旗鼓，再战一场", retry, Skins.Light).Aligned(Align.Center),
            new Text("赏一幅画、读几句诗，即可再战", Theme.Small, Theme.Gold) { Align = Align.Center },
        };
        var leaving = GameButton.Primary("离开", leave).Aligned(Align.Center);
        leaving.Shortcut = Key.Enter;
        leaving.BindKey(Key.Escape, leave);
        var plate = new VBox(Theme.Gap) { line, AdsButton, leaving }.Padded((48, 40)).Sized(width: 780).At(Sides.Middle, 600, Anchor.Top);
        plate.Background = Art.DarkPanel;
        Add(Win_SuduXian, new HBox(36) { Win_TouXiang, word }.At(Sides.Middle, 400, Anchor.Center), plate);
        Win_SuduXian.Animate(0, 360, 360 / DegreesASecond, turn => Win_SuduXian.Rotation = turn).Eased(Ease.Linear).Looped();
    }

    public void Show(bool hasWon, M_S_WuJiang champion, string story, bool canRetry)
    {
        Active = true;
        Win_SuduXian.Active = hasWon;
        Win_TouXiang.Path = champion.TouXiang();
        Win_TouXiang.Picture.Grey = !hasWon;
        word.Value = hasWon ? "胜" : "败";
        word.Color = hasWon ? Color.Rgb(0xFFD65A) : Color.Rgb(0xC9CDD2);
        line.Value = story;
        AdsButton.Active = canRetry;
        Opacity = 0.01f;
        FadeTo(1, 0.35f);
    }
}
