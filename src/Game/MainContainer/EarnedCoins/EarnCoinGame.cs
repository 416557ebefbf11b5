using UTF;

namespace Orvel_Kestrin;

/// <summary>A game of the toy cupboard.</summary>
/// <param name="State">Its number, which names its scene.</param>
/// <param name="Name">In reports.</param>
/// <param name="Stars">What a level or a good deed brings, from the least to the most. Empty for a game that is still to be made.</param>
/// <param name="MiniGameID">By it the hub remembers the game that was chosen last.</param>
public sealed record EarnCoinGame(int State, string Name, string Stars, int MiniGameID)
{
    /// <summary>As they stand in the cupboard, the easy ones first. Those at the end are still to be made.</summary>
    public static IReadOnlyList<EarnCoinGame> All { get; } =
    [
        new(1, "EasyMemoryGame", "20–80", 1) { Pay = ToyPay.InTurn(5, 5, 10, 10, 15, 15, 15, 20, 20, 20) },
        new(5, "HardMemoryGame", "20–100", 4) { Pay = ToyPay.InTurn(5, 10, 10, 10, 10, 15, 15, 20, 20, 25) },
        new(2, "FruitGame", "4–12", 2)
        {
            Levels = 30, Won = data => data.GetLevelCompletedFruitsGame(), WinPaid = (data, level) => data.SetLevelCompletedFruitMiniGame(level),
            Pay = ToyPay.ByLevel(game => ref game.EarnCoinsP2OnceCompleted, [.. ToyPay.Each(3, 24), .. ToyPay.Each(25, 6)],
                [.. ToyPay.Each(2, 6), .. ToyPay.Each(10, 4), .. ToyPay.Each(15, 8), .. ToyPay.Each(20, 6), .. ToyPay.Each(25, 6)]),
        },
        new(3, "GearGame", "4–12", 3)
        {
            Pay = ToyPay.ByLevel(game => ref game.EarnCoinsP3OnceCompleted, [5, 5, 10, 10, 10, 10, 15, 15, 15, 15, 15, 15, 20, 20, 20, 20, 25, 25, 25, 25]),
        },
        new(4, "BallShooterGame", "20–100", 14) { Pay = ToyPay.ByLevel(game => ref game.EarnCoinsP4OnceCompleted, [5, 5, 5, 10, 10, 10, 15, 15, 20, 25]) },
        new(9, "8TH", "1", 15) { IsEndless = true },
        new(6, "Flap Runner", "1", 16) { IsEndless = true, Pay = (_, stars) => stars },
        new(8, "Ball Shooter", "1", 17) { IsEndless = true },
        new(10, "Hexa_Puzzle", "4–12", 5)
        {
            Levels = 236, Won = data => data.GetLevelCompletedHexaGame(), WinPaid = (data, level) => data.SetLevelCompletedHexaMiniGame(level),
            Records = MiniGameType.MiniGameName.FixHex,
        },
        new(11, "Box_Slide", "4–12", 6)
        {
            Levels = 200, Won = data => data.GetLevelCompletedCarGame(), WinPaid = (data, level) => data.SetLevelCompletedCarMiniGame(level), LeadsOn = true,
        },
        new(12, "Radezer_Ezezoda", "4–12", 7)
        {
            Levels = 50, Won = data => data.GetLevelCompletedDoviZizavozGame(), WinPaid = (data, level) => data.SetLevelCompletedEyesMiniGame(level), LeadsOn = true,
        },
        new(13, "Screw_Game", "", 8) { WinTold = (data, level) => data.SetLevelCompletedScrewMiniGame(level) },
        new(14, "Dot_Game", "", 9) { WinTold = (data, level) => data.SetLevelCompletedDotGame(level) },
        new(16, "Bubble_Shooter", "", 10) { WinTold = (data, level) => data.SetLevelCompletedBubbleShooterGame(level) },
        new(15, "Tile_Match_Game", "", 11),
        new(17, "Tap_to_Blast", "", 12) { WinTold = (data, level) => data.SetLevelCompletedTapToBlastGame(level) },
        new(19, "Bus_Traffic", "", 13) { WinTold = (data, level) => data.SetLevelCompletedBusTrafficGame(level) },
    ];

    /// <summary>So many of them were ever finished.</summary>
    public static int Made { get; } = All.Count(game => game.IsMade);

    public bool IsMade => Stars != "";

    public string Title => $"Mini_{State}_Name";
    public string Line => $"Mini_{State}_Line";

    /// <summary>Name of the board that shows who has come furthest.</summary>
    public string Board => Name.Replace("_Game", "", StringComparison.Ordinal) + "_MiniGame";

    /// <summary>It has no levels: the player wins stars until he fails.</summary>
    public bool IsEndless { get; private init; }

    /// <summary>The next level begins by itself.</summary>
    public bool LeadsOn { get; private init; }

    /// <summary>Under this name the times of its levels are listed; none for a game without a clock.</summary>
    public MiniGameType.MiniGameName? Records { get; private init; }

    /// <summary>The stars of a level, by what the game has saved as its progress; none where the game says itself what it pays.</summary>
    public Func<GameData, int, int>? Pay { get; private init; }

    /// <summary>Notes a won level in the game's own list when the game tells of it.</summary>
    public Action<DataManager, int>? WinTold { get; private init; }

    /// <summary>The same when it is paid.</summary>
    private Action<DataManager, int>? WinPaid { get; init; }

    private int Levels { get; init; }
    private Func<DataManager, int>? Won { get; init; }

    /// <summary>Otherwise a parcel stands in its place.</summary>
    public bool IsThere => IsMade
        && (Deployment.Current.SingleToys.Contains(State) || ContentCatalog.Current.Has(UtilityClass.GetTheAddressableKeyForMiniGame(State)));

    /// <summary>The shell pays for a level, counted from 0.</summary>
    public void NoteWin(DataManager data, int level)
    {
        if (WinPaid is not null)
            WinPaid(data, level);
        else if (!IsEndless)
            data.NoteToyWin($"{State} {level}");
    }

    /// <summary>How many of its levels were won; none for a game whose levels nobody lists.</summary>
    public (int Done, int Of)? LevelsOf(DataManager data) => Won is null ? null : (Won(data), Levels);
}
