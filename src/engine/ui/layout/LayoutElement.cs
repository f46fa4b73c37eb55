namespace Orvanta.Engine;

/// <summary>Tells the layout around an object what it wants, where its content alone can't.</summary>
public sealed class LayoutElement : Component
{
    float? preferredWidth;
    float? preferredHeight;
    float grow;
    bool isIgnored;

    public float? PreferredWidth
    {
        get => preferredWidth;
        set => Set(ref preferredWidth, value);
    }

    public float? PreferredHeight
    {
        get => preferredHeight;
        set => Set(ref preferredHeight, value);
    }

    /// <summary>Its share of the space that is left over.</summary>
    public float Grow
    {
        get => grow;
        set => Set(ref grow, value);
    }

    /// <summary>Placed by its own rectangle, as if there were no layout.</summary>
    public bool IsIgnored
    {
        get => isIgnored;
        set => Set(ref isIgnored, value);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (IsAlive && Object is UIObject owner)
            owner.LayoutChanged();
    }
}
