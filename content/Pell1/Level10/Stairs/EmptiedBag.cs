/*
 * Sets up the search through the emptied laundry bag and paints the heap that is searched.
 * EmptiedBag mixes the fourteen belongings of Wanted into a crowd of bedding and clothes, then
 * offers the whole as Ground and each wanted thing as a picture and an icon. Things and Icons keep
 * the order of Wanted, and SearchLaundry picks from them by number, so that order decides who is
 * asked for when. The search hangs on the laundry field, which must be filled before SearchLaundry
 * is called.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void SearchLaundry()
    {
        var search = Search(1, LevelManager_10.SearchDone, laundry, EmptiedBag.Ground);
        // Chunks are 0 to 3, 4 to 7 and 8 to 11, and each thing goes by its number as text, "0" to
        // "11".
        foreach (var group in Enumerable.Range(0, 12).Chunk(4))
            search.Group([.. group.Select(thing => (EmptiedBag.Things[thing], EmptiedBag.Icons[thing], $"{thing}"))]);
        // The last two go by names instead of numbers, so crown and candlestick must stay at 12
        // and 13 in Wanted. With the twelve before them they make up the 14 that EmptiedBag passes
        // to its base.
        search.Group((EmptiedBag.Things[12], EmptiedBag.Icons[12], "CrownFound"),
            (EmptiedBag.Things[13], EmptiedBag.Icons[13], "CandleFound"));
        search.Named("Pell_L10_Find_");
        // By the order of Wanted these are the duck, the bone and the crown. The number also ends
        // the key of the riddle's text, so a reordering has to be followed here and in the texts.
        foreach (var thing in new[] { 9, 10, 12 })
            search.Riddle(EmptiedBag.Things[thing].Name, $"Pell_L10_Find_{thing}");
        // A second heap of the same belongings, made with visit 2, while Ground, Things and Icons
        // all come from the View of visit 1.
        search.NextTime(new EmptiedBag(visit: 2));
        search.Completed.Calls(script.AfterCompleteHiddenGameplay).Says(Line(44));
        script.hiddenGameManager = search.Manager;
    }
}

/// <summary>What was in the laundry bag, by the light of a red lantern. Not all of it is laundry.</summary>
internal sealed class EmptiedBag(int visit = 1) : CrowdedPlace(Washday, centimetre: 9.4f, above: 50, wanted: 14, visit)
{
    /// <summary>
    /// Stands first because the constructor of View passes it on to the base. Below View it would
    /// still be null at that moment.
    /// </summary>
    private static readonly Mood Washday =
        new(new(206, 176, 184), new(186, 156, 170), new(255, 190, 156), PensionLight.Stairs.Shadows);

    /// <summary>In the order in which they are searched for, four at a time.</summary>
    private static readonly Belonging[] Wanted =
    [
        LaundryFinds.HotWaterBottle.Wanted("find-hot-water-bottle"), Finds.RollerSkate.Wanted("find-roller-skate"),
        LaundryFinds.RollingPin.Wanted("find-rolling-pin"), LaundryFinds.Nightcap.Wanted("find-nightcap"),
        LaundryFinds.EggHat.Wanted("find-egg-hat"), LaundryFinds.OperaGlasses.Wanted("find-opera-glasses"),
        LaundryFinds.TinWhistle.Wanted("find-tin-whistle"), PensionThings.ValveWheel.Wanted("find-valve-wheel"),
        Finds.Toothbrush.Wanted("find-toothbrush"), Finds.RubberDuck.Wanted("find-duck"), Finds.Bone.Wanted("find-bone"),
        Finds.Spectacles.Wanted("find-spectacles"), Finds.Crown.Wanted("find-crown"),
        Finds.Candlestick.Wanted("find-candlestick"),
    ];

    private static readonly EmptiedBag View = new();
    public static Painting Ground { get; } = View.Background("emptied-bag");
    /// <summary>
    /// Looks each picture up by the name given in Wanted, so each entry there needs one. View and
    /// Wanted must both be initialised before this line.
    /// </summary>
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing.Name!))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name!))];

    protected override Finish Finish { get; } =
        new(PensionLight.Stairs.Shadows, Contrast: 0.28f, Bloom: 0.35f, Corners: 0.8f, Grain: 2);

    protected override void Fill(Crowd c)
    {
        c.OnBack(p => p.Planks(new SKRect(-30, -30, 1960, 1120), PensionLight.DarkWood.Of(new(112, 62, 54)), 150));
        c.Cloths = [new(186, 150, 158), new(206, 176, 176), new(168, 128, 146)];
        // Things with Laid have their place fixed here, and those without are left for Nest to
        // place. The wanted ones are among the latter. Where a sculpture comes twice, the second
        // is dyed and gets a name of its own through Called, as "other-shirt" does, so that the
        // two can be told apart.
        c.Nest(new SKRect(60, 260, 1860, 960), 22,
        [
            LaundryBagView.OpenSack.Called("sack").Laid(330, 380, turn: 20, nod: -24, roll: 24), LaundryFinds.LargeRosePillow.Laid(1560, 440, turn: -20, nod: -60),
            LaundryFinds.YellowPillow.Laid(350, 770, turn: 16, nod: -70), LaundryFinds.RedTowel.Laid(800, 760, turn: -20, nod: -10), LaundryFinds.GreenTowel.Laid(1270, 740, turn: 26, nod: -10),
            LaundryFinds.NavyTowel.Laid(980, 420, turn: -28, nod: -10),
            Bedding.Cushion(new(112, 92, 156), new(232, 186, 108)).Called("cushion").Laid(1640, 780, turn: 20),
            Finds.Kimono, Finds.Dress, Finds.Jeans, Finds.Shirt, Finds.Shirt.Dyed(160).Called("other-shirt"), Finds.Dress.Dyed(130).Called("other-dress"),
            .. Wanted,
            Finds.Violin, Finds.Broom, Finds.Basket, Finds.Iron, Finds.Necktie, Finds.Necktie.Dyed(140).Called("other-tie"), Finds.Cap, Finds.Cap.Dyed(120).Called("other-cap"), Finds.Purse, Finds.BalletShoes,
            Finds.HairBow, Finds.HairBow.Dyed(200).Called("other-bow"), Finds.Soap, Finds.Thread, PensionThings.JamTin, PensionThings.RedCup, PensionThings.FoldedPullover, Finds.TicketPunch, Finds.Chili, Finds.Grapes, Finds.Kiwi,
            LaundryFinds.GreenSock, LaundryFinds.OrangeSock, LaundryFinds.BlueSock, LaundryFinds.GreySock, Finds.Skittles, Finds.Headphones, Finds.Tomato,
        ]);
    }
}
