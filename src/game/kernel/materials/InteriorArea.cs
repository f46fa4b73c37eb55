namespace Orvanta.Core;

/// <summary>The inside of a building: the trigger on the same object.</summary>
public sealed class InteriorArea : Component, ITriggerListener
{
    public void OnTriggerEnter(SceneObject visitor) => visitor.Get<InteriorMaterialChanger>()?.OnEnterArea(this);

    public void OnTriggerExit(SceneObject visitor) => visitor.Get<InteriorMaterialChanger>()?.OnExitArea(this);
}
