using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving flagLock = null!;

    private void AtSeaChest()
    {
        var chest = ZoomShot(2, library.Area("sea chest", 1090, 840, 260, 130), Blank.View("chest-view"));
        var corkscrew = chest.Collectable(Corkscrew, Blank.Part("corkscrew")).Hidden();
        var wheels = new FlagLock();
        flagLock = Lock(3, chest, wheels, script.Main_Solvving_Box_SG_19_Solving_Completed, tips: 4);
        chest.Greets(Line(59), of: flagLock);
        (script.Main_Solvving_Box_SG_19, script.chestLock, script.corkscrew) = (wheels.Board, flagLock, corkscrew);
    }
}

/// <summary>Flags, as they hang on deck, from the mast on.</summary>
public sealed class FlagLock() : Keypad("2413", "Main_Solvving_Box_SG_19_Solving_Completed", hint: 34)
{
    protected override Painting Plate { get; } = PlateOf("flags-plate", Mood.Lamplight, Material.Brass, "sail", "sail", "sail", "sail");

    protected override IReadOnlyList<Painting> Faces { get; } = KeypadPaintings.Signs("flag", "plain-circle", "cross-mark", "windy-stripes", "checkered-diamond", "half-heart", "beveled-star");
}
