using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtDrippingTap()
    {
        gatehouse.Area("sink", 214, 530, 200, 220).Says("Pell_L7_QuietTap");
        var drop = gatehouse.Part(GatehouseRoom.DropFar);
        Drips(drop, 34);
        var thread = gatehouse.Part(GatehouseRoom.WoolOnTheTap).Hidden();
        AtBasket();       // its wool will lead the drops down

        var sink = ZoomShot(4, gatehouse.Area("dripping tap", 214, 530, 200, 220), DrippingTap.Ground);
        sink.Area("soap", 900, 590, 220, 130).Says("Pell_L7_Soap");
        sink.Area("handle of the tap", 440, 50, 280, 110).Says("Pell_L7_TapHandle");
        var tie = StepsIn(1, sink);
        var near = sink.Part(DrippingTap.TapDrop);
        Drips(near, 200);
        var wool = sink.Part(DrippingTap.TapWool).Hidden();
        tie.Drop(Wool, SKRectI.Create(560, 320, 270, 260)).Says(Line(4)).Refuses(Line(33), Nightcap)
            .Refuses("Pell_L7_NotForTheTap").Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Appear(wool, 0.1f).Vanish(near, until: 0.3f))
            .Hides(sink, drop).Shows(thread).ThenCloses(0.7f).Started.Calls(script.FoldEar, TapEar);
    }
}

/// <summary>One drop a second, all night.</summary>
internal sealed class DrippingTap() : CloseUp(ClinicLight.Gatehouse)
{
    private static readonly DrippingTap View = new();
    public static Painting Ground { get; } = View.Background("tap");
    public static Painting TapDrop { get; } = View.Part("tap-drop");
    public static Painting TapWool { get; } = View.Part("tap-wool");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, ClinicLight.Tile, 250, 180, 10, vary: 0.07f);
            p.Form(new SKRect(120, 640, 1140, 900), Material.Granite.Of(new(176, 188, 186)), 40);
            using (var basin = Paths.Oval(new SKRect(220, 650, 1040, 830)))
            {
                p.Fill(basin, new(58, 76, 88));
                p.Hollow(basin, 40);
            }
            GatehouseRoom.Tap(p, 470, 250, 3);
            p.Put(GatehouseRoom.Soap, 1010, 700, 110);
        });
        s.Apart("tap-drop", p => GatehouseRoom.Drop(p, 686, 460, 60));
        s.Apart("tap-wool", p =>
        {
            var wool = new SKColor(150, 160, 176);
            p.Strand("M686 440C668 520 704 600 680 730", wool, 20);
            foreach (var y in new[] { 404f, 424 })
                p.Strand($"M630 {y}C660 {y + 22} 710 {y + 22} 744 {y}", wool, 20);
            p.Strand("M640 430C600 470 590 520 616 560", wool, 15);
        });
    }
}
