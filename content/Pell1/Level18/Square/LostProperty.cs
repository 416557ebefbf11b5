using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_18;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private Thing search = null!;

    private void AtShelf()
    {
        square.Area("what nobody misses", SquareRoom.Shelf.Area).Says(Line(61));
        var missed = square.Group("what Velmira misses");
        missed.Part(SquareRoom.AntennaOnTheShelf);
        search = missed.Area("tool shelf", SquareRoom.Shelf.Area).Refuses("Pell_L18_NotToAdd");
        var find = Search(1, LevelManager_18.SearchDone, search, LostProperty.Ground);
        foreach (var group in new[] { 0..5, 5..9, 9..13 })
            find.Group(LostProperty.View, [.. Enumerable.Range(0, LostProperty.Wanted.Count).Take(group).Select(i => ($"lost-{LostProperty.Wanted[i].Name}", $"{i}"))]);
        find.Named("Pell_L18_Find_");
        find.Riddle("lost-milk-tooth", "Pell_L18_Riddle_0");
        find.Riddle("lost-toy-giraffe", "Pell_L18_Riddle_1");
        find.Riddle("lost-banana", "Pell_L18_Riddle_2");
        find.Riddle("lost-bare-umbrella", "Pell_L18_Riddle_3");
        find.Riddle("lost-opera-glasses", "Pell_L18_Riddle_4");
        find.NextTime(new LostProperty(visit: 2));
        find.Completed.Calls(script.HiddengameCompleted);
        (script.HiddenGameManager, script.hiddengameopenbtn) = (find.Manager, missed.Object);
        Gift(Antenna);
    }
}

/// <summary>Four boards full of what visitors leave in a zoo, by the light of one paper lantern.</summary>
internal sealed class LostProperty(int visit = 1) : CrowdedPlace(new(new(150, 132, 160), new(128, 112, 150), new(255, 212, 140), new(56, 30, 84)), centimetre: 8.8f, above: 12, wanted: 13, visit)
{
    /// <summary>It says "a", and nothing else.</summary>
    private static Sculpture TuningFork { get; } = new(c =>
    {
        c.Rod(SquareThings.Silver, 1.1f, 1.1f, 0, new(0, -1, 0), new(0, -11, 0));
        c.Bend(SquareThings.Silver, 1.2f, 1.2f, 0, new(-3.4f, -30, 0), new(-3.4f, -18, 0), new(-2.6f, -13, 0), new(0, -11, 0), new(2.6f, -13, 0), new(3.4f, -18, 0), new(3.4f, -30, 0));
    });

    private static Sculpture WalkieTalkie { get; } = new(c =>
    {
        Material yellow = Glaze(new(244, 190, 70));
        c.Block(yellow, new(0, -10, 0), new(11, 20, 6), 2);
        c.Block(Makings.Dark, new(0, -13, 3), new(7.4f, 7, 1), 0.8f);
        for (var i = 0; i < 3; i++)
            c.Ball(Glaze(i == 0 ? Red : Cream), new(i * 3 - 3, -5, 3), 1);
        c.Rod(Makings.Dark, 0.8f, 0.6f, 0, new(-3.4f, -19, 0), new(-3.4f, -32, 0));
        c.Ball(Makings.Dark, new(-3.4f, -32, 0), 1.2f);
    });

