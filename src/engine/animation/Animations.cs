namespace Orvanta.Engine;

/// <summary>The animators that have something to do in each frame.</summary>
sealed class Animations
{
    readonly List<Animator> running = [];

    public void Add(Animator animator)
    {
        if (!running.Contains(animator))
            running.Add(animator);
    }

    public void Update()
    {
        for (var i = running.Count - 1; i >= 0; i--)
            if (!running[i].Advance())
                running.RemoveAt(i);
    }
}
