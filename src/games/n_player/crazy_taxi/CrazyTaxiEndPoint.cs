using System.Collections;

namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>The finish. The first taxi to pass it has won.</summary>
public sealed class CrazyTaxiEndPoint : Component
{
    public CrazyTaxiEntity Car { get; set; } = null!;

    private CrazyTaxiController Game => Car.controller;

    protected override void OnLateFrame()
    {
        if (Game.gameWon || !Game.canTap || Transform.Position.Y >= Car.ScreenHeight + Game.settings.endPointTriggerPositionOffset) return;
        Game.HandleWin(Car);
        Game.Run(CreateEndParticles());
    }

    /// <summary>Confetti from both sides of the road, pair after pair.</summary>
    private IEnumerator CreateEndParticles()
    {
        var (car, game) = (Car, Game);
        for (var i = 0; i < game.settings.endParticlesCount; i++)
        {
            foreach (var side in new[] { -1, 1 })
            {
                Effects.Confetti(game.Views.InFront(car.Side, new Vector3(2.5f * side, car.ScreenHeight + 1 + i, 0)), 1.5f);
            }

            game.endParticleSound.Play(volume: 0.5f, randomPitch: 0.1f);
            yield return Wait.Seconds(game.settings.EndParticlesPause);
        }
    }
}
