namespace Orvanta.Kinetra.Modules.SpecialEvents;

/// <summary>The stages that an event can be at, as designers name them.</summary>
public enum eSpecialEventState { PENDING, COUNTING_DOWN, PENDING_REWARDS, FINISHED }

/// <summary>One event of one film, and what the player has answered.</summary>
public sealed class SpecialEventModel(SpecialEventStaticModel staticModel, int filmId)
{
    public int FilmId { get; } = filmId;

    public SpecialEventStaticModel StaticModel { get; } = staticModel;

    public IReadOnlyList<string> OptionIds { get; } = [.. staticModel.options];

    public string? SelectedOptionId { get; private set; }

    /// <summary>Server time; -1 until the event ends.</summary>
    public int EndTimestamp { get; private set; } = -1;

    public bool Done { get; private set; }

    public void SelectOption(string optionId)
    {
        if (OptionIds.Contains(optionId))
            SelectedOptionId = optionId;
        else
            Debug.LogError("Could not find any option with id " + optionId);
    }

    public void EndEvent(int endTimestamp) => (EndTimestamp, Done) = (endTimestamp, true);
}

/// <summary>An event that a film has behind it.</summary>
public sealed record FilmSpecialEventPersistentModel(string eventId, string optionId);
