using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtSurgeryShelf()
    {
        surgery.Collectable(Pole, SurgeryRoom.Pole);
        var tabletInRoom = surgery.Part(SurgeryRoom.Tablet);
        var shelf = ZoomShot(29, surgery.Area("shelf", 250, 490, 230, 130), SurgeryShelf.Ground);
        shelf.Collectable(Tablet, SurgeryShelf.Tablet).Hides(tabletInRoom);
    }
}

/// <summary>Thick books, and a tablet between them.</summary>
internal sealed class SurgeryShelf() : CloseUp(SurgeryLight.Surgery)
{
    private const float Board = 690;

    private static readonly SurgeryShelf View = new();
    public static Painting Ground { get; } = View.Background("surgery-shelf");
    public static Painting Tablet { get; } = View.Part("surgery-shelf-tablet");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.5f);
            p.Blocks(new SKRect(0, 300, Width, Height), SurgeryMaterials.Mint, 180, 150, 7, 0, 0.06f, 8);
            p.Form(new SKRect(-20, 266, 1280, 306), SurgeryMaterials.PinkEnamel, 8);
        });
        s.OnBack(p =>
        {
            p.Form(new SKRect(-20, Board, 1280, Board + 56), SurgeryMaterials.CreamEnamel, 10);
            foreach (var x in new[] { 220f, 1020 })
                p.Form($"M{x} {Board + 56}L{x + 40} {Board + 56}L{x + 40} {Board + 170}Z", SurgeryMaterials.Chrome, 5);
            (float X, float Width, float Tall, SKColor Color, string Sign)[] books =
            [
                (90, 92, 400, new(206, 88, 104), "heart-organ"), (190, 74, 360, new(92, 168, 142), "stomach"),
                (272, 104, 420, new(232, 208, 160), "brain"),
                (868, 96, 410, new(92, 108, 160), "lungs"), (972, 70, 350, new(226, 150, 120), "tooth"),
                (1050, 100, 390, new(120, 84, 120), "knee-cap"),
            ];
            foreach (var (x, width, tall, color, sign) in books)
            {
                var book = Paths.Rect(x, Board - tall, width, tall);
                p.Shadow(book, 10, 0.7f, 8);
                p.Shape(book, new Material(color, Grain.Leather, 1, 0.6f), 10, upright: true);
                p.Raise(book, 6, 10);
                foreach (var y in new[] { 0.12f, 0.86f })
                    p.Form(Paths.Rect(x + 6, book.Top + tall * y, width - 12, 14), Material.Gilt, 2);
                p.Engrave($"game-icons:{sign}", book.MidX, book.Top + tall * 0.34f, width * 0.66f,
                    Material.Gilt.Color.Lit(0.3f), depth: 1);
            }
        });
        s.Apart("surgery-shelf-tablet", p => p.Put(Items.Tablet with { Turn = -4 }, 620, Board, 320));
    }
}
