using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtCardDrawers()
    {
        var drawers = ZoomShot(7, stacks.Area("card drawers", 1146, 490, 240, 300), Cards.Ground);
        drawers.Area("cards with names", 280, 120, 700, 620).Says("Pell_L12_Cards");
        drawers.Collectable(ReadersCard, Cards.CardOfNobody);
    }
}

/// <summary>Cards with names, and one with nobody's.</summary>
internal sealed class Cards() : CloseUp(LibraryLight.Stacks)
{
    private static readonly Cards View = new();
    public static Painting Ground { get; } = View.Background("card-drawer");
    public static Painting CardOfNobody { get; } = View.Part("card-of-nobody");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var lining = p.DrawerGround(Whole, Material.Oak, new(74, 46, 44));
            for (var i = 0; i < 13; i++)
            {
                var (y, half) = (lining.Top + 36 + i * 34, 300 + i * 12f);
                p.Plate(new SKRect(630 - half, y, 630 + half, y + 130), Material.Parchment.Lit(-0.2f + i * 0.02f), 8, 3);
                if (i % 4 == 0)
                    p.Plate(Paths.Rect(500 + i * 20, y - 22, 110, 40), Material.Parchment.Of(new(126, 176, 140)), 6, 2);
            }
        });
        s.Apart("card-of-nobody", p => p.Put(LibraryThings.ReadersCard with { Turn = -7 }, 640, 640, 260, Footing.Lying));
    }
}
