namespace Fenggu.Engine;

/// <summary>The instruments that a score can name.</summary>
public static class Orchestra
{
    public static IReadOnlyDictionary<string, Instrument> Instruments { get; } = new Dictionary<string, Instrument>
    {
        ["琴"] = new PluckedString(ring: 4.5f, brightness: 0.25f, place: 0.13f, body: 210),
        ["筝"] = new PluckedString(ring: 3.4f, brightness: 0.65f, place: 0.11f, body: 420),
        ["阮"] = new PluckedString(ring: 1.7f, brightness: 0.4f, place: 0.22f, body: 290),
        ["琵琶"] = new PluckedString(ring: 1.1f, brightness: 0.9f, place: 0.09f, body: 900),
        ["笛"] = new Wind([1, 0.42f, 0.36f, 0.16f, 0.18f, 0.11f, 0.09f, 0.06f, 0.05f, 0.03f],
            attack: 0.05f, breath: 0.2f, vibrato: 0.1f, edgeShare: 0.2f),
        ["箫"] = new Wind([1, 0.16f, 0.22f, 0.06f, 0.07f, 0.03f, 0.03f, 0.02f, 0.015f, 0.01f],
            attack: 0.12f, breath: 0.3f, vibrato: 0.08f, edgeShare: 0.14f),
        ["埙"] = new Wind([1, 0.06f, 0.06f, 0.02f, 0.015f], attack: 0.16f, breath: 0.26f, vibrato: 0.06f),
        ["笙"] = new Wind([1, 0.55f, 0.42f, 0.22f, 0.18f, 0.12f, 0.1f, 0.07f, 0.06f, 0.04f, 0.03f], attack: 0.45f, breath: 0.03f, vibrato: 0),
        ["角"] = new Wind([0.8f, 1, 0.85f, 0.6f, 0.42f, 0.26f, 0.15f, 0.08f, 0.04f], attack: 0.14f, breath: 0.1f, vibrato: 0.03f),
        ["钟"] = new StruckBody(5, [(1, 1, 1), (1.003f, .4f, .9f), (1.19f, .2f, .35f), (2.42f, .45f, .45f), (2.81f, .3f, .3f), (4.1f, .2f, .15f), (5.4f, .1f, .1f)], knock: 0.5f),
        ["磬"] = new StruckBody(2.2f, [(1, 1, 1), (1.52f, .12f, .4f), (2.76f, .3f, .3f), (5.4f, .12f, .1f)], knock: 0.4f),
        ["鼓"] = new StruckBody(0.9f, [(1, 1, 1), (1.59f, .6f, .5f), (2.14f, .5f, .35f), (2.65f, .35f, .25f), (3.6f, .25f, .15f)], knock: 2.4f, fall: 0.35f),
        ["板"] = new StruckBody(0.14f, [(1, 1, 1), (1.47f, .5f, .6f), (2.6f, .3f, .4f)], knock: 0.7f),
        ["锣"] = new StruckBody(5.5f, Clangour(22, spacing: 0.37f, fading: 0.55f), knock: 1.2f, fall: 0.09f),
        ["钹"] = new StruckBody(1.1f, Clangour(44, spacing: 0.29f, fading: 0.08f), knock: 7),
        ["金"] = new StruckBody(0.6f, Clangour(9, spacing: 0.61f, fading: 0.3f), knock: 2.5f),
        ["风"] = new Rush(glide: 0.4f, width: 0.25f, crest: 0.35f, crackle: 0),
        ["纸"] = new Rush(glide: 1.8f, width: 1, crest: 0.3f, crackle: 0.8f),
        ["众"] = new Rush(glide: 1.25f, width: 0.5f, crest: 0.25f, crackle: 0.35f),
        ["马"] = new Neigh(),
    };

    /// <summary>The crowded, unharmonious modes of a metal plate.</summary>
    static (float, float, float)[] Clangour(int count, float spacing, float fading) =>
        [.. Enumerable.Range(0, count).Select(n => (1 + n * spacing + 0.13f * MathF.Sin(n * n), MathF.Pow(n + 1, -fading), MathF.Pow(n + 1, -0.3f)))];
}
