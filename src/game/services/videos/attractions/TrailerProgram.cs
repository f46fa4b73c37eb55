using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <param name="IsInProduction">The studio is really making this film.</param>
public sealed record Trailer(string Title, eThematicType Theme, eGenreStat Genre, bool IsInProduction);

/// <summary>Puts a reel of trailers together: the film that the studio is making, then films that it could make, no two alike.</summary>
public sealed class TrailerProgram(IFilmsSystem films, IThematicSystem themes, IGenresSystem genres, IFilmsNameService names, Random random)
{
    public List<Trailer> Draw(int count)
    {
        var reel = films.FilmsInProduction.Values.Take(count)
            .Select(film => new Trailer(film.Name, film.MainThematic, film.Genre, IsInProduction: true))
            .ToList();
        while (reel.Count < count)
        {
            var theme = PickUnseen(themes.Thematics.Keys, reel.Select(trailer => trailer.Theme));
            var genre = PickUnseen(genres.Genres.Keys, reel.Select(trailer => trailer.Genre));
            reel.Add(new Trailer(names.GetRandomName(genre, theme), theme, genre, IsInProduction: false));
        }
        return reel;
    }

    T PickUnseen<T>(IEnumerable<T> all, IEnumerable<T> seen) => random.Pick(all.Except(seen).DefaultIfEmpty(all.First()).ToList());
}
