/*
 * Sets up the close view of the beetle cabinet and the puzzle on its lid. AtBeetleCabinet stacks
 * the pieces painted by BeetleLid in a zoom and lays a BeetleBoard puzzle on the lid with rails.
 * Solving it calls script.Puzzle2Skip, while an automatic step plays the opening, which uncovers
 * the glass key and shows the open cabinet in the treasury.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtBeetleCabinet()
    {
        var open = treasury.Part(TreasuryRoom.BeetleCabinetOpen).Hidden();
        var cabinet = ZoomShot(13, treasury.Area("beetle cabinet", 528, 456, 208, 290), BeetleLid.Ground);
        var rise = StepsIn(13, cabinet);
        var key = cabinet.Collectable(GlassKey, BeetleLid.GlassKeyOnVelvet).Hidden();
        var home = cabinet.Part(BeetleLid.LidWithBeetleAtHome);
        beetle = cabinet.Part(BeetleLid.LidWithRails).Refuses("Pell_L12_ForItsBeetle");
        // Both lids cover the same opening, so both have to go: one fades by 0.7 s of the 1.5, the
        // railed one is hidden by the step.
        rise.Automatic().Sounds(HouseSounds.LockOpens).Plays(1.5f, clip => clip.Show(key).Vanish(home, 0.7f))
            .Hides(beetle).Shows(open);
        var board = new BeetleBoard();
        var game = Puzzle(2, beetle, BeetleLid.Ground, board).Tips("Pell_L12_Hint_Beetle", "Pell_L12_Hint_Beetle_2")
            .AsFound(beetle);
        game.Says(game.Manager.OnPuzzleOpened, "Pell_L12_How_Beetle").Says(board.Board.WentAstray, "Pell_L12_Beetle_Astray")
            .Solved.Calls(script.Puzzle2Skip);
    }
}

/// <summary>A lacquered door with rails, and on them a brass beetle. Behind it is a compartment.</summary>
internal sealed class BeetleLid() : SmallSet(LibraryLight.Treasury, centimetre: 14.4f, above: 5, far: 150)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings that call
    /// it.
    /// </summary>
    private static readonly BeetleLid View = new();
    public static Painting Ground { get; } = View.Background("beetle-cabinet");
    public static Painting GlassKeyOnVelvet { get; } = View.Part("glass-key-on-velvet");
    public static Painting LidWithBeetleAtHome { get; } = View.Part("lid-with-beetle-at-home");
    public static Painting LidWithRails { get; } = View.Part("lid-with-rails");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -900, -900, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.BeetleCabinetOpen, 0, 88, -18);
        set.Apart("glass-key-on-velvet", LibraryFinds.GlassKey, -2, 16, 3, turn: 6, nod: -22, roll: 74, scale: 1.3f);
        // The lids share the cabinet's position; move all three together or they no longer meet.
        set.Apart("lid-with-beetle-at-home", LibraryFurniture.BeetleDoor(isHome: true), 0, 88, -18);
        set.Apart("lid-with-rails", LibraryFurniture.BeetleDoor(isHome: false), 0, 88, -18);
    }
}
