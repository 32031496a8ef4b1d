using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>Questions to the tower, and what is done to all of it.</summary>
public static class AnimalTowerUtils
{
    private const float StandingStill = 0.01f;

    private static AnimalTowerController Game => AnimalTowerController.instance;

    private static List<AnimalTowerAnimal> Stack => Game.stackedAnimals;

    public static List<Player> GetPlayersList() =>
        LevelController.gameView.playingSoloMode ? [Player.RED] : LevelController.gameView.GetPlayersPlaying();

    /// <summary>The next one after a player that is still in the match.</summary>
    public static Player GetNextPlayer(Player player, List<Player> alivePlayers)
    {
        var order = GetPlayersList();
        var start = order.IndexOf(player) + 1;
        return Enumerable.Range(start, order.Count).Select(i => order[i % order.Count]).First(alivePlayers.Contains);
    }

    public static float GetTopOfStack() => Stack.Select(static animal => animal.Bounds.Top).DefaultIfEmpty(Game.platformTop.Position.Y).Max();

    public static int GetScoreForHeight(float height) => Math.Max(0, (int)MathF.Floor(Game.settings.heightToScore * height));

    public static bool IsStackStable() =>
        Stack.TrueForAll(static animal => !animal.Owner.Active || !animal.Body.Awake || animal.Body.Velocity.Length() <= StandingStill);

    public static int GetDeadAnimalsCount() => Stack.Count(static animal => animal.isDead);

    public static void FreezeAllAnimals()
    {
        foreach (var animal in Stack)
        {
            animal.IsFrozen = true;
            if (!Game.wobblyStack) animal.Body.Mass = Game.settings.massAfterStable;
        }
    }

    public static void UnfreezeAllAnimals()
    {
        foreach (var animal in Stack) animal.IsFrozen = false;
    }

    /// <param name="time">Since when the tower is waited for.</param>
    public static void HelpStabilize(float time)
    {
        var settings = Game.settings;
        var help = Math.Clamp(settings.stabilizationCurve.Evaluate(time), 0, 1);
        foreach (var animal in Stack)
        {
            animal.Body.AngularDrag = float.Lerp(animal.Body.AngularDrag, settings.stableAngular, help);
            animal.Body.Drag = float.Lerp(animal.Body.Drag, settings.stableLinear, help);
        }
    }

    public static void DestroyDeadAnimals()
    {
        foreach (var animal in Stack.FindAll(static animal => animal.isDead))
        {
            Stack.Remove(animal);
            animal.Owner.Destroy();
        }
    }
}
