/*
 * Opens a close-up of the leaf heap, where the rake can be collected and then also disappears from
 * the court, and paints that heap and the rake with leaves strewn by chance.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtHeapOfLeaves()
    {
        var rake = court.Part(CourtRoom.RakeInLeaves);
        court.Area("raked leaves", 214, 740, 232, 160).Says("Pell_L8_Leaves");
        var leaves = ZoomShot(10, court.Area("leaves", 214, 740, 232, 160), HeapOfLeaves.Ground);
        leaves.Area("heap", 160, 170, 940, 640).Says("Pell_L8_Leaves");
        leaves.Collectable(Rake, HeapOfLeaves.LeavesRake).Hides(rake);
    }
}

/// <summary>The handle of a rake sticks out of wet leaves.</summary>
internal sealed class HeapOfLeaves() : CloseUp(GardenLight.Court)
{
    private static readonly SKColor[] Colours = [new(196, 116, 66), new(172, 84, 60), new(222, 164, 84), new(140, 84, 64)];

    private static readonly HeapOfLeaves View = new();
    public static Painting Ground { get; } = View.Background("heap-of-leaves-close-up");
    public static Painting LeavesRake { get; } = View.Part("leaves-rake");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Flags(Whole, new(630, -400), new(180, 186, 184));
            Leaves(p, 230, new SKRect(80, 270, 1180, 900));
        });
        s.Apart("leaves-rake", p =>
        {
            p.Put(new Prop(CourtThings.Rake) { Turn = 204 }, 640, 790, 760, Footing.Free);
            // These leaves belong to the rake's own picture. They cover its lower end so that it
            // seems stuck in the heap, and they go when it is taken.
            Leaves(p, 70, new SKRect(300, 560, 900, 850));
        });
    }

    private static void Leaves(Painter p, int count, SKRect r)
    {
        var dice = p.Dice(r);
        for (var i = 0; i < count; i++)
        {
            // Later leaves lie lower and over earlier ones. In the large heap the half width grows
            // from about 193 at the top to 549 at the bottom, and x * x lets the sides sag by up
            // to 76.
            var (row, x) = ((i + 0.5f) / count, dice.Between(-1, 1));
            p.Leaf(r.MidX + x * r.Width / 2 * (0.35f + row * 0.65f), r.Top + r.Height * (row * 0.9f + x * x * 0.12f),
                dice.Between(90, 150), dice.Between(0, 360), Colours[dice.Below(4)].Lit(dice.Between(-0.22f, 0.1f)));
        }
    }
}
