using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The brass box, open: red velvet inside.</summary>
internal sealed class BrassBoxPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Box(p, q => SignBox.Paint(q, isShut: false));
        });
        s.Apart("brass-box-panel-key", p => p.Put(Items.PadlockKey with { Turn = -12 }, 630, 500, 130, Footing.Hanging));
        s.Apart("brass-box-panel-plate", p => Box(p, SignBox.PaintPlate));
        for (var i = 0; i < SignBox.Signs.Count; i++)
        {
            var (hole, sign) = (SignBox.Hole(i), SignBox.Signs[i]);
            s.Apart($"brass-box-panel-bolt-{i + 1}", p => Box(p, q => q.BoltHead(hole.X, hole.Y, 22, Material.Brass.Lit(0.12f), sign)));
        }
    }

    private static void Box(Painter p, Action<Painter> draw)
    {
        using var place = p.At(630, 430, 0, 4.1f);
        draw(p);
    }
}
