namespace Fenggu.Game;

/// <summary>人事: the card of an official, or a dark shape where the post is vacant.</summary>
public class CityRenShiSprite : Button
{
    static readonly Color Vacant = Color.Bytes(50, 50, 50);

    readonly PortraitFrame TouXiang;
    readonly Text nameLabel = new("", color: Theme.Azure) { Height = 64, Align = Align.Center, VerticalAlign = Align.Center, Wrap = false };

    public CityRenShiSprite(float width, float height)
    {
        (Skin, TouXiang) = (Skins.Glimmer, new PortraitFrame(width, height));
        Add(new VBox { TouXiang, nameLabel });
    }

    public bool ShowsName { get => nameLabel.Active; set => nameLabel.Active = value; }

    public void init(M_S_WuJiang? wuJiang) => (nameLabel.Value, TouXiang.Path, TouXiang.Picture.Tint) =
        wuJiang == null ? ("", "Texture/BanShen/0", Vacant) : (wuJiang.FullName(), wuJiang.BanShen(), Color.White);
}
