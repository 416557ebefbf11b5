using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtPostTube()
    {
        var tube = ZoomShot(32, desk.Area("post tube", 1300, 460, 210, 230), PostTube.Ground);
        var send = StepsIn(28, tube);
        var folder = tube.Collectable(BillFolder, PostTube.Folder).Hidden();
        var (capsule, down) = (tube.Part(PostTube.Capsule).Hidden(), tube.Part(PostTube.LeverDown).Hidden());
        var idle = tube.Part(PostTube.LeverUp).Says(Line(46));
        var lever = tube.Part(PostTube.LeverUp).Hidden();
        send.Drop(FullCapsule, SKRectI.Create(290, 210, 460, 460)).Says(Line(46)).Refuses(Line(47)).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Appear(capsule)).Hides(idle).Shows(lever);
        send.Click(lever).Sounds(QuaySounds.CapsuleFlies)
            .Plays(4.4f, clip => clip.Vanish(lever, until: 0.1f).Appear(down, until: 0.1f).Vanish(capsule, 0.2f, 0.5f)
                .Appear(folder, 3.9f));
    }
}

/// <summary>The brass mouth of the post tube. It hums.</summary>
internal sealed class PostTube() : CloseUp(QuayLight.TicketDesk)
{
    private static readonly SKPoint Mouth = new(520, 440);

    private static readonly PostTube View = new();
    public static Painting Ground { get; } = View.Background("post-tube");
    public static Painting Capsule { get; } = View.Part("post-tube-capsule");
    public static Painting LeverUp { get; } = View.Part("post-tube-lever-up");
    public static Painting LeverDown { get; } = View.Part("post-tube-lever-down");
    public static Painting Folder { get; } = View.Part("post-tube-folder");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(142, 50, 48)), 140, 140, 7, shift: 0, vary: 0.08f);
            p.Pipe(Mouth.X, -60, Mouth.X, 200, 280, Material.Brass);
            p.Plate(new SKRect(200, 130, 840, 770), Material.Brass.Lit(-0.06f), 60, 14);
            p.Rivets(new SKRect(200, 130, 840, 770), 50, 16, Material.Steel);
            p.MetalRing(Mouth.X, Mouth.Y, 226, 176, Material.Brass.Lit(0.08f));
            using var hole = Paths.Circle(Mouth.X, Mouth.Y, 176);
            p.Fill(hole, new(26, 18, 30));
            p.Hollow(hole, 60);
            p.Form(new SKRect(160, 770, 880, 810), Material.Mahogany, 10);
            p.Plate(new SKRect(960, 250, 1100, 690), Material.Steel, 24, 8);
            p.Fill(new SKRect(1010, 300, 1050, 640), Tone.Shade, 18);
        });
        s.Apart("post-tube-capsule", p =>
        {
            p.Ball(Mouth.X, Mouth.Y, 150, Material.Brass);
            p.Ball(Mouth.X, Mouth.Y, 100, Material.Brass.Lit(-0.16f));
            p.Ball(Mouth.X, Mouth.Y, 42, new(new(176, 50, 44), Grain.Cloth));
        });
        s.Apart("post-tube-lever-up", p => Lever(p, 340));
        s.Apart("post-tube-lever-down", p => Lever(p, 600));
        s.Apart("post-tube-folder", p => p.Put(QuayProps.BillFolder with { Turn = -5 }, 520, 770, 300, Footing.Lying));
    }

    private static void Lever(Painter p, float y)
    {
        p.Form(new SKRect(1012, MathF.Min(y, 470), 1048, MathF.Max(y, 470)), Material.Steel.Lit(0.2f), 10, upright: true);
        p.Ball(1030, y, 56, new(new(176, 50, 44), Grain.None, Gloss: 0.5f));
    }
}
