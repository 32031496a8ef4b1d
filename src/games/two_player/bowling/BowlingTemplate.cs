namespace Corvane.Lumira.Bowling;

internal static class BowlingTemplate
{
    private const float PrimoBirillo = 2.5f;
    private const float DistanzaBirilli = 0.82f;
    private const float DistanzaBirilliVerticale = 0.71f;

    private const float InizioPalla = -4.45f;

    /// <summary>Everything in space. What lies flat over it stays on the default layer.</summary>
    private const string Space = "Bowling";

    private const string TouchArea = "Bowling touch area";

    /// <summary>Where the pins stand: half distances to the right, and rows.</summary>
    private static readonly (int Lato, int Fila)[] PostiBirilli =
        [(0, 0), (1, 1), (-1, 1), (2, 2), (0, 2), (-2, 2), (3, 3), (1, 3), (-3, 3), (-1, 3)];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "12_BOWLING",
        prefabName = "Bowling",
        nome = new StringaTradotta("Bowling_Nome", ("en", "Bowling")),
        descrizione = new StringaTradotta("Bowling_Descrizione", ("en", "Knock down ten feathered pins in two throws.")),
        istruzioni = new StringaTradotta("Bowling_Istruzioni", ("en", "Hold the ball and flick it over the line. Move on sideways to bend its way. Whoever leads after five frames each wins.")),
        immagineHeader = Sprite.Load("bowling/header"),
        immagineInGioco = Sprite.Load("bowling/play"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Bowling")]
    private static void Build(SceneObject root)
    {
        var view = Create("View", root);
        var effects = BuildEffects(root, BuildCamera(view));
        var ball = BuildBall(root, effects);
        root.Add<ControllerBowling>(game =>
        {
            game.intervalloPotenzaLancio = new Vector2(5.5f, 11);
            game.potenzaLancio = 9;
            game.velocitaLerpPalla = 20;
            game.massimaAmpiezzaOrizzontale = 1.6f;
            game.potenzaEffetto = 250;
            game.potenzaEffettoMassima = 40;
            game.velocitaRotazioneBuchiMassima = 6;
            game.curvaEasy = Errors(usual: 0.3f, rare: 0.5f);
            game.curvaMedium = Errors(usual: 0.08f, rare: 0.3f);
            game.curvaHard = Errors(usual: 0.04f, rare: 0.15f);

            game.miraCorrettaCPU = Mark(root, "Aim", 0.3f, PrimoBirillo);
            game.miraSbagliataCPU = Mark(root, "Widest error", 1.7f, PrimoBirillo);
            game.posizionePallaIniziale = Mark(root, "Start", 0, InizioPalla, Toys.BallRadius);
            game.lineaLancio = Mark(root, "Foul line", 0, Pista.LineaLancio);
            game.lineaFineLancio = Mark(root, "End", 0, Pista.Fine + 3.5f);
            game.fugaSinistra = Mark(root, "Left gutter", -Pista.MezzoCanale, 0);
            game.fugaDestra = Mark(root, "Right gutter", Pista.MezzoCanale, 0);
            game.rotazioneRossa = Mark(root, "Red's view", 0, 0);
            game.rotazioneBlu = Mark(root, "Blue's view", 0, 0);
            game.rotazioneBlu.Rotation = Rotations.FromAngles(0, 180, 0);

            game.pernoRotazione = view;
            game.materialeStrisciaBirilli = new Scenery(Create("Scenery", root)).Build();
            game.pallaRigid = ball;
            game.rotazioneBuchi = ball.GetInChildren<Rotazione>()!;
            game.birilli = [.. PostiBirilli.Select(posto => BuildPin(root, posto, ball.Transform, effects))];
            game.trigger = BuildTouchArea(root, game);
            game.mani = BuildHands(root);
            game.effetti = effects;
            game.suoniPallaToccaTerra = [Things.ThudNow()];
        });
    }

    private static SceneObject Create(string name, SceneObject parent) => new(name, parent) { Layer = Layers.Get(Space) };

    private static Transform Mark(SceneObject root, string name, float x, float z, float y = 0)
    {
        var mark = Create(name, root).Transform;
        mark.Position = new Vector3(x, y, z);
        return mark;
    }

    /// <summary>Three throws of five miss the middle by no more than usual, the others by up to the rare most.</summary>
    private static Curve Errors(float usual, float rare) =>
        Curve.Through((0, 0.5f - rare), (0.2f, 0.5f - usual), (0.8f, 0.5f + usual), (1, 0.5f + rare));

    /// <summary>Far away with a narrow view, so that both ends of the lane appear nearly alike.</summary>
    private static Camera BuildCamera(SceneObject view)
    {
        var camera = Create("Camera", view);
        camera.Transform.LocalRotation = Rotations.FromAngles(47, 0, 0);
        camera.Transform.LocalPosition = -60 * camera.Transform.Forward;
        return camera.Add<Camera>(c =>
        {
            c.Orthographic = false;
            c.FieldOfView = 10.3f;
            c.Background = Palette.Floors.Lilac.Base;
            c.LayerMask = Layers.Mask(Space);
        });
    }

    private static LaneEffects BuildEffects(SceneObject root, Camera camera)
    {
        var flat = new SceneObject("Effects", root);
        return flat.Add<LaneEffects>(effects =>
        {
            effects.telecamera = camera;
            effects.telecameraEffetti = flat.Add<Camera>(c =>
            {
                c.Order = 1;
                c.ClearsBackground = false;
                c.LayerMask = Layers.Mask("Default");
            });
            effects.testoStrike = new StringaTradotta("Bowling_Strike", ("en", "Strike!"));
            effects.testoSpare = new StringaTradotta("Bowling_Spare", ("en", "Spare!"));
            effects.suonoStrike = Animals.Goose().And(Crowds.Cheer(), after: 0.5f, volume: 0.5f);
            effects.suonoSpare = Signals.ChimeUp();
            effects.suonoPunti = Signals.Point();
            effects.suonoNiente = Signals.PointLost();
            effects.suonoBirilliPosati = Things.DiceFall().Pitched(0.8f);
        });
    }

    private static Body3D BuildBall(SceneObject root, LaneEffects effects)
    {
        var ball = Create("Ball", root);
        ball.Transform.Position = new Vector3(0, Toys.BallRadius, InizioPalla);
        ball.Add<SphereCollider3D>(sphere =>
        {
            sphere.Radius = Toys.BallRadius;
            sphere.Material = new Material2D(0.2f, 0.1f);
        });
        var holes = Create("Holes", ball);
        holes.Add<Rotazione>(spin =>
        {
            spin.timeIndipendent = false;
            spin.rotazione = Vector3.Zero;
        });
        MeshRenderer[] bodies = [ball.Add<MeshRenderer>(m => m.Mesh = Toys.Ball), holes.Add<MeshRenderer>(m => m.Mesh = Toys.BallHoles)];
        ball.Add<Ombra>(shadow =>
        {
            shadow.corpi = bodies;
            shadow.telecamera = effects.telecamera;
        });
        var rolling = ball.Add<AudioSource>(source =>
        {
            source.Clip = Things.Roll();
            source.Loop = true;
            source.PlaysOnEnable = true;
            source.Volume = 0;
        });
        ball.Add<Palla>(palla =>
        {
            palla.rotolio = rolling;
            palla.effetti = effects;
        });
        return ball.Add<Body3D>(body => body.Mass = 6);
    }

    private static Birillo BuildPin(SceneObject root, (int Lato, int Fila) posto, Transform ball, LaneEffects effects)
    {
        var pin = Create("Pin", root);
        pin.Transform.Position = new Vector3(posto.Lato * DistanzaBirilli / 2, 0, PrimoBirillo + posto.Fila * DistanzaBirilliVerticale);
        pin.Add<HullCollider3D>(hull =>
        {
            hull.Points = Toys.PinHull;
            hull.Material = new Material2D(0.35f, 0.3f);
        });
        pin.AddHitSound(Things.Clack().Pitched(0.7f), loudestSpeed: 8);
        MeshRenderer[] bodies = [pin.Add<MeshRenderer>(), Create("Pupils", pin).Add<MeshRenderer>()];
        pin.Add<Ombra>(shadow =>
        {
            shadow.corpi = bodies;
            shadow.telecamera = effects.telecamera;
        });
        return pin.Add<Birillo>(birillo =>
        {
            birillo.rigid = pin.Add<Body3D>(body => body.Mass = 1.5f);
            birillo.corpo = bodies[0];
            birillo.pupille = bodies[1];
            birillo.palla = ball;
        });
    }

    /// <summary>The whole floor, so that a finger that goes on past the line still bends the ball's way.</summary>
    private static SceneObject BuildTouchArea(SceneObject root, ControllerBowling game)
    {
        var area = new SceneObject("Touch area", root) { Layer = Layers.Get(TouchArea) };
        Physics2D.IgnoreLayers(area.Layer, Layers.Get(Space));
        area.Transform.Position = new Vector3(0, -0.05f, 0);
        area.Add<BoxCollider3D>(box => box.Size = new Vector3(100, 0.1f, 100));
        var touch = area.Add<Touchable>().eventiTocco;
        touch.onPress += game.OnPress;
        touch.onKeep += game.OnKeep;
        touch.onRelease += game.OnRelease;
        return area;
    }

    /// <summary>They begin behind the ball, with room for a run-up.</summary>
    private static PointerKeys[] BuildHands(SceneObject root)
    {
        var start = Mark(root, "Hands", 0, Pista.Inizio + 0.6f).Owner;
        return [.. new[] { Side.Red, Side.Blue }.Select(side => root.Add<PointerKeys>(hand =>
        {
            hand.Side = side;
            hand.Target = start;
        }))];
    }
}
