namespace Fenggu.Game;

/// <summary>An army on the field: ranks that thin out with its losses, under the commander's banner; on water, on a barge.</summary>
public sealed class ArmyFigures : Node
{
    const float StepTime = 0.1f, FadeTime = 0.5f;
    const int FewestFiles = 3, MostFiles = 10;

    static readonly RanksPose[] Poses = Enum.GetValues<RanksPose>();

    readonly Army army;
    readonly FieldView view;
    readonly Picture barge = new(RanksPicture.Barge, 280, 240), ranks = new(null, 280, 240), banner;
    string[] framesToCome;
    Job? marching;

    public ArmyFigures(Army army, FieldView view)
    {
        this.army = army;
        this.view = view;
        var troops = army.Attribute.f_buqus.GroupBy(unit => unit.f_bingzhong.f_type).MaxBy(units => units.GetTotalBingLi())?.Key;
        Soldiers = new($"{troops ?? BingZhongType.步兵}", $"{army.armyType}", GetMatrix(army.ShiBing), RanksPose.Rest);
        framesToCome = FramesToCome();
        var surname = army.Attribute.f_wujiang1 is { f_xing: not "" } leader ? $"{leader.f_xing.EnumerateRunes().First()}" : "军";
        banner = new Picture(new BannerPicture($"{army.armyType}").Path, 96, 150)
        {
            new Text(surname, 40, Theme.Cream) { Face = FontFace.Brush, Wrap = false }.At(48, 46, Anchor.Center),
        };
        Add(barge.At(0, -24, Anchor.Center), ranks.At(0, -24, Anchor.Center), banner);
        if (army.IsAblaze) Add(Flames(-50), Flames(46));
        Info = new(army) { Active = army.IsAlive };
        Active = army.IsAlive;
        StandOn(army.Cell);
        SetDirection(new(army.armyType == ArmyType.敌军 ? -1 : 1, 0));
        Watch(() => Info.At(Position + new Vector2(0, 68), Anchor.Center));
    }

    /// <summary>Its plate, which lies above all figures and follows these.</summary>
    public ArmyInfo Info { get; }

    /// <summary>Then the banner stands on the right.</summary>
    public bool FacesLeft => ranks.FlipX;

    RanksPicture Soldiers
    {
        get;
        set
        {
            field = value;
            ranks.Path = value.Path;
        }
    }

    /// <summary>The side of the square of figures: one stands for about a hundred men, from 3 × 3 to 10 × 10.</summary>
    public static int GetMatrix(int num) => Math.Clamp((int)MathF.Sqrt(Mathf.CeilToInt(num / 100f)), FewestFiles, MostFiles);

    public void StandOn(BattleCell cell)
    {
        StopTweens();
        Position = view.CentreOf(cell);
        barge.Active = view.IsWater(cell);
        Info.At(Position + new Vector2(0, 68), Anchor.Center);
    }

    public Job Glide(BattleCell cell, float seconds)
    {
        StopTweens();
        barge.Active = view.IsWater(cell);
        return MoveTo(view.CentreOf(cell), seconds);
    }

    public Job Walk(List<BattleCell> path)
    {
        SetDirection(view.CentreOf(path[^1]) - Position);
        barge.Active = view.IsWater(path[^1]);
        return MoveAlong(path.ConvertAll(view.CentreOf), path.Count * StepTime);
    }

    /// <summary>Moves to a cell in a second, waits, and begins again, without end.</summary>
    public Job Demonstrate(BattleCell goal)
    {
        const float round = 2.5f;
        var from = Position;
        var to = view.CentreOf(goal);
        return Animate(round, part => Position = Vector2.Lerp(from, to, Math.Min(1, part * round))).Eased(Ease.Linear).Looped();
    }

    public void Lunge(Vector2 target)
    {
        var home = Position;
        Sequence(() => MoveTo((home + target) / 2, 0.1f), () => MoveTo(home, 0.4f));
    }

    /// <summary>The ranks look left or right; a way straight up or down leaves them as they are.</summary>
    public void SetDirection(Vector2 direction)
    {
        if (Math.Abs(direction.X) < 1) return;
        ranks.FlipX = direction.X < 0;
        barge.FlipX = ranks.FlipX;
        banner.FlipX = ranks.FlipX;
        banner.At(ranks.FlipX ? 82 : -82, -34, Anchor.Center);
    }

    public void Melee()
    {
        ShowPose(RanksPose.Strike);
        ranks.After(0.45f, () => ShowPose(RanksPose.Rest));
    }

    /// <summary>An army that can still act marks time; the others stand in the shade.</summary>
    public void CanAction(bool canAction)
    {
        ranks.Tint = GetSoliderColor(canAction);
        Info.ShowReady(canAction);
        marching?.Stop();
        marching = canAction ? ranks.Every(0.35f, MarkTime) : null;
    }

    public void ShowHideFinger(bool isShow) => Info.ShowHideFinger(isShow);

    public void UpdateInfo()
    {
        Info.updateInfo();
        Soldiers = Soldiers with { Files = GetMatrix(army.ShiBing) };
        framesToCome = FramesToCome();
        if (army.IsAlive) return;
        foreach (var part in Children) part.FadeTo(0, FadeTime);
    }

    // A hundred soldiers take longer to paint than a frame lasts.
    protected override void Draw(ICanvas canvas)
    {
        if (!army.IsAlive) return;
        foreach (var path in framesToCome) canvas.PaintAhead(path, ranks.Size);
    }

    /// <summary>A tint over the colours of their side, in which the ranks are painted.</summary>
    static Color GetSoliderColor(bool canAction) => canAction ? Color.White : new(0.8f, 0.8f, 0.8f);

    static Node Flames(float aside) => Flashes.Flames(130).At(aside, -36, Anchor.Center);

    /// <summary>Every pose, at this strength and after the next losses.</summary>
    string[] FramesToCome()
    {
        int[] strengths = [Soldiers.Files, Math.Max(FewestFiles, Soldiers.Files - 1)];
        return
        [
            .. from files in strengths.Distinct()
               from pose in Poses
               select (Soldiers with { Files = files, Pose = pose }).Path,
        ];
    }

    void MarkTime()
    {
        if (Soldiers.Pose != RanksPose.Strike) ShowPose(Soldiers.Pose == RanksPose.Rest ? RanksPose.Step : RanksPose.Rest);
    }

    void ShowPose(RanksPose pose) => Soldiers = Soldiers with { Pose = pose };
}
