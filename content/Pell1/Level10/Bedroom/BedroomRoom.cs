using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The last room in the house. Its bed goes down like a sun, its lamp is a rose, and a car waits below the
/// window.</summary>
internal sealed class BedroomRoom : Room
{
    private const float Floor = 770;

    private static readonly SKColor Rose = new(255, 158, 134);
    private static readonly SKRect Window = new(1090, 140, 1310, 430);

    private static readonly BedroomRoom View = new();
    public static Painting Ground { get; } = View.Background("pension-bedroom");
    public static Painting HisTrolley { get; } = View.Part("trolley");
    public static Painting TinOnTheTrolley { get; } = View.Part("tin-on-the-trolley");
    public static Painting CupOnTheTrolley { get; } = View.Part("cup-on-the-trolley");
    public static Painting CarafeOnTheWashstand { get; } = View.Part("carafe-on-the-washstand");
    public static Painting WaiterAtTheDoor { get; } = View.Part("waiter-at-the-door");
    public static Painting OpeningsOfTheMachine { get; } = View.Part("openings-of-the-machine");
    public static Painting EmptyPotInTheMachine { get; } = View.Part("empty-pot-in-the-machine");
    public static Painting PotInTheMachine { get; } = View.Part("pot-in-the-machine");

    protected override Stage Stage { get; } =
        new(Left: 300, Ceiling: 66, Right: 1640, Floor: Floor) { Eye = new SKPoint(960, 400) };

    protected override Finish Finish { get; } =
        new(new SKColor(30, 22, 84), Contrast: 0.3f, Bloom: 0.55f, Corners: 0.5f, Grain: 2.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(98, 90, 132), new(84, 74, 118));
        s.Lamp(1022, 470, 150, Rose, 1.15f, reach: 560, size: 50);
        s.Lamp(1200, 260, 260, new(96, 132, 220), 0.5f, reach: 360, size: 110);
        s.Lamp(900, 240, 860, new(206, 176, 216), 0.5f, reach: 620, size: 120);

