/*
 * Gives the desk drawer its close-up and the clicks that belong to it. AtDeskDrawer opens the view
 * from a patch of the laboratory, gives four painted things a line to say, and makes the matches
 * collectable. DeskDrawer builds what is seen there. A name given to Detail comes back in Build
 * under Named, and one given to Part under Apart, so the two spellings have to stay the same.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtDeskDrawer()
    {
        var drawer = ZoomShot(35, laboratory.Area("desk drawer", 440, 572, 220, 110), DeskDrawer.Ground);
        drawer.Area(DeskDrawer.NoStamps).Says("Pell_L16_NoStamps");
        drawer.Area(DeskDrawer.Letter).Says("Pell_L16_LetterInTheDrawer");
        drawer.Area(DeskDrawer.Glasses).Says("Pell_L16_Glasses");
        drawer.Area(DeskDrawer.Watch).Says("Pell_L16_SlowWatch");
        drawer.Collectable(Matches, DeskDrawer.MatchesInTheDrawer);
    }
}

/// <summary>Everything for seven letters, but no stamps. They have been torn out, and he must have counted them.</summary>
internal sealed class DeskDrawer() : SmallSet(LabLight.Cabin, centimetre: 16, above: 62, far: 120)
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View has to stay above the paintings: below
    /// them it would still be null when they ask it for a picture.
    /// </summary>
    private static readonly DeskDrawer View = new();
    public static Painting Ground { get; } = View.Background("desk-drawer");
    public static Painting NoStamps { get; } = View.Detail("sheet-without-stamps");
    public static Painting Letter { get; } = View.Detail("letter-to-the-cook");
    public static Painting Glasses { get; } = View.Detail("glasses-in-the-drawer");
    public static Painting Watch { get; } = View.Detail("slow-watch");
    public static Painting MatchesInTheDrawer { get; } = View.Part("matches-in-the-drawer");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 545, 640);

    protected override void Build(Set set)
    {
        set.Box(LabFurniture.Wood, 0, 10, 0, 64, 40, 12, 1.8f, new(new(92, 60, 88), Grain.Cloth));
        set.Named("sheet-without-stamps", Sheet, -17, 8.4f, -3, 9);
        set.Put(Set.Lying(Finds.FountainPen, 78), 12, 8.4f, 14, scale: 0.62f);
        set.Named("letter-to-the-cook", Finds.Envelope, 24, 9, -9, 12, -80, scale: 0.9f);
        set.Named("glasses-in-the-drawer", Set.Lying(Finds.Spectacles, -14), 21, 8.4f, 5, scale: 0.9f);
        set.Named("slow-watch", Finds.PocketWatch, 1, 8, -12, 10, -70, scale: 0.8f);
        set.Put(Set.Lying(Finds.Pencil, 100), -14, 8.4f, 15, scale: 0.5f);
        set.Put(Finds.Yarn, -1, 9, 12, scale: 0.4f);
        set.Apart("matches-in-the-drawer", Set.Lying(LabFinds.Matches, -12), 6, 8.6f, 0, scale: 1.1f);
    }

    /// <summary>Only the edge is left, and nine holes.</summary>
    private static Sculpture Sheet { get; } = new(c =>
    {
        Material paper = new(new(238, 234, 220), Grain.Paper, 1, 0.4f);
        // Four bars each way leave three gaps each way, hence the nine holes. The upright ones
        // stand at -10.5, -3.5, 3.5 and 10.5 and are 1 wide, so a hole is 6 wide.
        for (var i = 0; i < 4; i++)
        {
            c.Block(paper, new(-10.5f + i * 7, -0.3f, 0), new(1, 0.4f, 23), 0.1f);
            c.Block(paper, new(0, -0.3f, -11 + i * 7.3f), new(22, 0.4f, 1), 0.1f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(paper, new(side * 12, -0.3f, 0), new(3, 0.4f, 26), 0.1f);
            c.Block(paper, new(0, -0.3f, side * 12.4f), new(27, 0.4f, 3), 0.1f);
        }
        // The nod of -90 lays the writing down flat, on the margin that runs round z 12.4.
        using var price = c.At(0, -0.5f, 13.2f, 0, -90);
        c.Raise(new(new SKColor(60, 84, 132), Grain.None), "FIRST CLASS", default, 2.2f, 0.3f);
    });
}
