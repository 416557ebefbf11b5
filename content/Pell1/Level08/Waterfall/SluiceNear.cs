/*
 * Sets up the waterfall and the sluice that moves it aside. Sluice() prepares both states at once:
 * the full fall is visible, while the thin fall, the running channels, the saw and the stair
 * between waterfall and tunnel are hidden. The solved channels call the script, and the step named
 * turn holds the exchange of one state for the other. SluiceNear models the close-up with the arch
 * behind the water, and Gutters the wall behind the puzzle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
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
        // Hides the whole group, so the stream that is added to it below stays unseen as well.
        thin.Object.Hide();
        Streams(fall, SKRectI.Create(742, 0, 192, 672));
        Streams(thin, SKRectI.Create(666, 0, 74, 672));
        // Rises at the foot of the full fall: 742 + 192 / 2 is 838, the middle of its bed.
        Steam(waterfall, 838, 664, 230, 20);
        // The stair changes two rooms: its picture and the way up belong to the tunnel, the way
        // down to the waterfall. All three are shown in one step, so neither room offers a way
        // that the other lacks.
        var steps = tunnel.Part(TunnelRoom.StairToWaterfall).Hidden();
        var down = LeadsOn(waterfall.Way("stair behind the water", tunnel, 762, 380, 152, 290), 0).Sounds(HouseSounds.Footstep2)
            .Hidden();
        var up = LeadsOn(tunnel.Way("stair to the waterfall", waterfall, 1690, 570, 120, 232), 0).Sounds(HouseSounds.Footstep1)
            .Hidden();
        var sluice = ZoomShot(32, waterfall.Area("sluice", 980, 400, 134, 190), SluiceNear.Ground);
        var turn = StepsIn(23, sluice);
        var runs = sluice.Part(SluiceNear.SluiceRuns).Hidden();
        script.waterRuns = runs;
        var runsFar = waterfall.Part(WaterfallRoom.ChannelsRun).Hidden();
        var saw = sluice.Collectable(Saw, SluiceNear.SluiceSaw).Hidden();
        var water = sluice.Framed("fall").Part(SluiceNear.SluiceWater);
        var gutters = ZoomShot(35, sluice.Area("channels", SluiceNear.Gutters), Gutters.Ground);
        // Hiding the gutters closes the way into the solved puzzle, and hiding the group fall
        // takes its stream along.
        turn.Automatic().Sounds(GardenSounds.WaterTurns)
            .Plays(1.6f, clip => clip.Show(saw)
                .Shift(water, -560, 0, 0.2f, ease: Ease.InOutSine))
            .Hides(gutters, water, fall).Shows(runs, runsFar, thin, steps, down, up).Completed.Says(Line(55));
        channels = Lock(3, gutters, new SlateChannels(), script.Bg4WaterFallAnim, tips: 6);
        gutters.Greets("Pell_L8_How_Channels");
    }

    /// <summary>Lets water run down within its bed, without end.</summary>
    private static void Streams(Place fall, SKRectI bed)
    {
        var sheet = WaterfallRoom.Stream;
        var water = fall.Framed("bed", bed).Group("water");
        // Two copies, one right above the other. Their height counts from 0 and not from bed.Top,
        // which fits because both beds start at 0. The sheet must be at least as high as the bed,
        // or a gap would show at the bottom.
        foreach (var part in new[] { 0, -1 })
            water.Part(sheet, bed.Left, part * sheet.Height).Object.Name = $"stream {part}";
        var runs = water.Object.Add<Animator>();
        runs.Entry = "runs";
        // One round moves the water by exactly one sheet, so the second copy ends where the first
        // began and the restart is not seen. Only an even speed keeps that join smooth.
        runs.Clip("runs", 1.1f).Looping().Move(water, new(0, -sheet.Height), ease: Ease.Linear);
    }
}

/// <summary>Gutters beside the fall; behind its water something glints.</summary>
internal sealed class SluiceNear() : WaterfallNear(centimetre: 12, above: 0)
{
    /// <summary>
    /// Within this class the name Gutters means this rectangle and not the class of that name.
    /// </summary>
    public static readonly SKRectI Gutters = SKRectI.Create(640, 180, 560, 500);

    private static readonly SluiceNear View = new();
    public static Painting Ground { get; } = View.Background("sluice-near-close-up");
    public static Painting SluiceRuns { get; } = View.Part("sluice-runs");
    public static Painting SluiceSaw { get; } = View.Part("sluice-saw");
    public static Painting SluiceWater { get; } = View.Part("sluice-water");

    protected override void Build(Set set)
    {
        const string arch = "M-17 34L-17 -8C-17 -32 17 -32 17 -8L17 34Z";
        set.Put(GardenClay.StoneWall(126, 86, new(78, 112, 120), 9, 7), 0, 44, -12);
        set.Shape(c =>
        {
            using (c.At(-27.5f, 0, -8))
            {
                c.Cut(Slate.Of(new(26, 50, 62)), arch, 3, 0.4f);
                // Each step is higher, narrower and lighter than the last, so the stair seems to
                // climb away into the light.
                for (var step = 0; step < 6; step++)
                    c.Block(Slate.Of(Stone.Lit(-0.4f + step * 0.09f)), new(0, 31 - step * 6.4f, 1.6f),
                        new(34 - step * 2.6f, 5.6f, 3), 0.8f);
                // Thirteen stones, 15 degrees apart from -90 to 90, at 20 from the point (0, -8);
                // stone 6 is the keystone. The side stones also stand at 20 and carry the arch
                // down.
                for (var i = 0; i < 13; i++)
                {
                    var turn = i * 15 - 90f;
                    using (c.At(0, -8, 3, 0, 0, turn))
                        c.Block(Slate.Of(Stone.Lit(i * 5 % 3 * 0.07f - 0.02f)), new(0, -20, 0), new(5.4f, 6.4f, 6), 1);
                }
                foreach (var side in new[] { -1, 1 })
                    for (var y = -3; y < 40; y += 8)
                        c.Block(Slate.Of(Stone.Lit(y % 3 * 0.06f)), new(side * 20, y, 3), new(6.4f, 7.4f, 6), 1);
            }
            c.Block(Slate.Of(Stone.Lit(0.1f)), new(-27.5f, 17.4f, 0), new(30, 3, 8), 0.8f);
            c.Block(Slate.Of(Stone.Lit(0.04f)), new(24.5f, 0, -4.6f), new(51, 46, 6), 2);
            foreach (var (x, y) in new[] { (1.6f, -20.4f), (47.4f, -20.4f), (1.6f, 20.4f), (47.4f, 20.4f) })
                c.Ball(Brass, new(x, y, -1.6f), 1.1f);
            using (c.At(0, -25.6f, 0, 0, 0, 4))
                c.Block(Ash.Of(new(128, 118, 92)), default, new(22, 3.4f, 6), 0.8f);
        });
        set.Put(GardenClay.FernBush(20, 5), 46, 42, 3);
        set.Put(GardenClay.FernBush(14, 6), 4, 42, 3);
        // A part of its own, because the scene pushes it aside. It hangs at depths from 6 to 9.6,
        // in front of the arch.
        set.Apart("sluice-water", new(c =>
        {
            var dice = new Dice(new SKRect(0, 0, 40, 80));
            var colours = new SKColor[] { new(96, 184, 186), new(150, 214, 210), new(206, 228, 222), new(70, 156, 166) };
            // The strands run from x -46 to about -8, across the arch. One wave moves the points
            // of a strand left and right in turn, so it sways without leaving its place.
            for (var i = 0; i < 34; i++)
            {
                var (x, z) = (-46 + i * 1.14f, 6 + i * 7 % 5 * 0.9f);
                var wave = dice.Between(-0.8f, 0.8f);
                c.Bend(new(colours[i * 3 % 4], Grain.None, 1, 0, 0.8f), dice.Between(1, 1.7f), dice.Between(1.2f, 2.2f), 0,
                    new(x + wave, -48, z), new(x - wave, -16, z + 0.6f),
                    new(x + wave, 12, z + 1), new(x - wave * 2, 36, z + 2));
            }
            for (var i = 0; i < 26; i++)
                c.Ball(new(new SKColor(224, 230, 228).Lit(dice.Between(-0.06f, 0)), Grain.Cloth, 0.3f) { Glow = 0.16f },
                    new(-48 + i * 1.66f, 34 + dice.Between(-3, 2), 10 + dice.Between(-1, 4)),
                    dice.Between(2, 4.4f), i == 0 ? 0 : 1);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        // The picture is 860 * 560 / 1260 high, about 382 in a field of 500, so 60 above it brings
        // it to the middle. The running picture takes the same place and scale and covers it
        // exactly.
        s.OnBack(p => p.Copy(SlateChannels.Mixed, Gutters.Left, Gutters.Top + 60, 560f / 1260));
        s.Apart("sluice-runs", p => p.Copy(SlateChannels.Solved, Gutters.Left, Gutters.Top + 60, 560f / 1260));
        s.Apart("sluice-saw", p => p.Put(new Prop(WaterfallThings.Saw) { Turn = -6 }, 300, 620, 130, Footing.Lying));
    }
}

/// <summary>The channels, very near.</summary>
internal sealed class Gutters() : CloseUp(GardenLight.Waterfall)
{
    private static readonly Gutters View = new();
    public static Painting Ground { get; } = View.Background("gutters-close-up");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Sculpt((c, _) =>
        {
            c.Put(GardenClay.StoneWall(140, 96, new(128, 166, 166), 12, 7), 0, 48, -8);
            // The index goes to each bush as its second argument, so no two get the same number.
            foreach (var (i, (x, y, size)) in new[] { (-57f, 46f, 26f), (58, 45, 24), (60, -22, 15), (-60, 6, 14) }.Index())
                c.Put(GardenClay.FernBush(size, i, colour: new(134, 196, 104)), x, y, 0);
            c.Put(Finds.Snail, 57, -34, -2, turn: -20, scale: 0.6f);
        });
        p.Later(q => q.Glow(330, 60, 460, new(214, 255, 232), 0.3f));
    });
}
