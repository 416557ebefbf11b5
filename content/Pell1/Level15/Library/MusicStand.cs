/*
 * Sets up the music stand with its songbook, and builds the near view and the panel in which the
 * book is read. Taking the songbook also removes it from the room. The panel shows the first half
 * of the song in print; the second half is a hidden part kept in pencilNotes, which AtLogBook
 * shows when the log is opened. Song draws the notes for both books, so the halves stay in one
 * hand.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Added to the songbook once the other half is found.</summary>
    private Thing pencilNotes = null!;

    private void AtMusicStand()
    {
        var far = library.Part(LibraryRoom.Songbook);
        var stand = ZoomShot(17, library.Area("music stand", 630, 455, 130, 400), MusicStandView.Ground);
        stand.Area(MusicStandView.Violin).Says("Pell_L15_Violin");
        stand.Area(MusicStandView.MusicBox).Says("Pell_L15_MusicBox");
        // The same book exists twice, near and in the room, so taking it here must hide the far
        // one.
        stand.Collectable(Songbook, MusicStandView.Songbook).Hides(far);
        var book = InnerPanel(1, Songbook, SongbookPanel.Ground);
        book.Opened.Calls(script.Solving_SG_14_clue_1_Completed);
        // AtLogBook hands this thing to its own chain of steps, so it must be assigned before that
        // method runs.
        pencilNotes = book.Part(SongbookPanel.OtherHalf).Hidden();
    }
}

/// <summary>Nobody has played here for years. The bow is tied up, to be safe.</summary>
internal sealed class MusicStandView() : LibraryView(710, 560, centimetre: 15, above: 6, far: 150)
{
    /// <summary>
    /// Created before the paintings that call into it, as static initialisers run from top to
    /// bottom; SongbookPanel keeps the same order.
    /// </summary>
    private static readonly MusicStandView View = new();
    public static Painting Ground { get; } = View.Background("music-stand");
    public static Painting Songbook { get; } = View.Part("songbook-on-the-stand");
    public static Painting Violin { get; } = View.Detail("violin-by-the-stand");
    public static Painting MusicBox { get; } = View.Detail("music-box-by-the-stand");

    /// <summary>
    /// The stand is built in front, so the blurred room must not show it a second time.
    /// </summary>
    protected override Painting Room => LibraryRoom.WithoutMusicStand;

    protected override void Build(Set set)
    {
        set.Put(LibraryFurniture.MusicStand, 0, 116, 0, scale: 1.1f);
        // What is Named here is fetched with Detail and stays in the background; what is set Apart
        // is fetched with Part and can be removed.
        set.Named("violin-by-the-stand", Finds.Violin, 30, 40, -20, -14, roll: 10, scale: 1.2f);
        set.Named("music-box-by-the-stand", Finds.MusicBox, -34, 38, -14, turn: 20, scale: 1.1f);
        set.Shape(c => c.Block(LibraryFurniture.Wood, new(0, 40, -16), new(110, 4, 30), 1));
        set.Apart("songbook-on-the-stand", LibraryThings.Songbook, 0, 10.6f, 4, nod: -14, scale: 1.2f);
    }
}

/// <summary>A page that is torn in the middle: a clef and three notes in print. The rest is added in pencil.</summary>
internal sealed class SongbookPanel() : SmallSet(ShipLight.Library, centimetre: 16.4f, above: 84, far: 220)
{
    private static readonly SongbookPanel View = new();
    public static Painting Ground { get; } = View.Background("songbook-panel");
    public static Painting OtherHalf { get; } = View.Part("other-half-in-pencil");

    protected override void Behind(Painter p) => p.Planks(Whole, LibraryFurniture.Wood.Lit(-0.2f), 215, length: 4000);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(LibraryThings.RedLeather, new(0, 3, 0), new(68, 1.6f, 46), 0.8f);
            c.Block(Makings.Paper.Lit(-0.08f), new(-16, 1.8f, 0), new(31, 1.4f, 42), 0.5f);
            using var page = c.At(-16, 1, 0, nod: -90);
            c.Cut(Makings.Paper, "M-15 20.6L12.6 20.6L14.6 16L11.8 12L14.8 8L12 4L14.4 0L11.6 -4L14.6 -8L12 -12L14.4 -16L12 -20.6L-15 -20.6Z", 0.9f, 0.2f);
            using var print = c.At(-1.4f, 0, 0.9f);
            // Notes 0 to 2, "a", "d" and "e". The pencilled half goes on at 3, so a longer song
            // needs new numbers here, there and in the log book.
            Song(c, Makings.Dark, 25.6f, 0, 3, clef: true);
            foreach (var (y, wide) in new[] { (-16f, 16f), (15, 20), (18, 15) })                               // "to be whispered"
                c.Rod(Makings.Dark, 0.26f, 0.26f, 0, new(-wide / 2, y, 0), new(wide / 2, y, 0));
        });
        set.Apart("other-half-in-pencil", new(c =>
        {
            // At 0.6 it lies higher than the slip at 2, and covers most of it once it is shown.
            using var page = c.At(15, 0.6f, 0, nod: -90);
            c.Cut(Makings.Paper.Lit(0.1f), "M-12.6 13L14 13L14 -13L-12.6 -13L-15.4 -8L-12.8 -4L-15.2 0L-12.4 4L-15.4 8Z", 0.8f, 0.2f);
            using var pencil = c.At(0.6f, 0, 0.8f);
            Song(c, new(new(92, 92, 110), Grain.None), 26, 3, 2, clef: false);
        }), 0, 0, 0);
        set.Shape(c =>
        {
            c.Block(Makings.Paper.Lit(-0.16f), new(17, 2, 2), new(17, 1, 23), 0.4f);                            // who has borrowed it, and brought it back
            // The lines end at 19, 21 or 23 in turn, which makes them look written by hand.
            for (var i = 0; i < 5; i++)
                c.Rod(Makings.Glaze(new(150, 60, 56)), 0.3f, 0.3f, 0, new(11, 1.4f, i * 4 - 6), new(19 + i % 3 * 2, 1.4f, i * 4 - 6));
            c.Bend(Makings.Cloth(new(222, 176, 92)), 0.9f, 0.7f, 0, new(0, 1.4f, -22), new(1, 0.4f, 0), new(-1, 0.6f, 20), new(2, 2, 29));
        });
    }

    /// <summary>Some notes of the song on their lines.</summary>
    public static void Song(Clay c, Material ink, float wide, int first, int count, bool clef)
    {
        // first + count must not exceed the length of Notes.Song, which is 5, or the indexing
        // below throws.
        c.Lines(ink, wide);
        if (clef)
            using (c.At(-wide / 2 + 3, 0, 0, scale: 0.86f))
                c.Clef(ink, 0);
        // A clef takes room on the left, so the notes stand closer: three at -3, 3.4 and 9.8.
        // Without one, two notes stand at -6 and 4.
        for (var i = 0; i < count; i++)
            c.Note(ink, Notes.Song[first + i], clef ? i * 6.4f - 3 : i * 10 - 6);
    }
}
