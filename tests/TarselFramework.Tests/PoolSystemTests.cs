/// <summary>
/// Checks that PoolSystem fills up over some frames, hands out inactive objects and takes them back
/// once they are inactive again. CreatePool sets up six objects, and the tests play frames before
/// expecting a full pool.
/// </summary>
public sealed class PoolSystemTests
{
    private readonly TestWorld world = new();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnExhaustedPoolGrowsOnlyWhenItMay(bool canExpand)
    {
        var pool = CreatePool(canExpand);
        // Nothing is ready before the first frame, not even in a pool that may expand.
        Assert.Null(pool.Istanzia(Vector3.One));
        world.PlayFrames(5);

        var taken = Enumerable.Range(0, 6).Select(x => pool.Istanzia(new Vector3(x, 0, 0))!).ToList();
        Assert.All(taken, (item, x) => Assert.Equal((true, x), (item.Active, (int)item.Transform.Position.X)));
        Assert.Equal(6, taken.Distinct().Count());
        Assert.Equal(canExpand, pool.Istanzia(Vector3.Zero) is not null);

        // Being inactive is all that makes an object available again; there is no call to return
        // it.
        taken[2].Active = false;
        var again = pool.Istanzia(new Vector3(9, 0, 0), new Vector3(0, 0, 90));
        Assert.Same(taken[2], again);
        Assert.Equal(90, again!.Transform.LocalAngle, 3);
        pool.DisattivaTutti();
        Assert.Same(taken[0], pool.GetItemDisponibile());
    }

    [Fact]
    public void WhoeverAsksForAFullPoolIsCalledOnce()
    {
        var calls = 0;
        var pool = CreatePool(canExpand: false);
        pool.Inizializza(() => calls++);
        pool.Inizializza(() => calls++);
        world.PlayFrames(5);
        pool.Inizializza(() => calls++);
        // Two callers wait and one comes when the pool is full. All three are called, and the
        // objects are still made just once.
        Assert.Equal((3, 6), (calls, pool.oggettiPool.Count));
    }

    private static PoolSystem CreatePool(bool canExpand) => new SceneObject("pool").Add<PoolSystem>(pool =>
        (pool.template, pool.numeroOggetti, pool.canExpand) = (new Template("stone", _ => { }), 6, canExpand));
}
