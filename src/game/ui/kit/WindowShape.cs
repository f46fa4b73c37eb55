namespace Orvanta.Kinetra.UI;

/// <summary>Tells an element whether the window is wide or tall: when the element appears, and whenever the window is resized.</summary>
public sealed class WindowShape(Action<bool> adapt) : Component
{
    protected override void OnEnable()
    {
        Engine.Screen.Resized += Adapt;
        Adapt();
    }

    protected override void OnDisable() => Engine.Screen.Resized -= Adapt;

    void Adapt() => adapt(Engine.Screen.IsLandscape);
}
