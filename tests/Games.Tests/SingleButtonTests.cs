public sealed class SingleButtonTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverPlaysAloneMayPressAnywhere(bool isAlone)
    {
        Match.Open<Component>("24_FLAPPYDUNK", cpu: isAlone);
        Match.PlayUntil(() => Side.Red.CanAct);
        Fingers.Press(1, Screen.MiddleOf(Side.Blue));
        Match.Play(0.05f);
        var button = Controller.Instance.gameScene!.GetAllInChildren<Touchable>().Single(area => area.Half == Side.Red);
        Assert.Equal(isAlone ? 1 : 0, button.activeTouches.Count);
    }
}
