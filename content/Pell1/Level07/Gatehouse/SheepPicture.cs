using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>A meadow of wool. Pull the cord, and the sheep jump.</summary>
internal sealed class SheepPicture() : CloseUp(ClinicLight.Gatehouse)
{
    /// <summary>What is seen of the meadow.</summary>
    public static readonly SKRectI Meadow = SKRectI.Create(130, 90, 800, 660);

    /// <summary>Where a sheep stands before it runs, and how it jumps.</summary>
    public const float Foot = 640, Leap = 210;

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, ClinicLight.Bottle, 210, upright: true, length: 3000);
            using (p.At(70, 30))
                ClinicFittings.Embroidery(p, withSheep: false);
        });
        for (var kind = 0; kind < 3; kind++)
        {
            var number = kind;
            s.Apart($"felt-sheep-{kind}", p => ClinicFittings.Sheep(p, 240, Foot, 170, number));
        }
        s.Apart("sheep-cord", p => ClinicFittings.Cord(p, 1110, 60));
    }
}
