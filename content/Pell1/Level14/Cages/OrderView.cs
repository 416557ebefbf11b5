/*
 * Opens the close view of an order sheet, with three texts lettered over one rendered picture, and
 * builds that picture. AtTheOrder takes the ground and the sheet's area from OrderView, whose
 * Build lays sheet, ticks and pencil in one set.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtTheOrder()
    {
        var order = ZoomShot(31, cages.Area("order", 330, 480, 122, 140), OrderView.Ground).Greets(Line(44));
        var sheet = order.Area("sheet", OrderView.Sheet.Area).Says("Pell_L14_Ticks");
        Letter(sheet, "Pell_L14_Order", by: TextStyles.Typewriter.At(44), width: 560, y: 200);
        var first = order.Area("first pencil", 360, 330, 540, 90);
        Letter(first, "Pell_L14_Order_2", by: TextStyles.YoungHand.At(46), width: 520, y: 0);
        var second = order.Area("second pencil", 360, 430, 540, 90);
        Letter(second, "Pell_L14_Order_3", by: TextStyles.OldHand.At(44), width: 540, y: 0);
    }
}

/// <summary>An order without a reason, two pencils, and forty ticks.</summary>
internal sealed class OrderView() : CagesGround(390, 540, centimetre: 12, above: 0, far: 240)
{
    /// <summary>
    /// Stands first because static initialisers run from top to bottom, and Ground and Sheet both
    /// read it.
    /// </summary>
    private static readonly OrderView View = new();
    public static Painting Ground { get; } = View.Background("order-to-catch");
    public static Painting Sheet { get; } = View.Detail("order-sheet");

    protected override void Build(Set set)
    {
        set.Wall(Material.Oak.Lit(0.12f), 0, 44, -3, 92, 88, 6, 4);
        set.Named("order-sheet", new(c => c.Block(CampFurniture.Sheet, default, new(62, 68, 0.8f), 0.4f)), 0, 0, 0);
        set.Shape(c =>
        {
            c.Ball(Makings.Glaze(new(96, 200, 140)), new(0, -31, 1), 2);
            // Ten ticks to a row, in four rows. The whole-number division i % 10 / 5 is 0 for the
            // first five columns and 1 for the rest, which widens the middle gap: x is -3 in
            // column 4 and 3.6 in column 5, so 6.6 apart instead of 5.
            for (var i = 0; i < 40; i++)
            {
                var (x, y) = (i % 10 * 5 - 23 + i % 10 / 5 * 1.6f, 12 + i / 10 * 5.2f);
                c.Rod(new(new(112, 100, 128), Grain.None), 0.3f, 0.3f, 0, new(x, y, 0.6f), new(x + 1.1f, y + 1.6f, 0.6f), new(x + 3.2f, y - 2, 0.6f));
            }
        });
        set.Put(Finds.Pencil, 37, 26, 1, 0, 0, 160, 0.7f);
    }
}
