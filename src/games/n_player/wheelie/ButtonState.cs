namespace Corvane.NPlayers.Wheelie;

/// <summary>How a button looks: the share of its light that it has, and its size.</summary>
internal readonly record struct ButtonState(float Light, float Scale)
{
    private const float Near = 0.01f;

    /// <summary>Nearer by that share, and there once it can't be told apart.</summary>
    public ButtonState Towards(ButtonState target, float share)
    {
        var next = new ButtonState(float.Lerp(Light, target.Light, share), float.Lerp(Scale, target.Scale, share));
        return MathF.Abs(next.Light - target.Light) + MathF.Abs(next.Scale - target.Scale) < Near ? target : next;
    }
}
