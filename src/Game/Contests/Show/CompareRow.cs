namespace Fenggu.Game;

/// <summary>One figure of both sides, with bars that grow away from its name. The greater one is coloured.</summary>
public sealed class CompareRow : HBox
{
    const float FigureWidth = 150, NameWidth = 130, BarHeight = 16;
    static readonly Color Ahead = Color.Bytes(3, 94, 0), Behind = Color.Bytes(155, 57, 56);
    static readonly Color Lesser = Color.Bytes(150, 150, 150), Level = Color.Bytes(50, 50, 50);

    readonly int full;
    (float Player, float Enemy) shares;

    public CompareRow(string name, int full = 100)
    {
        this.full = full;
        Height = 58;
        Add(PlayerText, new Spacer(), new Text(name, 38, Theme.Faded) { Width = NameWidth, Align = Align.Center }, new Spacer(), EnemyText);
    }

    public Text PlayerText { get; } = new("", 42) { Width = FigureWidth, Align = Align.End, Wrap = false, Bold = true };

    public Text EnemyText { get; } = new("", 42) { Width = FigureWidth, Wrap = false, Bold = true };

    public static CompareRow OfAbility(string name, CharacterNengLi player, CharacterNengLi enemy, bool hasBonus)
    {
        var ability = M_G_Attribute.Require(name);
        int Of(CharacterNengLi contestant) => contestant.Get(ability.f_dbname).total;
        return new CompareRow(ability.f_showname).SetNengLi(Of(player), Of(enemy), hasBonus);
    }

    public static string BonusMark(bool hasBonus) => hasBonus ? $"<size={Theme.Small}>+{Contestants.RetryBonus}</size>" : "";

    public CompareRow SetNengLi(int player, int enemy, bool hasBonus = false)
    {
        PlayerText.Value = player + BonusMark(hasBonus);
        EnemyText.Value = $"{enemy}";
        if (hasBonus) player += Contestants.RetryBonus;
        (PlayerText.Color, EnemyText.Color) = player > enemy ? (Ahead, Lesser) : player < enemy ? (Lesser, Behind) : (Level, Level);
        float scale = Math.Max(full, Math.Max(player, enemy));
        Repaint(ref shares, (player / scale, enemy / scale));
        return this;
    }

    protected override void Draw(ICanvas canvas)
    {
        var length = (Size.X - NameWidth) / 2 - FigureWidth - 20;
        var top = (Size.Y - BarHeight) / 2;
        var left = (Size.X - NameWidth) / 2;
        var right = (Size.X + NameWidth) / 2;
        void Bar(float x, float width, Color color) => canvas.DrawBox(new(x, top, width, BarHeight), color, 4);
        Bar(left - length, length, Theme.Stripe);
        Bar(right, length, Theme.Stripe);
        Bar(left - length * shares.Player, length * shares.Player, PlayerText.Color.WithAlpha(0.75f));
        Bar(right, length * shares.Enemy, EnemyText.Color.WithAlpha(0.75f));
    }
}
