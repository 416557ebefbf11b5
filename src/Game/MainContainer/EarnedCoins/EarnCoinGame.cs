using UTF;

namespace Orvel_Kestrin;

/// <summary>A game of the toy cupboard.</summary>
/// <param name="State">Its number, which decides what it pays.</param>
/// <param name="Name">In reports.</param>
/// <param name="Stars">What a level or a good deed brings, from the least to the most. Empty for a game that is still to be made.</param>
/// <param name="MiniGameID">By it the hub remembers the game that was chosen last.</param>
public sealed record EarnCoinGame(int State, string Name, string Stars, int MiniGameID)
{
    /// <summary>As they stand in the cupboard, the easy ones first. Those at the end are still to be made.</summary>
    public static IReadOnlyList<EarnCoinGame> All { get; } =
    [
        new(1, "EasyMemoryGame", "20–80", 1), new(5, "HardMemoryGame", "20–100", 4), new(2, "FruitGame", "4–12", 2), new(3, "GearGame", "4–12", 3),
        new(4, "BallShooterGame", "20–100", 14), new(9, "8TH", "1", 15), new(6, "Flap Runner", "1", 16), new(8, "Ball Shooter", "1", 17),
        new(10, "Hexa_Puzzle", "4–12", 5), new(11, "Box_Slide", "4–12", 6), new(12, "Radezer_Ezezoda", "4–12", 7),
        new(13, "Screw_Game", "", 8), new(14, "Dot_Game", "", 9), new(16, "Bubble_Shooter", "", 10), new(15, "Tile_Match_Game", "", 11),
        new(17, "Tap_to_Blast", "", 12), new(19, "Bus_Traffic", "", 13),
    ];

    /// <summary>So many of them were ever finished.</summary>
    public static int Made { get; } = All.Count(game => game.Stars != "");

    public string Title => $"Mini_{State}_Name";
    public string Line => $"Mini_{State}_Line";

    /// <summary>Name of the board that shows who has come furthest.</summary>
    public string Board => Name.Replace("_Game", "", StringComparison.Ordinal) + "_MiniGame";

    /// <summary>It has no levels: the player wins stars until he fails.</summary>
    public bool IsEndless => State is 6 or 8 or 9;

    /// <summary>Under this name the times of its levels are listed; none for a game without a clock.</summary>
    public MiniGameType.MiniGameName? Records => State == 10 ? MiniGameType.MiniGameName.FixHex : null;

    /// <summary>Otherwise a parcel stands in its place.</summary>
    public bool IsThere => Stars != ""
        && (Deployment.Current.SingleToys.Contains(State) || ContentCatalog.Current.Has(UtilityClass.GetTheAddressableKeyForMiniGame(State)));

    /// <summary>How many of its levels were won; none for a game whose levels nobody lists.</summary>
    public (int Done, int Of)? LevelsOf(DataManager data) => State switch
    {
        2 => (data.GetLevelCompletedFruitsGame(), 30),
        10 => (data.GetLevelCompletedHexaGame(), 236),
        11 => (data.GetLevelCompletedCarGame(), 200),
        12 => (data.GetLevelCompletedDoviZizavozGame(), 50),
        _ => null,
    };
}
