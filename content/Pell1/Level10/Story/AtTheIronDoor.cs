using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The iron door stands open. Rain, porch light, and two people who owe each other a cup.</summary>
internal sealed class AtTheIronDoor : Room
{
    private static readonly AtTheIronDoor View = new();
    public static Painting Ground { get; } = View.Background("at-the-iron-door");
    public static Painting Velmira { get; } = View.Part("at-the-door-velmira");
    public static Painting VelmiraGoes { get; } = View.Part("at-the-door-velmira-goes");
    public static Painting Quorl { get; } = View.Part("at-the-door-quorl");
    public static Painting Hat { get; } = View.Part("at-the-door-hat");
    public static Painting File { get; } = View.Part("at-the-door-file");

    private static readonly SKColor Porch = new(255, 208, 100);

    /// <summary>His hat is a thing by itself: there is a file under it.</summary>
    private static readonly Silhouette Hatless = Cast.Quorl with { Shapes = Cast.Quorl.Shapes[1..], Accent = null };

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(6, 38, 54), Contrast: 0.28f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(100, 124, 124), new(88, 108, 116));
        s.Lamp(960, 230, 320, Porch, 1, reach: 640, size: 60);
        s.OnBack(p =>
        {
            p.Blocks(SKRect.Create(1920, 1080), PensionLight.Tiles with { Gloss = 0.16f }, 92, 92, 4, shift: 0, vary: 0.24f);
            var opening = new SKRect(560, 60, 1360, 960);
            using (var frame = Paths.Arch(opening.Shrink(-44, -44) with { Bottom = 960 }, 430))
                p.Form(frame, Material.Granite.Of(new(130, 140, 126)), 10, 12);
            using var hole = Paths.Arch(opening, 390);
            using (p.Inside(hole))
            {
                p.Blend(opening, new(20, 30, 82), new(50, 62, 124), new(80, 78, 112));
                p.Fill(new SKRect(560, 800, 1360, 960), new(58, 62, 104));
                p.Line(960, 60, 960, 170, new(20, 22, 44), 8);
                p.Fill(Paths.Parse("M-46 0L46 0L70 60L-70 60Z", 960, 160), new(30, 36, 54));
                p.Fill(Paths.Circle(960, 228, 34), new(255, 246, 196));
                p.Glow(960, 230, 420, Porch, 1);
                p.Rain(opening);
            }
            p.Shining(hole, 0.9f);
            p.Form("M560 440L360 390L360 1090L560 960Z", PensionLight.Rust, 12);
            p.Blocks(new SKRect(0, 960, 1920, 1080), Material.Tile.Of(new(196, 166, 96)), 190, 120, 5, shift: 0);
        });
        s.Apart("at-the-door-velmira", p =>
        {
            p.Waiting(Cast.Velmira, 640, 1040, 700, _ => { });
            p.Put(new Prop(Monkey.Sitting(gaze: Gaze.Aside)) { Flip = true }, 622, 538, 150, Footing.Free);
        });
        s.Apart("at-the-door-velmira-goes", p =>
        {
            p.WalkingAway(Cast.Velmira, 800, 1000, 620);
            p.Put(new Prop(Monkey.Sitting()), 858, 530, 134, Footing.Free);
        });
        s.Apart("at-the-door-quorl", p =>
        {
            using var mirrored = p.In(SKMatrix.CreateScale(-1, 1, 1300, 0));
            p.Waiting(Hatless, 1300, 1040, 740,
                hand => hand.Form("M0 -60L54 -60L48 6L6 6ZM50 -48C84 -50 84 -10 48 -14L49 -24C66 -22 66 -38 50 -38Z",
                    PensionLight.Enamel, 5));
        });
        s.Apart("at-the-door-file", p =>
        {
            using var place = p.At(1010, 430, -8);
            p.Form(new SKRect(-110, -74, 110, 74), new(new(232, 206, 158), Grain.Paper), 8);
            p.Fill(new SKRect(-12, -74, 12, 74), new(206, 46, 52));
            p.Text("48", 58, 20, 54, new(98, 60, 44));
        });
        s.Apart("at-the-door-hat", p => p.Put(Bowlers.Hat, 1216, 376, 66, Footing.Free));
    }
}
