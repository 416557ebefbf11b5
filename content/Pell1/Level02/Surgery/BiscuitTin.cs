using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtBiscuitTin()
    {
        var tin = ZoomShot(37, surgery.Area("biscuit tin", 1140, 566, 100, 96), BiscuitTin.Ground);
        var steps = StepsIn(37, tin);
        tin.Part(BiscuitTin.Paper);
        tin.Part(BiscuitTin.Others).Says(Line(74));
        var biscuit = tin.Collectable(Biscuit, BiscuitTin.Biscuit).Hidden();
        var lid = tin.Part(BiscuitTin.Lid);
        steps.Click(lid).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(biscuit).Vanish(lid));
    }

    private ZoomShot UnderTheBiscuits()
    {
        var tin = ZoomShot(39, surgery.Area("biscuit tin again", 1140, 566, 100, 96).Hidden(), BiscuitTin.Ground);
        tin.Opened.Calls(script.LookForBiscuits);
        var steps = StepsIn(39, tin);
        var album = tin.Collectable(Album, BiscuitTin.Album).Hidden();
        var paper = tin.Part(BiscuitTin.Paper);
        steps.Click(paper).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Show(album).Vanish(paper));

        var pages = InnerPanel(15, Album, AlbumPanel.Ground);
        pages.Opened.Calls(script.CollectAlbum);
        pages.Closed.Calls(script.CountForEndLevel);
        return tin;
    }
}

/// <summary>The biscuit tin from above. Under the last biscuits lies a layer of paper, and under that an album.</summary>
internal sealed class BiscuitTin() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly SKPoint Middle = new(630, 430);

    private static readonly BiscuitTin View = new();
    public static Painting Ground { get; } = View.Background("biscuit-tin");
    public static Painting Album { get; } = View.Part("biscuit-tin-album");
    public static Painting Paper { get; } = View.Part("biscuit-tin-paper");
    public static Painting Others { get; } = View.Part("biscuit-tin-others");
    public static Painting Biscuit { get; } = View.Part("biscuit-tin-biscuit");
    public static Painting Lid { get; } = View.Part("biscuit-tin-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.PinkEnamel.Lit(-0.05f), depth: 0.5f);
            p.Hollow(Whole, 90, strength: 0.5f);
            Disc(p, 388, SurgeryMaterials.PinkEnamel.Lit(0.1f), 26);
            using var inside = Paths.Circle(Middle.X, Middle.Y, 356);
            p.Shape(inside, SurgeryMaterials.CreamEnamel.Lit(-0.2f));
            p.Hollow(inside, 70);
        });
        s.Apart("biscuit-tin-album", p => p.Put(Items.Album with { Turn = -7 }, Middle.X, 620, 380, Footing.Lying));
        s.Apart("biscuit-tin-paper", p =>
        {
            using var sheet = Paths.Make(b =>
            {
                b.AddPoly([.. Enumerable.Range(0, 72).Select(i =>
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 72);
                    var reach = i % 2 == 0 ? 350 : 330;
                    return new SKPoint(Middle.X + cos * reach, Middle.Y + sin * reach);
                })], true);
            });
            p.Form(sheet, new Material(new(250, 244, 230), Grain.Paper, 1, 0.6f), 4, 8);
            foreach (var (x, y, size) in new[] { (480f, 360f, 5f), (700, 300, 7), (780, 520, 6), (560, 600, 5),
                (640, 470, 8), (420, 500, 4) })
                using (var crumb = Paths.Circle(x, y, size))
                    p.Form(crumb, new Material(new(212, 150, 84), Grain.Stone), 1, 2);
        });
        s.Apart("biscuit-tin-others", p =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + 0.3f);
                if (i != 4)
                    p.Put(Items.Biscuit with { Turn = i * 47 }, Middle.X + cos * 232, Middle.Y + sin * 232 + 92,
                        184, Footing.Hanging);
            }
        });
        s.Apart("biscuit-tin-biscuit", p => p.Put(Items.Biscuit, Middle.X - 20, Middle.Y + 110, 230, Footing.Hanging));
        s.Apart("biscuit-tin-lid", p =>
        {
            Disc(p, 400, SurgeryMaterials.CreamEnamel, 30);
            using (var ring = Paths.Circle(Middle.X, Middle.Y, 330))
                p.Line(ring, SurgeryMaterials.PinkEnamel.Color, 14);
            p.Engrave("game-icons:hearts", Middle.X, Middle.Y - 130, 150, new(206, 96, 116), depth: 0);
            p.Knob(Middle.X, Middle.Y + 40, 52, SurgeryMaterials.Chrome);
        });
    }

    private static void Disc(Painter p, float radius, Material m, float off)
    {
        using var disc = Paths.Circle(Middle.X, Middle.Y, radius);
        p.Form(disc, m, 10, off);
    }
}

/// <summary>The small album, open: two girls before the lighthouse.</summary>
internal sealed class AlbumPanel : ItemPanel
{
    private static readonly SKRect Photo = new(330, 150, 930, 620);

    /// <summary>Velmira with ten.</summary>
    private static readonly Sculpture Child = (Puppets.Velmira with { HeadSize = 1.25f })
        .In(Pose.Standing with { RightHand = new(26, -84, 6), LeftHand = new(-24, -150, 8), Look = 14, Face = Feeling.Glad });

    private static readonly AlbumPanel View = new();
    public static Painting Ground { get; } = View.Background("album-panel");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Form(new SKRect(170, 60, 1090, 800), Material.Linen.Of(new(120, 172, 160)), 20);
        p.Form(new SKRect(200, 80, 1070, 780), new Material(new(64, 60, 84), Grain.Paper, 1, 0.6f), 8);
        p.Shadow(Photo.Shrink(-22), 10);
        p.Shape(Photo.Shrink(-22), new Material(new(250, 242, 224), Grain.Paper, 1, 0.4f), 3, depth: 0.3f);
        using (var image = Paths.Box(Photo))
        {
            p.Blend(Photo, new(150, 200, 236), new(226, 230, 220), new(250, 224, 180));
            using (p.Inside(image))
            {
                p.Blend(new SKRect(Photo.Left, 420, Photo.Right, 520), new(96, 150, 184), new(130, 180, 196));
                p.Form("M330 640L330 500C450 470 640 470 760 500C840 520 900 520 940 510L940 640Z",
                    new Material(new(150, 176, 104), Grain.Stone, 1, 0.5f), 3);
                p.Put(Machines.Lighthouse.Seen(14, 4), 812, 530, 330, Footing.Free);
                p.Put(Child, 480, 612, 300);
                p.Put(Puppets.Sela.In(Pose.Standing with { LeftHand = new(-26, -84, 6), Look = -16, Face = Feeling.Glad }), 632,
                    612, 310);
            }
            p.Hollow(image, 20, 0.4f);
        }
        p.Text("25 June", 630, 716, 64, new(236, 216, 170));
        foreach (var (x, y, turn) in new[] { (308f, 128f, 0f), (952, 128, 90), (952, 642, 180), (308, 642, 270) })
            using (p.At(x, y, turn))
                p.Form("M-14 -14L40 -14L-14 40Z", Material.Gilt, 2, 2);
    });
}
