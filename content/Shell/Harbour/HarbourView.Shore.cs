/*
 * Paints the right-hand shore of the harbour: the cliff with its path, hut and lighthouse, and the
 * pier with its posts and lantern. Everything is laid from back to front in the coordinates of the
 * whole painting, and small shapes are drawn around an origin passed to Paths.Parse. Texture and
 * detail are held within an outline by p.Inside, which lasts until its using scope ends. The hut
 * borrows Build from the houses of the town, and the storm lantern here also serves the boat.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

// The cliff with the lighthouse, and the pier.
internal sealed partial class HarbourView
{
    /// <summary>The middle of the tower, and the lamp in it.</summary>
    private const float Tower = 1752, Lamp = 252;

    /// <summary>The planks of the pier.</summary>
    private const string Deck = "M906 1270L1204 806L1280 806L1430 1270Z";

    /// <summary>
    /// The soft shade goes under the cliff. Rocks, grass and path are then drawn inside its
    /// outline, and their shapes may run past it because the clip trims them.
    /// </summary>
    private static void Cliff(Painter p)
    {
        using (var cliff = Paths.Parse("M1508 1270C1520 1100 1526 960 1552 880C1566 826 1600 800 1612 742C1622 690 1640 640 1676 606C1700 578 1716 566 1740 562L1800 560C1860 566 1900 590 1960 596C2060 606 2160 650 2260 640L2260 1270Z"))
        {
            p.SoftFill(cliff, Tone.Shade.Fade(0.5f), 12);
            p.Blend(cliff, new SKPoint(1560, 560), new SKPoint(1900, 1240), new(104, 92, 146), new(56, 50, 98), new(26, 23, 60), new(12, 11, 36));
            using var inside = p.Inside(cliff);
            Rocks(p);
            using (var grass = Paths.Parse("M1610 690C1660 640 1700 628 1740 622L1800 630C1860 640 1900 650 1960 652C2060 660 2160 700 2260 690L2260 540L1600 540Z"))
                p.SoftFill(grass, new(58, 68, 104), 7);
            p.Texture(cliff, Material.Granite with { Scale = 2.2f, Strength = 0.5f });
            Way(p);
        }
        // Stands after the block above has closed, so the clip is gone and the hut and tower can
        // rise over the cliff's edge.
        Hut(p, 1862, 606);
        Lighthouse(p);
    }

    // Boulders, each leaning on the ones below it, with the moon on their upper left.
    private static void Rocks(Painter p)
    {
        var dice = p.Dice(new SKRect(1500, 560, 2260, 1260));
        // The step down is 0.42 of the size, while a boulder reaches about 0.7 below its place, so
        // each row covers the feet of the one before. From 644 the next row is at about 663, with
        // size 47.7, and stones grow towards the viewer.
        for (var (y, size) = (644f, 46f); y < 1290; y += size * 0.42f, size += 1.7f)
            for (var x = 1490 + dice.Between(0, size); x < 2260; x += size * dice.Between(0.7f, 1.3f))
            {
                // Darkens with depth: a row at 920 gets 0.5, give or take 0.14. The clamp keeps
                // the mix within 0 and 1 at both ends.
                var dark = Math.Clamp((y - 640) / 560 + dice.Between(-0.14f, 0.14f), 0, 1);
                Boulder(p, x, y + dice.Between(-12, 12), size * dice.Between(0.8f, 1.25f), new SKColor(84, 76, 130).Mix(new(20, 18, 52), dark), dice);
            }
    }

    private static void Boulder(Painter p, float x, float y, float size, SKColor color, Dice dice)
    {
        // Called afresh for each number of the outline, so every corner shifts by up to a fifth on
        // its own and no two stones need match.
        float Some(float share) => size * share * dice.Between(0.8f, 1.2f);
        using var stone = Paths.Parse(
            $"M{-Some(0.5f)} {Some(0.3f)}C{-Some(0.62f)} {-Some(0.1f)} {-Some(0.36f)} {-Some(0.42f)} {-Some(0.1f)} {-Some(0.44f)}L{Some(0.28f)} {-Some(0.38f)}C{Some(0.56f)} {-Some(0.2f)} {Some(0.62f)} {Some(0.2f)} {Some(0.5f)} {Some(0.7f)}L{-Some(0.4f)} {Some(0.7f)}Z", x, y);
        p.Blend(stone, new SKPoint(x - size * 0.5f, y - size * 0.5f), new SKPoint(x + size * 0.4f, y + size * 0.6f), color.Mix(new(150, 146, 212), 0.3f), color, color.Lit(-0.5f));
        using var inside = p.Inside(stone);
        p.SoftLine(stone, Tone.Shade.Fade(0.5f), size * 0.05f, size * 0.03f);
    }

    private static void Way(Painter p)
    {
        using var way = Paths.Parse("M1762 566C1730 590 1728 620 1700 648C1676 672 1690 700 1664 730C1650 750 1620 770 1570 806");
        p.Line(way, new(52, 46, 92), 30);
        p.Line(way, new(104, 92, 134), 25);
        using var length = new SKPathMeasure(way);
        // Lays a step every 13 along the path. The tangent's angle, turned into degrees, aims the
        // local x axis along the way, so the upright strokes fall across it however it bends. The
        // lighter stroke lies 2 behind the dark one and gives the step its edge.
        for (var at = 4f; at < length.Length; at += 13)
        {
            length.GetPositionAndTangent(at, out var place, out var ahead);
            using var step = p.At(place.X, place.Y, MathF.Atan2(ahead.Y, ahead.X) * 180 / MathF.PI);
            p.Line(0, -12, 0, 12, new(46, 40, 84), 2.4f);
            p.Line(-2, -11, -2, 11, new(156, 142, 178), 1.6f);
        }
    }

    // The keeper's hut. Nobody lives there any more, but somebody has left a light on.
    private static void Hut(Painter p, float x, float foot) =>
        Build(p, new(x - 34, foot, 68, 40, new(110, 96, 134), 0b01, Columns: 2, Rows: 1), isByWater: false);

    private static void Lighthouse(Painter p)
    {
        // Comes before the tower, so this wide light lies behind it. LampRoom adds a smaller one
        // in front at the end.
        p.Glow(Tower, Lamp, 400, new(255, 186, 110), 0.36f);
        using (var tower = Paths.Parse("M-42 314C-36 300 -28 120 -25 40L25 40C28 120 36 300 42 314Z", Tower, Lamp))
        {
            p.Blend(tower, new SKPoint(Tower - 38, 0), new SKPoint(Tower + 38, 0), new(226, 208, 204), new(176, 156, 178), new(102, 88, 132), new(50, 44, 88));
            using var inside = p.Inside(tower);
            // Bands are drawn wider than the tower and cut to it by the clip. Their edges sag by 5
            // at the middle, which makes the wall look round, as do the colours running from left
            // to right.
            foreach (var (y, high) in new[] { (92f, 56f), (206, 58) })
            {
                using var band = Paths.Parse($"M-46 0Q0 10 46 0L46 {high}Q0 {high + 10} -46 {high}Z", Tower, Lamp + y);
                p.Blend(band, new SKPoint(Tower - 38, 0), new SKPoint(Tower + 38, 0), new(172, 56, 64), new(130, 38, 56), new(70, 24, 56), new(42, 18, 48));
            }
            p.Texture(tower, Material.Plaster with { Strength = 0.5f });
            p.Blend(new SKRect(Tower - 60, Lamp + 38, Tower + 60, Lamp + 76), Tone.Shade.Fade(0.5f), Tone.Shade.Fade(0));
        }
        // The second slit, at 6 and 58, stays dark here. LastWindow paints the same slit lit, so
        // both must keep the same offsets or the lit window will miss the dark one.
        foreach (var (x, y, isLit) in new[] { (-4f, 166f, true), (6, 58, false), (4, 282, false) })
            Slit(p, Tower + x, Lamp + y, isLit);
        Gallery(p);
        LampRoom(p);
    }

    /// <summary>
    /// Here x is the middle of the pane and y its top. The negative shrink makes the frame 2.6
    /// larger than the glass all round.
    /// </summary>
    private static void Slit(Painter p, float x, float y, bool isLit)
    {
        var pane = SKRect.Create(x - 6.5f, y, 13, 24);
        using var frame = Paths.Arch(pane.Shrink(-2.6f), 8);
        p.Fill(frame, new(84, 66, 98));
        using var glass = Paths.Arch(pane, 7);
        p.Blend(glass, new SKPoint(0, pane.Top), new SKPoint(0, pane.Bottom), isLit ? [new(255, 240, 186), Candle, new(244, 156, 78)] : [new(30, 30, 74), new(56, 54, 108)]);
        if (isLit)
            p.Glow(x, y + 12, 54, new(255, 170, 84), 0.6f);
    }

    /// <summary>The window that is dark until somebody has come home.</summary>
    private static void LastWindow(Painter p) => Slit(p, Tower + 6, Lamp + 58, isLit: true);

    private static void Gallery(Painter p)
    {
        var iron = new SKColor(40, 34, 72);
        using (var floor = Paths.Parse("M-40 28L40 28L36 40L-36 40Z", Tower, Lamp))
            p.Blend(floor, new SKPoint(Tower - 40, 0), new SKPoint(Tower + 40, 0), new(124, 104, 136), iron, new(22, 18, 48));
        // Gives nine bars, from -38 to 34; the rail runs on to 39 on either side.
        for (var x = -38; x <= 38; x += 9)
            p.Line(Tower + x, Lamp + 10, Tower + x, Lamp + 28, iron, 1.6f);
        p.Line(Tower - 39, Lamp + 10, Tower + 39, Lamp + 10, new(150, 128, 150), 2.2f);
    }

    private static void LampRoom(Painter p)
    {
        var iron = new SKColor(36, 30, 66);
        // The glass ends at Lamp + 28, which is the top of the gallery's floor, so the lamp room
        // stands on it.
        var glass = SKRect.Create(Tower - 21, Lamp - 30, 42, 58);
        using (var light = Paths.Box(glass))
            p.Blend(light, new SKPoint(0, glass.Top), new SKPoint(0, glass.Bottom), new(255, 236, 178), new(255, 253, 238), new(255, 226, 150));
        foreach (var x in new[] { glass.Left, Tower - 8, Tower + 8, glass.Right })
            p.Line(x, glass.Top, x, glass.Bottom, iron, 2.6f);
        using (var dome = Paths.Parse("M-30 -28C-26 -58 -10 -66 0 -70C10 -66 26 -58 30 -28Z", Tower, Lamp))
            p.Blend(dome, new SKPoint(Tower - 26, 0), new SKPoint(Tower + 26, 0), new(196, 86, 84), new(122, 40, 60), new(50, 22, 56));
        p.Line(Tower, Lamp - 68, Tower, Lamp - 96, iron, 3);
        using (var ball = Paths.Circle(Tower, Lamp - 74, 5))
            p.Fill(ball, new(214, 176, 118));
        p.Glow(Tower, Lamp, 110, new(255, 216, 146), 0.55f);
    }

    /// <summary>
    /// Works from back to front: posts under the deck first, so the planks hide their tops, then
    /// the deck, its lit edges, the posts that rise above it, and the lantern last. The edges
    /// repeat the corners of Deck, so a change to that outline must be made here too.
    /// </summary>
    private static void Pier(Painter p)
    {
        foreach (var (x, y, high) in new[] { (1208f, 812f, 66f), (1274, 812, 66), (1162, 884, 96), (1302, 884, 96), (1092, 996, 138), (1344, 996, 138) })
            Post(p, x, y, high, below: true);
        using (var deck = Paths.Parse(Deck))
        {
            p.Blend(deck, new SKPoint(0, 806), new SKPoint(0, 1270), new(140, 108, 124), new(112, 78, 84), new(64, 44, 62), new(34, 24, 48));
            using var inside = p.Inside(deck);
            Planks(p);
            p.Texture(deck, Material.Walnut with { Scale = 1.6f });
        }
        foreach (var (x0, x1) in new[] { (1204f, 906f), (1280, 1430) })
            p.Line(x0, 806, x1, 1270, new SKColor(226, 188, 176).Fade(0.45f), 3);
        foreach (var (x, y, high) in new[] { (1200f, 812f, 40f), (1284, 812, 40), (1148, 896, 54), (1312, 896, 118), (1062, 1032, 78), (1352, 1032, 78) })
            Post(p, x, y, high, below: false);
        p.Line(1312, 790, 1344, 792, new(46, 34, 56), 5);
        Lantern(p, PierLantern.X, PierLantern.Y, 62);
    }

    private static void Planks(Painter p)
    {
        var dice = p.Dice(new SKRect(906, 806, 1430, 1270));
        // Each plank is 8.5% deeper than the last, 6 then 6.51 then 7.06, which makes the deck
        // seem to come nearer. The strips are wider than the deck and rely on the caller's clip.
        for (var (y, high) = (806f, 6f); y < 1270; y += high, high *= 1.085f)
        {
            var tone = dice.Between(-1, 1);
            // The sign of the tone picks a lighter or darker plank and its size sets how strongly,
            // up to 0.16.
            p.Fill(new SKRect(880, y, 1450, y + high), (tone > 0 ? new SKColor(255, 214, 180) : Tone.Shade).Fade(MathF.Abs(tone) * 0.16f));
            p.Line(880, y, 1450, y, Tone.Shade.Fade(0.75f), 1 + high * 0.07f);
        }
    }

    /// <summary>
    /// The top is the level of the deck at the post. Below, the post hangs down from there; above,
    /// it rises by its height and sinks a tenth into the planks. With top 896 and height 118 it
    /// runs from 778 to about 908 and is 23.6 wide.
    /// </summary>
    private static void Post(Painter p, float x, float top, float high, bool below)
    {
        var wide = high * 0.2f;
        var r = below ? SKRect.Create(x - wide / 2, top, wide, high) : SKRect.Create(x - wide / 2, top - high, wide, high * 1.1f);
        using (var wood = Paths.Box(r, 2))
            p.Blend(wood, new SKPoint(r.Left, 0), new SKPoint(r.Right, 0), new(170, 130, 132), new(104, 72, 86), new(40, 28, 54));
        if (below)
            return;
        using var head = Paths.Oval(new SKRect(r.Left, r.Top - wide * 0.24f, r.Right, r.Top + wide * 0.24f));
        p.Fill(head, new(196, 158, 152));
        using var rope = Paths.Parse($"M{r.Left - 1} {r.Top + wide * 1.2f}Q{x} {r.Top + wide * 1.7f} {r.Right + 1} {r.Top + wide * 1.2f}");
        // Three turns of rope, each 0.26 of the post's width lower, with the middle one lighter.
        for (var i = 0; i < 3; i++)
            using (p.At(0, i * wide * 0.26f))
                p.Line(rope, i == 1 ? new(186, 156, 124) : new(140, 112, 100), wide * 0.2f);
    }

    /// <summary>
    /// The lantern is put by its foot, so half its size is added to bring its middle to y, where
    /// both glows are centred.
    /// </summary>
    private static void Lantern(Painter p, float x, float y, float size)
    {
        p.Put(Lanterns.Storm(Material.Iron, isLit: true), x, y + size / 2, size, Footing.Free);
        p.Glow(x, y, size * 4.5f, new(255, 158, 76), 0.4f);
        p.Glow(x, y, size * 1.1f, new(255, 206, 130), 0.5f);
    }
}
