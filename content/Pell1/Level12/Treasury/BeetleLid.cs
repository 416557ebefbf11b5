using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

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
        beetle = cabinet.Part(BeetleLid.LidWithRails);
        rise.Automatic().Sounds(HouseSounds.LockOpens).Plays(1.5f, clip => clip.Show(key).Vanish(home, 0.7f))
            .Hides(beetle).Shows(open);
        var board = new BeetleBoard();
        var game = Puzzle(2, beetle, BeetleLid.Ground, board).Tips("Pell_L12_Hint_Beetle", "Pell_L12_Hint_Beetle_2")
            .AsFound(beetle);
        game.Says(game.Manager.OnPuzzleOpened, "Pell_L12_How_Beetle").Says(board.Board.WentAstray, "Pell_L12_Beetle_Astray")
            .Solved.Calls(script.Puzzle2Skip);
    }
}

/// <summary>A lacquered lid with rails, and on them a brass beetle. Below it is a compartment.</summary>
internal sealed class BeetleLid() : CloseUp(LibraryLight.Treasury)
{
    private static readonly BeetleLid View = new();
    public static Painting Ground { get; } = View.Background("beetle-cabinet");
    public static Painting GlassKeyOnVelvet { get; } = View.Part("glass-key-on-velvet");
    public static Painting LidWithBeetleAtHome { get; } =
        View.Part("lid-with-beetle-at-home");
    public static Painting LidWithRails { get; } = View.Part("lid-with-rails");

    protected override void Arrange(Scenery s)
    {
        var lacquer = new Material(new(38, 96, 96), Grain.None, Gloss: 0.35f);
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form(new SKRect(120, 60, 1140, 900), lacquer, 20);
            p.Moulding(new SKRect(90, 30, 1170, 80), Material.Gilt);
            var inside = new SKRect(210, 130, 1050, 740);
            p.Shape(inside, Material.Velvet.Of(new(82, 38, 96)), 14);
            p.Hollow(inside, 60, 14);
        });
        s.Apart("glass-key-on-velvet", p => p.Put(LibraryThings.GlassKey with { Turn = -12 }, 630, 510, 180, Footing.Lying));
        foreach (var isHome in new[] { true, false })
            s.Apart(isHome ? "lid-with-beetle-at-home" : "lid-with-rails", p =>
            {
                var lid = new SKRect(196, 116, 1064, 756);
                p.Plate(lid, lacquer.Lit(0.06f), 16, 8);
                using (var border = Paths.Box(lid.Shrink(26), 10))
                    p.Line(border, Material.Gilt.Color.Lit(0.2f), 6);
                BeetleBoard.Lid(p, new(290, 216), 136, 146);
                TreasuryThings.Beetle(p, isHome ? 970 : 290, isHome ? 654 : 508, 1.2f);
            });
    }
}
