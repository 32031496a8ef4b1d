using System.Collections;

/// <summary>A die that rolls where it lies. To throw it somewhere, move what it lies on meanwhile.</summary>
public sealed class Die : Component
{
    private const float LandingSize = 1.12f;
    private const float InvitingHeight = 0.45f;

    /// <summary>The angles that show each value, from 1 on.</summary>
    private static readonly Vector3[] Faces =
        [new(0, 180, 0), new(0, 270, 0), new(270, 0, 0), new(90, 0, 0), new(0, 90, 0), new(0, 0, 0)];

    /// <summary>What it shows, or will show when it has stopped.</summary>
    public int Value { get; private set; } = 6;

    /// <summary>How far it leaves the ground while it rolls.</summary>
    internal Vector3 Hop { get; set; }

    /// <summary>Lies on its face until it is rolled.</summary>
    internal SpriteRenderer Star { get; set; } = null!;

    internal PerSide<Sprite> Stars { get; set; } = null!;

    /// <summary>A star in the side's colour says whose turn it is to roll it.</summary>
    public void WaitFor(Side side)
    {
        Show(6);
        Star.Sprite = Stars[side];
        Star.Owner.Active = true;
    }

    public void Show(int value)
    {
        Star.Owner.Active = false;
        Value = value;
        Transform.LocalAngles = Faces[value - 1];
    }

    /// <summary>A little hop: it wants to be rolled.</summary>
    public void Invite() => Jump(InvitingHeight, 0.35f);

    /// <summary>To be awaited: it tumbles through the air and lands on a value.</summary>
    public IEnumerator Roll(int value, float seconds)
    {
        Value = value;
        Star.Owner.Active = false;
        Jump(1, seconds);
        var start = Transform.LocalAngles;
        var end = Faces[value - 1] + 360 * new Vector3(DrawTurns(), DrawTurns(), DrawTurns());
        for (var time = 0f; time < seconds; time += Clock.Delta)
        {
            Transform.LocalAngles = Vector3.Lerp(start, end, Ease(time / seconds));
            yield return null;
        }

        Show(value);
        TarselTween.Punch(Owner, LandingSize, tempo: 0.2f);
    }

    private void Jump(float height, float seconds)
    {
        // The last one may still be on its way.
        TarselTween.Cancella(Owner, TweenKind.Muovi);
        Transform.LocalPosition = Vector3.Zero;
        TarselTween.Salta(Owner, height * Hop, seconds).SetLocalCoordinate();
    }

    private static int DrawTurns() => Randomness.Range(1, 3);

    private static float Ease(float share) => (1 - MathF.Cos(MathF.PI * share)) / 2;
}
