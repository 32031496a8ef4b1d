namespace Corvane.Lumira.TapMatch;

/// <summary>Carries the tray. It loves parties, and has little patience with strangers.</summary>
public sealed class ToyTrain : Component
{
    /// <summary>With so many strangers on board its lids begin to sink.</summary>
    private const int Crowd = 5;

    /// <summary>So long that the picture of a victory still shows it.</summary>
    private const float DepartureTime = 1.8f;

    private const float TimeToBoard = 0.35f;
    private const float BoardingTime = 0.2f;
    private const float TimeBetweenGuests = 0.02f;
    private const float WayOut = 16;

    public SceneObject engine { get; set; } = null!;

    public Eyes eyes { get; set; } = null!;

    public Transform chimney { get; set; } = null!;

    public IReadOnlyList<SceneObject> wagons { get; set; } = [];

    public AudioClip landingSound { get; set; } = null!;

    public AudioClip steamSound { get; set; } = null!;

    public AudioClip departureSound { get; set; } = null!;

    public Color angryLids { get; set; }

    /// <summary>Three have hopped off.</summary>
    public void Celebrate()
    {
        eyes.Show(Mood.Hooray);
        Frown();
        Puff();
        TarselTween.Punch(engine, 1.1f);
    }

    /// <summary>There is no room left.</summary>
    public void Sulk()
    {
        eyes.Lids = angryLids;
        steamSound.Play();
        Puff();
        TarselTween.Shake(engine, 0.7f, 0.12f);
        TarselTween.DelayedCall(Owner, Puff, 0.25f);
        TarselTween.DelayedCall(Owner, Puff, 0.5f);
    }

    public void Forgive() => eyes.Lids = null;

    /// <summary>The party goes on in the wagons, with another toy in each.</summary>
    public void TakeAlong(TileSetView toys)
    {
        var kinds = toys.tileSet.mandatoryIconNumbers.Concat(toys.tileSet.otherIconNumbers).Take(wagons.Count);
        foreach (var (seat, kind) in kinds.Index())
        {
            var guest = toys.InstantiateTileView(kind, LevelStackView.instance!.itemHolderChild).Get<TileView>()!;
            guest.Initialize(LevelView.instance, new Tile { name = "Guest" });
            guest.PutIntoSlot(LevelStackView.instance.GetSlotPosition(seat));
            guest.eyes.Mood = Mood.Hooray;
            TarselTween.Scala(guest.Owner, 1, BoardingTime).SetFrom(0).SetDelay(seat * TimeBetweenGuests).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        }
    }

    public void Depart()
    {
        departureSound.Play();
        Puff();
        TarselTween.Muovi(Owner, Transform.Position - WayOut * Vector3.UnitX, DepartureTime)
            .SetDelay(TimeToBoard)
            .SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
    }

    protected override void OnEnabled() => LevelStackController.OnTileStacked += Welcome;

    protected override void OnDisabled() => LevelStackController.OnTileStacked -= Welcome;

    /// <summary>The wagon gives way under its passenger.</summary>
    private void Welcome(Tile tile)
    {
        landingSound.Play(volume: 0.5f);
        if (tile.level.stack.IndexOf(tile) is >= 0 and var seat && seat < wagons.Count)
        {
            TarselTween.Salta(wagons[seat], new Vector3(0, -0.07f, 0), 0.16f).SetLocalCoordinate();
        }

        Frown();
    }

    private void Frown() =>
        eyes.Lids = LevelView.instance.level!.stack.tiles.Count(tile => !tile.solved) >= Crowd ? angryLids : null;

    private void Puff() => Effects.Dust(chimney.Position, Color.White, 2);
}
