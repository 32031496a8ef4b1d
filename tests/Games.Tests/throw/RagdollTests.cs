using Corvane.NPlayers.Throw;
using Corvane.Shared.NPlayers;

/// <summary>Snowmen are hit from all sides, and stand up again.</summary>
public sealed class RagdollTests
{
    [Fact]
    public void Probe()
    {
        var game = Match.Open<ThrowController>("14_THROW", cpu: false);
        Match.Play(4);
        var man = game.redPlayer;
        var times = new List<float>();
        var log = new List<string>();
        for (var hit = 0; hit < 300; hit++)
        {
            var part = man.bodyParts[hit % 3];
            var way = Rotations.Direction(Randomness.Range(180f, 300f));
            game.GetBodyPartHitValues(part.BodyPart, out _, out var force);
            force *= Randomness.Range(1, 1.5f);
            var point = part.BodyPartRigidbody.Position - way * 0.4f;
            man.ChangePlayerPhysics(true);
            man.ProjectileHit(part);
            part.AddForceOnHit(way with { Y = MathF.Abs(way.Y) } * force, point);
            man.AddPushbackForce(force, game.forcePercentageAppliedUpwards, point);
            man.Run(man.WaitForRagdollSettle());
            var settled = -1f;
            var frames = 0;
            for (; frames < 240; frames++)
            {
                EngineLoop.PlayFrame();
                if (frames == 90) log.AddRange(man.bodyParts.Where(p => p.BodyPartRigidbody.Velocity.Length() > 0.3f || MathF.Abs(p.BodyPartRigidbody.AngularVelocity) > 60).Select(p => $"LATE {part.BodyPart} {p.BodyPart} {p.BodyPartRigidbody.Position:0.0} v{p.BodyPartRigidbody.Velocity:0.0} w{p.BodyPartRigidbody.AngularVelocity:0}"));
                if (!man.IsRagdollSettled()) settled = -1;
                else if (settled < 0) settled = frames / 60f;
            }

            times.Add(settled < 0 ? 99 : settled);
            var state = string.Join(" ", man.bodyParts.Select(p => $"{p.BodyPart}{p.BodyPartRigidbody.Position:0.00} v{p.BodyPartRigidbody.Velocity.Length():0.00} w{p.BodyPartRigidbody.AngularVelocity:0}"));
            if (settled is < 0 or > 1.8f) log.Add($"{hit} {part.BodyPart} f{force:0.0} {settled:0.00} {state}");
            if (man.bodyParts.Any(p => MathF.Abs(p.BodyPartRigidbody.Position.X) > 6.6f || p.BodyPartRigidbody.Position.Y < ThrowArenaTemplate.Floor)) log.Add($"{hit} OUT {state}");
            man.ChangePlayerPhysics(false);
            Match.Play(0.4f);
        }

        foreach (var k in new[] { 0, 1, 2 })
        {
            var own = times.Where((_, i) => i % 3 == k).Order().ToList();
            log.Add($"{man.bodyParts[k].BodyPart} median {own[50]:0.00} p90 {own[90]:0.00} max {own[^1]:0.00}");
        }

        File.WriteAllLines("/tmp/throw/out.txt", log);
        Assert.Fail();
    }
}
