using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Hot, round, and lit by a mouth. Under a vault of sooty boards stands a boiler like a teapot for giants.</summary>
internal sealed class BoilerHutRoom() : WideSet(centimetre: 2.8f, above: 6, far: 900)
{
    private const float Level = 104, Wide = 400, High = 312, Back = -200;

    private static readonly Vector3 Boiler = new(-14, Level, -84), Closet = new(222, Level, -166), Locker = new(-168, Level, -172);

    private static readonly BoilerHutRoom View = new();
    public static Painting Ground { get; } = View.Background("boiler-hut");
    public static Painting ClosetShut { get; } = View.Part("closet-shut");
    public static Painting ClosetOpen { get; } = View.Part("closet-open");
    public static Painting Box { get; } = View.Part("box-on-the-bicycle");
    public static Painting Glove { get; } = View.Part("glove-on-the-pot");
    public static Painting Frost { get; } = View.Part("frost-on-the-window");
    public static Painting Parka { get; } = View.Detail("parka-on-its-hook");
    public static Painting Toolbox { get; } = View.Part("toolbox-in-the-closet");
    public static Painting ToolboxOpen { get; } = View.Part("toolbox-stands-open");
    public static Painting Bicycle { get; } = View.Detail("exercise-bicycle");
    public static Painting LockerShut { get; } = View.Part("grey-locker");
    public static Painting LockerOpen { get; } = View.Part("locker-stands-open");
    public static Painting Pot { get; } = View.Detail("warm-soup-pot");
    public static Painting Grate { get; } = View.Detail("grate-in-the-floor");
    public static Painting Glow { get; } = View.Part("glow-of-the-boiler");
    public static Painting Cat { get; } = View.Detail("cat-by-the-boiler");

    protected override Finish Finish { get; } = new(new SKColor(38, 22, 62), Contrast: 0.2f, Bloom: 0.56f, Corners: 0.44f);

