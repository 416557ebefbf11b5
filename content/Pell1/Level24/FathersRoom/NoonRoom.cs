/*
 * Models Father's room and yields its paintings, along with the rectangles where it can be
 * touched. Light sets lamps and the valley at the back, Build places the solid things, and Air
 * adds glows and moonlight. What never changes goes into Ground; whatever the scene shows, hides
 * or fades is set apart under a name, and a painting of that name is asked for from View. The
 * names must match exactly. Model units have y downwards, the floor at 125 and the ceiling at
 * -206, and a greater z is nearer to the viewer; touch areas and lamps are in pixels of the
 * picture.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>One candle, and a window like a clock at which it is always noon. Far below it a single warm dot.</summary>
internal sealed class NoonRoom() : WideSet(Centimetre, above: 0, Far)
{
    /// <summary>
    /// Back is the wall with the window, and Left and Right are the inner faces of the side walls.
    /// Furniture is placed relative to these, so moving one carries its things along, but not the
    /// touch areas, which are plain pixels.
    /// </summary>
    private const float Centimetre = 2.7f, Far = 620, Floor = 125, Back = -150, Left = -310, Right = 336, Ceiling = -206, WindowX = -45, WindowY = -55;

    /// <summary>
    /// Repeats the values given to the base class, so that static code can find where a point of
    /// the model lies in the picture. If the two differed, valley and moonlight would slip out of
    /// the window.
    /// </summary>
    private static StageLens Lens => new(Centimetre, Above: 0, Far);

    /// <summary>
    /// Has to stand before the paintings: static members are set in the order they are written, and
    /// those below would find it null.
    /// </summary>
    private static readonly NoonRoom View = new();
    public static Painting Suitcase { get; } = View.Detail("packed-suitcase", Finds.Suitcase);
    public static Painting Ground { get; } = View.Background("fathers-room");
    /// <summary>
    /// Made of glow alone, so its area is given by hand; the paintings of solid things below are
    /// asked for by name only.
    /// </summary>
    public static Painting Kitchen { get; } = View.Part("kitchen-far-below", NightValley.AreaOfKitchen(Lens.Seen(WindowX, WindowY, Back), High));
    /// <summary>Also a curtain can't keep it out.</summary>
    public static Painting ThroughCloth { get; } = View.Part("kitchen-through-the-curtain", NightValley.AreaOfKitchen(Lens.Seen(WindowX, WindowY, Back), High));
    public static Painting CurtainShut { get; } = View.Part("half-a-curtain");
    public static Painting CurtainOpen { get; } = View.Part("curtain-pushed-aside");
    public static Painting Father { get; } = View.Part("father-waits");
    public static Painting FatherBlinks { get; } = View.Part("father-blinks");
    public static Painting CupsHang { get; } = View.Part("cups-on-the-drawer");
    public static Painting DrawerIsOpen { get; } = View.Part("drawer-is-open");
    public static Painting ChestIsOpen { get; } = View.Part("chest-is-open");
    public static Painting CordsAreOut { get; } = View.Part("cords-are-out");
    public static Painting Frame { get; } = View.Part("swallows-on-the-door");
    /// <summary>
    /// With this and Frame hidden, the ground shows the animal house, which is always painted
    /// behind them.
    /// </summary>
    public static Painting DoorShut { get; } = View.Part("heavy-door-shut");
    public static Painting PaperSwallow { get; } = View.Part("paper-swallow-on-its-thread");

    /// <summary>Where things are to be touched.</summary>
    public static readonly SKRectI
        WayBack = SKRectI.Create(166, 290, 116, 560), WindowAt = SKRectI.Create(640, 190, 440, 470), EveningsAt = SKRectI.Create(360, 206, 186, 100), DrawingAt = SKRectI.Create(348, 330, 212, 158),
        DrawerAt = SKRectI.Create(320, 650, 270, 180), ChestAt = SKRectI.Create(720, 690, 290, 140), CordsAt = SKRectI.Create(1254, 330, 156, 180), CandleAt = SKRectI.Create(1190, 550, 60, 100),
        StubsAt = SKRectI.Create(1260, 610, 190, 50), DoorAt = SKRectI.Create(1446, 350, 222, 470), FatherAt = SKRectI.Create(1004, 336, 184, 610), CollarAt = SKRectI.Create(1030, 440, 130, 90), KnittingAt = SKRectI.Create(520, 765, 215, 255);

    protected override Finish Finish { get; } = new(new SKColor(26, 24, 84), Contrast: 0.16f, Bloom: 0.6f, Corners: 0.14f);

    /// <summary>
    /// The window's height in pixels. Things at the back wall shrink with distance by 620 / 770, so
    /// a unit there is about 2.17 pixels instead of 2.7.
    /// </summary>
    private static float High => Window * 2 * Centimetre * Far / (Far - Back);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(172, 178, 244), new(178, 172, 232));
        s.Lamp(1258, 590, 170, new(255, 172, 80), 5, reach: 860, size: 30);
        s.Lamp(1230, 450, 240, new(255, 196, 120), 2.2f, reach: 300, size: 40);
        s.Lamp(1290, 500, 440, new(255, 190, 112), 2f, reach: 420, size: 40);            // on Father's face
        s.Lamp(1250, 800, 300, new(255, 170, 92), 2f, reach: 640, size: 60);             // and on the boards
        s.Lamp(330, 760, 320, new(232, 196, 190), 1.1f, reach: 620, size: 200);
        s.Lamp(800, 420, 200, new(120, 158, 255), 0.7f, reach: 380, size: 160);
        s.Lamp(900, 330, 70, new(130, 170, 255), 3, reach: 420, size: 60);                // from the window, round his shoulder
        // Middle and height are the same here as for both kitchen layers in Air and for their
        // areas; otherwise the light would miss its house.
        s.OnBack(p => NightValley.Paint(p, Lens.Seen(WindowX, WindowY, Back), High));
    }

    protected override void Air(Scenery s)
    {
        // Both lights stay out of the ground, so that the scene can take the one behind the cloth
        // away when the curtain is drawn aside.
        s.Apart("kitchen-through-the-curtain", () => s.InAir(p => NightValley.ThroughCloth(p, Lens.Seen(WindowX, WindowY, Back), High)));
        s.Apart("kitchen-far-below", () => s.InAir(p => NightValley.Kitchen(p, Lens.Seen(WindowX, WindowY, Back), High)));
        s.InAir(p =>
        {
            // One pane for each pair of sides; together they make the round of the window.
            foreach (var across in AnimalParts.Sides)
                foreach (var deep in AnimalParts.Sides)
                    Moonlight.OnFloor(p, Lens, Floor, 0.34f, PaneOnFloor(across, deep));
            using var ray = Paths.Polygon(new(660, 330), new(1010, 250), new(1060, 940), new(610, 940));
            p.SoftFill(ray, new SKColor(140, 176, 255).Fade(0.07f), 36);
        });
        s.InAir(p => p.Glow(1236, 560, 760, new(255, 166, 78), 0.58f));        // by its light Father is seen before his wall
        s.Motes(new SKRect(900, 300, 1600, 900), 30, new(255, 214, 140));
    }

    /// <summary>The moon lies there as round as the window, in four panes.</summary>
    private static IEnumerable<Vector2> PaneOnFloor(int across, int deep)
    {
        const int steps = 24;
        const float bar = 3.4f;
        // The corner next to the cross. For sides 1 and 1 this is (-34.6, 99.4), in floor
        // coordinates x and z.
        yield return new(-38 + across * bar, 96 + deep * bar);
        for (var i = 0; i <= steps; i++)
        {
            // A quarter of an ellipse, 74 by 84. Max keeps each point at least 3.4 from both axes,
            // so a dark cross 6.8 wide remains between the panes. For sides 1 and 1 the arc runs
            // from (-34.6, 180) to (36, 99.4).
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 / steps);
            yield return new(-38 + across * MathF.Max(bar, sin * 74), 96 + deep * MathF.Max(bar, cos * 84));
        }
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(Boards);
        set.Shape(Wall);
        set.Shape(Sides);
        set.Shape(Roof);
        // Depth decides what covers what: the frame at 3 before the wall, the curtain at 15, the
        // lamp at 34 and its cord at 44. So the cord hangs on the room's side of the curtain.
        // NoonWindow repeats these distances.
        set.Put(WindowFrame, WindowX, WindowY, Back + 3);
        set.Put(SignalLamp, WindowX, WindowY - Window - 36, Back + 34, scale: 0.94f);
        set.Put(Cord, WindowX + 13, WindowY - 48, Back + 44, scale: 1.2f);
        // Open and shut curtain share one place; the scene starts with this one hidden and changes
        // them over.
        set.Apart("curtain-pushed-aside", CurtainAside, WindowX, WindowY, Back + 15);
        set.Apart("half-a-curtain", Curtain, WindowX, WindowY, Back + 15);

        set.Put(Evenings, -234, -132, Back + 2);
        set.Put(Drawing, -234, -60, Back + 2, scale: 0.98f);
        // Cups and open drawer use the same origin as the drawer itself, so their paintings fit
        // over it without any shift. The chest and the switchboard do it the same way.
        set.Put(Drawer, -234, Floor, Back + 26);
        set.Apart("cups-on-the-drawer", CupsOnIt, -234, Floor, Back + 26);
        set.Apart("drawer-is-open", DrawerOpen, -234, Floor, Back + 26);
        set.Put(Chest, WindowX, Floor, Back + 44);
        set.Apart("chest-is-open", ChestOpen, WindowX, Floor, Back + 44);

        set.Put(Bench, 164, Floor, Back + 32);
        set.Put(Candle, 119, Floor - 80.5f, Back + 44);
        set.Put(Switchboard, 170, -54, Back + 8);
        set.Apart("cords-are-out", SwitchboardOpen, 170, -54, Back + 8);
        // Goes into the ground although the door hides it at first; it is what appears when the
        // paintings of door and frame are hidden.
        set.Shape(ToTheAnimals);
        set.Apart("heavy-door-shut", HeavyDoor, 274, Floor, Back + 5);
        // Nine nearer than the door it hangs on, and a painting of its own, because the steps at
        // the door take both away.
        set.Apart("swallows-on-the-door", SwallowsFrame, 274, Floor - 134, Back + 14);

        set.Put(Finds.Saw, Right - 3, -6, -76, -90, roll: 84, scale: 1.5f);         // his tools hang where the light of the candle ends
        set.Put(Finds.Lantern, Right - 14, 6, -14, -60, scale: 1.5f);
        set.Shape(c => c.Rod(Makings.Brass, 1.4f, 1.4f, 0, new(Right, -38, -14), new(Right - 16, -38, -14), new(Right - 18, -42, -14)));
        set.Put(Finds.Mug, 128, Floor, 74, 30, scale: 1.4f);
        set.Put(Finds.OpenBook, 196, Floor, 96, -24, scale: 1.5f);
        set.Put(Knitting, -112, Floor, 112, 16);
        set.Put(Finds.Suitcase, -166, Floor, 214, 28, scale: 1.5f);         // packed since the first evening
        // The blinking one must keep the same place and turn, or he would jump with each blink.
        set.Apart("father-waits", Fathers.Waiting(), 44, Floor, 110, 30);
        set.Apart("father-blinks", Fathers.Waiting(lids: 1), 44, Floor, 110, 30);
        set.Apart("paper-swallow-on-its-thread", new(c =>
        {
            c.Rod(Makings.White, 0.25f, 0.25f, 0, new(0, -90, 0), new(0, -13, 0));
            c.Put(TowerClay.PaperSwallow);
        }), 112, -116, -70, -24, 14, 12, 0.9f);
    }

    private static void Boards(Clay c)
    {
        // Boards are 42 apart but 42.1 wide, so no slit opens between them. Odd ones lie 40
        // further back, which staggers the joints.
        for (var i = 0; i < 17; i++)
            for (var row = 0; row < 2; row++)
                c.Block(Wood.Of(new(226, 154, 106)).Lit(i * 7 % 5 * 0.04f + 0.06f) with { IsMatt = true }, new(Left - 14 + (i + 0.5f) * 42, Floor + 5, Back + (row * 2 + 1) * 130 - i % 2 * 40), new(42.1f, 10, 260.2f), 1.2f);
    }

    private static void Wall(Clay c)
    {
        const float wide = 27;
        for (var i = 0; i < 24; i++)
        {
            // 24 planks of 27 make 648, enough for the 646 between the side walls. Each consists
            // of an upper and a lower half, overlapping by one.
            var x = Left + (i + 0.5f) * wide;
            var leather = Leather.Lit(i * 5 % 7 * 0.02f + 0.17f);
            for (var part = 0; part < 2; part++)
            {
                c.Block(leather, new(x, (Floor + Ceiling) / 2 + (part - 0.5f) * (Floor - Ceiling) / 2, Back - 8), new(wide + 0.1f, (Floor - Ceiling) / 2 + 1, 16), 0.8f);
                // The cut comes after each plank, and only where it can matter. A plank's half
                // width of about 13.5 and the radius Window + 4 stay below Window + 27, so none
                // that is touched gets left out. The depth of 900 makes the sides of the hole
                // practically straight.
                if (MathF.Abs(x - WindowX) < Window + wide)
                    c.Ball(leather, new(WindowX, WindowY, Back - 8), new Vector3(Window + 4, Window + 4, 900), cut: true);
                // 46 is half the width that Hole cuts; a wider doorway needs a larger number here
                // too.
                if (MathF.Abs(x - 274) < 46 + wide)
                    Hole(c);
            }
        }
        c.Block(Wood.Lit(-0.1f), new((Left + Right) / 2, Floor - 6, Back + 2), new(Right - Left, 12, 5), 1);
        // Once more, for the skirting board runs along the whole wall and would cross the doorway.
        Hole(c);
    }

    private static void Hole(Clay c)
    {
        using (c.At(274, Floor, Back + 5))
            Doorway.Hole(c, 92, 202);
    }

    /// <summary>Behind the heavy door: a green house by moonlight, and fresh straw.</summary>
    private static void ToTheAnimals(Clay c)
    {
        // From here on everything is measured from the foot of the doorway, with up as negative y.
        using var door = c.At(274, Floor, Back + 1);
        Doorway.Frame(c, Night, 90, 202, deep: 12, thick: 9);
        using (c.At(0, 0, -10))
        {
            Doorway.Room(c, new(new(70, 136, 122), Grain.None) { Glow = 0.24f }, new(new(120, 136, 160), Grain.Stone) { Glow = 0.08f }, wide: 300, high: 250, deep: 230, left: -90);
            for (var rib = 0; rib < 5; rib++)
                c.Rod(WinterClay.Wood, 3, 3, 0, new(rib * 52 - 50, 0, -224), new(rib * 52 - 50, -246, -224));
            c.Ball(new(new(226, 238, 255), Grain.None) { Glow = 0.6f }, new(96, -186, -226), new Vector3(17, 17, 2));
            using (c.At(70, 0, -170, 16))
                c.Put(WinterClay.Bale);
            // Seven leaves in a fan. The middle one ends at height 84, the outermost at 48, so the
            // plant droops to both sides.
            using (c.At(102, 0, -120))
                for (var leaf = 0; leaf < 7; leaf++)
                    c.Bend(new(new(52, 124, 92), Grain.None), 3.6f, 0.8f, 0, new(0, 0, 0), new((leaf - 3) * 9, -62 - leaf % 2 * 16, 0), new((leaf - 3) * 19, -84 + MathF.Abs(leaf - 3) * 12, 6));
        }
        // The opened leaf of the door: four boards, set side by side from its hinge at the left
        // post and turned inwards as one.
        using var way = c.At(-44, 0, -6, 55);
        for (var i = 0; i < 4; i++)
            c.Block(Leather.Lit(i % 2 * 0.07f - 0.02f), new(i * 22 + 11, -101, 0), new(21.4f, 200, 8), 1);
    }

    private static void Sides(Clay c)
    {
        for (var i = 0; i < 12; i++)
        {
            // Twelve slices of 30 go from the back wall to z 210; at 30.2 each they overlap a
            // little.
            var z = Back + (i + 0.5f) * 30;
            // Centres lie 8 outside of Left and Right, half the thickness of 16, so the inner
            // faces stand exactly at those constants.
            foreach (var (x, part) in new[] { (Left - 8, 0), (Left - 8, 1), (Right + 8, 0), (Right + 8, 1) })
                c.Block(Leather.Of(new(212, 134, 98)).Lit(i * 3 % 5 * 0.03f + 0.06f) with { IsMatt = true }, new(x, (Floor + Ceiling) / 2 + (part - 0.5f) * (Floor - Ceiling) / 2, z), new(16, (Floor - Ceiling) / 2 + 1, 30.2f), 0.8f);
        }
        // The way back: grey, with a flap for soup.
        using var door = c.At(Left + 2, Floor, Back + 82, 90);
        Material grey = new(new(124, 134, 152), Grain.Metal, 1, 0.4f);
        c.Block(Night, new(0, -102, -1), new(104, 206, 5), 1.4f);
        c.Block(grey, new(0, -99, 2), new(90, 196, 6), 2);
        c.Block(grey.Lit(-0.3f), new(0, -70, 5.4f), new(38, 15, 2), 1);
        c.Block(Makings.Brass, new(34, -96, 7), new(4, 16, 4), 1);
    }

    /// <summary>Ribs of the dome, and a beam for what has to hang.</summary>
    private static void Roof(Clay c)
    {
        // Each strip is 36 nearer and 3 higher than the one before, so the ceiling rises towards
        // the viewer like a vault.
        for (var i = 0; i < 10; i++)
            for (var part = 0; part < 3; part++)
                c.Block(Night.Lit(i % 2 * 0.05f - 0.05f), new(Left + (part + 0.5f) * 216, Ceiling - 5 - i * 3, Back + (i + 0.5f) * 36), new(217, 10, 35.4f), 0.8f);
        // The first beam has the same depth as the signal lamp, Back + 34, so the lamp hangs right
        // below it.
        foreach (var z in new[] { Back + 34, -40f, 60 })
            for (var part = 0; part < 3; part++)
                c.Block(Wood.Lit(-0.1f), new(Left + (part + 0.5f) * 216, Ceiling + 5, z), new(217, 15, 15), 2);
    }

    /// <summary>The other sock of the winter, as long as a scarf by now.</summary>
    private static Sculpture Knitting { get; } = new(c =>
    {
        c.Turned(Wood.Lit(0.1f), "M0 -38L19 -38L20 -41L19 -43L0 -43Z", 0.6f);
        // Three legs a third of a turn apart, each spreading from 10 at the seat to 18 on the
        // floor.
        for (var leg = 0; leg < 3; leg++)
        {
            var (sin, cos) = MathF.SinCos(leg * MathF.Tau / 3 + 0.4f);
            c.Rod(Wood, 2.4f, 2, 0, new(sin * 10, -39, cos * 10), new(sin * 18, 0, cos * 18));
        }
        using (c.At(-4, -43, -2, 20, scale: 1.3f))
            c.Put(Finds.Yarn);
        SKColor[] stripes = [new(236, 230, 214), new(76, 116, 196), new(84, 150, 92), new(126, 84, 60), new(196, 62, 54), new(240, 196, 78), new(232, 146, 160), new(140, 100, 176), new(236, 142, 66)];
        // Five rows to a colour, and after 45 rows the nine colours begin again: row 12 is the
        // third, row 47 the first. The points lead from the stool down to the floor and along it.
        c.Knitted(row => new(stripes[row / 5 % stripes.Length], Grain.Cloth, 1.2f), new(stripes[^1], Grain.Cloth), new(10, -46, 8), new(17, -45, 14), new(20, -30, 20), new(20, -10, 22), new(24, -2, 30), new(44, -2, 34), new(70, -2, 26), new(92, -2, 32));
    });
}
