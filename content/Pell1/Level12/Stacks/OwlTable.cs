using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>A brass owl with a date stamp in one claw. It has laid out the beads.</summary>
internal sealed class OwlTable() : CloseUp(LibraryLight.Stacks)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            LibraryGrounds.Stacks(p);
            LibraryGrounds.Table(p, 560, Material.Walnut.Lit(0.1f));
        });
        s.Apart("owl-itself", p =>
        {
            using (p.At(390, 26, 0, 1.6f))
                StacksThings.Owl(p);
        });
        s.Apart("owl-with-stamp", p => p.Put(LibraryThings.DateStamp with { Turn = 12 }, 876, 560, 200, Footing.Free));
        s.Apart("beads-of-the-owl", p => Beads(p, isOver: false));
        s.Apart("beads-left-over", p => Beads(p, isOver: true));
        s.Apart("stamp-handed-over", p => p.Put(LibraryThings.DateStamp, 630, 800, 260, Footing.Standing));
    }

    /// <param name="isOver">All green ones are taken, and most of the others.</param>
    private static void Beads(Painter p, bool isOver)
    {
        using var plate = Paths.Polygon(new(380, 600), new(880, 600), new(980, 820), new(280, 820));
        p.Form(plate, Material.Brass.Lit(-0.1f), 8, 16);
        using var glass = Paths.Polygon(new(400, 614), new(860, 614), new(946, 802), new(314, 802));
        p.Blend(glass, new(0, 610), new(0, 800), new(60, 116, 124), new(126, 190, 184));
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 7; i++)
            {
                var (spread, isGreen) = (64 + row * 7, (i * 5 + row * 3) % 7 < 4);
                if ((row, i) != (2, 3) && (!isOver || (!isGreen && i % 3 == 0)))
                    p.Ball(630 + (i - 3) * spread, 640 + row * 36, 14 + row * 1.6f, new(isGreen ? new(96, 190, 104) : new SKColor(64, 112, 206), Grain.None, Gloss: 0.6f));
            }
    }
}
