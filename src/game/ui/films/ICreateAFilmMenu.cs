namespace Orvanta.Kinetra.UI;

/// <summary>The menu in which a film is put together; what can be chosen there depends on the money at hand.</summary>
public interface ICreateAFilmMenu
{
    bool IsVisible { get; }

    void Refresh();
}
