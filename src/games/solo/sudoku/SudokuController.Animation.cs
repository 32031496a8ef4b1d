/*
 * Answers a right digit with particles. TryAnimate gathers the groups that the digit completed and
 * Animate sends a ripple through them as a coroutine; if none is complete, a single burst marks
 * the square.
 */
using System.Collections;

namespace Corvane.Lumira.Sudoku;

/// <content>A full row, column or box ripples outwards from its last digit.</content>
public sealed partial class SudokuController
{
    private const float ParticleLifetime = 5;

    public Template particle { get; set; } = null!;

    public WinAnimation winAnimation { get; set; } = null!;

    /// <summary>Seconds between one ring of a ripple and the next.</summary>
    public float delayBetweenLayers { get; set; }

    public AudioClip animationSound { get; set; } = null!;

    public void TryAnimate(Cell cell)
    {
        List<Cell>[] groups = [cell.GetRow(true), cell.GetColumn(true), cell.Get3x3(true)];
        // Groups overlap, and Distinct keeps a shared square from bursting twice: a full row and
        // box hold 9 + 9 - 3 = 15 squares.
        var complete = groups.Where(group => group.TrueForAll(member => member.HasCorrectValue)).SelectMany(group => group).Distinct().ToList();
        if (complete.Count > 0) Animate(cell, complete);
        else if (!isInNotesMode) CreateParticle(cell.Transform.Position);
    }

    public void Animate(Cell beginCell, List<Cell> cells)
    {
        animationSound.Play();
        Run(AnimateRoutine(beginCell, cells));
    }

    public void CreateParticle(Vector3 position)
    {
        var burst = particle.Instantiate(position, Owner);
        TarselTween.DelayedCall(burst, burst.Destroy, ParticleLifetime);
    }

    private IEnumerator AnimateRoutine(Cell beginCell, List<Cell> cells)
    {
        // A ring holds the squares equally many steps away. In a row completed at column 2, the
        // rings hold 1, 2, 2, 1, 1, 1 and 1 squares.
        foreach (var ring in cells.GroupBy(DistanceToBegin).OrderBy(ring => ring.Key))
        {
            foreach (var cell in ring) CreateParticle(cell.Transform.Position);
            yield return Wait.Seconds(delayBetweenLayers);
        }

        int DistanceToBegin(Cell cell) =>
            Math.Abs(cell.position.X - beginCell.position.X) + Math.Abs(cell.position.Y - beginCell.position.Y);
    }
}
