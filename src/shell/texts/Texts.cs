/// <summary>What the menus and the frame of a match say. A game says its own.</summary>
internal static class Texts
{
    // The way in.
    public static readonly StringaTradotta Name = new("Wide Awake");
    public static readonly StringaTradotta Hello = new("Hello!");
    public static readonly StringaTradotta HelloText = new("Two players, one screen, no mercy.\nOr one player and a robot.");
    public static readonly StringaTradotta LetsPlay = new("Let’s play");
    public static readonly StringaTradotta Counted = new("We count what is played, without names.");
    public static readonly StringaTradotta StaysHere = new("Everything stays on this computer.");
    public static readonly StringaTradotta YourAds = new("Your ads?");
    public static readonly StringaTradotta YourAdsText = new("Ads between the games can follow what you like, or know nothing about you.");
    public static readonly StringaTradotta FollowMe = new("Follow what I like");
    public static readonly StringaTradotta KnowNothing = new("Know nothing about me");
    public static readonly StringaTradotta Accept = new("By playing, you accept our <t>terms</t> and <p>privacy notes</p>.");

    // The catalogue.
    public static readonly StringaTradotta ForTwo = new("For two");
    public static readonly StringaTradotta ForOne = new("For one");
    public static readonly StringaTradotta Top = new("Top");
    public static readonly StringaTradotta BadgeNew = new("NEW");
    public static readonly StringaTradotta BadgeTop = new("TOP");
    public static readonly StringaTradotta Country = new("Country");
    public static readonly StringaTradotta Ideas = new("Ideas?");
    public static readonly StringaTradotta Share = new("Share");
    public static readonly StringaTradotta MoreGames = new("More games");
    public static readonly StringaTradotta Hatching = new("A new game is hatching");
    public static readonly StringaTradotta WorkingOnIt = new("We are working on it!");
    public static readonly StringaTradotta MoreOfUs = new("There is more of us:");

    // Choosing how to play.
    public static readonly StringaTradotta Play = new("Play");
    public static readonly StringaTradotta HowToPlay = new("How to play");
    public static readonly StringaTradotta TwoPlayers = new("Two players");
    public static readonly StringaTradotta Computer = new("Against the computer");
    public static readonly StringaTradotta Solo = new("Solo");
    public static readonly StringaTradotta AroundTheWorld = new("Around the world");
    public static readonly StringaTradotta Easy = new("Easy");
    public static readonly StringaTradotta Medium = new("Medium");
    public static readonly StringaTradotta Hard = new("Hard");
    public static readonly StringaTradotta NextLevel = new("Next level");
    public static readonly StringaTradotta NextLevelNumber = new("Next level: {0}");
    public static readonly StringaTradotta WatchForGame = new("Watch a short ad, then play it once.");
    public static readonly StringaTradotta OnceMore = new("Once more?");
    public static readonly StringaTradotta WatchAndPlay = new("Watch and play");
    public static readonly StringaTradotta Level = new("Level {0}");

    // A rival from afar.
    public static readonly StringaTradotta LookingForRival = new("Looking for a rival");
    public static readonly StringaTradotta RivalFound = new("Rival found!");
    public static readonly StringaTradotta Versus = new("VS");
    public static readonly StringaTradotta RivalsAre = new("Rivals from all over the world,\nplayed by the computer");
    public static readonly StringaTradotta NoConnection = new("No connection");
    public static readonly StringaTradotta OutOfReach = new("The world is out of reach.");
    public static readonly StringaTradotta ConnectionLost = new("Connection lost");
    public static readonly StringaTradotta CannotGoOn = new("This match cannot go on.");
    public static readonly StringaTradotta TryAgain = new("Try again");
    public static readonly StringaTradotta Back = new("Back");
    public static readonly StringaTradotta CloseGame = new("Leave the match");

    // During a match.
    public static readonly StringaTradotta Go = new("GO");
    public static readonly StringaTradotta HoldToLeave = new("Hold to leave");
    public static readonly StringaTradotta LeaveGame = new("Press Esc again to leave the match");
    public static readonly StringaTradotta LeaveProgram = new("Press Esc again to leave");
    public static readonly StringaTradotta OneMoreChance = new("One more chance?");
    public static readonly StringaTradotta BreakForLife = new("A short break, then you play on from here.");
    public static readonly StringaTradotta PlayOn = new("Play on");
    public static readonly StringaTradotta NoThanks = new("No, thanks");

