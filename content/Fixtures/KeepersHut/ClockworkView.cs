using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The works that turn the lamp, without their cogs.</summary>
internal sealed class ClockworkView : CloseUp
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var plate = Material.Painted.Of(new(92, 112, 116));
        p.Plate(Whole, plate, 4, 10);
        p.Rivets(Whole, 50, 14, Material.Steel);
        var inside = Whole.Shrink(110, 130);
        p.Plate(inside, Material.Iron.Lit(0.1f), 24, 8);
        p.Hollow(inside, 50);
        foreach (var x in new[] { 300f, 630, 960 })
        {
            using var mark = Paths.Parse("M0 0L16 -26L-16 -26Z", x, 246);
            p.Fill(mark, new(238, 196, 110));
        }
    });
}
