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
        foreach (var (name, isAwake) in new[] { ("liftboys-back-asleep", false), ("liftboys-back-awake", true) })
            s.Apart(name, p =>
            {
                const float centimetre = 14.6f, neck = 330;
                var boy = Liftboys.FromBehind(isAwake);
                p.Put(boy, 530 + boy.Bounds.MidX * centimetre,
                    neck + (136 + boy.Bounds.Bottom) * centimetre, boy.High(centimetre),
                    Footing.Free);
                Plates(p);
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
        s.Apart("liftboys-back-coin", p => p.Put(HotelItems.Coin, 1094, 352, 84, Footing.Free));
        s.Apart("liftboys-back-lever", p => p.Put(HotelItems.LiftLever with { Turn = 8 }, 1060, 574, 340, Footing.Hanging));
    }

    /// <summary>For the key, and who made him.</summary>
    private static void Plates(Painter p)
    {
        p.Plate(new SKRect(430, 420, 630, 600), HotelMaterials.Gold, 30, 7);
        p.Keyhole(530, 506, 54, HotelMaterials.Gold.Lit(-0.2f));
        p.Plate(new SKRect(440, 690, 620, 800), HotelMaterials.Gold.Lit(-0.1f), 14, 5);
        p.Swallow(530, 744, 66, new(104, 64, 34), 2.4f);
    }
}
