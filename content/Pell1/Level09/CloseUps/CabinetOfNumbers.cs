/*
 * Paints a cabinet of files with a shutter and a board of geese before it. OnBack draws the
 * cabinet and thirteen files; Apart receives the two remaining files, a shadow, a file held close
 * and two states of the geese, each under its own name. Back draws one file from its number, and
 * GeeseOn draws the board with four geese for a chosen pond. Inside is the common frame from which
 * files, shutter and board are placed.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A shutter with three ponds, and sixty files behind it.</summary>
internal sealed class CabinetOfNumbers() : CloseUp(VillaLight.Archive)
{
    public static readonly SKRect Inside = new(90, 110, 1170, 790);

    /// <summary>Signs on the backs. The tenth has a feather.</summary>
    private static readonly string[] Signs = ["drop", "snail", "oak-leaf", "sun", "key", "clover", "horseshoe", "anchor", "top-hat", "feather", "ringing-bell", "umbrella", "candle-flame", "spoon", "goose"];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Plate(Whole.Shrink(-20), ArchiveThings.Grey.Lit(-0.1f), 12, 10);
            p.Plate(Paths.Rect(500, 24, 260, 64), Material.Brass, 10, 5);
            p.Text("1 – 60", 630, 74, 50, new(66, 52, 84));
            p.Fill(Inside, new(30, 34, 64), 6);
            // Numbers 9 and 14 are passed over here and handed to Apart below, so they can be
            // missing from the row. Their gaps remain, because Back places by number.
            for (var i = 0; i < Signs.Length; i++)
                if (i is not 9 and not 14)
                    Back(p, i);
            p.Hollow(Inside, 40, 6);
            p.Form(Paths.Rect(Inside.Left - 20, Inside.Bottom - 14, Inside.Width + 40, 40), ArchiveThings.Grey, 8);
        });
        s.Apart("file-48-in-the-row", p => Back(p, 9));
        s.Apart("row-in-shadow", p => p.Fill(Inside.Shrink(4), new SKColor(16, 16, 44).Fade(0.62f), 6));
        s.Apart("file-48-held", p => p.Put(new Prop(VillaThings.File48), 630, 780, 640, Footing.Free));
        s.Apart("fat-file", p => Back(p, 14));
        s.Apart("pond-shutter", p =>
        {
            p.Slats(Inside, ArchiveThings.Grey.Lit(0.04f), 52);
            GeeseOn(p, pond: 2);
        });
        s.Apart("geese-as-found", p => GeeseOn(p, pond: 0));
    }

    /// <summary>
    /// Each pond owns four places in a row: pond 0 takes 0 to 3, pond 2 takes 8 to 11. The plate is
    /// copied before the geese, so each state brings its own board. Plate and places must share the
    /// factor 0.7.
    /// </summary>
    private static void GeeseOn(Painter p, int pond)
    {
        var corner = new SKPoint(Inside.Left + 100, Inside.Top + 40);
        p.Copy(Boards.GeeseFlySouth.SmallPlate, corner.X, corner.Y, 0.7f);
        for (var i = 0; i < 4; i++)
        {
            var place = Boards.GeeseFlySouth.PlaceOf(pond * 4 + i);
            p.Put(new Prop(Geese.Flying) { Turn = 90 * (i + 1) }, corner.X + place.X * 0.7f, corner.Y + place.Y * 0.7f + 33, 66, Footing.Free);
        }
    }

    private static void Back(Painter p, int number)
    {
        var (width, isFat) = (62f, number == 14);
        var x = Inside.Left + 12 + number * 66;
        var r = Paths.Rect(x, Inside.Top + 60 + number * 37 % 50, isFat ? 122 : width, 600);
        var card = number == 9 ? new SKColor(186, 190, 198) : ArchiveThings.FileColours[number % ArchiveThings.FileColours.Length];
        p.Form(r with { Bottom = Inside.Bottom - 12 }, new(card, Grain.Paper), 10, upright: true);
        p.Fill(Paths.Rect(r.Left + 7, r.Top + 60, r.Width - 14, r.Width), new(244, 238, 222), 6);
        p.Print($"game-icons:{Signs[number]}", r.MidX, r.Top + 60 + r.Width / 2, r.Width * 0.74f, new(80, 62, 88));
        foreach (var y in new[] { 30f, 560 })
            p.Line(r.Left + 5, r.Top + y, r.Right - 5, r.Top + y, card.Lit(-0.4f), 4);
    }
}
