using System.Collections;
using static Corvane.Lumira.Pizza.IngredientePizza;

namespace Corvane.Lumira.Pizza;

/// <content>How an order comes, is judged, and goes.</content>
public sealed partial class ControllerPizza
{
    /// <summary>Beside two pizzas there is less room for the guest.</summary>
    private const float JudgingSize = 0.64f;

    private const float VictoryDelay = 1.5f;

    /// <summary>The bell of this round has rung.</summary>
    public bool isCampanelloSuonato { get; private set; }

    /// <summary>The first bell ends the round for both.</summary>
    public void FineRound()
    {
        if (isCampanelloSuonato) return;
        isCampanelloSuonato = true;
        Run(FineRoundCoroutine());
    }

    private IEnumerator EntraOrdinazioneCoroutine()
    {
        canTap = false;
        isCampanelloSuonato = false;
        SetTable();
        WriteOrder();
        Slide(foglioOrdinazione, posizionePiattoIngredientiDentro, curvaEntrataPiatto);
        yield return Wait.Seconds(0.5f);
        suonoOrdinazione.Play();
        yield return Wait.Seconds(tempoOrdinazione + 0.5f);
        Slide(foglioOrdinazione, posizionePiattoIngredientiFuori, curvaUscitaPiatto);
        yield return Wait.Seconds(1);
        SlidePizzas(0);
        yield return Wait.Seconds(0.3f);
        Slide(piattoIngredienti, posizionePiattoIngredientiDentro, curvaEntrataPiatto);
        yield return Wait.Seconds(0.5f);
        suonoPiatto.Play(volume: 0.3f);
        yield return Wait.Seconds(0.5f);
        canTap = true;
    }

    private IEnumerator FineRoundCoroutine()
    {
        canTap = false;
        foreach (var pizza in Pizzas) pizza.DisattivaAllertaCampanello();
        DropEverything();
        yield return Wait.Seconds(0.5f);
        Slide(piattoIngredienti, posizionePiattoIngredientiFuori, curvaEntrataPiatto);
        yield return Wait.Seconds(1.5f);
        foglioOrdinazione.LocalScale = new Vector3(JudgingSize);
        Slide(foglioOrdinazione, posizionePiattoIngredientiDentro, curvaEntrataPiatto);
        yield return Wait.Seconds(0.5f);
        suonoOrdinazione.Play();
        yield return Wait.Seconds(1);
        Judge();
        yield return Wait.Seconds(Walrus.MealTime);
        if (vinto) yield break;
        Slide(foglioOrdinazione, posizionePiattoIngredientiFuori, curvaEntrataPiatto);
        SlidePizzas(posizionePiattoIngredientiFuori.Position.X);
        yield return Wait.Seconds(1);
        foreach (var pizza in Pizzas) pizza.Svuota();
        yield return Wait.Seconds(1);
        Run(EntraOrdinazioneCoroutine());
    }

    private void SetTable()
    {
        tipoPizza = 1 - tipoPizza;
        for (var i = 0; i < crostoni.Length; i++)
        {
            crostoni[i].Color = coloriCrostone[tipoPizza];
            inner[i].Color = coloriInner[tipoPizza];
        }

        NascondiTutto();
        foreach (var pizza in Pizzas) pizza.BakeAnew();
    }

    private void WriteOrder()
    {
        ingredientiMemory = [.. Enumerable.Range(0, Places).Select(_ => (TipoIngredientePizza)Randomness.Range(0, (int)TipoIngredientePizza.Nessuno))];
        foreach (var (picture, kind) in ingredientiOrdinazione.Zip(ingredientiMemory)) picture.PosizionaIngrediente(kind);
        foglioOrdinazione.LocalScale = Vector3.One;
        Guest.Recover();
    }

    /// <summary>Whoever still carries something loses it. The computer's glove is not to lie on the guest's face.</summary>
    private void DropEverything()
    {
        triggerTouchable.CancellaTuttiTocchi();
        RestComputer();
        TarselTween.Muovi(toccoCPU.Owner, pizzaBlu.campanello.Position, 0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        foreach (var pair in listaCoppieToccoIngredienti) pair.Topping.Distruggi(usaSuono: true);
        listaCoppieToccoIngredienti.Clear();
    }

    /// <summary>The better one is eaten.</summary>
    private void Judge()
    {
        var (red, blue) = (pizzaRossa.CalcolaCorrettezza(ingredientiMemory), pizzaBlu.CalcolaCorrettezza(ingredientiMemory));
        foreach (var pizza in Pizzas) pizza.PunchIngredientiCorretti(ingredientiMemory);
        if (red != blue)
        {
            Reward(red > blue ? Giocatore.ROSSO : Giocatore.BLU, Math.Abs(red - blue));
            return;
        }

        suonoPareggio.Play();
        Guest.Hesitate(pizzaRossa, pizzaBlu);
        if (red == 0) telecamera.Shake(1.5f);
    }

    private void Reward(Giocatore winner, int points)
    {
        if (AddPoints(winner.Side, points)) EndMatch(VictoryDelay);
        if (Side.Blue.IsComputer) CalcolaDifficolta();
        var (better, worse) = (PizzaOf(winner), PizzaOf(winner.Inverso()));
        PlayAt(particelleVittoria, better.Food.Transform.Position);
        suonoVittoria.Play(volume: 0.5f);
        TarselTween.DelayedCall(Owner, () => Effects.FloatingText(1.15f * better.Transform.Position, $"+{points}", Palette.Sun, 2), Walrus.GulpTime);
        better.Cook.Eyes.Show(Mood.Hooray, Walrus.MealTime);
        worse.Cook.Eyes.Show(Mood.Ouch, Walrus.MealTime);
        Guest.Swallow(better);
    }

    private void Slide(Transform thing, Transform place, Curve curve) =>
        TarselTween.Muovi(thing.Owner, place.Position, 1).SetCurvaAnimazione(curve);

    private void SlidePizzas(float x)
    {
        foreach (var pizza in Pizzas) pizza.Muovi(x, 1, curvaEntrataPiatto);
    }
}
