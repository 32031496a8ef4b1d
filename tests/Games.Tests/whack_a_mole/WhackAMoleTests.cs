using Corvane.Lumira.WhackAMole;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class WhackAMoleTests
{
    private ControllerWhackAMole game = null!;

    [Fact]
    public void AHitIsAPointForTheColourOfTheMoleOnceAndOnlyWhileItIsOut()
    {
        Begin(cpu: false);
        foreach (var player in new[] { Player.RED, Player.BLUE })
        {
            var before = LevelController.scores.Get(player);
            PlayUntil(() => Array.Exists(game.buche, hole => hole.IsFuori() && hole.coloreTalpa == player));
            var mole = game.buche.First(hole => hole.IsFuori() && hole.coloreTalpa == player);
            game.Colpisci(mole.Transform.Position + new Vector3(game.raggioBuca + 0.01f, 0, 0));
            Assert.True(mole.IsFuori());
            game.Colpisci(mole.Transform.Position);
            game.Colpisci(mole.Transform.Position);
            Assert.Equal(before + 1, LevelController.scores.Get(player));
            Assert.Equal(PosizioneTalpa.Stordita, mole.posizioneTalpa);
            PlayUntil(() => mole.IsNascosta(), atMost: 2);
        }
    }

    [Fact]
    public void TheColoursTakeTurnsAndThePaceGrows()
    {
        Begin(cpu: false);
        var moles = new List<Player>();
        var wereHidden = game.buche.ToDictionary(hole => hole, _ => true);
        while (moles.Count < 24)
        {
            EngineLoop.PlayFrame();
            foreach (var hole in game.buche)
            {
                if (wereHidden[hole] && !hole.IsNascosta()) moles.Add(hole.coloreTalpa);
                wereHidden[hole] = hole.IsNascosta();
            }
        }

        Assert.Equal(12, moles.Count(player => player == Player.RED));
        Assert.Equal(1, game.difficolta);
    }

    [Fact]
    public void TheStrongestComputerHitsItsMolesAndNoOther()
    {
        Begin(cpu: true);
        game.difficultyInvervalMedium = Vector2.One;
        game.CalculateDifficulty();
        PlayUntil(() => LevelController.scores.Get(Player.BLUE) == 8, atMost: 20);
        Assert.Equal(0, LevelController.scores.Get(Player.RED));
    }

    private void Begin(bool cpu)
    {
        game = Open<ControllerWhackAMole>("34_WHACKAMOLE", cpu);
        PlayUntil(() => game.canTap);
    }
}
