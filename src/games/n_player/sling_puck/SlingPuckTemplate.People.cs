/*
 * Builds the movable clocks, the two sleepers in their beds and the confetti of a victory.
 * AddClock makes a body and a picture, then fills a SlingPuckPiece and hangs its alarm, effects
 * and touch area on the same object. It needs the barrier of the gap, so the walls have to be
 * built before the clocks. Bursts are left inactive with PlaysOnEnable set, so that activating
 * their object is all it takes to start them.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

internal static partial class SlingPuckTemplate
{
    /// <summary>
    /// Bed, sleeper and blanket take 12, 13 and 14, which puts the sleeper between the other two.
    /// </summary>
    private const int BedOrder = 12;

    /// <summary>Share of the playfield. A key that is only tapped pulls a clock less far.</summary>
    private const float ShortestPull = 0.1f;

    private static readonly Material2D Brass = new(friction: 0.1f, bounce: 0.9f);

    /// <param name="tone">How high it clacks, so that many together are no wall of one sound.</param>
    private static void AddClock(SceneObject root, SlingPuckBarrier barrier, Player player, Vector2 place, float tone)
    {
        var clock = root.AddItem(place.X, place.Y);
        clock.Layer = Layers.Get(ClockLayer);
        // Has to come before the piece is filled, which fetches the circle collider from this
        // object.
        var body = clock.AddDisc(Room.ClockRadius, mass: 1, drag: 1.5f, Brass);
        // An item of its own, so that StaysUpright and the alarm work on the picture and not on
        // the body.
        var picture = new SceneObject("Picture", clock);
        picture.Add<StaysUpright>();
        picture.AddPicture($"{Folder}/clock", ClockOrder);
        clock.Add<SlingPuckPiece>(piece =>
        {
            piece.piecePlayer = player;
            piece.pieceCollider = clock.Get<CircleCollider2D>()!;
            piece.pieceRigidbody = body;
            piece.pieceRadius = Room.ClockRadius;
            // FollowTouch multiplies this by the physics step: at 0.02 seconds a clock makes 0.44
            // of the way to the finger in one step.
            piece.dragSmoothSpeed = 22;
            // A finger that lets go at a speed of 10 sends the clock off at 7.
            piece.dragFlickMultiplier = 0.7f;
            // The walls begin at HalfWidth and HalfLength. The extra 0.1 lets a clock press a
            // little into them before it counts as out and is put back.
            piece.pieceLimitPosition = new Vector2(Room.HalfWidth + 0.1f, Room.HalfLength + 0.1f);
            piece.passthroughLayer = Layers.Get(GapLayer);
            // The solid box, not the trigger: MeetGap measures its distance to this to tell
            // whether the clock still lies in the gap.
            piece.Gap = barrier.BarrierCollider;
            piece.Alarm = clock.Add<AlarmClock>(alarm =>
            {
                alarm.Piece = piece;
                alarm.Picture = picture.Transform;
                alarm.Bell = ClockSounds.Ring();
            });
            piece.pieceEffects = AddEffects(clock, tone);
            clock.Add<Touchable>(area =>
            {
                area.dragDistanceThreshold = ShortestPull;
                // Read whenever it is asked, so it stays right after the clock has changed halves
                // or come into reach of a sling.
                area.ExpectsPull(_ => piece.slingThrower is null && !piece.currentBoardSide.Side.IsComputer);
            });
        });
    }

    private static SlingPuckPieceEffects AddEffects(SceneObject clock, float tone) => clock.Add<SlingPuckPieceEffects>(effects =>
    {
        // One order beneath the clock, so that the trail does not cover it.
        effects.Trail = clock.AddTrail(1.6f * Room.ClockRadius, Palette.Sun.Light, ClockOrder - 1);
        effects.slingAudioSource = new SceneObject("Band", clock).AddLoop(Things.Creak(), 0.3f, waits: true);
        effects.dragStartAudio = Elements.Drop();
        effects.dragFlickAudio = Elements.Swish();
        effects.slingThrowAudio = Things.BowString();
        effects.pieceCollisionAudio = Things.Clack().Pitched(tone);
        effects.wallCollisionAudio = Things.Knock().Pitched(tone);
        // One clock is thus heard clacking about twelve times a second at most, however many
        // others it touches.
        effects.pieceCollisionInterval = 0.08f;
        effects.wallCollisionInterval = 0.08f;
        effects.flickVelocityThreshold = 3;
        effects.winningParticle = clock.AddBurst(ParticleShape.Star, 12, SignOrder, Palette.Sun.Light, Palette.Sun.Glint, Color.White).Owner;
        effects.winningParticle.Get<Particles>()!.PlaysOnEnable = true;
        // PlayWinningParticle sets this active again, and PlaysOnEnable then starts the stars.
        effects.winningParticle.Active = false;
    });

    private static Sleeper AddBed(SceneObject root, Player player)
    {
        var isRed = player == Player.RED;
        var color = player.Side.Name;
        var bed = root.AddItem(0, isRed ? -Room.HalfLength : 5);
        bed.AddPicture($"{Folder}/bed-{color}", BedOrder, new Vector2(0.5f, 1));
        var figure = bed.AddItem(0, -1.2f).AddFigure($"{Folder}/sleeper", BedOrder + 1, player.Side, face: new Vector2(0, 0.55f), feet: 0);
        var voice = player.Side.Head;

        // Its voice tells of clocks.
        figure.Eyes.Head = null;
        // The offset puts red's blanket at -5 and blue's at HalfLength, while the beds themselves
        // are placed at -HalfLength and 5.
        bed.AddItem(0, Room.HalfLength - 5).AddPicture($"{Folder}/blanket-{color}", BedOrder + 2, new Vector2(0.5f, 0));
        return bed.Add<Sleeper>(sleeper =>
        {
            sleeper.Figure = figure;
            sleeper.FairShare = ClocksPerSide;
            sleeper.Lids = new SceneObject("Heavy lids", figure.Eyes.Owner).Add<HeavyLids>(lids =>
            {
                lids.Eyes = figure.Eyes;
                lids.Skin = lids.Owner.Add<PolygonRenderer>(skin =>
                {
                    skin.Color = player.Side.Colors.Shade;
                    skin.SortingOrder = 4;
                });
            });
            sleeper.Ticking = bed.Add<AudioSource>(source =>
            {
                source.Clip = Things.Clock();
                source.Loop = source.PlaysOnEnable = true;
                source.Pitch = isRed ? 1 : 1.3f;
                // The loop runs from the start but cannot be heard until the volume is raised.
                source.Volume = 0;
            });
            sleeper.Gasp = Voices.Gasp(voice);
            sleeper.Sigh = Voices.Sigh(voice);
        });
    }

    /// <summary>
    /// The sign of end picks the half: 1 puts the burst at 4, -1 at -4. The returned object is
    /// inactive, and the confetti flies when it is activated.
    /// </summary>
    private static SceneObject AddVictory(SceneObject root, int end)
    {
        var party = root.AddItem(0, end * 4).AddBurst(ParticleShape.Confetti, 40, SignOrder);
        party.PlaysOnEnable = true;
        party.Owner.Active = false;
        return party.Owner;
    }
}
