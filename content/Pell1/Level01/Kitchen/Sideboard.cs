using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtSideboard()
    {
        var open = kitchen.ByLight.Part(KitchenRoom.SideboardOpen).Hidden();
        var sideboard = ZoomShot(3, kitchen.ByLight.Area("sideboard", 560, 640, 260, 230), Sideboard.Ground).Shows(open);
        sideboard.Area("sugar bowl", 825, 510, 230, 195).Says("Pell_L1_Sugar");
        sideboard.Collectable(Hawthorn, Sideboard.Hawthorn);
        sideboard.Collectable(Fuse, Sideboard.Fuse);
    }
}

/// <summary>The sideboard with both doors open: a vase at the left, the sugar bowl at the right, locked like everything
/// here.</summary>
internal sealed class Sideboard() : CloseUp(HouseLight.Kitchen)
{
    private const float Board = 700;

    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.06f);

    private static readonly Sideboard View = new();
    public static Painting Ground { get; } = View.Background("sideboard");
    /// <summary>A sprig in the vase.</summary>
    public static Painting Hawthorn { get; } = View.Part("sideboard-hawthorn");
    /// <summary>A fuse before the sugar bowl.</summary>
    public static Painting Fuse { get; } = View.Part("sideboard-fuse");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, Wood, door: 150);
            p.Moulding(new SKRect(150, 250, 1110, 284), Wood.Lit(0.06f));
            foreach (var (x, color) in new[] { (570f, new SKColor(206, 214, 212)), (740, new(120, 152, 172)),
                (910, new(206, 214, 212)), (1050, new(120, 152, 172)) })
                p.HangingCup(x, 306, 105, color);
            p.Put(Crockery.Plates(new(222, 220, 208), 8), 640, Board, 170);
            p.Put(Crockery.Vase(new(74, 116, 124)), 330, Board, 210);
            p.Put(Crockery.LiddedBowl(new(196, 168, 120)), 940, Board, 190);
            p.Put(Finds.Padlock, 940, Board - 34, 74, Footing.Hanging);
        });
        s.Apart("sideboard-hawthorn", p => p.Put(Items.Hawthorn with { Turn = 4 }, 332, 502, 230, Footing.Hanging));
        s.Apart("sideboard-fuse", p => p.Put(Items.Fuse with { Turn = -8 }, 780, 760, 52, Footing.Lying));
    }
}
