/*
 * Covers the locker on the jetty: AtLocker wires its play, and the Locker class draws it for the
 * close-up and for the landing view. Play runs as a chain: removing the net uncovers the plates
 * area, the fish puzzle hangs on that area, and the opening step then takes the door away and
 * shows the propeller. Case, Leaf, Fishes and Netting are told where the locker's top is, so one
 * model serves both views. FishSwimHome.Fish supplies the headings before the puzzle is solved,
 * and FishSwimHome borrows Plate for its discs.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtLocker()
    {
        // Both belong to the landing view, not to the close-up. The steps below switch them, so
        // that the jetty shows the same state when the player steps back.
        var (emptied, outside) = (landing.Part(LandingRoom.LockerOpen).Hidden(), landing.Part(LandingRoom.NetOnTheLocker));
        var locker = ZoomShot(25, landing.Area("locker", 376, 530, 210, 290), Locker.Ground);
        var open = StepsIn(22, locker);
        var inside = locker.Group("things that stay").Hidden();
        inside.Area("life ring", 245, 360, 230, 310).Says("Pell_L6_LifeRing");
        inside.Area("fishing rod", 760, 200, 240, 470).Says("Pell_L6_Fish");
        var propeller = locker.Collectable(Propeller, Locker.Propeller).Hidden();
        propeller.Record.TriggerButton!.Object.Require<Image>().IsRound = true;
        var door = locker.Part(Locker.LockerDoor);
        var asFound = locker.Part(Locker.LockerFish);
        // Hidden until the net step shows it, and hidden again when the script reports the puzzle
        // complete. Without Shows(plates) in the net step the puzzle could not be reached from
        // here.
        var plates = locker.Area("fish plates", 210, 340, 840, 200).Refuses("Pell_L6_TinFish").Hidden();
        var draw = StepsIn(21, locker);
        var net = locker.Part(Locker.Net);
        draw.Click(net).Refuses("Pell_L6_WholeNet", BreadKnife).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Vanish(net)).Hides(outside).Shows(plates)
            .Started.Says(Line(35));
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(propeller).Vanish(door))
            .Hides(asFound).Shows(emptied, inside);
        fish = Puzzle(3, plates, FishSwimHome.Ground, new FishSwimHome())
            .Tips("Pell_L6_Hint_Fish", "Pell_L6_Hint_Fish_2", TipPages.Fish, TipPages.FishHome).AsFound(asFound);
        fish.Solved.Calls(script.BG5Puzzle3HasCompletedFun);
        script.BG5Puzzle3HasCompleted.Hides(plates);
    }
}

/// <summary>An iron door behind a net: five fish, and a tiny swallow.</summary>
internal sealed class Locker() : SmallSet(DesertLight.Dusk, centimetre: 18.2f, above: 0, far: 220)
{
    /// <summary>
    /// Upper edge in the close-up. The locker is 66 high, so its foot is at 45 here; on the jetty
    /// the top is -High, which puts the foot on 0.
    /// </summary>
    private const float Top = -21;

    private static readonly int[] Sides = [-1, 1];

    private static readonly Material Iron = Material.Iron.Of(new(112, 146, 154));

    private static readonly Locker View = new();
    public static Painting Ground { get; } = View.Background("locker-close-up");
    public static Painting Propeller { get; } = View.Part("locker-propeller");
    public static Painting LockerDoor { get; } = View.Part("locker-door");
    /// <summary>Each swims where it likes.</summary>
    public static Painting LockerFish { get; } = View.Part("locker-fish");
    public static Painting Net { get; } = View.Part("locker-net");

    protected override void Behind(Painter p)
    {
        p.Blurred(LandingRoom.Ground, -760, -400, 2.4f);
        p.Fill(Whole, new SKColor(34, 26, 78).Fade(0.4f));
    }

    protected override void Build(Set set)
    {
        set.Shape(c => Case(c, Top));
        set.Put(Finds.Lifebelt, -13, 15.4f, -12, scale: 0.62f);
        set.Put(Finds.FishingRod, 10.6f, 15.4f, -11, scale: 0.62f);
        set.Put(Finds.Bucket, -14, 44, -11, scale: 0.7f);
        set.Apart("locker-propeller", DesertThings.Propeller, 0.6f, 15.4f, -6, scale: 0.74f);
        // Hour 3 is nose right, so the door itself carries the solved fish. The fish as found are
        // a separate picture, 0.2 nearer to the viewer, which lies over them until the opening
        // step hides it.
        set.Apart("locker-door", new Sculpture(c => Leaf(c, Top, [3, 3, 3, 3, 3])), 0, 0, 0);
        set.Moves("locker-fish", new Sculpture(c => Fishes(c, Top, [.. FishSwimHome.Fish.Select(fish => fish.Start)])), 0,
            0, 0.2f);
        set.Moves("locker-net", new Sculpture(c => Netting(c, Top)), 0, 0, 0);
    }

    /// <summary>The same locker as it stands on the jetty; its ground is where it is put.</summary>
    public static Sculpture Shut { get; } = new Sculpture(c =>
    {
        Case(c, -High);
        Leaf(c, -High, [.. FishSwimHome.Fish.Select(fish => fish.Start)]);
    }).Seen(-10, 7);

    public static Sculpture Open { get; } = new Sculpture(c =>
    {
        Case(c, -High);
        // The places are those in Build, carried over from the close-up's top to this one: 15.4 -
        // 66 + 21 = -29.6. That is 36.4 below the top, the upper face of the shelf in Case. Change
        // them in both.
        foreach (var (thing, x, y, size) in new[] { (Finds.Lifebelt, -13f, 15.4f, 0.62f), (Finds.FishingRod, 10.6f, 15.4f, 0.62f),
            (Finds.Bucket, -14, 44, 0.7f) })
            using (c.At(x, y - High - Top, -12, 0, 0, 0, size))
                c.Put(thing);
        // The inner At moves the leaf half a width to the left, so its right edge lies on the
        // origin; the outer one turns it by 112 about that edge and carries it to the side of the
        // case. Swapped, the leaf would turn about its own middle.
        using (c.At(Wide / 2, 0, 0, 112))          // the stairs beside it stay free
        using (c.At(-Wide / 2, 0, 0))
            Leaf(c, -High, [3, 3, 3, 3, 3]);
    }).Seen(-10, 7);

    public static Sculpture NetOnIt { get; } = new Sculpture(c => Netting(c, -High)).Seen(-10, 7);

    private const float Wide = 50, High = 66;

    private static void Case(Clay c, float top)
    {
        c.Block(Iron, new(0, top + High / 2, -12), new(Wide, High, 25), 1.4f);
        // The hollow runs from z -19 to 3 and the case only from -24.5 to 0.5, so the front is
        // open and 5.5 of the back is left.
        c.Block(Iron.Lit(-0.5f), new(0, top + High / 2, -8), new(Wide - 4, High - 4, 22), 1, cut: true);
        c.Block(Iron.Lit(-0.55f), new(0, top + High / 2, -21), new(Wide - 5, High - 5, 1), 0.4f);
        c.Block(Material.Oak, new(0, top + 37.4f, -11), new(Wide - 4, 2, 20), 0.5f);
        foreach (var x in new[] { -21f, 21 })
            c.Block(Iron.Lit(-0.2f), new(x, top + High, -12), new(6, 3, 22), 0.6f);
    }

    private static void Leaf(Clay c, float top, int[] hours)
    {
        c.Block(Iron.Lit(0.06f), new(0, top + High / 2, 1), new(Wide - 0.6f, High - 1, 2.4f), 1);
        foreach (var y in new[] { 4f, High - 4 })
            for (var i = 0; i < 8; i++)
                c.Ball(Material.Steel, new(-22 + i * 6.3f, top + y, 2.4f), new Vector3(0.8f, 0.8f, 0.6f));
        c.Block(Iron.Lit(-0.12f), new(0, top + 21.5f, 2), new(46, 13, 1), 0.8f);
        Fishes(c, top, hours);
        c.Bend(Material.Brass, 0.9f, 0.9f, 0, new(-5, top + 35, 2), new(-5, top + 35, 5),
            new(5, top + 35, 5), new(5, top + 35, 2));
        // Tavrin's sign.
        using (c.At(18.6f, top + 9.6f, 2.4f, 0, 0, -16, 0.9f))
        {
            c.Cut(Material.Brass.Lit(0.1f), "M-4 0C-1 -1.4 2 -1.4 4 -0.4L5 0L4 0.6C2 1 -1 1 -4 0Z", 0.9f, 0.2f);
            c.Cut(Material.Brass.Lit(0.1f),
                "M2 -0.4C0 -3 -3 -4.6 -6 -5C-3.6 -3 -2 -1.4 -1 0.4ZM2 0.4"
                    + "C1 2.6 -1 4.4 -3.6 5.2C-2.4 3 -2 1.4 -1 0ZM-3.6 0L-8 -1.4L-6.6 0L-8 1.6Z",
                0.7f, 0.2f);
        }
    }

    /// <param name="hours">Where each fish swims, as on a clock.</param>
    private static void Fishes(Clay c, float top, int[] hours)
    {
        // A disc has a radius of 100, so 0.041 makes it 4.1, and 8.2 across fits the spacing of 9.
        // An hour is 30 degrees: a start of 7 gives 210.
        for (var i = 0; i < hours.Length; i++)
            using (c.At(-18 + i * 9, top + 21.5f, 2.6f, 0, 0, 0, 0.041f))
                Disc(c, hours[i] * 30);
    }

    /// <summary>A fish on a brass plate, a hundred from its middle to its rim.</summary>
    private static void Disc(Clay c, float turn)
    {
        Material body = DesertThings.Enamel(new(240, 140, 74)), fin = DesertThings.Enamel(new(250, 190, 110));
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Material.Brass, "M0 -14L80 -14L84 -26L98 -22L100 0L0 0Z", 3);
        using (c.At(0, 0, 14, 0, 90))
            c.Turned(DesertThings.Enamel(new(30, 84, 106)), "M0 -4L82 -4L82 4L0 4Z", 1);
        // Stays in force to the end of the method, so the fish drawn from here on is turned and
        // the plate above is not. At 0 the eyes are up at y -38 and the tail reaches down to 70.
        using var swims = c.At(0, 0, 20, 0, 0, turn);
        c.Cut(fin, "M-10 34L-34 70L0 56L34 70L10 34Z", 14, 5);
        c.Cut(fin, "M18 -18L50 12L16 16ZM-18 -18L-50 12L-16 16Z", 12, 4);
        c.Ball(body, new(0, -12, 4), new Vector3(29, 54, 20));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Makings.White, new(side * 15, -38, 18), 8);
            c.Ball(Makings.Dark, new(side * 16, -40, 24), 4.4f);
        }
        for (var i = 0; i < 3; i++)
            c.Bend(body.Lit(-0.24f), 2.4f, 2.4f, 0, new(-22 + i * 3, -18 + i * 16, 16 - i), new(0, -8 + i * 16, 24 - i * 2),
                new(22 - i * 3, -18 + i * 16, 16 - i));
    }

    private static readonly Sculpture[] Turns =
        [.. Enumerable.Range(0, 12).Select(hour => new Sculpture(c => Disc(c, hour * 30)).Seen(0, 0))];

    /// <param name="turn">0 has its nose up.</param>
    internal static void Plate(Painter p, float x, float y, float radius, float turn)
    {
        // Snaps to the nearest twelfth and wraps it into 0 to 11. A remainder keeps its sign in
        // C#, so -90 gives -3 and needs the added 12 to become 9; 450 gives 15 and then 3.
        var disc = Turns[((int)MathF.Round(turn / 30) % 12 + 12) % 12];
        p.PutAt(disc, x, y, radius / 100, Footing.Lying);
    }

    /// <summary>It hangs over the whole locker, from corks, and sags in its middle.</summary>
    private static void Netting(Clay c, float top)
    {
        const int rows = 16, meshes = 8;
        const float half = 27;
        var thread = MachineParts.Linen;
        Vector3 Knot(int row, float mesh)
        {
            var (x, low) = ((mesh / meshes * 2 - 1) * half, row / (float)rows);
            // The sag is 1 in the middle and about 0.07 at the edges, and shrinks by 0.4 of itself
            // towards the bottom. In the top row the middle thus hangs 2.6 low and the edges 0.2.
            var hangs = MathF.Cos(x / half * 1.5f) * (1 - low * 0.4f);
            return new(x * (1 - low * 0.05f) + MathF.Sin(row * 0.7f + mesh) * 0.3f, top - 1 + low * 63 + hangs * 2.6f, 4.8f + hangs * 0.8f + (row + mesh) % 2 * 0.3f);
        }

        // Even rows sit on whole meshes, odd rows half a mesh to one side. The bounds test drops
        // the two threads that would leave the net, left of mesh 0 and right of mesh 8.
        for (var mesh = 0; mesh <= meshes; mesh++)          // each thread runs down in a zigzag and meets its neighbour at every second knot
            foreach (var side in Sides)
                if (mesh + side is >= 0 and <= meshes)
                    c.Rod(thread.Lit(side * 0.05f), 0.27f, 0.27f, 0, [.. Enumerable.Range(0, rows + 1).Select(row => Knot(row, mesh + row % 2 * side * 0.5f))]);
        // Odd rows have 8 knots, at 0.5 to 7.5, and even rows 9, at 0 to 8: the places where the
        // threads bend. The first and last rows get none.
        for (var row = 1; row < rows; row++)
            for (var mesh = row % 2 * 0.5f; mesh <= meshes; mesh++)
                c.Ball(thread.Lit(-0.1f), Knot(row, mesh), 0.52f, mesh < 1 ? 0 : 0.1f);
        foreach (var edge in new[] { 0, meshes })
            c.Rod(thread.Lit(0.1f), 0.55f, 0.55f, 0, [.. Enumerable.Range(0, rows + 1).Select(row => Knot(row, edge))]);
        foreach (var edge in new[] { 0, rows })
            c.Rod(thread.Lit(0.1f), 0.6f, 0.6f, 0, [.. Enumerable.Range(0, meshes * 2 + 1).Select(i => Knot(edge, i / 2f))]);
        for (var i = 0; i < 5; i++)
            c.Ball(Makings.Cork.Of(new(222, 104, 62)), new(-24 + i * 12, top - 1.6f, 5.4f), new Vector3(3, 2.4f, 2.4f));
    }
}
