namespace Orvanta.Engine;

/// <summary>The keys that anything in the game listens to.</summary>
public enum Key
{
    /// <summary>Also a phone's back key.</summary>
    Escape,
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Home,
    End,
    Space,
    A,
    D,
    One,
    Two,
    Three,
    F1,

    /// <summary>Ctrl+A, C, X and V, or what the desktop has in their place.</summary>
    SelectAll,
    Copy,
    Cut,
    Paste,
}
