namespace Corvane.Lumira.Sumo;

/// <summary>The rope around the ring. Those in the bath pull it tighter when a bout takes long.</summary>
public sealed class Rope : Component
{
    private static readonly Vector3 RopeCorner = new(1.35f, 2.75f, 0);

    private float boutTime;

    /// <summary>Seconds of a bout before they begin.</summary>
    public float patience { get; set; }

    /// <summary>Seconds from the widest rope to the tightest.</summary>
    public float tighteningTime { get; set; }

    /// <summary>As a share of the widest.</summary>
    public float tightest { get; set; }

    /// <summary>The rope's ends, which a wrestler must not cross.</summary>
    public Transform north { get; set; } = null!;

    public Transform south { get; set; } = null!;

    public Figure[] pullers { get; set; } = [];

    /// <summary>From each of them to the rope.</summary>
    public LineRenderer[] cords { get; set; } = [];

    /// <summary>On their heads, unless there is something to cheer.</summary>
    public SceneObject[] towels { get; set; } = [];

    public AudioClip heave { get; set; } = null!;

    public bool IsTightening => boutTime > patience;

    public void Loosen()
    {
        boutTime = 0;
        TarselTween.Scala(Owner, 1, 0.3f);
    }

    /// <summary>Lets a frame of the bout pass.</summary>
    public void Pull()
    {
        var wasTightening = IsTightening;
        boutTime += Clock.Delta;
        if (!IsTightening) return;
        if (!wasTightening) Heave();
        Transform.LocalScale = new Vector3(float.Lerp(1, tightest, Math.Min((boutTime - patience) / tighteningTime, 1)));
    }

    public void Cheer()
    {
        foreach (var puller in pullers) puller.Eyes.Show(Mood.Hooray, 1.2f);
        foreach (var towel in towels) TarselTween.Salta(towel, new Vector3(0, 1.3f, 0), 0.9f).SetLocalCoordinate();
    }

    protected override void OnLateFrame()
    {
        for (var i = 0; i < cords.Length; i++)
        {
            var hands = pullers[i].Transform.Position;
            cords[i].SetPoints(hands, Transform.LocalScale.X * RopeCorner * new Vector3(MathF.Sign(hands.X), MathF.Sign(hands.Y), 0));
        }
    }

    private void Heave()
    {
        heave.Play(volume: 0.6f);
        foreach (var puller in pullers) puller.Squash();
    }
}
