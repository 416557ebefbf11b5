using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void SearchLaundry()
    {
        var search = Search(1, LevelManager_10.SearchDone, laundry, EmptiedBag.Ground);
        foreach (var group in Enumerable.Range(0, 12).Chunk(4))
            search.Group([.. group.Select(thing => (EmptiedBag.Things[thing], EmptiedBag.Icons[thing], $"{thing}"))]);
        search.Group((EmptiedBag.Things[12], EmptiedBag.Icons[12], "CrownFound"),
            (EmptiedBag.Things[13], EmptiedBag.Icons[13], "CandleFound"));
        search.Named("Pell_L10_Find_");
        foreach (var thing in new[] { 9, 10, 12 })
            search.Riddle(EmptiedBag.Things[thing].Name, $"Pell_L10_Find_{thing}");
        search.NextTime(new EmptiedBag(visit: 2));
        search.Completed.Calls(script.AfterCompleteHiddenGameplay).Says(Line(44));
        script.hiddenGameManager = search.Manager;
    }
}

/// <summary>What was in the laundry bag, by the light of a red lantern. Not all of it is laundry.</summary>
internal sealed class EmptiedBag(int visit = 1) : CrowdedPlace(Washday, centimetre: 9.4f, above: 50, wanted: 14, visit)
{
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
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing.Name!))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name!))];

    protected override Finish Finish { get; } =
        new(PensionLight.Stairs.Shadows, Contrast: 0.28f, Bloom: 0.35f, Corners: 0.8f, Grain: 2);

    protected override void Fill(Crowd c)
    {
        c.OnBack(p => p.Planks(new SKRect(-30, -30, 1960, 1120), PensionLight.DarkWood.Of(new(98, 52, 46)), 150));
        c.Boards = Material.Linen.Of(new(150, 126, 134));
        // A few large sheets, on which the eye can rest.
        c.Heap(new SKRect(80, 250, 1840, 900),
        [
            LaundryFinds.BlueBlanket, LaundryFinds.MintBlanket, LaundryFinds.LilacBlanket, LaundryFinds.WhiteSheet,
            LaundryFinds.LargeBluePillow, LaundryFinds.LargeRosePillow, LaundryFinds.YellowPillow,
            LaundryFinds.RedTowel, LaundryFinds.NavyTowel, Finds.Kimono, Finds.Dress, Finds.Jeans, Finds.Shirt,
            Finds.Coat, Finds.Drum,
            Finds.Handbag, Finds.Violin, Finds.Broom, LaundryFinds.GreenTowel, LaundryFinds.MintSheet,
            .. Wanted,
            Finds.Trumpet, Finds.Scarf, Finds.Teddy, Finds.Basket, Finds.Iron, Finds.TopHat, Finds.Necktie,
            Finds.Glove, Finds.Sock, Finds.Cap,
            Finds.Yarn, Finds.AlarmClock, Finds.Boot, Finds.Purse, Finds.Books, Finds.BalletShoes, Finds.HairBow,
            Finds.Fan, Finds.Soap, Finds.Thread,
            LaundryFinds.GreenSock, LaundryFinds.OrangeSock, LaundryFinds.BlueSock, LaundryFinds.GreySock,
        ]);
    }
}
