/*
 * Sets up the cabinet by the waterfall: its close-up in the scene, the leaf riddle on its door,
 * and the pictures for both. Cabinet() builds it shut, with the shears hidden and a second zoom,
 * on the colour plate, nested in the first. There a LeafBoard is played, and its solution calls
 * the script. The step named open holds the change itself, in the close-up and in the far view
 * alike. LeafCabinet models the close-up and LeafPlate the boards behind the riddle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Cabinet()
    {
        var opened = waterfall.Part(WaterfallRoom.CabinetOpen).Hidden();
        var cabinet = ZoomShot(31, waterfall.Area("cabinet", 1300, 404, 174, 346), LeafCabinet.Ground);
        var open = StepsIn(24, cabinet);
        cabinet.Area("flower pots", 840, 460, 290, 110).Says("Pell_L8_Pots");
        cabinet.Area("fern", 150, 290, 250, 274).Says("Pell_L8_Fern");
        cabinet.Area("top hat", 880, 600, 200, 210).Says("Pell_L8_TopHat");
        cabinet.Area("wool and bucket", 150, 620, 480, 180).Says("Pell_L8_WoolAndBucket");
        var shears = cabinet.Collectable(Shears, LeafCabinet.CabinetShears, uses: 3).Hidden();
        var door = cabinet.Framed("door").Part(LeafCabinet.CabinetDoor).Says("Pell_L8_ShutByLeaves");
        var plate = ZoomShot(33, cabinet.Area("colour plate", LeafCabinet.Plate), LeafPlate.Ground);
        // The plate is hidden along with the door, or its zoom would stay in front of an open
        // cabinet.
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(shears)
                .Shift(door, 1230, 0, 0.2f, ease: Ease.InQuad))
            .Hides(plate, door).Shows(opened);
        var leaves = new LeafBoard();
        // The field colours is null until this line, so the calls that hang on it have to come
        // after.
        colours = Riddle(4, plate, leaves, tips: 4);
        plate.Greets("Pell_L8_How_Leaves");
        leaves.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongLeaves");
        colours.Solved.Calls(script.Bg4ColorSolvingDoorOpenAnim);
        // The clue hangs on the opening of zoom 29, which lies outside this cabinet; if that zoom
        // gets another number, change it here too.
        colours.Clue(Zoom(29).Opened).KnownAs("IsclueViewedInColor");
    }
}

/// <summary>A swallow above eight enamel leaves.</summary>
internal sealed class LeafCabinet() : WaterfallNear(centimetre: 12, above: 5)
{
    /// <summary>
    /// Covers the slate on the door: 56 by 33 at a scale of 12 is 672 by 396, so 680 by 400 leaves
    /// a narrow margin.
    /// </summary>
    public static readonly SKRectI Plate = SKRectI.Create(290, 260, 680, 400);

    private static readonly Material Wood = Ash.Of(new(88, 132, 130));

    /// <summary>
    /// Has to stay above the paintings: static fields are set from top to bottom, and they call
    /// through View.
    /// </summary>
    private static readonly LeafCabinet View = new();
    public static Painting Ground { get; } = View.Background("leaf-cabinet-close-up");
    public static Painting CabinetShears { get; } = View.Part("cabinet-shears");
    public static Painting CabinetDoor { get; } = View.Part("cabinet-door");

    protected override void Build(Set set)
    {
        set.Wall(Wood.Lit(-0.3f), 0, 40, -16, 96, 80, 8);
        foreach (var side in new[] { -1, 1 })
            set.Shape(c => c.Block(Wood.Lit(-0.04f), new(side * 49, 0, -6), new(6, 84, 26), 1));
        set.Boards(Wood.Lit(0.06f), 0, 12, -5, 92, 22, 3, 2);
        set.Boards(Wood.Lit(0.06f), 0, 34, -5, 92, 24, 3, 2);
        set.Put(Finds.Sunflower, -30, 12, -5, scale: 1.1f);
        set.Put(Finds.TopHat, 29, 34, -2, turn: -12, scale: 0.68f);
        set.Put(Finds.Yarn, -33, 34, 0, turn: 20, scale: 0.9f);
        set.Put(Finds.Bucket, -10, 34, -5, turn: 12, scale: 0.62f);
        // Up is negative y. The first three pots rise by 2.6 each, so the rims of the stack show.
        set.Shape(c =>
        {
            // Flower pots, one in the other; the last one stands by itself.
            foreach (var (i, (x, y, roll)) in new[] { (24f, 12f, 0f), (24, 9.4f, 2), (24.4f, 6.8f, -2), (36, 12, 0) }.Index())
                using (c.At(x, y, -3, 0, 0, roll))
                    c.Turned(Material.Brick.Lit(i % 2 * 0.1f), "M0 0L4 0L5.2 -7L6 -7L6 -9.4L5 -9.4L3.6 -1.4L0 -1.4Z", 0.3f);
        });
        // Kept apart from the background so that the scene can slide it; the name must match the
        // one given to View.Part.
        set.Apart("cabinet-door", new(c =>
        {
            for (var i = 0; i < 6; i++)
                c.Block(Wood.Lit(i * 5 % 3 * 0.05f - 0.04f), new(-40 + i * 16, 0, 8), new(15.7f, 72, 3), 0.8f);
            foreach (var y in new[] { -30f, 30 })
                c.Block(Wood.Lit(-0.14f), new(0, y, 10), new(94, 6, 2), 0.8f);
            c.Block(Slate.Of(Stone.Lit(0.12f)), new(0, 1.8f, 10.4f), new(56, 33, 3), 2);
            // Two rows of four, in the order that LeafBoard holds, which needs eight entries at
            // least. Leaf 5 has column 1 and row 1, so it sits at (-6.9, 9.6).
            for (var i = 0; i < 8; i++)
                using (c.At(-20.6f + i % 4 * 13.7f, -5.8f + i / 4 * 15.4f, 12.2f, scale: 1.12f))
                    c.Put(WaterfallThings.LeafOf(LeafBoard.Order[i]));
            using (c.At(0, -22.4f, 10, scale: 0.16f))
                c.Cut(Brass, Engraving.SwallowOutline, 12, 2);
            c.Ball(Brass, new(0, 24, 11.6f), 2.8f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s) =>
        s.Apart("cabinet-shears", p => p.Put(new Prop(WaterfallThings.Shears) { Turn = -16 }, 600, 540, 380, Footing.Hanging));
}

/// <summary>The leaves of the cabinet, very near.</summary>
internal sealed class LeafPlate() : CloseUp(GardenLight.Waterfall)
{
    private static readonly LeafPlate View = new();
    public static Painting Ground { get; } = View.Background("leaf-plate-close-up");

    /// <summary>
    /// The same ash colour as the cabinet, so that the zoom seems to come nearer to the same door.
    /// </summary>
    protected override void Arrange(Scenery s) =>
        s.OnBack(p => p.Boards(Whole, Ash.Of(new(88, 132, 130)), 7));
}
