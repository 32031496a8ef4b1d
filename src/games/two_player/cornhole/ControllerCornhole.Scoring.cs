namespace Corvane.Lumira.Cornhole;

/// <content>Where bags end, and what that counts.</content>
public sealed partial class ControllerCornhole
{
    private const float WordSize = 2.8f;
    private const float ScoreBurst = 5;

    /// <summary>From the bag up to its points, or down to them while somebody says something: that stands above bags.</summary>
    private const float ScoreHeight = 2.4f;
    private const float ScoreDepth = 5;

    private readonly Remarks inHole = new(new StringaTradotta("Good\nnight!"), new StringaTradotta("So comfy!"));
    private readonly Remarks onEdge = new(new StringaTradotta("Nobody sneeze!"), new StringaTradotta("Don’t look down!"));
    private readonly Remarks pushedOff = new(new StringaTradotta("Rude!"), new StringaTradotta("I was asleep!"));
    private readonly Remarks missed = new(new StringaTradotta("I meant that!"), new StringaTradotta("Ooh, daisies!"));

    public bool BagIntersectsWithBoard(CornBag bag) => _board.Holds(bag.Place);

    public bool BagInstersectsWithHole(CornBag bag) => _board.Hole.Holds(bag.Place);

    public bool BagIntersectsWithMagnet(CornBag bag) => MagnetArea.Contains(bag.Place);

    public void BagLanded(CornBag bag)
    {
        if (!BagIntersectsWithBoard(bag)) return;
        lyingBags.Add(bag);
        _audios.BagLandInBoard.Play(randomPitch: 0.04f);
        Effects.Dust(bag.Transform.Position, Palette.Floors.Shell.Pattern, 4, bagSortingOrder - 1);
        _camera.Shake(0.4f);
    }

    public void BagInHole(CornBag bag)
    {
        Bubble.Say(bag, inHole.Next());
        AddPoints(scoreInHole, bag);
        lyingBags.Remove(bag);
        BagStoppedMoving(bag, true);
        var side = bag.Player.Side;
        (side.IsComputer ? side.PointSound : _audios.Score[side]).Play();
        Effects.Sparkles(_board.Hole.Transform.Position, side.Colors.Light, ScoreBurst, bagSortingOrder - 1);
        _camera.Shake();
        Guests.Cheer();
        bag.Fall(_board.Hole.Middle, () => Marmot.TakePillow(bag));
    }

    /// <summary>Counts a bag that has come to rest, and lets the next one be thrown after the last.</summary>
    public void BagStoppedMoving(CornBag bag, bool fellIntoHole)
    {
        if (!bag.Moving) return;
        bag.Moving = false;
        var isLast = bag == _lastThrownBag;
        if (!fellIntoHole && !BagIntersectsWithBoard(bag))
        {
            lyingBags.Remove(bag);
            bag.StompOff();
            Bubble.Say(bag, (isLast ? missed : pushedOff).Next());
            _audios.BagLandOutside.Play(randomPitch: 0.04f);
            Effects.Dust(bag.Transform.Position, Palette.Floors.Mint.Lip, 4, bagSortingOrder - 1);
            if (!isLast)
            {
                AddPoints(-scoreInBoard, bag);
                bag.Player.Side.Other.PointSound.Play();
                Guests.Wince();
            }
        }
        else if (!fellIntoHole)
        {
            bag.LieDown();
            if (bag.IsDangling) Bubble.Say(bag, onEdge.Next());
            if (isLast)
            {
                AddPoints(scoreInBoard, bag);
                bag.Player.Side.PointSound.Play(volume: 0.6f);
            }
        }

        if (!isLast) return;
        _lastThrownBag = null;
        Run(EndThrow());
    }

    private void AddPoints(int points, CornBag bag)
    {
        if (points < 0) DecreasePlayerScore(bag.Player, -points);
        else AddPoints(bag.Player.Side, points);
        var place = bag.PlaceAbove(Bubble.Owner.Active ? -ScoreDepth : ScoreHeight);
        Effects.FloatingText(place.ToVector3(), points < 0 ? $"−{-points}" : $"+{points}", bag.Player.Side.Colors, WordSize);
    }
}
