/// <summary>The fingers that play in the world: what goes down on the user interface belongs to that alone.</summary>
internal static class WorldFingers
{
    private static readonly List<Touch> Current = [];
    private static readonly HashSet<int> OnInterface = [];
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
                if (UserInterface.IsOver(touch.Position)) OnInterface.Add(touch.FingerId);
                else OnInterface.Remove(touch.FingerId);
            }

            if (!OnInterface.Contains(touch.FingerId)) Current.Add(touch);
        }
    }
}
