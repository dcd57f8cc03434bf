namespace Fenggu.Game;

/// <summary>委托: the notices on the inn's wall. The waiter tells more of the one that is picked.</summary>
public sealed class WeiTuoWindow : Window
{
    const int Places = 3;

    readonly Grid options = new(Places, Theme.Gap);

    public WeiTuoWindow() : base(Wide)
    {
        var note = new Text("同一座城一次只能承接一桩，须在年内办妥；办成之后，在此城的影响力也会提升。", Theme.Small, Theme.Faded);
        Body.Add(options, note.With(text => text.Align = Align.Center));
    }

    public void init(string cityname, Action<M_S_Event> action)
    {
        Title = $"{M_S_City.Require(cityname).ShowName()}的委托";
        var open = GameEvent.OpenIn(cityname);
        for (var place = 0; place < Places; place++) options.Add(new WeiTuoOption()).init(open.ElementAtOrDefault(place), selectEvent);

        void selectEvent(M_S_Event row)
        {
            Close();
            action(row);
        }
    }
}
