using Corvane.Lumira.Turret;
using Corvane.Shared.NPlayers;

/// <summary>The first ball may be shot at once.</summary>
internal sealed class TurretMatch : BareMatch
{
    public TurretMatch(bool againstComputer = false, Difficulty difficulty = Difficulty.Medium)
    {
        Game = Open<ControllerTurret>(TurretTemplate.Build, againstComputer, difficulty);
        Play(0.1f);
        Game.DisableStartInfo();
    }

    public ControllerTurret Game { get; }

    public GroundScript Ground => Game.gameGround;

    /// <summary>Throws a ball from a place.</summary>
    public BulletTurret Throw(BulletTurret.BulletTypes type, Vector2 from, Vector2 velocity, Player owner = Player.RED)
    {
        var template = Ground.bulletPrefabForEachGround[Array.IndexOf(Ground.bulletTypeForEachGround, type)];
        var ball = template.Instantiate(Game.Owner, item =>
        {
            item.Transform.Position2D = from;
            item.Get<Body2D>()!.Velocity = velocity;
            item.Get<BulletTurret>()!.game = Game;
            item.Get<BulletTurret>()!.ownerPlayer = owner;
        });
        return ball.Get<BulletTurret>()!;
    }

    /// <summary>Drops a ball onto a turret.</summary>
    public void Hit(PlayerTurret turret)
    {
        Throw(BulletTurret.BulletTypes.normal, turret.Transform.Position2D + new Vector2(-1.5f, 5), new Vector2(0, -20), turret.player);
        Play(0.5f);
    }

    /// <summary>The height at which the wool ends now.</summary>
    public float TopAt(float x) =>
        Physics2D.RaycastAll(new Vector2(x, 20), -Vector2.UnitY).First(hit => hit.Collider.Owner == Ground.Owner || hit.Collider.Owner == Ground.Base).Point.Y;
}
