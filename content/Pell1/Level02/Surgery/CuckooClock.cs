using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCuckooClock()
    {
        var called = surgery.Part(SurgeryRoom.CuckooOut).Hidden();
        var clock = ZoomShot(32, surgery.Area("cuckoo clock", 652, 110, 122, 210), CuckooClock.Ground);
        var steps = StepsIn(29, clock, inOrder: true);
        var cuckoo = clock.Part(CuckooClock.Cuckoo).Hidden();
        var drive = clock.Collectable(PenDrive, CuckooClock.PenDrive).Hidden();
        clock.Part(CuckooClock.Hole);
        var hole = clock.Part(CuckooClock.Hole);
        var atTen = clock.Part(CuckooClock.Hand);
        var atNoon = clock.Part(CuckooClock.HandUp).Hidden();
        var key = clock.Part(CuckooClock.Key).Hidden();
        var hand = clock.Area("minute hand", 520, 400, 220, 220).Hidden();
        steps.Drop(WatchKey, CuckooClock.Hole).Says(Line(37)).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Appear(key, until: 0.2f).At(0.5f, Sound(HouseSounds.GearTurns).Play).Vanish(key, 0.9f))
            .Hides(hole).Shows(hand).Completed.Says(Line(60));
        steps.Click(hand).Sounds(HouseSounds.LockNotch)
            .Plays(1.4f, clip => clip.Vanish(atTen, until: 0.4f).Appear(atNoon, until: 0.4f).Appear(cuckoo, 0.7f, 0.9f)
                .Appear(drive, 0.9f).At(0.7f, Sound(HouseSounds.Owl).Play))
            .Hides(hand).Shows(called);
    }
}

/// <summary>The cuckoo clock. It has run down; on the hour the cuckoo comes out.</summary>
internal sealed class CuckooClock() : CloseUp(SurgeryLight.Surgery)
{
    private const float Scale = 3.3f;

    private static readonly SKPoint Dial = new(630, 500);

    private static readonly CuckooClock View = new();
    public static Painting Ground { get; } = View.Background("cuckoo-clock");
    public static Painting Hole { get; } = View.Part("cuckoo-clock-hole");
    public static Painting Key { get; } = View.Part("cuckoo-clock-key");
    public static Painting Hand { get; } = View.Part("cuckoo-clock-hand");
    public static Painting HandUp { get; } = View.Part("cuckoo-clock-hand-up");
    public static Painting Cuckoo { get; } = View.Part("cuckoo-clock-cuckoo");
    public static Painting PenDrive { get; } = View.Part("cuckoo-clock-pen-drive");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.4f);
            p.Hollow(Whole, 90, strength: 0.5f);
            using (p.At(Dial.X, Dial.Y, scale: Scale))
                p.CuckooClock(6 + 10 / 60f, isOpen: false);
            using var face = Paths.Circle(Dial.X, Dial.Y + 6 * Scale, 36 * Scale);
            p.Fill(face, new(246, 232, 198));
            for (var i = 0; i < 12; i++)
                using (p.At(Dial.X, Dial.Y + 6 * Scale, i * 30))
                    p.Line(0, -112, 0, i % 3 == 0 ? -88 : -98, new(70, 50, 56), i % 3 == 0 ? 9 : 5);
            using (p.At(Dial.X, Dial.Y + 6 * Scale, 183))
                p.Form("M-7 10L-5 -62L0 -74L5 -62L7 10Z", new Material(new(60, 44, 54), Grain.None), 1, 2);
        });
        s.Apart("cuckoo-clock-hole", p =>
        {
            using (var ring = Paths.Circle(660, 572, 21))
                p.Form(ring, Material.Brass, 4, 3);
            p.Fill(new SKRect(652, 564, 668, 580), Tone.Shade, 2);
        });
        s.Apart("cuckoo-clock-key", p => p.Put(Items.WatchKey with { Turn = 180 }, 740, 626, 100, Footing.Hanging));
        s.Apart("cuckoo-clock-hand", p => Minute(p, 60));
        s.Apart("cuckoo-clock-hand-up", p => Minute(p, 0));
        s.Apart("cuckoo-clock-cuckoo", p =>
        {
            var hatch = new SKRect(564, 163, 696, 315);
            p.Fill(hatch, Tone.Shade.Lit(0.08f), 12);
            p.Hollow(hatch, 20, 12);
            foreach (var side in new[] { -1, 1 })
                p.Form($"M{630 + side * 66} 163L{630 + side * 120} 150L{630 + side * 120} 330L{630 + side * 66} 315Z",
                    Material.Walnut.Lit(0.14f), 5, 8);
            Bird(p);
        });
        s.Apart("cuckoo-clock-pen-drive", p => p.Put(Items.PenDrive with { Turn = 12 }, 648, 392, 62, Footing.Hanging));
    }

    private static void Minute(Painter p, float angle)
    {
        using var place = p.At(Dial.X, Dial.Y + 6 * Scale, angle);
        p.Form("M-6 14L-4 -92L0 -108L4 -92L6 14Z", new Material(new(60, 44, 54), Grain.None), 1, 4);
        p.Knob(0, 0, 10, Material.Brass);
    }

    private static void Bird(Painter p)
    {
        p.Form("M566 300C566 250 594 226 630 226C666 226 694 250 694 300C694 340 664 356 630 356C596 356 566 340 566 300Z",
            new Material(new(92, 136, 168), Grain.Wood, 0.6f, 0.6f), 5, 14);
        using (var head = Paths.Circle(630, 216, 42))
            p.Form(head, new Material(new(110, 156, 186), Grain.Wood, 0.6f, 0.6f), 4, 6);
        foreach (var x in new[] { 614f, 646 })
            using (var eye = Paths.Circle(x, 208, 6))
                p.Fill(eye, Tone.Shade);
        p.Form("M616 224L644 224L630 258Z", new Material(new(240, 170, 70), Grain.Wood), 3, 3);
    }
}
