using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>Behind the water lies a stair, the short way back to the tunnel.</summary>
    private void Sluice()
    {
        var (fall, thin) = (waterfall.Group("fall"), waterfall.Group("fall aside"));
        fall.Part(WaterfallRoom.FallFar).Says(Line(54));
        thin.Part(WaterfallRoom.FallAside);
        thin.Object.Hide();
        Streams(fall, SKRectI.Create(742, 0, 192, 672));
        Streams(thin, SKRectI.Create(666, 0, 74, 672));
        Steam(waterfall, 838, 664, 230, 20);
        var steps = tunnel.Part(TunnelRoom.StairToWaterfall).Hidden();
        var down = LeadsOn(waterfall.Way("stair behind the water", tunnel, 762, 380, 152, 290), 0).Sounds(HouseSounds.Footstep2)
            .Hidden();
        var up = LeadsOn(tunnel.Way("stair to the waterfall", waterfall, 1690, 570, 120, 232), 0).Sounds(HouseSounds.Footstep1)
            .Hidden();
        var sluice = ZoomShot(32, waterfall.Area("sluice", 980, 400, 134, 190), SluiceNear.Ground);
        var turn = StepsIn(23, sluice);
        var runs = sluice.Part(SluiceNear.SluiceRuns).Hidden();
        script.waterRuns = runs;
        var saw = sluice.Collectable(Saw, SluiceNear.SluiceSaw).Hidden();
        var water = sluice.Framed("fall").Part(SluiceNear.SluiceWater);
        var gutters = ZoomShot(35, sluice.Area("channels", SluiceNear.Gutters), Gutters.Ground);
        turn.Automatic().Sounds(GardenSounds.WaterTurns)
            .Plays(1.6f, clip => clip.Show(saw)
                .Shift(water, -560, 0, 0.2f, ease: Ease.InOutSine))
            .Hides(gutters, water, fall).Shows(runs, thin, steps, down, up).Completed.Says(Line(55));
        channels = Riddle(3, gutters, new SlateChannels(), tips: 6);
        gutters.Greets("Pell_L8_How_Channels");
        channels.Manager.CanShowSolvingCanvas = true;
        channels.Solved.Calls(script.Bg4WaterFallAnim);
    }

    /// <summary>Lets water run down within its bed, without end.</summary>
    private static void Streams(Place fall, SKRectI bed)
    {
        var sheet = WaterfallRoom.Stream;
        var water = fall.Framed("bed", bed).Group("water");
        foreach (var part in new[] { 0, -1 })
            water.Part(sheet, bed.Left, part * sheet.Height).Object.Name = $"stream {part}";
        var runs = water.Object.Add<Animator>();
        runs.Entry = "runs";
        runs.Clip("runs", 1.1f).Looping().Move(water, new(0, -sheet.Height), ease: Ease.Linear);
    }
}

/// <summary>Gutters beside the fall; behind its water something glints.</summary>
internal sealed class SluiceNear() : CloseUp(GardenLight.Waterfall)
{
    public static readonly SKRectI Gutters = SKRectI.Create(640, 180, 560, 500);

    private static readonly SluiceNear View = new();
    public static Painting Ground { get; } = View.Background("sluice-near-close-up");
    public static Painting SluiceRuns { get; } = View.Part("sluice-runs");
    public static Painting SluiceSaw { get; } = View.Part("sluice-saw");
    public static Painting SluiceWater { get; } = View.Part("sluice-water");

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
            p.Copy(SlateChannels.Mixed, Gutters.Left, Gutters.Top + 60, 560f / 1260);
            p.Form(Paths.Rect(480, 150, 190, 40), Ash.Of(new(126, 120, 96)), 8);
        });
        s.Apart("sluice-runs", p => p.Copy(SlateChannels.Solved, Gutters.Left, Gutters.Top + 60, 560f / 1260));
        s.Apart("sluice-saw", p => p.Put(new Prop(WaterfallThings.Saw) { Turn = -6 }, 300, 614, 130, Footing.Lying));
        s.Apart("sluice-water", p =>
        {
            var r = new SKRect(60, -10, 540, 870);
            using var fall = Paths.Box(r);
            p.Blend(fall, new SKPoint(60, 0), new SKPoint(540, 0), new SKColor(120, 206, 206).Fade(0.94f),
                new SKColor(232, 255, 250).Fade(0.9f), new SKColor(130, 212, 210).Fade(0.94f));
            using (p.Inside(fall))
            {
                var dice = p.Dice(r);
                for (var i = 0; i < 330; i++)
                {
                    var (x, y) = (dice.Between(60, 540), dice.Between(-200, 800));
                    p.SoftLine(Paths.Parse($"M{x} {y}L{x + 2} {y + dice.Between(120, 420)}"),
                        (i % 3 == 0 ? new SKColor(60, 158, 166) : SKColors.White).Fade(dice.Between(0.25f, 0.7f)),
                        dice.Between(2, 9), 2);
                }
            }
            p.Shining(fall, 0.3f);
            p.Later(q => q.Glow(330, 570, 60, new(255, 240, 190), 0.5f));
        });
    }
}

/// <summary>The channels, very near.</summary>
internal sealed class Gutters() : CloseUp(GardenLight.Waterfall)
{
    private static readonly Gutters View = new();
    public static Painting Ground { get; } = View.Background("gutters-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        using var wall = Paths.Box(Whole);
        p.Cliff(wall, new(62, 98, 106), 76);
    });
}
