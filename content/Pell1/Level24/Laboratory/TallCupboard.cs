using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private Thing shelves = null!;

    private void AtTallCupboard()
    {
        laboratory.Area("tidy cupboard", LabRoom.CupboardAt).Says("Pell_L24_Lab_Tidy");
        shelves = laboratory.Part(LabRoom.BaseInCupboard).AlsoTouchedAt(LabRoom.CupboardAt);
        var search = Search(1, LevelManager_24.SearchDone, shelves, TallCupboard.Ground);
        foreach (var tray in TallCupboard.Hides.Chunk(5))
            search.Group(TallCupboard.View, [.. tray.Select(thing => (thing.Value.Name, thing.Key))]);
        search.Named("Pell_L24_Find_");
        search.NextTime(new TallCupboard(visit: 2));
        search.Completed.Calls(script.HiddenGameplayComplete);
        search.Completed.Says("Pell_L24_Lab_Base");
        (script.BG4HiddenGameManager, script.HiddenGameBTN) = (search.Manager, shelves.Object);
    }
}

/// <summary>Three glass shelves, as full as a tram. Somewhere behind all that stands what Dorric has hidden from himself.</summary>
internal sealed class TallCupboard(int visit = 1) : CrowdedPlace(new(new(146, 170, 186), new(124, 128, 164), new(170, 250, 238), new(24, 32, 82)), centimetre: 7.4f, above: 11, wanted: 10, visit)
{
    /// <summary>What stands before the flask, by the markers that remember it: first what belongs to a laboratory, then what belongs to its cake.</summary>
    public static readonly Dictionary<string, (string Name, Sculpture Thing)> Hides = new()
    {
        ["ScissorCollectHG"] = ("cupboard-scissors", Finds.Scissors),
        ["BreakerDCHG"] = ("cupboard-beaker", CupboardClay.Beaker),
        ["GlassJarHG"] = ("cupboard-buttons", CupboardClay.Buttons),
        ["FlaskHG"] = ("cupboard-vacuum-flask", CupboardClay.VacuumFlask),
        ["TesttuoeHG"] = ("cupboard-daisy", CupboardClay.DaisyTube),
        ["InjectionHG"] = ("cupboard-icing-syringe", Finds.IcingSyringe),
        ["ThermometerHG"] = ("cupboard-bath-thermometer", CupboardClay.BathThermometer),
        ["SpoonHG"] = ("cupboard-long-spoon", CupboardClay.LongSpoon),
        ["ScalapleHg"] = ("cupboard-cake-slice", CupboardClay.CakeSlice),
        ["magnumHG"] = ("cupboard-magnifier", Finds.Magnifier),
    };

    internal static readonly TallCupboard View = new();
    public static Painting Ground { get; } = View.Background("tall-cupboard");

