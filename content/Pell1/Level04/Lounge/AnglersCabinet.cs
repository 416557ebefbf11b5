/*
 * Connects the angler's cabinet in the lounge with its number lock, and paints the cabinet, its
 * door and the lock's surroundings. AtAnglersCabinet nests the lock's close-up inside the
 * cabinet's, prepares the step that opens the door, and gives the lock its keypad and two clues.
 * AnglersCabinet models the interior with the door as a layer before it, AnglersLock paints the
 * wood around the lock, and AnglerKeypad holds the combination. That combination is also written
 * on the modelled door, so keypad and picture can't drift apart.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_4;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtAnglersCabinet(Place way)
    {
        // The open cabinet in the room view waits hidden until the opening step shows it, so room
        // and close-up agree afterwards.
        var afar = lounge.Part(AquariumLounge.CabinetOpen).Hidden();
        var cabinet = ZoomShot(21, way.Area("angler's cabinet", 1216, 300, 190, 500), AnglersCabinet.Ground);
        var opens = StepsIn(18, cabinet);
        // The areas for rods and bucket sit in one hidden group, because otherwise they would
        // answer clicks through the closed door.
        var inside = cabinet.Group("inside").Hidden();
        inside.Area("rods", AnglersCabinet.Rods).Says("Pell_L4_Rods");
        inside.Area("more rods", AnglersCabinet.MoreRods).Says("Pell_L4_Rods");
        inside.Area("bucket", AnglersCabinet.Bucket).Says("Pell_L4_Bucket");
        var frame = cabinet.Collectable(NetFrame, AnglersCabinet.Frame).Hidden();
        var door = cabinet.Part(AnglersCabinet.Door);
        var asFound = cabinet.Part(AnglersCabinet.WheelsAsFound);
        var plate = ZoomShot(30, cabinet.Area("lock with shields", 390, 350, 480, 240), AnglersLock.Ground);
        // The step has no click and no dropped item of its own. Hiding the lock's plate closes the
        // way back into it, and hiding the wheels keeps them from hanging in the air once the door
        // has gone. The catch book leaves the inventory when the step starts, not when its clip
        // ends. The call is bound to the inventory manager while this method runs, so the manager
        // must exist by then.
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Show(frame).Vanish(door))
            .Hides(plate, asFound).Shows(inside, afar)
            .Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, CatchBook);
        var weights = new AnglerKeypad();
        // The lock receives the as-found wheels too, since they are a layer of the cabinet's view
        // and not of the lock's own plate.
        anglersLock = Lock(4, plate, weights, script.BG4_SolvingSolved).Tips(-1, 5).Lacks("Pell_L4_NoCode_Anglers").AsFound(asFound);
        anglersLock.Clue(Zoom(29).Opened).KnownAs("WallClueViewed");
        anglersLock.Clue(Step(26, 0));
    }
}

/// <summary>An angler's cabinet. The shields on its lock are empty.</summary>
internal sealed class AnglersCabinet() : SmallSet(HotelLight.Lounge, centimetre: 9, above: 10, far: 210)
{
    private const float Floor = 43;

    private static readonly Material Wood = HotelMaterials.Mahogany.Lit(0.16f) with { Carved = 1 }, Cork = new(new(206, 158, 104), Grain.Leather);
    private static readonly AnglersCabinet View = new();
    public static Painting Ground { get; } = View.Background("anglers-cabinet");
    public static Painting Frame { get; } = View.Part("anglers-cabinet-frame");
    public static Painting Door { get; } = View.Part("anglers-cabinet-door");
    public static Painting WheelsAsFound { get; } = View.Part("anglers-cabinet-wheels");

    /// <summary>
    /// These areas are in pixels while Build works in centimetres, at 9 pixels each with x 0 near
    /// pixel 630. The rod at x 51 comes to about 630 + 459 = 1089 before perspective, inside 1020
    /// to 1150. Move an object and its area has to follow.
    /// </summary>
    public static readonly SKRectI Rods = SKRectI.Create(130, 90, 210, 730), MoreRods = SKRectI.Create(1020, 90, 130, 730),
        Bucket = SKRectI.Create(780, 590, 240, 230);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Case(Wood, new(0, 1, -20), new(150, 94, 46), wall: 4);
            c.Block(Wood.Lit(-0.1f), new(0, -30, -37), new(138, 4, 6), 1);
            foreach (var x in new[] { -22f, 10 })
                c.Bend(HotelMaterials.Gold, 0.8f, 0.8f, 0, new(x, -31, -34), new(x, -27, -31), new(x, -30, -28));
        });
        // The first two rods stand in the area on the left and the third in the one on the right.
        // Each pass of the loop has its own x and color, so the lambda keeps the right pair even
        // if it runs later.
        foreach (var (x, color) in new[] { (-55f, new SKColor(200, 150, 86)), (-42, new(92, 128, 112)), (51, new(176, 84, 64)) })
            set.Shape(c => Rod(c, x, new(color, Grain.Wood, 1, 0.4f, 0.4f)));
        set.Shape(c =>
        {
            var straw = new Material(new(226, 192, 124), Grain.Cloth, 0.8f, 0.8f);
            // Tipped by 74 degrees, the hat hangs nearly flat against the rear wall, at the same x
            // as the left hook.
            using var hat = c.At(-22, -17, -29, nod: 74);
            c.Turned(straw, "M0 0L17 -1L17.4 -2L9 -2.6C9 -8 6 -10.6 0 -11Z", 0.5f);
            c.Turned(Glaze(new(206, 88, 104)), "M0 -2.4L9.6 -2.4L9.4 -5L0 -5Z", 0.4f);
        });
        set.Put(Finds.Basket, -16, Floor, -26, turn: 12, scale: 0.9f);
        set.Put(Finds.Bucket, 30, Floor, -22, turn: -10);
        set.Put(Finds.Boot, 8, Floor, -14, turn: 24, scale: 0.8f);
        set.Apart("anglers-cabinet-frame", HotelItems.NetFrame.Sculpture!, 10, 19, -26, roll: 5, scale: 1.9f);
        set.Apart("anglers-cabinet-door", new(c =>
        {
            c.Door(Wood.Lit(0.1f), new(-72, 47, 5), -1, 143, 93, 0, metal: HotelMaterials.Gold);
            c.Bend(HotelMaterials.Gold, 1.2f, 0.7f, 0, new(4, -36, 10), new(4, -21, 10), new(-3, -15, 10), new(-9, -19, 10), new(-8, -24, 10));
            c.Ring(HotelMaterials.Gold, new(4, -38, 10), 2.2f, 0.8f);
            // The lock plate spans y -8.1 to 16.9 and has to hold both rows: the shield recesses
            // from -6.6 to 3.4 and the number wheels from 5.1 to 14.1.
            c.Block(HotelMaterials.Gold, new(0, 4.4f, 9), new(51, 25, 2.6f), 2);
            c.Bolts(Steel, new(0, 4.4f, 10.4f), 45, 20, 0.9f);
            for (var i = 0; i < 4; i++)
                using (c.At(X(i), -1.2f, 10.4f))
                    c.Cut(Wood, "M-3.6 -4.4C-1 -4.4 -1 -5.4 0 -5.4C1 -5.4 1 -4.4 3.6 -4.4C3.8 0 3 3 0 4.6C-3 3 -3.8 0 -3.6 -4.4Z", 1.6f, 0.5f);
            // The door itself carries the solved combination, which comes to light when the
            // as-found layer in front of it is hidden.
            Wheels(c, AnglerKeypad.Code, 10);
        }), 0, 0, 0);
        // The zeros sit at z 10.8, 0.8 before the solved wheels at 10, so they cover them. At
        // equal depth the two sets of digits would fight for the same surface.
        set.Apart("anglers-cabinet-wheels", new(c => Wheels(c, "0000", 10.8f)), 0, 0, 0);
    }

    /// <summary>
    /// Centres four wheels around 0: the indices 0 to 3 give -17.1, -5.7, 5.7 and 17.1. Another
    /// number of wheels needs another offset, and the recesses above use the same spacing.
    /// </summary>
    private static float X(int wheel) => wheel * 11.4f - 17.1f;

    private static void Wheels(Clay c, string digits, float z)
    {
        foreach (var (i, digit) in digits.Index())
        {
            c.Block(Paper, new(X(i), 9.6f, z), new(7.4f, 9, 2), 0.7f);
            // The wheel is 2 deep around z, so z + 1 is its front face, where the digit is raised.
            c.Raise(Makings.Dark, $"{digit}", new(X(i), 12.4f, z + 1), 8.4f);
        }
    }

    /// <summary>It leans in its corner, reel and all.</summary>
    private static void Rod(Clay c, float x, Material m)
    {
        c.Rod(m, 1, 0.5f, 0, new(x, Floor - 1, -18), new(x + 1, -40, -34));
        c.Rod(Cork, 1.8f, 1.6f, 0, new(x, Floor - 2, -18), new(x + 0.2f, Floor - 22, -21.8f));
        using (c.At(x + 3.6f, Floor - 26, -20, 0, 0, 90))
        {
            c.Turned(HotelMaterials.Gold, "M0 0L4.6 0L4.6 -1L2 -1L2 -3.4L4.6 -3.4L4.6 -4.4L0 -4.4Z", 0.3f);
            c.Rod(Makings.Dark, 0.6f, 0.6f, 0, new(0, -4.4f, 0), new(3, -6, 2));
        }
        // The rings follow the lean of the rod: 13 down and 2.4 forward each time, close to its
        // slope of 16 in 82.
        for (var i = 0; i < 4; i++)
            c.Ring(HotelMaterials.Gold, new(x + 2, -34 + i * 13, -31 + i * 2.4f), 1.3f, 0.35f);
    }
}

/// <summary>The door of the cabinet around its lock. An angler sticks his flies wherever there is wood.</summary>
internal static class AnglersLock
{
    public static Painting Ground { get; } = BoardPlate.Of("anglers-lock", HotelLight.Lounge, p => p.Sculpt((c, plan) =>
    {
        var wood = HotelMaterials.Mahogany.Of(new(180, 88, 58));
        plan.Slab(c, wood.Lit(-0.2f), new(-80, -80, 1340, 940), -5, -1.6f, 0.4f);
        // Rails and stiles start outside the picture at -80 and -60, so no outer edge of the wood
        // shows.
        foreach (var rail in new[] { new SKRect(90, -80, 1170, 54), new(90, 790, 1170, 940) })
            plan.Slab(c, wood.Lit(0.05f), rail, -4, 0.4f, 0.8f);
        foreach (var stile in new[] { new SKRect(-60, -80, 92, 940), new(1168, -80, 1320, 940) })
            plan.Slab(c, wood, stile, -4, 0.6f, 0.8f);
        SKColor[] colours = [new(230, 84, 70), new(240, 190, 82), new(96, 186, 170), new(232, 226, 206), new(150, 110, 190)];
        // The flies keep to the stiles and the lower rail and leave the middle free for the lock.
        // Wing and body take colours two places apart in a list of five, so they differ on each
        // fly; the sixth and seventh repeat the pairs of the first two.
        foreach (var (i, (x, y, roll)) in new[] { (48f, 180f, 20f), (54, 420, -16), (44, 640, 30), (1214, 230, -24), (1208, 560, 14), (330, 822, 70), (930, 826, -60) }.Index())
            using (plan.From(c, x, y, 1, roll: roll))
                Fly(c, ClayPlates.Matt(colours[i % 5]), ClayPlates.Matt(colours[(i + 2) % 5]));
    }));

    private static void Fly(Clay c, Material wing, Material body)
    {
        // Hook, body and feathers lie at rising z, so the feathers cover the body and the body
        // covers the shank.
        c.Bend(Steel.Lit(0.2f), 0.26f, 0.2f, 0, new(0, -3, 0), new(0, 1.6f, 0), new(1.4f, 3.2f, 0), new(2.7f, 1.8f, 0), new(2.4f, 0.8f, 0));
        c.Rod(body, 0.7f, 0.5f, 0, new(0, -2, 0.2f), new(0, 1.2f, 0.2f));
        foreach (var x in new[] { -2.4f, 0, 2.4f })
            c.Feather(wing.Lit(x * 0.05f), new(0, -1.6f, 0.5f), new(x, 3, 0.9f), Vector3.UnitZ, 0.8f);
    }
}

/// <summary>The lock of the angler's cabinet: who hangs on the wall, and what he weighed.</summary>
public sealed class AnglerKeypad() : Keypad(Code, LevelManager_4.AnglerKeypadSolved, hint: 72)
{
    /// <summary>
    /// Both the keypad's answer and the digits on the cabinet door. It needs four characters, one
    /// for each wheel of the plate and each place that X lays out.
    /// </summary>
    internal const string Code = "3581";

    /// <summary>
    /// The shields are drawn empty here, while the lounge wall draws Trophies.Shield filled for the
    /// same indices 0 to 3. Wheel i therefore belongs to shield i on the wall, and reordering one
    /// side breaks the puzzle.
    /// </summary>
    internal static readonly Painting Front = PlateOf(
        "angler-keypad-plate", HotelLight.Lounge, Glaze(new(84, 172, 186)), wheels: 4,
        (p, i, x, y) => Trophies.Shield(p, i, x, y - 2, 0.5f, isEmpty: true), floor: new(236, 212, 168), relief: "fishing-pole", body: KeypadBody.Barrel);

    protected override Painting Plate => Front;
}
