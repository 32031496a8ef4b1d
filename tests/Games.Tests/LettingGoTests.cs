/// <summary>A finger shoots, or lays a piece down, when it lets go. One that a pause or the system takes away does neither.</summary>
public sealed class LettingGoTests
{
    private const float Beginning = 7;
    private const float LongEnoughToAim = 0.7f;

    /// <summary>Seconds from a shot until it's seen, and how far it has flown by then at least.</summary>
    private const float Flight = 0.5f;
    private const float Distance = 1.5f;

    private enum Finger
    {
        None,
        Stays,
        LetsGo,
        IsTakenAway,
    }

    /// <param name="x">Where the finger goes down, in the world.</param>
    /// <param name="pull">How far it goes down from there, in pixels.</param>
    [Theory]
    [InlineData("5_SCACCHI", 4.5f, 6.5f, 120)]
    [InlineData("38_ARCHERY", 1, -2.7f, 160)]
    [InlineData("26_CARROM", 0, -9.5f, 160)]
    [InlineData("25_TURRET", 0, -4, 0)]
    [InlineData("39_CONNECT4", 0, 0.65f, 0)]
    [InlineData("40_DOTSBOXES", 0, 0.3f, 0)]
    [InlineData("96_BOMBARDA", 0, -4, 0)]
    [InlineData("60_MINIGOLF", -1, -8.8f, 160)]
    [InlineData("80_PINGUINI", 0, -8, -20)]
    [InlineData("54_POOL", 0, 8.3f, -160)]
    [InlineData("98_SPADE", 0, -13, -160)]
    [InlineData("50_THROW", 3.8f, -1.1f, -160)]
    [InlineData("47_ARCHERY2", 0, -4, 0)]
    [InlineData("45_GOLFFOOTBALL", -3, 0, 0)]
    public void NobodyShootsByLeaving(string id, float x, float y, float pull)
    {
        List<(string, Vector3)> before = [.. Play(Finger.None), .. Play(Finger.Stays)];
        Assert.Empty(Play(Finger.IsTakenAway).GoneFrom(before, Distance));
        Assert.NotEmpty(Play(Finger.LetsGo).GoneFrom(before, Distance));

        List<(string, Vector3)> Play(Finger finger)
        {
            FreshStartAttribute.Clear();
            Match.Open<Component>(id, cpu: false);
            Match.Play(Beginning);

            // A direction key that was hit by accident keeps no finger from shooting.
            Match.Press(Key.A);
            Match.Press(Key.Left, rest: 1);
            var place = Camera.Main!.WorldToScreen(new Vector3(x, y, 0));
            if (finger != Finger.None) Fingers.Press(1, place);
            Match.Play(0.1f);
            Fingers.Move(1, place - new Vector2(0, pull));
            Match.Play(LongEnoughToAim);

            // Some things want a flick.
            Fingers.Move(1, place - new Vector2(0, 1.3f * pull));
            Match.Play(0.05f);
            if (finger is Finger.LetsGo or Finger.IsTakenAway) Fingers.Release(1, canceled: finger == Finger.IsTakenAway);
            Match.Play(Flight);
            return Match.Places();
        }
    }
}
