namespace Orvanta.Kinetra.Modules.Films;

/// <summary>The length of one film. A new one begins as long as the film that was started last.</summary>
public sealed class FilmLengthSubController(IFilmLengthService lengths, IPreferences preferences)
{
    const string LastLengthKey = "FILM_LENGTH";

    public FilmLengthModel Model { get; private set; } = new();

    public void Initialize() => SetLength((eFilmLengthType)preferences.GetInt(LastLengthKey));

    public void SetLength(eFilmLengthType lengthType) => Model = lengths.GetLength(lengthType);

    internal void Remember() => preferences.SetInt(LastLengthKey, (int)Model.Type);

    /// <summary>Preferences don't travel with a save. Where they can't be right, the shortest length that fits is taken.</summary>
    internal void StretchToHold(int focusPoints)
    {
        if (!Holds(Model))
            Model = Enum.GetValues<eFilmLengthType>().Select(lengths.GetLength).FirstOrDefault(Holds) ?? Model;

        bool Holds(FilmLengthModel length) => length.Type != eFilmLengthType.UNKNOWN && length.MaximumFocusPoints >= focusPoints;
    }
}
