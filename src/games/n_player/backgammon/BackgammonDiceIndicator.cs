namespace Corvane.NPlayers.Backgammon;

/// <summary>Lies where the chosen camper could go, and shows the dice that bring it there.</summary>
public sealed class BackgammonDiceIndicator : Component
{
    private const float Distance = 0.25f;
    private const float SingleSize = 1.5f;

    private SceneObject? shine;

    public Die[] Dice { get; set; } = [];

    /// <summary>Where a glove points: at its edge, so that the dice aren't covered.</summary>
    public SceneObject Hold { get; set; } = null!;

    public BackgammonPlayData? Play { get; private set; }

    public void Show(BackgammonPlayData play, Spot spot)
    {
        Play = play;
        Transform.Position = spot.NextPlace;
        shine = spot.Shine;
        shine.Active = true;
        Owner.Active = true;
        var count = play.Dice.Count;
        for (var i = 0; i < Dice.Length; i++)
        {
            Dice[i].Owner.Active = i < count;
            if (i >= count) continue;
            Dice[i].Show(play.Dice[i]);
            Dice[i].Transform.LocalScale = Vector3.One * (count == 1 ? SingleSize : 1);

            // One in the middle, two or three in a row, four in a square.
            var (column, row) = count == 4 ? (i % 2 - 0.5f, i / 2 - 0.5f) : (i - (count - 1) / 2f, 0);
            Dice[i].Transform.LocalPosition = new Vector3(row * Distance, column * Distance, 0);
        }
    }

    public void Hide()
    {
        Play = null;
        shine?.Active = false;
        Owner.Active = false;
    }
}
