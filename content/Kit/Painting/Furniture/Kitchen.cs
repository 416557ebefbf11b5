using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What a kitchen has.</summary>
public static class Kitchen
{
    /// <summary>An iron range with two ovens, rings on top and a rail of brass.</summary>
    public static void Range(this Scenery s, SKRect r, float z, float depth, Material iron)
    {
        s.Add(new Box(r, z, depth, iron)
        {
            OnFront = p =>
            {
                var doors = new SKRect(r.Left + 14, r.Top + r.Height * 0.3f, r.Right - 14, r.Bottom - 26);
                for (var i = 0; i < 2; i++)
                {
                    var door = doors.Cell(i, 2, 1, 10);
                    p.Plate(door, iron.Lit(0.08f), 8, 3);
                    p.Sink(door.Shrink(12), 3, 5);
                    p.Handle(door.MidX, door.Top + 26, door.Width * 0.5f);
                }
                var knobs = new SKRect(r.Left + 16, r.Top + 14, r.Right - 16, doors.Top - 14);
                for (var i = 0; i < 4; i++)
                    p.Knob(knobs.Cell(i, 4, 1).MidX, knobs.MidY, 9);
            },
            OnTop = p =>
            {
                foreach (var x in new[] { r.Left + r.Width * 0.28f, r.Left + r.Width * 0.72f })
                    using (var ring = Paths.Circle(x, z - depth * 0.5f, depth * 0.32f))
                    {
                        p.Fill(ring, Tone.Shade.Fade(0.6f));
                        p.Sink(ring, 3);
                    }
            },
        });
        var rail = new SKRect(r.Left - 4, r.Top + r.Height * 0.24f, r.Right + 4, r.Top + r.Height * 0.24f + 8);
        s.On(s.Stage.Facing(z + 14), rail.Shrink(-16), p =>
        {
            p.Shadow(rail, 10);
            p.Shape(rail, Material.Brass, 4);
        });
    }

    /// <summary>A copper pot with a lid; x is its middle, y the surface below it.</summary>
    public static void Pot(this Painter p, float x, float y, float width, Material m)
    {
        using (var handle = Paths.Oval(new SKRect(x - width * 0.62f, y - width * 0.46f, x + width * 0.62f, y - width * 0.22f)))
            p.Line(handle, m.Color.Lit(-0.35f), width * 0.06f);
        using (var body = Paths.Parse("M-50 -52L50 -52C51 -20 48 -2 40 0L-40 0C-48 -2 -51 -20 -50 -52Z", x, y, width / 100))
        {
            p.Shadow(body, width * 0.05f);
            p.Shape(body, m with { Gloss = 0.9f }, upright: true);
        }
        using var lid = Paths.Parse("M-54 -50C-50 -66 -30 -70 0 -70C30 -70 50 -66 54 -50Z", x, y, width / 100);
        p.Shape(lid, m.Lit(0.1f) with { Gloss = 0.9f }, upright: true);
        p.Raise(lid, width * 0.02f);
        p.Knob(x, y - width * 0.73f, width * 0.055f, m);
    }

    /// <summary>An iron rail on the wall; hang pans on it with <see cref="Pan"/>.</summary>
    public static void PanRail(this Painter p, float left, float right, float y)
    {
        var rail = new SKRect(left, y - 5, right, y + 5);
        p.Shadow(rail, 8);
        p.Shape(rail, Material.Iron with { Gloss = 0.6f }, 5);
    }

    /// <summary>One pan; x and y are the rail it hangs from.</summary>
    public static void Pan(this Painter p, float x, float y, float width, Material m)
    {
        var scale = width / 100;
        using (var handle = Paths.Parse("M-5 -2L5 -2L7 64L-7 64Z", x, y, scale))
        {
            p.Shadow(handle, 8 * scale);
            p.Shape(handle, Material.Iron with { Gloss = 0.5f }, upright: true);
        }
        using var pan = Paths.Circle(x, y + 108 * scale, 50 * scale);
        using var hollow = Paths.Circle(x, y + 108 * scale, 41 * scale);
        p.Shadow(pan, 14 * scale);
        p.Shape(pan, m with { Gloss = 0.8f });
        p.Raise(pan, 3 * scale);
        p.Blend(hollow, new SKPoint(x - 40 * scale, y + 70 * scale), new SKPoint(x + 40 * scale, y + 150 * scale), m.Color.Lit(-0.4f), m.Color.Lit(0.25f));
        p.Sink(hollow, 2.5f * scale);
    }

