/// <summary><see cref="EventoWrapped"/> by its other name.</summary>
public sealed class WrappedEvent : EventoWrapped;
