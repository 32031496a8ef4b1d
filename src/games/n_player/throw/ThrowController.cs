using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>
/// Two snowmen throw snow at each other over a hill, in turns. A head counts most, legs least; whoever has enough points
/// first wins. Whoever is hit falls apart and stands up again where he lies.
/// </summary>
public sealed partial class ThrowController : LevelController
{
    private const float MissDelay = 0.5f;
    private const float OverthrowDelay = 1;
    private const float SpentBallTime = 0.5f;
    private const float BotAimTime = 1;

    /// <summary>Seconds of the opening in which both greet.</summary>
    private const float FirstLook = 0.5f;
    private const float SecondLook = 1;

    private ThrowArena currentArena = null!;
    private float knockBackForcePercentage;

    public ThrowPlayer currentPlayer { get; private set; } = null!;

    public ThrowPlayer opposingPlayer => currentPlayer == redPlayer ? bluePlayer : redPlayer;

    /// <summary>The health bars tell it.</summary>
    protected override Goal goal => new(GoalKind.NoPoints);

    /// <summary>Points for a hit, and how hard it throws back.</summary>
    public void GetBodyPartHitValues(ThrowBodyPartType bodyPart, out int score, out float force)
    {
        (score, var range) = bodyPart switch
        {
            ThrowBodyPartType.Head => (scoreOnHeadHit, knockBackForceOnHeadHit),
            ThrowBodyPartType.Torso or ThrowBodyPartType.UpperArm or ThrowBodyPartType.LowerArm => (scoreOnUpperBody, knockBackForceOnTorsoHit),
            _ => (scoreOnLowerBody, knockBackForceOnLegHit),
        };
        force = TarselFramework.Lerpa(range, knockBackForcePercentage);
    }

    /// <summary>Begins with an opening of its own, which takes the countdown's place.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Physics2D.Gravity = new Vector2(0, -Fall);
        ThrowUser.instance.numberOfMatches++;
        ThrowUser.instance.Save();
        gameView.StopCountdown();
        gameCamera.SetFOV(cameraFovRange.X, 0);
        gameCanvas.ConfigureTouchFeedbackCalls(ThrowUser.instance.numberOfMatches, Side.Blue.IsComputer);
        if (Side.Blue.IsComputer)
        {
            gameBot.SetDifficulty(difficultySetting);
            gameBot.SetThrowLimits(gameInput.ThrowForceRange, gameInput.ThrowAngleRange);
        }

