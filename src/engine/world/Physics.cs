using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Answers what a ray or a place touches. Nothing in the studio falls or bounces.</summary>
public static class Physics
{
    extension(World world)
    {
        /// <summary>The nearest object on a layer that a ray hits.</summary>
        public SceneObject? Raycast(Ray ray, string layer)
        {
            var nearest = float.MaxValue;
            SceneObject? found = null;
            foreach (var collider in world.Colliders)
            {
                if (collider.Object.Layer != layer || collider.Hit(ray) is not { } distance || distance >= nearest)
                    continue;
                (nearest, found) = (distance, collider.Object);
            }
            return found;
        }

        /// <summary>All objects whose boxes are within a distance of a point, and all visitors who are.</summary>
        public List<SceneObject> Overlap(Vector3 point, float radius) =>
        [
            .. from collider in world.Colliders where collider.Contains(point, radius) select collider.Object,
            .. from visitor in world.Triggers.Visitors
               where Vector3.Distance(visitor.Transform.Position, point) <= radius
               select visitor.Object,
        ];
    }
}
