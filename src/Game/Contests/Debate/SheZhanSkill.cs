namespace Fenggu.Game;

/// <summary>An argument on its tablet. Light gathers in it until it acts; when its hit points are gone it breaks.</summary>
public sealed class SheZhanSkill : Stack
{
    static readonly Vector2 Tablet = new(290, 136);

    readonly Text label;
    readonly ProgressBar hpbar = new(1) { Height = 16, Margin = (24, 0, 24, 18), Anchor = Anchor.BottomEdge };
    Job? pulse;

    public SheZhanSkill(SheZhanLunDian lunDian)
    {
        _LunDian = lunDian;
        hpbar.Fill = new Surface(Theme.Jade, 4);
        hpbar.Track = new Surface(Theme.Ink.WithAlpha(0.3f), 4);
        label = new Text(lunDian.lunDianName, 60, Ink) { Face = FontFace.Brush, Wrap = false }.Anchored(Anchor.Center, y: -14);
        this.Sized(Tablet.X, Tablet.Y).At(0, 0, Anchor.Center).Add(label, hpbar);
    }

    public SheZhanLunDian _LunDian { get; }

    public int id => _LunDian.id;

    public bool IsPlayer => _LunDian.isPlayer;

    public int HP => _LunDian.hp;

    /// <summary>How near its next turn is, from 0 to 1.</summary>
    float Readiness { get; set => Repaint(ref field, value); }

    Color Ink => _LunDian.rare.NameColor();

    /// <summary>It pulses for as long as it stands.</summary>
    public void Ready() => pulse = ScaleTo(Looks.Range(1.05f, 1.1f), Looks.Range(1.5f, 2.5f)).Eased(Ease.InOut).Looped(yoyo: true);

    public void ShowTime(float rounds) => Readiness = HP > 0 ? rounds % _LunDian.cd / _LunDian.cd : 0;

    public void Hurt(int damage)
    {
        _LunDian.hp = Math.Max(0, HP - damage);
        hpbar.StopTweens();
        hpbar.FillTo((float)HP / _LunDian.maxhp, 0.4f);
        if (HP > 0) return;
        pulse?.Stop();
        label.Color = Theme.Faded;
        Readiness = 0;
        FadeTo(0.5f, 0.4f);
    }

    protected override void Draw(ICanvas canvas)
    {
        var sheet = LocalBounds.Inset(7);
        canvas.DrawBox(LocalBounds, HP > 0 ? Sides.ColorOf(IsPlayer) : Theme.Ebony, 14, HP > 0 ? Theme.Gold : Theme.Faded, 2);
        canvas.DrawBox(sheet, HP > 0 ? Theme.Paper : Color.Rgb(0xB9B4AA), 9);
        var glow = _LunDian.rare == Rare.下品 ? Theme.Gold : _LunDian.rare.LightColor();
        canvas.DrawBox(sheet with { Width = sheet.Width * Readiness }, glow.WithAlpha(0.55f), 9);
    }

    protected override void DrawOverChildren(ICanvas canvas)
    {
        if (HP * 2 > _LunDian.maxhp) return;
        canvas.DrawLine([new(206, 6), new(190, 30), new(204, 44), new(186, 66)], Theme.Ebony, 3);
        if (HP > 0) return;
        canvas.DrawLine([new(186, 66), new(150, 76), new(158, 102), new(124, 132)], Theme.Ebony, 5);
        canvas.DrawLine([new(150, 76), new(104, 52), new(84, 68), new(40, 44), new(6, 52)], Theme.Ebony, 4);
        canvas.DrawLine([new(186, 66), new(236, 92), new(284, 84)], Theme.Ebony, 4);
    }
}
