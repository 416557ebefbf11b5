/*
 * Wires up the liftboy's close-up and paints what it shows. AtLiftboy takes the paintings that
 * LiftboysBack offers as static properties, hides those that belong to a later moment and chains
 * two ordered steps: the winding key wakes him, then the coin brings out the lever. Arrange paints
 * the ground and sets each further layer apart under the name View.Part asks for, so the two
 * strings must stay equal. The layers share one pixel space, with x 530 as the middle of his back.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtLiftboy()
    {
        // The room has its own pair of paintings of him, separate from the close-up's pair, so the
        // first step has to switch both.
        var (asleepInRoom, awakeInRoom) = (lifts.Part(LiftHall.BoyAsleep), lifts.Part(LiftHall.BoyAwake).Hidden());
        var boy = ZoomShot(13, lifts.Area("liftboy", 424, 290, 180, 480), LiftboysBack.Ground)
            .Refuses("Pell_L4_LeverIsLifts", Lever);
        boy.Trigger.Talks();
        var serves = StepsIn(10, boy, inOrder: true);
        var asleep = boy.Part(LiftboysBack.Asleep);
        var awake = boy.Part(LiftboysBack.Awake).Hidden();
        var key = boy.Part(LiftboysBack.Key).Hidden();
        var coin = boy.Part(LiftboysBack.Coin).Hidden();
        var lever = boy.Collectable(Lever, LiftboysBack.Lever).Hidden();
        // The fades overlap: he begins to appear awake at 1.2, before the sleeper starts to go at
        // 1.3, and is complete at 1.6, before the sleeper is gone at 1.7. Without that overlap his
        // back would be empty for a moment.
        serves.Drop(WindingKey, LiftboysBack.Keyhole).Says(Line(9)).Refuses(Line(10), Coin).Sounds(HotelSounds.Winding)
            .Plays(2, clip => clip.Appear(key, until: 0.2f).Vanish(asleep, 1.3f, 1.7f).Appear(awake, 1.2f, 1.6f))
            .Hides(asleepInRoom).Shows(awakeInRoom);
        // The lever starts to appear at 1, just as the coin has faded, so the hand never holds
        // both.
        serves.Drop(Coin, LiftboysBack.Hand).Says(Line(11)).SaysFirst(Line(10)).Sounds(InterfaceSounds.Coins)
            .Plays(1.5f, clip => clip.Appear(coin, until: 0.2f).Vanish(coin, 0.7f, 1).Appear(lever, 1));
    }
}

/// <summary>The liftboy from behind: a keyhole between his shoulders, Father's swallow on the maker's plate, and one open
/// hand.</summary>
internal sealed class LiftboysBack() : CloseUp(HotelLight.Lifts)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stand above the paintings that
    /// are asked of it; below them it would still be null.
    /// </summary>
    private static readonly LiftboysBack View = new();
    public static Painting Ground { get; } = View.Background("liftboys-back");
    public static Painting Asleep { get; } = View.Part("liftboys-back-asleep");
    public static Painting Awake { get; } = View.Part("liftboys-back-awake");
    public static Painting Key { get; } = View.Part("liftboys-back-key");
    public static Painting Coin { get; } = View.Part("liftboys-back-coin");
    public static Painting Lever { get; } = View.Part("liftboys-back-lever");

    /// <summary>Where the key goes in, and where the tip does.</summary>
    public static readonly SKRectI Keyhole = SKRectI.Create(400, 380, 260, 260), Hand = SKRectI.Create(730, 360, 280, 280);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, HotelMaterials.GreenMarble, upright: true);
            foreach (var x in new[] { 110f, 940 })
            {
                p.Line(x, 0, x, 860, HotelMaterials.Gold.Color, 12);
                using var left = Paths.Parse("M-10 60C-40 20 -90 0 -140 0L-120 40C-80 50 -40 80 -10 130Z", x, 60);
                using var right = Paths.Parse("M10 60C40 20 90 0 140 0L120 40C80 50 40 80 10 130Z", x, 60);
                p.Form(left, HotelMaterials.Gold, 4, 6);
                p.Form(right, HotelMaterials.Gold, 4, 6);
            }
            p.Hollow(Whole, 120, strength: 0.5f);
            p.PutAt(Palm, 1330, 330, 4.4f, Footing.Free);
        });
        foreach (var (name, isAwake) in new[] { ("liftboys-back-asleep", false), ("liftboys-back-awake", true) })
            s.Apart(name, p =>
            {
                // The figure is placed by its own origin and not by its bounds, which may differ
                // between the poses: model x 0 falls on 530, and the point 136 above the origin
                // falls on the neck line at 416. That keeps him from jumping when he wakes.
                const float centimetre = 9.2f, neck = 416;
                var boy = Liftboys.FromBehind(isAwake);
                p.Put(boy, 530 + boy.Bounds.MidX * centimetre,
                    neck + (136 + boy.Bounds.Bottom) * centimetre, boy.High(centimetre),
                    Footing.Free);
                // Painted over the boy within either pose, so the plates survive the change from
                // one layer to the other.
                Plates(p);
            });
        s.Apart("liftboys-back-key", p =>
        {
            // The clip has a notch from x 510 to 550, centred on the keyhole, that drops what lies
            // below y 536 there.
            using var wings = Paths.Polygon([new(380, 400), new(680, 400), new(680, 590), new(550, 590), new(550, 536), new(510, 536), new(510, 590), new(380, 590)]);
            using (p.Inside(wings))                                              // its pipe is in the hole
                p.Put(HotelItems.WindingKey, 530, 640, 200, Footing.Free);
        });
        s.Apart("liftboys-back-coin", p => p.Put(HotelItems.Coin, 836, 458, 64, Footing.Free));
        s.Apart("liftboys-back-lever", p => p.Put(HotelItems.LiftLever with { Turn = 8 }, 874, 640, 300, Footing.Hanging));
    }

    /// <summary>The one that grows out of the sofa.</summary>
    private static Sculpture Palm { get; } = new(c =>
    {
        // Alternate fronds start 8 lower, and i % 3 runs twice through Frond's three tiers, so
        // neighbours differ in length and height.
        foreach (var (i, turn) in new[] { -150, -112, -84, -58, -30, 4 }.Index())
            using (c.At(0, i % 2 * 8, 0, turn))
                PalmSofa.Frond(c, i % 3);
    });

    /// <summary>For the key, and who made him.</summary>
    private static void Plates(Painter p)
    {
        p.Plate(new SKRect(460, 440, 600, 572), HotelMaterials.Gold, 24, 6);
        p.Keyhole(530, 506, 40, HotelMaterials.Gold.Lit(-0.2f));
        p.Plate(new SKRect(470, 622, 590, 696), HotelMaterials.Gold.Lit(-0.1f), 12, 4);
        p.Swallow(530, 659, 48, new(104, 64, 34), 2.4f);
    }
}
