using System.Collections;

namespace Corvane.Lumira.PopIt;

/// <summary>The computer's hand on the blue side. It sees the bubbles as runs: long ones, pairs and lone ones.</summary>
public sealed class PopitGameAI : Component
{
    public List<List<PopItButton>> MoreThanThreeButtonsInARow { get; } = [];

    public List<List<PopItButton>> TwoButtonsInARow { get; } = [];

    public List<PopItButton> OneButtonInARow { get; } = [];

    /// <summary>The run being collected.</summary>
    public List<PopItButton> DinamicButtonsList { get; private set; } = [];

    /// <summary>Seconds that it takes to pop a long run.</summary>
    public float ButtonPressTime { get; set; } = 2;

    /// <summary>Seconds between two bubbles of a long run.</summary>
    public float ButtonPressDelay { get; private set; } = 0.7f;

    private static PopItGameController Game => PopItGameController.Instance;

    /// <summary>The strength decides; one that belongs to no difficulty plays as the match was chosen.</summary>
    private static Difficolta Tier
    {
        get
        {
            if (IsStrengthIn(Game.intervalloDifficoltaEasy)) return Difficolta.Easy;
            if (IsStrengthIn(Game.intervalloDifficoltaMedium)) return Difficolta.Medium;
            return IsStrengthIn(Game.intervalloDifficoltaHard) ? Difficolta.Hard : Game.impostazioneDifficolta;
        }
    }

    /// <summary>Plays a whole turn.</summary>
    public void RunAI()
    {
        CheckLists();
        Run(MakeATurn());
    }

    protected override void OnLateFrame()
    {
        if (Game.IsComputerTurn) Game.bluePlayerPassButton.Active = false;
    }

    private static bool IsStrengthIn(Vector2 interval) =>
        Game.difficoltaCalcolata > interval.X && Game.difficoltaCalcolata < interval.Y;

    private static IEnumerator Pop(IEnumerable<PopItButton> buttons, float pause)
    {
        foreach (var button in buttons)
        {
            button.Pop();
            yield return Wait.Seconds(pause);
        }
    }

    private void CheckLists()
    {
        MoreThanThreeButtonsInARow.Clear();
        TwoButtonsInARow.Clear();
        OneButtonInARow.Clear();
        foreach (var line in Game.lines)
        {
            foreach (var button in line.buttons)
            {
                if (button.toggle.Interactable) DinamicButtonsList.Add(button);
                else CloseRun();
            }

            CloseRun();
        }
    }

    private void CloseRun()
    {
        if (DinamicButtonsList.Count == 0) return;
        if (DinamicButtonsList.Count == 1) OneButtonInARow.Add(DinamicButtonsList[0]);
        else if (DinamicButtonsList.Count == 2) TwoButtonsInARow.Add(DinamicButtonsList);
        else MoreThanThreeButtonsInARow.Add(DinamicButtonsList);
        DinamicButtonsList = [];
    }

    private IEnumerator MakeATurn()
    {
        yield return Wait.Seconds(Game.TimeToStartPopping);
        var tier = Tier;
        if (tier == Difficolta.Medium) tier = Randomness.Range(0, 200) < 100 ? Difficolta.Easy : Difficolta.Hard;
        yield return tier == Difficolta.Hard ? PlayHard() : PlayEasy();
        Game.NewTurn();
    }

    private IEnumerator PlayEasy()
    {
        if (MoreThanThreeButtonsInARow.Count > 0)
        {
            var run = TarselFramework.RandomElemento(MoreThanThreeButtonsInARow)!;
            var first = Randomness.Range(1, run.Count);
            return PopRun(run, first, run.Count - first);
        }

        if (TwoButtonsInARow.Count > 0)
        {
            // Of several pairs it never sees the last one.
            var pair = TwoButtonsInARow[Randomness.Range(0, Math.Max(1, TwoButtonsInARow.Count - 1))];
            return Pop(pair.Skip(Randomness.Range(0, 2)), ButtonPressTime / 2);
        }

        return PopLone(ButtonPressTime / 2);
    }

    /// <summary>The last pair decides: it leaves an odd number of lone bubbles.</summary>
    private IEnumerator PlayHard()
    {
        if (MoreThanThreeButtonsInARow.Count > 0)
        {
            var run = TarselFramework.RandomElemento(MoreThanThreeButtonsInARow)!;
            var count = Math.Max(1, Randomness.Range(run.Count - 3, run.Count));
            return PopRun(run, Randomness.Range(0, count), count);
        }

        switch (TwoButtonsInARow.Count)
        {
            case 0:
                return PopLone(ButtonPressTime / 2);
            case 1 when Game.remainingButtons % 2 == 1:
                return Pop(TwoButtonsInARow[0], ButtonPressTime / 2);
            case 1:
                return Pop(TwoButtonsInARow[0].Take(1), ButtonPressTime);
            case > 1 when OneButtonInARow.Count > 0:
                return PopLone(ButtonPressTime);
            default:
                return Pop([TarselFramework.RandomElemento(TarselFramework.RandomElemento(TwoButtonsInARow)!)!], ButtonPressTime / 2);
        }
    }

    /// <summary>Places beyond the run's end pop nothing, but take their time.</summary>
    private IEnumerator PopRun(List<PopItButton> run, int first, int count)
    {
        ButtonPressDelay = ButtonPressTime / count;
        yield return Pop(run.Skip(first).Take(count), ButtonPressDelay);
        yield return Wait.Seconds(ButtonPressDelay * Math.Max(0, first + count - run.Count));
    }

    private IEnumerator PopLone(float pause) => Pop([TarselFramework.RandomElemento(OneButtonInARow)!], pause);
}
