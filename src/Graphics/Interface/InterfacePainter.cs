using static Fenggu.Graphics.Lacquer;

namespace Fenggu.Graphics;

/// <summary>The interface's own pieces, and the tiles of the five grades.</summary>
public sealed class InterfacePainter : IPainter
{
    const int Tile = PaperPieces.GrainTile;

    static readonly SKColor[] Grades = [new(0xFF9C9484), new(0xFF5F9A62), new(0xFF4C86B8), new(0xFF8E62B8), new(0xFFD29A32)];

    readonly Dictionary<string, (PictureInfo Info, Action<SKCanvas, SKRect> Paint)> pieces = [];

    public InterfacePainter()
    {
        AddGrounds();
        AddControls();
        AddMarks();
        foreach (var (grade, color) in Grades.Index())
            Add(Art.GradeTile(grade + 1), new(144, 144), (canvas, box) => PanelPieces.GradeTile(canvas, box, color, grade));
    }

    public IEnumerable<string> Paths => pieces.Keys;

    public bool PaintsManyAtOnce => true;

    public PictureInfo? Describe(string path) => pieces.GetValueOrDefault(path).Info;

    public void Paint(SKCanvas canvas, string path, SKSize size) => pieces[path].Paint(canvas, SKRect.Create(size));

    void Add(string path, PictureInfo info, Action<SKCanvas, SKRect> paint) => pieces[path] = (info, paint);

    void AddGrounds()
    {
        Add(Art.Paper, new(Tile, Tile) { Tiled = true }, (canvas, box) => PaperPieces.Sheet(canvas, Rounded(box, 0)));
        Add(Art.Panel, new(Tile + 192, Tile + 192) { Slice = 96, Tiled = true, Outset = 36 }, PanelPieces.Panel);
        Add(Art.DarkPanel, new(96, 96) { Slice = 26, Outset = 16 }, PanelPieces.DarkPanel);
        Add(Art.Well, new(64, 64) { Slice = 20 }, PanelPieces.Well);
        Add(Art.TitlePlate, new(400, 104) { Slice = (130, 0), Outset = 18 }, PanelPieces.TitlePlate);
        Add(Art.PortraitGround, new(128, 128) { Slow = true }, PanelPieces.PortraitGround);
        Add(Art.PortraitFrame, new(64, 64) { Slice = 20 }, PanelPieces.PortraitFrame);
        Add(Art.Hills, new(1600, 280) { Slow = true }, PaperPieces.Hills);
        Add(Art.Stroke, new(560, 96) { Slow = true }, PaperPieces.Stroke);
        Add(Art.ScrollSheet, new(Tile + 128, Tile + 160) { Slice = (64, 80), Tiled = true, Outset = 30 }, PaperPieces.ScrollSheet);
        Add(Art.Roller, new(56, 200) { Slice = (0, 64), Outset = 14 }, PaperPieces.Roller);
        AddCard("normal", SKColors.White.Fade(0.3f), Umber.Fade(0.6f), 1.8f);
        AddCard("hover", SKColors.White.Fade(0.55f), Vermilion.Fade(0.8f), 2);
        AddCard("pressed", PaperShade, Vermilion, 2);
        AddCard("disabled", Ink.Fade(0.07f), Umber.Fade(0.25f), 1.8f);
        AddCard("chosen", new SKColor(0xFFFBE9C4), Vermilion, 4);
    }

    void AddCard(string state, SKColor fill, SKColor line, float weight) =>
        Add(Art.Ground("Card", state), new(96, 96) { Slice = 26 }, (canvas, box) => PanelPieces.Card(canvas, box, fill, line, weight));

    void AddControls()
    {
        PictureInfo button = new(120, 88) { Slice = 24, Outset = 14 };
        var darkWood = Wood.Toward(Umber, 0.2f);
        foreach (var state in ControlPieces.States)
        {
            Add(Art.Ground("Red", state), button, (canvas, box) => ControlPieces.Button(canvas, box, state, Vermilion, Oxblood));
            Add(Art.Ground("Dark", state), button, (canvas, box) => ControlPieces.Button(canvas, box, state, darkWood, Ebony));
            Add(Art.Ground("Light", state), button with { Slice = 14 }, (canvas, box) => ControlPieces.PaperButton(canvas, box, state));
            Add(Art.Ground("Round", state), new(84, 84) { Outset = 12 }, (canvas, box) => ControlPieces.RoundButton(canvas, box, state));
        }
        PictureInfo tab = new(120, 80) { Slice = (20, 20, 20, 0) };
        var foot = PaperShade.Toward(Umber, 0.16f);
        Add(Art.Ground("Tab", "normal"), tab, (canvas, box) => ControlPieces.Tab(canvas, box, PaperShade, foot, Umber.Fade(0.6f)));
        Add(Art.Ground("Tab", "hover"), tab, (canvas, box) => ControlPieces.Tab(canvas, box, new SKColor(0xFFFFF6DF), PaperShade, Vermilion));
        Add(Art.Ground("Tab", "chosen"), tab, (canvas, box) => ControlPieces.Tab(canvas, box, Vermilion, Oxblood, DarkGold));
        Add(Art.BarTrack, new(48, 24) { Slice = (8, 0) }, ControlPieces.BarTrack);
        Add(Art.BarFilling, new(48, 24) { Slice = (8, 0) }, ControlPieces.BarFill);
        Add(Art.Knob, new(56, 56), ControlPieces.Knob);
        Add(Art.Chip, new(80, 60) { Slice = 16 }, ControlPieces.Chip);
        Add(Art.ChipEdge, new(80, 60) { Slice = 16 }, ControlPieces.ChipEdge);
    }

    void AddMarks()
    {
        PictureInfo mark = new(64, 64);
        Add(Art.Close, mark, MarkPieces.Close);
        Add(Art.Arrow, mark, MarkPieces.Arrow);
        Add(Art.Check, mark, MarkPieces.Check);
        Add(Art.Diamond, mark, MarkPieces.Diamond);
        Add(Art.Alert, mark, MarkPieces.Alert);
        Add(Art.Seal, mark with { AnySize = true }, MarkPieces.Seal);
        Add(Art.Star, mark, (canvas, _) => MarkPieces.Star(canvas, isLit: true));
        Add(Art.StarOff, mark, (canvas, _) => MarkPieces.Star(canvas, isLit: false));
        Add(Art.Rule, new(512, 2), MarkPieces.Rule);
        Add(Art.Trail, new(512, 2), MarkPieces.Trail);
    }
}
