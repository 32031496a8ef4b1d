using static Corvane.Lumira.Pizza.PizzaTemplate;

namespace Corvane.Lumira.Pizza;

/// <summary>Builds the guest with his order, who fills the middle of the kitchen.</summary>
internal static class WalrusTemplate
{
    // Within the walrus.
    private const int SheetOrder = 5;
    private const int FlipperOrder = 7;
    private const int MouthOrder = 8;
    private const int SnoutOrder = 10;

    private const float ToppingDistance = 0.5f;

    public static Walrus AddWalrus(SceneObject place, ControllerPizza game)
    {
        var walrus = new SceneObject("Walrus", place);
        walrus.Add<StaysUpright>();
        var figure = walrus.AddFigure($"{Folder}/walrus", order: 40, face: new Vector2(0, 1.5f), faceSize: 1.5f);
        figure.Eyes.Head = Head.Big;
        var look = figure.Owner;
        look.AddItem(0, 0.72f).AddPicture($"{Folder}/snout", SnoutOrder, new Vector2(0.5f, 150 / 226f));
        var mouth = look.AddItem(0, -0.2f);
        mouth.AddPicture($"{Folder}/mouth", MouthOrder);
        mouth.Transform.LocalScale = Vector3.Zero;
        return walrus.Add<Walrus>(guest =>
        {
            guest.Figure = figure;
            guest.Order = AddSheet(look, game);
            guest.Mouth = mouth;
            guest.Gulp = Voices.Gulp();
            guest.Burp = Voices.Burp(Head.Big);
        });
    }

    private static SceneObject AddSheet(SceneObject look, ControllerPizza game)
    {
        var sheet = look.AddItem(0, -1.22f);
        sheet.AddPicture($"{Folder}/order", SheetOrder);
        var places = new SceneObject("Places", sheet);
        places.Add<OrderedPlaces>();
        var pictures = Toppings.Select(topping => look.LoadPicture($"{Folder}/{topping}")).ToArray();
        game.ingredientiOrdinazione = [.. Corners.Select(corner =>
        {
            var place = places.AddItem(corner.X * ToppingDistance, corner.Y * ToppingDistance);
            return place.Add<IngredienteOrdinazione>(topping =>
            {
                topping.listaSprite = pictures;
                topping.sprite = place.Add<SpriteRenderer>(picture => picture.SortingOrder = SheetOrder + 1);
            });
        })];

        foreach (var side in new[] { -1, 1 })
        {
            var flipper = sheet.AddItem(side * 1.42f, 0.1f);
            flipper.AddPicture($"{Folder}/flipper", FlipperOrder).FlipX = side > 0;
        }

        return sheet;
    }
}
