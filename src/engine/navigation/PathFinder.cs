using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Serves path requests from a queue, a few in each frame, so that a crowd never stalls a frame.</summary>
public sealed class PathFinder(EngineLog log)
{
    readonly Queue<PathRequester> waiting = [];
    readonly List<Vector3> points = [];

    public int AnswersPerFrame { get; set; } = 50;

    public void Update()
    {
        for (var left = Math.Min(AnswersPerFrame, waiting.Count); left > 0; left--)
        {
            try
            {
                waiting.Dequeue().Answer(points);
            }
            catch (Exception error)
            {
                log.Exception(error);
            }
        }
    }

    internal void Enqueue(PathRequester requester) => waiting.Enqueue(requester);
}
