namespace Orvanta.Kinetra.UI;

/// <summary>Shows at the top of the screen how many builders are free.</summary>
public interface IBuildersHeaderWidget
{
    void Refresh();
}
