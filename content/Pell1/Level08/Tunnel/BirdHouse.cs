using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtBirdHouse()
    {
        var inHouse = tunnel.Part(TunnelRoom.KeyInBirdHouse);
        var house = ZoomShot(0, tunnel.Area("bird house", 1552, 300, 132, 156), BirdHouse.Ground);
        house.Area("small bed", 250, 200, 260, 170).Says("Pell_L8_SmallBed");
        house.Area("picture of the sea", 784, 200, 212, 142).Says("Pell_L8_SmallPicture");
        house.Collectable(ShedKey, BirdHouse.BirdKey).Hides(inHouse);
    }
}

/// <summary>A villa in small, its roof off. Somebody keeps a key in it.</summary>
internal sealed class BirdHouse() : CloseUp(GardenLight.Tunnel)
{
    private static readonly BirdHouse View = new();
    public static Painting Ground { get; } = View.Background("bird-house-close-up");
    public static Painting BirdKey { get; } = View.Part("bird-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(150, 172, 184), new(196, 206, 204));
            p.Mist(Whole, 0.4f);
            var walls = new SKRect(150, 110, 1110, 790);
            p.Form(walls, new(new(214, 196, 146), Grain.Wood, 1, 0.7f), 16);
            p.Planks(walls.Shrink(14), new(new(214, 190, 136), Grain.Wood, 1, 0.7f), 90);
            var inside = walls.Shrink(76);
            p.Fill(inside, new(82, 58, 44), 8);
            p.Hollow(inside, 50, 8);
            // Furnished: a bed, a picture of the sea, a rug.
            p.Form(Paths.Rect(256, 210, 250, 150), Material.Walnut.Lit(0.1f), 14);
            p.Form(Paths.Rect(270, 224, 170, 122), new(new(196, 96, 92), Grain.Cloth), 14);
            p.Form(Paths.Rect(446, 232, 48, 106), Material.Linen.Lit(0.3f), 16);
            p.Form(Paths.Rect(790, 206, 200, 130), Material.Gilt, 8);
            p.Blend(Paths.Rect(806, 222, 168, 98), new(250, 214, 160), new(120, 170, 190), new(60, 110, 140));
            p.Form("M860 290L900 290L890 306L870 306ZM878 288L878 244L902 280Z", Enamel(new(246, 240, 224)), 2);
            using var straw = Paths.Parse("M250 560C330 470 560 440 720 470C900 440 1010 520 1010 640C980 720 300 720 250 560Z");
            p.Straw(straw, new(232, 196, 112), 74);
        });
        s.Apart("bird-key", p => p.Put(new Prop(TunnelThings.ShedKey) { Turn = -12 }, 640, 668, 190, Footing.Lying));
    }
}
