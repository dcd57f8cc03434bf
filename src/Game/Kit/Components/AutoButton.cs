namespace Fenggu.Game;

/// <summary>A button that glows while a mode that is kept elsewhere, such as a battle's automatic play, is on.</summary>
public sealed class AutoButton(string caption, Func<bool> mode, Action clicked)
    : GameButton(caption, clicked, mode() ? Skins.Red : Skins.Dark)
{
    public bool isAuto => Skin == Skins.Red;

    protected override void OnFrame(float seconds)
    {
        if (isAuto != mode()) Skin = mode() ? Skins.Red : Skins.Dark;
    }
}
