using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>Two pairs of shutters keep it dark: one for each mirror that is missing.</summary>
    private List<Thing> AtGlassCase(Thing onCushion, Place uncovered)
    {
        var display = ZoomShot(16, treasury.Area("glass case", 838, 484, 236, 256), GlassCase.Ground);
        var show = StepsIn(18, display, inOrder: true);
        display.Collectable(Book, GlassCase.BookInTheCase).Hides(onCushion);
        var glass = display.Part(GlassCase.GlassOfTheCase).Touchable();
        var velvet = display.Part(GlassCase.VelvetOverTheBook);
        show.Click(velvet).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(velvet)).Shows(uncovered);
        show.Drop(GlassKey, SKRectI.Create(900, 270, 230, 230)).Says(Line(15)).Sounds(HouseSounds.GlassClink)
            .Plays(0.9f, clip => clip.Vanish(glass, 0.3f));
        return new[] { 0, 1 }.Select(_ => display.Part(GlassCase.ShuttersOfTheCase).Says(Line(14))).ToList();
    }
}

/// <summary>Shutters, velvet, glass, and a thin book. In the dark it sleeps.</summary>
internal sealed class GlassCase() : CloseUp(LibraryLight.Treasury)
{
    private static readonly SKRect Glass = new(150, 70, 1110, 690);

    private static readonly GlassCase View = new();
    public static Painting Ground { get; } = View.Background("glass-case");
    public static Painting BookInTheCase { get; } = View.Part("book-in-the-case");
    public static Painting GlassOfTheCase { get; } = View.Part("glass-of-the-case");
    public static Painting VelvetOverTheBook { get; } = View.Part("velvet-over-the-book");
    public static Painting ShuttersOfTheCase { get; } = View.Part("shutters-of-the-case");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Treasury(p);
            p.Form(new SKRect(90, 690, 1170, 900), LibraryLight.Midnight.Lit(-0.1f), 10);
            p.Shape(Glass, new(new(86, 100, 160), Grain.Cloth));
            p.Hollow(Glass, 80);
            using var cushion = Paths.Parse("M270 660C230 560 330 500 630 500C930 500 1030 560 990 660C900 700 360 700 270 660Z");
            p.Form(cushion, Material.Velvet.Of(new(150, 46, 68)), 14, 10);
            p.Plate(new SKRect(70, 676, 1190, 740), Material.Gilt, 16, 7);
            p.Form(new SKRect(96, 20, 1164, 80), Material.Gilt, 12);
            foreach (var x in new[] { 110f, 1106 })
                p.Form(Paths.Rect(x, 40, 44, 650), Material.Gilt, 10, upright: true);
        });
        s.Apart("book-in-the-case", p => p.Put(LibraryThings.Book with { Turn = -8 }, 630, 640, 420, Footing.Lying));
        s.Apart("glass-of-the-case", p =>
        {
            using var pane = Paths.Box(Glass, 6);
            p.Blend(pane, new(150, 70), new(1110, 690), new(224, 238, 255, 120), new(200, 220, 250, 26), new(224, 238, 255, 90));
            p.SoftLine(Paths.Parse("M240 600L520 120"), SKColors.White.Fade(0.5f), 50, 14);
            p.Line(pane, SKColors.White.Fade(0.7f), 5);
            p.Keyhole(1010, 380, 40, new(new(176, 222, 236), Grain.None, Gloss: 0.8f));
        });
        s.Apart("velvet-over-the-book",
            p => p.Drape("M230 330C400 260 860 260 1030 330C1080 440 1060 560 1070 660"
                + "C940 720 800 670 640 700C480 670 340 720 190 660C200 560 180 440 230 330Z",
                Material.Velvet.Of(new(66, 48, 128)), 34,
            "M380 300C340 420 420 560 360 690", "M560 276C600 420 540 560 600 694", "M760 276C720 420 800 560 750 690",
            "M930 300C970 420 900 560 950 690"));
        s.Apart("shutters-of-the-case", p =>
        {
            for (var i = 0; i < 11; i++)
                p.Form(Paths.Rect(150, 70 + i * 56.4f, 960, 55), LibraryLight.Silver.Lit(i % 2 * 0.08f - 0.2f), 6);
            p.Engrave("game-icons:sun", 630, 380, 220, LibraryLight.Silver.Color.Lit(-0.6f), depth: 4);
        });
    }
}
