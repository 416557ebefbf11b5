using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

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
        var shears = cabinet.Collectable(Shears, LeafCabinet.CabinetShears, uses: 3).Hidden();
        var door = cabinet.Framed("door").Part(LeafCabinet.CabinetDoor);
        var plate = ZoomShot(33, cabinet.Area("colour plate", LeafCabinet.Plate), LeafPlate.Ground);
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(shears)
                .Shift(door, 1230, 0, 0.2f, ease: Ease.InQuad))
            .Hides(plate, door).Shows(opened);
        var leaves = new LeafBoard();
        colours = Riddle(4, plate, leaves, tips: 4);
        plate.Greets("Pell_L8_How_Leaves");
        leaves.Board.Refused.Calls(Hub.ShowAlphaText, "Pell_L8_WrongLeaves");
        colours.Solved.Calls(script.Bg4ColorSolvingDoorOpenAnim);
        (script.solvingManagerInColorBg4, script.unknownLeaves) = (colours.Manager, Unknown(colours, plate, 47));
    }
}

/// <summary>A swallow above eight enamel leaves.</summary>
internal sealed class LeafCabinet() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Plate = SKRectI.Create(290, 260, 680, 400);

    private static readonly Material Wood = Ash.Of(new(88, 132, 130));

    private static readonly LeafCabinet View = new();
    public static Painting Ground { get; } = View.Background("leaf-cabinet-close-up");
    public static Painting CabinetShears { get; } = View.Part("cabinet-shears");
    public static Painting CabinetDoor { get; } = View.Part("cabinet-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Whole, Slate.Of(new(118, 144, 150)), 4);
            var inside = Paths.Rect(110, 60, 1040, 740);
            p.Planks(inside, Wood.Lit(-0.4f), 130, upright: true, length: 1200);
            p.Hollow(inside, 70);
            p.Form(Paths.Rect(110, 560, 1040, 34), Wood.Lit(0.1f), 6);
            p.Put(Finds.Sunflower, 270, 564, 260);
            p.Put(Finds.TopHat, 980, 800, 230);
            for (var i = 0; i < 4; i++)
                p.Form($"M{850 + i * 66} 470L{910 + i * 66} 470L{902 + i * 66} 562L{858 + i * 66} 562Z",
                    Material.Brick.Lit(i % 2 * 0.1f), 5, 5);
        });
        s.Apart("cabinet-shears", p => p.Put(new Prop(WaterfallThings.Shears) { Turn = -16 }, 600, 550, 430, Footing.Hanging));
        s.Apart("cabinet-door", p =>
        {
            var door = Paths.Rect(70, 30, 1120, 800);
            p.Shadow(door, 20, 0.6f);
            p.Planks(door, Wood, 160, upright: true, length: 1300);
            p.Raise(door, 9);
            p.Swallow(630, 150, 150, new(236, 196, 104), 3);
            p.Plate(SKRect.Create(Plate.Location, Plate.Size), Slate.Of(new(150, 174, 178)), 30, 8);
            for (var i = 0; i < 8; i++)
                WaterfallThings.EnamelLeaf(p, LeafBoard.Order[i], 380 + i % 4 * 166, 360 + i / 4 * 190, 130);
            p.Ball(630, 740, 42, Material.Brass);
        });
    }
}

/// <summary>The leaves of the cabinet, very near.</summary>
internal sealed class LeafPlate() : CloseUp(GardenLight.Waterfall)
{
    private static readonly LeafPlate View = new();
    public static Painting Ground { get; } = View.Background("leaf-plate-close-up");

    protected override void Arrange(Scenery s) =>
        s.OnBack(p => p.Planks(Whole, Ash.Of(new(88, 132, 130)), 160, upright: true, length: 1300));
}
