using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private Solving larderLock = null!;

    /// <summary>Each of the three keeps one part of its lock, so that nobody eats alone.</summary>
    private void AtLarder()
    {
        var (shut, ajar) = (camp.Part(CatchersCamp.LarderShut), camp.Part(CatchersCamp.LarderAjar).Hidden());
        var lit = camp.Part(CatchersCamp.LarderLit).Hidden();
        var door = ZoomShot(8, camp.Area("larder", 1700, 610, 206, 200), LarderFront.Ground);
        var (shelf, parts) = (StepsIn(2, door, inOrder: true), StepsIn(6, door));
        var inside = door.Part(Larder.Ground).Hidden();
        var melon = door.Collectable(Melon, Larder.Melon).Hidden();
        var dark = door.Part(Larder.NoLight).Hidden();
        var leaf = door.Group("lock of the larder");
        foreach (var (item, name, picture, place, piece) in new (int, string, Painting, SKPoint, Action)[]
        {
            (LeftWheel, "left axle", LarderLock.Wheel(isLeft: true), new(LarderLock.LeftX, LarderLock.Y), script.SolvingPiece1),
            (RightWheel, "right axle", LarderLock.Wheel(isLeft: false), new(LarderLock.RightX, LarderLock.Y), script.SolvingPiece2),
            (Lever, "slot", LarderLock.Lever, LarderLock.LeverPlace, script.SolvingPiece3),
        })
        {
            var part = leaf.Part(picture, (int)place.X - picture.Width / 2, (int)place.Y - picture.Height / 2).Hidden();
            camp.FromAfar(1712, 668, width: 189, part);
            var half = item == Lever ? 110 : 240;         // a wheel counts wherever it covers its axle
            parts.Drop(item, SKRectI.Create((int)place.X - half, (int)place.Y - half, half * 2, half * 2)).Says(Line(15)).Refuses("Pell_L14_OtherAxle", LeftWheel, RightWheel).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Appear(part)).Started.Calls(piece);
        }
        // Over the places of the lock's parts, which have had their turn.
        var nothingSeen = door.Area("dark larder", 60, 40, 1140, 780).Says(Line(18)).Hidden();
        shelf.AlsoOn(nothingSeen);
        shelf.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.4f, clip => clip.Vanish(leaf, 0.5f, 1.1f).Appear(inside, 0.5f, 1.1f).Appear(dark, 0.5f, 1.1f)).Hides(shut).Shows(ajar, nothingSeen);
        shelf.Drop(Lantern, Larder.NoLight).Says(Line(18)).SaysFirst(Line(92)).Sounds(HouseSounds.LampOn).Plays(1, clip => clip.Show(melon).Vanish(dark, 0, 0.8f)).Hides(ajar, nothingSeen).Shows(lit);

        larderLock = Lock(1, door, new LarderLock(), script.SolvingCompletedBG1, tips: 2);
        larderLock.Hidden();
        larderLock.Clue(recipe.Solved).Hides(larderLock.Area("eight pictures and no recipe", 60, 40, 1140, 780).Says(Line(17))).KnownAs(LevelManager_14.RecipeBoardSolved);
        script.larderLock = larderLock.Object;
    }
}

/// <summary>Behind a door with a better lock than the cages: ice, a shelf, and a melon like a jewel.</summary>
internal sealed class Larder() : SmallSet(CatcherLight.Camp, centimetre: 9, above: 8, far: 210)
{
    private static readonly Material Stone = new(new(150, 122, 132), Grain.Stone, 1.4f), Ice = new(new(186, 222, 240), Grain.None, 1, 0, 0.8f) { Clear = 0.35f };

    private static readonly Larder View = new();
    public static Painting Ground { get; } = View.Background("larder");
    public static Painting Melon { get; } = View.Part("melon-on-ice");
    public static Painting NoLight { get; } = View.Part("dark-in-the-larder");

