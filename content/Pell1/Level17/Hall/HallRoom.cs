/*
 * Models the pillared hall in clay and gives out its pictures: a background lit by four fires, a
 * dark one, and the pieces that belong to the lit one. Build places the things, Light sets the
 * lamps and Air paints haze; all of them, like Finish, heed isDark, so one model serves both
 * moods. The names asked for with Part must be given to Apart or AtFirst in Build, and those asked
 * for with Detail to Named. Build counts in set units from the middle of the room, while Light,
 * Air and Flames count in points of a 1920 by 1080 picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level17.HallClay;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Four pillars, four hands with a bowl each, and between them somebody large and shy.</summary>
internal sealed class HallRoom(bool isDark = false) : WideSet(centimetre: 1.9f, above: 6, far: 900)
{
    /// <summary>
    /// Height of the floor. Heights grow downwards, so what stands above the floor is subtracted: a
    /// hand at Soil - 176 lies at -8.
    /// </summary>
    private const float Soil = 168;

    /// <summary>Where each pillar stands.</summary>
    private static readonly (float X, float Z)[] Pillars = [(-301, -20), (-160, -130), (160, -130), (290, -20)];

    /// <summary>It leans at his throne.</summary>
    private static readonly Vector3 QuiverAt = new(-112, Soil, -26);

    /// <summary>Where the four fires are in the picture.</summary>
    public static readonly SKPoint[] Flames = [new(355, 446), new(677, 446), new(1248, 446), new(1546, 446)];

    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings that call
    /// it. FallenStones is set further down and is still null here, so no picture may be drawn
    /// before the type is ready.
    /// </summary>
    private static readonly HallRoom View = new();
    public static Painting Ground { get; } = View.Background("hall-of-torches");
    /// <summary>Before its fires burn.</summary>
    public static Painting Unlit { get; } = new HallRoom(isDark: true).Background("hall-before-the-fires");
    /// <summary>
    /// The index is that of Pillars and Flames, which both run from left to right; reorder one and
    /// the others must follow.
    /// </summary>
    public static Painting[] Fires { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"fire-{i}"))];
    public static Painting HighBowl { get; } = View.Detail("high-bowl");
    public static Painting HighFire { get; } = View.Part("high-fire");
    public static Painting Door { get; } = View.Part("high-door");
    public static Painting SlackString { get; } = View.Part("slack-string");
    public static Painting DrawnString { get; } = View.Part("drawn-string");
    public static Painting Weight { get; } = View.Part("weight-from-afar");
    public static Painting Jaguar { get; } = View.Detail("jaguar");
    public static Painting Table { get; } = View.Detail("offering-table");
    public static Painting Quiver { get; } = View.Detail("quiver");
    public static Painting Arrow { get; } = View.Part("arrow-from-afar");
    public static Painting ArrowLeaf { get; } = View.Part("arrow-leaf-from-afar");
    public static Painting Dust { get; } = View.Part("dust-on-the-table");
    public static Painting Basin { get; } = View.Detail("frog-basin");

    /// <summary>One motion of the wheel; after the last one comes the first again.</summary>
    public static Painting[] TinBirds { get; } = [.. Enumerable.Range(0, 6).Select(i => View.Part($"tin-birds-{i}"))];

    /// <summary>
    /// Set by an initialiser, which runs before the base constructor, so it already has its value
    /// if the base asks for it there.
    /// </summary>
    protected override Finish Finish { get; } = isDark ? new(new SKColor(10, 14, 56), Contrast: 0.24f, Bloom: 0.7f, Corners: 0.4f) : new(new SKColor(34, 22, 68), Contrast: 0.08f, Bloom: 0.6f, Corners: 0.3f);

    protected override void Light(Scenery s)
    {
        s.OnBack(p => p.Blend(Whole, new(40, 26, 56), new(70, 46, 60)));
        if (isDark)
        {
            s.Ambient = (new(92, 118, 214), new(90, 114, 196));
            // Cold light from above takes the place of the fires; the small lamps below reach only
            // 100 around each bowl, so the middle stays dim.
            s.Lamp(1010, -420, 520, new(130, 170, 255), 0.9f, reach: 1100, size: 60);
            s.Lamp(236, 560, 130, new(178, 232, 150), 1.2f, reach: 230, size: 90);            // noon stands at the door
            foreach (var bowl in Flames)
                s.Lamp(bowl.X, bowl.Y - 90, 300, new(255, 206, 132), 1.5f, reach: 100, size: 30);
            return;
        }
        s.Ambient = (new(84, 84, 166), new(82, 76, 142));
        // These follow Flames by hand, a little higher and nearer the middle: 355, 446 becomes
        // 392, 420. Moving a flame does not move its lamp here, though it does in the dark hall.
        foreach (var (x, y, z) in new[] { (392f, 420f, 130f), (690, 430, -40), (1228, 430, -40), (1520, 420, 130) })
            s.Lamp(x, y, z + 60, new(255, 172, 88), 1.1f, reach: 470, size: 50);
        s.Lamp(900, 560, 420, new(255, 188, 112), 1.3f, reach: 420, size: 90);           // on the belly of somebody large
        s.Lamp(940, 330, 420, new(255, 214, 150), 1.4f, reach: 330, size: 60);           // and on his face
        s.Lamp(170, 560, 40, new(130, 220, 170), 0.7f, reach: 460, size: 60);
    }

    protected override void Build(Set set)
    {
        set.Reach = 40;
        set.StoneWall(0, Soil, -230, 1600, 560, 62, Wall);
        set.Flags(0, Soil, 60, 1300, 620, 62, Wall.Lit(0.06f), Wall.Lit(-0.32f));
        Doorway(set);
        // The index chooses the pillar and the hand and also names the fire, so it has to agree
        // with Fires.
        foreach (var (i, (x, z)) in Pillars.Index())
        {
            set.Put(Pillar(i), x, Soil, z);
            set.Put(Hand(i), x, Soil - 176, z + 66);
            // The fourth bowl sits one unit lower, at -12 instead of -13, while its fire keeps the
            // height of the others.
            set.Put(Bowl, x, Soil - (i == 3 ? 180 : 181), z + 68);
            set.Apart($"fire-{i}", Fire, x, Soil - 181, z + 68);
        }
        // The archer, both strings and the weight share one origin and one scale. Change them
        // together, or the string leaves the bow and the weight leaves his arm.
        set.Put(HallClay.Archer, -14, Soil, -110, scale: 0.98f);
        AtFirst(set, "slack-string", HallClay.String(isDrawn: false), -14, Soil, -110, scale: 0.98f);
        set.Apart("drawn-string", HallClay.String(isDrawn: true), -14, Soil, -110, scale: 0.98f);
        set.Apart("weight-from-afar", HallClay.WeightOnHisArm, -14, Soil, -110, scale: 0.98f);
        // Plain Quiver would mean the painting declared above, hence the longer name. Case, arrow
        // and leaf share QuiverAt and the scale so that they fit into each other.
        set.Named("quiver", Level17.Quiver.Case, QuiverAt.X, QuiverAt.Y, QuiverAt.Z, scale: 1.6f);
        AtFirst(set, "arrow-from-afar", Level17.Quiver.ArrowInside, QuiverAt.X, QuiverAt.Y, QuiverAt.Z, scale: 1.6f);
        AtFirst(set, "arrow-leaf-from-afar", Level17.Quiver.LeafOnTip, QuiverAt.X, QuiverAt.Y, QuiverAt.Z, scale: 1.6f);
        set.Put(HallClay.Medallion, -267, Soil - 150, -222, scale: 1.06f);
        // Eight units before the medallion, as in the close view, and with its mouth shut; the
        // open mouth is laid over it from there.
        set.Named("jaguar", new(c => HallClay.Jaguar(c, isOpen: false)), -267, Soil - 150, -214, scale: 1.06f);
        set.Named("offering-table", new(c =>
        {
            // The foot reaches from 0 up to -40 and the slab from -39 to -53, so they overlap by
            // one and no gap shows. The finds stand at -53, on top of the slab.
            c.Block(Pale.Lit(-0.1f), new(0, -20, 0), new(66, 40, 36), 4);
            c.Block(Pale, new(0, -46, 0), new(112, 14, 58), 4);
            // Half of 40 puts the rings 20 to each side, and 18 is half the depth of the foot, so
            // they lie on its front.
            foreach (var x in new[] { -40, 40 })
                c.Ring(Line, new(x * 0.5f, -20, 18), 8, 1.6f);
            foreach (var (thing, x, z) in new[] { (Finds.Pear, -28f, -6f), (Finds.Candlestick, 34, -6), (CampFinds.EnamelMug, -12, 12), (Finds.Shell, 32, 14) })
                using (c.At(x, -53, z, x, scale: 0.85f))
                    c.Put(thing);
        }), -196, Soil, 96, 10);
        // Place and turn repeat those of the table. The felt is centred on the table top at -53,
        // and its 50 by 25 stays inside the slab's half size of 56 by 29.
        AtFirst(set, "dust-on-the-table", new(c =>
        {
            Material felt = new(new(214, 204, 190), Grain.Plaster, 1, 0.6f) { IsMatt = true };
            c.Ball(felt, new(0, -53, 0), new Vector3(50, 5, 25));
            c.Ball(felt, new(14, -55, 4), new Vector3(8, 8, 7), 5);
        }), -196, Soil, 96, 10);
        set.Named("frog-basin", new(c =>
        {
            c.Turned(Pale.Lit(-0.06f), "M0 0L26 0L18 -18L22 -28L0 -28Z", 2);
            using (c.At(0, -63, 0, scale: FrogBasin.FromAfar))
                c.Put(FrogBasin.Pond);
        }), 186, Soil, 100);
        // The high bowl on its chains
        set.Named("high-bowl", Bowl, 226, -114, -74, scale: 0.9f);
        // The chains are given in room units, not from the bowl, so 226 and -74 must be changed
        // here too when the bowl moves.
        set.Shape(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Chain(Bronze, 3, new(226 + side * 17, -126, -74), new(226 + side * 26, -350, -74));
        });
        set.Apart("high-fire", Fire, 226, -114, -74, scale: 0.9f);
        // The steps run from 0 to 37.5. A seventh would be 45, so the loop closes smoothly only if
        // the birds look the same there as at 0. The count must match TinBirds.
        for (var i = 0; i < 6; i++)
            set.Apart($"tin-birds-{i}", HallClay.TinBirds(i * 7.5f), 226, -196, -74, scale: 1.15f);
    }

    /// <summary>What changes later, but stands there in the dark.</summary>
    private void AtFirst(Set set, string name, Sculpture thing, float x, float y, float z, float turn = 0, float scale = 1)
    {
        // The dark hall is asked for its background alone, so the thing has to be part of that
        // picture. In the lit hall it stays a piece of its own, which can be taken away.
        if (isDark)
            set.Put(thing, x, y, z, turn, scale: scale);
        else
            set.Apart(name, thing, x, y, z, turn, scale: scale);
    }

    /// <summary>Warm air round each fire, and a vault that none of them reaches.</summary>
    protected override void Air(Scenery s)
    {
        // Placed below the lower edge at 1080, so the picture cuts off the foot of the heap. Both
        // halls get it, as it comes before the choice.
        s.OnBack(p => p.PutAt(FallenStones, 150, 1120, 3.9f, Footing.Free));
        if (isDark)
        {
            s.InAir(DarkAir);
            return;
        }
        s.OnBack(p => p.Later(q =>
        {
            // The shadow of the vault thins out to nothing at 420, just above the flames at 446,
            // and so does not dull them.
            q.Blend(new SKRect(0, 0, 1920, 420), new SKColor(20, 14, 48).Fade(0.7f), new SKColor(20, 14, 48).Fade(0));
            foreach (var fire in Flames)
            {
                q.Glow(fire.X, fire.Y, 330, new(255, 150, 66), 0.34f);
                q.Glow(fire.X, fire.Y, 130, new(255, 206, 120), 0.4f);
            }
        }));
        s.InAir(p => p.Blend(new SKRect(0, 800, 1920, 1080), new SKColor(20, 14, 48).Fade(0), new SKColor(20, 14, 48).Fade(0.44f)));
    }

    /// <summary>Day has found two gaps in the roof. It shows four bowls of oil and the ways, and nobody.</summary>
    private static void DarkAir(Painter p)
    {
        // The ovals share one centre and lie over each other: there 0.92 * 0.6 * 0.2 leaves only
        // about a tenth of what is behind.
        foreach (var (wide, high, dark) in new[] { (1050f, 980f, 0.08f), (760, 860, 0.4f), (540, 740, 0.8f) })        // the nearer to him, the darker
            using (var night = Paths.Oval(Paths.Rect(985 - wide / 2, 490 - high / 2, wide, high)))
                p.SoftFill(night, new SKColor(9, 12, 42).Fade(dark), 90);
        // Both shafts begin 60 above the picture and end 60 below it, which keeps their blurred
        // ends out of sight. They widen from 60 to 170 and 160.
        foreach (var shaft in new[] { "M690 -60L750 -60L640 1140L470 1140Z", "M1210 -60L1270 -60L1400 1140L1240 1140Z" })
            using (var light = Paths.Parse(shaft))
                p.SoftFill(light, new SKColor(140, 176, 255).Fade(0.17f), 24);
        // Drawn after the darkness, or the ovals would swallow these faint lines.
        foreach (var edge in new[] { "M838 430C812 330 866 264 934 262C1002 262 1056 328 1034 428", "M826 470C784 484 764 520 762 560", "M1046 470C1084 480 1104 510 1110 548" })        // a head, and shoulders as wide as a door
            using (var rim = Paths.Parse(edge))
                p.SoftLine(rim, new SKColor(150, 184, 255).Fade(0.16f), 8, 6);
        p.Glow(236, 580, 340, new(150, 214, 140), 0.3f);
        foreach (var bowl in Flames)
        {
            p.Glow(bowl.X, bowl.Y + 40, 130, new(255, 196, 116), 0.3f);
            // The oil lies under the point of the flame: for a flame at 446 it spans 491 to 498.
            using var oil = Paths.Oval(new SKRect(bowl.X - 26, bowl.Y + 45, bowl.X + 26, bowl.Y + 52));
            p.SoftFill(oil, new SKColor(255, 214, 140).Fade(0.8f), 3);
        }
    }

    /// <summary>A throne for somebody smaller has fallen over long ago, and something grows on it.</summary>
    private static Sculpture FallenStones { get; } = new Sculpture(c =>
    {
        var (stone, green) = (Wall.Of(new(104, 78, 84)), new SKColor(30, 66, 64));
        // A place holds only inside its using, so each stone and bush is set from the origin of
        // the heap and not from the stone before it.
        using (c.At(-30, -24, 0, 16, 0, 9))
        {
            c.Block(stone, default, new(96, 46, 60), 5);
            foreach (var x in new[] { -24, 20 })
                c.Ring(Line, new(x, 0, 30), 12, 2);
        }
        using (c.At(52, -12, 16, -24, 0, -14))
            c.Block(stone.Lit(0.1f), default, new(54, 30, 44), 5);
        using (c.At(96, 4, 10))
            c.Put(RuinClay.Bush(5, 11, green));
        using (c.At(24, 4, 44, 90, scale: 0.8f))
            c.Put(RuinClay.Bush(2, 11, green));
    }).Seen(0, 10);

    private static void Forest(Clay c, float wide, float high)
    {
        c.Block(Far(52, 116, 88), new(0, -high / 2, 0), new(wide, high, 6), 1);
        // The beam hangs from the top and ends a fifth above the ground: with a height of 210,
        // from -210 to -42.
        c.Block(Far(176, 214, 120), new(8, -high * 0.6f, 1), new(15, high * 0.8f, 6), 5);               // a beam between two trunks
        foreach (var (at, thick) in new[] { (-24f, 9f), (28, 7) })
            c.Rod(Far(38, 70, 62), thick, thick * 0.7f, 0, new(at, 0, 1), new(at * 0.9f, -high, 1));
    }

    /// <summary>The court: a wall with teeth, and the sky above it.</summary>
    private static void Noon(Clay c, float wide, float high)
    {
        // Each layer stands a little further forward than what it covers, from 0 for the sky to 4
        // for the leaves; at equal depth they would cut into each other.
        c.Block(Far(142, 204, 214), new(0, -high / 2, 0), new(wide, high, 6), 1);
        c.Block(Far(222, 206, 164), new(0, -78, 1), new(wide, 92, 6), 1);
        // The teeth are 19 wide and 32 apart, which leaves gaps of 13. They reach down to -121,
        // three units into the wall that ends at -124.
        for (var i = -1; i <= 1; i++)
            c.Block(Far(222, 206, 164), new(i * 32, -130, 1), new(19, 18, 6), 1);
        c.Block(Far(240, 226, 186), new(0, -18, 2), new(wide, 36, 6), 1);
        c.Block(Far(74, 158, 198), new(-14, -20, 3), new(46, 10, 6), 2);
        foreach (var (x, y, size) in new[] { (34f, -60f, 17f), (24, -40, 13), (38, -86, 11) })
            c.Ball(Far(82, 150, 84), new(x, y, 4), new Vector3(size, size, 4));
    }

    /// <summary>
    /// Without grain and with a glow of its own, the outside looks like daylight and depends less
    /// on the lamps of the hall.
    /// </summary>
    private static Material Far(byte red, byte green, byte blue) => new(new(red, green, blue), Grain.None) { Glow = 0.34f };

    /// <summary>At the left green noon, where she came in. At the right a door as high as a house, and without a handle.</summary>
    private void Doorway(Set set)
    {
        set.Shape(c =>
        {
            foreach (var (x, wide, high) in new[] { (-470f, 88f, 210f), (462, 92, 280) })
            {
                using (c.At(x, Soil, -224))
                    if (x < 0)
                        Forest(c, wide, high);
                    else
                        Noon(c, wide, high);
                // Each post covers the edge of the view by 2: at the left, half the width is 44
                // and the post runs from 42 to 62. It rises 12 above the view, so the lintel,
                // which starts at 5 above, sits over its end.
                foreach (var side in new[] { -1, 1 })
                    c.Block(Pale.Lit(-0.1f), new(x + side * (wide / 2 + 8), Soil - high / 2 - 6, -214), new(20, high + 12, 30), 4);
                c.Block(Pale.Lit(-0.04f), new(x, Soil - high - 18, -212), new(wide + 54, 26, 36), 4);
            }
        });
        set.Put(RuinClay.Bush(2, 12), -474, Soil, -214, scale: 1.7f);
        // The leaf is 90 wide in an opening of 92 and stands before the court, which shows only
        // once this piece is gone. In the dark hall it is part of the picture.
        AtFirst(set, "high-door", new(c =>
        {
            c.Block(Pale.Lit(-0.16f), new(0, -140, 0), new(90, 282, 10), 3);
            c.Rod(Line, 1.6f, 1.6f, 0, new(0, -4, 5), new(0, -276, 5));
            for (var i = 0; i < 4; i++)
                foreach (var side in new[] { -1, 1 })
                    c.Ring(Line, new(side * 21, -52 - i * 58, 5), 13, 1.7f);
        }), 462, Soil, -216);
    }
}
