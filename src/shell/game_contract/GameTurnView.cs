using System.Collections;

namespace Corvane.Shared.NPlayers;

/// <summary>The turn banner of one player, carried by a game's template.</summary>
public sealed class GameTurnView : Component
{
    private Transizione? _turnAnimation;
    private bool _isHiding;

    public Player player { get; set; }

    public SceneObject _turnObject { get; set; } = null!;

    /// <summary>Hides the banner by itself after a while.</summary>
    public bool _hideTurnMessage { get; set; } = true;

    public float _hideTurnMessageAfterSeconds { get; set; } = 1;

    public float _turnObjectScale { get; set; } = 1.3f;

    protected override void OnCreated()
    {
        _turnAnimation = _turnObject.Get<Transizione>();
        _turnObject.Transform.LocalScale = new Vector3(_turnObjectScale);
        GameView.instance.InitTurnView(this);
    }

    public void Show()
    {
        _turnObject.Active = true;
        _isHiding = false;
        _turnAnimation?.Appari();
        if (_hideTurnMessage) Run(HideRoutine());
    }

    public void Hide()
    {
        if (_isHiding || !_turnObject.Active) return;
        _isHiding = true;
        _turnObject.Scompari();
    }

    private IEnumerator HideRoutine()
    {
        yield return Wait.Seconds(_hideTurnMessageAfterSeconds);
        Hide();
    }
}
