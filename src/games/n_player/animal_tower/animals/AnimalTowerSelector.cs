/*
 * Draws the next animal at random from a list that loses each chosen one and is filled again from
 * the catalogue when it runs empty. Get and GetSmallAnimal pick by weight and hand the result to
 * ChooseAnimal, which updates the list, the turn count and the last choice. Setup fills the list
 * before a match; after that, game states can take the big animals out of a high solo tower.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>Decides which animal comes next: each comes once before any comes again, and some are likelier than others.</summary>
public sealed class AnimalTowerSelector : Component
{
    private const int MostDraws = 20;

    private readonly List<AnimalTowerKind> animals = [];
    private AnimalTowerKind? lastChosenAnimal;
    private bool bigAnimalsRemoved;

    public IReadOnlyList<AnimalTowerKind> defaultAnimals { get; set; } = [];

    public IReadOnlyList<AnimalTowerKind> brainrotAnimals { get; set; } = [];

    /// <summary>The animals that may come in this match.</summary>
    public IReadOnlyList<AnimalTowerKind> Catalogue => AnimalTowerController.isUsingBrainrot ? brainrotAnimals : defaultAnimals;

    /// <summary>One for each of them.</summary>
    public IReadOnlyDictionary<AnimalTowerKind, Template> Templates { get; set; } = new Dictionary<AnimalTowerKind, Template>();

    public AnimalTowerSettings settings { get; set; } = null!;

    /// <summary>Number of animals so far.</summary>
    public int currentTurn { get; private set; }

    private static Difficulty MatchDifficulty => LevelController.gameView.difficulty;

    public void Setup()
    {
        // Cleared before ResetList, which reads it and would otherwise leave out the big animals.
        bigAnimalsRemoved = false;
        currentTurn = 0;
        ResetList();
    }

    public AnimalTowerKind Get() => ChooseAnimal(PickRandomAnimalFromList(animals));

    /// <summary>A small animal for whoever has just been saved.</summary>
    public AnimalTowerKind GetSmallAnimal()
    {
        // Refills early once the small ones are used up, so other animals that have already come
        // may come again sooner.
        if (!animals.Exists(IsSmall)) ResetList();
        return ChooseAnimal(PickRandomAnimalFromList(animals.FindAll(IsSmall)));
    }

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    private static bool IsSmall(AnimalTowerKind animal) => animal.difficulty == Difficulty.Easy;

    private static bool IsBig(AnimalTowerKind animal) => animal.difficulty == Difficulty.Hard;

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.ChangingTurn) RemoveBigAnimalsIfApplicable();
        if (state == AnimalTowerGameState.Restart) bigAnimalsRemoved = false;
    }

    private void ResetList()
    {
        animals.Clear();
        animals.AddRange(Catalogue);
        // The flag outlasts a refill, so big animals stay out of later rounds too.
        if (bigAnimalsRemoved) animals.RemoveAll(IsBig);
    }

    /// <summary>Never the same twice in a row, unless there is no other.</summary>
    private AnimalTowerKind PickRandomAnimalFromList(List<AnimalTowerKind> list)
    {
        if (list.Count == 0)
        {
            Log.Error("[AnimalTower] No animals available to choose from.");
            ResetList();
            list = animals;
        }

        var picked = Draw(list);
        // Needed after a refill, when the last animal is back in the list. The limit ends the loop
        // if it is the only one; a repeat is unlikely with others there, but not impossible.
        for (var draws = 1; draws < MostDraws && picked == lastChosenAnimal; draws++) picked = Draw(list);
        return picked;
    }

    private AnimalTowerKind Draw(List<AnimalTowerKind> list)
    {
        // With weights 3, 2 and 1 for a small, a middle and a big animal, left starts between 0
        // and 6: a 4 passes the small one, becomes 1 and picks the middle one.
        var left = Randomness.Range(0, list.Sum(WeightOf));
        foreach (var animal in list)
        {
            var weight = WeightOf(animal);
            // Without the first test, a draw of 0 could pick an animal of weight 0.
            if (weight > 0 && left <= weight) return animal;
            left -= weight;
        }

        return list[^1];
    }

    private float WeightOf(AnimalTowerKind animal) => settings.weights.defaultWeight.Get(animal.difficulty);

    private AnimalTowerKind ChooseAnimal(AnimalTowerKind animal)
    {
        lastChosenAnimal = animal;
        animals.Remove(animal);
        if (animals.Count == 0) ResetList();
        currentTurn++;
        return animal;
    }

    /// <summary>A tower that has grown high alone shall grow on.</summary>
    private void RemoveBigAnimalsIfApplicable()
    {
        if (bigAnimalsRemoved || !LevelController.gameView.playingSoloMode) return;
        if (LevelController.scores.Get(Player.RED) < settings.scoreToRemoveBigAnimals.Get(MatchDifficulty)) return;
        bigAnimalsRemoved = true;
        animals.RemoveAll(IsBig);
        // Only big ones were left. The flag is already set, so the refill has none.
        if (animals.Count == 0) ResetList();
    }
}
