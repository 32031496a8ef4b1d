/// <summary>Where what belongs to one side stands.</summary>
/// <param name="Plank">The plank's beginning, far from the cup.</param>
/// <param name="Keys">Where whoever hesitates is shown the keys.</param>
internal readonly record struct SideLayout(Vector2 Plank, Stand Figure, Stand FigureInTurn, Stand Cup, Stand Keys)
{
    public SideLayout Across(float middle) => new(
        new Stand(Plank, 1).Across(middle).Place,
        Figure.Across(middle),
        FigureInTurn.Across(middle),
        Cup.Across(middle),
        Keys.Across(middle));
}
