using Corvane.NPlayers.Throw;

/// <summary>Snowmen are hit everywhere and from all sides.</summary>
public sealed class RagdollTests
{
    private const float Stillness = 0.5f;

    [Fact]
    public void WhoeverIsHitFallsStaysInsideLiesStillAndStandsUpWhole()
    {
        var game = Match.Open<ThrowController>("50_THROW", cpu: false);
        Match.PlayUntil(() => game.canTap);
        foreach (var man in new[] { game.redPlayer, game.bluePlayer })
        {
            var start = man.Transform.Position2D;
            for (var hit = 0; hit < 24; hit++)
            {
                man.SetBodyPosition(start);
                var part = man.bodyParts[hit % 3];
                Hit(game, man, part, Rotations.Direction(180 + 15 * hit % 180));
                Match.Play(4);
                foreach (var fallen in man.bodyParts)
                {
                    var body = fallen.BodyPartRigidbody;
                    Assert.True(MathF.Abs(body.Position.X) < ThrowTemplate.NetPlace && body.Position.Y > ThrowArenaTemplate.Floor, $"{hit}: {fallen.BodyPart} at {body.Position}");
                    Assert.True(body.Velocity.Length() < Stillness, $"{hit}: {fallen.BodyPart} moves at {body.Velocity}.");
                }

                var lies = man.GetBodyPosition().X;
                man.ChangePlayerPhysics(false);
                Match.Play(0.5f);
                Assert.Equal(Math.Clamp(lies, -man.Room, man.Room), man.Transform.Position.X, 0.01f);
                Assert.Equal(man.Transform.Position.X, man.GetHeadPosition().X, 0.15f);
                Assert.Equal(2.1f, man.GetHeadPosition().Y - man.Transform.Position.Y, 0.1f);
            }
        }
    }

    private static void Hit(ThrowController game, ThrowPlayer man, ThrowBodyPart part, Vector2 way)
    {
        game.GetBodyPartHitValues(part.BodyPart, out _, out var force);
        var point = part.BodyPartRigidbody.Position - 0.4f * way;
        man.ChangePlayerPhysics(true);
        man.ProjectileHit(part);
        part.AddForceOnHit(way * force, point);
        man.AddPushbackForce(force, game.forcePercentageAppliedUpwards, point);
        man.Run(man.WaitForRagdollSettle());
    }
}
