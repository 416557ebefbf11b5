using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Between the rails a hollow lined with moss. Something was kept warm here.</summary>
internal sealed class BelowTheBed() : CloseUp(GardenLight.Court)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Flags(Whole, new(630, -500), new(176, 182, 180));
            foreach (var y in new[] { 70f, 770 })
            {
                p.Line(-20, y + 10, 1280, y + 10, Tone.Shade.Fade(0.5f), 40);
                p.Line(-20, y, 1280, y, Material.Steel.Color, 30);
                p.Line(-20, y - 8, 1280, y - 8, Material.Steel.Color.Lit(0.6f), 7);
            }
            using var hollow = Paths.Oval(new SKRect(250, 180, 1010, 680));
            p.Fill(hollow, new(60, 66, 52));
            p.Foliage(hollow, Moss.Lit(-0.1f), 26);
            p.Hollow(hollow, 90);
            p.Raise(hollow, 10);
        });
        s.Apart("hollow-key", p => p.Put(new Prop(CourtThings.WhiteKey) { Turn = -14 }, 630, 520, 190, Footing.Lying));
        s.Apart("hollow-quilt", p =>
        {
            using var place = p.At(630, 440);
            CourtThings.Quilt(p);
        });
    }
}
