/*
 * Cooks the porridge in the mixer's close view. AtMixer lays down the steps in order (whisk, bowl,
 * fruit, oats, water, lever), and the pouring helpers and Splash write the longer clips. The class
 * Mixer models the machine and its contents once and cuts them into separate paintings, which the
 * steps show, hide and move. Paintings are found by name, so a name in a property and the same
 * name in Build belong together. In clips a positive y shift goes up, while in the models y grows
 * downwards.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level18.KitchenFinds;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>It sounds like a ship and smells like Sunday. Whoever stands near it wears some of it.</summary>
    private void AtMixer(Thing guests)
    {
        var view = ZoomShot(19, kitchen.Area("mixer", FeedKitchen.Mixer), Mixer.Ground);
        // The order is enforced because each step starts from the picture the last one left: the
        // fruit clip, for one, hides bowls[0], which only the bowl step shows.
        var cook = StepsIn(19, view, inOrder: true);
        var pot = view.Spot("pot", 60, 60, 900, 780);
        // What belongs to the machine hangs in this group, so one Shift of the hull shakes it all.
        // The things being poured hang in the view and stay steady.
        var hull = view.Group("hull");
        var smoke = hull.Part(Mixer.Smoke).Hidden();
        hull.Part(Mixer.Body);
        var oatsOnHull = hull.Part(Mixer.FlakesOnHull).Hidden();
        Thing[] whisks = [.. Mixer.Whisks.Select(look => hull.Part(look).Hidden())];
        Thing[] bowls = [.. Mixer.Bowls.Select(look => hull.Part(look).Hidden())];
        Thing[] swirls = [.. Mixer.Swirls.Select(look => hull.Part(look).Hidden())];
        var porridge = hull.Collectable(Porridge, Mixer.Cooked).Hidden();
        // Two things with the same picture: slow is the lever as mere decoration, start the one
        // that can be clicked. The water step swaps them, and nobody sees it.
        var slow = hull.Part(Mixer.Levers[0]);
        var start = hull.Part(Mixer.Levers[0]).Hidden();
        // Skips the first lever, so the numbers move by one: levers[0] is telegraph-1, half way,
        // and levers[1] is telegraph-2, full.
        Thing[] levers = [.. Mixer.Levers.Skip(1).Select(look => hull.Part(look).Hidden())];
        var steam = Steam(view, 330, 300, 300, 260).Hidden();

        var bowl = view.Part(Mixer.EmptyBowl).Hidden();
        // The whisk starts 260 below its place and rises into the head in 0.4 s. While the three
        // turning frames walk, whisks[0] is hidden, and it comes back at 1.4 to stay.
        cook.Drop(Whisk, pot).Says(Line(31)).Sounds(KitchenSounds.Whirr).Plays(1.7f, clip => clip.Show(whisks[0]).Shift(whisks[0], 0, -260, 0, 0).Shift(whisks[0], 0, 0, 0, 0.4f)
            .Hide(whisks[0], 0.6f).Walk(whisks, 0.6f, 1.4f).Shift(hull, 0, 6, 0.6f, 0.7f).Shift(hull, 0, 0, 0.7f, 0.8f).Shift(hull, 0, 6, 1, 1.1f).Shift(hull, 0, 0, 1.1f, 1.2f).Show(whisks[0], 1.4f));
        // The bowl slides 26 too far, comes back and rocks itself still. Then bowls[0] takes over,
        // and as that picture has the whisk in it, the single whisk must go too. The new picture
        // comes 0.05 s before the old ones leave, so there is no empty moment.
        cook.Drop(Bowl, pot).Says(Line(32)).SaysFirst("Pell_L18_BowlFirst").Sounds(KitchenSounds.BowlRings).Plays(1.6f, clip => clip.Show(bowl).Shift(bowl, -560, 0, 0, 0).Shift(bowl, 26, 0, 0, 0.5f).Shift(bowl, 0, 0, 0.5f, 0.7f)
            .Turn(bowl, 5, 0.7f, 0.8f).Turn(bowl, -4, 0.8f, 0.95f).Turn(bowl, 2, 0.95f, 1.1f).Turn(bowl, 0, 1.1f, 1.25f).Show(bowls[0], 1.3f).Hide(whisks[0], 1.35f).Hide(bowl, 1.35f));
        cook.Drop(Pulp, pot).Says(Line(33)).Sounds(KitchenSounds.Plops).Plays(3.4f, clip => PourFruit(clip, view, bowls));
        cook.Drop(Oats, pot).Says(Line(34)).Sounds(KitchenSounds.OatsAndSneeze).Plays(4.4f, clip => PourOats(clip, view, hull, bowls, oatsOnHull));
        cook.Drop(Water, pot).Says(Line(35)).Sounds(KitchenSounds.Glugs).Plays(3.6f, clip => PourWater(clip, view, bowls)).Hides(slow).Shows(start);
        cook.Click(start).Sounds(KitchenSounds.FullSpeed).Plays(8.4f, clip =>
        {
            clip.Hide(start, 0.1f).Show(levers[0], 0.1f).Hide(levers[0], 0.35f).Show(levers[1], 0.35f);
            clip.Appear(smoke, 0.9f, 1.2f).Shift(smoke, 40, 70, 0.9f, 2.4f).Vanish(smoke, 1.8f, 2.4f).Show(steam, 1);
            clip.Hide(bowls[3], 1.2f).Walk(swirls, 1.2f, 6.2f);
            // Twenty jolts of 0.25 s fill 1.2 to 6.2, the time in which the swirls walk. Sideways
            // it is 5 left or right; upwards 0, 4 or 8 in the first half and 0, 9 or 18 in the
            // second.
            for (var i = 0; i < 20; i++)                                        // full speed, and the screws are loose
                clip.Shift(hull, i % 2 == 0 ? 5 : -5, i % 3 * (i < 10 ? 4 : 9), 1.2f + i * 0.25f, 1.45f + i * 0.25f);
            // The last jolt leaves the hull off its place, so it is led back here.
            clip.Shift(hull, 0, 0, 6.2f, 6.35f);
            Splash(clip, view);
            // The lever goes back to half way, not to the start. The whisk alone returns because
            // the porridge is a picture without one, and can be taken out from under it.
            clip.Hide(levers[1], 6.3f).Show(levers[0], 6.3f).Show(whisks[0], 6.2f).Appear(porridge, 6.2f, 6.3f).Vanish(oatsOnHull, 3, 4);
        }).Shows(guests).Completed.Says(Line(36));
        Step(12, 0).Hides(guests);
        kitchen.FromAfar(568, 375, 616, [whisks[0], .. bowls, porridge]);
    }

    /// <summary>Five golden pockets. One of them has to think about it.</summary>
    private static void PourFruit(AnimationClip clip, Place view, Thing[] bowls)
    {
        var fruit = view.Part(Mixer.HalfFruit).Hidden();
        // A Shift that starts and ends at the same moment sets a position at once: the fruit is
        // put outside, then travels to its place in half a second. The other pouring clips begin
        // alike.
        clip.Show(fruit).Shift(fruit, -420, 60, 0, 0).Shift(fruit, 0, 0, 0, 0.5f).Turn(fruit, -58, 0.4f, 0.8f);
        foreach (var (i, look) in Mixer.Pockets.Index())
        {
            // The first four follow each other every 0.26 s, from 0.8 to 1.58. The fifth waits
            // until 2.5.
            var (pocket, from) = (view.Part(look).Hidden(), i < 4 ? 0.8f + i * 0.26f : 2.5f);
            // The fifth shows itself at 1.9, leans out a little, and draws back until 2.5, where
            // the common flight below takes it over.
            if (i == 4)
                clip.Show(pocket, 1.9f).Shift(pocket, -20, 26, 1.9f, 1.9f).Shift(pocket, -12, 30, 1.9f, 2.1f).Shift(pocket, -20, 26, 2.1f, 2.5f);
            // Up for 0.16 s, then down for 0.2 s, faster and faster. Each lands 12 further right
            // than the one before.
            clip.Show(pocket, from).Shift(pocket, 66, 84, from, from + 0.16f).Shift(pocket, 128 + i * 12, -46, from + 0.16f, from + 0.36f, Ease.InQuad).Hide(pocket, from + 0.36f);
        }
        // The fruit appears in the bowl just after the first pocket has landed at 1.16. The empty
        // shell leaves only when the fifth is in, at 2.86.
        clip.Show(bowls[1], 1.2f).Hide(bowls[0], 1.25f).Shift(fruit, -520, -80, 2.95f, 3.3f, Ease.InQuad).Hide(fruit, 3.3f);
    }

    /// <summary>The mixer has an allergy. It has never told anybody.</summary>
    private static void PourOats(AnimationClip clip, Place view, Place hull, Thing[] bowls, Thing onHull)
    {
        var (stream, bag) = (view.Part(Mixer.OatStream).Hidden(), view.Part(Mixer.OatBag).Hidden());
        var (dust, sneeze) = (view.Part(Mixer.Dust, 250, 330).Hidden(), view.Part(Mixer.Sneeze, 30, 60).Hidden());
        clip.Show(bag).Shift(bag, -420, 60, 0, 0).Shift(bag, 0, 0, 0, 0.45f).Turn(bag, -76, 0.35f, 0.7f).Appear(stream, 0.7f, 0.85f);
        // Nine short shoves make the stream tremble from 0.8 to 1.7. The minus binds before the %,
        // and a remainder keeps its sign, so y runs 0, -6, -12 and starts again.
        for (var i = 0; i < 9; i++)
            clip.Shift(stream, i % 2 * 7, -i % 3 * 6, 0.8f + i * 0.1f, 0.9f + i * 0.1f);
        // The oats fade in over the fruit, which is hidden only when they are fully there; the
        // other way round the bowl would be gone for a moment.
        clip.Appear(bowls[2], 1, 1.5f).Hide(bowls[1], 1.6f).Vanish(stream, 1.7f, 1.85f).Turn(bag, -8, 1.8f, 2).Shift(bag, -30, 30, 1.9f, 2.3f);
        clip.Appear(dust, 1.2f, 2).Shift(dust, 0, 170, 1.2f, 2.6f);
        // Ah… ah…
        clip.Shift(hull, 14, 10, 2.1f, 2.3f).Shift(hull, 8, 4, 2.3f, 2.44f).Shift(hull, 40, 26, 2.5f, 2.84f).Shift(hull, -34, -4, 2.88f, 2.96f).Shift(hull, 0, 0, 3, 3.4f);
        // The dust is drawn in just as the sneeze comes out at 2.88. By 2.94 the cloud covers the
        // hull, and under it the flakes appear on the machine at one stroke.
        clip.Vanish(dust, 2.84f, 2.94f).Appear(sneeze, 2.88f, 2.94f).Shift(sneeze, 90, 0, 2.88f, 2.88f).Shift(sneeze, -120, 30, 2.88f, 4).Vanish(sneeze, 3.3f, 4).Show(onHull, 2.94f);
        clip.Turn(bag, -500, 2.92f, 3.5f).Shift(bag, -640, 160, 2.92f, 3.4f).Hide(bag, 3.5f);
    }

    private static void PourWater(AnimationClip clip, Place view, Thing[] bowls)
    {
        var (stream, bottle, drop) = (view.Part(Mixer.WaterStream).Hidden(), view.Part(Mixer.Bottle0).Hidden(), view.Part(Mixer.LastDrop).Hidden());
        clip.Show(bottle).Shift(bottle, -420, 60, 0, 0).Shift(bottle, 0, 0, 0, 0.45f).Turn(bottle, -112, 0.35f, 0.7f).Appear(stream, 0.7f, 0.8f);
        // Odd rounds push the bottle out by 8 and even ones bring it back. Five rounds end on an
        // even one, so bottle and stream are at rest at 1.8.
        for (var i = 0; i < 5; i++)                                             // glug
            clip.Shift(bottle, i % 2 * 8, i % 2 * 8, 0.8f + i * 0.2f, 1 + i * 0.2f).Shift(stream, i % 2 * 4, 0, 0.8f + i * 0.2f, 1 + i * 0.2f);
        clip.Appear(bowls[3], 1, 1.7f).Hide(bowls[2], 1.75f).Vanish(stream, 1.75f, 1.85f);
        clip.Shift(bottle, 6, 12, 2, 2.08f).Shift(bottle, 0, 0, 2.08f, 2.16f).Shift(bottle, 6, 12, 2.2f, 2.28f).Shift(bottle, 0, 0, 2.28f, 2.36f);
        // The drop hangs at 2.6 and hits the bowl at 2.95, with the last plop of the Glugs. The
        // bottle is set upright only after that.
        clip.Show(drop, 2.6f).Shift(drop, 0, 0, 2.6f, 2.6f).Shift(drop, 0, -118, 2.6f, 2.95f, Ease.InQuad).Hide(drop, 2.95f).Turn(bottle, 0, 3, 3.15f).Shift(bottle, -520, 0, 3.1f, 3.5f, Ease.InQuad).Hide(bottle, 3.5f);
    }

    /// <summary>Some of it stays in the bowl.</summary>
    private static void Splash(AnimationClip clip, Place view)
    {
        foreach (var (i, look) in Mixer.Blobs.Index())
            for (var round = 0; round < 1; round++)
            {
                // A blob leaves every 0.33 s, even ones to the left and odd ones to the right. The
                // ninth starts at 4.34 and is gone by 5.09, well before the mixer stops.
                var (blob, from, way) = (view.Part(look).Hidden(), 1.7f + i * 0.33f, i % 2 == 0 ? -1 : 1);
                clip.Show(blob, from).Shift(blob, way * 90, 220 + i % 3 * 70, from, from + 0.3f).Shift(blob, way * (300 + i * 20), -420, from + 0.3f, from + 0.75f, Ease.InQuad).Hide(blob, from + 0.75f);
            }
        foreach (var (i, look) in Mixer.Splats.Index())                        // that was the window through which we look
        {
            var (splat, from) = (view.Part(look).Hidden(), 2.5f + i * 1.15f);
            // A splat sticks for half a second, then slides down and fades. The third starts at
            // 4.8 and is gone at 7.8, inside the 8.4 s that AtMixer gives the clip.
            clip.Appear(splat, from, from + 0.04f).Shift(splat, 0, 0, from, from + 0.5f).Shift(splat, 0, -260, from + 0.5f, from + 3, Ease.InQuad).Vanish(splat, from + 2.1f, from + 3);
        }
    }
}

/// <summary>The mixer from near. All that goes into it is seen on its way.</summary>
internal sealed class Mixer() : SmallSet(ZooLight.Kitchen, centimetre: 7, above: 13, far: 330)
{
    /// <summary>
    /// Where the mixer stands in the set. Parts modelled from the mixer's own origin are moved by
    /// this through Apart; Spout and the things on the plate add it themselves.
    /// </summary>
    private const float X = -4, Y = 55;

    /// <summary>Where things are poured from.</summary>
    private static readonly Vector3 Spout = new(X - 62, Y - 47, 8);

    /// <summary>
    /// Has to stand above the paintings: static initialisers run from top to bottom, and View.Part
    /// would meet a null if this came later.
    /// </summary>
    private static readonly Mixer View = new();
    public static Painting Ground { get; } = View.Background("mixer-place");
    public static Painting Body { get; } = View.Part("mixer-hull");
    public static Painting[] Levers { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"telegraph-{i}"))];
    public static Painting[] Whisks { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"whisk-turns-{i}"))];

    /// <summary>Under the whisk: empty, with fruit, with oats, with water.</summary>
    public static Painting[] Bowls { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"bowl-with-{i}"))];
    public static Painting[] Swirls { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"porridge-turns-{i}"))];
    public static Painting Cooked { get; } = View.Part("cooked-porridge");
    public static Painting EmptyBowl { get; } = View.Part("bowl-slides-in");
    public static Painting HalfFruit { get; } = View.Part("half-fruit-tips");
    public static Painting[] Pockets { get; } = [.. Enumerable.Range(0, 5).Select(i => View.Part($"pocket-{i}"))];
    public static Painting OatBag { get; } = View.Part("oats-tip");
    public static Painting OatStream { get; } = View.Part("oats-flow");
    /// <summary>
    /// Dust and sneeze are drawn flat and not cut from the set, so they bring no place of their
    /// own; PourOats gives them one.
    /// </summary>
    public static Painting Dust { get; } = Cloud("oat-dust", 420, 400, 5);
    public static Painting Sneeze { get; } = Cloud("sneeze", 400, 340, 34);
    public static Painting FlakesOnHull { get; } = View.Part("flakes-on-the-hull");
    public static Painting Bottle0 { get; } = View.Part("bottle-tips");
    public static Painting WaterStream { get; } = View.Part("water-flows");
    public static Painting LastDrop { get; } = View.Part("last-drop");
    public static Painting Smoke { get; } = View.Part("smoke-of-the-funnel");
    public static Painting[] Blobs { get; } = [.. Enumerable.Range(0, 9).Select(i => View.Part($"blob-{i}"))];
    public static Painting[] Splats { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"splat-{i}"))];

    protected override void Behind(Painter p) => FeedKitchen.Behind(p, 1240, 560, 3);

    protected override void Build(Set set)
    {
        set.Stones(KitchenClay.FloorTile, 0, Y, -10, 260, 150, 32);
        set.Put(Recipe, X + 77, Y - 2, -14, -8);
        set.Put(KitchenClay.Pail(Butter), X + 66, Y, 24, 20, scale: 1.1f);
        Apart(set, "mixer-hull", ShipMixer.Body);
        for (var i = 0; i < 3; i++)
        {
            // The sculptures are given as functions, and a for loop has one i for all its rounds.
            // Without this copy, a function run after the loop would see 3. The copies below serve
            // the same end.
            var turn = i;
            Apart(set, $"telegraph-{i}", ShipMixer.Lever(i / 2f));
            Apart(set, $"whisk-turns-{i}", new(c => ShipMixer.Whisk(c, turn * 15)));
        }
        for (var i = 0; i < 4; i++)
        {
            var number = i;
            Apart(set, $"bowl-with-{i}", new(c => Filled(c, number, 0)));
            // Content 4 is the porridge being stirred; here the number is not what is in the bowl
            // but how far whisk and porridge have turned.
            Apart(set, $"porridge-turns-{i}", new(c => Filled(c, 4, number)));
        }
        var (plate, hub) = (ShipMixer.Plate, ShipMixer.Hub);
        // The plate is measured from the mixer, so X and Y are added. Filled puts its bowl at the
        // same point, which keeps things from jumping when one picture takes the place of another.
        set.Apart("cooked-porridge", KitchenFinds.Porridge, X + plate.X, Y + plate.Y, plate.Z);
        set.Apart("bowl-slides-in", HouseFinds.Bowl, X + plate.X, Y + plate.Y, plate.Z);
        set.Apart("half-fruit-tips", HouseFinds.Pulp, Spout.X, Spout.Y + 20, Spout.Z, 20);
        // All five lie at one point at the spout; PourFruit sends them on different ways.
        for (var i = 0; i < 5; i++)
            set.Apart($"pocket-{i}", new(c => c.Ball(Mango, default, new Vector3(4.4f, 3.2f, 3))), Spout.X + 10, Spout.Y + 2, Spout.Z + 12);
        set.Apart("oats-tip", KitchenFinds.Oats, Spout.X, Spout.Y + 6, Spout.Z, scale: 1.5f);
        // Placed at zero because Fall, which both streams follow, already counts in the set's own
        // measure.
        set.Apart("oats-flow", new(c => Stream(c, Flakes, 46, 1.5f)), 0, 0, 0);
        set.Apart("water-flows", new(c => c.Bend(new(new(120, 196, 240), Grain.None, 1, 0, 1) { Glow = 0.12f }, 1.5f, 2.4f, 0, Fall(0), Fall(0.3f), Fall(0.6f), Fall(1))), 0, 0, 0);
        set.Apart("bottle-tips", KitchenFinds.Water, Spout.X, Spout.Y + 8, Spout.Z, scale: 1.4f);
        set.Apart("last-drop", new(c => c.Turned(new(new(120, 196, 240), Grain.None, 1, 0, 1), "M0 0C2 0 2.4 -1.8 1.6 -3.4L0 -6Z", 0.3f)), X + plate.X - 13, Y + plate.Y - 27, 14);
        Apart(set, "flakes-on-the-hull", new(c =>
        {
            // The body comes first, for the flakes are laid on its skin. The steps i * 41 % 74
            // give all 46 flakes a different place from left to right.
            c.Put(ShipMixer.Body);
            for (var i = 0; i < 46; i++)
                c.Ball(Flakes.Lit(i % 3 * 0.1f - 0.05f), c.Skin(new(i * 41 % 74 - 40, -72, 2), new(0, -1, i * 29 % 17 * 0.05f - 0.1f)), new Vector3(1.9f, 0.8f, 1.6f));
        }));
        Apart(set, "smoke-of-the-funnel", new(c => c.Steam(new(new(250, 240, 226), Grain.None) { Clear = 0.2f }, new(20, -116, -2), 10, 5, 0.3f)));
        for (var i = 0; i < 9; i++)
        {
            // Three sizes in turn: 2.2, 3.3 and 4.4.
            var size = 2.2f + i % 3 * 1.1f;
            set.Apart($"blob-{i}", new(c =>
            {
                c.Ball(Mash, default, new Vector3(size * 1.2f, size, size));
                c.Ball(Mash, new(size, size * 0.5f, 0), size * 0.5f, join: 1);
            }), X + plate.X + i * 7 % 18 - 9, Y + plate.Y - 15, 22);
        }
        // Far in front of everything else, at a depth of 110, and measured from the middle of the
        // set, not from the mixer.
        foreach (var (i, (x, y, size)) in new[] { (-30f, -9f, 1.5f), (20, -20, 1.2f), (-2, 4, 1.9f) }.Index())
            set.Apart($"splat-{i}", new(Splat), x, y, 110, 0, 0, i * 70, size);
    }

    private static void Apart(Set set, string name, Sculpture part) => set.Apart(name, part, X, Y, 0);

    /// <summary>On its way from the spout into the bowl, 0 to 1.</summary>
    private static Vector3 Fall(float part) => new(Spout.X + 13 + part * 25, Spout.Y - 6 + part * part * 31, Spout.Z + 8 - part * 2);

    private static void Stream(Clay c, Material m, int count, float size)
    {
        for (var i = 0; i < count; i++)
        {
            // Each flake sits in the middle of its share of the way, then is pushed aside by up to
            // 2. The pushes come from remainders and not from chance, so the picture is the same
            // each time.
            var at = Fall((i + 0.5f) / count);
            using (c.At(at.X + i * 7 % 5 - 2, at.Y + i * 3 % 4 - 2, at.Z + i * 5 % 5 - 2, i * 50, i * 70))
                c.Ball(m.Lit(i % 3 * 0.08f - 0.05f), default, new Vector3(size * 1.2f, size * 0.5f, size));
        }
    }

    /// <summary>Whisk and bowl together, for each covers a part of the other.</summary>
    private static void Filled(Clay c, int content, int turn)
    {
        // The whisk is measured from the mixer and has to come before the next line, after which
        // everything counts from the plate. Content 0 passes all the cases below and leaves the
        // bowl empty.
        ShipMixer.Whisk(c, turn * 22);
        using var there = c.At(ShipMixer.Plate.X, ShipMixer.Plate.Y, ShipMixer.Plate.Z);
        c.Put(HouseFinds.Bowl);
        if (content is 1 or 2)
            for (var i = 0; i < 24; i++)
            {
                // A turn of 2.4, close to the golden angle, with a root for the distance spreads
                // the pieces evenly and without rows. The heap is highest in the middle, about 12
                // up, and 8 at the rim.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i / 24f) * 15;
                c.Ball(Mango.Lit(i % 3 * 0.06f), new(sin * far, -8 - (15 - far) * 0.26f, cos * far), new Vector3(4.4f, 3, 3.4f));
            }
        if (content == 2)
        {
            c.Turned(Flakes, "M0 -8L17.6 -8L16 -11L6 -17.4L0 -18.4Z", 0.9f);
            for (var i = 0; i < 40; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i / 40f) * 16;
                // The flakes follow the slope of the heap beneath: 18.6 up in the middle, and half
                // a unit lower for each unit outwards.
                using (c.At(sin * far, -18.6f + far * 0.5f, cos * far, i * 40, i % 5 * 12 - 24))
                    c.Ball(Flakes.Lit(i % 3 * 0.09f - 0.03f), default, new Vector3(2, 0.7f, 1.6f));
            }
        }
        if (content == 3)
        {
            c.Turned(new(new(168, 206, 206), Grain.None, 1, 0, 1), "M0 -8L18.8 -8L19 -10.8L0 -10.8Z", 0.2f);
            for (var i = 0; i < 34; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                // The 2 added to i keeps the first piece 4 away from the middle, where a plain i
                // would put it at 0. Every fifth piece is fruit, the rest are flakes, all at the
                // height of the water.
                var far = MathF.Sqrt((i + 2) / 36f) * 17;
                c.Ball(i % 5 == 0 ? Mango : Flakes.Lit(i % 3 * 0.08f), new(sin * far, -11, cos * far), i % 5 == 0 ? new Vector3(3, 1.3f, 2.2f) : new(1.7f, 0.6f, 1.3f));
            }
        }
        if (content == 4)
            Pudding(c, turn * 30);
    }

    /// <summary>Dust of oats, and whole ones in it.</summary>
    private static Painting Cloud(string name, int wide, int high, int flakes) => Cutout.Of(name, wide, high, p =>
    {
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt((i + 0.5f) / 16) * 0.3f;
            // Puffs shrink from the middle outwards, which makes the cloud thin at its edge.
            using var puff = Paths.Circle(wide / 2f + sin * far * wide, high / 2f + cos * far * high, high * (0.2f - far * 0.2f));
            p.SoftFill(puff, new SKColor(252, 230, 180).Fade(0.5f), 16);
        }
        for (var i = 0; i < flakes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The 0.44 keeps even the outermost flake within the half width and half height of the
            // picture.
            var far = MathF.Sqrt((i + 0.5f) / flakes) * 0.44f;
            using var there = p.At(wide / 2f + sin * far * wide, high / 2f + cos * far * high, i * 50);
            using var flake = Paths.Oval(new SKRect(-12, -6, 12, 6));
            p.Form(flake, Flakes.Lit(i % 3 * 0.08f), 2);
        }
    }, brightness: 1);

    private static void Splat(Clay c)
    {
        c.Ball(Mash, default, new Vector3(8.4f, 7.4f, 1.6f));
        for (var i = 0; i < 11; i++)
        {
            // Eleven steps of 0.571 make one full round. The remainder of i * i is 0 or 1, so two
            // of three arms are pushed on by 0.12 and the star looks less regular.
            var (sin, cos) = MathF.SinCos(i * 0.571f + i * i % 3 * 0.12f);
            var far = 8 + i * 7 % 5 * 1.5f;
            c.Rod(Mash, 3.1f, 1.7f - i % 3 * 0.4f, 2.4f, new(sin * 4, cos * 4, 0), new(sin * far, cos * far, 0));
            // Four of the arms, 0, 3, 6 and 9, have thrown a drop beyond their tip.
            if (i % 3 == 0)
                c.Ball(Mash, new(sin * (far + 4), cos * (far + 4), 0), new Vector3(1.5f, 1.3f, 0.9f));
        }
        c.Ball(Mango, new(2.4f, -1.6f, 1.4f), new Vector3(2.6f, 1.8f, 0.9f));
        for (var i = 0; i < 9; i++)
            using (c.At(i * 5 % 12 - 6, i * 7 % 11 - 5, 1.5f, 0, 0, i * 50))
                c.Ball(Flakes.Lit(-0.12f), default, new Vector3(1.2f, 0.7f, 0.6f));
    }

    /// <summary>For whoever can't read, which is most of them: a hedgehog fruit, an ear, a drop, and full speed.</summary>
    private static Sculpture Recipe { get; } = new(c =>
    {
        c.Rod(Steel, 1.3f, 1.3f, 0, new(0, 0, -3), new(0, -100, -3));
        c.Turned(Steel, "M0 0L11 0L10 -2L0 -2Z", 0.5f);
        c.Block(Tomato, new(0, -66, -1), new(30, 82, 2), 2.4f);
        c.Block(Enamel, new(0, -66, 0), new(26, 78, 2), 1.8f);
        using (c.At(0, -87.4f, 2, scale: 0.3f))
            c.Put(HouseFinds.Jackfruit);
        c.Wheat(new(0, -68.4f, 2), 0.66f);
        using (c.At(0, -52.4f, 1.4f, scale: 0.5f))
            c.Cut(Glaze(new(70, 150, 214)), "M0 -17C4 -11 7 -8 7 -3C7 1 4 4 0 4C-4 4 -7 1 -7 -3C-7 -8 -4 -11 0 -17Z", 3, 0.8f);
        c.Ball(Brass, new(0, -36, 1.4f), new Vector3(6.6f, 6.6f, 1.2f));
        c.Ball(Tomato, new(4, -39, 2.6f), new Vector3(2.1f, 2.1f, 0.9f));
        c.Rod(Makings.Dark, 0.7f, 0.7f, 0, new(0, -36, 3), new(3.4f, -38.6f, 3.6f));
        // Invariant, because a decimal comma would split 66.4 into two numbers of the path. The
        // three arrows lie between the four pictures and point down.
        foreach (var y in new[] { -85f, -66.4f, -48 })
            c.Cut(Tomato, FormattableString.Invariant($"M-2.6 {y}L2.6 {y}L0 {y + 2.6f}Z"), 3, 0.2f);
    });
}
