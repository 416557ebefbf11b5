/*
 * Sets up the log book puzzle and builds its near view. The tiny key, dropped on the shut book,
 * uncovers a page with the other half of the song, swaps the shut book for the open one in the
 * room, and shows the pencil notes in the songbook. AtLogBook reads pencilNotes, which
 * AtMusicStand assigns, so AtMusicStand has to run first. In the view the open book belongs to the
 * background, while the loose page and the shut book are parts of their own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtLogBook()
    {
        var (farShut, farOpen) = (library.Part(LibraryRoom.LogShut), library.Part(LibraryRoom.LogOpen).Hidden());
        var log = ZoomShot(20, library.Area("log-book", 1072, 488, 170, 240), LogBookView.Ground);
        var read = StepsIn(7, log);
        log.Trigger.SaysAfterwards("Pell_L15_LogIsRead");
        // Hidden until the key has turned. The songbook itself is refused here, with a line of its
        // own.
        var page = log.Part(LogBookView.Page).Says("Pell_L15_LogIsRead").Refuses(Line(63), Songbook).Hidden();
        var shut = log.Part(LogBookView.Shut);
        // The page is shown before the cover vanishes, so it already lies there when the book
        // opens. The far parts change as well, or the room would still show a shut book.
        read.Drop(TinyKey, LogBookView.Shut).Says(Line(26)).Sounds(HouseSounds.KeyInLock).Plays(1.4f, clip => clip.Show(page).Vanish(shut, 0.9f, 1.3f)).Hides(farShut).Shows(pencilNotes, farOpen).Completed.Says(Line(16));
    }
}

/// <summary>On its chain. Inside, the weather of a whole year: wind, rain, quiet.</summary>
internal sealed class LogBookView() : LibraryView(1165, 560, centimetre: 13.6f, above: 50, far: 140)
{
    /// <summary>
    /// Must stay above the paintings: static initialisers run in the order of the text, and they
    /// call into View. Their names have to match those given in Build.
    /// </summary>
    private static readonly LogBookView View = new();
    public static Painting Ground { get; } = View.Background("log-book");
    public static Painting Shut { get; } = View.Part("log-book-shut");
    public static Painting Page { get; } = View.Part("other-half-of-the-song");

    protected override void Build(Set set)
    {
        set.Boards(LibraryFurniture.Wood.Lit(0.08f), 0, 10, 0, 84, 56, 4, 3);
        set.Shape(c =>
        {
            c.Block(LibraryFurniture.Wood, new(0, 7, 28.4f), new(84, 7, 3), 1);
            c.Chain(LibraryThings.Gold, 1.5f, new(-30, 8, -18), new(-38, 8, -4), new(-39, 8.4f, 12), new(-34, 8.4f, 22), new(-40, 20, 34));
            c.Block(LibraryThings.RedLeather, new(0, 9, 0), new(62, 1.6f, 42), 0.6f);
            foreach (var side in new[] { -1, 1 })
                c.Block(Makings.Paper.Lit(side * 0.04f), new(side * 14.6f, 6.8f, 0), new(29, 3.4f, 39), 0.9f);
            // Lays an upright drawing flat on the left page: its y now runs towards the viewer,
            // and its z points up from the paper.
            using var left = c.At(-14.6f, 5, 0, nod: -90);
            // Fifteen days in five rows of three, numbered from 0 to 14.
            for (var row = 0; row < 5; row++)
                for (var i = 0; i < 3; i++)
                    Weather(c, new(i * 8.4f - 8.4f, row * 7 - 14, 0.2f), row * 3 + i);
        });
        set.Put(Finds.Candlestick, 37, 9, -17, scale: 0.66f);
        set.Apart("other-half-of-the-song", new(c =>
        {
            using var page = c.At(15, 4.6f, 0, nod: -90);
            c.Cut(Makings.Paper.Lit(0.12f), "M-12.6 13L12.6 13L12.6 -13L-12.6 -13L-14.4 -8L-12.2 -4L-14.2 0L-11.8 4L-14.4 8Z", 0.8f, 0.2f);
            using var print = c.At(0, 0, 0.8f);
            // The last two notes of the song, "f" and "e", which follow the three printed in the
            // songbook.
            SongbookPanel.Song(c, Makings.Dark, 23, 3, 2, clef: false);
        }), 0, 0, 0);
        // At 62 by 45 it is as wide as the open book and a little deeper, because it has to hide
        // that book and the page until it vanishes.
        set.Apart("log-book-shut", new(c =>
        {
            c.Block(Makings.Paper, new(0, 4, 0), new(57, 9, 41), 0.9f);
            c.Block(LibraryThings.RedLeather, new(0, -1.4f, 0), new(62, 2.2f, 45), 0.9f);
            c.Block(LibraryThings.RedLeather, new(-30, 4, 0), new(3, 11, 45), 1.3f);
            foreach (var x in new[] { -26f, 27 })
                foreach (var z in new[] { -18f, 18 })
                    c.Block(LibraryThings.Gold, new(x, -2, z), new(8, 1.8f, 8), 0.7f);
            using (c.At(-4, -2.8f, 0, nod: -90, scale: 0.16f))
            {
                c.Cut(LibraryThings.Gold, "M0 -60L12 -12L60 0L12 12L0 60L-12 12L-60 0L-12 -12Z", 6, 1);
                // The same star again, smaller and turned by 45 degrees, so its points fall
                // between those of the first.
                using (c.At(0, 0, 2, roll: 45, scale: 0.62f))
                    c.Cut(LibraryThings.Gold.Lit(-0.2f), "M0 -60L12 -12L60 0L12 12L0 60L-12 12L-60 0L-12 -12Z", 6, 1);
            }
            c.Block(LibraryThings.Gold, new(22, -3.4f, 0), new(22, 2, 9), 0.7f);
            c.Block(LibraryThings.Gold.Lit(0.1f), new(29, -4.4f, 0), new(11, 3.4f, 13), 1);
            // A round hole and a slot make the keyhole, sunk into the top of the lock at -6.1.
            c.Ball(Makings.Dark, new(29, -6, -1), new Vector3(1.2f, 0.5f, 1.2f));
            c.Block(Makings.Dark, new(29, -6, 1), new(0.9f, 0.9f, 3), 0.1f);
        }), 0, 0, 0);
    }

    /// <summary>Cloud after cloud, and one small sun.</summary>
    private static void Weather(Clay c, Vector3 at, int day)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        // Day 10 is the middle one of the fourth row: 3 * 3 + 1. It returns early, so it gets no
        // cloud or rain.
        if (day == 10)
        {
            c.Ball(Makings.Glaze(new(222, 160, 58)), default, new Vector3(1.7f, 1.7f, 0.5f));
            for (var i = 0; i < 8; i++)
                using (c.At(0, 0, 0, roll: i * 45))
                    c.Rod(Makings.Glaze(new(222, 160, 58)), 0.24f, 0.2f, 0, new(0, -2.3f, 0), new(0, -3.1f, 0));
            return;
        }
        var ink = Makings.Glaze(new(74, 92, 120));
        foreach (var (x, size) in new[] { (-1.4f, 1.1f), (0, 1.6f), (1.5f, 1.2f) })
            c.Ball(ink, new(x, -1.2f - size * 0.2f, 0), new Vector3(size, size, 0.4f));
        // Three slanting strokes. Odd days have the longer rain, down to 3 instead of 2.4.
        for (var i = 0; i < 3; i++)
            c.Rod(ink, 0.2f, 0.2f, 0, new(i * 1.5f - 1.2f, 0.8f, 0), new(i * 1.5f - 1.8f, 2.4f + day % 2 * 0.6f, 0));
    }
}
