using Corvane.Shared.NPlayers;

/// <summary>Shows a side its gesture and its keys once more when it could act and does nothing, or acts in vain.</summary>
public sealed class KeyReminder : Component
{
    private const float FirstPatience = 3;

    /// <summary>Whoever has acted once knows how, and may think.</summary>
    private const float LaterPatience = 12;

    /// <summary>Seconds for which somebody who acted in vain may try again before the card leaves.</summary>
    private const float TrialTime = 1.25f;

    /// <summary>In the card's units, from the middle of what is written.</summary>
    private const float LetterRoom = 70;

    /// <summary>From the border between two views.</summary>
    private const float Margin = 12;

    /// <summary>Size of the largest thing to play with, in cards. What is larger is ground to play on.</summary>
    private const float LargestThing = 1.5f;

    /// <summary>To cover a text or the side's hand is as bad as to cover so many things.</summary>
    private const int TextWeight = 100;

    /// <summary>Over all rounds since the side last acted.</summary>
    private float waited;
    private float patience;
    private bool wasInVain;

    /// <summary>Seconds since it first acted after an act in vain: 0 until it does, infinite for whoever knows the keys.</summary>
    private float tried;

    public Side Side { get; set; }

    public SceneObject Card { get; set; } = null!;

    /// <summary>Where it may be, the best place first. It takes the one in which it covers least of the game.</summary>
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
    private bool IsNeeded => (waited >= patience || (tried < TrialTime && Side.CanAct && !HidesFinger))
        && !GameView.instance.finished && GameBase.Current is { Destroyed: false } game && game.IsInTurn(Side);

    /// <summary>What somebody drags would vanish beneath it.</summary>
    private bool HidesFinger => Card.Active && Fingers.Touches.Any(touch => Covers(touch.Position));

    /// <summary>A match opens.</summary>
    public void Begin()
    {
        (waited, patience, wasInVain, tried) = (0, FirstPatience, false, float.PositiveInfinity);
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
            tried = float.PositiveInfinity;
            Card.Scompari();
        }
    }

    private void Watch()
    {
        var acts = Hands.IsActing(Side, choosingCounts: false);
        if (acts || tried > 0) tried += Clock.Delta;
        if (acts) (waited, patience) = (0, LaterPatience);
        else if (wasInVain) (waited, patience, wasInVain, tried) = (FirstPatience, FirstPatience, false, 0);
        else waited += Clock.Delta;
    }

    private void FindPlace()
    {
        if (Places.Count > 0) GoTo(Places.Select(InOwnView).MinBy(WeighCovered));
    }

    private void GoTo(Stand stand)
    {
        this.Rect().AnchoredPosition = stand.Place;
        Transform.LocalScale = new Vector3(stand.Scale);
    }

    /// <summary>If each side has a view, an upright window shows red's below blue's: what would lie in the other's comes to the near end of its own.</summary>
    private Stand InOwnView(Stand stand)
    {
        if (Display.IsWideForGames || stand.Place.Y * Side.Forward < 0 || GameBase.Current is not { HasTwoViews: true }) return stand;
        var window = Screen.Window;
        var border = (Screen.Room.Center.Y - window.Center.Y) / window.Height * Controller.Instance.hud.Rect().Size.Y;
        var toCard = Margin + stand.Scale * Card.Rect().Size.Y / 2;
        return stand with { Place = stand.Place with { Y = border - Side.Forward * toCard } };
    }

    /// <summary>How much of the game would lie beneath it there. A wide window has room beside the things, but texts may be there.</summary>
    private int WeighCovered(Stand stand)
    {
        GoTo(stand);
        var hands = Scenes.FindAll<HandBinding>().Count(hand => hand.Side == Side && Covers(hand.Tip));
        return TextWeight * hands + (Controller.Instance.gameScene?.GetAllInChildren<Visible>() ?? []).Sum(thing => thing switch
        {
            TextRenderer or Label when CoversText(thing) => TextWeight,
            (SpriteRenderer or MeshRenderer or LineRenderer) and Renderer body when !Display.IsWideForGames && Covers(body) => 1,
            _ => 0,
        });
    }

    private bool CoversText(Visible text) => Screen.PlaceOf(text.Owner) is { } place && Covers(place, LetterRoom);

    private bool Covers(Vector2 place, float room = 0) =>
        Card.Rect().TryScreenToLocal(place, out var local) && Card.Rect().Rect.Grown(room).Contains(local);

    private bool Covers(Renderer thing)
    {
        if (!thing.Running || thing.Color.A == 0) return false;
        var (card, bounds, place) = (Card.Rect().Rect, thing.Bounds, thing.Transform.Position);
        if (Camera.Showing(place, thing.Owner.Layer) is not { } camera) return false;
        var (corner, opposite) = (place with { X = bounds.X, Y = bounds.Y }, place with { X = bounds.Right, Y = bounds.Top });
        if (OnCard(camera.WorldToScreen(corner), camera.WorldToScreen(opposite)) is not { } area) return false;
        if (area.Size.Length() >= LargestThing * card.Size.Length() || !area.Overlaps(card)) return false;

        // What leaves its camera's part of the window isn't seen any more.
        var part = camera.AreaIn(Screen.Window);
        return OnCard(part.Min, part.Max)?.Overlaps(card) == true;
    }

    /// <summary>A rectangle of the playfield, as it lies to the card.</summary>
    private Rect? OnCard(Vector2 corner, Vector2 opposite) =>
        Card.Rect().TryScreenToLocal(corner, out var here) && Card.Rect().TryScreenToLocal(opposite, out var there)
            ? Rect.Between(here, there)
            : null;
}
