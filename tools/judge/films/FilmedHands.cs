/// <summary>Gloves that show where people's fingers are, a little longer than they touch.</summary>
internal sealed class FilmedHands(SceneObject scene)
{
    /// <summary>Seconds for which a finger that has let go is still seen.</summary>
    private const float Leaving = 0.35f;

    private readonly PerSide<Glove> gloves = new(side => new Glove(scene, side));
    private readonly PerSide<float> touchedAt = new(float.NegativeInfinity, float.NegativeInfinity);
    private readonly PerSide<Vector2> places = new(Vector2.Zero, Vector2.Zero);

    /// <summary>Once a frame.</summary>
    public void Follow()
    {
        for (var side = Side.Red; side <= Side.Blue; side++)
        {
            var isDown = false;
            foreach (var touch in Fingers.Touches)
            {
                if (touch.FingerId != FingerHand.IdOf(side)) continue;
                (places[side], touchedAt[side], isDown) = (touch.Position, Clock.RealNow, true);
            }

            if (Clock.RealNow - touchedAt[side] < Leaving) gloves[side].Show(places[side], isDown);
            else gloves[side].Hide();
        }
    }
}