    /// <summary>Bunches of herbs on a folding rack of wooden bars.</summary>
    public static void DryingRack(this Painter p, SKRect r, Material m, int bars = 3)
    {
        foreach (var x in new[] { r.Left + 6, r.Right - 12 })
        {
            p.Shadow(Paths.Rect(x, r.Top, 8, r.Height), 8);
            p.Shape(Paths.Rect(x, r.Top, 8, r.Height), m, 3, upright: true);
        }
        for (var i = 0; i < bars; i++)
        {
            var y = r.Top + 10 + (r.Height - 46) * i / (bars - 1);
            var bar = Paths.Rect(r.Left, y, r.Width, 7);
            p.Shadow(bar, 5);
            p.Shape(bar, m.Lit(0.1f), 3);
            var dice = p.Dice(bar);
            for (var x = r.Left + 22; x < r.Right - 16; x += dice.Between(24, 36))
                p.HerbBunch(x, y + 4, dice.Between(34, 46), dice.Pick<SKColor>([new(98, 116, 66), new(126, 124, 74), new(96, 92, 112)]), dice);
        }
    }

    public static void HerbBunch(this Painter p, float x, float y, float length, SKColor color, Dice dice)
    {
        for (var i = 0; i < 14; i++)
        {
            var (turn, reach) = (dice.Between(58, 122), length * dice.Between(0.5f, 1));
            using (p.At(x, y, turn))
            {
                p.Line(0, 0, reach, 0, color.Lit(-0.3f), 1.2f);
                for (var at = 0.35f; at < 1; at += 0.16f)
                    using (var leaf = Paths.Parse("M0 0Q3.5 -5 10 -4Q6 1 0 0ZM0 0Q3.5 5 10 4Q6 -1 0 0Z", reach * at, 0, length / 46))
                        p.Fill(leaf, color.Lit(dice.Between(-0.3f, 0.25f)));
            }
        }
        p.Fill(Paths.Rect(x - 4, y + 3, 8, 4), new SKColor(196, 168, 120), 1);
    }

    /// <summary>A desk whose roof of slats rolls over the writing board; shut.</summary>
    public static void RollTopDesk(this Scenery s, SKRect r, float z, float depth, Material m)
    {
        var (roof, body) = (r.Top + r.Height * 0.34f, new SKRect(r.Left, r.Top + r.Height * 0.34f, r.Right, r.Bottom));
        s.Add(new Box(body, z, depth, m)
        {
            OnFront = p =>
            {
                for (var i = 0; i < 3; i++)
                    p.Drawer(new SKRect(body.Left + 12, body.Top + 14, body.Right - 12, body.Bottom - 14).Cell(i, 1, 3, 8), m);
            },
        });
        s.On(s.Stage.Facing(z - 10), r.Shrink(-20), p =>
        {
            using var outline = Paths.Parse("M0 100L0 60C0 20 12 0 26 0L74 0C88 0 100 20 100 60L100 100Z", r.Left, r.Top, r.Width / 100, (roof - r.Top) / 100);
            p.Shadow(outline, 12);
            p.Shape(outline, m);
            using (p.Inside(outline))
                for (var y = r.Top + 10; y < roof; y += 9)
                    p.Line(r.Left, y, r.Right, y, Tone.Shade.Fade(0.55f), 2);
            p.Raise(outline, 4);
            p.Knob(r.MidX, roof - 14, 7);
        });
        s.Slab(body, z, depth, m, 10);
    }

    /// <summary>A brass stand with rolled umbrellas.</summary>
    public static void UmbrellaStand(this Scenery s, float x, float z, float height)
    {
        var floor = s.Stage.Floor;
        s.On(s.Stage.Facing(z), new SKRect(x - height * 0.5f, floor - height * 1.15f, x + height * 0.5f, floor + 20), p =>
        {
            foreach (var (lean, color) in new[] { (-13f, new SKColor(52, 72, 96)), (9, new(120, 44, 48)) })
                using (p.At(x + lean, floor - height * 0.3f, lean))
                {
                    using var cloth = Paths.Parse("M-6 0L6 0L11 -40L5 -62L-5 -62L-11 -40Z", scaleX: height / 100);
                    p.Shape(cloth, new Material(color, Grain.Cloth), upright: true);
                    p.Raise(cloth, 2);
                    using var crook = Paths.Parse("M0 -60L0 -76C0 -86 12 -86 12 -76", scaleX: height / 100);
                    p.Line(crook, Material.Oak.Color.Lit(-0.1f), height * 0.035f);
                }
            using var stand = Paths.Parse("M-20 -46L20 -46L16 0L-16 0Z", x, floor, height / 100);
            p.Shadow(stand, 10);
            p.Shape(stand, Material.Brass, upright: true);
            p.Raise(stand, 3);
            foreach (var at in new[] { 0.44f, 0.06f })
                p.Shape(Paths.Rect(x - height * 0.21f, floor - height * at - 5, height * 0.42f, 9), Material.Brass, 4, upright: true);
        });
    }

