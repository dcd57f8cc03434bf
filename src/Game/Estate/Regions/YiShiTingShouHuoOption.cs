namespace Fenggu.Game;

/// <summary>收获: a pile of goods from a survey, waiting to be moved into the storehouse.</summary>
public sealed class YiShiTingShouHuoOption : Stack
{
    readonly CaiLiaoSprite sprite = new(120);

    public YiShiTingShouHuoOption() => Add(sprite);

    public void Init(M_S_LinShiCangKu pile) => sprite.Init(pile);
}
