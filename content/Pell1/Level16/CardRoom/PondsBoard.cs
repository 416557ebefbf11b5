using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Two skaters on two ponds. What one does, the other does.</summary>
public sealed class PondsBoard : PuzzleDesign
{
    private const float Cell = 130;

    /// <summary>S and T skate to the lanterns s and t. There is no ice at #.</summary>
    private static readonly WayMap Ponds = ToAllSides(WayMap.Cells(new(110, 230), Cell, "S##o#o#oT", "#oo##o#oo", "o#os#tooo", "oo#o#####"));

    private static readonly SKColor Red = new(226, 66, 52), Blue = new(72, 126, 206);

    private static readonly Material Snow = new(new(238, 244, 255), Grain.None), Ice = Makings.Glaze(new(118, 196, 226)), Deep = Makings.Glaze(new(48, 78, 140));

    private static Sculpture Fir { get; } = new(c =>
    {
        c.Turned(Material.Walnut, "M0 0L2 0L2 -6L0 -6Z", 0.3f);
        for (var i = 0; i < 3; i++)
            using (c.At(0, -5 - i * 7, 0, scale: 1 - i * 0.24f))
                c.Turned(new Material(new SKColor(54, 118, 88).Lit(i * 0.06f), Grain.Cloth), "M0 0L9.6 0L0 -13Z", 0.9f);
        c.Ball(AnimalParts.White, new(0, -28.6f, 0), 1.9f);
    });

    /// <summary>The lid of a music box: snow of felt, two ponds, and a crack between them.</summary>
    internal static Painting Plate { get; } = BoardPlate.Of("ponds-plate", StationLight.CardRoom, p =>
    {
        using var ways = Paths.Make(b =>
        {
            foreach (var (from, to) in Ponds.Ways)
            {
                b.MoveTo(Ponds.Places[from]);
                b.LineTo(Ponds.Places[to]);
            }
        });
        p.Fill(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new(92, 54, 44));
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Makings.Walnut.Lit(0.2f) with { Carved = 1 }, new(4, 6, 1256, 854), -3, 4, 1.6f);
            foreach (var x in new[] { 44f, 1216 })
                foreach (var y in new[] { 46f, 814 })
                    plan.Slab(c, Makings.Brass, SKRect.Create(x - 44, y - 44, 88, 88), -2, 4.8f, 1);
            plan.Slab(c, Snow, new(38, 40, 1222, 820), 1, 7, 1.6f);
            using (c.At(0, 0, 6.4f))
                c.Cut(Ice.Lit(-0.3f), Shore(ways, 118), 6, 0.6f, cut: true);
            plan.Bend(c, Deep, 9, (630, 40, 6.7f), (616, 190, 6.7f), (642, 270, 6.7f), (612, 360, 6.7f), (640, 450, 6.7f), (618, 540, 6.7f), (644, 640, 6.7f), (626, 820, 6.7f));
            using (c.At(0, 0, 3.5f))
                c.Cut(Ice, Shore(ways, 122), 2.4f, 0.3f);
            foreach (var (x, y, wide) in new[] { (306f, 236f, 76f), (892, 240, 60), (960, 694, 100), (820, 720, 70), (1096, 716, 84), (330, 776, 60), (520, 780, 90), (1160, 780, 70) })
                c.Ball(Snow.Lit(0.04f), plan.At(x, y, 6.4f), new Vector3(wide / 10, 2.4f, 1.4f));       // drifts
        });
        // Where others have skated.
        foreach (var (from, to) in Ponds.Ways.Where(way => way.From < way.To))
        {
            var (a, b) = (Ponds.Places[from], Ponds.Places[to]);
            p.Line(a.X, a.Y, b.X, b.Y, new SKColor(240, 250, 255).Fade(0.6f), 3);
        }
        foreach (var place in Ponds.Places)
        {
            p.Fill(Paths.Circle(place.X, place.Y, 25), new SKColor(226, 244, 252).Fade(0.75f));
            p.Line(Paths.Circle(place.X, place.Y, 25), new SKColor(108, 158, 196), 3);
        }
        foreach (var (x, y, high) in new[] { (306f, 232f, 92f), (892, 236, 74), (960, 690, 104), (820, 716, 76), (1096, 712, 88), (330, 772, 64) })
            p.PutAt(Fir.Seen(), x, y, high / 26, Footing.Standing);
    });

    /// <summary>Around the ways, in centimetres from the middle of the picture.</summary>
    private static string Shore(SKPath ways, float wide)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = wide, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        using var around = pen.GetFillPath(ways)!;
        using var shore = around.Simplify()!;
        shore.Transform(SKMatrix.CreateScale(0.1f, 0.1f).PreConcat(SKMatrix.CreateTranslation(-CloseUp.Width / 2f, -CloseUp.Height / 2f)));
        return Letters.Outline(shore);
    }

    private static Painting Skater(bool isTall) => Cutout.Piece(isTall ? "tall-skater" : "small-skater", 150, 300,
        p => p.PutAt(new Sculpture(c => c.Skater(isTall)).Seen(isTall ? -26 : 26, 16), 75, 177, isTall ? 4.3f : 4.9f), brightness: 0.95f);

    /// <summary>Red for the red scarf, blue for the blue coat.</summary>
    private static Painting Lantern(bool isTall) => Cutout.Piece(isTall ? "tall-skaters-lantern" : "small-skaters-lantern", 96, 110, p =>
    {
        var colour = isTall ? Blue : Red;
        p.PutAt(new Sculpture(c =>
        {
            Material metal = Makings.Glaze(colour), light = new(colour.Lit(0.5f), Grain.None) { Glow = 0.8f };
            c.Turned(metal, "M0 0L7 0L6 -2L0 -2Z", 0.4f);
            c.Turned(light, "M0 -2L4.6 -2L5.4 -7L4.6 -12L0 -12Z", 0.5f);
            c.Turned(metal, "M0 -12L7 -12L2.4 -17L0 -17Z", 0.5f);
            c.Ring(metal, new(0, -19, 0), 2.2f, 0.6f);
        }).Seen(0, 14), 48, 88, 3.2f);
        p.Later(q => q.Glow(48, 62, 46, colour.Lit(0.3f), 0.5f));
    }, brightness: 1);

    private static readonly Painting OpenIce = Knobs.Halo("open-ice", 62, new(255, 232, 150));

    protected override void Arrange()
    {
        var board = Field.Add<Kestrin>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_16.SkatersSolved, Audio(InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        Put(Plate);
        Nodes(Ponds, 100, OpenIce);
        foreach (var mark in "st")
            Put($"lantern {mark}", Lantern(mark == 't'), Ponds.PlaceOf(mark) + new SKPoint(mark == 's' ? -36 : 36, -30));
        foreach (var (name, mark) in new[] { ("small skater", 'S'), ("tall skater", 'T') })
        {
            var skater = Put(name, Skater(mark == 'T'), Ponds.PlaceOf(mark), takesHits: true).Object.Add<Walker>();
            (skater.Home, skater.Answer) = (Ponds.Find(mark), Ponds.Find(char.ToLowerInvariant(mark)));
        }
    }

    private static WayMap ToAllSides(WayMap map)
    {
        map.Ways.Clear();
        map.Ways.AddRange(
            from one in Enumerable.Range(0, map.Places.Count)
            from other in Enumerable.Range(0, map.Places.Count)
            where one != other && SKPoint.Distance(map.Places[one], map.Places[other]) < 1.5f * Cell
            select (one, other));
        return map;
    }
}
