using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.PullTheRope;

/// <summary>An ostrich at one end of the rope.</summary>
public sealed class Puller : Component
{
    private const float Flight = 0.3f;

    /// <summary>Seconds with its head down in the mud.</summary>
    private const float Dive = 0.35f;

    /// <summary>From a clear lead on, it gloats and the other one is afraid, as long as a slight one is left.</summary>
    private const float ClearLead = 0.5f;
    private const float SlightLead = 0.25f;

    private const float TapVolume = 0.5f;

    private Vector3[] legStartingPos = [];
    private float footDistance;
    private bool isMovingLeg;

    public Player player { get; set; }

    public Figure Head { get; set; } = null!;

    /// <summary>Body, neck and head, which move with the rope.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>The feet, which step after the body.</summary>
    public Transform[] Legs { get; set; } = [];

    /// <summary>What looks out of the mud.</summary>
    public Figure Periscope { get; set; } = null!;

    public Particles SweatEffect { get; set; } = null!;

    public AudioClip playerTapSoundEffect { get; set; } = null!;

    public ColorRamp Colors { get; set; } = null!;

    public Particles MudSplash { get; set; } = null!;

    public AudioClip FlopSound { get; set; } = null!;

    /// <summary>Distance from the head at which the feet start a step.</summary>
    public float maxDistanceBetweenHeadAndLegs { get; set; }

    public float legMovementValue { get; set; }

    public float legMovementAnimationLength { get; set; }

    /// <summary>The feet follow the body, one after the other.</summary>
    public void MoveLegs()
    {
        var away = Transform.Position.Y + footDistance - Legs[0].Position.Y;
        if (isMovingLeg || MathF.Abs(away) <= maxDistanceBetweenHeadAndLegs) return;
        isMovingLeg = true;
        var step = MathF.CopySign(legMovementValue, away);
        Step(Legs[0], step, () => Step(Legs[1], step, () => isMovingLeg = false));
    }

    public void Pull()
    {
        playerTapSoundEffect.Play(randomPitch: 0.08f, volume: TapVolume, channel: 1, playOnEmptyChannel: true);
        SweatEffect.Play();
        Head.Squash();
    }

    /// <summary>Ready to begin.</summary>
    public void Stamp()
    {
        Head.Squash();
        foreach (var leg in Legs) Effects.Dust(leg.Position, Palette.Floors.Butter.Pattern, 1);
    }

    /// <summary>Both glare, until one of them has a clear lead.</summary>
    /// <param name="lead">1 with the other one in the mud, -1 when it is there itself.</param>
    public void Feel(float lead)
    {
        var (gloats, isAfraid) = (Head.Eyes.Mood == Mood.Hooray, Head.Eyes.Lids is null);
        Head.Eyes.Mood = lead > (gloats ? SlightLead : ClearLead) ? Mood.Hooray : Mood.Awake;
        Head.Eyes.Lids = -lead > (isAfraid ? SlightLead : ClearLead) ? null : Colors.Shade;
    }

    public void Win()
    {
        Head.Eyes.Mood = Mood.Hooray;
        Effects.Confetti(Head.Transform.Position);
    }

    /// <summary>Lands in the pool on its belly, and looks about for help.</summary>
    public void Flop()
    {
        Head.Eyes.Mood = Mood.Ouch;
        foreach (var leg in Legs) Fly(leg.Owner, leg.Position.Y - Look.Transform.Position.Y);
        Fly(Look, 0).SetOnComplete(() =>
        {
            Look.Active = false;
            foreach (var leg in Legs) leg.Owner.Active = false;
            FlopSound.Play();
            MudSplash.Play();
            Camera.Main!.Shake(2);
            TarselTween.DelayedCall(Owner, LookOut, Dive);
        });
    }

    public void ResetPlace()
    {
        TarselTween.Cancella(Look, TweenKind.Muovi);
        Look.Transform.LocalPosition = Vector3.Zero;
        Look.Active = true;
        Periscope.Owner.Active = false;
        Head.Eyes.Mood = Mood.Awake;
        for (var i = 0; i < Legs.Length; i++)
        {
            TarselTween.Cancella(Legs[i].Owner, TweenKind.Muovi);
            Legs[i].Position = legStartingPos[i];
            Legs[i].Owner.Active = true;
        }

        isMovingLeg = false;
    }

    protected override void OnCreated()
    {
        legStartingPos = [.. Legs.Select(leg => leg.Position)];
        footDistance = Legs[0].Position.Y - Transform.Position.Y;
    }

    private static Tween Fly(SceneObject part, float y) =>
        TarselTween.MuoviY(part, y, Flight).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetCancellaTweenSimili();

    private void LookOut()
    {
        Periscope.Owner.Active = true;
        Periscope.Squash();
    }

    private void Step(Transform leg, float step, Action completed) =>
        TarselTween.MuoviY(leg.Owner, leg.Position.Y + step, legMovementAnimationLength).SetOnComplete(completed);
}
