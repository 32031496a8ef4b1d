/// <summary>What a tween changes. Tweens of one kind on one object get in each other's way.</summary>
public enum TweenKind
{
    Muovi,
    Scala,
    Ruota,
    Valore,
    Alpha,
    DelayedCall,
    Colore,
    Audio,
    Punch,
}
