namespace Corvane.Lumira.Fireworks;

/// <content>What each side has.</content>
internal static partial class FireworksTemplate
{
    private static GirandolaRazzi AddPinwheel(SceneObject night, ControllerFireworks game, Side side)
    {
        var house = AddHouse(night, side);
        var item = night.AddItem(-side.Forward * WheelDistance, WheelHeight);
        item.Transform.LocalAngle = side.Forward * -90;
        var wheel = new SceneObject("Wheel", item);
        wheel.AddThickPicture($"{Folder}/wheel-{side.Name}", WheelOrder, thickness: 0.08f);
        item.AddItem(0, 1.45f).AddPicture($"{Folder}/aim-{side.Name}", WheelOrder).Color = Color.White.WithAlpha(0.45f);
        var pinwheel = item.Add<GirandolaRazzi>(pinwheel =>
        {
            pinwheel.giocatore = side.Giocatore;
            pinwheel.controllerFireworks = game;
            pinwheel.girandola = wheel.Transform;
            pinwheel.House = house;
            pinwheel.drago = AddDragon(night, side);
            pinwheel.razzo = AddRocket(night, wheel, pinwheel);
            pinwheel.Creak = Things.Squeak();
        });
        night.AddSingleButton(side, _ => pinwheel.Premi());
        return pinwheel;
    }

    private static Razzo AddRocket(SceneObject night, SceneObject wheel, GirandolaRazzi pinwheel)
    {
        var item = new SceneObject("Rocket", wheel) { Active = false };
        item.AddPicture($"{Folder}/rocket", RocketOrder);
        var flame = item.AddItem(0, -0.42f);
        flame.AddPicture($"{Folder}/flame", RocketOrder - 1);
        flame.AddLoop(Elements.Sizzle(), FuseVolume);
        AddSparks(flame);
        return item.Add<Razzo>(rocket =>
        {
            rocket.girandola = pinwheel;
            rocket.velocitaRazzo = 6.2f;
            rocket.velocitaCorrezione = 1.53f;
            rocket.Sky = Sky;
            rocket.Flame = flame.Transform;
            rocket.Trail = item.AddTrail(width: 0.34f, Palette.Sun.Base, RocketOrder - 2);
            rocket.Trail.Lifetime = 0.5f;
            rocket.Trail.StartColor = Palette.Sun.Base;
            rocket.Crash = night.AddCrash(size: 1.6f, EffectOrder);
            rocket.particelleEsplosione = AddStars(night, Palette.Sun.Light, Palette.Tangerine.Base);
            rocket.suonoEsplosione = Elements.Explosion();
            rocket.suonoPartenza = Elements.Whoosh().Pitched(1.3f);
        });
    }

    private static void AddSparks(SceneObject flame)
    {
        var sparks = flame.AddBurst(ParticleShape.Dot, 0, RocketOrder - 2, Palette.Sun.Light, Palette.Tangerine.Base);
        (sparks.PlaysOnEnable, sparks.Looping, sparks.Rate) = (true, true, 40);
        (sparks.Size, sparks.Speed) = ((0.05f, 0.13f), (1, 3));
    }

    private static House AddHouse(SceneObject night, Side side)
    {
        var item = new SceneObject($"{side} house", night);
        item.AddItem(-side.Forward * 6.13f, -2.33f).AddPicture($"{Folder}/house-{side.Name}", HouseOrder);
        var roof = item.AddItem(-side.Forward * 6.4f, 1.87f);
        return item.Add<House>(house =>
        {
            house.Side = side;
            house.Roof = new SceneObject("Roof", roof).Transform;
            house.Roof.Owner.AddPicture($"{Folder}/roof-{side.Name}", RoofOrder);
            house.Windows = [.. Enumerable.Range(0, Lives).Select(AddWindow)];
            house.Dark = night.LoadPicture($"{Folder}/window-{side.Name}-dark");
            house.Tiles = night.AddBurst(ParticleShape.RoundedSquare, 8, EffectOrder, side.Colors.Base, Palette.Plum.Glint);
            house.Flower = AddFlower(item, new Vector2(-side.Forward * 4.9f, 1.5f));
            house.Bang = Elements.Fireworks();
        });

        SpriteRenderer AddWindow(int i) =>
            item.AddItem(-side.Forward * (5.86f - i % 2 * 0.77f), -2.85f + i / 2 * 0.86f).AddPicture($"{Folder}/window-{side.Name}-lit", HouseOrder + 1);
    }

    private static Particles AddFlower(SceneObject house, Vector2 place)
    {
        var flower = house.AddItem(place.X, place.Y).AddCrash(size: 4.2f, RoofOrder - 1);
        flower.Sprite = house.LoadPicture($"{Folder}/flower");
        flower.Lifetime = (0.5f, 0.5f);
        AddStars(flower.Owner, Palette.Sun.Light, Palette.Tangerine.Base, Palette.Shell.Light);
        return flower;
    }

    private static Particles AddStars(SceneObject item, params Color[] colors) =>
        item.AddBurst(ParticleShape.Star, 26, EffectOrder - 1, colors).With(size: (0.15f, 0.4f), speed: (2, 9), lifetime: (0.5f, 1.1f));

    private static DragoCinese AddDragon(SceneObject night, Side side)
    {
        const int rings = 9;
        var item = new SceneObject($"{side} dragon", night) { Active = false };
        return item.Add<DragoCinese>(dragon =>
        {
            dragon.velocitaVerticale = 3;
            dragon.movimentoVerticale = 0.7f;
            dragon.differenzaTempoSegmento = 0.45f;
            dragon.distanzaSegmenti = 0.62f;
            dragon.velocitaDrago = 6;
            dragon.Way = new Vector2(-5, 11);
            dragon.testa = AddPart("head", DragonOrder + rings);
            dragon.segmentiCorpo = [.. Enumerable.Range(1, rings).Select(i => AddPart("ring", DragonOrder + rings - i))];
            dragon.risata = Voices.Giggle();
            dragon.Roar = Things.Gong();
        });

        Transform AddPart(string picture, int order)
        {
            var part = new SceneObject(picture, item);
            part.AddPicture($"{Folder}/{picture}-{side.Name}", order);
            return part.Transform;
        }
    }
}
