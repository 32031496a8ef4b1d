public sealed class EffectTests
{
    private readonly TestWorld world = new();

    [Theory]
    [InlineData(0, 0, -1)]
    [InlineData(0, 1, 0)]
    public void ImpactsFaceTheViewerAndMakeRoomForTheNext(float x, float y, float z)
    {
        new SceneObject("camera").Add<Camera>();
        var effects = new SceneObject("effects").Add<VFXManager>();
        world.Play(0.5f);
        for (var round = 0; round < 3; round++)
        {
            for (var hit = 0; hit < 20; hit++)
            {
                effects.Esplosione(TipoImpatto.Radiale, Vector3.One, new Vector3(x, y, z), Vector3.UnitX, Color.White, 1, 5);
            }

            var shown = Scenes.FindAll<Impatto>();
            Assert.Equal(10, shown.Count);
            Assert.All(shown, impact => Assert.Equal(1, MathF.Abs(impact.Transform.Forward.Z), 3));
            Assert.All(shown, impact => Assert.Equal(1, impact.Transform.Up.X, 3));
            world.Play(0.2f);
            Assert.Empty(Scenes.FindAll<Impatto>());
        }
    }
}
