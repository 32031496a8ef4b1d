using static Corvane.Lumira.Pizza.IngredientePizza;

namespace Corvane.Lumira.Pizza;

/// <summary>A side's pizza with four places, its bell, and the cook who minds what happens to it.</summary>
public sealed class Pizza : Component
{
    private const float AlertTime = 0.3f;
    private const float PopSize = 1.35f;

    public ControllerPizza controller { get; set; } = null!;

    public AudioClip suonoCampanello { get; set; } = null!;

    public Transform campanello { get; set; } = null!;

    /// <summary>Lit when all places are filled.</summary>
    public SpriteRenderer allertaCampanello { get; set; } = null!;

    public PartiDaColorare partiDaColorare { get; set; } = null!;

    /// <summary>What slides in and out: a plate with the pizza on it.</summary>
    public Transform ruotaPizza { get; set; } = null!;

    /// <summary>What can be eaten, with all that lies on it.</summary>
    public SceneObject Food { get; set; } = null!;

    public Figure Cook { get; set; } = null!;

    public Transform[] posizioni { get; set; } = [];

    /// <summary>By place.</summary>
    public IngredientePizza?[] ingredientiSullaPizza { get; } = new IngredientePizza?[4];

    public bool IsEmpty => Array.TrueForAll(ingredientiSullaPizza, static topping => topping is null);

    /// <summary>Puts the topping on the first place within the radius, instead of what lies there. False when none is so near.</summary>
    public bool AggiungiIngrediente(IngredientePizza topping, Vector2 punto, float raggio)
    {
        var place = FindPlace(punto, raggio);
        if (place < 0) return false;
        if (ingredientiSullaPizza[place] is { } before)
        {
            before.Distruggi(usaSuono: true);
            Cook.Eyes.Show(Mood.Ouch);
        }

        ingredientiSullaPizza[place] = topping;
        topping.Transform.SetParent(Food.Transform);
        topping.VaiInPosizione(posizioni[place].Position);
        topping.MettiSullaPizza();
        if (!IsPizzaPiena()) return true;
        AttivaAllertaCampanello();
        Cook.Squash();
        return true;
    }

    /// <summary>What lies on the first place within the radius.</summary>
    public IngredientePizza? CercaIngrediente(Vector2 punto, float raggio) =>
        FindPlace(punto, raggio) is >= 0 and var place ? ingredientiSullaPizza[place] : null;

    public void TogliIngrediente(IngredientePizza topping)
    {
        var place = Array.IndexOf(ingredientiSullaPizza, topping);
        if (place < 0) return;
        ingredientiSullaPizza[place] = null;
        DisattivaAllertaCampanello();
    }

    public bool IsPizzaPiena() => Array.TrueForAll(ingredientiSullaPizza, ingredient => ingredient is not null);

    /// <summary>How many places hold what was ordered for them.</summary>
    public int CalcolaCorrettezza(TipoIngredientePizza[] order) => Correct(order).Count();

    public void PunchIngredientiCorretti(TipoIngredientePizza[] order)
    {
        foreach (var ingredient in Correct(order))
        {
            TarselTween.Punch(ingredient.Owner, PopSize);
            Effects.Sparkles(ingredient.Transform.Position, Palette.Sun.Base, 0.4f);
        }
    }

    public void Svuota()
    {
        foreach (var ingredient in ingredientiSullaPizza) ingredient?.PutBack();
        Array.Clear(ingredientiSullaPizza);
    }

    /// <summary>The next one lies on the plate, whatever became of the last.</summary>
    public void BakeAnew()
    {
        Food.Transform.SetParent(ruotaPizza, keepWorldPose: false);
        Food.Transform.LocalPosition = Vector3.Zero;
        Food.Transform.LocalAngle = 0;
        Food.Transform.LocalScale = Vector3.One;
    }

    /// <summary>Slides to that place, with all that is on it.</summary>
    public void Muovi(float x, float tempo, Curve curva) => TarselTween.MuoviX(ruotaPizza.Owner, x, tempo).SetCurvaAnimazione(curva);

    public void AttivaAllertaCampanello() => ShowAlert(1);

    public void DisattivaAllertaCampanello() => ShowAlert(0);

    /// <summary>Somebody tapped the bell. The pizza need not be full.</summary>
    public void CampanelloSuonato()
    {
        if (!controller.canTap) return;
        controller.FineRound();
        suonoCampanello.Play();
        TarselTween.Shake(campanello.Owner, 10, 0.06f, 0.1f, CurvaAnimazione.LineareInversa(), modificatoreAssi: new Vector3(1, 1, 0));
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, campanello.Position, Color.Black, 1, 100);
    }

    private IEnumerable<IngredientePizza> Correct(TipoIngredientePizza[] order) =>
        ingredientiSullaPizza.Where((ingredient, place) => ingredient?.tipoIngrediente == order[place])!;

    private int FindPlace(Vector2 point, float radius) =>
        Array.FindIndex(posizioni, place => Vector2.Distance(place.Position2D, point) < radius);

    private void ShowAlert(float alpha)
    {
        var alert = allertaCampanello.Owner;
        alert.Active = true;
        TarselTween.Alpha(allertaCampanello, alpha, AlertTime).SetCancellaTweenSimili().SetOnComplete(() => alert.Active = alpha > 0);
    }
}
