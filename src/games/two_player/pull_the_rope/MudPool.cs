namespace Corvane.Lumira.PullTheRope;

/// <summary>The pool between the pullers. It grows when a round takes long, so that every round has an end.</summary>
public sealed class MudPool : Component
{
    private float roundTime;

    /// <summary>Seconds before it begins to grow, and from then until it is largest.</summary>
    public float patience { get; set; }

    public float growingTime { get; set; }

    /// <summary>Its radius at first.</summary>
    public float smallest { get; set; }

    /// <summary>Its radius at last.</summary>
    public float largest { get; set; }

    /// <summary>Radius of the pool in its picture.</summary>
    public float pictureRadius { get; set; }

    /// <summary>Where whoever has lost looks out of the mud: always as near to its lower edge.</summary>
    public Transform Swamp { get; set; } = null!;

    public AudioClip GrowingSound { get; set; } = null!;

    public float Radius => float.Lerp(smallest, largest, Math.Clamp((roundTime - patience) / growingTime, 0, 1));

    public void Shrink()
    {
        roundTime = 0;
        Swamp.LocalPosition = Vector3.Zero;
        TarselTween.Scala(Owner, smallest / pictureRadius, 0.3f);
    }

    /// <summary>Lets a frame of the round pass.</summary>
    public void Grow()
    {
        var wasGrowing = roundTime > patience;
        roundTime += Clock.Delta;
        if (roundTime <= patience) return;
        if (!wasGrowing) GrowingSound.Play();
        Transform.LocalScale = new Vector3(Radius / pictureRadius);
        Swamp.LocalPosition = new Vector3(0, smallest - Radius, 0);
    }
}
