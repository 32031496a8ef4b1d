namespace Engine;

/// <summary>
/// A glove that hops from one thing that can be chosen to the next. The action key touches it; held, it drags what it
/// touches from hop to hop.
/// </summary>
public sealed class HopKeys : ChoosingKeys
{
    protected override Vector2 Hold(Vector2 finger, Vector2 direction) => Hop(direction) ? PlaceOf(Choice) ?? finger : finger;
}
