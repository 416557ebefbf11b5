/*
 * Sets up the glass case that holds the book, behind glass, velvet and two pairs of shutters.
 * AtGlassCase handles velvet and glass itself, in that order, and returns the shutters, so that
 * the caller can open them as the mirrors are placed. The other places it is given keep the
 * treasury's picture of the case in step.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    /// <summary>Two pairs of shutters keep it dark: one for each mirror that is missing.</summary>
    private List<Thing> AtGlassCase(Thing onCushion, Place uncovered, Place inTheCase)
    {
        var display = ZoomShot(16, treasury.Area("glass case", 838, 484, 236, 256), GlassCase.Ground);
        var show = StepsIn(18, display, inOrder: true);
        display.Collectable(Book, GlassCase.BookInTheCase).Hides(onCushion);
        // Parts are added from the back to the front, as they lie in the case: book, glass,
        // velvet, shutters.
        var glass = display.Part(GlassCase.GlassOfTheCase).Touchable();
        var velvet = display.Part(GlassCase.VelvetBeforeTheGlass);
        // The velvet is also shown small in the treasury, so pulling it away here uncovers the
        // case there.
        inTheCase.FromAfar(842, 485, width: 228, velvet);
        show.Click(velvet).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(velvet)).Shows(uncovered);
        show.Drop(GlassKey, SKRectI.Create(900, 270, 230, 230)).Says(Line(15)).Sounds(HouseSounds.GlassClink)
            .Plays(0.9f, clip => clip.Vanish(glass, 0.3f));
        // ToList creates both pairs at once. Left lazy, the query would add new shutters each time
        // it was walked through.
        return new[] { 0, 1 }.Select(_ => display.Part(GlassCase.ShuttersOfTheCase).Says(Line(14))).ToList();
    }
}

/// <summary>Shutters, velvet, glass, and a thin book. In the dark it sleeps.</summary>
internal sealed class GlassCase() : SmallSet(LibraryLight.Treasury, centimetre: 12.4f, above: 8, far: 150)
{
    private static readonly GlassCase View = new();
    public static Painting Ground { get; } = View.Background("glass-case");
    public static Painting BookInTheCase { get; } = View.Part("book-in-the-case");
    public static Painting GlassOfTheCase { get; } = View.Part("glass-of-the-case");
    public static Painting VelvetBeforeTheGlass { get; } = View.Part("velvet-before-the-glass");
    public static Painting ShuttersOfTheCase { get; } = View.Part("shutters-of-the-case");

    protected override void Behind(Painter p) => p.Blurred(TreasuryRoom.Ground, -1660, -1000, 2.4f);

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.CaseOpen, 0, 79, -14);
        set.Apart("book-in-the-case", LibraryFinds.Book, 1, 18, -6, turn: -8, nod: -46, roll: -6, scale: 1.16f);
        set.Apart("glass-of-the-case", LibraryFurniture.Pane, 0, 79, -14);
        set.Apart("velvet-before-the-glass", LibraryFurniture.VelvetBeforeCase, 0, 79, -14);
        set.Apart("shutters-of-the-case", LibraryFurniture.Shutters, 0, 79, -14);
    }
}