    protected override Finish Finish { get; } = new(new SKColor(20, 28, 84), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.42f, Grain: 2);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(176, 190, 214), new(144, 148, 182));
        s.Lamp(640, 260, 460, new(255, 222, 172), 2.8f, reach: 1000, size: 90);            // somebody holds a lantern to it
        s.Lamp(1560, 860, 500, new(130, 244, 230), 0.6f, reach: 900, size: 110);
    }

    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (40, true);
        c.OnBack(p =>
        {
            p.Blend(new SKRect(-20, -20, 1940, 1100), new(44, 116, 136), new(34, 88, 124), new(32, 62, 108));
            p.Hollow(new SKRect(150, 0, 1770, 1080), 130);
        });
        c.Boards = LabClay.Turquoise;
        foreach (var x in new[] { 150f, 1710 })
            c.Front(x, 1090, 42, post => post.Block(LabClay.Indigo, new(0, -84, -20), new(6, 178, 42), 0.8f));
        c.Front(1060, 905, 39, post => post.Block(LabClay.Indigo.Lit(0.1f), new(0, -60, -19), new(2.6f, 124, 38), 0.8f));
        c.Over(620, 290, 40, 11, Cloth(new(242, 236, 220)), Cloth(new(236, 120, 150)));
        c.Held(1440, 890, Holder.Drawer(LabClay.Turquoise.Lit(0.1f), Material.Brass, 52, 13), [Finds.Plume, Want("ScalapleHg"), Finds.Pencil, Finds.Tulip], before: 8);
        c.Held(430, 600, Holder.Basket(new(new(226, 176, 106), Grain.Wood, 1, 0.6f), 44, 12, 26), [Finds.Spanner, Finds.Stethoscope, Want("ThermometerHG"), LabClay.GlassRod]);
        c.Row(190, 1040, 290, Finds.Cactus, Finds.Microscope, Finds.Honey, Finds.BiscuitJar, Finds.PetRock, Finds.Milk, Stock.Jar(new(236, 130, 150), new(246, 220, 130)).Called("pink-jar"), Stock.Bottle(new(84, 150, 190), new(244, 236, 214)).Called("blue-bottle"), Finds.Hourglass, Finds.Clover, Want("FlaskHG"), Want("magnumHG"));
        c.Row(1080, 1670, 340, Finds.CoffeeMill, Finds.Vase, Stock.Books(new(110, 78, 146), new(236, 160, 92), new(84, 150, 140), new(206, 84, 104)).Called("books"), Finds.Magnet, Finds.Chocolate, LabClay.Tea, Want("TesttuoeHG"), Want("SpoonHG"));
        c.Row(190, 1040, 600, Finds.Soup, Finds.Lemonade, Finds.NestingDolls, Finds.Flask, Finds.MantelClock, Stock.Tin(new(236, 150, 96), new(246, 232, 200)).Called("tin"), Finds.Mug, Finds.Lotion, Want("BreakerDCHG"), Want("ScissorCollectHG"));
        c.Row(1080, 1670, 640, Finds.Camera, Finds.Teddy, Finds.Toadstool, Stock.Box(new(244, 214, 130), new(200, 84, 120), 30, 14).Called("cake-box"), Finds.MusicBox, Finds.LightBulb, Want("GlassJarHG"));
        c.Row(190, 1040, 890, Finds.AlarmClock, Finds.Candlestick, Finds.Inkwell, Finds.WaterLily, Stock.Jar(new(120, 180, 130), new(236, 120, 150)).Called("green-jar"), Stock.Bottle(new(206, 110, 150), new(244, 236, 214)).Called("pink-bottle"), LabClay.Cup, Finds.Flask.Dyed(150).Called("violet-flask"), Finds.Toadstool.Dyed(200).Called("blue-toadstool"), Finds.PushPin, Want("InjectionHG"));
        c.Row(1080, 1670, 890, Stock.Tin(new(92, 112, 170), new(246, 232, 200)).Called("blue-tin"), Finds.Mug.Dyed(130).Called("red-mug"), Finds.Flask.Dyed(-60).Called("orange-flask"));
        c.Front(960, 1076, 46, edge => edge.Block(LabClay.Turquoise, new(0, -6, 0), new(262, 14, 5), 1));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(680, 380, 860, new(255, 206, 140), 0.2f));
        s.Motes(new(200, 100, 1720, 900), 40, new(190, 255, 244));
    }

    private static Belonging Want(string marker) => Hides[marker].Thing.Wanted(Hides[marker].Name);
}

/// <summary>What belongs to a laboratory in which there is cake.</summary>
internal static class CupboardClay
{
    private static readonly Material Blade = Steel.Of(new(190, 202, 214)), Pink = Glaze(new(236, 120, 150)), Yellow = Glaze(new(246, 200, 80)), Mint = Glaze(new(110, 200, 164));

    public static Sculpture Beaker { get; } = new(c =>
    {
        c.Turned(new Material(new(242, 122, 92), Grain.None, 1, 0, 0.9f), "M0 -1L6.4 -1L6.4 -12L0 -12Z", 0.3f);
        c.Turned(LabClay.Glass, "M0 0L7 0L7.2 -18L0 -18Z", 0.4f);
        c.Hoop(LabClay.Glass with { Clear = 0.2f }, -18, 7.3f, 0.5f);
        for (var i = 0; i < 4; i++)
            c.Rod(White, 0.25f, 0.25f, 0, new(-2, -4 - i * 3, 7), new(i % 2 == 0 ? 2 : 0.6f, -4 - i * 3, 7));
        for (var i = 0; i < 6; i++)                                // a straw, striped
            c.Rod(i % 2 == 0 ? Pink : White, 0.9f, 0.9f, 0, new(1 + i * 0.9f, -9 - i * 3, 0), new(1.9f + i * 0.9f, -12 - i * 3, 0));
        c.Rod(Pink, 0.9f, 0.9f, 0, new(6.4f, -27, 0), new(11.4f, -29, 0));
    });

