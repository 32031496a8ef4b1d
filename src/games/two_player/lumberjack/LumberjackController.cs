using System.Collections;

namespace Corvane.Lumira.LumberjackChop;

/// <summary>
/// A race at two trees with the same branches. Each bite takes the lowest piece out, from the left or from the right, and
/// scores. A branch that comes down on a beaver hammers it into the ground, and it comes out on the other side.
/// </summary>
public sealed class LumberjackController : ControllerLivello
{
    /// <summary>Pieces beyond those that win, for the ones that are lost to a branch.</summary>
    private const int SparePieces = 30;

    public static LumberjackController instance { get; private set; } = null!;

    public Lumberjack redPlayerLeft { get; set; } = null!;

    public Lumberjack redPlayerRight { get; set; } = null!;

    public Lumberjack bluePlayerLeft { get; set; } = null!;

    public Lumberjack bluePlayerRight { get; set; } = null!;

    public Tree redTree { get; set; } = null!;

    public Tree blueTree { get; set; } = null!;

    public TwoPlaces places { get; set; } = null!;

    /// <summary>Seconds for which a branch takes a player out.</summary>
    public float stunDuration { get; set; }

    /// <summary>The computer's pause in seconds when it is strongest (x) and weakest (y).</summary>
    public Vector2 minMaxDelay { get; set; }

    /// <summary>How often the computer heeds a branch when it is weakest (x) and strongest (y).</summary>
    public Vector2 minMaxSuccessRate { get; set; }

    public AudioClip hitSound { get; set; } = null!;

    public AudioClip failSound { get; set; } = null!;

    public AudioClip birdSound { get; set; } = null!;

    public bool redCanHit => !redPlayerLeft.isStunned && !redPlayerRight.isStunned;

    public bool blueCanHit => !bluePlayerLeft.isStunned && !bluePlayerRight.isStunned;

    private float Strength => Math.Clamp(difficoltaCalcolata, 0, 1);

    /// <summary>A finger went down in a side's half. Left is left for both, who sit side by side.</summary>
    public void Press(Side side, bool left)
    {
        if (canTap && !side.IsComputer) Bite(side, left);
    }

    public void RedHit(bool left)
    {
        if (redCanHit) Chop(Giocatore.ROSSO, redTree, redPlayerLeft, redPlayerRight, left);
    }

    public void BlueHit(bool left)
    {
        if (blueCanHit) Chop(Giocatore.BLU, blueTree, bluePlayerLeft, bluePlayerRight, left);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var branches = BranchSequence.Create(punteggioPerVincere + SparePieces);
        redTree.Setup(branches);
        blueTree.Setup(branches);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Lumberjack[] players = [redPlayerLeft, redPlayerRight, bluePlayerLeft, bluePlayerRight];
        foreach (var player in players) player.Invite();
        if (Side.Blue.IsComputer) Run(BotRoutine());
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner);

    protected override void OnDestroyed() => instance = null!;

    private void Bite(Side side, bool left) => TakeInRandomOrder(() =>
    {
        if (side == Side.Red) RedHit(left);
        else BlueHit(left);
    });

    private void Chop(Giocatore giocatore, Tree tree, Lumberjack leftPlayer, Lumberjack rightPlayer, bool left)
    {
        var (chopper, other) = left ? (leftPlayer, rightPlayer) : (rightPlayer, leftPlayer);
        other.Owner.Active = false;
        chopper.Owner.Active = true;
        chopper.ActivateCut();

        // A branch stops the player where it is, or as it comes down.
        var isStopped = tree.currentTrunk.Blocks(left);
        if (!isStopped)
        {
            tree.Fall(left);
            isStopped = tree.currentTrunk.Blocks(left);
        }

        if (isStopped)
        {
            failSound.Play();
            tree.Hammer(stunDuration);
            Run(WaitRoutine(chopper, other));
            return;
        }

        hitSound.Play(randomPitch: 0.08f, volume: 0.6f);
        if (AddPoints(giocatore.Side)) EndMatch();
    }

    private IEnumerator WaitRoutine(Lumberjack stunned, Lumberjack other)
    {
        stunned.TakeHit();
        yield return Wait.Seconds(stunned.stunDuration);
        if (vinto) yield break;
        stunned.Recover();
        stunned.Owner.Active = false;
        other.Owner.Active = true;
        other.PopOut();
    }

    private IEnumerator BotRoutine()
    {
        while (canTap)
        {
            var heeds = Randomness.Value < float.Lerp(minMaxSuccessRate.X, minMaxSuccessRate.Y, Strength);
            yield return Wait.Seconds(Randomness.Range(0.8f, 1.2f) * float.Lerp(minMaxDelay.Y, minMaxDelay.X, Strength));
            if (!canTap) yield break;
            Bite(Side.Blue, ChooseLeft(heeds));
            yield return Wait.EndOfFrame;
            while (!blueCanHit) yield return null;
        }
    }

    private bool ChooseLeft(bool heeds)
    {
        var threat = blueTree.currentTrunk.hasBranch ? blueTree.currentTrunk : blueTree.nextTrunk;
        return threat.hasBranch ? threat.isLeft != heeds : bluePlayerLeft.Owner.Active;
    }
}
