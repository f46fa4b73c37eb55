using System.Numerics;

namespace Orvanta.UnitWalk;

/// <summary>
/// Works out where everybody is, on whatever threads are free between one frame and the next. It has its own copy of all legs
/// and its own list of results, so that nobody waits for anybody. What is left undone when the results are wanted is done by
/// whoever wants them.
/// </summary>
sealed class UnitWalkJob(Transform[] units) : IThreadPoolWorkItem
{
    /// <summary>Fewer units than this are not worth waking another thread for.</summary>
    const int BatchSize = 256;

    readonly UnitWalkSegment[] segments = new UnitWalkSegment[units.Length];
    readonly Place[] places = new Place[units.Length];

    /// <summary>Units that were led elsewhere since the job began: what it finds for them counts no more.</summary>
    readonly bool[] isOverruled = new bool[units.Length];

    double time;
    int count;
    int unclaimedBatches;
    int unfinishedBatches;

    public void Schedule(ReadOnlySpan<UnitWalkSegment> current, double time)
    {
        for (var slot = 0; slot < current.Length; slot++)
            if (isOverruled[slot])
                (segments[slot], isOverruled[slot]) = (current[slot], false);
        (this.time, count) = (time, current.Length);
        unfinishedBatches = (count + BatchSize - 1) / BatchSize;
        var helpers = Math.Min(unfinishedBatches, Environment.ProcessorCount) - 1;
        // From here on others may take part, even one who was called in an earlier frame and comes late.
        Volatile.Write(ref unclaimedBatches, unfinishedBatches);
        for (; helpers > 0; helpers--)
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    public void Overrule(int slot) => isOverruled[slot] = true;

    /// <summary>Moves everybody to where the job has found them.</summary>
    public void Complete()
    {
        Execute();
        var wait = new SpinWait();
        while (Volatile.Read(ref unfinishedBatches) > 0)
            wait.SpinOnce(sleep1Threshold: -1);

        for (var slot = 0; slot < count; slot++)
        {
            ref readonly var place = ref places[slot];
            if (!place.IsWalking || isOverruled[slot])
                continue;
            units[slot].Position = place.Position;
            if (place.Tangent != Vector3.Zero)
                units[slot].Rotation = place.Tangent.ToLookRotation();
        }
        count = 0;
    }

    public void Execute()
    {
        int batch;
        while ((batch = Interlocked.Decrement(ref unclaimedBatches)) >= 0)
        {
            var start = batch * BatchSize;
            for (var slot = start; slot < Math.Min(start + BatchSize, count); slot++)
                places[slot] = Find(segments[slot]);
            Interlocked.Decrement(ref unfinishedBatches);
        }
    }

    Place Find(in UnitWalkSegment segment)
    {
        if (!segment.IsLive)
            return default;
        if (segment.isCurve == 0)
            return new Place(true, segment.GetPositionAt(time), Vector3.Zero);
        var (position, tangent) = segment.GetCurveAt(time);
        return new Place(true, position, tangent);
    }

    readonly record struct Place(bool IsWalking, Vector3 Position, Vector3 Tangent);
}
