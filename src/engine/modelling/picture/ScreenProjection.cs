/*
 * Projects each corner of a placed model to a pixel and works out its light, split into a part
 * that is always there and a sun part that ScreenBand later weighs with the shadow. Figures are
 * the exception: their shadow is looked up once at the feet and goes straight into the first part.
 * Models may be projected in parallel, since the maps are only read, but these must be complete by
 * then, lamps included. Width and height are those of the enlarged picture.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Turns placed models into what the camera sees, and lights their corners as the window's shaders do.</summary>
sealed class ScreenProjection(LotCamera camera, int width, int height, HeightMap shadows, GroundLight ground, LotLight light)
{
    /// <summary>
    /// Lifts a surface a little when it is compared with the map, so that it does not shade itself:
    /// at height 2 it stays lit below a cell of 2.1, but not below one of 2.2.
    /// </summary>
    const float ShadowBias = .13f;

    readonly Matrix4x4 viewProjection = camera.ViewProjection;
    readonly float distance = camera.Distance;

    public ScreenMesh Project(PlacedMesh model)
    {
        // A step towards the sun, or people would stand in their own shadow.
        var feet = shadows.ToGrid(model.Foot + LotLight.ToSun with { Y = 0 });
        // One stands for full sun, open sky and no lamp.
        var lightAtFeet = model.Light == LightSource.Feet ? ground.At(feet.X, feet.Y) : Vector3.One;
        var corners = new ScreenCorner[model.Positions.Length];
        // A mesh without corners keeps these reversed limits, so every band skips it.
        float top = float.MaxValue, bottom = float.MinValue;
        for (var i = 0; i < corners.Length; i++)
        {
            var (ambient, sun) = Light(model, i, lightAtFeet);
            corners[i] = Project(model.Positions[i], model.Normals[i], ambient, sun);
            top = MathF.Min(top, corners[i].Pixel.Y);
            bottom = MathF.Max(bottom, corners[i].Pixel.Y);
        }

        return new ScreenMesh(model.Mesh, corners, model.Light, top, bottom);
    }

    ScreenCorner Project(Vector3 position, Vector3 normal, Vector3 ambient, Vector3 sun)
    {
        var clip = Vector4.Transform(new Vector4(position, 1), viewProjection);
        var nearness = 1 / clip.W;
        // Rows count downwards while clip space points up, hence the minus. With clip.X = 10 and
        // clip.W = 20 the column is 1.5 / 2, three quarters of the width.
        var pixel = new Vector2((1 + clip.X * nearness) / 2 * width, (1 - clip.Y * nearness) / 2 * height);

        // Depth is measured in camera distances, so the haze keeps its place in the picture when
        // the camera moves away. It may be negative here.
        var haze = (clip.W / distance - LotLight.HazeStart) / LotLight.HazeLength;
        // Looked up a little outside the wall, or the wall would shade itself.
        var shadow = shadows.ToGrid(position + normal * .14f);
        // Everything is scaled by nearness, also the 1 that becomes Ambient.W, from which the band
        // recovers the distance.
        return new ScreenCorner(
            pixel, new Vector4(ambient, 1) * nearness, new Vector4(sun, shadow.X) * nearness,
            new Vector4(shadow.Y, shadow.Z + ShadowBias, haze, 0) * nearness);
    }

    (Vector3 Ambient, Vector3 Sun) Light(PlacedMesh model, int corner, Vector3 lightAtFeet)
    {
        Vector3 color = model.Colors[corner], normal = model.Normals[corner];
        // Maps normal.Y from -1..1 to 0..1: a roof takes the sky's light, an underside the bounce,
        // a wall half of each.
        var sky = color * Vector3.Lerp(light.Bounce, light.Sky, normal.Y / 2 + .5f);
        var sun = color * light.Sun;
        var facing = MathF.Max(Vector3.Dot(normal, LotLight.ToSun), 0);
        var height = MathF.Max(model.Positions[corner].Y, 0);
        // The kind of light goes before the surface, so ground and figures ignore what their
        // vertices say.
        return model.Light switch
        {
            LightSource.Ground => (sky, sun * facing),
            LightSource.Feet => (LightPerson(color, normal, sky * (.86f + .14f * MathF.Min(height, 1)), lightAtFeet), Vector3.Zero),
            _ => (Surface)model.Mesh.Vertices[corner].Surface switch
            {
                Surface.Scenery => (color * .82f, color * .22f),
                Surface.Window => ByLamps(color * .86f, color * .2f, LotLight.Lamplight * (.6f + .4f * color.X)),
                Surface.Glass => (color * .86f, color * .2f),
                Surface.Glow => (color * 1.04f, Vector3.Zero),
                Surface.Leaf => (sky * NearGround(height), sun * (facing * .7f + .22f)),
                Surface.Spotlit => ByLamps(sky * NearGround(height), sun * facing, color * LotLight.FilmLight * (.74f + .3f * facing)),
                _ => (sky * NearGround(height), sun * facing),
            },
        };
    }

    Vector3 LightPerson(Vector3 color, Vector3 normal, Vector3 sky, Vector3 atFeet)
    {
        // Light wraps a little around the body: a side at right angles to the sun still gets .15.
        var facing = MathF.Max(Vector3.Dot(normal, LotLight.ToSun) * .85f + .15f, 0);
        var lamps = color * LotLight.Lamplight * (.8f + .2f * normal.Y);
        // Lamps replace daylight by their share: with atFeet.Z at .25 and Lamps at 1, three
        // quarters come from the lamps.
        return Vector3.Lerp(sky + color * light.Sun * facing * atFeet.X, lamps, (1 - atFeet.Z) * light.Lamps);
    }

    (Vector3 Ambient, Vector3 Sun) ByLamps(Vector3 ambient, Vector3 sun, Vector3 lamps) =>
        (Vector3.Lerp(ambient, lamps, light.Lamps), sun * (1 - light.Lamps));

    /// <summary>Walls are darker towards the ground.</summary>
    static float NearGround(float height) => .8f + .2f * MathF.Min(height * .55f, 1);
}