    public static Sculpture Buttons { get; } = new(c =>
    {
        Material[] looks = [Pink, Yellow, Mint, White, LabClay.Indigo];
        for (var i = 0; i < 12; i++)
            using (c.At(i % 3 * 4.4f - 4.4f + i / 3 % 2 * 1.4f, -3.4f - i / 3 * 3.8f, 5.6f - MathF.Abs(i % 3 - 1) * 2, 0, 0, i * 37 % 40))
            {
                c.Ball(looks[i % 5], default, new Vector3(2.6f, 2.6f, 0.8f));
                foreach (var (x, y) in new[] { (-0.8f, -0.8f), (0.8f, -0.8f), (-0.8f, 0.8f), (0.8f, 0.8f) })
                    c.Ball(Makings.Dark, new(x, y, 0.8f), 0.36f);
            }
        c.Turned(LabClay.Glass, "M0 0L7.4 0L7.8 -3L7.8 -16L6 -18.6L6 -20L0 -20Z", 0.6f);
        c.Turned(Pink, "M0 -19.4L6.8 -19.4L6.8 -23L0 -23.4Z", 0.5f);
    });

    public static Sculpture VacuumFlask { get; } = new(c =>
    {
        using var size = c.At(0, 0, 0, scale: 0.8f);
        c.Turned(Mint, "M0 0L6 0L6.4 -1L6.4 -24L4.4 -27L0 -27Z", 0.6f);
        foreach (var y in new[] { -5f, -21 })
            c.Hoop(White, y, 6.5f, 0.8f);
        c.Turned(White, "M0 -26L5 -26L4.6 -34L0 -34.4Z", 0.6f);
        c.Bend(White, 0.9f, 0.9f, 0, new(6, -20, 0), new(11, -19, 0), new(11, -9, 0), new(6, -8, 0));
        c.Sign(White, "hot-meal", new(0, -13, 7.1f), 7, 0.5f);
    });

    public static Sculpture DaisyTube { get; } = new(c =>
    {
        c.Turned(new Material(new(92, 176, 220), Grain.None, 1, 0, 0.9f), "M0 -0.6C2 -0.8 2.6 -2 2.6 -4L2.6 -12L0 -12Z", 0.3f);
        c.Bend(Green, 0.6f, 0.5f, 0, new(0, -5, 0), new(0.6f, -18, 0), new(0, -27, 1));
        c.Leaf(Green, new(0.6f, -20, 0), 6, 0, 0, 50);
        c.Turned(LabClay.Glass, "M0 0C2.4 0 3.2 -2 3.2 -4L3.2 -20L0 -20Z", 0.3f);
        c.Hoop(LabClay.Glass with { Clear = 0.2f }, -20, 3.4f, 0.5f);
        c.Blossom(White, Yellow, new(0, -28, 2), 6, 10);
    });

    /// <summary>A fish, so that nobody is afraid of the water.</summary>
    public static Sculpture BathThermometer { get; } = new(c =>
    {
        c.Block(new(new(226, 160, 90), Grain.Wood), new(0, -14, 0), new(9, 24, 3.4f), 3);
        c.Cut(new(new(226, 160, 90), Grain.Wood), "M-3 -24L3 -24L7 -32L0 -29L-7 -32Z", 3, 1);
        c.Block(White, new(0, -13, 1.8f), new(4, 17, 0.8f), 1);
        c.Rod(Glaze(new(226, 50, 50)), 0.5f, 0.5f, 0, new(0, -6, 2.6f), new(0, -16, 2.6f));
        c.Ball(Glaze(new(226, 50, 50)), new(0, -6, 2.4f), 1.3f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(AnimalParts.Black, new(side * 2.6f, -2.6f, 2), 0.7f);
    });

    public static Sculpture LongSpoon { get; } = new(c =>
    {
        c.Rod(Blade, 0.8f, 1, 0, new(0, -6, 0), new(0, -34, 0));
        c.Ball(Blade, new(0, -4.4f, 0), new Vector3(3.6f, 5, 1.3f));
        c.Ball(Blade.Lit(-0.3f), new(0, -4.4f, 1.1f), new Vector3(2.6f, 3.8f, 0.8f));
        c.Ball(Pink, new(0, -35, 0), 2);
    });

    public static Sculpture CakeSlice { get; } = new(c =>
    {
        c.Cut(Blade, "M-0.6 0L-6.6 -17C-4 -20 4 -20 6.6 -17L0.6 0Z", 1, 0.3f);
        foreach (var x in new[] { -2.4f, 0, 2.4f })
            c.Rod(Blade.Lit(-0.35f), 0.5f, 0.5f, 0, new(x, -9, 0.6f), new(x * 1.3f, -15, 0.6f));
        c.Rod(Blade, 0.9f, 0.9f, 0, new(0, -18, 0), new(0, -24, 0));
        c.Turned(Yellow, "M0 -23L1.8 -23L2.2 -36L0 -37Z", 0.7f);
    });
}
