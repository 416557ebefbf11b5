/*
 * Paints four levers, all down, on an iron plate, and keeps a separate part for each lever that is
 * up. Both pictures take their place from PlaceOf, so a raised lever covers its lowered one.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Four porcelain switches in the cellar. All are down at first; each has a picture of its lever up.</summary>
internal sealed class MainSwitches : CloseUp
{
    private const int Count = 4;

    public static string Up(int number) => $"switch-{number}-up";

    public static SKRect PlaceOf(int number) => new SKRect(210, 230, 1050, 630).Cell(number, Count, 1, 70);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Brick.Of(new(158, 136, 116)), 210, 92, 12);
            p.Plate(new SKRect(120, 120, 1140, 740), Material.Iron.Lit(0.2f), 14, 8);
            p.Rivets(new SKRect(120, 120, 1140, 740), 30, 10, Material.Steel);
            for (var i = 0; i < Count; i++)
                p.Lever(PlaceOf(i), isUp: false);
        });
        for (var i = 0; i < Count; i++)
        {
            // A fresh variable for each round: a lambda holding i itself would see 4 after the
            // loop.
            var place = PlaceOf(i);
            s.Apart(Up(i), () => s.OnBack(p => p.Lever(place, isUp: true)));
        }
    }
}
