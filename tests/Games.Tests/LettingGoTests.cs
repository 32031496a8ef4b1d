/// <summary>A finger that a pause or the system takes away lets go of nothing: no shot is fired, and no piece is laid down.</summary>
public sealed class LettingGoTests
{
    private const float Beginning = 8;
    private const float LongEnoughToAim = 0.7f;

    /// <param name="x">Where the finger goes down, in the world.</param>
    /// <param name="pull">How far it goes down from there, in pixels.</param>
    [Theory]
    [InlineData("8_SCACCHI", 4.5f, 6.5f, 160)]
    [InlineData("10_ARCHERY", 0, -2.7f, 160)]
    [InlineData("10_CARROM", 0, -9.5f, 160)]
    [InlineData("10_TURRET", 0, -4, 0)]
    [InlineData("11_CONNECT4", 0, 0.65f, 0)]
    [InlineData("11_DOTSBOXES", 0, 0.3f, 0)]
    [InlineData("12_BOMBARDA", 0, -4, 0)]
    [InlineData("12_MINIGOLF", -1, -8.8f, 160)]
    [InlineData("12_POOL", 0, 8.3f, 160)]
    [InlineData("12_SPADE", 0, -13, -200)]
    [InlineData("16_ARCHERY2", 0, -4, 0)]
    [InlineData("16_GOLFFOOTBALL", -3, 0, 0)]
    public void NobodyShootsByLeaving(string id, float x, float y, float pull)
    {
        var whenLetGo = Play(canceled: false);
        FreshStartAttribute.Clear();
        Assert.NotEqual(whenLetGo, Play(canceled: true));

        List<string> Play(bool canceled)
        {
            Match.Open<Component>(id, cpu: false);
            Match.Play(Beginning);
            var place = Camera.Main!.WorldToScreen(new Vector3(x, y, 0));
            Fingers.Press(1, place);
            Match.Play(0.1f);
            Fingers.Move(1, place - new Vector2(0, pull));
            Match.Play(LongEnoughToAim);
            Fingers.Release(1, canceled);
            Match.Play(0.5f);
            return [.. Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<Component>()).Select(part => $"{part.Owner.Name} {part.Transform.Position:0.0}")];
        }
    }
}
