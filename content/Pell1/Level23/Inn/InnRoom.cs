/*
 * Models the inn in centimetres and hands out its pictures: the ground, the parts that are shown
 * or hidden by themselves, and the details that mark a place in the ground. Build sets each of
 * them up under a name, and the static properties fetch it from the one shared View by the same
 * name: Apart goes with Part, Named with Detail. Axle and Air turn places in the room into picture
 * coordinates through Lens. The near views of the inn use Ground again, blurred, through Behind.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The wheel of the cable car lies below the ceiling like a chandelier. Below it a ball has stopped: nobody rides before it turns.</summary>
internal sealed class InnRoom() : WideSet(Centimetre, Above, Far)
{
    /// <summary>
    /// The base class and Lens both get these three, so that a point seen through Lens falls where
    /// the set shows it. Axle and the glows in Air depend on that.
    /// </summary>
    private const float Centimetre = 2.5f, Above = 7, Far = 840;

    /// <summary>How far below the middle of the picture the floor lies, the far wall, and the wheel.</summary>
    private const float Floor = 146, Back = -210, Wheel = -148, WheelZ = -70;

    /// <summary>
    /// Bottles, glasses, liftman, handle and guests are placed from one or both of these, so they
    /// move along with the bar.
    /// </summary>
    private const float BarX = 30, BarZ = -92;

    private static StageLens Lens => new(Centimetre, Above, Far);

    /// <summary>
    /// Must stand above the paintings: static initialisers run in the order they are written, and
    /// the paintings below ask View for their pictures.
    /// </summary>
    private static readonly InnRoom View = new();
    public static Painting Ground { get; } = View.Background("inn");

    /// <summary>Four moments, and it looks as at first.</summary>
    public static IReadOnlyList<Painting> Turns { get; } = [.. Enumerable.Range(0, Phases).Select(phase => View.Part($"wheel-{phase}"))];

    /// <summary>
    /// May stand below Turns, which uses it, only because it is a constant.
    /// </summary>
    private const int Phases = 4;

    public static Painting Bear { get; } = View.Part("broad-guest");
    public static Painting Winner { get; } = View.Part("best-costume");
    public static Painting Crowd { get; } = View.Part("guests-at-the-bar");
    public static Painting LiftmanPours { get; } = View.Part("liftman-behind-the-bar");
    public static Painting LiftmanSits { get; } = View.Part("liftman-sits");
    public static Painting Handle { get; } = View.Part("handle-on-the-bar");
    public static Painting YellowBottle { get; } = View.Part("elderflower-on-the-bar");
    public static Painting Frog { get; } = View.Detail("guest-with-a-glass");
    public static Painting Bar { get; } = View.Detail("bar");
    public static Painting Blackboard { get; } = View.Detail("blackboard");
    public static Painting PotShelf { get; } = View.Detail("pot-shelf");
    public static Painting PotOnShelf { get; } = View.Part("coffee-pot-on-its-shelf");
    public static Painting HedgehogInPot { get; } = View.Part("nose-in-the-pot");
    public static Painting BlanketOnPot { get; } = View.Part("blanket-on-the-pot");
    public static Painting HedgehogOnShelf { get; } = View.Part("hedgehog-on-the-shelf");

    /// <summary>What is seen of it below the rim of the wheel.</summary>
    public static SKRectI Axle
    {
        get
        {
            // This point lies on the hub, 22 below the wheel's own height. From where the lens
            // shows it the rectangle reaches 100 to either side, 60 up and 90 down.
            var middle = Lens.Seen(0, Wheel + 22, WheelZ);
            return SKRectI.Create((int)middle.X - 100, (int)middle.Y - 60, 200, 150);
        }
    }

    public static Painting AxleClean { get; } = View.Part("clean-axle");
    public static Painting Lever { get; } = View.Detail("lever");
    public static Painting HandleOnLever { get; } = View.Part("handle-on-the-lever");
    public static Painting Cabinet { get; } = View.Part("control-cabinet");
    public static Painting CabinetOpen { get; } = View.Part("control-cabinet-open");
    public static Painting Accordion { get; } = View.Detail("accordion");

    protected override Finish Finish { get; } = new(new SKColor(56, 22, 40), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.5f);

    /// <summary>
    /// InnNear paints its backdrop with this, so a change to Ground shows in the near views too.
    /// </summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    /// <summary>
    /// Lamps are not placed in the centimetres of Build: x counts from the left of the picture, so
    /// the blue one at 1700 stands on the side of the back door.
    /// </summary>
    protected override void Light(Scenery s)
    {
        s.Ambient = (new(118, 108, 158), new(108, 94, 142));
        s.Lamp(960, 300, 300, new(255, 208, 136), 2.1f, reach: 700, size: 260);
        s.Lamp(900, 700, 900, new(255, 190, 130), 0.4f, reach: 900, size: 260);
        s.Lamp(470, 560, 420, new(255, 180, 96), 0.5f, reach: 340, size: 50);
        s.Lamp(1700, 560, 120, new(120, 160, 255), 0.5f, reach: 420, size: 80);
        s.OnBack(p =>
        {
            // The fill covers everything, so it has to come before the light that is laid on it.
            p.Fill(Whole, new(46, 28, 44));
            Lit(p, Whole, 0.9f);
        });
    }

    /// <summary>
    /// Here y grows downwards and z towards the viewer: the floor is at 146, the wheel at -148, the
    /// far wall at -210. A new picture needs its name both here and in a property above.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Shell);
        set.Shape(Confetti);
        set.Put(InnClay.Hub(isClean: false), 0, Wheel, WheelZ);
        // A touch larger than the sooty hub in the same place, so that it covers that one to the
        // edge.
        set.Apart("clean-axle", InnClay.Hub(isClean: true), 0, Wheel, WheelZ, scale: 1.012f);
        // The phases stand at 0, 5.625, 11.25 and 16.875 degrees. A fifth would be at 22.5, where
        // the spokes lie over those of the first again.
        for (var phase = 0; phase < Phases; phase++)
            set.Apart($"wheel-{phase}", InnClay.Wheel(phase * 22.5f / Phases), 0, Wheel, WheelZ);

        set.Named("blackboard", InnClay.Blackboard, BarX + 4, Floor - 196, Back + 8, scale: 1.1f);
        set.Shape(c =>
        {
            for (var i = 0; i < 2; i++)        // glasses and jars behind the bar
                c.Block(InnClay.Beam, new(BarX, Floor - 108 - i * 34, Back + 16), new(196, 4, 22), 1);
            // Even glasses stand on the lower board, odd ones 34 higher. Only 0, 4, 8 and 12 hold
            // syrup: red, blue, yellow and red again.
            for (var i = 0; i < 13; i++)
                using (c.At(BarX - 84 + i * 14, Floor - 110 - i % 2 * 34, Back + 18, scale: 1.3f))
                    c.Put(Guests.Glass(i % 4 == 0 ? InnClay.Syrups[i / 4 % 3] : null));
        });
        set.Apart("liftman-behind-the-bar", Guests.In(Guests.Badger, nod: 6), BarX + 80, Floor, BarZ - 42, -8, scale: 1.05f);
        set.Named("bar", InnClay.Bar, BarX, Floor, BarZ);
        // The bar's top board is 8 thick and centred at BarHigh, so its upper side, where the
        // bottles stand, is 4 higher.
        set.Put(PlatformFinds.Bottle(InnClay.Syrups[0], "raspberry"), BarX + 14, Floor - InnClay.BarHigh - 4, BarZ, scale: 1.3f);
        set.Put(PlatformFinds.Bottle(InnClay.Syrups[1], "elderberry"), BarX + 32, Floor - InnClay.BarHigh - 4, BarZ, scale: 1.3f);
        // Stands 18 beside the blue bottle like that beside the red, but apart, so that its place
        // can be empty.
        set.Apart("elderflower-on-the-bar", PlatformFinds.Elderflower, BarX + 50, Floor - InnClay.BarHigh - 4, BarZ, scale: 1.3f);
        set.Apart("handle-on-the-bar", Set.Lying(InnClay.Handle, 60), BarX + 84, Floor - InnClay.BarHigh - 6, BarZ + 16, scale: 1.7f);
        set.Apart("guests-at-the-bar", new(c =>
        {
            // Turns near 180 set their backs to the viewer. The last number turns the head: hare
            // and fox look round, the owl does not.
            foreach (var (kind, x, turn, looks) in new[] { (Guests.Hare, -74f, 150f, 104f), (Guests.Owl, -22, 196, 0), (Guests.Fox, 48, 168, -104) })
                using (c.At(x, 0, 0, turn))
                    c.Put(Guests.In(kind, turn: looks));                // two have heard the door
        }), BarX, Floor, BarZ + 66);

        set.Named("pot-shelf", new(c =>
        {
            // The board's upper side is at about zero, so what stands on the shelf is placed at
            // height 0.
            c.Block(InnClay.Beam, new(0, 2, 0), new(118, 5, 28), 1);
            foreach (var side in AnimalParts.Sides)
                c.Bend(InnClay.Iron, 1.8f, 1.8f, 0, new(side * 40, 4, 10), new(side * 40, 12, -2), new(side * 40, 22, -11));
            using (c.At(-42, 0, 0, 20, scale: 1.3f))
                c.Put(Finds.Colander);
            using (c.At(44, 0, 0, -20, scale: 1.4f))
                c.Put(Finds.CoffeeMill);
        }), -318, Floor - 204, Back + 16);
        // Pot, blanket and sleeper share place, turn and scale, so that their pictures fit over
        // each other. Move all three together.
        set.Apart("coffee-pot-on-its-shelf", PlatformFinds.EmptyPot, -330, Floor - 204, Back + 18, 10, scale: 1.7f);
        set.Apart("blanket-on-the-pot", PotShelfView.Cloth, -330, Floor - 204, Back + 18, 10, scale: 1.7f);
        set.Apart("nose-in-the-pot", PotShelfView.Sleeper, -330, Floor - 204, Back + 18, 10, scale: 1.7f);

        set.Apart("hedgehog-on-the-shelf", PotShelfView.AtSupper, -304, Floor - 204, Back + 18, 0, scale: 1.7f);

        set.Put(InnClay.Table, -176, Floor, 20);
        set.Put(InnClay.Stool, -176, Floor, -62);
        // The guest with the rosette has exactly the same place, so one picture can take over from
        // the other.
        set.Apart("broad-guest", BroadGuest.AtTable(hasRosette: false), -176, Floor, -62, 8);
        set.Apart("best-costume", BroadGuest.AtTable(hasRosette: true), -176, Floor, -62, 8);
        set.Apart("liftman-sits", Guests.In(Guests.Badger, InnClay.Mixes[3], sits: true), -56, Floor, 24, 26, scale: 1.05f);

        set.Apart("control-cabinet-open", InnClay.Cabinet(isOpen: true), 206, Floor - 156, Back + 12, -4, scale: 1.1f);
        set.Apart("control-cabinet", InnClay.Cabinet(isOpen: false), 206, Floor - 156, Back + 12, -4, scale: 1.1f);
        set.Named("lever", InnClay.Lever, 190, Floor, -80, -10);
        // The handle is modelled in the lever's coordinates and needs the same place and turn to
        // sit on its thread.
        set.Apart("handle-on-the-lever", InnClay.HandleOnLever, 190, Floor, -80, -10);
        set.Put(new(Entrance), -338, Floor, Back + 12);
        set.Put(new(BackDoor), 318, Floor, Back + 14);
        // The stool below is 47 high and has the same x and z, so the accordion rests on its seat.
        set.Named("accordion", Finds.Accordion, 236, Floor - 47, 40, -30, scale: 1.3f);
        set.Put(InnClay.Stool, 236, Floor, 40);
        set.Named("guest-with-a-glass", Guests.In(Guests.Frog, InnClay.Mixes[7], turn: -20), 324, Floor, 20, -40);
    }

    /// <summary>They have danced since six.</summary>
    private static void Confetti(Clay c)
    {
        SKColor[] papers = [new(236, 96, 84), new(250, 206, 96), new(110, 180, 190), new(238, 232, 214), new(150, 190, 110)];
        for (var i = 0; i < 130; i++)
        {
            // Multiples of a fraction, taken modulo 1, scatter the papers without chance, the same
            // each time: x from -280 to 280, z from -40 to 210. Number 1 lies at x 66, z 52.
            var (x, z) = ((i * 0.618f % 1 - 0.5f) * 560, (i * 0.367f % 1) * 250 - 40);
            c.Ball(new(papers[i % 5], Grain.Paper), new(x, Floor - 0.4f, z), new System.Numerics.Vector3(3.2f + i % 3, 0.6f, 2.6f));
        }
    }

    private static void Shell(Clay c)
    {
        // Planks are 10 thick and centred 5 below Floor, so their upper side is the floor itself.
        // Odd rows shift by 50 to keep the joints from lining up.
        for (var row = 0; row < 17; row++)
            for (var i = 0; i < 6; i++)
                c.Block(InnClay.Floor.Lit((row * 5 + i * 3 + 4) % 7 * 0.03f - 0.08f), new(i * 230 - 575 + row % 2 * 50, Floor + 5, row * 30 - 196), new(228, 10, 29), 1.4f);
        for (var i = 0; i < 27; i++)
            c.Block(InnClay.Honey.Lit(i * 7 % 5 * 0.025f - 0.16f), new(i * 36 - 468, -60, Back - 4), new(35.4f, 420, 8), 1.4f);
        // These boards stand out 3 in front of the honey ones, which end at Back.
        for (var i = 0; i < 16; i++)            // painted below, for shoulders and paws
            c.Block(new Material(new(66, 96, 104), Grain.Wood, 1, 0.8f).Lit(i * 5 % 4 * 0.03f - 0.05f), new(i * 60 - 450, Floor - 32, Back - 1), new(59, 62, 8), 1.4f);
        // Covers the upper edge of the painted boards, which is at Floor - 63.
        c.Block(InnClay.Cherry, new(0, Floor - 64, Back + 2), new(960, 7, 6), 1.4f);
        for (var i = 0; i < 5; i++)
            c.Block(InnClay.Beam, new(i * 210 - 420, -262, 0), new(22, 26, 440), 3);
        foreach (var x in new[] { -410f, 410 })
        {
            c.Block(InnClay.Beam, new(x, -60, Back + 12), new(26, 420, 22), 3);
            c.Ball(new(new(22, 26, 70), Grain.None), new(x * 0.78f, Wheel, Back + 2), new System.Numerics.Vector3(13, 13, 4));
            c.Ring(InnClay.Iron, new(x * 0.78f, Wheel, Back + 4), 13, 3);
            // The cable ends beside the wheel's rim: 410 * 0.57 is 233.7, and the radius is 236.
            // The factor has to follow if the wheel changes size.
            c.Rod(Makings.Dark, 2, 2, 0, new(x * 0.78f, Wheel, Back), new(x * 0.57f, Wheel, WheelZ));
        }
    }

    /// <summary>Round, and low: guests with ears bow when they come in. Outside hang the lanterns of the gate.</summary>
    private static void Entrance(Clay c)
    {
        const string round = "M-36 0L-36 -112C-36 -168 36 -168 36 -112L36 0Z";
        // The frame is 10 wider than the opening on either side, and the opening lies a little
        // further forward.
        using (c.At(0, 0, 2))
            c.Cut(InnClay.Beam, "M-46 0L-46 -112C-46 -182 46 -182 46 -112L46 0Z", 10, 2);
        using (c.At(0, 0, 3.4f))
            c.Cut(new(new(74, 44, 104), Grain.None) { Glow = 0.25f }, round, 9, 1);
        foreach (var (x, y, colour) in new[] { (-16f, -118f, new SKColor(255, 130, 70)), (12, -104, new SKColor(255, 206, 120)), (-4, -76, new SKColor(255, 120, 80)) })
            using (c.At(x, y, 8, scale: 0.42f))
                c.Put(InnClay.Lantern(colour));
        // The cord passes 4 below the origins of the upper two lanterns, where their caps begin: 8
        // * 0.42 is 3.4.
        c.Bend(Makings.Dark, 0.5f, 0.5f, 0, new(-34, -122, 9), new(-16, -114, 9), new(12, -100, 9), new(34, -104, 9));
    }

    /// <summary>Blue night behind it, and a small gold light.</summary>
    private static void BackDoor(Clay c)
    {
        c.Block(new(new(46, 62, 140), Grain.None) { Glow = 0.3f }, new(0, -98, -4), new(86, 196, 4), 0.6f);
        // The remainders keep the stars within the upper part of the pane: x from -38 to 37, y
        // from -188 to -99. Star 2 is at -32, -142.
        for (var i = 0; i < 14; i++)
            c.Ball(new(new(230, 236, 255), Grain.None) { Glow = 0.7f }, new(i * 41 % 76 - 38, -188 + i * 23 % 90, -1.6f), 0.8f);
        using (c.At(8, -34, 0, scale: 0.16f))
            c.Put(CableCabin.Shut);
        c.Rod(Makings.Dark, 0.5f, 0.5f, 0, new(-42, -108, 0), new(8, -86, 0), new(42, -80, 0));
        foreach (var side in AnimalParts.Sides)
            c.Block(InnClay.Beam, new(side * 47, -100, 2), new(10, 204, 12), 2);
        c.Block(InnClay.Beam, new(0, -203, 2), new(106, 11, 14), 2);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // One glow for each of the wheel's 16 lanterns, on the same radius and 30 below the wheel.
        // Glow takes picture coordinates, hence the lens.
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            var at = Lens.Seen(sin * InnClay.WheelRadius, Wheel + 30, WheelZ + cos * InnClay.WheelRadius);
            p.Glow(at.X, at.Y, 120, new(255, 178, 96), 0.4f);
        }
        foreach (var x in new[] { 420f, 760, 1120, 1480 })        // and what the lanterns leave on the boards
            p.Glow(x, 930, 210, new(255, 176, 92), 0.2f);
    });
}
