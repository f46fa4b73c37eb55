namespace Orvanta.Kinetra.Look;

/// <summary>"i_unlock_* is drawn as theme_*, else as genre_*": a name that other drawings serve.</summary>
sealed class NameRule(string pattern, string[] drawings)
{
    readonly string start = pattern.Split('*')[0];
    readonly string? end = pattern.Contains('*') ? pattern.Split('*')[1] : null;

    /// <summary>Names written in full come first, then the longest pattern.</summary>
    public int Exactness => end is null ? int.MaxValue : pattern.Length;

    /// <summary>The drawings that may serve the name, best first; none when the rule is not about it.</summary>
    public IEnumerable<string> Apply(string name)
    {
        if (end is null)
            return name == pattern ? drawings : [];
        var isAboutIt = name.Length >= start.Length + end.Length
            && name.StartsWith(start, StringComparison.Ordinal)
            && name.EndsWith(end, StringComparison.Ordinal);
        if (!isAboutIt)
            return [];
        var rest = name[start.Length..^end.Length];
        return drawings.Select(drawing => drawing.Replace("*", rest));
    }
}
