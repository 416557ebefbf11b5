/*
 * Sets out the folding desk with its notepad, and the pad's own close view, where charcoal brings
 * up a hidden list. AtFieldDesk wires both: FieldDesk and NotepadPanel supply the pictures, while
 * the scene decides what can be touched, taken or dropped. Build models the desk in depth;
 * NotepadPanel paints flat, with Arrange calling Traces and Write. StoreSigns turns a sign's name
 * into an outline, which Paint and Raise scale about its middle.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>What Father counted, on the last page of his pad.</summary>
    private void AtFieldDesk()
    {
        var desk = ZoomShot(26, store.Area("desk", 1051, 560, 235, 130), FieldDesk.Ground).Stays();        // who has the pad may come back for the pencil
        // The name serves twice, as the area's name and as the tail of its text key: Ink speaks
        // Pell_L17_Ink. Rename one here and its text must follow.
        foreach (var (thing, place) in new[]
        {
            ("CountingCandle", SKRectI.Create(125, 212, 227, 257)), ("Spectacles", SKRectI.Create(356, 282, 171, 121)), ("OldCocoa", SKRectI.Create(614, 239, 166, 167)), ("Ink", SKRectI.Create(824, 61, 319, 376)),
            ("Compass", SKRectI.Create(1035, 397, 165, 185)), ("Flower", SKRectI.Create(112, 575, 237, 132)),
        })
            desk.Area(thing, place).Says($"Pell_L17_{thing}");
        desk.Area("Pencil", 837, 568, 224, 88).Says("Pell_L17_Pencil", "Pell_L17_FinePencil").Refuses("Pell_L17_FinePencil", Notepad).Refuses("Pell_L17_SharpPencil", GardenKnife);
        store.FromAfar(1090, 603, width: 110, desk.Collectable(Notepad, FieldDesk.Pad));
        var pad = InnerPanel(1, Notepad, NotepadPanel.Ground).Refuses("Pell_L17_FathersPage");
        var list = pad.Part(NotepadPanel.Rubbed).Hidden();
        // The list stays hidden until charcoal is dropped on the page; then it comes up between
        // 0.2 and 1.9, inside the 2 that the clip lasts. Line(33) hangs on Completed, so it waits
        // until the step is over.
        var rub = StepsIn(19, pad).Drop(Charcoal, NotepadPanel.Rubbed).Says(Line(32)).Sounds(HouseSounds.Paper).Plays(2, clip => clip.Appear(list, 0.2f, 1.9f));
        rub.Completed.Says(Line(33));
    }
}

/// <summary>A desk that folds, an ink that has dried, and a flower that was pressed for somebody.</summary>
internal sealed class FieldDesk() : StoreView(1160, 560, centimetre: 14, above: 42, far: 150)
{
    /// <summary>
    /// View stands above the paintings because static initialisers run from top to bottom: below
    /// them it would still be null when Ground calls Background.
    /// </summary>
    private static readonly FieldDesk View = new();
    public static Painting Ground { get; } = View.Background("field-desk");
    public static Painting Pad { get; } = View.Part("pad-on-the-desk");

    protected override void Build(Set set)
    {
        set.Boards(StoreClay.Wood.Lit(0.1f), 0, 11, 0, 104, 62, 4, 5);
        set.Shape(c => c.Block(StoreClay.Canvas, new(-2, 11, 2), new(70, 1, 42), 0.4f));
        set.Put(Finds.Inkwell, 21, 10.6f, -16, scale: 1.1f);
        set.Put(Set.Lying(Finds.Pencil, 60), 23, 10.6f, 9, scale: 0.45f);
        set.Put(Finds.Candlestick, -31, 10.6f, -14, 20);
        set.Put(Finds.Spectacles, -14, 10.6f, -16, 20, scale: 0.9f);
        set.Put(CampFinds.EnamelMug, 4, 10.6f, -19, -30, scale: 0.9f);
        set.Put(Finds.Compass, 35, 10.6f, 3);
        set.Shape(c =>
        {
            c.Block(Material.Parchment, new(-28, 10.2f, 11), new(15, 0.5f, 12), 0.2f);
            c.Rod(Makings.Green, 0.35f, 0.3f, 0, new(-31, 9.8f, 15), new(-28, 9.8f, 10));
            c.Blossom(new(new(232, 130, 150), Grain.Cloth), StoreClay.Gold, new(-28, 9.7f, 9), 3, 5, nod: -90);
        });
        // Apart keeps the pad out of the background, so that it can leave the desk when it is
        // taken. The name has to match the one that Pad asks for.
        set.Apart("pad-on-the-desk", Set.Lying(StoreClay.Notepad, 8), 1, 10.4f, 4, scale: 1.35f);
    }
}

/// <summary>The last page. The one above it was written on, by a hand that pressed.</summary>
internal sealed class NotepadPanel : ItemPanel
{
    private static readonly SKRect Page = new(330, 36, 930, 824);

    /// <summary>What he counted, and how much there was.</summary>
    private static readonly (string Sign, int Count)[] Stores = [("cocoa", 7), ("fish", 1), ("bee", 2), ("chili-pepper", 3), ("cob", 5), ("bean", 9)];

    private static readonly SKColor Trace = new(238, 230, 212);

    private static readonly NotepadPanel View = new();
    public static Painting Ground { get; } = View.Background("notepad");
    public static Painting Rubbed { get; } = View.Part("rubbed-page");

    protected override void Table(Painter p) => p.Planks(Whole, StoreClay.Wood, 215, length: 4000);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(new SKRect(Page.Left - 26, Page.Top - 16, Page.Right + 26, Page.Bottom + 24), new(new(64, 92, 104), Grain.Leather), 16);
            for (var i = 0; i < 3; i++)
                p.Form(new SKRect(Page.Left - i * 2, Page.Top + i * 3, Page.Right + 4 - i * 2, Page.Bottom + 8 - i * 3), Material.Parchment.Lit(-0.06f), 5);
            p.Shape(Page, Material.Parchment.Of(new(236, 226, 200)), 5, depth: 0.3f);
            Traces(p);
        });
        s.Apart("rubbed-page", p =>
        {
            using var page = Paths.Box(Page.Shrink(14), 10);
            using (p.Inside(page))
            {
                p.SoftFill(page, new SKColor(78, 72, 86).Fade(0.7f), 8);
                // The strokes climb 100 from left to right. They start at 338 at the latest,
                // outside the clipped page, and the last still ends at about 846, below it, so the
                // rubbing reaches into the lower corner.
                for (var i = 0; i < 74; i++)
                    p.Line(Page.Left - 60 + i % 5 * 17, Page.Top - 10 + i * 12.6f, Page.Right + 40 - i % 7 * 11, Page.Top - 110 + i * 12.6f, new SKColor(58, 52, 66).Fade(0.22f + i % 3 * 0.1f), 7);
                Write(p, Trace);
            }
        });
    }

    /// <summary>Where the light falls along the paper, a stroke here and there. Nobody could read them.</summary>
    private static void Traces(Painter p)
    {
        // Seven slanting bands, 16 high and 108 apart, let the writing through; the first falls
        // from 40 at the right to 96 at the left. Invariant keeps a decimal comma out of the path,
        // should Page ever get fractions.
        for (var i = 0; i < 7; i++)
            using (var light = Paths.Parse(FormattableString.Invariant($"M{Page.Left} {Page.Top + 60 + i * 108}L{Page.Right} {Page.Top + 4 + i * 108}L{Page.Right} {Page.Top + 20 + i * 108}L{Page.Left} {Page.Top + 76 + i * 108}Z")))
            using (p.Inside(light))
                Write(p, new SKColor(150, 132, 110).Fade(0.3f));
    }

    /// <summary>
    /// Traces and the rubbing both come here and change nothing but the ink, so what shimmers on
    /// the blank page is exactly where the list appears.
    /// </summary>
    private static void Write(Painter p, SKColor ink)
    {
        // Two columns and three rows, filled from left to right: the chili pepper has i = 3, so x
        // = 440 + 270 = 710 and y = 150 + 134 = 284.
        foreach (var (i, (sign, count)) in Stores.Index())
        {
            var (x, y) = (440f + i % 2 * 270, 150f + i / 2 * 134);
            StoreSigns.Paint(p, sign, x, y, 96, ink);
            p.Text($"{count}", x + 108, y + 38, 100, ink, by: Writing.OldHand);
        }
        // How to read them: seven on a shell.
        using (var shell = Paths.Oval(Paths.Rect(396, 546, 130, 96)))
            p.Line(shell, ink, 6);
        p.Line(Paths.Parse("M526 590C550 576 566 590 552 606C544 614 532 612 524 604M410 624L396 644M512 624L526 644M396 596L380 600"), ink, 6);
        p.ShellNumber(7, 461, 594, 62, ink);
        p.Text("7", 640, 632, 100, ink, by: Writing.OldHand);
        p.Line(360, 676, 900, 670, ink, 4);
        p.Text("8.4.", 440, 764, 66, ink, by: Writing.OldHand);
        StoreSigns.Paint(p, "honeypot", 556, 742, 82, ink);
        p.Line(Paths.Parse("M620 744L676 744M660 730L678 744L660 758"), ink, 5);
        p.Text("9.4.", 746, 764, 66, ink, by: Writing.OldHand);
        p.Line(Paths.Parse("M808 706L880 702L882 750L810 754ZM844 752L846 790M824 740L866 714"), ink, 5);
    }
}

/// <summary>What was in the jars, as Father drew it.</summary>
internal static class StoreSigns
{
    /// <summary>
    /// Drawn in a box of 512 by 512, the size that Paint and Raise divide by. A name found here
    /// wins over Icons; bee, chili-pepper and honeypot are not here and come from there.
    /// </summary>
    private static readonly Dictionary<string, string> Own = new()
    {
        ["fish"] = "M40 256C120 130 290 130 370 236L470 150L470 362L370 276C290 382 120 382 40 256Z",
        ["cob"] = Cob(),
        ["bean"] = "M150 60C260 10 410 100 420 250C430 410 300 500 205 455C125 415 160 335 212 298C252 268 240 232 190 215C85 185 70 100 150 60Z",
        ["cocoa"] = "M256 30C312 130 312 400 256 500C200 400 200 130 256 30ZM226 44C108 96 60 340 214 486C166 380 162 150 226 44ZM286 44C404 96 452 340 298 486C346 380 350 150 286 44Z",
    };

    /// <summary>Kernels in rows, between two leaves.</summary>
    private static string Cob()
    {
        // Three kernels to a row and seven rows: the last lands at X = 187 + 94 = 281 and Y = 64 +
        // 294 = 358. The steps of 47 and 49 leave a thin gap between them.
        var kernels = Enumerable.Range(0, 21).Select(i => (X: 187 + i % 3 * 47, Y: 64 + i / 3 * 49)).Select(at => $"M{at.X} {at.Y}L{at.X + 42} {at.Y}L{at.X + 42} {at.Y + 43}L{at.X} {at.Y + 43}Z");
        return string.Concat(kernels) + "M212 58C216 10 300 10 304 58ZM252 500C110 480 60 330 120 180C140 330 180 420 252 440ZM262 500C404 480 454 330 394 180C374 330 334 420 262 440Z";
    }

    public static void Paint(Painter p, string sign, float x, float y, float size, SKColor ink)
    {
        // x and y name the middle, so the corner lies half a size up and left: 96 at 440, 150
        // starts at 392, 102, with a scale of 0.1875.
        using var there = p.At(x - size / 2, y - size / 2, 0, size / 512);
        using var outline = OutlineOf(sign);
        p.Fill(outline, ink);
    }

    /// <summary>The same of clay, about its middle.</summary>
    public static void Raise(Clay c, string sign, float size, Material m)
    {
        using var there = c.At(-size / 2, -size / 2, 0, scale: size / 512);
        using var outline = OutlineOf(sign);
        c.Cut(m, Letters.Outline(outline), 80, 5);
    }

    private static SKPath OutlineOf(string sign) => Paths.Parse(Own.TryGetValue(sign, out var own) ? own : Icons.OutlineOf(sign));
}
