/*
 * Paints the car door as a shelf, with the oil tin in a layer of its own so that it can be taken
 * while the other things stay.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A blue car door, hung up as a shelf.</summary>
internal sealed class DoorShelf() : CloseUp(DesertLight.Afternoon)
{
    private static readonly DoorShelf View = new();
    public static Painting Ground { get; } = View.Background("door-shelf-close-up");
    public static Painting OilTin { get; } = View.Part("shelf-oil-tin");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            DesertLand.Far(p, ScrapyardRoom.Ground, -800, -500, 2);
            p.PutAt(YardThings.CarDoor, 625, 902, 15, Footing.Hanging);
            // The f in the first tuple makes the whole array float; the plain integers after it
            // convert. All three stand on y 640.
            foreach (var (thing, x, size) in new[] { (Finds.Tin, 210f, 12f), (Finds.NutAndBolt, 400, 11),
                (Finds.Sponge, 1000, 11) })
                p.Put(thing, x, 640, thing.High(size));
        });
        s.Apart("shelf-oil-tin", p => p.Put(DesertThings.OilTin(false), 720, 642, 310));
    }
}
