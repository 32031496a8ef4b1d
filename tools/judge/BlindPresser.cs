/// <summary>Presses on the screen and on the keys as fast as it can, and looks at nothing.</summary>
internal sealed class BlindPresser(Side side, Random random, Func<Vector2, bool> isForbidden)
{
    private const int LongestRest = 8;
    private const float KeyChanges = 0.15f;

    private readonly RandomFinger[] fingers =
    [
        new(1 + 2 * (int)side, OwnHalf.Of(side), random, isForbidden, LongestRest),
        new(2 + 2 * (int)side, new Rect(0, 0, Screen.Width, Screen.Height), random, isForbidden, LongestRest),
    ];

    /// <summary>Once a frame.</summary>
    public void Play()
    {
        foreach (var finger in fingers) finger.Move();
        foreach (var key in Hands.KeysInUse(side))
        {
            if (!random.Happens(KeyChanges)) continue;
            if (random.Happens(0.5f) && !IsOnForbiddenPlace()) Keyboard.Press(Hands.KeyOf(side, key));
            else Keyboard.Release(Hands.KeyOf(side, key));
        }
    }

    private bool IsOnForbiddenPlace() =>
        Scenes.FindAll<HandBinding>().Exists(hand => hand.Side == side && isForbidden(hand.Tip));
}
