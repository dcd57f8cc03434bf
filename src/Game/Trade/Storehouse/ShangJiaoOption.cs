namespace Fenggu.Game;

/// <summary>上交: one line of a city's tribute: so much of a material, a blueprint or a treasure.</summary>
public sealed class ShangJiaoOption : HBox
{
    public ShangJiaoOption(M_S_ShangJiaoDetail line) : base(gap: 12)
    {
        var icon = new ItemIcon(96);
        var desc = new Text("", 36) { Grow = 1, Wrap = false, ShrinkToFit = true };
        switch (line.f_reward_type)
        {
            case "材料" when M_G_CaiLiao.GetEntity(line.f_itemname) is { } material:
                icon.Show(material);
                desc.Value = material.f_showname.DarkRareColorText(material.f_rare).BanKuoHao() + Util.ChengHao + line.f_qty;
                break;
            case "图纸" when M_S_ShengChanTuZhi.GetEntity(line.f_itemname) is { } blueprint:
                icon.Show(blueprint.f_chanchu[0]);
                desc.Value = blueprint.f_showname.DarkRareColorText(blueprint.f_rare).BanKuoHao() + "图纸";
                break;
            case "宝物" when M_G_BaoWu.GetEntity(line.f_itemname) is { } item:
                icon.Show(item);
                desc.Value = item.f_showname.DarkRareColorText(item.f_rare);
                break;
        }
        Add(icon, desc);
    }
}
