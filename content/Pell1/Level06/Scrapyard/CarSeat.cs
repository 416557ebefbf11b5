using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A seat with a view, and something between its cushions.</summary>
internal sealed class CarSeat() : CloseUp(DesertLight.Afternoon)
{
    private static readonly CarSeat View = new();
    public static Painting Ground { get; } = View.Background("car-seat-close-up");
    public static Painting ToolRoll { get; } = View.Part("seat-tool-roll");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blurred(ScrapyardRoom.Ground, -1000, -900, 2);
            p.PutAt(YardThings.CarSeat.Seen(0, 24), 630, 800, 16.4f);
            p.Put(Finds.Mug, 1010, 640, 150);
        });
        s.Apart("seat-tool-roll", p => p.Put(new Prop(DesertThings.ToolRoll) { Turn = -7 }, 580, 640, 220, Footing.Lying));
    }
}
