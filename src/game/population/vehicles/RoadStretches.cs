using System.Numerics;

namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>The parts of a road that paths are put together from.</summary>
static class RoadStretches
{
    extension(IRoadView road)
    {
        public Vector3 Start => road.GetPosition(road.StartNodeIndex);

        public Vector3 End => road.GetPosition(road.EndNodeIndex);

        /// <summary>From the start to the node closest to a point.</summary>
        public List<Vector3> UpTo(Vector3 point) => road.CalculatePath(road.StartNodeIndex, road.FindClosestNode(point));

        /// <summary>From the node closest to a point to the end.</summary>
        public List<Vector3> OnFrom(Vector3 point) => road.CalculatePath(road.FindClosestNode(point), road.EndNodeIndex);
    }
}
