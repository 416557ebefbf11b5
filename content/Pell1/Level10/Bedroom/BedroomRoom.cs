/*
 * Paints the bedroom and the parts of it that come and go while the level is played. Furnish sets
 * the light, then floor, walls and window, then the furniture, with Washstand, Bedside and Chest
 * each doing a corner. Whatever is wrapped in Apart becomes a painting of its own, taken up by the
 * same name in the properties above. Positions are pixels of the room; furniture is modelled in
 * smaller units, and the heights at which things stand on it agree with a scale of 2.25.
 */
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
    /// <summary>
    /// The names given to Part have to match those given to Apart further down, letter by letter.
    /// </summary>
    public static Painting Ground { get; } = View.Background("pension-bedroom");
    public static Painting HisTrolley { get; } = View.Part("trolley");
    public static Painting TinOnTheTrolley { get; } = View.Part("tin-on-the-trolley");
    public static Painting CupOnTheTrolley { get; } = View.Part("cup-on-the-trolley");
    public static Painting CarafeOnTheWashstand { get; } = View.Part("carafe-on-the-washstand");
    public static Painting DrawerOfTheWashstand { get; } = View.Part("drawer-of-the-washstand");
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
        s.Ambient = (new(150, 138, 188), new(132, 120, 172));
        // The rose light belongs to the lamp that Bedside paints, the blue one to the middle of
        // the window at x = 1200. If either is moved, its light has to go along.
        s.Lamp(1022, 470, 150, Rose, 1.15f, reach: 560, size: 50);
        s.Lamp(1200, 260, 260, new(96, 132, 220), 0.5f, reach: 360, size: 110);
        s.Lamp(900, 240, 860, new(226, 186, 206), 0.7f, reach: 680, size: 120);

        s.Floor((p, r) => p.Planks(r, PensionLight.DarkWood.Lit(0.1f), 90, upright: true));
        s.RagRug(new SKRect(560, 380, 1300, 600), new(54, 72, 128), new(226, 172, 82), new(214, 204, 184), new(176, 84, 76));
        // The same rectangle as the rug, so the stars lie on it. They go from x = 610 to 1234, by
        // turns at 440 and 536.
        s.On(s.Stage.FloorPlane, new SKRect(560, 380, 1300, 600), p =>           // sewn on, as on the quilt
        {
            for (var i = 0; i < 9; i++)
                using (p.At(610 + i * 78, 440 + i % 2 * 96, i * 23, 4.4f))
                    p.Form("M0 -6L1.5 -1.5L6 0L1.5 1.5L0 6L-1.5 1.5L-6 0L-1.5 -1.5Z", Material.Linen.Of(new(246, 204, 110)), 0.6f);
        });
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
                // The same rectangle as the closed door above: the landing has to cover it exactly
                // when this part is shown.
                var gap = new SKRect(110, 262, 310, Floor);
                // The landing: the same paper, a lamp, the top of the stairs.
                p.Papered(gap, PensionLight.Mustard, 84);
                // Wainscot at 604 and 150, as in the bedroom, so that the landing looks like the
                // same house.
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
        s.Furnish(BedroomFurniture.Wardrobe, 516, 40);
        // The wardrobe is 205 high, about 461 pixels, which puts its top near 309. Button sits at
        // 300, at the same x and depth.
        s.Stand(ButtonTheMonkey.Sitting(isAwake: false), 516, 40, 126, on: 300);
        // Bed and sun share x = 760. The bed's frame is 138 long, so at 2.25 it reaches back from
        // 180 to about 25, just in front of the sun at 18.
        s.PutIn(BedroomFurniture.Sun, 760, Floor, 18, hangs: true);
        s.Furnish(BedroomFurniture.Bed, 760, 180);
        Bedside(s);
        Chest(s);
        s.Furnish(BedroomFurniture.Armchair, 1160, 216, turned: 16, centimetre: 1.8f);
        s.Furnish(BedroomFurniture.SmallTable, 1296, 250);
        // The table's height of 35.6 times 2.25 is 80.1, so saucer and rose stand at about y =
        // 690.
        s.PutIn(BedroomFurniture.Saucer, 1296, Floor - 35.6f * 2.25f, 250, 0.95f);
        s.PutIn(Finds.Rose, 1326, Floor - 35.6f * 2.25f, 262, 0.9f, 62);
        s.Stand(Furnishings.Suitcase, 770, 470, 110);
        s.Apart("trolley", () =>
        {
            s.Furnish(BedroomFurniture.Trolley, 1476, TrolleyZ - 40);
            // The cloth hangs one unit behind the plane of OnTrolley, so the things on the trolley
            // stand in front of it.
            s.On(s.Stage.Facing(TrolleyZ - 1), new SKRect(1420, TrolleyTop - 6, 1530, TrolleyTop + 50), p =>
                p.Form($"M1440 {TrolleyTop - 1}L1510 {TrolleyTop - 1}L1510 {TrolleyTop + 14}L1475 {TrolleyTop + 44}L1440 {TrolleyTop + 14}Z",
                    Material.Linen.Of(new(104, 168, 158)), 3));
            OnTrolley(s, TrolleyView.RoseInVase, 1404, 66);
            OnTrolley(s, TrolleyView.Plate, 1475, 5);
        });
        // Tin and cup are parts of their own, so that they can be taken while the trolley stays.
        s.Apart("tin-on-the-trolley", () => OnTrolley(s, PensionThings.CoffeeTin, 1440, 66));
        s.Apart("cup-on-the-trolley", () => OnTrolley(s, PensionThings.RedCup, 1510, 46));
        s.Motes(new SKRect(700, 300, 1300, 760), 40, Rose);
    }

    /// <summary>Rain, a street, and one parked car with its lights on.</summary>
    public static void WetStreet(Painter p, SKRect r)
    {
        p.Blend(r, new(18, 26, 74), new(44, 62, 124), new(30, 40, 88));
        // The street is drawn for a width of 220. The bedroom's window is just that wide, which
        // makes the unit 1; a wider pane scales everything with it.
        var unit = r.Width / 220;
        // Cuts off what reaches beyond the pane until the method ends. The third house needs it:
        // 132 + 92 is 224, four units too wide.
        using var frame = p.Inside(r);
        foreach (var (x, width, height) in new[] { (0f, 66f, 150f), (70, 56, 190), (132, 92, 128) })
        {
            // Houses end 44 units above the lower edge, while the street begins at 46 and is
            // painted afterwards, so no sky shows between them.
            var house = Paths.Rect(r.Left + x * unit, r.Bottom - (height + 44) * unit, width * unit, height * unit);
            p.Fill(house, new(22, 26, 62));
            p.Fill(Paths.Polygon(new(house.Left - 5 * unit, house.Top), new(house.MidX, house.Top - 30 * unit),
                new(house.Right + 5 * unit, house.Top)),
                new(16, 18, 50));
            // Two columns and three rows. One window is lit, number 3 of the house at 132: second
            // column, second row.
            for (var i = 0; i < 6; i++)
                p.Fill(Paths.Rect(house.Left + (9 + i % 2 * 26) * unit, house.Top + (16 + i / 2 * 32) * unit,
                    12 * unit, 17 * unit),
                    i == 3 && x > 100 ? new(255, 204, 116) : new(38, 48, 98));
        }
        p.Blend(new SKRect(r.Left, r.Bottom - 46 * unit, r.Right, r.Bottom), new(44, 54, 104), new(24, 30, 70));
        var (car, road) = (r.Left + 108 * unit, r.Bottom - 16 * unit);
        using (p.Tinted(new(150, 164, 236)))
            p.Put(HouseFront.Car, car, road + 9 * unit, 60 * unit, Footing.Free);
        // A wide, faint beam first, then a narrower and stronger one, so that the light is
        // brightest along its middle. At its far end the first spans y from -32 to -2, the second
        // from -27 to -7.
        foreach (var (spread, strength) in new[] { (12f, 0.14f), (7, 0.2f) })
            using (var beam = Paths.Parse(FormattableString.Invariant($"M52 -24L150 {-20 - spread}L150 {-14 + spread}L52 -18Z"), car, road, unit))
                p.SoftFill(beam, new SKColor(255, 232, 160).Fade(strength), 3 * unit);
        // The headlight's glow lies near x = 52, where the beams begin; the red one sits at the
        // car's other end.
        p.Glow(car + 50 * unit, road - 21 * unit, 26 * unit, new(255, 226, 150), 0.9f);
        p.Glow(car - 52 * unit, road - 24 * unit, 12 * unit, new(255, 72, 62), 0.8f);
        p.RainOnGlass(r);
    }

    private static void Washstand(Scenery s)
    {
        // The rectangle is the front as it appears: 46 wide at 2.25 is about 104. The top, 98
        // high, comes out near 549, hence r.Top - 12 for what stands on it.
        var r = new SKRect(322, 560, 426, Floor);
        s.Furnish(BedroomFurniture.Washstand, r.MidX, 130);
        // The namespace is needed here, since Washstand alone would mean this method.
        s.Stand(Level10.Washstand.Basin, r.MidX + 6, 120, 34, r.Top - 12);
        s.Stand(Finds.SugarBowl, r.MidX + 42, 130, 24, r.Top - 12);
        s.Stand(Finds.Soap, r.MidX - 8, 172, 9, r.Top - 12);
        // Placed exactly like the washstand, because the drawer was modelled to fit its front.
        s.Apart("drawer-of-the-washstand", () => s.Furnish(BedroomFurniture.OpenDrawer, r.MidX, 130));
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

    private static void Bedside(Scenery s)
    {
        var r = new SKRect(936, 616, 1078, Floor);
        s.Furnish(BedroomFurniture.Nightstand, r.MidX, 48);
        // The lamp's foot is at 606, which is also r.Top - 10, the height of the telephone: 73
        // times 2.25 below the floor line's 770.
        s.On(s.Stage.Facing(44), new SKRect(900, 380, 1160, 612), p => Furnishings.RoseLamp(p, 1042, 606, 168));
        s.Stand(Furnishings.Telephone, 976, 66, 58, r.Top - 10);
    }

    private static void Chest(Scenery s)
    {
        var r = new SKRect(1376, 586, 1560, Floor);
        s.Furnish(BedroomFurniture.Chest, r.MidX, 44);
        const float size = 2.4f;
        s.PutIn(CoffeeMachineView.Machine(isOpen: false), r.MidX, r.Top - 10, 42, size);
        // The same machine in the same spot, without its doors. It lies over the closed one and is
        // shown once the doors have been opened in the close-up.
        s.Apart("openings-of-the-machine", () => s.PutIn(CoffeeMachineView.Machine(isOpen: true), r.MidX, r.Top - 10, 42, size));
        s.Apart("empty-pot-in-the-machine", () => InMachine(PensionThings.EmptyPot));
        s.Apart("pot-in-the-machine", () => InMachine(PensionThings.Pot));

        // The machine's base plate is 4.4 thick, so a pot stands 10.56 pixels above the chest, at
        // about 565, and 19.2 nearer to the viewer than the machine's middle.
        void InMachine(Prop pot) => s.PutIn(pot.Sculpture!, r.MidX, r.Top - 10 - 4.4f * size, 42 + 8 * size, size);
    }

    /// <summary>
    /// The trolley is 71 high: 770 - 71 * 2.25 is about 610. If its height changes, this has to
    /// follow.
    /// </summary>
    private const float TrolleyZ = 330, TrolleyTop = 610;

    /// <summary>
    /// The painted area reaches 100 above the trolley's top and 60 to either side; a taller thing
    /// would need more.
    /// </summary>
    private static void OnTrolley(Scenery s, Prop thing, float x, float height) =>
        s.On(s.Stage.Facing(TrolleyZ), new SKRect(x - 60, TrolleyTop - 100, x + 60, TrolleyTop + 20),
            p => p.Put(thing, x, TrolleyTop - 2, height));
}
