/// <summary>One of the catalogue's two lists of games.</summary>
public sealed class BottoneGiocoContainer : Component
{
    private List<BottoneGioco> originalGameButtons = [];

    /// <summary>Every game of the list.</summary>
    public IReadOnlyList<Gioco> games { get; set; } = [];

    public void HidePremiumBadges()
    {
        foreach (var button in originalGameButtons)
        {
            if (button.premiumBadge is { } badge) badge.Active = false;
        }
    }

    /// <summary>Puts the games first that the remote list names.</summary>
    public void UpdateFeaturedGames() => FeaturedGameConfig.UpdateFeaturedButtons(originalGameButtons);

    /// <summary>Puts the starred games on top, the newest star first.</summary>
    public void UpdateFavoriteGames(IReadOnlyList<string> ids)
    {
        var favourites = ids.Reverse()
            .Select(id => originalGameButtons.Find(button => button.GetGameId() == id))
            .OfType<BottoneGioco>()
            .ToList();
        foreach (var button in originalGameButtons) button.favoriteBadge.Active = favourites.Contains(button);
        var order = favourites.Concat(originalGameButtons.Except(favourites)).ToList();
        for (var i = 0; i < order.Count; i++) order[i].Transform.SiblingIndex = i;
    }

    /// <summary>Lets the keys go on from that game, if it is one of these.</summary>
    public void Focus(Gioco gioco)
    {
        if (originalGameButtons.Find(button => button.GetGameId() == gioco.id) is { } button) UserInterface.MoveFocus(button.Get<Bottone>()!);
    }

    /// <summary>Lets the keys go on from the first game.</summary>
    public void FocusFirst() => UserInterface.MoveFocus(Owner.GetInChildren<Bottone>()!);

    protected override void OnCreated()
    {
        originalGameButtons = [.. Owner.GetAllInChildren<BottoneGioco>(includeInactive: true).Where(button => button.gioco is not null)];
        for (var i = 0; i < originalGameButtons.Count; i++) originalGameButtons[i].SetOriginalPosition(i);
    }
}
