/*
 * Ties the cupboard in the shed to its domino puzzle and builds the close-up in which it is
 * played. The scene's method opens a zoom shot on DominoCupboard.Ground, lays the ring puzzle over
 * the square on its door, and prepares a step that swaps the shut door for open shelves, in the
 * close-up and in the room alike. DominoCupboard models shelves, handle and door in Build, and its
 * static paintings fetch the loose pieces by name.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtDominoCupboard()
    {
        // Stays hidden until the opening step shows the group as one. The handle is a part of its
        // own inside it, so that it can go from the room's picture while the cupboard stays open.
        var emptied = shed.Group("open cupboard").Hidden();
        emptied.Part(ShedRoom.CupboardOpen);
        var handleInside = emptied.Part(ShedRoom.HandleInTheCupboard);
        var cupboard = ZoomShot(21, shed.Area("domino cupboard", 950, 352, 250, 430), DominoCupboard.Ground);
        cupboard.Opened.Calls(script.SeeCupboard);
        var open = StepsIn(14, cupboard);
        var shelves = cupboard.Area("shelves", 160, 120, 940, 700).Says("Pell_L6_Shelves").Hidden();
        var handle = cupboard.Collectable(JackHandle, DominoCupboard.Handle).Hidden().Hides(handleInside);
        var door = cupboard.Part(DominoCupboard.Door);
        // Lies over nearly the same ground as the shelves (x 270 to 1090 against 160 to 1100),
        // which is why it is hidden once the puzzle is completed.
        var square = cupboard.Area("domino frame", 270, 110, 820, 700).Refuses("Pell_L6_OnlyDominoes");
        // The clip changes the close-up alone. Showing the group as well keeps the room's picture
        // in step with it when the player goes back.
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(handle).Vanish(door)).Shows(emptied, shelves);
        dominoes = Puzzle(2, square, DominoRing.Ground, new DominoRing())
            .Tips("Pell_L6_Hint_Dominoes", "Pell_L6_Hint_Dominoes_2", TipPages.Dominoes, TipPages.FirstDominoes)
            .AgainstTheClock(seconds: 180, script.AskedForChallenge);
        dominoes.Manager.OnPuzzleChallengeAccepted.Calls(script.TryDominoesInTime);
        dominoes.Solved.Calls(script.BG3Puzzle2HasCompleted);
        script.challange = dominoes.Limits;
        script.Puzzle2hasCompleted.Hides(square);
    }
}

/// <summary>She plays dominoes against her own cupboard.</summary>
internal sealed class DominoCupboard() : SmallSet(DesertLight.Shed, centimetre: 11, above: 4, far: 190)
{
    private static readonly Material Wood = Material.Mahogany.Of(new(142, 88, 62));

    /// <summary>
    /// Has to stay above the paintings: static members are set in the order written, and each
    /// painting is asked of this instance.
    /// </summary>
    private static readonly DominoCupboard View = new();
    public static Painting Ground { get; } = View.Background("domino-cupboard-close-up");
    public static Painting Handle { get; } = View.Part("cupboard-handle");
    public static Painting Door { get; } = View.Part("cupboard-door");

    protected override void Build(Set set)
    {
        set.Wall(Wood.Lit(-0.3f), 0, 50, -26, 100, 100, 6);
        foreach (var y in new[] { -12f, 12, 36 })
            set.Boards(Material.Oak.Lit(0.1f), 0, y, -12, 92, 26, boards: 2);
        set.Shape(c =>
        {
            foreach (var x in new[] { -49f, 49 })
                c.Block(Wood, new(x, 0, -11), new(6, 110, 32), 1);
        });
        // ShedRoom.Cupboard paints some of these things small on the same three shelves, so a
        // change of place here needs one there too.
        set.Put(Finds.Toolbox, -24, -12, -14, turn: 12, scale: 0.9f);
        set.Put(Finds.Tin, 4, -12, -12, turn: -10);
        set.Put(Finds.Hammer, 24, -12, -10, turn: 20, scale: 0.8f);
        set.Put(Finds.Radio, 37, -12, -16, turn: -20, scale: 0.6f);
        set.Put(Finds.NutAndBolt, -35, 12, -8, turn: 20, scale: 0.8f);
        set.Put(Finds.OilCan, -22, 12, -18, turn: 40, scale: 0.6f);
        set.Put(Finds.Thread, 34, 12, -8);
        set.Put(Finds.Clamp, -30, 34, -10, scale: 0.8f);
        set.Put(Finds.LightBulb, 30, 36, -8);
        set.Put(Finds.Battery, 14, 36, -12, turn: 20);
        // Handle and door are set apart because the opening clip shows one and removes the other.
        // Their names must match those given to View.Part above.
        set.Apart("cupboard-handle", Set.Lying(DesertThings.JackHandle, -8), 2, 7.4f, -4, nod: 50, scale: 1);
        set.Apart("cupboard-door", new Sculpture(c =>
        {
            c.Block(Wood, new(0, 0, 6), new(93, 100, 3.6f), 1.4f);
            c.Block(Wood.Lit(0.1f), new(0, 0, 7.4f), new(82, 88, 2), 1.4f);
            for (var i = 0; i < 10; i++)
                c.Rod(Wood.Lit(-0.25f), 0.25f, 0.25f, 0, new(-37 + i * 8.2f, -43, 8.4f), new(-37 + i * 8.2f, 43, 8.4f));
            using (c.At(-6.4f, -4, 9))
            {
                c.Block(Makings.Glaze(new(246, 190, 92)) with { Gloss = 0.25f }, default, new(52, 52, 2), 1.6f);
                c.Block(Makings.Glaze(new(76, 182, 172)) with { Gloss = 0.2f }, new(0, 0, 0.6f), new(47, 47, 2), 1);
                // Hollows for eight dominoes round a grid of five by five cells, each 9 wide, with
                // its middle at 0. The first lies flat from column 1: x = (1 + 1) * 9 - 22.5 =
                // -4.5 and y = 0.5 * 9 - 22.5 = -18.
                foreach (var (column, row, isUpright) in new[] { (1f, 0f, false), (3, 0, false), (4, 1, true),
                    (4, 3, true), (2, 4, false), (0, 4, false),
                    (0, 2, true), (0, 0, true) })
                    c.Block(Makings.Glaze(new(40, 118, 112)),
                        new((column + (isUpright ? 0.5f : 1)) * 9 - 22.5f, (row + (isUpright ? 1 : 0.5f)) * 9 - 22.5f, 1.5f),
                        new(isUpright ? 7.8f : 16.8f, isUpright ? 16.8f : 7.8f, 0.7f), 0.4f);
                c.Block(Makings.Glaze(new(232, 116, 74)) with { Gloss = 0.2f }, new(0, 0, 1.4f), new(24, 24, 2), 1.2f);
                Card(c, new(0, 0, 3), 18, 3, 3);
            }
            c.Ball(Material.Brass, new(39, -2, 11), 3);
            // Those that want to go in.
            c.Block(Material.Oak.Lit(0.1f), new(29, 36, 12), new(26, 2.4f, 12), 0.8f);
            c.Block(Material.Oak.Lit(0.1f), new(29, 33.6f, 17), new(26, 4, 1.6f), 0.6f);
            // The index sets the dots: 1 over 5, 2 over 4, 3 over 3, 4 over 2. With y growing
            // downwards, a card's foot comes to 27.6 + 7.3 = 34.9, just at the top of the little
            // shelf.
            foreach (var (i, (x, turn)) in new[] { (20f, -14f), (27, 6), (34, -4), (39, 16) }.Index())
                Card(c, new(x, 27.6f, 12), turn, i + 1, 5 - i);
        }), 0, 0, 0);
    }

    /// <summary>A domino that stands upright.</summary>
    private static void Card(Clay c, Vector3 at, float roll, int above, int below)
    {
        using var place = c.At(at.X, at.Y, at.Z, 0, 0, roll);
        c.Block(new(new(230, 216, 184), Grain.None, 1, 0, 0.4f), default, new(7.4f, 14.6f, 2), 0.9f);
        c.Block(Makings.Dark, new(0, 0, 1), new(6, 0.4f, 0.3f), 0.1f);
        // One dot sits in the middle of its half and two lie side by side. From three on they fill
        // rows of two from the top: five dots give rows at -1.6, 0.4 and 2.4, the last with a
        // single dot on the left. Zero draws nothing.
        foreach (var (dots, y) in new[] { (above, -3.7f), (below, 3.7f) })
            for (var i = 0; i < dots; i++)
                c.Ball(Makings.Dark, new(dots == 1 ? 0 : i % 2 * 3.4f - 1.7f, y + (dots < 3 ? 0 : i / 2 * 2 - 1.6f), 1),
                    new Vector3(0.7f, 0.7f, 0.35f));
    }

    protected override void Air(Scenery s) => s.InAir(p => UnderTheBench.Gleams(p, 5));
}
