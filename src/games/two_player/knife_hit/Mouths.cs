namespace Corvane.Lumira.KnifeHit;

/// <summary>Gives a face the mouth that goes with its eyes.</summary>
public sealed class Mouths : Component
{
    private SceneObject? shown;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>The mouth of each <see cref="Mood"/>, where there is one.</summary>
    public SceneObject?[] Pictures { get; set; } = [];

    protected override void OnLateFrame()
    {
        var mouth = Pictures[(int)Eyes.Shown];
        if (mouth == shown) return;
        if (shown is not null) shown.Active = false;
        if (mouth is not null) mouth.Active = true;
        shown = mouth;
    }
}
