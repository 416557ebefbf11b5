/*
 * Runs the scene at the small trunk in the store and models its two close-ups. AtSmallTrunk opens
 * SmallTrunkOpen as a zoom; a click on the blanket uncovers the book, and the panel for that book
 * shows OpenBook. Both sets tell StoreNear which point of the store to blur behind them, and shape
 * their clay in Build. A name given to View.Part has to match the one given to set.Apart there. In
 * SmallTrunkOpen a smaller y is higher, in OpenBook it is further up the page.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>The boots behind the cart in an old photo had an owner, and she had a plan.</summary>
    private void AtSmallTrunk()
    {
        // The room has two paintings of the lid. The open one starts hidden until the blanket's
        // step below swaps them, so the room agrees with the close-up afterwards.
        var (shut, open) = (store.Part(StoreRoom.SmallTrunkShut), store.Part(StoreRoom.SmallTrunkOpen).Hidden());
        var trunk = ZoomShot(23, store.Area("small trunk", StoreRoom.SmallAt), SmallTrunkOpen.Ground).Greets(Line(32));
        trunk.Trigger.SaysAfterwards(Line(32));
        trunk.Area("small boots", SmallTrunkOpen.BootsAt).Says("Pell_L25_SmallBoots");
        trunk.Area(SmallTrunkOpen.Apple).Says("Pell_L25_SmallApple");
        var book = trunk.Collectable(Book, SmallTrunkOpen.Book).Hidden();
        var blanket = trunk.Part(SmallTrunkOpen.Blanket);
        // One click changes both views: the book replaces the blanket here, the open lid replaces
        // the shut one in the room. The book is shown within the clip because the blanket lays it
        // bare while it slides; the fade ends at 0.85, before the clip's 0.9.
        StepsIn(22, trunk).Click(blanket).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Show(book).Shift(blanket, -150, 60, 0, 0.8f, Ease.InOutQuad).Fade(blanket, 0, 0.5f, 0.85f)).Hides(blanket, shut).Shows(book, open);

        book.Hides(withoutBook).Shows(withBook);

        var panel = InnerPanel(3, Book, OpenBook.Ground);
        panel.Opened.Calls(script.Solving3Clue);
        panel.Opened.Says(Line(33));
    }
}

/// <summary>Seen from above: a cushion, a blanket with stars, provisions for a long voyage.</summary>
internal sealed class SmallTrunkOpen() : StoreNear(730, 850, centimetre: 12.6f, above: 62, far: 170)
{
    /// <summary>
    /// Has to stay above the paintings: static initialisers run from top to bottom, and View would
    /// still be null for those placed before it.
    /// </summary>
    private static readonly SmallTrunkOpen View = new();
    public static Painting Ground { get; } = View.Background("small-trunk-open");
    public static Painting Book { get; } = View.Part("book-below-the-blanket");
    public static Painting Blanket { get; } = View.Part("blanket-with-stars");
    public static Painting Apple { get; } = View.Detail("apple-for-a-long-voyage", Finds.Apple);

    public static readonly SKRectI BootsAt = SKRectI.Create(880, 330, 190, 270);

    protected override void Build(Set set)
    {
        const float bottom = 12;
        set.Reach = 12;
        set.Boards(StoreClay.Wood, 0, bottom + 4, 0, 240, 150, 4, 9);
        set.Box(StoreClay.Rose.Lit(0.12f), 0, bottom, 0, wide: 82, deep: 50, high: 22, thick: 3, lining: StoreClay.SmallLining);
        set.Shape(c =>
        {
            foreach (var x in AnimalParts.Sides)
                foreach (var z in AnimalParts.Sides)
                    c.Block(Makings.Brass, new(x * 42, bottom - 20, z * 26), new(9, 7, 9), 2.4f);
            for (var i = 0; i < 3; i++)                     // light falls in through what she has drilled
                c.Ball(new(new(255, 226, 190), Grain.None) { Glow = 0.4f }, new(i * 9 - 9, bottom - 12, -24.6f), new Vector3(2, 2, 0.6f));
            Material cushion = new(new(112, 152, 190), Grain.Cloth, 1.3f);
            c.Ball(cushion, new(-25, bottom - 4, -2), new Vector3(14, 6, 19));
            for (var i = 0; i < 3; i++)
                c.Ball(cushion.Lit(-0.3f), new(-25, bottom - 10, i * 11 - 13), new Vector3(1.2f, 0.6f, 1.2f));
            // Corners of the cushion, whose middle is at x -25 and z -2: 12 to either side and 17
            // to front and back. Move them and the buttons along with it.
            foreach (var (x, z) in new[] { (-37f, -19f), (-13, -19), (-37, 15), (-13, 15) })
                c.Ball(UpstairsFinds.Yellow, new(x, bottom - 4, z), 2.2f);
        });
        set.Put(new(c =>
        {
            foreach (var side in AnimalParts.Sides)
                using (c.At(side * 5.4f, 0, side * 1.4f, side * 7 + 6, scale: 0.95f))
                    c.Put(Finds.Boot);
        }), 29, bottom, -2, 8, scale: 0.74f);
        set.Put(Finds.Apple, -34, bottom - 9, -9, scale: 0.75f);
        set.Put(Finds.Sandwich, 32, bottom, 17, 20, scale: 0.7f);
        // The book lies at 11 and the blanket at 9, so the blanket covers it. Both are set apart
        // from the ground because the click moves one and reveals the other.
        set.Apart("book-below-the-blanket", Set.Lying(UpstairsFinds.SelasBook, -9), 2, bottom - 1, 2, scale: 1.2f);
        set.Apart("blanket-with-stars", new(c =>
        {
            Material wool = new(new(72, 84, 150), Grain.Cloth, 1.3f);
            // Seven folds side by side, the first starting at x -17 and the last at 15.4. The
            // remainders lift the odd ones a little, so that the wool looks rumpled.
            for (var i = 0; i < 7; i++)
                c.Rod(wool.Lit(i % 2 * 0.06f), 4.2f, 4.6f, i == 0 ? 0 : 3, new(i * 5.4f - 17, i % 2 * -1.2f, -17), new(i * 5.7f - 19, -1.6f - i * 3 % 2, 0), new(i * 5.2f - 16, i % 2 * -1.4f, 19));
            // The nod of -90 lays a star flat on the wool. Its outline scales with size: for 8 it
            // starts at 0 -4 and has its right tip at 4 -0.96. Invariant keeps the decimal point,
            // since a decimal comma would break the path's numbers.
            foreach (var (x, z, size) in new[] { (-9f, -9f, 6f), (6, -2, 8), (-7, 10, 7), (12, 12, 5.4f), (10, -14, 5) })
                using (c.At(x, -6.4f, z, x * 7, -90))
                    c.Cut(UpstairsFinds.Yellow, FormattableString.Invariant($"M0 {-size / 2}L{size * 0.13f} {-size * 0.15f}L{size / 2} {-size * 0.12f}L{size * 0.2f} {size * 0.1f}L{size * 0.3f} {size / 2}L0 {size * 0.24f}L{-size * 0.3f} {size / 2}L{-size * 0.2f} {size * 0.1f}L{-size / 2} {-size * 0.12f}L{-size * 0.13f} {-size * 0.15f}Z"), 0.9f, 0.2f);
        }), 3, bottom - 3, 1);
    }
}

/// <summary>Seven small pictures below each other, and a ribbon in the middle of the story.</summary>
internal sealed class OpenBook() : StoreNear(730, 850, centimetre: 21, above: 0, far: 300)
{
    public static Painting Ground { get; } = new OpenBook().Background("sela-has-read-so-far");

    protected override void Build(Set set)
    {
        set.Reach = 6;
        set.Shape(c =>
        {
            for (var i = 0; i < 4; i++)
                c.NearBlock(StoreClay.Wood.Lit(i % 2 * 0.04f - 0.12f), new(0, i * 11 - 16.5f, -4), new(66, 10.9f, 4), 0.5f);
            c.Block(new(new(58, 96, 168), Grain.Leather, 1, 0.5f, 0.2f), new(0, -0.8f, -1.2f), new(52, 38.6f, 1.2f), 0.8f);
            // Three sheets on either side, each narrower than the one below. Width and middle
            // shrink together, so the inner edge stays 0.3 from the spine (12.6 - 12.3, then 12.4
            // - 12.1) while the outer edge steps back from 24.9 to 24.1.
            foreach (var side in AnimalParts.Sides)
                for (var page = 0; page < 3; page++)
                    c.Block(UpstairsFinds.Sheet.Lit(page * 0.03f - 0.06f), new(side * (12.6f - page * 0.2f), -0.8f, page * 0.35f - 0.6f), new(24.6f - page * 0.4f, 36.4f, 0.6f), 0.4f);
            c.Rod(UpstairsFinds.Sheet.Lit(-0.4f), 0.3f, 0.3f, 0, new(0, -18.8f, 0.5f), new(0, 17.2f, 0.5f));
            // The left page has room for a whale that somebody has drawn with her own chalk.
            c.Sign(new(new(92, 140, 190), Grain.Stone, 1.2f), "whale-tail", new(-12.6f, -4, 0.4f), 17, 0.3f);
            for (var wave = 0; wave < 3; wave++)
                c.Bend(new(new(92, 140, 190), Grain.Stone, 1.2f), 0.25f, 0.25f, 0, [.. Enumerable.Range(0, 9).Select(i => new Vector3(i * 2.4f - 22, 7.4f + wave * 2.4f + i % 2 * 1.1f, 0.5f))]);
            foreach (var (i, chapter) in Chapters.InTheBook.Index())
            {
                // From the fifth chapter on, 3.2 more leaves room for the ribbon. The fourth is at
                // -2.9 and ends at -0.8, the fifth at 4.6 begins at 2.5, and the ribbon fills 0.35
                // to 2.25.
                var y = -15.8f + i * 4.3f + (i >= 4 ? 3.2f : 0);
                using (c.At(8, y, 0.5f))
                    Chapters.Medallion(c, chapter, 2.1f, Makings.Glaze(new(150, 106, 84)));
                for (var line = 0; line < 2; line++)
                    c.Rod(Makings.Glaze(new(118, 96, 104)), 0.14f, 0.14f, 0, new(12, y - 0.7f + line * 1.5f, 0.5f), new(20.6f - (i * 7 + line * 5) % 5 * 0.9f, y - 0.7f + line * 1.5f, 0.5f));
            }
            // Her ribbon lies right below the fourth.
            c.Block(UpstairsFinds.Yellow, new(12.4f, 1.3f, 0.9f), new(27, 1.9f, 0.4f), 0.2f);
            // The forked end starts at 25.6, inside the ribbon's block that reaches 25.9, and has
            // its edges 0.35 and 2.25, so no seam shows.
            c.Cut(UpstairsFinds.Yellow, "M25.6 0.35L31 0.7L29.6 1.7L31 2.9L25.6 2.25Z", 1.4f, 0.15f);
        });
    }
}
