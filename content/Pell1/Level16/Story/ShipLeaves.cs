using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>A ship gets smaller. One bag stands on white ice, and beside it somebody who has been let off.</summary>
    private SceneObject Arrival()
    {
        const float seconds = 8;
        var (ice, clip) = CutScene(ShipLeaves.Ground, seconds);
        var ship = ice.Part(ShipLeaves.Ship);
        var (looks, turns) = (ice.Part(ShipLeaves.LooksAfterIt), ice.Part(ShipLeaves.TurnsRound).Hidden());
        ship.Object.Box!.MovePivot(new(0.5f, 0));
        clip.At(0.3f, Sound(StationSounds.ShipHorn).Play).Scale(ship, 0.15f, 0.6f, 6.6f, Ease.InOutSine).Shift(ship, 90, 156, 0.6f, 6.6f, Ease.InOutSine)
            .Hide(looks, 5).Show(turns, 5).Fade(Black, 1, 7, 7.7f).At(seconds - 0.1f, script.CloseStartCut).Fade(Black, 0, seconds, seconds);
        return ice;
    }
}

/// <summary>The edge of the ice, at midnight.</summary>
internal sealed class ShipLeaves() : WideSet(centimetre: 2.5f, above: 5, far: 1000)
{
    private const float Level = 126;

    private static readonly ShipLeaves View = new();
    public static Painting Ground { get; } = View.Background("edge-of-the-ice");
    public static Painting Ship { get; } = View.Part("ship-from-behind");
    public static Painting LooksAfterIt { get; } = View.Part("velmira-looks-after-it");
    public static Painting TurnsRound { get; } = View.Part("velmira-turns-round");

    private static readonly SKPoint Sun = new(560, 424);

    protected override Finish Finish { get; } = new(new SKColor(34, 44, 110), Contrast: 0.18f, Bloom: 0.55f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(142, 158, 214), new(122, 134, 190));
        s.Lamp(-4600, -900, 500, new(255, 196, 120), 0.9f, reach: 22000, size: 300);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 520), new(66, 84, 160), new(146, 128, 186), new(236, 164, 132), new(250, 204, 128));
            Lit(p, Whole, 0.75f);
            p.Clouds(new SKRect(0, 80, 1920, 280), 6, new(255, 214, 190, 90), 560, p.Dice(Whole));
            p.FeltSea(new SKRect(0, 470, 1920, 820), new(70, 96, 156), new(84, 110, 170), rows: 6, front: 5, () => { });
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 360, new(255, 196, 110), 0.55f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 46);
                q.Fill(sun, new(255, 248, 218));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 60;
        Material snow = new(new(190, 202, 222), Grain.Plaster, 1.4f, 0.4f) { IsMatt = true };
        set.Shape(c =>
        {
            c.Block(snow, new(0, Level + 40, 120), new(1100, 80, 520), 8);
            for (var i = 0; i < 9; i++)
                c.Ball(snow, new(i * 110 - 440, Level + 6, -132 + i * 37 % 40), new Vector3(80, 12 + i % 3 * 5, 40), 9);
            for (var at = 0f; at < 300; at += 18)
                foreach (var x in new[] { 70f, 2 })
                    c.Blush(snow, new SKColor(78, 104, 186, (byte)(170 * (1 - at / 400))), new(x + at * 0.36f, Level, 20 + at), x > 50 ? 19 : 15);
        });
        for (var i = 0; i < 6; i++)
            set.Shape(c =>
            {
                using (c.At(i * 170 - 430, Level + 2, -120 + i % 2 * 30, i * 41, i * 17 % 24 - 12, i * 23 % 30 - 15))
                    c.Block(StationLight.Ice.Lit(0.2f + i % 3 * 0.1f), default, new(34 + i % 3 * 12, 40, 30), 5);
            });
        set.Put(Finds.Suitcase, 2, Level, 16, 16, scale: 1.9f);
        set.Apart("velmira-looks-after-it", Puppets.Velmira.In(Pose.Standing with { RightHand = new(34, -164, 6), RightGrip = 0.9f, Look = -12, Wind = 10 }, Handkerchief), 70, Level, 20, 172);
        set.Apart("velmira-turns-round", Puppets.Velmira.In(Pose.Standing with { Look = 16, Face = Feeling.Worried, Wind = 6 }), 70, Level, 20, 24);
    }

    /// <summary>What one waves with when a ship leaves.</summary>
    private static void Handkerchief(Clay c, Pose pose)
    {
        var hand = pose.Fist(1);
        using var there = c.At(hand.X, hand.Y - 2, hand.Z);
        c.Cut(Makings.Cloth(new(246, 240, 226)), "M-2 2C4 -5 9 0 14 -5C18 -9 22 -8 27 -11C27 -5 30 0 30 6C24 7 21 12 15 12C10 12 6 16 1 13Z", 1.2f, 0.4f);
        c.Cut(Makings.Cloth(new(206, 66, 62)), "M24 -7C24 -3 27 1 27 4L29 4C29 0 26 -4 26 -8Z", 1.8f, 0.3f);
    }

    protected override void Air(Scenery s) => s.Apart("ship-from-behind", p =>
    {
        const float water = 560;
        using var farther = p.At(96, 0);
        using (p.Inside(new SKRect(0, 0, 1920, water + 4)))        // the rest is under water
            p.PutAt(Machines.Silence.Seen(62, 4), 1330, 557, 3.4f, Footing.Free);
        // its colours in the water, and the way that it has come
        foreach (var (i, color) in new SKColor[] { new(30, 44, 92), new(196, 52, 56), new(226, 214, 206), new(30, 44, 92), new(226, 214, 206), new(190, 60, 60) }.Index())
            p.SoftLine(Paths.Parse(FormattableString.Invariant($"M{1226 + i * 9} {572 + i * 14}Q{1290 + i % 2 * 30} {577 + i * 14} {1420 - i * 15} {571 + i * 14}")), color.Fade(0.5f - i * 0.06f), 8, 2);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
                p.SoftLine(Paths.Parse(FormattableString.Invariant($"M{1322 + side * (96 + i * 16)} {568 + i * 20}q{side * 14} 7 {side * 40} 9")), new SKColor(232, 238, 250).Fade(0.7f - i * 0.14f), 4, 1.4f);
        // the wave that it lies in
        using var crest = Paths.Make(b => Waves(b, 1172, water));
        using var wave = Paths.Make(b =>
        {
            Waves(b, 1172, water);
            b.QuadTo(1330, water + 28, 1172, water);
            b.Close();
        });
        p.Form(wave, new Material(new(74, 100, 162), Grain.Cloth, 1.1f), 2);
        using (p.At(0, 7))
            p.Line(crest, new SKColor(196, 210, 240).Fade(0.75f), 2);

        static void Waves(SKPathBuilder b, float x, float y)
        {
            b.MoveTo(x, y);
            for (var i = 1; i <= 7; i++)
                b.QuadTo(x + i * 45 - 22, y + 8, x + i * 45, y - (i < 7 ? 3 : 0));
        }
    });
}
