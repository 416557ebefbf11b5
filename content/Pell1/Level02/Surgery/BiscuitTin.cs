using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtBiscuitTin()
    {
        var tin = ZoomShot(37, surgery.Area("biscuit tin", 1100, 578, 140, 90), BiscuitTin.Ground);
        tin.Refuses("Pell_L2_ItGives");
        tin.Area("cocoa", 1021, 100, 192, 215).Says("Pell_L2_Cocoa");
        var steps = StepsIn(37, tin);
        tin.Part(BiscuitTin.Paper);
        tin.Part(BiscuitTin.Others).Says(Line(74));
        var biscuit = tin.Collectable(Biscuit, BiscuitTin.Biscuit).Hidden();
        var lid = tin.Part(BiscuitTin.Lid);
        var lidInRoom = surgery.Part(SurgeryRoom.TinLid);
        steps.Click(lid).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(biscuit).Vanish(lid)).Hides(lidInRoom);
    }

    private ZoomShot UnderTheBiscuits()
    {
        var tin = ZoomShot(39, surgery.Area("biscuit tin again", 1100, 578, 140, 90).Hidden(), BiscuitTin.Ground);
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
internal sealed class BiscuitTin() : SmallSet(SurgeryLight.Surgery, centimetre: 23, above: 64, far: 90)
{
    private const float Board = 9;

    private static readonly BiscuitTin View = new();
    public static Painting Ground { get; } = View.Background("biscuit-tin");
    public static Painting Album { get; } = View.Part("biscuit-tin-album");
    public static Painting Paper { get; } = View.Part("biscuit-tin-paper");
    public static Painting Others { get; } = View.Part("biscuit-tin-others");
    public static Painting Biscuit { get; } = View.Part("biscuit-tin-biscuit");
    public static Painting Lid { get; } = View.Part("biscuit-tin-lid");

    protected override void Build(Set set)
    {
        var (pink, paper) = (SurgeryMaterials.PinkEnamel.Lit(-0.1f), new Material(new(226, 216, 196), Grain.Paper, 1, 0.6f));
        set.Shape(c =>
        {
            c.Block(SurgeryMaterials.MintEnamel.Lit(-0.2f), new(0, Board + 1, 0), new(80, 2, 64), 0.6f);
            c.Rod(SurgeryMaterials.Chrome, 0.9f, 0.9f, 0, new(-40, Board - 2, -23), new(40, Board - 2, -23));
            using (c.At(-17, Board - 0.2f, 13, turn: 24))       // a napkin under it
                for (var i = 0; i < 5; i++)
                    c.Block(Makings.Cloth(i % 2 == 0 ? new(224, 214, 196) : new(206, 96, 116)),
                        new(i * 3.6f - 7, 0, 0), new(3.7f, 0.5f, 18), 0.2f);
            c.Ball(Makings.Crust, new(19, Board - 0.4f, 12), 0.6f);
            c.Ball(Makings.Crust, new(21, Board - 0.4f, 9.4f), 0.4f);
        });
        set.Shape(c =>
        {
            using var there = c.At(0, Board, 0);
            c.Turned(pink, "M0 0L15.4 0L15.6 -9L0 -9Z", 0.6f);
            c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.24f), "M0 -1L14.4 -1L14.4 -12L0 -12Z", 0.2f, cut: true);
            c.Hoop(pink.Lit(0.1f), -9, 15, 0.6f);
            Bottom(c);
        });
        set.Put(Finds.Mug, 23, Board, -14, -30, scale: 0.55f);
        set.Apart("biscuit-tin-album", Set.Lying(new(OriskasThings.Album), -8), 0, Board - 1.2f, 0, scale: 0.92f);
        set.Apart("biscuit-tin-paper", new(c =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Cut(paper, Makings.Cog(26, 13, 14.2f, 0.3f), 0.6f, 0.2f);
            for (var i = 0; i < 11; i++)
                c.Ball(Makings.Crust.Lit(i % 3 * 0.08f), new(-8 + i * 29 % 17, -0.5f, -8 + i * 23 % 17), 0.24f + i % 3 * 0.12f);
        }), 0, Board - 4.4f, 0);
        set.Apart("biscuit-tin-others", new(c =>
        {
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + 0.3f);
                using (c.At(cos * 9.4f, i % 2 * -0.5f, sin * 9.4f, i * 47, -90 + i % 3 * 5, 0, 0.53f))
                    c.Put(OriskasThings.Biscuit);
            }
        }), 0, Board - 5.6f, 0);
        set.Apart("biscuit-tin-biscuit", OriskasThings.Biscuit, 0, Board - 6.6f, 0, nod: -84, scale: 0.62f);
        set.Apart("biscuit-tin-lid", new(c =>
        {
            c.Turned(SurgeryMaterials.CreamEnamel.Lit(-0.12f), "M0 1L16.4 1L16.6 -1.4L14 -2.4L0 -2.8Z", 0.5f);
            c.Hoop(pink, -2.2f, 13, 0.6f);
            for (var i = 0; i < 8; i++)
                using (c.At(MathF.Sin(i * MathF.Tau / 8) * 9, -3, MathF.Cos(i * MathF.Tau / 8) * 9, i * -45, -90))
                    c.Heart(Makings.Glaze(new(206, 84, 106)), default, 1.5f);
            c.Turned(SurgeryMaterials.Chrome, "M0 -2.6L2 -2.6L1.4 -4L2.6 -5.2L2.2 -6.6L0 -7Z", 0.4f);
        }), 0, Board - 9, 0);
    }

    /// <summary>The baker's sign on the bottom, and what the biscuits have left there.</summary>
    private static void Bottom(Clay c)
    {
        var sign = Makings.Glaze(new(112, 176, 158)) with { Gloss = 0.2f };
        using var bottom = c.At(0, -1, 0);
        using (c.Lying(0, 0, 0))
            c.Paw(sign, default, 7.4f);
        for (var i = 0; i < 34; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = 13 - i * 7 % 17 * 0.24f;
            c.Ball(Makings.Crust.Lit(i % 3 * 0.08f), new(sin * far, -0.2f, cos * far), 0.24f + i * 5 % 4 * 0.13f);
        }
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

    protected override void Table(Painter p) => Tables.Surgery(p);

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
        p.Text("25 06", 630, 716, 64, new(236, 216, 170));
        foreach (var (x, y, turn) in new[] { (308f, 128f, 0f), (952, 128, 90), (952, 642, 180), (308, 642, 270) })
            using (p.At(x, y, turn))
                p.Form("M-14 -14L40 -14L-14 40Z", Material.Gilt, 2, 2);
    });
}
