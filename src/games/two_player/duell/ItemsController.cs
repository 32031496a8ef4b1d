namespace Corvane.Lumira.Duell;

/// <summary>Brings one item after the other.</summary>
public sealed class ItemsController : Component
{
    private const float AppearTime = 0.12f;

    private float _idleTimer;
    private float _idleDuration;
    private bool _updateIdleTimer;
    private Vector2 _idleDurationRange;
    private int _lastIndexSorted = -1;

    public Template[] _itemsList { get; set; } = [];

    /// <summary>Seconds for which an item stays when nobody touches it.</summary>
    public Vector2 _idleDurationRangeOnEasy { get; set; }

    public Vector2 _idleDurationRangeOnMedium { get; set; }

    public Vector2 _idleDurationRangeOnHard { get; set; }

    public AudioClip AppearSound { get; set; } = null!;

    public SceneObject? _currentItem { get; private set; }

    public event Action? OnCreatedNewItem;

    public ICuttableItem? _currentCuttableItem => _currentItem?.Get<FruitController>();

    public bool CurrentItemIsCuttable() => _currentCuttableItem is not null;

    public void SetIdleDurationByDifficulty(Difficulty difficulty) => _idleDurationRange = difficulty.Pick(
        _idleDurationRangeOnEasy, _idleDurationRangeOnMedium, _idleDurationRangeOnHard);

    /// <summary>In place of the last one, and never the same twice in a row.</summary>
    public void CreateNewItem()
    {
        _currentItem?.Destroy();
        AppearSound.Play(randomPitch: 0.05f);
        var index = Randomness.Range(0, _lastIndexSorted < 0 ? _itemsList.Length : _itemsList.Length - 1);
        if (_lastIndexSorted >= 0 && index >= _lastIndexSorted) index++;
        _lastIndexSorted = index;

        _currentItem = _itemsList[index].Instantiate(Transform.Position, Owner);
        TarselTween.Scala(_currentItem, 1, AppearTime).SetFrom(0.6f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        _idleTimer = 0;
        _idleDuration = Randomness.Range(_idleDurationRange);
        _updateIdleTimer = true;
        OnCreatedNewItem?.Invoke();
    }

    public void StopTimer() => _updateIdleTimer = false;

    protected override void OnFrame()
    {
        if (!_updateIdleTimer) return;
        _idleTimer += Clock.Delta;
        if (_idleTimer >= _idleDuration) CreateNewItem();
    }
}
