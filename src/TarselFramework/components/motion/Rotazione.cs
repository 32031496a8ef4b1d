/// <summary>Spins its object: steadily or, with a curve, a full turn each cycle.</summary>
public sealed class Rotazione : Component
{
    private const float DegreesPerUnit = 100;

    private Quaternion start;
    private float progress;
    private bool playingOneShot;

    public bool isPlaying { get; set; } = true;

    /// <summary>Hundreds of degrees a second about each axis; with a curve, the axis of the full turns.</summary>
    public Vector3 rotazione { get; set; } = Vector3.UnitZ;

    /// <summary>About the object's own axes, else about the world's.</summary>
    public bool coordinateLocali { get; set; } = true;

    /// <summary>Spins on while the game stands still.</summary>
    public bool timeIndipendent { get; set; } = true;

    public Curve? curva { get; set; }

    /// <summary>Turns a second along the curve.</summary>
    public float velocita { get; set; } = 1;

    /// <summary>One turn along the curve.</summary>
    public void PlayOneShot()
    {
        if (curva is null)
        {
            Log.Warning("Rotazione: usa una curva di animazione!");
            return;
        }

        if (progress > 0) Transform.LocalRotation = start;
        progress = 0;
        playingOneShot = true;
    }

    protected override void OnFrame()
    {
        if (!isPlaying && !playingOneShot) return;
        var seconds = timeIndipendent ? Clock.RealDelta : Clock.Delta;
        if (curva is null) Turn(Rotations.FromAngles(rotazione * DegreesPerUnit * seconds));
        else FollowCurve(curva, seconds);
    }

    private void FollowCurve(Curve curve, float seconds)
    {
        if (progress == 0) start = Transform.LocalRotation;
        progress += seconds * velocita;
        Transform.LocalRotation = start;
        Turn(Rotations.Around(rotazione, 360 * curve.Evaluate(MathF.Min(progress, 1))));
        if (progress < 1) return;
        progress = 0;
        playingOneShot = false;
    }

    private void Turn(Quaternion turn)
    {
        if (coordinateLocali) Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * turn);
        else Transform.Rotation = Quaternion.Normalize(turn * Transform.Rotation);
    }
}
