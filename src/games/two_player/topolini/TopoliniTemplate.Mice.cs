/*
 * Builds a mouse as one object that carries a collider, a body, the Topolino that moves it, two
 * particle systems and a MouseLook. AddMouse calls the other three methods while it fills in the
 * Topolino, and Look has to be set before it returns, because Build and AddBoards read Look.Figure
 * soon afterwards. From then on Topolino drives these parts: sweat and motor when it starts or
 * stops, stars and the gaze line around a stun.
 */
namespace Corvane.Lumira.Topolini;

/// <content>The mice.</content>
internal static partial class TopoliniTemplate
{
    private const float StartDistance = 6;
    private const float RunningSpeed = 5.5f;

    private static Topolino AddMouse(SceneObject room, ControllerTopolini game, Giocatore giocatore)
    {
        var side = giocatore.Side;
        var item = room.AddItem(0, -side.Forward * StartDistance);
        item.Transform.Angle = side.Angle;
        item.Add<CapsuleCollider2D>(body =>
        {
            body.Size = new Vector2(1.4f, 1.8f);
            body.Offset = new Vector2(0, 0.08f);
        });
        var mouse = item.Add<Topolino>(mouse =>
        {
            mouse.giocatore = giocatore;
            mouse.controller = game;
            mouse.velocitaGirata = 240;
            mouse.velocitaMovimento = RunningSpeed;
            mouse.raggioCollisione = 0.75f;
            mouse.layerPericolo = Layers.Mask(DangerLayer);
            // A cosine of 0.97 allows about 14 degrees to either side of the cheese. At 240
            // degrees a second and 0.05 seconds between decisions, the strongest mouse turns about
            // 12 degrees from one look to the next, so it can't swing past that window of 28
            // degrees unnoticed. Turning much faster or deciding less often would break this.
            mouse.sogliaAngoloDotProduct = 0.03f;
            mouse.intervalloFrequenzaCPU = new Vector2(0.5f, 0.05f);
            mouse.myRigid = item.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                // Bumps must not turn it, since it runs wherever its angle points and Topolino
                // changes that angle itself.
                body.FreezeRotation = true;
                // Without friction or bounce it slides along a wall that it meets at a slant.
                body.Material = new Material2D(friction: 0, bounce: 0);
            });
            mouse.suonoWindUp = item.AddMotor(Things.Ratchet().Looped(), RunningSpeed, volume: 0.3f);
            mouse.suonoWindUp.Pitch = side == Side.Red ? (0.6f, 1.05f) : (0.5f, 0.9f);
            mouse.suonoWindUp.Quickness = 6;
            mouse.suonoFormaggio = Voices.Munch();
            mouse.suonoPreso = Things.Squeak();
            mouse.gocceSudore = AddSweat(item);
            mouse.stelline = AddStars(item);
            mouse.Look = AddLook(item, side);
        });
        room.AddSingleButton(side, mouse.OnPress, mouse.OnRelease);
        return mouse;
    }

    private static MouseLook AddLook(SceneObject mouse, Side side) => mouse.Add<MouseLook>(look =>
    {
        look.Figure = mouse.AddFigure($"{Folder}/mouse", MouseOrder, side, face: new Vector2(0, 0.5f), faceSize: 0.82f);
        var body = look.Figure.Owner;
        var lip = body.AddPicture($"{Folder}/mouse-{side.Name}-lip", -1);
        lip.Hang = 0.09f;
        // The lip's picture again, tinted and hung lower (0.2 against 0.09), so that it shows
        // below the lip as a shadow.
        var shadow = body.AddPicture($"{Folder}/mouse-{side.Name}-lip", -3);
        (shadow.Color, shadow.Hang) = (Palette.Shadow, 0.2f);
        var tail = body.AddItem(0, -0.78f);
        tail.AddPicture($"{Folder}/tail", -2, new Vector2(0.25f, 0.9f));
        var key = body.AddItem(0, -0.3f);
        key.AddPicture($"{Folder}/shaft", 1);
        // The wings have an item of their own because MouseLook squeezes its width to fake the
        // turning; the shaft beside it keeps its shape.
        var wings = key.AddItem(0, 0);
        wings.AddPicture($"{Folder}/key", 2);
        look.Tail = tail.Transform;
        look.Key = wings.Transform;
        // Hangs from the mouse and not from its body, with the pivot at the picture's lower edge,
        // so the line starts 1.1 ahead of the middle and leads away from it.
        look.Gaze = mouse.AddItem(0, 1.1f);
        look.Gaze.AddPicture($"{Folder}/gaze", GazeOrder, new Vector2(0.5f, 0));
    });

    private static Particles AddSweat(SceneObject mouse) => mouse.AddItem(0, -0.6f).Add<Particles>(drops =>
    {
        drops.Looping = true;
        drops.Rate = 14;
        drops.SortingOrder = GazeOrder;
        drops.Colors = [Palette.Floors.Shell.Base];
        drops.Size = (0.16f, 0.42f);
        drops.Lifetime = (0.35f, 0.55f);
        drops.Speed = (1, 3);
        drops.Direction = -90;
        drops.Spread = 60;
    });

    private static Particles AddStars(SceneObject mouse) => mouse.AddItem(0, 0.3f).Add<Particles>(stars =>
    {
        stars.Looping = true;
        // Stays off until Topolino.Stunna switches it on.
        stars.Emitting = false;
        stars.Rate = 7;
        stars.Shape = ParticleShape.Star;
        stars.SortingOrder = StarOrder;
        stars.Colors = [Palette.Sun.Glint, Palette.Tangerine.Light];
        stars.Size = (0.35f, 0.55f);
        stars.Lifetime = (0.6f, 0.9f);
        stars.Speed = (1.4f, 2.2f);
        stars.Spin = (90, 200);
    });
}
