using System.Collections;

namespace Corvane.Lumira.RockPaperScissors;

/// <summary>It snips. Under a rock it does the splits.</summary>
public sealed class ScissorsHead : PuppetHead
{
    public const int Snips = 3;
    public const float SnipTime = 0.17f;

    private const float Shut = 2;
    private const float Ajar = 15;
    private const float Wide = 30;
    private const float Splits = 84;
    private const float SplitsTime = 0.35f;
    private const float Flat = -0.42f;

    private Vector3 screwPlace;

    public Transform screw { get; set; } = null!;

    /// <summary>The blades, which turn about the screw.</summary>
    public Transform left { get; set; } = null!;

    public Transform right { get; set; } = null!;

    /// <summary>What circles around a head that was hit.</summary>
    public SceneObject stars { get; set; } = null!;

    public override float work => Snips * SnipTime;

    /// <summary>Degrees of each blade from the middle.</summary>
    private float Opening
    {
        get;
        set
        {
            field = value;
            left.LocalAngle = value;
            right.LocalAngle = -value;
        }
    }

    public override void Strike() => Run(Snip());

    public override IEnumerator Suffer(PuppetHead by)
    {
        figure.Eyes.Mood = Mood.Ouch;
        figure.Stretch = Flat;
        screw.LocalPosition = screwPlace * (1 + Flat);
        stars.Active = true;
        Open(Splits, SplitsTime, TipoCurvaAnimazione.BounceOut);
        yield break;
    }

    public override void Recover()
    {
        base.Recover();
        TarselTween.Cancella(Owner, TweenKind.Valore);
        Opening = Ajar;
        screw.LocalPosition = screwPlace;
        stars.Active = false;
    }

    protected override void OnCreated() => screwPlace = screw.LocalPosition;

    private IEnumerator Snip()
    {
        for (var snip = 0; snip < Snips; snip++)
        {
            Open(Shut, 0.4f * SnipTime);
            yield return Wait.Seconds(SnipTime / 2);
            Open(snip < Snips - 1 ? Wide : Ajar, 0.4f * SnipTime);
            yield return Wait.Seconds(SnipTime / 2);
        }
    }

    private void Open(float degrees, float seconds, TipoCurvaAnimazione curve = TipoCurvaAnimazione.Smooth) =>
        TarselTween.Valore(Owner, Opening, degrees, seconds).SetCurvaAnimazione(curve).SetOnUpdate((float value) => Opening = value);
}
