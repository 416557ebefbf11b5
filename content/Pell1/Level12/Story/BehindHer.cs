/*
 * Paints one picture in two settings, between drying prints and before shelves, from a single
 * Furnish that asks isAmongBooks for the colours, the back wall and the ending of the part names.
 * View and AmongBooks are the two rooms, and each public painting is taken from one of them. Miss
 * Quill is painted twice at the same spot, dimmed in the background and lit as a part to lay over
 * it, so she comes to light without moving. Velmira is two parts that differ in her turn alone,
 * made to be swapped.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Velmira, a bell, and between two drying prints, or before shelves, somebody who has always been part of the
/// picture.</summary>
internal sealed class BehindHer(bool isAmongBooks) : Room
{
    /// <summary>
    /// Static initialisers run from top to bottom, so both rooms must stand above the paintings
    /// that call them. Moved below, View would still be null when Ground is filled.
    /// </summary>
    private static readonly BehindHer View = new(isAmongBooks: false), AmongBooks = new(isAmongBooks: true);
    public static Painting Ground { get; } = View.Background("behind-her");
    public static Painting MissQuillInTheLight { get; } = View.Part("miss-quill-in-the-light");
    public static Painting VelmiraLooksLeft { get; } = View.Part("velmira-looks-left");
    public static Painting VelmiraLooksRight { get; } = View.Part("velmira-looks-right");
    public static Painting GroundAmongBooks { get; } = AmongBooks.Background("behind-her-among-books");
    public static Painting MissQuillInTheLightAmongBooks { get; } =
        AmongBooks.Part("miss-quill-in-the-light-among-books");
    public static Painting VelmiraLooksLeftAmongBooks { get; } =
        AmongBooks.Part("velmira-looks-left-among-books");
    public static Painting VelmiraLooksRightAmongBooks { get; } =
        AmongBooks.Part("velmira-looks-right-among-books");
    public static Painting SlipOfPaper { get; } = View.Part("slip-of-paper");
    public static Painting SlipOfPaperAmongBooks { get; } =
        AmongBooks.Part("slip-of-paper-among-books");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } =
        new(isAmongBooks ? new SKColor(12, 40, 54) : new SKColor(54, 0, 22), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.6f);

    protected override void Furnish(Scenery s)
    {
        // Ends each part name below, and the names must come out as the properties above ask for
        // them: "slip-of-paper" without books, "slip-of-paper-among-books" with them.
        var where = isAmongBooks ? "-among-books" : "";
        s.Ambient = isAmongBooks ? (new(190, 196, 196), new(172, 172, 172)) : (new(226, 140, 126), new(196, 112, 106));
        s.Lamp(1500, 140, 400, isAmongBooks ? new(255, 206, 130) : new(255, 92, 70), 0.8f, reach: 700, size: 80);
        // Whoever speaks has light on his face.
        s.Lamp(1040, 260, 760, new(255, 226, 200), 1.1f, reach: 620, size: 80);
        s.OnBack(isAmongBooks ? Shelves : WetPrints);
        s.ApartBehind($"miss-quill-in-the-light{where}", () => s.OnBack(p =>
        {
            Quill(p, isLit: true);
            p.Later(q => q.Glow(660, 420, 380, new(112, 214, 152), 0.35f));
        }));
        s.ApartBehind($"velmira-looks-left{where}", () => s.OnBack(p => Velmira(p, turn: -20)));
        s.ApartBehind($"velmira-looks-right{where}", () => s.OnBack(p => Velmira(p, turn: 20)));
        s.OnBack(p =>
        {
            p.Form(new SKRect(-20, 960, 1940, 1100), Material.Walnut.Lit(0.1f), 10);
            p.Put(LibraryFinds.DeskBell, 1680, 1010, 220);
        });
        s.Apart($"slip-of-paper{where}",
            p => p.Form("M806 236L1128 228L1136 500L798 510Z", Material.Parchment.Of(new(250, 242, 220)), 6, 18));
    }

    private static void WetPrints(Painter p)
    {
        p.Shape(new SKRect(0, 0, 1920, 1080), Material.Plaster.Of(new(120, 84, 88)), depth: 0.8f);
        p.Line(Paths.Parse("M-20 130C500 210 1300 210 1940 110"), new(236, 190, 170), 8);
        Print(p, 150, 170, "game-icons:lighthouse", -3);
        // She comes after the first print and before the other two, so those can hang over her.
        // Her shade spans x 420 to 860: it darkens the edge of the first print, which ends near
        // 450, and leaves the one at 820 bright because that is painted later.
        Quill(p, isLit: false);
        Print(p, 820, 190, "game-icons:cat", 2);
        Print(p, 1400, 174, "game-icons:sailboat", -2);
        using (p.At(1520, 10, 0, 1.1f))
            DarkroomThings.RedLamp(p);
    }

    private static void Shelves(Painter p)
    {
        p.Shape(new SKRect(0, 0, 1920, 1080), Material.Walnut.Lit(-0.3f));
        for (var i = 0; i < 4; i++)
        {
            // 236 of shelf and 24 of board make up the step of 260, so no gap shows between rows:
            // the first runs from -60 to 176, its board to 200, where the second begins.
            var shelf = Paths.Rect(-20, i * 260 - 60, 1960, 236);
            p.Blend(shelf, new(26, 18, 30), new(64, 42, 40));
            p.Row(shelf);
            p.Moulding(Paths.Rect(-20, shelf.Bottom, 1960, 24), Material.Walnut.Lit(0.08f));
        }
        Quill(p, isLit: false);
    }

    /// <summary>She stands half a step behind, and has stood there all the time.</summary>
    private static void Quill(Painter p, bool isLit)
    {
        p.PutAt(Puppets.MissQuill.Standing.Seen(16), 640, 1370, 7.2f, Footing.Free);
        if (isLit)
        {
            // Moves the origin to her belt, because KeyRing draws around zero. The early return
            // keeps the shade off the lit figure.
            using var belt = p.At(652, 790, 0, 1.3f);
            KeyRing(p);
            return;
        }
        // Nobody looks twice into this corner.
        using var shade = Paths.Oval(new SKRect(420, 100, 860, 1300));
        p.SoftFill(shade, Tone.Shade.Fade(0.8f), 60);
    }

    private static void Velmira(Painter p, float turn) =>
        p.PutAt(Puppets.Velmira.In(Pose.Standing with { Face = Expression.Of(Feeling.Surprised) with { Gape = 0, Smile = 0.9f } }).Seen(turn), 1330, 1930, 10.4f, Footing.Free);

    private static void Print(Painter p, float x, float y, string sign, float turn)
    {
        using var place = p.At(x, y, turn);
        p.Plate(new SKRect(0, 0, 300, 390), Material.Parchment.Of(new(246, 230, 220)), 4, 5);
        var picture = new SKRect(24, 24, 276, 310);
        p.Blend(picture, new(180, 166, 164), new(92, 76, 86));
        p.Print(sign, picture.MidX, picture.MidY, 180, new(44, 30, 44));
        // The peg is centred at 150, half the width of the print, and reaches from 30 above its
        // edge to 32 below. It comes last, to lie over both the paper and the line.
        p.Form(Paths.Rect(132, -30, 36, 62), Material.Oak.Lit(0.1f), 6, upright: true);
    }

    /// <summary>Forty keys. All of them have been there all day.</summary>
    private static void KeyRing(Painter p)
    {
        // Nine keys fan out evenly from i = 4: the middle one is put at 0, 110 and the outer ones
        // at -36, 86 and 36, 86, with turns from 58 to 122. Keys 0, 3 and 6 are brass.
        for (var i = 0; i < 9; i++)
            p.Put(new Prop(Keys.Old(i % 3 == 0 ? Material.Brass : Material.Steel)) { Turn = 58 + i * 8 }, (i - 4) * 9,
                110 - MathF.Abs(i - 4) * 6, 36, Footing.Free);
        p.MetalRing(0, 0, 34, 26, Material.Brass);
    }
}
