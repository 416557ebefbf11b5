namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>What lies in a cell: the place of its template in the scene, which is also its code in a level.</summary>
public static class Slots
{
    public const int Empty = 0, Jar = 1, LastJar = 4, FullInspector = 5, Tile = 6, Crate = 7, Biscuit = 8, Plate = 9, Powder = 10, Syrup = 11;

    /// <summary>The hungry Inspector with one bite left; the next two slots hold him with two and three.</summary>
    public const int Inspector = 12, GreedyInspector = 14;

    /// <summary>How levels write them, in the order of the slots.</summary>
    public const string Letters = ".abcdF#oT~BS123J><IOMW)(^v";

    public const int Jam = 15, RayRight = 16, RayLeft = 17, Funnel = 18, Bend = 19, Magnet = 20, Scales = 21;

    /// <summary>Bars let nothing in from one side. They lie behind the things, which fall past them.</summary>
    public const int BarRight = 22, BarLeft = 23, RayUp = 24, RayDown = 25, Count = 26;

    /// <summary>Codes of the first pair of speaking tubes and of the first magnet with its scales; the second of a pair has the negative code.</summary>
    public const int FirstTube = 100, FirstMagnet = 200;
}
