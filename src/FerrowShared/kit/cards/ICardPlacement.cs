namespace Corvane.FerrowShared.Cards;

/// <summary>A place that gives cards and takes them.</summary>
public interface ICardPlacement<T> where T : notnull
{
    /// <summary>None when it isn't there.</summary>
    SceneCard<T>? TakeSceneCard(T card);

    List<SceneCard<T>> TakeSceneCards(IReadOnlyList<T> cards);

    /// <summary>Gives the seconds until it has arrived.</summary>
    float PlaceSceneCard(SceneCard<T> placedCard);

    /// <summary>Gives the seconds until all have arrived.</summary>
    float PlaceSceneCards(IReadOnlyList<SceneCard<T>> placedCards, float delay);
}
