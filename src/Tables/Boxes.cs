namespace Fenggu.Tables;

/// <summary>The commonest values of cells, boxed once: a save reads some 300,000 cells on the frame.</summary>
public static class Boxes
{
    static readonly object True = true, False = false;
    static readonly object[] Small = [.. Enumerable.Range(0, 256).Cast<object>()];

    public static object Of(bool value) => value ? True : False;

    public static object Of(int value) => (uint)value < Small.Length ? Small[value] : value;
}
