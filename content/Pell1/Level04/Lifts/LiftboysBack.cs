using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLiftboy()
    {
        var (asleepInRoom, awakeInRoom) = (lifts.Part(LiftHall.BoyAsleep), lifts.Part(LiftHall.BoyAwake).Hidden());
        var boy = ZoomShot(13, lifts.Area("liftboy", 424, 290, 180, 480), LiftboysBack.Ground);
        boy.Trigger.Talks();
        var serves = StepsIn(10, boy, inOrder: true);
        var asleep = boy.Part(LiftboysBack.Asleep);
        var awake = boy.Part(LiftboysBack.Awake).Hidden();
        var key = boy.Part(LiftboysBack.Key).Hidden();
        var coin = boy.Part(LiftboysBack.Coin).Hidden();
        var lever = boy.Collectable(Lever, LiftboysBack.Lever).Hidden();
        serves.Drop(WindingKey, LiftboysBack.Keyhole).Says(Line(9)).Refuses(Line(10), Coin).Sounds(HotelSounds.Winding)
            .Plays(2, clip => clip.Appear(key, until: 0.2f).Vanish(asleep, 1.3f, 1.7f).Appear(awake, 1.2f, 1.6f))
            .Hides(asleepInRoom).Shows(awakeInRoom);
        serves.Drop(Coin, LiftboysBack.Hand).Says(Line(11)).SaysFirst(Line(10)).Sounds(InterfaceSounds.Coins)
            .Plays(1.5f, clip => clip.Appear(coin, until: 0.2f).Vanish(coin, 0.7f, 1).Appear(lever, 1));
    }
}

/// <summary>The liftboy from behind: a keyhole between his shoulders, Father's swallow on the maker's plate, and one open
/// hand.</summary>
internal sealed class LiftboysBack() : CloseUp(HotelLight.Lifts)
{
    private static readonly Material Uniform = new(new(178, 42, 50), Grain.Cloth, 0.9f, 0.8f);
    private static readonly SKColor Seam = new(70, 12, 26);
    private static readonly LiftboysBack View = new();
    public static Painting Ground { get; } = View.Background("liftboys-back");
    public static Painting Asleep { get; } = View.Part("liftboys-back-asleep");
    public static Painting Awake { get; } = View.Part("liftboys-back-awake");
    public static Painting Key { get; } = View.Part("liftboys-back-key");
    public static Painting Coin { get; } = View.Part("liftboys-back-coin");
    public static Painting Lever { get; } = View.Part("liftboys-back-lever");

    /// <summary>Where the key goes in, and where the tip does.</summary>
    public static readonly SKRectI Keyhole = SKRectI.Create(400, 380, 260, 260), Hand = SKRectI.Create(850, 380, 300, 260);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.GreenMarble, upright: true);
            p.Line(940, 0, 940, 860, HotelMaterials.Gold.Color, 12);
            p.Form("M930 60C900 20 850 0 800 0L820 40C860 50 900 80 930 130Z", HotelMaterials.Gold, 4, 6);
            p.Form("M950 60C980 20 1030 0 1080 0L1060 40C1020 50 980 80 950 130Z", HotelMaterials.Gold, 4, 6);
            p.Hollow(Whole, 120, strength: 0.5f);
        });
        s.Apart("liftboys-back-asleep", p =>
        {
            using (p.At(470, 250, -16))
                Head(p);
            Body(p);
            Sleeve(p, "M800 370C850 500 850 660 820 900");
        });
        s.Apart("liftboys-back-awake", p =>
        {
            using (p.At(530, 190))
                Head(p);
            Body(p);
            Sleeve(p, "M800 370C860 480 900 560 960 570");
            p.Form("M950 520C1010 490 1100 500 1150 530C1160 544 1150 556 1130 556L1060 560C1100 570 1110 590 1090 600"
                + "C1040 624 980 620 946 612Z",
                HotelMaterials.Tin, 8, 14);
            foreach (var (x, y) in new[] { (1076f, 532f), (1110, 538) })
                p.Line(x, y, x + 36, y + 4, new(110, 116, 120), 5);
            p.Form(new SKRect(930, 500, 966, 630), HotelMaterials.Gold, 12);
        });
        s.Apart("liftboys-back-key", p =>
        {
            // Seen along its shaft, which is in the hole.
            foreach (var y in new[] { 422f, 590 })
            {
                using var wing = Paths.Circle(530, y, 62);
                p.Shadow(wing, 12, 0.5f);
                p.MetalRing(530, y, 62, 30, Material.Brass.Lit(0.2f));
            }
            p.Ball(530, 506, 34, Material.Brass.Lit(0.2f));
        });
        s.Apart("liftboys-back-coin", p => p.Put(HotelItems.Coin, 1050, 546, 90, Footing.Lying));
        s.Apart("liftboys-back-lever", p => p.Put(HotelItems.LiftLever with { Turn = 8 }, 1060, 574, 340, Footing.Hanging));
    }

    private static void Body(Painter p)
    {
        p.Form("M170 900C180 640 210 440 280 380C380 320 680 320 780 380C850 440 880 640 890 900Z", Uniform, 14, 26);
        foreach (var x in new[] { 250f, 700 })
            p.Form(Paths.Rect(x, 362, 112, 36), HotelMaterials.Gold, 14);
        p.Line(530, 350, 530, 900, Seam.Fade(0.7f), 7);
        p.Plate(new SKRect(430, 420, 630, 600), HotelMaterials.Gold, 30, 7);
        p.Keyhole(530, 506, 54, HotelMaterials.Gold.Lit(-0.2f));
        p.Plate(new SKRect(440, 690, 620, 800), HotelMaterials.Gold.Lit(-0.1f), 14, 5);
        p.Swallow(530, 744, 66, new(104, 64, 34), 2.4f);
    }

    private static void Head(Painter p)
    {
        p.Form(Paths.Rect(-54, 90, 108, 90), HotelMaterials.Tin.Lit(-0.2f), 20);
        p.Ball(0, 0, 150, HotelMaterials.Tin.Of(new(226, 208, 190)));
        p.Form("M-148 -60C-160 -170 -120 -200 0 -200C120 -200 160 -170 148 -60C80 -20 -80 -20 -148 -60Z", Uniform, 8, 8);
        p.Form("M-152 -92C-70 -54 70 -54 152 -92L152 -52C80 -12 -80 -12 -152 -52Z", HotelMaterials.Gold, 5);
        // A seam with rivets: two of anything side by side would look back at the player.
        p.Line(0, -20, 0, 146, new SKColor(110, 116, 120).Fade(0.8f), 5);
        for (var y = 8; y < 140; y += 38)
            foreach (var x in new[] { -16f, 16 })
                p.Ball(x, y, 5, Material.Steel);
    }

    private static void Sleeve(Painter p, string line)
    {
        using var arm = Paths.Parse(line);
        p.Line(arm, Seam, 150);
        p.Line(arm, Uniform.Color, 132);
        p.SoftLine(arm, new SKColor(255, 170, 150).Fade(0.2f), 50, 20);
    }
}
