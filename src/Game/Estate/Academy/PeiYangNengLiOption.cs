namespace Fenggu.Game;

/// <summary>A subject to train a general in: its points are shown also when there are none.</summary>
public sealed class PeiYangNengLiOption : XueGongOption
{
    public bool HasPoints { get; private set; }

    public override void Init(M_S_XueGongNengLi item, bool isCurrent, Action clicked)
    {
        base.Init(item, isCurrent, clicked);
        HasPoints = item.f_qty > 0;
        Points.Value = $"{item.f_qty}";
        Points.Color = HasPoints ? Color.Black : Color.Bytes(171, 72, 72);
        Icon.Opacity = HasPoints ? 1 : 0.55f;
    }
}
