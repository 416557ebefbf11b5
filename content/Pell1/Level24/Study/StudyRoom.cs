using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Below the hat: a telescope as long as a bus bows down to a slit in the wall, like a heron that drinks.</summary>
internal sealed class StudyRoom() : WideSet(Centimetre, above: 7, far: 900)
{
    private const float Centimetre = 2.2f, Floor = 176, Radius = 560, Middle = 250, Panel = 8, Sill = 104;

    private static readonly StudyRoom View = new();
    public static Painting Ground { get; } = View.Background("study");
    public static Painting Telescope { get; } = View.Detail("great-telescope");
    public static Painting Bottles { get; } = View.Detail("six-seas");
    public static Painting Letters { get; } = View.Part("letters-in-the-basket");
    public static Painting PlanetsStill { get; } = View.Part("planets-stuck");
    public static Painting PlanetsTurned { get; } = View.Part("planets-turned");
    public static Painting Door { get; } = View.Part("corridor-door");
    public static Painting LetterPlate { get; } = View.Part("letters-on-the-corridor-door");

    /// <summary>Where they are to be touched. Their shadows reach farther.</summary>
    public static readonly SKRectI ChartAt = SKRectI.Create(385, 365, 268, 212), BasketAt = SKRectI.Create(314, 815, 126, 165), DoorAt = SKRectI.Create(1530, 412, 205, 425);

