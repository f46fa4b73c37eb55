namespace Orvanta.Engine;

/// <summary>Answers everybody who asks for a way, some in each frame, so that a crowd never holds up the picture.</summary>
public sealed class PathFinder(EngineLog log)
{
    readonly Queue<PathRequester> waiting = [];

    public int AnswersPerFrame { get; set; } = 50;

    public void Update()
    {
        for (var left = Math.Min(AnswersPerFrame, waiting.Count); left > 0; left--)
        {
            try
            {
                waiting.Dequeue().Answer();
            }
            catch (Exception error)
            {
                log.Exception(error);
            }
        }
    }

    internal void Enqueue(PathRequester requester) => waiting.Enqueue(requester);
}
