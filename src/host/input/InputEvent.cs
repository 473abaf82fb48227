namespace Kavora.Host;

public enum InputKind : byte
{
    Down,
    Move,
    Up,
    Wheel,
    Key,
    Text,
    Composing,
}

public enum Key : byte
{
    None,
    Back,
    Space,
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Home,
    End,
}

/// <summary>One thing that the player did. Places are design pixels from the top left; a wheel's steps stand in Y.</summary>
public readonly record struct InputEvent(InputKind Kind, float X = 0, float Y = 0, Key Key = Key.None, string Text = "");
