namespace Orvanta.Core;

/// <summary>A door, whose animator knows how it opens and closes.</summary>
public sealed class DoorView : Component
{
    public const string OPEN_ANIM = "open";
    public const string CLOSE_ANIM = "close";

    public void Open() => Play(OPEN_ANIM);

    public void Close() => Play(CLOSE_ANIM);

    /// <summary>A door that is open already isn't opened again.</summary>
    void Play(string state)
    {
        if (Get<Animator>() is { } animator && animator.State.Name != state)
            animator.Play(state);
    }
}
