using System.Collections;

namespace Corvane.NPlayers.StackJump;

/// <summary>One player's pile. Its top stays where it is: the books below it sink.</summary>
public sealed partial class StackJump : Component
{
    /// <summary>Books of a pile that are seen, and how unevenly they lie at first.</summary>
    private const int SeenBooks = 12;
    private const float Disorder = 0.25f;

    /// <summary>Seconds in which a book slides out of its shelf.</summary>
    private const float AppearingTime = 0.12f;

    /// <summary>The share of a book's height that a worm has to be above the pile when the book arrives.</summary>
    private const float Forgiven = 0.6f;

    /// <summary>How far from the middle a book may lie without falling.</summary>
    private const float Balance = 0.6f;

    /// <summary>Seconds in which a book that lies farther out is pulled onto the pile.</summary>
    private const float PullTime = 0.12f;

    /// <summary>Where the worm's points appear, from its place.</summary>
    private static readonly Vector3 AboveHead = new(0, 1.7f, 0);

    private readonly Queue<SceneObject> read = [];
    private int scorePitchMultiplier;
    private float height;

    public Side player { get; set; }

    public ControllerStackJump stackJumpController { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    public CharacterStackJump character { get; set; } = null!;

    /// <summary>All books.</summary>
    public Transform Pile { get; set; } = null!;

    /// <summary>One for each colour.</summary>
    public Template[] brick { get; set; } = [];

    /// <summary>Half of a book's width, and its height.</summary>
    public Vector2 brickSize { get; set; }

    /// <summary>From the middle to where books come from.</summary>
    public float SpawnDistance { get; set; }

    /// <summary>Seconds in which the pile sinks by a book.</summary>
    public float cameraMovementTempo { get; set; }

    /// <summary>Seconds until a worm that was swept off flies back.</summary>
    public float respawnTime { get; set; }

    /// <summary>The largest distance from the middle at which a landing scores.</summary>
    public float perfectScoreDistance { get; set; }

    /// <summary>How much higher the score sounds, twice with each book in a row.</summary>
    public float scorepitchIncreaseRatio { get; set; }

    public Particles gettingHitEffect { get; set; } = null!;

    public AudioClip scoreSound { get; set; } = null!;

    public AudioClip ThudSound { get; set; } = null!;

    public AudioClip deathSound { get; set; } = null!;

    public Template Lines { get; set; } = null!;

    /// <summary>The book on its way to the pile.</summary>
    public BrickStackJump? lastBrick { get; private set; }

    /// <summary>The worm has been swept off.</summary>
    public bool isDead { get; private set; }

    /// <summary>Height of the pile's top, from the place's middle.</summary>
    private float Top => Pile.LocalPosition.Y + height;

    public void Jump()
    {
        if (!stackJumpController.gameWon && !isDead) character.Jump();
    }

    public void SpawnNewBrick(float movementSpeed, bool isRightSide, int books)
    {
        if (isDead || lastBrick is not null) return;
        var item = AddBook(Pile.Owner, new Vector3(isRightSide ? SpawnDistance : -SpawnDistance, height, 0));
        if (books > 1) AddBook(item, new Vector3(0, brickSize.Y, 0));
        TarselTween.ScalaX(item, 1, AppearingTime).SetFrom(0);
        character.Look.Eyes.Target = item.Transform;
        var lines = Lines.Instantiate(item);
        lines.Transform.LocalScale = new Vector3(isRightSide ? 1 : -1, 1, 1);
        lastBrick = item.Add<BrickStackJump>(book =>
        {
            book.Lines = lines;
            book.speed = movementSpeed;
            book.Start = item.Transform.LocalPosition.X;
            book.Books = books;
        });
    }

    protected override void OnFirstFrame()
    {
        for (var i = 0; i < SeenBooks; i++) Keep(AddBook(Pile.Owner, new Vector3(Randomness.Range(-Disorder, Disorder), height, 0)), books: 1);
        Pile.LocalPosition = new Vector3(0, -height, 0);
    }

    protected override void OnFrame()
    {
        if (!isDead || stackJumpController.gameWon) character.Step();
        if (lastBrick is { } book) Follow(book);
        character.Transform.LocalPosition = new Vector3(character.Transform.LocalPosition.X, Top + character.Height, 0);
    }

    private void Follow(BrickStackJump book)
    {
        book.Slide();
        if (player.IsComputer && !book.scoreCalculated) PlayCpu(book);
        if (book.scoreCalculated)
        {
            if (book.X == 0) Settle(book);
            return;
        }

        if (MathF.Abs(book.X) > brickSize.X + character.HalfWidth) return;
        var thickness = book.Books * brickSize.Y;
        if (!book.isBrickPassed && character.Height < Forgiven * thickness) FailedJump(book);
        else if (character is { IsFalling: true } && character.Height <= thickness) SuccessfulJump(book);
        else book.isBrickPassed = true;
    }

    private void SuccessfulJump(BrickStackJump book)
    {
        book.scoreCalculated = true;
        character.Land();
        if (MathF.Abs(book.X) < perfectScoreDistance)
        {
            book.X = 0;
            scoreSound.Play(pitch: 1 + scorepitchIncreaseRatio * (scorePitchMultiplier + 1));
            scorePitchMultiplier += 2;
            Effects.Sparkles(Views.InFront(player, character.Transform.Position), player.Colors.Light);
            Effects.FloatingText(Views.InFront(player, character.Transform.Position + AboveHead), $"+{book.Books}", player.Colors);
            if (stackJumpController.AddPoints(player, book.Books)) stackJumpController.EndMatchAfterFrame();
        }
        else
        {
            scorePitchMultiplier = 0;
            ThudSound.Play();
            Effects.Dust(Views.InFront(player, character.Transform.Position), Color.White);
            TarselTween.MuoviX(book.Owner, Math.Clamp(book.X, -Balance, Balance), PullTime).SetLocalCoordinate();
            stackJumpController.Librarian.Shush(character);
        }

        Settle(book);
    }

    private void FailedJump(BrickStackJump book)
    {
        book.scoreCalculated = isDead = true;
        deathSound.Play();
        gettingHitEffect.Transform.Position = character.Transform.Position + new Vector3(MathF.Sign(book.X) * character.HalfWidth, brickSize.Y / 2, 0);
        gettingHitEffect.Play();
        stackJumpController.Librarian.Shush(character);
        Run(Respawn(-MathF.Sign(book.Start)));
    }

    private IEnumerator Respawn(int side)
    {
        yield return character.FlyOff(side, respawnTime);
        isDead = false;
    }

    /// <summary>From now on it belongs to the pile, which sinks.</summary>
    private void Settle(BrickStackJump book)
    {
        lastBrick = null;
        book.Lines.Destroy();
        Keep(book.Owner, book.Books);
        TarselTween.MuoviY(Pile.Owner, -height, cameraMovementTempo).SetLocalCoordinate().SetCancellaTweenSimili();
    }

    private void Keep(SceneObject item, int books)
    {
        height += books * brickSize.Y;
        read.Enqueue(item);
        if (read.Count > SeenBooks) read.Dequeue().Destroy();
    }

    private SceneObject AddBook(SceneObject parent, Vector3 place)
    {
        var book = TarselFramework.RandomElemento(brick)!.Instantiate(parent);
        book.Transform.LocalPosition = place;
        return book;
    }
}
