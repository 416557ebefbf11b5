/*
 * Holds the search through the lost property drawer: thirteen things to find in a painted jumble,
 * the coin among them under a china whale. SearchLostThings takes the open drawer from
 * AtLostProperty, ties each painting to its icon and reports progress and the end to the script.
 * LostThings fills the drawer and gives out the paintings by name, and WhaleOnTheCoin paints the
 * whale by itself so that it can roll away. AtLostProperty must have set search before this runs.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_12;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void SearchLostThings()
    {
        var jumble = Search(1, LevelManager_12.SearchDone, search, LostThings.Ground);
        var icons = Level12Paintings.FindIcons;
        // Icon and painting are paired by number, in this order and not in that of the properties
        // below: the needle is declared second but has icon 5. The strings are no guide to the
        // thing either; RemotecollectedHiddengame goes with the mouth organ.
        jumble.Group(
            (LostThings.LostSnowGlobe, icons[0], "BompCollectedHiddenGame"),
            (LostThings.LostMagnifier, icons[1], "GlasscollectedHiddengame"),
            (LostThings.LostMouthOrgan, icons[2], "RemotecollectedHiddengame"),
            (LostThings.LostGlasses, icons[3], "BinacularcollectedHiddengame"),
            (LostThings.LostPeg, icons[4], "PincollectedHiddengame"),
            (LostThings.LostNeedle, icons[5], "oosicollectedHiddengame"));
        // Six things above and seven here make the 13 that LostThings announces as wanted. The
        // coin stands last, which matters for the loop below.
        jumble.Group(
            (LostThings.LostPen, icons[6], "pencollectedHiddengame"),
            (LostThings.LostKnife, icons[7], "KnifecollectedHiddengame"),
            (LostThings.LostBattery, icons[8], "BatterycollectedHiddengame"),
            (LostThings.LostScissors, icons[9], "ScissorcollectedHiddengame"),
            (LostThings.LostBall, icons[10], "Bomb2collectedHiddengame"),
            (LostThings.LostFork, icons[11], "ToolcollectedHiddengame"),
            (LostThings.LostCoin, icons[12], "CoincollectedHiddengame"));
        jumble.Named("Pell_L12_Find_");
        // Leaves out the last hidden object, so a click on that one does not reach
        // BG1HiddenGameCollectingCount. A new thing added after the coin would change which one is
        // left out.
        foreach (var thing in jumble.Manager.HiddenGameObjects.SkipLast(1))
            thing.HiddenGameObject!.Get<PushButton>()!.Clicked.Calls(script.BG1HiddenGameCollectingCount);
        jumble.Riddle(LostThings.LostFork.Name, "Pell_L12_Riddle_0");
        jumble.Riddle(LostThings.LostPeg.Name, "Pell_L12_Riddle_1");
        jumble.Riddle(LostThings.LostGlasses.Name, "Pell_L12_Riddle_2");
        // The whale is placed from the coin's own area, so it follows if the jumble is laid out
        // anew. With a coin centred at (900, 600) and a whale of 300 by 200, its corner comes to
        // (776, 508): centred, then 26 to the right and 8 down.
        var (coin, over) = (LostThings.LostCoin.Area, WhaleOnTheCoin.ChinaWhale);
        var whale = jumble.Part(over, coin.MidX - over.Width / 2 + 26, coin.MidY - over.Height / 2 + 8).Sounds(InterfaceSounds.Coins);        // a money box
        // Turning and sliding both last until 0.9, and the fading sets in at 0.8, so the whale is
        // still rolling when it begins to go.
        StepsOn(9, jumble.Group("whale rolls over")).Automatic().Sounds(InterfaceSounds.Coins)
            .Plays(1.1f, clip => clip.Turn(whale, 170, until: 0.9f)
                .Shift(whale, -190, -90, until: 0.9f).Vanish(whale, 0.8f));
        // The script hears of the end first, and then the close-up is shut.
        jumble.Completed.Calls(script.AfterCompletedHiddenGame).Calls(Hub.ZoomShotManager!.CloseCurrentZoomShot);
        script.hiddengamemanager = jumble.Manager;
    }
}

/// <summary>The drawer from above, in lamplight: years of things that nobody came back for.</summary>
internal sealed class LostThings(int visit = 1) : CrowdedPlace(LibraryLight.ReadingRoom, centimetre: 9.4f, above: 54, wanted: 13, visit)
{
    /// <summary>
    /// Must stay above the paintings, which call on it as they are set. Their names are those given
    /// to Wanted in Fill; change both together.
    /// </summary>
    private static readonly LostThings View = new();
    public static Painting Ground { get; } = View.Background("lost-things");
    public static Painting LostSnowGlobe { get; } = View.Find("lost-snow-globe");
    public static Painting LostNeedle { get; } = View.Find("lost-needle");
    public static Painting LostMagnifier { get; } = View.Find("lost-magnifier");
    public static Painting LostMouthOrgan { get; } = View.Find("lost-mouth-organ");
    public static Painting LostPeg { get; } = View.Find("lost-peg");
    public static Painting LostGlasses { get; } = View.Find("lost-opera-glasses");
    public static Painting LostPen { get; } = View.Find("lost-pen");
    public static Painting LostKnife { get; } = View.Find("lost-knife");
    public static Painting LostBattery { get; } = View.Find("lost-battery");
    public static Painting LostScissors { get; } = View.Find("lost-scissors");
    public static Painting LostBall { get; } = View.Find("lost-ball");
    public static Painting LostFork { get; } = View.Find("lost-fork");
    public static Painting LostCoin { get; } = View.Find("lost-coin");

    protected override Finish Finish { get; } = new(new SKColor(16, 40, 50), Contrast: 0.22f, Bloom: 0.35f, Corners: 0.7f);

    protected override void Fill(Crowd c)
    {
        c.Front(960, 900, z: 85.5f, Desk);
        c.Cloths = [new(62, 104, 96), new(74, 122, 108), new(52, 88, 92)];
        // The big things come first with a place of their own through Laid; the rest are listed
        // without one. Where a sculpture lies here twice, as the books and caps do, the second is
        // dyed and gets another name through Called.
        c.Nest(new SKRect(120, 300, 1800, 930), 20,
            Finds.Coat.Laid(560, 470, turn: -16, nod: -74), Finds.Typewriter.Laid(1340, 470, turn: 18, nod: -30), Finds.Handbag.Laid(980, 360, turn: -8, nod: -24),
            Bedding.Blanket(new(156, 74, 70), new(236, 206, 150)).Called("plaid").Laid(1000, 820, turn: -8), Finds.Violin.Laid(1600, 700, turn: 10, nod: -76, roll: 40), Bedding.Cushion(new(206, 152, 78), new(92, 60, 80)).Called("cushion").Laid(330, 790, turn: 18),
            Finds.WalkingStick, Finds.Bowler, Finds.Cap, Finds.Skate, Finds.Teddy, Finds.Books, Finds.Headphones, Finds.RunningShoe, Finds.Purse, Finds.Books.Dyed(100, -0.5f).Called("other-books"),
            LostFinds.SnowGlobe.Wanted("lost-snow-globe"), Finds.Magnifier.Wanted("lost-magnifier"), LostFinds.MouthOrgan.Wanted("lost-mouth-organ"),
            LostFinds.OperaGlasses.Wanted("lost-opera-glasses"), LostFinds.Peg.Wanted("lost-peg"), LostFinds.Needle.Wanted("lost-needle"), Finds.FountainPen.Wanted("lost-pen"),
            LostFinds.ButterKnife.Wanted("lost-knife"), Finds.Battery.Wanted("lost-battery"), Finds.Scissors.Wanted("lost-scissors"),
            LostFinds.ChristmasBall.Wanted("lost-ball"), LostFinds.TuningFork.Wanted("lost-fork"), LostFinds.Coin.Wanted("lost-coin"),
            Finds.Necktie, Finds.HighHeel, Finds.Bookmark, Finds.PocketWatch, Finds.Album, Finds.Sandwich, Finds.OpenBook, Finds.OpenBook.Dyed(40, -0.1f).Called("other-open-book"), Finds.Baguette, Finds.Shoe, Finds.Sunglasses,
            Finds.Newspaper, Finds.Apple, LibraryFinds.WoollenHat, LibraryFinds.Umbrella, LibraryFinds.Cocoa, LibraryFinds.Boots, LibraryFinds.Book, Finds.HighHeel.Dyed(90).Called("other-heel"), Finds.Cap.Dyed(150).Called("other-cap"),
            Finds.WaterLily, Finds.TicketPunch);
    }

    /// <summary>Walnut, a blotter of green leather, forms that nobody filled in, and at the back what Miss Quill writes with.</summary>
    private static void Desk(Clay c)
    {
        // Thirty planks, five to a row, with odd rows pushed 20 aside so that the joints do not
        // line up. Plank 7 is column 2 of row 1: x = 108 - 118 + 20 = 10 and z = 26 - 112 = -86. A
        // plank is 0.2 smaller than its step, which leaves the seams.
        for (var i = 0; i < 30; i++)
            c.Block(Material.Walnut.Lit(0.1f + i * 5 % 4 * 0.04f), new(i % 5 * 54 - 118 + i / 5 % 2 * 20, 3.2f, i / 5 * 26 - 112), new(53.8f, 4, 25.8f), 0.5f);
        // Reaches from -0.1 down to 1.3, a little below the planks' top at 1.2, so it is sunk into
        // the desk and does not float.
        c.Block(new(new(44, 96, 74), Grain.Leather, 1, 0.5f, 0.2f), new(0, 0.6f, -50), new(194, 1.4f, 112), 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(Material.Brass, new(0, 0, -50 + side * 52), new(187, 0.5f, 0.7f), 0.2f);
            c.Block(Material.Brass, new(side * 93, 0, -50), new(0.7f, 0.5f, 104), 0.2f);
        }
        foreach (var (x, z, turn) in new[] { (-72f, -78f, 12f), (-46, -84, -8), (-14, -80, 6), (22, -84, -14), (54, -80, 9), (78, -72, -20), (-80, -10, -12), (-10, -8, 8),
            (30, -12, -16), (8, -42, 20), (-40, -40, -10) })
        {
            using var there = c.At(x, -0.1f, z, turn);
            c.Block(Makings.Paper.Lit(-0.12f), default, new(20, 0.4f, 27), 0.1f);
            for (var i = 0; i < 7; i++)
                c.Block(new(new(112, 100, 110), Grain.None), new(-i * 5 % 3, -0.2f, i * 3.2f - 9.6f), new(15 - i * 5 % 3 * 2, 0.2f, 0.6f), 0.1f);
        }
        foreach (var (thing, x, z, turn) in new[] { (Finds.LetterScale, -38f, -92f, -10f), (Finds.Inkwell, -8, -94, 10),
            (Finds.RubberStamp, 14, -92, 0), (LibraryFinds.DateStamp, 46, -94, 20), (Finds.DeskBell, 84, -88, 0) })
            using (c.At(x, 0, z, turn))
                c.Put(thing);
    }
}

/// <summary>The money box by itself, seen as the drawer is.</summary>
internal sealed class WhaleOnTheCoin() : CloseUp(LibraryLight.ReadingRoom)
{
    public static Painting ChinaWhale { get; } = new WhaleOnTheCoin().Part("china-whale");

    /// <summary>
    /// Seen from above at 48, near the 54 of the drawer, so that the whale seems to lie in it.
    /// </summary>
    protected override void Arrange(Scenery s) => s.Apart("china-whale", p => p.PutAt(LostFinds.Whale.Seen(turned: -16, above: 48), 600, 460, 4));
}
