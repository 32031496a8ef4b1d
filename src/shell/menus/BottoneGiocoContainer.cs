/// <summary>One of the catalogue's two lists of games.</summary>
public sealed class BottoneGiocoContainer : Component
{
    public void HidePremiumBadges() => throw new NotImplementedException();

    public void UpdateFeaturedGames() => throw new NotImplementedException();

    public void UpdateFavoriteGames(IReadOnlyList<string> ids) => throw new NotImplementedException();
}
