using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level25.ShutterClay;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Below the house the road ends at a wall of ribbed steel. A truck lights it up, and on it stand four shadows, as tall as houses.</summary>
internal sealed class ShutterRoom() : WideSet(Centimetre, Above, Far)
{
    private const float Centimetre = 2.05f, Above = 5, Far = 900, Floor = 186, Back = -340, ShutterX = -30, PictureX = 402, PictureY = -112, PictureSize = 1.72f, PillarX = 274, PillarZ = Back + 70, PillarSize = 1.1f;

    private static StageLens Lens => new(Centimetre, Above, Far);

    private static readonly ShutterRoom View = new();
    public static Painting Ground { get; } = View.Background("shutter-hall");
    public static Painting WithoutChair { get; } = View.Background("shutter-hall-without-its-chair", without: "guards-chair");
    public static Painting WithoutSoup { get; } = View.Background("shutter-hall-without-its-soup", without: "guards-soup");
    public static Painting Chair { get; } = View.Detail("guards-chair");
    public static Painting Pillar { get; } = View.Detail("brass-pillar");
    public static Painting Postcard { get; } = View.Detail("postcard-on-the-wall");
    public static Painting Shutter { get; } = View.Part("shutter-down");
    public static Painting Shadows { get; } = View.Part("four-shadows", SKRectI.Inflate(Opening, 8, 8));
    public static Painting Dawn { get; } = View.Part("dawn-in-the-hall", SKRectI.Create(300, 500, 1320, 560));
    public static Painting Friends { get; } = View.Part("four-who-wait");
    public static Painting Truck { get; } = View.Part("truck-before-the-shutter");
    public static Painting Beams { get; } = View.Part("headlight-beams", SKRectI.Create(380, 90, 1060, 930));
    public static Painting TyreTracks { get; } = View.Part("tyres-have-been-here");
    public static Painting TailLights { get; } = View.Part("two-red-lights", SKRectI.Create((int)Bend.X - 40, (int)Bend.Y - 40, 80, 80));
    public static Painting Cupboard { get; } = View.Part("narrow-cupboard");
    public static Painting CupboardLit { get; } = View.Part("narrow-cupboard-asks");
    public static Painting CupboardOpen { get; } = View.Part("narrow-cupboard-open");
    public static Painting DoorUp { get; } = View.Part("door-to-the-stairs");

    /// <summary>The six plates on the wall: as they were found, and with the seventh part of the riddle in place.</summary>
    public static Painting Plates { get; } = View.Part("plates-askew", PictureAt);

    public static Painting Gap { get; } = View.Part("gap-in-the-picture", PictureAt);

    public static readonly SKRectI WindowAt = SKRectI.Create(140, 490, 290, 170), BagAt = SKRectI.Create(250, 736, 136, 136), StairsAt = SKRectI.Create(236, 460, 170, 320), PotAt = SKRectI.Create(1660, 730, 124, 136), CupboardAt = SKRectI.Create(1760, 460, 150, 330),
        ShadowsAt = SKRectI.Create(560, 170, 690, 350);

    /// <summary>Dorric, the octopus, the gorilla and the bird.</summary>
    public static readonly SKRectI[] FriendsAt = [SKRectI.Create(590, 540, 90, 290), SKRectI.Create(690, 630, 200, 200), SKRectI.Create(895, 550, 230, 290), SKRectI.Create(1130, 600, 180, 230)];

    /// <summary>What the shutter closes, in the picture.</summary>
    public static SKRectI Opening
    {
        get
        {
            var (foot, head) = (Lens.Seen(ShutterX - ShutterWide / 2, Floor, Back), Lens.Seen(ShutterX + ShutterWide / 2, Floor - ShutterHigh, Back));
            return new((int)foot.X, (int)head.Y, (int)head.X, (int)foot.Y);
        }
    }

    /// <summary>Six plates in their frame.</summary>
    public static SKRectI PictureAt
    {
        get
        {
            var (middle, size) = (Lens.Seen(PictureX, PictureY, Back + 6), Size(Back + 6) * PictureSize);
            return SKRectI.Round(Paths.Rect(middle.X - 46 * size, middle.Y - 31 * size, 92 * size, 62 * size));
        }
    }

