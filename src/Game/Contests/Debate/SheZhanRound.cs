namespace Fenggu.Game;

/// <summary>The arguments of one side, circling slowly around their speaker.</summary>
public sealed class SheZhanRound(Vector2 centre) : Stack
{
    public const float SpreadSeconds = 0.5f;
    const float DegreesALoop = 60;
    static readonly Vector2 r = new(450, 400);

    public List<SheZhanSkill> skills { get; } = [];

    public void AddSkill(SheZhanLunDian lunDian) => skills.Add(Add(new SheZhanSkill(lunDian)));

    public void Show()
    {
        var turn = Looks.Range(-45, 45) - 90;
        Arrange(turn, spread: 0);
        Animate(SpreadSeconds, t => Arrange(turn, t)).Then(() =>
        {
            var fullTurn = 360 / DegreesALoop * Looks.Range(30f, 40f);
            Animate(turn, turn + 360, fullTurn, degrees => Arrange(degrees, spread: 1)).Eased(Ease.Linear).Looped();
            skills.ForEach(skill => skill.Ready());
        });
    }

    public SheZhanSkill? GetSkill(int id) => skills.Find(skill => skill.id == id);

    public bool IsAllFinish() => skills.TrueForAll(skill => skill.HP < 1);

    public void Clear()
    {
        StopJobs();
        DestroyChildren();
        skills.Clear();
    }

    void Arrange(float turn, float spread)
    {
        foreach (var (place, skill) in skills.Index())
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn + 360f / skills.Count * place));
            skill.Position = centre + spread * r * new Vector2(cos, sin);
        }
    }
}
