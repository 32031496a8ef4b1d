using Corvane.Lumira.Pool;

public sealed class PoolTests : IDisposable
{
    private readonly ControllerPool pool = Match.Open<ControllerPool>("12_POOL", cpu: false);

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void HardShotsNeitherStickNorLeaveTheTable()
    {
        Match.PlayUntil(() => pool.canTap);
        var random = new Random(1);
        var log = new List<string>();
        var start = Clock.Now;
        var (pots, scratches) = (0, 0);
        for (var shots = 0; shots < 200; shots++)
        {
            var before = pool.listaPalle.Count(b => b.Get<TagPallaBiliardo>()!.IsOnTable);
            var began = Clock.Now;
            pool.LanciaPalla(Rotations.Direction(360 * random.NextSingle()) * (1 + 7 * random.NextSingle()));
            while (!pool.isAzioneFinita && !pool.vinto)
            {
                Match.Play(1 / 60f);
                foreach (var ball in pool.listaPalle)
                {
                    var tag = ball.Get<TagPallaBiliardo>()!;
                    if (tag.IsOnTable) Assert.True(MathF.Abs(tag.Place.X) < 8.2f && MathF.Abs(tag.Place.Y) < 17.5f, $"{tag.Place} {shots}");
                }
            }

            var after = pool.listaPalle.Count(b => b.Get<TagPallaBiliardo>()!.IsOnTable);
            log.Add($"{shots}: {Clock.Now - began:0.0}s {before}->{after} first {pool.pallaBiancaScript.primaPallaColpita} {pool.turno} {pool.punteggioRosso}-{pool.punteggioBlu}");
            if (pool.vinto) break;
        }

        File.WriteAllLines("/tmp/pool.log", log);
    }
}
