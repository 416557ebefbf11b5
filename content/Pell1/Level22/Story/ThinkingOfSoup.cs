using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>Thirty guards look at a tureen. Velmira looks at the boat that hangs over the wall.</summary>
internal sealed class ThinkingOfSoup() : WideSet(centimetre: 2.6f, above: 4, far: 1000)
{
    private const float Yard = 86, VanX = 52, Basin = -330;

    private static readonly Material Paving = new(new(112, 98, 150), Grain.Stone, 1, 0.6f) { IsMatt = true };

    /// <summary>With a bowl one belongs here.</summary>
    private static readonly Sculpture Waits = Puppets.Velmira.In(Pose.Standing with
    {
        LeftHand = new(-11, -104, 20), RightHand = new(11, -104, 20), Grip = 0.5f, Look = 16, Nod = -8, Face = Mouth.HalfSmile,
    }, (c, pose) =>
    {
        var middle = (pose.Fist(-1) + pose.Fist(1)) / 2;
        using var bowl = c.At(middle.X, middle.Y + 3, middle.Z + 2);
        c.Put(GateFinds.TinBowl);
    });

    private static readonly ThinkingOfSoup View = new();
    public static Painting Ground { get; } = View.Background("thinking-of-soup");

    protected override Finish Finish { get; } = new(new SKColor(40, 20, 92), Contrast: 0.22f, Bloom: 0.62f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(76, 74, 138), new(60, 54, 106));
        s.Lamp(-1600, -1500, 2200, new(164, 160, 255), 0.3f, reach: 16000, size: 300);
        s.Lamp(1010, 600, 470, new(255, 190, 96), 1.1f, reach: 460, size: 50);          // the hatch, on all who wait before it
        s.Lamp(1300, 420, 1100, new(255, 204, 124), 1.1f, reach: 420, size: 80);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(18, 14, 54), new(46, 32, 98), new(112, 56, 116), new(186, 90, 100));
            p.Stars(new SKRect(0, 0, 1920, 460), 130, p.Dice(Whole));
            Lit(p, Whole, 0.88f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 46;
        set.Shape(c => c.Block(Paving.Lit(-0.5f), new(0, Yard + 6, -100), new(2600, 6, 1240), 1));
        set.Stones(Paving, 0, Yard, 160, 1700, 700, 44);
        set.Put(Machines.Station, 118, Yard - 212, -900, -6, scale: 0.9f);        // where the boat goes
        set.Put(GateClay.Barracks, -190, Yard, -420);
        set.Put(GateClay.Curtain(700, 176), -170, Yard, -200);
        set.Put(GateClay.Curtain(420, 176), 390, Yard, -200);
        set.Put(GateClay.Tower(200, 290, 120, 1), -400, Yard, -150);
        set.Put(GateClay.RedLamp, -330, Yard - 334, -154);
        set.Shape(c =>
        {
            c.Bend(GateClay.Metal.Lit(-0.2f), 9, 6, 0, new(420, Yard, Basin), new(418, Yard - 220, Basin), new(372, Yard - 318, Basin), new(250, Yard - 312, Basin));
            c.Rod(GateClay.Metal.Lit(-0.1f), 1.6f, 1.6f, 0, new(252, Yard - 312, Basin), new(252, Yard - 292, Basin));
            foreach (var side in AnimalParts.Sides)
                c.Rod(GateClay.Metal.Lit(-0.1f), 1.2f, 1.2f, 0, new(252, Yard - 292, Basin), new(252 + side * 56, Yard - 216, Basin));
        });
        set.Put(Machines.SoupBoatInDock, 252, Yard - 196, Basin, 14, scale: 1.25f);
        set.Put(GateClay.Van, VanX, Yard, 10, -6, scale: 1.1f);
        foreach (var (i, turn) in new[] { 66, 24, 60, -56, 66 }.Index())                      // two of them talk about soup
            set.Put(Guards.Queueing(i + 6), -42 - i * 64, Yard, 130 + i * 6, turn);
        set.Put(Waits, 176, Yard, 400, -14);
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(960 + VanX * 2.6f, 560, 360, new(255, 204, 112), 0.12f);
        using var pool = Paths.Oval(new SKRect(720, 740, 1500, 930));
        p.SoftFill(pool, new SKColor(255, 190, 84).Fade(0.42f), 40);
    });
}
