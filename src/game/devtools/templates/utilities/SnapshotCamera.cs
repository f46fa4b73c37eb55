namespace Orvanta.Core.Utils;

/// <summary>Takes a small picture of the world with the camera on its object, which is switched on for the exposure only.</summary>
public sealed class SnapshotCamera : Component, IUpdated
{
    Camera _camera = null!;
    float _elapsedTime;
    bool _isOpen;

    /// <summary>How many times smaller than the window the picture is; 0 counts as 1.</summary>
    public int resolutionDownsampling { get; init; } = 1;

    /// <summary>Seconds.</summary>
    public float exposureTime { get; init; }

    public required CameraTexture targetTexture { get; init; }

    public void TakeSnapshot() => (_camera.IsEnabled, _isOpen, _elapsedTime) = (true, true, 0);

    void IUpdated.Update(float delta)
    {
        if (!_isOpen)
            return;
        if (_elapsedTime < exposureTime)
        {
            _elapsedTime += delta;
            return;
        }
        _camera.Render();
        _camera.IsEnabled = _isOpen = false;
    }

    protected override void OnAwake()
    {
        var size = Engine.Screen.Size / Math.Max(1, resolutionDownsampling);
        (targetTexture.Width, targetTexture.Height) = ((int)MathF.Round(size.X), (int)MathF.Round(size.Y));
        _camera = Get<Camera>()!;
        (_camera.IsEnabled, _camera.TargetTexture) = (false, targetTexture);
    }
}
