using Corvane.Lumira.Basket;
using Corvane.Shared.NPlayers;
public class ScratchMap
{
    [Fact]
    public void Map()
    {
        using var o = new StreamWriter("/tmp/basket/map.txt");
        var game = Match.Open<ControllerBasket>("10_BASKET", cpu: false);
        Match.PlayUntil(() => !game.pallaRigid.IsKinematic);
        game.scoreToWin = 100000;
        foreach (var z in new[] { -6f, -4f, -1.4f })
        foreach (var x in new[] { 0f, 1f, 1.5f, 2f, 2.5f })
        {
            o.Write($"z {z,5} x {x,4}: ");
            for (var v = 10; v <= 38; v++)
            {
                var hits = 0;
                for (var k = 0; k < 1; k++)
                {
                Match.PlayUntil(() => !game.pallaRigid.IsKinematic);
                Match.Play(0.3f); var before = LevelController.scores.Get(Player.RED);
                game.pallaTrans.Position = new Vector3(x+game.canestroBlu.Transform.Position.X, 1.6f, z);
                game.pallaRigid.Velocity = new Vector3(0, game.potenzaLancioAlto, v);
                game.Patience.Restart();
                Match.Play(1.7f);
                if (LevelController.scores.Get(Player.RED) > before) { hits++; }
                }
                o.Write(hits > 0 ? "#" : ".");
            }
            o.WriteLine();
        }
    }
}
