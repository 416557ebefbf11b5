/*
 * Sets up the key cabinet, from the shut door to the taken key, and paints it. AtKeyCabinet puts a
 * zoom on the cabinet, a nearer one on its door and the HousePath lock into that; an automatic
 * step then swaps the door for the car key. KeyCabinet models the open cabinet as the ground and
 * paints the door apart, once plain and once with the house drawn on it. Both doors are scaled
 * copies of HousePath.Plate, so a change to that board shows here too.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtKeyCabinet()
    {
        var openInRoom = workshop.Part(WorkshopRoom.KeyCabinetOpen).Hidden();
        var cabinet = ZoomShot(30, workshop.Area("key cabinet", 1010, 300, 130, 170).Says("Pell_L1_Inter_27"), KeyCabinet.Ground)
            .Shows(openInRoom);
        cabinet.Record.CanClick = false;
        cabinet.Trigger.SaysAfterwards("Pell_L1_Inter_27");
        cabinet.Area(KeyCabinet.ToyCar).Says("Pell_L1_KeyCar");
        cabinet.Area(KeyCabinet.Sailboat).Says("Pell_L1_EmptyHooks");
        cabinet.Area(KeyCabinet.Clock).Says("Pell_L1_EmptyHooks");
        cabinet.Area(KeyCabinet.OilCan).Says("Pell_L1_GarageOil");
        cabinet.Area(KeyCabinet.Goggles).Says("Pell_L1_Goggles");
        cabinet.Area(KeyCabinet.Map).Says("Pell_L1_TreasureMap");
        var steps = StepsIn(27, cabinet);
        // Hidden until the step below shows it, so it cannot be taken while the door is shut.
        var key = cabinet.Collectable(CarKey, KeyCabinet.CarKey).Hidden();
        // Both fields are read while this method runs, so they must be filled before it is called;
        // until then grandfather is null and dawn is empty.
        key.Hides(grandfather).Shows(dawn).Taken.Calls(script.IsCarKeyHasCollected);
        var door = cabinet.Part(KeyCabinet.ShutDoor);
        var sign = cabinet.Part(KeyCabinet.Sign);
        var view = ZoomShot(37, cabinet.Over(KeyCabinet.ShutDoor), LockGrounds.WorkshopWall);
        // The key is shown as the door vanishes. The sign has to go as well, or it would still
        // cover the open cabinet, and hiding the nearer view takes away the way to the board.
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.7f, clip => clip.Show(key).Vanish(door))
            .Hides(sign, view);

        housePath = Lock(6, view, new HousePath(), script.BG4SolvingCarkeyHasCompleted, tips: 9).AsFound(sign);
        housePath.Says(housePath.Manager.OnSolvingOpened, "Pell_L1_HouseOutline");
        housePath.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.HousePathNoted);
        // Script and rules must hold the same manager, the one of the lock just made.
        script.BG4PatternTwoSolving = rules.BG4CarpatterSolving = housePath.Manager;
    }
}

/// <summary>The cabinet in the shape of a house, open: three hooks, and one single key.</summary>
internal sealed class KeyCabinet() : SmallSet(HouseLight.Workshop, centimetre: 10, above: 4, far: 240)
{
    /// <summary>The door is that of the board which opens nearer, a little smaller.</summary>
    private const float DoorScale = 0.84f, DoorTop = 76;

    private static readonly Elevation Plan = new(10);
    private static readonly Material Wood = HouseMaterials.WorkshopWood.Lit(0.06f), Felt = new(new(52, 92, 78), Grain.Cloth);

    /// <summary>
    /// X and Y give the point of the hook in the picture, not of the model above it. Each name is
    /// completed to "key-cabinet-" plus name and must match a Detail below.
    /// </summary>
    private static readonly (string Name, Sculpture Sign, float X, float Y)[] Signs =
        [("toy-car", Finds.ToyCar, 630, 330), ("sailboat", Finds.Sailboat, 450, 424), ("clock", Finds.MantelClock, 810, 424)];

    /// <summary>
    /// Has to stand above the pictures, which call it as they are initialised in written order.
    /// </summary>
    private static readonly KeyCabinet View = new();
    public static Painting Ground { get; } = View.Background("key-cabinet");
    public static Painting CarKey { get; } = View.Part("key-cabinet-car-key");
    public static Painting ToyCar { get; } = View.Detail("key-cabinet-toy-car");
    public static Painting Sailboat { get; } = View.Detail("key-cabinet-sailboat");
    public static Painting Clock { get; } = View.Detail("key-cabinet-clock");
    public static Painting OilCan { get; } = View.Detail("key-cabinet-oil-can");
    public static Painting Goggles { get; } = View.Detail("key-cabinet-goggles");
    public static Painting Map { get; } = View.Detail("key-cabinet-map");
    /// <summary>The shut door with the path lock.</summary>
    public static Painting ShutDoor { get; } = View.Part("key-cabinet-door");
    /// <summary>The same before anybody has drawn on it.</summary>
    public static Painting Sign { get; } = View.Part("key-cabinet-sign");

    protected override void Build(Set set)
    {
        set.Paper(-8);
        set.Shape(c =>
        {
            // One outline serves three cuts: 26 wider for the body, 4 narrower for the hollow,
            // unchanged for the felt at the back. The felt thus reaches 4 behind the edge of the
            // hollow and leaves no gap.
            c.Cut(Wood, House(26), 16, 0.4f);
            using (c.At(0, 0, 4))
                c.Cut(Felt, House(-4), 16, 0.3f, cut: true);
            using (c.At(0, 0, -4))
                c.Cut(Felt, House(0), 1.4f, 0.2f);
            // The sign of side mirrors both place and slope, which gives one roof board on the
            // left and one on the right.
            foreach (var side in new[] { -1, 1 })
                using (c.At(side * 17.6f, -22, 3, roll: side * 39.4f))
                    c.Block(Material.Mahogany.Lit(0.1f) with { Carved = 1 }, default, new(47, 5.4f, 21), 1.2f);
            c.Ball(Material.Brass, new(0, -38.6f, 4), 2.4f);
            Plan.Slab(c, Wood.Lit(0.1f), new(282, 772, 978, 810), -8, 11, 1.2f);
            Plan.Slab(c, Wood.Lit(0.12f), new(348, 714, 912, 734), -4, 7, 0.5f);
        });
        foreach (var (name, sign, x, y) in Signs)
        {
            // The hook's plate begins at y - 32, so y - 33 sets the model just above it. Dividing
            // by High(1) brings models of different sizes to the same height, 6.4.
            var (at, size) = (Plan.At(x, y - 33), 6.4f / sign.High(1));
            set.Named($"key-cabinet-{name}", sign, at.X, at.Y, 0.4f, -12, scale: size);
            set.Shape(c => Hook(c, x, y));
        }
        // 714 is the upper edge of the narrow shelf built above; move one and the other must
        // follow. Here each thing has its own wanted height, again divided by High(1).
        foreach (var (name, thing, x, high) in new[] { ("oil-can", Finds.OilCan, 430f, 12.6f), ("goggles", Finds.Goggles, 630, 8.4f), ("map", Finds.TreasureMap, 806, 9.6f) })
            set.Named($"key-cabinet-{name}", thing, Plan.At(x, 0).X, Plan.At(0, 714).Y, 1, scale: high / thing.High(1));       // what else a driver needs
    }

    /// <summary>A little model over each hook says what its key was for.</summary>
    private static void Hook(Clay c, float x, float y)
    {
        Plan.Slab(c, Material.Brass, Paths.Rect(x - 44, y - 32, 88, 12), -4, 3.4f, 0.4f);
        // The points run down to y + 34 and up again to y + 12 while the depth grows from 0 to
        // 4.6, which makes the open curve of the hook.
        c.Bend(Material.Brass, 0.6f, 0.5f, 0, Plan.At(x, y - 22, 0), Plan.At(x, y + 16, 0.4f), Plan.At(x, y + 34, 2.4f), Plan.At(x, y + 26, 4.4f), Plan.At(x, y + 12, 4.6f));
    }

    /// <summary>
    /// Gives the door's outline as path text, scaled like the door and then pushed outwards by
    /// wider, or inwards if it is negative.
    /// </summary>
    private static string House(float wider)
    {
        SKPoint[] corners = [new(290, 820), new(290, 330), new(630, 44), new(970, 330), new(970, 820)];
        // Sign is 0 for the ridge at x 630, so it stays in the middle and only moves up or down.
        // The test against 430 sends the floor corners down and the others up. With wider 26,
        // (290, 820) becomes 630 - 285.6 - 26 = 318.4 and 76 + 688.8 + 26 = 790.8.
        return "M" + string.Join("L", corners.Select(corner => Plan.At(630 + (corner.X - 630) * DoorScale + MathF.Sign(corner.X - 630) * wider,
            DoorTop + corner.Y * DoorScale + (corner.Y > 430 ? wider : -wider))).Select(at => FormattableString.Invariant($"{at.X} {at.Y}"))) + "Z";
    }

    protected override void Air(Scenery s)
    {
        s.Apart("key-cabinet-car-key", p => p.Put(new Prop(HouseFinds.CarKeyForHook) { Turn = 90 }, 632, 530, 148, Footing.Hanging));
        s.Apart("key-cabinet-door", p =>
        {
            // The door is painted first so that the line lies on top of it. The line's points are
            // scaled as the door is: (420, 690) becomes (453.6, 655.6).
            OnTheDoor(p);
            // The house, drawn in one stroke.
            foreach (var (from, to) in HousePath.House)
                p.Line(630 + (HousePath.Corners[from].X - 630) * DoorScale, DoorTop + HousePath.Corners[from].Y * DoorScale,
                    630 + (HousePath.Corners[to].X - 630) * DoorScale,
                    DoorTop + HousePath.Corners[to].Y * DoorScale, new(255, 226, 150), 9);
        });
        s.Apart("key-cabinet-sign", OnTheDoor);
    }

    /// <summary>
    /// The shift of 630 * 0.16 = 100.8 keeps the middle where it was, as 100.8 + 630 * 0.84 = 630.
    /// The outline and the drawn house scale about the same middle, so the three fit together.
    /// </summary>
    private static void OnTheDoor(Painter p) => p.Copy(HousePath.Plate, 630 * (1 - DoorScale), DoorTop, DoorScale);
}
