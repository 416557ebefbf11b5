/*
 * Paints the still picture of three sleepers under one long scarf and offers it as Ground. View is
 * the only instance; its overrides supply the finish, the lamps, the clay and the air. Light and
 * Air work in picture coordinates but Build in the set's own measure, so the lamp and the glow
 * don't follow the night light when it is moved.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Gorilla, octopus and bird, asleep. Father has knitted one row for each day, and for once it is long enough.</summary>
internal sealed class UnderOneScarf() : WideSet(centimetre: 5.9f, above: 8, far: 420)
{
    private const float Floor = 76, Large = 1.7f;

    private static readonly SKColor[] Wool = [new(236, 230, 214), new(76, 116, 196), new(84, 150, 92), new(126, 84, 60), new(196, 62, 54), new(240, 196, 78), new(232, 146, 160), new(140, 100, 176), new(236, 142, 66)];

    private static readonly UnderOneScarf View = new();
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above this line.
    /// </summary>
    public static Painting Ground { get; } = View.Background("asleep-under-one-scarf");

    protected override Finish Finish { get; } = new(new SKColor(14, 26, 70), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.5f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(128, 144, 186), new(98, 106, 144));
        s.Lamp(1160, 120, 700, new(190, 214, 255), 0.8f, reach: 1700, size: 120);
        s.Lamp(330, 640, 420, new(255, 196, 116), 1.1f, reach: 900, size: 70);
        s.OnBack(p => p.Blend(Whole, new(40, 62, 84), new(56, 84, 92), new(64, 84, 84)));
    }

    protected override void Build(Set set)
    {
        DenView.Den(set, Floor, moon: 34, wide: 440);
        set.Put(WinterClay.Bench, -72, Floor, -24, 8);
        set.Put(WinterClay.Perch, 96, Floor, -20, -8);
        set.Put(Gorilla.In(GorillaPose.HandsOnKnees(new(Lids: 1, Brows: 0, Smile: 1)) with { Tilt = 10 }), -72, Floor - 14, -20, 14, scale: 0.8f);
        set.Put(TubOnWheels.With(TubOnWheels.SeaWater, c => ThreeBacks.InHisNightcap(c, new(Lash: -1))), 14, Floor, 26, -4, scale: 0.86f);
        set.Put(CoralBird.In(BirdMood.Calm with { Lids = 1, Nod = 12, Tilt = -12 }), 96, Floor - WinterClay.PerchHigh, -20, -14, scale: 1.05f);
        set.Put(FathersFinds.NightLight, -134, Floor, 30, scale: 2.4f);
        set.Shape(c =>
        {
            // The frame is rolled by 90 and enlarged, for upright rows and thick yarn. Along turns
            // and shrinks each point beforehand to make up for it: (-112, -52, 14) goes in as
            // about (-30.6, 65.9, 8.2) and ends up where it was written.
            using var wide = c.At(0, Floor, 0, roll: 90, scale: Large);
            // Five rows to each of nine colours, and the pattern begins again after 45: row 44 is
            // the last in orange, row 47 is cream.
            c.Knitted(row => new(Wool[row / 5 % Wool.Length], Grain.Cloth, 1.2f), new(Wool[^1], Grain.Cloth),
                Along(-112, -52, 14), Along(-92, -56, 34), Along(-66, -50, 40), Along(-40, -50, 44), Along(-14, -44, 62), Along(14, -40, 70), Along(42, -46, 62), Along(64, -66, 34), Along(84, -82, 14), Along(104, -84, 8), Along(122, -66, 6), Along(128, -44, 6));
        });
    }

    /// <summary>Its rows stand upright.</summary>
    private static Vector3 Along(float x, float y, float z) => new Vector3(y, -x, z) / Large;

    protected override void Air(Scenery s)
    {
        s.Motes(new(200, 100, 1720, 900), 30, new(255, 226, 180));
        s.OnBack(p => p.Later(q => q.Glow(168, 690, 360, new(255, 200, 110), 0.5f)));
    }
}
