namespace Fenggu.Engine;

/// <summary>The keys the game listens to. `Key.Digit0 + n` is the digit n.</summary>
public enum Key
{
    None, Escape, Enter, Space, Tab, Backspace, Delete,
    Left, Right, Up, Down, Home, End, PageUp, PageDown, Plus, Minus,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    A, C, V, X, F11, F12,
}

/// <param name="Repeat">Sent again because the key is held. Bound keys and shortcuts ignore it.</param>
public readonly record struct KeyPress(Key Key, bool Shift = false, bool Control = false, bool Repeat = false);

public enum DragPhase { Began, Moved, Ended }

/// <summary>One step of a drag, in canvas units; `ToLocal` turns the points into a node's own.</summary>
public readonly record struct Drag(DragPhase Phase, Vector2 Start, Vector2 Point, Vector2 Delta);

public interface IClipboard
{
    string Text { get; set; }
}

sealed class MemoryClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
