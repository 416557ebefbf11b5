using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A green door. Round the thread of a missing knob stand six enamel flowers.</summary>
internal sealed class GardenDoor() : CloseUp(GardenLight.Orchard)
{
    public static readonly SKRectI Thread = SKRectI.Create(500, 300, 260, 260);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(126, 196, 200), new(50, 116, 130));
            for (var i = 0; i < 14; i++)
                using (p.At(50 + i * 92, 880, i % 3 - 1))
                    WaterfallThings.Stick(p, 34 + i % 4 * 10, 920, new SKColor(58, 112, 84).Lit(i % 3 * 0.14f));
            p.Mist(Whole, 0.3f, new(220, 250, 246));
        });
        s.Apart("door-leaf", p =>
        {
            p.Planks(Whole, new(new(62, 128, 88), Grain.Wood, 1, 0.7f), 158, upright: true, length: 1300);
            foreach (var y in new[] { 40f, 740 })
                p.Form(Paths.Rect(-10, y, 1280, 66), Material.Iron.Lit(0.15f), 10);
            p.Plate(new SKRect(320, 116, 940, 736), Material.Brass.Lit(-0.1f), 310, 9);
            for (var i = 0; i < 6; i++)
                p.Put(OrchardThings.FlowerOf(Boards.FlowerBoard.Around[i]), Boards.FlowerBoard.Place(i, 630, 426, 200).X, Boards.FlowerBoard.Place(i, 630, 426, 200).Y + 60, 120, Footing.Free);
            p.MetalRing(630, 426, 40, 22, Material.Steel);
            p.Fill(Paths.Circle(630, 426, 22), Tone.Shade);
        });
        s.Apart("door-knob", p => p.Put(OrchardThings.Knob, 630, 500, 148, Footing.Hanging));
    }
}
