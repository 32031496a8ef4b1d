namespace Corvane.NPlayers.SpikeAttacks;

/// <content>Where presents lie.</content>
internal static partial class SpikeAttacksTemplate
{
    /// <summary>Lanes that a present covers.</summary>
    private const int Large = 3;

    private const int Small = 2;

    /// <summary>
    /// Each looks the same from both ends of the table, and leaves room for a dog at every side of a present. A large one lies on
    /// a lane, a small one between two.
    /// </summary>
    private static readonly (int Size, float X, float Y)[][] Layouts =
    [
        [(Large, -1, -5), (Large, -1, 5), (Small, 1.5f, -10.5f), (Small, 1.5f, 10.5f)],
        [(Large, 1, 0), (Small, -1.5f, -5.5f), (Small, -1.5f, 5.5f), (Large, 1, -10), (Large, 1, 10)],
        [(Large, -2, 0), (Small, 2.5f, -3.5f), (Small, 2.5f, 3.5f), (Large, -1, -9), (Large, -1, 9)],
    ];

    private static SceneObject AddLayout(SceneObject room, ControllerSpikeAttacks game, (int Size, float X, float Y)[] presents)
    {
        var layout = new SceneObject("Presents", room);
        foreach (var (size, x, y) in presents)
        {
            var picture = size == Small ? "small" : MathF.Abs(y) < 7 ? "large" : "wide";
            AddPresent(layout.AddItem(x, y), game, size, picture);
        }

        return layout;
    }

    private static void AddPresent(SceneObject present, ControllerSpikeAttacks game, int size, string picture)
    {
        present.Layer = PresentLayer;
        present.Add<StaysUpright>();
        present.Add<BoxCollider2D>(box => box.Size = new Vector2(size));
        var look = present.AddItem(0, 0);
        look.AddPicture($"{Folder}/present-{picture}", PresentOrder);
        present.Add<ObstacleSpikeAttack>(obstacle =>
        {
            obstacle.gameController = game;
            obstacle.Look = look.Add<SquashStretch>(wobble => wobble.intensita = 0.07f);
            obstacle.hitObstacleEffect = present.AddBurst(ParticleShape.Confetti, 8, EffectOrder, Palette.Sun.Base, Palette.Tangerine.Light, Color.White);
        });
    }
}
