/*
 * Counts down a block's lives as balls strike it, and breaks it when none are left. A collision
 * leads to HitBlock, which either blinks and recolours the block or hands it to Break, where a
 * power-up may drop, the collider goes off and timers hide the block and perhaps bring it back.
 * Activating the object is what restores it: OnEnabled rolls new lives and undoes what Break left
 * behind, using the references and size that OnCreated stored.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

/// <summary>A block of a layout, or one of those that guard a player's goal.</summary>
public sealed class BlockArkanoid : Component
{
    private Collider2D shape = null!;
    private Animator animator = null!;
    private Vector3 startingSize;
    private Tween? respawn;

    /// <summary>Least and most lives.</summary>
    public Vector2 startingLives { get; set; } = Vector2.One;

    public int livesLeft { get; private set; }

    public bool isLifeBlock { get; set; }

    public bool isUnbreakable { get; set; }

    /// <summary>Whom a life block guards.</summary>
    public PlayerArkanoid? playerIfLifeBlock { get; set; }

    public SceneObject? softBlockVisuals { get; set; }

    public SceneObject? hardBlockVisuals { get; set; }

    public SpriteRenderer? colorSprite { get; set; }

    /// <summary>For one life, two, and more.</summary>
    public IReadOnlyList<Color> colors { get; set; } = [];

    /// <summary>Studs for one life, two, and more.</summary>
    public IReadOnlyList<SceneObject> Studs { get; set; } = [];

    /// <summary>What is seen of it.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>Eyes that watch the balls, and fear the worst.</summary>
    public Eyes Eyes { get; set; } = null!;

    public float colorChangeDuration { get; set; }

    /// <summary>0 switches the bounce off.</summary>
    public float bounceAnimTime { get; set; }

    public float bounceAnimScale { get; set; }

    public Curve? bounceAnimCurve { get; set; }

    public float destroyDelay { get; set; }

    public void SetColor(bool isInstant)
    {
        // Two lives give index 1; three or more share index 2, so colors needs three entries.
        var index = livesLeft is 1 or 2 ? livesLeft - 1 : 2;
        for (var i = 0; i < Studs.Count; i++) Studs[i].Active = i == index;
        TarselTween.Colore(colorSprite!, colors[index], isInstant ? 0 : colorChangeDuration);
    }

    /// <summary>Stands again, with so many lives.</summary>
    public void ComeBack(int lives)
    {
        // Activation goes first, since OnEnabled rolls livesLeft and would overwrite a number set
        // before it.
        Owner.Active = true;
        livesLeft = lives;
    }

    /// <param name="player">Who struck it, and gets what it drops.</param>
    public void HitBlock(ControllerArkanoid game, PlayerArkanoid player)
    {
        // Unbreakable blocks count down too, even below zero, but the test further down keeps them
        // from breaking.
        livesLeft--;
        (isLifeBlock ? game.soundGoalkeeperBlockdestroyed : isUnbreakable ? game.soundBallhitHardBlock : game.soundBallHitStageBlock).Play();
        if (bounceAnimTime != 0)
        {
            // Measured from startingSize, not from the present scale, so hits in quick succession
            // do not make the block grow for good.
            TarselTween.Scala(Owner, startingSize * bounceAnimScale, bounceAnimTime)
                .SetCurvaAnimazione(bounceAnimCurve)
                .SetOnComplete(() => Transform.LocalScale = startingSize);
        }

        if (livesLeft < 1 && !isUnbreakable)
        {
            Break(game, player);
            return;
        }

        animator.Trigger("Blink");
        if (isLifeBlock || isUnbreakable) return;
        SetColor(isInstant: false);
    }

    public void GeneratePowerup(ControllerArkanoid game, PlayerArkanoid player)
    {
        // With a powerUpDropChance of 30, a draw of 29 goes on and a draw of 30 drops nothing.
        if (isLifeBlock || Randomness.Range(0, 100) >= game.powerUpDropChance) return;
        // The index serves as enum value and as place in powerUpPrefabs, so both orders must
        // match. A power ruled out by the checks below is not drawn again, so fewer drop than the
        // chance suggests.
        var chosen = ArkanoidRules.Choose(game.powerUpsArkanoidDropChanceForEachPower, Randomness.Range(0, 100));
        var power = (PowerUpsArkanoid.powerUpType)chosen;
        if (power == PowerUpsArkanoid.powerUpType.ResetHpBlock && player.GetLivesLeft() > 2) return;
        if (power == PowerUpsArkanoid.powerUpType.AttackEnemyHpBlock && player.opponent.GetLivesLeft() == 0) return;

        var dropped = game.powerUpPrefabs[chosen].Instantiate(Transform.Position, game.spawnedPowerUpsParent.Owner);
        dropped.Transform.LocalScale *= game.currentScale;
        // Moves toward the striker's own end: red's is on the left, so its x speed is negative.
        dropped.Get<Body2D>()!.Velocity = new Vector2(player.team == Player.RED ? -game.powerupFallSpeed : game.powerupFallSpeed, 0);
        game.soundPowerupSpawn.Play();
    }

    protected override void OnCreated()
    {
        shape = Get<Collider2D>()!;
        animator = Get<Animator>()!;
        startingSize = Transform.LocalScale;
    }

    protected override void OnEnabled()
    {
        // The cast cuts off decimals, hence the + 1: lives from 2 to 3 draw between 2 and 4, and
        // 3.7 gives 3.
        livesLeft = (int)Randomness.Range(startingLives.X, startingLives.Y + 1);
        // Cancelled before the scale is reset, or a bounce still under way could change it again.
        TarselTween.Cancella(Owner);
        TarselTween.Cancella(respawn);
        Transform.LocalScale = startingSize;
        shape.Enabled = true;
        animator.Trigger("Reset");
        if (isLifeBlock) return;
        Eyes.Mood = Mood.Awake;
        softBlockVisuals!.Active = !isUnbreakable;
        hardBlockVisuals!.Active = isUnbreakable;
        if (!isUnbreakable) SetColor(isInstant: true);
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (!contact.Object.TryGet(out BallArkanoid? ball)) return;
        // The guarded player takes over the ball first, so blocks it breaks afterwards drop
        // power-ups for that player, even if the opponent sent it.
        if (isLifeBlock) ball.SetLastPlayerHit(playerIfLifeBlock!);
        HitBlock(ball.game, ball.lastPlayerHit!);
    }

    private void Break(ControllerArkanoid game, PlayerArkanoid player)
    {
        GeneratePowerup(game, player);
        // Off at once, so no ball bounces off a dissolving block; the object itself stays active
        // for destroyDelay to show the animation.
        shape.Enabled = false;
        animator.Trigger("Dissolve");
        // Guards have no colorSprite and burst in their player's colour.
        var color = colorSprite?.Color ?? PlayerMethods.GetColor(playerIfLifeBlock!.team);
        Effects.Dust(Transform.Position, color, order: -1);
        Effects.Sparkles(Transform.Position, color, 0.8f, order: -1);
        Eyes.Mood = Mood.Ouch;
        // The timer hangs on game.Owner, not on the block, so OnEnabled has to cancel it through
        // the respawn field. Once the game is won, it leaves the block off.
        if (game.respawnBlocks) respawn = TarselTween.DelayedCall(game.Owner, () => Owner.Active = !game.gameWon, Randomness.Range(game.respawnBlocksTime));
        TarselTween.DelayedCall(Owner, () => Owner.Active = false, destroyDelay);
    }
}
