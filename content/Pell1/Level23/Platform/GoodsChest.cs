/*
 * Wires the goods chest, its lock of candles and the help pages for it. AtGoodsChest lays
 * CandleLock over the close-up; once that is solved, a step without a click lifts the flap and
 * uncovers the bottle. CandleLock builds one wheel for each cake, whose position is the number of
 * burning candles, and both must stand at eleven. GoodsChestView models chest and flap, and its
 * constants also say where the lock puts flames and touch areas, so the picture and what can be
 * touched move together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;
using Pell_Common.Pell_Level_23;
using SkiaSharp;
using CloseUp = BrindleCove.Content.Kit.CloseUp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Set by AtGoodsChest, so it is null while the rooms before the platform are wired.
    /// </summary>
    private Solving chestLock = null!;

    /// <summary>Two cakes of brass, one for last year and one for this one. Who expects one candle more each year finds out here.</summary>
    private void AtGoodsChest()
    {
        var (shut, opened) = (platform.Part(PlatformRoom.Chest), platform.Part(PlatformRoom.ChestOpen).Hidden());
        Afterwards(platform, PlatformRoom.Chest.Area, "Pell_L23_Chest_Done");
        var chest = ZoomShot(40, platform.Area("goods chest", PlatformRoom.Chest.Area), GoodsChestView.Ground);
        var open = StepsIn(38, chest);
        // Hidden although the flap covers it, so that it can't be collected before the chest is
        // open.
        var bottle = chest.Collectable(Elderflower, GoodsChestView.Bottle).Hidden();
        var flap = chest.Part(GoodsChestView.Flap);
        chest.Greets("Pell_L23_NoCode", of: flap);
        chestLock = Lock(3, chest, new CandleLock(), script.BG7NumberSolvingHasCompleted, tips: 4);
        // The script needs the wheels of this very lock, so this comes after Lock has made them.
        script.BG7NumberSolving = chestLock.Wheels;
        chestLock.Wheels!.KeyLockButtonPress = "Pell_L23_WrongCandles";
        // The bottle is shown before the flap starts to rise at 0.2 seconds. The flap is gone at
        // 1. The lock has to be hidden with it, or its flames would hang in the air where the
        // cakes were.
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Show(bottle).Shift(flap, 0, -620, 0.2f, 1).Vanish(flap, 0.6f, 1)).Hides(chestLock, shut).Shows(opened);
    }
}

/// <summary>Fourteen candles on each cake. As many burn as one lights.</summary>
public sealed class CandleLock : WheelsDesign
{
    /// <summary>
    /// Eleven is what the delivery notes show: PlatformClay.Notes draws eleven candles on every
    /// note. Change one and the clue no longer fits the lock.
    /// </summary>
    private const int Cakes = 2, Eleven = 11;

    protected override void Arrange()
    {
        Touchable("flap", new(630, 430), 1180, 780);
        Lay(LevelManager_23.CandleLockSolved, 147, PlatformSounds.Match, HouseSounds.LockOpens, true);        // whoever can count may try
        for (var cake = 0; cake < Cakes; cake++)
        {
            var wheel = new ClickingButton();
            wheel.thisObjects.winIndex = Eleven;
            var flames = Field.AddChild($"flames {cake}");
            flames.AddBox().Stretch();
            // The empty object is entry 0, for no flame at all. The pictures follow from one flame
            // to fourteen, so that the index is the number of candles burning and winIndex can
            // simply be eleven.
            wheel.thisObjects.objectsToChange.Add(flames.AddChild("none"));
            foreach (var burning in Burning)
                wheel.thisObjects.objectsToChange.Add(Put(burning.Name, burning, GoodsChestView.Flames(cake), on: flames).Object);
            // Number counts from 1, as the flames do, but the places in GoodsChestView count from
            // 0, hence the minus one. The areas are as wide as the candles are apart, so they meet
            // without a gap or an overlap.
            for (var number = 1; number <= GoodsChestView.Candles; number++)
            {
                var candle = Touchable($"candle {cake} {number}", GoodsChestView.Candle(cake, number - 1), GoodsChestView.Apart, 170).Add<CakeCandle>();
                (candle.Cake, candle.Number) = (cake, number);
            }
            // Wheels are added in the order of the cakes, so the index here is the same as
            // candle.Cake.
            Board.ObjButtons.Add(wheel);
        }
        Board.LockButton = Button(Bell, GoodsChestView.BellAt);
    }

    private static readonly Painting[] Burning = [.. Enumerable.Range(1, GoodsChestView.Candles).Select(Flames)];

    /// <summary>What one cake looks like at last, where it is in the close-up.</summary>
    internal static Painting Right(int cake)
    {
        // Burning starts with one flame, so eleven are at index 10. Both cakes share these
        // pictures, so a new painting is made to carry the place. For cake 0 the middle is 344,
        // 300 and the picture 450 by 120, which puts its corner at 119, 240.
        var (flames, middle) = (Burning[Eleven - 1], GoodsChestView.Flames(cake));
        return new(flames.Name, flames.Width, flames.Height, flames.Render) { Place = new((int)middle.X - flames.Width / 2, (int)middle.Y - flames.Height / 2) };
    }

    private static Painting Flames(int burning)
    {
        // Fourteen candles 30 apart, and half a step more at either end for the glow: 30 * 15 =
        // 450. The width is the same for any number burning, or fewer flames would slide to the
        // middle of the cake.
        const int wide = (int)(GoodsChestView.Apart * (GoodsChestView.Candles + 1)), high = 120;
        return Cutout.Piece($"flames-{burning}", wide, high, p =>
        {
            for (var i = 0; i < burning; i++)
            {
                // Flames fill up from the left: the first is at 225 - 6.5 * 30 = 30. With the
                // picture's corner at 119 this comes to 149, the same x as Candle(0, 0). Being
                // declared inside the loop, x is a separate variable for each flame painted later.
                var x = wide / 2f + (i - (GoodsChestView.Candles - 1) / 2f) * GoodsChestView.Apart;
                p.Later(q =>
                {
                    q.Glow(x, 62, 44, new(255, 190, 90), 0.5f);
                    using var flame = Paths.Parse("M0 18C-12 14 -9 0 0 -20C9 0 12 14 0 18Z", x, 62, 1);
                    q.Fill(flame, new(255, 196, 70));
                    using var heart = Paths.Parse("M0 15C-6 12 -5 4 0 -6C5 4 6 12 0 15Z", x, 62, 1);
                    q.Fill(heart, new(255, 248, 214));
                });
            }
        }, brightness: 1);
    }

    /// <summary>Who has lit them all rings for the cake.</summary>
    private static readonly Painting Bell = Cutout.Piece("bell-of-the-goods-chest", 190, 150, p => p.Put(Finds.DeskBell, 95, 136, 84), brightness: 1);
}

/// <summary>What the pages of help show: where one can count, and how many burn.</summary>
internal static class ChestTips
{
    private const float Size = 0.8f;

    /// <summary>
    /// The second page shows the answer: background, flap and eleven flames on either cake, one
    /// over the other in this order.
    /// </summary>
    public static Painting[] All { get; } = [Page("tip-count-the-candles", DeliveryNotesView.Ground), Page("tip-eleven-and-eleven", GoodsChestView.Ground, GoodsChestView.Flap, CandleLock.Right(0), CandleLock.Right(1))];

    private static Painting Page(string name, params Painting[] layers) => Cutout.Piece(name, (int)(CloseUp.Width * Size), (int)(CloseUp.Height * Size), p =>
    {
        // Places shrink by the same factor as the pictures, so that the layers still fit together.
        foreach (var layer in layers)
            p.Copy(layer, layer.Area.Left * Size, layer.Area.Top * Size, Size);
    }, brightness: 0.8f);
}

/// <summary>Behind the flap lies straw, and what the bar has been waiting for since noon.</summary>
internal sealed class GoodsChestView() : PlatformNear(800, 780, Centimetre, above: 0, Far)
{
    private const float Centimetre = 12, Far = 300, Low = 26;

    /// <summary>
    /// Lock, flames and clay all go by this number.
    /// </summary>
    public const int Candles = 14;

    /// <summary>From one candle to the next, in pixels.</summary>
    public const float Apart = 30;

    /// <summary>From the middle of the flap to that of a cake.</summary>
    private const float Aside = 286;

    /// <summary>Pixels of a centimetre at the front of the flap.</summary>
    private const float Unit = Centimetre * Far / (Far - Front);

    private const float Front = 31, CakeTop = 3;

    private static readonly GoodsChestView View = new();
    public static Painting Ground { get; } = View.Background("goods-chest-near");
    public static Painting Bottle { get; } = View.Part("elderflower-in-straw");
    public static Painting Flap { get; } = View.Part("flap-with-two-cakes");

    /// <summary>
    /// Cake 0 is to the left, cake 1 to the right: 630 - 286 = 344 and 630 + 286 = 916. The candles
    /// lie evenly around that, from 6.5 steps left to 6.5 steps right, so for cake 0 from 149 to
    /// 539.
    /// </summary>
    public static SKPoint Candle(int cake, int number) => new(630 + (cake * 2 - 1) * Aside + (number - (Candles - 1) / 2f) * Apart, 430 + (CakeTop - 10) * Unit);

    /// <summary>The middle of all flames of a cake.</summary>
    public static SKPoint Flames(int cake) => new(630 + (cake * 2 - 1) * Aside, 430 + (CakeTop - 12.7f) * Unit);

    public static SKPoint BellAt => new(630, 620);

    protected override void Build(Set set)
    {
        set.Boards(PlatformClay.Plank.Lit(0.1f), 0, 33, 20, 150, 100, 4, 5);
        set.Shape(c =>
        {
            c.Block(PlatformClay.Iron, new(0, -4, -2), new(104, 72, 56), 3);
            // The hollow reaches through the front but leaves 8 at the back and 6 at the sides.
            // Its floor is at -4 + 30 = 26, which is Low, where the straw and the bottle go.
            c.Block(PlatformClay.Iron.Lit(-0.44f), new(0, -4, 6), new(92, 60, 56), 2, cut: true);
            for (var i = 0; i < 260; i++)
            {
                // Multiples of 0.618 without their whole part scatter the straw evenly and give
                // the same picture every time. Straw 1 lies at (0.618 - 0.5) * 82 = 9.7, straw 2
                // at (0.236 - 0.5) * 82 = -21.6.
                var (x, z) = ((i * 0.618f % 1 - 0.5f) * 82, (i * 0.367f % 1 - 0.5f) * 36);
                c.Bend(Makings.Glaze(Makings.Straw).Lit(i % 4 * 0.05f - 0.1f), 0.46f, 0.3f, 0, new(x - 7, Low - 3, z), new(x, Low - 9 - i % 5, z + i % 5 - 2), new(x + 7, Low - 2, z + 3));
            }
            for (var i = 0; i < 4; i++)        // the others were fetched at noon
                c.Ring(Makings.Glaze(Makings.Straw).Lit(-0.1f), new(i * 17 - 36, Low - 9, 4), 6, 1.8f);
        });
        set.Apart("elderflower-in-straw", PlatformFinds.Elderflower, 22, Low - 5, 12, -10, 0, 8, 1.5f);
        set.Apart("flap-with-two-cakes", new(TheFlap), 0, 0, 0);
    }

    private static readonly Material Lid = Makings.Glaze(new(74, 98, 164)), Icing = Makings.Glaze(new(246, 170, 184));

    private static readonly SKColor[] Flags = [new(240, 110, 96), new(250, 208, 96), new(120, 190, 130), new(250, 236, 210), new(150, 120, 200)];

    private static void TheFlap(Clay c)
    {
        c.Block(Lid, new(0, -4, 27), new(98, 66, 4), 3);
        // The cut makes room for the panel in the next line, which then sits 0.9 behind the frame.
        // It has to come between the two blocks, or it would take the panel away as well.
        c.Block(Lid.Lit(-0.1f), new(0, -4, 28), new(90, 58, 4), 2, cut: true);
        c.Block(Lid.Lit(0.16f), new(0, -4, 26.6f), new(90, 58, 3), 1);
        for (var i = 0; i < 14; i++)
            c.Ball(Makings.Brass.Lit(0.1f), new((i % 7 - 3) * 15, i < 7 ? -35 : 27, 29), new Vector3(1.3f, 1.3f, 0.9f));
        c.Block(Makings.Brass.Lit(-0.1f), new(0, 18.6f, 29), new(9.6f, 2.4f, 6), 0.8f);        // for the bell
        // The string for along from -1 to 1. Its ends are at -32 and its middle hangs 5.6 lower,
        // at -26.4. String and flags both use it, so the flags stay on the string.
        Vector3 Garland(float along) => new(along * 44, 5.6f * (1 - along * along) - 32, 29.4f);
        c.Bend(Makings.White, 0.3f, 0.3f, 0, [.. Enumerable.Range(0, 9).Select(i => Garland(i / 4f - 1))]);
        for (var i = 0; i < 15; i++)
        {
            var at = Garland(i / 7f - 1);
            using (c.At(at.X, at.Y, at.Z, roll: (7 - i) * 1.6f))
                c.Cut(new(Flags[i % Flags.Length], Grain.Paper, 1, 0.5f), "M-2.2 0L2.2 0L0 4.6Z", 0.5f, 0.12f);
        }
        for (var cake = 0; cake < 2; cake++)
        {
            var icing = cake == 0 ? Icing : Makings.Glaze(new(250, 226, 150));
            // The pixels of the lock turned back into centimetres: 286 / 13.4 is about 21.4 either
            // side of the middle.
            var middle = (cake * 2 - 1) * Aside / Unit;
            c.Block(Makings.Brass.Lit(-0.1f), new(middle, CakeTop + 14, 29), new(36, 2.4f, 4), 1);
            c.Block(Makings.Glaze(new(222, 156, 92)), new(middle, CakeTop + 7, 29), new(32, 12, 4), 2);
            c.Block(Makings.Glaze(cake == 0 ? new(196, 62, 80) : new(86, 150, 108)), new(middle, CakeTop + 8.6f, 29.4f), new(32.4f, 1.4f, 4), 0.6f);
            c.Block(icing, new(middle, CakeTop + 1, 29.4f), new(34, 4, 4.4f), 1.6f);
            for (var i = 0; i < 9; i++)
                c.Ball(icing, new(middle + (i - 4) * 3.9f, CakeTop + 3.4f + i % 3 * 0.8f, 30), new Vector3(2, 2.4f, 1.6f), join: 1);
            for (var i = 0; i < Candles; i++)
            {
                // The same spacing as in Candle, divided by Unit, so that each clay candle stands
                // under its own touch area. The wicks end at CakeTop - 12.4, close to the 12.7
                // where Flames puts the middle of the fire.
                var x = middle + (i - (Candles - 1) / 2f) * Apart / Unit;
                c.Rod(Makings.White, 0.7f, 0.6f, 0, new(x, CakeTop, 30), new(x, CakeTop - 11, 30));
                c.Rod(Makings.Dark, 0.14f, 0.14f, 0, new(x, CakeTop - 11, 30), new(x, CakeTop - 12.4f, 30));
            }
            c.Raise(ClayPlates.Matt(new(250, 232, 190)), cake == 0 ? "LAST YEAR" : "THIS YEAR", new(middle, -15.6f, 28.6f), 4.6f, 0.5f);
        }
    }
}
