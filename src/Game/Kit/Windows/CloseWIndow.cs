namespace Fenggu.Game;

/// <summary>A text to read and put away. One longer than a few lines scrolls.</summary>
public class CloseWIndow : Window
{
    public CloseWIndow(string title, string text) : base(Medium)
    {
        Title = title;
        Body.Add(new ScrollView { MaxHeight = 900, Children = { new Text(text) { LineSpacing = 1.7f, Margin = (0, 0, 30, 0) } } });
        Buttons.Add("确定", Close);
    }
}