    /// <summary>Where the close-up of the pillar would lie, and its width.</summary>
    public static (int X, int Y, int Wide) PillarFromAfar
    {
        get
        {
            var (foot, size) = (Lens.Seen(PillarX, Floor, PillarZ + Front * PillarSize), Size(PillarZ + Front * PillarSize) * PillarSize / PillarNear.Size);
            return ((int)(foot.X - CloseUp.Width / 2f * size), (int)(foot.Y - (CloseUp.Height / 2f + PillarNear.Foot * PillarNear.Size) * size), (int)(CloseUp.Width * size));
        }
    }

    private static SKPoint Bend => new(Opening.Left + Opening.Width * DawnRoad.LastBend.X, Opening.Top + Opening.Height * DawnRoad.LastBend.Y);

    protected override Finish Finish { get; } = new(new SKColor(40, 18, 70), Contrast: 0.06f, Bloom: 0.55f, Corners: 0.4f);

    private static float Size(float z) => Centimetre * Far / (Far - z);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(152, 128, 193), new(134, 103, 155));
        s.Lamp(560, 800, 260, new(255, 206, 110), 1.7f, reach: 900, size: 40);
        s.Lamp(1620, 90, 300, new(255, 190, 120), 0.9f, reach: 520, size: 60);
        s.Lamp(200, 200, 300, new(130, 130, 255), 0.4f, reach: 700, size: 120);
        s.OnBack(p => DawnRoad.Paint(p, Opening));
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(Flags);
        set.Shape(Wall);
        set.Shape(Frame);
        set.Shape(Ceiling);
        set.Apart("door-to-the-stairs", StairsUp(isOpen: true), -430, Floor, Back + 22);
        set.Put(StairsUp(isOpen: false), -430, Floor, Back + 2);
        set.Apart("shutter-down", ShutterClay.Shutter, ShutterX, Floor, Back);
        set.Named("brass-pillar", ShutterClay.Pillar, PillarX, Floor, PillarZ, scale: PillarSize);
        set.Put(WallFrame, PictureX, PictureY, Back + 6, scale: PictureSize);
        set.Named("postcard-on-the-wall", Card, PictureX + 36, PictureY + 84, Back + 4, 0, 0, 6);
        set.Apart("narrow-cupboard-open", ShutterClay.Cupboard(isOpen: true, isLit: true), 566, Floor, Back + 40, -8, scale: 1.12f);
        set.Apart("narrow-cupboard-asks", ShutterClay.Cupboard(isOpen: false, isLit: true), 566, Floor, Back + 40, -8, scale: 1.12f);
        set.Apart("narrow-cupboard", ShutterClay.Cupboard(isOpen: false, isLit: false), 566, Floor, Back + 40, -8, scale: 1.12f);
        set.Named("guards-chair", GuardsChair, 318, Floor, -130, -28, scale: 1.2f);
        set.Named("guards-soup", new(c =>
        {
            c.Put(StoveWithPot);
            using var ladle = c.At(2, 4 - SoupHigh, 3, -30, 0, 22, 1.5f);
            c.Put(Finds.Ladle);
        }), 418, Floor, -110, scale: 1.24f);
        set.Put(Tyres, 520, Floor, 20);
        set.Apart("four-who-wait", Queue, ShutterX, Floor, -200);
        set.Apart("truck-before-the-shutter", LastTruck.With(isAwake: true, Riders), -398, Floor, 64, 214);
    }

    private static Sculpture Queue { get; } = new(c =>
    {
        foreach (var (who, x, up, turn) in new[] { (Waiting.Dorric, -164f, 0f, 172f), (Waiting.Octopus, -72, 0, 176), (Waiting.Gorilla, 66, 0, 188), (Waiting.Bird, 184, 66, 190) })
            using (c.At(x, -up, 0, turn, scale: 0.9f))
                c.Put(who);
        using var bollard = c.At(184, 0, 0);
        c.Turned(Makings.Dark, "M0 0L19 0L19 -5L0 -5Z", 0.8f);
        for (var i = 0; i < 4; i++)
            c.Turned(i % 2 == 0 ? Yellow : Makings.Dark, FormattableString.Invariant($"M0 {-5 - i * 13}L{13 - i} {-5 - i * 13}L{12 - i} {-18 - i * 13}L0 {-18 - i * 13}Z"), 0.5f);
    });

    /// <summary>Father at his open window, and on the running board her bag.</summary>
    private static void Riders(Clay c)
    {
        using (c.At(-64, -62, -42, 196))
            c.Put(TruckWindow.Father);
        using (c.At(-78, -54, -94, 180, scale: 1.05f))
            c.Put(Bag);
    }

    /// <summary>A guard has sat here and waited for his soup. Of the news he has only read the weather.</summary>
    public static Sculpture GuardsChair { get; } = new(c =>
    {
        c.Put(Furniture.KitchenChair);
        using var seat = c.At(1, -51, 3, -16);
        c.Block(Makings.White.Lit(-0.05f), new(0, -0.8f, 0), new(30, 1.6f, 21), 0.5f);
        c.Block(Makings.Dark, new(0, -1.5f, -6), new(24, 0.6f, 2.4f), 0.2f);
    });

    private static Sculpture Card { get; } = new(c =>
    {
        c.Block(Makings.White, default, new(50, 35, 1), 0.4f);
        using (c.At(0, 0, 1, scale: 0.52f))
            c.Put(CoveInEnamel.Uncut);
        c.Ball(Red, new(0, -15.4f, 2), 1.8f);
    });

    private static Sculpture Tyres { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            using (c.At(i % 2 * 5 - 2, -13 - i * 24, 0, 0, 90))
                c.Ring(new(new(70, 60, 84), Grain.Leather, 1, 0.6f), default, 32, 12);
        using (c.At(4, -72, 0, 24, scale: 1.6f))
            c.Put(Finds.OilCan);
    });

    /// <summary>A small steel door. Once the truck is gone one sees it, and behind it stairs with a pink morning at their end.</summary>
    private static Sculpture StairsUp(bool isOpen) => new(c =>
    {
        c.Case(Tin.Lit(-0.2f), new(0, -104, 0), new(112, 212, 20), 7, 2);
        if (!isOpen)
        {
            c.Block(Locker, new(0, -101, 6), new(96, 198, 6), 2);
            c.Ball(Makings.Brass, new(34, -98, 11), 4);
            return;
        }
        c.Block(new(new(250, 172, 168), Grain.None) { Glow = 0.5f }, new(0, -104, -1), new(98, 200, 2), 0.5f);
        for (var i = 0; i < 9; i++)
            c.Block(Violet.Lit(0.1f + i * 0.06f), new(0, -6 - i * 13, 7 - i * 0.6f), new(98, 13, 2.4f), 0.8f);
        using (c.At(-49, 0, 10, 100))
            c.Block(Locker, new(48, -101, 0), new(96, 198, 5), 2);
    });

    private static void Flags(Clay c)
    {
        for (var i = 0; i < 16; i++)
            for (var row = 0; row < 4; row++)
                c.Block(Violet.Lit((i * 5 + row * 3) % 7 * 0.025f - 0.06f) with { IsMatt = true }, new(i * 84 - 630, Floor + 5, Back + 80 + row * 160), new(83.4f, 10, 159.2f), 1.2f);
        foreach (var x in new[] { ShutterX - 246, ShutterX + 246 })          // the way out is marked
            for (var i = 0; i < 5; i++)
                c.Block(Yellow with { IsMatt = true }, new(x, Floor - 0.6f, Back + 60 + i * 110), new(9, 2, 70), 0.4f);
    }

    private static void Wall(Clay c)
    {
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 11; row++)
                for (var i = 0; i < 6; i++)
                {
                    var (near, wide) = (ShutterWide / 2 + 4, 90f);
                    var from = near + MathF.Max(0, i * wide - row % 2 * wide / 2);
                    var to = near + (i + 1) * wide - row % 2 * wide / 2;
                    c.Block(Violet.Lit((row * 3 + i * 5) % 7 * 0.02f - 0.04f), new(ShutterX + side * (from + to) / 2, Floor - 25 - row * 50, Back - 10), new(to - from - 1, 49, 20), 1.6f);
                }
    }

    private static void Frame(Clay c)
    {
        for (var i = 0; i < 6; i++)
            c.Block(Violet.Lit(i % 3 * 0.03f - 0.05f), new(ShutterX - 225 + i * 90, Floor - ShutterHigh - 62, Back - 10), new(89, 122, 20), 1.6f);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 9; i++)
                c.Block(i % 2 == 0 ? Yellow : Makings.Dark, new(ShutterX + side * (ShutterWide / 2 + 12), Floor - 25 - i * 50, Back + 8), new(26, 49.6f, 26), 2);
        for (var part = 0; part < 2; part++)
            using (c.At(ShutterX + (part - 0.5f) * 290, Floor - ShutterHigh - 26, Back + 16, roll: 90))
                c.Turned(Tin.Lit(-0.2f), "M0 -145L34 -145L34 145L0 145Z", 2);
    }

    private static void Ceiling(Clay c)
    {
        for (var i = 0; i < 7; i++)
            for (var part = 0; part < 4; part++)
                c.Block(Violet.Lit(-0.3f), new(part * 300 - 450, Floor - 540, Back + 20 + i * 60), new(301, 12, 59), 1);
        c.Rod(Makings.Dark, 1.4f, 1.4f, 0, new(PictureX, Floor - 540, Back + 70), new(PictureX, Floor - 448, Back + 70));
        using var shade = c.At(PictureX, Floor - 420, Back + 70);
        c.Turned(Red, "M0 -28L6 -28L34 -2L34 0L0 -2Z", 0.8f);
        c.Ball(Warm with { Glow = 0.9f }, new(0, 0, 0), new Vector3(11, 9, 11));
    }

    protected override void Air(Scenery s)
    {
        s.Apart("four-shadows", () => s.InAir(p => Waiting.OnTheShutter(p, Opening)));
        s.Apart("headlight-beams", () => s.InAir(p =>
        {
            using var floor = Paths.Oval(Paths.Rect(500, 790, 760, 110));
            p.SoftFill(floor, new SKColor(255, 206, 120).Fade(0.2f), 26);
            foreach (var (x, y) in new[] { (560f, 640f), (596, 626) })
            {
                using var beam = Paths.Polygon(new(x, y - 14), new(1220, 230), new(1290, 800), new(x, y + 16));
                p.SoftFill(beam, new SKColor(255, 224, 150).Fade(0.1f), 22);
            }
        }));
        s.Apart("dawn-in-the-hall", () => s.InAir(p =>
        {
            using var floor = Paths.Polygon(new(Opening.Left + 20, Opening.Bottom + 4), new(Opening.Right - 20, Opening.Bottom + 4), new(Opening.Right + 150, 1000), new(Opening.Left - 110, 1000));
            p.SoftFill(floor, new SKColor(255, 176, 130).Fade(0.4f), 20);
            p.Later(q =>
            {
                using var light = Paths.Polygon(new(Opening.Left + 20, Opening.Bottom + 4), new(Opening.Right - 20, Opening.Bottom + 4), new(Opening.Right + 110, 960), new(Opening.Left - 70, 960));
                q.SoftFill(light, new SKColor(255, 176, 130).Fade(0.34f), 24);
            });
        }));
        s.Apart("tyres-have-been-here", () => s.InAir(p =>
        {
            foreach (var (x, low) in new[] { (640f, 420f), (850, 700) })
                for (var i = 0; i < 22; i++)
                {
                    var (at, wide) = (i / 22f, 15 + i * 1.3f);
                    var (left, y) = (x + (low - x) * at * at, Opening.Bottom + 8 + at * 206);
                    using var tread = Paths.Polygon(new(left - wide, y), new(left, y + 5), new(left + wide, y), new(left + wide, y + 4 + at * 4), new(left, y + 9 + at * 4), new(left - wide, y + 4 + at * 4));
                    p.SoftFill(tread, new SKColor(44, 24, 76).Fade(0.55f), 1);
                }
        }));
        s.Apart("two-red-lights", () => s.InAir(p =>
        {
            foreach (var x in new[] { -7f, 7 })
            {
                using var light = Paths.Circle(Bend.X + x, Bend.Y, 3.6f);
                p.SoftFill(light, new SKColor(255, 60, 50), 5);
                p.Fill(light, new SKColor(255, 92, 76));
            }
        }));
        s.InAir(p => p.Copy(EnamelPlates.Right, PictureAt.Left, PictureAt.Top, PictureAt.Width / (float)EnamelPlates.Wide));
        s.Apart("gap-in-the-picture", () => s.InAir(p =>
        {
            var size = PictureAt.Width / 92f;
            using var hole = Paths.Circle(PictureAt.MidX + CoveInEnamel.PlaceOf(1).X * size, PictureAt.MidY + CoveInEnamel.PlaceOf(1).Y * size, CoveInEnamel.Round * size);
            p.Fill(hole, new(38, 26, 58));
            p.Line(hole, new(132, 88, 60), 2.4f);
        }));
        s.Apart("plates-askew", () => s.InAir(p => p.Copy(EnamelPlates.Askew, PictureAt.Left, PictureAt.Top, PictureAt.Width / (float)EnamelPlates.Wide)));
    }
}
