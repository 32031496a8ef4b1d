namespace Corvane.NPlayers.SpikeAttacks;

/// <content>Where presents lie.</content>
internal static partial class SpikeAttacksTemplate
{
    /// <summary>Lanes that a present covers.</summary>
    private const int Large = 3;

    private const int Small = 2;

    /// <summary>
    /// Half of each: the other half lies opposite, so that both ends of the table are alike. A large present lies on a lane, a
    /// small one between two. Each leaves room for a dog on all sides, and no place is behind presents for more than two of the
    /// four hedgehogs.
    /// </summary>
    private static readonly (int Size, float X, float Y)[][] Layouts =
    [
        [(Large, 1, 3), (Large, 0, 9)],
        [(Large, 0, 0), (Large, 1, 6), (Small, -2.5f, 10.5f)],
        [(Large, 0, 0), (Large, 2, 5), (Small, 0.5f, 9.5f)],
        [(Large, 0, 0), (Large, -1, 5), (Small, 2.5f, 9.5f)],
        [(Large, 0, 0), (Small, 0.5f, 4.5f), (Large, -1, 9)],
    ];

    /// <param name="turn">-1 turns it over. Half a turn would change nothing.</param>
    private static SceneObject AddLayout(SceneObject room, ControllerSpikeAttacks game, (int Size, float X, float Y)[] presents, int turn)
    {
        var layout = new SceneObject("Presents", room);
        foreach (var (size, x, y) in presents)
        {
            var color = size == Small ? "leaf" : y < 4 ? "grape" : "lagoon";
            AddPresent(layout, new Vector2(turn * x, y), game, size, color);
            if (y > 0) AddPresent(layout, new Vector2(-turn * x, -y), game, size, color);
        }

        return layout;
    }

    private static void AddPresent(SceneObject layout, Vector2 place, ControllerSpikeAttacks game, int size, string color)
    {
        var present = layout.AddItem(place.X, place.Y);
        present.Layer = PresentLayer;
        present.Add<StaysUpright>();
        present.Add<BoxCollider2D>(box => box.Size = new Vector2(size));
        var look = present.AddItem(0, 0);
        look.AddPicture($"{Folder}/present-{color}", PresentOrder);
        present.Add<ObstacleSpikeAttack>(obstacle =>
        {
            obstacle.gameController = game;
            obstacle.Look = look.Add<SquashStretch>(wobble => wobble.intensita = 0.07f);
            obstacle.hitObstacleEffect = layout.AddBurst(ParticleShape.Confetti, 8, EffectOrder, Palette.Sun.Base, Palette.Tangerine.Light, Color.White);
        });
    }
}
