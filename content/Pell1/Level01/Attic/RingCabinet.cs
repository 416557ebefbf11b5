/*
 * Runs the lacquered cabinet from the heap that hides it to the brass wheel inside it.
 * AtRingCabinet() shows the cabinet when the hidden game is completed, puts the ring puzzle on its
 * door and lists the steps that follow: the door opens by itself, then a click lifts the cloth off
 * the wheel. RingCabinet supplies the pictures, with the silk-lined case and the keepsakes in
 * Build and the loose wheel, cloth and door in Air. The shut door is assembled from the paintings
 * of the puzzle, so both views show the same lock.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtRingCabinet()
    {
        var heap = attic.ByLight.Part(AtticRoom.Heap).Says("Pell_L1_Inter_35");
        var open = attic.ByLight.Part(AtticRoom.RingCabinetOpen).Hidden();
        var cabinet = ZoomShot(17, attic.ByLight.Area("ring cabinet", 1350, 540, 210, 300).Hidden(), RingCabinet.Ground);
        // The heap and the clickable cabinet take the same corner in turn; the cabinet's area was
        // made hidden above and first appears here.
        script.HiddenGameCompleted.Hides(heap).Shows(cabinet);
        cabinet.Trigger.SaysAfterwards("Pell_L1_Lacquer");

        cabinet.Area(RingCabinet.MusicBox).Says("Pell_L1_MusicBox").Sounds(FourNotes.Clock);
        cabinet.Area(RingCabinet.Mirror).Says("Pell_L1_Mirror");
        cabinet.Area(RingCabinet.Fan).Says("Pell_L1_Fan");
        cabinet.Area(RingCabinet.Shell).Says("Pell_L1_Shell");
        var wheel = cabinet.Collectable(HandWheel, RingCabinet.HandWheel).Hidden();
        var cloth = cabinet.Part(RingCabinet.Cloth).Hidden();
        var door = cabinet.Part(RingCabinet.Door);
        var steps = StepsIn(9, cabinet);
        // Needs no click. While the door vanishes in the close-up, Shows(open) also switches the
        // picture in the room, so that the cabinet still stands open after the player leaves.
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(cloth).Vanish(door)).Shows(open);
        steps.Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Show(wheel).Vanish(cloth));

        ringsButton = cabinet.Over(RingCabinet.Door).Refuses("Pell_L1_RingsAndFlaps");
        var board = new RingLock();
        rings = Puzzle(1, ringsButton, RingCabinet.Ground, board)
            .Tips("Pell_L1_Hint_Rings", "Pell_L1_Hint_Rings_2", PuzzleTips.Flaps, PuzzleTips.RingSteps);
        // board.Board is null until RingLock.Arrange has run, so these lines can only follow the
        // Puzzle call that takes the board.
        rings.Says(board.Board.Held, "Pell_L1_RingHeld").Says(board.Board.Ends, "Pell_L1_RingEnds").Says(board.Board.FlapHeld, "Pell_L1_FlapHeld");
        rings.Manager.HintUniqueID = 148;
        rings.Manager.OnPuzzleOpened.Calls(script.OpenPuzzleTutorialCanvasDelayed);
        rings.Solved.Calls(script.BG2CompletedPuzzle);
        script.Puzzle2Button.Hides(ringsButton);
    }
}

/// <summary>The lacquered cabinet, open: gold and black outside, red silk inside.</summary>
internal sealed class RingCabinet() : SmallSet(HouseLight.Attic, centimetre: 10, above: 5, far: 240)
{
    /// <summary>The door against the board that opens nearer.</summary>
    private const float DoorScale = 0.81f;

    private static readonly Material Lacquer = new(new(128, 38, 38), Grain.None, 1, 0, 0.5f), Gilt = Material.Gilt.Lit(0.2f);

    private static readonly Elevation Plan = new(10);
    public static readonly SKRect Opening = new(290, 70, 970, 750);
    public static readonly Material Silk = new(new(178, 40, 52), Grain.Cloth, 1, 0.7f);

    private static readonly RingCabinet View = new();
    public static Painting Ground { get; } = View.Background("ring-cabinet");
    public static Painting MusicBox { get; } = View.Detail("ring-cabinet-music-box");
    public static Painting Mirror { get; } = View.Detail("ring-cabinet-mirror");
    public static Painting Fan { get; } = View.Detail("ring-cabinet-fan");
    public static Painting Shell { get; } = View.Detail("ring-cabinet-shell");
    /// <summary>The brass wheel under the cloth.</summary>
    public static Painting HandWheel { get; } = View.Part("ring-cabinet-hand-wheel");
    /// <summary>The cloth over the wheel.</summary>
    public static Painting Cloth { get; } = View.Part("ring-cabinet-cloth");
    /// <summary>The shut door with its three rings.</summary>
    public static Painting Door { get; } = View.Part("ring-cabinet-door");

    protected override void Build(Set set)
    {
        set.Wall(HouseMaterials.AtticWood.Lit(-0.24f), 0, 60, -24, 150, 120, 9);
        set.Shape(c =>
        {
            var body = new SKRect(200, -60, 1060, 830);
            Plan.Slab(c, Lacquer, body, -24, 0, 1.4f);
            // The case reaches from -24 to 0 in depth. This cut starts at -20 and runs out past
            // the front, so a back wall of 4 remains, which the next slab covers with silk.
            Plan.Slab(c, Silk, Opening, -20, 20, 0.8f, cut: true);
            Plan.Slab(c, Silk.Lit(-0.1f), Opening.Shrink(-6), -22, -19, 0.2f);
            foreach (var side in new[] { Opening.Left, Opening.Right })
                Plan.Slab(c, Silk.Lit(-0.2f), new(side - 4, Opening.Top, side + 4, Opening.Bottom), -20, -0.4f, 0.2f);
            Plan.Slab(c, Silk, new(Opening.Left, Opening.Bottom - 8, Opening.Right, Opening.Bottom + 4), -20, -0.4f, 0.2f);
            // The shelf. It ends at -1, just behind the front of the case at 0, and its top at 296
            // carries the keepsakes.
            Plan.Slab(c, Lacquer.Lit(0.14f), new(Opening.Left, 296, Opening.Right, 316), -20, -1, 0.5f);
            Plan.Slab(c, Lacquer.Lit(0.1f), new(166, 812, 1094, 900), -24, 3, 1.4f);
            // Only the sides and the bottom get a gilt line: the top edge lies at -60, above the
            // picture.
            var edge = new SKRect(226, -60, 1034, 800);
            Plan.Bend(c, Gilt, 4, (edge.Left, edge.Top, 0.1f), (edge.Left, edge.Bottom, 0.1f));
            Plan.Bend(c, Gilt, 4, (edge.Right, edge.Top, 0.1f), (edge.Right, edge.Bottom, 0.1f));
            Plan.Bend(c, Gilt, 4, (edge.Left, edge.Bottom, 0.1f), (edge.Right, edge.Bottom, 0.1f));
            foreach (var y in new[] { 160f, 590 })
                Plan.Hinge(c, Material.Brass, Opening.Left - 16, y, 92, 0.6f, 13);
        });
        // Grandmother's things have a board of their own.
        foreach (var (name, thing, x, high) in new[]
        {
            ("music-box", Finds.MusicBox, 410f, 12f), ("mirror", Finds.HandMirror, 566, 15), ("fan", Finds.Fan, 720, 12.4f), ("shell", Finds.Shell, 872, 8.4f),
        })
            set.Named($"ring-cabinet-{name}", thing, Plan.At(x, 0).X, Plan.At(0, 297).Y, -9, 8, scale: high / thing.High(1));
    }

    protected override void Air(Scenery s)
    {
        s.Apart("ring-cabinet-hand-wheel", p => p.Put(Items.HandWheel with { Turn = 10 }, 630, 690, 250));
        // The outline stays within 396 to 872 across and 384 to 736 down. It has to keep covering
        // the wheel, which is put at 630, 690, because the wheel is only revealed when the cloth
        // goes.
        s.Apart("ring-cabinet-cloth", p => p.Drape(
            "M486 470C500 400 570 384 636 388C706 384 770 404 784 470C800 560 850 640 872 700C840 730 800 704 764 716"
            + "C720 736 690 706 640 720C590 736 560 704 510 718C470 726 430 730 396 704C420 640 470 560 486 470Z",
            Material.Linen.Of(new(206, 196, 178)), 24, "M540 410C520 520 500 620 470 700", "M640 400C630 520 640 620 620 710",
            "M720 410C750 520 760 620 790 700", "M590 440C570 560 570 640 560 710", "M690 430C700 540 700 640 716 712"));
        // Built up from the back: door, the three rings, then the key over them. All share
        // DoorScale, so the rings still fit the round well of the door.
        s.Apart("ring-cabinet-door", p =>
        {
            p.Copy(RingLockPaintings.Door, Opening.Left - 8, Opening.Top - 8, DoorScale);
            for (var i = 0; i < 3; i++)
                Lay(p, RingLockPaintings.Ring(i));
            Lay(p, RingLockPaintings.Key);
        });
    }

    /// <summary>
    /// Centres a piece in the opening at 630, 410. The outer ring's picture is 678 wide and 549
    /// when scaled, so it starts at about 355. Pieces of any size therefore share one middle.
    /// </summary>
    private static void Lay(Painter p, Painting piece) =>
        p.Copy(piece, Opening.MidX - piece.Width * DoorScale / 2, Opening.MidY - piece.Height * DoorScale / 2, DoorScale);
}
