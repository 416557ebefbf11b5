using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_15;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Each pull of the lever brings a flash, and a buoy that can be seen from then on. The third brings the last one.</summary>
    private void AtBinoculars()
    {
        var glasses = ZoomShot(3, deck.Area(DeckRoom.BinocularsPlace), BuoysView.Ground).Refuses("Pell_L15_TheyLookFar");
        var buoys = glasses.Group("three buoys").Hidden();
        var seen = BuoysView.Buoys.Select(buoys.Part).ToList();
        var first = glasses.Group("first two pulls");
        var found = BuoysView.Buoys.Take(2).Select(buoy => first.Part(buoy).Hidden()).ToList();
        var flash = glasses.Part(BuoysView.Flash).Hidden();
        glasses.Part(BuoysView.TwoCircles);
        var lever = glasses.Part(BuoysView.Lever);
        glasses.Greets(Line(6), of: lever);
        var look = StepsIn(22, glasses).Click(lever).Sounds(InterfaceSounds.BrassLatch).Plays(1.6f, clip => Strikes(clip.Show(buoys), lever, seen[2])).Hides(lever, first).Shows(buoys);
        look.Completed.Says(Line(7));

        // They lie over the lever of the third pull, and are gone after the second.
        var pulls = glasses.Area("lever before", BuoysView.Lever.Area);
        var animator = first.Object.Add<Animator>();
        var clue = first.Object.Add<ClueInSteps>();
        foreach (var (i, buoy) in found.Index())
        {
            clue.Clips.Add($"pull {i}");
            Strikes(animator.Clip($"pull {i}", 1.4f).At(0, Sound(InterfaceSounds.BrassLatch).Play).Show(buoy), lever, buoy);
        }
        animator.Clips[^1].Hide(pulls, 1.3f);
        pulls.Clicked.Calls(clue.GoOn);

        void Strikes(AnimationClip clip, Thing lever, Thing buoy) => clip.Turn(lever, -30, 0, 0.3f).Turn(lever, 0, 0.9f, 1.2f)
            .Fade(buoy, 0, 0, 0).Fade(buoy, 1, 0.5f, 0.5f).At(0.8f, Sound(ShipSounds.FarThunder).Play).Show(flash, 0.5f).Hide(flash, 0.58f).Show(flash, 0.66f).Hide(flash, 0.8f);
    }
}

/// <summary>The sea through two cold glasses.</summary>
internal sealed class BuoysView() : SmallSet(ShipLight.Deck, centimetre: 3.5f, above: 4, far: 600)
{
    private static readonly BuoysView View = new();
    public static Painting Ground { get; } = View.Background("buoys-view");
    public static IReadOnlyList<Painting> Buoys { get; } = [View.Part("ball-buoy"), View.Part("cross-buoy"), View.Part("cone-buoy")];
    public static Painting Flash { get; } = View.Part("flash-at-sea", SKRectI.Create(Width, Height));
    public static Painting Lever { get; } = View.Part("binoculars-lever");

    /// <summary>What lies outside of them is dark.</summary>
    public static Painting TwoCircles { get; } = Cutout.Of("two-circles", Width, Height, p =>
    {
        using var glasses = Paths.Make(b =>
        {
            b.AddOval(Paths.Rect(20, 20, 820, 820));
            b.AddOval(Paths.Rect(420, 20, 820, 820));
        });
        using var rim = glasses.Simplify();
        using var dark = Paths.Box(new SKRect(0, 0, Width, Height));
        using var around = dark.Op(rim, SKPathOp.Difference);
        p.Fill(around, new SKColor(20, 20, 34));
        using var edge = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 16, Color = new(70, 74, 100) };
        p.Canvas.DrawPath(rim, edge);
    }, brightness: 1);

    protected override void Behind(Painter p)
    {
        p.Copy(StormSea.Ground, -260, -120, 1.1f);
        for (var row = 0; row < 3; row++)
            p.Copy(StormSea.Rows[row], -300 - row * 90, 390 + row * 110, 1);
        using var all = Paths.Box(Whole);
        p.Shining(all, 0.5f);
        using var sea = Paths.Box(new SKRect(-40, 430, Width + 40, Height + 40));
        p.SoftFill(sea, new SKColor(14, 26, 72).Fade(0.42f), 16);
    }

    protected override void Build(Set set)
    {
        set.Shape(Wave);
        set.Apart("ball-buoy", DeckThings.Buoy(1, 2), -108, 66, 0, roll: -5, scale: 1.04f);
        set.Apart("cross-buoy", DeckThings.Buoy(2, 6), 0, 56, 0, roll: 3, scale: 1.04f);
        set.Apart("cone-buoy", DeckThings.Buoy(0, 3), 108, 70, 0, roll: 6, scale: 1.04f);
        set.Apart("binoculars-lever", new(c =>
        {
            c.Ball(Material.Brass, default, new Vector3(9, 9, 5));
            c.Rod(Material.Brass, 3.4f, 3, 0, default, new(8, -30, 6));
            using (c.At(9, -34, 7, roll: 15))
                c.Block(DeckThings.Signal, default, new(26, 9, 9), 2.6f);
        }), 133, 94.5f, 75, scale: 0.875f);
    }

    /// <summary>The nearest one: buoys lie behind it.</summary>
    private static void Wave(Clay c)
    {
        var felt = new Material(new(46, 104, 140), Grain.Cloth, 1.4f);
        Vector3[] crest = [.. Enumerable.Range(0, 61).Select(i => new Vector3(i * 7 - 210, 74 - 11 * MathF.Pow(0.5f + 0.5f * MathF.Sin(i * 0.52f + 0.7f), 2), 58))];
        c.Cut(felt, string.Create(CultureInfo.InvariantCulture, $"M-210 160{string.Concat(crest.Select(at => FormattableString.Invariant($"L{at.X} {at.Y}")))}L210 160Z"), 6, 1.4f);
        foreach (var (below, thick, light) in new[] { (0f, 1.7f, 0.7f), (11, 0.5f, 0.4f), (19, 0.5f, 0.3f) })
            c.Bend(felt.Lit(light), thick, thick, 0, [.. crest.Select(at => at + new Vector3(0, below, 3.4f))]);
    }

    protected override void Air(Scenery s) => s.Apart("flash-at-sea", p => p.Later(q => q.Fill(Whole, new SKColor(214, 226, 255).Fade(0.6f), 0)));
}