    // The end of a match.
    public static readonly StringaTradotta RedWins = new("Red wins!");
    public static readonly StringaTradotta BlueWins = new("Blue wins!");
    public static readonly StringaTradotta ComputerWins = new("The computer wins!");
    public static readonly StringaTradotta Tie = new("It’s a tie!");
    public static readonly StringaTradotta WellDone = new("Well done!");
    public static readonly StringaTradotta YouWin = new("You win!");
    public static readonly StringaTradotta RivalWins = new("Rival wins!");
    public static readonly StringaTradotta Draw = new("It’s a tie!");
    public static readonly StringaTradotta Games = new("Games");
    public static readonly StringaTradotta Rematch = new("Rematch");
    public static readonly StringaTradotta PlayedThisOne = new("Played this one yet?");
    public static readonly StringaTradotta SeeIt = new("See it");

    // The tournament.
    public static readonly StringaTradotta Tournament = new("Tournament");
    public static readonly StringaTradotta TwoFriends = new("Two players");
    public static readonly StringaTradotta AgainstComputer = new("Against the computer");
    public static readonly StringaTradotta FinalScore = new("Final score");
    public static readonly StringaTradotta NewTournament = new("New tournament");
    public static readonly StringaTradotta LeaveTournament = new("Leave the tournament?");
    public static readonly StringaTradotta KeepPlaying = new("Keep playing");
    public static readonly StringaTradotta Leave = new("Leave");
    public static readonly StringaTradotta GamesOneTrophy = new("{0} games, one trophy");
    public static readonly StringaTradotta TieOnceMore = new("Tie! Once more");
    public static readonly StringaTradotta GameOf = new("Game {0} of {1}");
    public static readonly StringaTradotta LastGameDecides = new("This one decides it!");
    public static readonly StringaTradotta RedHasWon = new("Red has already won!");
    public static readonly StringaTradotta BlueHasWon = new("Blue has already won!");
    public static readonly StringaTradotta ComputerHasWon = new("The computer has already won!");

    // The settings.
    public static readonly StringaTradotta Settings = new("Settings");
    public static readonly StringaTradotta Volume = new("Volume");
    public static readonly StringaTradotta Sharpness = new("Sharpness");
    public static readonly StringaTradotta PicturesASecond = new("Frames per second");
    public static readonly StringaTradotta FullScreen = new("Full screen");
    public static readonly StringaTradotta Vibration = new("Vibration");
    public static readonly StringaTradotta AdsThatKnowMe = new("Ads that know me");
    public static readonly StringaTradotta Privacy = new("Privacy");
    public static readonly StringaTradotta Ok = new("OK");
    public static readonly StringaTradotta YouPlayFor = new("You play for…");

    // What players think.
    public static readonly StringaTradotta LikeIt = new("How do you like it?");
    public static readonly StringaTradotta FiveStars = new("Five stars");
    public static readonly StringaTradotta FewerStars = new("Fewer stars");
    public static readonly StringaTradotta HowManyStars = new("How many stars?");
    public static readonly StringaTradotta RateUs = new("Would you rate the collection?");
    public static readonly StringaTradotta MinuteToRate = new("Do you have a minute to rate us?");
    public static readonly StringaTradotta HavingFun = new("Are you having fun?");
    public static readonly StringaTradotta YesIndeed = new("Yes!");
    public static readonly StringaTradotta NotReally = new("Not really");
    public static readonly StringaTradotta Yes = new("Yes");
    public static readonly StringaTradotta DontLikeIt = new("Don’t ask again");
    public static readonly StringaTradotta DoBetter = new("We’ll do better.");
    public static readonly StringaTradotta PleaseDo = new("Please do");
    public static readonly StringaTradotta WhatIsMissing = new("What is missing?");
    public static readonly StringaTradotta IdeaHint = new("A game, a rule, a hat for Box…");
    public static readonly StringaTradotta Send = new("Send");
    public static readonly StringaTradotta IdeaArrived = new("Thank you! Your idea has arrived.");
    public static readonly StringaTradotta YoureWelcome = new("You’re welcome");

    // An old version.
    public static readonly StringaTradotta TimeToUpdate = new("Time to update");
    public static readonly StringaTradotta Retired = new("This version of Wide Awake has retired. The new one knows more games.");
    public static readonly StringaTradotta GetIt = new("Get it");

    // Without a disk or a window.
    public static readonly StringaTradotta CannotSave = new("Nothing can be saved on this computer. Is the disk full?");
    public static readonly StringaTradotta NoWindow = new("Wide Awake can’t open its window here.\nIt needs a screen and a working graphics driver.");
    public static readonly StringaTradotta Asleep = new("Wide Awake is already open, but it dozed off and does not answer.");
    public static readonly StringaTradotta WakeUp = new("Start it anew");
    public static readonly StringaTradotta LetSleep = new("Leave it");

    public static StringaTradotta Wins(Giocatore side, bool againstComputer) =>
        side.IsRosso() ? RedWins : againstComputer ? ComputerWins : BlueWins;
}
