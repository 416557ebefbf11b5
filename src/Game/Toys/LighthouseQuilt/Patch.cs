using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>What some hexagons together are made of.</summary>
public enum PatchKind { Cloth, Chalk, Hollow, Light, Shadow }

/// <param name="Cells">Parted by "-".</param>
/// <param name="HasCloth">The picture of the cloth can be drawn.</param>
public readonly record struct PatchLook(PatchKind Kind, string Cells, Picture? Cloth, bool HasCloth);

/// <summary>Hexagons sewn together from one cloth, or drawn in chalk, or what shows where such a piece lies or could lie.</summary>
public sealed class Patch : PaintedElement<PatchLook>
{
    private const float Room = 14;

    private static readonly Colour thread = Colour.Hex("#FFF3D6"), chalk = Colour.Hex("#E4E8F6"), gold = Colour.Hex("#FFD37A"), night = Colour.Hex("#0A0618");

    private string cells = "";

    public PatchKind Kind { get; set; }

    /// <summary>One hexagon of it.</summary>
    public Picture? Cloth { get; set; }

    protected override PatchLook Look => new(Kind, cells, Cloth, Cloth is not null && Host.Pictures.Get(Cloth) is not null);

    protected override float Overhang => Room;

    protected override bool PaintsBeside(float opacity) => Kind == PatchKind.Chalk;

    /// <summary>Makes the box as large as a shape, whose pivot then lies on the origin of the parent.</summary>
    /// <param name="side">Of a hexagon.</param>
    public void Lay(IReadOnlyList<HexCell> shape, Vector2 pivot, float side)
    {
        cells = string.Join('-', shape);
        var hexes = new HexShape(shape);
        var (middle, size) = (((hexes.Min + hexes.Max) / 2 - pivot) * side, hexes.Size * side);
        Object.At(Side.Middle, middle.X, middle.Y, size.X, size.Y);
        Changed();
    }

    protected override void Paint(SKCanvas canvas, SKRect box, PatchLook look)
    {
        var shape = new HexShape(look.Cells.Split('-').Select(HexCell.Read));
        var side = box.Width / shape.Size.X;
        switch (look.Kind)
        {
            case PatchKind.Cloth when look.HasCloth: PaintCloth(); break;
            case PatchKind.Chalk: PaintChalk(); break;
            case PatchKind.Hollow: PaintHollow(); break;
            case PatchKind.Light: PaintLight(); break;
            case PatchKind.Shadow: PaintShadow(); break;
        }

        void PaintCloth()
        {
            using var whole = Edge(0, 0.08f);
            var cloth = Host.Pictures.Get(look.Cloth!)!;
            canvas.Save();
            canvas.ClipPath(whole, antialias: true);
            foreach (var middle in shape.Middles)
            {
                var at = Place(middle);
                canvas.Save();
                using (var hexagon = Hexagon(middle, 1.012f))
                    canvas.ClipPath(hexagon, antialias: true);
                canvas.DrawImage(cloth, SKRect.Create(at.X - side, at.Y - side * HexCell.Height / 2, 2 * side, side * HexCell.Height), new SKSamplingOptions(SKFilterMode.Linear));
                canvas.Restore();
            }
            canvas.InnerShadow(whole, -0.03f * side, 0.05f * side, 0.55f, night);
            canvas.Restore();
            using (var rim = Edge(0.02f, 0.08f))
                canvas.Outline(rim, Colour.White.WithOpacity(0.28f), 0.03f * side);
            using var seam = Edge(0.15f, 0.1f);
            using var dashes = SKPathEffect.CreateDash([0.15f * side, 0.1f * side], 0);
            foreach (var (colour, down) in new[] { (night.WithOpacity(0.5f), 0.022f * side), (thread, 0) })
            {
                using var needle = Brush.Pencil(colour, 0.045f * side);
                needle.PathEffect = dashes;
                canvas.Save();
                canvas.Translate(0, down);
                canvas.DrawPath(seam, needle);
                canvas.Restore();
            }
        }

        void PaintChalk()
        {
            foreach (var middle in shape.Middles)
                using (var hexagon = Hexagon(middle, 0.92f))
                    canvas.Fill(hexagon, chalk.WithOpacity(0.06f));
            canvas.SaveLayer();
            using var stick = Brush.Pencil(chalk.WithOpacity(0.8f), 4.2f);
            foreach (var (i, middle) in shape.Middles.Index())
            {
                using var rough = SKPathEffect.CreateDiscrete(7, 0.8f, (uint)i);
                using var hexagon = Hexagon(middle, 0.91f);
                stick.PathEffect = rough;
                canvas.DrawPath(hexagon, stick);
            }
            // The wool shows through.
            using var wool = SKShader.CreatePerlinNoiseFractalNoise(0.42f, 0.42f, 2, 3);
            using var contrast = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -1.35f]);
            using var gaps = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = wool, ColorFilter = contrast };
            canvas.DrawPaint(gaps);
            canvas.Restore();
        }

        void PaintHollow()
        {
            using var whole = Edge(0.03f, 0.1f);
            canvas.Fill(whole, night.WithOpacity(0.2f));
            canvas.InnerShadow(whole, 1.5f, 4, 0.4f, night);
        }

        void PaintLight()
        {
            using var whole = Edge(0.04f, 0.1f);
            canvas.Fill(whole, gold.WithOpacity(0.34f));
            using var glow = Brush.Pencil(gold.WithOpacity(0.9f), 5);
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
            glow.MaskFilter = soft;
            canvas.DrawPath(whole, glow);
            canvas.Outline(whole, gold, 2);
        }

        void PaintShadow()
        {
            using var whole = Edge(0.03f, 0.1f);
            using var dark = new SKPaint { IsAntialias = true, ColorF = night.WithOpacity(0.6f) };
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            dark.MaskFilter = soft;
            canvas.DrawPath(whole, dark);
        }

        SKPoint Place(Vector2 point) => new(box.Left + (point.X - shape.Min.X) * side, box.Top + (shape.Max.Y - point.Y) * side);

        SKPath Hexagon(Vector2 middle, float size)
        {
            using var line = new SKPathBuilder();
            line.AddPoly([.. HexShape.Corners.Select(corner => Place(middle + corner * size))], true);
            return line.Detach();
        }

        // Rounded like cloth whose edge was folded under.
        SKPath Edge(float inset, float round)
        {
            using var line = new SKPathBuilder();
            foreach (var loop in shape.Outline)
            {
                Vector2[] points = [.. HexShape.Inset(loop, inset)];
                for (var i = 0; i < points.Length; i++)
                {
                    var (before, here, after) = (points[(i + points.Length - 1) % points.Length], points[i], points[(i + 1) % points.Length]);
                    var (from, to) = (here + Vector2.Normalize(before - here) * round, here + Vector2.Normalize(after - here) * round);
                    if (i == 0)
                        line.MoveTo(Place(from));
                    else
                        line.LineTo(Place(from));
                    line.QuadTo(Place(here), Place(to));
                }
                line.Close();
            }
            return line.Detach();
        }
    }
}
