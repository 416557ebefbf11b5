using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The keeper's hut at dusk: planks, ropes and a stove; the last of the sun lies on the sea.</summary>
internal sealed class HutRoom : Room
{
    public const string OpenDoor = "door-open", Bolt = "bolt";

    private static readonly Material Planks = Material.Painted.Of(new(104, 122, 122)), Wood = Material.Oak.Lit(-0.22f);
    private static readonly SKRect Window = new(760, 210, 1090, 470), Door = new(1390, 300, 1560, 800);

    protected override Stage Stage { get; } =
        new(Left: 240, Ceiling: 60, Right: 1690, Floor: 800) { Eye = new SKPoint(960, 420) };

    protected override Finish Finish { get; } = new(new SKColor(44, 32, 88));

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(124, 112, 146), new(104, 88, 112));
        s.Lamp(925, 380, 30, new(255, 164, 112), 0.75f, reach: 520, size: 110);      // the sun in the window
        s.Lamp(1240, 210, 260, new(255, 204, 132), 0.95f, reach: 460, size: 30);
        s.Lamp(380, 640, 150, new(255, 138, 70), 0.8f, reach: 260, size: 30);

        s.Floor((p, r) => p.Planks(r, Wood.Lit(-0.06f), 74, upright: true, length: 360));
        s.Ceiling((p, r) => p.Planks(r, Wood.Lit(-0.3f), 96));
        s.Walls((p, r) =>
        {
            p.Planks(r, Planks, 62, upright: true, length: 2000);
            p.Moulding(new SKRect(r.Left, r.Top, r.Right, r.Top + 22), Wood);
            p.Moulding(new SKRect(r.Left, r.Bottom - 34, r.Right, r.Bottom), Wood);
        });
        s.Window(Window, Wood, (p, r) =>
        {
            p.Dusk(r, sun: 0.3f);
            p.Ferry(r.Left + r.Width * 0.74f, r.Top + r.Height * 0.63f, 46);
        });
        s.OnBack(p =>
        {
            p.Door(Door, Wood.Lit(0.04f), panels: 2);
            p.Gauge(1230, 420, 44, 0.24f);
            p.ClockFace(1230, 530, 34, 8.6f);
            p.Put("ring-buoy", 640, 420, 130, Footing.Hanging);
            p.Coil(480, 560, 56);
        });
        s.Apart(Bolt, () => s.OnBack(p => RustyBolt(p, Door.Right - 64, 500)));
        s.Apart(OpenDoor, () => s.OnBack(p => StairHead(p, Door)));
        Shelf(s);
        Stove(s);
        s.Desk(new SKRect(740, 590, 1110, 800), 170, 110, Wood);
        s.Stand("open-book", 890, 150, 60, 574);
        s.Candle(1060, 140, 84, 574);
        s.Stand("sailboat", 790, 130, 96, 574);
        s.Pendant(1240, 260, 190, new(255, 214, 150));
        s.Trunk(new SKRect(1130, 660, 1340, 800), 240, 110, Material.Walnut.Lit(0.04f));
        s.Barrel(1640, 230, 150, Material.Oak.Lit(-0.2f));
        s.Rug(new SKRect(620, 330, 1120, 620), new(44, 62, 96), new(206, 184, 140));
        s.Motes(new SKRect(700, 300, 1200, 900), 40, new(255, 210, 170));
    }

    private static void RustyBolt(Painter p, float x, float y)
    {
        var rust = Material.Iron.Of(new(148, 84, 56));
        p.Plate(Paths.Rect(x, y, 78, 44), rust.Lit(-0.15f), 4);
        p.Rivets(Paths.Rect(x, y, 78, 44), 8, 3, rust);
        var bar = Paths.Rect(x - 10, y + 14, 112, 16);
        p.Shadow(bar, 4);
        p.Shape(bar, rust.Lit(0.1f), 5);
        p.Raise(bar, 3, 5);
        p.Knob(x + 20, y + 22, 11, rust);
    }

    /// <summary>Where the stairs begin that lead up to the lamp.</summary>
    private static void StairHead(Painter p, SKRect r)
    {
        p.Blend(r, new(150, 112, 104), new(60, 44, 66), new(26, 20, 40));
        using (p.Inside(r))
            for (var i = 0; i < 9; i++)
            {
                var step = Paths.Rect(r.Left + i * 13, r.Bottom - 46 - i * 44, r.Width, 46);
                p.Shape(step, Wood.Lit(0.12f - i * 0.03f));
                p.Shadow(step, 3);
            }
        p.Hollow(r, 20);
        var leaf = new SKRect(r.Right - 4, r.Top - 6, r.Right + 62, r.Bottom + 4);
        p.Shadow(leaf, 12);
        p.Shape(leaf, Wood.Lit(-0.05f), upright: true);
        p.Raise(leaf, 4);
    }

    private static void Shelf(Scenery s)
    {
        s.Slab(new SKRect(380, 330, 590, 342), 50, 50, Wood, 14);
        s.Stand("oil-drum", 420, 26, 58, 316);
        s.Stand("jar", 478, 26, 52, 316);
        s.Stand("hourglass-done", 530, 26, 56, 316);
        s.Stand("candle", 568, 26, 44, 316);
    }

    private static void Stove(Scenery s)
    {
        var body = new SKRect(300, 560, 450, 770);
        s.On(s.Stage.Facing(30), new SKRect(340, 60, 420, 580), p => p.Pipe(380, 40, 380, 580, 44, Material.Iron));
        s.Add(new Kit.Box(body, 120, 100, Material.Iron)
        {
            Support = Support.Feet,
            OnFront = p =>
            {
                var hole = new SKRect(body.Left + 24, body.Top + 54, body.Right - 24, body.Bottom - 56);
                p.Plate(body, Material.Iron.Lit(0.06f), 10, 5);
                p.Blend(hole, new(255, 196, 92), new(238, 96, 36), new(120, 34, 26));
                using (var glow = Paths.Box(hole))
                    p.Shining(glow);
                for (var x = hole.Left + 14; x < hole.Right; x += 18)
                    p.Line(x, hole.Top, x, hole.Bottom, Material.Iron.Color.Lit(-0.3f), 6);
                p.Sink(hole, 4, 6);
                p.Handle(body.MidX, body.Bottom - 34, 60);
                p.Later(q => q.Glow(body.MidX, hole.MidY, 150, new(255, 130, 60), 0.5f));
            },
        });
        s.Stand("teapot", 380, 80, 66, 556);
    }
}
