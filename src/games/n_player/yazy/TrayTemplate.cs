namespace Corvane.NPlayers.Yazy;

/// <summary>Builds the tray with the five dice, the rolls that are left, and the button that rolls.</summary>
internal static class TrayTemplate
{
    private const int DiceOrder = 5;
    private const float PlaceSize = 152;
    private const float DieSize = 120;
    private const float HeadHeight = 67;

    public static void Build(SceneObject tray, YazyController yazy)
    {
        tray.AddPart("Tray", 0, 0, 852, 318).AddPlate(Palette.Plum.Base, 56, Palette.Plum.Lip, 12);
        yazy.dicePlaces = [.. Enumerable.Range(0, 5).Select(place => AddPlace(tray, yazy, (place - 2) * (PlaceSize + 12), 52))];
        var rolls = tray.AddPart("Rolls", -425, -92, 0, 0);
        yazy.Chances = rolls.Add<Stakes>(chances => chances.Items = [.. Enumerable.Range(1, 3).Select(i => AddRoll(rolls, i))]);
        yazy.RollButton = tray.AddButton<Bottone>(new StringaTradotta("Roll"), new Vector2(580, 96), yazy.RollDices);
        yazy.RollButton.Rect().AnchoredPosition = new Vector2(112, -90);
        yazy.RollButton.Owner.Tag = StageTags.MovablePiece;
        yazy.RollButton.Owner.Add<Transizione>();
        yazy.RollGrip = yazy.RollButton.Owner.AddPart("Grip", 190, 16, 0, 0);
        var text = yazy.RollButton.GetInChildren<Label>()!;
        text.Color = Color.White;
        text.Size = 48;
    }

    private static SceneObject AddRoll(SceneObject rolls, int number)
    {
        var roll = rolls.AddPart("Roll", number * 66, 0, 64, 68);
        roll.AddPicture(Sprite.Load($"yazy/face-{number}"));
        return roll;
    }

    private static DicePlace AddPlace(SceneObject tray, YazyController yazy, float x, float y)
    {
        var place = tray.AddPart("Place", x, y, PlaceSize, PlaceSize);
        place.AddPlate(Palette.Plum.Shade, 38);
        var marker = place.AddPart("Held", 0, 0, PlaceSize + 4, PlaceSize + 4);
        marker.AddPlate(Palette.Sun.Base, 40, Palette.Sun.Lip, 6).IsTouchTarget = false;
        marker.Add<Transizione>();
        marker.Active = false;
        return place.Add<DicePlace>(die =>
        {
            die.selectedDice = marker;
            die.Grip = place.AddPart("Grip", 0, -0.3f * PlaceSize, 0, 0);
            die.Body = AddBody(place.AddItem(0, -8));
            die.dice = die.Body.Owner.AddDie(DieSize, DiceOrder);
            var star = place.AddItem(0, 0);
            star.Add<Transizione>();
            die.star = star.AddSprite(Sprite.Load("dice/star-red", 1), DiceOrder + 1);
            place.Add<Bottone>(button => button.Clicked = () => yazy.ToggleDice(die));
        });
    }

    private static DieBody AddBody(SceneObject item)
    {
        var head = item.AddItem(0, HeadHeight);
        head.Add<Transizione>();
        head.AddSprite(Sprite.Load("yazy/head", 1), DiceOrder + 1);
        var cap = head.AddItem(4, 39);
        cap.AddSprite(Sprite.Load("yazy/nightcap", 1), DiceOrder + 6);
        cap.Add<Transizione>();
        cap.Active = false;
        return item.Add<DieBody>(body =>
        {
            body.Height = 0.4f * DieSize;
            body.Head = head;
            body.Nightcap = cap;
            body.Eyes = head.AddFace(size: 92, order: DiceOrder + 2);
            body.Eyes.Head = Head.Small;
        });
    }
}
