using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Leads a new player's finger to the first three alike.</summary>
public sealed class SolveTriplesTutorialView : EnterLevelTutorialView
{
    private const int TutorialIcon = 1;

    public override void Activate() => levelView.OnPlay += Begin;

    private void Begin()
    {
        levelView.OnPlay -= Begin;
        Run(OnPlayCo());
    }

    private IEnumerator OnPlayCo()
    {
        var board = levelView.level!.allTiles;
        var tutorialTiles = board.Where(tile => tile.iconNumber == TutorialIcon).ToList();
        levelView.whitelistedTiles = tutorialTiles;
        levelView.BlockInput();
        LockButtons();
        Target = FindNext();
        yield return FadeInStepCo();
        levelView.UnblockInput();

        for (var goal = board.Count - tutorialTiles.Count; board.Count > goal;)
        {
            Target = FindNext();
            var count = board.Count;
            yield return Wait.While(() => board.Count == count);
        }

        Target = null;
        levelView.whitelistedTiles = null;
        levelView.BlockInput();
        yield return FadeOutStepCo();
        levelView.UnblockInput();
        RestoreButtons();
        Done();

        Transform FindNext() => levelView.FindTileView(tutorialTiles.Where(board.Contains).MaxBy(tile => tile.x)!)!.Transform;
    }
}
