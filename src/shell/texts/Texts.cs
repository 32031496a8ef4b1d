/// <summary>What the menus and the frame of a match say. A game says its own.</summary>
internal static class Texts
{
    // The way in.
    public static readonly StringaTradotta Name = new("Name", ("en", "Wide Awake"));
    public static readonly StringaTradotta Hello = new("Hello", ("en", "Hello!"));
    public static readonly StringaTradotta HelloText = new("HelloText", ("en", "Two players, one screen, no mercy.\nOr one player and a robot."));
    public static readonly StringaTradotta LetsPlay = new("LetsPlay", ("en", "Let’s play"));
    public static readonly StringaTradotta Counted = new("Counted", ("en", "We count what is played, without names."));
    public static readonly StringaTradotta StaysHere = new("StaysHere", ("en", "Everything stays on this computer."));
    public static readonly StringaTradotta YourAds = new("YourAds", ("en", "Your ads?"));
    public static readonly StringaTradotta YourAdsText = new("YourAdsText", ("en", "Ads between the games can follow what you like, or know nothing about you."));
    public static readonly StringaTradotta FollowMe = new("FollowMe", ("en", "Follow what I like"));
    public static readonly StringaTradotta KnowNothing = new("KnowNothing", ("en", "Know nothing about me"));
    public static readonly StringaTradotta Accept = new("Accept", ("en", "By playing, you accept our {0} and {1}."));
    public static readonly StringaTradotta TermsLink = new("TermsLink", ("en", "terms"));
    public static readonly StringaTradotta PrivacyLink = new("PrivacyLink", ("en", "privacy notes"));

    // The catalogue.
    public static readonly StringaTradotta TodaysPick = new("TodaysPick", ("en", "Today’s pick"));
    public static readonly StringaTradotta ForTwo = new("ForTwo", ("en", "For two"));
    public static readonly StringaTradotta ForOne = new("ForOne", ("en", "For one"));
    public static readonly StringaTradotta Top = new("Top", ("en", "Top"));
    public static readonly StringaTradotta BadgeNew = new("BadgeNew", ("en", "NEW"));
    public static readonly StringaTradotta BadgeTop = new("BadgeTop", ("en", "TOP"));
    public static readonly StringaTradotta Country = new("Country", ("en", "Country"));
    public static readonly StringaTradotta Ideas = new("Ideas", ("en", "Ideas?"));
    public static readonly StringaTradotta Share = new("Share", ("en", "Share"));
    public static readonly StringaTradotta MoreGames = new("MoreGames", ("en", "More games"));
    public static readonly StringaTradotta Hatching = new("Hatching", ("en", "A new game is hatching"));
    public static readonly StringaTradotta WorkingOnIt = new("WorkingOnIt", ("en", "We are working on it!"));
    public static readonly StringaTradotta MoreOfUs = new("MoreOfUs", ("en", "There is more of us:"));

    // Choosing how to play.
    public static readonly StringaTradotta Play = new("Play", ("en", "Play"));
    public static readonly StringaTradotta PlayAgain = new("PlayAgain", ("en", "Play again"));
    public static readonly StringaTradotta PlayAgainEasy = new("PlayAgainEasy", ("en", "Play again: easy"));
    public static readonly StringaTradotta PlayAgainMedium = new("PlayAgainMedium", ("en", "Play again: medium"));
    public static readonly StringaTradotta PlayAgainHard = new("PlayAgainHard", ("en", "Play again: hard"));
    public static readonly StringaTradotta ChooseDifficulty = new("ChooseDifficulty", ("en", "Choose difficulty"));
    public static readonly StringaTradotta HowToPlay = new("HowToPlay", ("en", "How to play"));
    public static readonly StringaTradotta TwoPlayers = new("TwoPlayers", ("en", "Two players"));
    public static readonly StringaTradotta Computer = new("Against the computer", ("en", "Against the computer"));
    public static readonly StringaTradotta Solo = new("Solo", ("en", "Solo"));
    public static readonly StringaTradotta AroundTheWorld = new("AroundTheWorld", ("en", "Around the world"));
    public static readonly StringaTradotta Easy = new("Easy", ("en", "Easy"));
    public static readonly StringaTradotta Medium = new("Medium", ("en", "Medium"));
    public static readonly StringaTradotta Hard = new("Hard", ("en", "Hard"));
    public static readonly StringaTradotta NextLevel = new("NextLevel", ("en", "Next level"));
    public static readonly StringaTradotta WatchForGame = new("WatchForGame", ("en", "Watch a short ad, then play it once."));
    public static readonly StringaTradotta OnceMore = new("OnceMore", ("en", "Once more?"));
    public static readonly StringaTradotta WatchAndPlay = new("WatchAndPlay", ("en", "Watch and play"));
    public static readonly StringaTradotta Level = new("Level", ("en", "Level {0}"));

