namespace Orvel_Kestrin;

/// <summary>What an advert pays. Saves know the numbers.</summary>
public enum AdvertReward
{
    None,

    // The wallet grows at once.
    Hints, Skips, Video, Key,

    /// <summary>The page that has asked pays these itself.</summary>
    GoldCoins, SilverCoins, DoubleKeys,

    PuzzleMoves = 10, MiniGameMoves,

    /// <summary>Coins for skips that a puzzle, a game, a lock or a picture to search has lacked.</summary>
    SkipPuzzle, SkipMiniGame, SkipSolving, SkipHiddenGame,

    /// <summary>Help in an earn-coin game.</summary>
    ToyHelp,

    DailyGift, FreeSpin,

    /// <summary>Twice the keys of a finished level.</summary>
    DoubleLevelEnd,

    LevelEnd, TripleDailyGold, Task,
}
