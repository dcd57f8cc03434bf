namespace Fenggu.Game;

/// <summary>The aide who puts a matter of the garrison before the governor. Without one it takes no room.</summary>
public sealed class AideTalk : HBox
{
    readonly PortraitFrame junWeiTouXiang = new(180, 200);
    readonly Text junWeiTalk = new();

    public AideTalk() : base(Theme.Gap) => Add(junWeiTouXiang, new Well { junWeiTalk }.Grown().Aligned(Align.Stretch));

    public void Show(M_S_WuJiang? aide, string words)
    {
        (Active, junWeiTouXiang.Path) = (aide != null, aide?.BanShen());
        junWeiTalk.Value = $"<color=#4A6BB2>{aide?.FullName()}</color>\n{words}";
    }
}
