namespace Orvanta.Kinetra.UI;

/// <summary>Makes the signs over the city fade or step aside, so that none peeps out from under this part of the interface.</summary>
public sealed class KeepsSignsAway : Component, ILateUpdated
{
    public void LateUpdate(float delta)
    {
        var part = (UIObject)Object;
        Engine.Interface.Signs.Reserve(this, Interface.PlaceOf(part.Canvas!, part).MapRect(part.Rect.Bounds));
    }

    protected override void OnDisable() => Engine.Interface.Signs.Leave(this);
}
