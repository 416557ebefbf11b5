/*
 * Paints the laboratory as a whole: Build sets up the shell and the furniture, Light gives it the
 * evening sky and its lamps, and Air lays coloured sun and dust over it. Build works in the room's
 * own measure, with y falling upwards and z growing towards the viewer, while sky, sun and beam
 * are given in points of the picture. What can change in play is set with Apart and handed out as
 * a Part of the same name. The finished Ground also serves the close-ups, which blur a piece of it
 * through Behind.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>One in the morning. The sun looks through a skylight and a row of glass necks, and lies down on the curtain of a bunk in all its colours.</summary>
internal sealed class LaboratoryRoom() : WideSet(centimetre: 3.4f, above: 8, far: 800)
{
    /// <summary>The floor, the wall, and the round of the roof over it.</summary>
    private const float Floor = 108, Wall = -150, Round = 165, Spring = -15, CoatsAt = 172;

    /// <summary>Where it begins and ends, and where the bench stands: how far to the right, and how near.</summary>
    private static readonly Vector2 Skylight = new(-104, 52), Bench = new(-26, -110);

    /// <summary>
    /// In points of the picture. The beam in Air starts from the same 760, 190, written out there
    /// again, so both have to move together.
    /// </summary>
    private static readonly SKPoint Sun = new(760, 190);

    /// <summary>
    /// Has to stay above the paintings, which are asked of it while the class is being initialised,
    /// from top to bottom.
    /// </summary>
    private static readonly LaboratoryRoom View = new();
    public static Painting Ground { get; } = View.Background("laboratory");
    public static Painting ScarfHangs { get; } = View.Part("scarf-hangs-in-the-laboratory");
    public static Painting ScarfWound { get; } = View.Part("scarf-wound-in-the-laboratory");
    public static Painting GearBoxShut { get; } = View.Part("gear-box-in-the-laboratory");
    public static Painting GearBoxOpen { get; } = View.Part("gear-box-stands-open");

    /// <summary>What lies behind a close-up: the room around that place of it, out of focus.</summary>
    public static void Behind(Painter p, float x, float y, float scale = 2.6f) =>
        p.BlurredAround(Ground, x, y, scale);

    protected override Finish Finish { get; } = new(new SKColor(70, 36, 70), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 160, 168), new(150, 130, 150));
        s.Lamp(900, 150, 420, new(255, 222, 160), 1.1f, reach: 1150, size: 110);
        s.Lamp(200, 560, 300, new(120, 170, 255), 0.6f, reach: 520, size: 90);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 420), new(240, 150, 96), new(255, 196, 112), new(255, 226, 160));
            Lit(p, Whole, 0.85f);
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 260, new(255, 220, 140), 0.5f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 40);
                q.Fill(sun, new(255, 250, 226));
            });
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 30;
        set.Shape(Shell);
        set.Put(Door, -266, Floor, Wall + 4);
        set.Put(LabFurniture.Winch, -196, Floor, -76, scale: 0.62f);
        set.Put(LabFurniture.Desk, -138, Floor, -116);
        set.Put(LabFurniture.HatShelf, -138, -6, Wall + 14);
        set.Put(LabFurniture.Blackboard, -150, -44, Wall + 14, nod: 24);
        set.Put(LabFurniture.Bench, Bench.X, Floor, Bench.Y);
        // Floor + BenchTop is 108 - 84 = 24, the upper face of the bench. Glass and pipes are put
        // there, so they follow if the bench moves or changes its height.
        set.Put(LabFurniture.Swan, Bench.X - 48, Floor + LabFurniture.BenchTop, Bench.Y + 2, scale: 1.2f);
        set.Put(BenchView.Pipes, Bench.X + 32, Floor + LabFurniture.BenchTop, Bench.Y + 6, scale: 0.7f);
        set.Put(BenchView.Cock, Bench.X + 32, Floor + LabFurniture.BenchTop, Bench.Y + 6, scale: 0.7f);
        Necks(set);
        set.Put(LabFurniture.Stove, 82, Floor, -126);
        set.Put(LabFurniture.Cabinet, 136, Floor, -134);
        set.Put(LabFurniture.HungUpToDry, 134, -64, -112);
        CoatsView.Hang(set, Finds.Coat, CoatsAt + 29, Floor - 160, -107, 92);
        CoatsView.Hang(set, Finds.Cap, CoatsAt - 15, Floor - 168, -92, 17);
        set.Put(LabFurniture.CoatStand, CoatsAt, Floor, -98);
        set.Put(LabFurniture.Bunk, 212, Floor, -112);
        set.Put(LabFurniture.Curtain, 217, Floor, -78);
        UnderTheBunk(set);
        set.Put(LabFurniture.Rug, 62, Floor, 60);
        set.Put(LabFurniture.StrawCrate, -116, Floor, 30, 14);
        // The two boxes share place and turn, so that swapping the parts looks like a lid being
        // opened and nothing jumps.
        set.Apart("gear-box-in-the-laboratory", LabFurniture.GearBox, -34, Floor, 50, -10);
        set.Apart("gear-box-stands-open", LabFurniture.GearBoxOpen, -34, Floor, 50, -10);
        // On the tray of the coat stand; the next one hangs from the end of its long arm, at the
        // same 164 up and 7 nearer than the stand.
        set.Apart("scarf-wound-in-the-laboratory", Stripes.Wound, CoatsAt, Floor - 106, -98);
        set.Apart("scarf-hangs-in-the-laboratory", Stripes.Scarf, CoatsAt + LabFurniture.Arm, Floor - 164, -91);
    }

    /// <summary>Slippers, a suitcase that was never unpacked, and something white behind it.</summary>
    private static void UnderTheBunk(Set set)
    {
        set.Put(Finds.Suitcase, 246, Floor, -110, 8, scale: 1.1f);
        set.Put(Finds.Boot, 222, Floor, -62, 24, scale: 1.1f);
        set.Put(Finds.Boot, 238, Floor, -56, 50, scale: 1.1f);
        set.Put(Finds.Yarn, 276, Floor, -84, scale: 1.2f);
        set.Put(Finds.Sailboat, 296, Floor, -96, 30);
    }

    /// <summary>Planks all the way up and over, as in a ship. Five ribs hold them.</summary>
    private static void Shell(Clay c)
    {
        const int planks = 12;
        // The round is a quarter of a circle, so a plank takes 7.5 degrees, and its height is the
        // length of that arc: about 21.6 with a radius of 165.
        const float wide = 720, step = MathF.PI / 2 / planks, high = Round * step;
        var wood = LabFurniture.Wood;
        for (var i = 0; i < 20; i++)                                       // no wider than the picture
        {
            // The two outermost boards on either side are only 180 long, the others 345. All start
            // at the wall and come forward, so the middle moves by half the length.
            var (x, reach) = (i * 36 - 342, MathF.Abs(i - 9.5f) > 8 ? 180 : 345);
            c.Block(wood.Lit(i % 3 * 0.06f - 0.26f) with { IsMatt = true }, new(x, Floor + 3, Wall + reach / 2f), new(35.7f, 6, reach), 0.3f);
        }
        // The sixth plank ends at -14.5, just under Spring (-15), where the round begins. Another
        // count or spacing would leave a gap there or an overlap.
        for (var i = 0; i < 6; i++)
            c.Block(wood.Lit(i % 2 * 0.05f - 0.1f), new(0, Floor - 10 - i * 20.5f, Wall - 2), new(wide, 20, 4), 0.6f);
        for (var i = 0; i < planks; i++)
        {
            // The angle of the plank's middle. At 0 degrees this is the wall at Spring; at 90 it
            // is the top, 165 higher and 165 nearer. The nod is the same angle in degrees, so the
            // plank lies along the curve.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * step);
            using var place = c.At(0, Spring - Round * sin, Wall + Round * (1 - cos), nod: (i + 0.5f) * step * 180 / MathF.PI);
            var plank = wood.Lit(i % 2 * 0.05f - 0.06f);
            // Planks 3 to 7 leave the skylight open, from 22.5 to 60 degrees. They are laid in two
            // pieces, from the left end to -104 and from 52 to the right end; the rest go through.
            if (i is < 3 or > 7)
                c.Block(plank, new(0, 0, -2), new(wide, high, 4), 0.6f);
            else
                foreach (var (from, to) in new[] { (-wide / 2, Skylight.X), (Skylight.Y, wide / 2) })
                    c.Block(plank, new((from + to) / 2, 0, -2), new(to - from, high, 4), 0.6f);
        }
        for (var i = 0; i < 6; i++)
            c.Block(wood.Lit(i % 2 * 0.05f - 0.06f), new(0, Spring - Round - 2, Wall + Round + 10 + i * 21), new(wide, 4, 20.6f), 0.6f);
        // A rib goes up the wall, follows the round in six steps of 15 degrees and runs 100 on
        // below the flat roof. Two of the six places are the edges of the skylight, where the cut
        // planks end.
        foreach (var x in new[] { -316f, -214, Skylight.X, Skylight.Y, 200, 310 })
            c.Bend(wood.Lit(-0.2f), 5, 5, 0, [new(x, Floor, Wall), new(x, Spring, Wall), .. Enumerable.Range(1, 6).Select(i => MathF.SinCos(i * MathF.PI / 12)).Select(at => new Vector3(x, Spring - Round * at.Sin, Wall + Round * (1 - at.Cos))), new(x, Spring - Round, Wall + Round + 100)]);
        // the frame of the skylight
        foreach (var i in new[] { 3, 5.5f, 8 })
        {
            var (sin, cos) = MathF.SinCos(i * step);
            c.Rod(LabFurniture.Cream, 2.6f, 2.6f, 0, new(Skylight.X, Spring - Round * sin, Wall + Round * (1 - cos)), new(Skylight.Y, Spring - Round * sin, Wall + Round * (1 - cos)));
        }
        // Three bars divide the 156 of the skylight into four panes of 39. The points run over
        // steps 3 to 8, so the bars bend with the roof.
        for (var pane = 1; pane < 4; pane++)
            c.Bend(LabFurniture.Cream, 2, 2, 0, [.. Enumerable.Range(0, 6).Select(i => MathF.SinCos((3 + i) * step)).Select(at => new Vector3(Skylight.X + pane * (Skylight.Y - Skylight.X) / 4, Spring - Round * at.Sin, Wall + Round * (1 - at.Cos)))]);
        // tiles behind the bench
        for (var row = 0; row < 4; row++)
            for (var column = 0; column < 11; column++)
                c.Block(LabFurniture.Tile.Lit((row + column) % 3 * 0.03f), new(-98 + column * 14.8f, -30 + row * 15.6f, Wall + 1), new(14.4f, 15, 2), 1);
    }

    /// <summary>A shelf of them below the skylight, with the sun in each.</summary>
    private static void Necks(Set set)
    {
        // The shelf is 3 high around -42, so the flasks below stand at -43.5. They are 22 apart,
        // and their necks lean right and left in turn.
        set.Shape(c => c.Block(LabFurniture.Wood.Lit(0.1f), new(Bench.X, -42, Wall + 22), new(160, 3, 24), 0.7f));
        (SKColor Brew, float Size, float Bend)[] flasks =
            [(new(226, 60, 66), 1.9f, 9), (new(240, 130, 40), 1.3f, -9), (new(246, 196, 60), 1.1f, 8), (new(110, 186, 80), 1.1f, -8), (new(64, 166, 206), 1.6f, 10), (new(84, 96, 206), 2, -9), (new(168, 84, 196), 1.3f, 8)];
        foreach (var (i, (brew, size, bend)) in flasks.Index())
            set.Put(LabFurniture.Necked(brew, size, bend), Bench.X - 66 + i * 22, -43.5f, Wall + 22 + i % 2 * 3);
    }

    private static Sculpture Door { get; } = new(c =>
    {
        c.Block(LabFurniture.Wood.Lit(-0.26f), new(0, -100, -1), new(92, 204, 6), 6);
        c.Block(LabFurniture.Teal, new(0, -96, 2), new(76, 192, 6), 8);
        foreach (var y in new[] { -30f, -62 })
            c.Block(LabFurniture.Teal.Lit(0.1f), new(0, y, 5.4f), new(54, 24, 3), 2);
        c.Ball(new(new(96, 160, 255), Grain.None) { Glow = 0.7f }, new(0, -138, 4.4f), new Vector3(21, 21, 2));
        c.Ring(Material.Brass, new(0, -138, 6), 22, 3);
        c.Rod(Material.Brass, 1.6f, 1.6f, 0, new(26, -92, 6), new(26, -80, 11), new(26, -72, 6));
    });

    /// <summary>The sun on the curtain, in all its colours, and in the dust.</summary>
    protected override void Air(Scenery s)
    {
        SKColor[] colours = [new(236, 60, 60), new(246, 140, 40), new(250, 220, 70), new(90, 200, 90), new(60, 160, 230), new(80, 90, 220), new(170, 80, 210)];
        s.OnBack(p =>
        {
            foreach (var (i, colour) in colours.Index())
            {
                // A band is 40 high and the next begins 39 lower, so they overlap by 1 and no dark
                // line shows between colours. The points are those of the picture, not of the
                // room: if the curtain or the view moves, the bands stay behind.
                var y = 270 + i * 39f;
                using var band = Paths.Parse(FormattableString.Invariant($"M1634 {y}C1690 {y - 18} 1730 {y + 6} 1776 {y + 24}L1776 {y + 64}C1730 {y + 46} 1690 {y + 22} 1634 {y + 40}Z"));
                p.SoftFill(band, colour.Fade(0.6f), 6);
            }
        });
        s.InAir(p =>
        {
            // From the sun down to the curtain, widening on its way. It is only a faint veil, and
            // the motes below fill a box around most of it.
            using var beam = Paths.Polygon(new(760, 190), new(1000, 160), new(1780, 600), new(1600, 640));
            p.SoftFill(beam, new SKColor(255, 226, 160).Fade(0.1f), 30);
        });
        s.Motes(new SKRect(700, 160, 1640, 760), 60, new(255, 230, 180));
    }
}
