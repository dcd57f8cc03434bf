namespace Fenggu.Game;

/// <summary>
/// 古书: an ancient book with its subjects and difficulty. One that the tower doesn't hold yet names the level that brings it.
/// </summary>
public sealed class GuShuOption : Button
{
    readonly ItemIcon icon = new(150);
    readonly Text ShowName = new("", 44) { Face = FontFace.Brush, Wrap = false };
    readonly Text TypeLabel = new("", Theme.Small, Theme.Faded) { Wrap = false }, terms = new("", Theme.Small) { Wrap = false };

    public GuShuOption()
    {
        Skin = Skins.Card;
        Padding = (24, 0);
        Margin = 6;
        Add(new HBox(18) { icon, new VBox(2) { ShowName, TypeLabel, terms }.Grown() });
    }

    public static string Subjects(M_S_GuShu book) => book.f_types is [] ? "" : string.Join("、", book.f_types) + "类";

    public static string Difficulty(M_S_GuShu book) => $"{book.f_difficult}".Colored(book.f_difficult.GetColor());

    public void init(M_S_GuShu book)
    {
        icon.Show(book.IconSprite(), book.f_rare).Icon.Grey = !book.f_iscanread;
        ShowName.Value = book.f_showname;
        ShowName.Color = book.f_rare.NameColor();
        TypeLabel.Value = Subjects(book);
        var level = M_G_FuDiSheShiLv.By_sheshiname(Mansion.Library).Find(row => row.f_params_str.Contains(book.f_name));
        terms.Value = book.f_iscanread ? $"{Difficulty(book)}　{book.f_maxday}天" : $"万卷楼{level?.f_lv}级解锁";
        Enabled = book.f_iscanread;
        icon.Opacity = Enabled ? 1 : 0.55f;
        Clicked = () => GameWindow.ShowGuShuWindow().Init(book);
    }
}
