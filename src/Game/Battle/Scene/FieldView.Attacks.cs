namespace Fenggu.Game;

public sealed partial class FieldView
{
    const float StageTime = 0.5f, FlightTime = 0.15f, EffectSize = 220;
    const int ArrowsAVolley = 9;

    static readonly Effect[] Blows = [Effect.Dust, Effect.Slash, Effect.Strike];
    static readonly Color LossColor = Color.Bytes(174, 0, 5), WallColor = Color.Bytes(90, 90, 90);

    /// <summary>Carries an attack out stage by stage, and shows each.</summary>
    /// <param name="struck">Called when a stage has done its damage.</param>
    public IEnumerable<Wait> ShowAttack(AttackResult attack, Action struck)
    {
        for (var round = 0; round < attack.totalround && (round == 0 || attack.defender.IsAlive); round++)
        {
            foreach (var strike in attack.attacks.Where(strike => strike.round == round)) ShowStrike(strike, attack.defender);
            foreach (var loss in battle.Blows.Strike(attack, round)) After(loss.delay, () => ShowDamage(loss));
            struck();
            yield return StageTime;
        }
        yield return StageTime;
        foreach (var army in battle._Armies) UpdateInfo(army);
    }

    protected override void Draw(ICanvas canvas)
    {
        foreach (var effect in Blows) canvas.PaintEffectAhead(effect, EffectSize);
    }

    /// <summary>The bearing from one place to another, in degrees.</summary>
    static float VectorAngle(Vector2 from, Vector2 to) => float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));

    void ShowStrike(BattleAttack strike, Army defender)
    {
        var from = CentreOf(strike.attacker.Cell);
        var to = CentreOf(defender.Cell);
        var striker = figures[strike.attacker];
        var struck = figures.GetValueOrDefault(defender);
        var isMelee = strike.type == AttackType.近战;
        striker.SetDirection(to - from);
        striker.Melee();
        if (isMelee) striker.Lunge(to);
        else ShowVolley(from, to);
        if (!strike.isMain) return;
        struck?.SetDirection(from - to);
        (isMelee ? SE.BT_Melee : SE.BT_Arrow).Play();
        if (!isMelee) return;
        struck?.Melee();
        ShowEffect(Effect.Dust, Vector2.Lerp(from, to, 0.6f));
        ShowEffect(Effect.Slash, to);
    }

    void ShowVolley(Vector2 from, Vector2 to)
    {
        var angle = VectorAngle(from, to);
        for (var i = 0; i < ArrowsAVolley; i++)
        {
            var spread = new Vector2(Looks.Range(-60, 60), Looks.Range(-70, 20));
            var arrow = effects.Add(new Picture(EffectPicture.Arrow, 84, 15) { Rotation = angle }.At(from + spread, Anchor.Center));
            arrow.MoveTo(to + spread, FlightTime).Eased(Ease.Linear).Delayed(i * 0.015f).Then(arrow.Destroy);
        }
        After(FlightTime, () => ShowEffect(Effect.Strike, to));
    }

    void ShowEffect(Effect effect, Vector2 place) => effects.Flash(effect, place - new Vector2(0, 24), EffectSize, seconds: 0.36f);

    void ShowDamage(DamageResult loss)
    {
        var isWall = loss.type == DamageType.城防;
        var start = CentreOf(loss.army.Cell) - new Vector2(0, isWall ? 10 : 50);
        var number = new Text($"<b>-{loss.damage}</b>", 76, isWall ? WallColor : LossColor) { Wrap = false, Outline = Theme.Cream };
        number.Scale = 0;
        effects.Add(number.At(start, Anchor.Center));
        number.Sequence(() => number.ScaleTo(1.2f, 0.05f), () => number.ScaleTo(1, 0.2f));
        number.MoveTo(start - new Vector2(0, 60), 1);
        number.After(1.2f, number.Destroy);
        UpdateInfo(loss.army);
    }
}
