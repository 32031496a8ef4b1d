using Corvane.Shared.NPlayers;

namespace Corvane.Lumira;

/// <summary>The banners that say whose turn it is.</summary>
public sealed class TurnAnimations : Component
{
    private const float Room = 50;
    private const float RoomForScores = 28;

    public RectTransform _bannerRed { get; set; } = null!;
    public RectTransform _bannerBlue { get; set; } = null!;
    public SceneObject _turnRedNormalMode { get; set; } = null!;
    public SceneObject _turnRedCompactMode { get; set; } = null!;
    public SceneObject _turnBlueBotMode { get; set; } = null!;
    public SceneObject _turnBlueNormalMode { get; set; } = null!;
    public SceneObject _turnBlueCompactMode { get; set; } = null!;
    public SceneObject _turnBlueOnlineMode { get; set; } = null!;

    public void ShowTurnRed(bool useCompactMode)
    {
        Show(_turnRedNormalMode, !useCompactMode);
        Show(_turnRedCompactMode, useCompactMode);
        DisableTurnBlue();
    }

    /// <param name="useSameSide">Blue reads from red's side of the table.</param>
    public void ShowTurnBlue(bool isOnline, bool useCompactMode, bool useSameSide)
    {
        if (isOnline)
        {
            Show(_turnBlueOnlineMode, true);
        }
        else
        {
            _turnBlueNormalMode.Transform.LocalAngle = _turnBlueCompactMode.Transform.LocalAngle = useSameSide ? 0 : 180;
            Show(GameView.instance.playingAgainstBot ? _turnBlueBotMode : _turnBlueNormalMode, !useCompactMode);
            Show(_turnBlueCompactMode, useCompactMode);
        }

        DisableTurnRed();
    }

    public void DisableTurnRed()
    {
        _turnRedNormalMode.Active = false;
        _turnRedCompactMode.Active = false;
    }

    public void DisableTurnBlue()
    {
        _turnBlueBotMode.Scompari();
        _turnBlueNormalMode.Active = false;
        _turnBlueCompactMode.Active = false;
        _turnBlueOnlineMode.Active = false;
    }

    /// <summary>Makes way for the move of whoever is in turn. A banner that has only begun to appear is gone at once.</summary>
    public void Leave()
    {
        foreach (var banner in _bannerRed.Children.Concat(_bannerBlue.Children))
        {
            if (banner.Owner.Get<Transizione>() is { isAppearing: true }) banner.Owner.Active = false;
            else banner.Owner.Scompari();
        }
    }

    public void DisableTurnBotInfo() => _turnBlueBotMode.Active = false;

    /// <summary>The banners stand in the middle, to the left when something stands beside them, and blue's lower under the scores.</summary>
    public void MakeRoom(bool besideRed, bool besideBlue, bool aboveBlue = false)
    {
        _bannerRed.AnchoredPosition = new Vector2(besideRed ? -Room : 0, 0);
        _bannerBlue.AnchoredPosition = new Vector2(besideBlue ? -Room : 0, aboveBlue ? -RoomForScores : 0);
    }

    public void SetBannerPositionForTurnRed(Vector3 bannerPosition)
    {
        _turnRedNormalMode.Transform.LocalPosition = bannerPosition;
        _turnRedCompactMode.Transform.LocalPosition = bannerPosition;
    }

    private static void Show(SceneObject banner, bool show)
    {
        if (!show) banner.Active = false;
        else if (!banner.Active || banner.Get<Transizione>() is { isDisappearing: true }) banner.Appari();
    }
}
