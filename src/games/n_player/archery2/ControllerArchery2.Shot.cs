using System.Collections;

namespace Corvane.NPlayers.Archery2;

/// <summary>An arrow's way, and what everybody makes of it.</summary>
public sealed partial class ControllerArchery2
{
    private const int Bullseye = 10;
    private const float DefaultView = 5;
    private const float LandingView = 4.6f;
    private const float CameraHaste = 0.9f;

    /// <summary>Seconds in which an arrow in the very middle can be seen there.</summary>
    private const float MomentOfGlory = 0.25f;

    /// <summary>How far to the side and how high a score is shown, so that all of it can be seen.</summary>
    private const float TextReach = 1.6f;
    private const float HighestText = 2.1f;

    /// <summary>Share of the way to what the camera looks at: no more, or the bow would get below the scores.</summary>
    private const float CameraShare = 0.08f;

    /// <summary>Seconds for which a score is seen.</summary>
    private const float ScoreTime = 1.5f;

    private const float LeavingTime = 0.25f;

    private static readonly StringaTradotta Miss = new("Miss");

    /// <summary>Units a second.</summary>
    public float _arrowSpeed { get; set; } = 10;

    /// <summary>Height of the hill behind the washing line.</summary>
    public float Horizon { get; set; }

    private IEnumerator DoShootArrow()
    {
        canTap = false;
        var aim = new Vector3(AimPosition!.Value, Target.Distance);
        var landing = aim + WindDirection.ToVector3();
        AimPosition = null;
        var arrow = _currentArrow!;
        _currentArrow = null;
        arrow.Transform.SetParent(Transform);
        var seconds = Vector3.Distance(landing, arrow.Transform.Position) / _arrowSpeed;
        arrow.Shoot(aim, WindDirection.ToVector3(), Target.Transform.Scale.X, seconds);
        _windDisplay.Puff();
        _bow.PlayReleaseAnimation();
        Sounds.ArrowTravel.Play();
        Sounds.ArrowLaunch.Play(randomPitch: 0.04f);
        MoveCamera(landing.ToVector2(), LandingView, seconds * CameraHaste);
        yield return Wait.Seconds(seconds);

        arrow.Transform.Position = landing;
        var section = Target.GetSectionColliding(landing);
        Land(arrow, section);
        yield return Wait.Seconds(0.2f);

        var score = section?.Score ?? 0;
        if (score > 0) AddPoints(Turn, score);
        if (IsLastShot) EndMatch(ScoreTime);
        ShowScoreText(landing, section, score);
        Bystanders.Judge(score);
        yield return Wait.Seconds(ScoreTime - LeavingTime);

        // The last archer stays, to be seen when the match has ended.
        if (!IsLastShot) TarselTween.Muovi(_bow.Owner, HiddenBow, LeavingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        yield return Wait.Seconds(LeavingTime);

        if (!_arrowsOnTarget.Contains(arrow)) arrow.Hide();
        EndShot();
    }

    private void Land(Archery2Arrow arrow, Archery2TargetSection? section)
    {
        if (section is null)
        {
            Lose(arrow);
            Line.Feel(Mood.Hooray);
            _bow.Archer.Eyes.Show(Mood.Ouch, 1);
            return;
        }

        arrow.Hit();
        arrow.Transform.SetParent(Line.Sheet.Transform);
        _arrowsOnTarget.Add(arrow);
        (section.Score > 0 ? Sounds.BoardHit : Sounds.WoodHit).Play(randomPitch: 0.04f);
        Line.Feel(Mood.Ouch);
        _bow.Archer.Eyes.Show(section.Score > 1 ? Mood.Hooray : Mood.Ouch, 1);
        if (section.Score == 0) return;
        section.Sound?.Play();
        Effects.Sparkles(arrow.Transform.Position, section.Color.Base, 0.5f);
        _camera.Shake(section.Score == Bullseye ? 1 : 0.4f);
        if (section.Score == Bullseye) TarselTween.DelayedCall(Owner, LoseSheet, MomentOfGlory);
    }

    private void LoseSheet()
    {
        Line.LetGo();
        MoveCamera(Line.Ghost.Transform.Position2D, LandingView, 0.6f);
    }

    /// <summary>It flies on into the sky, or ends in the meadow.</summary>
    private void Lose(Archery2Arrow arrow)
    {
        Sounds.Miss.Play();
        if (arrow.Transform.Position.Y > Horizon)
        {
            arrow.FlyOn(0.8f);
            return;
        }

        arrow.Hit();
        Sounds.WoodHit.Play();
        Effects.Dust(arrow.Transform.Position, Palette.Leaf.Shade, 0.6f);
    }

    private void ShowScoreText(Vector3 point, Archery2TargetSection? section, int score)
    {
        var place = new Vector3(Math.Clamp(point.X, -TextReach, TextReach), MathF.Min(point.Y + 0.5f, HighestText), 0);
        if (score == 0) Effects.FloatingText(place, Miss, Palette.Plum, 0.7f);
        else Effects.FloatingText(place, $"+{score}", section!.Color, 0.85f);
        if (score == Bullseye) Effects.Confetti(point);
    }

    /// <summary>Goes nearer to a place and back again.</summary>
    private void MoveCamera(Vector2 place, float size, float seconds)
    {
        var from = new Vector3(_camera.Transform.Position2D, _camera.Size);
        TarselTween.Valore(_camera.Owner, from, new Vector3(place * CameraShare, size), seconds)
            .SetCancellaTweenSimili()
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnUpdate((Vector3 view) =>
            {
                _camera.Transform.Position2D = view.ToVector2();
                _camera.Size = view.Z;
            });
    }
}
