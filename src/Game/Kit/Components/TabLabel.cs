namespace Fenggu.Game;

/// <summary>A label that is seen only while its tab is on; without a given tab, the one it lies in.</summary>
public sealed class TabLabel(string caption, Toggle? toggle = null) : Text(caption)
{
    protected override void OnFrame(float seconds) => Color = Color.WithAlpha((toggle ?? Ancestor<Toggle>()) is { IsOn: true } ? 1 : 0);
}
