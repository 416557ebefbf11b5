using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Stuffed, and proud of it. Those who are on the wall stand in this order; the others are only in the catch
/// book.</summary>
internal static class Trophies
{
    private static readonly (string Icon, int Weight)[] Animals =
        [("lobster", 3), ("blowfish", 5), ("squid", 8), ("crab", 1), ("shrimp", 2), ("octopus", 7)];

    /// <summary>How they are listed in the catch book.</summary>
    public static readonly int[] InTheBook = [4, 3, 5, 0, 2, 1];

    public static Prop Animal(int number) =>
        new Prop(Animals[number].Icon) { Saturation = 0.62f, Tint = new SKColor(232, 200, 160) };

    public static int Weight(int number) => Animals[number].Weight;

    /// <summary>A wooden shield with an animal on it, 200 wide and 240 high.</summary>
    public static void Shield(Painter p, int animal, float x, float y, float scale, bool isEmpty = false)
    {
        using var place = p.At(x, y, 0, scale);
        p.Form("M-86 -112C-40 -96 40 -96 86 -112C104 -40 96 60 0 124C-96 60 -104 -40 -86 -112Z", HotelMaterials.Cherry, 8, 12);
        using (var inner = Paths.Parse("M-66 -86C-30 -76 30 -76 66 -86C78 -34 72 44 0 94C-72 44 -78 -34 -66 -86Z"))
            p.Sink(inner, 4);
        if (!isEmpty)
            p.Put(Animal(animal), 0, 64, 128, Footing.Hanging);
    }
}