    /// <summary>What a close-up has behind it, from a place of the hut on.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.4f)
    {
        p.BlurredAround(Ground, x, y, scale);
        using var all = Paths.Box(new SKRect(0, 0, CloseUp.Width, CloseUp.Height));
        p.Shining(all, 0.8f);
        p.Fill(all, new SKColor(70, 44, 66).Fade(0.3f));
    }

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(144, 138, 176), new(126, 112, 146));
        s.Lamp(930, 800, 420, new(255, 150, 80), 0.82f, reach: 900, size: 70);
        s.Lamp(330, 480, 460, new(150, 190, 255), 0.95f, reach: 760, size: 90);
        s.Lamp(1040, 330, 820, new(255, 210, 184), 0.72f, reach: 1300, size: 120);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 300, 1920, 640), new(120, 120, 190), new(206, 140, 150), new(238, 178, 112));
            p.Blend(new SKRect(0, 630, 1920, 1080), new(150, 168, 214), new(112, 132, 190));
            Lit(p, Whole, 0.55f);
        });
    }

    protected override void Air(Scenery s) => s.Apart("glow-of-the-boiler", p => p.Glow(926, 690, 260, new(255, 150, 70), 0.32f));

    protected override void Build(Set set)
    {
        set.Reach = 17;
        set.Shape(Vault);
        set.Shape(EndWall);
        set.Shape(c =>
        {
            // Flags of the floor, warm underfoot.
            c.Block(new(new(70, 52, 66), Grain.None), new(0, Level + 14, 100), new(1300, 10, 660), 1);
            for (var row = 0; row < 9; row++)
                for (var i = -7; i <= 7; i++)
                    c.Block(new(new SKColor(150, 118, 116).Lit((row * 5 + i * 3) % 7 * 0.025f), Grain.Stone, 1.2f) { IsMatt = true }, new(i * 78 + row % 2 * 39, Level + 4, Back + 30 + row * 60), new(76.6f, 8, 58.6f), 1.4f);
        });
        set.Apart("frost-on-the-window", new(c =>
        {
            c.Block(new(new(206, 226, 240), Grain.Plaster, 1, 0.6f), default, new(72, 51, 2), 1);
            for (var i = 0; i < 14; i++)
                using (c.At(i * 23 % 64 - 32, i * 37 % 42 - 21, 1.4f, roll: i * 47))
                    c.Cut(Makings.White, Makings.Cog(6, 0.7f, 5 + i % 3 * 1.6f, 0.05f), 0.8f, 0.1f);
        }), Locker.X, Level - 164, Back + 18);
        set.Apart("grey-locker", HutClay.Locker, Locker.X, Locker.Y, Locker.Z, 4);
        set.Apart("locker-stands-open", HutClay.LockerOpen, Locker.X, Locker.Y, Locker.Z, 4);
        set.Put(HutClay.Closet, Closet.X, Closet.Y, Closet.Z, -5);
        set.Named("parka-on-its-hook", HutClay.Parka, Closet.X - 58, Level - 52, Closet.Z + 8, -5);
        set.Apart("toolbox-in-the-closet", HutClay.Toolbox, Closet.X - 58, Level - 5, Closet.Z + 8, -5, scale: 1.02f);
        set.Apart("toolbox-stands-open", HutClay.ToolboxOpen, Closet.X - 58, Level - 5, Closet.Z + 8, -5, scale: 1.02f);
        set.Named("exercise-bicycle", HutClay.Bicycle, Closet.X + 32, Level - 5, Closet.Z + 10, -5, scale: 1.12f);
        set.Apart("box-on-the-bicycle", HutFinds.BoxAsleep, Closet.X + 32 + HutClay.BoxAt.X * 1.1f, Level - 5 + HutClay.BoxAt.Y * 1.12f, Closet.Z + 20, -5, scale: 1.1f);
        set.Apart("closet-open", HutClay.ClosetOpen, Closet.X, Closet.Y, Closet.Z, -5);
        set.Apart("closet-shut", HutClay.ClosetShut, Closet.X, Closet.Y, Closet.Z, -5);
        set.Put(HutClay.Boiler, Boiler.X, Boiler.Y, Boiler.Z);
        var shelf = Boiler + HutClay.Shelf;
        set.Named("warm-soup-pot", Finds.Pot, shelf.X, shelf.Y, shelf.Z, 10, scale: 1.9f);
        set.Apart("glove-on-the-pot", HutFinds.OvenGlove, shelf.X + 20, shelf.Y + 4, shelf.Z + 16, 16, 0, 172, 0.9f);
        set.Put(HutClay.FirewoodBox, -238, Level, -20, 24);
        set.Named("cat-by-the-boiler", Critter.Cat.SittingAnd(asleep: true), -118, Level, 22, 30, scale: 1.2f);
        set.Named("grate-in-the-floor", HutClay.Grate, 84, Level + 1, 92);
        set.Put(Finds.Bucket, -180, Level, 96, 20, scale: 1.7f);
        set.Put(Finds.Shovel, -292, Level, 44, 10, -8, 8, 2.4f);
        set.Put(Finds.Books, 226, Level, 76, -24, scale: 1.6f);        // whoever feeds the fire reads here
        set.Put(Finds.Mug, 188, Level, 84, 30, scale: 1.5f);
        set.Put(Finds.Boot, 284, Level, 20, -60, scale: 1.2f);
        set.Put(Finds.Boot, 305, Level, 30, -80, scale: 1.2f);
    }

    /// <summary>Boards from wall to wall over iron hoops.</summary>
    private static void Vault(Clay c)
    {
        const int boards = 26;
        for (var i = 0; i < boards; i++)
        {
            var ((sin, cos), (after, next)) = (MathF.SinCos(i * MathF.PI / boards), MathF.SinCos((i + 1) * MathF.PI / boards));
            Vector2 from = new(-cos * Wide, -sin * High), to = new(-next * Wide, -after * High);
            var middle = (from + to) / 2;
            using (c.At(middle.X, Level + middle.Y, 120, roll: MathF.Atan2(to.Y - from.Y, to.X - from.X) * 57.3f))
                c.Block(HutClay.Boards.Lit(i % 3 * 0.06f - 0.16f), new(0, -6, 0), new(Vector2.Distance(from, to) + 1, 10, 640), 0.8f);
        }
        foreach (var z in new[] { Back + 10, -110, 60 })
            c.Rod(HutClay.Copper.Lit(-0.2f), z < -150 ? 13 : 8, z < -150 ? 13 : 8, 0, [.. Enumerable.Range(0, 25).Select(i => MathF.SinCos(i * MathF.PI / 24)).Select(at => new Vector3(-at.Cos * (Wide - 6), Level - at.Sin * (High - 6), z))]);
    }

    /// <summary>Tiles below, boards above, a door that stands open to the ice, and a window that doesn't want to.</summary>
    private static void EndWall(Clay c)
    {
        const float door = -272, window = -168;
        using var there = c.At(0, Level, Back);
        var arch = FormattableString.Invariant($"M{-Wide} 2C{-Wide} {-High * 1.33f} {Wide} {-High * 1.33f} {Wide} 2Z");
        c.Cut(new(new(66, 92, 122), Grain.None), arch, 10, 0.6f);
        using (c.At(door, 0, 0))
            c.Cut(HutClay.Boards, "M-38 4L-38 -124C-38 -168 38 -168 38 -124L38 4Z", 40, 0.4f, cut: true);
        for (var i = -8; i <= 8; i++)
            c.Rod(new(new(34, 46, 70), Grain.None), 0.9f, 0.9f, 0, new(i * 44 + 22, MathF.Abs(i * 44 + 22 - door) < 44 ? -166 : -96, 5.4f), new(i * 44 + 22, -MathF.Sqrt(1 - MathF.Pow((i * 44 + 22) / (Wide + 2), 2)) * High, 5.4f));
        for (var row = 0; row < 4; row++)
            for (var i = -13; i <= 13; i++)
                if (MathF.Abs(i * 28 + row % 2 * 14 - door) > 52)
                    c.Block(HutClay.Teal.Lit((i * 5 + row * 3 + 60) % 7 * 0.03f - 0.06f), new(i * 28 + row % 2 * 14, -12 - row * 23, 6), new(26.8f, 21.8f, 4), 1);
        using (c.At(door, 0, 6))
        {
            foreach (var side in new[] { -1, 1 })
                c.Rod(HutClay.Copper, 4, 4, 0, new(side * 41, 0, 2), new(side * 41, -124, 2));
            c.Bend(HutClay.Copper, 4, 4, 0, new(-41, -124, 2), new(-32, -152, 2), new(0, -163, 2), new(32, -152, 2), new(41, -124, 2));
            using (c.At(-40, 0, 4, -104))
            {
                c.Block(StationLight.Honey, new(36, -72, 0), new(70, 140, 5), 2);
                c.Ball(Material.Brass, new(64, -66, 4), 3);
            }
        }
        using (c.At(window, -164, 6))
        {
            c.Block(HutClay.Copper, default, new(86, 65, 6), 3);
            c.Block(new(new(214, 196, 190), Grain.None) { Glow = 0.25f }, new(0, 0, 1), new(72, 51, 6), 1);
        }
        c.Block(new(new(188, 200, 226), Grain.Plaster), new(door, 6, -60), new(140, 10, 100), 1);
    }
}
