/*
 * Lets the player look at the gramophone and take away the megaphone that serves as its horn.
 * AtGramophone lays three areas that only speak over the painting, then makes the megaphone
 * collectable. The Gramophone set draws both: Build shapes the box, the record and the arm into
 * the background and sets the megaphone apart under a name, by which the static painting finds it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtGramophone(Place things)
    {
        var gramophone = ZoomShot(29, things.Area("gramophone", 1180, 640, 170, 200), Gramophone.Ground);
        // The three areas meet without overlapping: the record ends at y 596, above the box at
        // 600, and the crank starts at x 1010, where the box ends.
        gramophone.Area("box", 250, 600, 760, 280).Says("Pell_L1_NoUse_29");
        gramophone.Area("record", 470, 490, 500, 106).Says("Pell_L1_Record");
        gramophone.Area("crank", 1010, 670, 110, 160).Says("Pell_L1_GramophoneCrank");
        gramophone.Collectable(Megaphone, Gramophone.Megaphone);
    }
}

/// <summary>An old gramophone that has lost its horn. A megaphone serves instead.</summary>
internal sealed class Gramophone() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 20, far: 200)
{
    private static readonly Material Wood = Material.Mahogany.Lit(0.14f) with { Carved = 1 }, Brass = Material.Brass;

    private static readonly Gramophone View = new();
    public static Painting Ground { get; } = View.Background("gramophone");
    /// <summary>The megaphone that serves as its horn.</summary>
    public static Painting Megaphone { get; } = View.Part("gramophone-megaphone");

    protected override void Build(Set set)
    {
        set.Bricks(-24);
        set.Shape(Box);
        set.Shape(Record);
        set.Shape(c =>      // the arm with the needle; its post is the socket for the horn
        {
            using (c.At(-27, 12, -4))
                c.Turned(Brass, "M0 0L5 0L5 -1.4L3.2 -2.4L2.6 -14L3.4 -15L3.4 -17L0 -17Z", 0.4f);
            c.Bend(Brass, 1.5f, 1, 0, new(-26, 4, -3), new(-18, 2, 2), new(-8, 4, 4), new(0, 8, 3.4f));
            c.Ball(Brass.Lit(-0.1f), new(0.6f, 8.8f, 3.4f), new Vector3(2.2f, 1.5f, 2.2f));
            // The needle comes down about 8.7 from the middle of the record, outside the label at
            // 4.4 and among the rings between 6.4 and 13.6.
            c.Rod(Material.Steel, 0.3f, 0.15f, 0, new(0.8f, 9, 3.6f), new(1.2f, 11.4f, 3.8f));
        });
        set.Put(GrandfathersCandle.Candlestick, 55, 38, 2, -20, scale: 0.9f);
        set.Apart("gramophone-megaphone", Finds.Megaphone, -12, -1, -4, 0, 0, -10, 1.9f);
    }

    private static void Box(Clay c)
    {
        c.Block(Material.Oak.Lit(-0.2f) with { Carved = 1 }, new(0, 41, 0), new(170, 4, 60), 1);
        c.Block(Wood.Lit(-0.1f), new(0, 36.6f, 0), new(84, 4, 39), 1.2f);
        c.Block(Wood, new(0, 24.4f, 0), new(76, 23, 33), 1.4f);
        // Here y grows downwards, so the upper face of this top is at 13 - 1.3 = 11.7. Record
        // starts at 11.4, just clear of it.
        c.Block(Wood.Lit(0.08f), new(0, 13, 0), new(80, 2.6f, 36), 1);
        c.Block(Wood.Lit(0.1f), new(0, 25, 16.2f), new(62, 14, 1.6f), 0.8f);
        foreach (var x in new[] { -5f, 5 })
        {
            c.Ball(Brass, new(x - 1.4f, 28.4f, 17.4f), new Vector3(1.9f, 1.4f, 0.7f));
            c.Rod(Brass, 0.4f, 0.4f, 0, new(x + 0.2f, 28, 17.4f), new(x + 0.2f, 21.6f, 17.4f));
        }
        // The beam joins the two stems, which stand at -5 + 0.2 = -4.8 and 5 + 0.2 = 5.2.
        c.Rod(Brass, 0.6f, 0.6f, 0, new(-4.8f, 21.8f, 17.4f), new(5.2f, 21, 17.4f));
        c.Rod(Material.Steel, 0.9f, 0.9f, 0, new(37, 25, 2), new(46, 25, 2), new(46, 33, 2));
        c.Rod(Material.Oak.Lit(0.1f), 2, 1.6f, 0, new(46, 31.4f, 3.6f), new(46, 31.4f, 10));
    }

    private static void Record(Clay c)
    {
        using var there = c.At(9, 11.4f, 0);
        // Turntable, disc and label are stacked upwards, which is negative: from 0 to -0.8, on to
        // -1.4, and the label to -1.7.
        c.Turned(Brass.Lit(-0.1f), "M0 0L15.6 0L15.6 -0.8L0 -0.8Z", 0.2f);
        c.Turned(Makings.Glaze(new(48, 44, 58)), "M0 -0.8L15 -0.8L15 -1.4L0 -1.4Z", 0.2f);
        for (var i = 0; i < 5; i++)
            c.Hoop(Makings.Glaze(new(70, 66, 84)), -1.4f, 6.4f + i * 1.8f, 0.12f);
        c.Turned(Makings.Glaze(new(190, 58, 48)), "M0 -1.3L4.4 -1.3L4.4 -1.7L0 -1.7Z", 0.1f);
        c.Ball(Material.Steel, new(0, -1.9f, 0), 0.6f);
    }
}
