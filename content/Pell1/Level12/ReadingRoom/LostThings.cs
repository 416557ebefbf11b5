using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void SearchLostThings()
    {
        var jumble = Search(1, "HiddenGameCompleted", search, LostThings.Ground);
        var icons = Level12Paintings.FindIcons;
        jumble.Group(
            (LostThings.LostSnowGlobe, icons[0], "BompCollectedHiddenGame"),
            (LostThings.LostMagnifier, icons[1], "GlasscollectedHiddengame"),
            (LostThings.LostMouthOrgan, icons[2], "RemotecollectedHiddengame"),
            (LostThings.LostOperaGlasses, icons[3], "BinacularcollectedHiddengame"),
            (LostThings.LostPeg, icons[4], "PincollectedHiddengame"),
            (LostThings.LostNeedle, icons[5], "oosicollectedHiddengame"));
        jumble.Group(
            (LostThings.LostPen, icons[6], "pencollectedHiddengame"),
            (LostThings.LostKnife, icons[7], "KnifecollectedHiddengame"),
            (LostThings.LostBattery, icons[8], "BatterycollectedHiddengame"),
            (LostThings.LostScissors, icons[9], "ScissorcollectedHiddengame"),
            (LostThings.LostBall, icons[10], "Bomb2collectedHiddengame"),
            (LostThings.LostFork, icons[11], "ToolcollectedHiddengame"),
            (LostThings.LostCoin, icons[12], "CoincollectedHiddengame"));
        jumble.Named("Pell_L12_Find_");
        foreach (var thing in jumble.Manager.HiddenGameObjects.SkipLast(1))
            thing.HiddenGameObject!.Get<PushButton>()!.Clicked.Calls(script.BG1HiddenGameCollectingCount);
        var whale = jumble.Part(LostThings.ChinaWhale).Sounds(InterfaceSounds.Coins);        // a money box
        StepsOn(9, jumble.Group("whale rolls over")).Automatic().Sounds(InterfaceSounds.Coins)
            .Plays(1.1f, clip => clip.Turn(whale, 170, until: 0.9f)
                .Shift(whale, -190, -90, until: 0.9f).Vanish(whale, 0.8f));
        jumble.Completed.Calls(script.AfterCompletedHiddenGame).Calls(Hub.ZoomShotManager!.CloseCurrentZoomShot);
        script.hiddengamemanager = jumble.Manager;
    }
}

/// <summary>The drawer from above, in lamplight: years of things that nobody came back for.</summary>
internal sealed class LostThings : Room
{
    private static readonly SKRect Felt = new(120, 70, 1800, 930);

    private static readonly Material Steel = Material.Steel, Brass = Material.Brass;

