namespace Fenggu.Game;

/// <summary>One of several options. Disabled wins over chosen.</summary>
public sealed class MyToggle : Button
{
    static readonly Color Disabled = Color.Bytes(150, 150, 150), Chosen = Color.Bytes(151, 195, 178), Open = Color.White;

    public MyToggle(int index, string caption)
    {
        this.index = index;
        Caption = caption;
        Clicked = OnClick;
        Silent = true;
        Skin = Skin.None;
        Height = 76;
        MinWidth = 200;
        Padding = (28, 0);
        Watch(ShowState);
    }

    public int index { get; }

    public ToggleInfo _info { get; set; } = new(0, []);

    /// <summary>The buttons of a whole group in a row.</summary>
    public static HBox Row(ToggleInfo info, params string[] captions) =>
        new(16) { Children = { captions.Select((caption, index) => new MyToggle(index, caption) { _info = info }) } };

    public void init(ToggleInfo info) => _info = info;

    public void OnClick()
    {
        if (_info.IsDisabled(index)) return;
        SE.Click.Play();
        _info.SetCurrent(index);
    }

    protected override void OnStart() => ShowState();

    void ShowState() =>
        Background = Art.Option(_info.IsDisabled(index) ? Disabled : _info.IsSelected(index) ? Chosen : Open);
}
