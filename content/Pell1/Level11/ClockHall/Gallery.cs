/*
 * Joins the close view of the gallery railing to the hall, and paints that view. AtGallery opens
 * it as step 33, from the gallery itself or from three further places, and takes the Flier as the
 * drop that plays the clip and closes the view. Gallery renders the railing as Ground and the
 * dragonfly apart from it, so that the scene can hide the insect until the drop.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void AtGallery()
    {
        hall.Area("stair", 1130, 430, 240, 340).Says("Pell_L11_Stair");
        var rail = ZoomShot(33,
            hall.Area("gallery", 1256, 290, 200, 130)
                .AlsoTouchedAt(new(1130, 600, 1250, 770), new(1180, 500, 1320, 600), new(1240, 430, 1372, 500)), Gallery.Ground);
        rail.Greets(Remark(31));
        var waits = rail.Part(Gallery.DragonflyInTheGap).Hidden();
        // The drop place runs from x 400 to 860, so its middle, 630, is where Air puts the
        // dragonfly. The clip has it in sight by 0.3 s, lets it wait until 0.7 s, then sends it
        // 360 down with growing speed.
        StepsIn(33, rail).Drop(Flier, SKRectI.Create(400, 400, 460, 440)).Says(Remark(31)).Refuses("Pell_L11_LensAlone", Lens)
            .Sounds(MuseumSounds.Wings)
            .Plays(1.5f, clip => clip.Appear(waits, until: 0.3f)
                .Shift(waits, 0, 360, 0.7f, 1.5f, Ease.InQuad)).Hides(rail, waits)
            .ThenCloses(0.1f).Started.Calls(script.LetTheDragonflyFly);
    }
}

/// <summary>A railing with a gap. The dome is near, and the floor is small.</summary>
internal sealed class Gallery() : SmallSet(MuseumLight.Hall, centimetre: 4.4f, above: 5, far: 620)
{
    /// <summary>
    /// Stays above the two paintings: static initializers run from top to bottom, and both read it.
    /// </summary>
    private static readonly Gallery View = new();
    public static Painting Ground { get; } = View.Background("gallery");
    public static Painting DragonflyInTheGap { get; } = View.Part("dragonfly-in-the-gap");

    protected override void Behind(Painter p) => p.Blurred(ClockHallRoom.Ground, -60, -20, 0.72f, 3);

    protected override void Build(Set set) => set.Shape(c =>
    {
        var (marble, brass) = (MuseumLight.Marble.Lit(-0.08f), Material.Brass.Lit(-0.05f));
        for (var i = 0; i < 6; i++)
            c.Block(marble.Lit(i % 2 * 0.04f), new(i * 62 - 155, 84, 0), new(61.4f, 16, 70), 2);
        foreach (var (from, to) in new[] { (-156f, -52f), (52, 156) })
        {
            for (var x = from + 8; x < to; x += 17)
                using (c.At(x, 76, 0))
                    c.Turned(brass, "M0 0L6 0L6 -4L2.4 -8C6 -22 6 -34 2.2 -50L4 -60L4 -72L0 -72Z", 0.8f);
            c.Block(brass.Lit(0.1f), new((from + to) / 2, 1, 0), new(to - from, 7, 12), 3);
            // The end at the gap: -52 for the left rail, 52 for the right.
            var end = from < 0 ? to : from;
            c.Block(brass, new(end, 36, 0), new(9, 84, 12), 2);
            c.Ball(brass.Lit(0.14f), new(end, -11, 0), 8);
        }
    });

    protected override void Air(Scenery s) =>
        s.Apart("dragonfly-in-the-gap", p => p.Put(Dragonfly.Whole, 630, 760, 220, Footing.Free));
}
