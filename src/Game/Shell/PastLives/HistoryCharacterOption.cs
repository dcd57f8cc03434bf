namespace Fenggu.Game;

/// <summary>One past life in the list.</summary>
public sealed class HistoryCharacterOption : Button
{
    readonly PortraitFrame TouXiang = new(250, 308);
    readonly Text NameText = new("", 72) { Face = FontFace.Brush, Wrap = false, ShrinkToFit = true }, age = new(color: Theme.Faded);
    readonly Text score = new("", Theme.Large, Theme.Vermilion) { Bold = true };
    readonly Stars stars = new(size: 52);

    public HistoryCharacterOption()
    {
        Skin = Skins.Card;
        Padding = 26;
        Add(new HBox(36) { TouXiang, new VBox(8) { NameText, age, new HBox(16) { stars, score } }.Grown() });
    }

    public void Init(HistoryInfo juese, Action<HistoryInfo> chosen)
    {
        TouXiang.Path = new PortraitPicture(PortraitView.HalfLength, new(juese.touxiang, juese.old)).Path;
        NameText.Value = juese.showname;
        age.Value = $"享年 {juese.old} 岁";
        stars.Lit = juese.point / 2;
        score.Value = LifeScore.Text(juese.point);
        Clicked = () => chosen(juese);
    }
}
