/// <summary>Where what belongs to one side stands.</summary>
/// <param name="Plank">The plank's beginning, far from the cup.</param>
/// <param name="Keys">Where whoever hesitates is shown the keys, the best place first: in some games it is taken.</param>
internal readonly record struct SideLayout(Vector2 Plank, Stand Figure, Stand FigureInTurn, Stand Cup, params Stand[] Keys)
{
    public SideLayout Across(float middle) => new(
        new Stand(Plank, 1).Across(middle).Place,
        Figure.Across(middle),
        FigureInTurn.Across(middle),
        Cup.Across(middle),
        [.. Keys.Select(stand => stand.Across(middle))]);
}
