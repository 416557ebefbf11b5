/*
 * Sets up the fish store's close-ups, each as a small stage of its own. Every view follows one
 * pattern: Behind paints the blurred room around the matching spot, Build places the models, and
 * the static Paintings fetch the background and the named parts. What is given to Put or Shape
 * belongs to the background, while Apart makes a separate picture that can be shown or left out.
 * The name given to Apart has to be the one given to Part.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Four thermometers that don't agree. On top of each sits a brass figure.</summary>
internal sealed class ThermometersView() : SmallSet(StationLight.FishStore, centimetre: 9.4f, above: 0, far: 400)
{
    private static readonly ThermometersView View = new();
    public static Painting Ground { get; } = View.Background("thermometers-view");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 590, 400);

    /// <summary>
    /// The model's zero is the middle of its board, so it needs no shift to stand in the middle of
    /// the view.
    /// </summary>
    protected override void Build(Set set) => set.Put(FishStoreFurniture.Thermometers, 0, 0, 0);
}

/// <summary>Honey wood, and brass round the lock. Behind it somebody has left the light on for a year.</summary>
internal sealed class LaboratoryDoorView() : SmallSet(StationLight.FishStore, centimetre: 11, above: 0, far: 300)
{
    private static readonly LaboratoryDoorView View = new();
    public static Painting Ground { get; } = View.Background("laboratory-door-view");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 880, 520);

    protected override void Build(Set set)
    {
        // This height brings the lock to the middle: it sits at -92 on the door, and 110 - 92 *
        // 1.24 is about -4. Body and leaf need the same numbers, or the leaf would leave its
        // frame.
        set.Put(FishStoreFurniture.LaboratoryDoor.Body, 0, 110, 0, scale: 1.24f);
        set.Put(FishStoreFurniture.LaboratoryDoor.Shut, 0, 110, 0, scale: 1.24f);
    }
}

/// <summary>A cloth with sixteen mittens, a cub who likes wool, and the bear's breakfast below.</summary>
internal sealed class ChestView() : SmallSet(StationLight.FishStore, centimetre: 7.8f, above: 20, far: 240)
{
    /// <summary>
    /// The chest, its cloth, the fish and the frost are all placed from this ground, so they move
    /// together. It's low enough to bring the chest's rim, 72 above it, to about 4.
    /// </summary>
    private const float Floor = 76;

    private static readonly ChestView View = new();
    public static Painting Ground { get; } = View.Background("chest-view");
    public static Painting Fish { get; } = View.Part("fish-on-ice");
    public static Painting Cloth { get; } = View.Part("cloth-of-mittens");
    public static Painting Cub { get; } = View.Part("cub-on-the-cloth");
    public static Painting CubAsleep { get; } = View.Part("cub-sleeps-on-the-cloth");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 500, 620);

    protected override void Build(Set set)
    {
        set.Put(FishStoreFurniture.Chest, 0, Floor, 0);
        set.Put(FishStoreFurniture.Rail(5, 3), -48, -54, -34, 16, scale: 1.1f);
        set.Shape(c =>        // frost on its rim
        {
            // Nineteen icicles hang from the rim, from -58 to 57.2, each 9 to 19.4 long; the
            // remainder mixes the lengths in a cycle of five.
            for (var i = 0; i < 19; i++)
                c.Rod(FishStoreFurniture.Ice.Lit(i % 3 * 0.06f), 1.9f, 0.4f, i % 4 == 0 ? 0 : 1, new(i * 6.4f - 58, Floor - 72, 33), new(i * 6.4f - 58, Floor - 63 + i * 7 % 5 * 2.6f, 34));
            c.Sign(FishStoreFurniture.DeepBlue, "snowflake-2", new(0, Floor - 45, 33), 22, 1.4f);
        });
        set.Apart("fish-on-ice", new(c =>
        {
            // The cod is tipped about a point 9 above its ground, apart from the roll and the
            // scale that the part gets as a whole.
            using (c.At(0, -9, 0, nod: -62))
                c.Cod(isSurprised: true);
        }), -2, Floor - 67, 0, 0, 0, -8, 1.5f);
        // With the chest's place and its default scale, the cloth lies over the rim and in front
        // of the boards.
        set.Apart("cloth-of-mittens", FishStoreFurniture.ClothOfMittens, 0, Floor, 0);
        // Awake and asleep are two whole pictures at one place, so either can be shown. Both
        // contain the cloth again, and so fit only while the cloth is there.
        foreach (var (name, asleep) in new[] { ("cub-on-the-cloth", false), ("cub-sleeps-on-the-cloth", true) })
            set.Apart(name, new(c =>
            {
                c.Put(FishStoreFurniture.ClothOfMittens);        // for his shadow
                // The height matches the top of the cloth, at -78.5; if the cloth's model changes,
                // he floats or sinks.
                using (c.At(10, -78.4f, 0, 8, scale: 1.12f))
                    c.Put(FishStoreFurniture.Cub(asleep));
            }), 0, Floor, 0);
    }
}

/// <summary>A cod on a plate. It's a little plain.</summary>
internal sealed class FishPanel() : SmallSet(StationLight.FishStore, centimetre: 18, above: 42, far: 110)
{
    private static readonly FishPanel View = new();
    public static Painting Ground { get; } = View.Background("fish-panel");
    public static Painting Breakfast { get; } = View.Part("breakfast-on-the-plate");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 700, 300);

    protected override void Build(Set set)
    {
        set.Boards(StationLight.Honey.Lit(-0.1f), 0, 12, 0, 120, 90, 4, 5);
        set.Put(new(c =>
        {
            c.Platter();
            using (c.At(0, -6, 0))
                c.Cod(isSurprised: true);
        }), 0, 11, 0);
        set.Put(Finds.Salt, 25, 11, -14);
        set.Put(Finds.Lemon, -26, 11, -13, 20, scale: 0.8f);
        // It has the same place as the platter above, so that it lines up with the plate.
        set.Apart("breakfast-on-the-plate", HouseFinds.Breakfast, 0, 11, 0);
    }
}

/// <summary>Fur in the porthole, and a hand that has standards.</summary>
internal sealed class LastDoorView() : SmallSet(StationLight.FishStore, centimetre: 6.4f, above: 2, far: 300)
{
    /// <summary>
    /// The ground lies far down, so that the upper part of the door, with its porthole and hand,
    /// comes into view.
    /// </summary>
    private const float Floor = 141;

    private static readonly LastDoorView View = new();
    public static Painting Ground { get; } = View.Background("last-door-view");
    public static Painting Hand { get; } = View.Part("brass-hand");
    public static Painting Glove { get; } = View.Part("warm-glove-in-the-hand");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 1306, 420);

    protected override void Build(Set set)
    {
        set.Put(LastDoor.Frame, 0, Floor, 0);
        set.Shape(c =>
        {
            // The door is built without its hand, because the hand is a part of its own below;
            // otherwise it would be there twice.
            using (c.At(0, Floor, 3))
                c.Whole(withHand: false);
        });
        set.Apart("brass-hand", new(c => c.BrassHand()), 0, Floor + LastDoor.Hand.Y, 11, turn: -34, scale: 1.25f);
        // Both heights are taken from the door's own Hand, so they follow if it moves. The glove
        // hangs 12 lower and well in front, at 50 against 11.
        set.Apart("warm-glove-in-the-hand", LabFinds.WarmGlove, -24, Floor + LastDoor.Hand.Y + 12, 50, turn: 20, roll: 74, scale: 1.3f);
    }
}

/// <summary>Cork floats on a net. Something heavy sleeps below them.</summary>
internal sealed class NetView() : SmallSet(StationLight.FishStore, centimetre: 9.4f, above: 16, far: 200)
{
    private static readonly NetView View = new();
    public static Painting Ground { get; } = View.Background("nets-view");
    public static Painting Crank { get; } = View.Part("crank-below-the-net");
    public static Painting Net { get; } = View.Part("net-to-lift");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 1640, 640);

    protected override void Build(Set set)
    {
        // The stones have the colour of the room's floor tiles, as they do in the barrel's view.
        set.Stones(new(new(92, 122, 156), Grain.Plaster, 1, 0.3f, 0.2f), 0, 38, -6, 170, 100, 24);
        set.Put(Furniture.Crate.Whole(), -4, 38, -16, 8, scale: 0.8f);
        set.Put(Finds.Lifebelt, 46, 38, -22, -20, scale: 1.2f);
        set.Put(FishStoreFurniture.Rail(5, 1), -46, -54, -64, 8, scale: 1.1f);
        set.Apart("crank-below-the-net", HouseFinds.Crank, -2, 38, 22, 14, scale: 1.3f);
        // The nail is at -50 and the strands are 92 long, so they end at -50 + 92 * 0.94 = 36.5,
        // just above the stones at 38. The net thus hangs before the crank, which is a part of its
        // own and can go while the net stays.
        set.Apart("net-to-lift", FishStoreFurniture.Net, -2, -50, 22, scale: 0.94f);
    }
}

/// <summary>Its third hoop is held by somebody else's bolt.</summary>
internal sealed class BarrelView() : SmallSet(StationLight.FishStore, centimetre: 12, above: 8, far: 170)
{
    private static readonly BarrelView View = new();
    public static Painting Ground { get; } = View.Background("barrel-view");
    public static Painting Bolt { get; } = View.Part("bolt-in-the-hoop");

    protected override void Behind(Painter p) => FishStoreRoom.Behind(p, 1046, 640);

    protected override void Build(Set set)
    {
        set.Stones(new(new(92, 122, 156), Grain.Plaster, 1, 0.3f, 0.2f), 0, 34, -6, 150, 100, 24);
        set.Put(Furniture.Barrel, 0, 34, -16, scale: 0.9f);
        set.Shape(c =>        // a hatch of iron over its bung
        {
            // The hatch is turned by 20 to follow the round side: it sits 9.6 to the right and 30
            // in front of the barrel's middle, which makes an angle of about 18 degrees.
            using var hatch = c.At(9.6f, -4.2f, 14, 20);
            c.Block(FishStoreFurniture.IronBlue.Lit(-0.3f), default, new(13, 11, 8), 0.8f);
            c.Block(FishStoreFurniture.IronBlue, new(0, 0, 4), new(13, 2.4f, 1.6f), 0.5f);
            foreach (var (x, y) in new[] { (-4.8f, -3.8f), (4.8f, -3.8f), (-4.8f, 3.8f), (4.8f, 3.8f) })
                c.Block(FishStoreFurniture.IronBlue.Lit(0.2f), new(x, y, 4), new(1.4f, 1.4f, 1), 0.3f);
        });
        set.Put(Finds.Bucket, -42, 34, -6, 20);
        set.Put(Finds.Boot, 40, 34, -6, -40);
        // The bolt is kept out of the background, so that the hoop can also be shown without it.
        set.Apart("bolt-in-the-hoop", HouseFinds.Bolt, -4, -6, 12, 10, scale: 0.8f);
    }
}
