namespace Corvane.Lumira.Sudoku;

/// <content>Three wrong digits are one too many.</content>
public sealed partial class SudokuController
{
    private const int MostLives = 2;

    /// <summary>Below 0 the game is over.</summary>
    public int lives { get; private set; }

    public SceneObject[] livesObject { get; set; } = [];

    public Particles[] liveParticles { get; set; } = [];

    /// <summary>Carries a lost life away.</summary>
    public Raid raid { get; set; } = null!;

    public SceneObject gameOver { get; set; } = null!;

    public LateButton Answers { get; set; } = null!;

    public AudioClip loseSound { get; set; } = null!;

    /// <summary>One life more, to play on.</summary>
    public void GetLife()
    {
        lives++;
        UpdateLives(animateLostLives: true);
        gameOver.Scompari();
    }

    /// <summary>Leaves the lost game, without a result.</summary>
    public void Exit() => gameView.Exit();

    public void UpdateLives(bool animateLostLives)
    {
        for (var i = 0; i < livesObject.Length; i++)
        {
            if (animateLostLives && livesObject[i].Active && i > lives)
            {
                var place = livesObject[i].Transform.Position;
                liveParticles[i].Transform.Position = place;
                liveParticles[i].Play();
                raid.Begin(place);
            }

            livesObject[i].Active = i <= lives;
        }

        if (lives >= 0) return;
        gameOver.Appari();
        Answers.RestAfterPlay();
        loseSound.Play();
    }
}
