public static class GoalArrows
{
    /// <param name="angle">Where it points, in degrees from straight up.</param>
    public static GoalArrow AddGoalArrow(this SceneObject parent, Side side, Vector2 place, float angle, int order)
    {
        var item = parent.AddItem(place.X, place.Y);
        item.Transform.Angle = angle;
        return item.Add<GoalArrow>(arrow =>
        {
            arrow.Picture = item.AddPicture("arrows/goal", order);
            arrow.Picture.Color = side.Colors.Base;
        });
    }
}