    /// <summary>The wind has kept the rest.</summary>
    private static Sculpture BareUmbrella { get; } = new(c =>
    {
        c.Rod(SquareThings.Silver, 0.8f, 0.8f, 0, new(0, -8, 0), new(0, -48, 0));
        c.Bend(Glaze(new(206, 78, 78)), 1.5f, 1.3f, 0, new(0, -10, 0), new(0, -3, 0), new(3, -1.4f, 0), new(5.6f, -4, 0));
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4 + 0.3f);
            c.Bend(SquareThings.Silver, 0.5f, 0.45f, 0, new(0, -46, 0), new(sin * 7, -43, cos * 7), new(sin * 13, -31, cos * 13));
            c.Rod(SquareThings.Silver, 0.35f, 0.35f, 0, new(0, -32, 0), new(sin * 7, -42.6f, cos * 7));
        }
    });

    private static Sculpture SpiritLevel { get; } = new(c =>
    {
        c.Block(Glaze(new(226, 96, 74)), new(0, -4, 0), new(38, 8, 5), 0.8f);
        c.Block(Glaze(new(196, 236, 130)), new(0, -5, 2), new(11, 4, 2.4f), 1.4f);
        c.Ball(White, new(1, -5.4f, 3.2f), new Vector3(2, 1.2f, 0.5f));
        foreach (var x in new[] { -14f, 14 })
            c.Ball(Makings.Dark, new(x, -4, 2.4f), 1.8f);
    });

    /// <summary>Somebody tall was hungry.</summary>
    private static Sculpture BittenHat { get; } = new(c =>
    {
        Material straw = new(new(248, 214, 132), Grain.Cloth, 1, 1.2f);
        c.Turned(straw, "M0 0L19 0L19 -1.6L9 -2.4L8 -10L0 -11Z", 0.8f);
        c.Hoop(Cloth(Pink), -3.4f, 9, 1.1f);
        foreach (var (x, z) in new[] { (15f, 9f), (19, 4), (11, 15) })
            c.Ball(straw, new(x, 0, z), 5, cut: true);
    });

    /// <summary>It looks familiar.</summary>
    private static Sculpture ToyGiraffe { get; } = new(c =>
    {
        using var small = c.At(0, 0, 0, scale: 0.88f);
        Material coat = Glaze(new(246, 200, 96)), spots = Glaze(new(168, 96, 50));
        c.Block(Oak, new(0, -1.5f, 0), new(17, 3, 9), 1);
        foreach (var (x, z) in new[] { (-4.4f, -2f), (4, -2), (-4.8f, 2), (4.4f, 2) })
        {
            c.Rod(coat, 1.1f, 0.9f, 0, new(x, -12, z), new(x, -3.4f, z));
            c.Ball(spots, new(x, -3.4f, z), new Vector3(1.2f, 0.9f, 1.2f));
        }
        c.Ball(coat, new(0, -13.4f, 0), new Vector3(6.4f, 3.4f, 3));
        c.Bend(coat, 2, 1.3f, 1.4f, new(4, -14.4f, 0), new(6.4f, -20, 0), new(8, -28, 0));
        c.Ball(coat, new(9.4f, -28.6f, 0), new Vector3(3, 1.7f, 1.6f), join: 0.6f);
        foreach (var (x, y, size) in new[] { (-4f, -13.6f, 1.2f), (-1.4f, -14.6f, 1.1f), (-1.2f, -12, 1), (1.6f, -13.2f, 1.3f), (4.4f, -15.4f, 1), (5.8f, -18.6f, 0.8f), (6.6f, -21.6f, 0.8f), (7.2f, -24.6f, 0.7f) })
            c.Ball(spots, c.Skin(new(x, y, 0), new(0, 0, 1)), new Vector3(size, size, 0.4f));
        c.Ball(AnimalParts.Black, new(9.6f, -29.2f, 1.4f), 0.5f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(coat, 0.4f, 0.4f, 0, new(8, -29.4f, side * 0.8f), new(7.6f, -32, side * 0.9f));
            c.Ball(spots, new(7.6f, -32.2f, side * 0.9f), 0.7f);
        }
        c.Bend(spots, 0.4f, 0.6f, 0, new(-6, -14.6f, 0), new(-7.8f, -13, 0), new(-8, -9.4f, 0));
    });

    /// <summary>It hangs on its own hook, so nobody has looked there.</summary>
    private static Sculpture ShortAntenna { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 0.66f))
            c.Put(SquareThings.Antenna);
    });

    /// <summary>In the order of the list: five things, four, and four.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("tuning-fork", TuningFork), ("walkie-talkie", WalkieTalkie), ("bare-umbrella", BareUmbrella), ("headphones", Finds.Headphones), ("spirit-level", SpiritLevel),
        ("bitten-hat", BittenHat), ("milk-tooth", Finds.Tooth), ("opera-glasses", Finds.Spectacles.Dyed(-60)), ("toy-giraffe", ToyGiraffe),
        ("toy-car", Finds.ToyCar), ("banana", Finds.Banana), ("roller-skate", Finds.RollerSkate), ("antenna", ShortAntenna),
    ];

    internal static readonly LostProperty View = new();
    public static Painting Ground { get; } = View.Background("lost-property");

    protected override Finish Finish { get; } = new(new SKColor(58, 26, 84), Contrast: 0.22f, Bloom: 0.5f, Corners: 0.4f, Grain: 2);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(158, 144, 178), new(142, 128, 166));
        s.Lamp(960, 90, 620, new(255, 208, 132), 1.3f, reach: 1250, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (42, true);
        var wood = SquareClay.Mint.Lit(-0.1f);
        c.OnBack(p =>
        {
            p.Planks(new SKRect(-20, -20, 1940, 1100), wood.Lit(-0.28f), 96, upright: true, length: 2000);
            p.Hollow(new SKRect(150, 0, 1770, 1080), 120);
        });
        c.Boards = Oak.Lit(0.16f);
        foreach (var x in new[] { 150f, 1680 })
            c.Front(x, 1090, 42, post => post.Block(Oak.Lit(0.1f), new(0, -62, -20), new(5, 130, 42), 0.8f));
        c.Front(860, 640, 41, post => post.Block(Oak.Lit(0.12f), new(0, -18, -17), new(3, 40, 34), 0.8f));
        c.Over(700, 300, 34, 9, Cloth(new(236, 150, 130)), Cloth(Cream));
        c.Held(1400, 640, Holder.Basket(new(new(212, 160, 92), Grain.Wood, 1, 0.6f), 40, 12, 26), [Critter.Fox.Sitting.Sized(0.5f).Called("toy-fox"), Finds.Racket, Want(10), Critter.WhiteRabbit.Sitting.Sized(0.5f).Called("toy-rabbit")]);
        c.Below(1250, 300, KeeperWhistle.Called("whistle"));
        c.Row(180, 1650, 300, Finds.Teddy, Finds.AlarmClock, Finds.TopHat, Finds.CrystalBall, Finds.Books, Finds.Doll, Stock.Hatbox(new(104, 150, 146), new(240, 206, 130)).Called("hatbox"), Finds.Calendar, Critter.Badger.Sitting.Sized(0.5f).Called("toy-badger"), Finds.Bus, Finds.Shoe, Want(1), Want(3), Want(7), Want(8));
        c.Row(180, 840, 590, Finds.Globe, Finds.Handbag, Finds.Camera, Finds.BabyBottle, Finds.Snail, Stock.Box(new(222, 170, 108), new(150, 76, 110), 26, 14).Called("parcel"), Finds.Hourglass, Want(6), Want(5));
        c.Row(880, 1650, 640, Finds.MusicBox, Finds.Puzzle, Finds.Flask, Finds.Maracas, Critter.Raccoon.Sitting.Sized(0.5f).Called("toy-raccoon"), Finds.Bee, Want(0));
        c.Pile(new SKRect(190, 720, 1640, 905), Bedding.Roll(new(206, 92, 84), new(104, 62, 46)).Called("picnic-rug"), Bedding.Cushion(new(110, 160, 140), new(244, 220, 160)).Called("cushion"), Bedding.Roll(new(92, 104, 156), new(222, 176, 100)).Called("blue-rug"), Finds.Football, Finds.Sunglasses,
            Finds.HairBow, Finds.Purse, Finds.Peanut, Finds.Shell, Finds.Magnifier, Finds.Burger, Finds.HotDog, Finds.Sandwich, Finds.WindingKey, Finds.Shoe.Dyed(180).Called("other-shoe"), Finds.Sunglasses.Dyed(170).Called("blue-sunglasses"), Want(4), Want(9), Want(11));
        c.Hook(1796, 170, Want(2));
        c.Hook(1780, 640, Want(12));
        c.Hook(76, 420, Finds.Bicycle.Sized(0.8f).Called("small-bicycle"));
        c.Front(72, -10, 30, lamp =>
        {
            using (lamp.At(0, 0, 0, scale: 0.62f))
                lamp.Put(SquareClay.PaperLantern(new(255, 206, 120)));
        });
        c.Front(960, 1076, 46, edge => edge.Block(Oak.Lit(0.16f), new(0, -6, 0), new(190, 14, 5), 1));
    }

    private static Sculpture KeeperWhistle { get; } = new(c =>
    {
        Material tin = Glaze(new(226, 96, 74));
        c.Bend(Cloth(Cream), 0.5f, 0.5f, 0, new(0, -14, 0), new(-3, -9, 0), new(0, -5, 0));
        c.Ball(tin, new(0, -2.6f, 0), new Vector3(3.4f, 3.4f, 2.4f));
        c.Block(tin, new(5, -4.4f, 0), new(8, 2.6f, 3), 0.6f, 0.6f);
    });

    protected override void Air(Scenery s) => s.Motes(new SKRect(200, 100, 1720, 900), 40, new(255, 226, 170));

    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"lost-{Wanted[thing].Name}");
}