    /// <summary>A dresser against the right wall: doors below, plates and cups on its boards.</summary>
    /// <param name="from">Distance from the back wall where it begins.</param>
    /// <param name="to">Distance from the back wall where it ends, nearer to the viewer.</param>
    public static void SideDresser(this Scenery s, float from, float to, float top, float counter, Material m, SKColor glaze)
    {
        var stage = s.Stage;
        var (rack, chest) = (new SKRect(stage.Right - 34, top, stage.Right, counter), new SKRect(stage.Right - 84, counter, stage.Right, stage.Floor));
        s.Add(new Box(rack, to, to - from, m)
        {
            OnSide = p => Rack(p, new SKRect(from, top, to, counter), m, glaze),
            OnFront = p => p.Panel(rack.Shrink(5, 12), m, 4, upright: true),
        });
        s.Add(new Box(chest, to, to - from, m)
        {
            OnSide = p =>
            {
                var doors = new SKRect(from + 12, counter + 70, to - 12, stage.Floor - 26);
                var drawers = new SKRect(doors.Left, counter + 14, doors.Right, doors.Top - 10);
                for (var i = 0; i < 3; i++)
                {
                    p.Drawer(drawers.Cell(i, 3, 1, 8), m);
                    p.CupboardDoor(doors.Cell(i, 3, 1, 6), m, hingesLeft: i < 2);
                }
            },
            OnFront = p => p.Panel(chest.Shrink(10, 18), m, 6, upright: true),
        });
        s.Add(new Box(new SKRect(chest.Left - 12, counter - 14, stage.Right, counter), to + 10, to - from + 20, m.Lit(0.1f)));
    }

    private static void Rack(Painter p, SKRect r, Material m, SKColor glaze)
    {
        const int rows = 2;
        p.Shape(r, m.Lit(-0.3f), upright: true);
        p.Hollow(r, 30);
        for (var row = 0; row < rows; row++)
        {
            var bay = r.Shrink(10).Cell(row, 1, rows, 14);
            var dice = p.Dice(bay);
            var size = bay.Height * 0.78f;
            for (var x = bay.Left + size * 0.55f; x < bay.Right - size * 0.4f; x += size * 1.06f)
                p.Plate(x, bay.Bottom - size * 0.5f, size * 0.5f, glaze.Lit(dice.Between(-0.08f, 0.08f)));
            var board = new SKRect(r.Left, bay.Bottom, r.Right, bay.Bottom + 12);
            p.Shadow(board, 8);
            p.Shape(board, m.Lit(0.12f));
            p.Raise(board, 2);
            p.Shape(Paths.Rect(r.Left, bay.Bottom - size * 0.3f, r.Width, 6), m.Lit(0.05f));
        }
        foreach (var x in new[] { r.Left, r.Right - 14 })
            p.Form(Paths.Rect(x, r.Top, 14, r.Height), m.Lit(0.04f), 2, upright: true);
        p.Moulding(new SKRect(r.Left - 8, r.Top - 6, r.Right + 8, r.Top + 18), m.Lit(0.12f));
    }

    /// <summary>A plate on its edge, with a blue rim.</summary>
    private static void Plate(this Painter p, float x, float y, float radius, SKColor glaze)
    {
        var china = new Material(glaze, Grain.Plaster, 0.5f, 0.2f);
        using (var plate = Paths.Circle(x, y, radius))
            p.Form(plate, china, radius * 0.07f, radius * 0.14f);
        using (var band = Paths.Circle(x, y, radius * 0.82f))
            p.Line(band, new SKColor(70, 104, 146).Fade(0.85f), radius * 0.1f);
        using var well = Paths.Circle(x, y, radius * 0.58f);
        p.Shape(well, china.Lit(0.06f));
        p.Sink(well, radius * 0.06f);
    }
}
