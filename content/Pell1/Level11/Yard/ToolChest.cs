/*
 * Wires and models the watchman's tool chest with its lock of four wheels. AtToolChest keeps the
 * tools hidden, sets up the lock in a closer view, and lets an automatic step lift the lid and
 * reveal spanner and crowbar. ToolChest builds the chest with the tools and lid as separate parts,
 * and SoupKeypad describes the lock. SoupSigns is shared by the lid and the keypad, so the signs
 * stay in the same order on both. The code is read from the tally in Sweeper.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_11;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtToolChest()
    {
        var lifted = yard.Part(YardRoom.ChestOpen).Hidden();
        var chest = ZoomShot(1, yard.Area("tool chest", 800, 728, 170, 124), ToolChest.Ground);
        var open = StepsIn(0, chest);
        // The remark about the other tools waits until the lid is up, as do the two collectables
        // below.
        var rest = chest.Rest("his other tools").Says("Pell_L11_Tools").Hidden();
        var spanner = chest.Collectable(Spanner, ToolChest.Spanner).Hidden();
        var crowbar = chest.Collectable(Crowbar, ToolChest.Crowbar).Hidden();
        var lid = chest.Part(ToolChest.Lid);
        // Needs no click of its own. Both tools are shown in the same clip in which the lid
        // vanishes, so they are in place when it is gone.
        open.Automatic().Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(spanner).Show(crowbar).Vanish(lid))
            .Shows(lifted, rest);
        var plate = ZoomShot(2, chest.Area("lock of the chest", 390, 300, 480, 280), ToolChest.Ground);
        // Kept in a field because AtSweeper adds its clue to this lock, so this method must run
        // first.
        soups = Lock(2, plate, new SoupKeypad(), script.BG1SolvingOneHasCompleted).Tips(0, 0).Lacks("Pell_L11_NoCode_Soups");
        // With the lock solved, its close view is no longer reachable.
        script.BG1SolvingHasCompleted.Hides(plate);
    }
}

/// <summary>Green boards, red felt: the watchman's tools.</summary>
internal sealed class ToolChest() : SmallSet(MuseumLight.Yard, centimetre: 16.5f, above: 58, far: 140)
{
    /// <summary>What is over the wheels of its lock: mushroom, carrot, fish, pea.</summary>
    internal static readonly Sculpture[] SoupSigns = [MuseumThings.Mushroom, Finds.Carrot, MuseumThings.Fish, Finds.PeaPod];

    private static readonly Material Green = Material.Painted.Of(new(58, 122, 90));

    private static readonly ToolChest View = new();
    public static Painting Ground { get; } = View.Background("tool-chest");
    public static Painting Spanner { get; } = View.Part("chest-spanner");
    public static Painting Crowbar { get; } = View.Part("chest-crowbar");
    public static Painting Lid { get; } = View.Part("chest-lid");

    /// <summary>What is in a soup, as wide or as high as there is room.</summary>
    internal static void Sign(Painter p, Sculpture thing, float x, float y, float size)
    {
        // Scales by the longer side so that the thing fits a square of the given size: bounds of 4
        // by 8 with size 40 give a scale of 5. Half the height is then added to y, which centres
        // the thing on the point instead of standing it there.
        var height = thing.High(size / MathF.Max(thing.Bounds.Width, thing.Bounds.Height));
        p.Put(thing, x, y + height / 2, height, Footing.Free);
    }

    protected override void Build(Set set)
    {
        set.Stones(Material.Granite.Of(new(112, 122, 156)), 0, 16, 0, 110, 80);
        set.Box(Green, 0, 13, 0, wide: 56, deep: 31, high: 13, lining: new(new(150, 40, 46), Grain.Cloth, 1.3f));
        set.Put(Finds.TapeMeasure, 20, 13, -8, turn: 30, scale: 0.6f);
        set.Put(Set.Lying(Finds.Ladle, 100), -2, 13, -11, scale: 0.7f);
        set.Put(MuseumThings.Soup, -21, 13, -7, turn: 40, scale: 0.55f);
        set.Put(Set.Lying(Finds.Spoon, 70), 18, 13, 9, scale: 0.8f);
        // Spanner and crowbar are parts of their own because they are taken out of the chest; the
        // tools above belong to the background.
        set.Apart("chest-spanner", Set.Lying(MuseumThings.Spanner, 66), -13, 12.6f, 6);
        set.Apart("chest-crowbar", Set.Lying(MuseumThings.Crowbar, 80), 6, 11.4f, 1);
        set.Apart("chest-lid", new(c =>
        {
            // Five boards with centres from -14.8 to 14.8, each 7.2 deep at a spacing of 7.4, so a
            // thin seam of 0.2 shows between them.
            for (var i = 0; i < 5; i++)
                c.Block(Green.Lit(i % 2 * 0.05f + 0.04f), new(0, 0, i * 7.4f - 14.8f), new(64, 3, 7.2f), 0.7f);
            foreach (var x in new[] { -24f, 24 })
            {
                c.Block(Material.Iron.Lit(0.1f), new(x, -0.6f, 0), new(5, 3.4f, 38), 0.7f);
                foreach (var z in new[] { -13f, 0, 13 })
                    c.Ball(Material.Iron.Lit(0.3f), new(x, -2.4f, z), new Vector3(1, 0.6f, 1));
            }
            c.Block(Material.Brass, new(0, -1.6f, 0), new(31, 2, 18), 0.9f);
            // Stays in force to the end of the lambda, so all signs and wheels below lie flat on
            // the brass plate.
            using var lying = c.Lying(0, -2.6f, 0);
            for (var i = 0; i < SoupSigns.Length; i++)
            {
                // Brings the longer side of each sign to 6, less than the spacing of 7, so
                // neighbours don't touch. Subtracting the scaled middle of its bounds centres the
                // sign over its wheel, at x = -10.5, -3.5, 3.5 or 10.5.
                var size = 6 / MathF.Max(SoupSigns[i].Bounds.Width, SoupSigns[i].Bounds.Height);
                using (c.At(i * 7 - 10.5f - SoupSigns[i].Bounds.MidX * size, -3.8f - SoupSigns[i].Bounds.MidY * size, 1, scale: size))
                    c.Put(SoupSigns[i]);
                using (c.At(i * 7 - 10.5f, 4, -0.6f, roll: 90))
                    c.Turned(Makings.Glaze(new(222, 208, 178)), "M0 -2.4L3 -2.4L3 2.4L0 2.4Z", 0.4f);
            }
        }), 0, -2, 0);
    }
}

/// <summary>The tool chest: how many soups of each kind the watchman has had.</summary>
public sealed class SoupKeypad() : Keypad("4723", LevelManager_11.SoupKeypadSolved, hint: 7)
{
    /// <summary>
    /// One wheel per entry of SoupSigns, so their number must equal the length of the code.
    /// Sweeper.Counted gives the digits in the order of the signs: mushroom 4, carrot 7, fish 2,
    /// pea pod 3. Its onions and tomatoes have no wheel.
    /// </summary>
    protected override Painting Plate { get; } =
        PlateOf("soup-keypad-plate", Mood.Board, Makings.Glaze(new(92, 158, 120)), ToolChest.SoupSigns.Length,
            (p, i, x, y) => p.Plaque(x, y, Makings.White, c => c.Fit(ToolChest.SoupSigns[i], 9)), floor: new(200, 112, 74), relief: "camp-cooking-pot", body: KeypadBody.Pot);
}
