namespace Orvanta.Engine.Synthesis;

/// <summary>A recipe that cannot be played, and the field that its designer has to mend.</summary>
sealed class RecipeException(string field, string problem) : Exception($"{field}: {problem}")
{
    /// <summary>Reads what is written in a field, so that a fault in it carries the field's name.</summary>
    internal static T Read<T>(string field, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (FormatException error)
        {
            throw new RecipeException(field, error.Message);
        }
    }
}
