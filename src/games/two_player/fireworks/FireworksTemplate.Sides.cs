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
        return item.Add<Razzo>(rocket =>
        {
            rocket.girandola = pinwheel;
            rocket.velocitaRazzo = 7.5f;
            rocket.velocitaCorrezione = 1.85f;
            rocket.Sky = Sky;
            rocket.Flame = flame;
            rocket.Trail = item.AddTrail(width: 0.3f, Palette.Sun.Glint, RocketOrder - 2);
            rocket.Trail.Lifetime = 0.5f;
            rocket.Crash = night.AddCrash(size: 2.4f, EffectOrder);
            rocket.particelleEsplosione = AddFlower(night, Vector2.Zero, Palette.Sun.Light, Palette.Tangerine.Base);
            rocket.suonoEsplosione = Elements.Explosion();
            rocket.suonoPartenza = Elements.Whoosh().Pitched(1.3f);
        });
    }

    private static House AddHouse(SceneObject night, Side side)
    {
        var item = new SceneObject($"{side} house", night);
        var look = new SceneObject("Look", item);
        look.AddItem(-side.Forward * 6.13f, -1.67f).AddPicture($"{Folder}/house-{side.Name}", HouseOrder);
        return item.Add<House>(house =>
        {
            house.Look = look;
            house.Windows = [.. Enumerable.Range(0, Lives).Select(AddWindow)];
            house.Dark = night.LoadPicture($"{Folder}/window-{side.Name}-dark");
            house.Tiles = night.AddBurst(ParticleShape.RoundedSquare, 8, EffectOrder, side.Colors.Base, Palette.Plum.Glint);
            house.Flowers = [.. Enumerable.Range(0, 5).Select(i => AddFlower(night, new Vector2(-side.Forward * (5.2f + i % 2), 2.6f - 0.9f * i), side.Colors.Light, Palette.Sun.Light, Palette.Shell.Light))];
            house.BigBang = Elements.Fireworks();
        });

        SpriteRenderer AddWindow(int i) =>
            look.AddItem(-side.Forward * (5.86f - i % 2 * 0.77f), -2.6f + i / 2 * 1.055f).AddPicture($"{Folder}/window-{side.Name}-lit", HouseOrder + 1);
    }

    private static Particles AddFlower(SceneObject night, Vector2 place, params Color[] colors)
    {
        var flower = night.AddItem(place.X, place.Y).AddBurst(ParticleShape.Star, 26, EffectOrder - 1, colors);
        flower.Speed = (2, 9);
        flower.Size = (0.15f, 0.4f);
        flower.Lifetime = (0.5f, 1.1f);
        return flower;
    }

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
