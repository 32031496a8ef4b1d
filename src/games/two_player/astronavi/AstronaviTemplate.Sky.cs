/*
 * Builds the scenery and the obstacles: planets that are mere pictures, and the star, black hole
 * and asteroid that act on the ships. The ships tell what they touch by tag, so the tags set here
 * must match those tested in Astronave. Star and hole are made inactive with their colliders off,
 * and the asteroid's drift is made paused; Build hands all three to the controller. The star has
 * to exist before the planets, whose eyes follow its transform.
 */
namespace Corvane.Lumira.Astronavi;

/// <content>What the ships meet on their way.</content>
internal static partial class AstronaviTemplate
{
    /// <summary>Adds planets, which lie far below and watch the star.</summary>
    private static void AddPlanets(SceneObject root, Transform star)
    {
        AddPlanet("planet-large", new Vector2(4.5f, -0.3f), faceSize: 1.5f);
        AddPlanet("planet-ring", new Vector2(-2.9f, 5.8f), faceSize: 1.1f);
        AddPlanet("planet-small", new Vector2(-3.4f, -2.6f), faceSize: 0.8f);

        // The face's order is one above its planet, -4 over -5, so both stay beneath the ships'
        // trails at 0.
        void AddPlanet(string picture, Vector2 place, float faceSize)
        {
            var planet = root.AddItem(place.X, place.Y);
            planet.Add<StaysUpright>();
            planet.AddPicture("astronavi/" + picture, PlanetOrder);
            planet.AddFace(size: faceSize, order: PlanetOrder + 1).Target = star;
        }
    }

    private static SceneObject AddStar(SceneObject root)
    {
        // Astronave.OnTriggerEntered collects whatever bears the tag Porta. A computer ship heads
        // for the star as soon as the object is active, but touching it has no effect until the
        // collider is enabled too.
        var star = new SceneObject("Star", root) { Active = false, Tag = "Porta", Layer = Layers.Get(AboveLayer) };
        star.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.84f;
            circle.IsTrigger = true;
            circle.Enabled = false;
        });
        // The pulse scales this child and not the star itself, so the collider keeps its radius of
        // 0.84 while the picture swells to 1.18.
        var picture = new SceneObject("Picture", star);
        picture.Add<StaysUpright>();
        picture.AddSprite(Sprite.Load("astronavi/star", pixelsPerUnit: 92), order: 2);
        picture.AddFace(new Vector2(0, 0.02f), size: 0.8f, order: 3);
        picture.Add<Scala>(pulse =>
        {
            pulse.scalaFinale = new Vector3(1.18f);
            pulse.velocita = 1.6f;
        });
        star.Add<Particles>(glitter =>
        {
            glitter.Looping = true;
            glitter.Rate = 7;
            glitter.Shape = ParticleShape.Star;
            glitter.SortingOrder = 1;
            glitter.Colors = [Palette.Sun.Glint, Palette.Sun.Light];
            glitter.Size = (0.2f, 0.34f);
            glitter.Lifetime = (0.5f, 0.8f);
            glitter.Speed = (1.5f, 2.5f);
        });
        return star;
    }

    private static SceneObject AddHole(SceneObject root)
    {
        var hole = new SceneObject("Black hole", root) { Active = false };
        hole.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 2.45f;
            circle.IsTrigger = true;
            circle.Enabled = false;
        });
        hole.Add<BlackHole>(pull => pull.Force = 12);
        // Build fetches an AudioSource from this very object for the controller, so the loop
        // belongs on the hole and not on a child.
        hole.AddLoop(Elements.Wind().Pitched(0.5f), volume: 0.3f);
        hole.AddPicture("astronavi/hole-reach", HoleOrder);
        var swirl = new SceneObject("Swirl", hole);
        swirl.AddSprite(Sprite.Load("astronavi/hole", pixelsPerUnit: 96), HoleOrder + 2);
        swirl.Add<Rotazione>(spin =>
        {
            spin.rotazione = new Vector3(0, 0, 1.2f);
            spin.timeIndipendent = false;
        });
        for (var i = 0; i < 2; i++)
        {
            var ring = new SceneObject("Ring", hole);
            ring.AddPicture("astronavi/ring", HoleOrder + 1);
            ring.Add<Scala>(shrink =>
            {
                shrink.scalaFinale = new Vector3(0.2f);
                shrink.velocita = 0.6f;
                shrink.curva = CurvaAnimazione.Lineare();
                // Sets the two rings half a cycle apart, with offsets 0 and 0.5, so that one is
                // midway through shrinking when the other begins. The divisor must stay a float:
                // whole-number division would give 0 for both.
                shrink.offsetAnimazione = i / 2f;
            });
        }

        return hole;
    }

    private static Muovi AddAsteroid(SceneObject root, float height)
    {
        // The tag Palla makes Astronave answer a collision with a push away from the rock, however
        // slow the contact was; other bodies need a minimum speed to cause a bump.
        var rock = new SceneObject("Asteroid", root) { Tag = "Palla", Layer = Layers.Get(FlyingLayer) };
        rock.Add<CircleCollider2D>(circle => circle.Radius = 0.78f);
        // The spin sits on this child, which leaves the rock's own transform to the drift.
        var body = new SceneObject("Body", rock);
        AddBody(body, "asteroid");
        body.Add<Rotazione>(spin =>
        {
            spin.rotazione = new Vector3(0, 0, -0.3f);
            spin.timeIndipendent = false;
        });
        // Astronave's BounceOff looks for eyes among the rock's children and relies on finding
        // them, so the asteroid can't go without a face.
        var eyes = rock.AddFace(size: FaceSize, order: FaceOrder + 1);
        eyes.Mood = Mood.Asleep;
        eyes.Owner.Add<StaysUpright>();
        return rock.Add<Muovi>(drift =>
        {
            drift.isPlaying = false;
            drift.velocita = 0.09f;
            drift.curva = CurvaAnimazione.Lineare();
            // The way runs straight across the field at one height, from x -5.47 to 5.47, the same
            // limits at which ships change sides.
            drift.puntoIniziale = root.AddPoint(-HalfField.X, height);
            drift.puntoFinale = root.AddPoint(HalfField.X, height);
        });
    }

    /// <summary>A body that turns; its lip stays below.</summary>
    private static void AddBody(SceneObject body, string picture)
    {
        // Serves ships and asteroid alike: one name picks two pictures, so "asteroid" needs both
        // astronavi/asteroid and astronavi/asteroid-lip. The lip's order, 11, puts it under the
        // body at 12 and over the engine's fire at 10.
        body.AddPicture("astronavi/" + picture, BodyOrder);
        body.AddPicture($"astronavi/{picture}-lip", LipOrder).Hang = 0.12f;
    }
}