        CreateNewArena();
        RegisterEvents();
        PositionPlayers();
        Run(MatchStartCo());
    }

    protected override void Initialize()
    {
        base.Initialize();
        gameInput.SetInputActive(true);
        gameCanvas.HideKeys();
        ActivateCurrentPlayerTurn();
    }

    private void CreateNewArena()
    {
        var travels = gameView.Owner.Get<ThrowTravels>() ?? gameView.Owner.Add<ThrowTravels>();
        currentArena = travels.ChooseArena(gameArenasAvailable).Instantiate(Owner).Get<ThrowArena>()!;
    }

    private void RegisterEvents()
    {
        currentArena.OnBodyPartHitArena += () => gameEffects.bodyFallAudio.Play(randomPitch: 0.04f);
        gameInput.OnThrowForceUpdate += share =>
        {
            knockBackForcePercentage = share;
            gameCamera.SetTargetFOV(TarselFramework.Lerpa(cameraFovRange, share));
        };
        gameCamera.OnMovementCompleted += ActivateCurrentPlayerTurn;
        foreach (var player in new[] { redPlayer, bluePlayer })
        {
            player.OnProjectileThrown += OnProjectileThrown;
            player.OnProjectileHitFloor += OnProjectileHitFloor;
            player.OnProjectileHitPlayer += OnProjectileHitPlayer;
            player.OnPrepareThrow += () => gameEffects.prepareThrowAudio.Play();
            player.OnResetBodyPosition += () => gameEffects.playerResetAudio.Play();
        }

        foreach (var net in new[] { redSafeNet, blueSafeNet }) net.OnProjectileOverthrown += ball => OnProjectileOverthrown(ball, net.Top);
    }

    private void PositionPlayers()
    {
        foreach (var player in new[] { redPlayer, bluePlayer })
        {
            player.SetBodyPosition(Side.Blue.IsComputer
                ? currentArena.GetSpawnPositionByDifficulty(player.Player, difficultySetting)
                : currentArena.GetRandomSpawnPositionForPlayer(player.Player));
        }

        currentPlayer = Side.Blue.IsComputer || Randomness.Value <= 0.5f ? redPlayer : bluePlayer;
    }

    /// <summary>Both greet, the one who begins last.</summary>
    private IEnumerator MatchStartCo()
    {
        gameCamera.MoveCameraToTarget(opposingPlayer, FirstLook, triggerOnComplete: false);
        yield return Wait.Seconds(0.3f);
        opposingPlayer.StartWaveAnimation();
        yield return Wait.Seconds(0.75f);
        gameCamera.MoveCameraToTarget(currentPlayer, SecondLook, triggerOnComplete: false);
        yield return Wait.Seconds(0.8f);
        currentPlayer.StartWaveAnimation();
        yield return Wait.Seconds(2);
        Initialize();
    }

    private void ActivateCurrentPlayerTurn()
    {
        var snowball = currentPlayer.CreateSnowball();
        AllLookAt(snowball.Transform);
        gameEffects.startTurnAudio.Play();
        BeginTurn(currentPlayer.Player.Side);
        canTap = !Side.Blue.IsComputer || currentPlayer == redPlayer;
        if (!canTap) Run(ActivateBotTurn(snowball));
        else gameInput.ConfigureInputForPlayer(currentPlayer);
    }

    private IEnumerator ActivateBotTurn(ThrowSnowball projectile)
    {
        gameBot.SetDifficultyCalculated(difficultyCalculatedInverse);
        currentPlayer.PrepareToThrow();
        yield return Wait.Until(currentPlayer.IsThrowAnimationReady);
        var velocity = gameBot.CalculateThrowVelocity(projectile.Transform.Position2D, opposingPlayer.GetHeadPosition());
        yield return Wait.Seconds(BotAimTime);
        currentPlayer.UpdateThrowVelocity(velocity);
        currentPlayer.ThrowProjectile();
    }

    private void OnProjectileThrown(ThrowSnowball snowball)
    {
        canTap = false;
        gameCamera.SetSnowballTarget(snowball.snowballRigidbody);
        gameEffects.throwSnowballAudio.Play(randomPitch: 0.04f);
        opposingPlayer.face.Fear();
    }

    private void OnProjectileHitPlayer(ThrowHitData hit)
    {
        var part = hit.bodyPartHit!;
        var isHeadshot = part.BodyPart == ThrowBodyPartType.Head;
        gameCamera.SetFOV(cameraFovRange.X, 0.1f);
        gameCamera.SetPlayerTarget(opposingPlayer.BodyAnchor);
        gameEffects.CreatePlayerHitEffect(hit.hitPosition, hit.hitSurfaceNormal, isHeadshot);
        Haptic.HeavyFeedback();

        GetBodyPartHitValues(part.BodyPart, out var score, out var force);
        opposingPlayer.ProjectileHit(part);

        part.AddForceOnHit(hit.snowballVelocityNormal * force, hit.hitPosition);
        opposingPlayer.AddPushbackForce(force, forcePercentageAppliedUpwards, hit.hitPosition);

        // The other one's health is what is missing to the victory.
        var isDecided = AddPoints(currentPlayer.Player.Side, score);
        gameCanvas.UpdateHealthBar(opposingPlayer.Player, 1 - (float)GetPlayerScore(currentPlayer.Player) / scoreToWin);
        AllLookAt(opposingPlayer.head.Transform);
        currentPlayer.Cheer();
        ShowHit(hit.hitPosition, score, isHeadshot);
        hit.snowball.Owner.Destroy();
        if (isDecided) EndMatch(currentPlayer.Player.Side, MatchCompletedCo());
        else Run(WaitForRagdollToComplete());
    }

    private void OnProjectileHitFloor(ThrowHitData hit)
    {
        gameEffects.CreateSnowballHitEffect(hit.hitPosition, hit.hitSurfaceNormal);
        hit.snowball.Owner.Destroy();
        Miss(MissDelay);
    }

    private void OnProjectileOverthrown(ThrowSnowball snowball, float topOfNet)
    {
        snowball.ProjectileOverthrown();
        gameCamera.RemoveFollowTarget();
        Miss(OverthrowDelay);
        var place = snowball.Transform.Position2D;
        if (place.Y < topOfNet)
        {
            gameEffects.CreateSnowballHitEffect(place, new Vector2(-MathF.Sign(place.X), 0));
            snowball.Owner.Destroy();
        }
        else
        {
            TarselTween.DelayedCall(snowball.Owner, snowball.Owner.Destroy, SpentBallTime);
        }
    }

    private void Miss(float delay)
    {
        opposingPlayer.Cheer();
        Run(ChangePlayerTurnCo(moveCameraToPlayerDuration, delay));
    }

    private IEnumerator WaitForRagdollToComplete()
    {
        yield return opposingPlayer.WaitForRagdollSettle();
        yield return ChangePlayerTurnCo(0.15f, 0.1f);
    }

    private IEnumerator ChangePlayerTurnCo(float moveCameraDuration, float delay)
    {
        yield return Wait.Seconds(delay);
        currentPlayer = opposingPlayer;
        currentPlayer.ChangePlayerPhysics(false);
        currentArena.ResetCollisionVariables();
        gameCamera.SetFOV(cameraFovRange.X, moveCameraDuration);
        gameCamera.MoveCameraToTarget(currentPlayer, moveCameraDuration, triggerOnComplete: true);
    }

    /// <summary>First the loser is seen, then the winner.</summary>
    private IEnumerator MatchCompletedCo()
    {
        gameInput.SetInputActive(false);
        yield return Wait.Seconds(2);
        gameCamera.MoveCameraToTarget(currentPlayer, 1, triggerOnComplete: false);
        yield return Wait.Seconds(0.1f);
        currentPlayer.VictoryAnimation();
        gameEffects.gameFinishedAudio.Play();
        gameEffects.CreateVictoryEffect(currentPlayer.GetBodyPosition(), currentPlayer.Player.Side.Colors);
        yield return Wait.Seconds(1.5f);
    }
}
