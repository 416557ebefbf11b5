/*
 * Paints the harbour road at dawn as a background and two separate layers, the mountain's light
 * and the car, so that a scene can fade the one and move the other over a still picture. Furnish
 * lays out the whole: sky, clouds, mountain, harbour and sea at the back, then road, quay wall,
 * gulls, car and a blurred bollard. What it hands to Apart under a name is fetched by View.Part
 * with the same name, so the two strings must agree. Shore and Quay, the waterline and the ground
 * line, tie the heights of the parts together.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Pell1.Common.MachineParts;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The last drive of the first night: the harbour road at dawn, the lighthouse, and the mountain with its
/// light.</summary>
internal sealed class HarbourRoad : Room
{
    /// <summary>
    /// Heights grow downwards: the water begins at 590 and the ground at 740, and the quay wall
    /// hides the lowest 44 of that strip.
    /// </summary>
    private const float Shore = 590, Quay = 740;

    /// <summary>The lamp on the shoulder of the mountain.</summary>
    private static readonly SKPoint Signal = MountainSignal(500, Shore + 40, 520);

    /// <summary>Velmira sits a little lower than on other days, so that her bun fits under the roof.</summary>
    private static readonly Sculpture Homewards = Machines.RedCarWith(c =>
    {
        // The with-expression makes a copy, so the shared puppet keeps her own hair for other
        // pictures.
        var her = Short(Puppets.Velmira) with { Hair = new(new(158, 76, 50), Grain.Wood, 1, 0.8f) };
        Seat(c, her.In(Pose.Driving with { Look = -58, Face = Feeling.Glad }), 3, -20.6f, 11, 0.38f);
        // His hands lie at one height and depth, 8 to either side of his middle, which keeps the
        // grip level.
        Seat(c, Puppets.Grandfather.In(Pose.Driving with { LeftHand = new(-8, -74, 24), RightHand = new(8, -74, 24), Look = -50 }), -13.4f, -21, -8, 0.41f);
        using (c.At(-25, -44, 21, 50, scale: 0.62f))
            Machines.DogInTheWind(c);
        Puffs(c, new(-62, -10, 13));
    }, isOpen: true);

    /// <summary>The same as large as people are. What grows together does so as far in a small head as in a large one, and would cover her eyes.</summary>
    private static readonly Sculpture LifeSize = new(c =>
    {
        using (c.At(0, 0, 0, scale: 2.6f))
            c.Put(Homewards);
    });

    /// <summary>
    /// Must stay above the three paintings: static initialisers run in textual order, and each of
    /// them calls a method on View, which would still be null.
    /// </summary>
    private static readonly HarbourRoad View = new();
    public static Painting Ground { get; } = View.Background("harbour-road");
    /// <summary>It blinks four times.</summary>
    public static Painting MountainLight { get; } = View.Part("mountain-light");
    /// <summary>The old car between mountain and lighthouse, Biscuit's head out of the window.</summary>
    public static Painting Car { get; } = View.Part("harbour-road-car");

    /// <summary>
    /// Reaches 900 past the 1920 of the sky on either side, so road and wall run on beyond the
    /// edges.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: -900, Ceiling: -600, Right: 2820, Floor: Quay) { Eye = new SKPoint(960, 470) };

    protected override Finish Finish { get; } = new(new SKColor(58, 38, 96), Contrast: 0.16f, Bloom: 0.24f, Corners: 0.45f, Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(140, 128, 170), new(128, 104, 134));
        s.Lamp(1760, 330, 520, new(255, 190, 124), 0.9f, reach: 1500, size: 100);
        s.OnBack(Sky);
        s.OnBack(p =>
        {
            foreach (var (x, y, size) in new[] { (820f, 130f, 0.8f), (1230, 196, 1.25f), (1790, 250, 1) })
                p.Put(Machines.CloudOnThreads.Seen(0, 2), x, y, Machines.CloudOnThreads.High(2.6f) * size, Footing.Free);
            // The same place and height from which Signal is worked out. Changed here alone, the
            // lamp would no longer sit on the mountain: it stands at 500 + 520 * 0.22 = 614.4 and
            // 630 - 520 * 0.645 = 294.6.
            p.Put(Machines.Mountain.Seen(4, 3), 500, Shore + 40, 520, Footing.Free);
            p.Blend(new SKRect(0, 380, 1920, Shore + 40), new SKColor(238, 176, 160).Fade(0),
                new SKColor(238, 176, 160).Fade(0.14f), new SKColor(238, 176, 160).Fade(0.4f));
            p.Put(Machines.Harbour.Seen(-6, 6), 330, Shore + 26, 124, Footing.Free);
            p.FeltSea(new SKRect(0, Shore, 1920, Quay + 10), new(206, 150, 150), new(70, 84, 138), 6, 2,
                () => p.Put(Machines.LighthouseShining.Seen(14, 5), 1480, 716, 540, Footing.Free));
            p.Later(q =>
            {
                // The beam widens from 22 at the lantern to 136 at x = 740. Its colour has faded
                // to nothing at 760, just before that edge, so no hard end shows.
                using var beam = Paths.Parse("M1456 274L740 190L740 326L1456 296Z");
                q.Glow(1477, 284, 84, new(255, 226, 150), 0.6f);
                q.Blend(beam, new SKPoint(1456, 285), new SKPoint(760, 258), new SKColor(255, 228, 160).Fade(0.5f),
                    new SKColor(255, 228, 160).Fade(0));
                q.Glow(1750, Shore - 10, 360, new(255, 190, 120), 0.4f);
                for (var i = 0; i < 60; i++)          // the sun's way over the water
                {
                    var (depth, half) = (i / 60f, 8 + i % 7 * 5f);
                    // 53 shares no factor with 100, so the sixty strokes get sixty different
                    // offsets from -50 to 49, scattered yet repeatable. The last factor widens the
                    // path towards the viewer: stroke 1 lies 3 * 1.23 = 3.7 right of the sun,
                    // stroke 59 lies 23 * 3.17 = 73 left of it.
                    var x = 1750 + (i * 53 % 100 - 50) * (1.2f + depth * 2);
                    q.Line(x - half, Shore + 6 + depth * 126, x + half, Shore + 6 + depth * 126,
                        new SKColor(255, 226, 170).Fade(0.7f - depth * 0.4f), 2.4f);
                }
            });
        });
        s.On(Stage.FloorPlane, new SKRect(-900, 0, 2820, 960), Road);
        var wall = new SKRect(-900, Quay - 44, 2820, Quay);
        s.Add(new Box(wall, 40, 30,
            Material.Granite.Of(new(164, 144, 150))) { OnFront = p =>
                p.Blocks(wall, Material.Granite.Of(new(146, 128, 138)), 84, 22, 5, 0.5f, 0.2f, 8) });
        s.On(Stage.Facing(60), new SKRect(1580, 600, 1860, Quay), p =>
        {
            // The wall's top is at Quay - 44, so both gulls are sunk 2 into it and do not hover.
            p.Put(Machines.Gull.Seen(150, 8), 1742, Quay - 42, 54);
            p.Put(Machines.Gull.Seen(-24, 8), 1674, Quay - 42, 48);
        });
        s.Apart("mountain-light", () => s.InAir(p =>
        {
            p.Glow(Signal.X, Signal.Y, 74, new(255, 236, 180), 0.9f);
            p.Glow(Signal.X, Signal.Y, 14, SKColors.White);
        }));
        s.Apart("harbour-road-car", () => s.On(Stage.Facing(270), new SKRect(200, 260, 1760, 820), p =>
        {
            // Painted where the car comes to rest; the scene drives it in by shifting this layer.
            p.Put(LifeSize.Seen(-22, 10), 900, Quay, 366);
            p.Later(q =>
            {
                // Three cones from one lamp overlap, so the light is strongest near the car; the
                // longest ends at x = 1636, from 587.4 to 729.6. Invariant formatting keeps the
                // decimal point, since a comma would be read as a separator and bend the path.
                foreach (var far in new[] { 160f, 280, 420 })
                    using (var beam = Paths.Parse(FormattableString.Invariant($"M1216 594L{1216 + far} {600 - far * 0.03f}L{1216 + far} {612 + far * 0.28f}L1216 612Z")))
                        q.SoftFill(beam, new SKColor(255, 226, 160).Fade(0.13f), 9 + far / 40);
            });
        }));
        s.OutOfFocus(3, () => s.On(Stage.Facing(640), new SKRect(0, 560, 1960, 900), p =>
        {
            p.Put(Machines.Bollard.Seen(0, 14), 520, 830, 130);
        }));
    }

    /// <summary>At the dome on its shoulder: where the lamp is on a mountain that stands at a place of the picture.</summary>
    public static SKPoint MountainSignal(float x, float foot, float height) => new(x + height * 0.22f, foot - height * 0.645f);

    private static void Sky(Painter p)
    {
        // Goes 10 below the waterline, so no gap can open between sky and sea.
        var sky = new SKRect(0, 0, 1920, Shore + 10);
        var dice = p.Dice(sky);
        p.Blend(sky, new(44, 54, 116), new(92, 86, 146), new(170, 122, 148), new(226, 164, 138), new(244, 204, 156));
        // The stars keep to the upper left, away from the sun at 1750.
        p.Stars(new SKRect(0, 0, 1200, 250), 60, dice);
        p.Glow(1750, Shore - 10, 420, new(255, 190, 130), 0.5f);
        // The disc reaches down to 646, and the sea, laid on afterwards from 590, covers its lower
        // part.
        using (var sun = Paths.Circle(1750, Shore - 6, 62))
            p.Fill(sun, new(255, 240, 204));
        using var whole = Paths.Box(sky);
        p.Shining(whole, 0.92f);
    }

    private static void Road(Painter p)
    {
        var stone = Material.Granite.Of(new(136, 120, 136));
        // A single row of large, lighter stones: strip and blocks are both 70 deep, so change them
        // together.
        p.Blocks(new SKRect(-900, 40, 2820, 110), stone.Lit(0.2f), 150, 70, 6, 0.5f, 0.2f, 8);
        p.Blocks(new SKRect(-900, 110, 2820, 960), stone, 66, 48, 5, 0.6f, 0.26f, 16);
    }
}
