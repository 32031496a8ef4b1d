using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

/// <content>Where bags end, and what that counts.</content>
public sealed partial class ControllerCornhole
{
    private const float WordSize = 2.8f;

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
        AddPoints(scoreInHole, bag, above: -2.5f);
        lyingBags.Remove(bag);
        BagStoppedMoving(bag, true);
        _audios.Score.Play();
        _camera.Shake();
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
            bag.Despawn();
            _audios.BagLandOutside.Play(randomPitch: 0.04f);
            Effects.Dust(bag.Transform.Position, Palette.Floors.Mint.Lip, 4, bagSortingOrder - 1);
            if (!isLast)
            {
                AddPoints(-scoreInBoard, bag);
                _audios.PointLost.Play();
            }
        }
        else if (!fellIntoHole && isLast)
        {
            AddPoints(scoreInBoard, bag);
            _audios.BoardPoint.Play(volume: 0.6f);
        }

        if (!isLast) return;
        _lastThrownBag = null;
        Run(EndThrow());
    }

    private void AddPoints(int points, CornBag bag, float above = 2.2f)
    {
        if (points < 0) DecreasePlayerScore(bag.Player, -points);
        else AddPoints(bag.Player.Side, points);
        var colors = bag.Player.Side.Colors;
        Effects.FloatingText(bag.Transform.Position + above * Vector3.UnitY, points < 0 ? $"−{-points}" : $"+{points}", colors, WordSize);
    }
}
