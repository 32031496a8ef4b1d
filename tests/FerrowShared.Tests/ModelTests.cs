public sealed class ModelTests
{
    private readonly TestWorld world = new();
    private readonly Model model = new("sample");

    [Fact]
    public void EveryValueComesBackAsItWas()
    {
        SerializableNullable<int> none = (int?)null;
        model.SetBool("flag", false);
        model.Set("opaque", new Color(1, 0, 0));
        model.Set("clear", Color.Hex("#33669980"));
        model.Set("place", new Vector2(1.5f, -2));
        model.Set("list", new List<Vector3> { new(1, 2, 3) });
        model.Set("some", new SerializableNullable<int>(true, 7));
        model.Set("none", none);
        model.Save();

        world.Restart();
        Assert.Equal((false, null), (model.GetBoolNullable("flag"), model.GetBoolNullable("other")));
        Assert.Equal("\"FF0000\"", Preferences.GetString("Model.sample.opaque"));
        Assert.Equal("{\"x\":1.5,\"y\":-2}", Preferences.GetString("Model.sample.place"));
        Assert.Equal((new Color(1, 0, 0), Color.Hex("#33669980")), (model.Get<Color>("opaque"), model.Get<Color>("clear")));
        Assert.Equal(new Vector2(1.5f, -2), model.Get<Vector2>("place"));
        Assert.Equal([new Vector3(1, 2, 3)], model.Get<List<Vector3>>("list")!);
        Assert.Equal((7, null), ((int?)model.Get<SerializableNullable<int>>("some"), (int?)model.Get<SerializableNullable<int>>("none")));
        Assert.Throws<InvalidOperationException>(() => model.Get<SerializableNullable<int>>("none").Value);

        model.Remove("flag");
        Assert.Equal((false, 3), (model.HasKey("flag"), model.Get("flag", 3)));
    }

    [Fact]
    public void DamagedTextIsNoValueButTellsOfIt()
    {
        model.SetString("place", "{\"x\": 1");
        Assert.False(model.TryGet<Vector2>("place", out var place));
        Assert.Equal(Vector2.Zero, place);
        Assert.StartsWith("TryGet - exception thrown trying to de-serialize: '{\"x\": 1'", world.LoggedLines[0]);
        Assert.ThrowsAny<Exception>(() => model.Get<Vector2>("place"));
        Assert.False(model.TryGet<Vector2>("nothing", out _));

        model.Set("long", new string('a', 5000));
        Assert.True(model.TryGet<string>("long", out var text));
        Assert.Equal(5000, text!.Length);
        Assert.Contains("very large string", world.LoggedLines[^1]);
    }
}
