using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>One step on the way to a new film. The poster, the summary and the costs around it are the menu's.</summary>
public abstract class CreateAFilmStep : NavigationSubmenu
{
    /// <summary>The step has changed the film.</summary>
    public event Action? onPresetSet;

    public FilmController Film { get; private set; } = null!;

    /// <summary>The key of the text that tells what to do first, for as long as the step isn't ready.</summary>
    public abstract string Obstacle { get; }

    protected ICreateAFilmMenuEventsListener listener { get; private set; } = null!;

    public abstract UIObject Build();

    public virtual void SetData(FilmController film, ICreateAFilmMenuEventsListener listener) => (Film, this.listener) = (film, listener);

    protected void ReportChange() => onPresetSet?.Invoke();

    protected override void DisposeInternal() => onPresetSet = null;
}
