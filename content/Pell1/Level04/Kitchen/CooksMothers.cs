using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_4;
using SkiaSharp;
using ShakeEffect = Pell_Common.LevelKit.ShakeEffect;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>She lets nobody through. Whoever feeds six guests may have a look at the jam.</summary>
    private void AtCooksMother()
    {
        var orderless = kitchen.Area("hatch", 1000, 316, 180, 186).Says(Line(15));
        var spike = kitchen.Part(KitchenPassage.Orders).Hidden();
        orders = kitchen.Area("orders", 1000, 316, 180, 186).Hidden();
        var pantry = AtPantry();
        var wool = kitchen.Part(KitchenPassage.Wool).Says("Pell_L4_Wool").Hidden();
        TapDecoration(wool, ShakeEffect.ShakeRotation, HouseSounds.Cloth);
        var mother = kitchen.Part(KitchenPassage.Mother);
        var refuses = kitchen.Area("cook's mother", 1170, 396, 250, 450).Says("Pell_L4_Granny_0").Talks()
            .Sounds(HotelSounds.Needles);
        var waits = kitchen.Area("cook's mother with orders", 1170, 396, 250, 450).Says("Pell_L4_Granny_1").Talks()
            .Sounds(HotelSounds.Needles).Hidden();
        apron = kitchen.Part(KitchenPassage.Apron);
        StepsOn(11, kitchen.Group("hook")).Click(apron).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Vanish(apron).Appear(spike))
            .Hides(orderless, refuses).Shows(orders, waits).Completed.Says("Pell_L4_Granny_1");

        var game = MiniGame(1, orders, OrderBoard.Ground, new OrderBoard())
            .Tips("Pell_L4_Hint_Orders", "Pell_L4_Hint_Orders_2", TipPages.Orders, TipPages.OrdersMore);
        game.Says(game.Object.GetBelow<OrderGame>(includeHidden: true)!.Faded, "Pell_L4_Order_ByHeart");
        game.Manager.OnMiniGameCompleted.Calls(script.MiniGameCompleteReward);
        script.OrdersAreDone.Hides(refuses, waits, orders, spike);
        script.MotherIsGone.Hides(mother).Shows(wool, pantry);
        script.Mother = RollsAway(mother);
    }

    /// <summary>An armchair on castors: she looks away at some length.</summary>
    private Animator RollsAway(Thing mother)
    {
        var leaves = mother.Object.Add<Animator>();
        mother.Object.Box!.MovePivot(new(0.5f, 0));
        leaves.Clip("rolls away", LevelManager_4.MotherLeaves).Turn(mother, 3, 0.2f, 0.5f, Ease.InOutSine)
            .Turn(mother, -2, 0.5f, 0.9f, Ease.InOutSine)
            .Shift(mother, 800, 0, 0.7f, LevelManager_4.MotherLeaves, Ease.InQuad)
            .At(0.7f, Sound(HotelSounds.Whirr).Play);
        return leaves;
    }
}

/// <summary>The cook's mother, from behind, against the light. Her needles never rest.</summary>
internal static class CooksMothers
{
    private static readonly SKColor Night = new(44, 32, 48), Rim = new(255, 186, 112);

    public static Figure Knitting { get; } = new(new SKRect(0, 0, 300, 420), p =>
    {
        foreach (var side in new[] { 0, 1 })
        {
            using var half = side == 0 ? p.At(0, 0) : p.In(SKMatrix.CreateScale(-1, 1, 150, 0));
            p.Line(Paths.Parse("M104 196C64 210 52 236 60 262"), Rim.Lit(-0.2f), 30);
            p.Line(Paths.Parse("M106 198C68 212 56 238 64 262"), Night, 27);
            p.Line(70, 196, 36, 70, new SKColor(236, 224, 206), 7);
            p.Ball(36, 70, 8, new(new(214, 84, 76), Grain.None, Gloss: 0.4f));
        }
        foreach (var (off, color) in new[] { (3f, Rim), (0, Night) })
            using (p.At(off, -off))
            {
                p.Fill(Paths.Parse("M150 58C196 58 206 96 202 122C200 152 180 168 150 168C120 168 100 152 98 122"
                    + "C94 96 104 58 150 58Z"),
                    color);
                p.Fill(Paths.Circle(150, 40, 30), color);
                p.Fill(Paths.Parse("M76 230C80 180 112 160 150 160C188 160 220 180 224 230Z"), color);
            }
        Hair(p);
        p.Line(122, 62, 182, 22, new SKColor(232, 196, 120), 4);
        var cover = new Material(new(116, 74, 112), Grain.Cloth, 1, 0.9f);
        p.Form("M52 400C40 300 44 214 92 202C130 194 170 194 208 202C256 214 260 300 248 400Z", cover, 6, 4);
        foreach (var x in new[] { 26f, 224 })
            p.Form(new SKRect(x, 268, x + 50, 396), cover.Lit(0.08f), 22, upright: true);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 3 - row % 2; i++)
                p.Ball(110 + row % 2 * 20 + i * 40, 240 + row * 44, 6, cover.Lit(-0.4f));
        foreach (var x in new[] { 56f, 226 })
            p.Form(new SKRect(x, 394, x + 18, 420), Material.Walnut, 3, upright: true);
        p.Strand("M232 330C270 350 280 390 264 410", new(214, 84, 92), 6);
        p.Ball(262, 398, 21, new(new(214, 84, 92), Grain.Cloth));
    });

    /// <summary>Grey, and put up with a needle that she has to spare.</summary>
    private static void Hair(Painter p)
    {
        var grey = new SKColor(146, 134, 150);
        using (var head = Paths.Parse("M150 60C192 60 202 96 198 120C196 142 180 156 150 156C120 156 104 142 102 120"
            + "C98 96 108 60 150 60Z"))
        {
            p.Blend(head, new SKPoint(100, 60), new SKPoint(200, 156), grey.Lit(-0.3f), grey, grey.Lit(-0.4f));
            using (p.Inside(head))
                for (var i = 0; i < 9; i++)
                    p.Line(Paths.Parse($"M{104 + i * 11.5f} 158C{110 + i * 10} 110 {130 + i * 5} 76 150 56"),
                        grey.Lit(i % 2 == 0 ? 0.3f : -0.5f).Fade(0.6f), 3);
        }
        p.Ball(150, 40, 27, new(grey, Grain.None));
        foreach (var radius in new[] { 18f, 9 })
            p.Line(Paths.Circle(150, 40, radius), grey.Lit(-0.5f).Fade(0.7f), 3);
    }
}
