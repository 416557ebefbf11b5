/*
 * Paints the close-up of the car seat in two layers: a background with the desert, the seat and a
 * mug, and the tool roll by itself, so that the scene can take the roll and leave the rest
 * standing.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A seat with a view, and something between its cushions.</summary>
internal sealed class CarSeat() : CloseUp(DesertLight.Afternoon)
{
    /// <summary>
    /// Stays above the paintings: static initialisers run from top to bottom, and both ask View.
    /// </summary>
    private static readonly CarSeat View = new();
    public static Painting Ground { get; } = View.Background("car-seat-close-up");
    public static Painting ToolRoll { get; } = View.Part("seat-tool-roll");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            DesertLand.Far(p, ScrapyardRoom.Ground, -760, -800, 2);
            p.Blend(new SKRect(0, 600, 1260, 860), new(226, 170, 118, 0), new(226, 170, 118), new(206, 150, 106));
            p.PutAt(YardThings.CarSeat.Seen(0, 20), 600, 776, 12.4f);
            p.Put(Finds.Mug, 880, 640, 120);
        });
        s.Apart("seat-tool-roll", p => p.Put(new Prop(DesertThings.ToolRoll) { Turn = -7 }, 556, 648, 190, Footing.Lying));
    }
}
