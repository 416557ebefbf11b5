/*
 * Runs the fridge puzzle: four plates on a door, each touched until it shows the right food, and
 * behind the door oats and a penguin. AtFridge builds the close-up with its lock and the step that
 * opens the door afterwards. FridgeView models the fridge for the room and for the close-up, and
 * computes where each plate appears on the screen. FridgePlates lays its touchable foods over the
 * painted plates by those positions. Start, Answer and the plate radii are shared by all of this,
 * so the painted doors and the puzzle agree only as long as they read the same arrays.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level18.KitchenFinds;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>
    /// Set by AtFridge and null until then; null! only quiets the nullable check, so nothing may
    /// use the lock before AtFridge has run.
    /// </summary>
    private Solving fridgeLock = null!;

    private void AtFridge()
    {
        var fridge = ZoomShot(18, kitchen.Area("fridge", FeedKitchen.Fridge).SaysAfterwards("Pell_L18_Fridge_Later"), FridgeView.Ground).Stays();       // one may want to see him again
        fridge.Area(FridgeView.Guest).Says("Pell_L18_Penguin_0", "Pell_L18_Penguin_1");
        kitchen.Area("magnet on the fridge", 443, 680, 52, 66).Says("Pell_L18_BusyMagnet");
        var cold = Steam(fridge, 630, 700, 900, 120).Hidden();
        var oats = fridge.Collectable(Oats, FridgeView.OatsInside).Hidden();
        var open = kitchen.Part(FeedKitchen.FridgeOpen).Hidden();
        // Two doors for one place. The first is painted with empty plates, since the puzzle lays
        // its own foods over them; the second has the answer painted in, and can therefore move as
        // one picture once the lock is gone.
        var (door, solved) = (fridge.Part(FridgeView.Door), fridge.Part(FridgeView.Served).Hidden());
        fridgeLock = Lock(1, fridge, new FridgePlates(), script.aftercompletedFridgesolving, tips: 2);
        fridge.Greets(Line(29), of: fridgeLock);
        // The pivot goes to the middle of the left edge. The clip below narrows the served door to
        // a twentieth of its width, and with this pivot it shrinks towards its hinge, as if it
        // swung open. Around the centre it would only be squeezed.
        door.Object.Box!.MovePivot(new(0, 0.5f));
        solved.Object.Box!.MovePivot(new(0, 0.5f));
        // The served door is shown before the lock and the empty door go at 0.05, so that there is
        // never a moment without a door. The oats appear while the door still covers them, and the
        // scaling then uncovers them.
        StepsIn(14, fridge).Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.4f, clip => clip.Show(solved).Hide(fridgeLock, 0.05f).Hide(door, 0.05f).Show(oats).Show(cold, 0.5f)
            .Scale(solved, new Vector2(0.05f, 1), 0.3f, 1.1f, Ease.InOutSine).Vanish(solved, 1, 1.2f)).Hides(fridgeLock, door).Shows(open).Completed.Says("Pell_L18_Penguin");
    }
}

/// <summary>Four plates in a door of mint enamel. Behind it somebody has found the only cool place in the zoo.</summary>
internal sealed class FridgeView() : SmallSet(ZooLight.Kitchen, centimetre: Centimetre, above: 0, far: Far)
{
    /// <summary>
    /// Place computes with these same numbers. A door moved or a camera changed only in the
    /// modelling would leave the touchable plates beside the painted ones.
    /// </summary>
    private const float Centimetre = 10.2f, Far = 260, Front = 16, Level = -2;

    /// <summary>What small, large and very large guests eat from.</summary>
    private static readonly float[] Radius = [7.8f, 9.8f, 12, 14.4f];

    /// <summary>Enamel, as in all kitchens that are older than their cook.</summary>
    private static readonly Material Mint = Glaze(new(136, 204, 188)) with { Gloss = 0.25f };

    /// <summary>
    /// Comes before the paintings because static initialisers run in order and they are asked of
    /// this object.
    /// </summary>
    private static readonly FridgeView View = new();
    public static Painting Ground { get; } = View.Background("fridge-inside");
    public static Painting OatsInside { get; } = View.Part("oats-in-the-fridge");
    public static Painting Guest { get; } = View.Detail("penguin-in-the-fridge");
    public static Painting Door { get; } = View.Part("fridge-door");
    public static Painting Served { get; } = View.Part("fridge-door-served");

    /// <summary>As it stands in the room, 98 wide and 168 high. All plates say egg.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        c.Feet(Makings.Dark, 90, 50, 4);
        c.Block(Mint.Lit(-0.1f), new(0, -84, 0), new(98, 160, 56), 6);
        c.Block(Mint.Lit(0.06f), new(0, -42, 28), new(92, 70, 5), 3);
        // The room shows the door as the puzzle begins, with the foods of Start from left to
        // right.
        using (c.At(0, -120, 30, scale: 0.84f))
            Plates(c, plate => FridgePlates.Start[plate]);
        c.Rod(Brass, 1.6f, 1.6f, 0, new(40, -60, 33), new(40, -32, 33));
        c.Ball(Tomato, new(-36, -18, 31), new Vector3(4, 4, 1));                                 // what keeps the shopping list
        c.Block(Paper, new(-35, -27, 31), new(15, 18, 0.6f), 0.2f);
    });

    /// <summary>A lamp, a grid, and what there is besides oats.</summary>
    private static Sculpture Cold { get; } = new(c =>
    {
        c.Block(Mint, default, new(122, 84, 34), 4);
        // Cuts out the inside. The body goes from -17 to 17 in depth and the cut from -9 to 27, so
        // a back 8 thick remains and the front is open. The floor of the hollow is at 35, which is
        // why the lower things stand at 34.
        c.Block(Glaze(new(206, 222, 230)), new(0, 0, 9), new(108, 70, 36), 3, cut: true);
        c.Block(new(new(240, 250, 255), Grain.None) { Glow = 0.9f }, new(0, -33.4f, 2), new(46, 2, 8), 0.8f);
        // 27 bars, 4 apart, from -52 to 52. They are the shelf at 14 on which the upper things
        // stand, at 13.4.
        for (var i = 0; i < 27; i++)
            c.Rod(Steel.Lit(0.2f), 0.5f, 0.5f, 0, new(i * 4 - 52, 14, -7), new(i * 4 - 52, 14, 15));
        c.Rod(Steel.Lit(0.2f), 0.8f, 0.8f, 0, new(-54, 14, 15), new(54, 14, 15));
        foreach (var (thing, x, y, z, turn, size) in new (Sculpture, float, float, float, float, float)[]
        {
            (Finds.Cabbage, -42, 13.4f, 0, 0, 1.2f), (Finds.Cheese, -44, 34, 3, 20, 1), (Finds.Milk, -20, 34, 2, 0, 0.8f), (Finds.Butter, 30, 34, 5, 14, 1),
        })
            using (c.At(x, y, z, turn, scale: size))
                c.Put(thing);
        using (c.At(-8, 34.6f, 7, 0, 0, 48, 0.9f))        // it lies
            c.Put(Finds.Carrot);
    });

    /// <summary>He only wanted to cool down. There's a fish on a stick for that.</summary>
    private static Sculpture Penguin { get; } = new(c =>
    {
        Material coat = Glaze(new(54, 62, 96)), shirt = Glaze(new(236, 234, 226)), beak = Glaze(new(246, 160, 58));
        c.Ball(coat, new(0, -13, 0), new Vector3(10, 13, 9));
        c.Ball(coat, new(0, -28, 0), new Vector3(7.6f, 7.4f, 7.2f), join: 3);
        c.Ball(shirt, new(0, -12.4f, 3), new Vector3(7.6f, 10.4f, 7));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(shirt, new(side * 3, -28, 4.4f), new Vector3(3.6f, 4, 3));
            c.Ball(AnimalParts.Black, new(side * 2.9f, -28.6f, 7.2f), new Vector3(1.1f, 1.5f, 0.7f));
            c.Ball(AnimalParts.White, new(side * 2.9f - 0.4f, -29.2f, 7.8f), 0.4f);
            c.Ball(beak, new(side * 4.6f, -1, 7), new Vector3(3.6f, 1.3f, 5));
        }
        c.Bend(beak, 1.7f, 0.5f, 0, new(0, -26.4f, 6.4f), new(0, -26, 10.6f));
        c.Bend(coat.Lit(0.06f), 3, 1.7f, 0, new(-9, -19, 0), new(-12.6f, -11, 2), new(-11, -6, 4));
        // The right arm ends at -19, between the stick's ends at -13 and -23, and the fish sits
        // above the stick at -27. Arm, stick and fish have to move together.
        c.Bend(coat.Lit(0.06f), 3, 1.9f, 0, new(9, -19, 0), new(13, -16, 6), new(10.6f, -19, 10));
        c.Rod(Oak.Lit(0.3f), 0.7f, 0.7f, 0, new(10.4f, -13, 10.6f), new(10.4f, -23, 10.6f));
        using (c.At(10.4f, -27, 10.6f, 0, 0, 90, 0.8f))
            Feed.Fish(c);
        c.Striped(Cloth(new(206, 66, 58)), Cloth(new(240, 224, 190)), 2, AnimalParts.Flow(new(-7, -21, 0), new(-5, -20.4f, 6), new(0, -20, 8.4f), new(5, -20.4f, 6), new(7, -21, 0)));
        c.Rod(Cloth(new(206, 66, 58)), 1.9f, 2.3f, 0, new(-4, -20, 8), new(-5, -13, 10));
    });

    /// <summary>The same when its guest has been found.</summary>
    public static Sculpture OpenInTheRoom { get; } = new(c =>
    {
        using (c.At(0, -120, 16, scale: 0.8f))
        {
            c.Put(Cold);
            using (c.At(26, 13.4f, 2, -14))
                c.Put(Penguin);
        }
        // Two placings, one within the other. The outer one is the hinge at the left edge of the
        // fridge, with the turn of the open door. Plates draws around its middle and is 114 wide,
        // so the inner shift of 57 brings its left edge onto the hinge.
        using (c.At(-48, -120, 30, -112, scale: 0.84f))
        using (c.At(57, 0, 0))
            Plates(c, null);
    });

    /// <summary>Where the middle of a plate is, in pixels of the picture, and how large a centimetre of its door.</summary>
    public static (SKPoint At, float Centimetre) Place(int plate)
    {
        // What is nearer to the camera looks larger. The plates are about 4 in front of the door's
        // 16, so a centimetre there is 10.2 * 260 / (260 - 20) = 11.05 pixels instead of 10.2.
        const float size = Centimetre * Far / (Far - Front - 4);
        return (new(CloseUp.Width / 2f + Middle(plate) * size, CloseUp.Height / 2f + Level * size), size);
    }

    /// <summary>How much larger than it grows what lies on a plate is.</summary>
    public static float Helping(int plate) => Radius[plate] / 9.4f;

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 566, 560, 3.2f);

    protected override void Build(Set set)
    {
        set.Put(Cold, 0, 0, 0);
        // Place and turn are those in OpenInTheRoom, so he stands alike in both pictures.
        set.Named("penguin-in-the-fridge", Penguin, 26, 13.4f, 2, -14);
        set.Apart("oats-in-the-fridge", KitchenFinds.Oats, -12, 13.4f, 4, 8, scale: 1.5f);
        // Both doors have the same place and differ only in their food, so swapping them does not
        // show.
        set.Apart("fridge-door", new(c => Plates(c, null)), 0, Level, Front);
        set.Apart("fridge-door-served", new(c => Plates(c, plate => FridgePlates.Answer[plate])), 0, Level, Front);
    }

    /// <summary>
    /// Adds up the full widths of the plates to the left, half of this one and a gap of 3.4 for
    /// each plate before it, then subtracts half of the whole row. The row is 88 + 3 * 3.4 = 98.2
    /// wide, so the middles are at -41.3, -20.3, 4.9 and 34.7, and it ends at 49.1 on either side.
    /// </summary>
    private static float Middle(int plate) => Radius[..plate].Sum() * 2 + Radius[plate] + plate * 3.4f - (Radius.Sum() * 2 + 10.2f) / 2;

    /// <param name="food">What lies on each, if anything does.</param>
    private static void Plates(Clay c, Func<int, int>? food)
    {
        c.Block(Mint.Lit(0.06f), new(0, 0, -3), new(114, 78, 6), 4);
        c.Block(Mint.Lit(-0.1f), new(0, 0, -0.4f), new(106, 70, 1.6f), 3);
        c.Block(Mint.Lit(0.12f), default, new(103, 67, 1.6f), 2.6f);
        c.Rod(Brass, 1.7f, 1.7f, 0, new(47, 22, 3), new(47, 31, 3));
        using (c.At(-40, -24, 1, roll: -5))             // what a cook puts on a door
        {
            c.Block(Paper, default, new(13, 15, 0.5f), 0.2f);
            for (var line = 0; line < 4; line++)
                c.Rod(Makings.Dark, 0.2f, 0.2f, 0, new(-4.4f, line * 2.8f - 3, 0.4f), new(4.6f - line % 2 * 2.4f, line * 2.8f - 3, 0.4f));
            c.Ball(Tomato, new(0, -6, 0.8f), new Vector3(1.6f, 1.6f, 1));
        }
        foreach (var (i, (x, y)) in new[] { (-22f, -27f), (-15, -24), (-8, -27.4f) }.Index())
            using (c.At(x, y, 1.2f, roll: i * 20 - 14))
                c.Cut(Glaze(i == 0 ? new(250, 196, 84) : i == 1 ? new(236, 112, 112) : new(96, 142, 214)), Cog(5, 1.3f, 2.8f, 0.02f), 1, 0.3f);
        using (c.At(22, -26.4f, 1, roll: 4))            // the penguins are on holiday, too
        {
            c.Block(Paper, default, new(19, 12, 0.5f), 0.2f);
            c.Block(new(new(250, 184, 130), Grain.None), new(0, -2, 0.3f), new(17, 6, 0.4f), 0.1f);
            c.Block(new(new(78, 150, 186), Grain.None), new(0, 3, 0.3f), new(17, 4, 0.4f), 0.1f);
            c.Ball(new(new(255, 226, 140), Grain.None), new(3, 0.6f, 0.4f), new Vector3(2.4f, 2.4f, 0.3f));
            c.Ball(new(new(236, 240, 244), Grain.None), new(-4, 2, 0.5f), new Vector3(3.4f, 1.6f, 0.4f));
            c.Ball(Glaze(new(96, 142, 214)), new(0, -5.4f, 0.8f), new Vector3(1.4f, 1.4f, 1));
        }
        for (var i = 0; i < 21; i++)          // tiles of the kitchen, painted on
            c.Block(i % 2 == 0 ? Enamel : Tomato.Lit(0.1f), new(i * 4.9f - 49, 33, 0.6f), new(4.5f, 2.6f, 0.9f), 0.3f);
        c.Rod(Brass, 0.7f, 0.7f, 0, new(-46, 20.4f, 4), new(-14, 20.4f, 4));
        foreach (var side in AnimalParts.Sides)
            c.Rod(Brass, 0.8f, 0.8f, 0, new(-30 + side * 16, 20.4f, 1), new(-30 + side * 16, 20.4f, 4));
        // The rail goes from -46 to -14 and the folds start between -38 and -22.4, so the towel
        // hangs from it with some rail to spare.
        for (var i = 0; i < 7; i++)             // a towel that has dried more plates than anybody
            c.Rod(Cloth(i % 2 == 0 ? new(244, 230, 204) : new(96, 142, 190)), 1.5f, 1.6f, i == 0 ? 0 : 0.3f, new(-38 + i * 2.6f, 20, 4.4f), new(-38.4f + i * 2.7f, 29.6f - i % 3 * 0.4f, 3));
        // Plate i is followed by i + 1 brass marks below it, centred by (mark - i / 2) * 4: one at
        // 0 for the first plate, four at -6, -2, 2 and 6 for the last.
        for (var i = 0; i < 4; i++)
            using (c.At(Middle(i), 0, 1))
            {
                // The profile is drawn for a radius of 10 and scaled by Radius / 10, so each plate
                // gets just its own radius. The tilt of 90 turns it to face the viewer.
                using (c.At(0, 0, 0, 0, 90, 0, Radius[i] / 10))
                {
                    c.Turned(Enamel, "M0 0L6 0L10 -2.4L9.6 -3L6 -1.4L0 -1.4Z", 0.3f);
                    c.Hoop(Tomato, -2.4f, 9.3f, 0.36f);
                    c.Hoop(Enamel.Lit(-0.24f), -1.5f, 6.3f, 0.24f);
                }
                // Engraved below: for one egg, for two fish, for three leaves, for four of everything.
                for (var mark = 0; mark <= i; mark++)
                    c.Ball(Brass, new((mark - i / 2f) * 4, Radius[i] + 4, 0.4f), new Vector3(1.2f, 1.2f, 0.8f));
                // Leaves out only the food; plate and marks are there already.
                if (food is null)
                    continue;
                // The drop of 5.2 times the helping is the same one that the puzzle's pictures
                // use, so the served door matches what the player has laid.
                using (c.At(0, 5.2f * Helping(i), 2.4f, scale: Helping(i)))
                    c.Put(Feed.Of(food(i)));
            }
    }
}

/// <summary>Four plates, from small to large. A touch changes what lies on them.</summary>
public sealed class FridgePlates : SolvingDesign
{
    /// <summary>Fruit, fish, egg, leaf.</summary>
    internal static readonly int[] Answer = [3, 1, 0, 2], Start = [1, 2, 3, 0];

    /// <summary>
    /// Each plate becomes a touchable cell that goes through the foods. None starts on its answer:
    /// 1 stands against 3, 2 against 1, 3 against 0, and 0 against 2.
    /// </summary>
    protected override void Arrange()
    {
        var board = Field.Add<CycleCells>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_18.FridgePlatesSolved, Audio(HouseSounds.GlassClink, HouseSounds.GlassClink), Use(HouseSounds.LockOpens));
        var door = FridgeView.Door.Area;
        Put("door", FridgeView.Door, new(door.MidX, door.MidY));        // a tip shows the plates, too, and not who sits behind them
        for (var i = 0; i < 4; i++)
        {
            var (at, size) = FridgeView.Place(i);
            // About a sixth wider than the plate, and cut to whole pixels: 183, 230, 282 and 338.
            // The areas still do not overlap; the closest two, the last ones, have middles 329
            // apart and need 141 + 169 = 310.
            var wide = (int)(size * 20 * FridgeView.Helping(i));
            var plate = Touchable($"plate {i}", at, wide, wide).Add<CycleCell>();
            // One picture for each food, in the order of Feed.Names. Start and Answer are
            // positions in this list and also the numbers given to Feed.Of, so a new order of
            // foods changes the solution.
            plate.Looks = [.. Feed.Names.Select((food, number) => Put(food, Helping(number, i, wide, size * FridgeView.Helping(i)), new(wide / 2f, wide / 2f), on: plate.Object))];
            (plate.Home, plate.Answer) = (Start[i], Answer[i]);
            // The switch holds only its own plate, so a touch leaves the other three as they are.
            plate.Object.Add<CellSwitch>().Cells = [plate];
        }
    }

    /// <summary>
    /// The centimetre passed in is already multiplied by the plate's helping. On the first plate it
    /// is 11.05 * 0.83 = 9.17 pixels, so the food stands 5.2 * 9.17, about 48 pixels, below the
    /// middle of its picture.
    /// </summary>
    private static Painting Helping(int food, int plate, int wide, float centimetre) => Cutout.Piece($"{Feed.Names[food]}-on-plate-{plate}", wide, wide, p =>
        p.PutAt(Feed.Of(food).Seen(0, 8), wide / 2f, wide / 2f + 5.2f * centimetre, centimetre, Footing.Free), brightness: 1);
}
