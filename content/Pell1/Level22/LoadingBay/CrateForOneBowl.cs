using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>A large crate, much string, much straw, and then one small bowl. Nobody says anything for a while.</summary>
    private void AtCrate()
    {
        var lidInRoom = bay.Part(BayRoom.CrateLid);
        var crate = ZoomShot(39, bay.Area(BayRoom.Crate), CrateNear.Ground).Greets(Line(48));
        var unpack = StepsIn(30, crate, inOrder: true);
        var card = crate.Collectable(AccessCard, CrateNear.Card).Hidden();
        var beside = crate.Part(CrateNear.BowlBeside).Hidden();
        var bowl = crate.Part(CrateNear.Bowl).Hidden();
        var straw = crate.Part(CrateNear.Straw);
        var rope = crate.Part(CrateNear.Rope);
        var lid = crate.Part(CrateNear.Lid);
        unpack.Drop(Crowbar, CrateNear.Lid).Says(Line(21)).Sounds(HouseSounds.MetalClang)
            .Plays(1.7f, clip => clip.Turn(lid, -3, 0.1f, 0.4f).Turn(lid, 1, 0.4f, 0.6f).At(0.6f, Sound(HouseSounds.DoorOpen).Play).Turn(lid, -7, 0.7f, 1).Shift(lid, -180, 420, 1, 1.6f).Vanish(lid, 1.2f, 1.6f)).Hides(lidInRoom);
        unpack.Drop(Knife, CrateNear.Rope).Says(Line(22)).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Scale(rope, new System.Numerics.Vector2(1.06f, 0.9f), 0, 0.3f).Vanish(rope, 0.3f, 0.7f));
        unpack.Click(straw).Sounds(HouseSounds.Paper).Plays(1.3f, clip => clip.Show(bowl).Vanish(straw, 0.1f, 1));
        unpack.Click(bowl).Sounds(HouseSounds.GlassClink)
            .Plays(3.6f, clip => clip.Shift(bowl, 0, 46, 0.1f, 1.2f).Appear(card, 1.6f, 2.2f).Shift(bowl, 0, 58, 1.2f, 2.6f).Vanish(bowl, 2.8f, 3.4f).Appear(beside, 2.8f, 3.4f)).Started.Says(Line(23));
    }
}

/// <summary>Much room for something small. It stands in the moonlight and is full to the brim.</summary>
internal sealed class CrateNear() : BayView(1500, 880, centimetre: 10.4f, above: 36, far: 230)
{
    private const float Low = 34, Bed = Low - 15;

    private static readonly CrateNear View = new();
    public static Painting Ground { get; } = View.Background("crate-near");
    public static Painting Lid { get; } = View.Part("lid-of-the-crate");
    public static Painting Rope { get; } = View.Part("string-around-the-straw");
    public static Painting Straw { get; } = View.Part("straw-in-the-crate");
    public static Painting Bowl { get; } = View.Part("small-bowl");
    public static Painting BowlBeside { get; } = View.Part("small-bowl-beside");
    public static Painting Card { get; } = View.Part("access-card-below-the-bowl");

