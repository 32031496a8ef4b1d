using System.Collections;

namespace Corvane.Lumira.Sudoku;

/// <summary>Ants parade over the whole board before the win is told.</summary>
public sealed class WinAnimation : Component
{
    private bool animated;

    /// <summary>Seconds between two squares.</summary>
    public float delay { get; set; }

    /// <summary>One behind the other.</summary>
    public Figure[] ants { get; set; } = [];

    public void Animate(Cell[,] board)
    {
        if (animated) return;
        animated = true;
        Run(Parade(board, Randomness.Value < 0.5f ? Spiral() : Snake()));
    }

    /// <summary>From the middle outwards, around and around.</summary>
    internal static IEnumerable<Vector2Int> Spiral()
    {
        var (place, heading) = (new Vector2Int(4, 4), new Vector2Int(0, 1));
        for (var leg = 0; leg < 17; leg++)
        {
            for (var steps = leg < 16 ? leg / 2 + 1 : 9; steps > 0; steps--)
            {
                yield return place;
                place = new Vector2Int(place.X + heading.X, place.Y + heading.Y);
            }

            heading = new Vector2Int(-heading.Y, heading.X);
        }
    }

    /// <summary>Up one column and down the next.</summary>
    internal static IEnumerable<Vector2Int> Snake() =>
        Enumerable.Range(0, 81).Select(k => new Vector2Int(k / 9, k / 9 % 2 == 0 ? k % 9 : 8 - k % 9));

    private IEnumerator Parade(Cell[,] board, IEnumerable<Vector2Int> way)
    {
        var passed = new List<Vector3>();
        foreach (var place in way)
        {
            var cell = board[place.X, place.Y];
            SudokuController.instance!.CreateParticle(cell.Transform.Position);
            cell.UpdateFinishState();
            passed.Add(cell.Transform.Position);
            for (var i = 0; i < Math.Min(ants.Length, passed.Count); i++) Walk(ants[i].Owner.Transform.Parent!.Owner, passed[^(i + 1)]);
            yield return Wait.Seconds(delay);
        }

        SudokuController.instance!.EndGame();
    }

    private void Walk(SceneObject ant, Vector3 goal)
    {
        if (!ant.Active) ant.Transform.Position = goal;
        ant.Active = true;
        TarselTween.Muovi(ant, goal, delay).SetCancellaTweenSimili();
    }
}
