/*
 * Models the truck bay in clay and turns it into paintings: one background, and separate pieces
 * that can be shown, hidden or swapped over it. Light sets the lamps, Build places the solid
 * things, and Air adds cones, pools and glows in front. The static properties fetch pieces from
 * the one View by name, so a name given to Apart in Build or Air must be spelled the same in
 * View.Part. Pieces that replace or complete one another share position, turn and scale, which
 * keeps them aligned when one is exchanged for another.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Five in the morning below the mountain: a truck with three passengers, a green lamp, and a thread of dawn under the door.</summary>
internal sealed class BayRoom() : WideSet(Centimetre, above: 6, far: 900)
{
    /// <summary>
    /// Heights are written as Floor minus something because y grows downwards. z grows towards the
    /// viewer, and Back is the front face of the wall plates (centre Back - 8, depth 16), so what
    /// hangs on the wall stands at Back plus a few units.
    /// </summary>
    private const float Centimetre = 1.64f, Floor = 204, Back = -190;

    /// <summary>Where the truck stands, and how it is turned.</summary>
    private static readonly Vector3 Truck = new(66, Floor, -26);
    private const float Turn = 17, Size = 1.1f;

    /// <summary>
    /// Each of these places serves at least two pieces in Build, such as the coat and its belt or
    /// the scooter and its dynamo. Moving one here moves its pieces together, but not the touch
    /// areas, glows and cable points, which are written out as numbers.
    /// </summary>
    private static readonly Vector3 Bicycle = new(-318, Floor, 86), Scooter = new(226, Floor, 128), Umbrellas = new(-466, Floor, -20), Coat = new(416, Floor - 296, Back + 22);
    private const float BicycleTurn = -8;

    /// <summary>
    /// Static initialisers run from top to bottom. View must stay above the properties that call
    /// it, or they would meet null, and below the positions that Build reads, or those could still
    /// be zero.
    /// </summary>
    private static readonly BayRoom View = new();
    public static Painting Ground { get; } = View.Background("truck-bay");
    public static Painting Asleep { get; } = View.Part("truck-asleep");
    public static Painting Awake { get; } = View.Part("truck-awake");
    public static Painting Headlights { get; } = View.Part("light-of-the-truck");
    public static Painting GreenLamp { get; } = View.Part("green-lamp-on-the-roof");
    public static Painting GreenLight { get; } = View.Part("green-light-in-the-bay");
    public static Painting DoorShut { get; } = View.Part("ramp-door-shut");
    public static Painting Gorilla { get; } = View.Part("gorilla-beside-the-truck");
    public static Painting GorillaLooks { get; } = View.Part("gorilla-looks-at-the-bicycle");
    /// <summary>
    /// The four names end in 0 to 3 and must match the loop in Build that makes them; a longer run
    /// needs both counts raised.
    /// </summary>
    public static Painting[] Runs { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"gorilla-runs-{i}"))];
    public static Painting[] Pedals { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"gorilla-pedals-{i}"))];
    public static Painting BicycleAlone { get; } = View.Part("bicycle-on-its-stand");
    public static Painting BicycleLight { get; } = View.Part("light-of-his-lamp");
    public static Painting SecondPedal { get; } = View.Part("second-pedal-in-the-bay");
    public static Painting ChainOnIt { get; } = View.Part("chain-in-the-bay");
    public static Painting LampOnIt { get; } = View.Part("bicycle-lamp-in-the-bay");
    public static Painting Cable { get; } = View.Part("cable-to-the-bicycle");
    public static Painting PrivateBox { get; } = View.Part("private-box-in-the-bay");
    public static Painting Charger { get; } = View.Part("charger-box-in-the-bay");
    public static Painting DrawerShut { get; } = View.Part("drawer-is-shut");
    public static Painting DrawerOpen { get; } = View.Part("drawer-is-open");
    public static Painting Tin { get; } = View.Part("biscuit-tin-afar");
    public static Painting TinOpen { get; } = View.Part("biscuit-tin-open-afar");

    /// <summary>What is left on the shelves of the cage.</summary>
    public static Painting InTheCage { get; } = Cutout.Of("shelves-in-the-cage", 194, 114, p => p.Copy(ToolCage.Ground, 0, 0, 0.104f), brightness: 0.8f);
    /// <summary>
    /// These names, too, come from Apart calls in Build. What lies in the bay at first and what is
    /// brought later are made alike, as pieces of their own, so none of them is baked into Ground.
    /// </summary>
    public static Painting Borrowed { get; } = View.Part("six-borrowed-things");
    public static Painting Oil { get; } = View.Part("salad-oil-in-the-bay");
    public static Painting Spanner { get; } = View.Part("spanner-in-the-bay");
    public static Painting Dynamo { get; } = View.Part("dynamo-in-the-bay");
    public static Painting Belt { get; } = View.Part("belt-in-the-bay");
    public static Painting LineOfCable { get; } = View.Part("socks-on-a-cable");
    public static Painting LineOfString { get; } = View.Part("socks-on-a-string");
    public static Painting Grille { get; } = View.Part("grille-of-the-cage");
    public static Painting DustOnGrille { get; } = View.Part("dust-on-the-grille");

    /// <summary>Where places are to be touched; their shadows reach farther.</summary>
    public static readonly SKRectI
        LunchShelfAt = SKRectI.Create(1636, 486, 220, 84), DrawerAt = SKRectI.Create(1724, 686, 118, 56), UmbrellasAt = SKRectI.Create(174, 684, 92, 214), TinAt = SKRectI.Create(1654, 624, 86, 62),
        FirstAidAt = SKRectI.Create(614, 470, 102, 100), ScooterAt = SKRectI.Create(1236, 740, 270, 226), LineAt = SKRectI.Create(606, 264, 404, 92), CoatAt = SKRectI.Create(1480, 376, 116, 186),
        WindowAt = SKRectI.Create(1628, 310, 240, 152), TailgateAt = SKRectI.Create(1530, 690, 208, 130), BonnetAt = SKRectI.Create(642, 540, 240, 190), BathtubAt = SKRectI.Create(1146, 390, 270, 260),
        CabinAt = SKRectI.Create(900, 450, 240, 190), BirdAt = SKRectI.Create(1084, 206, 110, 184), BicycleAt = SKRectI.Create(260, 710, 290, 222),
        CraneAt = SKRectI.Create(370, 128, 126, 212), HornAt = SKRectI.Create(820, 405, 140, 62), WheelAt = SKRectI.Create(700, 770, 160, 170), ViceAt = SKRectI.Create(1794, 638, 66, 48);

    protected override Finish Finish { get; } = new(new SKColor(16, 24, 58), Contrast: 0.24f, Bloom: 0.62f, Corners: 0.5f);

    /// <summary>
    /// Lamp positions are given in the picture's own measure, like the touch areas, and not in the
    /// units of Build: x reaches 1720 here, while the set ends near 800.
    /// </summary>
    protected override void Light(Scenery s)
    {
        s.Ambient = (new(62, 78, 134), new(54, 64, 108));
        s.Lamp(820, -60, 720, new(200, 214, 255), 0.8f, reach: 1300, size: 130);
        s.Lamp(860, 500, 430, new(255, 206, 140), 2.5f, reach: 600, size: 60);          // from the lamp on the beam
        s.Lamp(370, 800, 30, new(255, 160, 120), 2.4f, reach: 720, size: 90);
        s.Lamp(1720, 120, 240, new(255, 214, 160), 0.8f, reach: 560, size: 60);
        s.OnBack(p => p.Blend(Whole, new(30, 44, 78), new(44, 62, 100), new(40, 52, 84)));
    }

    /// <summary>
    /// What goes in through Shape or Put belongs to the room itself; what goes in through Apart
    /// gets a name and becomes a piece for View.Part. Something that has to vanish or change later
    /// must therefore go through Apart.
    /// </summary>
    protected override void Build(Set set)
    {
        set.Reach = 28;
        set.Shape(Flags);
        set.Shape(Walls);
        set.Shape(Girders);
        set.Shape(Ramp);
        // The door is a piece of its own, in front of the opening that Walls leaves, so that the
        // arches of Ramp come into view when it is not shown.
        set.Apart("ramp-door-shut", BayClay.RampDoor(262), -420, Floor - 15, Back + 6);

        // The rod's upper end is at Floor - 464, level with the roof beam, which reaches from
        // about Floor - 487 to Floor - 453. The glow and the cone in Air are drawn for this spot
        // and have to follow if the lamp moves.
        set.Put(new(c =>
        {
            c.Rod(Makings.Dark, 1.4f, 1.4f, 0, new(0, -64, 0), new(0, -26, 0));
            c.Turned(Makings.Glaze(new(52, 116, 112)), "M0 -28L6 -28L10 -20L36 -2L36 0L0 -2Z", 0.8f);
            c.Ball(BayClay.Dawn with { Glow = 0.9f }, new(0, 1, 0), new Vector3(12, 9, 12));
        }), -172, Floor - 400, 10);
        set.Put(Furniture.FirstAid.Whole(), -214, Floor - 168, Back + 16, scale: 1.35f);
        // Both lines hang from the same place and differ by isCable alone, so one can take the
        // place of the other without a jump.
        foreach (var (name, isCable) in new[] { ("socks-on-a-string", false), ("socks-on-a-cable", true) })
            set.Apart(name, BayClay.Line(268, isCable, 4), -240, Floor - 372, Back + 50);
        set.Put(new(c =>
        {
            c.Rod(Material.Brass, 2, 2, 0, new(0, -2, -14), new(0, 0, 2));
            c.Put(BayClay.GuardsCoat);
        }), Coat.X, Coat.Y, Coat.Z, scale: 1.15f);
        // The belt is modelled in the coat's own coordinates. It needs the same origin and the
        // same scale of 1.15 as the coat above, or it would leave the waist.
        set.Apart("belt-in-the-bay", new(BayClay.Belt), Coat.X, Coat.Y, Coat.Z, scale: 1.15f);
        set.Put(new(LunchShelf), 566, Floor - 190, Back + 22);
        // The shelf's upper face is its local zero, so the same Floor - 190 sets the bottle on the
        // board. At x 614 it is 48 right of the shelf's middle, beyond the last lunch box at 32
        // and within the board's end at 68.
        set.Apart("salad-oil-in-the-bay", BayFinds.Oil(isOpen: false), 614, Floor - 190, Back + 26, scale: 1.2f);
        // Hole, grille and dust share one origin and are layered by their local z: dark ground up
        // to 2, plate up to 6, columns up to 8, prints at 8.6 and dust around 9. Without the
        // grille the dark hole is seen.
        set.Put(new(WindowHole), 566, Floor - 296, Back + 6);
        set.Apart("grille-of-the-cage", new(Grilles), 566, Floor - 296, Back + 6);
        set.Apart("dust-on-the-grille", new(Dust), 566, Floor - 296, Back + 6);
        set.Put(BayClay.WorkBench.Body, 566, Floor, Back + 52);
        set.Apart("drawer-is-shut", BayClay.WorkBench.Shut, 566, Floor, Back + 52);
        set.Apart("drawer-is-open", BayClay.WorkBench.Open, 566, Floor, Back + 52);
        // Open and shut tin stand on the same spot of the bench, at Floor - 92 like the vice, so
        // they can be exchanged.
        foreach (var (name, isOpen) in new[] { ("biscuit-tin-afar", false), ("biscuit-tin-open-afar", true) })
            set.Apart(name, BayClay.BiscuitTin(isOpen), 524, Floor - 92, Back + 50, scale: 1.25f);
        set.Put(Finds.Vice, 606, Floor - 92, Back + 54, -30, scale: 1.3f);
        set.Put(BayClay.UmbrellaStand, Umbrellas.X, Umbrellas.Y, Umbrellas.Z, scale: 1.1f);
        set.Apart("spanner-in-the-bay", new(BayClay.SpannerInItsStand), Umbrellas.X, Umbrellas.Y, Umbrellas.Z, scale: 1.1f);

        // Awake and asleep are two whole trucks on one spot. One is to be shown at a time, since
        // they fill the same space.
        foreach (var (name, truck) in new[] { ("truck-awake", LastTruck.Awake), ("truck-asleep", LastTruck.Asleep) })
            set.Apart(name, truck, Truck.X, Truck.Y, Truck.Z, Turn, scale: Size);
        // Built in the truck's coordinates and placed with its Turn and Size, so it stays on the
        // roof if the truck moves. The local height of 233 becomes 233 * 1.1, about 256 above the
        // floor.
        set.Apart("green-lamp-on-the-roof", new(c =>
        {
            // The shifted origin lasts until the lambda ends, so the base, the glowing ball and
            // the cap are all measured from the roof.
            using var place = c.At(-56, -233, 10);
            c.Turned(Material.Brass, "M0 0L11 0L10 -4L0 -4Z", 0.6f);
            c.Ball(new(new(120, 240, 150), Grain.None) { Glow = 0.9f }, new(0, -10, 0), new Vector3(9, 10, 9));
            c.Turned(Material.Brass, "M0 -18L8 -18L3 -23L0 -23Z", 0.4f);
        }), Truck.X, Truck.Y, Truck.Z, Turn, scale: Size);

        set.Put(BayClay.Scooter, Scooter.X, Scooter.Y, Scooter.Z, -14);
        set.Apart("dynamo-in-the-bay", new(BayClay.DynamoOnItsFork), Scooter.X, Scooter.Y, Scooter.Z, -14);
        set.Apart("private-box-in-the-bay", BayFinds.PrivateBox, -112, Floor, 150, -12, scale: 1.4f);
        set.Apart("charger-box-in-the-bay", BayFinds.ChargerBox, -196, Floor, 128, 14, scale: 1.3f);
        set.Apart("six-borrowed-things", new(Six), 346, Floor, 84, -12);

        // Standing and running gorillas share one foot point and the scale 0.86, so he does not
        // jump or grow between pictures. The runs are turned by -78, sideways, towards the bicycle
        // on the left.
        set.Apart("gorilla-looks-at-the-bicycle", Kit.Gorilla.In(GorillaPose.HandsOnKnees(new(Look: new(-0.9f, 0.1f), Brows: 0.2f, Smile: 0.5f)) with { Turn = -34 }), -4, Floor, 106, -8, scale: 0.86f);
        set.Apart("gorilla-beside-the-truck", Kit.Gorilla.In(GorillaPose.HandsOnKnees(new(Look: new(0.1f, -0.9f), Brows: 0.9f, Smile: 0)) with { Turn = 8, Nod = -10 }), -4, Floor, 106, -4, scale: 0.86f);
        set.Apart("bicycle-on-its-stand", BayClay.Bicycle, Bicycle.X, Bicycle.Y, Bicycle.Z, BicycleTurn);
        // Chain, pedal and lamp are modelled around the bicycle's origin. They take its position
        // and turn unchanged, and so fit whether one of them is shown or all three.
        set.Apart("chain-in-the-bay", new(BayClay.ChainOnIt), Bicycle.X, Bicycle.Y, Bicycle.Z, BicycleTurn);
        set.Apart("second-pedal-in-the-bay", new(BayClay.SecondPedal), Bicycle.X, Bicycle.Y, Bicycle.Z, BicycleTurn);
        set.Apart("bicycle-lamp-in-the-bay", new(c => BayClay.LampOnIt(c, isLit: false)), Bicycle.X, Bicycle.Y, Bicycle.Z, BicycleTurn);
        for (var i = 0; i < 4; i++)
        {
            // A for loop has a single i that its lambdas share. The copy gives each pedalling
            // lambda its own step; if it captured i and ran after the loop, it would draw step 4
            // each time.
            var step = i;
            set.Apart($"gorilla-runs-{i}", Kit.Gorilla.Running(step, new(Look: new(0, 0.2f), Brows: 0.3f, Smile: 0.8f)), -4, Floor, 106, -78, scale: 0.86f);
            set.Apart($"gorilla-pedals-{i}", new(c => Rides(c, step)), Bicycle.X, Bicycle.Y, Bicycle.Z, BicycleTurn);
        }
        // The cable joins two things with origins and turns of their own, so its points are in
        // room coordinates and it is placed at zero. Move the bicycle or the truck, and these
        // points must be moved by hand.
        set.Apart("cable-to-the-bicycle", new(c =>
        {
            // Both strands leave the same point; from there on the black one keeps 7 further
            // forward, so they lie side by side and not inside each other.
            foreach (var (m, side) in new[] { (BayFinds.Cherry, 0f), (BayFinds.Coal, 7) })
                c.Bend(m, 1.6f, 1.6f, 0, new(-352, Floor - 40, 92), new(-340, Floor - 4, 116 + side), new(-270, Floor - 2, 140 + side), new(-214, Floor - 2, 120 + side), new(-196, Floor - 4, 92 + side), new(-198, Floor - 60, 70 + side), new(-190, Floor - 112, 56 + side));
        }), 0, 0, 0);
    }

    /// <summary>He rides on the spot: the bicycle has its stand.</summary>
    public static void Rides(Clay c, int step)
    {
        // Bicycle, chain and lit lamp are modelled together with the rider, so each pedalling
        // frame already holds them, and his legs and the frame can pass before and behind each
        // other.
        c.Put(BayClay.Bicycle);
        BayClay.ChainOnIt(c);
        BayClay.LampOnIt(c, isLit: true);
        // The seat is raised by BayClay.Stand because the bicycle is lifted by its stand. The
        // points passed to Riding are measured from here, after the quarter turn and the scale of
        // 0.78.
        using var saddle = c.At(-20, -90 - BayClay.Stand, 0, 90, scale: 0.78f);
        c.Put(Kit.Gorilla.Riding(step, new(Look: new(0.1f, 0.2f), Brows: 0.1f, Smile: 1), new(21, -10, 48), new(14, 76, 18), 19));
    }

    /// <summary>
    /// Lays the floor so that the upper face of the flags is exactly at Floor: their centre is 10
    /// lower and they are 20 thick. Whatever is placed at Floor stands on them.
    /// </summary>
    private static void Flags(Clay c)
    {
        // The remainder by 7 gives a fixed, uneven pattern of shades from -0.1 to 0.044. Row 1,
        // flag 2 gives 11 % 7 = 4, so 0.096 - 0.1 = -0.004. Odd rows are shifted by 52 to break
        // the joints, and pitches of 118 and 62 leave gaps of 1.
        for (var row = 0; row < 9; row++)
            for (var i = 0; i < 14; i++)
                c.Block(BayClay.Flag.Lit((row * 5 + i * 3) % 7 * 0.024f - 0.1f) with { IsMatt = true }, new(i * 118 - 780 + row % 2 * 52, Floor + 10, Back + 36 + row * 62), new(117, 20, 61), 1.6f);
        // Two broken lines, one on either side of the truck's z of -26: marks 66 long at a pitch
        // of 110, so 44 between them. They rise 1.2 above the flags and sink 0.4 into them, so
        // that no two faces coincide.
        foreach (var z in new[] { -130f, 44 })             // where trucks stand
            for (var i = 0; i < 6; i++)
                c.Block(new(new(212, 178, 92), Grain.Stone, 1, 0.6f), new(i * 110 - 240, Floor - 0.4f, z), new(66, 1.6f, 8), 0.4f);
        // A ball pressed almost flat makes a stain; its depth is 0.4 of its width, so 40 wide
        // gives 16.
        foreach (var (x, z, wide) in new[] { (-60f, 90f, 40f), (-20, 104, 24), (300, 150, 30) })           // it has dripped for years
            c.Ball(new Material(new(44, 44, 70), Grain.None, 1, 0, 0.9f), new(x, Floor, z), new Vector3(wide, 0.9f, wide * 0.4f));
    }

    /// <summary>Plates of steel between ribs, as in a ship that has gone inland.</summary>
    private static void Walls(Clay c)
    {
        // Plates of 174 by 94 at a pitch of 176 by 96 leave seams of 2. Their shades repeat by a
        // remainder of 6 and run from -0.08 to 0.05.
        for (var i = 0; i < 9; i++)
            for (var row = 0; row < 6; row++)
            {
                // Leaving out two columns and three rows opens the wall from x -575 to -225 and
                // about 288 high.
                if (i is 1 or 2 && row < 3)
                    continue;           // the door
                c.Block(BayClay.Wall.Lit((i * 3 + row * 5) % 6 * 0.026f - 0.08f), new(i * 176 - 664, Floor - 48 - row * 96, Back - 8), new(174, 94, 16), 2);
            }
        // Ribs stand at i * 176 - 752, just on the seams between the plates. Rib 2 would cross the
        // doorway at x -400, so it is 320 long and ends at Floor - 310; its bolts begin with
        // number 5, at Floor - 430.
        for (var i = 1; i < 8; i++)
        {
            c.Block(BayClay.Rib, new(i * 176 - 576 - 176, Floor - (i == 2 ? 470 : 300), Back + 4), new(22, i == 2 ? 320 : 600, 16), 3);
            for (var bolt = i == 2 ? 5 : 0; bolt < 7; bolt++)
                c.Ball(BayClay.Rib.Lit(0.2f), new(i * 176 - 576 - 176, Floor - 40 - bolt * 78, Back + 12), 3.4f);
        }
        // The lintel is 356 wide and so ends flush with the outer edges of the two posts (164 + 14
        // on either side). Its front is at Back + 31, and the letters are set at Back + 32 to
        // stand out from it.
        c.Block(BayClay.Rib.Lit(0.06f), new(-420, Floor - 284, Back + 14), new(356, 46, 34), 5);
        c.Raise(Makings.Glaze(new(236, 196, 104)), "NO QUESTIONS", new(-420, Floor - 284, Back + 32), 26, 2);
        foreach (var side in AnimalParts.Sides)
            c.Block(BayClay.Rib, new(-420 + side * 164, Floor - 132, Back + 8), new(28, 264, 30), 3);
    }

    /// <summary>The roof: two beams, a pipe, and a hook that has lifted heavier things than a bathtub.</summary>
    private static void Girders(Clay c)
    {
        c.Rod(BayClay.Rust, 6, 6, 0, new(-800, Floor - 392, Back + 18), new(800, Floor - 392, Back + 18));
        for (var i = 0; i < 9; i++)
            c.Ring(BayClay.Rib, new(i * 176 - 664, Floor - 392, Back + 18), 8, 2.4f);
        // Three blocks make one beam with the profile of an I: an upright web and a flange above
        // and below. Each flange overlaps the web by 3, so no gap shows.
        c.Block(BayClay.Rib.Lit(-0.12f), new(0, Floor - 470, -20), new(1500, 34, 26), 4);
        c.Block(BayClay.Rib.Lit(0.04f), new(0, Floor - 488, -20), new(1500, 8, 52), 2);
        c.Block(BayClay.Rib.Lit(0.04f), new(0, Floor - 452, -20), new(1500, 8, 52), 2);
        // The hoist hangs over the bicycle, at the same x of -318. Its block reaches 3 into the
        // lower flange, the chain begins inside the block, and the hook starts 2 below the chain.
        c.Block(Makings.Glaze(new(222, 152, 58)), new(-318, Floor - 436, -16), new(60, 30, 40), 5);
        c.Chain(BayClay.Steel, 4, new(-318, Floor - 424, -16), new(-318, Floor - 372, -16));
        c.Bend(Material.Brass, 5, 3.6f, 0, new(-318, Floor - 370, -16), new(-318, Floor - 354, -16), new(-306, Floor - 342, -16), new(-320, Floor - 333, -16), new(-331, Floor - 343, -16));
    }

    /// <summary>Behind the door, down to the shutters: arches, each smaller than the one before, and a lamp in each.</summary>
    private static void Ramp(Clay c)
    {
        Material dark = new(new(26, 30, 62), Grain.Stone, 1, 0.6f) { IsMatt = true };
        c.Block(dark, new(-420, Floor - 130, Back - 330), new(420, 420, 8), 2);
        c.Block(dark.Lit(0.04f), new(-420, Floor + 16, Back - 170), new(360, 20, 340), 2);
        for (var i = 0; i < 4; i++)
        {
            // Each arch is 16 narrower on either side, 20 lower and 66 further back than the one
            // before. The last (i = 3) has half = 98, top = Floor - 198 and z = Back - 238, which
            // makes the ramp look longer than it is.
            var (half, top, z) = (146 - i * 16f, Floor - 258 + i * 20f, Back - 40 - i * 66f);
            // Seven points, mirrored about x -420: up the left side, over the top and down the
            // right.
            c.Bend(BayClay.Rib.Lit(-0.5f - i * 0.06f) with { IsMatt = true }, 9, 9, 0, new(-420 - half, Floor, z), new(-420 - half, top + 70, z), new(-420 - half * 0.7f, top + 16, z), new(-420, top, z), new(-420 + half * 0.7f, top + 16, z), new(-420 + half, top + 70, z), new(-420 + half, Floor, z));
            c.Ball(BayClay.Dawn, new(-420, top + 14, z + 8), new Vector3(11, 5, 5));
        }
        // The strip reaches 4 above the floor and lies behind the door, whose origin is 15 above
        // the floor, so its light shows below the door when that is shut.
        c.Block(BayClay.Dawn, new(-420, Floor + 1, Back - 4), new(300, 10, 16), 1);
    }

    private static void LunchShelf(Clay c)
    {
        c.Block(BayClay.Bench, new(0, 2, 0), new(136, 4, 24), 1);
        foreach (var side in AnimalParts.Sides)
            c.Bend(BayClay.Steel, 1.6f, 1.6f, 0, new(side * 52, 3, 6), new(side * 52, 18, -9), new(side * 52, 22, -11));
        // The lower row has six boxes, the upper five, shifted by 8 so that they rest across the
        // gaps. The remainder turns each a little, between -4 and 4: box 1 gives 17 % 9 - 4 = 4.
        // The upper row is numbered 8 to 12 and repeats none of the lower numbers.
        for (var i = 0; i < 6; i++)
            using (c.At(i * 18 - 58, 0, 1, i * 17 % 9 - 4))
                c.Put(BayClay.LunchBox(i));
        for (var i = 0; i < 5; i++)
            using (c.At(i * 18 - 50, -12, 1, i * 13 % 9 - 4))
                c.Put(BayClay.LunchBox(i + 8));
    }

    /// <summary>
    /// Dark ground with a frame of four bars before it. The frame leaves 142 by 83 open, which the
    /// plate in Grilles fills; change the two together.
    /// </summary>
    private static void WindowHole(Clay c)
    {
        c.Block(BayClay.Rib.Lit(-0.6f), new(0, 0, -2), new(150, 92, 8), 2);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(BayClay.Steel.Lit(-0.2f), new(0, side * 46, 4), new(162, 9, 14), 2);
            c.Block(BayClay.Steel.Lit(-0.2f), new(side * 76, 0, 4), new(10, 100, 14), 2);
        }
    }

    /// <summary>Three columns below a lot of dust.</summary>
    private static void Grilles(Clay c)
    {
        c.Block(BayClay.Steel.Of(new(120, 134, 156)), new(0, 0, 4), new(142, 84, 4), 1);
        for (var i = -1; i <= 1; i++)
        {
            c.Block(new(new(176, 160, 142), Grain.Stone, 1, 0.6f), new(i * 44, 7, 6), new(28, 60, 4), 2);
            // Adding 4 keeps the number positive for the left column, where i is -1; a remainder
            // in C# keeps the sign and would otherwise give no valid index. From top to bottom the
            // columns show 3, 5, 1, then 4, 0, 2, then 5, 1, 3.
            for (var row = 0; row < 3; row++)
                using (c.At(i * 44, -12 + row * 19, 8.6f, scale: 0.7f))
                    Prints.Leave(c, (Print)((i + 4 + row * 2) % 6), Prints.Mud);
        }
    }

    /// <summary>It has moved in, and hangs down to the edge.</summary>
    private static void Dust(Clay c)
    {
        // Nine tufts lie over the lower ends of the columns, close to the last row of prints at y
        // 26. The first has join 0, as there is nothing before it to melt into.
        for (var i = 0; i < 9; i++)
            c.Ball(BayClay.Wool.Lit(-0.24f), new(i * 17 - 66, 38 - i % 3 * 4, 9), new Vector3(14, 6 + i % 2 * 4, 5), join: i == 0 ? 0 : 4);
        // A thinner fringe along the upper edge, from the left to just before the middle, its
        // tufts shrinking from 5 to 2.5.
        for (var i = 0; i < 6; i++)
            c.Ball(BayClay.Wool.Lit(-0.2f), new(i * 12 - 66, -38 + i % 2 * 3, 9), new Vector3(11, 5 - i * 0.5f, 4), join: i == 0 ? 0 : 4);
    }

    /// <summary>They are going home, too.</summary>
    private static void Six(Clay c)
    {
        c.Put(BayClay.ToolCrate);
        // The things stand 9 apart from x -22 on and alternate between two depths, so neighbours
        // do not collide. The tilt is -15 for the first and then 14, 13, 12 and so on.
        foreach (var (i, thing) in ToolCage.Borrowed.Index())
            using (c.At(i * 9 - 22, -26, i % 2 * 9 - 4, 0, 0, i * 29 % 30 - 15, 1.1f))
                c.Put(thing);
    }

    /// <summary>
    /// Positions here are in the picture's measure and follow Build by hand. With the middle near
    /// 960, 540 and 1.64 to a unit, the lamp on the beam (x -172, y -196) falls at about 678, 219,
    /// close to the glow at 668, 216.
    /// </summary>
    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using (var cone = Paths.Polygon(new(620, 214), new(740, 214), new(1090, 980), new(420, 980)))
                p.SoftFill(cone, new SKColor(255, 224, 170).Fade(0.2f), 40);
            p.Glow(668, 216, 190, new(255, 214, 150), 0.6f);
            using (var pool = Paths.Oval(new SKRect(520, 860, 1260, 1020)))
                p.SoftFill(pool, new SKColor(255, 206, 140).Fade(0.16f), 40);
            // Dawn on the floor: narrow at the foot of the door and wider towards the viewer.
            using var floor = Paths.Polygon(new(170, 800), new(590, 800), new(900, 1080), new(40, 1080));
            p.SoftFill(floor, new SKColor(255, 164, 120).Fade(0.16f), 50);
            p.Glow(370, 802, 300, new(255, 176, 130), 0.5f);
        });
        // The centre is where the green lamp on the truck's roof appears in the picture. Lamp and
        // light are separate pieces, so both have to be shown and hidden together.
        s.Apart("green-light-in-the-bay", p => p.Later(q =>
        {
            q.Glow(976, 426, 620, new(80, 230, 130), 0.5f);
            q.Glow(976, 426, 160, new(150, 255, 180), 0.55f);
        }));
        s.Apart("light-of-his-lamp", p => p.Later(q => q.Glow(502, 750, 200, new(255, 206, 120), 0.5f)));
        s.Apart("light-of-the-truck", p =>
        {
            // Two beams overlap, so the middle is brighter than the rim. Each starts 28 high at
            // the truck and opens to the left; the first ends between y 558 and 798, a little
            // lower than it began.
            foreach (var (y, half) in new[] { (668f, 70f), (676, 100) })
            {
                using var beam = Paths.Polygon(new(690, y - 14), new(690, y + 14), new(120, y + 60 + half), new(120, y - 40 - half));
                p.SoftFill(beam, new SKColor(255, 224, 150).Fade(0.15f), 18);
            }
            using (var pool = Paths.Oval(new SKRect(120, 780, 760, 960)))
                p.SoftFill(pool, new SKColor(255, 204, 120).Fade(0.11f), 40);
            p.Later(q =>
            {
                q.Glow(706, 684, 340, new(255, 216, 130), 0.8f);
                q.Glow(1400, 404, 240, new(255, 206, 120), 0.7f);
            });
        });
        s.Motes(new SKRect(260, 300, 1700, 900), 60, new SKColor(210, 220, 255));
    }
}
