namespace Fenggu.Game;

/// <summary>人事: the card of an official, or of a vacant post.</summary>
public class CityRenShiSprite : Button
{
    readonly PortraitFrame TouXiang;
    readonly Text nameLabel = new("", color: Theme.Azure) { Height = 64, Align = Align.Center, VerticalAlign = Align.Center, Wrap = false };

    public CityRenShiSprite(float width, float height)
    {
        Skin = Skins.Glimmer;
        TouXiang = new PortraitFrame(width, height);
        Add(new VBox { TouXiang, nameLabel });
    }

    public bool ShowsName { get => nameLabel.Active; set => nameLabel.Active = value; }

    public void init(M_S_WuJiang? wuJiang)
    {
        nameLabel.Value = wuJiang?.FullName() ?? "";
        TouXiang.Path = wuJiang?.BanShen();
    }
}
