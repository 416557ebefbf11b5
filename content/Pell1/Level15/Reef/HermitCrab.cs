using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>He measures the cup, looks round, and moves house.</summary>
    private void AtHermitCrab()
    {
        var far = reef.Part(ReefRoom.CrabInKnob);
        var moved = reef.Part(ReefRoom.CrabInCup).Hidden();
        var street = ZoomShot(28, reef.Area("hermit crab", 690, 770, 190, 150), HermitsStreet.Ground).Greets(Line(37), of: far);
        street.Trigger.SaysAfterwards(Line(38));
        var offer = StepsIn(15, street);
        var empty = street.Part(HermitsStreet.Knob);
        var knob = street.Collectable(Knob, HermitsStreet.Knob).Hidden();
        var (home, cup, measures, inCup) = (street.Part(HermitsStreet.AtHome), street.Part(HermitsStreet.Cup).Hidden(), street.Part(HermitsStreet.Measures).Hidden(), street.Part(HermitsStreet.Moved).Hidden());
        offer.Drop(EggCup, new SKRectI(200, 200, 1100, 800)).Says(Line(37)).Plays(3.4f, clip => clip
            .Appear(cup, 0, 0.2f).At(0.1f, Sound(HouseSounds.GlassClink).Play).At(0.7f, Sound(ReefSounds.Scuttle).Play)
            .Vanish(home, 0.7f, 0.8f).Appear(measures, 0.7f, 0.8f)
            .Shift(measures, 40, 0, 0.8f, 1.2f, Ease.InOutSine).Shift(measures, 10, 0, 1.2f, 1.6f, Ease.InOutSine).Shift(measures, 60, 30, 1.6f, 1.9f, Ease.InOutSine)
            .At(2.1f, Sound(ReefSounds.Scuttle).Play).Shift(measures, 170, 190, 2.1f, 2.6f, Ease.OutQuad).Vanish(measures, 2.6f, 2.7f)
            .Vanish(cup, 2.6f, 2.7f).Appear(inCup, 2.6f, 2.7f).Shift(inCup, 0, 26, 2.7f, 2.85f, Ease.OutQuad).Shift(inCup, 0, 0, 2.85f, 3, Ease.InQuad))
            .Hides(empty, far).Shows(knob, moved).Completed.Says(Line(38));
    }
}

/// <summary>White sand before somebody's front door. He keeps it tidy.</summary>
internal sealed class HermitsStreet() : ReefGround(785, 840, centimetre: 22, above: 17, far: 96)
{
    private const float Soil = 11;

    private static readonly HermitsStreet View = new();
    public static Painting Ground { get; } = View.Background("hermits-street");
    public static Painting Knob { get; } = View.Part("knob-of-a-hermit");
    public static Painting AtHome { get; } = View.Part("hermit-at-home");
    public static Painting Measures { get; } = View.Part("hermit-measures");
    public static Painting Cup { get; } = View.Part("cup-to-let");
    public static Painting Moved { get; } = View.Part("hermit-in-a-cup");

    protected override float RippledFrom => 470;

    protected override void Build(Set set)
    {
        Sand(set, Soil, 84, 60);
        set.Put(ReefClay.Branches(ReefClay.Pink, 0.34f), -25, Soil, -14, 20);
        set.Put(ReefClay.Fan(ReefClay.Violet.Lit(0.1f), 0.44f), 23, Soil, -17, -12);
        set.Put(ReefClay.Kelp(4, 40, 100, 3), 29, Soil, -12, scale: 0.3f);
        set.Put(ReefClay.Star, 19, Soil, 13, 20, scale: 0.42f);
        // A garden path of shells, a mat, and his post.
        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
                set.Put(Finds.Shell, -6 + side * (5.4f + i * 0.5f), Soil, 3 + i * 3, side * 30, scale: 0.17f);
        set.Shape(c =>
        {
            using var mat = c.At(-6, Soil - 0.1f, 6.4f, 4);
            c.Block(ReefClay.Weed.Lit(0.1f), default, new(7.4f, 0.7f, 4.4f), 0.3f);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 5; i++)
                    c.Rod(ReefClay.Weed.Lit(0.3f), 0.25f, 0.15f, 0, new(side * 3.6f, 0, i * 0.9f - 1.8f), new(side * 4.6f, 0, i * 0.9f - 1.8f));
        });
        set.Shape(c =>
        {
            using var post = c.At(-17, Soil, 3, 12);
            c.Rod(ReefClay.Hull.Lit(0.2f), 0.6f, 0.7f, 0, new(0, 1, 0), new(0, -8, 0));
            c.Block(Makings.Glaze(new(226, 84, 66)), new(0, -9.4f, 0), new(6.4f, 3.8f, 4), 1.4f);
            c.Block(Makings.Dark, new(0, -9.8f, 2), new(4, 0.5f, 0.4f), 0.1f);
            using (c.At(0.4f, -9.9f, 2.8f, 0, 20, 8))
                c.Block(Makings.Paper, default, new(3.4f, 2.4f, 0.2f), 0.1f);
        });
        set.Apart("knob-of-a-hermit", new(HermitCrab.House), -6, Soil, -5, 10);
        set.Apart("hermit-at-home", new(c => ReefClay.Hermit(c, 0.92f, isGlad: false)), -6, Soil - 0.6f, 0.4f, 10);
        set.Apart("hermit-measures", new(c => ReefClay.Hermit(c, 0.92f, isGlad: true)), 4.4f, Soil, 11, 30);
        set.Apart("cup-to-let", ReefClay.EggCup, 12, Soil, -1, -10, scale: 1.05f);
        set.Apart("hermit-in-a-cup", new(HermitCrab.InCup), 12, Soil, -1, -14, scale: 1.05f);
    }
}

/// <summary>He, and what he lives in.</summary>
internal static class HermitCrab
{
    /// <summary>It was a door knob.</summary>
    public static void InKnob(Clay c)
    {
        House(c);
        using (c.At(0, -0.6f, 5))
            ReefClay.Hermit(c, 0.92f, isGlad: false);
    }

    /// <summary>The knob on its side, with its neck to the front.</summary>
    public static void House(Clay c)
    {
        using var lying = c.At(0, -8.4f, 4, 8, -84, 0, 1.1f);
        using (c.At(0, 0, 0, 180))
            c.Put(ReefClay.Knob);
        // What was screwed to the door: a plate with a keyhole.
        c.Turned(ReefClay.Brass.Lit(0.16f), "M0 1L5.8 1L5.8 -0.4L0 -0.4Z", 0.3f);
        using (c.At(0, 0, 1.2f))
            c.Turned(Makings.Dark, "M0 1.4L1.4 1.4L1.4 0L0 0Z", 0.1f);
        c.Block(Makings.Dark, new(0, 0.9f, -0.8f), new(1.1f, 1, 4), 0.1f);
        foreach (var (x, z) in new[] { (-3.2f, -2.8f), (3.2f, -2.8f), (-3.2f, 2.8f), (3.2f, 2.8f) })
        {
            c.Ball(ReefClay.Brass.Lit(0.4f), new(x, 1.2f, z), new Vector3(0.7f, 0.4f, 0.7f));
            c.Block(Makings.Dark, new(x, 1.6f, z), new(1.1f, 0.3f, 0.2f), 0.05f);
        }
    }

    /// <summary>It has a view.</summary>
    public static void InCup(Clay c)
    {
        c.Put(ReefClay.EggCup);
        using (c.At(0, -9.6f, 0))
            ReefClay.Hermit(c, 0.92f, isGlad: true);
    }
}