    // A rival from afar.
    public static readonly StringaTradotta LookingForRival = new("LookingForRival", ("en", "Looking for a rival"));
    public static readonly StringaTradotta RivalFound = new("RivalFound", ("en", "Rival found!"));
    public static readonly StringaTradotta Versus = new("Versus", ("en", "VS"));
    public static readonly StringaTradotta RivalsAre = new("RivalsAre", ("en", "Rivals from all over the world,\nplayed by the computer"));
    public static readonly StringaTradotta NoConnection = new("NoConnection", ("en", "No connection"));
    public static readonly StringaTradotta OutOfReach = new("OutOfReach", ("en", "The world is out of reach."));
    public static readonly StringaTradotta ConnectionLost = new("ConnectionLost", ("en", "Connection lost"));
    public static readonly StringaTradotta CannotGoOn = new("CannotGoOn", ("en", "This match cannot go on."));
    public static readonly StringaTradotta TryAgain = new("TryAgain", ("en", "Try again"));
    public static readonly StringaTradotta Back = new("Back", ("en", "Back"));
    public static readonly StringaTradotta CloseGame = new("CloseGame", ("en", "Close the game"));

    // During a match.
    public static readonly StringaTradotta Go = new("Go", ("en", "GO"));
    public static readonly StringaTradotta Round = new("Round", ("en", "Round {0}"));
    public static readonly StringaTradotta HoldToLeave = new("HoldToLeave", ("en", "Hold to leave"));
    public static readonly StringaTradotta LeaveGame = new("LeaveGame", ("en", "Press Esc again to leave the game"));
    public static readonly StringaTradotta LeaveProgram = new("LeaveProgram", ("en", "Press Esc again to leave"));
    public static readonly StringaTradotta OneMoreChance = new("OneMoreChance", ("en", "One more chance?"));
    public static readonly StringaTradotta WatchForLife = new("WatchForLife", ("en", "Watch a short ad, then play on from here."));
    public static readonly StringaTradotta PlayOn = new("PlayOn", ("en", "Play on"));
    public static readonly StringaTradotta NoThanks = new("NoThanks", ("en", "No, thanks"));

    // The end of a match.
    public static readonly StringaTradotta RedWins = new("RedWins", ("en", "Red wins!"));
    public static readonly StringaTradotta BlueWins = new("BlueWins", ("en", "Blue wins!"));
    public static readonly StringaTradotta Tie = new("Tie", ("en", "It’s a tie!"));
    public static readonly StringaTradotta WellDone = new("WellDone", ("en", "Well done!"));
    public static readonly StringaTradotta YouWin = new("YouWin", ("en", "You win!"));
    public static readonly StringaTradotta RivalWins = new("RivalWins", ("en", "Rival wins!"));
    public static readonly StringaTradotta Draw = new("Draw", ("en", "It’s a tie!"));
    public static readonly StringaTradotta Games = new("Games", ("en", "Games"));
    public static readonly StringaTradotta Rematch = new("Rematch", ("en", "Rematch"));
    public static readonly StringaTradotta PlayedThisOne = new("PlayedThisOne", ("en", "Played this one yet?"));
    public static readonly StringaTradotta SeeIt = new("SeeIt", ("en", "See it"));

