namespace Corvane.Lumira.Carrom;

/// <summary>Steps back until the whole board is in view.</summary>
public sealed class CarromCamera : Component
{
    private const float NearestSize = 15;
    private const float Step = 0.5f;

    public Camera _camera { get; set; } = null!;

    public Transform _cameraLimitLeft { get; set; } = null!;

    public Transform _cameraLimitRight { get; set; } = null!;

    public Transform _cameraLimitTop { get; set; } = null!;

    public Transform _cameraLimitBottom { get; set; } = null!;

    public bool _updateCameraSize { get; private set; }

    protected override void OnCreated()
    {
        _camera.Size = NearestSize;
        _updateCameraSize = true;
    }

    protected override void OnFrame()
    {
        if (!_updateCameraSize) return;
        _camera.Size += Step;
        _updateCameraSize = !(Sees(_cameraLimitLeft) && Sees(_cameraLimitRight) && Sees(_cameraLimitTop) && Sees(_cameraLimitBottom));
    }

    private bool Sees(Transform limit)
    {
        var place = _camera.WorldToScreen(limit.Position) / Screen.Size;
        return place is { X: > 0 and < 1, Y: > 0 and < 1 };
    }
}
