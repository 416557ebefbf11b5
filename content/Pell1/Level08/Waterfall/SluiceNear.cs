using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Gutters beside the fall; behind its water something glints.</summary>
internal sealed class SluiceNear() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Gutters = SKRectI.Create(640, 180, 560, 500);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (var wall = Paths.Box(Whole))
                p.Cliff(wall, new(62, 98, 106), 76);
            using (var niche = Paths.Arch(new SKRect(90, 130, 510, 800), 200))
            {
                p.Fill(niche, new(20, 42, 54));
                p.Hollow(niche, 60);
                p.Raise(niche, 9);
            }
            p.Form(Paths.Rect(120, 620, 360, 44), Slate.Of(new(134, 160, 164)), 8);
            p.Form(SKRect.Create(Gutters.Location, Gutters.Size).Shrink(-20), Slate.Of(new(120, 146, 152)), 20);
            p.Copy(Boards.SlateChannels.Mixed, Gutters.Left, Gutters.Top + 60, 560f / 1260);
            p.Form(Paths.Rect(480, 150, 190, 40), Ash.Of(new(126, 120, 96)), 8);
        });
        s.Apart("sluice-runs", p => p.Copy(Boards.SlateChannels.Solved, Gutters.Left, Gutters.Top + 60, 560f / 1260));
        s.Apart("sluice-saw", p => p.Put(new Prop(WaterfallThings.Saw) { Turn = -6 }, 300, 614, 130, Footing.Lying));
        s.Apart("sluice-water", p =>
        {
            var r = new SKRect(60, -10, 540, 870);
            using var fall = Paths.Box(r);
            p.Blend(fall, new SKPoint(60, 0), new SKPoint(540, 0), new SKColor(120, 206, 206).Fade(0.94f), new SKColor(232, 255, 250).Fade(0.9f), new SKColor(130, 212, 210).Fade(0.94f));
            using (p.Inside(fall))
            {
                var dice = p.Dice(r);
                for (var i = 0; i < 330; i++)
                {
                    var (x, y) = (dice.Between(60, 540), dice.Between(-200, 800));
                    p.SoftLine(Paths.Parse($"M{x} {y}L{x + 2} {y + dice.Between(120, 420)}"), (i % 3 == 0 ? new SKColor(60, 158, 166) : SKColors.White).Fade(dice.Between(0.25f, 0.7f)), dice.Between(2, 9), 2);
                }
            }
            p.Shining(fall, 0.3f);
            p.Later(q => q.Glow(330, 570, 60, new(255, 240, 190), 0.5f));
        });
    }
}
