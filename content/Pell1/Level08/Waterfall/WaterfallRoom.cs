/*
 * Paints the garden room at the waterfall and supplies the paintings cut from it. Furnish lists
 * the scene from far to near: OnBack steps make up the background that Ground returns, while an
 * Apart step becomes a layer that View.Part fetches under the same name. Several layers show a
 * later state of something on the background, such as the solved channels or the open cabinet, so
 * the two have to keep the same place. Flat shapes are given here in picture pixels, and the solid
 * things on the bank come from WaterfallYard.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Nothing but uprights: bamboo and water. The sun stands behind the fall, and a red hammock hangs in the
/// shade.</summary>
internal sealed class WaterfallRoom : OpenAir
{
    private static readonly SKColor Foam = new(232, 250, 248);

    /// <summary>
    /// Its middle is x 838, the mean of 742 and 934. Furnish's lamp, Pool, StairBehind and the glow
    /// in Rainbow write that 838 as a plain number, so whoever moves the fall must move them too.
    /// </summary>
    public static readonly SKRect Fall = new(742, -10, 934, 676);

    /// <summary>
    /// The width equals that of Fall, 934 - 742 = 192. The height is also the step after which the
    /// picture repeats.
    /// </summary>
    private const int StreamWidth = 192, StreamHeight = 680;

    /// <summary>Water on its way down. Its foot fits its head.</summary>
    public static Painting Stream { get; } = Cutout.Of("stream", StreamWidth, StreamHeight, p =>
    {
        var dice = p.Dice(new SKRect(0, 0, StreamWidth, StreamHeight));
        for (var i = 0; i < 90; i++)
        {
            // The dice are thrown before the inner loop, so both copies of a streak share one
            // place, length and width.
            var (x, y, length, width) =
                (dice.Between(10, StreamWidth - 10), dice.Between(0, StreamHeight), dice.Between(60, 260), dice.Between(2, 7));
            // A streak that runs over the foot comes in again at the head. With y 600 and length
            // 200 the first copy is cut at 680, and the second runs from -80 to 120, which shows
            // the missing 120 pixels. Two copies are enough because the longest streak, 260, is
            // shorter than the picture.
            foreach (var turn in new[] { 0, -StreamHeight })
                p.SoftLine(Paths.Parse($"M{x} {y + turn}L{x} {y + turn + length}"), SKColors.White.Fade(0.5f), width, 1.6f);
        }
    }, brightness: 1);

    /// <summary>
    /// Static initializers run in the order of the text, so View has to stay above the paintings
    /// that call it, or they would find null.
    /// </summary>
    private static readonly WaterfallRoom View = new();
    public static Painting Ground { get; } = View.Background("waterfall");
    /// <summary>
    /// The names given to Part must match those given to Apart in Furnish, letter for letter.
    /// </summary>
    public static Painting FallFar { get; } = View.Part("fall");
    public static Painting FallAside { get; } = View.Part("fall-aside");
    public static Painting PatternInHammock { get; } = View.Part("pattern-in-the-hammock");
    public static Painting CabinetOpen { get; } = View.Part("cabinet-open");
    public static Painting CheeseInSpring { get; } = View.Part("cheese-in-the-spring");
    public static Painting ChestOpen { get; } = View.Part("chest-open");
    public static Painting LeavesOnSlate { get; } = View.Part("leaves-on-the-slate");
    public static Painting RatFar { get; } = View.Part("rat");
    public static Painting ChannelsRun { get; } = View.Part("channels-run");
    public static Painting Stumps { get; } = View.Part("stumps");
    public static Painting GreenCanes { get; } = View.Part("green-canes");
    public static Painting FrameOnBench { get; } = View.Part("frame-on-the-bench");
    public static Painting BasketOnBench { get; } = View.Part("basket-on-the-bench");
    public static Painting MonkeyOnRock { get; } = View.Part("monkey-on-the-rock");

    protected override Finish Finish { get; } = new(new SKColor(8, 44, 58), Contrast: 0.26f, Bloom: 0.5f, Corners: 0.5f, Grain: 2.2f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(158, 188, 192), new(128, 158, 168));
        s.Lamp(838, 240, 500, new(226, 255, 240), 0.7f, reach: 700, size: 90);
        s.OnBack(WaterfallYard.Cliff);
        s.OnBack(Pool);
        s.OnBack(StairBehind);
        s.Apart("fall", p => Water(p, Fall, 1));
        // This second, narrower fall ends at x 742, exactly where Fall begins, so the two meet
        // without a gap.
        s.Apart("fall-aside", p => Water(p, new SKRect(664, -10, 742, 676), 0.9f));
        s.OnBack(Rainbow);
        s.OnBack(p =>
        {
            Canes(p, 380, 640, 11, 0.36f, 700);
            // The posts stand where Hammock ties its ropes, since both read Posts. A length of 780
            // from a foot at 722 takes them 58 pixels past the upper edge, so no tops show.
            foreach (var x in Posts)
                using (p.At(x, 722))
                    Cane(p, 24, 780, new(104, 146, 84), 2);
            // Soil comes after the canes so that it covers their feet.
            Islet(p, 360, 672, 706);
            Canes(p, 1040, 1320, 10, 0.32f, 690);
            Islet(p, 1024, 1340, 696);
        });
        s.OnBack(OrchardDoor);
        s.OnBack(p => p.Mist(new SKRect(560, 600, 1140, 730), 0.55f, Foam));
        s.OnBack(Channel);
        s.OnBack(WaterfallYard.Bank);
        s.OnBack(p => Channels(p, SlateChannels.Mixed));
        // It lies on the very spot of the mixed board above, because both go through Channels, and
        // so it can cover that board.
        s.Apart("channels-run", p => Channels(p, SlateChannels.Solved));
        s.OnBack(Hammock);
        s.Apart("pattern-in-the-hammock",
            p => p.Put(new Prop(WaterfallThings.Pattern) { Turn = 12 }, 532, 598, 40, Footing.Free));
        s.OnBack(Cabinet);
        s.Apart("cabinet-open", OpenCabinet);
        s.OnBack(Spring);
        s.Apart("cheese-in-the-spring", p => p.Put(WaterfallThings.Cheese, 324, 814, 46));
        s.Apart("chest-open", WaterfallYard.OpenHamper);
        s.Apart("leaves-on-the-slate", p =>
        {
            // The prints stand at x 1164, 1194, 1224 and 1254. Their middle is 1209, where
            // WaterfallYard.Bank lays the slate for them.
            for (var i = 0; i < 4; i++)
                using (var print = WaterfallThings.Outline(i, 1164 + i * 30, 720, 24))
                    p.Fill(print, new(84, 104, 112));
        });
        s.Apart("rat", p => p.Put(Animals.Inspector, 1208, 730, 96));
        s.Apart("stumps", p =>
        {
            // Stumps and green canes share the row x = 1500 + i * 31, from 1500 to 1655, and the
            // same soil, so one layer can take the place of the other.
            for (var i = 0; i < 6; i++)
                p.PutAt(WaterfallThings.Stump(kind: i), 1500 + i * 31, 760, 3.4f + i % 3 * 0.5f, Footing.Free);
            Soil(p, 1480, 1680, 738);
        });
        s.Apart("green-canes", p =>
        {
            for (var i = 0; i < 6; i++)
                using (p.At(1500 + i * 31, 760, i % 3 - 1))
                    Cane(p, 21, 800, WaterfallThings.Bamboo.Lit(i % 2 * 0.12f), i);
            Soil(p, 1480, 1680, 738);
        });
        s.Apart("frame-on-the-bench", p =>
        {
            p.Put(TunnelThings.Vine, 1590, 842, 112, Footing.Free);
        });
        s.Apart("basket-on-the-bench", p => p.Put(WaterfallThings.Basket, 1590, 838, 104));
        // The place agrees with the ledge that WaterfallYard.Bank sets into the cliff at 1034,
        // 330.
        s.Apart("monkey-on-the-rock", Thief.Far(Thief.OnTheRock, 1040, 330, 2.7f, new(164, 206, 210)));
        s.OnBack(p => p.PutAt(Furniture.DeckChair.Seen(148, 16), 552, 1104, 3.2f));
        s.OnBack(p =>
        {
            Canes(p, 1800, 1960, 4, 0.1f, 1100, 40);
            p.PutAt(GardenClay.FernBush(20, 6).Seen(30, 12), 250, 1096, 5.4f, Footing.Free);
        });
    }

    /// <summary>The water in the channel: as light as the pool where it comes from, and deep where it goes. What stands behind it is
    /// in it once more, upside down.</summary>
    private static void Channel(Painter p)
    {
        // The head is 156 pixels wide and the foot 380, which gives the depth. The upper edge must
        // agree with the gutter in WaterfallYard.Channel, which is laid around this water later.
        using var water = Paths.Parse("M936 752L1092 752L1092 784L1280 1100L900 1100L936 784Z");
        var (r, dice) = (water.Bounds, p.Dice(water.Bounds));
        // The first colour has an alpha of 0, so the pool painted before shows through at the head
        // and no seam appears.
        p.Blend(water, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), new(112, 190, 190, 0), new(74, 158, 166), new(44, 120, 136), new(28, 92, 112));
        using (p.Inside(water))
        {
            // Left, right, lower end and colour of four reflections. They are upright columns, and
            // the clip cuts them to the slanting water: the one from 1150 to 1176 comes into sight
            // only near y 880, where the right bank has moved out that far.
            foreach (var (left, right, bottom, colour) in new (float, float, float, SKColor)[]
                { (940, 1010, 1090, new(214, 250, 244)), (1036, 1066, 1010, new(44, 110, 76)), (1092, 1120, 1060, new(58, 126, 82)), (1150, 1176, 1090, new(44, 110, 76)) })
                for (var y = r.Top + 20; y < bottom; y += 7)
                {
                    // Here down runs from near 0 at the head to 1 at the column's end. It scales
                    // the sideways shake, up to 7 pixels, and takes the strength from 0.6 towards
                    // 0.18, so a reflection is calm far away and broken up close by.
                    var (down, half) = ((y - r.Top) / (bottom - r.Top), (right - left) / 2);
                    var middle = left + half + dice.Between(-7, 7) * down;
                    using var wave = Paths.Oval(Paths.Rect(middle - half * dice.Between(0.84f, 1.06f), y, half * 2, 9));
                    p.SoftFill(wave, colour.Fade(0.6f * (1 - down * 0.7f)), 3);
                }
            for (var i = 0; i < 34; i++)
            {
                // Squaring near crowds the ripples at the far end. A throw of 0.5 gives y 847.5, a
                // quarter of the way down, and a half width of 21.
                var near = dice.Between(0, 1);
                var (x, y, half) = (dice.Between(900, 1260), 770 + near * near * 310, 8 + near * 26);
                p.SoftLine(Paths.Parse($"M{x - half} {y}C{x - half / 2} {y + 3} {x + half / 2} {y + 3} {x + half} {y}"), Foam.Fade(0.34f), 2 + near * 2, 1);
            }
            // Dark lines along both banks. They are drawn inside the clip, so the half that would
            // spill on to the stones is cut off.
            p.SoftLine(Paths.Parse("M936 784L900 1100M1092 784L1280 1100"), new SKColor(8, 34, 52).Fade(0.7f), 22, 7);
        }
        p.Shining(water, 0.3f);
        foreach (var (x, y, size) in new[] { (1150f, 950f, 3f), (1040, 1022, 3.4f) })
            p.PutAt(Finds.WaterLily.Seen(x, 34), x, y, size, Footing.Free);
    }

    /// <summary>The slates beside the fall, as they are seen from near.</summary>
    private static void Channels(Painter p, Painting board) => p.Copy(board, 958, 450, 0.14f);

    private static void Pool(Painter p)
    {
        var pool = new SKRect(-20, 664, 1940, 860);
        p.Blend(pool, new(126, 188, 186), new(62, 134, 142), new(34, 92, 106));
        var dice = p.Dice(pool);
        for (var i = 0; i < 120; i++)
        {
            // One throw sets distance, spread, length and strength together. At 0 a glint lies at
            // y 670 within 160 pixels of the fall's middle and is short and bright; at 1 it lies
            // at y 840, up to 1060 pixels away, and is long and faint.
            var near = dice.Between(0, 1);
            var (x, y, half) = (838 + dice.Between(-1, 1) * (160 + near * 900), 670 + near * near * 170, 10 + near * 56);
            p.Line(x - half, y, x + half, y, Foam.Fade(0.45f - near * 0.34f), 2 + near * 2.4f);
        }
        Lit(p, pool, 0.15f);
    }

    /// <summary>Steps up into the dark, where the water falls over them.</summary>
    private static void StairBehind(Painter p)
    {
        using var cleft = Paths.Arch(new SKRect(758, 360, 918, 690), 80);
        p.Fill(cleft, new(16, 34, 48));
        // The steps are painted from the top one down, so a nearer step covers the foot of the one
        // behind. Both x and width change with i to keep the middle at 838: step 0 is 766 + 72 and
        // step 7 is 808 + 30. They rise by 31 but are 33 high, which leaves no slit between them.
        using (p.Inside(cleft))
            for (var i = 7; i >= 0; i--)
                p.Form(Paths.Rect(766 + i * 6, 664 - i * 31, 144 - i * 12, 33),
                    Slate.Of(new SKColor(128, 156, 162).Lit(-i * 0.07f)), 3);
        p.Hollow(cleft, 20);
        p.Raise(cleft, 5);
        p.Later(q => q.Glow(838, 430, 90, new(255, 190, 110), 0.3f));
    }

    /// <summary>
    /// The strength fades just the three colours of the sheet; streaks and spray keep their own.
    /// </summary>
    private static void Water(Painter p, SKRect r, float strength)
    {
        using var fall = Paths.Parse($"M{r.Left + 16} {r.Top}L{r.Right - 16} {r.Top}L{r.Right} {r.Bottom}L{r.Left} {r.Bottom}Z");
        p.Blend(fall, new SKPoint(r.Left, 0), new SKPoint(r.Right, 0), new SKColor(126, 206, 206).Fade(strength),
            new SKColor(236, 255, 250).Fade(strength), new SKColor(160, 228, 224).Fade(strength));
        using (p.Inside(fall))
        {
            var dice = p.Dice(r);
            // The count follows the width, so a narrow fall is as dense as a broad one: 173
            // streaks for 192 pixels, 71 for 78.
            for (var i = 0; i < r.Width * 0.9f; i++)
            {
                // Streaks may begin 100 pixels above the head, or the upper edge would look bare.
                var (x, y, length) = (dice.Between(r.Left, r.Right), dice.Between(r.Top - 100, r.Bottom), dice.Between(70, 330));
                // The lower end moves outwards by a twentieth of the distance from the middle, at
                // most 4.8 pixels in Fall, in keeping with the sheet that widens by 16 on either
                // side.
                p.SoftLine(Paths.Parse($"M{x} {y}L{x + (x - r.MidX) * 0.05f} {y + length}"),
                    (i % 3 == 0 ? new SKColor(70, 162, 170) : SKColors.White).Fade(dice.Between(0.25f, 0.7f)),
                    dice.Between(1.4f, 5), 1.1f);
            }
        }
        p.Shining(fall, 0.5f);
        // Dividing by 8 for nine puffs puts the first and the last right on the two edges. They
        // come after the clip has ended, so that they can hide the hard foot.
        for (var i = 0; i < 9; i++)
            using (var spray = Paths.Circle(r.Left + r.Width * i / 8, r.Bottom - i % 3 * 9, 22 + i % 4 * 5))
                p.SoftFill(spray, SKColors.White.Fade(0.7f), 9);
    }

    private static void Rainbow(Painter p) => p.Later(q =>
    {
        SKColor[] colours =
            [new(255, 90, 80), new(255, 170, 70), new(255, 236, 110), new(110, 226, 130), new(90, 170, 255), new(170, 120, 240)];
        // The bands go from the outermost inwards, 11 pixels apart with a stroke of 14, so
        // neighbours overlap by 3 and Plus adds their light. The arc starts at 186 degrees and
        // sweeps 168, which leaves both ends 6 degrees above the level of its centre.
        for (var i = 0; i < colours.Length; i++)
            using (var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 14,
                BlendMode = SKBlendMode.Plus, Color = colours[i].Fade(0.34f),
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) })
                q.Canvas.DrawArc(new SKRect(560 + i * 11, 430 + i * 11, 1120 - i * 11, 990 - i * 11), 186, 168, false, paint);
        q.Glow(838, 60, 330, new(255, 246, 214), 0.3f);
    });

    /// <summary>
    /// No dice here: place, foot, tilt, width and colour come from remainders of i with different
    /// periods, so the row looks irregular and stays the same. The second cane of the first group
    /// stands at 380 + 23.6 + 11, about 415. A length of foot + 60 carries the canes past the upper
    /// edge.
    /// </summary>
    private static void Canes(Painter p, float from, float to, int count, float light, float foot, float width = 19)
    {
        for (var i = 0; i < count; i++)
            using (p.At(from + (to - from) * i / count + i * 37 % 13, foot + i % 3 * 9, i % 5 - 2))
                Cane(p, width * (0.7f + i % 4 * 0.16f), foot + 60,
                    new SKColor(44, 88, 72).Lit(light * (i % 3) * 0.5f - 0.05f), i);
    }

    private static void Cane(Painter p, float width, float length, SKColor colour, int kind)
    {
        // The cane is modelled with a fixed thickness and then scaled to size, so the length is
        // divided by the same scale first. For width 24 and length 780 the model is 195 high and
        // the scale is 4, which gives 780 again.
        const float thick = 3;
        p.PutAt(GardenClay.Cane(length * 2 * thick / width, thick, colour, (int)(length / width / 3), kind).Seen(0, 0), 0, 0,
            width / 2 / thick, Footing.Free);
    }

    /// <summary>Bamboo stands in soil, and the water shows it once more.</summary>
    private static void Islet(Painter p, float left, float right, float y)
    {
        var dice = p.Dice(new SKRect(left, y, right, y + 40));
        // These strokes are the reflection. They begin at y + 26, and Soil is painted afterwards
        // to cover their upper ends.
        for (var i = 0; i < 26; i++)
        {
            var x = dice.Between(left + 10, right - 10);
            p.SoftLine(Paths.Parse($"M{x} {y + 26}L{x + dice.Between(-5, 5)} {y + dice.Between(50, 110)}"),
                new SKColor(28, 74, 70).Fade(0.4f), dice.Between(5, 12), 3);
        }
        Soil(p, left, right, y);
    }

    /// <summary>
    /// The curves are laid out for a mound of more than 180 pixels; on a narrower one the control
    /// points right of the middle would change places. The narrowest in use has 200.
    /// </summary>
    private static void Soil(Painter p, float left, float right, float y)
    {
        var (dice, middle) = (p.Dice(new SKRect(left, y, right, y + 20)), (left + right) / 2);
        using (var mound = Paths.Parse($"M{left} {y + 22}C{left + 30} {y - 10} {middle - 50} {y - 18} {middle} {y - 12}"
            + $"C{middle + 60} {y - 20} {right - 30} {y - 8} {right} {y + 22}"
                + $"C{right - 40} {y + 36} {left + 40} {y + 36} {left} {y + 22}Z"))
        {
            p.Form(mound, new(new(84, 74, 58), Grain.Stone, 0.6f), 5, 8);
            p.SoftLine(Paths.Parse($"M{left + 14} {y + 4}C{middle - 40} {y - 20} {middle + 40} {y - 20} {right - 14} {y + 4}"),
                new SKColor(104, 154, 92).Fade(0.85f), 13, 4);
        }
        for (var x = left + 16; x < right - 10; x += 34)
            p.FernAt(x, y + 12, dice.Between(24, 46), Fern.Lit(dice.Between(-0.2f, 0.1f)), 6);
    }

    /// <summary>
    /// The view through the doorway has to be painted before WaterfallYard.Bank, whose stones stand
    /// around the same middle, x 290.
    /// </summary>
    private static void OrchardDoor(Painter p)
    {
        var door = new SKRect(212, 316, 368, 720);
        p.Blend(door, new(252, 238, 170), new(206, 222, 130), new(112, 150, 74));
        using (p.Inside(door))
        {
            p.Crowns(180, 400, 560, 90, new(170, 196, 104), p.Dice(door));
            p.PutAt(GardenClay.Tree, 306, 640, 1.5f, Footing.Free);
            using (var path = Paths.Parse("M262 720C280 680 300 660 300 636L312 636C322 660 330 690 340 720Z"))
                p.SoftFill(path, new SKColor(222, 204, 150).Fade(0.8f), 4);
            p.Grass(new SKRect(210, 650, 370, 722), 20, Apple, 90);
        }
        p.Hollow(door, 24);
        p.Later(q => q.Glow(290, 520, 200, new(255, 226, 130), 0.3f));
    }

    /// <summary>Two thick canes with a hammock between them.</summary>
    private static readonly float[] Posts = [412, 646];

    private static void Hammock(Painter p)
    {
        // Both ropes run 28 pixels inwards from their post, to 440 and 618, and the hammock hangs
        // halfway between the posts, at 529.
        p.Strand($"M{Posts[0]} 478L440 552M{Posts[1]} 478L618 552", Hemp.Color, 6);
        foreach (var x in Posts)
            for (var i = 0; i < 3; i++)
                p.Strand($"M{x - 13} {470 + i * 7}L{x + 13} {473 + i * 7}", Hemp.Color, 6);
        p.PutAt(WaterfallThings.Hammock.Seen(0, 16), (Posts[0] + Posts[1]) / 2, 582, 1.5f, Footing.Free);
    }

    private static void Cabinet(Painter p)
    {
        // The enamel leaves lie four to a row, in the order of LeafBoard.Order. Whole-number
        // division picks the row: i = 5 gives x 1374 and y 576. Their middle, 1387, is where
        // WaterfallYard.Bank stands the cabinet.
        p.Swallow(1387, 480, 36, new(230, 190, 100), 2);
        for (var i = 0; i < 8; i++)
            WaterfallThings.EnamelLeaf(p, LeafBoard.Order[i], 1348 + i % 4 * 26, 540 + i / 4 * 36, 24);
    }

    private static void OpenCabinet(Painter p)
    {
        var inside = Paths.Rect(1328, 448, 118, 274);
        p.Fill(inside, new(28, 48, 58), 4);
        foreach (var y in new[] { 536f, 630 })
            p.Form(Paths.Rect(1330, y, 114, 8), Ash.Lit(-0.1f), 2);
        p.Put(Finds.Sunflower, 1360, 536, 70);
        p.Put(Finds.TopHat, 1404, 632, 46);
        // The shadow comes after the shelves and what is on them, so that it falls on them as
        // well.
        p.Hollow(inside, 14, 4);
        // The open door shares the edge from 448 to 722 with the cabinet. Its free edge is 22
        // pixels longer at both ends, because it swings towards the viewer.
        p.Form("M1446 448L1502 426L1502 744L1446 722Z", Ash.Of(new(96, 134, 132)), 4, 6);
    }

    private static void Spring(Painter p)
    {
        p.PutAt(WaterfallThings.Spring.Seen(0, 30), 324, 822, 2.5f, Footing.Free);
        p.FernAt(246, 806, 56, Fern, 7);
        p.FernAt(414, 800, 46, Fern.Lit(0.1f), 7);
    }
}
