using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Iron bands, straw, and a lock that asks for animals.</summary>
internal sealed class ChestView() : CloseUp(LibraryLight.Treasury)
{
    private const float Scale = 2.1f;

    /// <summary>The lock in its front.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(420, 480, 420, 264);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(LibraryGrounds.Treasury);
        s.Apart("chest-lid-open", p => Near(p, q => TreasuryThings.Chest(q, TreasuryThings.Lid.Empty)));
        s.Apart("cold-lamp-on-straw", p =>
        {
            p.Put(LibraryThings.ColdLamp, 630, 560, 330, Footing.Free);
            p.Later(q => q.Glow(630, 410, 300, new(120, 240, 180), 0.45f));
        });
        s.Apart("chest-lid-shut", p => Near(p, q => TreasuryThings.Chest(q, TreasuryThings.Lid.Shut, isRight: true)));
        s.Apart("chest-wheels-as-found", p => Near(p, q => TreasuryThings.ChestWheels(q, "octopus", "octopus", "octopus")));
    }

    private static void Near(Painter p, Action<Painter> draw)
    {
        using (p.At(105, 278, 0, Scale))
            draw(p);
    }
}
