namespace Orvanta.Kinetra.Modules.Films;

/// <summary>A film that the studio makes.</summary>
public sealed class FilmController(FilmModel model)
{
    public FilmModel model { get; } = model;

    public int ID => model.id;
}

public sealed class FilmModel(int id)
{
    public int id { get; } = id;
}
