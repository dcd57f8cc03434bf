namespace Fenggu.Game;

/// <summary>A duellist's face, health and rage, in a corner of the screen.</summary>
sealed class FighterGauge : HBox
{
    const float FullHealth = 100;

    readonly Bar health, rage;

    public FighterGauge(M_S_WuJiang person, bool isPlayer) : base(gap: 22)
    {
        Background = Art.DarkPanel;
        Width = 1020;
        Padding = (30, 24);
        this.At(Sides.X(isPlayer, 740), 24, Anchor.Top);
        health = new(Color.Rgb(0x5FAE62), isPlayer) { Height = 36 };
        rage = new(Color.Rgb(0xF2A134), isPlayer) { Height = 16 };
        var name = new Text(person.FullName(), 56, Theme.Cream)
        {
            Face = FontFace.Brush, LineSpacing = 1.1f, Align = isPlayer ? Align.Start : Align.End,
        };
        Node face = new PortraitFrame(150, path: person.TouXiang(facesLeft: !isPlayer));
        Node bars = new VBox(10) { name, health, rage }.Grown();
        Add(isPlayer ? [face, bars] : new[] { bars, face });
    }

    public void Reset(int hp)
    {
        health.Set(hp / FullHealth);
        rage.Set(0);
    }

    public void Show(DanTiaoChar fighter)
    {
        health.Drop(fighter.hp / FullHealth);
        rage.Glide((float)fighter.mp / DanTiaoWj.FullRage);
    }

    /// <summary>Full towards its owner's face. What it has just lost is red for a moment.</summary>
    sealed class Bar(Color color, bool isPlayer) : Node
    {
        float Share { get; set => Repaint(ref field, Math.Clamp(value, 0, 1)); }

        float Trail { get; set => Repaint(ref field, Math.Clamp(value, 0, 1)); }

        public void Set(float share)
        {
            StopTweens();
            Share = share;
            Trail = share;
        }

        public void Drop(float share)
        {
            Share = share;
            Animate(Trail, Share, 0.5f, now => Trail = now).Eased(Ease.In);
        }

        public void Glide(float share) => Animate(Share, share, 0.25f, now => Share = now);

        protected override void Draw(ICanvas canvas)
        {
            Rect Part(float share) => new(isPlayer ? 0 : Size.X * (1 - share), 0, Size.X * share, Size.Y);
            canvas.DrawBox(LocalBounds, Color.Black.WithAlpha(0.6f), 4);
            canvas.DrawBox(Part(Trail), Color.Rgb(0xE0402E), 4);
            canvas.DrawBox(Part(Share), color, 4);
            canvas.DrawBox(LocalBounds, Color.Clear, 4, Theme.Gold.WithAlpha(0.7f), 2);
        }
    }
}
