/// <summary>
/// The fingers that play in the world: what goes down on the user interface belongs to that alone, and whoever waits for their
/// turn plays nowhere.
/// </summary>
internal static class WorldFingers
{
    private static readonly List<Touch> Current = [];
    private static readonly HashSet<int> Elsewhere = [];
    private static long gathered;

    public static IReadOnlyList<Touch> Touches
    {
        get
        {
            if (gathered != Fingers.Changes) Gather();
            return Current;
        }
    }

    private static void Gather()
    {
        gathered = Fingers.Changes;
        Current.Clear();
        foreach (var touch in Fingers.EveryTouch)
        {
            if (touch.Phase == TouchPhase.Began)
            {
                if (touch.Waits || UserInterface.IsOver(touch.Position)) Elsewhere.Add(touch.FingerId);
                else Elsewhere.Remove(touch.FingerId);
            }

            if (!Elsewhere.Contains(touch.FingerId)) Current.Add(touch);
        }
    }
}
