using System.Collections;

namespace Corvane.Lumira.Cornhole;

/// <content>How a bag takes what happens to it.</content>
public sealed partial class CornBag
{
    private const float HopTime = 0.5f;

    /// <summary>A bag of which so much hangs over an edge does not dare to sleep.</summary>
    private const float Dangling = 0.14f;

    private const float Tremble = 0.07f;
    private const float TrembleRate = 55;

    /// <summary>How long a bag lies on the grass before it goes off.</summary>
    private const float Sulk = 0.9f;

    private const float LeaveTime = 0.7f;
    private const float OutOfSight = 17;

    /// <summary>Three hops.</summary>
    private static readonly Curve Hops = Curve.Smooth((0, 0), (0.17f, 1), (0.33f, 0), (0.5f, 1), (0.67f, 0), (0.83f, 1), (1, 0));

    /// <summary>Much of it hangs over an edge: the next push may be its last.</summary>
    public bool IsDangling { get; private set; }

    /// <summary>A place so far above it, as it is seen.</summary>
    public Vector2 PlaceAbove(float distance) =>
        StaysUpright.PlaceOf(Picture.Transform) + distance * Transform.Scale.X * Rotations.Direction(90 + StaysUpright.AngleOf(Picture.Transform));

    public void Hop() => TarselTween.Salta(Picture, new Vector3(0, Shape.Radius, 0)).SetLocalCoordinate();

    public void Rejoice()
    {
        Eyes.Mood = Mood.Hooray;
        Hop();
    }

    /// <summary>Lies down where it stopped: to sleep, or not.</summary>
    public void LieDown()
    {
        IsDangling = Shape.Overhang > Dangling;
        Eyes.Mood = IsDangling ? Mood.Awake : Mood.Asleep;
        Mouth.Usual = IsDangling ? Mouth.Worry : null;
    }

    /// <summary>It is out, and leaves for its own side.</summary>
    public void StompOff()
    {
        Leave();
        Run(GoHome());
    }

    private IEnumerator GoHome()
    {
        Mouth.Usual = Mouth.Worry;
        Eyes.Mood = Mood.Ouch;
        yield return Wait.Seconds(Sulk);
        Eyes.Mood = Mood.Awake;
        Eyes.Lids = Shape.Colors.Shade;
        Picture.Get<SortingGroup>()!.SortingOrder = _controller.LeavingOrder;
        TarselTween.Salta(Picture, new Vector3(0, Shape.Radius, 0), LeaveTime, Hops).SetLocalCoordinate();
        TarselTween.MuoviX(Owner, -Player.Side.Forward * OutOfSight, LeaveTime).SetOnComplete(() => Owner.Active = false);
    }

    private void ShowFear()
    {
        if (!IsDangling || !_controller.IsThrowing) return;
        Shape.Transform.LocalPosition = new Vector3(Tremble * MathF.Sin(Clock.Now * TrembleRate), 0, 0);
    }
}
