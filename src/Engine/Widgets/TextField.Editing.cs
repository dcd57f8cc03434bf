using System.Text;

namespace Fenggu.Engine;

public partial class TextField
{
    string value = "";
    int caret, selectedFrom;

    /// <summary>Setting it raises nothing.</summary>
    public string Value
    {
        get => value;
        set
        {
            if (this.value == value) return;
            this.value = value;
            MoveCaret(value.Length, select: false);
        }
    }

    /// <summary>The most characters the player may enter.</summary>
    public int MaxLength { get; set; } = 200;

    /// <summary>The player changed the text.</summary>
    public Action<string>? Changed { get; set; }

    public string Selection => value.Substring(SelectionStart, Math.Abs(caret - selectedFrom));

    int SelectionStart => Math.Min(caret, selectedFrom);

    internal void Type(string text)
    {
        var start = SelectionStart;
        var rest = value.Remove(start, Selection.Length);
        var room = MaxLength - rest.EnumerateRunes().Count();
        var typed = string.Concat(text.EnumerateRunes().Where(rune => !Rune.IsControl(rune)).Take(room));
        var before = value;
        value = rest.Insert(start, typed);
        composing = "";
        MoveCaret(start + typed.Length, select: false);
        if (value != before) Changed?.Invoke(value);
    }

    /// <returns>Whether the key is the field's: all are but the function keys.</returns>
    internal bool Edit(KeyPress press)
    {
        if (composing != "") return true;
        var input = stage!.Input;
        switch (press)
        {
            case { Key: Key.Left or Key.Right, Shift: false } when Selection != "":
                MoveCaret(SelectionStart + (press.Key == Key.Left ? 0 : Selection.Length), select: false);
                break;
            case { Key: Key.Left or Key.Right }: MoveCaret(Beside(press.Key == Key.Left ? -1 : 1), press.Shift); break;
            case { Key: Key.Home or Key.End }: MoveCaret(press.Key == Key.Home ? 0 : value.Length, press.Shift); break;
            case { Key: Key.Backspace or Key.Delete }: Erase(press.Key == Key.Backspace ? -1 : 1); break;
            case { Key: Key.A, Control: true }:
                selectedFrom = 0;
                caret = value.Length;
                Redraw();
                break;
            case { Key: Key.C, Control: true } when Selection != "": input.Clipboard.Text = Selection; break;
            case { Key: Key.X, Control: true } when Selection != "": input.Clipboard.Text = Selection; Type(""); break;
            case { Key: Key.V, Control: true }: Type(input.Clipboard.Text); break;
            case { Key: Key.Tab }: input.Focus = NextField(); break;
            case { Key: Key.Escape or Key.Enter }: input.Focus = null; break;
        }
        return press.Key is not (Key.F11 or Key.F12);
    }

    bool IsBetweenCharacters(int index) => index == value.Length || !char.IsLowSurrogate(value[index]);

    int Beside(int direction)
    {
        var index = Math.Clamp(caret + direction, 0, value.Length);
        return IsBetweenCharacters(index) ? index : Math.Max(0, index + direction);
    }

    void Erase(int direction)
    {
        if (Selection == "") caret = Beside(direction);
        Type("");
    }

    void MoveCaret(int index, bool select)
    {
        caret = index;
        caretLit = true;
        if (!select) selectedFrom = index;
        Redraw();
    }

    TextField NextField()
    {
        var fields = stage!.Root.ActiveDescendants().OfType<TextField>().Where(other => other.IsUsable).ToList();
        return fields[(fields.IndexOf(this) + 1) % fields.Count];
    }
}
