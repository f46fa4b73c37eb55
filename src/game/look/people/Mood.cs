namespace Orvanta.Kinetra.Look;

/// <summary>What a face shows; each mood is a drawing "mood_…" in content/icons/people.</summary>
public enum Mood { Happy, Calm, Talking, Laughing, Wink, Shy, Surprised, Worried, Sad, Angry }

/// <summary>Reads the expressions that dialog scripts write, such as "ANGRY_02".</summary>
public static class Moods
{
    public static Mood FromExpression(string expression)
    {
        var word = expression.Split('_')[0];
        if (!int.TryParse(word, out _) && Enum.TryParse(word, true, out Mood mood))
            return mood;
        return word.ToUpperInvariant() switch
        {
            "TALK" => Mood.Talking,
            "LAUGH" => Mood.Laughing,
            "SURPRISE" => Mood.Surprised,
            "WORRY" => Mood.Worried,
            "IDLE" => Mood.Calm,
            _ => Mood.Happy,
        };
    }
}
