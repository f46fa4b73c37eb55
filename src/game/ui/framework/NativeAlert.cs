namespace Orvanta.Core;

/// <summary>The platform's own alert box. The game shows its popups instead, so there is never a callback to clear.</summary>
public static class NativeAlert
{
    public static void ClearAlertCallback() { }
}
