using System.Collections;

namespace Corvane.Lumira.HotPotato;

/// <summary>
/// The potato goes round a ring in which red and blue alternate. Whoever holds it spins, faster from catch to catch, and
/// must throw when facing the next one. The side whose throw is not caught loses the round. The first holder faces the next
/// one at once, but doesn't wait for ever.
/// </summary>
public sealed class HotPotatoController : ControllerLivello
{
    private const float RoundEndPause = 1;

    private Vector2 lastThrowPosition;
    private float roundStartTime;

    public static HotPotatoController instance { get; private set; } = null!;

    public Ball ball { get; set; } = null!;

    /// <summary>The ring, in passing order.</summary>
    public Character[] characters { get; set; } = [];

    /// <summary>Side of the last catcher.</summary>
    public Giocatore holder { get; private set; }

    /// <summary>Degrees that a holder may spin before it throws anyway.</summary>
    public float maxAngle { get; set; }

    public float throwSpeed { get; set; }

    /// <summary>The potato is lost when it is farther than this from where it was thrown.</summary>
    public float maxThrowDistance { get; set; }

    public Particles potatoFallEffect { get; set; } = null!;

    /// <summary>What lies there until the next round.</summary>
    public SceneObject puddle { get; set; } = null!;

    /// <summary>Its middle lies inside an oval of this size: all of it is seen, and none of it reaches the scores in the corner.</summary>
    public Vector2 puddleReach { get; set; }

    public Campfire campfire { get; set; } = null!;

    public AudioClip throwingClip { get; set; } = null!;

    public AudioClip catchClip { get; set; } = null!;

    public AudioClip potatoFallClip { get; set; } = null!;

    /// <summary>A person's throw that misses the next one by fewer degrees flies right there.</summary>
    public float easyAngleSnap { get; set; }

    public float mediumAngleSnap { get; set; }

    public float hardAngleSnap { get; set; }

    /// <summary>The spin at which the computer throws best, and that at which it throws worst.</summary>
    public Vector2 speedEasyMinMax { get; set; }

    public Vector2 speedMediumMinMax { get; set; }

    public Vector2 speedHardMinMax { get; set; }

    /// <summary>Spin in degrees a second by seconds since the round's first throw.</summary>
    public Curve easyCurve { get; set; } = null!;

    public Curve mediumCurve { get; set; } = null!;

    public Curve hardCurve { get; set; } = null!;

    private bool IsPotatoLost => ball.isFlying && Vector2.Distance(ball.Transform.Position2D, lastThrowPosition) > maxThrowDistance;

    public float GetRotationSpeed() => ForDifficulty(easyCurve, mediumCurve, hardCurve).Evaluate(Clock.Now - roundStartTime);

    public float GetAngleSnap() => ForDifficulty(easyAngleSnap, mediumAngleSnap, hardAngleSnap);

    /// <summary>How often the computer throws well at that spin.</summary>
    public float GetBotScoreChance(float speed)
    {
        var interval = PrendiIntervalloDifficolta();
        var speeds = ForDifficulty(speedEasyMinMax, speedMediumMinMax, speedHardMinMax);
        return float.Lerp(interval.X, interval.Y, (speeds.Y - speed) / (speeds.Y - speeds.X));
    }

    /// <summary>None for somebody who is not in the ring.</summary>
    public Character? GetNextCharacter(Character previousCharacter)
    {
        var place = Array.IndexOf(characters, previousCharacter);
        return place < 0 ? null : characters[(place + 1) % characters.Length];
    }

    /// <summary>Only the next one can catch.</summary>
    public void UpdateColliders(Character currentCharacter)
    {
        var next = GetNextCharacter(currentCharacter);
        foreach (var character in characters) character.SetColliderState(character == next);
    }

    public void TakeNoteOfCatch(Character character)
    {
        holder = character.color;
        lastThrowPosition = character.Transform.Position2D;
    }

    public void Throw(Character character, Vector2 direction)
    {
        throwingClip.Play(Randomness.Range(0.8f, 1.2f));
        if (character.isFirst) roundStartTime = Clock.Now;
        lastThrowPosition = character.Transform.Position2D;
        ball.Fly(direction * throwSpeed, Transform);
    }

    /// <summary>A finger went down in a side's half.</summary>
    public void Press(Giocatore side) =>
        Array.Find(characters, character => character.hasBall && character.color == side)?.ThrowBall();

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        BeginGame(false);
    }

    protected override void OnFrame()
    {
        if (!canTap || !IsPotatoLost) return;
        canTap = false;
        potatoFallClip.Play();
        Run(EndRoundRoutine());
    }

    protected override void OnDestroyed() => instance = null!;

    /// <summary>The starting side's first holder waits with the potato.</summary>
    private void BeginGame(bool canTap)
    {
        var side = ChooseWhoBegins().Giocatore;
        var first = TarselFramework.RandomElemento(Array.FindAll(characters, character => character.color == side))!;
        puddle.Active = false;
        foreach (var character in characters) character.look.Clean();
        roundStartTime = Clock.Now;
        first.CatchBall(ball, first: true);
        this.canTap = canTap;
    }

    private IEnumerator EndRoundRoutine()
    {
        var place = ball.Transform.Position2D;
        puddle.Transform.Position2D = place / MathF.Max(1, (place / puddleReach).Length());
        potatoFallEffect.Transform.Position = puddle.Transform.Position;
        potatoFallEffect.Play();
        puddle.Active = true;
        TarselTween.Punch(puddle, 1.2f);
        ball.Burst();
        campfire.Leap();
        Camera.Main!.Shake();

        // The last catcher has thrown it.
        if (AddPoints(holder.Side.Other)) EndMatch();
        foreach (var character in characters)
        {
            character.look.Splatter(isGuilty: character.color == holder);
            character.look.Roast(GetPunteggioGiocatore(character.color.Inverso()) / (float)punteggioPerVincere);
        }

        yield return Wait.Seconds(RoundEndPause);
        if (!vinto) BeginGame(true);
    }

    private T ForDifficulty<T>(T easy, T medium, T hard) => Side.Blue.IsComputer ? impostazioneDifficolta.Pick(easy, medium, hard) : hard;
}
