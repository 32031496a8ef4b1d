using Corvane.NPlayers.Throw;
using Corvane.Shared.NPlayers;

public sealed class RagdollTests
{
    [Fact]
    public void Probe()
    {
        EngineLoop.Reset();
        Physics2D.Gravity = new Vector2(0, -14);
        var root = new SceneObject("Root");
        AddGround(root, new Vector2(0, -0.5f), new Vector2(20, 1));
        AddGround(root, new Vector2(-3.3f, 5), new Vector2(1, 20));
        AddGround(root, new Vector2(1.5f, 5), new Vector2(1, 20));
        var man = ThrowPlayerTemplate.Build(root, Player.RED);
        man.Ground = new Vector2(-2.2f, -1.4f);
        man.SetBodyPosition(new Vector2(-1.9f, 0));
        Match.Play(0.1f);
        Randomness.Seed(1);
        var times = new List<float>();
        var worst = 0f;
        for (var hit = 0; hit < 300; hit++)
        {
            var part = man.bodyParts[Randomness.Range(0, man.bodyParts.Length)];
            var way = Rotations.Direction(Randomness.Range(0f, 360f));
            var point = part.BodyPartRigidbody.Position - way * 0.3f;
            man.ChangePlayerPhysics(true);
            man.FallApart(part);
            var force = Randomness.Range(1.5f, 5f);
            part.AddForceOnHit(way * force, point);
            man.AddPushbackForce(force, 0.7f, point);
            var start = Clock.Now;
            var settled = -1f;
            for (var t = 0f; t < 4; t += 1 / 60f)
            {
                EngineLoop.PlayFrame();
                if (man.IsRagdollSettled()) { if (settled < 0) settled = Clock.Now - start; }
                else settled = -1;
            }
            times.Add(settled < 0 ? 99 : settled);
            if (settled is < 0 or > 2) File.AppendAllText("/tmp/throw/out.txt", "\n" + $"{hit} {part.BodyPart} f{force:0.0} {settled:0.00} " + string.Join(" ", man.bodyParts.Select(p => $"{p.BodyPart}{p.BodyPartRigidbody.Position:0.00} v{p.BodyPartRigidbody.Velocity.Length():0.00} w{p.BodyPartRigidbody.AngularVelocity:0}")));
            worst = MathF.Max(worst, man.bodyParts.Max(p => MathF.Abs(p.BodyPartRigidbody.Position.X + 0.9f)));
            man.ChangePlayerPhysics(false);
            Match.Play(0.5f);
        }
        times.Sort();
        File.AppendAllText("/tmp/throw/out.txt", "\n" + $"median {times[150]:0.00} p90 {times[270]:0.00} p99 {times[297]:0.00} max {times[299]:0.00} out {worst}");
        Assert.Fail();
    }

    private static void AddGround(SceneObject root, Vector2 at, Vector2 size)
    {
        var ground = new SceneObject("Ground", root) { Layer = Layers.Get("Ground") };
        ground.Transform.Position2D = at;
        ground.Add<BoxCollider2D>(box => { box.Size = size; box.Material = new Material2D(1); });
    }
}