    protected override void Behind(Painter p) => p.Fill(Whole, new(52, 44, 74));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var row = 0; row < 5; row++)
                for (var i = -3; i <= 3; i++)
                    c.Block(Stone.Lit((row * 3 + i * 5 + 20) % 4 * 0.06f - 0.14f), new(i * 27 + row % 2 * 13, -44 + row * 22, -40), new(26, 21, 12), 3);
            c.Block(Stone.Lit(0.1f), new(0, 36, -12), new(170, 8, 60), 2);
        });
        set.Boards(Material.Oak.Lit(0.06f), 0, -14, -22, 150, 26, 3, 2);
        set.Put(Finds.Ham, -46, -14, -20, 20);
        set.Put(Finds.Milk, -18, -14, -22);
        set.Put(Finds.Cheese, 6, -14, -20, -14);
        set.Put(Finds.Honey, 34, -14, -22);
        set.Put(Finds.Lemonade, 54, -14, -20);
        set.Shape(c =>
        {
            for (var i = 0; i < 13; i++)
                using (c.At(i * 8.4f - 50 + i % 2 * 2, 27 - i % 3, i % 3 * 8 - 4, i * 41, i * 13 % 20, i * 17 % 30))
                    c.Block(Ice.Lit(i % 3 * 0.05f), default, new(14, 11, 12), 1.6f);
        });
        set.Apart("melon-on-ice", CatcherFinds.Melon, 2, 22, 6, 10, scale: 1.3f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(640, 560, 320, new(190, 230, 255), 0.3f));
        s.Apart("dark-in-the-larder", p =>
        {
            p.Fill(Whole, new SKColor(22, 20, 58).Fade(0.8f));
            // What little light follows through the door: ice below, and three things on the shelf that shine.
            p.SoftFill(Paths.Oval(new SKRect(150, 640, 1110, 780)), new SKColor(120, 170, 220).Fade(0.13f), 40);
            foreach (var (x, y, high) in new[] { (438f, 152f, 70f), (886, 206, 46), (1092, 176, 66), (300, 214, 30) })
            {
                using var glint = Paths.Oval(new SKRect(x - 4, y, x + 4, y + high));
                p.SoftFill(glint, new SKColor(186, 214, 250).Fade(0.6f), 3);
            }
            foreach (var (x, y, wide) in new[] { (260f, 668f, 90f), (520, 690, 130), (760, 664, 110), (1000, 688, 80) })
            {
                using var edge = Paths.Parse(FormattableString.Invariant($"M{x - wide / 2} {y + 10}L{x - wide * 0.2f} {y}L{x + wide / 2} {y + 4}"));
                p.SoftLine(edge, new SKColor(176, 216, 250).Fade(0.5f), 4, 2);
            }
        });
    }
}

/// <summary>Oak and brass, two axles and a slot. A bowl is inlaid around the left one.</summary>
internal sealed class LarderFront() : SmallSet(CatcherLight.Camp, centimetre: 10, above: 0, far: 500)
{
    private static readonly LarderFront View = new();
    public static Painting Ground { get; } = View.Background("larder-door");

    protected override void Behind(Painter p) => p.Fill(Whole, new(62, 44, 48));

    protected override void Build(Set set)
    {
        set.Wall(Material.Oak.Of(new(200, 144, 88)) with { Strength = 0.4f }, 0, 46, 0, 132, 92, 9, 4);
        set.Shape(c =>
        {
            foreach (var y in new[] { -37f, 38 })
            {
                c.Block(Material.Brass, new(0, y, 0.8f), new(132, 5.4f, 1.6f), 0.7f);
                for (var i = 0; i < 9; i++)
                    c.Ball(Material.Brass.Lit(0.1f), new(i * 14.7f - 58.8f, y, 1.8f), new Vector3(1.2f, 1.2f, 0.8f));
            }
            Material china = Makings.Glaze(new(222, 208, 182)), blue = Makings.Glaze(new(84, 124, 170));
            c.Cut(china, "M-51 -10C-51 17 -39 24 -24.5 24C-10 24 2 17 2 -10Z", 1.2f, 0.5f);
            c.Cut(blue, "M-51 -10L-50.6 -5L1.6 -5L2 -10Z", 1.6f, 0.4f);
            c.Cut(china.Lit(-0.1f), "M-33 24.6L-16 24.6L-13 28.4L-36 28.4Z", 1.2f, 0.4f);
            foreach (var x in new[] { LarderLock.LeftX, LarderLock.RightX })
                using (c.At((x - Width / 2) / 10f, (LarderLock.Y - Height / 2) / 10f, 0))
                {
                    c.Ball(Material.Brass.Lit(-0.1f), new(0, 0, 0.6f), new Vector3(4.4f, 4.4f, 2));
                    c.Block(Material.Steel, new(0, 0, 3), new(2.6f, 2.6f, 4), 0.3f);
                    // Each is marked like its wheel.
                    if (x == LarderLock.LeftX)
                        c.Cut(Makings.Glaze(new(240, 176, 60)), Makings.Cog(10, 6, 9, 0.08f), 1.8f, 0.3f);
                    else
                        using (c.At(0, 0, 0, scale: 2.3f))
                            c.Cut(Makings.Glaze(new(206, 222, 238)), "M1.4 -3.2C-4.4 -3.4 -4.4 3.4 1.4 3.2C-1 1.8 -1 -1.8 1.4 -3.2Z", 0.9f, 0.2f);
                }
            c.Block(Material.Brass, new(0, 25.6f, 0.8f), new(9, 17, 2), 1.4f);
            c.Block(Makings.Dark, new(0, 25.6f, 1.6f), new(1.9f, 11.4f, 1), 0.4f);
            using (c.At(50, 27, 0.8f, roll: 38, scale: 0.075f))
                c.Cut(Material.Brass, Engraving.SwallowOutline, 16, 2);
        });
    }
}
