namespace Orvanta.Engine;

/// <summary>A control that the player works: it reacts only while it and all groups around it say so.</summary>
public abstract class Control : Component
{
    bool isInteractable = true;

    public bool Interactable
    {
        get => isInteractable;
        set
        {
            if (isInteractable == value)
                return;
            isInteractable = value;
            Repaint();
        }
    }

    protected bool CanReact
    {
        get
        {
            for (var at = isInteractable ? Object : null; at is not null; at = at.Parent)
                if (at.Get<CanvasGroup>() is { Interactable: false })
                    return false;
            return isInteractable;
        }
    }

    /// <summary>Whatever paints this control shows another state now.</summary>
    protected void Repaint()
    {
        if (IsAlive && Object is UIObject owner)
            owner.Repaint();
    }
}
