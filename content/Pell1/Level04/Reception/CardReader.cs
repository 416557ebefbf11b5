/*
 * Sets up the card reader by the door to the lifts and models it in clay. The reader's area first
 * lies over the way to the lifts, which is hidden; the guest card makes the two change places and
 * closes the close-up. The view builds the wall, the door and the reader with its red lamp as
 * ground, with the inserted card and the green lamp as parts that the step fades in.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtCardReader()
    {
        // Has the same top, height and right edge as the reader's area, so it may only be shown
        // when the reader is hidden.
        var toLifts = LeadsOn(reception.Way("to the lifts", lifts, 1484, 262, 226, 538), 0).Sounds(HouseSounds.DoorOpen).Hidden();
        var reader = ZoomShot(7, reception.Area("card reader", 1416, 262, 294, 538), CardReader.Ground);
        var pass = StepsIn(6, reader);
        var green = reader.Part(CardReader.Green).Hidden();
        var inserted = reader.Part(CardReader.Card).Hidden();
        // The card slides in first, and the lamp turns green at 0.6, together with the sound of
        // the lock. The script is called when the step starts, not after the clip or the closing.
        pass.Drop(GuestCard, SKRectI.Create(410, 120, 440, 640)).Says(Line(7)).Refuses(Line(8)).Sounds(HouseSounds.LockNotch)
            .Plays(1.2f, clip => clip.Appear(inserted, until: 0.3f).Appear(green, 0.6f, 0.7f)
                .At(0.6f, Sound(HouseSounds.LockOpens).Play))
            .Hides(reader).Shows(toLifts).ThenCloses().Started.Calls(script.ShowTaskOneCompleted);
    }
}

/// <summary>The reader beside the swing door. It wants to see who somebody is.</summary>
internal sealed class CardReader() : SmallSet(HotelLight.Reception, centimetre: 14, above: 9, far: 130)
{
    private static readonly Material Gold = HotelMaterials.Gold, Worn = new(new(124, 74, 34), Grain.Metal, 1, 0.3f, 0.3f);
    /// <summary>
    /// Stays above the three paintings that are made through it.
    /// </summary>
    private static readonly CardReader View = new();
    public static Painting Ground { get; } = View.Background("card-reader");
    public static Painting Card { get; } = View.Part("card-reader-card");
    public static Painting Green { get; } = View.Part("card-reader-green");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Ten strips of silk, light and dark by turns. They are 9.1 wide but only 9 apart, so
            // they overlap slightly and no gap opens; a cord at 4.5 from each middle lies over the
            // seam.
            for (var i = -6; i <= 3; i++)                                            // silk, held by gold cords
            {
                c.Block(HotelMaterials.Silk.Lit(i % 2 == 0 ? -0.04f : 0.06f), new(i * 9, -6, -12), new(9.1f, 64, 3), 0.4f);
                c.Rod(Gold, 0.3f, 0.3f, 0, new(i * 9 + 4.5f, -40, -10.4f), new(i * 9 + 4.5f, 24, -10.4f));
            }
            c.Block(HotelMaterials.Mahogany.Lit(0.06f), new(-10, 30, -11), new(100, 12, 5), 1);
            c.Rod(Gold, 0.8f, 0.8f, 0, new(-60, 23.6f, -9), new(36, 23.6f, -9));
        });
        set.Shape(c =>                                                               // the door that it guards
        {
            c.Block(HotelMaterials.Mahogany, new(42, 0, -9), new(20, 90, 10), 1.4f);
            c.Block(new Material(new(92, 176, 132), Grain.None, 1, 0, 0.6f) { Glow = 0.16f }, new(44, -5, -4), new(11, 48, 1.6f), 2);
            c.Rod(Gold, 1, 1, 0, new(36, 4, -3), new(36, 4, 1), new(36, 20, 1), new(36, 20, -3));
        });
        set.Shape(c =>
        {
            c.Block(Gold.Lit(-0.12f), new(0, 0, -5), new(34, 49, 12), 3);
            c.Block(Gold.Lit(0.04f), new(0, 0, 1), new(29, 44, 1.6f), 2);
            c.Bolts(Steel, new(0, 0, 2), 24, 39, 0.9f);
            // The points of the crown lean from -44 to 44 in steps of 22. Rod and ball share one
            // turned place, so the ball stays on its tip.
            for (var i = 0; i < 5; i++)                                              // a crown
                using (c.At(0, -10, 2.4f, roll: i * 22 - 44))
                {
                    c.Rod(Worn, 0.9f, 0.6f, 0, default, new(0, -6.4f, 0));
                    c.Ball(Worn, new(0, -7, 0), 1);
                }
            c.Block(Worn, new(0, -9.4f, 2.2f), new(8, 2.2f, 1.6f), 0.7f);
            // The slot for the card. The loose card below is hinged close to it, so the two have
            // to move together.
            c.Block(Makings.Dark, new(0, 1, 2), new(20, 1.7f, 1.4f), 0.5f);
            c.Block(Gold.Lit(0.1f), new(0, 3.2f, 3.4f), new(23, 1.6f, 5), 0.7f);
            c.Rod(Worn, 0.5f, 0.5f, 0, new(-3.4f, -4.4f, 2.2f), new(-3.4f, -1.4f, 2.2f));        // a bed
            c.Rod(Worn, 0.5f, 0.5f, 0, new(3.4f, -3, 2.2f), new(3.4f, -1.4f, 2.2f));
            c.Rod(Worn, 0.6f, 0.6f, 0, new(-3.4f, -2.4f, 2.2f), new(3.4f, -2.4f, 2.2f));
            c.Ring(Worn, new(0, 14, 2), 3.2f, 0.9f);
            // The red lamp belongs to the ground and is never taken away; the green one has to
            // cover it.
            c.Ball(Lamp(new(226, 70, 56)), new(0, 14, 2), new Vector3(2.5f, 2.5f, 1.8f));
        });
        set.Apart("card-reader-card", new(c =>
        {
            // Turned about the slot, with the card's middle 4 above the hinge. Of its 9 units 8.5
            // therefore stick out, tilted by 56, and it looks pushed in.
            using var half = c.At(0, 1.4f, 2, nod: 56);
            c.Block(Gold, new(0, -4, 0), new(14.6f, 9, 0.5f), 0.2f);
            c.Block(Paper.Lit(0.08f), new(0, -4, 0.2f), new(13.6f, 8.2f, 0.5f), 0.2f);
        }), 0, 0, 0);
        // In the same place as the red lamp but a little larger, 2.7 against 2.5, so nothing red
        // shows around it.
        set.Apart("card-reader-green", new(c => c.Ball(Lamp(new(90, 232, 120)), default, new Vector3(2.7f, 2.7f, 2))), 0, 14, 2);
    }

    /// <summary>
    /// The glow makes the lamps look lit; red and green differ in colour only.
    /// </summary>
    private static Material Lamp(SKColor color) => new(color, Grain.None, 1, 0, 0.5f) { Glow = 0.5f };
}
