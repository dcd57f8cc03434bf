namespace Fenggu.Game;

/// <summary>活动: one power of the office on a card, which is covered while the player's grade or post doesn't allow it.</summary>
public sealed class HuoDongOption : Button
{
    readonly Func<string> describe;
    readonly Picture emblem;
    readonly Text Title, remark = new("", Theme.Small) { LineSpacing = 1.25f };
    readonly Text Disabled = new("", Theme.Small, Theme.Vermilion) { LineSpacing = 1.25f };
    readonly Text CDText = new("", Theme.Small, Theme.Vermilion) { LineSpacing = 1.25f };

    public HuoDongOption(string title, string icon, Action clicked, Func<string> describe) : base(clicked)
    {
        this.describe = describe;
        AccessibleName = title;
        Skin = Skins.Card;
        Padding = (26, 16);
        Height = 304;
        emblem = new(icon, 120, 120);
        Title = new(title, 56) { Face = FontFace.Brush, Wrap = false, LetterSpacing = 6 };
        Add(new VBox(4) { new HBox(20) { emblem, Title }, remark, Disabled, CDText });
    }

    /// <summary>The grade it needs.</summary>
    public GuanJie guanJie { get; init; }

    /// <summary>It is for a governor only.</summary>
    public bool isTaiShou { get; init; }

    public bool isJunZhuShow { get; init; } = true;

    /// <summary>The last proposal of a transfer bars it for a year.</summary>
    public bool HasCoolDown { get; init; }

    /// <summary>Whether anything waits behind it. The description says why not.</summary>
    public Func<bool> HasWork { get; init; } = () => true;

    public void Show()
    {
        var player = ZhuJue.I;
        var coolDown = Option.I.f_diaodong_cd;
        var isAllowed = isTaiShou ? player.f_shenfen == ShenFen.太守 : player.f_guanjie >= guanJie;
        var isBarred = isAllowed && HasCoolDown && coolDown > 0;
        Active = isJunZhuShow || player.f_shenfen is not (ShenFen.君主 or ShenFen.都督);
        Enabled = isAllowed && !isBarred && HasWork();
        emblem.Grey = !Enabled;
        remark.Value = describe();
        Title.Color = Enabled ? Theme.Ink : Theme.Faded;
        remark.Color = Title.Color;
        CDText.Active = isBarred;
        CDText.Value = isTaiShou ? $"离下次提案还剩 {coolDown} 天" : $"{coolDown}日后可\n再次提案";
        Disabled.Active = !isAllowed;
        Disabled.Value = isTaiShou ? "出任太守后开放" : $"官至{guanJie}后开放";
    }
}
