/*
 * Paints four close-ups of the records room: a desk, a gap in a shelf, a steel box and a film
 * hatch. In all four, Arrange paints what stays put with OnBack and registers what can come or go
 * with Apart, under a name of its own. Box lid and hatch mouth are drawn by RecordsRoom, so a
 * change there shows here too. Capsule is the one helper, and other views can use it to draw the
 * same capsule at another size.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Content.Pell1.Level07.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07.CloseUps;

/// <summary>A clerk's desk: blotter, stamp, and a card in a sleeve.</summary>
internal sealed class ClerkDesk() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Mahogany.Lit(0.08f), 220, length: 3000);
            p.Form(new SKRect(230, 150, 1030, 730), Material.Leather.Of(new(52, 96, 82)), 24);
            p.Form(new SKRect(280, 200, 980, 680), Material.Parchment.Of(new(226, 222, 200)), 6);
            p.Put(RecordsRoom.Stamp, 1130, 420, 230, Footing.Lying);
            p.Put("pencil", 140, 640, 210, Footing.Lying);
            p.Later(q => q.Glow(300, 60, 560, new(255, 214, 130), 0.16f));
        });
        // The with expression turns a copy, so the shared card in ClinicItems stays straight for
        // whoever else draws it.
        s.Apart("desk-row-card", p => p.Put(ClinicItems.RowCard with { Turn = -7 }, 620, 580, 300, Footing.Lying));
    }
}

/// <summary>What the shelf has hidden: a card on a hook.</summary>
internal sealed class Gap() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.ShelfGround(Whole, Material.Steel.Of(new(110, 122, 126)), 2);
            // The two rows end at x = 420 and begin again at x = 860, which leaves the middle free
            // for the hook and its card.
            p.Row(new SKRect(80, 60, 420, 360), 0.7f);
            p.Row(new SKRect(860, 470, 1180, 790), 0.8f);
            p.Hook(640, 440, 46);
        });
        s.Apart("gap-column-card", p =>
        {
            // The string starts at 640, 486, just where the hook ends (440 + 46). Move the hook
            // and the string has to follow.
            p.Strand("M640 486C610 520 580 540 566 580", new(214, 178, 110), 8);
            p.Put(ClinicItems.ColumnCard with { Turn = 6 }, 690, 770, 250, Footing.Hanging);
        });
    }
}

/// <summary>A steel box: nine signs on its lid, and the film of April in it.</summary>
internal sealed class SteelBox() : CloseUp(ClinicLight.Records)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Steel.Of(new(96, 106, 112)));
            p.Plate(new SKRect(130, 40, 1130, 820), ClinicLight.Steel, 40, 14);
            var inside = new SKRect(210, 120, 1050, 740);
            p.Shape(inside, Material.Velvet.Of(new(48, 84, 88)), 16);
            p.Hollow(inside, 60, 16);
        });
        s.Apart("box-film", p => p.Put(ClinicItems.Film, 630, 650, 430, Footing.Lying));
        // The lid is 30 wider on either side and 20 higher at top and bottom than the plate in the
        // background, so it covers box and film when it lies over them.
        s.Apart("box-lid", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840)));
    }
}

/// <summary>A hatch for films, and the tubes behind it.</summary>
internal sealed class Hatch() : CloseUp(ClinicLight.Records)
{
    /// <summary>
    /// Create takes a width and a height, so this reaches to 930, 680, unlike the SKRect
    /// constructors around it, which take right and bottom.
    /// </summary>
    public static readonly SKRectI Mouth = SKRectI.Create(330, 210, 600, 470);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ClinicLight.Enamelled(new(124, 142, 134)));
            RecordsRoom.Mouth(p, new SKRect(250, 20, 1010, 820), isFed: false);
        });
        s.Apart("hatch-film", p => p.Put(ClinicItems.Film, 630, 650, 330, Footing.Free));
        s.Apart("hatch-capsule", p =>
        {
            // Repaints the mouth in the same rect as the background does, so the fed one covers
            // the empty one exactly. Change both rects together.
            RecordsRoom.Mouth(p, new SKRect(250, 20, 1010, 820), isFed: true);
            // The radius of 120 is half the tube's height of 240, which makes its ends full half
            // circles.
            using (var tube = Paths.Box(new SKRect(420, 300, 840, 540), 120))
            {
                p.Fill(tube, new(40, 48, 66));
                p.Hollow(tube, 30);
            }
            Capsule(p, 630, 420, 3.2f);
            // The same outline once more, as the first is disposed by now. The glass must come
            // after the capsule, so that its sheen lies over it.
            using var glass = Paths.Box(new SKRect(420, 300, 840, 540), 120);
            p.Blend(glass, new SKPoint(0, 300), new SKPoint(0, 540), new(255, 255, 255, 90), new(255, 255, 255, 8), new(255, 255, 255, 40));
            p.Line(glass, Material.Brass.Color, 16);
        });
    }

    /// <summary>A film in a felt-lined capsule.</summary>
    internal static void Capsule(Painter p, float x, float y, float scale)
    {
        // What follows is drawn around 0, 0 and then moved and scaled. At 3.2 the body of 96 by 54
        // comes out about 307 by 173, which fits the tube of 420 by 240.
        using var place = p.At(x, y, 0, scale);
        p.Form(Paths.Rect(-48, -27, 96, 54), Material.Brass.Lit(0.06f), 26);
        p.Form(Paths.Rect(-24, -29, 48, 58), ClinicLight.Steel.Lit(0.2f), 8);
        p.Text("04", 0, 12, 30, new(60, 54, 74));
    }
}
