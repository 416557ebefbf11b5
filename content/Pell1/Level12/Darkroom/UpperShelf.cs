/*
 * Builds the close-up of the upper shelf, where a click on a blanket uncovers a hat to take, and
 * models what is seen there. AtUpperShelf makes the zoom, its spoken areas and the one step, and
 * returns the zoom, whose way in is still hidden, to its caller. UpperShelf supplies the
 * paintings: Build sets the shelf, the instruments and the wool, and keeps hat and blanket apart
 * so that the scene can show and hide them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private ZoomShot AtUpperShelf(Place shelves)
    {
        var upper = ZoomShot(34, darkroom.Area("upper shelf", 1600, 262, 170, 270).Hidden(), UpperShelf.Ground);
        upper.Refuses("Pell_L12_QuietShelf");
        upper.Area("drum", 110, 380, 370, 350).Says("Pell_L12_Drum");
        upper.Area("post horn", 790, 400, 360, 330).Says("Pell_L12_PostHorn");
        var lift = StepsIn(24, upper);
        var hat = upper.Collectable(WoollenHat, UpperShelf.HatOnTheShelf).Hidden();
        var blanket = upper.Part(UpperShelf.BlanketOverTheHeap);
        // The hat starts hidden and appears in the clip that removes the blanket, so it can't be
        // collected before the click.
        lift.Click(blanket).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(hat).Vanish(blanket));
        // The view from afar gets the same two things, so that it can follow what happens to them
        // in the close-up.
        shelves.FromAfar(1610, 440, width: 150, hat, blanket);
        return upper;
    }
}

/// <summary>A cloth between a drum and a horn. Below it something round wears a hat.</summary>
internal sealed class UpperShelf() : SmallSet(LibraryLight.Darkroom, centimetre: 14, above: 8, far: 140)
{
    /// <summary>
    /// The blanket's sculpture is initialised further down, after View and the paintings, so Build
    /// may read it only once the static initialisers are through.
    /// </summary>
    private static readonly UpperShelf View = new();
    public static Painting Ground { get; } = View.Background("upper-shelf");
    public static Painting HatOnTheShelf { get; } = View.Part("hat-on-the-shelf");
    public static Painting BlanketOverTheHeap { get; } = View.Part("blanket-over-the-heap");

    protected override void Build(Set set)
    {
        Shelf(set);
        set.Put(Finds.Drum, -27, 22, -3, turn: 14, scale: 1.25f);
        set.Put(Finds.PostHorn, 25, 22, -2, turn: -12, scale: 0.95f);
        Wool(set, 7, free: 16);
        set.Apart("hat-on-the-shelf", LibraryFinds.WoollenHat, 1, 20, 2, turn: 10);
        set.Apart("blanket-over-the-heap", Blanket, 0, 22, 0);
    }

    /// <summary>A checked cloth. What is below is round, and has a bobble on top.</summary>
    private static Sculpture Blanket { get; } = new(c =>
    {
        Material wool = new(new(228, 206, 170), Grain.Cloth), check = new(new(44, 84, 112), Grain.Cloth), hem = new(new(214, 150, 62), Grain.Cloth);
        // Rings from top to hem, where a more negative y is higher. The small ones from -29.4 to
        // -21.6 make the bobble, then the cloth widens from 11 to 18.6. Their middle, x 1 and z 2,
        // is also where Build puts the hat.
        c.Garment(wool, 2, 0, (new(1, -29.4f, 2), 2.6f, 2.6f), (new(1, -26, 2), 5, 5), (new(1, -21.6f, 2), 5.6f, 5.6f), (new(1, -18.6f, 2), 11, 11),
            (new(1, -11, 2), 15.4f, 15), (new(1, -0.6f, 2), 18.6f, 17.6f));
        // Taken before any thread is added, because Last would then be a thread and no longer the
        // cloth on which the threads are laid.
        var cloth = c.Last;
        // Eight threads, from -13 to 15. Each climbs the front until the skin is no farther
        // forward than 4, then goes on over the top with points found from above, where a search
        // from the front would miss.
        for (var x = -13; x <= 15; x += 4)
            Thread(check, 0.6f, [.. Enumerable.Range(0, 30).Select(i => c.Skin(new(x, -2.4f - i, 2), Vector3.UnitZ, cloth)).TakeWhile(at => at.Z > 4),
                .. Enumerable.Range(0, 6).Select(i => c.Skin(new(x, -4, 2.4f - i * 1.4f), -Vector3.UnitY, cloth))]);
        foreach (var y in new[] { -26f, -22, -17.6f, -13.4f, -9.4f, -5.4f })
            Thread(check, 0.6f, Round(y));
        // Thread sinks its points by 0.6 of the thickness towards the inside, so this hem of 1.1
        // goes in by 0.66.
        Thread(hem, 1.1f, Round(-1.4f));

        // The angle runs from -2 to 2 radians with 0 at the front, so a ring covers about 115
        // degrees to either side and stays open at the back.
        Vector3[] Round(float y) => [.. Enumerable.Range(-25, 51).Select(i => MathF.SinCos(i * 0.08f)).Select(way => c.Skin(new(1, y, 2), new(way.Sin, 0, way.Cos), cloth))];

        // Woven in, so that only a little of it stands out.
        void Thread(Material yarn, float thick, Vector3[] way) =>
            c.Bend(yarn, thick, thick, 0, [.. way.Select(at => at - Vector3.Normalize(at - new Vector3(1, -8, 2)) * thick * 0.6f)]);
    });

    public static void Shelf(Set set)
    {
        set.Wall(Material.Walnut.Lit(-0.14f), 0, 40, -18, 108, 90, 8);
        set.Boards(Material.Walnut.Lit(0.14f), 0, 22, 2, 112, 40, 4, 2);
        foreach (var side in new[] { -1, 1 })
            set.Shape(c => c.Block(Material.Walnut, new(side * 50, -6, 0), new(7, 90, 40), 1.6f));
    }

    /// <summary>All that is loud lies in it.</summary>
    /// <param name="free">How far from the middle nothing lies.</param>
    public static void Wool(Set set, int count, float free = -1)
    {
        // Spreads the balls evenly about the middle and leaves out those within free. With 7 and
        // 16 the places are 0, 11.7, 23.4 and 35.1 to both sides, and the four outer ones remain.
        // The default of -1 leaves none out, as a distance is never below 0. The pattern with var
        // always matches and only names the place.
        for (var i = 0; i < count; i++)
            if ((i - (count - 1) / 2f) * 82 / count is var x && MathF.Abs(x) > free)
                set.Put(DarkroomFurniture.WoolBall(i), x, 22, 14 + i % 2 * 3, turn: i * 40, scale: 0.9f + i % 3 * 0.12f);
    }
}