        s.Floor((p, r) => p.Planks(r, PensionLight.DarkWood.Lit(0.1f), 90, upright: true));
        s.RagRug(new SKRect(560, 380, 1300, 600), new(54, 72, 128), new(226, 172, 82), new(214, 204, 184), new(176, 84, 76));
        s.Ceiling((p, r) => p.Shape(r, Material.Plaster.Of(new(176, 158, 138))));
        s.Walls((p, r) =>
        {
            p.Papered(r, PensionLight.Mustard, 84);
            p.Wainscot(new SKRect(r.Left, 604, r.Right, r.Bottom), PensionLight.Navy, 150);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 22), PensionLight.Navy);
        });
        s.Window(Window, PensionLight.Navy, WetStreet, 2, 2);
        s.Curtains(Window, 590, Material.Velvet.Of(new(52, 70, 138)), Material.Brass);
        s.On(s.Stage.RightWall, new SKRect(40, 180, 420, Floor),
            p => p.Door(new SKRect(110, 262, 310, Floor), PensionLight.Navy.Lit(0.1f), panels: 3));
        // The door is open a crack. Somebody bows, and over the bow a hat.
        s.Apart("waiter-at-the-door", () =>
        {
            s.On(s.Stage.RightWall, new SKRect(60, 200, 400, Floor), p =>
            {
                var gap = new SKRect(110, 262, 310, Floor);
                // The landing: the same paper, a lamp, the top of the stairs.
                p.Papered(gap, PensionLight.Mustard, 84);
                p.Wainscot(new SKRect(gap.Left, 604, gap.Right, gap.Bottom), PensionLight.Navy, 150);
                p.Line(gap.MidX + 20, gap.Top, gap.MidX + 20, gap.Top + 50, Tone.Shade, 5);
                p.Ball(gap.MidX + 20, gap.Top + 76, 30, new(new(255, 232, 176), Grain.None));
                p.Form(new SKRect(gap.Left, Floor - 30, gap.Right, Floor), PensionLight.DarkWood.Lit(0.2f), 3);
                p.Shining(Paths.Box(gap), 0.7f);
                p.Hollow(gap, 22);
            });
            s.Flat(250, new SKRect(1380, 160, 1900, 920),
                p => p.PutAt(NightPeople.Waiter(NightPeople.Bow).Seen(-58), 1764, 866, 3, Footing.Free));
        });
        Washstand(s);
        s.Cupboard(new SKRect(440, 300, 592, Floor), 70, 66, PensionLight.DarkWood.Lit(0.08f));
        s.Stand(ButtonTheMonkey.Sitting(isAwake: false), 516, 40, 126, on: 300);
        Bed(s);
        Bedside(s);
        Chest(s);
        s.Armchair(1166, 250, 160, Material.Velvet.Of(new(222, 162, 68)));
        SmallTable(s);
        s.Stand(Furnishings.Suitcase, 770, 470, 110);
        s.Apart("trolley", () => Trolley(s));
        s.Apart("tin-on-the-trolley", () => OnTrolley(s, PensionThings.CoffeeTin, 1440, 66));
        s.Apart("cup-on-the-trolley", () => OnTrolley(s, PensionThings.RedCup, 1510, 46));
        s.Motes(new SKRect(700, 300, 1300, 760), 40, Rose);
    }

    /// <summary>Rain, a street, and one parked car with its lights on.</summary>
    public static void WetStreet(Painter p, SKRect r)
    {
        p.Blend(r, new(18, 26, 74), new(44, 62, 124), new(30, 40, 88));
        var unit = r.Width / 220;
        using var frame = p.Inside(r);
        foreach (var (x, width, height) in new[] { (0f, 66f, 150f), (70, 56, 190), (132, 92, 128) })
        {
            var house = Paths.Rect(r.Left + x * unit, r.Bottom - (height + 44) * unit, width * unit, height * unit);
            p.Fill(house, new(22, 26, 62));
            p.Fill(Paths.Polygon(new(house.Left - 5 * unit, house.Top), new(house.MidX, house.Top - 30 * unit),
                new(house.Right + 5 * unit, house.Top)),
                new(16, 18, 50));
            for (var i = 0; i < 6; i++)
                p.Fill(Paths.Rect(house.Left + (9 + i % 2 * 26) * unit, house.Top + (16 + i / 2 * 32) * unit,
                    12 * unit, 17 * unit),
                    i == 3 && x > 100 ? new(255, 204, 116) : new(38, 48, 98));
        }
        p.Blend(new SKRect(r.Left, r.Bottom - 46 * unit, r.Right, r.Bottom), new(44, 54, 104), new(24, 30, 70));
        var (car, road) = (r.Left + 108 * unit, r.Bottom - 16 * unit);
        p.Fill(Paths.Parse("M-58 0L-58 -16C-52 -22 -36 -22 -30 -24C-20 -40 20 -40 30 -24C44 -22 56 -18 58 -10L58 0Z", car,
            road, unit),
            new(8, 10, 32));
        p.Fill(Paths.Parse("M-22 -25C-16 -35 14 -35 22 -25Z", car, road, unit), new(54, 70, 126));
        foreach (var wheel in new[] { -34f, 34 })
            p.Fill(Paths.Circle(car + wheel * unit, road, 10 * unit), new(6, 8, 24));
        using (var beam = Paths.Parse("M56 -12L140 -26L140 10L56 -6Z", car, road, unit))
            p.Fill(beam, new(255, 232, 150, 90));
        p.Fill(Paths.Circle(car + 56 * unit, road - 10 * unit, 5 * unit), new(255, 244, 190));
        p.Fill(Paths.Circle(car - 57 * unit, road - 11 * unit, 3.4f * unit), new(255, 72, 62));
        p.Glow(car + 60 * unit, road - 10 * unit, 40 * unit, new(255, 220, 140), 0.7f);
        p.RainOnGlass(r);
    }

    private static void Washstand(Scenery s)
    {
        var r = new SKRect(322, 560, 426, Floor);
        s.Add(new Box(r, 190, 120,
            PensionLight.Mint.Lit(0.1f)) { OnFront = p =>
                p.Drawer(new SKRect(r.Left + 12, r.Top + 24, r.Right - 12, r.Top + 88), PensionLight.Mint) });
        s.Slab(r, 190, 120, new(new(236, 232, 224), Grain.Stone, 1, 0.3f, 0.2f), 12);
        s.Stand(Level10.Washstand.Basin, r.MidX + 6, 120, 34, r.Top - 12);
        s.Apart("carafe-on-the-washstand", () => s.Stand(PensionThings.Carafe, r.MidX - 26, 170, 84, r.Top - 12));
        s.On(s.Stage.LeftWall, new SKRect(60, 250, 240, 500), p =>
        {
            var mirror = new SKRect(84, 280, 206, 480);
            using var oval = Paths.Oval(mirror);
            p.Form(Paths.Oval(mirror.Shrink(-12)), Material.Brass, 5);
            p.Blend(oval, new SKPoint(84, 280), new SKPoint(206, 480), new(136, 160, 206), new(66, 84, 140), new(196, 150, 160));
            p.Hollow(oval, 9);
        });
    }

    /// <summary>Head of a sun, body of a cloud.</summary>
    private static void Bed(Scenery s)
    {
        s.On(s.Stage.Facing(16), new SKRect(560, 330, 960, Floor), p =>
        {
            using var sun = Paths.Circle(760, 560, 178);
            p.Shadow(sun, 14, 0.8f);
            p.Form(sun, PensionLight.Wood.Of(new(196, 96, 48)), 7);
            using (p.Inside(Paths.Circle(760, 560, 160)))
                for (var i = 0; i < 15; i++)
                    using (p.At(760, 560, i * 12 - 84))
                        p.Form("M-15 -164L15 -164L7 -70L-7 -70Z",
                            PensionLight.Wood.Of(i % 2 == 0 ? new(250, 178, 72) : new(236, 128, 58)), 2.4f, 2, upright: true);
            p.Form(Paths.Circle(760, 560, 72), PensionLight.Wood.Of(new(252, 200, 96)), 5, 4);
        });
        var body = new SKRect(614, 604, 906, 730);
        s.Add(new Box(body, 330, 314, Material.Velvet.Of(new(48, 64, 128)))
        {
            Support = Support.Painted,
            OnTop = p =>
            {
                p.Shape(new SKRect(body.Left, 16, body.Right, 110), Material.Linen.Lit(0.3f));
                for (var i = 0; i < 2; i++)
                {
                    var pillow = new SKRect(body.Left + 12, 24, body.Right - 12, 92).Cell(i, 2, 1, 12);
                    p.Shadow(pillow, 7, radius: 14);
                    p.Shape(pillow, Material.Linen.Lit(0.5f), 14);
                    p.Raise(pillow, 4, 14);
                }
                for (var i = 0; i < 12; i++)
                    p.Star(body.Left + 36 + i % 4 * 74, 160 + i / 4 * 54, 11, new(236, 184, 92));
            },
        });
        var foot = new SKRect(604, 650, 916, Floor);
        s.Add(new Box(foot, 346, 14,
            PensionLight.Wood.Of(new(196, 96, 48))) { OnFront = p =>
                p.Panel(foot.Shrink(16, 14), PensionLight.Wood.Of(new(222, 122, 58)), 7) });
    }

    private static void Bedside(Scenery s)
    {
        var r = new SKRect(936, 616, 1078, Floor);
        s.Add(new Box(r, 90, 84, PensionLight.Wood)
        {
            OnFront = p =>
            {
                p.Drawer(new SKRect(r.Left + 10, r.Top + 16, r.Right - 10, r.Top + 78), PensionLight.Wood.Lit(0.1f));
                p.Panel(new SKRect(r.Left + 10, r.Top + 88, r.Right - 10, r.Bottom - 14), PensionLight.Wood, 6);
            },
        });
        s.Slab(r, 90, 84, PensionLight.Wood.Lit(0.14f), 10);
        s.On(s.Stage.Facing(44), new SKRect(900, 380, 1160, 612), p => Furnishings.RoseLamp(p, 1042, 606, 168));
        s.Stand(Furnishings.Telephone, 976, 66, 58, r.Top - 10);
    }

    private static void Chest(Scenery s)
    {
        var r = new SKRect(1376, 586, 1560, Floor);
        s.Add(new Box(r, 84, 78, PensionLight.DarkWood.Lit(0.1f))
        {
            OnFront = p =>
            {
                for (var i = 0; i < 3; i++)
                    p.Drawer(r.Shrink(12, 14).Cell(i, 1, 3, 8), PensionLight.DarkWood.Lit(0.16f));
            },
        });
        s.Slab(r, 84, 78, PensionLight.DarkWood.Lit(0.2f), 10);
        const float size = 2.4f;
        s.PutIn(CoffeeMachineView.Machine(isOpen: false), r.MidX, r.Top - 10, 42, size);
        s.Apart("openings-of-the-machine", () => s.PutIn(CoffeeMachineView.Machine(isOpen: true), r.MidX, r.Top - 10, 42, size));
        s.Apart("empty-pot-in-the-machine", () => InMachine(PensionThings.EmptyPot));
        s.Apart("pot-in-the-machine", () => InMachine(PensionThings.Pot));

        void InMachine(Prop pot) => s.PutIn(pot.Sculpture!, r.MidX, r.Top - 10 - 4.4f * size, 42 + 8 * size, size);
    }

    private static void SmallTable(Scenery s)
    {
        const float top = 690, x = 1296, z = 250;
        s.On(s.Stage.Facing(z), new SKRect(x - 90, top - 30, x + 90, Floor + 12), p =>
        {
            p.SoftFill(Paths.Oval(new SKRect(x - 50, Floor - 8, x + 50, Floor + 8)), Tone.Shade.Fade(0.7f), 6);
            p.Form(new SKRect(x - 6, top, x + 6, Floor - 8), PensionLight.DarkWood.Lit(0.2f), 3, upright: true);
            p.Form($"M{x - 36} {Floor}C{x - 30} {Floor - 16} {x + 30} {Floor - 16} {x + 36} {Floor}Z",
                PensionLight.DarkWood.Lit(0.2f), 3);
            p.Form(Paths.Oval(new SKRect(x - 62, top - 15, x + 62, top + 11)), PensionLight.Wood.Lit(0.16f), 4);
        });
    }

    private const float TrolleyZ = 330, TrolleyTop = 610;

    private static void OnTrolley(Scenery s, Prop thing, float x, float height) =>
        s.On(s.Stage.Facing(TrolleyZ), new SKRect(x - 60, TrolleyTop - 100, x + 60, TrolleyTop + 20),
            p => p.Put(thing, x, TrolleyTop - 2, height));

    private static void Trolley(Scenery s)
    {
        const float z = TrolleyZ, x = 1476, top = TrolleyTop;
        s.On(s.Stage.Facing(z), new SKRect(x - 120, top - 100, x + 120, Floor + 20), p =>
        {
            p.SoftFill(Paths.Oval(new SKRect(x - 96, Floor - 10, x + 96, Floor + 10)), Tone.Shade.Fade(0.7f), 7);
            foreach (var side in new[] { x - 80, x + 70 })
            {
                p.Form(new SKRect(side, top, side + 9, Floor - 12), Material.Brass, 3, upright: true);
                p.Ball(side + 4, Floor - 8, 11, Material.Iron.Lit(0.1f));
            }
            p.Form(new SKRect(x - 84, Floor - 48, x + 84, Floor - 38), Material.Brass, 4);
            p.Drape($"M{x - 96} {top - 6}L{x + 96} {top - 6}L{x + 88} {top + 74}"
                + $"C{x + 40} {top + 88} {x - 40} {top + 66} {x - 90} {top + 80}Z",
                PensionLight.Linen.Lit(0.4f), 12, $"M{x - 50} {top}L{x - 46} {top + 74}", $"M{x + 6} {top}L{x + 2} {top + 76}",
                $"M{x + 54} {top}L{x + 50} {top + 78}");
        });
    }
}
