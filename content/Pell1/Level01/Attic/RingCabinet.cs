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
        script.HiddenGameCompleted.Hides(heap).Shows(cabinet);

        var wheel = cabinet.Collectable(HandWheel, RingCabinet.HandWheel).Hidden();
        var cloth = cabinet.Part(RingCabinet.Cloth).Hidden();
        var door = cabinet.Part(RingCabinet.Door);
        var steps = StepsIn(9, cabinet);
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(cloth).Vanish(door)).Shows(open);
        steps.Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Show(wheel).Vanish(cloth));

        ringsButton = cabinet.Over(RingCabinet.Door);
        var board = new RingLock();
        rings = Puzzle(1, ringsButton, RingCabinet.Ground, board)
            .Tips("Pell_L1_Hint_Rings", "Pell_L1_Hint_Rings_2", PuzzleTips.Flaps, PuzzleTips.RingSteps);
        rings.Says(board.Board.Held, "Pell_L1_RingHeld");
        rings.Manager.HintUniqueID = 148;
        rings.Manager.OnPuzzleOpened.Calls(script.OpenPuzzleTutorialCanvasDelayed);
        rings.Solved.Calls(script.BG2CompletedPuzzle);
        script.Puzzle2Button.Hides(ringsButton);
    }
}

/// <summary>The lacquered cabinet, open: gold and black outside, red silk inside.</summary>
internal sealed class RingCabinet() : CloseUp(HouseLight.Attic)
{
    /// <summary>The door against the board that opens nearer.</summary>
    private const float DoorScale = 0.81f;

    private static readonly Material Lacquer = Material.Mahogany.Of(new(104, 32, 32));

    private static readonly SKColor Gold = new(214, 168, 84);
    private static readonly SKRect Opening = new(290, 70, 970, 750);

    private static readonly RingCabinet View = new();
    public static Painting Ground { get; } = View.Background("ring-cabinet");
    /// <summary>The brass wheel under the cloth.</summary>
    public static Painting HandWheel { get; } = View.Part("ring-cabinet-hand-wheel");
    /// <summary>The cloth over the wheel.</summary>
    public static Painting Cloth { get; } = View.Part("ring-cabinet-cloth");
    /// <summary>The shut door with its three rings.</summary>
    public static Painting Door { get; } = View.Part("ring-cabinet-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood.Lit(-0.3f), 170, upright: true, length: 2000);
            p.Hollow(Whole, 100);
            var body = new SKRect(200, -20, 1060, 830);
            p.Plate(body, Lacquer, 8, 8);
            using (var line = Paths.Box(body.Shrink(26), 6))
                p.Line(line, Gold.Fade(0.9f), 6);
            foreach (var y in new[] { 160f, 610 })
                p.Hinge(Paths.Rect(Opening.Left - 32, y, 34, 92));
            p.Shape(Opening, Material.Velvet.Lit(-0.2f));
            p.Hollow(Opening, 90);
            p.FloorGround(new SKRect(Opening.Left, 620, Opening.Right, Opening.Bottom), 200,
                (q, r) => q.Shape(r, Material.Velvet), 1.2f);
            // Grandmother's things have a board of their own.
            var board = new SKRect(Opening.Left + 4, 292, Opening.Right - 4, 314);
            foreach (var (thing, x, height) in new[] { (Finds.MusicBox, 410f, 120f), (Finds.HandMirror, 566, 150), (Finds.Fan, 720, 124), (Finds.Shell, 872, 84) })
                p.Put(thing, x, board.Top + 4, height);
            p.Shadow(board, 22, 0.9f);
            p.Form(board, Lacquer.Lit(0.1f), 4);
            p.Sink(Opening, 8);
            p.Form(new SKRect(170, 806, 1090, 880), Lacquer.Lit(0.06f), 4);
        });
        s.Apart("ring-cabinet-hand-wheel", p => p.Put(Items.HandWheel with { Turn = 10 }, 630, 690, 250));
        s.Apart("ring-cabinet-cloth", p => p.Drape(
            "M486 470C500 400 570 384 636 388C706 384 770 404 784 470C800 560 850 640 872 700C840 730 800 704 764 716"
            + "C720 736 690 706 640 720C590 736 560 704 510 718C470 726 430 730 396 704C420 640 470 560 486 470Z",
            Material.Linen.Of(new(206, 196, 178)), 24, "M540 410C520 520 500 620 470 700", "M640 400C630 520 640 620 620 710",
            "M720 410C750 520 760 620 790 700", "M590 440C570 560 570 640 560 710", "M690 430C700 540 700 640 716 712"));
        s.Apart("ring-cabinet-door", p =>
        {
            p.Copy(RingLockPaintings.Door, Opening.Left - 8, Opening.Top - 8, DoorScale);
            for (var i = 0; i < 3; i++)
                Lay(p, RingLockPaintings.Ring(i));
            Lay(p, RingLockPaintings.Key);
        });
    }

    private static void Lay(Painter p, Painting piece) =>
        p.Copy(piece, Opening.MidX - piece.Width * DoorScale / 2, Opening.MidY - piece.Height * DoorScale / 2, DoorScale);
}
