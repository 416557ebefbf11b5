using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private ZoomShot AtNoonClock()
    {
        var clock = ZoomShot(40, surgery.Area("twelfth clock", 986, 254, 92, 92).Hidden(), NoonClock.Ground);
        clock.Collectable(Envelope, NoonClock.Envelope).Taken.Says(Line(47));

        var photo = InnerPanel(14, Envelope, PhotoPanel.Ground);
        var back = photo.Part(PhotoPanel.Back);
        Letter(back, "Pell_L2_Photo", isHand: true);
        var father = photo.Part(PhotoPanel.Father);
        var turns = photo.Object.Add<Engine.Animator>();
        turns.Entry = "turns";
        turns.Clip("turns", 3.6f).At(3, Sound(HouseSounds.Paper).Play).Vanish(father, 3);
        photo.Opened.Calls(script.CollectPhoto).Says(Line(48));
        photo.Closed.Calls(script.ClosePhoto);
        return clock;
    }
}

/// <summary>The twelfth clock, which stands at noon. Its face is a door, and the door is open.</summary>
internal sealed class NoonClock() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly SKPoint Middle = new(440, 430);

    private static readonly NoonClock View = new();
    public static Painting Ground { get; } = View.Background("noon-clock");
    public static Painting Envelope { get; } = View.Part("noon-clock-envelope");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.4f);
            p.Hollow(Whole, 90, strength: 0.5f);
            using (var back = Paths.Circle(Middle.X, Middle.Y, 310))
                p.Form(back, Material.Brass.Lit(-0.08f), 12, 24);
            using (var inside = Paths.Circle(Middle.X, Middle.Y, 262))
            {
                p.Shape(inside, Material.Walnut.Lit(-0.3f));
                p.Hollow(inside, 60);
                p.Sink(inside, 7);
            }
            foreach (var (x, y, radius, teeth) in new[] { (320f, 310f, 82f, 16), (560, 306, 60, 12), (440, 230, 44, 10) })
                p.Cog(x, y, radius, teeth, Material.Brass.Lit(-0.1f));
            Face(p);
        });
        s.Apart("noon-clock-envelope", p => p.Put(Items.Envelope with { Turn = -9 }, Middle.X - 6, 690, 244, Footing.Hanging));
    }

    /// <summary>Swung open to the right, as one sees it from the front.</summary>
    private static void Face(Painter p)
    {
        foreach (var (offset, m) in new[] { (26f, Material.Brass.Lit(-0.3f)), (0, Material.Brass) })
            using (p.In(new SKMatrix(0.5f, 0, Middle.X + 466 + offset, 0.07f, 1, Middle.Y + 10, 0, 0, 1)))
            {
                using var rim = Paths.Circle(0, 0, 306);
                p.Form(rim, m, 8, 14);
                if (offset > 0)
                    continue;
                p.ClockFace(0, 0, 306, 0, Material.Brass, new SKColor(252, 238, 200));
                p.Swallow(0, 128, 96, new(110, 80, 60), 2);
            }
        foreach (var y in new[] { -90f, 50 })
            p.Hinge(new SKRect(Middle.X + 292, Middle.Y + y, Middle.X + 332, Middle.Y + y + 60));
    }
}

/// <summary>What was in the envelope: Father, with grey hair. On the back stands where to go.</summary>
internal sealed class PhotoPanel : ItemPanel
{
    private static readonly SKRect Print = new(300, 70, 960, 790);

    /// <summary>His hair was brown when he left.</summary>
    private static readonly Sculpture Older =
        (Puppets.Father with { Hair = new(new(206, 206, 214), Grain.Wood, 1, 0.8f), Tired = 0.15f })
        .In(Pose.Standing with { Look = 16, Tilt = 4, Face = Feeling.Calm }, (c, pose) => c.CutBelow(pose.Hips.Y)).Seen(16, 2);

    private static readonly PhotoPanel View = new();
    public static Painting Ground { get; } = View.Background("photo-panel");
    public static Painting Father { get; } = View.Part("photo-panel-father");
    public static Painting Back { get; } = View.Part("photo-panel-back");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Put(Items.Envelope with { Turn = -14 }, 250, 760, 240, Footing.Lying);
        });
        s.Apart("photo-panel-father", p =>
        {
            Card(p);
            var field = Print.Shrink(40);
            using var image = Paths.Box(new SKRect(field.Left, field.Top, field.Right, field.Bottom - 70));
            p.Blend(image, new SKPoint(900, 120), new SKPoint(340, 700), new(255, 236, 190), new(236, 180, 120),
                new(120, 96, 130), new(60, 52, 92));
            using (p.Inside(image))
                p.PutAt(Older, 628, 1740, 9, Footing.Free);
            p.Hollow(image, 30, 0.5f);
        });
        s.Apart("photo-panel-back", p =>
        {
            Card(p);
            using var stain = Paths.Circle(820, 200, 62);
            p.Line(stain, new SKColor(170, 120, 80).Fade(0.25f), 10);
        });
    }

    private static void Card(Painter p)
    {
        p.Shadow(Print, 18);
        p.Shape(Print, new Material(new(246, 236, 214), Grain.Paper, 1, 0.5f), 6, depth: 0.4f);
        p.Raise(Print, 4, 6);
    }
}
