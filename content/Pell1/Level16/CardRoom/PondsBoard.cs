/*
 * Builds the puzzle of the two skaters: the map of places they can reach, the painted lid with its
 * ponds, and the pieces that move on it. The map Ponds is the source for the rest: its ways give
 * the shores their shape, the ice its grooves, and the board its nodes, so changing the letters
 * changes picture and puzzle together. Arrange puts the plate, the nodes, the lanterns and the
 * skaters on the field and hands start and goal to each Walker. Playing and winning are left to
 * Kestrin.
 */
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
    /// <summary>
    /// Distance between neighbouring places in pixels. ToAllSides measures with it as well.
    /// </summary>
    private const float Cell = 124;

    /// <summary>S and T skate to the lanterns s and t. There is no ice at #.</summary>
    private static readonly WayMap Ponds = ToAllSides(WayMap.Cells(new(134, 236), Cell, "S##o#o#oT", "#oo##o#oo", "o#os#tooo", "oo#o#####"));

    private static readonly SKColor Red = new(226, 66, 52), Blue = new(72, 126, 206);

    private static readonly Material Snow = StationLight.Snow.Of(new(206, 224, 255)), Ice = new(new(104, 186, 214), Grain.None, 1, 0, 0.4f) { Clear = 0.72f }, Deep = new(new(28, 92, 150), Grain.None);

    /// <summary>Where nobody can skate in the middle of a pond.</summary>
    private static readonly (float X, float Y, float Size)[] Islands = [(258, 490, 44), (872, 280, 48), (320, 257, 38)];

    private static Sculpture Fir { get; } = new(c =>
    {
        c.Turned(Material.Walnut, "M0 0L2 0L2 -6L0 -6Z", 0.3f);
        // Three cones, one above the other, at scales 1, 0.76 and 0.52. The tip of the last is
        // nearly 26 high, the number by which Plate divides to get a tree of the wanted height.
        for (var i = 0; i < 3; i++)
            using (c.At(0, -5 - i * 7, 0, scale: 1 - i * 0.24f))
                c.Turned(new Material(new SKColor(54, 118, 88).Lit(i * 0.06f), Grain.Cloth), "M0 0L9.6 0L0 -13Z", 0.9f);
        c.Ball(AnimalParts.White, new(0, -28.6f, 0), 1.9f);
    });

    /// <summary>As small as it looks to those who skate.</summary>
    private static Sculpture Station { get; } = new Sculpture(c =>
    {
        c.Put(IceClay.House);
        c.Put(IceClay.RedDoor);
    }).Seen(-16, 18);

    /// <summary>The lid of a music box: the station in the snow, and two ponds with fish below their ice.</summary>
    internal static Painting Plate { get; } = BoardPlate.Of("ponds-plate", StationLight.IceFront, p =>
    {
        // One outline for each half of the picture. They serve three times: to cut the snow, to
        // shape the ice and to clip what is painted on it.
        SKPath[] shores = [Shore(place => place.X < CloseUp.Width / 2), Shore(place => place.X > CloseUp.Width / 2)];
        p.Fill(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height), new(92, 54, 44));
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Makings.Walnut.Lit(0.2f) with { Carved = 1 }, new(4, 6, 1256, 854), -3, 4, 1.6f);
            plan.Slab(c, Deep, new(50, 52, 1210, 808), -1, 9, cut: true);
            foreach (var x in new[] { 44f, 1216 })
                foreach (var y in new[] { 46f, 814 })
                    plan.Slab(c, Makings.Brass, SKRect.Create(x - 44, y - 44, 88, 88), -2, 4.8f, 1);
            plan.Slab(c, Deep, new(50, 52, 1210, 808), -4, 0);
            // Pairs of fish colours alternate by index. The fish are set low, under the ice, which
            // is clear enough to let them show.
            foreach (var (i, (x, y, turn)) in new[] { (176f, 424f, 30f), (440, 560, -20), (306, 352, 200), (758, 424, 80), (826, 500, 170), (1090, 420, -30), (1080, 268, 20) }.Index())
                using (plan.From(c, x, y, 0.5f, roll: turn, scale: 1.5f))
                    Fish(c, i % 2 == 0 ? new(255, 132, 48) : new(255, 216, 96));
            plan.Slab(c, Snow, new(38, 40, 1222, 820), -1, 5, 1.6f);
            foreach (var (x, y, wide, high) in new[] { (310f, 110f, 110f, 40f), (630, 640, 150, 90), (960, 710, 220, 80), (1090, 640, 110, 70), (330, 760, 200, 40), (630, 130, 90, 80), (150, 750, 90, 50), (1110, 110, 90, 40) })
                c.Ball(Snow, plan.At(x, y, 4.4f), new Vector3(wide / 10, high / 10, 1.6f), join: 1.4f);
            // Holes are cut through the snow first, and then the ice is set into them at a lower
            // height, so that the snow stands up as a bank around it.
            using (c.At(0, 0, 5))
                foreach (var shore in shores)
                    c.Cut(new(new(150, 196, 226), Grain.None), Outline(shore), 11, 0.8f, cut: true);
            foreach (var shore in shores)
                using (c.At(0, 0, 2.2f))
                    c.Cut(Ice, Outline(shore), 1.6f, 0.3f);
            foreach (var (x, y, size) in Islands)
                c.Ball(Snow, plan.At(x, y, 2.8f), new Vector3(size / 10, size / 12, 1.8f));
        });
        foreach (var shore in shores)
            using (p.Inside(shore))
                p.SoftLine(shore, new SKColor(206, 236, 250).Fade(0.55f), 44, 14);
        // Where others have skated: scratches everywhere, and grooves where it pays.
        var dice = p.Dice(Paths.Rect(0, 0, CloseUp.Width, CloseUp.Height));
        foreach (var shore in shores)
            using (p.Inside(shore))
                for (var i = 0; i < 90; i++)
                {
                    var (x, y, turn, long0) = (dice.Between(shore.Bounds.Left, shore.Bounds.Right), dice.Between(shore.Bounds.Top, shore.Bounds.Bottom), dice.Between(0, 6.3f), dice.Between(20, 90));
                    using var scratch = Paths.Make(path =>
                    {
                        path.MoveTo(x, y);
                        path.QuadTo(new(x + MathF.Cos(turn) * long0 + 12, y + MathF.Sin(turn) * long0 - 12), new(x + MathF.Cos(turn + 0.4f) * long0 * 2, y + MathF.Sin(turn + 0.4f) * long0 * 2));
                    });
                    p.Line(scratch, new SKColor(226, 244, 255).Fade(dice.Between(0.05f, 0.2f)), dice.Between(1, 2.4f));
                }
        // The map holds each way in both directions. Taking only those from the lower to the
        // higher number draws each groove once.
        foreach (var (i, (from, to)) in Ponds.Ways.Where(way => way.From < way.To).Index())
        {
            // The bow is -0.1 and 0.1 in turn. The control point is moved at right angles to the
            // way by that share of its length: for a way of 124 pixels by 12.4, so that the groove
            // itself swerves by about 6.
            var (a, b, bow) = (Ponds.Places[from], Ponds.Places[to], i % 2 * 0.2f - 0.1f);
            using var way = Paths.Make(path =>
            {
                path.MoveTo(a);
                path.QuadTo(new((a.X + b.X) / 2 + (a.Y - b.Y) * bow, (a.Y + b.Y) / 2 + (b.X - a.X) * bow), b);
            });
            // The dark line, wider and shifted a little down and to the right, goes under the
            // light one and makes it look carved.
            using (p.At(1.6f, 2.2f))
                p.Line(way, new SKColor(14, 56, 106).Fade(0.55f), 4.4f);
            p.Line(way, new SKColor(224, 244, 255).Fade(0.7f), 2.8f);
        }
        foreach (var place in Ponds.Places)
        {
            using var round = Paths.Circle(place.X, place.Y, 26);
            p.Fill(round, new SKColor(226, 244, 252).Fade(0.5f));
            p.Line(round, new SKColor(240, 250, 255).Fade(0.9f), 4);
        }
        p.PutAt(Station, 890, 760, 0.56f, Footing.Standing);
        // Painted after the station, so trees near it stand in front. The third number is the
        // height in pixels.
        foreach (var (x, y, high) in new[] { (320f, 262f, 74f), (306, 128, 84), (640, 190, 84), (622, 330, 70), (646, 448, 62), (882, 286, 82), (854, 296, 56), (258, 500, 64), (618, 640, 92), (668, 672, 70), (1142, 700, 104), (1184, 738, 76), (330, 772, 84), (376, 790, 60), (96, 790, 72) })
            p.PutAt(Fir.Seen(0, 14), x, y, high / 26, Footing.Standing);
    });

    private static void Fish(Clay c, SKColor colour)
    {
        Material skin = new(colour, Grain.None), dark = new(colour.Lit(-0.4f), Grain.None);
        c.Ball(skin, default, new Vector3(2.4f, 1.1f, 0.6f));
        c.Cut(skin.Lit(-0.1f), "M-1.8 0L-4 -1.6L-3.4 0L-4 1.6Z", 0.5f, 0.2f);
        c.Cut(skin.Lit(-0.1f), "M0.8 -0.8L-0.6 -2L-1 -0.8Z", 0.4f, 0.1f);
        c.Ball(dark, new(1.5f, -0.3f, 0.5f), 0.26f);
        foreach (var x in new[] { -0.2f, 0.6f })
            c.Bend(dark, 0.12f, 0.12f, 0, new(x, -0.8f, 0.5f), new(x + 0.24f, 0, 0.62f), new(x, 0.8f, 0.5f));
    }

    /// <summary>Around the ways of one pond, wider at some places.</summary>
    private static SKPath Shore(Func<SKPoint, bool> isThere)
    {
        // How far the ice is grown and shrunk again below. Gaps in the shore narrower than twice
        // this, 192 pixels, are closed.
        const float bay = 96;
        using var ways = Paths.Make(b =>
        {
            foreach (var (from, to) in Ponds.Ways.Where(way => isThere(Ponds.Places[way.From])))
            {
                b.MoveTo(Ponds.Places[from]);
                b.LineTo(Ponds.Places[to]);
            }
        });
        using var ice = Around(ways, 108);
        // The radius runs through 56, 68, 64 and 60, by the place's number in the whole map. It is
        // more than half the 108 of the ways, so each place makes a small bulge and the shore
        // looks less even.
        foreach (var (i, place) in Ponds.Places.Index().Where(place => isThere(place.Item)))
            using (var round = Paths.Circle(place.X, place.Y, 56 + i * 7 % 4 * 4))
                ice.Op(round, SKPathOp.Union, ice);
        // Snow stays in wide corners only.
        using var wide = ice.Op(Around(ice, bay * 2), SKPathOp.Union)!;
        var shore = wide.Op(Around(wide, bay * 2), SKPathOp.Difference)!;
        // Whatever the map gives, the ice has to end inside the wooden frame.
        shore.Op(Paths.Box(new SKRect(66, 68, 1194, 792), 60), SKPathOp.Intersect, shore);
        return shore;
    }

    /// <summary>In centimetres from the middle of the picture.</summary>
    private static string Outline(SKPath shore)
    {
        // Works on a copy, because Transform changes the path itself and the shore is still needed
        // in pixels for clipping.
        using var small = new SKPath(shore);
        // PreConcat makes the shift come first and the scaling second. A point 100 pixels right of
        // the middle becomes x 10.
        small.Transform(SKMatrix.CreateScale(0.1f, 0.1f).PreConcat(SKMatrix.CreateTranslation(-CloseUp.Width / 2f, -CloseUp.Height / 2f)));
        return Letters.Outline(small);
    }

    /// <summary>
    /// Turns lines into the area that a round pen of this width covers. Simplify joins the
    /// overlaps, so that the result can be added and subtracted cleanly.
    /// </summary>
    private static SKPath Around(SKPath ways, float wide)
    {
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = wide, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        using var around = pen.GetFillPath(ways)!;
        return around.Simplify()!;
    }

    /// <summary>
    /// The two are turned 26 to opposite sides, as mirror images. The small one gets the larger
    /// scale, which makes up for a part of the difference in size.
    /// </summary>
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
        // The nodes come from the same map in which Find looks up Home and Answer below, so the
        // skaters' places and the nodes agree.
        Nodes(Ponds, 100, OpenIce);
        foreach (var mark in "st")
            Put($"lantern {mark}", Lantern(mark == 't'), Ponds.PlaceOf(mark) + new SKPoint(mark == 's' ? -36 : 36, -30));
        foreach (var (name, mark) in new[] { ("small skater", 'S'), ("tall skater", 'T') })
        {
            var skater = Put(name, Skater(mark == 'T'), Ponds.PlaceOf(mark), takesHits: true).Object.Add<Walker>();
            (skater.Home, skater.Answer) = (Ponds.Find(mark), Ponds.Find(char.ToLowerInvariant(mark)));
        }
    }

    /// <summary>
    /// Replaces the ways of the map it is given and returns that same map. The limit is 1.5 * 124 =
    /// 186: a straight neighbour is 124 away and a diagonal one about 175, so both count, while the
    /// next but one, at 248, doesn't. A place has no way to itself, and each pair is entered in
    /// both directions.
    /// </summary>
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
