namespace Orvanta.Kinetra.Server;

/// <summary>Says where the player is: the country that this computer is set up for.</summary>
static class CountryEndpoint
{
    const string Unknown = "ND";

    public static Task AnswerAsync(HttpContext http)
    {
        http.Response.ContentType = "application/json; charset=utf-8";
        return http.Response.WriteAsync(Json.Write(new { status = "200", countryCode = Country() }));
    }

    /// <summary>The "GB" of a locale such as "en_GB.UTF-8".</summary>
    static string Country()
    {
        var locale = Environment.GetEnvironmentVariable("LC_ALL") ?? Environment.GetEnvironmentVariable("LANG") ?? "";
        var country = locale.Split('.', '@')[0].Split('_').Last();
        return country.Length == 2 && country.All(char.IsAsciiLetterUpper) ? country : Unknown;
    }
}
