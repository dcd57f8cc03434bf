namespace Fenggu.Graphics.Portraits;

/// <summary>Hands each kind of headgear to the family that draws it.</summary>
sealed class Hats(Pen pen, Look look)
{
    /// <summary>How far above the eyes the headgear ends.</summary>
    public static float Height(Look look) => look.Hat switch
    {
        Hat.武弁 or Hat.雉尾 or Hat.羽冠 or Hat.札盔 => 266,
        Hat.灵蛇髻 or Hat.兜鍪 or Hat.凤翅盔 => 246,
        Hat.高髻 or Hat.双环髻 => 234,
        Hat.高冠 or Hat.远游冠 or Hat.角盔 or Hat.冕冠 or Hat.皮帽 => 214,
        Hat.进贤冠 or Hat.纶巾 or Hat.狮盔 or Hat.马尾 => 202,
        _ => 186,
    };

    public void PaintBehind() => Parts().Behind?.Invoke();

    public void Paint() => Parts().InFront();

    (Action? Behind, Action InFront) Parts()
    {
        var caps = new Caps(pen, look);
        var scarves = new Scarves(pen, look);
        var helmets = new Helmets(pen, look);
        var crowns = new Crowns(pen, look);
        var coiffures = new Coiffures(pen, look);
        var frontier = new FrontierHats(pen, look);
        return look.Hat switch
        {
            Hat.进贤冠 => (null, caps.Official),
            Hat.平巾帻 => (null, caps.Flat),
            Hat.武弁 => (caps.Plumes, caps.Military),
            Hat.高冠 => (null, caps.Tall),
            Hat.冕冠 => (null, crowns.Imperial),
            Hat.远游冠 => (null, crowns.Princely),
            Hat.束发冠 => (crowns.Streamers, crowns.Coronet),
            Hat.雉尾 => (crowns.PheasantTails, crowns.Warlike),
            Hat.道冠 => (null, crowns.Lotus),
            Hat.纶巾 => (scarves.Ribbons, scarves.Ribbed),
            Hat.幅巾 => (scarves.Drape, scarves.Soft),
            Hat.包巾 => (scarves.Ends, scarves.Wrapped),
            Hat.缁撮 => (null, scarves.Topknot),
            Hat.抹额 => (scarves.Ends, scarves.Headband),
            Hat.斗笠 => (frontier.StrawBrim, frontier.Straw),
            Hat.皮帽 => (null, frontier.FurCap),
            Hat.羽冠 => (frontier.Feathers, frontier.FeatherBand),
            Hat.兜鍪 => (helmets.FarGuard, helmets.Plain),
            Hat.凤翅盔 => (helmets.FarGuard, helmets.Winged),
            Hat.狮盔 => (helmets.FarGuard, helmets.Lion),
            Hat.札盔 => (helmets.FarGuard, helmets.Laced),
            Hat.角盔 => (helmets.FarGuard, helmets.Horned),
            Hat.高髻 => (coiffures.HighKnot, coiffures.Diadem),
            Hat.堕马髻 => (coiffures.FallingKnot, coiffures.Peony),
            Hat.双环髻 => (coiffures.Loops, coiffures.Blossoms),
            Hat.灵蛇髻 => (coiffures.Serpent, coiffures.Pearls),
            Hat.垂髻 => (coiffures.LowKnot, coiffures.Pins),
            Hat.马尾 => (coiffures.Tail, coiffures.Clasp),
            _ => (null, coiffures.Tufts),
        };
    }
}