    protected override Finish Finish { get; } = new(new SKColor(14, 30, 44), Contrast: 0.08f, Bloom: 0.56f, Corners: 0.28f);

    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(216, 226, 244), new(200, 200, 216));
        s.Lamp(480, 600, 190, new(255, 208, 136), 2.3f, reach: 820, size: 60);
        s.Lamp(800, 260, -60, new(150, 176, 255), 1.1f, reach: 800, size: 120);
        s.Lamp(1500, 120, 500, new(255, 206, 150), 0.5f, reach: 1100, size: 160);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 430), new(14, 18, 60), new(34, 44, 108), new(84, 98, 168));
            p.Stars(new SKRect(500, 0, 1000, 520), 150, p.Dice(Whole));
            p.Blend(new SKRect(0, 430, 1920, 1080), new(84, 104, 170), new(30, 42, 92));
            Ridge(p, new(44, 54, 106), new(20, 26, 66), 700, (500, 520), (600, 500), (680, 524), (760, 530), (900, 500), (1000, 470));
            Lit(p, Whole, 0.9f);
            p.PutAt(Machines.Lighthouse.Seen(10, 4), 688, 536, 0.7f, Footing.Free);
            p.Later(q => q.Glow(688, 470, 54, new(255, 214, 130), 0.7f));
        });
    }

    /// <summary>Works from the foot of the wall, facing the room.</summary>
    private static Clay.Restore AtWall(Clay c, float angle, float high = 0, float before = 0)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return c.At(sin * (Radius - before), Floor - high, Middle - cos * (Radius - before), -angle);
    }

    private static void OnWall(Set set, string name, Sculpture thing, float angle, float high, float before, bool isApart = false)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var (x, z) = (sin * (Radius - before), Middle - cos * (Radius - before));
        if (isApart)
            set.Apart(name, thing, x, Floor - high, z, -angle);
        else
            set.Named(name, thing, x, Floor - high, z, -angle);
    }

    private const float DoorAngle = 41, DoorHigh = 208, ShelfAngle = 23;

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(Boards);
        set.Shape(Wall);
        set.Shape(Passage);
        OnWall(set, "way-out", LandingClay.HouseDoor, -43, 0, 2);
        OnWall(set, "star-chart", StudyClay.Chart, -27, 186, 12);
        OnWall(set, "corridor-door", StudyClay.Door, DoorAngle, 0, 8, isApart: true);
        OnWall(set, "letters-on-the-corridor-door", StudyClay.LetterPlate, DoorAngle, 0, 8, isApart: true);
        OnWall(set, "six-seas", new(c => Shelf(c, 6)), ShelfAngle, 130, 18);
        set.Named("great-telescope", new(c => StudyClay.Telescope(c, new(96, Floor - 372, -70), new(-96, Floor - 214, -330))), 0, 0, 0);
        set.Shape(Mount);
        set.Shape(Steps);
        set.Put(new(c =>
        {
            c.Put(StudyClay.Desk);
            using (c.At(-54, -78, -6, scale: 1.25f))
                c.Put(StudyClay.Lamp);
            using (c.At(58, -78, -8, 10, scale: 0.3f))
                c.Put(Machines.Lighthouse);
        }), -236, Floor, -96, 14);
        set.Put(StudyClay.Basket, -250, Floor, 66, scale: 1.16f);
        set.Shape(c =>        // thirty, and not all of them have hit the basket
        {
            foreach (var (i, (x, z)) in new[] { (-196f, 96f), (-168, 62), (-214, 138), (-128, 148), (-150, 6), (70, 128) }.Index())
                StudyClay.Crumpled(c, new(x, Floor - 9, z), 10, i);
        });
        set.Apart("letters-in-the-basket", new(c => StudyClay.Heap(c, 13)), -250, Floor, 66, scale: 1.16f);
        set.Shape(c =>
        {
            using (c.At(-62, Floor - Table, 78))
                StudyClay.PlanetTable(c, 42, Table);
        });
        set.Apart("planets-turned", Orrery(1, hasKey: false), -62, Floor - Table, 78, scale: 1.2f);
        set.Apart("planets-stuck", Orrery(0, hasKey: true), -62, Floor - Table, 78, scale: 1.2f);
    }

    private const float Table = 66;

    private static Sculpture Orrery(float turn, bool hasKey) => new(c =>
    {
        c.Put(StudyClay.PlanetStand);
        c.Put(StudyClay.Planets(turn, hasKey));
    });

    private static void Boards(Clay c)
    {
        for (var row = 0; row < 11; row++)
            for (var i = -6; i < 6; i++)
                c.Block(StudyClay.Wood.Lit((row * 3 + i * 5 + 60) % 7 * 0.03f - 0.1f) with { IsMatt = true }, new(i * 92 + 46 + row % 2 * 40, Floor + 6, -330 + row * 58), new(91, 12, 57), 0.8f);
        using var rug = c.At(10, Floor, 10);
        c.Turned(StudyClay.Carpet, "M0 0L250 0L250 -2L0 -2Z", 0.8f);
        c.Hoop(Material.Brass.Lit(-0.1f) with { Gloss = 0, Grain = Grain.Cloth }, -2, 230, 3);
        c.Hoop(StudyClay.Night, -2, 206, 5);
    }

    private static void Wall(Clay c)
    {
        for (var angle = -56f; angle <= 56; angle += Panel)
        {
            var (from, to) = angle == 48 ? (-14f, 39f) : (-39, 39);       // the corridor's door needs some room
            var isOpen = angle is -16 or -8;
            var high = isOpen ? Sill : 262;
            using (AtWall(c, angle))
            {
                var panel = StudyClay.Panel.Lit(angle % 16 == 0 ? 0.03f : -0.02f);
                if (angle >= 40)
                    c.Block(panel, new(0, -(high + DoorHigh) / 2, -6), new(78, high - DoorHigh, 12), 1);
                c.Block(StudyClay.Wood, new(0, -high, 2), new(79, 9, 22), 2);
                if (angle != 40)
                {
                    c.Block(panel, new((from + to) / 2, -high / 2, -6), new(to - from, high, 12), 1);
                    c.Block(StudyClay.Panel.Lit(0.12f), new((from + to) / 2, -52, 1), new(to - from - 18, 70, 3), 1.6f);
                    if (!isOpen)
                        c.Block(StudyClay.Panel.Lit(0.08f), new((from + to) / 2, -178, 1), new(to - from - 18, 142, 3), 1.6f);
                    c.Block(StudyClay.Wood, new((from + to) / 2, -7, 3), new(to - from + 1, 14, 8), 2);
                }
            }
            if (isOpen)
                continue;
            var (up, before, wide) = (262f, 0f, 78f);
            for (var tier = 0; tier < 3; tier++)
            {
                var nod = 20 + tier * 24;
                var (sin, cos) = MathF.SinCos(nod * MathF.PI / 180);
                using (AtWall(c, angle, up, before))
                using (c.At(0, 0, 0, nod: nod))
                {
                    c.Block(StudyClay.Dome.Lit(tier * -0.06f + (angle % 16 == 0 ? 0.03f : 0)), new(0, -54, -6), new(wide, 110, 10), 1);
                    c.Rod(StudyClay.Copper, 3, 3, 0, new(wide / 2, 0, 1), new(wide / 2 - 4, -110, 1));
                }
                (up, before, wide) = (up + 108 * cos, before + 108 * sin, wide - 4 - tier * 5);
            }
        }
        foreach (var angle in new[] { -20.4f, -3.6f })        // the edges of the slit
            using (AtWall(c, angle, Sill, 4))
                c.Bend(StudyClay.Copper, 6, 5, 0, new(0, 0, 0), new(0, -158, 0), new(0, -270, 44), new(0, -360, 130));
    }

    /// <summary>Behind the iron door the corridor goes on, with its table and its balloons for nobody. The door has swung into it.</summary>
    private static void Passage(Clay c)
    {
        using var place = AtWall(c, DoorAngle, 0, 4);
        Doorway.Frame(c, StudyClay.Wood.Lit(-0.1f), 96, DoorHigh);
        using var sill = c.At(0, 0, -9);
        var cream = CorridorClay.Cream with { Glow = 0.1f };
        Doorway.Room(c, cream, new(new(142, 96, 74), Grain.Wood, 1, 0.5f), wide: 330, high: 236, deep: 230, left: -250);
        c.Block(CorridorClay.Ink with { Glow = 0.06f }, new(-85, -44, -225), new(326, 88, 6), 1);
        c.Rod(CorridorClay.Raspberry, 3.4f, 3.4f, 0, new(-246, -92, -221), new(76, -92, -221));
        using (c.At(-38, 0, -150))
            c.Put(CorridorClay.BirthdayTable);
        for (var i = 0; i < 13; i++)
            using (c.At(i * 20 - 150, -206 + MathF.Pow(i - 6, 2) * -0.7f, -100, i % 2 * 80))
                c.Ring(i % 3 == 0 ? CorridorClay.Linen : i % 3 == 1 ? CorridorClay.Raspberry : CorridorClay.Gold, default, 9, 1.8f);
        c.Ball(new(new(255, 232, 176), Grain.None) { Glow = 1 }, new(-38, -190, -130), new Vector3(9, 11, 9));
        using var leaf = c.At(-50, 0, 0, 86);
        using (c.At(52, 0, 0))
            c.Put(StudyClay.Door);
    }

    private static void Shelf(Clay c, int bottles)
    {
        foreach (var y in new[] { 0f, -46 })
        {
            c.Block(StudyClay.Wood.Lit(0.1f), new(0, y, 0), new(98, 5, 24), 1.4f);
            foreach (var x in new[] { -40f, 40 })
                c.Rod(Material.Brass, 1.8f, 1.8f, 0, new(x, y + 2, 8), new(x, y + 14, -12));
        }
        for (var i = 0; i < bottles; i++)
            using (c.At(i < 4 ? i * 23 - 34.5f : i * 26 - 130, i < 4 ? -48.5f : -2.5f, 0, scale: 1.5f))
                c.Put(StudyClay.Bottle(i));
    }

    private static void Mount(Clay c)
    {
        using var mount = c.At(4, Floor, -206);
        c.Turned(StudyClay.Iron, "M0 0L58 0L58 -12L34 -20L22 -40L18 -196L0 -196Z", 2);
        c.Turned(Material.Brass, "M0 -18L50 -18L50 -26L0 -26Z", 1);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            c.Ball(Material.Brass, new(sin * 50, -22, cos * 50), 5);
        }
        c.Bend(StudyClay.Iron, 11, 9, 0, new(0, -190, 0), new(-30, -206, 36), new(-26, -262, 50));
        c.Bend(StudyClay.Iron, 11, 9, 0, new(0, -190, 0), new(36, -206, -30), new(30, -270, -40));
        using (c.At(-22, -268, 54))
            c.Ring(Material.Brass, default, 16, 4);
    }

    /// <summary>One step is worn: there he stands, every night.</summary>
    private static void Steps(Clay c)
    {
        using var steps = c.At(128, Floor, -30, -14);
        for (var i = 0; i < 6; i++)
        {
            c.Block(StudyClay.Wood.Lit(i == 5 ? 0.3f : 0.08f), new(0, -26 - i * 30, -i * 13), new(54, 5, 24), 1.4f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(StudyClay.Wood, 2.6f, 2.6f, 0, new(side * 27, -26 - i * 30, 10 - i * 13), new(side * 27, -56 - i * 30, -3 - i * 13));
        }
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(StudyClay.Wood, 3, 3, 0, new(side * 27, 0, 20), new(side * 27, -30, 10));
            c.Rod(StudyClay.Wood, 3, 3, 0, new(side * 27, 0, -86), new(side * 27, -178, -68));
            c.Rod(Material.Brass, 1.8f, 1.8f, 0, new(side * 27, -178, -56), new(side * 27, -252, -58));
        }
        c.Rod(Material.Brass, 1.8f, 1.8f, 0, new(-27, -250, -58), new(27, -250, -58));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            p.Glow(470, 610, 260, new(255, 206, 130), 0.36f);
            using var beam = Paths.Polygon(new(660, 120), new(880, 120), new(1300, 980), new(940, 980));
            p.SoftFill(beam, new SKColor(150, 180, 255).Fade(0.1f), 50);
            foreach (var (far, near) in new[] { (-30f, 74f), (82, 186) })        // the slit, and the rib that crosses it
                Moonlight.OnFloor(p, new(Centimetre, Above: 7, Far: 900), Floor, 0.22f, [new(8 + far * 0.2f, far), new(88 + far * 0.34f, far), new(88 + near * 0.34f, near), new(8 + near * 0.2f, near)]);
        });
        s.Motes(new SKRect(420, 200, 1300, 900), 70, new(220, 226, 255));
    }
}
