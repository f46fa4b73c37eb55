namespace Orvanta.Engine;

/// <summary>Makes an object and all below it fade, refuse presses or let them through, together.</summary>
public sealed class CanvasGroup : Component
{
    float alpha = 1;

    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value)
                return;
            alpha = value;
            if (IsAlive && Object is UIObject owner)
                owner.Moved();
        }
    }

    /// <summary>Whether the controls below react.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether presses stop here or reach what lies behind.</summary>
    public bool BlocksPointer { get; set; } = true;
}