    // The tournament.
    public static readonly StringaTradotta Tournament = new("Tournament", ("en", "Tournament"));
    public static readonly StringaTradotta TwoFriends = new("TwoFriends", ("en", "Two players"));
    public static readonly StringaTradotta AgainstComputer = new("AgainstComputer", ("en", "Against the computer"));
    public static readonly StringaTradotta FinalScore = new("FinalScore", ("en", "Final score"));
    public static readonly StringaTradotta NewTournament = new("NewTournament", ("en", "New tournament"));
    public static readonly StringaTradotta LeaveTournament = new("LeaveTournament", ("en", "Leave the tournament?"));
    public static readonly StringaTradotta KeepPlaying = new("KeepPlaying", ("en", "Keep playing"));
    public static readonly StringaTradotta Leave = new("Leave", ("en", "Leave"));
    public static readonly StringaTradotta GamesOneTrophy = new("GamesOneTrophy", ("en", "{0} games, one trophy"));
    public static readonly StringaTradotta TieOnceMore = new("TieOnceMore", ("en", "Tie! Once more"));
    public static readonly StringaTradotta GameOf = new("GameOf", ("en", "Game {0} of {1}"));

    // The settings.
    public static readonly StringaTradotta Settings = new("Settings", ("en", "Settings"));
    public static readonly StringaTradotta Volume = new("Volume", ("en", "Volume"));
    public static readonly StringaTradotta Sharpness = new("Sharpness", ("en", "Sharpness"));
    public static readonly StringaTradotta PicturesASecond = new("PicturesASecond", ("en", "Frames per second"));
    public static readonly StringaTradotta FullScreen = new("FullScreen", ("en", "Full screen"));
    public static readonly StringaTradotta Vibration = new("Vibration", ("en", "Vibration"));
    public static readonly StringaTradotta AdsThatKnowMe = new("AdsThatKnowMe", ("en", "Ads that know me"));
    public static readonly StringaTradotta Privacy = new("Privacy", ("en", "Privacy"));
    public static readonly StringaTradotta Ok = new("Ok", ("en", "OK"));
    public static readonly StringaTradotta YouPlayFor = new("YouPlayFor", ("en", "You play for…"));

    // What players think.
    public static readonly StringaTradotta LikeIt = new("LikeIt", ("en", "How do you like it?"));
    public static readonly StringaTradotta FiveStars = new("FiveStars", ("en", "Five stars"));
    public static readonly StringaTradotta FewerStars = new("FewerStars", ("en", "Fewer stars"));
    public static readonly StringaTradotta HowManyStars = new("HowManyStars", ("en", "How many stars?"));
    public static readonly StringaTradotta RateUs = new("RateUs", ("en", "Would you rate the collection?"));
    public static readonly StringaTradotta MinuteToRate = new("MinuteToRate", ("en", "Do you have a minute to rate us?"));
    public static readonly StringaTradotta HavingFun = new("HavingFun", ("en", "Are you having fun?"));
    public static readonly StringaTradotta YesIndeed = new("YesIndeed", ("en", "Yes!"));
    public static readonly StringaTradotta NotReally = new("NotReally", ("en", "Not really"));
    public static readonly StringaTradotta Yes = new("Yes", ("en", "Yes"));
    public static readonly StringaTradotta DontLikeIt = new("DontLikeIt", ("en", "Don’t ask again"));
    public static readonly StringaTradotta DoBetter = new("DoBetter", ("en", "We’ll do better."));
    public static readonly StringaTradotta PleaseDo = new("PleaseDo", ("en", "Please do"));
    public static readonly StringaTradotta WhatIsMissing = new("WhatIsMissing", ("en", "What is missing?"));
    public static readonly StringaTradotta IdeaHint = new("IdeaHint", ("en", "A game, a rule, a hat for Box…"));
    public static readonly StringaTradotta Send = new("Send", ("en", "Send"));
    public static readonly StringaTradotta IdeaArrived = new("IdeaArrived", ("en", "Thank you! Your idea has arrived."));
    public static readonly StringaTradotta YoureWelcome = new("YoureWelcome", ("en", "You’re welcome"));

    // An old version.
    public static readonly StringaTradotta TimeToUpdate = new("TimeToUpdate", ("en", "Time to update"));
    public static readonly StringaTradotta Retired = new("Retired", ("en", "This version of Wide Awake has retired. The new one knows more games."));
    public static readonly StringaTradotta GetIt = new("GetIt", ("en", "Get it"));
}
