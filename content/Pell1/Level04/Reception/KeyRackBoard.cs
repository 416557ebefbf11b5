/*
 * Builds a puzzle in which six numbered keys move along grooves between seven hooks until each
 * hangs on its own. One table of grooves feeds both the painted plate and the ways between the
 * stops, and Hook gives one position to plate, touch areas and keys, so picture and play stay in
 * step. Arrange lays down the plate, then the mover, the hooks and the keys. Hooks go by index: 0
 * to 5 are the ring, for keys 41 to 46, and 6 is the middle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The keys of the hotel on seven hooks. Grooves lead from hook to hook, and the middle one belongs to 48.</summary>
public sealed class KeyRackBoard : PuzzleDesign
{
    /// <summary>
    /// Mixed holds six keys for seven hooks, so this one starts empty and gives the first key room
    /// to move.
    /// </summary>
    private const int Middle = 6;

    /// <summary>Which key hangs on each hook of the ring at first.</summary>
    private static readonly int[] Mixed = [42, 41, 45, 46, 44, 43];

    /// <summary>
    /// Each groove stands here once, and Arrange opens it both ways. From the middle only hooks 0,
    /// 2 and 4 can be reached, so a key on 1, 3 or 5 has to go along the ring first.
    /// </summary>
    private static readonly (int From, int To)[] Grooves =
        [(0, 1), (1, 2), (2, 3), (3, 4), (4, 5), (5, 0), (Middle, 0), (Middle, 2), (Middle, 4)];

    /// <summary>
    /// Indexed by the number less 41, so key 41 takes the first colour and 46 the last. A further
    /// key would need a further colour.
    /// </summary>
    private static readonly SKColor[] Enamels =
        [new(206, 50, 58), new(222, 150, 40), new(70, 146, 84), new(46, 124, 178), new(140, 84, 176), new(224, 104, 110)];

    private static readonly Painting Plate = BoardPlate.Of("key-rack-board-plate", HotelLight.Reception, p =>
    {
        p.Papered(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), HotelMaterials.Silk.Lit(0.1f), 150);
        var r = new SKRect(160, 10, 1100, 850);
        p.Shadow(r, 20, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            plan.Tray(c, HotelMaterials.Cherry.Lit(0.1f) with { Strength = 0.3f }, r, 22, Makings.Cloth(new(58, 138, 118)));
            foreach (var (from, to) in Grooves)
                c.Groove(Makings.Glaze(new(24, 74, 72)), 2.2f, plan.At(Hook(from).X, Hook(from).Y, 1.9f), plan.At(Hook(to).X, Hook(to).Y, 1.9f));
            Inlay(c, plan, r.Shrink(32));
            plan.Screws(c, r, 11, 6, 4.2f);
            for (var i = 0; i < 7; i++)
            {
                var (x, y) = (Hook(i).X, Hook(i).Y);
                plan.Socket(c, HotelMaterials.Gold, x, y, 50, 2.4f, i == Middle ? HotelMaterials.Enamel : HotelMaterials.Mahogany.Lit(-0.2f));
                if (i == Middle)
                {
                    c.Raise(Makings.Glaze(new(190, 40, 48)), "48", plan.At(x, y + 20, 2.2f), 5.6f, 1);
                    // Without this the middle hook would get a second plate as well, and that one
                    // would read 47.
                    continue;
                }
                // Beside its hook, so that it can be read while a key hangs there.
                var (across, down) = ((x - 630) * 0.36f, (y - 430) * 0.36f);
                // The plate lies 0.36 of the hook's distance further out from the centre (630,
                // 430): a hook 200 to the right has its number another 72 to the right.
                plan.Slab(c, HotelMaterials.Enamel.Lit(0.06f), Paths.Rect(x + across - 42, y + down - 30, 84, 60), 1, 4.8f, 0.6f);
                c.Raise(Makings.Glaze(new(130, 40, 44)), $"{41 + i}", plan.At(x + across, y + down + 16, 4.8f), 4.8f, 0.6f);
            }
            foreach (var x in new[] { 82f, 1180 })
                c.Bend(HotelMaterials.Gold, 0.9f, 0.8f, 0, plan.At(x, 110, -1), plan.At(x, 124, 4), plan.At(x, 96, 5));
            c.Put(Finds.Umbrella, -55, 38, 3, scale: 0.76f);
            c.Put(Finds.Cap, 55, -25, 3, -10, scale: 0.5f);
        });
    });

    /// <summary>A golden line on the felt, and a pineapple in each corner.</summary>
    private static void Inlay(Clay c, Elevation plan, SKRect place)
    {
        var gold = HotelMaterials.Gold.Lit(0.06f);
        plan.Slab(c, gold, place, 1, 1.9f, 0.2f);
        // The second slab lies 5 inside the first and is cut out of it, so that a narrow frame of
        // gold is left.
        plan.Slab(c, gold, place.Shrink(5), 0, 9, 0.2f, cut: true);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            using (plan.From(c, place.MidX + x * (place.Width / 2 - 60), place.MidY + y * (place.Height / 2 - 66), 1.6f, scale: 0.11f))
                c.Cut(gold, Prints.Pineapple, 7, 1.4f);
    }

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<NodeMover>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_4.KeyRackBoardSolved, Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        // ToList makes the seven stops once. A lazy sequence would make new ones at each reading,
        // and the ways added below would be lost.
        var hooks = Enumerable.Range(0, 7).Select(i => Touchable($"hook {i}", Hook(i), 130, 130).Add<Stop>()).ToList();
        foreach (var (from, to) in Grooves)
        {
            hooks[from].Ways.Add(to);
            hooks[to].Ways.Add(from);
        }
        for (var i = 0; i < Mixed.Length; i++)
        {
            // Hook 0 starts with key 42, whose answer is 42 - 41 = 1, the next hook. None of the
            // six starts where it belongs.
            var number = Mixed[i];
            var key = Put($"key {number}", Fob(number), Hook(i), takesHits: true).Object.Add<Walker>();
            (key.Home, key.Answer) = (i, number - 41);
            Glows(key, Knobs.Halo("key-rack-picked", 130, new(255, 204, 112)));
        }
    }

    /// <summary>A tag with its number, and the key behind it.</summary>
    private static Painting Fob(int number) => Cutout.Piece($"key-rack-key-{number}", 150, 150, p =>
    {
        using (var tag = Paths.Circle(72, 80, 52))
            p.Shadow(tag, 7, 0.7f);
        p.Sculpt(72, 80, (c, plan) =>
        {
            using (c.At(3.4f, -3.8f, -0.6f, roll: 45))
            {
                c.Rod(HotelMaterials.Gold.Lit(0.1f), 0.7f, 0.7f, 0, new(0, 0, 0), new(0, -4.4f, 0));
                c.Block(HotelMaterials.Gold.Lit(0.1f), new(1, -3.9f, 0), new(1.8f, 0.9f, 1), 0.2f);
                c.Block(HotelMaterials.Gold.Lit(0.1f), new(1, -2.5f, 0), new(1.5f, 0.8f, 1), 0.2f);
            }
            plan.Disc(c, HotelMaterials.Gold, 0, 0, 50, -1, 0.6f, 0.5f);
            plan.Disc(c, Makings.Glaze(Enamels[number - 41]), 0, 0, 42, 0, 1.2f, 0.4f);
            c.Raise(Makings.White.Lit(0.1f), $"{number}", new(0, 2, 1.6f), 5.8f, 0.8f);
        });
    }, brightness: 0.95f);

    private static SKPoint Hook(int number) =>
        new(630 + DeskThings.Hooks[number].X * 282, 430 + DeskThings.Hooks[number].Y * 300);
}
