public sealed class JokeTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void AJokeChangesOnlyAfterItWasOutOfView()
    {
        var label = UiObject.Create("Joke").Add<Label>();
        label.Owner.Add<ScrittaScherzosa>(joke =>
        {
            joke.scrittaTraduzione = label;
            joke.stringhe = [.. "123".Select(text => new StringaTradotta(text.ToString()))];
            (joke.posizioneCambio, joke.posizioneRitorno) = (At(-2), At(2));
        });

        var told = "";
        foreach (var y in new[] { -3, 0, -3, 3, -3, 3, -3, 3, -3 })
        {
            label.Transform.Position = new Vector3(0, y, 0);
            world.Play(0.05f);
            told += label.Text;
        }

        Assert.Equal("222233112", told);
    }

    private static Transform At(float y)
    {
        var place = new SceneObject("Place").Transform;
        place.Position = new Vector3(0, y, 0);
        return place;
    }
}
