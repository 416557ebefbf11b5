/*
 * Joins the close-up of the coat rail to the coat puzzle and paints that close-up. AtCoatRail
 * opens the shot, lays the puzzle in it, and ties the solved state to the room picture, where the
 * mixed coats give way to those on their own hooks. CoatRail builds doors, rail and four coats as
 * a small set, then paints the sign buttons over them. Both halves take cloth and sign from
 * CloakroomRoom.Hooks by the same index.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtCoatRail(Thing behindCoats)
    {
        // The coats at home begin hidden and the mixed ones shown. The last statement of this
        // method turns that round.
        var (mixed, atHome) = (cloakroom.Part(CloakroomRoom.CoatsBeforeTheDoor),
            cloakroom.Part(CloakroomRoom.CoatsOnTheirHooks).Hidden());
        var rail = ZoomShot(28, cloakroom.Area("coat rail", 1160, 170, 380, 490), CoatRail.Ground);
        rail.Greets(Remark(25));
        coats = Puzzle(2, rail.Area("four coats", 80, 30, 1100, 800), CoatRail.Ground, new CoatsBoard())
            .Tips("Pell_L11_Hint_Coats", "Pell_L11_Hint_Coats_2").AgainstTheClock(180, script.OnPuzzleChallangeShown);
        coats.Says(coats.Manager.OnPuzzleOpened, "Pell_L11_Rule_Coats");
        coats.Solved.Calls(script.BG3PuzzleHasCompleted);
        script.PuzzleChallengeScript = coats.Limits;
        // Solving also removes the way into the close-up and the area behind the coats, so the
        // door itself can be reached.
        script.BG3PuzzleinteractionState.Hides(rail, mixed, behindCoats).Shows(atHome);
    }
}

/// <summary>Four coats before a door, all on the wrong hook.</summary>
internal sealed class CoatRail() : SmallSet(MuseumLight.Cloakroom, centimetre: 12, above: 5, far: 210)
{
    private static readonly CoatRail View = new();
    public static Painting Ground { get; } = View.Background("coat-rail");

    protected override void Build(Set set)
    {
        var (wood, brass) = (Material.Mahogany.Of(new(108, 58, 64)), Material.Brass);
        set.Wall(MuseumLight.Plum.Lit(-0.16f), 0, 50, -34, 150, 100, 7);
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                // Each leaf is 54 wide round 28, so it runs from 1 to 55 and leaves a slit of 2
                // between the two.
                c.Block(wood, new(side * 28, 20, -31), new(54, 88, 4), 1);
                c.Block(wood.Lit(0.12f), new(side * 28, 20, -29), new(42, 76, 2), 1);
                c.Rod(brass, 1.5f, 1.5f, 0, new(side * 40, -40, 0), new(side * 40, -27, 0));
            }
            // A nod of 86 lays the ring almost flat, so it is seen nearly from its edge.
            using (c.At(0, -27, 0, nod: 86))
                c.Ring(brass, default, 45, 1.5f);
        });
        for (var i = 0; i < 4; i++)
        {
            // Four places 21 apart, centred on 0: -31.5, -10.5, 10.5 and 31.5. Depth alternates
            // between 12 and 15 so that neighbouring coats do not run into each other.
            var x = i * 21 - 31.5f;
            set.Shape(c => c.Bend(Material.Steel, 0.6f, 0.6f, 0, new(x, -27, 14), new(x, -23, 14), new(x + 1, -20.6f, 14)));
            set.Put(Coats.Of(CloakroomRoom.Hooks[i].Cloth), x, 54, 12 + i % 2 * 3, turn: i * 4 - 6, scale: 0.66f);
        }
    }

    /// <summary>The buttons bear the signs of the hooks.</summary>
    protected override void Air(Scenery s) => s.OnBack(p =>
    {
        for (var i = 0; i < 4; i++)
        {
            // The same row as in Build, turned into picture positions round 630: about 224, 495,
            // 765 and 1036. Change the spacing in both places, or the buttons leave their coats.
            var x = 630 + (i * 21 - 31.5f) * 12.9f;
            p.Ball(x, 560, 42, Material.Brass);
            p.Engrave($"game-icons:{CloakroomRoom.Hooks[i].Sign}", x, 560, 52, new(70, 44, 40), depth: 2);
        }
    });
}
