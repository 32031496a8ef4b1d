using System.Collections;

namespace Corvane.NPlayers.BadBison;

/// <summary>The coyote behind the boomerang. It peeps out from behind a rock, waves and throws.</summary>
public sealed class BanditBadBison : Component
{
    private const float PeepTime = 0.25f;
    private const float ThrowTime = 0.12f;
    private const float ThrowAngle = -75;
    private const float WarningTime = 1;

    /// <summary>How far it is down when it hides.</summary>
    private const float Hidden = 0.85f;

    /// <summary>From the middle of the line to where it stands.</summary>
    public float Distance { get; set; }

    /// <summary>Seconds for which it enjoys its throw.</summary>
    public float delayBetweenThrowAndLeavingScreen { get; set; }

    /// <summary>All of it that comes up from behind the rock.</summary>
    public SceneObject Look { get; set; } = null!;

    public SceneObject Arm { get; set; } = null!;

    public SceneObject Boomerang { get; set; } = null!;

    /// <summary>Comes with it, above its rock.</summary>
    public Transizione warning { get; set; } = null!;

    public AudioClip boomerangSfx { get; set; } = null!;

    public void Appear(bool isRightSide, float delay)
    {
        Owner.Active = true;
        Transform.LocalPosition = Transform.LocalPosition with { X = isRightSide ? Distance : -Distance };
        Transform.LocalScale = new Vector3(isRightSide ? 1 : -1, 1, 1);
        warning.Appari();
        TarselTween.DelayedCall(Owner, () => warning.Scompari(), WarningTime);
        Run(Throw(delay));
    }

    private IEnumerator Throw(float delay)
    {
        Boomerang.Active = true;
        Arm.Transform.LocalAngle = 0;
        boomerangSfx.Play();
        TarselTween.MuoviY(Look, 0, PeepTime).SetFrom(new Vector3(0, -Hidden, 0)).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(delay);
        Boomerang.Active = false;
        TarselTween.RuotaZ(Arm, -ThrowAngle, ThrowTime);
        yield return Wait.Seconds(delayBetweenThrowAndLeavingScreen);
        TarselTween.MuoviY(Look, -Hidden, PeepTime).SetLocalCoordinate().SetOnComplete(() => Owner.Active = false);
    }
}
