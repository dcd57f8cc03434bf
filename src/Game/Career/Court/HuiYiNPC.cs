namespace Fenggu.Game;

/// <summary>One person's place in the court: his figure behind a desk that bears his name. The player's desk is red.</summary>
public sealed class HuiYiNPC : VBox
{
    const float Step = 70, StepSeconds = 0.2f, Tallness = 1.2f;

    static readonly Color Shade = Color.Bytes(140, 130, 125);

    readonly Picture TouXiang;
    readonly float x;

    public HuiYiNPC(M_S_WuJiang person, float x, float foot, float width, bool isInRow = false)
    {
        Person = person;
        this.x = x;
        Width = width;
        Align = Align.Center;
        var figure = person.BanShen(isUnarmed: !person.IsRuler(), facesLeft: IsOnRight);
        TouXiang = new(figure, width, width * Tallness) { Focus = Anchor.Bottom };
        var NameText = new Text(person.FullName(), Math.Clamp(width / 9, 38, 60), Theme.Cream) { Face = FontFace.Brush, Wrap = false };
        var post = new Text(person.IsRuler() ? "主公" : $"{person.f_guanjie}", Theme.Small, Theme.Gold) { Wrap = false };
        var desk = new HBox(14) { NameText, post }.Sized(width * 0.94f, Math.Max(72, width / 6));
        // Towards the carpet, where the next man's shoulder doesn't hide it.
        desk.Justify = !isInRow ? Align.Center : IsOnRight ? Align.Start : Align.End;
        desk.Padding = (26, 0);
        desk.Background = (person.IsPlayer() ? Skins.Red : Skins.Dark).Normal;
        desk.Margin = (0, -6, 0, 0);
        Add(TouXiang, desk);
        this.At(x, foot, Anchor.Bottom);
    }

    public M_S_WuJiang Person { get; }

    public bool IsOnRight => x > Stage.Width / 2f;

    public void StepForward()
    {
        MoveTo(Position with { X = x + (IsOnRight ? -Step : Step) }, StepSeconds);
        ScaleTo(1.08f, StepSeconds);
    }

    /// <summary>While a neighbour speaks.</summary>
    public void StandBack() => TouXiang.Tint = Shade;

    public void ResetPosition()
    {
        TouXiang.Tint = Color.White;
        StopTweens();
        Position = Position with { X = x };
        Scale = 1;
    }
}
