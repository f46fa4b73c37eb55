namespace Orvanta.Core.Gachas;

/// <summary>Shows one prize that the server has granted.</summary>
public abstract class GachaPrizeView : Component
{
    protected GachaPrizesModel model = new();

    /// <summary>The view must stand in a scene already.</summary>
    public virtual void Setup(GachaPrizesModel prize)
    {
        model = prize;
        Show();
    }

    public void Show()
    {
        SetupJson();
        SetupValue();
        SetupHighlitght();
    }

    /// <summary>Shows what the prize is. Its payload names a registered template and never a file, whatever the server sends.</summary>
    protected abstract void SetupJson();

    protected virtual void SetupValue() { }

    protected virtual void SetupHighlitght() { }
}
