/*
 * Referees a duel of two sabers over one item at a time. The sabers report press, cut, hit and
 * completion through events, which Listen ties to the handlers here. The first press of a turn is
 * kept in _firstSaberInteraction: only that saber can score, and only its completion brings the
 * next item. The set played allows each saber one swing a turn, and both are reset just before a
 * new item comes.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Duell;

/// <summary>
/// A fruit appears, or something that only looks like one. Whoever swings first has the turn: a fruit is a point, anything
/// else makes dizzy.
/// </summary>
public sealed class DuellController : LevelController
{
    private const float BounceSize = 0.4f;
    private const int BounceOrder = 100;

    /// <summary>
    /// The sabers that have swung in this turn.
    /// </summary>
    private readonly HashSet<SaberType> played = [];
    /// <summary>
    /// None while nobody has swung at the current item.
    /// </summary>
    private SaberType _firstSaberInteraction;

    public SaberController _redSaber { get; set; } = null!;

    public SaberController _blueSaber { get; set; } = null!;

    public SaberCPU _blueSaberCPU { get; set; } = null!;

    public ItemsController _itemsController { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    /// <summary>Seconds before the next item, and before the victory screen.</summary>
    public float _delayOnTurnCompleted { get; set; }

    public AudioClip _saberSwooshSFX { get; set; } = null!;

    public AudioClip _saberCutSFX { get; set; } = null!;

    public AudioClip _saberFailSFX { get; set; } = null!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Listen(_redSaber, SaberType.RedSaber);
        Listen(_blueSaber, SaberType.BlueSaber);
        _blueSaberCPU.SetActive(Side.Blue.IsComputer);
        TellComputerItsStrength();
        _itemsController.OnCreatedNewItem += OnCreatedNewItem;
        // The chosen difficulty counts only against the computer; two people always get Medium.
        _itemsController.SetIdleDurationByDifficulty(Side.Blue.IsComputer ? difficultySetting : Difficulty.Medium);
    }

    protected override void Initialize()
    {
        base.Initialize();
        _itemsController.CreateNewItem();
    }

    /// <summary>
    /// Whoever is handled first owns the turn, so the order of taps that come together decides who
    /// can score.
    /// </summary>
    public void Tap(SaberController saber) => TakeInRandomOrder(saber.TapInteraction);

    /// <summary>A swing at the last item that is still on its way must not take this one.</summary>
    private void OnCreatedNewItem()
    {
        foreach (var saber in new[] { _redSaber, _blueSaber }) saber.Blade.SetColliderActive(false);
        // Tells the computer anew for each item whether it may be cut; otherwise it would go by
        // the last one.
        _blueSaberCPU.SetItemRecognition(_itemsController.CurrentItemIsCuttable());
    }

    /// <summary>
    /// To be called once for each saber: a second time would add every handler again and count a
    /// cut twice.
    /// </summary>
    private void Listen(SaberController saber, SaberType type)
    {
        saber.OnInteractionStarted += () => OnSaberPressed(saber, type);
        saber.OnInteractionCompleted += () => OnSaberCompletedAction(type);
        saber.Blade.OnCutTriggered += () => OnSaberCutTriggered(saber, type);
        saber.Blade.OnHitTriggered += () => OnSaberHitTriggered(saber, type);
    }

    private void OnSaberPressed(SaberController saber, SaberType type)
    {
        if (gameWon) return;
        // Add returns false when this saber has swung already. It then only squashes its figure
        // and leaves the turn as it is.
        if (!played.Add(type))
        {
            saber.Figure.Squash();
            return;
        }

        _saberSwooshSFX.Play(randomPitch: 0.05f);
        if (_firstSaberInteraction == SaberType.None)
        {
            _firstSaberInteraction = type;
            // Stops the item's time with the first swing. A later swing by the rival changes
            // neither the timer nor the owner of the turn.
            _itemsController.StopTimer();
            if (_itemsController.CurrentItemIsCuttable()) saber.Blade.PlaySuccessAnimation();
        }

        // Depends on the item alone, so the slower saber plays its swing, too. OnSaberCutTriggered
        // then ignores its cut.
        if (_itemsController.CurrentItemIsCuttable()) saber.ExecuteCutAnimation();
        else saber.ExecuteFailAnimation();
    }

    private void OnSaberCutTriggered(SaberController saber, SaberType type)
    {
        if (_firstSaberInteraction != type) return;
        _saberCutSFX.Play(randomPitch: 0.05f);
        Effects.Sparkles(_itemsController.Transform.Position, SideOf(type).Colors.Light);
        saber.Figure.Eyes.Show(Mood.Hooray);
        RivalOf(saber).Figure.Eyes.Show(Mood.Ouch);
        Camera.Shake(0.6f);
        // AddPoints answers whether the match is decided; the victory then waits as long as a new
        // item would.
        if (AddPoints(SideOf(type))) EndMatch(_delayOnTurnCompleted);
        // The score has changed, and the strength of the computer is passed on again after each
        // point.
        TellComputerItsStrength();
    }

    /// <summary>
    /// Takes no points and does not ask who was first, so both sabers can bounce off the same item.
    /// </summary>
    private void OnSaberHitTriggered(SaberController saber, SaberType type)
    {
        _saberFailSFX.Play(randomPitch: 0.05f, volume: 0.6f);
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.Radiale, saber._saberTrail.Transform.Position, SideOf(type).Colors.Base, BounceSize, BounceOrder);
        RivalOf(saber).Figure.Eyes.Show(Mood.Hooray, 1.2f);
        Camera.Shake();
    }

    private void OnSaberCompletedAction(SaberType type)
    {
        // The slower saber ends here, so two swings do not bring two items. If it completes after
        // the reset, the owner is None or the turn has a new one. After a win no item follows.
        if (_firstSaberInteraction != type || gameWon) return;
        TarselTween.DelayedCall(Owner, () =>
        {
            // Cleared before the new item is made, so that a swing at it finds a fresh turn.
            played.Clear();
            _firstSaberInteraction = SaberType.None;
            _itemsController.CreateNewItem();
        }, _delayOnTurnCompleted);
    }

    protected override void OnMatchEnded(Side? winner)
    {
        Celebrate(winner, height: 0.1f);
        Effects.Confetti(_itemsController.Transform.Position);
    }

    /// <summary>
    /// Anything but RedSaber counts as blue, even None; the handlers pass only the two types given
    /// to Listen.
    /// </summary>
    private static Side SideOf(SaberType type) => type == SaberType.RedSaber ? Side.Red : Side.Blue;

    private SaberController RivalOf(SaberController saber) => saber == _redSaber ? _blueSaber : _redSaber;

    private void TellComputerItsStrength() =>
        _blueSaberCPU.SetDifficulty(difficultySetting, difficultyCalculated, GetDifficultyInterval());
}
