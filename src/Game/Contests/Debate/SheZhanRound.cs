namespace Fenggu.Game;

/// <summary>The arguments of one side, circling slowly around their speaker.</summary>
public sealed class SheZhanRound(Vector2 centre) : Stack
{
    const float SpreadSeconds = 0.5f, DegreesASecond = 6;
    static readonly Vector2 r = new(450, 400);

    public List<SheZhanSkill> skills { get; } = [];

    public void AddSkill(SheZhanLunDian lunDian) => skills.Add(Add(new SheZhanSkill(lunDian)));

    public void Show()
    {
        var (turn, spread) = (Looks.Range(-45, 45) - 90, 0f);
        Arrange(turn, spread);
        Animate(SpreadSeconds, t => Arrange(turn, spread = t));
        Animate(0, 360, 360 / DegreesASecond, degrees => Arrange(turn + degrees, spread)).Eased(Ease.Linear).Looped();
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
