namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The slow to and fro of a crane.</summary>
sealed class SwingingArm : Component, IUpdated
{
    const float Middle = -60, Reach = 55, Pace = .25f;

    public void Update(float delta) => Transform.Yaw = Middle + Reach * (float)Math.Sin(Engine.Time.Now * Pace);
}
