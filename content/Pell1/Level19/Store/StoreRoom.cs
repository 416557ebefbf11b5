/*
 * Paints the big picture of the store and, as layers of their own, the things in it that can
 * change. One private instance, View, stands behind the static paintings: each asks it for the
 * background or for a part by name, and Build makes that part with Apart under the same name.
 * Build works in centimetres with y growing downwards, whereas the touch areas, Light and Air use
 * the picture's pixels, so a piece that moves in Build must be followed by hand there. The scene
 * takes the areas and layers from here, and the close-ups borrow Ground through Behind.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>
/// A library without books: funnels, bowls and biscuits, sorted by the size of the patient, and a ladder on rails. A fridge full of sandwiches keeps
/// it warm, and a green lamp knows the way out.
/// </summary>
internal sealed class StoreRoom() : WideSet(centimetre: 2.5f, above: 9, far: 900)
{
    /// <summary>
    /// Floor is the top of the stone floor and Back the depth of the shelves. Since y grows
    /// downwards, Floor - 84 is 84 above the floor, and a larger z is nearer to the viewer.
    /// </summary>
    private const float Floor = 134, Back = -170;

    /// <summary>
    /// Static initialisers run in the order of the text, so View has to stay above the paintings
    /// that call it.
    /// </summary>
    private static readonly StoreRoom View = new();
    public static Painting Ground { get; } = View.Background("store");
    public static Painting Cupboard { get; } = View.Part("brown-cupboard-shut");
    public static Painting Cat { get; } = View.Part("matron-on-the-files");
    public static Painting Photo { get; } = View.Part("photo-on-the-files");
    public static Painting Waits { get; } = View.Part("matron-before-the-door");
    public static Painting CabinetPlate { get; } = View.Part("plate-over-the-ring");
    public static Painting DoorShut { get; } = View.Part("steel-door-shut");
    public static Painting Torch { get; } = View.Part("torch-on-its-hook");

    /// <summary>Where they are to be touched. Their shadows reach farther.</summary>
    public static readonly SKRectI
        WayBackAt = SKRectI.Create(170, 300, 84, 500), CupboardAt = SKRectI.Create(626, 240, 206, 314), MedicineAt = SKRectI.Create(848, 236, 226, 362), ToyBoxAt = SKRectI.Create(1104, 338, 160, 118),
        HookAt = SKRectI.Create(1102, 480, 142, 182), ChestAt = SKRectI.Create(1024, 760, 206, 140), FridgeAt = SKRectI.Create(1312, 506, 156, 300), CatAt = SKRectI.Create(346, 786, 222, 150), DoorAt = SKRectI.Create(1560, 300, 280, 400);

    /// <summary>
    /// The point is given in pixels of this room's picture. StoreView passes 3 for nearer, so the
    /// default does not apply to its close-ups.
    /// </summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.6f) => p.BlurredAround(Ground, x, y, nearer);

    protected override Finish Finish { get; } = new(new SKColor(30, 44, 66), Contrast: 0.24f, Bloom: 0.38f, Corners: 0.44f);

    /// <summary>
    /// Lamp positions are pixels and follow nothing in Build. The warm lamp at 1370, 760 lies
    /// inside FridgeAt, and the green one belongs to ExitLamp, which also has a glow of its own in
    /// Air.
    /// </summary>
    protected override void Light(Scenery s)
    {
        s.Ambient = (new(62, 64, 98), new(74, 70, 98));
        s.Lamp(1370, 760, 620, new(255, 196, 104), 0.8f, reach: 560, size: 110);
        s.Lamp(960, 470, 330, new(255, 222, 170), 1.4f, reach: 340, size: 70);           // the cabinet in the middle is never out
        s.Lamp(300, 190, 380, new(104, 232, 158), 0.3f, reach: 360, size: 70);
        s.Lamp(560, 620, 700, new(255, 226, 190), 1.1f, reach: 330, size: 80);           // on whoever is in charge
        s.OnBack(p => p.Fill(Whole, new(24, 34, 44)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Walls);
        set.Shape(Shelves);
        set.Shape(WayBack);
        set.Put(StoreClay.Rail, -46, Floor - 285, Back + 44);
        // The body goes into the background and its shut front is a layer at exactly the same
        // place. Hiding the layer bares the body without a jump, so both lines must keep the same
        // numbers. The steel door and its frame work likewise.
        set.Put(StoreClay.BrownCupboard.Body, -104, Floor - 107, Back + 22);
        set.Apart("brown-cupboard-shut", StoreClay.BrownCupboard.Shut, -104, Floor - 107, Back + 22);
        set.Put(StoreClay.MedicineCabinet, 0, Floor - 84, Back + 26);
        set.Apart("plate-over-the-ring", StoreClay.PlateOfTheCabinet, 0, Floor - 84, Back + 26);
        set.Put(StoreClay.ToyBox, 101, Floor - 152, Back + 28);
        set.Put(StoreClay.WatchmansHook, 99, Floor - 132, Back + 40);
        // The roll of 180 hangs the torch head down. The close-up of the hook uses the same roll
        // and size, so that both views show one torch.
        set.Apart("torch-on-its-hook", StoreFinds.EmptyTorch, 115, Floor - 126, Back + 48, 0, 0, 180, 1.3f);
        set.Put(StoreClay.Ladder, -196, Floor, Back + 50);
        set.Put(StoreClay.Fridge, 192, Floor, -96, -6);
        set.Put(SteelDoor.Frame, 318, Floor, -84, -22);
        set.Apart("steel-door-shut", SteelDoor.Leaf, 318, Floor, -84, -22);
        set.Apart("matron-before-the-door", Matron.Sitting(new() { Look = 150 }), 262, Floor, 10, 196);
        set.Put(StoreClay.HousekeepersChest, 66, Floor, 36, -10);
        set.Put(ExitLamp, -292, Floor - 254, -40, 14);
        set.Put(StoreClay.Bowls, 92, Floor, 172, -8);
        set.Put(Finds.Football, -262, Floor, 70, 20, scale: 0.5f);
        set.Put(StoreClay.PileOfFiles, -164, Floor, 170, 8);
        set.Apart("matron-on-the-files", Matron.Lying(), -164, Floor - 35, 172, 10);
        set.Apart("photo-on-the-files", CatOnFiles.Frame, -154, Floor - 35, 172, 12, scale: 0.62f);
    }

    private static void Walls(Clay c)
    {
        Material stone = new(new(112, 114, 146), Grain.Stone, 1, 0.6f) { IsMatt = true }, plaster = new(new(96, 118, 128), Grain.Plaster, 1, 0.5f);
        // The stones are 72 by 60 apart but 71.2 by 59.2 large, which leaves joints of 0.8, and
        // every second row is shifted by 24. The 80 keeps the sum positive, because % would give
        // negative rests for negative x: x = -7, z = 0 gives 45 % 7 = 3 and a tone of -0.01.
        for (var z = 0; z < 8; z++)
            for (var x = -7; x < 7; x++)
                c.Block(stone.Lit((x * 5 + z * 3 + 80) % 7 * 0.02f - 0.07f), new(x * 72 + 36 + z % 2 * 24, Floor + 10, Back + 30 + z * 60), new(71.2f, 20, 59.2f), 1);
        c.Block(plaster, new(0, Floor - 170, Back - 30), new(1000, 360, 12), 1);
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 5; i++)
                c.Block(plaster.Lit(i % 2 * 0.03f - 0.1f), new(side * 452, Floor - 170, Back + 20 + i * 60), new(12, 360, 59.6f), 1);
        c.Block(plaster.Lit(-0.4f), new(0, Floor - 330, Back + 60), new(1000, 14, 190), 2);
        // Follow the yellow line.
        const float line = Floor + 4.4f;
        // The strand has a radius of 5 and its middle lies 4.4 below the floor's surface, so only
        // 0.6 stands out and it looks like paint. It runs from the way back to the steel door.
        c.Bend(new Material(new(226, 186, 92), Grain.None) { IsMatt = true }, 5, 5, 0, new(-420, line, -40), new(-330, line, 20), new(-80, line, 50), new(150, line, 110), new(270, line, 60), new(312, line, -50));
    }

    /// <summary>Six columns, from mouse to elephant. What stands in them grows.</summary>
    private static void Shelves(Clay c)
    {
        // Column n lies between posts n and n + 1, so there must be one post more than there are
        // patients.
        float[] posts = [-330, -243, -153, -55, 55, 147, 250];
        string[] patients = ["mouse", "cat", "sitting-dog", "horse-head", "bear-head", "elephant"];
        var wood = StoreClay.Wood;
        c.Block(StoreClay.Bottle.Lit(-0.3f), new(-40, Floor - 152, Back - 20), new(580, 300, 4), 1);
        foreach (var x in posts)
            c.Block(wood.Lit(-0.1f), new(x, Floor - 154, Back), new(7, 308, 42), 1.4f);
        c.Block(wood.Lit(0.08f), new(-40, Floor - 309, Back + 2), new(600, 12, 50), 2.4f);
        c.Block(wood.Lit(-0.2f), new(-40, Floor - 5, Back + 2), new(588, 10, 44), 1.4f);
        for (var column = 0; column < 6; column++)
        {
            var (left, right, size) = (posts[column] + 4, posts[column + 1] - 4, 0.62f + column * 0.17f);
            var (middle, wide) = ((left + right) / 2, right - left);
            // A board is 3.2 thick and set 1.6 lower, so its top is exactly the height at which
            // Fill puts things down. The last height gets no board here, though the rows below may
            // still use it.
            foreach (var y in StoreClay.Boards[..^1])
                c.Block(wood, new(middle, Floor - y + 1.6f, Back), new(wide + 2, 3.2f, 38), 0.7f);
            c.Block(StoreClay.Mustard, new(middle, Floor - 309, Back + 28), new(26, 20, 3), 2);
            c.Sign(StoreClay.Lettering, patients[column], new(middle, Floor - 309, Back + 30), 16, 0.8f);
            // The lambda captures row and column themselves, not their values, so Dye has to run
            // it before the loop moves on.
            for (var row = 0; row < 6; row++)
                c.Dye(0, column is 2 or 3 ? -0.08f : -0.34f, () => Fill(c, row, column, left, wide, Floor - StoreClay.Boards[row], size));          // in the shade of the lit ones
        }
    }

    private static void Fill(Clay c, int row, int column, float left, float wide, float y, float size)
    {
        // These places stay empty for what Build hangs before them: the brown cupboard in column
        // 2, the medicine cabinet in column 3, the toy box and the hook in column 4. Whoever moves
        // one of those has to change the gaps too.
        if (column is 2 or 3 && row is >= 2 and <= 4 || column == 4 && row is >= 1 and <= 3 || column == 5 && row < 3)
            return;
        var (z, middle) = (Back + 2, left + wide / 2);
        if (row > 2)        // what nobody needs at night is shut away, in drawers as large as the patient
        {
            // Column 0 gets six drawers, each 79 / 6 - 1.4 = 11.8 wide, and column 5 a single one
            // of 93.6. A seventh column would get none and divide by nothing.
            var (drawers, wood) = (6 - column, StoreClay.Wood.Lit(-0.34f));
            for (var i = 0; i < drawers; i++)
            {
                var x = left + wide * (i + 0.5f) / drawers;
                c.Block(wood.Lit((i * 3 + row * 5 + column) % 4 * 0.03f), new(x, y - 21, z + 8), new(wide / drawers - 1.4f, 40, 20), 1.2f);
                c.Ball(Makings.Brass.Lit(-0.2f), new(x, y - 19, z + 19), 1.1f + column * 0.4f);
            }
            return;
        }
        // One row on adds 1 and one column on adds 2, so neighbours never share a case. Column 0,
        // row 0 gives 0 but fails the condition on row, and so gets the towels of the default.
        switch ((row + column * 2) % 5)
        {
            case 0 when row > 0:
                for (var i = 0; i < 3 - column / 3; i++)
                    c.Funnel(new(left + wide * (i + 0.5f) / (3 - column / 3), y, z), size * 1.5f, Makings.Glaze(i % 2 == 0 ? new(226, 226, 218) : new(176, 208, 206)));
                break;
            case 1:
                c.Files(left + 1, y, z, wide - 4, row * 3 + column);
                break;
            case 2:
                for (var i = 0; i < 5; i++)
                    c.Tin(new(left + 9 + i * (wide - 18) / 4, y, z + i % 2 * 4), i % 2 == 0 ? "double-fish" : "meat", i % 2 == 0 ? new(74, 142, 176) : new(206, 92, 74), 1.05f);
                break;
            case 3:
                c.Parcel(new(left + wide * 0.27f, y, z), new(wide * 0.46f, 26, 28), "bone-gnawer", row);
                c.Parcel(new(left + wide * 0.75f, y, z), new(wide * 0.4f, 20, 28), "feather", row + 1);
                // It lies on the parcel before it, which is 20 high.
                c.Parcel(new(left + wide * 0.74f, y - 20, z), new(wide * 0.3f, 12, 24), "yarn", row + 2);
                break;
            default:
                for (var i = 0; i < 4; i++)
                    c.Towel(new(middle - wide * 0.36f + i * wide * 0.24f, y, z), Makings.Cloth(i % 2 == 0 ? new(168, 142, 204) : new(224, 206, 170)), wide / 62);
                for (var i = 0; i < 2; i++)
                    c.Towel(new(middle - wide * 0.14f + i * wide * 0.26f, y - wide * 0.2f, z), Makings.Cloth(new(206, 120, 96)), wide / 62);
                break;
        }
    }

    /// <summary>Back to the tools: a lilac tube, and a crate that somebody has left open.</summary>
    private static void WayBack(Clay c)
    {
        // From here to the end of the method, positions count from the foot of the door and turn
        // with it.
        using var door = c.At(-366, Floor, -80, 50);
        Material frame = StoreClay.Metal.Lit(-0.1f);
        c.Block(frame, new(0, -112, 0), new(124, 226, 14), 3);
        c.Block(new(new(128, 108, 176), Grain.None) { Glow = 0.16f }, new(0, -105, 4), new(100, 212, 14), 2);
        c.Block(new(new(222, 198, 255), Grain.None) { Glow = 0.7f }, new(-8, -172, 11), new(62, 5, 3), 1);                   // its lilac tube
        for (var plank = 0; plank < 5; plank++)                                                                            // and an open crate
            c.Block(new Material(new(178, 124, 80), Grain.Wood).Lit(plank % 2 * 0.08f), new(17, -10 - plank * 18, 11), new(58, 16.4f, 3), 0.8f);
        for (var straw = 0; straw < 16; straw++)
            c.Rod(new(new(240, 204, 104), Grain.None), 0.9f, 0.6f, 0, new(-8 + straw * 3.1f, -94, 12), new(-12 + straw * 3.6f, -106 + straw * 7 % 9, 13));
    }

    /// <summary>It hangs where one sees it from everywhere.</summary>
    private static Sculpture ExitLamp { get; } = new(c =>
    {
        Material ink = new(new(20, 76, 54), Grain.None);
        foreach (var side in AnimalParts.Sides)
            c.Chain(StoreClay.Metal, 1.5f, new(side * 30, -16, 0), new(side * 30, -60, 0));
        c.Block(StoreClay.Metal.Lit(-0.3f), default, new(80, 34, 14), 4);
        // The glass reaches forward to 8.5, so the signs at 9 lie just before it. Thicker glass
        // would swallow them.
        c.Block(new(new(96, 240, 150), Grain.None) { Glow = 1 }, new(0, 0, 6), new(70, 25, 5), 3);
        c.Sign(ink, "cat", new(16, 0, 9), 22);
        using (c.At(-17, 0, 9, roll: 90))
            c.Sign(ink, "plain-arrow", default, 18);
    });

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // The light falls from the fridge and widens towards the viewer, from 140 pixels at
            // the top to 480 at the bottom.
            using (var warm = Paths.Polygon(new(1310, 600), new(1450, 600), new(1560, 960), new(1080, 960)))
                p.SoftFill(warm, new SKColor(255, 206, 110).Fade(0.14f), 40);
            p.Glow(1385, 690, 330, new(255, 190, 96), 0.14f);
            p.Glow(258, 250, 220, new(90, 230, 150), 0.16f);
            // Both lie in the upper part of MedicineAt.
            foreach (var x in new[] { 884, 1035 })
                p.Glow(x, 276, 60, new(255, 90, 80), 0.5f);
        });
        s.Motes(new SKRect(420, 240, 1460, 940), 60, new(255, 226, 170));
    }
}
