namespace Fenggu.Game;

/// <summary>One notice at the inn: who asks, for what, what it takes and what he pays. Or the bare place of one.</summary>
public sealed class WeiTuoOption : Button
{
    public WeiTuoOption()
    {
        Skin = Skins.Card;
        Padding = 36;
        Height = 760;
    }

    public void init(M_S_Event? s_event, Action<M_S_Event> action)
    {
        Enabled = s_event != null;
        if (s_event == null)
        {
            Add(new Text("榜上无事", 56, Theme.Faded) { Face = FontFace.Brush, Vertical = true, Wrap = false, Anchor = Anchor.Center });
            return;
        }
        var kind = (InnCommission)s_event.EventObject();
        AccessibleName = s_event.f_showname;
        Clicked = () => action(s_event);
        Add(new VBox(16)
        {
            new PortraitFrame(220, path: M_S_WuJiang.Require(kind.Requester).TouXiang()) { AlignSelf = Align.Center },
            new Text(s_event.f_showname, 56, Theme.Oxblood) { Face = FontFace.Brush, Align = Align.Center, Wrap = false },
            new Text(s_event.f_eventg.f_desc.Replace(Delivery.Place, "他乡"), 36) { Grow = 1, ShrinkToFit = true },
            new Divider(),
            new Field("所需", kind.Demand),
            new Field("报酬", s_event.f_reward.Colored(Theme.Azure)),
        });
    }
}
