/*
 * Makes the close view of the keeper's locker and the play around it: a key opens the door, and
 * behind it a needle and a torn blanket can be taken. AtTinLocker sets up the areas, the drop and
 * the clip, while TinLocker models the scene and offers its pictures as static paintings. Both
 * sides meet by name, so a string given to Detail or Part must be the one used with Named or Apart
 * in Build. Shelves and Kept serve the close view as well as InTheRoom, so the two agree.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtTinLocker()
    {
        // Two pictures of the same locker lie in the square, and the open one waits hidden until
        // the key has been used.
        var (shut, open) = (square.Part(SquareRoom.LockerShut), square.Part(SquareRoom.LockerOpen).Hidden());
        var locker = ZoomShot(14, square.Area("locker", SquareRoom.LockerShut.Area).SaysAfterwards("Pell_L18_Locker_Later"), TinLocker.Ground).Stays();
        // The list, the teddy and the hedgehog are one group, so that a single Shows after the
        // unlocking makes them all available.
        var kept = locker.Group("what waits for tomorrow").Hidden();
        kept.Area("list for tomorrow", 358, 43, 161, 180).Says("Pell_L18_Tomorrow");
        kept.Area(TinLocker.Teddy).Says("Pell_L18_Teddy");
        kept.Area(TinLocker.Pins).Says("Pell_L18_Pins");
        var unlock = StepsIn(15, locker);
        // Blanket and needle, then the door, then the key: they are added from back to front, as
        // their depths in Build are -6 and 4, 14 and 18.
        var (needle, torn) = (locker.Collectable(Needle, TinLocker.Needle).Hidden(), locker.Collectable(TornBlanket, TinLocker.Blanket).Hidden());
        var door = locker.Part(TinLocker.Door);
        var key = locker.Part(TinLocker.Key).Hidden();
        // The order in the clip matters: the key turns until 0.7, when the lock sounds; needle and
        // blanket are shown at 0.8, before the door starts to fade at 1, so that they are already
        // there when it clears. The door is gone at 1.6, within the 1.9 seconds of the clip.
        unlock.Drop(SmallKey, TinLocker.Door.Area).Says(Line(24)).Sounds(HouseSounds.KeyInLock).Plays(1.9f, clip => clip.Appear(key, 0, 0.2f).Turn(key, 50, 0.4f, 0.7f).At(0.7f, Sound(HouseSounds.LockOpens).Play)
            .Show(needle, 0.8f).Show(torn, 0.8f).Vanish(key, 0.9f, 1.1f).Vanish(door, 1, 1.6f).At(1, Sound(HouseSounds.DoorOpen).Play)).Hides(shut).Shows(open, kept);
        square.FromAfar(981, 550, width: 119, needle, torn);
    }
}

/// <summary>What the keeper means to do tomorrow.</summary>
internal sealed class TinLocker() : SquareNear(1080, 600, centimetre: 11, above: 8, far: 260)
{
    private static readonly Material Olive = Makings.Glaze(new(126, 138, 92));

    /// <summary>
    /// View must stand above the paintings, whose initialisers use it. Hedgehog is initialised
    /// further down still, so Build, which reads it through Kept, may run only once the type is
    /// ready.
    /// </summary>
    private static readonly TinLocker View = new();
    public static Painting Ground { get; } = View.Background("tin-locker");
    public static Painting Teddy { get; } = View.Detail("teddy-with-a-scar");
    public static Painting Pins { get; } = View.Detail("hedgehog-for-needles");
    public static Painting Door { get; } = View.Part("locker-door");
    public static Painting Key { get; } = View.Part("key-in-the-locker");
    public static Painting Needle { get; } = View.Part("needle");
    public static Painting Blanket { get; } = View.Part("torn-blanket");

    protected override void Build(Set set)
    {
        set.Wall(SquareClay.Mint.Lit(-0.12f), 0, 60, -30, 150, 120, 9);
        set.Shape(c =>
        {
            foreach (var side in AnimalParts.Sides)
                c.Block(Olive, new(side * 37, 0, -8), new(4, 110, 40), 1.4f);
            c.Block(Olive.Lit(-0.3f), new(0, 0, -27), new(74, 110, 3), 1);
            Shelves(c);
        });
        // Only the teddy and the hedgehog are looked at by name. The others are named by their x,
        // which must therefore differ among them; the invariant format keeps the names alike under
        // any culture.
        foreach (var (thing, x, y, z, turn, size) in Kept)
            set.Named(thing == Finds.Teddy ? "teddy-with-a-scar" : thing == Hedgehog ? "hedgehog-for-needles" : FormattableString.Invariant($"kept at {x}"), thing, x, y, z, turn, scale: size);
        // The point sits at y 19, a little below the top of the hedgehog's back at 28.4 - 11 =
        // 17.4, so the needle is stuck in it.
        set.Apart("needle", SquareThings.Needle, 24, 19, 4, 0, 0, 16, scale: 0.9f);
        set.Apart("torn-blanket", SquareThings.TornBlanket, -13, 28.4f, -6, 8, scale: 1);
        // The door is a part of its own, so that the ground shows the locker open and the door can
        // fade away before it.
        set.Apart("locker-door", new(c =>
        {
            c.Block(Olive.Lit(0.12f), new(0, 0, 14), new(76, 110, 3), 1.6f);
            // A dent: the ball is cut out, and from z 24 it reaches back to 14, which is 1.5 into
            // the front of the panel at 15.5.
            c.Ball(Olive.Lit(0.12f), new(22, 40, 24), new Vector3(13, 11, 10), join: 2, cut: true);
            for (var i = 0; i < 5; i++)
                c.Rod(Makings.Dark, 0.9f, 0.9f, 0, new(-20, -42 + i * 4.6f, 15.8f), new(20, -42 + i * 4.6f, 15.8f));
            c.Block(SquareClay.Cream, new(0, -10, 15.8f), new(30, 12, 1), 0.5f);
            c.Raise(Makings.Dark, "TO MEND", new(0, -8.1f, 16.4f), 5.4f);
            c.Block(Olive.Lit(-0.1f), new(0, 17, 15), new(62, 40, 2), 2.4f);
            c.Block(Olive.Lit(0.2f), new(0, 17, 15.4f), new(58, 36, 2), 2);
            foreach (var y in new[] { -30f, 26 })
            {
                c.Rod(Makings.Steel, 1.8f, 1.8f, 0, new(-36, y - 6, 16), new(-36, y + 6, 16));
                c.Block(Makings.Steel, new(-32, y, 15.8f), new(7, 10, 1.4f), 0.6f);
            }
            foreach (var (x, y, size) in new[] { (-24f, 31f, 2.6f), (12, 6, 1.8f), (33, -22, 2), (-32, -14, 1.6f) })        // it has been moved often
                c.Ball(new(new(150, 92, 66), Grain.Stone), new(x, y, 15.9f), new Vector3(size, size * 0.7f, 0.8f));
            using (c.At(-14, 19, 16.6f, roll: -12))
            {
                c.Ball(SquareClay.Cream, default, new Vector3(8.6f, 8.6f, 0.6f));
                c.Ball(Makings.Glaze(new(242, 132, 128)), new(0, 0, 0.3f), new Vector3(7.4f, 7.4f, 0.6f));
                c.Paw(SquareClay.Cream, new(0, 0, 0.9f), 4.4f);
            }
            c.Block(Makings.Steel, new(28, 8, 16), new(9, 20, 3), 2);
            // The key is placed at x 28 and y 6 to meet this keyhole; if one moves, the other has
            // to follow.
            c.Ball(Makings.Dark, new(28, 5, 17.6f), new Vector3(1.7f, 1.7f, 0.6f));
            c.Block(Makings.Dark, new(28, 8.6f, 17.6f), new(1.4f, 5, 1), 0.4f);
        }), 0, 0, 0);
        set.Apart("key-in-the-locker", new(c =>
        {
            // The key is modelled upright, so it is tipped by 90 degrees to stand in the lock.
            using (c.At(28, 6, 18, 0, -90))
                c.Put(SquareThings.SmallKey);
        }), 0, 0, 0);
    }

    /// <summary>Two boards, and a list on the wall: everything is for tomorrow.</summary>
    private static void Shelves(Clay c)
    {
        // The upper sides of the boards are at 28.5 and -13.5. The heights in Kept lie a tenth
        // above them and have to change with the boards.
        c.Block(Olive.Lit(0.06f), new(0, 30, -8), new(72, 3, 38), 0.8f);
        c.Block(Olive.Lit(0.06f), new(0, -12, -8), new(72, 3, 38), 0.8f);
        using var list = c.At(-19, -25.6f, -24, 0, 0, -3, 0.8f);
        c.Block(Makings.Paper, default, new(20, 25, 0.6f), 0.4f);
        c.Raise(Makings.Dark, "TOMORROW", new(0, -8.6f, 0.4f), 3);
        // i * 3 % 5 gives 0, 3, 1, 4, 2, so the written lines end at 2, 5, 3, 6 and 4 and look
        // like handwriting.
        for (var i = 0; i < 5; i++)
        {
            c.Ring(Makings.Dark, new(-7, -3 + i * 3.4f, 0.4f), 0.9f, 0.2f);
            c.Rod(Makings.Dark, 0.25f, 0.25f, 0, new(-4.6f, -3 + i * 3.4f, 0.4f), new(2 + i * 3 % 5, -3.2f + i * 3.4f, 0.4f));
        }
    }

    /// <summary>A hedgehog for needles.</summary>
    private static Sculpture Hedgehog { get; } = new(c =>
    {
        Material felt = Makings.Cloth(new(236, 122, 116));
        c.Ball(felt, new(0, -5, 0), new Vector3(8.4f, 6, 7));
        c.Ball(SquareClay.Cream, new(-7, -4, 3), new Vector3(4, 3.4f, 3.6f), join: 1.6f);
        c.Ball(AnimalParts.Black, new(-10.6f, -4.6f, 4), 0.9f);
        c.Ball(AnimalParts.Black, new(-7.4f, -6, 6), 0.6f);
        // Steps of 2.4 radians, about 137.5 degrees, spread the needles without lining them up.
        // Skin finds where each one leaves the body, so the balls above have to be there first.
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var skin = c.Skin(new(1, -5, 0), new(sin, -1.4f, cos));
            c.Rod(Makings.Steel, 0.22f, 0.22f, 0, skin, skin + new Vector3(sin * 2, -4, cos * 2));
            c.Ball(Makings.Glaze(i % 2 == 0 ? new(90, 190, 190) : new(250, 206, 100)), skin + new Vector3(sin * 2, -4.2f, cos * 2), 0.7f);
        }
    });

    /// <summary>What stays in it, and where.</summary>
    private static (Sculpture Thing, float X, float Y, float Z, float Turn, float Size)[] Kept =>
        [(Finds.Cap, 24, -13.6f, -8, -16, 1.1f), (Finds.Mug, -10, -13.6f, 2, 30, 0.9f), (Finds.Teddy, 6, -13.6f, -12, 10, 1), (Hedgehog, 23, 28.4f, 2, -20, 1), (Finds.Basket, -17, 28.4f, -15, 12, 0.62f), (Finds.Sock, 1, 28.4f, -14, 20, 0.7f)];

    /// <summary>As it stands in the hut, without its door. Below the boards wait the keeper's boots.</summary>
    public static Sculpture InTheRoom { get; } = new(c =>
    {
        c.Feet(Makings.Dark, 46, 42, 4);
        c.Case(Olive, new(0, -92, 0), new(48, 172, 44), 2.4f);
        // At 0.58 the boards, 72 wide, become about 42 and fit into the case of 48.
        using (c.At(0, -112, 2, scale: 0.58f))
        {
            Shelves(c);
            foreach (var (thing, x, y, z, turn, size) in Kept)
                using (c.At(x, y, z, turn, scale: size))
                    c.Put(thing);
        }
        foreach (var (x, turn) in new[] { (-9f, -66f), (10, -82) })
            using (c.At(x, -10, 0, turn, 0, 0, 0.9f))
                c.Put(Finds.Boot);
    });
}
