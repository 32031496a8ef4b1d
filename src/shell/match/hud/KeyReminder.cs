using Corvane.Shared.NPlayers;

/// <summary>Shows a side its gesture and its keys once more when it could act and does nothing, or acts in vain.</summary>
public sealed class KeyReminder : Component
{
    private const float FirstPatience = 3;

    /// <summary>Whoever has acted once knows how, and may think.</summary>
    private const float LaterPatience = 12;

    /// <summary>In the card's units, from the middle of what is written.</summary>
    private const float LetterRoom = 70;

    /// <summary>Over all rounds since the side last acted.</summary>
    private float waited;
    private float patience;
    private bool wasInVain;

    public Side Side { get; set; }

    public SceneObject Card { get; set; } = null!;

    /// <summary>Where it may be, the best place first.</summary>
    internal IReadOnlyList<Stand> Places
    {
        get;
        set
        {
            field = value;
            FindPlace();
        }
    } = [];

    /// <summary>Between rounds there is time to look at it, but not while the other side is in turn.</summary>
    private bool IsNeeded => waited >= patience && !GameView.instance.finished && GameBase.Current is { Destroyed: false } game && game.IsInTurn(Side);

    /// <summary>A match opens.</summary>
    public void Begin()
    {
        (waited, patience, wasInVain) = (0, FirstPatience, false);
        Card.Active = false;
    }

    /// <summary>What the side does now isn't what it should: it doesn't know its keys yet.</summary>
    public void Insist() => wasInVain = true;

    protected override void OnFrame()
    {
        if (Side.CanAct) Watch();
        if (IsNeeded == Card.Active) return;
        if (IsNeeded)
        {
            FindPlace();
            Card.Appari();
        }
        else
        {
            Card.Scompari();
        }
    }

    private void Watch()
    {
        if (Hands.IsActing(Side)) (waited, patience) = (0, LaterPatience);
        else if (wasInVain) (waited, patience, wasInVain) = (FirstPatience, FirstPatience, false);
        else waited += Clock.Delta;
    }

    private void FindPlace()
    {
        foreach (var stand in Places)
        {
            this.Rect().AnchoredPosition = stand.Place;
            Transform.LocalScale = new Vector3(stand.Scale);
            if (!CoversText()) return;
        }
    }

    /// <summary>A clock or a score of the game lies beneath it.</summary>
    private bool CoversText()
    {
        var card = Card.Rect();
        var area = card.Rect.Grown(LetterRoom);
        return Controller.Instance.gameScene is { } scene
            && scene.GetAllInChildren<Visible>().Any(text => text is TextRenderer or Label
                && Screen.PlaceOf(text.Owner) is { } place && card.TryScreenToLocal(place, out var local) && area.Contains(local));
    }
}
