using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Four porcelain switches, all down. Each has a picture of its lever up, with its lamp alight.</summary>
internal sealed class MainSwitches() : CloseUp(HouseLight.Cellar)
{
    private const int Count = 4;

    private static SKRect PlaceOf(int number) => new SKRect(196, 260, 1064, 680).Cell(number, Count, 1, 66);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            for (var i = 0; i < Count; i++)
                p.Pipe(PlaceOf(i).MidX, -20, PlaceOf(i).MidX, 100, 34, Material.Steel.Lit(-0.1f));
            var plate = new SKRect(110, 84, 1150, 764);
            p.Plate(plate, HouseMaterials.CellarIron, 16, 8);
            p.Rivets(plate, 30, 12, Material.Steel);
            p.Sink(plate.Shrink(56), 4, 12);
            for (var i = 0; i < Count; i++)
                Switch(p, PlaceOf(i), isUp: false);
        });
        for (var i = 0; i < Count; i++)
        {
            var place = PlaceOf(i);
            s.Apart($"main-switches-up-{i + 1}", p => Switch(p, place, isUp: true));
        }
    }

    private static void Switch(Painter p, SKRect r, bool isUp)
    {
        p.Lever(r, isUp);
        var (x, y) = (r.MidX, r.Top - 56);
        using (var seat = Paths.Circle(x, y, 32))
            p.Form(seat, Material.Brass, 4, 4);
        p.Ball(x, y, 22, new Material(isUp ? new(255, 206, 110) : new(86, 78, 70), Grain.None, Gloss: 0.6f));
        if (!isUp)
            return;
        using var lamp = Paths.Circle(x, y, 22);
        p.Shining(lamp, 0.9f);
        p.Later(q => q.Glow(x, y, 84, new(255, 190, 90), 0.6f));
    }
}
