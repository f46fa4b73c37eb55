namespace Orvanta.Engine;

/// <summary>Something that an animator can show: a walk, a wave, the opening of a chest.</summary>
/// <param name="Length">Seconds; null for a state that runs until another is played.</param>
/// <param name="Next">What follows by itself.</param>
public sealed record AnimatorState(string Name, float? Length = null, string? Next = null)
{
    /// <summary>Moves whatever the animator moves, frame by frame; people's limbs are posed when they are drawn instead.</summary>
    public Action<Animator, float>? Apply { get; init; }
}
