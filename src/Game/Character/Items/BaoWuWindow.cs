namespace Fenggu.Game;

/// <summary>宝物: one item or material. The player's own equipment is put on and taken off here, and his elixirs are taken.</summary>
[Help("宝物")]
public sealed class BaoWuWindow : Window
{
    const string UseButton = "宝物用法";

    readonly ItemIcon icon = new(280) { AlignSelf = Align.Center };
    readonly Text name = Lacquer.Caption("", 56).With(text =>
    {
        text.Align = Align.Center;
        text.ShrinkToFit = true;
    });
    readonly Text kind = new("", 36, Theme.Cream) { Align = Align.Center };
    readonly Text stats = new("", 44, Theme.Oxblood) { Active = false };
    readonly Text state = new("", 36) { Wrap = false };
    readonly Text description = new() { LineSpacing = 1.6f };
    readonly Text effects = new();
    readonly Section effectsArea = new("效果") { Active = false };
    readonly Section wornArea = new("身上所用") { Active = false };
    M_S_BaoWu? item;
    bool isFruit;

    public BaoWuWindow() : base(Medium)
    {
        effectsArea.Add(effects);
        var about = new Section("说明") { description }.With(section => section.Head.Add(state));
        var plate = new Lacquer { icon, name, kind }.Sized(width: 480).Padded((30, 48, 30, 32));
        GameTutor.RegisterListener("宝物品级", plate);
        var facts = new VBox(Theme.Gap) { about, stats, effectsArea, wornArea };
        Body.Add(new HBox(48) { Align = Align.Start, Children = { plate, facts.Grown() } });
    }

    public void init(M_S_BaoWu baoWu)
    {
        var model = baoWu.f_baowu;
        item = baoWu;
        Title = "宝物";
        icon.Show(model);
        Describe(baoWu.f_showname, model.f_rare, $"{model.f_rare} · {model.f_itemtype}", baoWu.f_desc);
        stats.Value = baoWu.StatsText();
        effects.Value = baoWu.EffectsText();
        stats.Active = stats.Value != "";
        effectsArea.Active = effects.Value != "";
        if (baoWu.f_wujiang != ZhuJue.I || Lookup.IsOpen) return;
        if (!effectsArea.Active && !model.f_isequipment && model.f_itemtype != ItemType.丹药)
        {
            effects.Value = "自己用不上，正好留作赠礼。".Colored(Theme.Faded);
            effectsArea.Active = true;
        }
        if (model.f_isequipment) OfferEquipping(baoWu.f_zhuangbeizhong);
        if (model.f_isequipment && ItemUse.WornInPlaceOf(baoWu) is { } worn) CompareWith(worn);
        if (model.f_itemtype == ItemType.丹药) GameTutor.RegisterListener(UseButton, Buttons.Add("使用", UseItem));
    }

    public void init(M_S_CangKu cangKu) => init(cangKu.f_cailiao);

    public void init(M_G_CaiLiao caiLiao)
    {
        Title = "材料";
        icon.Show(caiLiao);
        var cities = string.Join("·", caiLiao.f_chandis.Select(city => city.f_showname));
        var origin = cities == "" ? "" : $"\n<color=#3F1000><b>产地：</b></color>{cities}";
        Describe(caiLiao.f_showname, caiLiao.f_rare, $"{caiLiao.f_rare}", caiLiao.f_desc + origin);
    }

    /// <summary>After `init`, for an item that has just been made or won: it is only shown.</summary>
    public void showGetNode()
    {
        isFruit = true;
        Title = "获得宝物";
        state.Value = item is { f_baowu.f_isequipment: true, f_zhuangbeizhong: false } ? "可在主角详情中换上" : "";
        Buttons.DestroyChildren();
        Buttons.Add("确定", Close);
    }

    /// <summary>The work that an item is the fruit of may have made him ill.</summary>
    public override void Close()
    {
        base.Close();
        if (isFruit) Readiness.AnnounceIllness();
    }

    public void UseItem()
    {
        if (ItemUse.Take(item!)) Finish();
    }

    public void ZhuangBeiItem()
    {
        ItemUse.ToggleEquipped(item!);
        Finish();
    }

    void Describe(string shownName, Rare rare, string sort, string text)
    {
        name.Value = shownName;
        name.Color = rare.LightColor();
        kind.Value = sort;
        description.Value = text;
    }

    void OfferEquipping(bool isWorn)
    {
        (state.Value, state.Color) = isWorn ? ("装备中", Color.Bytes(10, 115, 166)) : ("可装备", Color.Bytes(1, 82, 0));
        GameTutor.RegisterListener(UseButton, Buttons.Add(isWorn ? "卸下" : "装备", ZhuangBeiItem));
    }

    void CompareWith(M_S_BaoWu worn)
    {
        wornArea.Add(new Text(worn.f_showname.DarkRareColorText(worn.f_baowu.f_rare) + worn.StatsText(), 36));
        wornArea.Active = true;
    }

    void Finish()
    {
        Close();
        CharacterPage.UpdateBaoWu();
        DB.Save();
    }
}
