using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCoatRail(Thing behindCoats)
    {
        var (mixed, atHome) = (cloakroom.Part(CloakroomRoom.CoatsBeforeTheDoor),
            cloakroom.Part(CloakroomRoom.CoatsOnTheirHooks).Hidden());
        var rail = ZoomShot(28, cloakroom.Area("coat rail", 1160, 170, 380, 490), CoatRail.Ground);
        rail.Greets(Remark(25));
        coats = Puzzle(2, rail.Area("four coats", 80, 30, 1100, 800), CoatRail.Ground, new CoatsBoard())
            .Tips("Pell_L11_Hint_Coats", "Pell_L11_Hint_Coats_2").AgainstTheClock(180, script.OnPuzzleChallangeShown);
        coats.Says(coats.Manager.OnPuzzleOpened, "Pell_L11_Rule_Coats");
        coats.Solved.Calls(script.BG3PuzzleHasCompleted);
        script.PuzzleChallengeScript = coats.Limits;
        script.BG3PuzzleinteractionState.Hides(rail, mixed, behindCoats).Shows(atHome);
    }
}

/// <summary>Four coats before a door, all on the wrong hook.</summary>
internal sealed class CoatRail() : CloseUp(MuseumLight.Cloakroom)
{
    private static readonly CoatRail View = new();
    public static Painting Ground { get; } = View.Background("coat-rail");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Mahogany.Of(new(116, 60, 66)), upright: true);
            p.Panel(new SKRect(60, 240, 600, 900), Material.Mahogany.Of(new(128, 70, 76)), 24, upright: true);
            p.Panel(new SKRect(660, 240, 1200, 900), Material.Mahogany.Of(new(128, 70, 76)), 24, upright: true);
            using (var ring = Paths.Oval(new SKRect(110, 30, 1150, 190)))
            {
                p.Line(ring, Material.Brass.Color.Lit(-0.5f), 40);
                p.Line(ring, Material.Brass.Color, 28);
            }
            for (var i = 0; i < 4; i++)
            {
                p.Line(250 + i * 250, 180, 250 + i * 250, 260, Material.Steel.Color, 12);
                p.Put(Coats.Of(CloakroomRoom.Hooks[i].Cloth), 250 + i * 250, 1010, 780, Footing.Hanging);
                p.Ball(250 + i * 250, 560, 42, Material.Brass);
                p.Print($"game-icons:{CloakroomRoom.Hooks[i].Sign}", 250 + i * 250, 560, 52, new(70, 44, 40));
            }
        });
    }
}
