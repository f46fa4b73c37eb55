/*
 * Moves a pedestrian from corner to corner of the town's blocks. ChooseNext sets a leg between the
 * points from and to, and Update walks it by raising way, asking for the next leg when this one is
 * used up. The Y of the 2D vectors is the world's Z.
 */
using System.Numerics;
using static Orvanta.Kinetra.Look.CityMeasures;

namespace Orvanta.Kinetra.Look;

/// <summary>Strolls around a block and now and then crosses the street.</summary>
sealed class SampleWalker : Component, IUpdated
{
    readonly Random random;
    readonly float speed, lane;
    (int X, int Z) block;
    (int X, int Z) corner;
    Vector2 from, to;
    float way;

    public SampleWalker(Random random)
    {
        this.random = random;
        speed = 1.15f + random.NextSingle() * .4f;
        lane = random.NextSingle() * 1.7f - .85f;
        block = (random.Next(-1, 2), random.Next(-1, 2));
        corner = (random.Next(2) * 2 - 1, random.Next(2) * 2 - 1);
        to = Place();
        ChooseNext();
        way = random.NextSingle() * Vector2.Distance(from, to);
    }

    public void Update(float delta)
    {
        way += speed * delta;
        var length = Vector2.Distance(from, to);
        if (way >= length)
        {
            // The distance walked beyond the corner carries over into the next leg.
            way -= length;
            ChooseNext();
        }
        var direction = Vector2.Normalize(to - from);
        var at = from + direction * way + new Vector2(-direction.Y, direction.X) * lane;
        // IEEERemainder gives the offset from the middle of the nearest block, so anything beyond
        // half a block is street.
        var isOnStreet = MathF.Abs(MathF.IEEERemainder(at.X, BlockPitchX)) > BlockWidth / 2
            || MathF.Abs(MathF.IEEERemainder(at.Y, BlockPitchZ)) > BlockDepth / 2;
        Transform.LocalPosition = new Vector3(at.X, isOnStreet ? StreetLevel : 0, at.Y);
        Transform.Yaw = float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Y));
    }

    void ChooseNext()
    {
        from = to;
        var goesAlongX = random.Next(2) == 0;
        var crosses = random.Next(4) == 0;
        // Crossing enters the next block, and the flip below picks its near side: block 0, corner
        // 1 becomes block 1, corner -1. At the edge of town the walker follows its own block
        // instead.
        if (crosses && goesAlongX && Math.Abs(block.X + corner.X) <= 2)
            block.X += corner.X;
        else if (crosses && !goesAlongX && Math.Abs(block.Z + corner.Z) <= 3)
            block.Z += corner.Z;
        if (goesAlongX)
            corner.X = -corner.X;
        else
            corner.Z = -corner.Z;
        to = Place();
    }

    Vector2 Place() => new(
        block.X * BlockPitchX + corner.X * (BlockWidth - PavementWidth) / 2,
        block.Z * BlockPitchZ + corner.Z * (BlockDepth - PavementWidth) / 2);
}
