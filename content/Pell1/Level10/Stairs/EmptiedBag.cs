using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void SearchLaundry()
    {
        var search = Search(1, "Hidded Gameplay Custom Complete", laundry, EmptiedBag.Ground);
        foreach (var group in Enumerable.Range(0, EmptiedBag.Things.Count).Chunk(4))
            search.Group([.. group.Select(thing => (EmptiedBag.Things[thing], EmptiedBag.Icons[thing], $"{thing}"))]);
        search.Named("Pell_L10_Find_");
        search.Completed.Calls(script.AfterCompleteHiddenGameplay).Says(Line(44));
        script.hiddenGameManager = search.Manager;
    }
}

/// <summary>What was in the laundry bag, by the light of a red lantern. Not all of it is laundry.</summary>
internal sealed class EmptiedBag(int visit = 1) : CrowdedPlace(Washday, centimetre: 9.4f, above: 50, wanted: 12, visit)
{
    private static readonly Mood Washday =
        new(new(206, 176, 184), new(186, 156, 170), new(255, 190, 156), PensionLight.Stairs.Shadows);

    /// <summary>In the order in which they are searched for, four at a time.</summary>
    private static readonly Belonging[] Wanted =
    [
        LaundryFinds.HotWaterBottle.Wanted("find-hot-water-bottle"), Finds.RollerSkate.Wanted("find-roller-skate"),
        Finds.RollingPin.Wanted("find-rolling-pin"), LaundryFinds.Nightcap.Wanted("find-nightcap"),
        LaundryFinds.EggHat.Wanted("find-egg-hat"), LaundryFinds.OperaGlasses.Wanted("find-opera-glasses"),
        LaundryFinds.TinWhistle.Wanted("find-tin-whistle"), PensionThings.ValveWheel.Wanted("find-valve-wheel"),
        Finds.Toothbrush.Wanted("find-toothbrush"), Finds.RubberDuck.Wanted("find-duck"), Finds.Bone.Wanted("find-bone"),
        Finds.Spectacles.Wanted("find-spectacles"),
    ];

    private static readonly EmptiedBag View = new();
    public static Painting Ground { get; } = View.Background("emptied-bag");
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing.Name!))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name!))];

    protected override void Fill(Crowd c)
    {
        c.OnBack(p => p.Planks(new SKRect(-30, -30, 1960, 1120), PensionLight.DarkWood.Of(new(126, 66, 54)), 150));
        c.Boards = Material.Linen.Of(new(196, 170, 170));
        c.Heap(new SKRect(70, 110, 1850, 900),
        [
            LaundryFinds.BluePillow, LaundryFinds.RosePillow, LaundryFinds.YellowPillow,
            LaundryFinds.WhiteSheet, LaundryFinds.MintSheet,
            LaundryFinds.LilacSheet, LaundryFinds.RedTowel, LaundryFinds.NavyTowel, LaundryFinds.GreenTowel,
            Finds.Kimono, Finds.Dress, Finds.Jeans, Finds.Shirt, Finds.Coat, Finds.Umbrella, Finds.Drum,
            Finds.Violin, Finds.Suitcase,
            .. Wanted,
            Finds.Trumpet, Finds.Scarf, Finds.Teddy, Finds.Teapot, Finds.Basket, Finds.Books, Finds.BalletShoes,
            Finds.Iron, Finds.TopHat,
            Finds.Necktie, Finds.Glove, Finds.Sock, Finds.Cap, Finds.HairBow, Finds.Yarn, Finds.AlarmClock,
            Finds.Boomerang, Finds.Crown,
            LaundryFinds.GreenSock, LaundryFinds.OrangeSock, LaundryFinds.PinkSock, LaundryFinds.GreySock,
            Finds.Purse, Finds.Soap,
            Finds.Boot, Finds.Thread, Finds.Candlestick, Finds.Cards, Finds.Fan, Finds.HandMirror,
        ]);
    }
}