    private static readonly LostThings View = new();
    public static Painting Ground { get; } = View.Background("lost-things");
    public static Painting LostSnowGlobe { get; } = View.Part("lost-snow-globe");
    public static Painting LostNeedle { get; } = View.Part("lost-needle");
    public static Painting LostMagnifier { get; } = View.Part("lost-magnifier");
    public static Painting LostMouthOrgan { get; } = View.Part("lost-mouth-organ");
    public static Painting LostPeg { get; } = View.Part("lost-peg");
    public static Painting LostOperaGlasses { get; } = View.Part("lost-opera-glasses");
    public static Painting LostPen { get; } = View.Part("lost-pen");
    public static Painting LostKnife { get; } = View.Part("lost-knife");
    public static Painting LostBattery { get; } = View.Part("lost-battery");
    public static Painting LostScissors { get; } = View.Part("lost-scissors");
    public static Painting LostBall { get; } = View.Part("lost-ball");
    public static Painting LostFork { get; } = View.Part("lost-fork");
    public static Painting LostCoin { get; } = View.Part("lost-coin");
    public static Painting ChinaWhale { get; } = View.Part("china-whale");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(16, 40, 50), Contrast: 0.18f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(176, 178, 170), new(166, 164, 158));
        s.Lamp(620, 160, 640, new(255, 222, 160), 0.7f, reach: 1100, size: 90);
        s.OnBack(p =>
        {
            p.Planks(new SKRect(0, 0, 1920, 1080), Material.Walnut, 130);
            p.Form(Felt.Shrink(-36), Material.Walnut.Lit(0.16f), 10);
            p.Shape(Felt, new(new(52, 112, 86), Grain.Cloth), depth: 0.3f);
            p.Hollow(Felt, 60);
        });
        Lie(s, (Finds.Scarf, 340, 410, 320, 20), (Finds.Glove, 640, 300, 200, -24), (Finds.Umbrella, 960, 470, 420, 64),
            (Finds.Trumpet, 1320, 280, 136, 12), (Finds.Teddy, 1640, 340, 230, 16),
            (Finds.Shoe, 306, 640, 130, -14), (Finds.Cap, 880, 640, 170, -12), (Finds.Skate, 1200, 640, 230, 20),
            (Finds.Sandwich, 1700, 620, 100, 8),
            (Finds.Necktie, 800, 770, 230, 40), (Finds.Headphones, 1280, 450, 140, -12), (Finds.Bowler, 1480, 930, 120, 8));
        // Each lies where its colour is, or looks out from under something.
        Wanted(s, "lost-snow-globe", SnowGlobe, 660, 590, 118, -12);
        Wanted(s, "lost-needle", Needle, 986, 300, 40, -75);
        Wanted(s, "lost-magnifier", Finds.Magnifier, 480, 490, 150, 30);
        Wanted(s, "lost-mouth-organ", MouthOrgan, 1452, 460, 54, -68);
        Wanted(s, "lost-peg", Peg, 1690, 566, 44, 14);
        Wanted(s, "lost-ball", ChristmasBall, 350, 330, 84, 20);
        Wanted(s, "lost-pen", Finds.FountainPen, 1560, 760, 120, 100);
        Lie(s, (Finds.Purse, 580, 610, 180, 10), (Finds.HighHeel, 1500, 650, 150, -18), (Finds.RunningShoe, 440, 860, 150, 12),
            (Finds.Spectacles, 720, 420, 76, -18), (Finds.Sock, 1040, 770, 190, 24), (Finds.PocketWatch, 1130, 480, 120, 30),
            (Finds.Handbag, 1660, 870, 210, -8), (Finds.Bookmark, 240, 300, 110, 18), (Finds.Lipstick, 1440, 250, 90, 50),
            (Finds.Fan, 740, 900, 170, -12), (Finds.Yarn, 860, 800, 110, 0), (Finds.Paintbrush, 1340, 520, 150, 30),
            (Finds.Cards, 800, 300, 130, -16));
        Wanted(s, "lost-opera-glasses", OperaGlasses, 300, 800, 100, -20);
        Wanted(s, "lost-knife", ButterKnife, 1196, 664, 32, 27);
        Wanted(s, "lost-battery", new Prop(Spares.Battery(new(196, 84, 60))), 1180, 850, 104, 62);
        Wanted(s, "lost-scissors", Finds.Scissors, 1390, 830, 130, 120);
        Wanted(s, "lost-fork", TuningFork, 1690, 790, 36, -6);
        Wanted(s, "lost-coin", LibraryThings.Coin, 1010, 560, 62, 0);
        s.Apart("china-whale", p => p.Put(Whale, 1010, 600, 150, Footing.Lying));
        Lie(s, (Finds.Baguette, 226, 480, 124, 70), (Finds.Ring, 690, 690, 50, 0), (Finds.Thread, 1440, 700, 90, 10),
            (Finds.Maracas, 500, 240, 130, -30), (Finds.Boot, 1090, 920, 130, 10), (Finds.BalletShoes, 1330, 880, 110, -20));
    }

    private static void Lie(Scenery s, params (Sculpture Thing, float X, float Y, float Height, float Turn)[] things) =>
        s.OnBack(p =>
    {
        foreach (var (thing, x, y, height, turn) in things)
            p.Put(new Prop(thing) { Turn = turn }, x, y, height, Footing.Lying);
    });

    private static void Wanted(Scenery s, string name, Prop thing, float x, float y, float height, float turn) =>
        s.ApartBehind(name, () => s.OnBack(p => p.Put(thing with { Turn = thing.Turn + turn }, x, y, height, Footing.Lying)));

    /// <summary>A money box: a slot in its back, and a smile.</summary>
    private static Sculpture Whale { get; } = new(c =>
    {
        Material china = new(new(176, 208, 236), Grain.None, Gloss: 0.6f), belly = china.Lit(0.5f),
            dark = new(new(44, 50, 78), Grain.None, Gloss: 0.5f);
        c.Ball(china, new(0, -11, 0), new Vector3(17, 11, 10));
        c.Rod(china, 6, 2.4f, 6, new(11, -10, 0), new(21, -13, 0), new(26, -21, 0));
        foreach (var side in new[] { -1, 1 })
            c.Ball(china, new(26 + side * 4.6f, -24, 0), new Vector3(5.4f, 2.6f, 2.4f), join: 2);
        c.Ball(belly, new(-2, -6.4f, 1.4f), new Vector3(14, 6.4f, 9.4f), join: 0.4f);
        c.Ball(china.Lit(-0.1f), new(3, -5.6f, 10.4f), new Vector3(5, 2.4f, 1.6f), join: 0.6f);
        c.Ball(dark, new(-9.4f, -13, 8), 1.5f);
        c.Block(dark, new(0, -21.8f, 0), new(8, 1, 2), 0.3f);
    });

    public static Prop SnowGlobe { get; } = new Figure(new SKRect(0, 0, 140, 150), p =>
    {
        p.Form("M24 112L116 112L128 146L12 146Z", Material.Mahogany, 5, 4);
        using var glass = Paths.Circle(70, 62, 58);
        p.Blend(glass, new(20, 10), new(120, 118), new(206, 232, 246), new(120, 164, 206));
        using (p.Inside(glass))
        {
            p.Fill(Paths.Oval(new SKRect(6, 90, 134, 140)), SKColors.White);
            p.Fill(Paths.Polygon(new(70, 30), new(96, 92), new(44, 92)), new(46, 120, 84));
            var dice = p.Dice(new SKRect(0, 0, 70, 70));
            for (var i = 0; i < 22; i++)
                p.Fill(Paths.Circle(dice.Between(18, 122), dice.Between(10, 96), 2.6f), SKColors.White);
        }
        p.SoftLine(Paths.Parse("M26 62C26 38 42 22 62 18"), SKColors.White, 8, 2);
    });

    public static Prop Needle { get; } = new Figure(new SKRect(0, 0, 260, 30), p =>
    {
        p.Form("M0 15L24 10L240 10L240 20L24 20Z", new(new(196, 116, 200), Grain.None, Gloss: 0.6f), 2, 3);
        p.Ball(246, 15, 13, new(new(240, 206, 110), Grain.None, Gloss: 0.5f));
    });

    public static Prop MouthOrgan { get; } = new Figure(new SKRect(0, 0, 210, 66), p =>
    {
        p.Form(new SKRect(2, 2, 208, 64), Steel, 12);
        p.Fill(new SKRect(12, 22, 198, 46), new(150, 44, 44), 4);
        for (var i = 0; i < 10; i++)
            p.Fill(Paths.Rect(18 + i * 18, 27, 12, 14), Tone.Shade, 2);
    });

    public static Prop Peg { get; } = new Figure(new SKRect(0, 0, 170, 50), p =>
    {
        p.Form("M4 4L166 14L166 22L4 22Z", Material.Oak.Lit(0.2f), 3, 3);
        p.Form("M4 46L166 36L166 28L4 28Z", Material.Oak.Lit(0.1f), 3, 3);
        p.MetalRing(88, 25, 17, 10, Steel);
    });

    public static Prop OperaGlasses { get; } = new Figure(new SKRect(0, 0, 170, 120), p =>
    {
        foreach (var x in new[] { 4f, 94 })
        {
            p.Form($"M{x + 10} 6L{x + 62} 6L{x + 72} 112L{x} 112Z", new(new(58, 96, 120), Grain.None, Gloss: 0.4f), 6,
                4, upright: true);
            p.Form(Paths.Rect(x - 2, 98, 76, 18), Brass, 6);
            p.Form(Paths.Rect(x + 8, 2, 56, 14), Brass, 5);
        }
        p.Form(Paths.Rect(70, 44, 30, 18), Brass, 6);
    });

    public static Prop ButterKnife { get; } = new Figure(new SKRect(0, 0, 260, 36), p =>
    {
        p.Form("M100 8L226 4C252 4 262 18 248 28L100 26Z", Steel.Lit(0.1f), 3, 3);
        p.Form("M4 10C30 4 70 6 104 10L104 26C70 30 30 32 4 26Z", new(new(238, 226, 196), Grain.None, Gloss: 0.5f), 4, 3);
    });

    public static Prop ChristmasBall { get; } = new Figure(new SKRect(0, 0, 110, 130), p =>
    {
        p.MetalRing(55, 10, 10, 6, Brass);
        p.Form(Paths.Rect(42, 16, 26, 16), Brass, 4);
        p.Ball(55, 78, 50, new(new(196, 44, 56), Grain.None, Gloss: 0.9f));
        p.Line(Paths.Parse("M8 72C30 86 80 86 102 72"), new(250, 220, 140), 6);
    });

    public static Prop TuningFork { get; } = new Figure(new SKRect(0, 0, 230, 50), p =>
    {
        using var fork = Paths.Parse("M6 25L90 25M220 8L110 8C84 8 84 42 110 42L220 42");
        p.Line(fork, Steel.Color.Lit(-0.6f), 14);
        p.Line(fork, Steel.Color.Lit(0.2f), 9);
        p.Ball(8, 25, 9, Steel);
    });
}
