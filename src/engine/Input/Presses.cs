namespace Engine;

/// <summary>Whose press it is, of the mouse or a finger, and who plays without keys.</summary>
internal static class Presses
{
    /// <summary>Whoever has hit no key for so many seconds may have taken the mouse. Until then they only wait for their chance.</summary>
    private const float TimeToChange = 8;

    /// <summary>A mouse that has rested for so many seconds may be in another hand.</summary>
    private const float TimeToPass = 3;

    /// <summary>Seconds that a hand needs from the keys to the mouse, at least.</summary>
    private const float TimeToReach = 0.3f;

    private static readonly PerSide<bool> WithoutKeys = new(false, false);

    /// <summary>When each side last had a key down. None since it pressed the mouse, or since the turn began.</summary>
    private static readonly PerSide<float?> LastKey = new(null, null);

    /// <summary>When each side last used keys while somebody else had the mouse. None since that may have passed to them.</summary>
    private static readonly PerSide<float?> LastKeyBesideMouse = new(null, null);

    /// <summary>When the mouse last moved or was down.</summary>
    private static float lastMouse;

    /// <summary>The side's owner needs to see nothing that keys lead, until they hit one.</summary>
    public static bool PlaysWithoutKeys(Side side) => WithoutKeys[side];

    public static void NoticeKey(Side side) => (WithoutKeys[side], LastKey[side]) = (false, Clock.RealNow);

    /// <summary>The mouse moves, or is down.</summary>
    public static void NoticeMouse()
    {
        var mayHavePassed = Clock.RealNow - lastMouse > TimeToPass;
        lastMouse = Clock.RealNow;
        for (var side = Side.Red; side <= Side.Blue; side++)
        {
            if (Clock.RealNow - LastKey[side] < TimeToReach) LastKeyBesideMouse[side] = LastKey[side];
            else if (mayHavePassed) LastKeyBesideMouse[side] = null;
        }
    }

    /// <summary>Whoever hit no key in their turn made it with the mouse.</summary>
    public static void EndTurn(Side side)
    {
        WithoutKeys[side] = LastKey[side] is null;
        LastKey[Side.Red] = LastKey[Side.Blue] = null;
    }

    public static void Reset()
    {
        WithoutKeys[Side.Red] = WithoutKeys[Side.Blue] = false;
        LastKey[Side.Red] = LastKey[Side.Blue] = null;
        LastKeyBesideMouse[Side.Red] = LastKeyBesideMouse[Side.Blue] = null;
    }

    /// <summary>Whose finger goes down there.</summary>
    public static Side Take(int fingerId, Vector2 place)
    {
        if (fingerId == Fingers.Mouse) NoticeMouse();
        var side = OwnerOf(fingerId, place);
        if (PutsKeysDown(fingerId, side, place)) (WithoutKeys[side], LastKey[side], LastKeyBesideMouse[side]) = (true, null, null);
        return side;
    }

    private static Side OwnerOf(int fingerId, Vector2 place)
    {
        if (Hands.OnePlayer) return Side.Red;
        if (Hands.InTurn is { } turn) return turn;

        // Whoever has the mouse may press it anywhere without getting into the way of somebody who plays with keys meanwhile.
        var half = Screen.SideAt(place);
        var usesKeys = Clock.RealNow - LastKeyBesideMouse[half] < TimeToChange;
        return fingerId <= Fingers.Mouse && usesKeys && WithoutKeys[1 - half] ? 1 - half : half;
    }

    /// <summary>From this press on, the side's owner plays without keys.</summary>
    private static bool PutsKeysDown(int fingerId, Side side, Vector2 place)
    {
        // A click that brings somebody back from a pause is no move, nor is one with another button.
        if (Intermission.IsOn || fingerId < Fingers.Mouse) return false;
        if (fingerId > Fingers.Mouse) return Hands.Hold(side);

        // In a game of turns, the mouse may be the other one's, who waits and clicks about.
        return Hands.InTurn is null || Hands.OnePlayer || Hands.HoldAt(side, place);
    }
}
