using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A swallow above eight enamel leaves.</summary>
internal sealed class LeafCabinet() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Plate = SKRectI.Create(290, 260, 680, 400);

    private static readonly Material Wood = Ash.Of(new(88, 132, 130));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Whole, Slate.Of(new(118, 144, 150)), 4);
            var inside = Paths.Rect(110, 60, 1040, 740);
            p.Planks(inside, Wood.Lit(-0.4f), 130, upright: true, length: 1200);
            p.Hollow(inside, 70);
            p.Form(Paths.Rect(110, 560, 1040, 34), Wood.Lit(0.1f), 6);
            p.Put("potted-plant", 270, 564, 260);
            p.Put("top-hat", 980, 800, 190);
            for (var i = 0; i < 4; i++)
                p.Form($"M{850 + i * 66} 470L{910 + i * 66} 470L{902 + i * 66} 562L{858 + i * 66} 562Z", Material.Brick.Lit(i % 2 * 0.1f), 5, 5);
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
                WaterfallThings.EnamelLeaf(p, Boards.LeafBoard.Order[i], 380 + i % 4 * 166, 360 + i / 4 * 190, 130);
            p.Ball(630, 740, 42, Material.Brass);
        });
    }
}
