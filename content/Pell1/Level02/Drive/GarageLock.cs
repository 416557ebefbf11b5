using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The lock of the garage, with Father's swallow on its plate.</summary>
internal sealed class GarageLock() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly GarageLock View = new();

    public static Painting Ground { get; } = View.Background("garage-lock");
    public static Painting Keyhole { get; } = View.Part("garage-lock-keyhole", SKRectI.Create(606, 217, 190, 255));
    public static Painting Key { get; } = View.Part("garage-lock-key", SKRectI.Create(688, 277, 239, 116));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            foreach (var y in new[] { -290f, 130, 550 })
            {
                var board = new SKRect(-40, y, 1300, y + 408);
                p.Shape(board, SurgeryMaterials.Cream, 10, depth: 0.6f);
                p.Raise(board, 9, 10);
                p.Sink(board.Shrink(60, 50), 6, 10);
            }
            var plate = new SKRect(330, 170, 930, 500);
            p.Plate(plate, SurgeryMaterials.Chrome, 150, 8);
            p.Sink(plate.Shrink(22), 4, 130);
            foreach (var x in new[] { 400f, 860 })
                p.Screw(x, plate.MidY, 18, Material.Steel);
            p.Swallow(560, 338, 34, Material.Brass.Color, 3);
            p.Handle(630, 640, 480, SurgeryMaterials.Chrome);
        });
        s.Apart("garage-lock-keyhole", p => p.Keyhole(690, 335, 82, Material.Brass));
        s.Apart("garage-lock-key", p => p.Put(Items.GarageKey with { Turn = 180 }, 800, 380, 96, Footing.Hanging));
    }
}
