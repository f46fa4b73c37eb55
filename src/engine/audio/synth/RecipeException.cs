namespace Orvanta.Engine.Synthesis;

/// <summary>A recipe that cannot be played, and the field that its designer has to mend.</summary>
sealed class RecipeException(string field, string problem) : Exception($"{field}: {problem}");
