namespace Fenggu.Game;

/// <summary>A label and its value on one line. Put several into a `Grid` or a column.</summary>
public sealed class Field : HBox
{
    public Field(string label, object? value = null, float labelWidth = 0) : this(label, new Text($"{value}"), labelWidth) { }

    /// <summary>With any node as the value: a link, a bar, stars.</summary>
    public Field(string label, Node content, float labelWidth = 0) : base(gap: 22)
    {
        Label = Add(new Text(label, 36, Theme.Faded) { Wrap = false, MinWidth = labelWidth });
        Content = Add(content is Text or ProgressBar ? content.Grown() : content);
    }

    public Text Label { get; }

    public Node Content { get; }

    /// <summary>The text of a plain value; it may carry marks.</summary>
    public string Value { get => ((Text)Content).Value; set => ((Text)Content).Value = value; }

    public void ShowCost(int needed, int owned) => Value = owned.Against(needed);

    /// <summary>A figure now and afterwards: green when it rises, red when it falls.</summary>
    public void ShowChange(int before, int after) =>
        Value = before == after ? $"{before}" : $"{before} → {$"{after}".Colored(after > before ? Theme.Jade : Theme.Vermilion)}";
}
