/// <summary>Gloves that show where people's fingers are, a little longer than they touch.</summary>
internal sealed class FilmedHands(SceneObject scene)
{
    /// <summary>Seconds for which a finger that has let go is still seen.</summary>
    private const float Leaving = 0.35f;

    private readonly Glove[] gloves = [new(scene, Side.Red), new(scene, Side.Blue)];
    private readonly float[] touchedAt = [float.NegativeInfinity, float.NegativeInfinity];
    private readonly Vector2[] places = new Vector2[2];

    /// <summary>Once a frame.</summary>
    public void Follow()
    {
        for (var side = Side.Red; side <= Side.Blue; side++)
        {
            var (hand, isDown) = ((int)side, false);
            foreach (var touch in Fingers.Touches)
            {
                if (touch.FingerId != FingerHand.IdOf(side)) continue;
                (places[hand], touchedAt[hand], isDown) = (touch.Position, Clock.RealNow, true);
            }

            if (Clock.RealNow - touchedAt[hand] < Leaving) gloves[hand].Show(places[hand], isDown);
            else gloves[hand].Hide();
        }
    }
}
