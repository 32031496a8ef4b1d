namespace Corvane.Lumira.KingYard;

/// <content>What grows, lies and walks in the garden.</content>
internal static partial class KingYardTemplate
{
    private static readonly (string Picture, Vector2 Place, Vector2 Size)[] Hedges =
    [
        ("hedge-tall", new(-7.6f, 0.2f), new(1.6f, 5)),
        ("hedge-wide", new(-5.9f, 1.9f), new(5, 1.6f)),
        ("hedge-tall", new(7.6f, 0.2f), new(1.6f, 5)),
        ("hedge-wide", new(5.9f, 1.9f), new(5, 1.6f)),
        ("hedge-wide", new(0, -3.4f), new(5, 1.6f)),
    ];

    /// <summary>In the gaps, where the short ways lead.</summary>
    private static readonly Vector2[] Puddles = [new(-4.9f, -3), new(4.9f, -3), new(0, 1.9f)];

    private static ulong Obstacles => Layers.Mask(HedgeLayer);

    private static void AddHedge(SceneObject garden, string picture, Vector2 place, Vector2 size)
    {
        var hedge = garden.AddItem(place.X, place.Y);
        hedge.Layer = Layers.Get(HedgeLayer);
        hedge.Add<BoxCollider2D>(box => box.Size = size);
        hedge.StandOnGround(hedge.AddPoint(0, size.Y / 2), MiddleOrder);
        hedge.AddPicture($"{Folder}/{picture}", order: 0);
    }

    private static void AddPuddle(SceneObject garden, Vector2 place)
    {
        var mud = garden.AddItem(place.X, place.Y);
        mud.AddPicture($"{Folder}/mud", GroundOrder);
        AddTrigger(mud, TipoPowerUp.Fango, new Vector2(3, 1.3f));
    }

    private static void AddTrigger(SceneObject item, TipoPowerUp kind, Vector2 size)
    {
        item.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = size;
        });
        item.Add<PowerUpYard>(thing => thing.tipoPowerUp = kind);
    }

    private static SceneObject AddLemonade(SceneObject garden)
    {
        var drink = garden.AddItem(0, 0);
        drink.StandOnGround(drink.Transform, MiddleOrder);
        drink.AddPicture($"{Folder}/lemonade", order: 0, pivot: new Vector2(0.5f, 20 / 160f));
        AddTrigger(drink, TipoPowerUp.EnergyDrink, new Vector2(1.4f, 1.2f));
        drink.Active = false;
        return drink;
    }

    private static Corona AddCrown(SceneObject garden)
    {
        var crown = garden.AddItem(0, -0.4f);
        crown.Add<SortingGroup>(group => group.SortingOrder = 90);
        crown.AddPicture($"{Folder}/crown", order: 0, pivot: new Vector2(0.5f, 20 / 80f));
        AddTrigger(crown, TipoPowerUp.Corona, new Vector2(1.8f, 1.4f));
        return crown.Add<Corona>(corona =>
        {
            corona.Collider = crown.Get<BoxCollider2D>()!;
            corona.Points = crown.AddItem(0, 2.1f).Add<TextRenderer>(text => text.Size = 1.6f);
        });
    }

    private static Eyes AddKing(SceneObject garden, Corona crown)
    {
        var king = garden.AddItem(0, 9.1f);
        king.AddPicture($"{Folder}/king", GroundOrder, pivot: new Vector2(0.5f, 42 / 226f));
        var eyes = king.AddFace(new Vector2(0, 1.4f), size: 1.5f, order: GroundOrder + 1);
        eyes.Target = crown.Transform;
        return eyes;
    }

    private static Tagliaerba AddGoat(SceneObject garden, ControllerKingYard game)
    {
        var goat = garden.AddItem(0, -6);
        goat.StandOnGround(goat.Transform, MiddleOrder);
        var look = goat.AddPicture($"{Folder}/goat", order: 0, pivot: new Vector2(0.5f, 15 / 221f));
        AddTrigger(goat, TipoPowerUp.Tagliaerba, new Vector2(2.4f, 1.2f));
        return goat.Add<Tagliaerba>(mower =>
        {
            mower.velocitaMovimentoTagliaerba = 0.3f;
            mower.Ground = new WalkableGround(Lawn.Grown(-1.8f), radius: 1.2f, Obstacles);
            mower.Look = look;
            mower.Players = [game.giocatoreRosso.Transform, game.giocatoreBlu.Transform];
            mower.Chewing = goat.AddLoop(Voices.Munch().Looped(), volume: 0);
            mower.Bleat = Animals.Sheep();
        });
    }
}
