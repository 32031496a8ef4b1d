namespace Corvane.NPlayers.Mancala;

/// <summary>Whoever owns a side. Its cheeks swell with its store.</summary>
public sealed class Squirrel : Component
{
    private const float EmptyCheeks = 0.55f;
    private const float SwellingPerAcorn = 0.03f;

    public Figure Figure { get; set; } = null!;

    public SceneObject[] Cheeks { get; set; } = [];

    public void Fill(int acorns)
    {
        foreach (var cheek in Cheeks) TarselTween.Scala(cheek, EmptyCheeks + SwellingPerAcorn * acorns, 0.3f).SetCancellaTweenSimili();
    }

    public void Cheer()
    {
        Figure.Squash();
        Figure.Eyes.Show(Mood.Hooray, 1);
    }

    public void Mind()
    {
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch, 1.2f);
    }

    public void Win() => Figure.Rejoice(0.3f);
}
