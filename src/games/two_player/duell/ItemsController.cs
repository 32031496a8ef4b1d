using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Duell;

/// <summary>Brings one item after the other out of the crate.</summary>
public sealed class ItemsController : Component
{
    private const float OpeningTime = 0.12f;

    private float _idleTimer;
    private float _idleDuration;
    private bool _updateIdleTimer;
    private Vector2 _idleDurationRange;
    private int _lastIndexSorted = -1;
    private SceneObject? _currentItem;

    public Template[] _itemsList { get; set; } = [];

    /// <summary>Seconds for which an item stays when nobody touches it.</summary>
    public Vector2 _idleDurationRangeOnEasy { get; set; }

    public Vector2 _idleDurationRangeOnMedium { get; set; }

    public Vector2 _idleDurationRangeOnHard { get; set; }

    /// <summary>Seconds for which the crate rattles before it opens.</summary>
    public Vector2 SuspenseRange { get; set; }

    public SceneObject Crate { get; set; } = null!;

    public Shaker Rattle { get; set; } = null!;

    public Particles Splinters { get; set; } = null!;

    public AudioClip RattlingSound { get; set; } = null!;

    public AudioClip OpeningSound { get; set; } = null!;

    public event Action? OnCreatedNewItem;

    public ICuttableItem? _currentCuttableItem => _currentItem?.Get<FruitController>();

    public bool HasItem => _currentItem is not null;

    public bool CurrentItemIsCuttable() => _currentCuttableItem is not null;

    public void SetIdleDurationByDifficulty(Difficulty difficulty) => _idleDurationRange = difficulty.Pick(
        _idleDurationRangeOnEasy, _idleDurationRangeOnMedium, _idleDurationRangeOnHard);

    /// <summary>The crate closes over the last item, rattles for a while, and opens.</summary>
    public void CreateNewItem()
    {
        DestroyCurrentItem();
        Crate.Active = true;
        Crate.Transform.Angle = 0;
        TarselTween.Scala(Crate, 1, OpeningTime).SetFrom(0.8f);
        Rattle.OneShot(0.05f, 0.4f);
        RattlingSound.Play(randomPitch: 0.05f, volume: 0.6f);
        TarselTween.DelayedCall(Owner, OpenCrate, TarselFramework.Random(SuspenseRange));
    }

    public void StopTimer() => _updateIdleTimer = false;

    protected override void OnFrame()
    {
        if (!_updateIdleTimer) return;
        _idleTimer += Clock.Delta;
        if (_idleTimer >= _idleDuration) CreateNewItem();
    }

    /// <summary>Never the same twice in a row.</summary>
    private void OpenCrate()
    {
        Crate.Active = false;
        Splinters.Play();
        OpeningSound.Play(randomPitch: 0.05f);
        var index = Randomness.Range(0, _lastIndexSorted < 0 ? _itemsList.Length : _itemsList.Length - 1);
        if (_lastIndexSorted >= 0 && index >= _lastIndexSorted) index++;
        _lastIndexSorted = index;

        _currentItem = _itemsList[index].Instantiate(Transform.Position, Owner);
        TarselTween.Scala(_currentItem, 1, OpeningTime).SetFrom(0.6f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        _idleTimer = 0;
        _idleDuration = TarselFramework.Random(_idleDurationRange);
        _updateIdleTimer = true;
        OnCreatedNewItem?.Invoke();
    }

    private void DestroyCurrentItem()
    {
        StopTimer();
        _currentItem?.Destroy();
        _currentItem = null;
    }
}
