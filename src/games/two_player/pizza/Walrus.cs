using System.Collections;

namespace Corvane.Lumira.Pizza;

/// <summary>The guest. He holds up what he wants, and swallows the better pizza whole.</summary>
public sealed class Walrus : Component
{
    /// <summary>Seconds from the verdict to the burp's end.</summary>
    public const float MealTime = 2;

    /// <summary>Seconds until the pizza is gone.</summary>
    public const float GulpTime = NoticeTime + OpenTime + FlightTime;

    private const float Greed = 1.6f;
    private const float NoticeTime = 0.15f;
    private const float OpenTime = 0.2f;
    private const float FlightTime = 0.3f;
    private const float SnapTime = 0.1f;
    private const float Silence = 0.7f;
    private const float BurpTime = 0.4f;
    private const float GlanceTime = 0.4f;
    private const float BurpingMouth = 0.35f;

    public Figure Figure { get; set; } = null!;

    /// <summary>The sheet with what he wants, and the flippers on it.</summary>
    public SceneObject Order { get; set; } = null!;

    public SceneObject Mouth { get; set; } = null!;

    public AudioClip Gulp { get; set; } = null!;

    public AudioClip Burp { get; set; } = null!;

    /// <summary>Comes with a new order, as if nothing had happened.</summary>
    public void Recover()
    {
        StopSequences();
        Transform.LocalScale = Vector3.One;
        Figure.Stretch = 0;
        Figure.Eyes.Mood = Mood.Awake;
        Figure.Eyes.Lids = null;
        Figure.Eyes.Target = null;
        Order.Transform.LocalScale = Vector3.One;
        Mouth.Transform.LocalScale = Vector3.Zero;
    }

    public void Swallow(Pizza pizza) => Run(Eat(pizza));

    /// <summary>Neither is better: he looks from one to the other.</summary>
    public void Hesitate(Pizza one, Pizza other) => Run(Compare(one, other));

    private IEnumerator Eat(Pizza pizza)
    {
        Figure.Eyes.Target = pizza.Food.Transform;
        yield return Wait.Seconds(NoticeTime);
        Grow(Order, 0, 0.15f, TipoCurvaAnimazione.BackIn);
        Grow(Owner, Greed, OpenTime, TipoCurvaAnimazione.BackOut);
        Grow(Mouth, 1, OpenTime, TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(OpenTime);

        // Among his own parts, it flies between his tongue and his tusks. He may stand upright where the pizza lies.
        var food = pizza.Food;
        var turned = -StaysUpright.AngleOf(Transform);
        food.Transform.SetParent(Figure.Transform);
        food.Transform.LocalPosition = new Vector3(Rotations.Turn(food.Transform.LocalPosition.ToVector2(), turned), 0);
        food.Transform.LocalAngle = turned;
        TarselTween.Muovi(food, Mouth.Transform.LocalPosition, FlightTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        Grow(food, 0.8f, FlightTime, TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(FlightTime);

        Gulp.Play();
        Camera.Main!.Shake();
        Figure.Eyes.Target = null;
        Figure.Eyes.Lids = Palette.Plum.Light;
        Grow(food, 0, SnapTime, TipoCurvaAnimazione.Lineare);
        Grow(Mouth, 0, SnapTime, TipoCurvaAnimazione.Lineare);
        yield return Stretch(-0.3f, 0.2f, TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(Silence);

        Burp.Play();
        Grow(Mouth, BurpingMouth, SnapTime, TipoCurvaAnimazione.BackOut);
        Effects.Dust(Mouth.Transform.Position, Palette.Leaf.Glint, 2.4f, order: 60);
        Camera.Main!.Shake(0.6f);
        yield return Stretch(0, BurpTime, TipoCurvaAnimazione.BackOut);
        Grow(Mouth, 0, SnapTime, TipoCurvaAnimazione.Lineare);
        Figure.Eyes.Mood = Mood.Hooray;
    }

    private IEnumerator Compare(Pizza one, Pizza other)
    {
        Figure.Eyes.Lids = Palette.Plum.Light;
        while (true)
        {
            (one, other) = (other, one);
            Figure.Eyes.Target = one.Food.Transform;
            yield return Wait.Seconds(GlanceTime);
        }
    }

    private Wait Stretch(float share, float seconds, TipoCurvaAnimazione curve)
    {
        TarselTween.Valore(Figure.Owner, Figure.Stretch, share, seconds)
            .SetCurvaAnimazione(curve)
            .SetOnUpdate((float value) => Figure.Stretch = value);
        return Wait.Seconds(seconds);
    }

    private static void Grow(SceneObject item, float size, float seconds, TipoCurvaAnimazione curve) =>
        TarselTween.Scala(item, size, seconds).SetCurvaAnimazione(curve).SetCancellaTweenSimili();
}