    protected override void Build(Set set)
    {
        Flags(set, Low + 2, 330, 240);
        set.Shape(c =>
        {
            c.Block(BayClay.Pine.Lit(-0.3f), new(0, Low - 1, 0), new(90, 2, 60), 0.6f);
            foreach (var (z, high) in new[] { (-30f, 42f), (30, 15) })        // one looks in over its front
                for (var i = 0; i * 13.6f < high; i++)
                    c.Block(BayClay.Pine.Lit(i * 3 % 4 * 0.04f - (z < 0 ? 0.1f : 0.02f)), new(0, Low - 6.6f - i * 13.6f, z), new(94, 13.2f, 4), 1);
            foreach (var side in AnimalParts.Sides)
                for (var i = 0; i < 3; i++)
                    c.Block(BayClay.Pine.Lit(i * 3 % 4 * 0.04f - 0.08f), new(side * 45, Low - 6.6f - i * 13.6f, i == 0 ? 0 : -8), new(4, 13.2f, i == 0 ? 58 : 42), 1);
            c.Ball(new(new(104, 128, 190), Grain.Cloth, 1.2f, 0.8f), new(0, Bed + 6, 0), new Vector3(27, 8, 19));        // a cushion of its own
            c.Blush(new(new(104, 128, 190), Grain.Cloth, 1.2f, 0.8f), new(206, 216, 250, 160), new(0, Bed - 2, 2), 15);
        });
        set.Shape(c =>        // a bed of straw, pressed flat in the middle
        {
            for (var i = 0; i < 110; i++)
            {
                var (x, z) = ((i * 0.618f % 1 - 0.5f) * 78, (i * 0.367f % 1 - 0.5f) * 48);
                if (x * x / 640 + z * z / 330 > 1)
                    c.Bend(BayClay.Straw.Lit(i % 4 * 0.05f - 0.1f), 0.6f, 0.4f, 0, new(x - 6, Low - 7, z), new(x, Low - 11 - i % 4, z + i % 5 - 2), new(x + 6, Low - 7, z + i % 7 - 3));
            }
        });
        foreach (var (x, z, turn) in new[] { (-64f, 46f, 20f), (62, 52, -50), (74, 40, 10) })        // eleven, and each as long as a finger
            set.Put(Nail, x, Low + 2, z, turn);
        set.Apart("access-card-below-the-bowl", Set.Lying(BayFinds.Card, -8), 0, Bed - 2.6f, 3, 0, 0, 0, 1.1f);
        set.Apart("small-bowl-beside", SmallBowl.Full, -28, Bed + 1, 4, 14, scale: 1.5f);
        set.Apart("small-bowl", SmallBowl.Full, 0, Bed - 1.6f, 2, scale: 1.5f);
        set.Apart("straw-in-the-crate", new(c =>
        {
            for (var i = 0; i < 190; i++)
            {
                var (x, z) = ((i * 0.618f % 1 - 0.5f) * 70, (i * 0.367f % 1 - 0.5f) * 42);
                var up = 17 + 12 * (1 - x * x / 1400 - z * z / 520);
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                c.Bend(BayClay.Straw.Lit(i * 5 % 7 * 0.045f - 0.12f), 0.8f, 0.5f, 0, new(x - 7 * cos, -up + 3, z - 5 * sin), new(x, -up - i % 4, z), new(x + 7 * cos, -up + 3, z + 5 * sin));
            }
            c.Ball(BayClay.Straw.Lit(-0.2f), new(0, -10, 0), new Vector3(40, 18, 25));
        }), 0, Low, 0);
        set.Apart("string-around-the-straw", new(c =>
        {
            Material rope = new(new(226, 108, 82), Grain.Cloth);
            c.Bend(rope, 1.1f, 1.1f, 0, new(-43, -30, -4), new(-22, -32, 2), new(0, -35, 3), new(22, -32, 2), new(43, -30, -4));
            c.Bend(rope, 1.1f, 1.1f, 0, new(0, -40, -28), new(0, -36, -8), new(0, -34, 8), new(0, -26, 20), new(0, -16, 30));
            c.Bow(rope, new(0, -37, 9), 12);
        }), 0, Low, 0);
        set.Apart("lid-of-the-crate", new(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Block(BayClay.Pine.Lit(i * 3 % 4 * 0.05f + 0.02f), new(0, 0, i * 12.8f - 25.6f), new(98, 4, 12.2f), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(BayClay.Pine.Lit(-0.14f), new(side * 38, -3, 0), new(10, 3, 64), 1);
            for (var i = 0; i < 11; i++)
                c.Ball(Steel.Lit(0.2f), new(i < 5 ? -38 : 38, -5, i % 6 * 11.6f - (i < 5 ? 23 : 29)), new Vector3(1.5f, 0.8f, 1.5f));
            using (c.At(0, -2.2f, 6, 0, -90))
            {
                c.Raise(Makings.Dark, "48", new(0, -2, 0), 24, 0.8f);
                c.Block(Paper, new(0, 12, 0), new(48, 13, 0.8f), 0.3f);
                for (var i = 0; i < 2; i++)
                    c.Rod(Makings.Dark, 0.5f, 0.5f, 0, new(-19, 9.4f + i * 5, 0.6f), new(18 - i * 9, 9.4f + i * 5, 0.6f));
            }
        }), 0, Low - 41, 0, 3);
    }

    private static Sculpture Nail { get; } = new(c =>
    {
        c.Rod(Steel.Lit(0.1f), 0.6f, 0.2f, 0, new(0, -0.7f, 0), new(10, -0.5f, 0));
        c.Ball(Steel.Lit(0.2f), new(0, -0.9f, 0), new Vector3(0.6f, 1.5f, 1.5f));
    });
}

/// <summary>White, with a lighthouse on it. It always comes back full.</summary>
internal static class SmallBowl
{
    /// <summary>A hand could hold it.</summary>
    public static Sculpture Full { get; } = new(c =>
    {
        Material white = Glaze(new(228, 228, 224)), soup = new(new(250, 176, 82), Grain.None, 1, 0, 0.5f) { Glow = 0.16f }, blue = Glaze(new(70, 108, 168));
        c.Turned(white, "M0 0L3.8 0L4.2 -1L6.4 -2.4L7.6 -8.4L0 -8.4Z", 0.4f);
        c.Turned(white.Lit(-0.1f), "M0 -2L4 -2L5.6 -3L6.8 -9.4L0 -9.4Z", 0.3f, cut: true);
        c.Turned(soup, "M0 -3L6 -5L6.9 -7.4L0 -7.4Z", 0.2f);
        c.Hoop(blue, -8.4f, 7.3f, 0.4f);
        c.Hoop(blue, -2.4f, 6.3f, 0.3f);
        using (c.At(0, -5.2f, 7.2f, 0, 11))        // its tower, two red bands, and a lamp that burns
        {
            c.Cut(Glaze(new(250, 246, 232)), "M-1.6 2.5L-1 -1.2L1 -1.2L1.6 2.5Z", 0.9f, 0.1f);
            foreach (var (y, wide) in new[] { (1.5f, 2.9f), (-0.2f, 2.3f) })
                c.Block(BayClay.Red, new(0, y, 0.2f), new(wide, 0.9f, 0.9f), 0.1f);
            c.Ball(new(new(255, 206, 96), Grain.None) { Glow = 0.8f }, new(0, -1.7f, 0.2f), 0.7f);
            c.Cut(BayClay.Red, "M-1.2 -2L0 -3.1L1.2 -2Z", 0.9f, 0.1f);
        }
    });
}
