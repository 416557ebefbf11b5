using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The lamp room on top of the tower: glass all round, the sea below, and a lamp that is out.</summary>
internal sealed class LampRoom : Room
{
    public const string Light = "light";

    private const float Middle = 960;
    private static readonly Material Iron = Material.Painted.Of(new(92, 112, 116)), Floor = Material.Walnut.Lit(-0.1f);
    private static readonly SKRect Glass = new(270, 150, 1650, 560), Cabinet = new(830, 640, 1090, 820);

    protected override Stage Stage { get; } =
        new(Left: 220, Ceiling: 90, Right: 1700, Floor: 820) { Eye = new SKPoint(960, 440) };

    protected override Finish Finish { get; } = new(new SKColor(40, 30, 92));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(156, 136, 168), new(130, 108, 130));
        s.Lamp(560, 470, 60, new(255, 158, 108), 0.9f, reach: 700, size: 120);       // the sun
        s.Lamp(1300, 260, 600, new(196, 170, 226), 0.6f, reach: 900, size: 100);

        s.Floor((p, r) => p.Planks(r, Floor, 70, upright: true, length: 300));
        s.Ceiling((p, r) => p.Planks(r, Material.Copper.Lit(-0.5f), 120));
        s.Walls((p, r) =>
        {
            p.Planks(r, Iron, 118, upright: true, length: 2000);
            p.Moulding(new SKRect(r.Left, 560, r.Right, 588), Iron.Lit(0.12f));
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 26), Iron.Lit(0.1f));
        });
        s.Window(Glass, Iron, (p, r) =>
        {
            p.Dusk(r, sun: 0.245f, horizon: 0.7f);
            p.Ferry(r.Left + r.Width * 0.82f, r.Top + r.Height * 0.715f, 84);
        }, columns: 6, rows: 2);
        s.Add(new Kit.Box(Cabinet, 150, 120, Iron.Lit(-0.06f))
        {
            OnFront = p =>
            {
                var door = Cabinet.Shrink(26);
                p.Plate(door, Iron.Lit(0.1f), 8);
                p.Rivets(door, 12, 4, Iron);
                p.Wheel(door.MidX, door.MidY, 44, Material.Brass);
            },
        });
        s.Slab(Cabinet, 150, 120, Iron, 18);
        s.On(s.Stage.Facing(100), new SKRect(760, 120, 1160, 640), p =>
        {
            p.Shape(new SKRect(Middle - 34, 540, Middle + 34, 640), Material.Brass, 6, upright: true);
            p.Lens(Middle, 398, 330, isLit: false);
        });
        s.Apart(Light,
            () => s.On(s.Stage.Facing(100), new SKRect(760, 120, 1160, 640), p => p.Lens(Middle, 398, 330, isLit: true)));
        s.Barrel(1590, 110, 160, Material.Oak.Lit(-0.15f));
        s.OnBack(p => p.Flags(new SKRect(1140, 600, 1260, 760), 2));
        Crate(s);
        s.Candle(1040, 110, 70, 622);
        Hatch(s);
        s.Motes(new SKRect(400, 200, 1500, 900), 40, new(255, 200, 170));
    }

    private static void Crate(Scenery s)
    {
        var crate = new SKRect(1270, 710, 1480, 820);
        s.Stand("postal-horn", 1320, 250, 90, 726);
        s.Stand("globe-showing-europe-africa", 1390, 240, 84, 734);
        s.Stand("closed-umbrella", 1446, 250, 120, 740);
        s.Add(new Kit.Box(crate, 330, 120, Material.Oak.Lit(-0.1f))
        {
            OnFront = p =>
            {
                p.Planks(crate, Material.Oak.Lit(-0.04f), 40);
                foreach (var x in new[] { crate.Left, crate.Right - 26 })
                {
                    p.Shape(Paths.Rect(x, crate.Top, 26, crate.Height), Material.Oak.Lit(0.06f), upright: true);
                    p.Raise(Paths.Rect(x, crate.Top, 26, crate.Height), 3);
                }
            },
        });
    }

    /// <summary>The stairs come up through the floor, with a rail around them.</summary>
    private static void Hatch(Scenery s)
    {
        s.On(s.Stage.FloorPlane, new SKRect(330, 120, 620, 420), p =>
        {
            var hole = new SKRect(360, 160, 590, 390);
            p.Shape(hole.Shrink(-14), Iron.Lit(0.1f), 6);
            p.Blend(hole, new(30, 22, 40), new(96, 70, 60));
            for (var i = 0; i < 6; i++)
                p.Shape(new SKRect(hole.Left + 10 + i * 38, hole.Top, hole.Left + 34 + i * 38, hole.Bottom),
                    Material.Oak.Lit(-0.5f + i * 0.08f));
            p.Hollow(hole, 24);
        });
        foreach (var z in new[] { 130f, 400 })
            s.On(s.Stage.Facing(z), new SKRect(320, 640, 630, 830), p =>
            {
                foreach (var x in new[] { 350f, 475, 600 })
                    p.Shape(Paths.Rect(x - 4, 690, 8, 130), Material.Brass, 3, upright: true);
                var rail = Paths.Rect(340, 682, 272, 12);
                p.Shadow(rail, 4);
                p.Shape(rail, Material.Brass, 6);
            });
    }
}
