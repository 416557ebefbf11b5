/*
 * Shows a frosted window that a scraper clears, baring six animals and their tracks. The frame and
 * the sill are modelled in centimetres in Build, while the glass, the tracks and the frost are
 * painted flat in Air, in pixels. The scene stacks tracks, half frost and full frost and fades the
 * upper two away in turn, then hides the hut's own frost so that both views agree.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtFrostedWindow()
    {
        var window = ZoomShot(8, hut.Area("frosted window", BoilerHutRoom.Frost.Area).SaysAfterwards("Pell_L16_FourTracks"), FrostedWindow.Ground);
        // The tracks from the close-up are shown small in the hut as well; they are bared there
        // when the hut's frost is hidden at the end.
        hut.FromAfar(454, 279, width: 232, window.Part(FrostedWindow.Tracks));
        var far = hut.Part(BoilerHutRoom.Frost);
        var half = window.Part(FrostedWindow.HalfFrost).Hidden();
        var frost = window.Part(FrostedWindow.Frost);
        // Half the frost comes in by 0.5 while the whole still covers it, and then the whole
        // fades. What stays until 1.3 is the left part, so the pane clears in two strokes, with a
        // second scrape at 1.
        StepsIn(10, window).Drop(Scraper, frost).Says(Line(9)).Refuses(Line(58), IcePick).Sounds(StationSounds.Scrape)
            .Plays(2, clip => clip.Appear(half, 0.4f, 0.5f).Vanish(frost, 0.5f, 0.8f).At(1, Sound(StationSounds.Scrape).Play).Vanish(half, 1.3f, 1.7f)).Hides(far);
        // The result is not needed. Asking for the part is what puts cactus and mug into the shot,
        // and it is done last, after the frost.
        window.Part(FrostedWindow.OnTheSill);
    }
}

/// <summary>Ice flowers. Below them somebody has drawn who lives here, each at the end of its track.</summary>
internal sealed class FrostedWindow() : HutView(545, 330, centimetre: 10, above: 0, far: 300)
{
    /// <summary>
    /// In pixels: 920 by 650, which at 10 to the centimetre fills the opening of 93 by 65 that the
    /// frame leaves. It stands above View so that it has its value before anything is painted.
    /// </summary>
    private static readonly SKRect Pane = new(170, 90, 1090, 740);

    private static readonly FrostedWindow View = new();
    public static Painting Ground { get; } = View.Background("window-with-tracks");
    public static Painting Tracks { get; } = View.Part("tracks-behind-the-frost");
    public static Painting HalfFrost { get; } = View.Part("half-of-the-frost");
    public static Painting Frost { get; } = View.Part("frost-flowers");
    public static Painting OnTheSill { get; } = View.Part("cactus-and-mug");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            foreach (var y in new[] { -38f, 36 })
                c.Block(HutClay.Copper, new(0, y, 0), new(112, 9, 9), 3);
            foreach (var x in new[] { -51f, 51 })
                c.Block(HutClay.Copper, new(x, -1, 0), new(9, 78, 9), 3);
            c.Block(StationLight.Honey, new(0, 43, 6), new(118, 6, 20), 2);
            foreach (var x in new[] { -51f, 51 })
                foreach (var y in new[] { -38f, 36 })
                    c.Ball(Material.Brass, new(x, y, 5), 2.4f);
        });
        set.Apart("cactus-and-mug", new(c =>        // before the pane
        {
            c.Put(Finds.Cactus, -42, 40, 10, scale: 0.9f);
            c.Put(Finds.Mug, 44, 40, 10, -30, scale: 0.9f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("tracks-behind-the-frost", p =>
        {
            using (p.Inside(Pane))
            {
                p.Blend(Pane, new(110, 140, 214), new(196, 178, 214), new(250, 206, 156), new(206, 220, 248));
                using var glass = Paths.Box(Pane);
                p.Shining(glass, 0.9f);
                var ink = new SKColor(40, 58, 122);
                // Index numbers the places from 0, and that number picks both the track and the
                // animal. Animal 0 stands at 330, 500 and animal 5 at 950, 500, so reordering the
                // places changes who stands where.
                foreach (var (animal, (x, y)) in new[] { (330f, 500f), (330, 190), (640, 190), (950, 190), (640, 500), (950, 500) }.Index())
                {
                    // Three prints lead down from the animal, 44 apart, at 20 to the left, right
                    // and left again.
                    for (var step = 0; step < 3; step++)
                        p.Track(animal, x + step % 2 * 40 - 20, y + 92 + step * 44, 40, ink.Fade(0.9f));
                    p.Cut(Level16.Tracks.Animals[animal], x, y, 132, ink);
                }
            }
        });
        s.Apart("half-of-the-frost", p => Flowers(p, new SKRect(Pane.Left, Pane.Top, Pane.MidX - 40, Pane.Bottom)));
        s.Apart("frost-flowers", p => Flowers(p, Pane));
    }

    /// <summary>They grow from the edges, as ferns do.</summary>
    private static void Flowers(Painter p, SKRect area)
    {
        // Only the clip uses the given area. Colours and flowers are laid out over the whole Pane,
        // so the half is a cut from a full window and not a full window squeezed.
        using var inside = p.Inside(area);
        p.Blend(Pane, new(146, 176, 232), new(190, 190, 232), new(246, 206, 186), new(222, 226, 246));
        p.SoftFill(Paths.Circle(850, 500, 70), new SKColor(255, 236, 178).Fade(0.9f), 26);          // the sun is behind it
        var dice = p.Dice(Pane);
        for (var i = 0; i < 90; i++)
        {
            var (x, y, size, turn) = (dice.Between(Pane.Left, Pane.Right), dice.Between(Pane.Top, Pane.Bottom), dice.Between(40, 120), dice.Between(0, 360));
            using var there = p.At(x, y, turn, size / 100);
            var white = new SKColor(244, 250, 255).Fade(0.75f);
            p.Line(0, 60, 0, -60, white, 5);
            // Ten pairs of leaves, longest in the middle: 14 wide at -5, 34 at 0, 18 at 4. The
            // tips end 22 above their roots, which makes the fern point upwards.
            for (var leaf = -5; leaf <= 4; leaf++)
                foreach (var side in new[] { -1, 1 })
                    p.Line(0, leaf * 11, side * (34 - Math.Abs(leaf) * 4), leaf * 11 - 22, white, 4);
        }
        p.Shining(Paths.Box(area), 0.8f);
    }
}
