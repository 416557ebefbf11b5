/*
 * Holds recipes for the backs of covers: each factory returns a painter together with the colours
 * that Cover reads for its lamp, ambient light and shadows. Indoors and Outdoors fill in what
 * their places share, and Table, Sky and Ground paint parts that several places have. Nothing is
 * painted until Cover calls Paint, and it puts the things in after that, over whatever was drawn.
 * Many shapes use fixed numbers for a picture of 560 by 344 with its corner at 0, so the rectangle
 * passed in has to be that one.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Chapters;

/// <summary>The kinds of places that covers show, each in any colour.</summary>
/// <param name="Above">The light from everywhere, high in the picture.</param>
/// <param name="Below">The same at its foot.</param>
internal sealed record CoverPlace(Action<Painter, SKRect> Paint, SKColor Above, SKColor Below, SKColor Lamp, SKColor Shadows, float Strength = 0.9f)
{
    /// <summary>
    /// Where the wall meets the table or floor. Things stand at Cover.Foot, 294, so 68 below this
    /// line and well on the surface.
    /// </summary>
    private const float Rail = 226;

    private static readonly SKColor Lamplight = new(255, 212, 150), Moonlight = new(186, 200, 255), Violet = new(50, 34, 92), Blue = new(24, 30, 84);

    /// <summary>A papered wall over a table in lamplight.</summary>
    public static CoverPlace Room(SKColor paper) => Indoors((p, r) =>
    {
        p.Papered(new SKRect(r.Left, r.Top, r.Right, Rail), Material.Wallpaper.Of(paper), 56);
        Table(p, r, Material.Walnut);
    });

    /// <summary>Rough boards, as under a roof.</summary>
    public static CoverPlace Attic(SKColor wood) => Indoors((p, r) =>
    {
        p.Planks(new SKRect(r.Left, r.Top, r.Right, Rail), Material.Oak.Of(wood), 46, upright: true, length: 260);
        using (var beam = Paths.Polygon(new(-20, 150), new(190, -20), new(236, -20), new(-20, 188)))
            p.Form(beam, Material.Oak.Lit(-0.12f), 3, off: 12);
        p.Cobweb(r.Right, 0, 120, 90, 180, strength: 0.5f);
        Table(p, r, Material.Oak.Lit(-0.1f));
    });

    /// <summary>A wall of stone or bricks.</summary>
    public static CoverPlace Vault(Material stone) => Indoors((p, r) =>
    {
        p.Blocks(new SKRect(r.Left, r.Top, r.Right, Rail), stone, 74, 36);
        p.Hollow(new SKRect(r.Left, r.Top, r.Right, Rail), 30, strength: 0.6f);
        p.Blocks(new SKRect(r.Left, Rail, r.Right, r.Bottom), stone.Lit(-0.14f), 124, 42, 4);
        p.Shadow(new SKRect(r.Left - 9, Rail - 6, r.Right + 9, Rail), 8);
    });

    /// <summary>Curtains on both sides of some boards.</summary>
    public static CoverPlace Theatre(SKColor velvet) => Indoors((p, r) =>
    {
        p.Shape(r, Material.Velvet.Of(velvet.Lit(-0.62f)), depth: 0.3f);
        p.Planks(new SKRect(r.Left, Rail + 10, r.Right, r.Bottom), Material.Oak, 40);
        foreach (var isLeft in new[] { true, false })
        {
            // The second pass mirrors the drape about the middle, 280: its edge at 250 lands on
            // 310, so the curtains are 60 apart at the top and 368 at the foot (96 and 464).
            // turned is disposed at the end of each pass, so the mirroring does not reach what is
            // painted next.
            using var turned = p.In(isLeft ? SKMatrix.Identity : SKMatrix.CreateScale(-1, 1, r.MidX, 0));
            p.Drape("M-20 -20L250 -20C226 90 150 150 96 270L-20 270Z", Material.Velvet.Of(velvet), 13,
                "M20 -20C22 80 8 180 4 270", "M76 -20C72 90 40 180 32 268", "M132 -20C120 90 76 170 60 266", "M188 -20C170 80 112 160 84 262");
        }
    });

    /// <summary>A clear night over a wood, with grass or whatever else covers the ground.</summary>
    public static CoverPlace Night(float moon, SKColor ground, bool isGrown = true) => Outdoors((p, r) =>
    {
        // The sky goes down to 250 and the edge of the hill never lies lower than 246, so no gap
        // shows between them.
        Sky(p, new SKRect(r.Left, r.Top, r.Right, 250), sky => p.Night(sky, new(moon, 0.26f)));
        Ground(p, r, ground);
        if (isGrown)
            p.Grass(new SKRect(r.Left, 236, r.Right, 300), 26, ground.Lit(0.1f), 90);
    }, Moonlight, Blue);

    /// <summary>Snow on the ground and in the air.</summary>
    public static CoverPlace Snow(float moon) => Outdoors((p, r) =>
    {
        Sky(p, new SKRect(r.Left, r.Top, r.Right, 250), sky => p.Night(sky, new(moon, 0.24f)));
        Ground(p, r, new(206, 216, 242));
        var dice = p.Dice(r);
        // Cover puts its things in only after this painter returns, so flakes drawn at once would
        // lie behind them. Later puts them off.
        p.Later(q =>
        {
            for (var i = 0; i < 90; i++)
                q.Glow(dice.Between(0, r.Width), dice.Between(0, r.Height), dice.Between(1.4f, 4), SKColors.White, 0.7f);
        });
    }, new(214, 220, 255), Blue);

    /// <summary>The last light over the sea, seen from a quay.</summary>
    public static CoverPlace Quay(float sun) => Outdoors((p, r) =>
    {
        Sky(p, r, sky => p.Dusk(sky, sun, 0.56f));
        var stones = new SKRect(r.Left, 268, r.Right, r.Bottom);
        p.Blocks(stones, Material.Granite, 96, 44, 4);
        p.Raise(stones, 3);
    }, new(255, 196, 140), Violet);

    /// <summary>Open water; what floats on it is lifted a little.</summary>
    public static CoverPlace Sea(float sun) => Outdoors((p, r) => Sky(p, r, sky => p.Dusk(sky, sun, 0.5f)), new(255, 206, 150), Violet);

    /// <summary>Leaves before leaves.</summary>
    public static CoverPlace Jungle(SKColor leaf) => Outdoors((p, r) =>
    {
        Sky(p, r, sky => p.Blend(sky, leaf.Lit(0.5f), leaf.Lit(0.2f), leaf.Lit(-0.5f)));
        var dice = p.Dice(r);
        p.Crowns(r.Left, r.Right, 250, 190, leaf.Lit(-0.1f), dice);
        p.Crowns(r.Left, r.Right, 270, 130, leaf.Lit(-0.4f), dice);
        Ground(p, r, leaf.Lit(-0.3f));
        // The vines start above the picture and keep to its sides, leaving 112 to 470 free for the
        // things.
        foreach (var (x, length) in new[] { (46f, 170f), (112, 90), (470, 130), (528, 200) })
            p.Vine(x, -6, length, leaf, 11);
        p.Fan(20, 336, 120, leaf);
        p.Fan(548, 340, 130, leaf.Lit(-0.1f), isNotched: true);
    }, new(255, 244, 190), new(20, 44, 50));

    /// <summary>Dunes under a wide sky.</summary>
    public static CoverPlace Desert(SKColor sand, bool isNight = false) => Outdoors((p, r) =>
    {
        Sky(p, r, sky =>
        {
            if (isNight)
                p.Blend(sky, new(22, 28, 82), new(86, 82, 150), new(190, 150, 180));
            else
                p.Blend(sky, new(112, 158, 196), new(214, 200, 180), new(250, 222, 170));
            if (isNight)
                p.Stars(sky, 120, p.Dice(sky));
        });
        // The farther dune comes first and is darker; the nearer one then covers its foot.
        foreach (var (dune, light) in new[] { ("M0 220C120 150 240 196 330 214C420 176 500 170 560 206L560 344L0 344Z", -0.12f), ("M0 250C140 222 300 268 420 244C480 232 530 238 560 250L560 344L0 344Z", 0.06f) })
        {
            using var path = Paths.Parse(dune);
            p.Shape(path, Material.Sandstone.Of(sand.Lit(light)), depth: 0.8f);
            p.Raise(path, 3);
        }
    }, isNight ? Moonlight : new(255, 236, 196), isNight ? Blue : Violet);

    /// <summary>Nothing but air and clouds.</summary>
    public static CoverPlace Sky(SKColor top, SKColor foot) => Outdoors((p, r) =>
    {
        Sky(p, r, sky => p.Blend(sky, top, top.Mix(foot, 0.5f), foot));
        // Stars are for a dark sky only: (24, 30, 84) adds up to 138 and gets them, (112, 158,
        // 196) makes 466 and does not.
        if (top.Red + top.Green + top.Blue < 300)
            p.Stars(r, 110, p.Dice(r));
        p.Clouds(new SKRect(r.Left, 210, r.Right, 330), 9, foot.Lit(0.45f).Fade(0.6f), 240, p.Dice(r));
    }, new(255, 236, 206), Violet);

    /// <summary>The sea bed.</summary>
    public static CoverPlace Depths() => Outdoors((p, r) =>
    {
        Sky(p, r, sky => p.Blend(sky, new(96, 190, 196), new(30, 104, 138), new(12, 40, 84)));
        p.Later(q =>
        {
            // Each ray leans to the right and grows 60 wider on its way down: the first runs from
            // 90 to 136 at the top and from 150 to 256 at the foot.
            foreach (var (x, width) in new[] { (90f, 46f), (210, 70), (360, 40) })
                using (var ray = Paths.Polygon(new(x, -10), new(x + width, -10), new(x + width + 120, 300), new(x + 60, 300)))
                    q.SoftFill(ray, new SKColor(190, 244, 236).Fade(0.16f), 12);
        });
        Ground(p, r, new(176, 168, 132));
        // Start and length add up to 300, so the weeds all end at the same depth on the sea bed
        // and differ in how high they rise.
        foreach (var (x, height) in new[] { (34f, 150f), (64, 104), (506, 130), (534, 176) })
            p.Vine(x, 300 - height, height, new(62, 128, 92), 10);
    }, new(206, 246, 236), new(10, 36, 74));

    /// <summary>Gables and windows at night, with some fog before them.</summary>
    public static CoverPlace Street(SKColor air) => Outdoors((p, r) =>
    {
        Sky(p, r, sky => p.Blend(sky, air.Lit(-0.55f), air.Lit(-0.1f), air.Lit(0.3f)));
        var dice = p.Dice(r);
        // Eight houses, from -20 to 512 in steps of 76; each is 74 wide, which leaves a slit of 2,
        // and the last runs off the right edge.
        for (var x = -20f; x < r.Right; x += 76)
        {
            var top = dice.Between(60, 140);
            using (var house = Paths.Polygon(new(x, 250), new(x, top + 40), new(x + 37, top), new(x + 74, top + 40), new(x + 74, 250)))
                p.Fill(house, air.Lit(-0.6f + dice.Between(0, 0.12f)));
            // Two by two windows: i % 2 picks the column and i / 2, a whole number, the row, so i
            // = 3 lands at x + 43, top + 94. Each is lit by a throw of its own. With top near 140
            // the lower row ends near 254, where the stones laid from 250 cover it.
            for (var i = 0; i < 4; i++)
                if (dice.Between(0, 1) > 0.5f)
                    p.Fill(Paths.Rect(x + 15 + i % 2 * 28, top + 54 + i / 2 * 40, 14, 20), new(255, 208, 120));
        }
        // The houses came after Sky, so the band is marked again with them in it.
        using (var whole = Paths.Box(new SKRect(r.Left, r.Top, r.Right, 250)))
            p.Shining(whole);
        p.Blocks(new SKRect(r.Left, 250, r.Right, r.Bottom), Material.Granite, 44, 22, 4, radius: 9);
        p.Later(q => q.Clouds(new SKRect(r.Left, 215, r.Right, 275), 6, air.Lit(0.4f).Fade(0.4f), 260, dice));
    }, new(255, 206, 140), Blue);

    /// <summary>
    /// Lamp colour, shadows and strength are the same for all indoor places, while Outdoors leaves
    /// the two colours to each place.
    /// </summary>
    private static CoverPlace Indoors(Action<Painter, SKRect> paint) => new(paint, new(124, 116, 156), new(112, 100, 128), Lamplight, Violet, 1.15f);

    private static CoverPlace Outdoors(Action<Painter, SKRect> paint, SKColor lamp, SKColor shadows) => new(paint, new(150, 152, 196), new(120, 120, 166), lamp, shadows, 0.6f);

    private static void Table(Painter p, SKRect r, Material wood)
    {
        p.Moulding(new SKRect(r.Left, Rail - 16, r.Right, Rail - 4), wood.Lit(-0.1f));
        p.Planks(new SKRect(r.Left, Rail, r.Right, r.Bottom), wood, 40);
        // Drawn last, over both wood and wall. It reaches 9 past each side, so its ends stay out
        // of the picture.
        p.Shadow(new SKRect(r.Left - 9, Rail - 6, r.Right + 9, Rail), 8);
    }

    /// <summary>What gives its own light, so the lamp leaves it alone.</summary>
    private static void Sky(Painter p, SKRect r, Action<SKRect> paint)
    {
        paint(r);
        using var whole = Paths.Box(r);
        p.Shining(whole);
    }

    private static void Ground(Painter p, SKRect r, SKColor color)
    {
        using var hill = Paths.Parse("M0 244C120 226 250 236 350 242C440 246 510 234 560 238L560 344L0 344Z");
        p.Shape(hill, Material.Sandstone.Of(color), depth: 0.7f);
        p.Raise(hill, 3);
    }
}
