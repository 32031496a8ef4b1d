/*
 * Builds one player's dog: AddDog makes the body that physics moves and the player component,
 * AddLook hangs what is seen of it underneath. The look has two branches, a standing figure and a
 * limp balloon, and begins with the first. The limp branch, its shadow, the crown and the plasters
 * start inactive. AddDog reads game.Table, so that has to be set before.
 */
namespace Corvane.NPlayers.SpikeAttacks;

/// <content>The balloon dogs.</content>
internal static partial class SpikeAttacksTemplate
{
    /// <summary>
    /// Build also takes this off the table on all sides, so that a dog at the limit just touches
    /// the edge with its rim: 5.5 - 0.8 = 4.7 for its middle.
    /// </summary>
    private const float BodyRadius = 0.8f;
    /// <summary>
    /// Half a unit inside the limit for its middle, 13.5 - 0.8 = 12.7.
    /// </summary>
    private const float StartPlace = 12.2f;

    /// <summary>From the middle of the ground that it stands on down to its paws.</summary>
    private const float PawsPlace = -0.45f;

    /// <summary>
    /// Without friction a dog slides along a present that it runs against at a slant.
    /// </summary>
    private static readonly Material2D Rubber = new(friction: 0, bounce: 0.9f);

    private static PlayerSpikeAttacks AddDog(SceneObject room, ControllerSpikeAttacks game, Side side)
    {
        var item = room.AddItem(0, -side.Forward * StartPlace);
        var runner = item.AddRunner(side, BodyRadius, drag: 20, Rubber);
        runner.Area = game.Table;
        // A warning of 2.45 seconds is good for 20.8 units at most; shrunk 30 times by 0.95, to
        // 0.53 seconds, for only 4.5.
        runner.TopSpeed = 8.5f;
        runner.Force = 260;
        return item.Add<PlayerSpikeAttacks>(player =>
        {
            player.gameController = game;
            player.Runner = runner;
            player.Stick = room.AddStick(side);
            // Gets the same area and radius as the runner, so that the way it finds is one the dog
            // fits through.
            player.Ground = new WalkableGround(game.Table, BodyRadius, Presents);
            player.Look = AddLook(item, runner, game.Table);
            player.playerGettingHitSoundEffect = Elements.Balloon().And(Elements.Deflation(), after: 0.05f);
        });
    }

    private static BalloonDog AddLook(SceneObject dog, Runner runner, Rect room)
    {
        var side = runner.Side;
        var item = new SceneObject("Look", dog);
        item.Add<StaysUpright>();
        var standing = item.AddItem(0, PawsPlace);
        standing.AddItem(0, -0.1f).AddPicture($"{Folder}/shadow", PresentOrder + 1);
        var figure = standing.AddFigure($"{Folder}/dog", MiddleOrder, side, face: new Vector2(0.8f, 2.13f), faceSize: 1.31f, feet: 20 / 210f);
        figure.Owner.Add<DepthOrder>(order => (order.Ground, order.Middle, order.Fineness) = (dog.Transform, MiddleOrder, 2));
        // Both calls give their feet the same stride and sound, so only this one is heard; the
        // other has volume 0.
        AddLegs(figure, side, 50 / 60f, volume: 0.12f);
        AddLegs(figure, side, -34 / 60f, volume: 0);
        var limp = item.AddItem(0, PawsPlace);
        limp.Active = false;
        return item.Add<BalloonDog>(look =>
        {
            look.Runner = runner;
            look.Room = room;
            look.Standing = standing;
            look.Figure = figure;
            look.Limp = limp.AddPicture($"{Folder}/limp-{side.Name}", EffectOrder);
            look.Shadow = limp.AddItem(0, -0.5f);
            look.Shadow.AddPicture($"{Folder}/shadow", EffectOrder - 1);
            look.Shadow.Active = false;
            look.Air = AddAir(limp);
            // Hangs from the eyes, so whatever moves them takes the crown along; Fittings needs no
            // entry of its own for it.
            look.Crown = figure.Eyes.Owner.AddItem(0, 0.85f);
            look.Crown.WithPictures(PixelsPerUnit).AddPicture("match/crown", order: 4);
            look.Crown.Active = false;
            look.Plasters = [AddPlaster(figure, 0.1f, 1.05f, 20), AddPlaster(figure, 0.62f, 1.55f, -25)];
            look.Fittings = [figure.Eyes.Transform, .. look.Plasters.Select(static plaster => plaster.Transform)];
            look.Sweat = AddSweat(figure);
            look.Prick = item.AddCrash(size: 3, EffectOrder - 1);
            look.SqueakSound = Things.Squeak();
            look.FlopSound = Things.Pillow();
        });
    }

    private static void AddLegs(Figure figure, Side side, float place, float volume) =>
        figure.AddFeet($"{Folder}/leg-{side.Name}", new Vector2(place, 0.38f), feet =>
        {
            feet.Stride = 1.1f;
            feet.Sound = Things.ThudNow().Pitched(2.4f);
            feet.Volume = volume;
            feet.Dust = Palette.Floors.Shell.Pattern;
        });

    private static SceneObject AddPlaster(Figure figure, float x, float y, float angle)
    {
        var plaster = figure.Owner.AddItem(x, y);
        plaster.Transform.LocalAngle = angle;
        plaster.AddPicture($"{Folder}/plaster", order: 1);
        plaster.Active = false;
        return plaster;
    }

    private static Particles AddAir(SceneObject limp)
    {
        var air = limp.AddBurst(ParticleShape.Dot, 0, EffectOrder - 2, Palette.Floors.Rose.Pattern, Palette.Floors.Rose.Lip);
        air.Looping = true;
        air.Rate = 30;
        air.Speed = (0, 0.2f);
        air.Size = (0.3f, 0.45f);
        air.Lifetime = (0.8f, 1.1f);
        return air;
    }

    private static Particles AddSweat(Figure figure)
    {
        var sweat = figure.Owner.AddItem(0.6f, 3).AddBurst(ParticleShape.Dot, 0, order: 5, Palette.Lagoon.Light, Palette.Lagoon.Glint);
        sweat.Looping = true;
        sweat.Rate = 7;
        sweat.Size = (0.15f, 0.3f);
        sweat.Speed = (2, 4);
        sweat.Spread = 70;
        // Turns the drops back: one that starts straight up at 4 climbs 4 * 4 / (2 * 9) = 0.9
        // units.
        sweat.Gravity = new Vector2(0, -9);
        return sweat;
    }
}
