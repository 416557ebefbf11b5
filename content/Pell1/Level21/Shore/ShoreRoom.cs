/*
 * Builds the wide view of the whole shore, from which the near views are entered. Light paints the
 * far part flat on the back, sky, mountain and sea, and Build sets the beach and its things in
 * front as clay. The static pictures are looked up by the names that Build gives, Part for Apart
 * and Detail for Named. Things with two states have two pictures, and the scene shows one and
 * hides the other. Two scales meet here: the back counts from the top left corner, the clay from
 * the middle with y downwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>Everything is wide. The mountain stands in the sea as if somebody had cut it out of paper, and looks back.</summary>
internal sealed class ShoreRoom() : WideSet(centimetre: 1.9f, above: 3, far: 1100)
{
    /// <summary>How far below the middle of the picture the sand lies.</summary>
    private const float Level = 150;

    /// <summary>
    /// Where sky and sea meet, on the back. Mountain, landing stage, reflection and waves all hang
    /// on it.
    /// </summary>
    private const float Horizon = 494;

    /// <summary>
    /// Used for the disc, its glow and the glints on the water. The lamp in Light has its own
    /// place, so moving the sun means moving both.
    /// </summary>
    private static readonly SKPoint Sun = new(600, 190);

    /// <summary>From foot to foot.</summary>
    public static readonly SKRect Mountain = new(566, 208, 1436, Horizon);

    /// <summary>
    /// Has to come before the pictures, whose initialisers call it.
    /// </summary>
    private static readonly ShoreRoom View = new();
    public static Painting Ground { get; } = View.Background("shore");
    public static Painting HatchShut { get; } = View.Part("shore-hatch-shut");
    public static Painting HatchOpen { get; } = View.Part("shore-hatch-open");
    public static Painting Crowbar { get; } = View.Part("crowbar-in-the-sand");
    public static Painting Dug { get; } = View.Part("sand-dug-up");
    public static Painting Flotsam { get; } = View.Part("shore-flotsam");
    public static Painting FlotsamApart { get; } = View.Part("shore-flotsam-apart");
    public static Painting Boat { get; } = View.Detail("shore-boat");
    public static Painting Castle { get; } = View.Detail("shore-castle");
    public static Painting Car { get; } = View.Part("car-at-the-castle");
    public static Painting DeckChair { get; } = View.Detail("shore-deckchair");
    public static Painting Stones { get; } = View.Detail("shore-stones");
    public static Painting Giggler { get; } = View.Part("shore-giggler");
    public static Painting GigglerBent { get; } = View.Part("shore-giggler-bent");
    public static Painting Crab { get; } = View.Detail("shore-crab");
    public static Painting Anchor { get; } = View.Detail("shore-anchor");
    public static Painting Gull { get; } = View.Detail("shore-gull");

    protected override Finish Finish { get; } = new(new SKColor(62, 58, 118), Contrast: 0.16f, Bloom: 0.46f, Corners: 0.3f);

    /// <summary>
    /// Gives a view the shore itself as a blurred background, around the point x, y.
    /// </summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 180, 214), new(166, 158, 184));
        s.Lamp(-4600, -5200, 2300, new(255, 226, 178), 1.02f, reach: 24000, size: 400);
        // Painted from far to near, each over the one before, so the order matters. The sun is put
        // off with Later.
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, Horizon), new(78, 138, 190), new(132, 178, 204), new(232, 204, 176));
            p.Clouds(new SKRect(0, 110, 1920, 300), 6, new(255, 240, 226, 64), 460, p.Dice(Whole));
            p.Mountain(Mountain, new(new(104, 84, 156), new(168, 172, 210), new(255, 226, 206), new(168, 196, 140)), layers: 6);
            LandingStage(p);
            Sea(p);
            Lit(p, Whole, 0.8f);
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 330, new(255, 222, 150), 0.42f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 46);
                q.Fill(sun, new(255, 253, 240));
            });
        });
    }

    /// <summary>Thin, and far away: somebody lands there now and then.</summary>
    private static void LandingStage(Painter p)
    {
        var wood = new SKColor(96, 78, 122);
        p.Line(760, Horizon - 7, 874, Horizon - 7, wood, 3.4f);
        // The posts reach 5 below the horizon. The sea is painted afterwards and covers that end,
        // so they seem to stand in the water.
        for (var x = 766f; x < 874; x += 15)
            p.Line(x, Horizon - 7, x, Horizon + 5, wood, 2);
    }

    private static void Sea(Painter p)
    {
        p.Blend(new SKRect(0, Horizon, 1920, 860), new(176, 206, 218), new(96, 152, 188), new(74, 140, 172), new(120, 186, 190));
        using (var mirror = PeaMountain.Outline(new(Mountain.Left - 60, Horizon - 130, Mountain.Right + 60, Horizon)))
        {
            // Turns the outline over about the horizon: y becomes 988 - y, so a point at 364 lands
            // at 624. The outline is only 130 high and 60 wider on each side than the mountain, so
            // the reflection is flat and broad.
            mirror.Transform(SKMatrix.CreateScale(1, -1, 0, Horizon));
            p.SoftFill(mirror, new SKColor(116, 104, 166).Fade(0.34f), 9);
        }
        var dice = p.Dice(new SKRect(0, Horizon, 1920, 800));
        for (var i = 0; i < 420; i++)
        {
            // The power crowds the waves towards the horizon, where they are also small: a throw
            // of 0.25 becomes 0.125, which gives y 538.25. Waves near the viewer reach a half
            // width of 78.
            var depth = MathF.Pow(dice.Between(0, 1), 1.5f);
            var (x, y, half) = (dice.Between(0, 1920), Horizon + 3 + depth * 330, 8 + depth * 70 * dice.Between(0.5f, 1));
            using var wave = Paths.Parse($"M{-half} 0Q0 {-1 - depth * 4} {half} 0Q0 {1 + depth * 4} {-half} 0Z", x, y);
            p.Fill(wave, (i % 3 == 0 ? new SKColor(52, 104, 150) : new SKColor(226, 242, 240)).Fade(0.3f));
        }
        // The sum of two throws is mostly near 0, so the glints gather below the sun and thin out
        // sideways. The path widens from 24 to 114 as it comes nearer.
        for (var i = 0; i < 150; i++)        // the sun on the waves
        {
            var depth = MathF.Pow(dice.Between(0, 1), 1.3f);
            var half = 5 + depth * 34 * dice.Between(0.3f, 1);
            using var glint = Paths.Parse($"M{-half} 0Q0 {-1.4f - depth * 3} {half} 0Q0 {1.4f + depth * 3} {-half} 0Z", Sun.X + (dice.Between(-1, 1) + dice.Between(-1, 1)) * (24 + depth * 90), Horizon + 4 + depth * 320);
            p.Fill(glint, new SKColor(255, 246, 214).Fade(0.85f));
        }
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Beach);
        set.Named("shore-boat", ShoreClay.Boat, -238, Level + 6, -250, 24, 0, -9);
        set.Put(ShoreClay.Fort, 392, Level, -150, -14);
        // Shut and open share place and turn, so swapping them moves only the leaf. The turn of
        // -14 is that of the fort.
        set.Apart("shore-hatch-shut", ShoreClay.IronHatch(), 340, Level + ShoreClay.Hatch, -56, -14);
        set.Apart("shore-hatch-open", ShoreClay.IronHatch(64), 340, Level + ShoreClay.Hatch, -56, -14);
        set.Apart("shore-giggler", ShoreClay.Giggler, 424, Level, -20, -26, scale: 0.82f);
        set.Apart("shore-giggler-bent", ShoreClay.GigglerBent, 424, Level, -20, -26, scale: 0.82f);
        set.Named("shore-deckchair", Furniture.DeckChair, 128, Level, -10, 26, scale: 1.4f);
        set.Put(Finds.Cap, 182, Level, 50, 20, scale: 1.5f);
        set.Put(Finds.Soup, 206, Level, 62, 20, scale: 1.4f);
        set.Put(Watercolours.Sheet(30), 120, Level - 46, 12, 26, -24);
        set.Named("shore-castle", ShoreClay.Castle, -44, Level, 84, 8, scale: 1.4f);
        set.Apart("car-at-the-castle", ShoreFinds.Car, -20, Level - 6, 132, 60, scale: 1.05f);
        // The heap and what is left of it: the second has 8 strands and lies 26 further left.
        set.Apart("shore-flotsam", ShoreClay.Weeds(22), -278, Level, 90, -8, scale: 1.2f);
        set.Apart("shore-flotsam-apart", ShoreClay.Weeds(8), -304, Level, 74, -8, scale: 1.2f);
        set.Put(Finds.BottlePost, -226, Level, 120, 40, 0, 68, 1.2f);
        set.Named("shore-stones", ShoreClay.ThreeStones, 118, Level, 150, -4);
        // A flat dark patch for the hole and two mounds beside it. It shares its x with the three
        // stones and lies in front of them.
        set.Apart("sand-dug-up", new(c =>
        {
            c.Ball(ShoreClay.Wet.Lit(-0.2f), new(0, 0, 0), new Vector3(30, 1.4f, 12));
            c.Ball(ShoreClay.Wet, new(38, -2, -4), new Vector3(17, 9, 10));
            c.Ball(ShoreClay.Wet.Lit(0.1f), new(30, -1, 6), new Vector3(12, 5, 8), join: 3);
        }), 118, Level, 186);
        set.Apart("crowbar-in-the-sand", Set.Lying(ShoreFinds.Crowbar, 82), 114, Level - 1, 190, scale: 1.1f);
        set.Put(Finds.Shell, 12, Level, 196, 20, scale: 1.2f);
        set.Named("shore-crab", Finds.Crab, -138, Level, 214, 24, scale: 1.1f);
        set.Named("shore-gull", Machines.Gull, 214, Level, 176, 200, scale: 1.3f);
        set.Named("shore-anchor", Finds.Anchor, -252, Level + 14, 322, 34, 0, -24, 3.4f);
        set.Shape(c =>        // dark and near, so that the sand has an edge
        {
            // Two tufts, around -286 and 270. Blade 1 of the left one stands at x -271.84 and
            // leans by 6; the lean stays between -15 and 15.
            foreach (var (x, wide, count) in new[] { (-286f, 120f, 30), (270, 60, 16) })
                for (var i = 0; i < count; i++)
                {
                    var (at, lean) = (x + i * 0.618f % 1 * wide - wide / 2, i * 7 % 11 * 3f - 15);
                    c.Bend(new Material(new(86, 104, 84), Grain.Cloth).Lit(i % 4 * 0.08f - 0.12f), 1.5f, 0.4f, 0, new(at, Level + 4, 344 + i % 5 * 5), new(at + lean * 0.3f, Level - 20, 344), new(at + lean, Level - 34 - i * 5 % 17, 346));
                }
            for (var i = 0; i < 120; i++)        // nearer still, at both corners
            {
                var at = i * 0.618f % 1;
                // Six in ten blades go to the left corner, from -318 to -138, the others to the
                // right, from 158 to 310. The middle stays free for the view.
                var (x, lean) = (at < 0.6f ? at * 300 - 318 : at * 380 - 70, i * 7 % 17 * 2.6f - 20);
                // Blades get shorter towards the middle: a blade of 46 is about 49 high at x -318
                // and 21 at -138.
                var high = (46 + i * 5 % 29) * MathF.Abs(x) / 300;
                c.Bend(new Material(new(52, 66, 78), Grain.Cloth).Lit(i % 4 * 0.07f), 1.4f, 0.3f, 0, new(x, Level + 40, 474 + i % 5 * 2),
                    new(x + lean * 0.1f, Level + 22 - high * 0.4f, 475), new(x + lean * 0.45f, Level + 11 - high * 0.85f, 476), new(x + lean, Level + 8 - high, 476));
            }
        });
    }

    private static void Beach(Clay c)
    {
        // 60 high with its middle 30 below Level, so the top is exactly at Level. The slab behind
        // overlaps this one by 10 in depth, which leaves no gap between them.
        c.Block(ShoreClay.Sand, new(0, Level + 30, 210), new(1100, 60, 620), 0.05f);
        c.Block(ShoreClay.Sand, new(-60, Level + 30, -240), new(1500, 60, 300), 0.05f, 0.01f);
        for (var i = 0; i < 26; i++)
            c.Ball(ShoreClay.Sand, new(i * 0.618f % 1 * 900 - 450, Level + 3, -300 + i * 0.367f % 1 * 560), new Vector3(50 + i % 4 * 18, 5 + i % 3 * 2, 26), i == 0 ? 0 : 1);
        for (var i = 0; i < 44; i++)        // where the waves end
            c.Ball(ShoreClay.Chalk with { Gloss = 0.1f }, new(-640 + i * 30, Level + 1, -388 + MathF.Sin(i * 0.7f) * 15), new Vector3(20, 3 + i % 3, 9), i == 0 ? 0 : 3);
        // A darker strip along the foam, about 38 nearer to the viewer. The steps of 25 are
        // smaller than the spots, so they run together.
        for (var i = 0; i < 52; i++)
            c.Blush(ShoreClay.Sand, new(160, 128, 104, 190), new(-640 + i * 25, Level, -350 + MathF.Sin(i * 0.6f) * 16), 34);
        // Footprints, left and right by turns: the first at x 330, z 250, the second at 325,
        // 259.6, the third at 304, 243.2.
        for (var i = 0; i < 24; i++)        // she has come from the gate
            c.Blush(ShoreClay.Sand, new(168, 130, 104, 230), new(330 - i * 13 + i % 2 * 8, Level, 250 - i * 3.4f + i % 2 * 13), 5.4f);
    }
}
