using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private ZoomShot AtWritingDesk()
    {
        var openInRoom = kitchen.ByLight.Part(KitchenRoom.DeskOpen).Hidden();
        var desk = ZoomShot(5, kitchen.ByLight.Area("writing desk", 1035, 560, 140, 300).Hidden(), WritingDesk.Ground).Stays();
        desk.Refuses("Pell_L1_TidyDesk");
        desk.Area("clock", 560, 400, 140, 130).Says("Pell_L1_DeskClock");
        desk.Area("desk drawers", 130, 756, 1000, 104).Says("Pell_L1_DeskDrawers");
        Reads(41, desk.Area("letter", 810, 490, 160, 130), "Pell_L1_Letter_Desk", TextStyles.OldHand);
        var recipe = desk.Collectable(Recipe, WritingDesk.Recipe).Hidden();
        var flap = desk.Shutter(WritingDesk.Flap).Refuses("Pell_L1_FlapIsOpen");
        StepsIn(3, desk).Click(flap).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(recipe).Raise(flap)).Hides(flap).Shows(openInRoom);
        return desk;
    }
}

/// <summary>The roll-top desk in the alcove: pigeonholes behind the writing board, and the rolled recipe.</summary>
internal sealed class WritingDesk() : SmallSet(HouseLight.Kitchen, centimetre: 10, above: 30, far: 220)
{
    private const float Board = 21, Back = -22, Half = 48;

    private static readonly Material Wood = HouseMaterials.KitchenWood.Lit(0.12f), Paper = Material.Parchment;

    private static readonly WritingDesk View = new();
    public static Painting Ground { get; } = View.Background("writing-desk");
    /// <summary>The rolled recipe.</summary>
    public static Painting Recipe { get; } = View.Part("writing-desk-recipe");
    /// <summary>The roof of slats that covers the opening.</summary>
    public static Painting Flap { get; } = View.Part("writing-desk-flap");

    protected override void Build(Set set)
    {
        set.Tiles(-36, 18, -30);
        set.Shape(Body);
        set.Shape(Pigeonholes);
        set.Put(Finds.MantelClock, 0, Board, -16, scale: 0.8f);
        set.Put(Finds.Inkwell, -37, Board, -8, 20, scale: 0.8f);
        set.Put(Finds.LetterScale, -33, Board, -16, 24, scale: 0.62f);
        set.Put(GrandfathersCandle.Candlestick, 38, Board, -15, -10, scale: 0.7f);
        set.Put(HouseFinds.Letter, 26, Board - 0.6f, -7, 12);
        set.Put(Set.Lying(Finds.FountainPen, 62), 35, Board, 5, scale: 0.62f);
        set.Apart("writing-desk-recipe", HouseFinds.Recipe, -4, Board - 0.8f, 3, -6, scale: 1.1f);
        set.Apart("writing-desk-flap", new(Slats), 0, 0, 0);
    }

    private static void Body(Clay c)
    {
        foreach (var side in new[] { -1, 1 })
            c.NearBlock(Wood, new(side * (Half + 3), -6, -5), new(6, 90, 42), 1.6f);
        c.NearBlock(Wood.Lit(0.04f), new(0, -47, -5), new(Half * 2 + 14, 5, 44), 1.8f);
        c.NearBlock(Wood.Lit(-0.2f), new(0, -12, Back - 9), new(Half * 2, 70, 2), 0.3f);
        c.NearBlock(Wood.Lit(0.06f), new(0, Board + 2.4f, -5), new(Half * 2 + 18, 4.8f, 46), 1.6f);
        c.Block(new(new(70, 112, 88), Grain.Leather, 1, 0.5f, 0.1f), new(-2, Board - 0.2f, -1.6f), new(58, 0.6f, 25), 0.3f);
        c.NearBlock(Wood.Lit(-0.24f), new(0, Board + 22, 8), new(Half * 2 + 12, 36, 14), 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            using var drawer = c.At(side * 25.4f, Board + 13.4f, 15.4f);
            c.NearBlock(Wood, default, new(47, 14, 2.4f), 0.9f);
            c.NearBlock(Wood.Lit(0.08f), new(0, 0, 0.8f), new(41, 8.6f, 1.8f), 0.7f);
            c.Bend(Material.Brass, 0.8f, 0.8f, 0, new(-6, -1, 1.6f), new(-5, 0.6f, 4), new(0, 1.2f, 4.6f), new(5, 0.6f, 4), new(6, -1, 1.6f));
        }
    }

    /// <summary>Ten of them, with what one keeps for an answer that was never written.</summary>
    private static void Pigeonholes(Clay c)
    {
        const float wide = 19, high = 15, top = -27;
        var dice = new Dice(new SKRect(4, 1, 9, 9));
        for (var row = 0; row <= 2; row++)
            c.NearBlock(Wood.Lit(0.02f), new(0, top + row * high, Back - 2), new(Half * 2, 1.4f, 13), 0.4f);
        for (var column = 0; column <= 5; column++)
            c.NearBlock(Wood.Lit(0.02f), new((column - 2.5f) * wide, top + high, Back - 2), new(1.4f, high * 2, 13), 0.4f);
        for (var i = 0; i < 10; i++)
        {
            var (x, foot) = ((i % 5 - 2) * wide, top + (i / 5 + 1) * high - 0.7f);
            if (i % 3 == 0)          // letters on their edges
                for (var k = 0; k < 5; k++)
                    using (c.At(x - 6 + k * 2.4f, foot, Back - 1, roll: 4 + k * 2))
                        c.Block(Paper.Lit(dice.Between(-0.2f, 0.04f)), new(0, -5, 0), new(0.7f, 10 + k % 2 * 1.4f, 9), 0.2f);
            else if (i % 3 == 1)     // rolls
                foreach (var (at, y) in new[] { (-3.4f, 2.2f), (1.4f, 2.2f), (-1, 6) })
                    using (c.At(x + at, foot - y, Back - 1, nod: 90))
                    {
                        c.Turned(Paper.Lit(dice.Between(-0.14f, 0.04f)), "M0 -7L2.2 -7L2.2 5L0 5Z", 0.3f);
                        c.Turned(Paper.Lit(-0.5f), "M0 -8L1.2 -8L1.2 -6L0 -6Z", 0.1f, cut: true);
                        c.Hoop(Makings.Cloth(Makings.Red), -3, 2.3f, 0.3f);
                    }
            else                     // books that lie
                for (var k = 0; k < 3; k++)
                    using (c.At(x, foot - 1.2f - k * 2.3f, Back - 1, dice.Between(-8, 8)))
                        c.Block(new(new[] { new SKColor(150, 66, 56), new(62, 98, 122), new(196, 150, 78) }[(k + i) % 3], Grain.Leather, 1, 0.6f, 0.1f),
                            default, new(13 - k, 2.1f, 10), 0.5f);
        }
    }

    /// <summary>The roof that rolls down over it.</summary>
    private static void Slats(Clay c)
    {
        for (var i = 0; i < 18; i++)
            c.NearBlock(Wood.Lit(i * 5 % 4 * 0.03f - 0.04f), new(0, Board - 1.4f - i * 3.6f, 13 - i * i * 0.02f), new(Half * 2, 3.5f, 2.6f), 1.1f);
        c.Bend(Material.Brass, 1, 1, 0, new(-9, Board - 7, 14), new(-8, Board - 5, 17), new(8, Board - 5, 17), new(9, Board - 7, 14));
    }
}
