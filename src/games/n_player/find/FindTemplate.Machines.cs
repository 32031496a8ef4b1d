namespace Corvane.NPlayers.Find;

/// <content>A washing machine, with what is in it and on it.</content>
internal static partial class FindTemplate
{
    // Of what is seen in a machine, behind its front.
    private const int DrumOrder = -10;
    private const int LaundryOrder = -5;

    /// <summary>Height of the doors, below the middle.</summary>
    private const float DoorHeight = -1.1f;

    /// <summary>Radius of a door's glass.</summary>
    private const float DoorRadius = 326 / PixelsPerUnit;

    private static WashingMachine AddMachine(TwoPlaces places, FindController game, Side side, Transform middle)
    {
        var place = places[side];
        var door = place.AddItem(0, DoorHeight);
        var figure = door.AddFigure($"{Folder}/machine", MachineOrder, side, face: new Vector2(0, 448 / PixelsPerUnit), faceSize: 1.56f, feet: 1206 / 1800f);
        figure.Eyes.Target = middle;

        var drum = new SceneObject("Drum", figure.Owner);
        drum.AddPicture($"{Folder}/drum", DrumOrder);
        var disc = new SceneObject("Laundry", figure.Owner).Add<FindDisc>(disc =>
        {
            disc.Drum = drum.Transform;
            disc.UsableRadius = 0.95f * DoorRadius;
            disc.slideOffscreenDistance = 2 * DoorRadius;
            disc.SortingOrder = LaundryOrder;
        });

        place.AddHalf(side).eventiTocco.onPress += touch => game.Press(side, touch);
        var keys = place.Add<HopKeys>(hand =>
        {
            hand.Side = side;
            hand.Target = door;
            hand.Camera = places.Views[side];
            hand.Choices = () => game.CanTap(side) ? disc.SpawnedFindItems.Select(item => item.Owner) : [];

            hand.WaitsForDirection = true;

            // The glove would hide other garments.
            hand.IsExplained = () => true;
        });
        var mark = new SceneObject("Mark", figure.Owner);
        mark.Add<ChoiceMark>(choice =>
        {
            choice.Keys = keys;
            choice.Picture = mark.AddPicture($"{Folder}/mark-{side.Name}", LaundryOrder - 1);
        });

        var symbol = place.AddItem(0, 0);
        symbol.AddPicture($"{Folder}/wrong", SymbolOrder);
        return door.Add<WashingMachine>(machine =>
        {
            machine.Disc = disc;
            machine.Figure = figure;
            machine.CooldownLeft = symbol.AddRing(1.5f, Palette.Sun, SymbolOrder + 1);
            machine.wrongSelectionSymbol = AddSign(symbol);
            machine.Foam = AddFoam(door);
        });
    }

    private static Particles AddFoam(SceneObject door)
    {
        var foam = door.AddBurst(ParticleShape.Dot, 120, FoamOrder, Color.White, Color.White, Palette.Floors.Ice.Base, Palette.Lagoon.Glint);
        foam.Area = new Vector2(DoorRadius);
        foam.SizeOverLife = Curve.Through((0, 0.1f), (0.15f, 1), (0.6f, 1), (1, 0));
        foam.Size = (0.5f, 1.8f);
        foam.Speed = (2, 9);
        foam.Drag = 3;
        foam.Lifetime = (1.2f, 2.5f);
        foam.Gravity = new Vector2(0, -9);
        return foam;
    }
}
