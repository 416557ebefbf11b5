/*
 * Opens the shed: the close view of its padlock takes the shed key, and the yard then gets an open
 * door and a way in. AtShedDoor makes both of these first, hidden, since the step with the key
 * needs them as targets to show. That step also hides the close view's place in the yard and
 * closes the view. The class ShedDoor builds the set itself, from the tin wall forward to the
 * padlock.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtShedDoor()
    {
        var open = scrapyard.Part(ScrapyardRoom.ShedOpen).Hidden();
        // The way in covers the same rectangle as the close view of the door. It stays hidden
        // until the key step swaps the two, so they don't compete for a click.
        toShed = LeadsOn(scrapyard.Way("into the shed", shed, 1480, 400, 200, 400), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var door = ZoomShot(17, scrapyard.Area("shed door", 1480, 400, 200, 400), ShedDoor.Ground);
        door.Area("cloth", 964, 160, 190, 290).Says("Pell_L6_PolishingCloth");
        StepsIn(11, door).Drop(ShedKey, SKRectI.Create(440, 330, 380, 480)).Says(Line(19))
            .Refuses("Pell_L6_NoForce", Pliers, Spanner, Wrench).Sounds(HouseSounds.LockOpens)
            .Hides(door).Shows(open, toShed).ThenCloses();
    }
}

/// <summary>A brass lock on a tin shed. Somebody polishes it.</summary>
internal sealed class ShedDoor() : SmallSet(DesertLight.Afternoon, centimetre: 12, above: 6, far: 170)
{
    private static readonly ShedDoor View = new();
    public static Painting Ground { get; } = View.Background("shed-door-close-up");

    protected override void Build(Set set)
    {
        Material tin = new(new(118, 150, 152), Grain.Metal, 1, 0.5f, 0.15f), iron = Material.Iron.Lit(0.2f);
        set.Shape(c =>
        {
            // Rods with a radius of 2.5 stand 4.5 apart, so neighbours overlap by 0.5 and make one
            // ribbed sheet without slits.
            for (var i = 0; i < 26; i++)
                c.Rod(tin.Lit(i % 4 * 0.03f - 0.05f), 2.5f, 2.5f, i == 0 ? 0 : 0.6f,
                    new(-57 + i * 4.5f, -46, -8), new(-57 + i * 4.5f, 46, -8));
            foreach (var (x, y) in new[] { (-44f, -20f), (-30, 30), (20, 34), (48, 12) })
                c.Blush(tin, new(160, 84, 48, 190), new(x, y, -6), 9);
        });
        set.Shape(c =>
        {
            foreach (var y in new[] { -25f, 27 })
                c.Block(Material.Oak, new(0, y, -4), new(120, 6.4f, 3), 1);
            c.Block(Material.Oak.Lit(-0.3f), new(-44, 0, -3.4f), new(8, 100, 5), 1);
            c.Block(iron, new(2, -2, -3), new(48, 5.4f, 2.4f), 0.9f);
            foreach (var x in new[] { -18f, 22 })
                c.Ball(Material.Steel, new(x, -2, -1.4f), new Vector3(1.7f, 1.7f, 1));
            c.Bend(iron.Lit(0.1f), 1.3f, 1.3f, 0, new(-3, -2, -2), new(-3, -1, 4), new(5, -1, 4), new(5, -2, -2));
            // The cloth that she polishes it with.
            c.Rod(Material.Steel, 0.8f, 0.6f, 0, new(35, -21, -4), new(35, -21.6f, 2));
            using (c.At(35, -21, 0.6f))
            {
                var cloth = new Material(new(232, 216, 176), Grain.Cloth, 1.3f);
                c.Cut(cloth, "M-1.6 -0.6C-4 4 -6.6 12 -8 21.6C-6.4 23.4 -4.6 21.4 -3 23C-1 25 1 22.6 3 24.2C4.6 25.4 6.6 22.4 8.6 22C7 12 4.4 4 1.6 -0.6Z", 1.8f, 0.8f);
                // A fold starts near the nail at a tenth of x, passes half of x and ends at x,
                // just above the hem. For -5.4 that gives -0.54, -2.7 and -5.4.
                foreach (var (x, low) in new[] { (-5.4f, 20.8f), (-1.8f, 22), (2, 22.8f), (6, 20.6f) })          // folds, from the nail to the hem
                    c.Bend(cloth.Lit(0.06f), 0.5f, 1.5f, 1.2f, new(x * 0.1f, 0.6f, 0.9f), new(x * 0.5f, low * 0.5f, 1.1f), new(x, low, 0.9f));
            }
            c.Blush(iron, new(255, 240, 200, 120), new(2, -2, -2), 8);
        });
        // The staple runs from x -3 to 5, so the padlock at 1 hangs in its middle.
        set.Put(Finds.Padlock, 1, 25.6f, 5, scale: 2.2f);
    }
}
