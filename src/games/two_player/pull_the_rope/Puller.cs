using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.PullTheRope;

/// <summary>An ostrich at one end of the rope.</summary>
public sealed class Puller : Component
{
    private const float Flight = 0.3f;

    /// <summary>Seconds with its head down in the mud.</summary>
    private const float Dive = 0.35f;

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

    public Particles MudSplash { get; set; } = null!;

    public AudioClip FlopSound { get; set; } = null!;

    /// <summary>At which the feet start a step.</summary>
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
        playerTapSoundEffect.Play(randomPitch: 0.08f, channel: 1, playOnEmptyChannel: true);
        SweatEffect.Play();
        Head.Squash();
    }

    public void Win() => Head.Eyes.Mood = Mood.Hooray;

    /// <summary>Lands in the pool on its belly, and looks about for help.</summary>
    public void Flop()
    {
        Head.Eyes.Mood = Mood.Ouch;
        TarselTween.MuoviY(Look, 0, Flight).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(() =>
        {
            Look.Active = false;
            foreach (var leg in Legs) leg.Owner.Active = false;
            FlopSound.Play();
            MudSplash.Play();
            Camera.Main!.Shake(2);
            TarselTween.DelayedCall(Owner, () =>
            {
                Periscope.Owner.Active = true;
                Periscope.Squash();
            }, Dive);
        });
    }

    public void ResetPlace()
    {
        TarselTween.Cancella(Look, TipoTween.Muovi);
        Look.Transform.LocalPosition = Vector3.Zero;
        Look.Active = true;
        Periscope.Owner.Active = false;
        Head.Eyes.Mood = Mood.Awake;
        for (var i = 0; i < Legs.Length; i++)
        {
            TarselTween.Cancella(Legs[i].Owner, TipoTween.Muovi);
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

    private void Step(Transform leg, float step, Action completed) =>
        TarselTween.MuoviY(leg.Owner, leg.Position.Y + step, legMovementAnimationLength).SetOnComplete(completed);
}
