using System.Numerics;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The level framework's fixed values. The shell reads some of them, too.</summary>
public static class BasePellCommonClass
{
    /// <summary>The name of a chapter's game manager in the tree of a level.</summary>
    public static string GetPellGameManagerName(EnumLevelCategory category) => $"Pell {(int)category + 1} Game Manager";

    /// <summary>How large a chapter's pictures of things are shown.</summary>
    public static Vector2 GetInventoryCollectImageSize(EnumLevelCategory category) => category switch
    {
        EnumLevelCategory.Pell7 => new(300, 275),
        EnumLevelCategory.Pell14 => new(497, 497),
        _ => new(225, 175),
    };

    // What help in levels is counted as in gold coins; nobody pays for it
    public const int LEVEL_HINT_GOLD_COIN_COUNT = 5;
    public const int LEVEL_PUZZLE_HINT_GOLD_COIN_COUNT = 5;
    public const int LEVEL_SOLVING_HINT_GOLD_COIN_COUNT = 5;
    public const int LEVEL_HIDDEN_GAME_HINT_GOLD_COIN_COUNT = 5;
    public const int LEVEL_MINI_GAME_HINT_GOLD_COIN_COUNT = 5;
    public const int LEVEL_PUZZLE_OUT_OF_MOVES_USE_GOLD_COIN_COUNT = 5;
    public const int LEVEL_MINI_GAME_OUT_OF_MOVES_USE_GOLD_COIN_COUNT = 5;
    public const int LEVEL_SKIP_GOLD_COIN_COUNT = 25;
    public const int LEVEL_PUZZLE_SKIP_GOLD_COIN_COUNT = 10;
    public const int LEVEL_MINI_GAME_SKIP_GOLD_COIN_COUNT = 10;
    public const int LEVEL_SOLVING_SKIP_GOLD_COIN_COUNT = 5;
    public const int LEVEL_HIDDEN_GAME_SKIP_GOLD_COIN_COUNT = 10;
    public const int LEVEL_VIDEO_GOLD_COIN_COUNT = 10;
    public const int LEVEL_PUZZLE_VIDEO_GOLD_COIN_COUNT = 5;

    // The same in hints, skips and videos
    public const int LEVEL_HINT_COUNT = 1, LEVEL_PUZZLE_HINT_COUNT = 2, LEVEL_SOLVING_HINT_COUNT = 1, LEVEL_HIDDEN_GAME_HINT_COUNT = 1;
    public const int LEVEL_SKIP_COUNT = 5, LEVEL_PUZZLE_SKIP_COUNT = 5, LEVEL_MINI_GAME_SKIP_COUNT = 2;
    public const int LEVEL_SOLVING_SKIP_COUNT = 2, LEVEL_HIDDEN_GAME_SKIP_COUNT = 2;
    public const int LEVEL_VIDEO_COUNT = 15, LEVEL_PUZZLE_VIDEO_COUNT = 1;

    /// <summary>Groups of the mixer.</summary>
    public const string AudioMixerMusicGroupName = "Music", AudioMixerSFXGroupName = "SFX";

    /// <summary>Where a level leads that is played without the shell.</summary>
    public const string PellMainMenuSceneName = "Pell Main Menu";

    public const string TextFontPath = "Fonts/NotoSans-Regular", NewTextFontPath = "Fonts/Merienda-New";
}
