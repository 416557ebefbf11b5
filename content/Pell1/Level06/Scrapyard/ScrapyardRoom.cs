/*
 * Paints the scrapyard as one wide ground picture, plus named parts that the scene can show or
 * hide over it. Furnish is the centre: it sets the light, then lays the scenery down from the sky
 * to the nearest car, calling the private painters below on the way. What can change during play
 * goes through Apart under a name, and the static properties fetch it by that name. The scarecrow
 * and the shady spot enlarge Ground for their own far background, so a change here shows there
 * too.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Early afternoon in a town of stacked cars. The sun hangs between a crane and a tower, like a lamp.</summary>
internal sealed class ScrapyardRoom : OpenAir
{
    private static readonly SKColor Sky = new(150, 186, 200), Dust = new(220, 178, 130),
        Shadow = new SKColor(92, 50, 74).Fade(0.5f);

    /// <summary>
    /// HubcapString picks from these by index without wrapping, so their number limits the length
    /// of a string.
    /// </summary>
    private static readonly SKColor[] Paints =
        [new(186, 104, 84), new(216, 158, 150), new(132, 164, 176), new(204, 160, 100), new(160, 90, 76), new(150, 130, 140)];

    private static readonly SKPoint Sun = new(700, 196);

    /// <summary>
    /// Static initializers run from top to bottom, so View has to stand above the pictures that ask
    /// it for a layer. The names given to Part must match those given to Apart in Furnish, letter
    /// for letter.
    /// </summary>
    private static readonly ScrapyardRoom View = new();
    public static Painting Ground { get; } = View.Background("scrapyard");
    public static Painting PliersInTheCab { get; } = View.Part("pliers-in-the-cab");
    public static Painting OilOnTheShelf { get; } = View.Part("oil-on-the-shelf");
    public static Painting RollOnTheSeat { get; } = View.Part("roll-on-the-seat");
    public static Painting KeyOnTheScarecrow { get; } = View.Part("key-on-the-scarecrow");
    public static Painting CanisterInTheShade { get; } = View.Part("canister-in-the-shade");
    public static Painting ClothInTheShade { get; } = View.Part("cloth-in-the-shade");
    /// <summary>The pink limousine, high on its wheels.</summary>
    public static Painting LimousineOnWheels { get; } = View.Part("limousine");
    public static Painting LimousineWheel { get; } = View.Part("limousine-front-wheel");
    /// <summary>The same on the jack, and once its wheel is gone.</summary>
    public static Painting LimousineJacked { get; } = View.Part("limousine-jacked");
    /// <summary>The same, sunk on bricks.</summary>
    public static Painting LimousineOnBricks { get; } = View.Part("limousine-on-bricks");
    public static Painting OpenHold { get; } = View.Part("open-hold");
    public static Painting ShedOpen { get; } = View.Part("shed-open");
    public static Painting MarbleBox { get; } = View.Part("marble-box");
    public static Painting StringOfHubcaps { get; } = View.Part("hubcap-string");

    protected override Finish Finish { get; } = new(new SKColor(96, 44, 70), Contrast: 0.18f, Bloom: 0.34f, Corners: 0.36f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(184, 170, 180), new(172, 146, 148));
        s.Lamp(Sun.X, Sun.Y, 520, new(255, 216, 150), 0.75f, reach: 1200, size: 60);
        // Later layers cover earlier ones. The soil starts at 560 while the sky ends at 620, so it
        // must come second to hide the overlap of 60.
        s.OnBack(Heaven);
        s.OnBack(Soil);
        s.OnBack(Towers);
        s.OnBack(Gate);
        s.OnBack(Crane);
        s.OnBack(p =>
        {
            Shade(p, "M1010 612L1404 612L1460 676L1090 676Z", Shadow, 8);
            Shade(p, "M1024 606L1394 606L1404 634L1036 634Z", Shadow, 4);
            Coach(p, YardThings.Coach);
        });
        s.OnBack(Shed);
        s.OnBack(p => p.PutAt(YardThings.Scarecrow, 925, 690, 2));
        s.OnBack(p => p.PutAt(YardThings.Bathtub, 460, 922, 2.1f));
        s.OnBack(DoorShelf);
        s.OnBack(p => p.PutAt(YardThings.CarSeat, 653, 766, 2.15f));
        // The open coach goes through the same method as the closed one, so it lands on the same
        // spot and covers it, sand heaps included.
        s.Apart("open-hold", p => Coach(p, YardThings.CoachOpen));
        // The body is painted without its front wheel. The wheel is a part of its own at the same
        // point and scale, so the two fit together and the wheel can go alone.
        var bare = DesertCars.Limousine.Without(DesertCars.FrontWheel);
        s.Apart("limousine", p => p.PutAt(bare, 975, 822, 3.3f));
        s.Apart("limousine-front-wheel",
            p => p.PutAt(DesertCars.Limousine.Only(DesertCars.FrontWheel), 975, 822, 3.3f, Footing.Free));
        s.Apart("limousine-jacked", p => p.Put(DesertThings.JackOf(12), 920, 834, 44, Footing.Free));
        s.Apart("limousine-on-bricks", p =>
        {
            // This part brings its own body, six lower than the one on wheels, so it takes the
            // place of that one and isn't laid over it.
            p.PutAt(bare, 975, 828, 3.3f);
            p.Blocks(Paths.Rect(830, 800, 68, 36), Material.Brick, 34, 12, 2);
        });
        s.OnBack(p => p.PutAt(YardThings.Lunch, 1296, 922, 2.8f));
        s.Apart("shed-open", p =>
        {
            var gap = new SKRect(1482, 402, 1680, 812);
            p.Blend(gap, new(34, 62, 70), new(52, 82, 84), new(92, 100, 80));
            // Each dot gets dice of its own from the gap and its number. The ranges keep it inside
            // the opening: at most 1660 plus a width of 9 makes 1669, short of the edge at 1680.
            for (var i = 0; i < 24; i++)
            {
                var dice = p.Dice(gap, i);
                using var dot = Paths.Oval(Paths.Rect(dice.Between(1494, 1660), dice.Between(560, 780), 9, 6));
                p.Fill(dot, new(255, 214, 120));
            }
            p.Hollow(gap, 18);
            p.Build(StationBuildings.ShedDoorOpen);
        });
        s.Apart("pliers-in-the-cab", p => p.Put(new Prop(DesertThings.Pliers), 476, 426, 66, Footing.Hanging));
        s.Apart("oil-on-the-shelf", p => p.Put(DesertThings.OilTin(false), 676, 406, 54, Footing.Free));
        s.Apart("roll-on-the-seat", p => p.Put(new Prop(DesertThings.ToolRoll) { Turn = -6 }, 650, 724, 32, Footing.Lying));
        s.Apart("key-on-the-scarecrow", p => p.Put(new Prop(DesertThings.ShedKey), 925, 474, 62, Footing.Hanging));
        s.Apart("canister-in-the-shade", p => p.Put(new Prop(DesertThings.Canister(false)), 1296, 926, 66, Footing.Free));
        s.Apart("cloth-in-the-shade", p => p.PutAt(YardThings.WetCloth, 1296, 926, 3));
        s.Apart("marble-box", p => p.Put(new Prop(DesertThings.MarbleBox), 685, 944, 88));
        s.Apart("hubcap-string", p => HubcapString(p, 1335, 150, 4));
        s.OnBack(p => p.PutAt(DesertCars.Car(new(64, 132, 140), new(214, 196, 168)), -160, 1206, 7.4f, Footing.Free));       // cut by the edge
    }

    /// <summary>The wind has heaped sand against its wheels.</summary>
    private static void Coach(Painter p, Sculpture coach)
    {
        p.PutAt(coach, 1209, 624, 2.04f, Footing.Free);
        // The heaps come after the coach to cover the feet of its wheels. Those stand at -70 and
        // 78 in YardThings.Bus, which at scale 2.04 is near 1066 and 1368, so the two numbers here
        // must follow if the coach moves.
        foreach (var x in new[] { 1062f, 1372 })
            using (var heap = Paths.Parse("M-44 12C-30 9 -20 -3 -2 -4C16 -4 26 7 46 12C20 17 -20 17 -44 12Z", x, 624))
                p.SoftFill(heap, new(204, 152, 112), 3);
    }

    private static void Heaven(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 620), new(112, 152, 176), Sky, new(208, 192, 174), new(230, 198, 154));
        Lit(p, new SKRect(0, 0, 1920, 620), 0.85f);
        p.Later(q =>
        {
            q.Glow(Sun.X, Sun.Y, 380, new(255, 210, 140), 0.6f);
            using var sun = Paths.Circle(Sun.X, Sun.Y, 50);
            q.Fill(sun, new(255, 250, 226));
        });
    }

    private static void Soil(Painter p)
    {
        p.Blend(new SKRect(0, 560, 1920, 1080), new(232, 196, 150), Dust, new(190, 142, 106));
        DesertLand.Ripples(p, new SKRect(0, 640, 1920, 1080), new(130, 70, 62), 70);
        // The nine tracks start 6 apart at the far end, from 930 to 978, and end 290 apart, from
        // -260 to 2060, past both edges. That spread gives the street its depth.
        for (var i = 0; i < 9; i++)       // wheels have made a street
            p.Line(Paths.Parse($"M{930 + i * 6} 566L{-260 + i * 290} 1090"), new SKColor(150, 92, 70).Fade(0.16f), 12);
        Pebbles(p, new SKRect(0, 640, 1920, 1070), new(196, 140, 100), 110);
        // The sun comes down the street. On both sides lies what the cars keep of it.
        Shade(p, "M-40 660L560 636L700 700L560 860L470 1120L-40 1120Z", Shadow.Fade(0.34f), 26);
        Shade(p, "M1960 660L1420 640L1240 760L1400 900L1560 1120L1960 1120Z", Shadow.Fade(0.34f), 26);
        using var lit = Paths.Oval(new SKRect(640, 690, 1320, 930));
        p.SoftFill(lit, new SKColor(255, 226, 164).Fade(0.4f), 50);
    }

    /// <summary>Houses of cars on both sides of the street, down to its end.</summary>
    private static void Towers(Painter p)
    {
        // One dice serves the stacks in turn, so adding a stack or changing the floors of one can
        // alter those painted after it.
        var dice = p.Dice(Whole, 3);
        for (var i = 0; i < 7; i++)
        {
            // near runs from 0 at the far end to 1 in front, and near stacks are painted last to
            // cover far ones. The square bunches the distant feet together: halfway, at i = 3, the
            // foot is at 611.5 and the height is 67; in front they are 724 and 104.
            var near = i / 6f;
            var (foot, height) = (574 + near * near * 150, 30 + near * 74);
            foreach (var side in new[] { -1, 1 })
            {
                var x = 950 + side * (74 + near * (side < 0 ? 560 : 700));
                var floors = side < 0 ? 5 + (i * 3 + 1) % 3 : 6 + i * 2 % 3;
                if (side < 0 && i == 4)
                    floors = 3;      // here the sun looks through
                using (var street =
                    Paths.Oval(Paths.Rect(x - height * 1.3f, foot - height * 0.12f, height * 2.9f, height * 0.34f)))
                    p.SoftFill(street, Shadow, 6);
                // The filter works when Restore draws the layer. SrcATop tints what the stack has
                // painted and leaves empty pixels empty, and the tint weakens from 0.66 far off to
                // 0.5 in front, like haze. Restore must come before the paint is disposed at the
                // end of the loop body.
                using var dust = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(new SKColor(240, 212, 176).Mix(new(124, 82, 104), near).Fade(0.66f - near * 0.16f), SKBlendMode.SrcATop) };
                p.Canvas.SaveLayer(dust);
                DesertCars.Stack(p, dice, x, foot, height / 53, floors);
                p.Canvas.Restore();
            }
        }
    }

    /// <summary>The way back: a hole in the iron, with the red roof of the station behind it.</summary>
    private static void Gate(Painter p)
    {
        Shade(p, "M-10 808L376 808L440 846L-10 846Z", Shadow, 6);
        var gap = new SKRect(222, 440, 350, 800);
        p.Blend(gap, new(196, 214, 206), new(240, 220, 176), new(228, 186, 128), new(206, 160, 110));
        // The roof is 200 wide from 236 and would reach 436, while the gap ends at 350, so it has
        // to be clipped here. The fence is built last, round the finished view.
        using (p.Inside(gap))
        {
            StationRoom.Pump(p, 296, 722, 0.42f);
            p.Form(Paths.Rect(236, 532, 200, 22), DesertThings.Enamel(new(206, 62, 50)), 3);
            p.Fill(Paths.Rect(246, 554, 7, 160), DesertCars.Cream);
        }
        p.Sink(gap, 5);
        p.Build(StationBuildings.YardFence);
    }

    private static void Crane(Painter p)
    {
        var iron = new SKColor(92, 58, 62);
        p.Line(430, 340, 590, 20, iron, 17);
        p.Line(470, 350, 614, 30, iron, 9);
        for (var i = 0; i < 9; i++)
            p.Line(440 + i * 16, 322 - i * 33, 478 + i * 15, 318 - i * 33, iron, 5);
        p.Line(604, 22, 604, 132, iron, 4);
        // At x 1335 this cable has sagged to about 118. The part hubcap-string begins there at 150
        // - 30 = 120, so moving the curve would leave that string in the air.
        p.Line(Paths.Parse("M604 30Q1335 200 1940 40"), iron.Fade(0.8f), 3);      // for hubcaps that like the wind
        p.Line(Paths.Parse("M604 128L604 146C604 172 640 172 636 148"), iron.Lit(-0.2f), 10);
        p.Form(Paths.Rect(408, 500, 64, 300), Material.Iron.Of(new(124, 84, 74)), 6, upright: true);
        for (var y = 520f; y < 790; y += 60)
            p.Line(Paths.Parse($"M410 {y}L470 {y + 56}M470 {y}L410 {y + 56}"), iron, 6);
        p.PutAt(YardThings.CraneCab, 439, 516, 2.3f, Footing.Free);
    }

    private static void DoorShelf(Painter p)
    {
        using (var foot = Paths.Oval(Paths.Rect(530, 616, 270, 46)))
            p.SoftFill(foot, Shadow.Fade(0.8f), 7);
        DesertCars.Stack(p, p.Dice(new SKRect(6, 5, 4, 3)), 655, 642, 1.9f, 2);
        using (var below = Paths.Oval(Paths.Rect(566, 442, 186, 22)))
            p.SoftFill(below, Shadow.Fade(0.8f), 5);
        // The arm rest tops out 18.4 above the door's foot, and 450 - 18.4 * 2.2 is about 409. The
        // tins here and the oil in Furnish stand at 407 and 406 for that reason.
        p.PutAt(YardThings.CarDoor, 655, 450, 2.2f, Footing.Free);
        p.Put(Finds.Tin, 628, 407, 30, Footing.Free);
        p.Put(Finds.NutAndBolt, 602, 407, 18, Footing.Free);
    }

    private static void Shed(Painter p)
    {
        Shade(p, "M1340 834L1940 834L1940 900L1500 900Z", Shadow, 6);
        p.Build(StationBuildings.Shed);
        p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 1580, 646, 66, Footing.Hanging);
        p.Form("M1652 516C1642 548 1640 590 1638 612L1668 612C1668 586 1664 548 1654 516Z",
            new(new(232, 216, 176), Grain.Cloth), 2, 3);       // she polishes it
        p.Ball(1800, 270, 6, Material.Iron);
        HubcapString(p, 1800, 300, 5);
        p.Put(Finds.OilDrum, 1770, 880, 124);
        p.Put(YardThings.LooseWheel, 1868, 900, 110);
    }

    /// <summary>
    /// Hangs count hubcaps on a string whose top is 30 above y. Paints has six colours, so a count
    /// of 7 would throw. With 4, the caps lie at y + 14, 50, 86 and 122, and the string ends at y +
    /// 136.
    /// </summary>
    private static void HubcapString(Painter p, float x, float y, int count)
    {
        p.Line(x, y - 30, x, y + count * 34, new(90, 70, 76), 3);
        for (var i = 0; i < count; i++)
            DesertThings.Hubcap(p, x, y + 14 + i * 36, 17, Paints[i]);
    }
}
